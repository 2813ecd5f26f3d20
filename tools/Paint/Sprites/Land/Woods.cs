/*
 * Paints the trees, bushes, stumps, brambles and tall grass of one season and adds each to a sheet
 * under its name. Fill is the way in: it passes the season to one painter after another, here or
 * in Trees, and hands each finished sprite to the sheet. Most trees with a straight trunk go
 * through the same steps: StartTree gives shadow and trunk, Outline draws the line round them, and
 * PutCrown then lays the foliage over the top. The steps depend on that order, as each paints over
 * what is there. Nothing is kept between calls; the painters share only constant ramps, and Stump
 * also takes one of these as a sign of how to paint.
 */
using System;
using System.Collections.Generic;
using static Paint.Colour;

namespace Paint;

/// <summary>The trees that players plant and find, as they look in each season.</summary>
internal static class Woods
{
	/// <summary>
	/// Old stumps have these tones in spring, summer and autumn; in winter Fill takes Buried
	/// instead.
	/// </summary>
	private static readonly Ramp Pale = new(Wood3, Wood4, Wood5, Cream);

	/// <summary>Of old stumps in winter. No snow lies on them, since it would be dimmed to grey.</summary>
	private static readonly Ramp Buried = new(Wood3, Wood4, Wood4, Wood5);

	public static void Fill(Sheet sheet, Season season)
	{
		sheet.Add("cherry", Trees.RoundTree(season));
		sheet.Add("fir", Trees.Fir(season == Season.Winter));
		sheet.Add("birch", Birch(season));
		sheet.Add("maple", Leafy(Leaves(season, Ramp.Leaves, new(Red1, Red2, Red3, Skin2)), 0));
		sheet.Add("willow", Willow(season));
		sheet.Add("ginkgo", Leafy(Leaves(season, new(Leaf3, Grass2, Grass3, Grass4), new(Wood3, Orange, Yellow, Straw)), 4));
		sheet.Add("pine", Pine(season));
		sheet.Add("poplar", Poplar(season));
		sheet.EndRow();
		// The last two arguments say when fruit is green and when it is ripe. Apples are green in
		// summer and ripe in autumn, oranges a season later each, and peaches go straight to ripe
		// in summer.
		sheet.Add("apple-tree", FruitTree(season, Red2, Red3, season == Season.Summer, season == Season.Autumn));
		sheet.Add("orange-tree", FruitTree(season, Orange, Yellow, season == Season.Autumn, season == Season.Winter));
		sheet.Add("peach-tree", FruitTree(season, Pink1, Pink2, isGreen: false, season == Season.Summer));
		sheet.Add("grapevine", Grapevine(season));
		// In spring only cherries and peaches are all pink.
		Season leaves = season == Season.Spring ? Season.Summer : season;
		sheet.Add("bush", Trees.Bush(leaves, season == Season.Spring ? Pink3 : null));
		// Blossom is white in spring, and berries are Red3 in summer and autumn but Red2 in
		// winter.
		sheet.Add("berry-bush", Trees.Bush(leaves, season == Season.Spring ? White : season == Season.Winter ? Red2 : Red3));
		sheet.Add("stump", Stump(season, Ramp.Wood, 8));
		sheet.Add("thicket", Thicket(season));
		// For the woods round the camp.
		sheet.Add("fir-tall", Trees.TallFir(season == Season.Winter));
		sheet.Add("fir-small", Trees.SmallFir(season == Season.Winter));
		sheet.Add("forest-floor", ForestFloor(season), whole: true);
		// The game dims what has to be cleared away, so that is paler.
		Ramp old = season == Season.Winter ? Buried : Pale;
		sheet.Add("old-stump-0", Stump(season, old, 8));
		sheet.Add("old-stump-1", Stump(season, old, 5));
		sheet.Add("brambles-0", Brambles(season, 0));
		sheet.Add("brambles-1", Brambles(season, 1));
		sheet.Add("tall-grass", TallGrass(season));
		sheet.Add("bug-meadow", BugMeadow(season));
	}

	/// <summary>
	/// Spring and summer share the usual ramp, and winter is snow whatever the caller passes. Trees
	/// that blossom or stay green in winter therefore choose their tones themselves.
	/// </summary>
	private static Ramp Leaves(Season season, Ramp usual, Ramp autumn) => season switch
	{
		Season.Autumn => autumn,
		Season.Winter => Ramp.Snow,
		_ => usual,
	};

