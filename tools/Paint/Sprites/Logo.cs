using System;
using System.Collections.Generic;
using System.Linq;
using static Paint.Colour;

namespace Paint;

/// <summary>The logo: fat letters, drawn with a round brush along their strokes.</summary>
internal static class Logo
{
	/// <summary>Between letters.</summary>
	private const int GAP = 3;

	private const string TENT =
		"""
		............Rr............
		...........Rcer...........
		...........Rcer...........
		..........RRRrrr..........
		..........RcRrer..........
		.........RRcRrerr.........
		.........RRcRrerr.........
		........RRRcRrerrr........
		........RRccRreerr........
		.......RRRcRRrrerrr.......
		.......RRRcYoyrerrr.......
		......RRRcYoooyeerrr......
		......RRRcYoooyeerrr......
		......RRRcYoooyeerrr......
		.....RRRccYoooyeeerrr.....
		.....RRRcYoooooyeerrr.....
		....RRRRcYoooooyeerrrr....
		....RRRccYoooooyeeerrr....
		...RRRRcYoooooooyeerrrr...
		...RRRRcYoooooooyeerrrr...
		..RRRRRcYoooooooyeerrrrr..
		..RRRRcYoooooooooyeerrrr..
		.RRRRRcYoooooooooyeerrrrr.
		.RRRRRcYoooooooooyeerrrrr.
		RRRRRccYoooooooooyeeerrrrr
		RRRRRcYoooooooooooyeerrrrr
		""";

	private static readonly (double X, double Y)[] STEM = [(0, 0), (0, 1)];

	/// <summary>For each letter: how wide it is, and its strokes in a square of 1 x 1.</summary>
	private static readonly Dictionary<char, (double Width, (double X, double Y)[][] Strokes)> LETTERS = new()
	{
		['A'] = (1.12, [[(0, 1), (.5, 0), (1, 1)], [(.22, .66), (.78, .66)]]),
		['C'] = (1, [Arc(.55, .5, .55, .5, -58, -302)]),
		['D'] = (1.02, [STEM, Bowl(1)]),
		['G'] = (1.05, [Arc(.55, .5, .55, .5, -55, -318), [(1, .8), (1, .6), (.72, .6)]]),
		['H'] = (.95, [STEM, [(1, 0), (1, 1)], [(0, .5), (1, .5)]]),
		['M'] = (1.25, [[(0, 1), (0, 0), (.5, .62), (1, 0), (1, 1)]]),
		['N'] = (1, [[(0, 1), (0, 0), (1, 1), (1, 0)]]),
		['P'] = (.9, [STEM, Bowl(.56)]),
		['R'] = (.95, [STEM, Bowl(.56), [(.42, .56), (1, 1)]]),
		['U'] = (.98, [[(0, 0), .. Arc(.5, .55, .5, .45, 180, 0), (1, 0)]]),
		['Y'] = (1, [[(0, 0), (.5, .52), (1, 0)], [(.5, .52), (.5, 1)]]),
		['ハ'] = (1.6, [[(.32, .08), (.22, .55), (0, 1)], [(.66, .08), (.8, .55), (1, 1)]]),
		['ッ'] = (1.25, [[(0, .4), (.1, .62)], [(.4, .34), (.5, .56)], [(1, .36), (.86, .74), (.36, 1)]]),
		['ヒ'] = (1.35, [[(0, .04), (0, .86), (.16, 1), (1, 1)], [(0, .54), (.8, .42)]]),
		['ー'] = (1.4, [[(0, .56), (1, .56)]]),
		['キ'] = (1.7, [[(.06, .32), (.92, .2)], [(0, .68), (1, .54)], [(.4, 0), (.62, 1)]]),
		['ャ'] = (1.35, [[(0, .58), (1, .44), (.76, .72)], [(.26, .32), (.48, 1)]]),
		['ン'] = (1.7, [[(.04, .12), (.34, .3)], [(.04, 1), (.54, .82), (1, .2)]]),
		['フ'] = (1.6, [[(0, .1), (1, .1), (.84, .62), (.22, 1)]]),
		['場'] = (1.95,
		[
			[(0, .32), (.36, .32)], [(.18, .02), (.18, .78)], [(0, .9), (.38, .74)],
			[(.5, 0), (.94, 0), (.94, .4), (.5, .4), (.5, 0)], [(.5, .2), (.94, .2)], [(.42, .58), (1, .58)],
			[(.56, .58), (.4, .84)], [(.52, .75), (1, .75), (.94, 1), (.84, 1)], [(.74, .75), (.54, 1)],
		]),
	};

	public static Picture Paint()
	{
		Picture letters = new(246, 75);
		WriteWord(letters, "HAPPY".Select(letter => Letter(letter, 22, 3.2, White, Straw, Yellow, Orange)), 72, 4, .9);
		WriteWord(letters, "CAMPGROUND".Select(letter => letter switch
		{
			'A' => TentLetter(),
			'O' => LogLetter(),
			_ => Letter(letter, 26, 3.3, White, White, Cream, Earth3),
		}), 4, 37, .25);

		return Frame(letters);
	}

	/// <summary>The name in Japanese, in a picture of the same size.</summary>
	public static Picture PaintJapanese()
	{
		Picture letters = new(246, 75);
		WriteWord(letters, "ハッピー".Select(letter => letter switch
		{
			'ピ' => Ringed(Upper('ヒ')),
			'ッ' => Upper(letter, 2.6),
			_ => Upper(letter),
		}), 58, 4, .8);
		WriteWord(letters, "キャンプ場".Select(letter => letter switch
		{
			'プ' => Ringed(Lower('フ')),
			'場' => Lower(letter, 1.8),
			_ => Lower(letter),
		}), 33, 35, .3);
		return Frame(letters);

		static Picture Upper(char letter, double brush = 3.3) => Letter(letter, 27, brush, White, Straw, Yellow, Orange);

		static Picture Lower(char letter, double brush = 3.5) => Letter(letter, 31, brush, White, White, Cream, Earth3);
	}

