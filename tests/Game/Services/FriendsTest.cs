/*
 * Checks the requests about friends and what becomes of the answers. The constructor starts the
 * service anew against a LoopbackServer, brings it online and gives the player a name. Each test
 * puts replies into answers_ under the name of the request; requests without an entry get a bare
 * OK. Refreshing folds the friend list into the totals that are saved, while the Cgi methods send
 * one request each. Read turns a recorded request back into plain text for comparison.
 */
using System;
using System.Buffers.Binary;
using System.Collections.Generic;
using System.IO;
using System.Linq;
using System.Text;
using Library.Tests;
using system;
using system.friend;
using system.friend.ui;
using Xunit;
using zorva.common.cfg;
using zorva.vessa.system;
using zorva.vessa.util;

namespace Game.Tests.Services;

/// <summary>What the player and the server tell one another of friends.</summary>
public sealed class FriendsTest : IDisposable
{
	private readonly LoopbackServer server_ = new();
	private readonly MyFriend friends_ = MyFriend.GetInstance();

	/// <summary>What the server answers, by the names of the requests.</summary>
	private readonly Dictionary<string, string> answers_ = [];

	public FriendsTest()
	{
		ZorvaService service = ZorvaService.GetInstance();
		// Taken before the reboot and handed to Init below, so the service starts again with the
		// state it had.
		byte[] state = service.Write();
		(Config.DEBUG, Config.PRINT, Config.TRACE_URL, Config.HTTPS) = (false, false, false, false);
		(Config.QUERY_KEY, Config.PID) = ([], 7);
		server_.Answering = request => Encoding.UTF8.GetBytes(answers_.GetValueOrDefault(GetName(request), "OK\n"));
		service.Reboot();
		service.Init(Config.APPLI_VERSION, server_.Url, server_.Url, state, ZorvaBase.NETLEVEL_LOW);
		service.SetOfflineMode(false);
		// Needed by nearly all tests here: without a name, no request about friends leaves the
		// game.
		friends_.SetFriendName("Ann");
	}

	public void Dispose() => server_.Dispose();

	[Fact]
	public void TheServerTellsWhoIsAFriend()
	{
		// Entries are parted by commas and their fields by bars: id, name, state, minutes, update.
		// Only state 3 counts as a friend, so b and c drop out. The name is unescaped and gets a
		// \b at its end.
		answers_["friend_get.php"] = "OK\na|Bob%20K|3|120|5,b|Cem|1,c||2";
		Friend friend = Assert.Single(friends_.CgiGetFriendList());
		Assert.Equal(("a", "Bob K\b", 120, 5), (friend.friendId_, friend.name_, friend.minute_, friend.updated_));
		// One number that can't be read spoils the whole answer, although the entry for a is in
		// order.
		answers_["friend_get.php"] = "OK\na|Bob|3|120,b|Cem|three";
		Assert.Throws<FormatException>(friends_.CgiGetFriendList);
		answers_["friend_get.php"] = "OK\n";
		Assert.Empty(friends_.CgiGetFriendList());
	}

	/// <summary>What some answers after each other are worth: the bonus, all minutes, and whether somebody is new.</summary>
	[Theory]
	[InlineData("3 120 True", "a||3|120")]
	[InlineData("3 150 False", "a||3|120", "a||3|150")]
	[InlineData("3 120 False", "a||3|120", "a||3|100")]
	[InlineData("4 170 False", "a||3|120", "a||3|100", "a||3|150")]
	[InlineData("3 150 False", "a||3|120", "", "a||3|150")]
	[InlineData("20 5000 True", "a||3|5000")]
	[InlineData("0 0 True", "a||1|50", "a||1|90")]
	[InlineData("20 2147483647 True", "a||3|2147483647,b||3|2147483647")]
	public void FriendsAreWorthWhatTheyPlay(string expected, params string[] answers)
	{
		// Only growth counts. 120, 100, 150 gives 120 + 0 + 50 = 170, while a friend who is
		// missing once and returns with 150 after 120 makes 150, not 270. State 1 adds nothing,
		// the bonus reaches 20 for 5000 minutes, and two friends with the greatest int stop at
		// that value instead of overflowing.
		foreach (string answer in answers)
		{
			answers_["friend_get.php"] = "OK\n" + answer;
			friends_.RefreshFriendList();
		}
		// All of that outlasts a start.
		friends_.Load(friends_.Write());
		// The sum of minutes is read from the saved bytes, big-endian at offset 36. A change of
		// the saved form before that place moves it.
		int total = BinaryPrimitives.ReadInt32BigEndian(friends_.Write().AsSpan(36));
		Assert.Equal(expected, $"{friends_.GetPlayBonus()} {total} {friends_.IsFriendDataUpdated()}");
	}

