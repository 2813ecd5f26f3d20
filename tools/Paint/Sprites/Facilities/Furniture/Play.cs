/*
 * Draws things for play and leisure, mostly onto a Sprite that the caller passes in; StringLights
 * makes, outlines and returns its own. Curved or sloping parts are painted column by column, with
 * i counting from left to right and a division of i giving the slope. Later shapes cover earlier
 * ones, so things further back are listed first. Two methods depend on where Outline is called:
 * Bicycles adds its bicycle after it, and StringLights its cord.
 */
using System;
using static Paint.Colour;

namespace Paint;

/// <summary>For play and leisure.</summary>
internal static partial class Furniture
{
	private static void Swing(Sprite thing)
	{
		ShadeBetween(thing, X - 15, Y - 5, 36, 1);
		foreach (var (x, y) in ((int, int)[])[(X - 17, Y - 4), (X + 14, Y + 11)])
		{
			thing.Line(x, y, x + 5, y - 34, Wood3);
			thing.Line(x + 1, y, x + 6, y - 34, Wood4);
			thing.Line(x + 10, y - 5, x + 5, y - 34, Wood2);
		}
		// The beam drops 15 rows over its 32 columns, as the second frame stands 15 rows lower
		// than the first. The chains below begin on the row under it.
		for (int i = 0; i < 32; i++)
			thing.Column(X - 13 + i, Y - 39 + i / 2, 3, i % 8 < 4 ? Red2 : Red3);
		thing.Line(X - 5, Y - 32, X - 7, Y - 5, Stone4);
		thing.Line(X + 6, Y - 27, X + 4, Y, Stone4);
		for (int i = 0; i < 13; i++)
			thing.Column(X - 8 + i, Y - 5 + i / 2, 3, i == 0 ? Orange : Yellow);
	}

	private static void Sandpit(Sprite thing)
	{
		thing.Box(X, Y + 11, 22, 22, 4, Wood5, Wood4, Wood3);
		// Both sides are 4 shorter than the frame, which leaves a rim of wood all round.
		thing.Level(X, Y + 5, 18, 18, Earth2);
		thing.Level(X - 1, Y + 3, 12, 12, Earth3);
		thing.Paste(Typed.Picture("...e.e... ..eeeee.. .eepeee.. eeeeeeee."), X - 10, Y - 8);
		thing.Paste(Typed.Picture("k..k. rrrrr rRRrr .rrr."), X + 5, Y - 4);
	}

	private static void RockingDuck(Sprite thing)
	{
		Shade(thing, 11);
		foreach (int y in (int[])[0, 3, 6])
			thing.Rounded(X - 3, Y - 8 + y, 7, 2, 0, Stone2);
		thing.Ellipse(X + 2, Y - 14, 12, 7, Orange);
		thing.Ellipse(X + 1, Y - 15, 11, 6, Yellow);
		thing.Ellipse(X - 8, Y - 25, 7, 7, Yellow);
		thing.Ellipse(X - 9, Y - 27, 4, 3, Straw);
		thing.Rect(X - 18, Y - 25, 5, 3, Red3);
		thing.Column(X - 11, Y - 28, 3, Ink);
		thing.Rect(X - 4, Y - 22, 8, 2, Wood2);
	}

	private static void Hammock(Sprite thing)
	{
		ShadeBetween(thing, X - 22, Y - 7, 45, 1);
		Post(thing, X - 22, Y - 7, 22, 4);
		Post(thing, X + 19, Y + 12, 22, 4);
		for (int i = 0; i < 38; i++)
		{
			// This is nearly 1 at both ends and nearly 0 in the middle. The cloth sags 0 rows at i
			// = 0 and 11 at i = 18, and is 1 and 9 deep there; the + 1 keeps the ends from
			// vanishing.
			double side = Math.Abs(i - 18.5) / 19;
			int sag = (int)(12 * (1 - side * side));
			int y = Y - 26 + i / 2 + sag;
			int depth = (int)(9 * (1 - Math.Pow(side, 4))) + 1;
			Colour tone = i / 4 % 3 == 0 ? Orange : i / 4 % 3 == 1 ? Cream : Teal2;
			thing.Column(X - 18 + i, y - depth / 2, depth, tone);
		}
	}

