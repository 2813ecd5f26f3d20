/*
 * Builds the largest buildings of the sheet, and Fill adds them in order. Walls are first painted
 * as flat pictures, with doors and windows; Start then gives an empty sprite with a shadow, and
 * the walls, roofs and towers are set on it from back to front. Restaurant makes its own sprite,
 * since its shadow is round. Outline comes after the solid parts, and smoke after that, so it gets
 * no edge. Hotel and Museum pass two functions to Terraces.InAllSeasons: one builds the house for
 * a given season, the other paints what stands on its roof.
 */
using System;
using static Paint.Colour;

namespace Paint;

/// <summary>Buildings on 3 x 3 cells and more, each with an outline of its own. Their anchor is the near corner of the plot.</summary>
internal static class Mansions
{
	/// <summary>
	/// These two fix the canvas for the whole class: 200 wide and 188 high, with the anchor in the
	/// middle and 12 rows below it. A taller building has to fit into the 176 rows above the
	/// anchor.
	/// </summary>
	private const int X = 100;
	private const int Y = 176;

	/// <summary>Where the walls begin.</summary>
	private const int FOOT = Y - 6;

	public static void Fill(Sheet sheet)
	{
		sheet.Add("lodge-large", Lodge());
		sheet.Add("restaurant", Restaurant());
		sheet.Add("school", School());
		sheet.Add("sports-hall", SportsHall());
		sheet.Add("bath-house", BathHouse());
		sheet.EndRow();
		sheet.Add("hotel", Hotel());
		sheet.Add("museum", Museum());
	}

	/// <summary>Its roofs are mountains, with snow on their tips all year.</summary>
	private static Sprite Lodge()
	{
		var (front, side) = Halls.LogWalls(46, 62, 26, gable: false);
		front.Door(17, 6, 12, 17, Ramp.Red.Shaded);
		foreach (int x in (int[])[4, 33])
			front.Window(x, 8, 9, 8, lit: true, 4);
		foreach (int x in (int[])[5, 20, 35, 49])
		{
			side.Window(x, 8, 9, 8, lit: true, 4);
			side.FlowerBox(x - 1, 17, 11, Pink2);
		}
		Sprite lodge = Start(46, 62);
		lodge.Walls(X, FOOT, front, side);
		// The smaller peak stands behind, so it is painted before the large one that overlaps it.
		Peak(lodge, X + 32, FOOT - 38, 34, 34, 42);
		Peak(lodge, X, FOOT - 20, 52, 46, 66);
		lodge.Chimney(X + 27, FOOT - 44, 26);
		lodge.Outline();
		return lodge;
	}

	private static void Peak(Picture house, int x, int y, int left, int right, int height)
	{
		// The inset reaches half of the shorter side at full height, so the roof closes there: for
		// sides of 52 and 46 it is 23 at row 66. Snow covers what is above two thirds, here row
		// 44.
		house.Taper(x, y, left, right, height, up => up * Math.Min(left, right) / 2.0 / height, up =>
			up > height * 2 / 3 ? Ramp.Snow.Lit : Carpentry.Rows(Ramp.Teal)(up));
		// The edge of the snow is ragged.
		int edge = y - height * 2 / 3 - Math.Min(left, right) / 3;
		// By the snow line the roof has drawn in by a third of the shorter side, which is why edge
		// is lifted by that much and the loop is that long.
		for (int i = 0; i < Math.Min(left, right) / 3; i++)
		{
			// The teeth are 4 columns wide, and the remainder makes their lengths look random
			// though they are the same on each run. On the left they are 2, 7, 5, 3 and 8 rows
			// long, on the right 2, 5, 8, 4 and 7.
			house.Column(x - 1 - i, edge - i / 2, 2 + (i + 2) / 4 * 5 % 7, Frost2);
			house.Column(x + i, edge - i / 2, 2 + (i + 2) / 4 * 3 % 7, Frost1);
		}
	}