	[Theory]
	[InlineData("NG\n206\n接続できません", typeof(ZorvaException))]
	[InlineData("O", typeof(IOException))]
	[InlineData("OK\na||3|x", typeof(FormatException))]
	public void AnAnswerThatMakesNoSenseChangesNothing(string answer, Type error)
	{
		// The saved bytes stand for the whole state: they must be equal after the failed refresh.
		byte[] kept = friends_.Write();
		answers_["friend_get.php"] = answers_["friend_random.php"] = answer;
		Assert.IsType(error, Record.Exception(friends_.RefreshFriendList));
		Assert.Equal(kept, friends_.Write());
		// Given the same answer, this one reports the failure as false and doesn't throw.
		Assert.False(friends_.UpdateRandomFriend());
	}

	[Fact]
	public void FriendsFindOneAnother()
	{
		answers_["friend_search.php"] = answers_["friend_random.php"] = "OK\nb";
		// The \b at the end isn't sent, and -1 leaves out the parameter m.
		friends_.CgiRegistFriend("Ann\b", -1);
		friends_.CgiRegistFriend("Ann", 5);
		Assert.Equal("b", friends_.CgiSearchFriend(" b ").friendId_);
		friends_.CgiApplyFriend("b");
		friends_.CgiApproveFriend("b");
		friends_.CgiRefuseFriend("b");
		Assert.True(friends_.UpdateRandomFriend());
		// An OK without an id after it means that nobody was found, and comes back as null.
		answers_["friend_search.php"] = "OK";
		Assert.Null(friends_.CgiSearchFriend(""));
		Assert.Equal(
			[
				"regist_friend.php name=Ann", "regist_friend.php name=Ann&m=5", "friend_search.php friendid=b", "friend_apply.php friendid=b&max=5",
				"friend_approve.php friendid=b&max=5", "friend_refuse.php friendid=b", "friend_random.php ", "friend_search.php ",
			],
			server_.Requests.Select(Read).Where(request => request.Contains("friend")));
	}

	[Fact]
	public void WhoHasNoNameHasNoFriends()
	{
		friends_.SetFriendName("");
		// What the player asks for himself throws without a name. The refresh and the random
		// friend below pass quietly, and none of the six reaches the server.
		Assert.All<Action>(
			[() => friends_.CgiSearchFriend("b"), () => friends_.CgiApplyFriend("b"), () => friends_.CgiApproveFriend("b"), () => friends_.CgiRefuseFriend("b")],
			request => Assert.Throws<InvalidOperationException>(request));
		friends_.RefreshFriendList();
		Assert.Null(friends_.CgiRandomFriend());
		Assert.Empty(server_.Requests);
	}

	[Theory]
	[InlineData(null, -1, false)]
	[InlineData("  ", -1, false)]
	[InlineData("Ann", -1, true)]
	[InlineData("Ann", 3, true)]
	[InlineData("Anna", 3, false)]
	public void ANameMustBeReadable(string? name, int max, bool expected) => Assert.Equal(expected, FriendData.IsEffectiveRegistName(name, max));

	[Fact]
	public void AnInvitationTellsWhereTheGameIs()
	{
		Config.PORTAL_HOST = "example.org";
		Assert.EndsWith("DLはこっちだよ\nhttps://example.org/friend/?gm=7&dl=store", FriendData.INTRODUCTION_TEXT);
		Assert.Contains("「9」", ZorvaText.LT(FriendData.INTRODUCTION_TEXT, 9));
	}

	private static string GetName(LoopbackServer.Request request) => request.Address.Split('?')[0].Split('/')[^1];

	/// <summary>The name of a request, and its own part of the query.</summary>
	private static string Read(LoopbackServer.Request request)
	{
		// The parameter _1 holds the real query, percent-coded around Base64, with a second
		// percent-coding inside. The layers come off in that order.
		string mixed = Uri.UnescapeDataString(request.Address.Split("_1=")[1].Split('&')[0]);
		string query = Uri.UnescapeDataString(Encoding.UTF8.GetString(Convert.FromBase64String(mixed)));
		// The request's own parameters stand before pid, so "name=Ann&m=5&pid=7" gives
		// "name=Ann&m=5".
		return $"{GetName(request)} {query.Split("pid=")[0].TrimEnd('&')}";
	}
}
