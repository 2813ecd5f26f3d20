using System;
using static Paint.Colour;

namespace Paint;

/// <summary>
/// What passes by the bus on the title screen: four layers that follow themselves without a seam. They stand on the lower
/// edge of the screen, and each moves faster than the one behind it.
/// </summary>
internal static class Landscape
{
	private const int WIDTH = 480;

	/// <summary>Of the picture that a wide window shows; row 0 is its upper edge.</summary>
	private const int HEIGHT = Interface.SCREEN_HEIGHT;

	/// <summary>How much more sky an upright window shows.</summary>
	private const int HIGH_SKY = 272;

	/// <summary>The mountains hide what lies below.</summary>
	private const int HORIZON = 126;

	private const int ROAD = 182;

	public static void Fill(Sheet sheet)
	{
		Add("sky", Sky(), HEIGHT + HIGH_SKY);
		Add("mountains", Mountains(), HEIGHT);
		Add("camp", Camp(), HEIGHT);
		Add("road", Road(), HEIGHT);

		void Add(string name, Picture layer, int height)
		{
			Sprite sprite = new(WIDTH, height, (0, height));
			sprite.Paste(layer, 0, 0);
			sheet.Add(name, sprite);
		}
	}

	/// <summary>With the sun near the lower edge.</summary>
	public static Picture Sky()
	{
		Picture sky = new(WIDTH, HIGH_SKY + HORIZON, Water2);
		Scenery.PaintSkyBand(sky, 60, Water3, seed: 7);
		Scenery.PaintSkyBand(sky, HIGH_SKY + 34, Water4, seed: 1);
		Scenery.PaintSkyBand(sky, HIGH_SKY + 87, Pink3, seed: 3);
		Scenery.PaintSkyBand(sky, HIGH_SKY + 106, Skin1, seed: 5);
		sky.Ellipse(300, HIGH_SKY + 102, 25, 25, Straw);
		sky.Ellipse(300, HIGH_SKY + 102, 20, 20, White);
		foreach (var (x, y, width) in ((int, int, int)[])
		[
			(6, 60, 74), (346, 56, 72), (40, 30, 34), (300, 24, 30), (190, 66, 44),
			(150, -6, 66), (20, -34, 52), (330, -50, 80), (232, -82, 40), (90, -110, 84), (400, -128, 46), (290, -160, 60),
			(30, -190, 40), (180, -214, 70),
		])
			Scenery.PaintCloud(sky, x, HIGH_SKY + y, width);
		return sky;
	}

	/// <summary>Two ranges; the nearer one with firs.</summary>
	public static Picture Mountains()
	{
		const int FOOT = 152;
		Picture mountains = new(WIDTH, FOOT);
		Scenery.PaintMountains(mountains, FOOT,
		[
			(-40, 96, .5, 6.4), (40, 84, .62, 12), (96, 98, .5, 6.4), (150, 78, .7, 13.6), (205, 100, .5, 6.4),
			(262, 86, .66, 11.2), (318, 104, .5, 0), (384, 80, .64, 12.8), (440, 96, .5, 6.4), (520, 84, .62, 12),
		]);
		for (int x = 0; x < WIDTH; x++)
			mountains.Column(x, Top(x), FOOT, Teal2);
		Chance chance = new(4);
		for (int x = 0; x < WIDTH; x += 5)
			PaintFir(mountains, x + chance.Between(-1, 1), Top(x) + 4, chance.Between(8, 15), Teal1, Teal1);
		return mountains;

		static int Top(int x) => (int)(118 + 7 * Wave(x, 1, 1) + 3 * Wave(x, 4, 0));
	}

