/*
 * Paints the objects of a campsite, and Fill adds them to the sheet under fixed names. A painting
 * method makes a sprite with its size and anchor, then adds shapes from back to front, because
 * later ones cover earlier ones. An outline, where there is one, follows once the shapes are
 * complete. Slanted edges climb or fall one row for two columns, which is why offsets such as i /
 * 2 recur. Some props start from letter drawings instead, whose letters are matched with colours
 * by position.
 */
using System;
using static Paint.Colour;

namespace Paint;

/// <summary>Small things that stand about on a campsite.</summary>
internal static class Props
{
	/// <summary>
	/// One drawing a frame. Both are 14 by 14, so the fire stays in place when the frame changes,
	/// and Fill adds as many campfires as there are entries.
	/// </summary>
	private static readonly string[] FLAMES =
	[
		"""
		.......r......
		......rr......
		......rrr..r..
		..r..rrorr.rr.
		..rr.rooorrrr.
		.rrrrrooorror.
		.rorroooyoooor
		rroorooyyyooor
		rooooyyyyyyoor
		rooyoyywwyyyor
		rrooyywwwwyyor
		.roooywwwwyorr
		..rrooyyyyorr.
		....rrrrrrr...
		""",
		"""
		.......r......
		......rrr.....
		..r...rrr.....
		..rr.rrorr..r.
		..rrrrooorr.rr
		.rrorooooorrrr
		.roorooyyoroor
		rroooooyyooooo
		rooyooyyyyyoor
		rooyyyywwyyyor
		rrooyywwwwyyor
		.roooywwwwyorr
		..rrooyyyyorr.
		....rrrrrrr...
		""",
	];

	/// <summary>
	/// The empty margin is part of the drawing: Sign pastes symbols of 16 by 9 exactly over its
	/// cream field and does not centre them.
	/// </summary>
	private const string TENT_SYMBOL =
		"""
		................
		................
		.......rr.......
		......rrrr......
		.....rroorr.....
		....rrroorrr....
		...rrrroorrrr...
		................
		................
		""";

	private const string FISH_SYMBOL =
		"""
		................
		................
		....bbbbbb..bb..
		..bbwbbbbbbbbb..
		..bbbbbbbbbbbb..
		..bbbbbbbbbbbb..
		....bbbbbb..bb..
		................
		................
		""";

	/// <summary>
	/// The index is the digit. Spaces separate the five rows of three pixels.
	/// </summary>
	private static readonly string[] DIGITS =
	[
		"### #.# #.# #.# ###",
		".#. ##. .#. .#. ###",
		"##. ..# .#. #.. ###",
		"##. ..# .#. ..# ##.",
		"#.# #.# ### ..# ..#",
		"### #.. ##. ..# ##.",
		".## #.. ### #.# ###",
		"### ..# .#. .#. .#.",
		"### #.# ### #.# ###",
		"### #.# ### ..# ##.",
	];

	private const string CHAIR =
		"""
		.....ooooo..
		....oRRRRRo.
		....oRrrrro.
		....oRrrrro.
		....oRrrrro.
		.ooooRrrrro.
		oRRRRRrrroo.
		.oorrrrrooo.
		..ooooooooo.
		..s.oooo.so.
		..s..s...s..
		.s...s...s..
		""";

	public static void Fill(Sheet sheet)
	{
		for (int frame = 0; frame < FLAMES.Length; frame++)
			sheet.Add($"campfire-{frame}", Campfire(frame));
		sheet.Add("smoke", Smoke());
		sheet.Add("log-seat", LogSeat());
		sheet.Add("woodpile", Woodpile());
		sheet.Add("lantern", Lantern());
		sheet.Add("chair", Chair());
		sheet.Add("cooler", Cooler());
		sheet.Add("picnic-table", PicnicTable());
		sheet.Add("clothesline", Clothesline());
		sheet.Add("gate", Gate());
		sheet.Add("fence", Fence(1));
		sheet.Add("jetty", Jetty());
		// The two rods differ only in how far the float hangs below the hand, 17 rows or 6.
		sheet.Add("fishing-rod", FishingRod(12, 14, 17));
		sheet.Add("fishing-rod-behind", FishingRod(12, 14, 6));
		sheet.Add("rock", Rock());
		sheet.Add("tent-sign", TentSign());
		sheet.Add("fish-sign", FishSign());
		for (int digit = 0; digit < DIGITS.Length; digit++)
			sheet.Add($"pitch-number-{digit}", PitchNumber(digit));
	}