	/// <summary>
	/// The anchor is the foot of the trunk, six rows above the lower edge, and the trunk goes up 22
	/// rows from there. A crown has to reach down far enough to cover its upper end: in a picture
	/// 62 high, the trunk fills rows 34 to 55.
	/// </summary>
	private static Sprite StartTree(int width, int height, int trunk, Colour bark, Colour shade)
	{
		Sprite tree = new(width, height, (width / 2, height - 6));
		int bottom = height - 6;
		tree.Shadow.Ellipse(width / 2, bottom, 13, 5, Ink);
		tree.Rect(width / 2 - trunk / 2, bottom - 22, trunk, 22, bark);
		// The shaded side is two columns wide. With a trunk of 6 in a width of 48, bark fills
		// columns 21 to 26 and shade 25 and 26.
		tree.Rect(width / 2 + trunk / 2 - 2, bottom - 22, 2, 22, shade);
		// The foot sticks out by one pixel on either side and is painted last, so it covers the
		// end of the shade too.
		tree.Rect(width / 2 - trunk / 2 - 1, bottom - 2, trunk + 2, 2, bark);
		return tree;
	}

	private static Sprite Leafy(Ramp tones, int narrower)
	{
		Sprite tree = StartTree(48, 62, 6, Wood3, Wood2);
		tree.Outline();
		// With 4 for the ginkgo, the side clumps move from 12 to 8 columns off the middle, the low
		// one shrinks from 14 to 10 and the top one from 12 to 10.
		int wide = 12 - narrower;
		tree.PutCrown(
			tones,
			new(24, 33, wide + 2, 8, 21, IsSunny: false), new(24 - wide, 27, 9, 8, 22), new(24 + wide, 26, 9, 8, 23),
			new(24, 14, 12 - narrower / 2, 11, 24), new(23, 25, 10, 8, 25));
		return tree;
	}

	private static Sprite Birch(Season season)
	{
		Sprite tree = StartTree(40, 66, 5, White, Stone3);
		// The trunk covers columns 18 to 22. Marks of three pixels start at 18 on even rows and at
		// 19 on odd ones, so they stay on the bark without forming a straight column.
		foreach (int y in (int[])[42, 47, 53])
			tree.Row(18 + y % 2, y, 3, Stone1);
		tree.Outline();
		Ramp tones = Leaves(season, new(Leaf3, Grass2, Grass3, Grass4), new(Wood3, Orange, Yellow, Straw));
		tree.PutCrown(
			tones,
			new(19, 27, 7, 8, 35, 2.6, IsSunny: false),
			new(19, 36, 9, 7, 31, 2.6, IsSunny: false), new(11, 27, 7, 8, 32, 2.6), new(28, 26, 7, 8, 33, 2.6), new(19, 13, 8, 10, 34, 2.6));
		return tree;
	}

	/// <summary>Long strands hang from its crown nearly to the ground, those behind the trunk first.</summary>
	private static Sprite Willow(Season season)
	{
		Sprite tree = StartTree(60, 64, 7, Wood3, Wood2);
		if (season != Season.Winter)
		{
			// It goes up into the crown, in whose shadow it lies.
			tree.Rect(27, 26, 7, 15, Wood2);
			tree.Rect(25, 26, 11, 6, Wood2);
		}
		tree.Outline();
		Ramp tones = Leaves(season, new(Leaf2, Leaf3, Grass2, Grass4), new(Wood3, Orange, Yellow, Straw));
		// Strands get a picture of their own so that they can have an outline in the colour of the
		// leaves, apart from that of the trunk. It is as large as the tree, so both use the same
		// coordinates and it is pasted at 0, 0.
		Picture strands = new(60, 64);
		// Far strands come first because near ones must paint over them. Each starts lower the
		// further it is from the middle, as the crown slopes: at x = 25 on row 17, at x = 4 on row
		// 22.
		foreach (var (x, bottom, isNear) in ((int, int, bool)[])
		[
			(13, 46, false), (47, 45, false), (22, 42, false), (38, 40, false), (4, 42, true), (56, 43, true), (9, 51, true), (51, 50, true),
			(17, 55, true), (43, 56, true), (25, 38, true), (35, 37, true),
		])
			if (season == Season.Winter)
				PaintBareStrand(strands, x, 16 + Math.Abs(x - 30) / 4, bottom, isNear);
			else
				PaintStrand(strands, x, 16 + Math.Abs(x - 30) / 4, bottom, tones, isNear);
		if (season != Season.Winter)
			strands.Outline(Palette.Outline(tones.Base));
		tree.Paste(strands, 0, 0);
		// The crown comes after the strands, to hide their upper ends.
		tree.PutCrown(
			tones,
			new(30, 18, 21, 13, 91, IsSunny: false), new(10, 23, 9, 8, 92), new(50, 23, 9, 8, 93), new(30, 22, 14, 7, 94, IsSunny: false),
			new(20, 14, 11, 9, 95), new(40, 14, 11, 9, 96), new(30, 10, 11, 8, 97));
		return tree;
	}

