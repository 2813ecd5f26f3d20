/*
 * Runs Http and HttpObject against a server on the loopback interface and checks the requests
 * sent, the splitting of answers, the error state and the ways a connection is retried or broken
 * off. A test sets the server's Reply or Status, calls Connect, and then looks at the requests the
 * server has queued or at the error getters. The error state outlives the call that failed, so it
 * is read after the exception has been caught. IsRetryEnable is static and is switched off again
 * after each test.
 */
using System;
using System.IO;
using System.Linq;
using System.Text;
using System.Threading;
using Library.Tests;
using Xunit;
using zorva.common.cfg;
using zorva.vessa.io;
using zorva.vessa.util;

public sealed class HttpTest : ApplicationTest
{
	private readonly LoopbackServer server_ = new();

	public HttpTest()
	{
		Config.PRINT = false;
		Config.DEBUG = false;
	}

	public override void Dispose()
	{
		Http.IsRetryEnable = false;
		server_.Dispose();
		base.Dispose();
	}

	/// <summary>
	/// The time is joined with a question mark, or with an ampersand where the address already has
	/// a query.
	/// </summary>
	[Theory]
	[InlineData("a.php", "/a.php?_ts=")]
	[InlineData("a.php?x=1", "/a.php?x=1&_ts=")]
	public void AnAddressCarriesTheTime(string file, string address)
	{
		// The instant is built with the test machine's own offset from UTC, so its local time is
		// 06:07:08 in whatever zone it has, and the parameter must read 20240405060708.
		machine_.Clock.UtcMillis = new DateTimeOffset(2024, 4, 5, 6, 7, 8, machine_.Surroundings.Zone.BaseUtcOffset).ToUnixTimeMilliseconds();
		Http.Connect(server_.Url + file, null, true);
		LoopbackServer.Request request = server_.Requests.Take();
		Assert.Equal(("GET", address + "20240405060708"), (request.Method, request.Address));
	}

	[Theory]
	[InlineData(false, "a=1&b=x")]
	[InlineData(true, "a=1&b=xMARK")]
	public void AFormIsPosted(bool mark, string body)
	{
		Config.POST_MARK = mark;
		// The four bytes 4D 41 52 4B are the letters MARK in ASCII, highest byte first. They
		// follow the form only when POST_MARK is set.
		Config.POST_MARKER = 0x4D41524B;
		Http.Connect(server_.Url, "a=1&b=x"u8.ToArray(), true);
		LoopbackServer.Request request = server_.Requests.Take();
		Assert.Equal(("POST", "application/x-www-form-urlencoded"), (request.Method, request.ContentType));
		Assert.Equal(body, Encoding.UTF8.GetString(request.Body));
	}

	/// <summary>
	/// With check, the leading OK and its line break (4F4B0A) are removed. With split, each block
	/// follows its length in four bytes, highest first: 00000002 0102 00000000 gives the block 0102
	/// and an empty one.
	/// </summary>
	[Theory]
	[InlineData(true, false, "4F4B", "")]
	[InlineData(true, false, "4F4B0A0102", "0102")]
	[InlineData(false, false, "4F4B0A", "4F4B0A")]
	[InlineData(false, false, "", "")]
	[InlineData(true, true, "4F4B", null)]
	[InlineData(true, true, "4F4B0A" + "00000002" + "0102" + "00000000", "0102,")]
	[InlineData(false, true, "00000001" + "07", "07")]
	public void AnAnswerConsistsOfBlocks(bool check, bool split, string reply, string? blocks)
	{
		server_.Reply = Convert.FromHexString(reply);
		byte[][] answer = Http.Connect(server_.Url, null, check, split);
		// An empty string splits into one empty block, while null stands for no block at all. A
		// bare OK therefore gives one empty block unsplit, but none when split.
		Assert.Equal(blocks?.Split(',') ?? [], answer.Select(Convert.ToHexString));
		Assert.Equal(Http.HTTP_OK, Http.GetErrorCode());
	}

