/*
 * Checks signing in through the browser. The game fetches a key for the page, opens the page with
 * it, and asks for the account once the player is back. The local server plays both of its parts
 * from two fields that tests may change, and SignIn plays the player by moving the focus while
 * frames run.
 */
using System;
using System.Security.Cryptography;
using System.Text;
using System.Web;
using Xunit;
using zorva.common.cfg;
using zorva.vessa.system;
using zorva.vessa.util;

namespace Library.Tests.Services;

/// <summary>A player signs in on a page of the account server.</summary>
public sealed class AccountTest : ServerTest
{
	private const string ERROR = "サーバーエラーが発生しました。\n(E101)";
	/// <summary>
	/// A space and a slash show whether the key is escaped in the address.
	/// </summary>
	private string page_ = "page key/";
	private string account_ = "player";

	/// <summary>What the game asks with after the player has come back.</summary>
	private string? key_;

	public AccountTest()
	{
		Config.NUMB_SERVER = server_.Url;
		server_.Answering = request =>
		{
			string? key = HttpUtility.ParseQueryString(Encoding.ASCII.GetString(request.Body))["keyword1"];
			// The page's key is given only to a request with 7; the other address is asked for the
			// account, with the game's own key.
			if (request.Address == "/getEncKeyOpenSSL.php")
				return Encoding.ASCII.GetBytes(key == "7" ? page_ : "");
			key_ = key;
			return Encoding.ASCII.GetBytes(account_);
		};
	}

	[Fact]
	public void HisAccountIsKnownWhenHeComesBack()
	{
		Assert.False(ZorvaAccount.IsLogined);
		Assert.True(SignIn(true));
		string address = Assert.Single(machine_.Surroundings.Opened);
		Assert.StartsWith(server_.Url + "html/login.html?", address);
		Assert.Equal("page key/", HttpUtility.ParseQueryString(new Uri(address).Query)["keyword1"]);
		string digest = Convert.ToHexStringLower(SHA256.HashData(Encoding.ASCII.GetBytes(key_!)));
		// The address carries only the SHA-256 of the game's key, in lower case, while the key
		// itself goes to the server.
		Assert.Equal(digest, HttpUtility.ParseQueryString(new Uri(address).Query)["keyword2"]);
		Assert.Equal(("player", false), (ZorvaAccount.UserObjectId, ZorvaAccount.IsOpendLoginPage));

		account_ = "";
		Assert.True(SignIn(true));
		// An empty answer doesn't wipe an account that is already known.
		Assert.Equal("player", ZorvaAccount.UserObjectId);
	}

	[Fact]
	public void WhoeverStaysAwayIsNotWaitedForForEver()
	{
		account_ = "";
		Assert.False(SignIn(false));
		// The wait is measured by the machine's clock, which passes ten minutes before the game
		// gives up.
		Assert.True(machine_.Clock.Monotonic > 10 * 60_000);
	}

	[Theory]
	[InlineData("", true, ERROR)]
	[InlineData("key", false, "ブラウザの起動に失敗しました。")]
	public void HeIsToldWhyHeCannot(string page, bool browser, string message)
	{
		page_ = page;
		machine_.Surroundings.HasBrowser = browser;
		Exception? error = null;
		RunFramesUntil(() => error = Record.Exception(() => ZorvaAccount.OpenLoginPage()));
		// After a failure the page no longer counts as open.
		Assert.Equal((message, false), ((error as ZorvaException)?.DisplayMessage, ZorvaAccount.IsOpendLoginPage));
		// Called straight from the test, without frames running beside it, signing in is refused.
		Assert.Throws<InvalidOperationException>(() => ZorvaAccount.OpenLoginPage());
	}

	private bool SignIn(bool comesBack)
	{
		bool signedIn = false;
		RunFramesUntil(() => signedIn = ZorvaAccount.OpenLoginPage(), () =>
		{
			// Losing and regaining the focus is how the game notices a return, so it has to happen
			// while the page is open.
			if (!ZorvaAccount.IsOpendLoginPage || !comesBack)
				return;
			machine_.Focus(false);
			machine_.Focus(true);
		});
		return signedIn;
	}
}
