/*
 * Checks the command sprites, which turns a text and sheets of art into a pack of pictures and
 * animations, and source, which turns a pack back into text. The constructor writes the sheets,
 * Make packs a text, Files opens the result, and Show turns keys into short strings.
 * AssertComesBack takes a pack to text and back again and wants the same contents. Pixels hold
 * their place in their sheet, so a test can tell from one pixel where a piece of art ended up.
 */
using System;
using System.Collections.Generic;
using System.IO;
using System.Linq;
using Host;
using Xunit;
using zorva.vessa.type;
using zorva.vessa.ui;
using zorva.vessa.util;

namespace Content.Tests;

public sealed class SpritesTest : CommandTest
{
	private const string HEADER = "name\tx\ty\twidth\theight\tanchor x\tanchor y\tshadow\n";

	public SpritesTest()
	{
		// The tests build on these numbers. The dog is 8x6 with its anchor at 4,6, so it is drawn
		// at -4,-6. The cat has no shadow, bad names one that the sheet shadows lacks, and winter
		// has a dog too, so that "dog" can be ambiguous.
		WriteSheet("things", 32, "dog\t0\t0\t8\t6\t4\t6\tdog\ncat\t10\t10\t5\t5\t0\t0\t\nbad\t0\t0\t1\t1\t0\t0\tnone\n");
		WriteSheet("shadows", 8, "dog\t0\t0\t6\t2\t3\t1\t\n");
		WriteSheet("spring", 8, "tree-spring\t0\t0\t4\t4\t2\t4\t\n");
		WriteSheet("winter", 16, "tree-winter\t0\t0\t6\t5\t1\t5\t\ndog\t0\t0\t1\t1\t0\t0\t\n");
		WriteSheet("people", 32, "ann-stand\t0\t0\t4\t6\t2\t6\t\nann-sit\t5\t0\t5\t4\t2\t4\t\nbob-stand\t0\t10\t4\t6\t2\t6\t\n");
	}

	/// <summary>A layer as it is written, and its keys: frame, picture, place and size, and what is special.</summary>
	[Theory]
	[InlineData("dog", "0 0 -4,-6 8x6")]
	[InlineData("dog x3", "0 0 -4,-6 8x6; 2 0 -4,-6 8x6")]
	[InlineData("dog x2 | cat x2", "0 0 -4,-6 8x6; 1 0 -4,-6 8x6; 2 0 0,0 5x5; 3 0 0,0 5x5")]
	[InlineData("dog x2 glide | cat", "0 0 -4,-6 8x6; 2 0 0,0 5x5")]
	[InlineData("dog x2 | dog flip 1,2", "0 0 -4,-6 8x6; 1 0 -4,-6 8x6; 2 0 -3,-4 8x6 flip")]
	[InlineData("cat flip upside", "0 0 -5,-5 5x5 flip upside")]
	[InlineData("cat centered add 64", "0 0 -2,-2 5x5 2:40FFFFFF")]
	[InlineData("(dog,-,cat)", "0 0 -4,-6 8x6; 1 -1 0,0 0x0; 2 0 0,0 5x5")]
	[InlineData("dog[2,0,4,6]", "0 0 -2,-6 4x6")]
	[InlineData("across dog 3", "0 0 -4,-6 3x6; 1 0 -1,-6 2x6; 2 0 1,-6 3x6")]
	[InlineData("down cat 2 alpha 9", "0 0 0,0 5x2 1:09FFFFFF; 1 0 0,2 5x1 1:09FFFFFF; 2 0 0,3 5x2 1:09FFFFFF")]
	[InlineData("shadow dog", "0 0 -3,-1 6x2")]
	[InlineData("- 5,-6", "0 -1 5,-6 0x0")]
	[InlineData("fill 3x4 #102030 5,6 alpha 128", "0 -2 5,6 3x4 1:80102030")]
	[InlineData("depth 20 8,9", "0 -9 8,-10 0x20")]
	[InlineData("depth 1", "0 -9 0,1 0x1")]
	[InlineData("ridge 4,3 14,3", "0 -8 4,3 0x0")]
	public void AStepBecomesAKey(string layer, string expected) =>
		Assert.Equal(expected, Show(Make($"art things\nsprite 0 A\n\t{layer}").Read("A").Layers[0]));

