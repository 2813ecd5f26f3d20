/*
 * Drives a TestService through its life: signing in, making addresses, queueing requests,
 * counting, saving and talking to the shared servers. Most tests call Init and then Start against
 * the loopback server, set the replies in answers_, and compare the requests that arrived. Saved
 * holds the state that a second TestService takes up, which is how the tests look at what outlives
 * a run. The service, the clock and the notification manager are static, so they are cleared after
 * each test.
 */
using System;
using System.Buffers.Binary;
using System.Collections.Generic;
using System.Linq;
using System.Text;
using System.Text.RegularExpressions;
using System.Threading;
using java.io;
using Xunit;
using zorva.common.cfg;
using zorva.vessa.io;
using zorva.vessa.system;
using zorva.vessa.system.notification.ui;
using zorva.vessa.util;

namespace Library.Tests.Services;

public sealed partial class ServiceTest : ServerTest
{
	/// <summary>
	/// The state right after the first Init, in hexadecimal. Other tests change it by position: one
	/// puts a user in place of the first length, another the byte before the count of starts. A new
	/// field in front would shift both.
	/// </summary>
	private const string FRESH = "01" + "00000000" + "00000000" + "FF" + "00000001" + "0000000000000000" + "00000000" + "0000000000000000"
		+ "02" + "0000000A66697273745F626F6F74" + "0000000000000001" + "00000004626F6F74" + "0000000000000001" + "00" + "00000000" + "00000000";

	public override void Dispose()
	{
		Messages.Forget();
		base.Dispose();
	}

	[Fact]
	public void APlayerSignsInWhileTheGameLoads()
	{
		List<int> progress = [];
		service_.Steps = ["version"];
		service_.Starting = () => progress.Add(service_.GetStartProgress());
		Init();
		Assert.Equal(0, service_.GetStartProgress());
		service_.Start();
		// A second Start must not sign in again; the lists of requests and calls below would show
		// it.
		service_.Start();
		Assert.Equal(
			[
				"login.php&c=%4A%50&pkg=%61.%62&r=%30&pid=%37&ver=%31%30%30",
				"counter.php&values=%66%69%72%73%74_%62%6F%6F%74%2B%31%2C%62%6F%6F%74%2B%31&pkg=%61.%62&pid=%37&ver=%31%30%30&userid=%37%37",
			],
			Requests());
		Assert.Equal(["start", "version"], service_.Calls);
		Assert.Equal((66, 100), (Assert.Single(progress), service_.GetStartProgress()));
		Assert.Equal((77, 88, 9, 120), (service_.GetUserIdInt(), service_.GetFriendIdInt(), service_.GetPackageId(), service_.GetLatestVersion()));
		// The arguments are the last line of the login's answer, "12,0x1F,word". Hexadecimal is
		// understood, so 0x1F gives 31, while words and missing places count as 0.
		Assert.Equal([12, 31, 0, 0], Enumerable.Range(0, 4).Select(service_.GetArgumentInt));
		Assert.Equal(("word", "", ""), (service_.GetArgument(2), service_.GetArgument(3), service_.GetArgument(-1)));
		// The server said 5000, and the clock has run on since, so up to a second more is
		// accepted.
		Assert.InRange(ClockTime.GetTime(), 5000, 6000);

		// The saved state alone must bring back the player, and this Init counts as the second
		// start.
		TestService next = new();
		next.Init(100, "", server_.Url, service_.Saved, ZorvaBase.NETLEVEL_HIGH);
		Assert.Equal(("77", "88", 2), (next.GetUserId(), next.GetFriendId(), next.GetStartCount()));
	}

	[Fact]
	public void WithoutAServiceNothingIsSent()
	{
		// The shared server points to the loopback too, so a request to either would be noticed.
		Config.COM_PUB = server_.Url;
		ZorvaBase.OfflineMode = true;
		machine_.Surroundings.Online = false;
		Init();
		ZorvaBase.ConnectAsync("a.php", null);
		service_.Start();
		service_.ConnectVersion();
		service_.ConnectTime();
		ZorvaBase.ExecuteAsyncConnects();
		// Offline counts as signed in, the game's own version 100 counts as the latest, and the
		// queued request stays where it is.
		Assert.Equal((true, 100, 100, 1), (service_.IsLogin(), service_.GetStartProgress(), service_.GetLatestVersion(), service_.GetAsyncConnectNum()));
		Assert.Equal(machine_.Clock.UtcMillis, ClockTime.GetTime());
		Assert.Empty(server_.Requests);
	}

