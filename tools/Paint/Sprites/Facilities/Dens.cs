/*
 * Paints animal homes and other small attractions and adds each to a sheet under its name. Fill is
 * the way in: Kennel, Stable and Nest return sprites of their own, while the painters in its table
 * draw on a canvas that Fill makes and outlines. Those painters place their shapes relative to X
 * and Y, the anchor of that canvas. Later shapes cover earlier ones, so the order of calls within
 * a painter is the order from back to front.
 */
using System;
using static Paint.Colour;

namespace Paint;

/// <summary>Where animals live, and what else draws people who look for something small.</summary>
internal static class Dens
{
	// Where the middle of a cell is.
	private const int X = 40;
	private const int Y = 56;

	private const string HORSE = ".w....w. .wWWWWw. wwWWWWww wwwWWwww wkwwwwkw wwwwwwww .wwwwww. .llllll. .lkllkl. .llllll.";
	private const string RABBIT = ".p.p. .p.p. .p.p. ppppp pkpkp ppnpp";

	public static void Fill(Sheet sheet)
	{
		sheet.Add("kennel", Kennel());
		sheet.Add("stable", Stable());
		(string Name, Action<Sprite> Paint)[] things =
		[
			("hutch", Hutch), ("fox-den", FoxDen), ("treasure", Treasure), ("flower-arch", FlowerArch), ("water-wheel", WaterWheel), ("racing-car", RacingCar),
		];
		foreach (var (name, paint) in things)
		{
			// Each painter gets a new canvas of 80 x 76. The outline follows when the painter
			// returns, so a painter does not draw one itself.
			Sprite thing = new(2 * X, Y + 20, (X, Y));
			paint(thing);
			thing.Outline();
			sheet.Add(name, thing);
		}
		sheet.Add("nest", Nest());
	}

	/// <summary>A hut as high as a child.</summary>
	private static Sprite Kennel()
	{
		// 10 of wall, as high as the side, and 14 more for the gable. The door below reaches to 12
		// + 14 = 26, past the foot at 24, which cuts off part of its lower rounding.
		Picture gable = Carpentry.Planks(18, 10 + 14, Ramp.Red.Lit);
		Picture side = Carpentry.Planks(18, 10, Ramp.Red.Shaded);
		gable.Rounded(4, 12, 10, 14, 4, Wood1);
		gable.Rounded(5, 13, 8, 12, 3, Ink);
		return Halls.Build(Ramp.Blue, (gable, side));
	}

	/// <summary>Somebody looks out of a horseshoe.</summary>
	private static Sprite Stable()
	{
		const int WIDE = 40;
		// 20 is the height of the side wall, and the arch adds up to 27: about 28.3 at the edges
		// and 47 in the middle, just under the 48 of the front. The .5 in the divisor keeps the
		// root above zero at the outer columns.
		static double Roof(int across) => 20 + 27 * Math.Sqrt(1 - Math.Pow((across + .5 - WIDE / 2) / (WIDE / 2 + .5), 2));

		Picture front = Carpentry.Planks(WIDE, 48, Ramp.Wood.Lit);
		Picture side = Carpentry.Planks(34, 20, Ramp.Wood.Shaded);
		front.Rect(10, 24, 20, 24, Wood1);
		front.Rect(11, 25, 18, 12, Ink);
		front.Rect(11, 37, 18, 11, Wood4);
		front.Line(11, 37, 28, 47, Wood2);
		front.Line(28, 37, 11, 47, Wood2);
		// The horse takes rows 28 to 37 and the lower half of the door begins at 37, so it is
		// pasted after the door to look out over it.
		front.Paste(Typed.Picture(HORSE), 16, 28);
		foreach (int x in (int[])[4, 19])
		{
			side.Rect(x, 5, 12, 10, Wood1);
			side.Rect(x + 1, 6, 10, 8, Ink);
			side.Rect(x + 1, 11, 10, 3, Yellow);
		}
		// The cut comes first, so that the horseshoe goes onto the final edge. Both take the same
		// curve.
		front.CutTo(Roof);
		PaintHorseshoe(front, Roof);
		Sprite stable = Halls.Start();
		// The first flag marks a joint and the second the shaded right side; each darkens the wood
		// by one tone, from Wood5 down to Wood3. Joints are dashes 6 long in every 15, shifted
		// from column to column: at across 2 they cover back 0, 1 and 11 to 16, at across 8 they
		// cover 0 to 4 and 14 to 19.
		stable.Sweep(Halls.X, Halls.FOOT, WIDE, 36, static (across, _) => Roof(across), static (across, back, _) =>
			(across % 6 == 2 && (back + 2 * across) % 15 < 6, across > 30) switch { (true, true) => Wood3, (false, false) => Wood5, _ => Wood4 });
		stable.Walls(Halls.X, Halls.FOOT, front, side);
		stable.Slope(Halls.X, Halls.FOOT - 20, 36, -1, Wood3, 3);
		stable.Outline();
		return stable;
	}