	[Fact]
	public void WhatMakesUpAFrameLiesOnTopOfOneAnother()
	{
		SebData data = Make("""
			art things
			sprite 0 A
				dog
				frame x2
					nine cat 2,1,1,2
				frame
					3: cat
				area -1,-2 3x4 | 5,6 7x8
			""").Read("A");
		// The frame blocks last 2 and 1, which makes 3 frames. The dog takes one layer and the
		// pieces of the cat nine, which makes 10. The dog has no length of its own here and lasts
		// to the end.
		Assert.Equal((3, 10), (data.MaxFrame, data.Layers.Length));
		Assert.Equal("0 0 -4,-6 8x6; 2 0 -4,-6 8x6", Show(data.Layers[0]));
		// The margins 2,1,1,2 cut the 5x5 cat into columns of 2, 2 and 1 and rows of 1, 2 and 2,
		// so the third piece is 1x1 at 4,0 and the fifth 2x2 at 2,1. "3:" puts the whole cat into
		// the third piece's layer for the last frame, where the fifth has nothing, written as
		// picture -1.
		Assert.Equal("0 0 4,0 1x1; 1 0 4,0 1x1; 2 0 0,0 5x5", Show(data.Layers[3]));
		Assert.Equal("0 0 2,1 2x2; 1 0 2,1 2x2; 2 -1 0,0 0x0", Show(data.Layers[5]));
		Assert.Equal([new Rect(-1, -2, 3, 4), new Rect(5, 6, 7, 8)], data.PixelRects.Take(2));
	}

	[Fact]
	public void ListsStandForManySpritesOfAFewFiles()
	{
		// The lists are gone through together: the second entries give sprite 3, WALK_R and a cat
		// without options. WALK_L gets no file of its own but shares that of WALK_R, with marks
		// for the flip and the cache.
		Files files = Make("""
			# Two directions are the others turned round.
			art things
			sprite {1,3..4} WALK{_U,_R,_D}
				{dog,cat,cat} {flip,,upside}
			sprite 2 WALK_L = WALK_R flip cache 4
			""");
		Assert.Equal(
			"1\tWALK_U.seb\tWALK_U\n2\tWALK_R.seb,u,c4\tWALK_L\n3\tWALK_R.seb\tWALK_R\n4\tWALK_D.seb\tWALK_D",
			files.ReadText("seb.inf"));
		Assert.Equal(["0 0 -4,-6 8x6 flip", "0 0 0,0 5x5", "0 0 0,-5 5x5 upside"],
			new[] { "WALK_U", "WALK_R", "WALK_D" }.Select(name => Show(files.Read(name).Layers[0])));
		AssertComesBack();
	}

	[Fact]
	public void PicturesOfAGridCanStandInForEachOther()
	{
		Files files = Make("""
			art people
			grid body 6x8 3,7 2 stand sit/stand
			figure {5,7} body {ann,bob} pt
			sprite 0 SIT
				body:sit
			""");
		Assert.Equal("5\t5.png,pt\n7\t7.png,pt", files.ReadText("img.inf"));
		Assert.Equal("0 5 -3,-7 6x8", Show(files.Read("SIT").Layers[0]));
		// Sit is the second pose, so its cell begins at 6 in a picture whose cells are 6 wide.
		Assert.Equal(6, files.Read("SIT").Layers[0][0][Seb.SP_U]);
		// Bob has no picture of sitting.
		Assert.Equal(GetPixel("people", 5, 0), GetPixel(files, "5.png", 6 + 1, 3));
		// Pieces lie with their anchor on that of the cell, 3,7. Ann sits with 2,4 and begins at
		// 1,3 in the cell; Bob stands with 2,6 and begins at 1,1.
		Assert.Equal(GetPixel("people", 0, 10), GetPixel(files, "7.png", 6 + 1, 1));
		AssertComesBack();
	}

	[Fact]
	public void EachListHasItsOwnPicturesInTheSamePlaces()
	{
		Files files = Make("""
			lists img0=spring img1=winter
			art * things
			sprite 0 TREE
				tree-*
			sprite 1 CAT
				cat
			""");
		Assert.Equal("0\tspring-0.png", files.ReadText("img.inf"));
		Assert.Equal("0\twinter-0.png", files.ReadText("img1.inf"));
		int[] key = files.Read("TREE").Layers[0][0];
		// One key serves both trees, so it covers them with their anchors on each other: 2 to the
		// left as in spring, 5 to the right and 5 up as in winter, which is 7x5 at -2,-5. Spring's
		// tree thus begins 1 lower in the shared place, and winter's 1 further right.
		Assert.Equal("0 0 -2,-5 7x5", Show([key]));
		Assert.Equal(GetPixel("spring", 0, 0), GetPixel(files, "spring-0.png", key[Seb.SP_U], key[Seb.SP_V] + 1));
		Assert.Equal(GetPixel("winter", 0, 0), GetPixel(files, "winter-0.png", key[Seb.SP_U] + 1, key[Seb.SP_V]));
		AssertComesBack();
	}