	private static void PaintBareStrand(Picture strands, int x, int top, int bottom, bool isNear)
	{
		// The strand sways by one pixel every five rows, and its last three rows are white with
		// snow.
		for (int y = top; y < bottom; y++)
			strands[x + (y / 5 % 2 == 0 ? 0 : 1), y] = y > bottom - 4 ? White : isNear ? Wood3 : Wood2;
		// Twigs are seven rows apart. As that is odd, y is even and odd in turn, which puts them
		// on the right and the left by turns. From top 22 to bottom 42 they start at rows 30 and
		// 37.
		for (int y = top + 8; y < bottom - 4; y += 7)
			strands.Column(x + (y % 2 == 0 ? 2 : -1), y, 4, isNear ? Wood4 : Wood3);
	}

	/// <summary>It gets thinner and bends outwards, with a leaf on either side in turn.</summary>
	private static void PaintStrand(Picture crown, int x, int top, int bottom, Ramp tones, bool isNear)
	{
		for (int y = top; y < bottom; y++)
		{
			// Left and right add up to five, so the strand keeps its width while it shifts by a
			// pixel every three rows: on row 24 it goes from x - 3 to x + 1, on row 27 from x - 2
			// to x + 2. Its last three rows are only two wide.
			int left = bottom - y < 4 ? 1 : 2 + (y / 3 % 2 == 0 ? 1 : 0);
			int right = bottom - y < 4 ? 1 : 2 + (y / 3 % 2 == 0 ? 0 : 1);
			crown.Row(x - left, y, left + right, isNear ? tones.Base : tones.Dark);
			crown.Row(x + right - 1, y, 1, isNear ? tones.Dark : tones.Darkest);
			if (isNear && y % 6 < 4 && y < bottom - 5)
				crown.Row(x - left + 1, y, 1, tones.Light);
		}
	}

	/// <summary>Flat clouds of needles on a bent trunk.</summary>
	private static Sprite Pine(Season season)
	{
		Sprite tree = new(56, 60, (27, 54));
		tree.Shadow.Ellipse(27, 54, 13, 5, Ink);
		// StartTree paints only straight trunks, so this one is built row by row. The sine moves
		// its left edge between columns 22 and 28.
		for (int y = 12; y < 54; y++)
		{
			int x = 25 + (int)Math.Round(3 * Math.Sin(y / 8.0));
			tree.Row(x, y, 5, Wood3);
			tree.Row(x + 3, y, 2, Wood2);
		}
		// Two lines, one row apart, make a branch two pixels thick from the trunk towards the
		// right-hand cloud. It has to be there before the outline is drawn.
		tree.Line(27, 34, 40, 27, Wood2);
		tree.Line(27, 35, 40, 28, Wood2);
		tree.Outline();
		// A pine keeps its needles, so autumn looks like summer.
		Ramp tones = season == Season.Winter ? Ramp.SnowyNeedles : Ramp.Leaves;
		tree.PutCrown(tones, new(41, 26, 12, 6, 41, 2.6), new(14, 24, 12, 6, 42, 2.6), new(29, 11, 15, 8, 43, 2.6));
		return tree;
	}

	private static Sprite Poplar(Season season)
	{
		Sprite tree = StartTree(30, 72, 4, Wood3, Wood2);
		tree.Outline();
		Ramp tones = Leaves(season, Ramp.Leaves, new(Wood3, Orange, Yellow, Straw));
		tree.PutCrown(tones, new(15, 46, 8, 10, 51, 2.6, IsSunny: false), new(15, 33, 9, 12, 52, 2.6), new(15, 16, 7, 13, 53, 2.6));
		return tree;
	}

