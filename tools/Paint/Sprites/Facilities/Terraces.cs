/*
 * Paints the camp's flat-roofed houses. A public method per house first paints two wall pictures,
 * then hands them to Build with a callback that puts the landmark on the roof. Build passes
 * through InAllSeasons, which runs the callbacks twice, for the bare house and for the one kept in
 * its Snowed. Callbacks must therefore paint the same each time and touch nothing but the picture
 * they get. That picture is as large as the house, so X, TOP and FOOT mean the same place in both.
 */
using System;
using static Paint.Colour;

namespace Paint;

/// <summary>
/// Houses with a flat roof on 2 x 2 cells. What stands on it tells from afar what they are for. Their anchor is the near corner of the plot.
/// </summary>
internal static class Terraces
{
	private const int X = Halls.X;
	private const int FOOT = Halls.FOOT;
	/// <summary>
	/// The height of the walls in pixels. TOP and the roof in Build are both derived from it, so
	/// what stands on the roof moves along when it changes.
	/// </summary>
	private const int WALL = 28;

	/// <summary>The middle of the roof.</summary>
	private const int TOP = Halls.MIDDLE - WALL;

	/// <summary>Two doors in two colours, under a roll of paper.</summary>
	public static Sprite Toilets()
	{
		var (gable, side) = Walls(Ramp.Cream);
		gable.Door(4, 8, 11, 17, Ramp.Blue.Lit);
		gable.Door(21, 8, 11, 17, Ramp.Red.Lit);
		gable.Paste(Typed.Picture(".pp. .pp. pppp pppp .pp. .p.p"), 7, 12);
		gable.Paste(Typed.Picture(".pp. .pp. .pp. pppp pppp .pp."), 24, 12);
		foreach (int x in (int[])[5, 15, 25])
			side.Window(x, 9, 6, 5);
		return Build((gable, side), Ramp.Blue, static roof =>
		{
			roof.Turn(X, TOP, 18, static _ => 14, static _ => new(Stone3, White, White));
			// From the outside in, each ellipse covers the middle of the one before: radii of 14,
			// 12 and 5 leave a grey edge and a broad white ring.
			roof.Ellipse(X, TOP - 18, 14, 7, Stone4);
			roof.Ellipse(X, TOP - 18, 12, 5.4, White);
			roof.Ellipse(X, TOP - 18, 5, 2.6, Wood2);
			// One pixel lower than the hole, so that a lighter crescent stays at its far edge.
			roof.Ellipse(X, TOP - 17, 4, 1.8, Wood1);
			// The end of the paper hangs over the edge.
			roof.Skew(new(12, 23, White), X + 3, TOP - 12, -1);
			// Same start, length and slant as the hanging sheet, so these creases run parallel to
			// its edge, 7 and 16 pixels further down.
			roof.Slope(X + 3, TOP - 5, 12, -1, Stone3);
			roof.Slope(X + 3, TOP + 4, 12, -1, Stone3);
		});
	}

	/// <summary>Under a shower for giants.</summary>
	public static Sprite Showers()
	{
		var (gable, side) = Walls(new(Teal1, Water3, Water4, White));
		foreach (int x in (int[])[4, 21])
		{
			gable.Rect(x - 1, 7, 13, 18, Wood1);
			gable.Rect(x, 8, 11, 13, White);
			// Folds fall on columns 1, 4, 7 and 10, the last being the edge of the curtain, which
			// is 11 wide.
			for (int fold = 1; fold < 11; fold += 3)
				gable.Column(x + fold, 8, 13, Water3);
		}
		side.Window(6, 9, 24, 6, lit: true, 7, 15);
		return Build((gable, side), Ramp.Teal, static roof =>
		{
			roof.Ellipse(X, TOP + 3, 20, 9, Water3);
			roof.Ellipse(X - 2, TOP + 3, 12, 5, Water4);
			roof.Rect(X + 16, TOP - 42, 5, 40, Stone3);
			roof.Column(X + 17, TOP - 42, 40, White);
			roof.Column(X + 20, TOP - 42, 40, Stone2);
			roof.Rounded(X - 4, TOP - 46, 25, 6, 2, Stone3);
			roof.Row(X - 2, TOP - 45, 20, White);
			roof.Polygon([(X - 7, TOP - 42), (X + 3, TOP - 42), (X + 13, TOP - 30), (X - 17, TOP - 30)], Stone4);
			// Shares the right edge of the shape before and shades that part of it.
			roof.Polygon([(X - 1, TOP - 42), (X + 3, TOP - 42), (X + 13, TOP - 30), (X + 3, TOP - 30)], Stone3);
			roof.Ellipse(X - 2, TOP - 30, 15, 4, Stone2);
		}, static roof =>
		{
			// Three rows of four drops, the middle row shifted by 3. Drop 5 is in column 1 of row
			// 1: X - 14 + 7 + 3 = X - 4, and TOP - 24 + 9 = TOP - 15. As a splash, they get
			// neither outline nor snow.
			for (int i = 0; i < 12; i++)
				roof.Rect(X - 14 + i % 4 * 7 + i / 4 % 2 * 3, TOP - 24 + i / 4 * 9, 2, 5, i % 3 == 0 ? White : Blue3);
		});
	}

