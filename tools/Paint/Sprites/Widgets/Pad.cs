/*
 * Draws the keys, the switch, the battery, the watch digits and the boards round them, and a large
 * cross of four keys round a fifth. Fill adds the small pictures, each key in three states through
 * AddKey. FillCross draws the whole cross twice, unlit and lit, and cuts the five lit keys out of
 * the second one, so that they match the first in shape and place. Cross lies on the same Planks
 * that other pictures use, and Enlarged brings it to its final size. The measures at the top tie
 * Cross and the cutting together.
 */
using System;
using static Paint.Colour;

namespace Paint;

/// <summary>The keys below the picture, and what lies around them.</summary>
internal static class Pad
{
	private const int WIDTH = 240;
	private const int HEIGHT = 120;

	// The middle of the cross, and how far it and its button reach.
	private const double X = 120;
	/// <summary>
	/// With an even width and height the middle lies between pixels: columns 119 and 120, rows 59
	/// and 60, are equally far from it.
	/// </summary>
	private const double Y = 60;
	private const double RADIUS = 59;
	private const double BUTTON = 29;

	private const string FLAMES_0 =
		"""
		................
		......rr........
		......ror.......
		.....roor.r.....
		....rooyorr.....
		...rooyyoor.....
		...royywyor.....
		..rooywwyor.....
		..royywwyoor....
		..roywwwwyor....
		..rooywwyoor....
		...rrooooor.....
		.wWwwrrrrwwWw...
		.WwwwwWwwwwww...
		""";

	private const string FLAMES_1 =
		"""
		................
		.........r......
		....r...rr......
		....rr.ror......
		...rorroor......
		...rooyoor......
		...royyyoorr....
		..rooywyyoor....
		..royywwyoor....
		..roywwwwyor....
		..rooywwyoor....
		...rrooooor.....
		.wWwwrrrrwwWw...
		.WwwwwWwwwwww...
		""";

	/// <summary>4 x 8, without the outline.</summary>
	private static readonly string[] DIGITS =
	[
		".##. #..# #..# #..# #..# #..# #..# .##.", "..#. .##. ..#. ..#. ..#. ..#. ..#. ..#.",
		".##. #..# ...# ...# ..#. .#.. #... ####", ".##. #..# ...# .##. ...# ...# #..# .##.",
		"..#. .##. .##. #.#. #.#. #### ..#. ..#.", "#### #... #... ###. ...# ...# #..# .##.",
		".##. #..# #... ###. #..# #..# #..# .##.", "#### ...# ...# ..#. ..#. .#.. .#.. .#..",
		".##. #..# #..# .##. #..# #..# #..# .##.", ".##. #..# #..# #..# .### ...# #..# .##.",
		".... .... .##. .##. .... .##. .##. ....",
	];

	public static void Fill(Sheet sheet)
	{
		AddKey(sheet, "key", 50, 26, Leaf2, Teal1, Teal2);
		AddKey(sheet, "key-small", 32, 18, Wood1, Wood3, Wood4);
		AddKey(sheet, "key-skip", 48, 20, Wood1, Wood3, Wood4);
		AddKey(sheet, "tab", 44, 26, Wood1, Wood3, Wood4);
		sheet.Add("switch-off", Switch(false));
		sheet.Add("switch-on", Switch(true));
		sheet.Add("corner", Corner());
		for (int level = 0; level <= 5; level++)
			sheet.Add($"battery-{level}", Battery(level));
		// The eleventh shape is the colon, so it gets the name "watch-10".
		for (int digit = 0; digit < DIGITS.Length; digit++)
			sheet.Add($"watch-{digit}", Digit(digit));
		sheet.Add("news-0", new Picture(FLAMES_0, "roywW", Red2, Orange, Yellow, Straw, Wood3));
		sheet.Add("news-1", new Picture(FLAMES_1, "roywW", Red2, Orange, Yellow, Straw, Wood3));
		sheet.Add("planks", Planks(WIDTH, 160));
	}

