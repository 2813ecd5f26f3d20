/*
 * Paints three kinds of tents, each as a sprite with its own shadow, and lets Fill put them on the
 * sheet in three colours. The ridge tent is made of two flat pictures that are skewed into place,
 * the dome tent of a drawing in letters. The bell tent is computed: BellPoint turns an angle, a
 * distance and a height into a place on the sprite, and BellWall, BellScallop and BellRoof collect
 * such places into polygons. In each, later layers cover earlier ones, so the order of drawing
 * matters.
 */
using System;
using System.Collections.Generic;
using System.Linq;
using static Paint.Colour;

namespace Paint;

internal static class Tents
{
	/// <summary>d s b l the tent's tones from dark to light, y Y door, c w its frame, o window</summary>
	private const string DOME =
		"""
		.....................llll.....................
		...................llllllll...................
		.................llllllllllll.................
		................lllllllllllbbb................
		..............bbbblllllllbbbbbbb..............
		.............bbbbbbblllbbbbbbbbbb.............
		............bbbbbbbbbblbbbbbbbbbbb............
		...........bbbbbbbbbbblbbbbbbbbbbss...........
		..........bbbbbbwwbbbblbbbbbbbbsssss..........
		.........bbbbbwwwwwbbblbbbbbbssssssss.........
		.........bbbbwwyYYwbbblbbbbssssssssss.........
		........bbbbwwyyYywwbblbbsssssssssssss........
		.......bbbbwwyyyYywwbblsssssssbbbssssss.......
		......bbbbwwwyyYYywwbblsssssbbbbobbsssss......
		......bbbbwwyyyYyywwbblsssssbboooobsssss......
		.....bbbbwwyyyyYyywwbblssssboooooobbsssss.....
		.....bbbbwwyyyYYyywwbblssssbooooooobsssss.....
		....bbbbwwyyyyYyyywwbblssssbooooooobbsssss....
		...bbbbbwwyyyyYyyywwbblssssbooooooobbssssss...
		...bbbbwwyyyyyYyyywwbblssssboooooooobssssss...
		..bbbbbccyyyyYYyyywwbblssssboooooooobsssssss..
		..bbbbbccyyyyYyyyywwbblssssbooooooobbsssssss..
		.bbbbbccYYyyyYyyyywwbblssssbboooooobsssssssss.
		.bbbbbccYYYYYYyyyywwbblsssssbooooobbsssssssss.
		dddbbbccYYYYYYyyyywbbblsssssbboobbbssssssssddd
		.ddddbcYYYYYYYYYyycbbblssssssbbbbbsssssssdddd.
		...ddddYYYYYYYYYYYcbbblssssssssssssssssdddd...
		.....ddddYYYYYYYYccbbblssssssssssssssdddd.....
		.......ddddYYYYYYccbbblssssssssssssdddd.......
		.........ddddYYYYccbbblssssssssssdddd.........
		...........ddddYYccbbblssssssssdddd...........
		.............ddddcbbbblssssssdddd.............
		...............ddddbbblssssdddd...............
		.................ddddblssdddd.................
		...................dddddddd...................
		.....................dddd.....................
		""";

	public static void Fill(Sheet sheet)
	{
		foreach (var (colour, canvas) in ((string, Ramp)[])[("red", Ramp.Red), ("blue", Ramp.Blue), ("teal", Ramp.Teal)])
		{
			sheet.Add($"ridge-tent-{colour}", RidgeTent(canvas));
			sheet.Add($"dome-tent-{colour}", DomeTent(canvas));
			sheet.Add($"bell-tent-{colour}", BellTent(canvas));
			sheet.EndRow();
		}
	}

	/// <summary>On 1 x 1 cell.</summary>
	public static Sprite RidgeTent(Ramp? canvas = null)
	{
		canvas ??= Ramp.Red;
		Sprite tent = new(58, 51, (29, 46));
		tent.Shadow.Level(29, 49, 28, 28, Ink);
		// The two faces slope in opposite directions, the gable to the left and the roof to the
		// right of a shared front edge.
		tent.Skew(RidgeGable(canvas), 5, 15, 1);
		tent.Skew(RidgeRoof(canvas), 16, 21, -1, lean: 2);
		// Cream edging over the seams: two rows per column along the roof, one per column along
		// the gable. It has to follow both faces, or they would cover it.
		for (int i = 0; i < 14; i++)
			tent.Column(15 + i, 20 + 2 * i, 2, Cream);
		for (int i = 0; i < 13; i++)
			tent.Column(15 - i, 21 + i, 2, Cream);
		tent.Outline();
		// Drawn after the outline, so it stays a bare line without an edge of its own.
		tent.Column(16, 18, 3, Wood1); // the pole
		return tent;
	}