	/// <summary>Under the bell that keeps a dish warm.</summary>
	private static Sprite Restaurant()
	{
		const int RADIUS = 44;
		const int MIDDLE = Y - 36;
		Sprite house = new(2 * X, Y + 12, (X, Y));
		house.Shadow.Ellipse(X, MIDDLE + 2, RADIUS + 6, RADIUS / 2 + 3, Ink);
		// The wall is three times the radius long, as in Tower, a little less than the 138 of a
		// true half circle.
		Picture wall = Carpentry.Planks(132, 28, Ramp.Cream.Lit);
		wall.StoneFoot(Ramp.Stone.Lit);
		wall.Door(40, 9, 12, 17, Ramp.Leaves.Shaded);
		foreach (int x in (int[])[8, 22, 58, 76, 94, 112])
			wall.Window(x, 11, x < 30 ? 10 : 14, 11, lit: true, 6);
		house.Bend(wall, X, MIDDLE, RADIUS);
		// A ring of striped cloth.
		for (int i = -50; i < 50; i++)
		{
			// The half keeps this between -.99 and .99, so the root and the arcsine below are
			// defined for each column.
			double side = (i + .5) / 50;
			int hem = MIDDLE - 17 + (int)Math.Round(25 * Math.Sqrt(1 - side * side));
			// Past 45 columns the term under the root turns negative, hence the Max. From there
			// the last term lowers the top by 2 rows a column, which rounds off the ends of the
			// ring.
			int top = MIDDLE - 32 + (int)Math.Round(23 * Math.Sqrt(Math.Max(0, 1 - i * i / 2100.0))) + Math.Max(0, Math.Abs(i) - 45) * 2;
			// The arcsine makes stripes narrower towards the sides, as on a real cylinder. Floor
			// keeps the two beside the middle apart; a plain cast would join them into one.
			int stripe = (int)Math.Floor(Math.Asin(side) * 7);
			bool isRed = (stripe & 1) == 0;
			house.Column(X + i, top, hem - top, isRed ? Red3 : Cream);
			// The two middle columns of every four reach a row lower, which gives the hem its
			// scallops.
			house.Column(X + i, hem - 3, (i + 50) % 4 is 0 or 3 ? 3 : 4, isRed ? Red2 : Earth3);
		}
		house.Turn(X, MIDDLE - 27, 5, static _ => 46, static _ => new(Stone2, Stone4, White));
		// The height of 36 goes with the 1300, whose root is about 36.06. A taller dome needs a
		// larger number, or the root is taken of a negative one.
		house.Turn(X, MIDDLE - 32, 36, static up => 40 * Math.Sqrt(1 - up * up / 1300.0), static up => up < 3 ? Ramp.Stone.Shaded : new(Stone3, Stone4, White));
		house.Turn(X, MIDDLE - 66, 5, static _ => 3, static _ => new(Wood3, Orange, Yellow));
		house.Ellipse(X, MIDDLE - 74, 6, 5, Orange);
		house.Ellipse(X - 1, MIDDLE - 75, 4, 3, Yellow);
		house.Outline();
		return house;
	}

	/// <summary>With a pencil as a tower.</summary>
	private static Sprite School()
	{
		var (front, side) = Halls.PlankWalls(42, 62, 28, Ramp.Wood, gable: false);
		front.Door(6, 8, 12, 17, Ramp.Blue.Shaded);
		front.Window(24, 9, 12, 10, lit: true, 6);
		// Windows start at 5, 19, 33 and 47; the last ends at 57, within the wall of 62.
		for (int x = 5; x < 60; x += 14)
			side.Window(x, 8, 10, 11, lit: true, 5);
		Sprite house = Start(42, 62);
		house.Walls(X, FOOT, front, side);
		// After 26 rows the inset is about 25, half of the side of 50, so that side closes to a
		// ridge.
		house.Taper(X, FOOT - 22, 50, 70, 26, static up => up * .96, Carpentry.Rows(Ramp.Blue));
		int pencil = X - 2;
		int foot = FOOT - 40;
		// Bands are chosen by height: the rubber below 6, its metal ring below 10, then the
		// painted wood.
		house.Turn(pencil, foot, 46, static _ => 10, static up => up < 6 ? new(Pink1, Pink2, Pink3) : up < 10 ? Ramp.Stone.Lit : new(Orange, Yellow, Straw));
		// The tip starts at foot - 46 because the shaft is 46 high, so change both together. The
		// radius falls from 10 to .65 in the last row. The with expression makes a copy and leaves
		// Ramp.Wood as it was.
		house.Turn(pencil, foot - 46, 18, static up => 10 - up * .55, static up => up < 11 ? Ramp.Wood.Lit with { Base = Wood5 } : new(Blue1, Blue1, Blue2));
		house.Outline();
		return house;
	}

