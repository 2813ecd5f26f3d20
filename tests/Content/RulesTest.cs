/*
 * Damages a copy of the game's content, builds it and looks for the complaints. Change and Remove,
 * both by way of Edit, alter one row of a table and return where the fault will lie and what will
 * be said, parted by "|"; Matches holds that against a line of output. They have to be called
 * before Build, and what they did stays in the copy for later builds of the same test. Run gives
 * back only the program's words, not its exit code.
 */
using System;
using System.Diagnostics;
using System.IO;
using System.Linq;
using Host;
using Xunit;

namespace Content.Tests;

/// <summary>Breaks the game's own tables. The program runs by itself, since this one has tables of its own.</summary>
public sealed class RulesTest : CommandTest
{
	private static readonly string CONTENT = Path.Join(AppContext.BaseDirectory, "content");

	/// <summary>
	/// xUnit makes a new object for each test, so every test damages a copy of its own and CONTENT
	/// stays as it is.
	/// </summary>
	public RulesTest()
	{
		foreach (string file in Directory.EnumerateFiles(CONTENT, "*", SearchOption.AllDirectories))
			Write("content/" + Path.GetRelativePath(CONTENT, file), File.ReadAllText(file));
	}

	[Fact]
	public void EveryFaultIsToldWithItsLine()
	{
		// All faults are there before the one build, so none may hide another. Remove leaves an
		// empty line behind, which keeps the line numbers that Change has already worked out
		// right.
		string[] expected =
		[
			Change("goods", 0, "zaiko", "0", "三角テント needs some stock"),
			Change("goods", 1, "moneyMin", "999", "ドームテント has to sell for 1.5 to 1.9 times what it costs"),
			Change("facilities", 61, "visitAnime", "", "ベンチ needs something to do there"),
			Change("facilities", 61, "kyakusou", "1,2", "ベンチ needs a value from 0 to 6 for each kind of customer"),
			Change("facilities", 60, "param0Max", "5", "水飲み場 has a level that raises neither appeal nor scenery nor the fee"),
			Change("sites", 3, "ryoukin", "300", "小サイト has to be row 8 turned round, with the same price and all"),
			Change("pastimes", 27, "sebChara", "281", "学ぶ moves people in a way that has no speed in BodySet"),
			Change("pastimes", 43, "sebChara", "78", "拍手する needs the first sprite of an animation"),
			Change("characters", 4, "juyou", "1,2,3", "お父さん needs 6 wishes and a town"),
			Change("carried-things", 3, "targetId", "9999", "お昼のおにぎり is used at something that isn't there"),
			Change("events", 205, "execsScript", "", "rank-6 has to wait for its rank and to announce it"),
			Change("scales", 1, "values", "1,0", "needs a higher value than the step before"),
			Change("rankings", 0, "hyouka", "1,2,3", "人気 needs 7 rising values"),
			Change("news", 0, "text", "短い", "is too short for the back numbers"),
			Change("hats", 1, "name", "とてもとても長い名前の赤いキャップ", "name: 204 pixels and 1 lines in a place of 120 and 1"),
			Change("hats", 2, "name", "", "needs a name"),
			Change("goods", 2, "flag", "1048576", "flag: the code doesn't know what 1048576 is"),
			Change("goods", 3, "moneyMax", "1", "moneyMax is below moneyMin"),
			Change("combinations", 0, "season", "7", "season has to be -1 to 4"),
			Change("talk", 10, "next", "10", "first-site leads back to what was said before"),
			Change("events", 1, "execsScript", "[会話]first-site\\n[イベント]first-site", "first-site runs itself again"),
			Change("events", 300, "termsScript", "", "first-night needs conditions, or a script that runs it"),
			Change("hints", 1, "finishTermScript", "", "needs conditions to come and to go"),
			Remove("characters", 107, "the code uses row 107, which isn't there"),
			Remove("combinations", 1, "no row has CHIP_PARAM_TYPE8, so what it is for never happens"),
		];
		string said = Build();
		// Further messages don't fail this test; only the expected ones are looked for.
		Assert.All(expected, fault => Assert.Contains(said.Split('\n'), line => Matches(line, fault)));
	}

	[Fact]
	public void NothingIsOutOfReach()
	{
		Assert.DoesNotContain("can't be found by anybody", Build());
		// Single throws unless exactly one row offers 炊事場, so removing that row takes away the
		// only offer.
		string offer = File.ReadLines(At("content/tables/research.tsv")).Single(line => line.Contains("\t[ﾏｯﾌﾟﾁｯﾌﾟ]炊事場,", StringComparison.Ordinal));
		Remove("research", int.Parse(offer.Split('\t')[0]), "");
		Assert.Contains("炊事場 can't be found by anybody", Build());
	}

