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

	/// <summary>What blooms in the snow. Of all others only brown stalks are left.</summary>
	private static readonly string[] HARDY = ["daisies", "pansies", "daffodils"];

	/// <summary>Of the plants, from back to front.</summary>
	private static readonly (int X, int Y)[] PLACES = [(0, -6), (-9, -2), (9, -2), (0, 1), (-13, 2), (13, 2), (-6, 5), (6, 5), (0, 8)];

	public static void Fill(Sheet sheet, Season season)
	{
		bool hasSnow = season == Season.Winter;
		foreach (var (name, height, rows, petals, light, heart) in KINDS)
		{
			Picture bloom = new(rows, "pPhlo", petals, light, heart, Grass2, Orange);
			sheet.Add(name, hasSnow && !HARDY.Contains(name) ? Withered(height + bloom.Height / 2) : Paint(height, bloom, hasSnow));
		}
	}

	/// <param name="height">Of the stems.</param>
	/// <param name="bloom">Of every plant.</param>
	/// <param name="hasSnow">Then only what blooms looks out of it.</param>
	private static Sprite Paint(int height, Picture bloom, bool hasSnow)
	{
		Sprite bed = Bed(hasSnow ? Earth1 : Leaf3);
		foreach (var (x, y) in PLACES)
		{
			bed.Rect(24 + x - 2, 30 + y - 2, 5, 3, Grass2);
			bed.Row(24 + x - 3, 30 + y - 3, 2, hasSnow ? White : Grass3);
			bed.Row(24 + x + 2, 30 + y - 3, 2, hasSnow ? White : Grass3);
		}
		foreach (var (x, y) in PLACES)
		{
			bed.Column(24 + x, 30 + y - height, height, Leaf3);
			bed.Paste(bloom, 24 + x - bloom.Width / 2, 30 + y - height - bloom.Height / 2);
			if (hasSnow)
				bed.Row(24 + x - 1, 30 + y - height - bloom.Height / 2, 3, White);
		}
		return bed;
	}

	/// <summary>Dry stalks with caps of snow, as high as what bloomed there.</summary>
	private static Sprite Withered(int height)
	{
		Sprite bed = Bed(Earth1);
		foreach (var (i, (x, y)) in PLACES.Index())
		{
			int length = height - 2 - i % 3;
			int lean = i % 2 == 0 ? 1 : -1;
			bed.Ellipse(24.5 + x, 30 + y, 3, 1.4, White);
			bed.Column(24 + x, 30 + y - length, length, Wood3);
			bed.Rect(24 + x + lean, 30 + y - length, 2, 2, Wood2);
			bed.Rect(24 + x + (i % 2 == 0 ? 0 : -1), 28 + y - length, 3, 2, White);
		}
		return bed;
	}

	private static Sprite Bed(Colour earth)
	{
		Sprite bed = new(48, 44, (24, 30));
		bed.Level(24, 41, 22, 22, Wood2);
		bed.Level(24, 40, 21, 21, Wood3);
		bed.Level(24, 39, 18, 18, earth);
		return bed;
	}
}