	private static Sprite FruitTree(Season season, Colour fruit, Colour light, bool isGreen, bool isRipe)
	{
		Sprite tree = StartTree(44, 48, 5, Wood3, Wood2);
		tree.Outline();
		// The colour of the fruit also tells which tree it is: Pink1 brings the spring blossom of
		// the peach, and Red2 below that of the apple. Change these colours in Fill and the tests
		// here must follow. A tree with ripe fruit in winter, the orange, keeps its green leaves
		// so that the fruit stands out from them.
		Ramp tones = season switch { Season.Spring when fruit == Pink1 => Ramp.Blossom, Season.Winter when !isRipe => Ramp.Snow, _ => Ramp.Leaves };
		tree.PutCrown(tones, new(22, 25, 14, 8, 61, IsSunny: false), new(12, 19, 9, 9, 62), new(32, 19, 9, 9, 63), new(22, 12, 12, 10, 64));
		if (season == Season.Spring && fruit == Red2)
			foreach (var (x, y) in ((int, int)[])[(8, 16), (16, 9), (25, 6), (30, 13), (35, 20), (21, 17), (12, 24), (28, 25), (19, 28)])
				tree.Paste(new(".w. wpw .w.", "wp", White, Pink2), x, y);
		if (isRipe || isGreen)
			foreach (var (x, y) in ((int, int)[])[(9, 17), (17, 10), (27, 12), (33, 20), (20, 22), (12, 25), (27, 27)])
			{
				// A dark rim of five by five goes down first, then three by three of fruit, then
				// two light pixels. Ripe wins if both flags are set.
				tree.Rounded(x, y, 5, 5, 1, isRipe ? Wood1 : Leaf2);
				tree.Rect(x + 1, y + 1, 3, 3, isRipe ? fruit : Grass4);
				tree.Row(x + 1, y + 1, 2, isRipe ? light : Grass5);
			}
		return tree;
	}

	/// <summary>On a frame of poles.</summary>
	private static Sprite Grapevine(Season season)
	{
		Sprite vine = new(48, 50, (24, 36));
		vine.Shadow.Level(24, 46, 20, 20, Ink);
		// The poles are listed from the far one to the near one.
		foreach (var (x, y) in ((int, int)[])[(23, 12), (4, 22), (42, 22), (23, 32)])
		{
			vine.Rect(x, y, 3, 14, Wood4);
			vine.Column(x + 2, y, 14, Wood2);
		}
		vine.Outline();
		Ramp tones = season switch { Season.Autumn => Ramp.Autumn, Season.Winter => Ramp.Snow, _ => Ramp.Leaves };
		vine.PutCrown(tones, new(24, 12, 12, 6, 71, 2.8), new(12, 19, 10, 6, 72, 2.8), new(36, 19, 10, 6, 73, 2.8), new(24, 25, 12, 6, 74, 2.8));
		if (season is Season.Summer or Season.Autumn)
			foreach (var (x, y) in ((int, int)[])[(12, 24), (20, 29), (28, 29), (36, 24)])
				vine.Paste(new("PpPp pPpp .pp. .p..", "pP", Violet1, Violet2), x - 2, y);
		return vine;
	}

	/// <summary>With its heart off the middle, a crack, roots and some moss.</summary>
	private static Sprite Stump(Season season, Ramp wood, int height)
	{
		Sprite stump = new(32, 28, (16, 18));
		stump.Shadow.Ellipse(16, 18, 13, 5, Ink);
		int top = 17 - height;
		// Snow hides its foot.
		bool isBuried = wood == Buried;
		if (!isBuried)
		{
			stump.Polygon([(8, 14), (3, 20), (7, 21), (12, 19)], wood.Dark);
			stump.Polygon([(13, 18), (14, 24), (18, 24), (20, 18)], wood.Dark);
			stump.Polygon([(20, 18), (28, 19), (28, 17), (24, 13)], wood.Darkest);
		}
		// The lower end is curved like the front of the ellipse on top. With a height of 8,
		// columns are 11 long in the middle and 9 at the edges. The half pixel makes both sides
		// alike and keeps the root above zero, as x + .5 never goes beyond 7.5.
		for (int x = -8; x < 8; x++)
			stump.Column(16 + x, top, height + (int)(4 * Math.Sqrt(1 - (x + .5) * (x + .5) / 64)), x > 3 ? wood.Darkest : wood.Dark);
		foreach (int x in (int[])[10, 15, 19])
			stump.Column(x, top + 5, height - 1, wood.Darkest);
		stump.Ellipse(16, top, 8, 4, wood.Light);
		stump.Ellipse(14, top - .6, 5, 2.4, wood.Base);
		stump.Ellipse(14, top - .6, 3.4, 1.4, wood.Light);
		stump.Row(13, top - 1, 2, wood.Dark);
		stump.Line(17, top, 21, top + 2, wood.Darkest);
		if (season != Season.Winter)
			stump.Paste(new Picture("mm... mMm.. .mMm. ..mm.", "mM", Grass2, Grass4).In(season), 8, top + 2);
		else if (!isBuried)
			stump.Ellipse(18, top - 1, 5.6, 2.6, White);
		stump.Outline();
		// Cutting after the outline leaves no dark line where wood meets snow. The cut begins at
		// row 18, 17 or 16, changing every three columns, for an uneven edge.
		if (isBuried)
			for (int x = 0; x < stump.Width; x++)
				stump.Column(x, 18 - x / 3 % 3, stump.Height, None);
		return stump;
	}

