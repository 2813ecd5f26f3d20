/*
 * Makes the furniture sprites for the camp and adds them to a Sheet by name. Make is the common
 * path: it creates the sprite, runs a painter on it, outlines it and returns it, both for the
 * table in Fill and for the public Gnome. The painters work in offsets from the anchor X and Y and
 * build each thing from back to front, since later paint covers earlier paint. Shadows go to the
 * sprite's own Shadow picture, through Shade for things standing on one spot and ShadeBetween for
 * things held by two posts.
 */
using System;
using static Paint.Colour;

namespace Paint;

/// <summary>Things on one cell of the camp. Their anchor is the middle of the cell.</summary>
internal static partial class Furniture
{
	/// <summary>Of bulbs, and of goods.</summary>
	private static readonly Colour[] BRIGHT = [Yellow, Teal2, White, Orange, Pink2, Red3];

	/// <summary>
	/// The anchor for all offsets below. Make derives the canvas from it, 56 by 68, so changing it
	/// moves the things and resizes their sprites together.
	/// </summary>
	private const int X = 28;
	private const int Y = 52;

	public static void Fill(Sheet sheet)
	{
		(string Name, Action<Sprite> Paint)[] things =
		[
			("bench", Bench), ("table", Table), ("parasol", Parasol), ("tap", Tap), ("bins", Bins), ("vending-machine", VendingMachine),
			("mailbox", Mailbox), ("board", Board), ("clock", Clock), ("grill", Grill), ("stove", Stove), ("bird-bath", BirdBath),
			("bird-house", BirdHouse), ("beehive", Beehive), ("scarecrow", Scarecrow), ("stone-lantern", StoneLantern), ("totem", Totem),
			("swing", Swing), ("sandpit", Sandpit), ("rocking-duck", RockingDuck), ("flagpole", Flagpole), ("well", Well),
			("telescope-stand", Telescope), ("canoes", Canoes), ("bicycles", Bicycles), ("windmill-toy", WindmillToy), ("snowman", Snowman),
			("pumpkins", Pumpkins), ("gnome", Gnome), ("carved-bear", CarvedBear), ("hammock", Hammock), ("rain-barrel", RainBarrel),
			("mushroom-log", MushroomLog), ("hay", Hay), ("tree-stand", Easel), ("drums", Drums),
			("lamp", Lamp), ("fireworks", Fireworks),
		];
		foreach (var (name, paint) in things)
			sheet.Add(name, Make(paint));
		// StringLights takes no sprite and returns a finished one, so it can't stand in the table
		// of painters and is added by itself, after the others.
		sheet.Add("string-lights", StringLights());
	}

	/// <summary>He also tells the story.</summary>
	public static Sprite Gnome() => Make(Gnome);

	/// <summary>
	/// Each call gives a new sprite, so the one returned by Gnome() isn't the one on the sheet. The
	/// parameter type picks the Gnome that takes a sprite, not the one without parameters.
	/// Outlining comes last because it has to follow the finished shape.
	/// </summary>
	private static Sprite Make(Action<Sprite> paint)
	{
		Sprite thing = new(2 * X, Y + 16, (X, Y));
		paint(thing);
		thing.Outline();
		return thing;
	}

	/// <summary>
	/// A deep of 0 means "not given" and turns into .42 of wide: 15 becomes 6.3.
	/// </summary>
	private static void Shade(Sprite thing, double wide, double deep = 0) =>
		thing.Shadow.Ellipse(X, Y, wide, deep == 0 ? wide * .42 : deep, Ink);

	/// <summary>Under what hangs between two posts, from the foot of the left one on.</summary>
	/// <param name="rise">1 when the right one is nearer, else -1.</param>
	private static void ShadeBetween(Sprite thing, int x, int y, int across, int rise)
	{
		// A band 4 rows high joins the feet, and a small ellipse widens it at each of them, 2
		// columns in from either end.
		thing.Shadow.Slope(x, y - 1, across, rise, Ink, 4);
		foreach (int foot in (int[])[2, across - 2])
			thing.Shadow.Ellipse(x + foot, y + rise * foot / 2.0 + .5, 5, 2.5, Ink);
	}