	/// <summary>
	/// The rows end inside the OK, inside a length, after a length of -1, and one byte short of a
	/// block of two.
	/// </summary>
	[Theory]
	[InlineData("4F", "response 1 bytes")]
	[InlineData("4F4B0A" + "0000", null)]
	[InlineData("4F4B0A" + "FFFFFFFF", null)]
	[InlineData("4F4B0A" + "00000002" + "01", null)]
	public void AnAnswerThatIsCutOffIsAnError(string reply, string? message)
	{
		server_.Reply = Convert.FromHexString(reply);
		Http.IsRetryEnable = true;
		Exception error = Assert.ThrowsAny<Exception>(() => Http.Connect(server_.Url, null, true, true));
		// Without an expected message the error is compared with itself, so any text passes and
		// only the exception and the code count.
		Assert.Equal(message ?? error.Message, error.Message);
		Assert.Equal(Http.HTTP_NG, Http.GetErrorCode());
	}

	/// <summary>Longer ones would fill the memory, and take minutes to draw.</summary>
	[Theory]
	[InlineData("NG\n7\n", 7, 998)]
	[InlineData("<h", Http.HTTP_NG, 1000)]
	public void OfALongErrorOnlyTheBeginningIsKept(string beginning, int code, int length)
	{
		// Each of these characters takes three bytes in UTF-8, so the reply is about 3 MB, yet
		// neither text may exceed 1000 characters.
		server_.Reply = Encoding.UTF8.GetBytes(beginning + new string('森', 1_000_000));
		Assert.Throws<ZorvaException>(() => Http.Connect(server_.Url, null, true));
		Assert.Equal((code, length, 1000), (Http.GetErrorCode(), Http.GetErrorText().Length, Http.GetErrorText2().Length));
	}

	/// <summary>
	/// An error reply has NG, a code and a message on separate lines. A bar in the message becomes
	/// a line break, and the lines after it are dropped. A missing message is replaced by a general
	/// hint about the connection, and code 0 by HTTP_NG.
	/// </summary>
	[Theory]
	[InlineData("NG\n-5\nfull|house\nmore", -5, "full\nhouse")]
	[InlineData("NG\n-5", -5, "通信を許可し電波状況<br>を確認して下さい")]
	[InlineData("NG\n0\nnothing", Http.HTTP_NG, "nothing")]
	[InlineData("<html>\n<b>", Http.HTTP_NG, "ml) (b)")]
	public void AServerTellsItsErrors(string reply, int code, string text)
	{
		server_.Reply = Encoding.UTF8.GetBytes(reply);
		Assert.Equal("http error", Assert.Throws<ZorvaException>(() => Http.Connect(server_.Url + "a.php", null, true)).Message);
		Assert.Equal((text, reply), (Http.GetErrorText(), Http.GetErrorText2()));
		Assert.StartsWith(server_.Url + "a.php?_ts=", Http.PopErrorUrl());
		// PopErrorCode returns the code and resets it, so it must be evaluated before
		// GetErrorCode, which then gives HTTP_OK. PopErrorUrl has cleared the address in the same
		// way.
		Assert.Equal((code, Http.HTTP_OK), (Http.PopErrorCode(), Http.GetErrorCode()));
		Assert.Equal("", Http.GetErrorUrl());
	}

	[Fact]
	public void AMissingPageIsAnErrorOfTheNetwork()
	{
		server_.Status = 404;
		// A bad status is an error even though check is false, and an IOException instead of the
		// ZorvaException for errors the server words itself.
		Assert.StartsWith("404 ", Assert.Throws<IOException>(() => Http.Connect(server_.Url, null, false)).Message);
	}

	[Fact]
	public void ThePlayerMayTryAgainAfterAFailure()
	{
		server_.Status = 500;
		// The player first chooses to reconnect and then to stop, which makes two requests and two
		// dialogs. The last failure is what Connect throws.
		machine_.Dialogs.Answer("再接続");
		machine_.Dialogs.Answer("中止");
		HttpObject http = new(true);
		double start = machine_.Clock.Monotonic;
		Assert.StartsWith("500 ", Assert.Throws<IOException>(() => http.Connect(server_.Url, null, true)).Message);
		Assert.Equal((2, 2), (server_.Requests.Count, machine_.Dialogs.Shown.Count));
		// This 500 is time that Connect lets pass on the test machine's clock, not the status.
		Assert.Equal(500, machine_.Clock.Monotonic - start);
		Assert.Equal(Http.HTTP_NG, http.GetErrorCode());

		// Without a Reply the server leaves the request unanswered, so only the timeout ends the
		// call. Retry is off for this object, and the number of dialogs stays at 2.
		server_.Reply = null;
		http = new HttpObject(false) { Timeout = 200 };
		Assert.Equal("timeout", Assert.Throws<IOException>(() => http.Connect(server_.Url, null, true)).Message);
		Assert.Equal(2, machine_.Dialogs.Shown.Count);
	}

