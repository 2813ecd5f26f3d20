/*
 * Sends saves through ZorvaBase.SpOut and SpIn to a loopback server that answers with
 * AnswerPlayer. That method keeps uploaded pieces in saves_ and serves them back by position,
 * unless a word from errors_ occurs in the address and picks another answer. It also notes the
 * progress at each request in steps_, so a test can check requests, bytes and progress together.
 * The settings are static members of Config, set before the calls that depend on them.
 */
using System;
using System.Collections.Generic;
using System.IO;
using System.Linq;
using System.Text;
using System.Web;
using Xunit;
using zorva.common.cfg;
using zorva.vessa.io;
using zorva.vessa.system;
using zorva.vessa.util;

namespace Library.Tests.Services;

/// <summary>Saves on their way to the support and back.</summary>
public sealed class SupportTest : ServerTest
{
	private const int PIECE = 1 << 20;
	private readonly Progress progress_ = new();
	private readonly List<int> steps_ = [];

	/// <summary>What the support says, by a word of the request; else it does what it is asked.</summary>
	private readonly Dictionary<string, string> errors_ = [];

	/// <summary>What it keeps.</summary>
	private byte[] saves_ = [];

	public SupportTest()
	{
		(Config.SUPPORT_SERVER, Config.SUPPORT_FOLDER) = (server_.Url, "a1b2c3d4");
		server_.Answering = AnswerPlayer;
	}

	[Fact]
	public void SavesGoThereAndComeBackInPieces()
	{
		byte[] saves = new byte[2_500_000];
		new Random(1).NextBytes(saves);
		Exception error = new FileNotFoundException($"No {Environment.GetFolderPath(Environment.SpecialFolder.UserProfile)}/camp.dat");
		ZorvaBase.SpOut(progress_, saves, "  My\tcamp\n", "What=it was", error);
		// 2,500,000 bytes make two pieces of 1,048,576 and a rest of 402,848. The info body holds
		// an error text of no fixed length, so its length is shown as 0.
		Assert.Equal(["info 0 0", "save 0 1048576", "save 1 1048576", "save 2 402848"], server_.Requests.Select(request =>
			$"{Query(request, "file")} {Query(request, "index")} {(Query(request, "file") == "info" ? 0 : request.Body.Length)}"));
		// Each value is the progress before an answer, so with four requests the last one still
		// sees 75.
		Assert.Equal([0, 25, 50, 75], steps_);
		LoopbackServer.Request first = server_.Requests.First();
		Assert.StartsWith("/a1b2c3d4/save.php?pid=7&ver=100&err=1&pkg=a.b&file=info", first.Address);
		Assert.Equal("(2024.04.01_09.00.00) Mycamp", Query(first, "name"));
		string text = Encoding.UTF8.GetString(first.Body);
		Assert.StartsWith("dev=Headless\nver=100\nlocale=ja-JP\npkg=a.b\nWhat=it was\nerror=", text);
		Assert.Contains("System.IO.FileNotFoundException: No ~/camp.dat", text);

		steps_.Clear();
		Assert.Equal(saves, ZorvaBase.SpIn(progress_, "AB12"));
		// The size is asked first, then three pieces, then the deletion. 1,048,576 of 2,500,000
		// bytes is 41 percent and 2,097,152 is 83, both rounded down.
		Assert.Equal([0, 0, 41, 83, 100], steps_);
		Assert.Equal(["AB12.bin", "AB12.bin", "AB12.bin", "AB12.bin"], server_.Requests.Skip(4).Take(4).Select(request => Query(request, "load")));
		Assert.Equal("AB12.bin", Query(server_.Requests.Last(), "delete"));
	}

	/// <summary>What the support answers instead of a size, a piece or a confirmation; the player gets so many bytes, or an error.</summary>
	[Theory]
	[InlineData("size", "NG\n-200", 0)]
	[InlineData("size", "NG\n-100", null)]
	[InlineData("size", "-1", null)]
	[InlineData("size", "2000000000", null)]
	[InlineData("size", "", null)]
	[InlineData("pos=1048576", "NG\n-100", null)]
	[InlineData("pos=1048576", "", null)]
	[InlineData("pos=0", "cut", null)]
	[InlineData("delete", "NG\n1", PIECE + 1)]
	[InlineData("none", "", PIECE + 1)]
	public void OnlyWholeSavesAreTaken(string request, string answer, int? length)
	{
		// One byte more than a piece makes a second request at pos=1048576 necessary, so the first
		// or the second piece can be spoiled by itself.
		saves_ = new byte[PIECE + 1];
		errors_[request] = answer;
		int? got = null;
		// If SpIn throws, got stays null, so an error that is no IOException fails the comparison
		// as well.
		Exception? error = Record.Exception(() => got = ZorvaBase.SpIn(null, "AB12").Length);
		Assert.Equal((length, length == null), (got, error is IOException));
	}

	[Fact]
	public void DevelopersKeepTheirSavesThere()
	{
		Config.DEBUG = true;
		saves_ = [1, 2];
		Assert.Equal(saves_, ZorvaBase.SpIn(null, ""));
		Assert.All(server_.Requests, request => Assert.StartsWith("/a1b2c3d4/save_debug.php?pid=7&ver=100&load=save.bin&", request.Address));
	}

	[Fact]
	public void NobodyIsToldWhereTheSupportKeepsThem()
	{
		Assert.Equal(server_.Url + ".../save.php", Http.WithoutQuery(ZorvaBase.URL_SP));
		Config.SUPPORT_SERVER = "";
		ZorvaException error = Assert.Throws<ZorvaException>(() => ZorvaBase.SpIn(null, "AB12"));
		Assert.Equal("接続先のサーバーが設定されていません", error.DisplayMessage);
		Assert.DoesNotContain(Config.SUPPORT_FOLDER, error.ToString());
	}

	private static string? Query(LoopbackServer.Request request, string name) =>
		HttpUtility.ParseQueryString(request.Address.Split('?')[1])[name];

	/// <summary>
	/// The progress is noted before anything is answered, and a word in errors_ wins over the real
	/// answer. Pieces are appended in the order they arrive, whatever their index, so an upload out
	/// of order would show up as different bytes in SpIn.
	/// </summary>
	private byte[] AnswerPlayer(LoopbackServer.Request request)
	{
		steps_.Add(progress_.Value);
		if (errors_.Keys.FirstOrDefault(request.Address.Contains) is { } word)
			return Encoding.ASCII.GetBytes(errors_[word]);
		if (Query(request, "file") == "save")
			saves_ = [.. saves_, .. request.Body];
		if (Query(request, "size") != null)
			return Encoding.ASCII.GetBytes(saves_.Length.ToString());
		return Query(request, "pos") is { } position
			? saves_.AsSpan(int.Parse(position), int.Parse(Query(request, "len")!)).ToArray()
			: "OK"u8.ToArray();
	}
}