	private static void Post(Sprite thing, int x, int bottom, int height, int width = 3)
	{
		thing.Rect(x, bottom - height, width, height, Wood4);
		thing.Column(x + width - 1, bottom - height, height, Wood2);
	}

	private static void Bench(Sprite thing)
	{
		Shade(thing, 15);
		foreach (var (x, y) in ((int, int)[])[(X - 11, Y + 7), (X + 8, Y - 2), (X - 4, Y + 9)])
			thing.Rect(x, y - 7, 2, 7, Wood2);
		thing.Box(X - 4, Y + 3, 8, 18, 2, Wood5, Wood3, Wood2);
		thing.Slope(X - 5, Y + 1, 18, -1, Wood4);
		Picture back = new(20, 7, Wood4);
		back.Row(0, 0, 20, Wood5);
		back.Row(0, 3, 20, Wood2);
		thing.Skew(back, X - 12, Y - 8, -1);
	}

	private static void Table(Sprite thing)
	{
		Shade(thing, 15);
		foreach (int x in (int[])[X - 11, X, X + 9])
			thing.Rect(x, Y - 8 + (x == X ? 6 : 0), 2, 10, Wood2);
		thing.Box(X, Y + 1, 15, 15, 2, Wood5, Wood3, Wood2);
		thing.Paste(Typed.Picture(".pp.... ptTp... .tt.... ....RR. ...rrrr"), X - 5, Y - 12);
	}

	private static void Parasol(Sprite thing)
	{
		Shade(thing, 20);
		thing.Box(X, Y + 4, 10, 10, 8, White, Stone3, Stone2);
		thing.Rect(X - 1, Y - 32, 2, 30, Stone2);
		for (int i = -21; i < 21; i++)
		{
			// Runs from near 0 in the middle to 20.5 / 21 at the rims, never reaching 1, so the
			// root two lines below stays real.
			double side = Math.Abs(i + .5) / 21;
			int top = Y - 40 + (int)(11 * side * side);
			int bottom = Y - 24 + (int)(4 * Math.Sqrt(1 - side * side)) - (i & 7) / 5;
			// The 24 keeps the dividend positive, so that the 8 columns wide stripes stay even
			// across i = 0.
			var (tone, shade) = (i + 24) / 8 % 2 == 0 ? (Red3, Red2) : (Cream, Earth3);
			thing.Column(X + i, top, bottom - top, i > 9 ? shade : tone);
		}
		thing.Rect(X - 1, Y - 43, 2, 3, Wood2);
	}

	private static void Tap(Sprite thing)
	{
		Shade(thing, 14);
		thing.Box(X, Y + 5, 13, 13, 4, Stone4, Stone3, Stone2);
		thing.Level(X, Y, 9, 9, Water3);
		thing.Level(X - 1, Y - 2, 4, 4, Water4);
		thing.Box(X + 2, Y - 2, 3, 4, 20, Stone4, Stone3, Stone2);
		thing.Rect(X - 5, Y - 19, 6, 2, Stone1);
		thing.Rect(X - 5, Y - 18, 2, 4, Stone1);
		thing.Rect(X - 2, Y - 22, 3, 2, Red2);
		thing.Column(X - 5, Y - 13, 9, Water4);
	}

	private static void Bins(Sprite thing)
	{
		Shade(thing, 17);
		// From far to near, so that each bin overlaps the one behind.
		foreach (var (x, y, tones) in ((int, int, Ramp)[])[(X + 9, Y - 2, Ramp.Leaves), (X, Y + 3, Ramp.Blue), (X - 9, Y + 8, Ramp.Red)])
		{
			thing.Box(x, y, 6, 7, 13, tones.Light, tones.Base, tones.Dark);
			thing.Box(x, y - 12, 7, 8, 2, tones.Light, tones.Dark, tones.Darkest);
			thing.Slope(x - 1, y - 7, -4, -1, White, 2);
		}
	}

