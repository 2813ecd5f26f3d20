using System;
using System.Linq;
using static Paint.Colour;

namespace Paint;

/// <summary>
/// The towns that visitors come from. Of each, 63 rows are seen. A strip with a text lies over the uppermost 16, and the residents
/// stand on the lower half.
/// </summary>
internal static class Towns
{
	private const int WIDTH = 216;
	private const int HEIGHT = 144;

	/// <summary>Where the land begins, and how far down the houses stand.</summary>
	private const int HORIZON = 24;
	private const int STREET = 41;

	private static readonly Func<Picture>[] TOWNS = [Village, Harbour, Farms, Woods, Mountains, City, Springs, Beach];

	public static void Fill(Sheet sheet)
	{
		for (int number = 0; number < TOWNS.Length; number++)
		{
			Picture view = TOWNS[number]();
			Picture town = new(WIDTH, HEIGHT, Water4);
			// Of those with odd numbers, the game shows a lower part.
			town.Paste(view, 0, number % 2 == 0 ? 64 : 80);
			sheet.Add($"town-{number}", town);
		}
	}

	private static Picture Village()
	{
		Picture village = Land(Grass3, Lawn);
		village.Stand(
			(House(Ramp.Cream, Ramp.Red), 22, STREET), (Trees.Bush(berries: Pink2), 50, 39), (House(Ramp.Wood, Ramp.Teal), 78, STREET),
			(House(Ramp.Cream, Ramp.Blue), 122, STREET), (Trees.Bush(), 154, 40), (House(Ramp.Wood, Ramp.Red), 186, STREET));
		Scenery.PaintFlowers(village, (48, 40, White), (54, 43, Yellow), (100, 41, Pink2), (152, 42, White), (210, 41, Yellow));
		return village;
	}

	private static Picture Harbour()
	{
		Picture harbour = Sea(Earth2, Earth3, shore: 38);
		PaintBoat(harbour, 64, 33, White);
		PaintBoat(harbour, 104, 35, Red3);
		PaintBoat(harbour, 142, 33, Yellow);
		harbour.Stand((House(Ramp.Cream, Ramp.Blue), 20, STREET), (House(Ramp.Cream, Ramp.Red), 186, STREET));
		return harbour;
	}

	/// <summary>Corn grows between the barns.</summary>
	private static Picture Farms()
	{
		Picture farms = Land(Grass3, Lawn);
		for (int y = 27; y < 39; y += 3)
		{
			farms.Rect(0, y, WIDTH, 2, Yellow);
			farms.Row(0, y + 2, WIDTH, Orange);
			for (int x = y % 5; x < WIDTH; x += 5)
				farms[x, y] = Straw;
		}
		farms.Stand(
			(House(Ramp.Red, Ramp.Stone), 26, STREET), (Trees.Bush(), 68, 40), (House(Ramp.Cream, Ramp.Red), 110, STREET),
			(Trees.Bush(berries: Red3), 148, 40), (House(Ramp.Red, Ramp.Stone), 188, STREET));
		return farms;
	}

	private static Picture Woods()
	{
		Picture woods = Land(Grass3, Lawn);
		woods.Stand([
			.. from x in Enumerable.Range(0, 10) select (Trees.Fir(), 6 + 23 * x, 33 + x % 3), (House(Ramp.Wood, Ramp.Leaves), 48, STREET),
			(House(Ramp.Wood, Ramp.Teal), 116, STREET), (House(Ramp.Wood, Ramp.Red), 178, STREET),
		]);
		return woods;
	}

	private static Picture Mountains()
	{
		Picture mountains = new(WIDTH, 64, Water4);
		Scenery.PaintMountains(
			mountains, 28, [(40, 2, .6, 10), (96, 6, .6, 9), (150, 1, .6, 10), (206, 5, .6, 9)]);
		PaintGround(mountains, 28, Stone4, White);
		mountains.Stand(
			(Trees.Fir(snowy: true), 8, 34), (House(Ramp.Wood, Ramp.Snow), 40, STREET), (Trees.Fir(snowy: true), 76, 35),
			(House(Ramp.Wood, Ramp.Snow), 112, STREET), (Trees.Fir(snowy: true), 146, 35), (House(Ramp.Wood, Ramp.Snow), 184, STREET),
			(Trees.Fir(snowy: true), 212, 34));
		return mountains;
	}

	private static Picture City()
	{
		Picture city = Land(Stone3, Stone4);
		city.Stand(
			(House(Ramp.Stone, Ramp.Blue, 3), 18, STREET), (House(Ramp.Cream, Ramp.Red, 2), 58, STREET), (House(Ramp.Earth, Ramp.Stone, 3), 98, STREET),
			(House(Ramp.Cream, Ramp.Teal, 2), 138, STREET), (House(Ramp.Stone, Ramp.Red, 3), 178, STREET), (House(Ramp.Cream, Ramp.Blue, 2), 214, STREET));
		return city;
	}