	private static void Drums(Sprite thing)
	{
		Shade(thing, 17, 6);
		foreach (var (x, y, radius, height, tones) in ((int, int, int, int, Ramp)[])[(X + 9, Y - 3, 7, 10, Ramp.Teal), (X - 5, Y + 2, 10, 15, Ramp.Red)])
		{
			thing.Ellipse(x, y, radius, radius * .45, tones.Dark);
			// Adding 20 keeps the remainder from going negative, which would turn the left half
			// plain yellow; it is enough for a radius up to 20.
			for (int i = -radius; i < radius; i++)
				thing.Column(x + i, y - height, height, i > radius / 2 ? tones.Dark : (i + 20) % 6 < 3 ? Yellow : tones.Base);
			thing.Ellipse(x, y - height, radius, radius * .45, Cream);
			thing.Ellipse(x - 1, y - height - 1, radius * .6, radius * .25, White);
		}
	}

	private static void Easel(Sprite thing)
	{
		Shade(thing, 13, 5);
		thing.Line(X - 9, Y + 2, X, Y - 36, Wood2);
		thing.Line(X + 11, Y + 4, X + 2, Y - 36, Wood3);
		// The sky and the grass stop one pixel short of each edge, so the cream ground remains as
		// a border.
		Picture canvas = new(22, 17, Cream);
		canvas.Rect(1, 1, 20, 8, Water4);
		canvas.Rect(1, 9, 20, 7, Grass3);
		canvas.Ellipse(7, 8, 4, 4, Leaf3);
		canvas.Ellipse(16, 5, 2.4, 2.4, Yellow);
		thing.Skew(canvas, X - 11, Y - 33, 1);
		thing.Slope(X - 12, Y - 15, 24, 1, Wood3, 2);
	}

	private static void Telescope(Sprite thing)
	{
		Shade(thing, 11);
		foreach (int x in (int[])[X - 8, X, X + 8])
			thing.Line(X, Y - 18, x, Y + (x == X ? 4 : 0), Wood3);
		// The tube climbs to the left. Only i = 0 passes the test for Ink, 16 and 17 form the
		// yellow ring, and from 18 on the tube is 8 deep instead of 6.
		for (int i = 0; i < 24; i++)
			thing.Column(X + 10 - i, Y - 20 - i / 2, i > 17 ? 8 : 6, i > 17 ? Stone3 : i > 15 ? Yellow : i % 3 == 0 && i < 3 ? Ink : Blue2);
		for (int i = 3; i < 16; i++)
			thing[X + 10 - i, Y - 20 - i / 2] = Blue3;
	}

	private static void Canoes(Sprite thing)
	{
		Shade(thing, 20, 7);
		Post(thing, X - 12, Y - 2, 22);
		Post(thing, X + 10, Y + 8, 22);
		foreach (var (y, tones) in ((int, Ramp)[])[(Y - 1, Ramp.Red), (Y - 13, Ramp.Teal)])
			for (int i = 0; i < 46; i++)
			{
				// The high powers keep the hull even and bend only its ends: at i = 0 it is raised
				// by 4 and 1 deep, in the middle raised by 0 and 8 deep.
				double side = Math.Abs(i - 22.5) / 23;
				int up = (int)(5 * Math.Pow(side, 3));
				int depth = (int)(8 * (1 - Math.Pow(side, 5))) + 1;
				thing.Column(X - 23 + i, y - 12 + i / 3 - up, depth, tones.Dark);
				thing.Column(X - 23 + i, y - 12 + i / 3 - up, Math.Min(depth, 4), tones.Base);
				thing[X - 23 + i, y - 12 + i / 3 - up] = Cream;
			}
	}

	/// <summary>One leans on a rail: several would be a tangle of wheels.</summary>
	private static void Bicycles(Sprite thing)
	{
		ShadeBetween(thing, X - 15, Y + 7, 32, -1);
		Post(thing, X - 18, Y + 3, 12);
		Post(thing, X + 15, Y - 13, 12);
		thing.Slope(X - 17, Y - 8, 34, -1, Wood4, 3);
		// Only the posts and the rail are outlined here; the thin tubes of the bicycle would clot
		// if they were painted before this.
		thing.Outline();
		PaintBicycle(thing, X - 1, Y + 4, Ramp.Red);
	}