	/// <summary>
	/// After a failed login a game of the low level goes on in any case, one of the middle level
	/// only if the device is online, and one of the high level not even then.
	/// </summary>
	[Theory]
	[InlineData(ZorvaBase.NETLEVEL_LOW, true, true)]
	[InlineData(ZorvaBase.NETLEVEL_LOW, false, true)]
	[InlineData(ZorvaBase.NETLEVEL_MIDDLE, true, true)]
	[InlineData(ZorvaBase.NETLEVEL_MIDDLE, false, false)]
	[InlineData(ZorvaBase.NETLEVEL_HIGH, true, false)]
	public void AGameSaysHowMuchItNeedsTheNetwork(int level, bool online, bool goesOn)
	{
		answers_["login.php"] = null;
		Init(level: level);
		machine_.Surroundings.Online = online;
		Exception? error = Record.Exception(() => service_.ConnectLogin(false, false));
		Assert.Equal((goesOn, false), (error == null, service_.IsLogin()));
		// With true as the first argument the error is thrown whatever the level.
		Assert.Throws<ZorvaException>(() => service_.ConnectLogin(true, false));
		// A server that answers nonsense keeps nobody from playing, however much the game needs it.
		answers_["login.php"] = "120\n5000\n77\n88";
		// Four lines are one too few. Nothing of such an answer may be kept, not even the user's
		// number that stands in it.
		Assert.Equal((false, false, ""), (service_.ConnectLogin(false, false), service_.IsLogin(), service_.GetUserId()));
		Assert.Throws<IndexOutOfRangeException>(() => service_.ConnectLogin(true, false));
	}

	/// <summary>The numbers are kept, and sent with every request.</summary>
	[Theory]
	[InlineData(64, 0, 0, true)]
	[InlineData(65, 0, 0, false)]
	[InlineData(2, 65, 0, false)]
	[InlineData(2, 2, 64 * 1024, false)]
	public void AnAnswerOfAnyLengthIsNoLogin(int user, int friend, int rest, bool isLogin)
	{
		// Numbers of up to 64 characters are taken and 65 are too many; a last line of 64 K
		// characters is refused too. A refused answer leaves the user empty, so the length is 0.
		answers_["login.php"] = $"120\n5000\n{new string('7', user)}\n{new string('8', friend)}\n9\n\n{new string('a', rest)}";
		Init();
		Assert.Equal((isLogin, isLogin ? user : 0), (service_.ConnectLogin(false, false), service_.GetUserId().Length));
	}

	[Fact]
	public void APlayerWithoutANetworkMayTryAgain()
	{
		Init();
		machine_.Surroundings.Online = false;
		// The first answer means trying again and the second giving up. That makes two dialogs, no
		// request, and a game that ends.
		machine_.Dialogs.Answer("再接続");
		machine_.Dialogs.Answer("中止");
		service_.Start();
		Assert.True(app_.IsTermination());
		Assert.Equal((0, 2), (server_.Requests.Count, machine_.Dialogs.Shown.Count));
	}

	/// <summary>
	/// The host gets its scheme and the game's folder, a leading slash replaces that folder, and a
	/// full address stays as it is. Game, version and package are added only where the query lacks
	/// them, so pid=8 stays; the empty part between two "&amp;" is dropped.
	/// </summary>
	[Theory]
	[InlineData("time.php", "http://h/android/gm7/cgi/time.php", "pid=%37&ver=%31%30%30&pkg=%61.%62", 222)]
	[InlineData("login.php&a=1&&userid=5", "http://h/android/gm7/cgi/login.php", "a=1&userid=5&pid=%37&ver=%31%30%30&pkg=%61.%62", 103)]
	[InlineData("/gm9/cgi/x.cgi?a=1&pid=8", "http://h/gm9/cgi/x.cgi", "a=1&pid=8&ver=%31%30%30&pkg=%61.%62", 222)]
	[InlineData("https://c/com/cgi/appli.php?a=/", "https://c/com/cgi/appli.php", "a=/&pid=%37&ver=%31%30%30&pkg=%61.%62", 222)]
	public void ARequestSaysWhoAsks(string cgi, string address, string query, int level)
	{
		service_.Init(100, "", "h", null, ZorvaBase.NETLEVEL_LOW);
		// The three levels become the digits of "log", with -1 written as 3. They hold for
		// login.php alone, so the other requests keep 222.
		service_.SetLogLevel("login", 1, 0, -1);
		string url = service_.MakeUrl(cgi, [1]);
		Assert.Equal(address, url.Split('?')[0]);
		Assert.Equal(query, Decode(url));
		// The value of _3 is the same for all four queries, so it hangs on the body and not on the
		// query.
		Assert.EndsWith($"&_3=55a54008ad1ba589aa210d2629c1df41&hl=ja&log={level}&pkg=a.b", url);
	}