	/// <summary>Steam rises from pools between the inns.</summary>
	private static Picture Springs()
	{
		Picture springs = Land(Earth2, Earth3);
		springs.Stand(
			(House(Ramp.Wood, Ramp.Stone), 24, STREET), (House(Ramp.Wood, Ramp.Stone, 2), 106, STREET), (House(Ramp.Wood, Ramp.Stone), 188, STREET));
		foreach (int x in (int[])[65, 147])
		{
			springs.Ellipse(x, 36, 14, 5, Stone1);
			springs.Ellipse(x, 35.6, 13, 4.4, Stone3);
			springs.Ellipse(x, 36, 10, 3, Water3);
			springs.Row(x - 7, 35, 9, Water4);
			for (int i = 0; i < 3; i++)
				for (int up = 0; up < 12; up++)
					springs.Row(x - 6 + 6 * i + (int)(1.6 * Math.Sin(.8 * up + i)), 32 - up, 2, White);
		}
		return springs;
	}

	private static Picture Beach()
	{
		Picture beach = Sea(Colour.Cream, White, shore: 33);
		PaintBoat(beach, 70, 29, White);
		PaintBoat(beach, 172, 30, Pink2);
		PaintParasol(beach, 62, 42, Red3, Red2);
		PaintParasol(beach, 146, 43, Teal2, Teal1);
		PaintParasol(beach, 206, 41, Yellow, Orange);
		beach.Stand((House(Ramp.Blue, Ramp.Cream), 24, STREET), (House(Ramp.Teal, Ramp.Cream), 106, STREET));
		return beach;
	}

	/// <summary>As it lies around the camp, with other ground.</summary>
	private static Picture Land(Colour ground, Colour light)
	{
		Picture land = Stages.Land(WIDTH, 64, HORIZON);
		PaintGround(land, HORIZON, ground, light);
		return land;
	}

	private static Picture Sea(Colour sand, Colour light, int shore)
	{
		Picture sea = new(WIDTH, 64, Water4);
		Scenery.PaintCloud(sea, 50, 14, 40);
		Scenery.PaintCloud(sea, 150, 12, 34);
		sea.Rect(0, 18, WIDTH, 46, Water3);
		for (int x = 0; x < WIDTH; x += 18)
			sea.Row(x + 5 * x % 11, 21 + 7 * x % 13, 10, Water4);
		sea.Rect(0, 18, WIDTH, 1, Water2);
		PaintGround(sea, shore, sand, light);
		sea.Rect(0, shore - 1, WIDTH, 2, White);
		return sea;
	}

	private static void PaintGround(Picture picture, int top, Colour ground, Colour light)
	{
		picture.Rect(0, top, WIDTH, 64 - top, ground);
		picture.Row(0, top, WIDTH, light);
		Chance chance = new(top);
		for (int i = 0; i < 9; i++)
			picture.Ellipse(chance.Between(8, WIDTH - 8), chance.Between(top + 7, 60), chance.Between(7, 16), 2.2, light);
	}

	/// <summary>Built like the houses of the camp, but smaller.</summary>
	private static Sprite House(Ramp walls, Ramp roof, int storeys = 1)
	{
		const int GABLE = 16;
		const int STOREY = 9;
		int height = 2 + STOREY * storeys;
		Picture gable = Carpentry.Planks(GABLE, height + 3 * GABLE / 4, walls.Lit);
		Picture side = Carpentry.Planks(20, height, walls.Shaded);
		gable.Rect(5, gable.Height - 8, 6, 8, Wood1);
		gable.Rect(6, gable.Height - 7, 4, 7, Teal1);
		for (int storey = 0; storey < storeys; storey++)
		{
			int y = height - 8 - STOREY * storey;
			foreach (int x in (int[])[3, 12])
				PaintWindow(side, x, y);
			if (storey > 0)
				PaintWindow(gable, 5, gable.Height - 8 - STOREY * storey);
		}
		Carpentry.FitUnderRoof(gable, side);
		Sprite house = Carpentry.House(gable, side, Carpentry.ShingledRoof(gable, side, roof));
		house.Outline();
		return house;
	}

	private static void PaintWindow(Picture wall, int x, int y)
	{
		wall.Rect(x, y, 6, 6, Wood1);
		wall.Rect(x + 1, y + 1, 4, 4, Water3);
		wall.Rect(x + 1, y + 3, 2, 2, Water4);
	}

	private static void PaintBoat(Picture picture, int x, int foot, Colour sail)
	{
		Picture boat = new(26, 26);
		for (int y = 0; y < 14; y++)
		{
			boat.Row(13, 2 + y, 1 + y * 2 / 3, sail);
			if (y > 4)
				boat.Row(12 - (y - 3) / 2, 2 + y, (y - 3) / 2, White);
		}
		boat.Column(12, 1, 17, Wood2);
		for (int y = 0; y < 5; y++)
			boat.Row(3 + y, 18 + y, 20 - 2 * y, y == 0 ? Wood5 : y < 3 ? Wood4 : Wood3);
		boat.Outline();
		picture.Paste(boat, x - 13, foot - 23);
		picture.Row(x - 11, foot, 22, Water4);
	}

	private static void PaintParasol(Picture picture, int x, int foot, Colour cloth, Colour shade)
	{
		Picture parasol = new(30, 24);
		for (int y = 0; y < 7; y++)
			for (int column = -2 * y - 1; column <= 2 * y + 1; column++)
				parasol[15 + column, 2 + y] = (column + 30) / 5 % 2 == 0 ? White : y > 4 ? shade : cloth;
		parasol.Column(15, 9, 13, Wood3);
		parasol.Outline();
		picture.Ellipse(x + 3, foot, 11, 2.4, Earth3);
		picture.Paste(parasol, x - 15, foot - 22);
	}
}
