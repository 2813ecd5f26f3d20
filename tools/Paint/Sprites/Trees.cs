/*
 * Paints trees, bushes and reeds, and Fill puts them on the sheet under lower-case names, round
 * trees and plain bushes once for each season. Round trees and bushes hand a list of parts to
 * PutCrown, whereas firs are computed pixel by pixel: the private Fir calls PaintSkirt for each
 * tier, and that asks SkirtTone for the colour. Trunks are painted and outlined before the leaves,
 * which have to lie over them.
 */
using System;
using static Paint.Colour;

namespace Paint;

/// <summary>Trees, bushes and reeds.</summary>
internal static class Trees
{
	public static Sprite RoundTree(Season season = Season.Summer)
	{
		Sprite tree = new(48, 62, (24, 56));
		tree.Shadow.Ellipse(24, 56, 13, 5, Ink);
		PaintTrunk(tree, 36, 56, 6);
		tree.Rect(21, 42, 6, 2, Wood1); // the crown's shadow
		// Called before the crown is there, so this rim goes round the trunk only.
		tree.Outline();

		Ramp tones = Leaves(season);
		tree.PutCrown(
			tones,
			new(25, 32, 15, 9, 3, 3.4, false), new(11, 30, 9, 8, 4, 3, false), new(37, 29, 9, 8, 5, 3, false), new(15, 18, 11, 10, 7, 3.2),
			new(34, 19, 10, 9, 8, 3.2), new(25, 11, 11, 9, 9, 3.2), new(23, 27, 12, 9, 10, 3.2));
		// Snow gets none of the light and dark flecks that follow.
		if (season == Season.Winter)
			return tree;
		foreach (var (x, y) in ((int, int)[])[(9, 15), (19, 27), (28, 29), (39, 17), (13, 24)])
			tree.Row(x, y, 2, tones.Light);
		foreach (var (x, y) in ((int, int)[])[(22, 13), (29, 13), (16, 32), (35, 26)])
			tree.Row(x, y, 2, tones.Dark);
		return tree;
	}

	public static void Fill(Sheet sheet)
	{
		foreach (Season season in Enum.GetValues<Season>())
			sheet.Add($"round-tree-{season}".ToLowerInvariant(), RoundTree(season));
		sheet.Add("fir", Fir());
		sheet.Add("fir-snowy", Fir(snowy: true));
		foreach (Season season in Enum.GetValues<Season>())
			sheet.Add($"bush-{season}".ToLowerInvariant(), Bush(season));
		sheet.Add("bush-red-berries", Bush(berries: Red3));
		sheet.Add("bush-pink-berries", Bush(berries: Pink2));
		sheet.Add("reeds", Reeds());
	}

	/// <summary>
	/// The lowest hem, 56, has to reach below the upper end of the trunk, which is 12 rows above
	/// its foot at 64, or a gap would show between them.
	/// </summary>
	public static Sprite Fir(bool snowy = false) => Fir(snowy, 70, (30, 56, 17), (17, 42, 14), (4, 28, 10));

	public static Sprite TallFir(bool snowy) => Fir(snowy, 80, (42, 66, 17), (28, 53, 15), (15, 38, 12), (4, 24, 8));

	public static Sprite SmallFir(bool snowy) => Fir(snowy, 54, (18, 41, 14), (4, 28, 10));

	/// <param name="snowy">Are only the needles in the shade green?</param>
	/// <param name="height">Of the picture.</param>
	/// <param name="skirts">The wide ones first: the upper end, the hem and half its width. Each has a saw edge and a light shoulder.</param>
	private static Sprite Fir(bool snowy, int height, params ReadOnlySpan<(int Top, int Hem, int Half)> skirts)
	{
		int bottom = height - 6;
		Sprite tree = new(48, height, (24, bottom));
		tree.Shadow.Ellipse(24, bottom, 13, 5, Ink);
		PaintTrunk(tree, bottom - 12, bottom, 4);
		tree.Outline();

		Ramp tones = snowy ? Ramp.SnowyNeedles : Ramp.Leaves;
		// The needles get a picture of their own, so that their green rim follows them and not the
		// trunk.
		Picture needles = new(48, height);
		// Each later skirt covers the upper part of the one below it. Odd ones shift their teeth
		// by 2.5, half a tooth, so that neighbouring saw edges don't line up.
		for (int i = 0; i < skirts.Length; i++)
			PaintSkirt(needles, skirts[i].Top, skirts[i].Hem, skirts[i].Half, i % 2 * 2.5, tones);
		needles.AbsorbSpecks(tones);
		needles.Outline(Leaf1);
		tree.Paste(needles, 0, 0);
		return tree;
	}