	private static void VendingMachine(Sprite thing)
	{
		Shade(thing, 16);
		thing.Box(X, Y + 6, 13, 10, 34, White, Red3, Red2);
		Picture front = new(11, 22, Water1);
		for (int row = 0; row < 3; row++)
			for (int column = 0; column < 3; column++)
			{
				// Sums from 0 to 4 wrap at 4, so only the first four tones are used, and equal
				// ones lie on diagonals.
				front.Rect(1 + column * 3, 1 + row * 6, 2, 4, BRIGHT[(row + column) % 4]);
				front.Row(0, 6 + row * 6, 11, Stone4);
			}
		front.Rect(0, 19, 11, 3, Plum);
		thing.Skew(front, X - 12, Y - 30, 1);
		thing.Slope(X - 2, Y - 3, -7, -1, Ink, 3);
	}

	private static void Mailbox(Sprite thing)
	{
		Shade(thing, 9);
		Post(thing, X - 1, Y + 1, 16, 4);
		thing.Box(X, Y - 12, 8, 6, 10, Red3, Red2, Red1);
		thing.Slope(X - 2, Y - 19, -5, -1, White, 2);
		thing.Rect(X + 6, Y - 26, 2, 7, Yellow);
		thing.Rect(X + 6, Y - 26, 5, 3, Yellow);
	}

	private static void Board(Sprite thing)
	{
		// The 29 columns reach from the left edge of the left post, X - 14, to the right edge of
		// the other, X + 14. The rise is 1 because the right post stands 13 rows lower.
		ShadeBetween(thing, X - 14, Y - 5, 29, 1);
		Post(thing, X - 14, Y - 5, 24);
		Post(thing, X + 12, Y + 8, 24);
		Picture board = new(30, 19, Wood4);
		board.Row(0, 0, 30, Wood5);
		board.Rect(2, 2, 26, 15, Earth3);
		board.Rect(4, 4, 7, 9, White);
		board.Rect(13, 3, 8, 6, Teal2);
		board.Rect(14, 11, 5, 5, Yellow);
		board.Rect(22, 5, 5, 8, Pink2);
		foreach (int y in (int[])[6, 8, 10])
			board.Row(5, y, 5, Stone2);
		thing.Skew(board, X - 15, Y - 32, 1);
		Picture roof = new(34, 4, Red3);
		roof.Row(0, 3, 34, Red2);
		thing.Skew(roof, X - 17, Y - 37, 1);
	}

	private static void Clock(Sprite thing)
	{
		Shade(thing, 9);
		thing.Box(X, Y + 3, 5, 5, 4, Stone4, Stone3, Stone2);
		thing.Rect(X - 1, Y - 30, 3, 30, Teal1);
		thing.Column(X - 1, Y - 30, 30, Teal2);
		thing.Ellipse(X + .5, Y - 36, 9, 9, Teal1);
		thing.Ellipse(X + .5, Y - 36, 7, 7, White);
		thing.Column(X, Y - 41, 5, Ink);
		thing.Row(X, Y - 36, 5, Ink);
	}

	private static void Grill(Sprite thing)
	{
		Shade(thing, 14);
		// The middle leg is the near one and starts 6 rows lower; the test repeats its value from
		// the list.
		foreach (int x in (int[])[X - 11, X - 1, X + 10])
			thing.Rect(x, Y - 8 + (x == X - 1 ? 6 : 0), 2, 10, Stone1);
		thing.Box(X, Y + 1, 14, 14, 6, Stone1, Stone2, Stone1);
		thing.Level(X, Y - 6, 12, 12, Wood1);
		for (int i = 0; i < 5; i++)
			thing.Slope(X - 10 + 4 * i, Y - 11 + 2 * i, 12, -1, i % 2 == 0 ? Orange : Red2);
		foreach (var (x, y) in ((int, int)[])[(X - 6, Y - 13), (X, Y - 10), (X + 5, Y - 14), (X - 1, Y - 17)])
		{
			thing.Rounded(x, y, 5, 3, 1, Wood2);
			thing.Row(x + 1, y, 3, Wood4);
		}
	}