	[Fact]
	public void ARequestCanBeInterrupted()
	{
		server_.Reply = null;
		Http.IsRetryEnable = true;
		OnThread(() =>
		{
			// Taking the request first makes sure that the connection is under way when it is
			// interrupted.
			server_.Requests.Take();
			Http.Interrupt();
		});
		Assert.Equal("interrupted", Assert.Throws<ThreadInterruptedException>(() => Http.Connect(server_.Url, null, true)).Message);
		Assert.Equal(Http.HTTP_NG, Http.GetErrorCode());
	}

	[Fact]
	public void AnInterruptionCountsWhileThePlayerIsAsked()
	{
		server_.Status = 500;
		machine_.Dialogs.Answer("再接続");
		HttpObject http = new(true);
		// The dialog serves the other threads' work before it takes the answer.
		Thread other = new(() => app_.RunOnUiThread(http.Interrupt, false));
		Start();
		other.Start();
		// RunOnUiThread returns without waiting for the work, so the thread can end while this one
		// is blocked here. After the Join the interruption is surely queued before Connect begins.
		other.Join();
		Assert.Throws<ThreadInterruptedException>(() => http.Connect(server_.Url, null, true));
		// The player's choice to reconnect loses to the interruption, so no second request goes
		// out.
		Assert.Single(server_.Requests);
	}

	[Theory]
	[InlineData("")]
	[InlineData("https:///web/login.php")]
	[InlineData("/web/login.php")]
	[InlineData("file:///etc/passwd")]
	public void AnAddressWithoutAServerFailsAtOnce(string url)
	{
		Http.IsRetryEnable = true;
		// An empty address, a missing host, a bare path and a file address are refused alike. The
		// exception has an English message, while GetErrorText gives the Japanese one.
		Assert.Contains("No server is set up", Assert.Throws<ZorvaException>(() => Http.Connect(url, null, true)).Message);
		Assert.Equal("接続先のサーバーが設定されていません", Http.GetErrorText());
	}

	[Fact]
	public void NothingIsSentWithoutTheInternet()
	{
		Config.INTERNET = false;
		Assert.StartsWith("インターネット通信は無効です", Assert.ThrowsAny<Exception>(() => Http.Connect(server_.Url, null, true)).Message);
		Config.INTERNET = true;
		// Even with INTERNET on, get_score.php is answered without asking the server, whose queue
		// is still empty at the end.
		Assert.Equal("OK\n0,0"u8, Http.Connect(server_.Url + "get_score.php", null, true));
		Assert.Empty(server_.Requests);
	}

	[Fact]
	public void AddressesAreLoggedWithoutTheQuery()
	{
		Config.PRINT = Config.DEBUG = true;
		TextWriter before = Console.Error;
		using StringWriter log = new();
		Console.SetError(log);
		try
		{
			Http.Connect(server_.Url + "a.php?userid=secret", null, true);
		}
		finally
		{
			// Console.Error belongs to the whole process, so it is put back even when Connect
			// fails.
			Console.SetError(before);
		}
		Assert.Contains("[URL] " + server_.Url + "a.php", log.ToString());
		Assert.DoesNotContain("secret", log.ToString());
	}

	[Fact]
	public void OldHostsGiveWayToSecureOnes()
	{
		// The pairs are applied in order, each to the result of the one before: old.example/a
		// becomes new.example/a and then new.example/b. Without HTTPS the address stays as it is.
		Config.HTTP_TO_HTTPS = [("old.example", "new.example"), ("new.example/a", "new.example/b")];
		Assert.Equal("http://old.example/a", Http.GetHttpsUrl("http://old.example/a"));
		Config.HTTPS = true;
		Assert.Equal("https://new.example/b", Http.GetHttpsUrl("http://old.example/a"));
	}

	[Fact]
	public void AWorkersErrorCanBeReadByWhoWaitsForIt()
	{
		server_.Reply = "NG\n7"u8.ToArray();
		for (int i = 0; i < 25; i++)
		{
			Thread worker = new(() => Assert.Throws<ZorvaException>(() => Http.Connect(server_.Url, null, true)));
			worker.Start();
			worker.Join();
		}
		int code = 0;
		// This thread has made no request itself, so the 7 it reads can only come from a worker
		// that has already ended.
		Thread reader = new(() => code = Http.GetErrorCode());
		reader.Start();
		reader.Join();
		Assert.Equal(7, code);
	}
}