	/// <summary>Long, under a round roof.</summary>
	private static Sprite SportsHall()
	{
		const int WIDE = 54;
		const int WALL = 24;
		// Dividing by 28 instead of 27 keeps the root above 0 at the edges. The height is about
		// 32.7 at either edge and 51 in the middle, just under the 52 of the front.
		static double Roof(int across) => WALL + 27 * Math.Sqrt(1 - Math.Pow((across + .5 - WIDE / 2) / (WIDE / 2 + 1), 2));

		Ramp wood = new(Stone2, Stone3, Stone4, White);
		Picture front = Carpentry.Planks(WIDE, WALL + 28, wood.Lit);
		Picture side = Carpentry.Planks(62, WALL, wood.Shaded);
		front.StoneFoot(Ramp.Stone.Lit);
		side.StoneFoot(Ramp.Stone.Shaded);
		front.Rect(16, 31, 22, 19, Wood1);
		front.Rect(17, 32, 9, 18, Orange);
		front.Rect(28, 32, 9, 18, Orange);
		front.Rect(19, 35, 5, 6, Water4);
		front.Rect(30, 35, 5, 6, Water4);
		side.Window(4, 8, 54, 8, lit: true, 9, 18, 27, 36, 45);
		side.Darken(0, 0, 62, 4);
		Sprite hall = Start(WIDE, 62);
		hall.Sweep(X, FOOT, WIDE, 64, static (across, _) => Roof(across), static (across, back, _) =>
			back % 13 < 2 ? Wood4 : across is > 12 and < 22 ? Straw : across > 44 ? Orange : Yellow);
		// The same function shapes the roof and trims the front, so the two meet along the curve.
		front.CutTo(Roof, boards: 4);
		hall.Walls(X, FOOT, front, side);
		hall.Slope(X, FOOT - WALL, 64, -1, Orange, 3);
		// A ball for giants hangs in the gable.
		int ball = X - 27;
		// The ball is centred on X - 27, the middle of a front 54 wide, and comes after the walls
		// and the roof to lie over both.
		hall.Ellipse(ball, FOOT - 46, 11, 11, Wood1);
		hall.Ellipse(ball, FOOT - 46, 10, 10, Orange);
		hall.Ellipse(ball - 1, FOOT - 49, 6, 5, Yellow);
		hall.Row(ball - 10, FOOT - 46, 20, Wood1);
		hall.Column(ball, FOOT - 56, 20, Wood1);
		hall.Outline();
		return hall;
	}

	/// <summary>Two roofs that turn up at their corners, and the chimney of the boiler.</summary>
	private static Sprite BathHouse()
	{
		var (front, side) = Halls.LogWalls(46, 58, 24, new(Wood1, Wood2, Wood3, Wood4), gable: false);
		front.Rect(12, 3, 22, 18, Wood1);
		for (int x = 13; x < 33; x++)
			front.Column(x, 4, 10, x % 7 == 5 ? Blue1 : Blue2);
		front.Rect(19, 6, 7, 5, White);
		side.Window(6, 9, 46, 7, lit: true, 9, 18, 28, 37);
		Sprite house = Start(46, 58);
		// The chimney stands behind the house, so it is painted before the walls and roofs that
		// hide its foot.
		house.Chimney(X + 36, FOOT - 44, 62);
		house.Walls(X, FOOT, front, side);
		Pagoda(house, X, FOOT - 17, 56, 68, 18, 15);
		// The lower roof shrinks from 56 by 68 to 26 by 38, which leaves one pixel on each side
		// around these walls of 24 by 36.
		Picture upper = new(24, 14, Wood3);
		Picture upperSide = new(36, 14, Wood2);
		upper.Window(5, 2, 14, 8, lit: true, 4, 9);
		upperSide.Window(5, 2, 26, 8, lit: true, 6, 12, 19);
		house.Walls(X, FOOT - 48, upper, upperSide);
		Pagoda(house, X, FOOT - 56, 34, 46, 17, 16.5);
		house.Outline();
		// The smoke starts 6 rows above the chimney's top at FOOT - 106, so it has to follow if
		// the chimney changes.
		house.Smoke(X + 36, FOOT - 112);
		return house;
	}