	/// <summary>A giant's shirt and trousers dry on the roof.</summary>
	public static Sprite Laundry()
	{
		var (gable, side) = Walls(Ramp.Cream);
		gable.Door(4, 8, 10, 17, Ramp.Blue.Shaded);
		gable.Window(20, 10, 11, 9, lit: true, 5);
		foreach (int x in (int[])[2, 13, 24])
		{
			side.Rect(x, 9, 10, 14, Stone4);
			side.Rect(x, 9, 10, 2, Stone2);
			side.Ellipse(x + 5, 17, 4, 4, Wood1);
			side.Ellipse(x + 5, 17, 3, 3, Water3);
		}
		return Build((gable, side), Ramp.Leaves, static roof =>
		{
			const int LINE = TOP - 34;
			// The posts begin 2 above the line and are 36 high, so they end at TOP, on the roof.
			foreach (int x in (int[])[-33, 31])
				roof.Rect(X + x, LINE - 2, 3, 36, Wood3);
			roof.Row(X - 31, LINE, 63, Wood2);
			roof.Polygon([(X - 22, LINE), (X + 1, LINE), (X + 8, LINE + 9), (X + 2, LINE + 14), (X - 23, LINE + 14), (X - 29, LINE + 9)], Red3);
			// None cuts the gaps between sleeves and body out of the red. This needs the separate
			// picture: on the house itself it would make holes in the roof.
			roof.Polygon([(X - 19, LINE + 10), (X - 23, LINE + 14), (X - 19, LINE + 14)], None);
			roof.Polygon([(X - 2, LINE + 10), (X + 2, LINE + 14), (X - 2, LINE + 14)], None);
			roof.Rect(X - 19, LINE + 14, 17, 15, Red3);
			roof.Polygon([(X - 15, LINE), (X - 6, LINE), (X - 10.5, LINE + 6)], Cream);
			roof.Rect(X - 19, LINE + 18, 17, 4, White);
			roof.Rect(X + 12, LINE, 17, 9, Blue3);
			roof.Rect(X + 12, LINE, 17, 3, Blue2);
			roof.Rect(X + 12, LINE + 9, 7, 15, Blue3);
			roof.Rect(X + 22, LINE + 9, 7, 15, Blue3);
		});
	}

	/// <summary>With a cross that stands on the roof.</summary>
	public static Sprite FirstAid()
	{
		var (gable, side) = Walls(new(Stone2, Stone3, White, White));
		gable.Door(13, 8, 11, 17, Ramp.Leaves.Shaded);
		side.Window(5, 9, 9, 9, lit: true, 4);
		side.Window(21, 9, 9, 9, lit: true, 4);
		return Build((gable, side), Ramp.Leaves, static roof =>
		{
			roof.Rect(X - 5, TOP - 8, 4, 10, Stone2);
			roof.Rect(X + 3, TOP - 8, 4, 10, Stone2);
			// From back to front. The first three, shifted to the right and up by half as much,
			// rounded down, give the cross its thickness; then a rim shrinks both bars on all
			// sides, from 15 wide to 9 and 7. Both bars are painted before the next tone, or a
			// seam would cross the middle.
			foreach (var (offset, rim, tone) in ((int, int, Colour)[])[(3, 0, Stone3), (2, 0, Stone3), (1, 0, Stone3), (0, 0, White), (0, 3, Leaf3), (0, 4, Grass2)])
			{
				roof.Rect(X - 7 + offset + rim, TOP - 42 - offset / 2 + rim, 15 - 2 * rim, 37 - 2 * rim, tone);
				roof.Rect(X - 18 + offset + rim, TOP - 31 - offset / 2 + rim, 37 - 2 * rim, 15 - 2 * rim, tone);
			}
		});
	}

