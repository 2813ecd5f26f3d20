using System;
using System.Collections.Generic;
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

	/// <summary>Where the land begins, and how far down the houses stand: at the heels of the residents.</summary>
	private const int HORIZON = 24;
	private const int STREET = 52;

	/// <summary>Of the walls of houses, in turn.</summary>
	private static readonly int[] HEIGHTS = [18, 13, 15];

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
		village.Stand([
			(Steeple(Ramp.Blue), 108, STREET - 3), (Trees.Bush(berries: Pink2), 52, 43), (Trees.Bush(), 166, 43),
			.. Houses((Ramp.Cream, Ramp.Red, 22), (Ramp.Wood, Ramp.Teal, 78), (Ramp.Cream, Ramp.Blue, 138), (Ramp.Wood, Ramp.Red, 194)),
		]);
		Scenery.PaintFlowers(village, (48, 40, White), (54, 43, Yellow), (100, 41, Pink2), (152, 42, White), (210, 41, Yellow));
		return village;
	}

	private static Picture Harbour()
	{
		Picture harbour = Sea(Earth2, Earth3, shore: 38);
		PaintBoat(harbour, 58, 33, White);
		PaintBoat(harbour, 94, 35, Red3);
		PaintBoat(harbour, 128, 33, Yellow);
		harbour.Stand([.. Houses((Ramp.Cream, Ramp.Blue, 20), (Ramp.Cream, Ramp.Teal, 162), (Ramp.Cream, Ramp.Red, 196))]);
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
		farms.Stand([
			(Trees.Bush(), 72, 43), (Trees.Bush(berries: Red3), 152, 43),
			.. Houses((Ramp.Red, Ramp.Stone, 26), (Ramp.Cream, Ramp.Red, 112), (Ramp.Red, Ramp.Stone, 190)),
		]);
		return farms;
	}

	private static Picture Woods()
	{
		Picture woods = Land(Grass3, Lawn);
		woods.Stand([
			.. from x in Enumerable.Range(0, 10) select (Trees.SmallFir(snowy: false), 6 + 23 * x, 44 + 2 * (x % 3)),
			.. Houses((Ramp.Wood, Ramp.Leaves, 40), (Ramp.Wood, Ramp.Teal, 112), (Ramp.Wood, Ramp.Red, 180)),
		]);
		return woods;
	}

	private static Picture Mountains()
	{
		Picture mountains = new(WIDTH, 64, Water4);
		Scenery.PaintMountains(
			mountains, 28, [(40, 2, .6, 10), (96, 6, .6, 9), (150, 1, .6, 10), (206, 5, .6, 9)]);
		PaintGround(mountains, 28, Stone4, White);
		mountains.Stand([
			.. from i in Enumerable.Range(0, 4) select (Trees.SmallFir(snowy: true), 8 + 68 * i, 46 + i % 2),
			.. Houses((Ramp.Wood, Ramp.Snow, 42), (Ramp.Wood, Ramp.Snow, 110), (Ramp.Wood, Ramp.Snow, 178)),
		]);
		return mountains;
	}

	private static Picture City()
	{
		Picture city = Land(Stone3, Stone4);
		city.Stand([
			(Steeple(Ramp.Red), 103, STREET - 4),
			.. Houses(
				(Ramp.Stone, Ramp.Blue, 18), (Ramp.Cream, Ramp.Red, 50), (Ramp.Earth, Ramp.Stone, 82), (Ramp.Cream, Ramp.Teal, 124), (Ramp.Stone, Ramp.Red, 158),
				(Ramp.Cream, Ramp.Blue, 194)),
		]);
		return city;
	}

	/// <summary>Steam rises from pools between the inns.</summary>
	private static Picture Springs()
	{
		Picture springs = Land(Earth2, Earth3);
		springs.Stand([.. Houses((Ramp.Wood, Ramp.Stone, 24), (Ramp.Wood, Ramp.Teal, 106), (Ramp.Wood, Ramp.Stone, 188))]);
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
		beach.Stand([.. Houses((Ramp.Blue, Ramp.Cream, 24), (Ramp.Teal, Ramp.Cream, 106))]);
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

	/// <summary>A row of houses of different heights, every second of which is turned.</summary>
	private static IEnumerable<(Sprite House, int X, int Y)> Houses(params (Ramp Walls, Ramp Roof, int X)[] houses)
	{
		foreach (var (i, (walls, roof, x)) in houses.Index())
		{
			Sprite house = House(walls, roof, HEIGHTS[i % HEIGHTS.Length]);
			yield return (i % 2 == 0 ? house : house.Mirrored(), x, STREET);
		}
	}

	/// <summary>Built like the houses of the camp, but smaller.</summary>
	private static Sprite House(Ramp walls, Ramp roof, int height)
	{
		const int GABLE = 14;
		const int SIDE = 14;
		const int STOREY = 9;
		Picture gable = Carpentry.Planks(GABLE, height + 3 * GABLE / 4, walls.Lit);
		Picture side = Carpentry.Planks(SIDE, height, walls.Shaded);
		gable.Rect(4, gable.Height - 9, 6, 9, Wood1);
		gable.Rect(5, gable.Height - 8, 4, 8, Teal1);
		for (int y = height - 8; y > 0; y -= STOREY)
		{
			PaintWindow(side, 4, y);
			if (y < height - 8)
				PaintWindow(gable, 4, gable.Height - height + y);
		}
		Carpentry.FitUnderRoof(gable, side);
		Sprite house = Carpentry.House(gable, side, Carpentry.ShingledRoof(gable, side, roof));
		house.Outline();
		return house;
	}

	/// <summary>It looks over the roofs.</summary>
	private static Sprite Steeple(Ramp roof)
	{
		Sprite steeple = new(24, 52, (12, 50));
		steeple.Box(12, 49, 6, 6, 26, Cream, Cream, Earth3);
		steeple.Rect(8, 25, 3, 5, Wood1);
		steeple.Rect(14, 25, 3, 5, Wood1);
		steeple.Polygon([(4, 22), (12, 4), (12, 26)], roof.Base);
		steeple.Polygon([(12, 26), (12, 4), (20, 22)], roof.Dark);
		steeple.Rect(11, 2, 2, 4, Yellow);
		steeple.Outline();
		return steeple;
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
