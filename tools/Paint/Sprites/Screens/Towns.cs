/*
 * Paints a background picture for each town and adds it to the sheet under the town's number. Fill
 * calls the painters in the order of TOWNS; each returns a view of 216 by 64, which Fill pastes
 * into a taller picture. A painter starts with land, sea or mountains and puts the houses, and
 * whatever else belongs there, over it. Houses yields sprites of one common size with door and
 * foot in fixed rows, so that walls of any height in HEIGHTS can stand on the same street.
 */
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
	/// <summary>
	/// The lower of the two places for a view is row 80, and 80 + 64 rows just fill this height. A
	/// view pasted at row 64 ends at 128 and leaves 16 rows below it.
	/// </summary>
	private const int HEIGHT = 144;

	/// <summary>Where the land begins, and how far down the houses stand: at the heels of the residents.</summary>
	private const int HORIZON = 24;
	private const int STREET = 52;

	/// <summary>Of the walls of houses, in turn.</summary>
	private static readonly int[] HEIGHTS = [17, 13, 15];

	/// <summary>The middle of a house in its picture.</summary>
	private const int X = 20;

	/// <summary>
	/// The place in this list is the number in the sheet's name, and whether it is odd decides how
	/// low the view is pasted. A town put in between therefore renames and shifts those behind it.
	/// </summary>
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
		// Painted after Stand, so the flowers lie over the feet of bushes and houses instead of
		// behind them.
		Scenery.PaintFlowers(village, (48, 40, White), (54, 43, Yellow), (100, 41, Pink2), (152, 42, White), (210, 41, Yellow));
		return village;
	}

	private static Picture Harbour()
	{
		Picture harbour = Sea(Earth2, Earth3, shore: 38);
		// The feet of the boats stay above row 37, where the white line of the shore begins.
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
		// Four strips, at rows 27, 30, 33 and 36, each two rows of yellow over one of orange. The
		// last ends at row 38, and the houses set down afterwards cover what is behind them.
		for (int y = 27; y < 39; y += 3)
		{
			farms.Rect(0, y, WIDTH, 2, Yellow);
			farms.Row(0, y + 2, WIDTH, Orange);
			// The first stalk is at y % 5, that is at 2, 0, 3 and 1 in the four strips, so the
			// stalks don't line up into columns.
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
		// The ten firs stand at 6, 29 and so on up to 213, just inside the width of 216, with
		// their feet in rows 44, 46 and 48 in turn.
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
		// The ground comes after the mountains and covers all they have from row 28 down.
		PaintGround(mountains, 28, Stone4, White);
		// The two inner firs, at 76 and 144, stand midway between the houses at 42, 110 and 178.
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
		// Each pool lies midway between two inns: 65 between 24 and 106, 147 between 106 and 188.
		foreach (int x in (int[])[65, 147])
		{
			springs.Ellipse(x, 36, 14, 5, Stone1);
			// Slightly smaller and higher than the dark ellipse, which therefore shows as a
			// thicker edge at the front.
			springs.Ellipse(x, 35.6, 13, 4.4, Stone3);
			springs.Ellipse(x, 36, 10, 3, Water3);
			springs.Row(x - 7, 35, 9, Water4);
			// Three threads of steam, 6 apart, rise from row 32 to row 21. The cast cuts the sine
			// to -1, 0 or 1 column, and adding i lets each thread sway at a different moment.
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
		// Repaints everything from the horizon down, so only what Stages.Land has above it
		// remains.
		PaintGround(land, HORIZON, ground, light);
		return land;
	}

	private static Picture Sea(Colour sand, Colour light, int shore)
	{
		Picture sea = new(WIDTH, 64, Water4);
		Scenery.PaintCloud(sea, 50, 14, 40);
		Scenery.PaintCloud(sea, 150, 12, 34);
		// Covers whatever of the clouds reaches below row 18, the horizon of the sea.
		sea.Rect(0, 18, WIDTH, 46, Water3);
		// Remainders scatter the waves the same way each time: x = 18 gives 18 + 90 % 11 = 20 and
		// row 21 + 126 % 13 = 30. Waves that fall below the shore vanish under the ground painted
		// next.
		for (int x = 0; x < WIDTH; x += 18)
			sea.Row(x + 5 * x % 11, 21 + 7 * x % 13, 10, Water4);
		sea.Rect(0, 18, WIDTH, 1, Water2);
		PaintGround(sea, shore, sand, light);
		// Surf on the last row of water and the first of sand. It replaces the light row that
		// PaintGround has just drawn there, so it has to come after it.
		sea.Rect(0, shore - 1, WIDTH, 2, White);
		return sea;
	}

	private static void PaintGround(Picture picture, int top, Colour ground, Colour light)
	{
		// Views are 64 rows high, and this fills the rest of one from the given row.
		picture.Rect(0, top, WIDTH, 64 - top, ground);
		picture.Row(0, top, WIDTH, light);
		Chance chance = new(top);
		// Nine flat patches. Their middles keep 7 rows from the upper edge and reach at most about
		// row 60, so top must stay well below 53. The arguments draw from chance in the order x,
		// y, width; another order would give another ground.
		for (int i = 0; i < 9; i++)
			picture.Ellipse(chance.Between(8, WIDTH - 8), chance.Between(top + 7, 60), chance.Between(7, 16), 2.2, light);
	}

	/// <summary>A row of houses of different heights. Every second one has its gable to the street.</summary>
	private static IEnumerable<(Sprite House, int X, int Y)> Houses(params (Ramp Walls, Ramp Roof, int X)[] houses)
	{
		// The shape repeats after two houses and the height after three, so the six houses of the
		// city all differ: gabled 17, long 13, gabled 15, long 17, gabled 13, long 15.
		foreach (var (i, (walls, roof, x)) in houses.Index())
			yield return (i % 2 == 0 ? GabledHouse(walls, roof, HEIGHTS[i % HEIGHTS.Length]) : LongHouse(walls, roof, HEIGHTS[i % HEIGHTS.Length]), x, STREET);
	}

	/// <summary>Seen from the front, as all that stands by the street is.</summary>
	private static Sprite GabledHouse(Ramp walls, Ramp roof, int height)
	{
		const int HALF = 11;
		Sprite house = StartHouse(HALF, height, walls);
		// The first row of the wall: with a height of 17, 53 - 17 = 36. Roof and window are
		// measured from here, the door from the foot.
		int eaves = house.Anchor.Y - height;
		house.Polygon([(X - HALF, eaves), (X, eaves - HALF), (X + HALF, eaves)], walls.Base);
		// Both slopes go down one row per column from the ridge. They run 3 columns further than
		// the wall, which makes the overhang, and every fifth column has another tone.
		for (int i = 0; i < HALF + 3; i++)
		{
			house.Column(X - 1 - i, eaves - HALF - 3 + i, 4, i % 5 == 4 ? roof.Light : roof.Base);
			house.Column(X + i, eaves - HALF - 3 + i, 4, i % 5 == 4 ? roof.Base : roof.Dark);
		}
		PaintDoor(house, X - 3);
		// The window hangs from the eaves while the door begins at row 43. With walls of 13 it
		// ends at row 41; with walls lower than 12 the two would overlap.
		PaintWindow(house, X - 3, eaves - 4);
		return Finish(house);
	}

	private static Sprite LongHouse(Ramp walls, Ramp roof, int height)
	{
		const int HALF = 14;
		const int ROOF = 13;
		Sprite house = StartHouse(HALF, height, walls);
		int eaves = house.Anchor.Y - height;
		// The chimney comes before the roof, which then covers its two lowest rows.
		house.Rect(X + 6, eaves - ROOF - 2, 4, 6, Skin3);
		house.Row(X + 5, eaves - ROOF - 3, 6, Stone4);
		for (int row = 0; row < ROOF; row++)
		{
			// The roof widens by one on each side every three rows, from 12 to 16, and so ends 2
			// beyond the wall.
			int half = HALF - 2 + row / 3;
			house.Row(X - half, eaves - ROOF + 2 + row, 2 * half, row < 2 ? roof.Light : row % 4 == 1 ? roof.Dark : roof.Base);
		}
		// The shadow of the eaves, in the row right below the roof.
		house.Row(X - HALF, eaves + 2, 2 * HALF, walls.Darkest);
		PaintDoor(house, X - 3);
		PaintWindow(house, X - 12, house.Anchor.Y - 10);
		PaintWindow(house, X + 6, house.Anchor.Y - 10);
		return Finish(house);
	}

	private static Sprite StartHouse(int half, int height, Ramp walls)
	{
		// The anchor is the middle of the row below the wall, so a house set down at STREET has
		// its last row of wall just above it.
		Sprite house = new(2 * X, 56, (X, 53));
		house.Shadow.Ellipse(X, 53, half + 4, 3, Ink);
		house.Rect(X - half, 53 - height, 2 * half, height, walls.Base);
		house.Rect(X + half - 3, 53 - height, 3, height, walls.Dark);
		house.Row(X - half, 51, 2 * half, walls.Dark);
		return house;
	}

	private static Sprite Finish(Sprite house)
	{
		// Comes last, so that the line runs round walls, roof and chimney as one shape.
		house.Outline();
		return house;
	}

	/// <summary>A church, whose tower looks over the roofs.</summary>
	private static Sprite Steeple(Ramp roof)
	{
		const int TOWER = 5;
		// This house is already outlined, so everything added below brings its own dark edge: the
		// tower a wider rectangle behind it, the spire a longer row under each of its own.
		Sprite church = LongHouse(Ramp.Cream, roof, 12);
		church.Rect(X - TOWER - 1, 22, 2 * TOWER + 2, 31, Wood1);
		church.Rect(X - TOWER, 22, 2 * TOWER, 31, Cream);
		church.Rect(X + TOWER - 3, 22, 3, 31, Earth3);
		// The spire grows from 1 to 7 on each side in 14 rows. The last one, row 22, lies over the
		// top of the tower and juts out by 2.
		for (int row = 0; row < 14; row++)
		{
			int half = 1 + row / 2;
			church.Row(X - half - 1, 9 + row, 2 * half + 2, Palette.Outline(roof.Base));
			church.Row(X - half, 9 + row, half, roof.Base);
			church.Row(X, 9 + row, half, roof.Dark);
		}
		church.Ellipse(X, 7, 2, 2, Yellow);
		church.Ellipse(X, 29, 3, 3, Wood1);
		church.Ellipse(X, 29, 2, 2, White);
		church.Rounded(X - 3, 43, 6, 10, 1, Wood1);
		church.Rect(X - 2, 44, 4, 9, Red2);
		return church;
	}

	private static void PaintDoor(Picture house, int x)
	{
		house.Rect(x, 43, 6, 10, Wood1);
		house.Rect(x + 1, 44, 4, 9, Teal1);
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
		// The big sail widens to 9 columns behind the mast. From the sixth row on, a small white
		// one of 1 to 5 columns ends just before it.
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
		// The hull's last row lands on foot - 1 and its outline on foot. This light row then
		// covers that outline, so the boat sits in the water.
		picture.Row(x - 11, foot, 22, Water4);
	}

	private static void PaintParasol(Picture picture, int x, int foot, Colour cloth, Colour shade)
	{
		Picture parasol = new(30, 24);
		// Adding 30 keeps the number positive, since division rounds towards zero: columns -5 to
		// -1 give 5 and are coloured, 0 to 4 give 6 and are white. Without it, -4 to 4 would
		// become one stripe of nine.
		for (int y = 0; y < 7; y++)
			for (int column = -2 * y - 1; column <= 2 * y + 1; column++)
				parasol[15 + column, 2 + y] = (column + 30) / 5 % 2 == 0 ? White : y > 4 ? shade : cloth;
		parasol.Column(15, 9, 13, Wood3);
		parasol.Outline();
		// The shadow is drawn on the sand before the parasol, so that the pole stands over it.
		picture.Ellipse(x + 3, foot, 11, 2.4, Earth3);
		picture.Paste(parasol, x - 15, foot - 22);
	}
}
