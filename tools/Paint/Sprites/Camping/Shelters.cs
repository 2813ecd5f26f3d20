/*
 * Draws tents and tarps from measures given in pixels. Most methods call Start, which makes the
 * sprite, its shadow and the middle of the ground, then paint from back to front and outline the
 * result. Cabin instead builds two walls and a cloth for Carpentry to join. Poles, ropes and pegs
 * that should stay thin are drawn after the outline. AtNight takes any finished tent and lights it
 * by its colours, so the choice of Plum, Wood1, Water2 or Water3 in a shape also decides what
 * shines.
 */
using System;
using static Paint.Colour;

namespace Paint;

/// <summary>Tents and tarps of any size. Their anchor is the middle of the ground that they cover.</summary>
internal static class Shelters
{
	/// <summary>One pole in the middle, and four sides that meet on it.</summary>
	/// <param name="half">Half of its breadth.</param>
	/// <param name="height">Of the pole.</param>
	/// <param name="canvas">Of the sides.</param>
	/// <param name="trim">Runs along the lower edges.</param>
	/// <param name="stripes">Of the same cloth, across the sides.</param>
	public static Sprite Pyramid(int half, int height, Ramp canvas, Ramp trim, bool stripes = false)
	{
		var (tent, x, y) = Start(half, height);
		(double X, double Y) tip = (x, y - height);
		(double X, double Y) near = (x, y + half / 2.0);
		(double X, double Y) left = (x - half, y);
		(double X, double Y) right = (x + half, y);
		// The left side gets a lighter tone than the right one, as if light came from the left.
		tent.Polygon([tip, near, left], canvas.Base);
		tent.Polygon([tip, near, right], canvas.Dark);
		if (stripes)
			for (double up = .14; up < .9; up += .28)
			{
				tent.Polygon([Between(left, tip, up), Between(near, tip, up), Between(near, tip, up + .13), Between(left, tip, up + .13)], trim.Light);
				tent.Polygon([Between(right, tip, up), Between(near, tip, up), Between(near, tip, up + .13), Between(right, tip, up + .13)], trim.Base);
			}
		tent.Polygon([tip, Between(left, tip, .62), Between(near, tip, .62)], canvas.Light);
		tent.Polygon([tip, Between(right, tip, .62), Between(near, tip, .62)], canvas.Base);
		tent.Polygon([left, near, Between(near, tip, .07), Between(left, tip, .07)], trim.Light);
		tent.Polygon([right, near, Between(near, tip, .07), Between(right, tip, .07)], trim.Base);
		PaintOpening(tent, Between(left, near, .28), Between(left, near, .78), Between(Between(left, near, .55), tip, .52));
		tent.Outline();
		// Five rows end on the tip itself, so four of them stick out above the cloth.
		tent.Column(x, y - height - 4, 5, Wood1);
		return tent;
	}

	/// <summary>Hoops in a row; the door is in the end at the lower left.</summary>
	/// <param name="half">Of its breadth.</param>
	/// <param name="height">Of the hoops.</param>
	/// <param name="length">Across the screen.</param>
	/// <param name="canvas">Of all.</param>
	/// <param name="hoops">Their colour.</param>
	public static Sprite Tunnel(int half, int height, int length, Ramp canvas, Colour hoops)
	{
		// The tunnel runs aslant, so the room above its middle has to hold the hoops and also a
		// quarter of the length by which its far end is raised.
		var (tent, x, y) = Start((length + half) / 2 + 6, height + length / 4);
		int left = x - length / 2;
		// Slices run from the far end at the upper right to the near one, so that nearer slices
		// cover those behind. Two steps to the left go one row down.
		for (int i = length; i >= 0; i--)
		{
			int middle = left + i;
			int bottom = y + length / 4 - i / 2;
			// Counting from the door keeps a hoop at the front. A length of 26 gives hoops at 20,
			// 10 and 0, and a length of 48 at 48, 32, 16 and 0.
			bool hoop = i % Math.Max(10, length / 3) == 0;
			for (int across = -half; across <= half; across++)
			{
				double side = across / (double)half;
				// Half an ellipse: the full height in the middle and 0 at both edges.
				int top = (int)Math.Round(height * Math.Sqrt(1 - side * side));
				int floor = bottom + across / 2;
				Colour tone = side < -.55 || side > .72 ? canvas.Dark : side is > -.3 and < .1 ? canvas.Light : canvas.Base;
				tent.Column(middle + across, floor - top, top, hoop ? hoops : tone);
			}
		}
		// The end with the door.
		for (int across = -half; across <= half; across++)
		{
			double side = across / (double)half;
			int top = (int)Math.Round(height * Math.Sqrt(1 - side * side));
			int floor = y + length / 4 + across / 2;
			tent.Column(left + across, floor - top, top, canvas.Base);
			tent.Column(left + across, floor - top, 2, hoops);
			// The door is a smaller arch, .56 as broad and .8 as high, and runs from -1 to 1
			// across. Beyond .3 its flap covers the dark inside again.
			double door = across / (half * .56);
			if (Math.Abs(door) < 1)
			{
				int opening = (int)Math.Round(height * .8 * Math.Sqrt(1 - door * door));
				tent.Column(left + across, floor - opening, opening, Plum);
				if (door > .3)
					tent.Column(left + across, floor - opening, opening, canvas.Light);
			}
		}
		tent.Outline();
		return tent;
	}