	[Fact]
	public void ALoopIsToldAsOne()
	{
		// Row 35 offers 炊事場 and is made to wait for 掲示板, while row 36 offers 掲示板 and waits for
		// 炊事場. "\\n" puts a backslash and an n in the cell; a real line break would split the row.
		string[] expected =
		[
			Change("research", 35, "termsScript", "ﾏｯﾌﾟﾁｯﾌﾟ(掲示板)", "waits for itself: 掲示板, which waits for 炊事場"),
			Change("research", 36, "termsScript", "!ﾏｯﾌﾟﾁｯﾌﾟ(掲示板)\\nﾏｯﾌﾟﾁｯﾌﾟ(炊事場)", "waits for itself: 炊事場, which waits for 掲示板"),
		];
		string[] said = Build().Split('\n', StringSplitOptions.RemoveEmptyEntries);
		// The number has to be exact, so that a loop isn't also told as things that nobody can
		// find.
		Assert.Equal(expected.Length, said.Length);
		Assert.All(expected, fault => Assert.Contains(said, line => Matches(line, fault)));
	}

	[Theory]
	[InlineData("\tat 30,33 reception\n", "map00", "map00 needs a reception on the land that a game begins with")]
	[InlineData("\tat 21,21 register\n", "map01", "map01 needs a register")]
	[InlineData("\tat 22,36 entrance\n", "map00", "")]
	public void AMapHasWhatTheGameLooksFor(string lost, string map, string fault)
	{
		string file = At("content/maps/map.txt");
		string text = File.ReadAllText(file);
		// If the content no longer had this line, nothing would be removed, and the case that
		// expects no fault would pass without testing anything.
		Assert.Contains(lost, text);
		text = text.Replace(lost, "", StringComparison.Ordinal);
		File.WriteAllText(file, text);
		// Counted after the removal, because a line lost above the map's heading moves the heading
		// up by one.
		int line = text.Split('\n').IndexOf($"map {map}") + 1;
		string said = Run("build", At("content"), At("out"), "maps");
		Assert.StartsWith(fault == "" ? "" : $"{file}:{line}: {fault}", said);
		// Any text starts with an empty one, so it is this check that wants silence when the
		// entrance is gone.
		Assert.Equal(fault == "", said == "");
	}

	/// <summary>Only long games know whether something is sold or visited often enough. Who adds it needn't play them first.</summary>
	[Fact]
	public void WhatIsNewerThanTheGamesIsOnlyMentioned()
	{
		string file = At("content/tables/awards.tsv");
		string award = File.ReadLines(file).Single(static line => line.StartsWith("60\t", StringComparison.Ordinal));
		// The copy gets 900 in its first two cells and is otherwise award 60. The file has to end
		// with a line break, or the row would be joined to the one before.
		File.AppendAllText(file, award.Replace("60\t60\t", "900\t900\t", StringComparison.Ordinal) + "\n");
		string said = Build();
		// The new row is the last, so the number of lines is also its line number.
		Assert.Contains($"{file}:{File.ReadLines(file).Count()}: has never come in a long game", said);
		Assert.DoesNotContain("can't be found by anybody", said);
	}

	[Fact]
	public void PeopleSayWhatStandsInTheTable()
	{
		Build();
		// Turns the built package back into tables, so that row 61 can be compared with the row it
		// was built from.
		Run("tables", At("out/xls.dat"), At("back"));
		string[] benches = [.. new[] { "content/tables", "back" }.Select(folder => File.ReadLines(At(folder + "/facilities.tsv")).Single(line => line.StartsWith("61\t", StringComparison.Ordinal)))];
		Assert.Contains("\tふー,いい感じ,ふぅ\t", benches[0]);
		Assert.Equal(benches[0], benches[1]);
		// ふー is a known balloon and ねむい isn't, so the message names only the second.
		string fault = Change("facilities", 61, "fukidashi", "ふー,ねむい", "fukidashi: there is no balloon \"ねむい\"");
		Assert.Contains(Build().Split('\n'), line => Matches(line, fault));
	}

