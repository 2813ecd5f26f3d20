/*
 * Checks how map texts become packages: the commands maps, source and build run on small texts
 * that the tests write, and exit codes, exact messages or the package read back are compared. Two
 * tests add a table, one as a tsv file and one as a dictionary, to hold the models against what
 * the game knows. Messages begin with file and line, so a line added to a text moves the numbers
 * that its test expects.
 */
using System;
using System.Collections.Generic;
using System.IO;
using System.Linq;
using Content.Maps;
using data;
using Xunit;
using zorva.vessa.type;

namespace Content.Tests;

public sealed class MapsTest : CommandTest
{
	/// <summary>
	/// Has to be in just the form that source writes, down to the order of lines and the blank
	/// ones, since it is compared character for character after its way to a package and back.
	/// </summary>
	private const string WHOLE = """
		view isometric 48x24 1
		depth rows
		no-depth -5
		queues 3 5

		model 0 grass
			ways open
			passing
			preferred
			height 2

		model 3 hut 2x1
			ways through
			capacity 2
			hides 10,0 100,50
			frames 0..2 5
			height 4 0
			groups - 1,2
			steps xxxx xxxx xxxx xxxx / xxxx oxoh -w-x xxxx / xxxx xxxx xxxx xxxx
			blocked ...... / .##... / ......
			walls up left 1,0:left
			use 0 -4,8 up
			use 0 4,8 right 3
			wait 0 -4,20 down
			queue node straight every 6 to left
			queue outside meandering every 0
			part 0 sprite 9 frame 2 plays to 5 every 4 before
			part 1 hidden behind
			frames 3..4

		model 4 shed like hut

		join 0 grasses grass
			4 000/010/000 010/111/010
			9 111/111/111

		letter . grass
		letter " grass:3 grass
		letter !

		map bare
			.

		map camp
			..".
			...!
			at 1,0 hut:4
			at 3,1 hut

		""";

	[Fact]
	public void APackageComesBackAsItsText()
	{
		Write("maps.txt", WHOLE);
		Assert.Equal(0, Run("maps", At("maps.txt"), At("maps.dat")));
		Assert.Equal(0, Run("source", At("maps.dat"), At("out")));
		Assert.Equal(WHOLE, File.ReadAllText(At("out/maps.txt")));
	}

	[Fact]
	public void AllMistakesAreToldWithTheirLines()
	{
		(string Line, string Error)[] lines =
		[
			("view round 48x24", "\"view\" begins no line, or the line isn't whole"),
			("depth rows", ""),
			("\tpassing", "only models, sets that join and maps have indented lines"),
			("view top 48", "\"48\" isn't two numbers with \"x\" between them"),
			("model 0 grass", ""),
			("\tways strange", "\"strange\" is none of: given, open, closed, through"),
			("\tsteps xx", "\"xx\" doesn't tell the steps up, right, down and left"),
			("\theight 1 2 / 3 4", "that needs 1 rows of 1, with \"/\" between them"),
			("\twalls 2,0:up", "there is no cell 2,0"),
			("\tuse 0 3,4", "a place has a group, a position and a direction, as in \"use 0 -4,8 up\", and perhaps a height"),
			("\tpart 0 every 0", "a frame lasts 1 at least"),
			("\tcolour red", "\"colour\" says nothing of a model, or the line isn't whole"),
			("model 0 moss", "there is another model moss, or one with the number 0"),
			("model 1 hut 2x2", ""),
			("join 0 greens grass tent", "there is no model tent"),
			("join 1 grasses grass", ""),
			("\t0 010/010", "\"010/010\" is no pattern"),
			("join 2 lawns grass", "lawns needs a frame for what stands alone: 000/010/000"),
			("letter . grass", ""),
			("letter . grass:1", "\".\" is taken"),
			("letter h grass hut", "hut covers several cells; maps say where it stands"),
			("map camp", ""),
			("\t....", ""),
			("\t...", "this row has 3 cells, and the first one 4"),
			("map shop", ""),
			("\t..?", "the letter \"?\" stands for nothing"),
			("map wood", ""),
			("\t....", ""),
			("\t....", ""),
			("\tat 1,1 hut", ""),
			("\tat 2,1 hut", "something else stands on 1,0"),
			("\tat 1,1 moss", "something else stands on 1,1"),
			("\tat 0,1 hut", "hut reaches over the end of the map"),
			("\tput 0,1 hut", "this is neither a row of the map nor a place and a model, as in \"at 3,4 hut\""),
		];
		Write("content/maps/camp.txt", string.Join('\n', lines.Select(line => line.Line)));
		Assert.Equal(1, Run("build", At("content"), At("out"), "maps"));
		// A place names the cell with the highest column and row: the 2x2 hut at 1,1 covers 0,0 to
		// 1,1, so the one at 2,1 meets it on 1,0, and the one at 0,1 would begin at column -1.
		Assert.Equal(
			lines.Index().Where(line => line.Item.Error != "").Select(line => At($"content/maps/camp.txt:{line.Index + 1}: {line.Item.Error}")),
			output_.ToString().Split(Environment.NewLine, StringSplitOptions.RemoveEmptyEntries).OrderBy(GetLine));

		// Takes what stands between the first two colons, so the folder's path mustn't hold one.
		static int GetLine(string error) => int.Parse(error.Split(':')[1]);
	}

