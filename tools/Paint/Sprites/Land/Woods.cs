using System;
using static Paint.Colour;

namespace Paint;

/// <summary>The trees that players plant and find, as they look in each season.</summary>
internal static class Woods
{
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
		sheet.Add("apple-tree", FruitTree(season, Red2, Red3, season == Season.Summer, season == Season.Autumn));
		sheet.Add("orange-tree", FruitTree(season, Orange, Yellow, season == Season.Autumn, season == Season.Winter));
		sheet.Add("peach-tree", FruitTree(season, Pink1, Pink2, isGreen: false, season == Season.Summer));
		sheet.Add("grapevine", Grapevine(season));
		// In spring only cherries and peaches are all pink.
		Season leaves = season == Season.Spring ? Season.Summer : season;
		sheet.Add("bush", Trees.Bush(leaves, season == Season.Spring ? Pink3 : null));
		sheet.Add("berry-bush", Trees.Bush(leaves, season == Season.Spring ? White : season == Season.Winter ? Red2 : Red3));
		sheet.Add("stump", Stump(season));
		sheet.Add("thicket", Thicket(season));
		sheet.Add("tall-grass", TallGrass(season));
		sheet.Add("bug-meadow", BugMeadow(season));
	}

	private static Ramp Leaves(Season season, Ramp usual, Ramp autumn) => season switch
	{
		Season.Autumn => autumn,
		Season.Winter => Ramp.Snow,
		_ => usual,
	};

	private static Sprite StartTree(int width, int height, int trunk, Colour bark, Colour shade)
	{
		Sprite tree = new(width, height, (width / 2, height - 6));
		int bottom = height - 6;
		tree.Shadow.Ellipse(width / 2, bottom, 13, 5, Ink);
		tree.Rect(width / 2 - trunk / 2, bottom - 22, trunk, 22, bark);
		tree.Rect(width / 2 + trunk / 2 - 2, bottom - 22, 2, 22, shade);
		tree.Rect(width / 2 - trunk / 2 - 1, bottom - 2, trunk + 2, 2, bark);
		return tree;
	}

	private static void PutCrown(Sprite tree, Picture crown, Ramp tones)
	{
		crown.AbsorbSpecks(tones);
		crown.Outline(tones == Ramp.Snow ? Stone1 : Palette.Outline(tones.Dark));
		tree.Paste(crown, 0, 0);
	}

	private static Sprite Leafy(Ramp tones, int narrower)
	{
		Sprite tree = StartTree(48, 62, 6, Wood3, Wood2);
		tree.Outline();
		Picture crown = new(48, 62);
		int wide = 12 - narrower;
		crown.Clump(24, 33, wide + 2, 8, tones, leaf: 3, seed: 21, sunny: false);
		crown.Clump(24 - wide, 27, 9, 8, tones, leaf: 3, seed: 22);
		crown.Clump(24 + wide, 26, 9, 8, tones, leaf: 3, seed: 23);
		crown.Clump(24, 14, 12 - narrower / 2, 11, tones, leaf: 3, seed: 24);
		crown.Clump(23, 25, 10, 8, tones, leaf: 3, seed: 25);
		PutCrown(tree, crown, tones);
		return tree;
	}

	private static Sprite Birch(Season season)
	{
		Sprite tree = StartTree(40, 66, 5, White, Stone3);
		foreach (int y in (int[])[42, 47, 53])
			tree.Row(18 + y % 2, y, 3, Stone1);
		tree.Outline();
		Ramp tones = Leaves(season, new(Leaf3, Grass2, Grass3, Grass4), new(Wood3, Orange, Yellow, Straw));
		Picture crown = new(40, 66);
		crown.Clump(19, 36, 9, 7, tones, leaf: 2.6, seed: 31, sunny: false);
		crown.Clump(11, 27, 7, 8, tones, leaf: 2.6, seed: 32);
		crown.Clump(28, 26, 7, 8, tones, leaf: 2.6, seed: 33);
		crown.Clump(19, 13, 8, 10, tones, leaf: 2.6, seed: 34);
		PutCrown(tree, crown, tones);
		return tree;
	}

	/// <summary>Long strands hang from its crown nearly to the ground, those behind the trunk first.</summary>
	private static Sprite Willow(Season season)
	{
		Sprite tree = StartTree(60, 64, 7, Wood3, Wood2);
		tree.Outline();
		Ramp tones = Leaves(season, new(Leaf2, Leaf3, Grass2, Grass4), new(Wood3, Orange, Yellow, Straw));
		Picture crown = new(60, 64);
		crown.Clump(30, 18, 21, 13, tones, leaf: 3, seed: 91, sunny: false);
		foreach (var (x, bottom, isNear) in ((int, int, bool)[])
		[
			(13, 46, false), (47, 45, false), (22, 42, false), (38, 40, false), (4, 42, true), (56, 43, true), (9, 51, true), (51, 50, true),
			(17, 55, true), (43, 56, true), (25, 38, true), (35, 37, true),
		])
			PaintStrand(crown, x, 16 + Math.Abs(x - 30) / 4, bottom, tones, isNear);
		crown.Clump(10, 23, 9, 8, tones, leaf: 3, seed: 92);
		crown.Clump(50, 23, 9, 8, tones, leaf: 3, seed: 93);
		crown.Clump(30, 22, 14, 7, tones, leaf: 3, seed: 94, sunny: false);
		crown.Clump(20, 14, 11, 9, tones, leaf: 3, seed: 95);
		crown.Clump(40, 14, 11, 9, tones, leaf: 3, seed: 96);
		crown.Clump(30, 10, 11, 8, tones, leaf: 3, seed: 97);
		PutCrown(tree, crown, tones);
		return tree;
	}

	/// <summary>It gets thinner and bends outwards, with a leaf on either side in turn.</summary>
	private static void PaintStrand(Picture crown, int x, int top, int bottom, Ramp tones, bool isNear)
	{
		for (int y = top; y < bottom; y++)
		{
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
		for (int y = 12; y < 54; y++)
		{
			int x = 25 + (int)Math.Round(3 * Math.Sin(y / 8.0));
			tree.Row(x, y, 5, Wood3);
			tree.Row(x + 3, y, 2, Wood2);
		}
		tree.Line(27, 34, 40, 27, Wood2);
		tree.Line(27, 35, 40, 28, Wood2);
		tree.Outline();
		Ramp tones = season == Season.Winter ? Ramp.SnowyNeedles : Ramp.Leaves;
		Picture crown = new(56, 60);
		crown.Clump(41, 26, 12, 6, tones, leaf: 2.6, seed: 41);
		crown.Clump(14, 24, 12, 6, tones, leaf: 2.6, seed: 42);
		crown.Clump(29, 11, 15, 8, tones, leaf: 2.6, seed: 43);
		PutCrown(tree, crown, tones);
		return tree;
	}

	private static Sprite Poplar(Season season)
	{
		Sprite tree = StartTree(30, 72, 4, Wood3, Wood2);
		tree.Outline();
		Ramp tones = Leaves(season, Ramp.Leaves, new(Wood3, Orange, Yellow, Straw));
		Picture crown = new(30, 72);
		crown.Clump(15, 46, 8, 10, tones, leaf: 2.6, seed: 51, sunny: false);
		crown.Clump(15, 33, 9, 12, tones, leaf: 2.6, seed: 52);
		crown.Clump(15, 16, 7, 13, tones, leaf: 2.6, seed: 53);
		PutCrown(tree, crown, tones);
		return tree;
	}

	private static Sprite FruitTree(Season season, Colour fruit, Colour light, bool isGreen, bool isRipe)
	{
		Sprite tree = StartTree(44, 48, 5, Wood3, Wood2);
		tree.Outline();
		Ramp tones = season switch { Season.Spring when fruit == Pink1 => Ramp.Blossom, Season.Winter when !isRipe => Ramp.Snow, _ => Ramp.Leaves };
		Picture crown = new(44, 48);
		crown.Clump(22, 25, 14, 8, tones, leaf: 3, seed: 61, sunny: false);
		crown.Clump(12, 19, 9, 9, tones, leaf: 3, seed: 62);
		crown.Clump(32, 19, 9, 9, tones, leaf: 3, seed: 63);
		crown.Clump(22, 12, 12, 10, tones, leaf: 3, seed: 64);
		PutCrown(tree, crown, tones);
		if (season == Season.Spring && fruit == Red2)
			foreach (var (x, y) in ((int, int)[])[(8, 16), (16, 9), (25, 6), (30, 13), (35, 20), (21, 17), (12, 24), (28, 25), (19, 28)])
				tree.Paste(new(".w. wpw .w.", "wp", White, Pink2), x, y);
		if (isRipe || isGreen)
			foreach (var (x, y) in ((int, int)[])[(9, 17), (17, 10), (27, 12), (33, 20), (20, 22), (12, 25), (27, 27)])
			{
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
		foreach (var (x, y) in ((int, int)[])[(23, 12), (4, 22), (42, 22), (23, 32)])
		{
			vine.Rect(x, y, 3, 14, Wood4);
			vine.Column(x + 2, y, 14, Wood2);
		}
		vine.Outline();
		Ramp tones = season switch { Season.Autumn => Ramp.Autumn, Season.Winter => Ramp.Snow, _ => Ramp.Leaves };
		Picture leaves = new(48, 50);
		leaves.Clump(24, 12, 12, 6, tones, leaf: 2.8, seed: 71);
		leaves.Clump(12, 19, 10, 6, tones, leaf: 2.8, seed: 72);
		leaves.Clump(36, 19, 10, 6, tones, leaf: 2.8, seed: 73);
		leaves.Clump(24, 25, 12, 6, tones, leaf: 2.8, seed: 74);
		PutCrown(vine, leaves, tones);
		if (season is Season.Summer or Season.Autumn)
			foreach (var (x, y) in ((int, int)[])[(12, 24), (20, 29), (28, 29), (36, 24)])
				vine.Paste(new("PpPp pPpp .pp. .p..", "pP", Violet1, Violet2), x - 2, y);
		return vine;
	}

	private static Sprite Stump(Season season)
	{
		Sprite stump = new(26, 22, (13, 16));
		stump.Shadow.Ellipse(13, 16, 11, 4, Ink);
		stump.Ellipse(13, 15, 8, 4, Wood2);
		stump.Rect(5, 8, 16, 7, Wood3);
		stump.Rect(16, 8, 5, 8, Wood2);
		stump.Ellipse(13, 8, 8, 4, season == Season.Winter ? White : Wood5);
		stump.Ellipse(13, 8, 5, 2.4, season == Season.Winter ? Stone4 : Wood4);
		stump.Ellipse(13, 8, 2, 1, Wood3);
		stump.Outline();
		return stump;
	}

	/// <summary>What has to be cleared before anything can be built.</summary>
	private static Sprite Thicket(Season season)
	{
		Sprite thicket = new(52, 40, (26, 30));
		thicket.Shadow.Ellipse(26, 30, 22, 8, Ink);
		Ramp tones = Leaves(season, Ramp.Leaves, Ramp.Autumn);
		Picture leaves = new(52, 40);
		leaves.Clump(26, 14, 13, 9, tones, leaf: 3, seed: 81, sunny: false);
		leaves.Clump(13, 21, 11, 8, tones, leaf: 3, seed: 82);
		leaves.Clump(39, 21, 11, 8, tones, leaf: 3, seed: 83);
		leaves.Clump(26, 26, 13, 8, tones, leaf: 3, seed: 84);
		PutCrown(thicket, leaves, tones);
		return thicket;
	}

	/// <summary>Blades as high as a child's knees, and some ears, on a square of so many cells.</summary>
	private static Sprite TallGrass(Season season, int cells = 1)
	{
		int reach = 12 * cells - 2;
		Sprite grass = new(4 * reach + 16, 2 * reach + 30, (2 * reach + 8, reach + 20));
		Ramp tones = season switch
		{
			Season.Autumn => new(Wood4, Earth2, Wood5, Straw),
			Season.Winter => new(Earth1, Earth2, Earth3, White),
			_ => new(Leaf2, Leaf3, Grass2, Grass4),
		};
		Colour ear = season is Season.Spring or Season.Summer ? Wood4 : Wood3;
		Chance chance = new(17);
		for (int row = -reach; row <= reach; row += 2)
		{
			int half = 2 * (reach + 1 - Math.Abs(row));
			for (int x = -half + Math.Abs(row) % 4; x <= half; x += 4)
			{
				int height = chance.Between(8, 12) - (Math.Abs(x) > half - 6 ? 2 : 0);
				int lean = chance.Between(-2, 2);
				// Ways for those who look for something cross a larger one.
				if (cells > 1 && Math.Min(Math.Abs(x / 2 - row), Math.Abs(x / 2 + row)) < 5)
					continue;
				Colour tone = (x + row & 2) == 0 ? tones.Base : tones.Dark;
				var (left, bottom) = (grass.Anchor.X + x, grass.Anchor.Y + row);
				for (int i = 0; i < height; i++)
					grass.Row(left + lean * i / height, bottom - i, i > height - 4 ? 1 : 2, i < 3 ? tones.Darkest : i > height - 4 ? tones.Light : tone);
				if (chance.Between(0, 12) == 0)
					grass.Rect(left + lean, bottom - height - 3, 2, 4, ear);
			}
		}
		return grass;
	}

	/// <summary>Tall grass on 3 x 3 cells, with butterflies as long as it is warm.</summary>
	private static Sprite BugMeadow(Season season)
	{
		Sprite meadow = TallGrass(season, 3);
		if (season == Season.Winter)
			return meadow;
		foreach (var (x, y, colour, light) in ((int, int, Colour, Colour)[])
			[(-36, -20, Orange, Yellow), (32, -24, Blue2, Blue3), (14, 4, Pink1, Pink2), (-18, 10, Red2, Red3), (46, -10, Orange, Yellow)])
			meadow.Paste(new("aa...aa abakaba .abkba. .aa.aa.", "abk", colour, light, Ink), meadow.Anchor.X + x, meadow.Anchor.Y + y);
		return meadow;
	}
}