	[Fact]
	public void TheServersReadTheQueryWithTheirKey()
	{
		// The exact text for one query under the key of this test. Servers that read it would fail
		// on any change in the encoding, so a difference here isn't just a matter of form. Without
		// a body the second field is _2.
		const string QUERY = "_1=%63%57%74%6E%50%43%63%77%4E%69%52%31%5A%48%41%2B%4A%44%45%79%4A%44%45%7A%4A%44%45%7A%4A%33%4A%6F%5A%6A%38%6D%4E%7A%4D%74%4A%44%51%78"
			+ "&_2=69e2dae2153156fbf3e3971d6e6f0991&hl=ja&log=222&pkg=a.b";
		Config.APPLI_TYPE = Config.APPLITYPE_STEAM;
		service_.Init(100, "", "https://h/", null, ZorvaBase.NETLEVEL_LOW);
		// On this platform the path has no "android" folder.
		Assert.Equal("https://h/gm7/cgi/time.php?" + QUERY, service_.MakeUrl("time.php"));
		// With an empty key the query is only in Base64 and can be read directly.
		Config.QUERY_KEY = [];
		Assert.StartsWith("pid=%37", Encoding.UTF8.GetString(Convert.FromBase64String(Sent(service_.MakeUrl("time.php")))));

		(Config.DEBUG, Config.TEXT_KEY) = (true, [1, 2, 3, 4]);
		string hidden = service_.Encode("https://example.org");
		Assert.Equal("https://example.org", service_.Decode([.. hidden.Split(',').Select(int.Parse)]));
	}

	[Fact]
	public void AGameWithoutServersFailsAtOnce()
	{
		// Init accepts the missing addresses; the error comes with Start.
		service_.Init(100, "", "", null, ZorvaBase.NETLEVEL_HIGH);
		Assert.Contains("No server is set up", Assert.Throws<ZorvaException>(service_.Start).Message);
	}

	/// <summary>The first gets there, the second fails, and nobody has tried the third.</summary>
	[Fact]
	public void RequestsThatWerePutOffGoOutInTheirOrder()
	{
		Init();
		foreach (string cgi in new[] { "a.php", "b.php", "c.php" })
			ZorvaBase.ConnectAsync(cgi, Encoding.UTF8.GetBytes(cgi));
		// Before the login this sends nothing, and the queue stays whole.
		service_.ExecuteConnectTask();
		Assert.Empty(server_.Requests);
		answers_["b.php"] = null;
		service_.Start();
		// The last two are taken because the login and the counters come first. The failure of
		// b.php ends the round, so c.php isn't tried.
		Assert.Equal(["a.php", "b.php"], Requests().TakeLast(2).Select(request => request.Split('&')[0]));
		Assert.Equal(2, service_.GetAsyncConnectNum());

		service_.Save();
		TestService next = new();
		next.Init(100, "", server_.Url, service_.Saved, ZorvaBase.NETLEVEL_HIGH);
		next.Start();
		// A request that failed goes to the end of the queue, so c.php is now first. The server
		// still refuses b.php, which is given up after this second failure and leaves the queue
		// empty.
		Assert.Equal(["c.php", "b.php"], Requests().TakeLast(2).Select(request => request.Split('&')[0]));
		Assert.Equal(0, next.GetAsyncConnectNum());
	}

	/// <summary>
	/// Two tries leave one request after the first failure and none after the second. A limit of
	/// one day is reached at 24 hours, so the first failure ends it, while 47 hours are still
	/// within two days. With -1 there is no limit.
	/// </summary>
	[Theory]
	[InlineData(2, 1, 0, "1 0")]
	[InlineData(2, 1, 24, "0 0")]
	[InlineData(-1, -1, 9999, "1 1")]
	[InlineData(-1, 2, 47, "1 1")]
	public void ARequestThatFailsIsGivenUpInTheEnd(int count, int days, int hours, string left)
	{
		Init();
		service_.Start();
		answers_["a.php"] = null;
		ZorvaBase.ConnectAsync("a.php", null, count, days);
		machine_.Clock.Advance(hours * 3_600_000.0);
		// Each of the two rounds sends once and then counts what is left.
		Assert.Equal(left, string.Join(' ', Enumerable.Range(0, 2).Select(_ =>
		{
			ZorvaBase.ExecuteAsyncConnects();
			return service_.GetAsyncConnectNum();
		})));
	}