	[Fact]
	public void ASeasonWithoutAPictureOfItsOwnHasThePlainOne()
	{
		WriteSheet("things-winter", 32, "cat\t10\t10\t5\t5\t0\t0\t\n");
		Files files = Make("""
			lists img0=spring img1=winter
			picture 4 things-*
			sprite 0 A
				cat
			""");
		// There is no sheet things-spring, so the spring list falls back on things.
		Assert.Equal("4\tspring-things.png", files.ReadText("img.inf"));
		Assert.Equal("4\twinter-things.png", files.ReadText("img1.inf"));
		Assert.Equal(GetPixel("things", 10, 10), GetPixel(files, "spring-things.png", 10, 10));
		Assert.Equal(GetPixel("things-winter", 10, 10), GetPixel(files, "winter-things.png", 10, 10));
		AssertComesBack();
	}

	[Fact]
	public void JapanesePlayersCanSeeOtherPieces()
	{
		WriteSheet("things.ja", 32, "cat\t20\t21\t6\t4\t1\t0\t\n");
		Files files = Make("art things\nsprite 0 A\n\tdog | cat");
		int[] cat = files.Read("A").Layers[0][1];
		// The place has room for either cat: the plain one reaches from 0,0 to 5,5 and the
		// Japanese one from -1,0 to 5,4, together 6x5. That is why the plain one begins at x + 1.
		Assert.Equal("1 0 -1,0 6x5", Show([cat]));
		int x = cat[Seb.SP_U];
		int y = cat[Seb.SP_V];
		Assert.Equal(GetPixel("things", 10, 10), GetPixel(files, "0.png", x + 1, y));
		Assert.Equal(GetPixel("things", 20, 21), GetPixel(files, "Japanese.lproj/0.png", x, y));
		// The dog has no Japanese piece, so the Japanese picture repeats the plain one in the same
		// place.
		int[] dog = files.Read("A").Layers[0][0];
		Assert.Equal(GetPixel("things", 0, 0), GetPixel(files, "Japanese.lproj/0.png", dog[Seb.SP_U], dog[Seb.SP_V]));
		AssertComesBack();
	}

	/// <summary>What the code draws at two thirds has the size of its art then.</summary>
	[Fact]
	public void ASpriteCanHaveAnotherScaleThanItsArt()
	{
		Files files = Make("""
			art things people
			sprite 0 A scale 3/2
				dog 0,2 | dog[2,0,4,6]
			sprite 1 B scale 2
				dog
				cat centered
			sprite 2 C
				ann-sit
			""");
		// Each scale gets a picture of its own. The size in the list is that of the art times the
		// scale: 32 * 3/2 = 48.
		Assert.Equal("0\t0.png,48x48\n1\t1.png,32x32\n2\t2.png", files.ReadText("img.inf"));
		// Places are scaled like sizes: the dog's top is -6 * 3/2 = -9, and the 2 of "0,2" adds 3,
		// which gives -6. The part that begins at 2 lies at (-4 + 2) * 3/2 = -3.
		Assert.Equal("0 0 -6,-6 12x9; 1 0 -3,-9 6x9", Show(files.Read("A").Layers[0]));
		Assert.Equal("0 1 -8,-12 16x12", Show(files.Read("B").Layers[0]));
		Assert.Equal("0 1 -4,-4 10x10", Show(files.Read("B").Layers[1]));
		AssertComesBack();
	}

	[Theory]
	[InlineData("pack.dat")]
	[InlineData("pack")]
	public void APackComesBackAsItsText(string pack)
	{
		const string TEXT = """
			picture 1 things pt

			sprite 0 A
				dog x2 | cat 1,2 | - x3 | cat flip add 128 x2 glide | dog[2,0,4,6] | dog | cat | dog | cat | dog | cat |
					dog 1,1 | cat
				dog

			sprite 1 B
				fill 3x4 #102030 1,1
				depth 20 8,9
				ridge 4,3 14,3 5,5
				- 7,8

			sprite 2 C = A flip cache 3

			""";
		Make(TEXT, pack);
		AssertComesBack(pack);
		// TEXT has to be in just the form that source writes, even in where the long line is
		// broken.
		Assert.Equal(TEXT, File.ReadAllText(At("back/pack.txt")));
	}