	private static Sprite ForestFloor(Season season)
	{
		// Painted in plain greens, which In then turns into those of the season.
		Sprite floor = Ground.EmptyCell();
		foreach (var (x, y, _, _) in Ground.CellPixels())
			floor[x, y] = Grass2;
		foreach (var (x, y, length) in ((int, int, int)[])[(14, 11, 5), (26, 6, 4), (31, 14, 5), (21, 18, 4)])
			floor.Row(x, y, length, Grass3);
		return floor.In(season);
	}

	/// <summary>Canes that arch over each other, with thorns, leaves and, late in the year, berries. In winter there are only canes.</summary>
	private static Sprite Brambles(Season season, int variant)
	{
		bool isBare = season == Season.Winter;
		// Winter falls into the green ramp too, but nothing uses it then: the crown is skipped and
		// the method returns before the leaves.
		Ramp tones = season == Season.Autumn ? new(Wood3, Red3, Orange, Yellow) : new(Grass2, Grass3, Grass4, Grass5);
		Sprite brambles = new(44, 34, (22, 24));
		brambles.Shadow.Ellipse(22, 24, isBare ? 8 : 13, isBare ? 3 : 5, Ink);
		// Adding the variant gives 85, 87 and 89 or 86, 88 and 90, so the two variants share no
		// number.
		if (!isBare)
			brambles.PutCrown(tones, new(13, 20, 9, 6, 85 + variant, 2.6), new(31, 20, 9, 6, 87 + variant, 2.6), new(22, 16, 11, 8, 89 + variant, 2.6));
		(int, int, int)[] canes = variant == 0 ? [(13, 41, 17), (29, 3, 13), (22, 36, 10)] : [(31, 3, 17), (16, 40, 12), (24, 8, 9)];
		// Steps of .02 leave no gaps: the longest cane moves at most .56 columns and about .92
		// rows at a time.
		foreach (var (from, to, height) in canes)
			for (double way = 0; way <= 1; way += .02)
			{
				int x = (int)Math.Round(from + (to - from) * way);
				// The factor .86 stops the arch before it comes down again, so the tip hangs in
				// the air. A cane 17 high starts on row 25 and ends on row 18.
				int y = (int)Math.Round(25 - height * Math.Sin(way * Math.PI * .86));
				brambles[x, y] = Wood5;
				brambles[x, y + 1] = isBare ? Wood3 : Wood2;
				// Thorns need a tolerance, since a sum of many steps of .02 seldom hits such a
				// value exactly.
				if (Math.Abs(way - .3) < .01 || Math.Abs(way - .55) < .01 || Math.Abs(way - .8) < .01)
					brambles.Rect(x, y - 2, 1, 2, Wood2);
			}
		if (isBare)
			return brambles;
		foreach (var (x, y) in ((int, int)[])[(9, 18), (19, 8), (28, 18), (33, 15), (17, 21)])
			brambles.Paste(new(".ll lLl ll.", "lL", tones.Base, tones.Light), x, y);
		if (season != Season.Spring)
			foreach (var (x, y) in ((int, int)[])[(15, 15), (24, 14), (30, 21)])
				brambles.Paste(new("bB bb", "bB", season == Season.Summer ? Red2 : Violet1, season == Season.Summer ? Red3 : Violet2), x, y);
		return brambles;
	}

	private static Sprite Thicket(Season season)
	{
		Sprite thicket = new(52, 40, (26, 30));
		thicket.Shadow.Ellipse(26, 30, 22, 8, Ink);
		Ramp tones = Leaves(season, Ramp.Leaves, Ramp.Autumn);
		thicket.PutCrown(tones, new(26, 14, 13, 9, 81, IsSunny: false), new(13, 21, 11, 8, 82), new(39, 21, 11, 8, 83), new(26, 26, 13, 8, 84));
		return thicket;
	}