	[Theory]
	[InlineData(false)]
	[InlineData(true)]
	public void ARequestWaitsForTheEndOfMaintenance(bool ownConnection)
	{
		Init();
		service_.Start();
		// Code 2 stands for maintenance. The request has only one try, so it would be gone if this
		// counted as a failure.
		server_.Reply = "NG\n2"u8.ToArray();
		ZorvaBase.ConnectAsync("a.php", null, 1, 1);
		// In one case a connection is held open around the sending, and the result must be the
		// same. A using with null does nothing.
		using (ownConnection ? service_.ReadyConnection() : null)
			ZorvaBase.ExecuteAsyncConnects();
		Assert.Equal(1, service_.GetAsyncConnectNum());
		server_.Answering = Answer;
		ZorvaBase.ExecuteAsyncConnects();
		Assert.Equal(0, service_.GetAsyncConnectNum());
	}

	/// <summary>The main thread saves in every frame, and must not wait for a server.</summary>
	[Fact]
	public void TheGameSavesWhileARequestIsOnItsWay()
	{
		Init();
		service_.Start();
		using ManualResetEventSlim saved = new();
		// The server holds its answer back until the main thread has saved. If Save waited for the
		// request, the event would be set only after the ten seconds had passed.
		server_.Answering = _ => saved.Wait(10_000) ? "OK"u8.ToArray() : null;
		ZorvaBase.ConnectAsync("a.php", null);
		Thread sender = new(ZorvaBase.ExecuteAsyncConnects);
		sender.Start();
		while (service_.GetAsyncConnectNum() > 0)
		{
			service_.Save();
			service_.AccessCounter(ZorvaBase.ACCESSCOUNT_USER, "frame");
			saved.Set();
		}
		// The sender must be done before the server and the static service are cleared.
		sender.Join();
	}

	[Fact]
	public void CountsStayUntilTheServerKnowsThem()
	{
		Init();
		service_.Start();
		Requests();
		service_.AccessCounter(ZorvaBase.ACCESSCOUNT_COMMON, "a", 2);
		service_.AccessCounter(ZorvaBase.ACCESSCOUNT_USER, "b", -5);
		Func<LoopbackServer.Request, byte[]?> answer = server_.Answering;
		// Adds one to "a" while each request is on its way, to show that only what was sent is
		// taken off afterwards.
		server_.Answering = request =>
		{
			service_.AccessCounter(ZorvaBase.ACCESSCOUNT_COMMON, "a");
			return answer(request);
		};
		answers_["counter.php"] = null;
		Assert.Throws<ZorvaException>(service_.ConnectAccessCounter);
		answers_["counter.php"] = "";
		service_.ConnectAccessCounter();
		service_.ConnectAccessCounter();
		// The first call sends a+2 and fails, and the count grows to 3. The second sends a+3 and
		// then b-5, and each adds one, so 3 + 2 - 3 = 2 remains for the third. Common and user
		// counts go in separate requests, and the first failure holds back the second.
		Assert.Equal(["a+2", "a+3", "b-5", "a+2"], Requests().Select(request => Uri.UnescapeDataString(Values().Match(request).Groups[1].Value)));

		for (int i = 0; i < 200; i++)
			service_.AccessCounter(ZorvaBase.ACCESSCOUNT_USER, "name" + i, 1, false);
		service_.Save();
		TestService next = new();
		next.Init(100, "", "", service_.Saved, ZorvaBase.NETLEVEL_LOW);
		// Latin-1 gives one character for each byte, so the names can be counted in the binary
		// state. Of the 200 only 127 are carried over, so the state can't grow without end.
		Assert.Equal((127, 1), (Encoding.Latin1.GetString(next.Saved).Split("name").Length - 1, next.GetStartCount() - 1));
	}