	/// <summary>A roof that is steeper the higher it gets.</summary>
	private static void Pagoda(Picture house, int x, int y, int left, int right, int height, double inset)
	{
		house.Taper(x, y, left, right, 3, static _ => 0, static _ => Ramp.Stone.Shaded);
		// The square root draws the roof in quickly at first and slowly later: with 15 over 18
		// rows, 7 are gone after 4. Without the cast the division of integers would give 0 until
		// the top.
		house.Taper(x, y - 2, left, right, height, up => inset * Math.Sqrt(up / (double)height), Carpentry.Rows(Ramp.Stone));
	}

	private static Sprite Hotel()
	{
		const int WALL = 50;
		Picture front = Carpentry.Planks(56, WALL, Ramp.Cream.Lit);
		Picture side = Carpentry.Planks(84, WALL, Ramp.Cream.Shaded);
		front.StoneFoot(Ramp.Stone.Lit);
		side.StoneFoot(Ramp.Stone.Shaded);
		for (int y = 5; y < WALL - 8; y += 15)
		{
			// The middle column has a window on the top floor only; lower down it would run into
			// the awning and the door.
			foreach (int x in (int[])[3, 17, 31])
				if (y < 20 || x != 17)
					front.Window(x, y, 9, 9, lit: true, 4);
			// The remainder leaves one window dark on each floor, at x = 52, 69 and 18 from the
			// top down.
			for (int x = 18; x < 70; x += 17)
				side.Window(x, y, 10, 9, lit: (x + y) % 4 != 1, 5);
		}
		front.Door(15, 31, 13, 16, Ramp.Red.Shaded);
		for (int x = 0; x < 16; x++)
			front.Column(14 + x, 24, x % 4 is 0 or 3 ? 6 : 7, x / 4 % 2 == 0 ? Red3 : Red2);
		// The walls are painted once, outside the function, and shared by its calls, so it must
		// not paint on them.
		return Terraces.InAllSeasons(isWinter =>
		{
			Sprite hotel = Start(56, 84);
			hotel.Walls(X, FOOT, front, side);
			// The inset ends at 9.9, which leaves 40 by 64 at the top, and the flat roof above is
			// one pixel wider on each side. In winter the rows from 14 up are snow.
			hotel.Taper(X, FOOT - WALL + 3, 60, 84, 22, static up => up * .45, up => isWinter && up > 13 ? Ramp.Snow.Lit : Carpentry.Rows(Ramp.Blue)(up));
			hotel.Roof(X, FOOT - WALL - 23, 42, 66, Ramp.Cream, Grass3, isWinter);
			hotel.Outline();
			return hotel;
		}, static roof =>
		{
			// There is a wood up there.
			foreach (var (x, y) in ((int, int)[])[(28, -46), (6, -36), (48, -39), (-18, -21), (22, -26), (2, -13)])
				roof.Turn(X + x, FOOT - WALL - 30 + y, 24, static up => up < 3 ? 2 : 12 - up * .5, static up =>
					up < 3 ? Ramp.Wood.Shaded : up % 7 == 4 ? new(Leaf2, Leaf2, Leaf3) : new(Leaf2, Leaf3, Grass2));
			// The far tower comes before the near one, and both after the trees, which they may
			// cover.
			Tower(roof, X + 78, FOOT - 44, 11, 62);
			Tower(roof, X, FOOT - 6, 13, 76);
		});
	}

	private static void Tower(Picture house, int x, int y, int radius, int height)
	{
		Picture wall = Carpentry.Planks(3 * radius, height, Ramp.Cream.Lit);
		wall.StoneFoot(Ramp.Stone.Lit);
		for (int row = 6; row < height - 10; row += 15)
			wall.Window(3 * radius / 2 - 5, row, 9, 9, lit: true, 4);
		house.Bend(wall, x, y, radius);
		// The cone is 4 wider than the wall and begins 4 rows below its top, so it overhangs. For
		// a radius of 11 it shrinks from 15 to nothing over 30 rows, and the 2.0 keeps the
		// division from being one of integers.
		house.Turn(x, y - height + 4, 2 * radius + 8, up => (radius + 4) * (1 - up / (2.0 * radius + 8)), Carpentry.Rows(Ramp.Blue));
		house.Ellipse(x, y - height - 2 * radius - 5, 3, 3, Yellow);
	}

