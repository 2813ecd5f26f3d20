using System;
using System.Linq;
using static Paint.Colour;

namespace Paint;

/// <summary>The title screen.</summary>
internal static class Title
{
	private const int WIDTH = Interface.SCREEN_WIDTH;
	private const int HEIGHT = Interface.SCREEN_HEIGHT;

	public static Picture Paint()
	{
		Picture picture = new(WIDTH, HEIGHT, Water3);
		PaintSky(picture);
		PaintMountains(picture);
		PaintHills(picture);
		picture.Stand(
			(Trees.Fir(), 318, 162),
			(Trees.RoundTree(), 128, 166),
			(Trees.Fir(), 412, 158),
			(Tents.BellTent(), 368, 186),
			(Tents.DomeTent(), 190, 179),
			(Tents.RidgeTent().Mirrored(), 263, 174),
			(Props.Campfire(), 226, 182),
			(Cast.Listener.Paint(Pose.Wave), 300, 186),
			(Cast.Storyteller.Paint(Pose.Wave), 166, 184),
			(Animals.Dog(1), 321, 187));
		PaintRoad(picture);
		PaintFlowers(picture);
		picture.Stand(
			(Vehicles.Bus().Mirrored(), 83, 211),
			(Props.TentSign(), 400, 189),
			(Trees.Bush(berries: Red3), 5, 238),
			(Trees.Bush().Mirrored(), 29, 244),
			(Trees.Bush(), 407, 244),
			(Trees.Bush(berries: Pink2).Mirrored(), 433, 238));
		Picture name = Logo.Paint();
		Picture start = Interface.StartButton();
		picture.Paste(name, (WIDTH - name.Width) / 2, 7);
		picture.Paste(start, (WIDTH - start.Width) / 2, 214);
		return picture;
	}

	/// <summary>Flat bands that end in long steps, with loose streaks above them.</summary>
	private static void PaintSky(Picture picture)
	{
		PaintSkyBand(picture, 34, Water4, seed: 1);
		PaintSkyBand(picture, 87, Pink3, seed: 3);
		PaintSkyBand(picture, 106, Skin1, seed: 5);
		picture.Ellipse(300, 102, 25, 25, Straw);
		picture.Ellipse(300, 102, 20, 20, White);
		PaintCloud(picture, 6, 60, 74);
		PaintCloud(picture, 346, 56, 72);
		PaintCloud(picture, 40, 30, 34);
		PaintCloud(picture, 300, 24, 30);
	}

	private static void PaintSkyBand(Picture picture, int top, Colour colour, int seed)
	{
		Chance chance = new(seed);
		for (int x = 0, length; x < WIDTH; x += length)
		{
			length = chance.Between(14, 46);
			picture.Rect(x, top + chance.Between(0, 3), length, HEIGHT, colour);
		}
		for (int i = 0; i < 9; i++)
		{
			int x = chance.Between(0, 400);
			int length = chance.Between(11, 41);
			picture.Row(x, top - chance.Choice([2, 3, 4, 6]), length, colour);
		}
	}