	/// <summary>The last picture of a pack may have other things on it.</summary>
	[Fact]
	public void AGuestLooksLikeOne()
	{
		foreach (string sheet in new[] { "guest", "horse" })
		{
			File.WriteAllBytes(At(sheet + ".png"), Png.Encode(new Picture(1, 1)));
			Write(sheet + ".tsv", $"name\tx\ty\twidth\theight\tanchor x\tanchor y\tshadow\n{sheet}\t0\t0\t1\t1\t0\t0\t\n");
		}
		Write("body.txt", "art horse\npicture 0 guest\npicture 1 guest\nsprite 0 A\n\thorse\n");
		// At("") is the test's folder itself, where the two sheets lie beside body.txt.
		Run("sprites", At("body.txt"), At(""), At("out/body"));
		string said = Run("build", At("content"), At("out"), "entries");
		Assert.DoesNotContain("魚屋さん body: ", said);
		// Pictures 0 and 1 are whole sheets of a guest. The horse comes from art on a picture
		// besides them, which mustn't pass for figure 2.
		Assert.Contains("パン屋さん body: sprites/body.txt has no figure 2", said);
	}

	/// <summary>A build drops messages of any other form.</summary>
	[Fact]
	public void ABuildUnderstandsWhatIsWrong()
	{
		Write("chip.txt", "sprite {0..67} A{0..67}\n\tfill 1x1 x100\nsprite {69..999} A{69..999}\n\tfill 1x1 x100\n");
		Run("sprites", At("chip.txt"), At(""), At("out/chip"));
		Write("content/maps/map.txt", "model 61 bench\n\tpart 0 sprite 68 plays\n\tpart 1 sprite 69 to 99\n\tpart 1 sprite 69 to 100\n");
		string place = Change("facilities", 61, "explain", "腰かけます。", "").Replace(": |", "", StringComparison.Ordinal);
		string[] said = Run("--for-build", "build", At("content"), At("out"), "entries").Split('\n');
		Assert.Contains($"{place[..place.LastIndexOf(':')]}({place[(place.LastIndexOf(':') + 1)..]}): error : ベンチ seb: sprites/chip.txt has no sprite 68", said);
		Assert.Contains($"{At("content/maps/map.txt")}(2): error : sprites/chip.txt has no sprite 68", said);
		Assert.Contains($"{At("content/maps/map.txt")}(4): error : sprite 69 of sprites/chip.txt has no frame 100, only 100", said);
		Assert.Equal(2, said.Count(line => line.Contains("has no sprite", StringComparison.Ordinal)));

		said = Run("--for-build", "build", At("content"), At("out"), "tables").Split('\n');
		// The new text has no English, which brings a warning in the same form and not an error.
		Assert.Contains(said, line => line.Contains("): warning CONTENT : 腰かけます。 (no English; that of the row above is in ", StringComparison.Ordinal));
	}

	/// <summary>
	/// The fault is cut at "|", so neither its path nor its text may hold another: the rest would
	/// be left out of the comparison.
	/// </summary>
	private static bool Matches(string line, string fault) =>
		line.StartsWith(fault.Split('|')[0], StringComparison.Ordinal) && line.Contains(fault.Split('|')[1], StringComparison.Ordinal);

	/// <returns>Where the fault will lie, and what will be said of it.</returns>
	private string Change(string table, int id, string column, string cell, string fault) => Edit(table, id, fault, (header, row) =>
	{
		string[] cells = row.Split('\t');
		// A column that the heading lacks gives -1 and throws, so a misspelt name fails here and
		// not later as a missing message.
		cells[Array.IndexOf(header.Split('\t'), column)] = cell;
		return string.Join('\t', cells);
	});

	/// <inheritdoc cref="Change"/>
	private string Remove(string table, int id, string fault) => Edit(table, id, fault, (_, _) => "");

	private string Edit(string table, int id, string fault, Func<string, string, string> edit)
	{
		string file = At($"content/tables/{table}.tsv");
		string[] lines = File.ReadAllLines(file);
		int index = Array.FindIndex(lines, line => line.StartsWith($"{id}\t", StringComparison.Ordinal));
		lines[index] = edit(lines[0], lines[index]);
		File.WriteAllLines(file, lines);
		return lines[index] == "" ? $"{file}: |{fault}" : $"{file}:{index + 1}: |{fault}";
	}

	/// <returns>What the program says.</returns>
	private string Build() => Run("build", At("content"), At("out"), "tables");

	/// <inheritdoc cref="Build"/>
	private new static string Run(params string[] command)
	{
		ProcessStartInfo start = new(Path.Join(AppContext.BaseDirectory, "Content"), command)
		{
			RedirectStandardOutput = true, RedirectStandardError = true,
		};
		using Process program = Process.Start(start)!;
		string errors = program.StandardError.ReadToEnd();
		// The normal output comes first in the result, though it is read last.
		string said = program.StandardOutput.ReadToEnd() + errors;
		program.WaitForExit();
		return said;
	}
}