	/// <summary>The line in which something is wrong, and a word of what.</summary>
	[Theory]
	[InlineData("sprite 0 A\n\tdog | cow", 3, "cow")]
	[InlineData("sprite 0 A\n\tdog 3", 3, "\"3\"")]
	[InlineData("sprite 0 A\n\tdog[5,0,4,4]", 3, "8x6")]
	[InlineData("sprite 0 A\n\tnine cat 3", 3, "5x5")]
	[InlineData("sprite 0 A\n\tdog |", 3, "-")]
	[InlineData("sprite 0 A\n\tcat add 256", 3, "255")]
	[InlineData("sprite 0 A\n\tshadow cat", 3, "shadow")]
	[InlineData("sprite 0 A\n\tshadow bad", 3, "shadows/none")]
	[InlineData("sprite 0 A\n\tdog x10000", 2, "frames")]
	[InlineData("sprite 0 A\n\tdog 40000,0", 2, "far")]
	[InlineData("sprite 0 A\n\tframe 3\n\t\tdog", 3, "duration")]
	[InlineData("sprite 0 A\n\tarea 1,2 3", 3, "area")]
	[InlineData("sprite 0 A\n\tdog | dog |\n\t\tcow", 4, "cow")]
	[InlineData("sprite {0,1} A{1,2,3}", 2, "3 entries")]
	[InlineData("sprite 0 A{1,2", 2, "}")]
	[InlineData("sprite 0 A\n\tdog\nsprite 0 B\n\tdog\nsprite 1 C\n\tdog", 4, "2 is free")]
	[InlineData("sprite 0 A\n\tdog\nsprite 1 a\n\tdog", 4, "a")]
	[InlineData("sprite 0 A", 2, "layer")]
	[InlineData("sprite 0 A\n\tdog x2 glide", 2, "glide")]
	[InlineData("art winter\nsprite 0 A\n\tdog", 4, "things and winter both have \"dog\"; \"things/dog\" says which")]
	[InlineData("sprite 0 A = B", 2, "B")]
	[InlineData("sprite 0 A/B", 2, "A/B")]
	[InlineData("sprite x A", 2, "x")]
	[InlineData("sprite 0", 2, "sprite")]
	[InlineData("\tdog", 2, "indented")]
	[InlineData("picture 0 none", 2, "none")]
	[InlineData("picture 0 things wide", 2, "wide")]
	[InlineData("art none\nsprite 0 A\n\tbee", 2, "none")]
	[InlineData("grid body 6x8 3,7 2 stand\nfigure 0 body eve", 3, "eve-stand")]
	[InlineData("grid body 3x3 0,0 2 stand\nart people\nfigure 0 body ann", 4, "fit")]
	[InlineData("include none.txt", 2, "none.txt")]
	[InlineData("sprite 0 A scale 3/2\n\tcat", 2, "multiples of 2")]
	[InlineData("sprite 0 A scale 0", 2, "scale")]
	[InlineData("picture 0 people 64x64\nsprite 0 A\n\tann-sit", 4, "scale 2")]
	public void AMistakeIsToldWithItsLine(string text, int line, string reason)
	{
		Write("pack.txt", "art things\n" + text);
		Assert.Equal(1, Run("sprites", At("pack.txt"), At("art"), At("pack.dat")));
		// One mistake may bring only one message, and none that merely follows from it.
		string message = Assert.Single(output_.ToString().Split('\n', StringSplitOptions.RemoveEmptyEntries));
		Assert.StartsWith($"{At("pack.txt")}:{line}: ", message, StringComparison.Ordinal);
		Assert.Contains(reason, message, StringComparison.Ordinal);
		Assert.False(File.Exists(At("pack.dat")));
	}

	[Fact]
	public void AllMistakesAreToldAtOnce()
	{
		Write("pack.txt", "art things\nsprite 0 A\n\tcow\nsprite 1 B\n\tcow");
		// A mistake in one sprite doesn't keep the next from being read.
		Assert.Equal(1, Run("sprites", At("pack.txt"), At("art"), At("pack.dat")));
		Assert.Equal(2, output_.ToString().Split('\n', StringSplitOptions.RemoveEmptyEntries).Length);
	}