	/// <summary>On 1 x 1 cell.</summary>
	public static Sprite DomeTent(Ramp? canvas = null, Colour door = Yellow, Colour? window = null)
	{
		canvas ??= Ramp.Blue;
		Sprite tent = new(54, 50, (27, 47));
		tent.Shadow.Level(27, 45, 27, 27, Ink);
		// Colours belong to the letters by position, so both lists must keep the same order. The
		// door's second tone is derived from the first, and without a window colour the opening
		// takes the darkest tone of the canvas.
		Picture dome = new(DOME, "dsblyYcwo",
			canvas.Darkest, canvas.Dark, canvas.Base, canvas.Light, door, Palette.Darker(door), Cream, White, window ?? canvas.Darkest);
		tent.Paste(dome, 4, 7);
		tent.Outline();
		return tent;
	}

	/// <summary>On 2 x 2 cells. A low round wall, and stripes from the tip down to its rim.</summary>
	public static Sprite BellTent(Ramp? canvas = null, Ramp? stripes = null)
	{
		canvas ??= Ramp.Teal;
		stripes ??= Ramp.Cream;
		Sprite tent = new(92, 92, (46, 86));
		tent.Shadow.Ellipse(46, 62, 40, 20, Ink);
		// The wall is painted three times, each time lower: what stays visible is a light band
		// from 10 down to 4.5, a darker one down to 1.3 and a wooden foot.
		tent.Polygon(BellWall(BELL_WALL), Earth2);
		tent.Polygon(BellWall(4.5), Earth3);
		tent.Polygon(BellWall(1.3), Wood2);
		for (int number = -5; number <= 5; number++)
		{
			// The dark scallop hangs 1.3 lower than the striped one painted over it, and that
			// margin is left as its shadow.
			tent.Polygon(BellScallop(18 * number, BELL_WALL - 1, BELL_WALL + 2), canvas.Dark);
			tent.Polygon(BellScallop(18 * number, BELL_WALL + .3, BELL_WALL + .5), Stripe(number).Base);
		}
		// Stripes -9 to 10, each 18 degrees wide, close the circle of 360. The one with the
		// greatest distance from 0 is at the back and goes first, so that those in front cover it.
		foreach (int number in Enumerable.Range(-9, 20).OrderByDescending(Math.Abs)) // from back to front
		{
			Ramp tones = Stripe(number);
			int start = 18 * number - 9;
			int end = 18 * number + 9;
			tent.Polygon(BellRoof(start, end), tones.Base);
			// The light part begins at slightly different heights in neighbouring stripes, so its
			// edge is not one smooth ring.
			tent.Polygon(BellRoof(start, end, number % 2 == 0 ? .56 : .609), tones.Light);
			// Beyond 70 degrees on either side the roof is in shade. A stripe across that limit is
			// split: number 4 goes from 63 to 81 and is dark from 70 on.
			if (end > 70)
				tent.Polygon(BellRoof(Math.Max(start, 70), end), tones.Dark);
			if (start < -70)
				tent.Polygon(BellRoof(start, Math.Min(end, -70)), tones.Dark);
		}
		// A wooden cap in two tones over the tips of the stripes, which all meet in one point.
		tent.Polygon(BellRoof(-90, 90, .88), Wood2);
		tent.Polygon(BellRoof(-90, 90, .92), Wood3);
		PaintBellDoor(tent);
		tent.Outline();
		// The tip of the roof: BellPoint gives 46, 60 - 54 = 6 for it. Whoever changes BELL_TOP
		// must move the flag too. It follows the outline, so it gets none.
		PaintFlag(tent, 46, 6);
		return tent;

		// The number of stripes round the tent is even, so the colours also alternate where the
		// circle closes. Comparing with 0 works for negative numbers as well, whose remainder is
		// -1.
		Ramp Stripe(int number) => number % 2 == 0 ? canvas : stripes;
	}

	private static Picture RidgeGable(Ramp canvas)
	{
		Picture gable = new(24, 20, canvas.Base);
		gable.CutGable();
		gable.ShadeTop();
		for (int y = 5; y < 20; y++)
		{
			// The opening widens downwards from 1 column at row 5 to 11 at row 19, with dark
			// canvas on its left and the flap on its right.
			int half = (int)((y - 3) * .34);
			gable.Row(12 - half, y, 2 * half + 1, y < 10 ? Wood1 : Plum);
			gable[11 - half, y] = canvas.Dark;
			gable.Row(13 + half, y, 2, canvas.Light); // the flap, tied back
			gable[15 + half, y] = canvas.Dark;
		}
		gable.Rect(7, 17, 11, 2, Blue3); // a sleeping bag
		gable.Rect(7, 17, 3, 2, White);
		gable.Row(0, 19, 24, canvas.Dark);
		return gable;
	}

	private static Picture RidgeRoof(Ramp canvas)
	{
		ReadOnlySpan<int> sags = [0, 0, 1, 1, 2, 2, 1, 1, 0, 0];
		Picture roof = new(24, 32, canvas.Base);
		for (int x = 0; x < 24; x++)
		{
			// The same sag lowers the end of the light zone and the start of the dark one, so the
			// folds run through the whole cloth. The dark part gets shorter by as much and still
			// ends at row 32.
			int sag = sags[x % sags.Length];
			roof.Column(x, 0, 7 + sag, canvas.Light);
			roof.Column(x, 21 + sag, 11 - sag, canvas.Dark);
		}
		roof.Column(12, 3, 25, canvas.Dark);
		roof.Rect(0, 29, 24, 2, Cream);
		roof.Row(0, 31, 24, Earth3);
		return roof;
	}

