using System;
using System.Linq;

namespace Paint;

/// <summary>What trees and bushes are made of.</summary>
internal partial class Picture
{
	/// <summary>
	/// Foliage: a dark disc with a leafy edge, then smaller and lighter ones, each moved up. Only a
	/// <paramref name="sunny"/> clump has the lightest.
	/// </summary>
	/// <param name="x">The middle.</param>
	/// <param name="y">The middle.</param>
	/// <param name="xRadius">Of the dark disc.</param>
	/// <param name="yRadius">Of the dark disc.</param>
	/// <param name="tones">Of the leaves.</param>
	/// <param name="leaf">The radius of a leaf at the edge.</param>
	/// <param name="seed">Tells clumps of one shape apart.</param>
	/// <param name="sunny">Whether the sun reaches it.</param>
	public void Clump(
		double x, double y, double xRadius, double yRadius, Ramp tones, double leaf, int seed, bool sunny = true)
	{
		Disc(1, 1, 0, 1, tones.Darkest, 0);
		Disc(.93, .93, .14, .9, tones.Dark, 1);
		Disc(.7, .56, .36, .8, tones.Base, 2);
		if (sunny)
			Disc(.4, .32, .62, .7, tones.Light, 3);

		void Disc(double width, double height, double up, double leafSize, Colour colour, int number) =>
			LeafyDisc(x, y - up * yRadius, width * xRadius, height * yRadius, colour, leafSize * leaf, 7 * seed + number);
	}

	/// <summary>A single pixel among others is noise: it takes the tone that most of its neighbours have.</summary>
	public void AbsorbSpecks(Ramp tones)
	{
		Picture before = new(Width, Height);
		before.Paste(this, 0, 0);
		foreach (var (x, y, colour) in before.Pixels())
		{
			if (x == 0 || y == 0 || x == Width - 1 || y == Height - 1)
				continue;
			Colour[] around = [before[x, y - 1], before[x, y + 1], before[x - 1, y], before[x + 1, y]];
			if (!around.Contains(colour) && around.Any(neighbour => neighbour != Colour.None))
				this[x, y] = new[] { tones.Darkest, tones.Dark, tones.Base, tones.Light }
					.MaxBy(tone => around.Count(neighbour => neighbour == tone));
		}
	}

	/// <summary>An ellipse in a ring of small discs. Chance only turns the ring.</summary>
	private void LeafyDisc(double x, double y, double xRadius, double yRadius, Colour colour, double leaf, int seed)
	{
		if (Math.Min(xRadius, yRadius) <= leaf)
		{
			Ellipse(x, y, Math.Max(xRadius, 1), Math.Max(yRadius, 1), colour);
			return;
		}
		Ellipse(x, y, xRadius - .55 * leaf, yRadius - .55 * leaf, colour);
		int leaves = Math.Max(5, (int)(Math.PI * (xRadius + yRadius) / (1.75 * leaf)));
		double turn = 6 * new Chance(seed).Share();
		for (int i = 0; i < leaves; i++)
		{
			double angle = turn + 2 * Math.PI * i / leaves;
			double size = i % 2 == 1 ? leaf : .8 * leaf;
			double leafX = Math.Round(x + Math.Cos(angle) * (xRadius - size));
			double leafY = Math.Round(y + Math.Sin(angle) * (yRadius - size));
			Ellipse(leafX, leafY, size, size, colour);
		}
	}
}