	[Fact]
	public void ANewServiceHasItsForm()
	{
		// Before Init there is nothing to write.
		Assert.Empty(service_.Write());
		Init();
		Assert.Equal(FRESH, Convert.ToHexString(service_.Saved));
		// The flags have two halves. The upper one belongs to the running game: it is written by
		// WriteGame, cleared by NewGame and set by LoadGame. The lower one, here 5, belongs to the
		// player, is missing from the game's bytes, and outlives both calls.
		service_.On(0x00030005);
		service_.Text = "x";
		Assert.Equal("0003000000000001" + "78", Convert.ToHexString(service_.WriteGame()));
		service_.NewGame(false);
		Assert.Equal((true, false, true, "new"), (service_.Check(5), service_.Check(0x30000), service_.IsGamePlaying(), service_.Text));
		service_.LoadGame(Convert.FromHexString("0001000000000001" + "79"));
		Assert.Equal((true, true, "y"), (service_.Check(4), service_.Check(0x10000), service_.Text));
	}

	[Theory]
	[InlineData(20, "", 1)]
	[InlineData(80, "7", 2)]
	public void ADamagedStateIsForgotten(int length, string user, int starts)
	{
		// Puts the user "7" in place of the empty first field, which makes 83 bytes. Cut at 20,
		// the state ends after the user and the count of starts, but neither is used. Cut at 80,
		// only the end is missing, and both are kept.
		byte[] saved = Convert.FromHexString("01" + "0000000137" + FRESH[10..]);
		service_.Init(100, "", "", saved[..length], ZorvaBase.NETLEVEL_LOW);
		Assert.Equal((user, starts, ""), (service_.GetUserId(), service_.GetStartCount(), service_.Text));
		// A game's state that is too short leads to a new game instead of an error.
		service_.LoadGame([1, 2]);
		Assert.Equal((true, "new"), (service_.IsGamePlaying(), service_.Text));
	}

	[Fact]
	public void APlayerCanBeginAnew()
	{
		Init();
		service_.Start();
		service_.On(1);
		// The server gives other numbers now, so the result shows that Restart really signed in
		// again.
		answers_["login.php"] = "120\n5000\n78\n89\n9";
		service_.Restart();
		Assert.Equal(("78", false, true, 2), (service_.GetUserId(), service_.Check(1), service_.IsLogin(), service_.GetStartCount()));
		Assert.False(PlayerPrefs.HasKey("_zw_reset"));

		service_.Reset();
		// The new service becomes the instance, so GetInstance shows what it made of the old
		// state: no user and a first start.
		new TestService().Init(100, "", "", service_.Saved, ZorvaBase.NETLEVEL_LOW);
		Assert.Equal(("", 1), (ZorvaBase.GetInstance().GetUserId(), ZorvaBase.GetInstance().GetStartCount()));
	}

	/// <summary>The account in the saved state is of servers for players.</summary>
	[Theory]
	[InlineData("はい,はい", "pub")]
	[InlineData("はい,いいえ,いいえ,はい", "dev")]
	[InlineData("中止", "pub")]
	[InlineData("", "pub")]
	public void ADeveloperChoosesTheServer(string answers, string host)
	{
		// Only a game in debug mode asks for the server, and it does so in Init; the offline case
		// must ask nothing.
		Config.DEBUG = true;
		ZorvaBase.OfflineMode = answers == "";
		foreach (string answer in answers.Split(',', StringSplitOptions.RemoveEmptyEntries))
			machine_.Dialogs.Answer(answer);
		// The count of starts is part of the searched text, so that only the byte before it is
		// changed.
		byte[] saved = Convert.FromHexString(FRESH.Replace("FF" + "00000001", "01" + "00000001"));
		service_.Init(100, "dev", "pub", saved, ZorvaBase.NETLEVEL_LOW);
		Assert.StartsWith($"http://{host}/", service_.MakeUrl("a.php"));
		// No answer may be left over, which proves that all the expected questions were asked.
		Assert.Equal((0, answers == "中止"), (machine_.Dialogs.Unused, app_.IsTermination()));
	}

	[Theory]
	[InlineData("1", true)]
	[InlineData("0", false)]
	[InlineData("2", false)]
	public void TheMakerSaysWhetherHeWantsATemplate(string answer, bool wanted)
	{
		Config.COM_PUB = server_.Url;
		// Language packs go to the shared server even while the game's own service is offline.
		service_.SetOfflineMode(true);
		Init();
		answers_["langpack.php"] = answer;
		Assert.Equal(wanted, service_.ConnectLangPackCheck("a b.csv", 122, -5));
		// The version in the query is that of the file, 122, and not the game's 100, as a value
		// already given isn't added again.
		Assert.Equal(["/com/cgi/langpack.php&mode=check&file=a b.csv&ver=122&hash=-5&pid=7&pkg=a.b"], PlainRequests());
	}

