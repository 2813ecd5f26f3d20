/*
 * Checks which other games a LineupManager offers, and when it takes the server's list instead of
 * the shipped one. Ship puts a list and its files into the archive lineup.dat, while answers_
 * holds what the server returns for "list" and "img". Start brings the list up to date and chooses
 * the games that Shown then reports; GetLineups can be read without it. What one manager stores
 * has to be there for the next, which the tests check with a second instance.
 */
using System;
using System.Collections.Generic;
using System.Linq;
using System.Text;
using Host;
using java.io;
using Xunit;
using zorva.common.cfg;
using zorva.vessa.system;
using zorva.vessa.system.lineup.ui;
using zorva.vessa.util;

namespace Library.Tests.Services;

/// <summary>The game 7 comes with a list of others, and a server that may have a later one.</summary>
public sealed class LineupTest : ApplicationTest
{
	private readonly LoopbackServer server_ = new();
	private readonly TestService service_ = new();
	private readonly LineupManager lineup_ = new();

	/// <summary>The blocks that the server answers, by the kind of request; null is an error.</summary>
	private readonly Dictionary<string, byte[][]?> answers_ = new() { ["list"] = [], ["img"] = null };

	public LineupTest()
	{
		(Config.DEBUG, Config.PRINT, Config.POST_MARK, Config.QUERY_KEY) = (false, false, false, []);
		(Config.PID, Config.APP_ID, Config.APPLI_TYPE, Config.COM_PUB) = (7, "a.camp", Config.APPLITYPE_ANDROID, server_.Url);
		// The mode is cut out of the decoded query, so "mode=img&files=gm2_b.png" finds the entry
		// "img". A mode without an entry would throw.
		server_.Answering = request => Answer(answers_[GetQuery(request).Split("mode=")[1].Split('&')[0]]);
		ByteArrayOutputStream games = new();
		StreamUtil.WriteInt(games, 1);
		// Only the games 1 to 9 are in this table, which is why game 10 counts as not being out.
		StreamUtil.WriteString(games, "0,12\n" + string.Join('\n', Enumerable.Range(1, 9).Select(id => $"{id},1")));
		machine_.Files.Content["applist.txt"] = games.ToByteArray();
		Start();
		ZorvaBase.OfflineMode = false;
		ZorvaBase.IsUpdateLineup = true;
		service_.Init(100, "", "", null, ZorvaBase.NETLEVEL_LOW);
	}

	private string Shown => string.Join(' ', lineup_.GetShowableLineups().Select(game => game.GetGameId()));

	public override void Dispose()
	{
		server_.Dispose();
		ZorvaBase.instance_ = null;
		base.Dispose();
	}

	/// <summary>What is in the list for a Japanese player, with the links.</summary>
	[Theory]
	[InlineData("1\ta@https://x.org/@@0@0,5", "1:https://x.org/")]
	[InlineData("1\ta@c.d@@0@0,5", "1:market://details?id=c.d&referrer=utm_source%3Dappli%26utm_medium%3Dhouse_ad%26utm_content%3Dcamp_title%26utm_campaign%3Dbanner")]
	// Without a text or a link, this game itself, one that isn't out, and weights of 0: for all games and for this one.
	[InlineData("1\t@u@@0@0,5\n2\ta@@@0@0,5\n7\ta@u@@0@0,5\n10\ta@u@@0@0,5\n3\ta@u@@0@0,0\n4\ta@u@@0@0,5&7,0", "")]
	[InlineData("1\ta@http://u/@@0@0,0&8,9&7,3\n2\ta@http://u/@@0@0,5&7,-1", "1:http://u/ 2:http://u/")]
	[InlineData("1\ta@http://u/@../x@0@0,5", "")]
	[InlineData("40000\ta@http://u/@@0@0,5", "")]
	[InlineData("1\ta@http://u/@@0@0,5\n2\ta", "")]
	public void TheListHasWhatThePlayerCanGet(string list, string expected)
	{
		// After the number and a tab come the text, the link, an ending for the picture's name,
		// the importance and the weights. In "0,0&8,9&7,3" the 3 for game 7 wins over the 0 for
		// all games, so the entry stays. A link without a scheme is taken as a package in the
		// store. One broken line spoils the whole list.
		Ship(list);
		Assert.Equal(expected, string.Join(' ', lineup_.GetLineups().Select(game => $"{game.GetGameId()}:{game.GetURL()}")));
		Assert.Empty(server_.Requests);
	}