	/// <summary>
	/// The cross for the thumb. Each pixel is 3 x 3 here, since the code puts lit keys between the pixels of the others.
	/// </summary>
	public static void FillCross(Sheet sheet)
	{
		sheet.Add("cross", Enlarged(Cross(isLit: false)));
		Picture lit = Cross(isLit: true);
		// Left, top, width and height count in steps of 2 pixels of the enlarged cross. For "up",
		// 117 becomes 234, which is column 78 before enlarging, just where the sector begins at
		// its widest. These numbers don't follow RADIUS or BUTTON, so they must change along with
		// them.
		Add("up", 117, 1, 126, 62, (x, y) => -y > Math.Abs(x));
		Add("right", 210, 27, 62, 126, (x, y) => x > Math.Abs(y));
		Add("down", 117, 118, 126, 61, (x, y) => y > Math.Abs(x));
		Add("left", 88, 27, 62, 126, (x, y) => -x > Math.Abs(y));
		Add("select", 130, 41, 100, 98, null);

		// Copies the pixels of one lit key to an empty picture of full size, enlarges that and
		// cuts out the part. Without a sector it takes the round button in the middle.
		void Add(string name, int left, int top, int width, int height, Func<double, double, bool>? sector)
		{
			Picture key = new(WIDTH, HEIGHT);
			foreach (var (x, y, colour) in lit.Pixels())
			{
				// Half a pixel is added to measure from the middle of each pixel, which keeps
				// opposite keys alike.
				double across = x + .5 - X;
				double down = y + .5 - Y;
				double radius = Math.Sqrt(across * across + down * down);
				// Pixels right on a diagonal or right at BUTTON belong to no key, as each
				// comparison is strict. Thus no two keys share a pixel.
				if (sector is null ? radius < BUTTON : radius is > BUTTON and < RADIUS && sector(across, down))
					key[x, y] = colour;
			}
			Picture part = new(2 * width, 2 * height);
			// The negative offsets move the wanted part to the upper left corner, and the size of
			// the part cuts off the rest.
			part.Paste(Enlarged(key), -2 * left, -2 * top);
			sheet.Add($"cross-{name}", part);
		}
	}

	private static void AddKey(Sheet sheet, string name, int width, int height, Colour dark, Colour face, Colour light)
	{
		sheet.Add($"{name}-off", Key(width, height, Stone2, Stone3, Stone4));
		sheet.Add(name, Key(width, height, dark, face, light));
		// It covers the key as it was before, so above the sunken face it is dark and not see-through.
		Picture pressed = new(width, height);
		pressed.Rounded(0, 0, width, height, 3, dark);
		// The face keeps its height but lies 2 rows lower than in Key. At a height of 26 it covers
		// rows 3 to 24 instead of 1 to 22, so one dark row is left below it instead of three.
		pressed.Rounded(1, 3, width - 2, height - 4, 2, face);
		sheet.Add($"{name}-pressed", pressed);
	}

	private static Picture Key(int width, int height, Colour dark, Colour face, Colour light)
	{
		Picture key = new(width, height);
		key.Rounded(0, 0, width, height, 3, dark);
		key.Rounded(1, 1, width - 2, height - 4, 2, face);
		key.Row(3, 1, width - 6, light);
		// These two pixels carry the light round the corners of the face.
		key[2, 2] = light;
		key[width - 3, 2] = light;
		return key;
	}

	private static Picture Switch(bool isOn)
	{
		Picture lever = new(20, 12);
		lever.Rounded(0, 0, 20, 12, 3, Wood1);
		lever.Rounded(1, 1, 18, 10, 2, isOn ? Teal1 : Wood2);
		// The lever is 10 wide in a groove from 1 to 18, so it touches the right end when it
		// starts at 9.
		int x = isOn ? 9 : 1;
		lever.Rounded(x, 1, 10, 10, 2, Stone3);
		lever.Rounded(x, 1, 10, 8, 2, White);
		lever.Rounded(x + 1, 2, 8, 7, 1, Stone4);
		return lever;
	}

	/// <summary>Wood in the lower left corner of the picture, for a key.</summary>
	private static Picture Corner()
	{
		Picture corner = new(62, 38);
		// Starting at -4 puts the left rounding outside the picture, and the height of 46 does the
		// same for the lower one. Only the upper right corner stays round.
		corner.Rounded(-4, 0, 66, 46, 4, Wood1);
		corner.Rounded(-4, 1, 65, 46, 4, Wood4);
		corner.Row(0, 1, 57, Wood5);
		foreach (var (x, y, length) in ((int, int, int)[])[(3, 4, 9), (28, 5, 7), (52, 12, 6), (52, 27, 7), (2, 35, 8), (30, 36, 6)])
			corner.Row(x, y, length, Wood3);
		return corner;
	}