	/// <summary>With tables under parasols on the roof.</summary>
	public static Sprite Cafe()
	{
		var (gable, side) = Walls(Ramp.Wood);
		gable.Door(5, 8, 10, 17, Ramp.Leaves.Shaded);
		gable.Window(20, 10, 11, 9, lit: true, 5);
		side.Rect(4, 9, 28, 13, Wood1);
		side.Rect(5, 10, 26, 11, Orange);
		side.Rect(5, 14, 26, 7, Yellow);
		foreach (int x in (int[])[8, 16, 24])
			side.Paste(Typed.Picture("pp. ppp pp."), x, 18);
		side.Row(3, 21, 30, Wood5);
		return Build((gable, side), Ramp.Wood, static roof =>
		{
			// Far ones first, so that nearer parasols cover them.
			Parasol(roof, X + 2, TOP - 10, Ramp.Teal);
			Parasol(roof, X - 16, TOP - 1, Ramp.Red);
			Parasol(roof, X + 14, TOP + 4, Ramp.Red);
			// Hangs on the wall, but is painted here to get its outline and snow along with the
			// furniture.
			roof.Awning(X + 3, FOOT - 23, 30);
		});
	}

	/// <summary>An old bicycle, whose front wheel is taller than people, rides on the roof.</summary>
	public static Sprite BicycleHire()
	{
		var (gable, side) = Walls(new(Wood3, Orange, Yellow, Straw));
		gable.Door(13, 8, 11, 17, Ramp.Red.Shaded);
		side.Rect(2, 8, 32, 16, Plum);
		foreach (var (x, tones) in ((int, Ramp)[])[(4, Ramp.Red), (19, Ramp.Teal)])
		{
			side.Ellipse(x + 3, 19, 3, 3.6, Stone4);
			side.Ellipse(x + 10, 19, 3, 3.6, Stone4);
			side.Line(x + 3, 18, x + 10, 18, tones.Base);
			side.Line(x + 3, 18, x + 5, 12, tones.Base);
			side.Row(x + 3, 12, 4, White);
		}
		return Build((gable, side), Ramp.Teal, static roof =>
		{
			// Centre plus radius is TOP + 2 for both wheels, so they stand on the same level.
			Wheel(roof, X - 8, TOP - 16, 18);
			Wheel(roof, X + 19, TOP - 5, 7);
			// The flat bar is thickened downwards and the steep one sideways; shifted along its
			// own direction, a line would hardly get thicker.
			for (int thick = 0; thick < 3; thick++)
			{
				roof.Line(X - 8, TOP - 38 + thick, X + 6, TOP - 32 + thick, Red3);
				roof.Line(X + 6 + thick, TOP - 32, X + 18 + thick, TOP - 6, Red3);
			}
			roof.Rect(X - 9, TOP - 42, 3, 27, Red2);
			roof.Rect(X - 14, TOP - 43, 8, 3, Wood1);
			roof.Rect(X - 3, TOP - 40, 9, 3, Wood2);
		});
	}

	/// <summary>Under a fish that nobody will believe.</summary>
	public static Sprite FishingHut()
	{
		var (gable, side) = Walls(new(Blue1, Blue2, Blue3, Water4));
		gable.Door(13, 8, 11, 17, Ramp.Cream.Shaded);
		side.Window(6, 10, 24, 8, lit: true, 7, 15);
		return Build((gable, side), Ramp.Cream, static roof =>
		{
			// Posts, tail and back fin come before the body, which hides their inner ends.
			foreach (int x in (int[])[-9, 5])
				roof.Rect(X + x, TOP - 14, 3, 16, Wood2);
			roof.Polygon([(X + 12, TOP - 24), (X + 27, TOP - 37), (X + 23, TOP - 24), (X + 27, TOP - 11)], Red3);
			roof.Polygon([(X - 10, TOP - 33), (X + 4, TOP - 43), (X + 9, TOP - 31)], Red3);
			roof.Ellipse(X - 3, TOP - 24, 20, 12, Orange);
			roof.Ellipse(X - 4, TOP - 20, 16, 7, Yellow);
			roof.Polygon([(X - 1, TOP - 23), (X + 9, TOP - 18), (X + 5, TOP - 27)], Red2);
			roof.Ellipse(X - 14, TOP - 27, 4, 4, White);
			roof.Rect(X - 16, TOP - 28, 3, 3, Ink);
			roof.Row(X - 21, TOP - 20, 6, Red2);
		});
	}

	private static void Wheel(Picture roof, int x, int y, int radius)
	{
		for (int spoke = 0; spoke < 8; spoke++)
			roof.Line(x, y, x + (int)(radius * Math.Cos(spoke * Math.PI / 4)), y + (int)(radius * Math.Sin(spoke * Math.PI / 4)), Stone3);
		// Steps grow with the radius: they lie π / 8, about 0.4 pixels, apart on any wheel, so the
		// tyre has no gaps. It covers the ends of the spokes and reaches 1 pixel beyond the
		// radius.
		for (int i = 0; i < 16 * radius; i++)
		{
			double angle = i * Math.PI / 8 / radius;
			roof.Rect((int)Math.Round(x + radius * Math.Cos(angle)) - 1, (int)Math.Round(y + radius * Math.Sin(angle)) - 1, 3, 3, Stone1);
		}
	}