	/// <summary>A steep cone of skins, with the poles sticking out.</summary>
	public static Sprite Tipi(int half, int height, Ramp canvas, Ramp band)
	{
		var (tent, x, y) = Start(half, height + 10);
		// The poles go first and start four rows below the tip, so the cone hides their lower
		// ends.
		foreach (int lean in (int[])[-6, -2, 3, 7])
		{
			tent.Line(x, y - height + 4, x + lean, y - height - 8, Wood2);
			tent.Line(x + 1, y - height + 4, x + lean + 1, y - height - 8, Wood3);
		}
		for (int row = 0; row <= height + half / 2; row++)
			for (int column = x - half; column <= x + half; column++)
			{
				double side = (column + .5 - x) / half;
				double down = GetWayDown(side, row);
				if (down > 1)
					continue;
				// Dividing by the way down gives the place around the cone, which is the same
				// along a line from the tip, so shades keep straight edges. The lower limit avoids
				// a division by zero at the tip.
				double around = side / Math.Max(down, .01);
				Colour tone = around > .5 ? canvas.Dark : around < -.6 ? canvas.Base : canvas.Light;
				// Two bands circle the cone, a broad one near the ground and a narrow one halfway
				// up.
				if (down is > .8 and < .92 or > .44 and < .5)
					tone = around > .5 ? band.Dark : band.Base;
				tent[column, y - height + row] = tone;
			}
		PaintOpening(tent, (x - half * .62, y + half * .36), (x - half * .12, y + half * .48), (x - half * .18, y - height * .42));
		tent.Outline();
		return tent;

		// How far a place on the cone is from its tip; 1 on the ground.
		double GetWayDown(double side, int row)
		{
			// The row grows with the way down, so halving the range finds it. No way shorter than
			// side can reach this column. For half 30, height 50 and side 0, row 65 = 50 + 15
			// gives 1, the front edge on the ground.
			double low = Math.Abs(side);
			double high = 1.1;
			// The place lies outside the slanting edge, and 2 makes the caller skip it.
			if (low * height > row)
				return 2;
			// Twelve halvings narrow the range to less than a thousandth.
			for (int i = 0; i < 12; i++)
			{
				double middle = (low + high) / 2;
				if (middle * height + half / 2.0 * Math.Sqrt(Math.Max(0, middle * middle - side * side)) < row)
					low = middle;
				else
					high = middle;
			}
			return low;
		}
	}