	private static Picture Frame(Picture letters)
	{
		// A light rim outside, a dark one within, and a lower edge for depth.
		Picture logo = new(letters.Width, letters.Height);
		PaintRim(White, 9, 3, 2);
		PaintRim(Wood1, 5, 3, 1);
		PaintRim(Wood2, 5, 2, 1);
		PaintRim(Wood1, 5, 0, 1);
		logo.Paste(letters, 0, 0);
		return logo;

		void PaintRim(Colour colour, int size, int depth, int corner)
		{
			foreach (var (x, y, _) in letters.Pixels())
				logo.Rounded(x - size / 2, y - size / 2, size, size + depth, corner, colour);
		}
	}

	/// <summary>Points along an ellipse; angles in degrees, clockwise from the right.</summary>
	private static (double X, double Y)[] Arc(
		double x, double y, double xRadius, double yRadius, double start, double end) =>
	[
		.. from i in Enumerable.Range(0, 19)
		let angle = double.DegreesToRadians(start + (end - start) * i / 18)
		select (x + xRadius * Math.Cos(angle), y + yRadius * Math.Sin(angle)),
	];

	/// <summary>The round part of P, R and D, from the top down to <paramref name="bottom"/>.</summary>
	private static (double X, double Y)[] Bowl(double bottom) =>
		[(0, 0), .. Arc(.5, bottom / 2, .5, bottom / 2, -90, 90), (0, bottom)];

	/// <param name="letter">One of those that have strokes.</param>
	/// <param name="height">In pixels.</param>
	/// <param name="brush">Its radius.</param>
	/// <param name="upperEdge">Where light falls on it.</param>
	/// <param name="upper">The upper half.</param>
	/// <param name="lower">The lower half.</param>
	/// <param name="lowerEdge">In its own shadow.</param>
	private static Picture Letter(
		char letter, int height, double brush, Colour upperEdge, Colour upper, Colour lower, Colour lowerEdge)
	{
		var (relativeWidth, strokes) = LETTERS[letter];
		int width = (int)Math.Round(20 * relativeWidth);
		var lines = strokes.SelectMany(stroke => stroke.Select(Place).Zip(stroke.Skip(1).Select(Place))).ToArray();
		Picture picture = new(width + GAP, height);
		for (int y = 0; y < height; y++)
			for (int x = 0; x < width; x++)
				if (lines.Any(line => Distance((x + .5, y + .5), line.First, line.Second) <= brush))
					picture[x, y] = y < .52 * height ? upper : lower;
		foreach (var (x, y, _) in picture.Pixels())
		{
			if (picture[x, y - 1] == None)
				picture[x, y] = upperEdge;
			if (picture[x, y + 1] == None)
				picture[x, y] = lowerEdge;
		}
		return picture;

		(double X, double Y) Place((double X, double Y) point) =>
			(brush + point.X * (width - 2 * brush), brush + point.Y * (height - 2 * brush));
	}

	/// <summary>From a point to a line between two others.</summary>
	private static double Distance((double X, double Y) point, (double X, double Y) start, (double X, double Y) end)
	{
		double across = end.X - start.X;
		double down = end.Y - start.Y;
		double along = ((point.X - start.X) * across + (point.Y - start.Y) * down) / (across * across + down * down);
		along = Math.Clamp(along, 0, 1);
		return double.Hypot(point.X - start.X - along * across, point.Y - start.Y - along * down);
	}

	/// <summary>An A, whose slopes let the next letter come closer.</summary>
	private static Picture TentLetter()
	{
		Picture tent = new(TENT, "RrceoYy", Red3, Red2, Cream, Earth3, Wood1, Straw, Yellow);
		Picture picture = new(tent.Width + GAP - 1, tent.Height);
		picture.Paste(tent, 0, 0);
		return picture;
	}

	/// <summary>An O, with the rings of a tree.</summary>
	private static Picture LogLetter()
	{
		const int WIDTH = 23;
		const int HEIGHT = 26;
		Picture picture = new(WIDTH + GAP, HEIGHT);
		foreach (var (share, colour) in ((double, Colour)[])
			[(1, Wood2), (.84, Wood5), (.7, Wood4), (.6, Wood5), (.42, Wood4), (.3, Wood5), (.14, Wood3)])
			picture.Ellipse(WIDTH / 2.0, HEIGHT / 2.0, share * WIDTH / 2, share * HEIGHT / 2, colour);
		picture.Line(14, 9, 16, 7, Wood3);
		return picture;
	}

	/// <summary>Makes a P of an H, with the end of a log.</summary>
	private static Picture Ringed(Picture letter)
	{
		Picture ringed = new(letter.Width + 3, letter.Height);
		ringed.Paste(letter, 0, 0);
		int x = letter.Width - 2;
		ringed.Ellipse(x, 5, 7, 7, None);
		ringed.Ellipse(x, 5, 5, 5, Wood2);
		ringed.Ellipse(x, 5, 4, 4, Wood5);
		ringed.Ellipse(x, 5, 2, 2, Wood3);
		return ringed;
	}

	/// <summary>The outer letters hang lower, by the square of their distance from the middle.</summary>
	private static void WriteWord(Picture picture, IEnumerable<Picture> word, int x, int y, double bend)
	{
		Picture[] letters = [.. word];
		foreach (var (i, letter) in letters.Index())
		{
			picture.Paste(letter, x, y + (int)Math.Round(bend * Math.Pow(i - (letters.Length - 1) / 2.0, 2)));
			x += letter.Width;
		}
	}
}