	/// <summary>A ring of stones, with the fire in front of the far ones.</summary>
	public static Sprite Campfire(int frame = 0)
	{
		Sprite fire = new(30, 34, (15, 26));
		fire.Shadow.Ellipse(15, 26, 13, 6, Ink);
		foreach (var (x, y) in ((int, int)[])[(6, 25), (9, 22), (15, 21), (21, 22), (24, 25)])
		{
			fire.Ellipse(x, y, 3, 2.4, Stone2);
			fire.Ellipse(x, y - .6, 2.4, 1.6, Stone3);
		}
		fire.Ellipse(15, 25, 8, 3.2, Wood1);
		// Two logs that cross. Each is two lines, the second one row lower, to make it thicker.
		foreach (var (x0, x1) in ((int, int)[])[(8, 19), (21, 10)])
		{
			fire.Line(x0, 27, x1, 22, Wood3);
			fire.Line(x0, 28, x1, 23, Wood2);
		}
		fire.Paste(new(FLAMES[frame], "royw", Red2, Orange, Yellow, Straw), 8, 10);
		// The near stones come after the flames so that they cover their foot.
		foreach (var (x, y) in ((int, int)[])[(9, 28), (15, 29), (21, 28)])
		{
			fire.Ellipse(x, y, 3.2, 2.6, Stone2);
			fire.Ellipse(x, y - .8, 2.6, 1.7, Stone3);
			fire[x - 1, y - 2] = Stone4;
		}
		fire.Outline(Plum);
		// Outline has also gone round the flames. Above row 22 its Plum is taken away again, which
		// is possible because the flames have no Plum of their own; below that the stones keep
		// their rim.
		foreach (var (x, y, colour) in fire.Pixels()) // flames have no outline
			if (colour == Plum && y < 22)
				fire[x, y] = None;
		return fire;
	}

	public static Sprite LogSeat()
	{
		Sprite seat = new(30, 23, (15, 16));
		seat.Shadow.Ellipse(15, 16, 11, 5, Ink);
		seat.Box(24, 19, 20, 6, 4, Wood5, Wood4, Wood3);
		// Marks every 6 columns that follow the slanted side: (23, 16), (17, 13), (11, 10) and (5,
		// 7).
		for (int i = 0; i < 20; i += 6)
			seat[23 - i, 16 - i / 2] = Wood3;
		seat.Row(24, 15, 5, Wood4);
		seat.Outline();
		return seat;
	}

	public static Sprite TentSign() => Sign(new(TENT_SYMBOL, "ro", Red2, Wood1));

	public static Sprite FishSign() => Sign(new(FISH_SYMBOL, "bw", Water2, White));

	/// <param name="symbol">16 x 9 pixels.</param>
	public static Sprite Sign(Picture symbol)
	{
		Sprite sign = new(24, 29, (12, 25));
		sign.Shadow.Ellipse(12, 25, 9, 3, Ink);
		// The posts start at row 10, behind the board that ends at row 14, so no gap can show
		// between them.
		foreach (int x in (int[])[6, 16])
		{
			sign.Column(x, 10, 16, Wood3);
			sign.Column(x + 1, 10, 16, Wood2);
		}
		sign.Rounded(2, 2, 20, 13, 1, Wood4);
		sign.Row(3, 2, 18, Wood5);
		sign.Row(3, 14, 18, Wood3);
		sign.Rect(4, 4, 16, 9, Cream);
		sign.Paste(symbol, 4, 4);
		sign.Outline();
		return sign;
	}

	/// <param name="digit">0 to 9.</param>
	public static Sprite PitchNumber(int digit)
	{
		Sprite number = new(13, 17, (6, 16));
		number.Rect(5, 9, 2, 7, Wood3);
		number.Rounded(0, 0, 12, 10, 1, Wood1);
		number.Rect(1, 1, 10, 8, Wood5);
		number.Row(1, 8, 10, Wood4);
		// Three by five pixels within the light field. A digit outside 0 to 9 has no entry in
		// DIGITS and throws.
		number.Paste(new(DIGITS[digit], "#", Wood1), 4, 2);
		number.Outline();
		return number;
	}