	[Fact]
	public void TranslatorsSendAndGetPacks()
	{
		Config.COM_PUB = server_.Url;
		service_.SetOfflineMode(true);
		Init();
		// Two packs, each behind a length of four bytes: "a" with 1 and "bc" with 2.
		answers_["langpack.php"] = "\0\0\0\u0001a\0\0\0\u0002bc";
		service_.ConnectLangPackSet("a.csv", 122, 9, "森");
		// Without languages the request names the player's own, ja-JP.
		Assert.Equal(["a", "bc"], service_.ConnectLangPackLib().Select(Encoding.UTF8.GetString));
		service_.ConnectLangPackLib("en", "fr");
		Assert.Equal(
			[
				"/com/cgi/langpack.php&mode=set&file=a.csv&ver=122&hash=9&pid=7&pkg=a.b 森",
				"/com/cgi/langpack.php&mode=lib&lang=ja-JP&pid=7&ver=100&pkg=a.b",
				"/com/cgi/langpack.php&mode=lib&from=en&lang=fr&pid=7&ver=100&pkg=a.b",
			],
			PlainRequests());

		// Blanks are taken out of the file names, the wide Japanese one too, so this becomes
		// abc.csv.
		service_.ConnectLangPackWeb("a b\u3000c.csv", null);
		service_.ConnectLangPackWeb("a.csv", "d e.csv");
		Assert.Equal(
			[$"{server_.Url}com/cgi/langpack.php?file=abc.csv", $"{server_.Url}com/cgi/langpack.php?file=a.csv&file2=de.csv"],
			machine_.Surroundings.Opened.Select(address => address.Split("&_lh=")[0]));
	}

	/// <summary>The game has a server of its own, which must not get what is meant for the others.</summary>
	[Fact]
	public void WithoutTheSharedServersTranslatorsAreToldSo()
	{
		// Init sets the game's own server only. All four calls must fail before anything is sent
		// or a page is opened.
		Init();
		Assert.All<Action>(
			[
				() => service_.ConnectLangPackCheck("a.csv", 100, 1),
				() => service_.ConnectLangPackSet("a.csv", 100, 1, "text"),
				() => service_.ConnectLangPackLib(),
				() => service_.ConnectLangPackWeb("a.csv", null),
			],
			request => Assert.Equal("接続先のサーバーが設定されていません", Assert.Throws<ZorvaException>(request).DisplayMessage));
		Assert.Equal((0, 0), (server_.Requests.Count, machine_.Surroundings.Opened.Count));
	}

	[Theory]
	[InlineData(false, true, "3", "&key=3")]
	[InlineData(false, true, null, "")]
	[InlineData(false, false, "3", null)]
	[InlineData(true, true, "3", null)]
	public void AMessageGoesToAFriend(bool offline, bool enabled, string? key, string? sent)
	{
		Init();
		service_.Start();
		Requests();
		// The constructor registers the object as the manager in use, so it needs no variable.
		new Messages().SetPushEnable(enabled);
		// Set only after the login, since the message carries the player's numbers 77 and 88.
		service_.SetOfflineMode(offline);
		service_.ConnectNotificationSend("99", "やあ", key);
		Assert.Equal(
			sent == null ? null : $"/android/gm7/cgi/notification.php&friendid=88&mode=send&to_friendid=99{sent}&pid=7&ver=100&userid=77&pkg=a.b やあ",
			PlainRequests().SingleOrDefault());
	}