	/// <summary>
	/// The rim of the roof. Walls and scallops use 1.5 less, so the roof juts out over them.
	/// </summary>
	private const int BELL_RADIUS = 27;
	private const int BELL_WALL = 10;
	private const int BELL_TOP = 54;

	/// <summary>Where something shows that stands round the middle, at an angle from the front.</summary>
	private static (double X, double Y) BellPoint(double degrees, double distance, double height)
	{
		// The 45 degrees turn angle 0 towards the viewer. At distance 27 and height 0 it gives
		// (46, 79.1), while 90 gives about (7.8, 60): positive angles go to the left, and a circle
		// appears twice as wide as high.
		double angle = double.DegreesToRadians(degrees + 45);
		double column = distance * Math.Cos(angle);
		double row = distance * Math.Sin(angle);
		return (46 + column - row, 60 + (column + row) / 2 - height);
	}

	private static List<(double X, double Y)> BellWall(double height)
	{
		List<(double X, double Y)> corners = [];
		// Only the half in front is needed. The corners go along the foot and come back along the
		// top, so that the polygon doesn't cross itself.
		for (int angle = -90; angle <= 90; angle += 3)
			corners.Add(BellPoint(angle, BELL_RADIUS - 1.5, 0));
		for (int angle = 90; angle >= -90; angle -= 3)
			corners.Add(BellPoint(angle, BELL_RADIUS - 1.5, height));
		return corners;
	}

	/// <summary>A round end of a stripe, hanging over the wall.</summary>
	private static List<(double X, double Y)> BellScallop(int middle, double low, double high)
	{
		List<(double X, double Y)> corners = [];
		for (int degrees = -90; degrees <= 90; degrees += 10)
		{
			double turn = double.DegreesToRadians(degrees);
			// The sine spreads the corners over the stripe's 18 degrees, and the cosine lets its
			// middle hang 4.4 below low, while its ends stay at low.
			corners.Add(BellPoint(middle + 9 * Math.Sin(turn), BELL_RADIUS - 1.5, low - 4.4 * Math.Cos(turn)));
		}
		corners.Add(BellPoint(middle + 9, BELL_RADIUS - 1.5, high));
		corners.Add(BellPoint(middle - 9, BELL_RADIUS - 1.5, high));
		return corners;
	}

	/// <param name="start">Angle from the front.</param>
	/// <param name="end">Angle from the front.</param>
	/// <param name="up">Where the piece ends: 0 at the rim, 1 at the tip.</param>
	private static List<(double X, double Y)> BellRoof(int start, int end, double up = 0)
	{
		// Height and distance change evenly from rim to tip: up = .5 gives height 32 and distance
		// 13.5. The piece is a fan from the tip to that ring, so a greater up leaves a smaller
		// cap.
		double height = BELL_WALL + up * (BELL_TOP - BELL_WALL);
		double distance = BELL_RADIUS * (1 - up);
		List<(double X, double Y)> corners = [BellPoint(0, 0, BELL_TOP)];
		// Both ends are included, so neighbouring stripes share an edge and leave no gap.
		for (int angle = start; angle <= end; angle++)
			corners.Add(BellPoint(angle, distance, height));
		return corners;
	}

	/// <summary>An opening under flaps that are tied aside, with a lamp inside and a rug in front.</summary>
	private static void PaintBellDoor(Picture tent)
	{
		// Flaps, their shaded inside and the dark opening, each over the one before. These places
		// are fixed numbers, not taken from BellPoint, so they don't follow a change of the tent's
		// measures.
		tent.Polygon([(32.5, 37.5), (32, 76.5), (13, 67), (13, 57)], White);
		tent.Polygon([(32.8, 40.2), (31, 66.2), (30.6, 76.4), (15, 67.2), (14.8, 56.6)], Earth3);
		tent.Polygon([(28.4, 44.4), (29, 75.8), (14, 68.8), (14.4, 58.2)], Wood1);
		tent.Row(22, 56, 3, Orange);
		tent.Rect(22, 57, 3, 4, Yellow);
		tent[23, 58] = White;
		// The rug drops one row every two columns, the slope that BellPoint gives to lines on the
		// ground, and changes colour at each step.
		for (int i = 0; i < 10; i++)
			tent.Column(16 + i, 67 + i / 2, 3, i / 2 % 2 == 0 ? Red2 : Red3);
	}

	/// <summary>On a pole that stands on <paramref name="x"/>, <paramref name="y"/>.</summary>
	private static void PaintFlag(Picture tent, int x, int y)
	{
		tent.Column(x, y - 9, 10, Wood1);
		// Each sag is taken off above and below, so the heights 7, 7, 5, 5, 3, 3, 1 taper to a
		// point.
		ReadOnlySpan<int> sags = [0, 0, 1, 1, 2, 2, 3];
		for (int i = 0; i < sags.Length; i++)
			tent.Column(x + 1 + i, y - 9 + sags[i], 7 - 2 * sags[i], i < 4 ? Red3 : Red2);
	}
}