	/// <summary>Iron with nails, along the edge of a round front.</summary>
	private static void PaintHorseshoe(Picture front, Func<int, double> roof)
	{
		for (int x = 0; x < front.Width; x++)
		{
			// Rows count from the top but roof heights from the foot: at x 0 the roof is 28.3
			// high, so top is 48 - 28 = 20.
			int top = front.Height - (int)Math.Round(roof(x));
			// Columns 0 to 4 and 35 to 39 are the arms and end 4 above the foot; between them the
			// iron is 6 high. These limits and the nails below fit a front of 40 x 48 only.
			int bottom = x is < 5 or > 34 ? front.Height - 4 : top + 6;
			front.Column(x, top, bottom - top, x > 34 ? Stone2 : Stone3);
			front.Column(x, top, 2, Stone4);
		}
		foreach (var (x, y) in ((int, int)[])[(2, 36), (2, 27), (7, 12), (15, 5), (23, 5), (31, 12), (37, 27), (37, 36)])
			front.Rect(x, y, 2, 2, Ink);
	}

	/// <summary>A cage on legs.</summary>
	private static void Hutch(Sprite thing)
	{
		thing.Shadow.Ellipse(X, Y + 3, 18, 7, Ink);
		foreach (var (x, y) in ((int, int)[])[(X - 13, Y - 5), (X - 1, Y + 1), (X + 13, Y - 5)])
			thing.Rect(x, y, 3, 8, Wood2);
		thing.Box(X, Y + 2, 14, 16, 15, Wood5, Wood4, Wood3);
		thing.Slope(X - 2, Y - 9, -10, -1, Plum, 9);
		thing.Slope(X + 2, Y - 9, 12, -1, Plum, 9);
		// Bars stand at 3, 7 and 11 on either side, and i / 2 lifts them by 1, 3 and 5 to follow
		// the slant of the walls.
		for (int i = 3; i < 14; i += 4)
		{
			thing.Column(X + i, Y - 8 - i / 2, 9, Stone2);
			if (i < 12)
				thing.Column(X - 1 - i, Y - 8 - i / 2, 9, Stone2);
		}
		thing.Paste(Typed.Picture(RABBIT), X + 5, Y - 10);
		thing.Box(X, Y - 11, 17, 19, 3, Teal2, Teal1, Leaf2);
	}

	/// <summary>A hole under roots and leaves, with eyes in it.</summary>
	private static void FoxDen(Sprite thing)
	{
		thing.Shadow.Ellipse(X, Y + 2, 22, 8, Ink);
		thing.Ellipse(X, Y - 3, 20, 12, Wood3);
		thing.Ellipse(X - 4, Y, 15, 9, Wood4);
		thing.Ellipse(X - 4, Y + 1, 10, 7.5, Wood1);
		thing.Ellipse(X - 4, Y + 2, 8.5, 6.5, Ink);
		foreach (int eye in (int[])[-8, -3])
			thing.Rect(X + eye, Y + 1, 3, 2, Yellow);
		thing.Clump(X - 11, Y - 10, 9, 6, Ramp.Leaves, leaf: 2.6, seed: 61);
		thing.Clump(X + 12, Y - 8, 10, 7, Ramp.Leaves, leaf: 2.6, seed: 62);
		thing.Clump(X + 1, Y - 14, 12, 7, Ramp.Leaves, leaf: 2.6, seed: 63);
		foreach (var (x, y, size) in ((int, int, double)[])[(X - 16, Y + 5, 4), (X + 10, Y + 6, 5)])
		{
			thing.Ellipse(x, y, size, size * .7, Stone2);
			thing.Ellipse(x - .5, y - 1, size * .7, size * .4, Stone4);
		}
	}