	private static (Picture Gable, Picture Side) Walls(Ramp wood) => Halls.PlankWalls(height: WALL, wood: wood, gable: false);

	/// <param name="walls">With doors and windows.</param>
	/// <param name="rim">Of the roof.</param>
	/// <param name="furnish">Puts something on it.</param>
	/// <param name="splash">Paints what gets no outline.</param>
	private static Sprite Build((Picture Gable, Picture Side) walls, Ramp rim, Action<Picture> furnish, Action<Picture>? splash = null) => InAllSeasons(isWinter =>
	{
		Sprite house = Halls.Start();
		house.Walls(X, FOOT, walls.Gable, walls.Side);
		// At the near corner the roof reaches 7 pixels below the top of the walls, so it has to be
		// painted after them.
		house.Roof(X, FOOT - WALL + 7, 39, 39, rim, Earth3, isWinter);
		house.Outline();
		return house;
	}, furnish, splash);

	/// <summary>Puts things on a flat roof. In winter, snow lies on both.</summary>
	/// <param name="build">Paints the house; told whether it is winter.</param>
	/// <param name="furnish">Puts something on it.</param>
	/// <param name="splash">Paints what gets no outline.</param>
	public static Sprite InAllSeasons(Func<bool, Sprite> build, Action<Picture> furnish, Action<Picture>? splash = null)
	{
		Sprite house = Finish(isWinter: false);
		house.Snowed = Finish(isWinter: true);
		return house;

		Sprite Finish(bool isWinter)
		{
			// Must be a new sprite on each call, since things are pasted into it and both seasons
			// are kept.
			Sprite empty = build(isWinter);
			Picture things = new(empty.Width, empty.Height);
			furnish(things);
			// The order matters: snow comes after the outline and gets none itself, and the splash
			// comes last, to stay free of both.
			things.Outline();
			if (isWinter)
				things.Snow();
			splash?.Invoke(things);
			empty.Paste(things, 0, 0);
			return empty;
		}
	}

	/// <summary>A flat roof with a rim of 6 pixels. Its lowest corner is at <paramref name="x"/>, <paramref name="y"/>.</summary>
	public static void Roof(this Picture house, int x, int y, int left, int right, Ramp rim, Colour floor, bool isWinter)
	{
		house.Box(x, y, left, right, 6, isWinter ? White : rim.Light, rim.Base, rim.Dark);
		house.Level(x, y - 8, left - 4, right - 4, isWinter ? Frost1 : rim.Darkest);
		// Starts at the same corner as the level before but is 2 shorter each way, so a strip of
		// that one remains along the far sides, as the inside of the rim.
		house.Level(x, y - 8, left - 6, right - 6, isWinter ? Frost2 : floor);
		if (!isWinter)
			return;
		// The box is white only on top; this lets snow hang over both near sides of the rim.
		house.Slope(x, y - 5, -left, -1, White, 3);
		house.Slope(x, y - 5, right, -1, White, 3);
	}

	/// <summary>
	/// Its table and pole stand at x, y. The canopy comes after the pole and hides its upper part.
	/// </summary>
	private static void Parasol(Picture roof, int x, int y, Ramp tones)
	{
		roof.Ellipse(x, y - 4, 8, 4, Stone2);
		roof.Ellipse(x, y - 6, 8, 4, White);
		roof.Rect(x - 1, y - 20, 2, 20, Wood2);
		for (int i = -13; i < 13; i++)
		{
			// Measured at the middle of a column, this stays between -1 and 1, so the root below
			// is never of a negative number.
			double side = (i + .5) / 13;
			int rim = y - 18 + (int)Math.Round(5 * Math.Sqrt(1 - side * side));
			int top = y - 29 + (int)(Math.Abs(side) * 11);
			// Near the middle, i = 0, the canopy goes from y - 29 to y - 13; at i = 12 only from y
			// - 19 to y - 17. The stripes are 5, 5, 6, 5 and 5 columns wide, coloured at the
			// middle and both ends, with darker tones on the right.
			roof.Column(x + i, top, rim - top, Math.Abs(i + .5) is < 3 or > 8 ? (i > 5 ? tones.Dark : tones.Base) : i > 0 ? Earth3 : Cream);
		}
		roof.Rect(x - 1, y - 31, 2, 3, tones.Dark);
	}
}
