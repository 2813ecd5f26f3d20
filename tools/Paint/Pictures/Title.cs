/*
 * Composes the title screen from back to front, so whatever is painted later covers what came
 * before. Sky and mountains come first, then the ranges, lake and meadow of PaintHills, then
 * tents, people, road and flowers, with the bus and the bushes on top. The name and the start
 * button are pasted last, centred by their own widths. Moving a call changes what hides what.
 */
using System;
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
		Scenery.PaintMountains(picture, 151,
		[
			(40, 84, .62, 12), (96, 98, .5, 6.4), (150, 78, .7, 13.6), (205, 100, .5, 6.4),
			(262, 86, .66, 11.2), (318, 112, .5, 0), (392, 80, .64, 12.8), (440, 96, .5, 0),
		]);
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
		Scenery.PaintRoad(picture, 189, 14);
		Scenery.PaintFlowers(picture,
			(12, 231, Pink2), (34, 231, White), (60, 226, Yellow), (84, 229, Red3), (120, 228, White),
			(318, 228, Yellow), (350, 232, Red3), (372, 232, White), (398, 227, Pink2), (416, 232, Yellow));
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
		Scenery.PaintSkyBand(picture, 34, Water4, seed: 1);
		Scenery.PaintSkyBand(picture, 87, Pink3, seed: 3);
		Scenery.PaintSkyBand(picture, 106, Skin1, seed: 5);
		// The white disc leaves a Straw ring five pixels wide. The far range, which starts at row
		// 120 in column 300, later hides the foot of the disc.
		picture.Ellipse(300, 102, 25, 25, Straw);
		picture.Ellipse(300, 102, 20, 20, White);
		Scenery.PaintCloud(picture, 6, 60, 74);
		Scenery.PaintCloud(picture, 346, 56, 72);
		Scenery.PaintCloud(picture, 40, 30, 34);
		Scenery.PaintCloud(picture, 300, 24, 30);
	}

	/// <summary>Two ranges with firs, a lake, and the meadow in front.</summary>
	private static void PaintHills(Picture picture)
	{
		Chance chance = new(4);
		// Columns are HEIGHT long from the ridge, so they run past the lower edge and count on
		// being cut off there.
		for (int x = 0; x < WIDTH; x++)
			picture.Column(x, FarRange(x), HEIGHT, Teal2);
		for (int x = -3; x < WIDTH + 4; x += 5)
		{
			int height = chance.Between(8, 15);
			Scenery.PaintFarTree(picture, x + chance.Between(-1, 1), FarRange(x) + 4, height, Teal1, Teal1);
		}
		for (int x = 0; x < WIDTH; x++)
			picture.Column(x, NearRange(x), HEIGHT, Grass2);
		// The steps go from 150 straight to 303, and the skipped ones take nothing from chance
		// either.
		for (int x = -3; x < WIDTH + 6; x += 9)
			if (x is <= 150 or >= 300) // between them lies the lake
			{
				int height = chance.Between(16, 26);
				Scenery.PaintFarTree(picture, x + chance.Between(-3, 3), NearRange(x) + 6, height, Leaf2, Leaf3);
			}
		Scenery.PaintLake(picture, 225);
		for (int x = 0; x < WIDTH; x++)
		{
			// The meadow's edge stays between rows 145 and 158. In column 0 the sum is 153.9, cut
			// to 153, so Grass5 lies on row 153 and Grass4 on 154.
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

		// Ridge rows lie between 108 and 128 here and between 123 and 143 in NearRange.
		static int FarRange(int x) => (int)(118 + 7 * Math.Sin(x * .018 + 1) + 3 * Math.Sin(x * .05));

		static int NearRange(int x) => (int)(133 + 8 * Math.Sin(x * .014 + 3.4) + 2 * Math.Sin(x * .06));
	}
}