	/// <summary>With three eggs, before reeds.</summary>
	private static Sprite Nest()
	{
		Sprite place = new(2 * X, Y + 20, (X, Y));
		place.Shadow.Ellipse(X, Y + 4, 18, 6, Ink);
		foreach (int x in (int[])[X - 20, X - 11, X + 1, X + 8])
			place.Paste(Trees.Reeds(), x, Y - 22 + x % 3);
		// The nest has a picture of its own, so that the outline goes round it and the eggs but
		// not round the reeds. The picture is as large as the place, so both share coordinates and
		// it is pasted at (0, 0).
		Picture nest = new(place.Width, place.Height);
		nest.Ellipse(X, Y + 2, 16, 8, Wood3);
		nest.Ellipse(X, Y, 16, 7, Wood5);
		nest.Ellipse(X, Y - .5, 12, 4.8, Wood2);
		foreach (int x in (int[])[-7, 0, 6])
		{
			nest.Ellipse(X + x + .5, Y - 2, 3.4, 4.2, Stone3);
			nest.Ellipse(X + x, Y - 3, 2.6, 3, White);
		}
		foreach (var (x, y, rise) in ((int, int, int)[])[(-13, 3, 1), (-6, 7, -1), (2, 5, 1), (8, 6, -1)])
			nest.Slope(X + x, Y + y, 5, rise, Wood5);
		nest.Outline();
		place.Paste(nest, 0, 0);
		return place;
	}

	/// <summary>A chest that somebody has nearly dug out.</summary>
	private static void Treasure(Sprite thing)
	{
		thing.Shadow.Ellipse(X, Y + 3, 22, 10, Ink);
		thing.Ellipse(X, Y + 2, 20, 9, Earth1);
		thing.Ellipse(X, Y + 3, 17, 7, Wood2);
		thing.Polygon([(X + 2, Y - 15), (X + 14, Y - 9), (X + 17, Y - 19), (X + 5, Y - 25)], Red2);
		thing.Polygon([(X + 4, Y - 15), (X + 13, Y - 10), (X + 15, Y - 18), (X + 6, Y - 22)], Wood2);
		thing.Box(X - 1, Y + 4, 9, 14, 7, Yellow, Wood4, Wood3);
		thing.Paste(Typed.Picture("...oy.... .yopyo... oyyoyryoy .oyoyoyo. ...yoy..."), X - 5, Y - 12);
		thing.Slope(X - 1, Y - 2, -9, -1, Wood1);
		thing.Slope(X - 1, Y - 2, 14, -1, Wood1);
		thing.Rect(X + 4, Y - 5, 3, 4, Yellow);
		thing.Line(X - 17, Y - 16, X - 12, Y + 2, Wood3);
		thing.Line(X - 16, Y - 16, X - 11, Y + 2, Wood2);
		thing.Rect(X - 19, Y - 18, 6, 2, Wood4);
		thing.Rounded(X - 14, Y + 1, 6, 7, 1, Stone3);
		thing.Ellipse(X + 15, Y + 6, 5, 3, Earth2);
	}

