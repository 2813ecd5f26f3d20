/*
 * Drives the forms that talk to servers, from the title and back to it. A LoopbackServer gives the
 * prepared replies, while the tests step the machine, look at the drawn text and wait with Until
 * for the next form. Choose opens the language form and hands it an answer as if the list had been
 * used; Read waits for a message and strikes it away. Results are judged by the text on the
 * screen, the requests the server got and the addresses opened in the browser.
 */
using System;
using System.Linq;
using System.Numerics;
using System.Text;
using System.Threading;
using form;
using Host;
using Library.Tests;
using system.form;
using Xunit;
using zorva.common.cfg;
using zorva.framework.form;
using zorva.framework.view;
using zorva.vessa.io;
using zorva.vessa.ui;
using zorva.vessa.util;

namespace Game.Tests.Services;

/// <summary>Waiting for servers, and all that the list of languages can answer.</summary>
public sealed class ConnectionTest : IDisposable
{
	private const string NO_SERVER = "サーバーが設定されて";
	private const string TEMPLATE = "language_pack_template_ja.txt";
	private const string PACKS = "language.dat";

	private readonly RunningGame game_ = RunningGame.Instance;
	private readonly LoopbackServer server_ = new();

	public ConnectionTest() => Config.HTTPS = false;

	private static FormManager Forms => FormManager.GetInstance();

	private string Screen => game_.Machine.DrawnText;

	public void Dispose() => server_.Dispose();

	[Theory]
	[InlineData("OK\n7", true, "True 7", null)]
	[InlineData("NG\n2\nメンテナンス中", false, "False メンテナンス中", null)]
	[InlineData("NG\n2\nメンテナンス中", true, null, "メンテナンス中")]
	[InlineData("", true, null, "電波状況")]
	// The connection did its part.
	[InlineData("OK\nseven", true, null, "エラーが発生しました。")]
	public void WhoeverConnectsHearsHowItWentUnlessThePlayerDoes(string reply, bool tellPlayer, string? expected, string? told)
	{
		// Stays null if the callback never runs, which is what the cases with a null expectation
		// check.
		string? heard = null;
		using ManualResetEventSlim answered = new();
		// The reply is held back until the screen has been seen to say that it is connecting.
		// Without that, a quick answer could be over before the test looks. The wait ends after a
		// minute at the latest.
		server_.Answering = _ => answered.Wait(60_000) ? Encoding.UTF8.GetBytes(reply) : null;
		// The parsing is part of the connecting method, so "seven" fails there although the
		// transfer went well, and the player reads of a general error and not of bad reception.
		HttpForm.HttpMethod connect = (_, data) => data.Add("count", int.Parse(Http.Connect(server_.Url, null, true)));
		// On success the text is "True 7"; on failure there is no count and the error follows the
		// blank. With ProcessError the player is told of a failure and the callback isn't called.
		Forms.Push(new HttpForm(connect, (_, data) => heard = $"{data.Succeed} {data.Get("count")}{data.Error}") { ProcessError = tellPlayer });
		game_.Machine.Step(20);
		Assert.Contains("Transmission", Screen);
		answered.Set();
		if (told != null)
			Read(told);
		game_.Until<TitleForm>();
		Assert.Equal(expected, heard);
	}

	[Fact]
	public void AnotherLanguageHasItsOwnPictures()
	{
		game_.Machine.Step(60);
		// Kept to compare with later: the other language must bring another object, not the same
		// one.
		ResourceManager numbers = data.Resource.num;
		// Turns 20 units of the game's width into pixels of the window. In a window twice as wide
		// as the game that is 40, taken from the right edge and from the top.
		float corner = 20f * game_.Machine.Window.Width / ZvGameView.GetInstance().GetGameWidth();
		game_.Machine.Input.Click(game_.Machine.Window.Width - corner, corner);
		game_.Until<LanguageSelectForm>();
		// The list lies on top of the form that opened it, which will read its answer.
		Assert.IsType<LanguageForm>(Forms.GetForm(Forms.Count - 2));
		Assert.Equal(3, Forms.Count);
		Vector2 english = game_.Machine.Find("English");
		game_.Machine.Input.Click(english.X, english.Y);
		game_.Until<TitleForm>();
		game_.Machine.Step(60);
		Assert.Contains("Start", Screen);
		Assert.NotSame(numbers, data.Resource.num);
	}