	public static Sprite Lantern()
	{
		Sprite lantern = new(12, 36, (6, 33));
		lantern.Shadow.Ellipse(6, 33, 4, 2, Ink);
		lantern.Column(5, 8, 26, Wood3);
		lantern.Column(6, 8, 26, Wood2);
		lantern.Row(4, 33, 4, Wood2);
		// An arm reaches from the post to the left, and the lamp hangs from it: a cap at row 9,
		// glass in rows 10 to 14 and a base at row 15.
		lantern.Row(2, 7, 6, Wood2);
		lantern.Row(2, 8, 6, Wood3);
		lantern.Row(1, 9, 4, Wood1);
		lantern.Rect(1, 10, 4, 5, Yellow);
		lantern.Column(4, 10, 5, Orange);
		lantern[2, 11] = White;
		lantern[3, 12] = Straw;
		lantern.Row(1, 15, 4, Wood1);
		lantern.Outline();
		return lantern;
	}

	public static Sprite Rock()
	{
		Sprite rock = new(20, 15, (9, 12));
		// Each stone is built from ellipses that get smaller and lighter towards the top, which
		// leaves the darker colour as shade below. The small stone comes second and so lies in
		// front.
		rock.Ellipse(9, 9, 8, 5, Stone2);
		rock.Ellipse(8, 7, 6.5, 4, Stone3);
		rock.Ellipse(7, 6, 4, 2, Stone4);
		rock.Ellipse(15, 11, 3.5, 2.6, Stone2);
		rock.Ellipse(15, 10, 2.6, 1.6, Stone3);
		rock.Outline();
		return rock;
	}

	/// <summary>A rail fence along the far edge of some cells, with two posts a cell.</summary>
	public static Sprite Fence(int cells)
	{
		// Half a cell's width for each cell. The fence falls half as far as it is long, hence
		// length / 2 in the height of the sprite.
		int length = Ground.CELL_WIDTH / 2 * cells;
		Sprite fence = new(length + 6, length / 2 + 20, (2, 14));
		foreach (int y in (int[])[6, 11])
		{
			fence.Slope(2, y, length, 1, Wood5);
			fence.Slope(2, y + 1, length, 1, Wood3);
		}
		// The limit is included to close the fence with a post: a length of 24 has posts at 0, 12
		// and 24.
		for (int i = 0; i <= length; i += 12)
		{
			int x = 1 + i;
			int y = 4 + i / 2;
			fence.Rect(x, y, 3, 12, Wood4);
			fence.Row(x, y, 3, Wood5);
			fence.Column(x + 2, y + 1, 11, Wood2);
		}
		fence.Outline();
		return fence;
	}

	public static Sprite Chair()
	{
		Sprite chair = new(12, 14, (6, 11));
		chair.Shadow.Ellipse(6, 11, 6, 2, Ink);
		// The drawing brings its own rim, the letter o in Red1, so no outline follows.
		chair.Paste(new(CHAIR, "orRs", Red1, Red2, Red3, Stone1), 0, 0);
		return chair;
	}

	public static Sprite Cooler()
	{
		Sprite cooler = new(18, 18, (9, 14));
		cooler.Box(9, 14, 6, 8, 6, White, Blue3, Blue2);
		// The edge of the lid, from the near corner to both sides. The lengths 6 and 8 are those
		// of the box and must change with it; a negative one runs to the left.
		cooler.Slope(9, 9, -6, -1, White);
		cooler.Slope(9, 9, 8, -1, Stone4);
		cooler.Outline();
		return cooler;
	}

	/// <summary>Between two posts, of which the right one stands nearer.</summary>
	public static Sprite Clothesline()
	{
		Sprite clothesline = new(62, 54, (28, 40));
		foreach (var (x, y) in ((int, int)[])[(5, 6), (51, 29)])
		{
			clothesline.Shadow.Ellipse(x, y + 22, 5, 2, Ink);
			clothesline.Rect(x - 1, y, 3, 21, Wood4);
			clothesline.Column(x + 1, y, 21, Wood2);
		}
		for (int x = 0; x < 46; x++)
			clothesline[5 + x, LineY(x)] = Cream;
		// The pieces take columns 6 to 14, 18 to 24 and 28 to 37 of the line, so they do not
		// overlap and stay between the posts.
		Hang(6, 9, 11, Blue2, Blue3);
		Hang(18, 7, 8, Cream, White);
		Hang(28, 10, 10, Red2, Red3, isStriped: true);
		clothesline.Outline();
		return clothesline;

		// Half of x follows the slope between the posts, and the parabola adds a sag of up to 3
		// rows in the middle: 8 at x 0, 22 at x 23 and 31 at x 46. Both ends are thus 2 rows below
		// the top of a post. 23.0 keeps the division from being one of integers.
		static int LineY(int x) => 8 + x / 2 + (int)(3.5 - 3 * Math.Pow((x - 23) / 23.0, 2));

		// Hangs the cloth column by column from the line's own height, so its upper edge follows
		// the sag. The first two columns are light; a striped piece repeats that every 4 columns.
		void Hang(int start, int width, int length, Colour colour, Colour light, bool isStriped = false)
		{
			for (int i = 0; i < width; i++)
			{
				bool isLight = i < 2 || isStriped && i % 4 < 2;
				clothesline.Column(5 + start + i, LineY(start + i), length, isLight ? light : colour);
				clothesline[5 + start + i, LineY(start + i)] = light;
			}
		}
	}

