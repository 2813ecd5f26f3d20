using System.Linq;
using static Paint.Colour;

namespace Paint;

/// <summary>Beds of flowers, one a cell.</summary>
internal static class Flowers
{
	/// <summary>Of every kind: how high it grows, a bloom, and its petals (p, P lighter, h heart, l leaf).</summary>
	private static readonly (string Name, int Height, string Bloom, Colour Petals, Colour Light, Colour Heart)[] KINDS =
	[
		("tulips", 6, "p.p.p ppPpp ppPpp .ppp.", Red2, Red3, Red3),
		("sunflowers", 13, "..PPP.. .PphpP. PphhhpP PhhhhhP PphhhpP .PphpP. ..PPP..", Orange, Yellow, Wood2),
		("lavender", 8, ".P. .p. PpP ppp ppp .p.", Violet1, Violet2, Violet1),
		("roses", 6, ".ppp. pPPpp pPhpp pphpp .ppp.", Pink1, Pink2, Pink3),
		("daisies", 5, ".P.P. PPhPP .hhh. PPhPP .P.P.", Stone4, White, Yellow),
		("hydrangeas", 5, "..PPP.. .PpPPp. PPpPpPP pPPpPPp .pPpPp. ..ppp..", Blue2, Blue3, Blue3),
		("cosmos", 8, ".PpP. PPhPP phhhp PPhPP .PpP.", Pink1, Pink2, Yellow),
		("pansies", 3, "PP.PP PPPPP .php. pphpp .ppp.", Violet1, Yellow, Ink),
		("lilies", 9, "P...P PP.PP .PhP. ..p.. ..p..", Orange, White, Yellow),
		("poppies", 7, ".PPP. PPhPP PhhhP .ppp.", Red2, Red3, Ink),
		("daffodils", 7, ".P.P. PhhhP PhohP .hhh. .P.P.", Yellow, Straw, Orange),
	];

	/// <summary>What blooms in the snow. Of all others only a few brown stalks look out of it.</summary>
	private static readonly string[] HARDY = ["daisies", "pansies", "daffodils"];

	/// <summary>Of the plants, from back to front.</summary>
	private static readonly (int X, int Y)[] PLACES = [(0, -6), (-9, -2), (9, -2), (0, 1), (-13, 2), (13, 2), (-6, 5), (6, 5), (0, 8)];

	public static void Fill(Sheet sheet, Season season)
	{
		bool hasSnow = season == Season.Winter;
		foreach (var (name, height, rows, petals, light, heart) in KINDS)
			if (hasSnow && !HARDY.Contains(name))
				sheet.Add(name, Withered(height, new(rows, "pPhlo", Wood3, Wood4, Wood2, Wood3, Wood2)));
			else
				sheet.Add(name, Paint(height, new(rows, "pPhlo", petals, light, heart, Grass2, Orange), hasSnow));
	}

	/// <param name="height">Of the stems.</param>
	/// <param name="bloom">Of every plant.</param>
	/// <param name="hasSnow">Then only what blooms looks out of it.</param>
	private static Sprite Paint(int height, Picture bloom, bool hasSnow)
	{
		Sprite bed = Bed(hasSnow);
		foreach (var (x, y) in PLACES)
		{
			bed.Rect(24 + x - 2, 30 + y - 2, 5, 3, Grass2);
			bed.Row(24 + x - 3, 30 + y - 3, 2, hasSnow ? White : Grass3);
			bed.Row(24 + x + 2, 30 + y - 3, 2, hasSnow ? White : Grass3);
		}
		foreach (var (x, y) in PLACES)
			PaintFlower(bed, x, y, height, Leaf3, bloom, hasSnow);
		return bed;
	}

	/// <summary>Every second plant has left a dry stalk.</summary>
	private static Sprite Withered(int height, Picture bloom)
	{
		Sprite bed = Bed(hasSnow: true);
		foreach (var (i, (x, y)) in PLACES.Index())
			if (i % 2 == 0)
				PaintFlower(bed, x, y, height - i / 2 % 2 * 2, Wood3, bloom, hasSnow: true);
		return bed;
	}

	private static void PaintFlower(Sprite bed, int x, int y, int height, Colour stalk, Picture bloom, bool hasSnow)
	{
		int top = 30 + y - height - bloom.Height / 2;
		bed.Column(24 + x, 30 + y - height, height, stalk);
		bed.Paste(bloom, 24 + x - bloom.Width / 2, top);
		if (hasSnow)
			bed.Row(24 + x - 1, top, 3, White);
	}

	/// <summary>Snow leaves only its near rim bare, and lies in heaps on what grows there.</summary>
	private static Sprite Bed(bool hasSnow)
	{
		Sprite bed = new(48, 44, (24, 30));
		bed.Level(24, 41, 22, 22, Wood2);
		bed.Level(24, 40, 21, 21, Wood3);
		bed.Level(24, 39, 18, 18, Leaf3);
		if (!hasSnow)
			return bed;
		bed.Level(24, 39, 20, 20, Frost2);
		foreach (var (x, y) in PLACES)
		{
			bed.Row(21 + x, 31 + y, 7, Frost1);
			bed.Ellipse(24.5 + x, 29.5 + y, 4, 1.6, White);
		}
		return bed;
	}
}