	[Fact]
	public void ModelsAreThoseOfTheGame()
	{
		// The build needs KindData to make sense of kinds.tsv. Its cores name the package "shop",
		// and the text is called shop.txt to match.
		ShopTables.Register();
		Write("content/tables/kinds.tsv", "id\tsort\tname\tflag\trotation\twidth\n1\t0\tfood\t0\t\t1\n2\t0\tdrink\t0\t\t2\n4\t0\tice\t0\t\t1\n");
		Write("content/maps/shop.txt", "model 1 food\nmodel 2 drink\nmodel 3 cake like food\n");
		Assert.Equal(1, Run("build", At("content"), At("out"), "maps"));
		Assert.Equal(
			At("content/maps/shop.txt:2: in the game, model 2 covers 2x1 cells\n") + At("content/maps/shop.txt:3: the game has no model 3\n")
				+ At($"content/tables/kinds.tsv:4: {At("content/maps/shop.txt")} needs a model 4; \"model 4 NAME like OTHER\" may do\n"),
			output_.ToString());
	}

	[Fact]
	public void WhatVisitorsUseHasItsPlaces()
	{
		Write("maps.txt", "model 1 swing\n\tpassing\n\tuse 0 -4,8 up\nmodel 2 bench\n\tpassing\nmodel 3 stone\nmodel 4 slide like swing\nmodel 5 log like stone\nmodel 6 pond\n\tuse 0 -4,8 up\n");
		// Visitors use all but model 3. Slide passes, because it takes over from swing both the
		// place and the passing; log gets neither from stone and fails.
		Dictionary<int, TableModel> table = Enumerable.Range(1, 6).ToDictionary(id => id, id => new TableModel(new Size(1, 1), default, id != 3));
		const string REASON = "so it needs a line for each place, as in \"use 0 -4,8 up\"";
		Assert.Equal(
			$"{At("maps.txt")}:4: visitors use bench, {REASON}\n{At("maps.txt")}:9: visitors use pond, so it needs the line \"passing\"\n"
				+ $"{At("maps.txt")}:8: visitors use log, {REASON}",
			Assert.Throws<ContentException>(() => MapSource.Read(At("maps.txt"), table)).Message);
	}

	/// <summary>The first set of a model is for all frames that no other is for.</summary>
	[Fact]
	public void FramesAndLinesThatNobodyNamesAreMade()
	{
		Write("maps.txt", "model 0 hut\n\tframes 3\n\theight 5\n\twait 1 0,0 up\nletter . hut\nletter , hut:0\nmap camp\n\t.,\n");
		Assert.Equal(0, Run("maps", At("maps.txt"), At("maps.dat")));
		MapPackage package = MapFiles.Read(At("maps.dat"));
		// What follows "frames 3" belongs to a second set, so the first is made with height 0 and
		// no queue. "wait 1" alone leads to two queues, since number 0 is filled in.
		Assert.Equal([(0, 0), (5, 2)], package.Models[0].Sets.Select(set => (set.Heights[0][0], set.Queues.Length)));
		// A letter without a frame gives -1, and one with ":0" gives 0.
		Assert.Equal([-1, 0], package.Maps["camp"][0].Select(cell => cell[0].Frame));
	}

	[Fact]
	public void EachTextBecomesAPackage()
	{
		Write("content/maps/camp.txt", WHOLE);
		Write("content/maps/shop.txt", "model 0 floor\nletter . floor\nmap map00\n\t..\n");
		Assert.Equal(0, Run("build", At("content"), At("out"), "maps"));
		// A folder lists its files in no certain order, so the names are sorted before they are
		// compared.
		Assert.Equal(["camp.dat", "shop.dat"], Directory.EnumerateFiles(At("out"), "*.dat").Select(Path.GetFileName).Order(StringComparer.Ordinal));
	}
}