	/// <summary>People walk through it to have their picture taken.</summary>
	private static void FlowerArch(Sprite thing)
	{
		thing.Shadow.Slope(X - 18, Y - 9, 37, 1, Ink, 5);
		for (int i = 0; i <= 36; i++)
		{
			// Runs from -1 to 1, so the root below is 0 at both ends, 1 in the middle and never
			// NaN.
			double side = (i - 18) / 18.0;
			int ground = Y - 7 + i / 2;
			int top = ground - 20 - (int)(17 * Math.Sqrt(1 - side * side));
			// The first and last 5 columns are the posts and reach the ground, at i 0 from 29 down
			// to 49. Between them the arch is only 7 thick, which leaves the way through open.
			thing.Column(X - 18 + i, top, i is < 5 or > 31 ? ground - top : 7, i % 5 < 3 ? Leaf3 : Grass2);
		}
		for (int i = 0; i <= 36; i += 4)
		{
			double side = (i - 18) / 18.0;
			// The same curve as in the loop above, with Y - 27 for Y - 7 - 20. Change both
			// together, or the flowers leave the arch.
			int top = Y - 27 + i / 2 - (int)(17 * Math.Sqrt(1 - side * side));
			Flower(X - 18 + i, top + i % 3 * 2);
			if (i is 0 or 36)
				foreach (int down in (int[])[8, 16])
					Flower(X - 18 + i + down / 8 - 1, top + down);
		}

		void Flower(int x, int y)
		{
			// The place picks the colour, so neighbours vary without any chance in it: the first
			// flower, at (22, 29), has 51 % 3 = 0 and is White.
			Colour petals = (x + y) % 3 == 0 ? White : (x + y) % 3 == 1 ? Pink2 : Red3;
			thing.Rounded(x - 2, y - 2, 5, 5, 1, petals);
			thing[x, y] = Yellow;
		}
	}

	/// <summary>Of bamboo, over a basin.</summary>
	private static void WaterWheel(Sprite thing)
	{
		thing.Shadow.Ellipse(X, Y + 3, 18, 7, Ink);
		thing.Box(X, Y + 7, 17, 17, 5, Wood4, Wood3, Wood2);
		thing.Level(X, Y, 13, 13, Water3);
		thing.Level(X - 3, Y - 3, 4, 4, Water4);
		thing.Ellipse(X, Y - 17, 16, 16, Grass2);
		// None clears the inside and leaves a rim 3 wide. It also wipes what was painted there
		// before, so the spokes and the hub have to follow.
		thing.Ellipse(X, Y - 17, 13, 13, None);
		for (int spoke = 0; spoke < 4; spoke++)
		{
			// Four lines through the hub with two ends each make eight paddles, 45 degrees apart.
			// The .2 tilts the wheel, so that no spoke is level or upright. For spoke 0 and end 1
			// the line ends at (53, 41).
			var (up, across) = Math.SinCos(spoke * Math.PI / 4 + .2);
			foreach (int end in (int[])[-1, 1])
			{
				thing.Line(X, Y - 17, (int)(X + end * across * 14), (int)(Y - 17 + end * up * 14), Grass4);
				thing.Rect((int)(X + end * across * 16) - 2, (int)(Y - 17 + end * up * 16) - 2, 5, 4, Grass4);
			}
		}
		thing.Ellipse(X + .5, Y - 16.5, 3, 3, Wood3);
		thing.Rect(X - 1, Y - 16, 3, 16, Wood2);
		thing.Column(X - 15, Y - 12, 12, Water4);
	}

	/// <summary>With its aerial, and whoever lost sits beside it.</summary>
	private static void RacingCar(Sprite thing)
	{
		thing.Shadow.Ellipse(X, Y + 2, 13, 5, Ink);
		// The wheels come before the body, which then covers their upper parts.
		foreach (var (x, y) in ((int, int)[])[(X - 8, Y + 1), (X + 1, Y + 5), (X + 10, Y)])
		{
			thing.Ellipse(x, y, 3.4, 3.6, Ink);
			thing.Ellipse(x, y, 1.4, 1.5, Stone3);
		}
		thing.Box(X, Y + 4, 9, 13, 5, Red3, Red2, Red1);
		thing.Box(X + 3, Y - 2, 6, 7, 5, Skin2, Water4, Water3);
		thing.Slope(X - 2, Y + 1, -6, -1, Yellow, 2);
		thing.Column(X + 10, Y - 20, 14, Stone1);
		thing.Rect(X + 11, Y - 20, 4, 3, Yellow);
	}
}