	/// <summary>A temple for the skeleton on its roof.</summary>
	private static Sprite Museum()
	{
		const int WALL = 32;
		Picture front = new(48, WALL, Stone1);
		Picture side = new(62, WALL, Plum);
		PaintColumns(front, new(Stone3, Stone4, White));
		PaintColumns(side, Ramp.Stone.Lit);
		// The door is painted after the columns and covers the one that starts at 21.
		front.Door(18, 10, 12, 22, Ramp.Teal.Shaded);
		foreach (int x in (int[])[13, 33])
			front.Window(x, 9, 4, 8, lit: true);
		return Terraces.InAllSeasons(isWinter =>
		{
			Sprite museum = Start(48, 62);
			// The plinth is 5 high from FOOT + 2, so its top is at FOOT - 3, where the walls
			// begin.
			museum.Box(X, FOOT + 2, 54, 68, 5, White, Stone4, Stone3);
			museum.Walls(X, FOOT - 3, front, side);
			museum.Roof(X, FOOT - WALL + 3, 54, 68, new(Teal1, Stone3, Stone4, White), Teal2, isWinter);
			museum.Outline();
			return museum;
		}, static roof => PaintSkeleton(roof, X + 4, FOOT - WALL - 34));
	}

	private static void PaintColumns(Picture wall, Tones tones)
	{
		// Columns are 6 wide and 4 apart. The front of 48 gets five of them, starting at 1, 11,
		// 21, 31 and 41.
		for (int x = 1; x < wall.Width - 4; x += 10)
		{
			wall.Rect(x, 0, 6, wall.Height, tones.Base);
			wall.Column(x + 1, 0, wall.Height, tones.Light);
			wall.Column(x + 5, 0, wall.Height, tones.Dark);
		}
	}

	/// <param name="x">The middle of its back.</param>
	/// <param name="y">Of the ground between its feet.</param>
	private static void PaintSkeleton(Picture bones, int x, int y)
	{
		(int X, int Y)[] spine = [(-34, -44), (-27, -42), (-20, -32), (-13, -25), (-2, -27), (9, -25), (20, -16), (32, -11), (42, -13)];
		foreach (int leg in (int[])[-10, 8])
		{
			// The leg on the far side is thinner, greyer and ends 6 rows higher, which sets it
			// back.
			bones.Rect(x + leg + 5, y - 20, 2, 18, Stone3);
			bones.Rect(x + leg, y - 20, 3, 24, White);
			bones.Rect(x + leg - 3, y + 2, 6, 2, White);
		}
		// Ribs are 11, 12, 14, 14 and 12 rows long, so the chest is deepest in the middle.
		for (int rib = -11; rib < 8; rib += 4)
			bones.Rect(x + rib, y - 25, 2, 14 - Math.Abs(rib + 1) / 3, White);
		for (int i = 1; i < spine.Length; i++)
			for (int thick = 0; thick < 3; thick++)
				bones.Line(x + spine[i - 1].X, y + spine[i - 1].Y + thick, x + spine[i].X, y + spine[i].Y + thick, thick == 2 ? Stone3 : White);
		// The skull comes last because it covers the first point of the spine. The key "wk" pairs
		// its letters in order with White and Ink.
		bones.Paste(new("...wwwwww... ..wwwkkwww.. wwwwwkkwwwww wwwwwwwwwwww w.w.w.wwwwww wwwwwwwwww..", "wk", White, Ink), x - 42, y - 48);
	}

	/// <param name="left">The length of the walls on the left.</param>
	/// <param name="right">The length of the walls on the right.</param>
	private static Sprite Start(int left, int right)
	{
		Sprite house = new(2 * X, Y + 12, (X, Y));
		// The shadow is 8 longer than the walls on both sides and starts 2 rows nearer, so that it
		// shows beyond them.
		house.Shadow.Level(X, FOOT + 2, left + 8, right + 8, Ink);
		return house;
	}
}
