using System;
using System.Collections.Generic;
using System.Linq;
using static Paint.Colour;

namespace Paint;

/// <summary>Land and sky seen from the road.</summary>
internal static class Scenery
{
	/// <summary>A flat band that ends above in long steps, with loose streaks over them.</summary>
	/// <param name="picture">Is filled down to its end.</param>
	/// <param name="top">Where the band begins.</param>
	/// <param name="colour">Of all that lies below.</param>
	/// <param name="seed">Tells bands apart.</param>
	public static void PaintSkyBand(Picture picture, int top, Colour colour, int seed)
	{
		Chance chance = new(seed);
		for (int x = 0, length; x < picture.Width; x += length)
		{
			length = chance.Between(14, 46);
			picture.Rect(x, top + chance.Between(0, 3), length, picture.Height, colour);
		}
		for (int i = 0; i < 9; i++)
		{
			int x = chance.Between(0, 400);
			int length = chance.Between(11, 41);
			picture.Row(x, top - chance.Choice([2, 3, 4, 6]), length, colour);
		}
	}

	/// <summary>A heap of discs on a flat foot, shaded from below.</summary>
	public static void PaintCloud(Picture picture, int x, int y, int width)
	{
		const double FLATNESS = 1.05;
		Chance chance = new(7 * x + y);
		Picture shade = new(picture.Width, y + 1); // both end at the foot
		Picture light = new(picture.Width, y - 1);
		int discs = Math.Max(3, width / 11);
		for (int i = 0; i < discs; i++)
		{
			double along = (i + .5) / discs;
			double radius = (4 + 7 * Math.Sin(Math.PI * along)) * Math.Sqrt(width / 70.0) + 2 * chance.Share();
			double discX = x + along * width;
			double discY = y - .55 * radius;
			shade.Ellipse(discX, discY, radius, radius / FLATNESS, Stone4);
			light.Ellipse(discX, discY - 1.6 / FLATNESS, radius - 1.2, (radius - 1.2) / FLATNESS, White);
		}
		picture.Paste(shade, 0, 0);
		picture.Paste(light, 0, 0);
		picture.Row(x - 2, y, width + 5, Stone4);
	}

	/// <summary>Their left sides lie in the light; the snow ends in teeth.</summary>
	/// <param name="picture">Gets them over its whole width.</param>
	/// <param name="foot">Where they end below.</param>
	/// <param name="peaks">Their tips, how steep they are, and how far the snow reaches; 0 for none.</param>
	public static void PaintMountains(
		Picture picture, int foot, IReadOnlyCollection<(int X, int Y, double Slope, double Snow)> peaks)
	{
		ReadOnlySpan<int> crests = [0, 1, 2, 3, 2, 1];
		for (int x = 0; x < picture.Width; x++)
		{
			var peak = peaks.MinBy(peak => Height(peak, x));
			int top = (int)Height(peak, x);
			picture.Column(x, top, foot - top, Violet2);
			if (peak.Snow == 0)
				continue;
			double tooth = Math.Floor((x - peak.X) / 10.0);
			double across = x - peak.X - 10 * tooth;
			double snowEnd = peak.Y + peak.Snow + 1.5 * Math.Abs(across - 5) - 2 + (tooth % 2 == 0 ? 0 : 3);
			for (int y = top; y < snowEnd; y++)
				picture[x, y] = x < peak.X - 1 + crests[y / 2 % crests.Length] ? White : Blue3;
		}

		static double Height((int X, int Y, double Slope, double Snow) peak, int x) =>
			peak.Y + Math.Abs(x - peak.X) * peak.Slope;
	}

	public static void PaintFarTree(Picture picture, int x, int y, int height, Colour colour, Colour light)
	{
		for (int i = 0; i < height; i++)
		{
			int half = (int)(.24 * i + .62 * (i % 3));
			picture.Row(x - half, y - height + i, 2 * half + 1, colour);
			if (half > 0)
				picture.Row(x - half + 1, y - height + i, Math.Max(1, half - 1), light);
		}
	}

	/// <summary>20 rows of water from row 138 on, about 130 wide.</summary>
	public static void PaintLake(Picture picture, int x)
	{
		for (int y = 138; y < 158; y++)
		{
			double half = Math.Pow(Math.Sin(Math.PI * Math.Min(1, .08 + .045 * (y - 138))), .6);
			int left = (int)(x - 66 * half + 6 * Math.Sin(.9 * y));
			int right = (int)(x + 74 * half + 5 * Math.Sin(1.3 * y));
			picture.Row(left, y, right - left + 1, Water3);
			picture[left, y] = Water4;
			picture[right, y] = Water4;
			if (y % 4 == 0)
				for (int i = 0; i < 4; i++)
					picture.Row(left + 10 + (37 * i + 11 * y) % (right - left - 24), y, 6 + i, Water4);
		}
	}

	/// <summary>28 rows, the first and the last of which are grass.</summary>
	/// <param name="picture">Gets it over its whole width.</param>
	/// <param name="y">The first row.</param>
	/// <param name="dash">Each mark in the middle, and each gap.</param>
	public static void PaintRoad(Picture picture, int y, int dash)
	{
		picture.Rect(0, y, picture.Width, 1, Grass2);
		picture.Rect(0, y + 1, picture.Width, 2, Stone3);
		picture.Rect(0, y + 3, picture.Width, 22, Stone2);
		picture.Rect(0, y + 25, picture.Width, 2, Stone1);
		picture.Rect(0, y + 27, picture.Width, 1, Grass5);
		for (int x = dash; x < picture.Width; x += 2 * dash)
			picture.Rect(x, y + 14, dash, 2, Stone4);
	}

	/// <summary>Flowers on stalks; each point lies in the middle of one.</summary>
	public static void PaintFlowers(Picture picture, params ReadOnlySpan<(int X, int Y, Colour Petals)> flowers)
	{
		foreach (var (x, y, petals) in flowers)
		{
			picture.Column(x, y + 2, 3, Grass1);
			picture.Paste(Ground.Flower(petals), x - 1, y - 1);
		}
	}
}