	/// <summary>
	/// A step of several frames has a key at its first and its last: "dog x3" gives keys at 0 and
	/// 2. With glide the second is left out, and the next step's key ends the span. Pictures below
	/// 0 aren't art: -1 is nothing, -2 a fill, -8 a ridge and -9 a depth. Blend and colour are
	/// shown only if there is a blend, as 2:40FFFFFF for "add 64", which is 40 in hexadecimal.
	/// </summary>
	private static string Show(IEnumerable<int[]> keys) => string.Join("; ", keys.Select(key =>
		$"{key[Seb.SP_FRAME_NO]} {key[Seb.SP_TEX_ID]} {key[Seb.SP_TRANS_X]},{key[Seb.SP_TRANS_Y]} {key[Seb.SP_W]}x{key[Seb.SP_H]}"
			+ (key[Seb.SP_REVERS_U] == 0 ? "" : " flip") + (key[Seb.SP_REVERS_V] == 0 ? "" : " upside")
			+ (key[Seb.SP_BLEND] == 0 ? "" : $" {key[Seb.SP_BLEND]}:{key[Seb.SP_COLOR]:X8}")));

	private Files Make(string text, string pack = "pack.dat")
	{
		Write("pack.txt", text);
		// Hands over the program's own words if it fails, so that a broken text explains itself.
		Assert.True(Run("sprites", At("pack.txt"), At("art"), At(pack)) == 0, output_.ToString());
		return new Files(At(pack));
	}

	/// <summary>The text of a pack gives the same pack again.</summary>
	private void AssertComesBack(string pack = "pack.dat")
	{
		// The text is named after the pack, so the pack has to be called "pack", with or without
		// an ending, for back/pack.txt to exist. The second run takes its art from back too, so
		// source has to write all that the text needs.
		Assert.True(Run("source", At(pack), At("back")) == 0, output_.ToString());
		Assert.True(Run("sprites", At("back/pack.txt"), At("back"), At("again.dat")) == 0, output_.ToString());
		Assert.Equal(new Files(At(pack)).Contents, new Files(At("again.dat")).Contents);
	}

	/// <summary>Every pixel of a sheet tells its sheet and place.</summary>
	private void WriteSheet(string name, int side, string table)
	{
		Picture picture = new(side, side);
		for (int i = 0; i < picture.Pixels.Length; i++)
			picture.Pixels[i] = GetPixel(name, i % side, i / side);
		Write($"art/{name}.tsv", HEADER + table);
		File.WriteAllBytes(At($"art/{name}.png"), Png.Encode(picture));
	}

	/// <summary>
	/// Below a full top byte come the first letter of the sheet's name, y and x: place 10,10 of
	/// things is FF740A0A. A side may be 256 at most, or x would run into y.
	/// </summary>
	private static int GetPixel(string sheet, int x, int y) => 0xFF << 24 | sheet[0] << 16 | y << 8 | x;

	private static int GetPixel(Files files, string picture, int x, int y)
	{
		Picture pixels = Png.Decode(files.Contents[picture])!;
		return pixels.Pixels[y * pixels.Width + x];
	}

	/// <summary>What is in an archive, or in a folder, whose lists are texts.</summary>
	private sealed class Files(string pack)
	{
		/// <summary>
		/// Sorted by name, so packs can be compared whatever the order of their members.
		/// </summary>
		public SortedDictionary<string, byte[]> Contents { get; } = new(ReadAll(pack), StringComparer.Ordinal);

		public SebData Read(string sprite) => new Seb(Contents[sprite + ".seb"]).Data;

		public string ReadText(string name) => System.Text.Encoding.UTF8.GetString(Contents[name]);

		private static Dictionary<string, byte[]> ReadAll(string pack)
		{
			// Lists end in .txt in a folder and in .inf in an archive; here they get the same
			// names, so tests can read both alike. Files in folders further down aren't taken.
			if (Directory.Exists(pack))
				return Directory.GetFiles(pack).ToDictionary(
					file => Path.GetFileName(file).Replace(".txt", ".inf", StringComparison.Ordinal), File.ReadAllBytes);
			using JarInflater jar = new(File.ReadAllBytes(pack));
			return jar.Members.ToDictionary(member => member.Name, jar.GetContent);
		}
	}
}