	/// <summary>Tufts as high as a child's knees, and some ears, on a square of so many cells.</summary>
	private static Sprite TallGrass(Season season, int cells = 1)
	{
		// Half the height of the square's diamond: 11 for one cell, 35 for three. The anchor is
		// its middle, and the rows added above leave room for blades and ears.
		int reach = 12 * cells - 1;
		Sprite grass = new(4 * reach + 16, 2 * reach + 30, (2 * reach + 8, reach + 20));
		Ramp tones = season switch
		{
			Season.Autumn => new(Moss1, Moss3, Moss4, Straw),
			Season.Winter => new(Earth1, Earth2, Earth3, White),
			_ => new(Grass2, Grass2, Grass3, Grass5),
		};
		Colour ground = season switch { Season.Autumn => Moss1, Season.Winter => Frost1, _ => Grass2 };
		Colour ear = season is Season.Spring or Season.Summer ? Wood5 : Wood3;
		// The seed is fixed and no draw depends on the season, so the same tufts stand in the same
		// places all year.
		Chance chance = new(17);
		List<(int X, int Y, int Height)> tufts = [];
		for (int y = 4 - reach; y < reach; y += 5)
		{
			// Rows get shorter away from the middle, to fit the diamond. For one cell, y is -7,
			// -2, 3 and 8, and half is 3, 13, 11 and 1. Odd rows start four pixels further right,
			// so that tufts don't line up.
			int half = 2 * (reach - Math.Abs(y)) - 5;
			for (int x = -half + Math.Abs(y) % 2 * 4; x <= half; x += 10)
			{
				int across = x + chance.Between(-2, 2);
				int down = y + chance.Between(-1, 1);
				int height = chance.Between(8, 11);
				// Tested only after all three draws, so leaving out a tuft doesn't change where
				// later ones stand.
				if (!IsWay(across, down))
					tufts.Add((grass.Anchor.X + across, grass.Anchor.Y + down, height));
			}
		}
		// All ground has to come before any blade, or the patch of one tuft would cover its
		// neighbour's blades. The list runs from far to near, so near tufts overlap those behind.
		foreach (var (x, y, _) in tufts)
			grass.Ellipse(x + .5, y, 8, 3.6, ground);
		foreach (var (x, y, height) in tufts)
		{
			PaintTuft(grass, x, y, height, tones);
			if (chance.Between(0, 4) == 0)
				grass.Rect(x, y - height - 3, 2, 4, ear);
		}
		return grass;

		// Those who look for something have trodden down some of a large one.
		bool IsWay(int x, int y) => cells > 1 && Math.Min(Math.Abs(x / 2 - y), Math.Abs(x / 2 + y)) < 3;
	}

	/// <summary>Three blades, of which the middle one is the highest.</summary>
	private static void PaintTuft(Picture grass, int x, int y, int height, Ramp tones)
	{
		// The middle blade comes last, to lie over the other two.
		foreach (int blade in (int[])[-1, 1, 0])
		{
			int length = height - 3 * Math.Abs(blade);
			for (int i = 0; i < length; i++)
			{
				bool isTip = i > length - 4;
				// Whole-number division bends the outer blades in steps. One of length 7 is 1
				// pixel off the middle for i up to 2, 2 pixels for 3 and 4, and 3 pixels at the
				// tip.
				grass.Row(x + blade * (1 + 3 * i / length), y - i, isTip ? 1 : 2, isTip ? tones.Light : blade == 0 ? tones.Base : tones.Dark);
			}
		}
	}

	/// <summary>Tall grass on 3 x 3 cells, with butterflies as long as it is warm.</summary>
	private static Sprite BugMeadow(Season season)
	{
		Sprite meadow = TallGrass(season, 3);
		if (season == Season.Winter)
			return meadow;
		// Places are counted from the anchor, the middle of the meadow, so they hold even if the
		// margins of the picture change.
		foreach (var (x, y, colour, light) in ((int, int, Colour, Colour)[])
			[(-36, -20, Orange, Yellow), (32, -24, Blue2, Blue3), (14, 4, Pink1, Pink2), (-18, 10, Red2, Red3), (46, -10, Orange, Yellow)])
			meadow.Paste(new("aa...aa abakaba .abkba. .aa.aa.", "abk", colour, light, Ink), meadow.Anchor.X + x, meadow.Anchor.Y + y);
		return meadow;
	}
}
