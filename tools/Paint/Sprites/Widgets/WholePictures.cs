using System;
using static Paint.Colour;

namespace Paint;

/// <summary>Pictures whose size, or the places of what is on them, the code of the game knows.</summary>
internal static class WholePictures
{
	private const string THAI =
		"""
		##.#.................
		#.##.................
		...#.................
		...#..##..##..##....#
		...#..##.#..#.##....#
		...#...#.#..#..#....#
		...#...##...#.##....#
		...#...#....#.#.....#
		...#...#....#.#.....#
		...#...#....#.#.....#
		...##..#....#..#####.
		""";

	private const string HINDI =
		"""
		..###.....##........###...
		.#...#....##.......#...#..
		.#....#...........#....#..
		##########################
		.#......#......#.......#..
		.#....##....###........#..
		.#...#.....#...........#..
		.#....###..#..##.......#..
		.#.......#..##..#......#..
		.#..###..#......##.....#..
		.#.#...##.........#....#..
		.#..###................#..
		""";

	/// <summary>12 sparks in a ring, the youngest on top. A pixel is a third of others, as the ring turns by 30 degrees.</summary>
	public static void FillSpinner(Sheet sheet)
	{
		const int SIDE = 192;
		const double RADIUS = 72;
		Colour[] colours = [White, Straw, Yellow, Yellow, Orange, Orange, Red3, Red3, Red2, Red2, Red1, Red1];
		Sprite ring = new(SIDE, SIDE, (SIDE / 2, SIDE / 2));
		for (int spark = colours.Length - 1; spark >= 0; spark--)
		{
			double angle = -Math.PI / 2 - 2 * Math.PI * spark / colours.Length;
			double x = SIDE / 2 + RADIUS * Math.Cos(angle);
			double y = SIDE / 2 + RADIUS * Math.Sin(angle);
			double size = 15 - .7 * spark;
			ring.Ellipse(x, y, size + 3, size + 3, Wood1);
			ring.Ellipse(x, y, size, size, colours[spark]);
		}
		sheet.Add("ring", ring, whole: true);
	}

	/// <summary>Two names whose letters the game's font may lack. A pixel is 3 x 3 here, and each has a place of 152 x 42.</summary>
	public static void FillLanguages(Sheet sheet)
	{
		Picture names = new(256, 294);
		foreach (var (word, y) in ((string, int)[])[(THAI, 210), (HINDI, 252)])
		{
			Picture letters = new(word, "#", Wood1);
			Picture framed = new(letters.Width + 2, letters.Height + 2);
			framed.Paste(letters, 1, 1);
			framed.Outline(Cream);
			foreach (var (column, row, colour) in framed.Pixels())
				names.Rect(104 + 3 * ((50 - framed.Width) / 2 + column), y + 3 * row, 3, 3, colour);
		}
		sheet.Add("languages", names);
	}

	/// <summary>Grows and fades where the screen was touched.</summary>
	public static void FillRipple(Sheet sheet)
	{
		Picture ripple = new(80, 80);
		foreach (var (radius, colour) in ((int, Colour)[])[(39, White), (35, None), (29, Water4), (27, None)])
			ripple.Ellipse(40, 40, radius, radius, colour);
		sheet.Add("ripple", ripple);
	}

	/// <summary>Below the pad, on phones whose screens have round corners.</summary>
	public static void FillSafeArea(Sheet sheet) => sheet.Add("safe-area", Pad.Planks(240, 40));

	/// <summary>Twice as wide as it looks: the code stretches the whole to half the window.</summary>
	public static void FillSplash(Sheet sheet)
	{
		Picture logo = Logo.Paint();
		Picture splash = new(320, 96);
		splash.Paste(logo, (splash.Width - logo.Width) / 2, (splash.Height - logo.Height) / 2);
		sheet.Add("splash", splash);
	}

	/// <summary>The edges of a phone, for developers.</summary>
	public static void FillPhone(Sheet sheet)
	{
		Picture corner = new(20, 20, Ink);
		corner.Ellipse(20, 20, 20, 20, None);
		sheet.Add("corner", corner);
		Picture notch = new(16, 104);
		notch.Rounded(-4, 0, 20, 104, 4, Ink);
		sheet.Add("notch", notch);
		Picture bar = new(68, 3);
		bar.Rounded(0, 0, 68, 3, 1, Ink);
		sheet.Add("bar", bar);
	}
}