	/// <summary>A round house of felt.</summary>
	public static Sprite Yurt(int half, int height, Ramp canvas, Ramp pattern)
	{
		var (tent, x, y) = Start(half, height + half / 2);
		int wall = height / 2;
		for (int column = x - half; column < x + half; column++)
		{
			// Measuring at the middle of the pixel keeps side between -1 and 1, which Sqrt and
			// Asin need.
			double side = (column + .5 - x) / half;
			int bottom = (int)Math.Round(y + half / 2.0 * Math.Sqrt(1 - side * side));
			Colour tone = side > .5 ? canvas.Dark : side < -.6 ? canvas.Base : canvas.Light;
			tent.Column(column, bottom - wall, wall, tone);
			// This is the distance along the round wall, not across the screen, so the pattern
			// grows narrower towards the edges. The mask with 7 also keeps its rhythm for negative
			// steps, where a remainder would turn negative.
			int step = (int)Math.Round(Math.Asin(side) * half);
			tent.Column(column, bottom - wall + 3, 3, (step & 7) < 4 ? pattern.Base : pattern.Dark);
			tent[column, bottom - 1] = Wood3;
		}
		for (int row = 0; row < half + 6; row++)
			for (int column = x - half - 2; column < x + half + 2; column++)
			{
				double side = (column + .5 - x) / (half + 2);
				int top = y - wall - half / 2 - 2 + row;
				// The front edge of the roof, two pixels wider than the wall on either side.
				// Pixels below it are skipped, as are those outside the slopes that run down from
				// the top.
				double rim = y - wall + (half + 2) / 2.0 * Math.Sqrt(Math.Max(0, 1 - side * side));
				if (top > rim || Math.Abs(side) * (half / 2 + 4) > row + 1.5)
					continue;
				tent[column, top] = top > rim - 2 ? pattern.Dark : side > .35 ? canvas.Base : canvas.Light;
			}
		tent.Ellipse(x, y - wall - half / 2.0 + 1, 5, 2.6, pattern.Base);
		tent.Ellipse(x, y - wall - half / 2.0, 3, 1.4, Wood1);
		int doorX = x - half / 3;
		// .47 is about half of the root of 1 - 1/9, the depth of the round wall a third of the way
		// to the left, so the door stands on the wall's foot.
		int doorY = y + (int)(half * .47);
		for (int i = 0; i < 10; i++)
		{
			tent.Column(doorX - 5 + i, doorY - wall + 3 + i / 4, wall - 3, Red2);
			// Beginning one row lower and leaving out both outer columns keeps a Red2 frame around
			// the dark.
			if (i is > 0 and < 9)
				tent.Column(doorX - 5 + i, doorY - wall + 4 + i / 4, wall - 4, Plum);
		}
		tent.Outline();
		return tent;
	}

	/// <summary>A house of cloth with windows.</summary>
	public static Sprite Cabin(int width, int length, Ramp canvas, Ramp roof)
	{
		// The walls are 12 high, and the gable adds three quarters of its width: 33 rows for a
		// width of 28.
		Picture gable = new(width, 12 + 3 * width / 4, canvas.Base);
		Picture side = new(length, 12, canvas.Dark);
		gable.Column(width / 4, 0, gable.Height, canvas.Light);
		int door = width / 2;
		// The top is highest at the sixth column and falls by a row every two columns, which
		// rounds the doorway.
		for (int i = 0; i < 12; i++)
			gable.Column(door - 6 + i, gable.Height - 20 + Math.Abs(i - 5) / 2, 20, Plum);
		gable.Rect(door - 8, gable.Height - 19, 3, 19, canvas.Light);
		gable.Rect(door + 5, gable.Height - 19, 3, 19, canvas.Light);
		side.Row(0, 11, length, Earth1);
		// A window needs 8 free columns, so a length of 34 has them at 5 and 19, while one at 33
		// would not fit.
		for (int x = 5; x + 8 <= length; x += 14)
		{
			side.Rect(x, 3, 8, 6, Wood1);
			side.Rect(x + 1, 4, 6, 4, Water3);
		}
		Carpentry.FitUnderRoof(gable, side);
		Picture cloth = Carpentry.Roof(gable, side, roof.Base);
		for (int x = 0; x < cloth.Width; x++)
		{
			// The cloth sags between seams 12 pixels apart: 0 at columns 0 and 12, and 2 at column
			// 6.
			int sag = (int)(2 * Math.Sin(x * Math.PI / 12) * Math.Sin(x * Math.PI / 12));
			cloth.Column(x, 0, cloth.Height / 4 + sag, roof.Light);
			cloth.Column(x, cloth.Height * 3 / 4 + sag, cloth.Height / 4, roof.Dark);
		}
		for (int x = 12; x < cloth.Width; x += 12)
			cloth.Column(x, 0, cloth.Height, roof.Dark);
		cloth.Rect(0, cloth.Height - 3, cloth.Width, 2, White);
		Sprite house = Carpentry.House(gable, side, cloth);
		house.Outline();
		return house;
	}