	public static Sprite Woodpile()
	{
		Sprite pile = new(26, 20, (12, 16));
		pile.Shadow.Ellipse(12, 16, 11, 3, Ink);
		// Logs are 5 apart with a radius of 3, so neighbours overlap slightly. Each higher row has
		// one log fewer and starts 2 columns further right, about half a log, to rest in the gaps.
		foreach (var (logs, x, y) in ((int, int, int)[])[(4, 5, 14), (3, 7, 10), (2, 9, 6)])
			for (int i = 0; i < logs; i++)
			{
				pile.Ellipse(x + 5 * i, y, 3, 3, Wood1);
				pile.Ellipse(x + 5 * i, y, 2.3, 2.3, Wood5);
				pile[x + 5 * i - 1, y - 1] = Wood3;
			}
		pile.Outline(Wood1);
		return pile;
	}

	/// <summary>With a checked cloth, and a bench on either long side.</summary>
	public static Sprite PicnicTable()
	{
		Sprite table = new(64, 42, (24, 30));
		table.Shadow.Ellipse(24, 30, 20, 8, Ink);
		// The far bench and the table's legs come first, then the cloth over them, and the near
		// bench last, since it stands in front.
		table.Box(10, 23, 5, 20, 1, Wood5, Wood3, Wood2);
		table.Slope(10, 22, -5, -1, Wood3, 4);
		foreach (var (x, y, height) in ((int, int, int)[])[(12, 19, 5), (22, 24, 6), (40, 15, 7)])
			table.Rect(x, y, 2, height, Wood2);

		// The cloth has a picture of its own so that the loop below recolours its pixels and not
		// those of the bench and legs.
		Picture cloth = new(table.Width, table.Height);
		cloth.Level(24, 22, 13, 22, Cream);
		foreach (var (x, y, _) in cloth.Pixels())
		{
			// Shifts, since they round down on both sides of the corner.
			int stripes = (y - 22 + (x - 24 >> 1) >> 1 & 1) + (y - 22 + (24 - x >> 1) >> 1 & 1);
			// Two sets of stripes cross, and the sum counts how many cover a pixel: none at (24,
			// 22) is Cream, one at (26, 21) is Red3, both at (24, 20) is Red2.
			cloth[x, y] = stripes switch { 0 => Cream, 1 => Red3, _ => Red2 };
		}
		// The parts that hang down, 3 rows long. They start one row below the edges of the top,
		// whose lengths are 13 and 22, and the right side has other colours than the left.
		for (int i = 0; i < 13; i++)
			cloth.Column(23 - i, 23 - i / 2, 3, i % 4 < 2 ? Red3 : Cream);
		for (int i = 0; i < 22; i++)
			cloth.Column(24 + i, 23 - i / 2, 3, i % 4 < 2 ? Red2 : Earth3);
		table.Paste(cloth, 0, 0);

		// Legs of the near bench, painted before its seat so that the seat covers their upper
		// ends.
		foreach (var (x, y) in ((int, int)[])[(35, 28), (50, 21)])
		{
			table.Column(x, y, 5, Wood1);
			table.Column(x + 1, y, 5, Wood2);
		}
		table.Box(33, 29, 5, 20, 1, Wood5, Wood3, Wood2);
		table.Outline();
		return table;
	}

	/// <summary>It runs from the near bank up to the right.</summary>
	public static Sprite Jetty()
	{
		Sprite jetty = new(70, 56, (30, 38));
		jetty.Level(28, 46, 14, 34, Wood4);
		foreach (var (x, y, _) in jetty.Pixels())
		{
			// Stays the same along a line that falls one row in two columns, which is across the
			// jetty, and so numbers the rows of planks. Every fourth value is a gap, and every
			// third plank is lighter: 48 is a gap, 37 belongs to plank 9 and becomes Wood5, 45 to
			// plank 11 and keeps Wood4.
			int along = y + 2 + (28 - x >> 1);
			if (along % 4 == 0)
				jetty[x, y] = Wood3;
			else if (along / 4 % 3 == 0)
				jetty[x, y] = Wood5;
		}
		jetty.Slope(28, 47, 34, -1, Wood2, 2);
		jetty.Slope(28, 47, -14, -1, Wood3, 2);
		// Posts along the right edge, 13 columns apart and 6 or 7 rows higher each time, as that
		// edge climbs.
		foreach (var (x, y) in ((int, int)[])[(33, 42), (46, 36), (59, 29)])
		{
			jetty.Rect(x, y, 2, 7, Wood3);
			jetty.Column(x + 2, y, 7, Wood2);
		}
		jetty.Outline();
		return jetty;
	}