	[Fact]
	public void TheServersListAndPicturesAreKept()
	{
		// The shipped update.txt is the stamp that goes out as "time", and the server's second
		// block replaces it.
		Ship("1\ta@http://u/@@0@0,5", ("gm1.png", MakePicture()), ("update.txt", "old"u8.ToArray()));
		answers_["list"] = [Pack("2\ta@http://u/@_b@0@0,5"), "new"u8.ToArray()];
		answers_["img"] = [MakePicture()];
		lineup_.Start(1);
		Assert.Equal("2", Shown);
		// From here the server only fails, so what the next manager shows must come from what the
		// first one stored.
		answers_["list"] = answers_["img"] = null;
		LineupManager next = new();
		next.Start(1);
		Assert.Equal((2, 3), (Assert.Single(next.GetShowableLineups()).GetGameId(), next.GetShowableLineups()[0].GetImage().GetWidth()));
		// The ending "_b" is part of the picture's name. There is no second request for it,
		// because the picture is kept too.
		Assert.Equal(["mode=list&time=old", "mode=img&files=gm2_b.png", "mode=list&time=new"], server_.Requests.Select(request => GetQuery(request).Split("&pid=")[0]));
	}

	[Theory]
	[InlineData("nonsense")]
	[InlineData("2\ta@http://u/@/../../x@0@0,5")]
	public void AListThatMakesNoSenseIsntKept(string list)
	{
		Ship("1\ta@http://u/@@0@0,5", ("gm1.png", MakePicture()));
		answers_["list"] = [Pack(list), "new"u8.ToArray()];
		lineup_.Start(1);
		Assert.Equal("1", Shown);
		// The stamp must not be stored without its list: the next request would claim a list that
		// was refused.
		Assert.Null(LineupManager.GetPreferences("update.txt"));
	}

	/// <summary>Important games come first, until each has been shown.</summary>
	[Fact]
	public void WhatThePlayerHasntSeenComesFirst()
	{
		// The games 1 and 2 are marked as important and 3 isn't, though all have the same weight.
		Ship("1\ta@http://u/@@1@0,1\n2\ta@http://u/@@1@0,1\n3\ta@http://u/@@0@0,1", [.. "123".Select(id => ($"gm{id}.png", MakePicture()))]);
		lineup_.Start(2);
		// Sorted before comparing, as the order of the two isn't what is checked.
		Assert.Equal("12", string.Concat(Shown.Split(' ').Order()));
		lineup_.Start(4);
		Assert.Equal("12", string.Concat(Shown.Split(' ').Order()));
		Assert.Equal("0004" + "00010100", Convert.ToHexString(lineup_.Write()));
		Assert.All(lineup_.GetLineups(), game => Assert.Null(game.GetImage()));
		// The list leaves its pictures out until they are asked for; this one comes from the
		// shipped archive.
		Assert.True(lineup_.GetLineups()[0].LoadImage());
	}

	[Fact]
	public void AGameWithoutAListAsksForNone()
	{
		// Nothing was shipped, and that alone keeps the manager from asking the server.
		lineup_.Start(1);
		Assert.Empty(lineup_.GetLineups());
		Assert.Empty(server_.Requests);
	}

	private static byte[] Pack(string list) => Compressor.Compress(Encoding.UTF8.GetBytes(list));

	private static byte[] MakePicture() => Machine.Current.Pictures.EncodePng(new Picture(3, 2));

	/// <summary>
	/// An error is a bare "NG" with its code; otherwise each block follows the "OK" line behind its
	/// length.
	/// </summary>
	private static byte[] Answer(byte[][]? blocks)
	{
		ByteArrayOutputStream os = new();
		os.Write(blocks == null ? "NG\n1"u8.ToArray() : "OK\n"u8.ToArray());
		foreach (byte[] block in blocks ?? [])
			StreamUtil.Write(os, block, true);
		return os.ToByteArray();
	}

	/// <summary>
	/// The constructor leaves the query key empty, so the query is only in Base64 and can be read
	/// without a key.
	/// </summary>
	private static string GetQuery(LoopbackServer.Request request) => Uri.UnescapeDataString(
		Encoding.UTF8.GetString(Convert.FromBase64String(Uri.UnescapeDataString(request.Address.Split("_1=")[1].Split('&')[0]))));

	/// <summary>
	/// Replaces the whole archive, so a second call would drop the files of the first.
	/// </summary>
	private void Ship(string list, params (string Name, byte[] Content)[] files)
	{
		JarWriter archive = new();
		archive.Add("list.bin", Pack(list));
		foreach ((string name, byte[] content) in files)
			archive.Add(name, content);
		machine_.Files.Content["lineup.dat"] = archive.ToByteArray();
	}
}