	[Theory]
	[InlineData("-2", "ja")]
	[InlineData("-3", null)]
	public void WithoutServersThePlayerIsToldSo(string choice, string? argument)
	{
		Choose(choice, argument);
		Read(NO_SERVER);
		Assert.IsType<TitleForm>(Forms.GetTopForm());
		Assert.Empty(game_.Machine.Surroundings.Opened);
	}

	[Fact]
	public void TheGuideOpensInTheBrowser()
	{
		Config.PORTAL_HOST = "example.org";
		Choose("-3", null);
		game_.Until<TitleForm>();
		Assert.StartsWith("https://example.org/language_pack_en.html", Assert.Single(game_.Machine.Surroundings.Opened));
	}

	/// <summary>A Japanese template has a second file, with what other packs already know.</summary>
	[Theory]
	[InlineData("en", "1", "GET POST")]
	[InlineData("en", "0", "GET")]
	[InlineData("ja", "1", "GET POST GET POST")]
	public void ATemplateGoesToTheMakerIfHeWantsIt(string language, string wanted, string requests)
	{
		Config.COM_PUB = server_.Url;
		server_.Reply = Encoding.UTF8.GetBytes("OK\n" + wanted);
		byte[] texts = game_.Machine.Files.Content[TEMPLATE];
		JarWriter packs = new();
		packs.Add("other/" + TEMPLATE, texts);
		// This pack already knows the first key of the template, the text before its first comma,
		// so the Japanese template has something to put in a second file.
		packs.Add("other/a_ja.csv", Encoding.UTF8.GetBytes($"@language,ja\n#{Encoding.UTF8.GetString(texts).Split(',')[0]},known"));
		game_.Machine.Files.Content[PACKS] = packs.ToByteArray();
		Choose("-2", language);
		game_.Until<TitleForm>();
		// The GET asks whether a file is wanted, and only the reply 1 brings a POST. Two files
		// make the pair happen twice.
		Assert.Equal(requests, string.Join(' ', server_.Requests.Select(request => request.Method)));
		Assert.All(server_.Requests.Where(request => request.Method == "POST"), post => Assert.Contains("@language", Encoding.UTF8.GetString(post.Body)));
		string page = Assert.Single(game_.Machine.Surroundings.Opened);
		// The page opens even if nothing was sent. Japanese names two files, (org) and (cpy); the
		// other pattern allows no bracket in the name and no second file.
		Assert.Matches(language == "ja" ? @"langpack\.php\?file=.+\(org\)\.csv&file2=.+\(cpy\)\.csv" : @"langpack\.php\?file=[^&(]+\.csv&_lh", page);
	}

	[Fact]
	public void APackComesAtTheSecondAttempt()
	{
		server_.Status = 404;
		Choose("-1", server_.Url + "pack.csv");
		Read("電波状況");
		game_.Until<LanguageSelectForm>();
		// A failed download leaves the language as it was, and the list is open again.
		Assert.Equal(Language.ZORVA_JAPANESE, Language.GetLanguagePackFile());

		server_.Status = 200;
		server_.Reply = "\"@title\",\"Own\"\n\"@language\",\"fr-FR\""u8.ToArray();
		// He is asked whether he would share it.
		game_.Machine.Dialogs.Answer(1);
		// The list is still open from the first attempt, so Choose, which would push another form,
		// isn't used.
		Answer("-1", server_.Url + "pack.csv");
		game_.Until<TitleForm>();
		Assert.Equal(("fr-FR", server_.Url + "pack.csv"), (Language.GetLanguageCode(), Language.GetCustomLanguagePackLocation()));
	}

	/// <summary>Answers as a phone's list may, which has more than languages.</summary>
	private static void Answer(string choice, string? argument)
	{
		// The answer is written into the list's own results before it is popped, for the form
		// below to find. The list must be on top, or the cast throws.
		LanguageSelectForm list = (LanguageSelectForm)Forms.GetTopForm();
		(list.GetResults()[0], list.GetResults()[1]) = (choice, argument);
		list.Pop();
	}

	private void Choose(string choice, string? argument)
	{
		Forms.Push(new LanguageForm());
		game_.Until<LanguageSelectForm>();
		Answer(choice, argument);
	}

	/// <summary>Waits for a message and closes it.</summary>
	private void Read(string text)
	{
		game_.Until<SubForm>();
		Assert.Contains(text, Screen);
		game_.Strike(Key.Enter);
	}
}