	/// <param name="level">5 while it charges.</param>
	private static Picture Battery(int level)
	{
		Picture battery = new(20, 12);
		battery.Rounded(0, 1, 18, 10, 1, Wood1);
		battery.Rect(17, 4, 3, 4, Wood1);
		battery.Rect(1, 2, 16, 8, Wood2);
		Colour colour = level switch { 0 or 1 => Red3, 2 => Yellow, _ => Teal2 };
		// Level 5 fills four cells like level 4 and differs by the flash on top. Level 0 leaves
		// them all empty.
		for (int cell = 0; cell < Math.Min(level, 4); cell++)
			battery.Rect(2 + 4 * cell, 3, 3, 6, colour);
		if (level == 5)
			battery.Paste(new(
				"""
				....oo..
				...owo..
				..owoo..
				.owwwwo.
				..oowo..
				..owo...
				..oo....
				""", "ow", Wood1, Straw), 4, 2);
		return battery;
	}

	private static Picture Digit(int digit)
	{
		Picture shape = new(DIGITS[digit], "#", White);
		// One pixel more on each side than the 4 x 8 shape, for the outline.
		Picture framed = new(6, 10);
		framed.Paste(shape, 1, 1);
		framed.Outline(Wood1);
		return framed;
	}

	/// <summary>Boards that may end anywhere below.</summary>
	public static Picture Planks(int width, int height)
	{
		const int BOARD = 20;
		Picture planks = new(width, height, Wood4);
		// One source gives all the marks in turn, so one more or one fewer draw changes each mark
		// after it.
		Chance chance = new(5);
		for (int y = 0; y < height; y += BOARD)
		{
			planks.Row(0, y, width, y == 0 ? Wood1 : Wood2);
			planks.Row(0, y + 1, width, Wood5);
			planks.Row(0, y + BOARD - 1, width, Wood3);
			// Marks stop 12 pixels before the right edge, as they get up to 10 long. Between 5 and
			// 15 rows down they also stay clear of the light and dark edges of their board.
			for (int x = chance.Between(4, 30); x < width - 12; x += chance.Between(30, 60))
				planks.Row(x, y + chance.Between(5, 15), chance.Between(5, 10), Wood3);
		}
		return planks;
	}

	/// <summary>Four keys in a ring round a fifth.</summary>
	private static Picture Cross(bool isLit)
	{
		Picture cross = Planks(WIDTH, HEIGHT);
		var (face, light, sign) = isLit ? (Yellow, Straw, Wood1) : (Wood3, Wood4, White);
		cross.Ellipse(X, Y, RADIUS, RADIUS, Wood1);
		cross.Ellipse(X, Y, RADIUS - 1, RADIUS - 1, light);
		// Moved down by half a pixel and made flatter by as much, so it meets the light ellipse at
		// the bottom and leaves a thin bright edge at the top.
		cross.Ellipse(X, Y + .5, RADIUS - 1, RADIUS - 1.5, face);
		// Two diagonals of 3 pixels part the four keys. At 42 steps from the middle they just
		// reach the rim, since 59 times the cosine of 45 degrees is about 41.7. The button comes
		// later and covers where they cross.
		for (int i = -42; i <= 41; i++)
		{
			cross.Column((int)X + i, (int)Y + i - 1, 3, Wood1);
			cross.Column((int)X + i, (int)Y - i - 2, 3, Wood1);
		}
		cross.Ellipse(X, Y, BUTTON, BUTTON, Wood1);
		cross.Ellipse(X, Y, BUTTON - 1, BUTTON - 1, isLit ? Orange : Leaf2);
		// One pixel higher and smaller than the ellipse before, so both meet at the top and 2 rows
		// of the darker one show below.
		cross.Ellipse(X, Y - 1, BUTTON - 2, BUTTON - 2, isLit ? Yellow : Teal1);
		// Draws all four arrows from the tip inwards, 2 pixels at first and 16 at last. Opposite
		// tips mirror each other: rows 10 and 109, columns 70 and 169.
		for (int i = 0; i < 8; i++)
		{
			cross.Row(119 - i, 10 + i, 2 + 2 * i, sign);
			cross.Row(119 - i, 109 - i, 2 + 2 * i, sign);
			cross.Column(70 + i, 59 - i, 2 + 2 * i, sign);
			cross.Column(169 - i, 59 - i, 2 + 2 * i, sign);
		}
		cross.Write(114, 54, "OK", isLit ? Wood1 : White, shadow: isLit ? null : Leaf2, bold: true);
		return cross;
	}

	/// <summary>Each pixel gets as large as 3 x 3.</summary>
	private static Picture Enlarged(Picture picture)
	{
		Picture large = new(3 * picture.Width, 3 * picture.Height);
		foreach (var (x, y, colour) in picture.Pixels())
			large.Rect(3 * x, 3 * y, 3, 3, colour);
		return large;
	}
}