	/// <summary>The game comes with a list of date 7. The one that the server sends is kept, and counts again if it is later.</summary>
	[Theory]
	[InlineData(9, "2\nnew", "new", "new")]
	[InlineData(7, "2\nnew", "new", "old")]
	[InlineData(9, "2,0\nnew,1\n", "old", "old")]
	[InlineData(9, "50\nnew", "old", "old")]
	public void AStartBringsTheListOfGamesUpToDate(int date, string table, string now, string later)
	{
		Config.COM_PUB = server_.Url;
		machine_.Files.Content["applist.txt"] = MakeAppList(7, "2\nold");
		// The date and the length are small, so each byte survives the way through a string and
		// back.
		answers_["appli.php"] = Encoding.ASCII.GetString(MakeAppList(date, table));
		Init();
		service_.Start();
		Assert.Contains(PlainRequests(), request => request.StartsWith("/com/cgi/appli.php&mode=update&date=7&", StringComparison.Ordinal));
		// A list that can't be read is dropped quietly: the old one stays, and the start still
		// gets to 100.
		Assert.Equal((now, 100), (Assert.Single(service_.GetAppList(false, false)).Name, service_.GetStartProgress()));
		// A new service finds what was stored. A list with the same date 7 was used in the running
		// game, but doesn't replace the shipped one later.
		Assert.Equal(later, Assert.Single(new TestService().GetAppList(false, false)).Name);
	}

	[Theory]
	[InlineData(Config.APPLITYPE_ANDROID, false, false, "1 2 3")]
	[InlineData(Config.APPLITYPE_ANDROID, true, false, "1 3")]
	[InlineData(Config.APPLITYPE_ANDROID, false, true, "2 3")]
	[InlineData(Config.APPLITYPE_IPHONE, false, true, "")]
	public void TheListHasTheGamesThatThePlayerCanGet(int platform, bool languageOnly, bool releaseOnly, string games)
	{
		Config.APPLI_TYPE = platform;
		// The language " JA " fits despite its blanks and capitals, and an empty language fits
		// everyone, so games 1 and 3 remain for a Japanese player.
		machine_.Files.Content["applist.txt"] = MakeAppList(1, "12,49,1,0\n-1,x, JA ,1\n-5,x,en,2\n20,x,,3");
		Assert.Equal(games, string.Join(' ', service_.GetAppList(languageOnly, releaseOnly).Select(game => game.Pid)));
	}

	/// <summary>Hours after the start of a day in Japan, each with coins, and the sums that the server gets: hours, got and spent.</summary>
	[Theory]
	[InlineData("0 3,1 -2", "0 3 2")]
	[InlineData("0 3,23 1,24 5,1 7", "0 4 0,24 5 0,1 7 0")]
	[InlineData("2 2500000000", "2 1000000000 0,2 1000000000 0,2 500000000 0")]
	[InlineData("0 0", "")]
	public void TheServersCountCoins(string changes, string sums)
	{
		const long DAY = 1_711_897_200_000;
		const int HOUR = 3_600_000;
		Config.COIN_PUB = server_.Url;
		Init();
		long[][] log = [.. changes.Split(',').Select(change => change.Split(' ')).Select(change => (long[])[DAY + int.Parse(change[0]) * HOUR, long.Parse(change[1])])];
		// Before the login nothing is sent, and the entries must not count as reported.
		service_.SendCoinLog(log, false);
		Assert.Empty(server_.Requests);
		service_.Start();
		answers_["coin.php"] = null;
		// The failure is thrown only if there was something to send; the same entries have to go
		// out again below.
		Assert.Equal(sums != "", Record.Exception(() => service_.SendCoinLog(log, false)) != null);
		answers_["coin.php"] = "";
		Requests();
		service_.SendCoinLog(log, false);
		// The same log once more: SingleOrDefault would throw if it led to a second request.
		service_.SendCoinLog(log, false);
		byte[] body = server_.Requests.SingleOrDefault(request => request.Address.Contains("coin.php"))?.Body ?? [];
		// Each sum has 12 bytes: the time in seconds, the coins got and the coins spent. The time
		// is turned back into hours after DAY to compare it with the input.
		Assert.Equal(sums, string.Join(',', body.Chunk(12).Select(day =>
			$"{(BinaryPrimitives.ReadInt32BigEndian(day) - DAY / 1000) / 3600} {BinaryPrimitives.ReadInt32BigEndian(day.AsSpan(4))} {BinaryPrimitives.ReadInt32BigEndian(day.AsSpan(8))}")));
	}

	private static byte[] MakeAppList(int date, string table)
	{
		ByteArrayOutputStream os = new();
		StreamUtil.WriteInt(os, date);
		StreamUtil.WriteString(os, table);
		return os.ToByteArray();
	}

	/// <summary>
	/// Applied to the decoded query, where the values are still percent-encoded.
	/// </summary>
	[GeneratedRegex("&values=([^&]*)")]
	private static partial Regex Values();

	private sealed class Messages : NotifyManager
	{
		public Messages() => instance_ = this;

		public static void Forget() => instance_ = null;
	}
}