	/// <summary>
	/// Over a path that runs up to the right. Its board has signs, not letters, so that it can be mirrored.
	/// </summary>
	public static Sprite Gate()
	{
		Sprite gate = new(44, 60, (8, 42));
		foreach (var (x, y) in ((int, int)[])[(5, 12), (32, 26)])
		{
			gate.Rect(x, y, 5, 30, Wood4);
			gate.Column(x, y, 30, Wood5);
			gate.Column(x + 4, y, 30, Wood2);
			gate.Rect(x - 1, y + 27, 7, 2, Stone3);
			gate.Row(x - 1, y + 29, 7, Stone2);
		}

		// The board is painted flat, where its shapes are plain rows, and Skew then slants it as a
		// whole to fit the posts. It goes on after the posts to cover them.
		Picture board = new(38, 12, Wood4);
		board.Row(0, 0, 38, Wood5);
		board.Row(0, 11, 38, Wood3);
		board.Rect(2, 2, 34, 8, Cream);
		// A triangle that widens by 2 each row, from 2 to 10, and a tree that widens every second
		// row: 3, 3, 5, 5, 7. The integer division i / 2 * 2 makes the pairs and keeps the tree
		// centred on column 19, where its trunk stands.
		for (int i = 0; i < 5; i++)
		{
			board.Row(8 - i, 4 + i, 2 + 2 * i, Red2);
			board.Row(18 - i / 2, 3 + i, 3 + i / 2 * 2, Leaf3);
		}
		board.Rect(8, 6, 2, 3, Wood1);
		board.Column(19, 8, 2, Wood2);
		board.Ellipse(30, 6.5, 2.6, 2.8, Orange);
		board.Ellipse(30, 7, 1.4, 1.6, Yellow);
		gate.Skew(board, 2, 2, 1);

		// The roof is 4 columns wider than the board and starts 2 further left, so it juts out
		// equally at both ends.
		Picture roof = new(42, 4, Red3);
		roof.Row(0, 0, 42, Skin2);
		roof.Row(0, 3, 42, Red2);
		gate.Skew(roof, 0, -2, 1);
		gate.Outline();
		return gate;
	}

	/// <summary>Puffs that grow as they rise.</summary>
	public static Sprite Smoke()
	{
		Sprite smoke = new(16, 24, (4, 20));
		// The anchor is the centre of the lowest puff. The white ellipse is smaller and moved up
		// to the left, which leaves a grey edge at the lower right.
		foreach (var (x, y, radius) in ((int, int, double)[])[(4, 20, 2.2), (6, 14, 3), (9, 7, 3.8)])
		{
			smoke.Ellipse(x, y, radius, radius, Stone4);
			smoke.Ellipse(x - .5, y - .75, radius - 1, radius - 1, White);
		}
		return smoke;
	}

	/// <summary>Its anchor is the hand.</summary>
	/// <param name="length">How far its tip is from there, and how high.</param>
	/// <param name="depth">How far below the hand the float is.</param>
	public static Sprite FishingRod(int length, int height, int depth)
	{
		// Rows from the tip of the rod to the float. With 12, 14 and 17 that is 31, and the sprite
		// is 20 by 35.
		int line = height + depth;
		Sprite rod = new(length + 8, line + 4, (length + 8, height));
		rod.Line(length + 7, height, 7, 0, Wood2);
		// The line drifts left as it falls, from column 7 to 5, because 3 * y / line is rounded
		// down and stays below 3. It ends over the float, which takes columns 4 to 6.
		for (int y = 0; y < line; y++)
			rod[7 - 3 * y / line, y] = White;
		rod.Rect(4, line, 3, 2, Red2);
		rod.Row(4, line + 2, 3, White);
		rod.Row(0, line + 3, 3, Water4);
		rod.Row(8, line + 3, 2, Water4);
		return rod;
	}
}