	/// <summary>A meadow between firs and a lake, with people who wave.</summary>
	private static Picture Camp()
	{
		Picture camp = new(WIDTH, ROAD + 2);
		for (int x = 0; x < WIDTH; x++)
			camp.Column(x, Range(x), HEIGHT, Grass2);
		Chance chance = new(9);
		for (int x = 0; x < WIDTH; x += 9)
			if (x is <= 150 or >= 300) // between them lies the lake
				PaintFir(camp, x + chance.Between(-3, 3), Range(x) + 6, chance.Between(16, 26), Leaf2, Leaf3);
		Scenery.PaintLake(camp, 225);
		for (int x = 0; x < WIDTH; x++)
		{
			int y = (int)(150 + 4 * Wave(x, 1, .4) + 1.5 * Wave(x, 5, 0));
			camp.Column(x, y, HEIGHT, Grass3);
			camp[x, y] = Grass5;
			camp[x, y + 1] = Grass4;
		}
		for (int i = 0; i < 16; i++)
			camp.Ellipse(chance.Between(16, WIDTH - 16), chance.Between(160, 176), chance.Between(7, 16), 2.6, Lawn);
		camp.Stand(
			(Trees.Fir(), 318, 158),
			(Trees.RoundTree(), 128, 160),
			(Trees.Fir(), 424, 156),
			(Trees.RoundTree(), 27, 158),
			(Props.Clothesline(), 62, 162),
			(Tents.BellTent(), 374, 176),
			(Tents.DomeTent(), 190, 172),
			(Tents.RidgeTent().Mirrored(), 263, 168),
			(Tents.RidgeTent(Ramp.Teal), 448, 174),
			(Props.PicnicTable(), 96, 176),
			(Props.Campfire(), 226, 176),
			(Cast.Listener.Paint(Pose.Wave), 300, 178),
			(Cast.Storyteller.Paint(Pose.Wave), 162, 177),
			(Cast.Girl.Paint(), 26, 177),
			(Animals.Dog(1), 321, 179));
		return camp;

		static int Range(int x) => (int)(133 + 7 * Wave(x, 1, 3.4) + 2 * Wave(x, 5, 1));
	}

	/// <summary>With the verges on both sides.</summary>
	private static Picture Road()
	{
		Picture road = new(WIDTH, HEIGHT);
		road.Rect(0, ROAD - 2, WIDTH, 2, Grass3);
		Scenery.PaintRoad(road, ROAD, 15);
		road.Rect(0, ROAD + 28, WIDTH, HEIGHT, Grass3);
		Chance chance = new(6);
		for (int i = 0; i < 14; i++)
			road.Ellipse(chance.Between(16, WIDTH - 16), chance.Between(ROAD + 34, HEIGHT - 4), chance.Between(7, 16), 2.6, Lawn);
		Scenery.PaintFlowers(road,
			(12, 225, Pink2), (34, 230, White), (60, 220, Yellow), (84, 223, Red3), (120, 222, White), (156, 229, Pink2),
			(204, 221, Yellow), (238, 228, White), (282, 224, Red3), (318, 222, Yellow), (350, 226, Red3), (372, 226, White),
			(398, 221, Pink2), (452, 228, Yellow));
		road.Stand(
			(Props.TentSign(), 330, ROAD),
			(Props.Lantern(), 92, ROAD),
			(Trees.Bush(berries: Red3), 180, 238),
			(Trees.Bush().Mirrored(), 204, 244),
			(Trees.Bush(), 407, 244),
			(Trees.Bush(berries: Pink2).Mirrored(), 433, 238));
		return road;
	}

	/// <summary>One that crosses the seam goes on at the other end.</summary>
	private static void PaintFir(Picture picture, int x, int y, int height, Colour colour, Colour light)
	{
		foreach (int place in (int[])[x, x + WIDTH, x - WIDTH])
			Scenery.PaintFarTree(picture, place, y, height, colour, light);
	}

	/// <summary>From -1 to 1, and as often as <paramref name="count"/> says in the whole width.</summary>
	private static double Wave(int x, int count, double turn) => Math.Sin(2 * Math.PI * count * x / WIDTH + turn);
}