	/// <summary>Cloth over four poles, to sit under.</summary>
	public static Sprite Tarp(int half, int height, Ramp canvas, Ramp trim, bool peaked)
	{
		// The extra half leaves room for a peak, which rises three quarters of half above the
		// cloth's corners.
		var (tarp, x, y) = Start(half, height + half);
		// The pole at the back comes first and the one in front last. The cloth is painted later
		// and covers their tops.
		foreach (var (column, bottom) in ((int, int)[])[(x, y - half / 2 + 2), (x - half + 2, y), (x + half - 2, y), (x, y + half / 2 - 1)])
		{
			tarp.Rect(column - 1, bottom - height, 2, height, Wood4);
			tarp.Column(column, bottom - height, height, Wood2);
		}
		int top = y - height;
		(double X, double Y) far = (x, top - half / 2.0), left = (x - half, top), right = (x + half, top), near = (x, top + half / 2.0);
		(double X, double Y) tip = (x, top - (peaked ? half * .75 : half * .16));
		// The two far sides come first, because a peak hides part of them behind the near ones.
		tarp.Polygon([far, right, tip], canvas.Dark);
		tarp.Polygon([far, left, tip], canvas.Base);
		tarp.Polygon([left, near, tip], canvas.Light);
		tarp.Polygon([right, near, tip], canvas.Base);
		for (int i = 0; i < half; i++)
		{
			// Length and colour of the hem both change every three columns, and the right half
			// mirrors the left.
			int hem = i % 6 < 3 ? 3 : 4;
			tarp.Column(x - half + i, top + i / 2, hem, i / 3 % 2 == 0 ? trim.Light : trim.Base);
			tarp.Column(x + half - 1 - i, top + i / 2, hem, i / 3 % 2 == 0 ? trim.Base : trim.Dark);
		}
		tarp.Outline();
		return tarp;
	}

	/// <summary>While it is pitched: first it lies in its bag beside the poles, then its front stands.</summary>
	public static Sprite Pitching(int half, int height, Ramp canvas, bool poles)
	{
		// Both steps use the same Start, so size and anchor agree and nothing jumps between them.
		var (tent, x, y) = Start(half, height);
		tent.Level(x, y + half / 2, half, half, Earth1);
		tent.Level(x, y + half / 2 - 1, half - 2, half - 2, Earth2);
		if (poles)
			PaintHalfPitched(tent, x, y, half, height, canvas);
		else
			PaintPacked(tent, x, y, half, canvas);
		return tent;
	}

	/// <summary>Rolled up and tied, beside its poles.</summary>
	private static void PaintPacked(Sprite tent, int x, int y, int half, Ramp canvas)
	{
		int length = half;
		int radius = half / 8 + 4;
		int left = x - length / 2 - 1;
		int top = y - length / 4 - radius - 2;
		for (int i = 0; i <= length; i++)
		{
			// Straps begin at a quarter and at three quarters of the roll. With a length of 25
			// they cover columns 7 to 9 and 19 to 21.
			bool isStrap = i * 4 / length % 2 == 1 && i * 4 % length < 12;
			int start = top + i / 2;
			int high = 2 * radius - (i < 2 ? 2 : 0);
			// The first two columns lose a row above and below, which rounds the far end.
			tent.Column(left + i, start + (i < 2 ? 1 : 0), high, isStrap ? Cream : canvas.Base);
			tent.Column(left + i, start + 1, 2, isStrap ? White : canvas.Light);
			tent.Column(left + i, start + 2 * radius - 3, 3, isStrap ? Earth3 : canvas.Dark);
		}
		// The end of the roll.
		int endX = left + length + 1;
		int endY = top + length / 2 + radius;
		tent.Ellipse(endX, endY, radius * .75, radius, canvas.Darkest);
		tent.Ellipse(endX, endY, radius * .75 - 1, radius - 1.2, canvas.Light);
		tent.Ellipse(endX + .5, endY + .5, radius * .4, radius * .5, canvas.Dark);
		for (int i = 0; i < 2; i++)
			tent.Slope(x - half / 2 - 2 + 4 * i, y + half / 8 + 2 - 2 * i, half * 2 / 3, 1, Stone4, 2);
		tent.Outline();
	}