	/// <summary>A heap of discs on a flat foot, shaded from below.</summary>
	private static void PaintCloud(Picture picture, int x, int y, int width)
	{
		const double FLATNESS = 1.05;
		Chance chance = new(7 * x + y);
		Picture shade = new(WIDTH, y + 1); // both end at the foot
		Picture light = new(WIDTH, y - 1);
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
	private static void PaintMountains(Picture picture)
	{
		(int X, int Y, double Slope, double Snow)[] peaks =
		[
			(40, 84, .62, 12), (96, 98, .5, 6.4), (150, 78, .7, 13.6), (205, 100, .5, 6.4),
			(262, 86, .66, 11.2), (318, 112, .5, 0), (392, 80, .64, 12.8), (440, 96, .5, 0),
		];
		ReadOnlySpan<int> crests = [0, 1, 2, 3, 2, 1];
		for (int x = 0; x < WIDTH; x++)
		{
			var peak = peaks.MinBy(peak => Height(peak, x));
			int top = (int)Height(peak, x);
			picture.Column(x, top, 151 - top, Violet2);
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

	/// <summary>Two ranges with firs, a lake, and the meadow in front.</summary>
	private static void PaintHills(Picture picture)
	{
		Chance chance = new(4);
		for (int x = 0; x < WIDTH; x++)
			picture.Column(x, FarRange(x), HEIGHT, Teal2);
		for (int x = -3; x < WIDTH + 4; x += 5)
		{
			int height = chance.Between(8, 15);
			PaintFarTree(picture, x + chance.Between(-1, 1), FarRange(x) + 4, height, Teal1, Teal1);
		}
		for (int x = 0; x < WIDTH; x++)
			picture.Column(x, NearRange(x), HEIGHT, Grass2);
		for (int x = -3; x < WIDTH + 6; x += 9)
			if (x is <= 150 or >= 300) // between them lies the lake
			{
				int height = chance.Between(16, 26);
				PaintFarTree(picture, x + chance.Between(-3, 3), NearRange(x) + 6, height, Leaf2, Leaf3);
			}
		PaintLake(picture);
		for (int x = 0; x < WIDTH; x++)
		{
			int y = (int)(152 + 5 * Math.Sin(x * .02 + .4) + 1.5 * Math.Sin(x * .07));
			picture.Column(x, y, HEIGHT, Grass3);
			picture[x, y] = Grass5;
			picture[x, y + 1] = Grass4;
		}
		for (int i = 0; i < 26; i++)
		{
			int x = chance.Between(0, 420);
			int y = chance.Between(160, 236);
			picture.Ellipse(x, y, chance.Between(7, 16), 2.6, Lawn);
		}

		static int FarRange(int x) => (int)(118 + 7 * Math.Sin(x * .018 + 1) + 3 * Math.Sin(x * .05));

		static int NearRange(int x) => (int)(133 + 8 * Math.Sin(x * .014 + 3.4) + 2 * Math.Sin(x * .06));
	}

	private static void PaintFarTree(Picture picture, int x, int y, int height, Colour colour, Colour light)
	{
		for (int i = 0; i < height; i++)
		{
			int half = (int)(.24 * i + .62 * (i % 3));
			picture.Row(x - half, y - height + i, 2 * half + 1, colour);
			if (half > 0)
				picture.Row(x - half + 1, y - height + i, Math.Max(1, half - 1), light);
		}
	}

	private static void PaintLake(Picture picture)
	{
		for (int y = 138; y < 158; y++)
		{
			double half = Math.Pow(Math.Sin(Math.PI * Math.Min(1, .08 + .045 * (y - 138))), .6);
			int left = (int)(225 - 66 * half + 6 * Math.Sin(.9 * y));
			int right = (int)(225 + 74 * half + 5 * Math.Sin(1.3 * y));
			picture.Row(left, y, right - left + 1, Water3);
			picture[left, y] = Water4;
			picture[right, y] = Water4;
			if (y % 4 == 0)
				for (int i = 0; i < 4; i++)
					picture.Row(left + 10 + (37 * i + 11 * y) % (right - left - 24), y, 6 + i, Water4);
		}
	}

	private static void PaintRoad(Picture picture)
	{
		picture.Rect(0, 189, WIDTH, 1, Grass2);
		picture.Rect(0, 190, WIDTH, 2, Stone3);
		picture.Rect(0, 192, WIDTH, 22, Stone2);
		picture.Rect(0, 214, WIDTH, 2, Stone1);
		picture.Rect(0, 216, WIDTH, 1, Grass5);
		for (int x = 14; x < WIDTH; x += 28)
			picture.Rect(x, 203, 14, 2, Stone4);
	}

	private static void PaintFlowers(Picture picture)
	{
		foreach (var (x, y, petals) in ((int, int, Colour)[])
			[
				(12, 231, Pink2), (34, 231, White), (60, 226, Yellow), (84, 229, Red3), (120, 228, White),
				(318, 228, Yellow), (350, 232, Red3), (372, 232, White), (398, 227, Pink2), (416, 232, Yellow),
			])
		{
			picture.Column(x, y + 2, 3, Grass1);
			picture.Paste(Ground.Flower(petals), x - 1, y - 1);
		}
	}
}
