using System;
using System.Collections.Generic;
using System.Linq;

namespace Paint;

/// <summary>Large fat letters, drawn with a round brush along their strokes.</summary>
internal static class FatLetters
{
	/// <summary>Between letters.</summary>
	public const int GAP = 3;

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
		['B'] = (.92, [STEM, Bowl(.5), [(0, .5), .. Arc(.5, .75, .5, .25, -90, 90), (0, 1)]]),
		['E'] = (.82, [[(1, 0), (0, 0), (0, 1), (1, 1)], [(0, .5), (.86, .5)]]),
		['F'] = (.82, [[(1, 0), (0, 0), (0, 1)], [(0, .5), (.86, .5)]]),
		['I'] = (.36, [STEM]),
		['K'] = (.95, [STEM, [(1, 0), (0, .56)], [(.3, .38), (1, 1)]]),
		['L'] = (.8, [[(0, 0), (0, 1), (1, 1)]]),
		['O'] = (1.02, [Arc(.5, .5, .5, .5, 0, 360)]),
		['S'] = (.88, [[.. Arc(.5, .25, .5, .25, -30, -270), .. Arc(.5, .75, .5, .25, -90, 150)]]),
		['T'] = (.95, [[(0, 0), (1, 0)], [(.5, 0), (.5, 1)]]),
		['V'] = (1, [[(0, 0), (.5, 1), (1, 0)]]),
		['W'] = (1.5, [[(0, 0), (.22, 1), (.5, .34), (.78, 1), (1, 0)]]),
		['X'] = (1, [[(0, 0), (1, 1)], [(1, 0), (0, 1)]]),
		['!'] = (.36, [[(0, 0), (0, .56)], [(0, 1), (0, .99)]]),
		[' '] = (.3, []),
	};

	/// <summary>Surrounds letters that have enough room.</summary>
	/// <param name="letters">What they are painted on.</param>
	/// <param name="rims">From outside: how large a pixel gets, how much further it reaches down, and how its corners are cut.</param>
	public static Picture Rim(Picture letters, params ReadOnlySpan<(Colour Colour, int Size, int Depth, int Corner)> rims)
	{
		Picture rimmed = new(letters.Width, letters.Height);
		foreach (var (colour, size, depth, corner) in rims)
			foreach (var (x, y, _) in letters.Pixels())
				rimmed.Rounded(x - size / 2, y - size / 2, size, size + depth, corner, colour);
		rimmed.Paste(letters, 0, 0);
		return rimmed;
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
	/// <param name="unit">How wide most letters are.</param>
	public static Picture Letter(
		char letter, int height, double brush, Colour upperEdge, Colour upper, Colour lower, Colour lowerEdge, double unit = 20)
	{
		var (relativeWidth, strokes) = LETTERS[letter];
		int width = (int)Math.Round(unit * relativeWidth);
		var lines = strokes.SelectMany(stroke => stroke.Select(Place).Zip(stroke.Skip(1).Select(Place))).ToArray();
		Picture picture = new(width + GAP, height);
		for (int y = 0; y < height; y++)
			for (int x = 0; x < width; x++)
				if (lines.Any(line => Distance((x + .5, y + .5), line.First, line.Second) <= brush))
					picture[x, y] = y < .52 * height ? upper : lower;
		foreach (var (x, y, _) in picture.Pixels())
		{
			if (picture[x, y - 1] == Colour.None)
				picture[x, y] = upperEdge;
			if (picture[x, y + 1] == Colour.None)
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
}