	/// <summary>The front stands on its pole, and a rope holds it. The rest still lies on the ground.</summary>
	private static void PaintHalfPitched(Sprite tent, int x, int y, int half, int height, Ramp canvas)
	{
		(double X, double Y) tip = (x - half * .4, y + half * .12 - height * .86);
		(double X, double Y) left = (x - half * .82, y);
		(double X, double Y) near = (x, y + half * .42);
		(double X, double Y) right = (x + half * .82, y);
		(double X, double Y) far = (x, y - half * .42);
		(double X, double Y) sag = (x + half * .16, y - height * .2);
		tent.Polygon([tip, far, right, sag], canvas.Light);
		tent.Polygon([tip, near, right, sag], canvas.Base);
		tent.Polygon([near, right, Between(near, tip, .2)], canvas.Dark);
		tent.Polygon([sag, right, Between(sag, near, .3)], canvas.Light);
		// The dark front covers the cloth behind it, and the two flaps then take a quarter of its
		// foot each.
		tent.Polygon([tip, left, near], Plum);
		tent.Polygon([tip, left, Between(left, near, .25)], canvas.Light);
		tent.Polygon([tip, near, Between(near, left, .25)], canvas.Dark);
		tent.Rect((int)tip.X, (int)tip.Y - 2, 2, (int)(height * .86) + 3, Wood4);
		tent.Outline();
		// Rope and peg follow the outline, which would otherwise thicken them.
		tent.Line((int)tip.X - 1, (int)tip.Y, (int)left.X - 5, (int)left.Y - 2, White);
		tent.Rect((int)left.X - 6, (int)left.Y - 3, 2, 4, Wood2);
	}

	/// <summary>With a lamp inside: what was dark shines.</summary>
	public static Sprite AtNight(Sprite tent)
	{
		Sprite lit = new(tent.Width, tent.Height, tent.Anchor);
		lit.Paste(tent, 0, 0);
		foreach (var (x, y, _) in tent.Shadow.Pixels())
			lit.Shadow[x, y] = Ink;
		// Colours are read from the tent and written to the copy, so pixels already lit don't
		// change what their neighbours see. A dark pixel with dark ones to the left, right and
		// above turns Yellow, and the rest Orange, which gives the light a rim at the sides and
		// top but not along the ground.
		foreach (var (x, y, colour) in tent.Pixels())
			if (colour is Plum or Wood1 or Water3 or Water2 && IsInside(x, y))
				lit[x, y] = IsDark(x - 1, y) && IsDark(x + 1, y) && IsDark(x, y - 1) ? Yellow : Orange;
		return lit;

		bool IsDark(int x, int y) => tent[x, y] is Plum or Wood1 or Water3 or Water2;

		// Two pixels in all four directions must be painted. That keeps the outline dark, and also
		// thin things such as a pole above the tip.
		bool IsInside(int x, int y)
		{
			for (int i = -2; i <= 2; i++)
				if (tent[x + i, y] == None || tent[x, y + i] == None)
					return false;
			return true;
		}
	}

	/// <summary>
	/// The ground is half as deep as it is broad, so its near corner lies half / 2 below y. Half 25
	/// and height 32 give a sprite of 66 x 66 with its anchor at (33, 44), and the tip of a pyramid
	/// at row 12.
	/// </summary>
	private static (Sprite Tent, int X, int Y) Start(int half, int height)
	{
		int x = half + 8;
		int y = height + 12;
		Sprite tent = new(2 * x, y + half / 2 + 10, (x, y));
		tent.Shadow.Level(x, y + half / 2 + 2, half + 4, half + 4, Ink);
		return (tent, x, y);
	}

	/// <summary>
	/// The flap takes the right 38 hundredths of the foot and narrows to the same top.
	/// </summary>
	private static void PaintOpening(Picture tent, (double X, double Y) left, (double X, double Y) right, (double X, double Y) top)
	{
		tent.Polygon([left, right, top], Plum);
		tent.Polygon([right, Between(left, right, .62), top], Cream);
	}

	/// <summary>
	/// Share 0 gives the first point and 1 the second. From (8, 44) to (33, 12), .62 gives (23.5,
	/// 24.16).
	/// </summary>
	private static (double X, double Y) Between((double X, double Y) from, (double X, double Y) to, double share) =>
		(from.X + (to.X - from.X) * share, from.Y + (to.Y - from.Y) * share);
}