	/// <summary>Of stones, with a pot.</summary>
	/// <summary>Of bricks, with a fire below and a pot on top.</summary>
	private static void Stove(Sprite thing)
	{
		Shade(thing, 17);
		thing.Box(X, Y + 7, 16, 16, 13, Stone4, Stone3, Stone2);
		// Draws the joints of both faces at once, from the near edge outwards: X - 1 - i on the
		// left, X + i on the right, rising a row every two columns. The right face takes the
		// darker tone.
		for (int i = 0; i < 16; i++)
		{
			// Gives rows 3, 7 and 11 below the top edge, so the courses are 4 rows high.
			for (int row = 3; row < 13; row += 4)
			{
				thing[X - 1 - i, Y - 6 + row - i / 2] = Stone2;
				thing[X + i, Y - 6 + row - i / 2] = Stone1;
			}
			// True for i = 4 and 10. The upright joints fill only the course between the first two
			// level joints.
			if (i % 6 == 4)
			{
				thing.Column(X - 1 - i, Y - 2 - i / 2, 4, Stone2);
				thing.Column(X + i, Y - 2 - i / 2, 4, Stone1);
			}
		}
		// Opening and flames are painted over each other, 11, 9, 7 and 3 columns wide, so each
		// earlier tone stays visible around the next.
		thing.Slope(X - 3, Y - 1, -11, -1, Wood1, 8);
		thing.Slope(X - 4, Y + 2, -9, -1, Red3, 5);
		thing.Slope(X - 5, Y + 3, -7, -1, Yellow, 4);
		thing.Slope(X - 7, Y + 5, -3, -1, Straw, 3);
		thing.Ellipse(X, Y - 13, 11, 5.4, Ink);
		thing.Ellipse(X, Y - 14, 9, 4.4, Red1);
		thing.Rect(X - 9, Y - 24, 18, 10, Red2);
		thing.Ellipse(X, Y - 14.5, 9, 4, Red2);
		thing.Rect(X - 7, Y - 23, 4, 11, Red3);
		// Rect counts from the left edge, hence the uneven offsets: the handles cover X - 12 to X
		// - 10 and X + 9 to X + 11, right beside the pot, which spans X - 9 to X + 8.
		foreach (int side in (int[])[-12, 9])
			thing.Rect(X + side, Y - 21, 3, 3, Ink);
		thing.Ellipse(X, Y - 24, 9, 4, Red1);
		// The lid is the same ellipse one row higher and lighter, so the darker one below remains
		// as its edge.
		thing.Ellipse(X, Y - 25, 9, 4, Red3);
		thing.Ellipse(X - 2, Y - 26, 5, 1.6, Skin2);
		thing.Rect(X - 1, Y - 30, 3, 3, Ink);
	}

	private static void Lamp(Sprite thing)
	{
		Shade(thing, 7);
		thing.Box(X, Y + 2, 4, 4, 4, Stone4, Stone3, Stone2);
		thing.Rect(X - 1, Y - 32, 3, 32, Wood3);
		thing.Column(X + 1, Y - 32, 32, Wood2);
		thing.Box(X, Y - 31, 6, 6, 9, Straw, Yellow, Orange);
		// The roof is painted after the lantern to cover its top; the lighter left half then
		// shares three of its corners.
		thing.Polygon([(X - 9, Y - 41), (X, Y - 50), (X + 9, Y - 41), (X, Y - 36)], Wood2);
		thing.Polygon([(X - 9, Y - 41), (X, Y - 50), (X, Y - 36)], Wood3);
	}
}