	/// <param name="season">Of its leaves.</param>
	/// <param name="berries">Their colour.</param>
	public static Sprite Bush(Season season = Season.Summer, Colour? berries = null)
	{
		Sprite bush = new(34, 28, (17, 22));
		bush.Shadow.Ellipse(17, 22, 15, 5, Ink);
		bush.PutCrown(Leaves(season), new(10, 17, 8, 7, 3), new(24, 17, 8, 7, 4), new(17, 13, 10, 9, 5));
		if (berries is { } colour)
			foreach (var (x, y) in ((int, int)[])[(9, 14), (16, 9), (21, 13), (26, 16), (13, 17)])
				bush.Rect(x, y, 2, 2, colour);
		return bush;
	}

	public static Sprite Reeds(bool isDry = false)
	{
		Sprite reeds = new(16, 20, (8, 18));
		// A column, a height and a bend. Above .6 of its height a stalk moves sideways by its
		// bend: of 13 pixels, the upper 5 do.
		foreach (var (x, height, bend) in
			((int, int, int)[])[(3, 13, -1), (6, 16, 0), (9, 14, 1), (12, 11, 1), (7, 9, -1)])
			for (int i = 0; i < height; i++)
				reeds[i > .6 * height ? x + bend : x, 18 - i] = (x % 2 == 0, isDry) switch
				{
					(true, false) => Leaf3,
					(false, false) => Grass2,
					(true, true) => Earth1,
					_ => Earth2,
				};
		// The brown heads cover two tips: the stalk in column 6 ends in row 3, and the one in
		// column 9 leans over to 10 and ends in row 5.
		foreach (var (x, y) in ((int, int)[])[(6, 2), (10, 4)])
		{
			reeds.Rect(x, y, 2, 5, Wood2);
			reeds.Column(x, y, 4, Wood3);
		}
		return reeds;
	}

	private static Ramp Leaves(Season season) => season switch
	{
		Season.Spring => Ramp.Blossom,
		Season.Autumn => Ramp.Autumn,
		Season.Winter => Ramp.Snow,
		_ => Ramp.Leaves,
	};

	/// <summary>It widens in the last 3 rows.</summary>
	private static void PaintTrunk(Picture tree, int top, int bottom, int width)
	{
		// The trunk is centred on column 24, so the width should be even.
		int left = 24 - width / 2;
		int right = 24 + width / 2;
		tree.Rect(left, top, width, bottom - top, Wood2);
		tree.Rect(left - 1, bottom - 3, width + 2, 2, Wood2);
		tree.Row(left - 2, bottom - 1, width + 4, Wood2);
		tree.Rect(23, top, 2, bottom - top, Wood3);
		// The second mark reaches down to y + 4, which the condition keeps above the foot. From 36
		// to 56 there are marks at 41 and 47.
		for (int y = top + 5; y < bottom - 4; y += 6)
		{
			tree.Column(left + 1, y, 3, Wood1);
			tree.Column(right - 2, y + 3, 2, Wood1);
		}
		tree.Column(right - 1, top, bottom - top - 2, Wood1);
	}

	/// <summary>
	/// The top has to be above the bottom, since the depth is divided by their distance.
	/// </summary>
	private static void PaintSkirt(Picture skirts, int top, int bottom, int hemHalf, double toothShift, Ramp tones)
	{
		for (int y = top; y <= bottom; y++)
		{
			double depth = (y - top) / (double)(bottom - top);
			// An exponent below 1 makes the skirt widen sooner than a straight cone: halfway down
			// to a hem of 17 it is about 10 instead of 9.
			double half = 1 + (hemHalf - 1) * Math.Pow(depth, .82);
			for (int x = (int)(24 - half); x < (int)(24 + half); x++)
			{
				double fromMiddle = x + .5 - 24;
				// A tooth every 5 pixels; 25 keeps the sum above 0.
				double tooth = Math.Abs((fromMiddle + toothShift + 25) % 5 - 2.5);
				// The hem curves up by as much as 5 towards the sides, and the teeth cut into it
				// by up to 2.5. Just right of the middle a tooth of 2 ends a skirt with hem 56 in
				// row 53.
				double aboveHem = bottom - 5 * Math.Pow(fromMiddle / hemHalf, 2) - tooth - y;
				if (aboveHem >= 0)
					skirts[x, y] = SkirtTone(aboveHem, tooth, depth, Math.Abs(fromMiddle) / half, tones);
			}
		}
	}

	/// <summary>
	/// The tests go from the hem upwards, and the first that fits wins, so the shade at the hem and
	/// the sides takes precedence over the light on the shoulder.
	/// </summary>
	private static Colour SkirtTone(double aboveHem, double tooth, double depth, double aside, Ramp tones)
	{
		if (aboveHem < 2)
			return tones.Darkest;
		// The tooth counts here once more, after it has shortened aboveHem, so the upper edge of
		// the dark band is jagged too, and twice as deep as the hem.
		if (aboveHem < 4 + tooth || aside >= .8)
			return tones.Dark;
		return depth < .3 && aside < .62 ? tones.Light : tones.Base;
	}
}