	private static void PaintBicycle(Sprite thing, int x, int y, Ramp tones)
	{
		(int X, int Y) rear = (x - 10, y);
		(int X, int Y) front = (x + 11, y - 10);
		foreach (var (hubX, hubY) in ((int, int)[])[rear, front])
		{
			// Each wheel is cut out on a picture of its own, because painting None straight onto
			// the sprite would erase the rail behind it.
			Picture wheel = new(thing.Width, thing.Height);
			wheel.Ellipse(hubX + .5, hubY + .5, 6, 7.4, Stone4);
			wheel.Ellipse(hubX + .5, hubY + .5, 4.8, 6.2, None);
			thing.Paste(wheel, 0, 0);
			thing.Rect(hubX, hubY, 2, 2, Stone2);
		}
		(int X, int Y) pedals = (x - 1, y - 2);
		(int X, int Y) saddle = (x - 5, y - 14);
		(int X, int Y) handles = (x + 7, y - 20);
		foreach (var (from, to) in (((int X, int Y), (int X, int Y))[])
			[(rear, pedals), (pedals, saddle), (rear, saddle), (saddle, handles), (pedals, handles), (handles, front)])
		{
			// Each tube is two lines, the darker one a row lower, so it looks round.
			thing.Line(from.X, from.Y, to.X, to.Y, tones.Base);
			thing.Line(from.X, from.Y + 1, to.X, to.Y + 1, tones.Dark);
		}
		thing.Rect(saddle.X - 4, saddle.Y - 3, 8, 3, Wood1);
		thing.Line(handles.X - 3, handles.Y - 5, handles.X + 3, handles.Y - 2, Stone4);
		thing.Line(handles.X, handles.Y - 3, handles.X, handles.Y, Stone3);
	}

	private static void Fireworks(Sprite thing)
	{
		Shade(thing, 14);
		thing.Box(X, Y + 6, 13, 13, 8, Wood5, Wood4, Wood3);
		// From the back to the front, so that nearer rockets cover the feet of those behind.
		foreach (var (x, y, tones) in ((int, int, Ramp)[])[(X, Y - 9, Ramp.Blue), (X - 7, Y - 5, Ramp.Red), (X + 7, Y - 5, Ramp.Teal), (X, Y - 1, Ramp.Red)])
		{
			thing.Rect(x - 2, y - 13, 5, 13, tones.Base);
			thing.Column(x + 2, y - 13, 13, tones.Dark);
			thing.Row(x - 2, y - 9, 5, Yellow);
			thing.Polygon([(x - 3, y - 13), (x + .5, y - 19), (x + 4, y - 13)], Yellow);
		}
	}

	/// <summary>Their cord is thinner than an outline.</summary>
	private static Sprite StringLights()
	{
		Sprite lights = new(2 * X, Y + 16, (X, Y));
		ShadeBetween(lights, X - 22, Y - 8, 45, 1);
		Post(lights, X - 22, Y - 8, 34);
		Post(lights, X + 20, Y + 12, 34);
		// The bulbs hang at 3, 10, 17, 24, 31 and 38, and i / 7 turns these into 0 to 5, so BRIGHT
		// needs at least six colours.
		for (int i = 3; i < 41; i += 7)
			lights.Rounded(X - 22 + i, GetCord(i) + 1, 4, 5, 1, BRIGHT[i / 7]);
		lights.Outline();
		// Painted after the outline, the cord stays one pixel thick.
		for (int i = 0; i < 41; i++)
			lights[X - 20 + i, GetCord(i)] = Ink;
		return lights;

		// The cord lies at Y - 41 for 0, Y - 23 for 20 and Y - 21 for 40: a slope of one in two,
		// plus a sag of 8 in the middle.
		static int GetCord(int along) => Y - 41 + along / 2 + (int)(8 * (1 - (along - 20) * (along - 20) / 400.0));
	}

	private static void Flagpole(Sprite thing)
	{
		Shade(thing, 8);
		thing.Box(X, Y + 3, 5, 5, 4, Stone4, Stone3, Stone2);
		thing.Rect(X - 1, Y - 48, 2, 48, White);
		for (int i = 0; i < 20; i++)
		{
			// The wave runs from -2 to 2. The emblem is pasted flat, yet stays on the cloth, as Y
			// - 45 to Y - 37 is covered at any wave.
			int wave = (int)Math.Round(1.6 * Math.Sin(i / 3.0));
			thing.Column(X + 1 + i, Y - 47 + wave, 13, Teal1);
			thing.Column(X + 1 + i, Y - 47 + wave, 4, Teal2);
		}
		thing.Paste(Typed.Picture("...p... ..ppp.. .pp.pp. pp...pp"), X + 7, Y - 42);
	}
}
