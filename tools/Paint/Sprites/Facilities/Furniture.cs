/*
 * Paints the camp's furniture as small pixel sprites and puts them on a Sheet under fixed names.
 * Fill walks a table of names and painters, gives each painter a new Sprite of the same size and
 * anchor, outlines what was painted and adds it to the sheet. The painters keep no state between
 * calls; they share only the anchor X and Y, the BRIGHT tones and the helpers Shade and Post.
 * Later paint covers earlier paint, so the order of calls inside a painter runs from far to near
 * and from base tone to highlight, and can't be shuffled freely.
 */
using System;
using static Paint.Colour;

namespace Paint;

/// <summary>Things on one cell of the camp. Their anchor is the middle of the cell.</summary>
internal static class Furniture
{
	/// <summary>Of bulbs, and of goods.</summary>
	private static readonly Colour[] BRIGHT = [Yellow, Teal2, White, Orange, Pink2, Red3];

	/// <summary>
	/// Painters place their parts as offsets from this anchor. Fill makes the canvas 2 * X by Y +
	/// 16, which is 56 by 68, so there are 52 rows above the anchor and 16 from it downwards. The
	/// lamp already reaches up to Y - 50 and the near hammock post ends at Y + 12.
	/// </summary>
	private const int X = 28;
	private const int Y = 52;

	/// <summary>
	/// A new thing needs a painter and a row in this table; a painter without a row never reaches
	/// the sheet. Sprites are added in the order of the table.
	/// </summary>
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
			("mushroom-log", MushroomLog), ("tall-grass", TallGrass), ("hay", Hay), ("tree-stand", Easel), ("drums", Drums),
			("lamp", Lamp), ("string-lights", StringLights), ("fireworks", Fireworks),
		];
		foreach (var (name, paint) in things)
		{
			// A new sprite on each turn keeps the paint of one thing out of the next.
			Sprite thing = new(2 * X, Y + 16, (X, Y));
			paint(thing);
			// The outline comes after the painter has finished, because it has to follow the
			// complete shape.
			thing.Outline();
			sheet.Add(name, thing);
		}
	}

	/// <summary>
	/// The shadow goes to the sprite's separate Shadow picture, centred on the anchor. A deep of 0
	/// stands for "not given" and becomes .42 of wide, so Shade(thing, 15) is 6.3 deep. Things that
	/// stretch between two posts pass a flatter value.
	/// </summary>
	private static void Shade(Sprite thing, double wide, double deep = 0) =>
		thing.Shadow.Ellipse(X, Y, wide, deep == 0 ? wide * .42 : deep, Ink);

	/// <summary>
	/// The bottom is exclusive: bottom Y + 1 with height 16 fills rows Y - 15 to Y. The last column
	/// is painted again in a darker wood, as the side away from the light.
	/// </summary>
	private static void Post(Sprite thing, int x, int bottom, int height, int width = 3)
	{
		thing.Rect(x, bottom - height, width, height, Wood4);
		thing.Column(x + width - 1, bottom - height, height, Wood2);
	}

	private static void Bench(Sprite thing)
	{
		Shade(thing, 15);
		// Each pair is the foot of a leg, from which the 7 rows go up. The seat is painted
		// afterwards and hides the upper ends.
		foreach (var (x, y) in ((int, int)[])[(X - 11, Y + 7), (X + 8, Y - 2), (X - 4, Y + 9)])
			thing.Rect(x, y - 7, 2, 7, Wood2);
		thing.Box(X - 4, Y + 3, 8, 18, 2, Wood5, Wood3, Wood2);
		thing.Slope(X - 5, Y + 1, 18, -1, Wood4);
		Picture back = new(20, 7, Wood4);
		back.Row(0, 0, 20, Wood5);
		back.Row(0, 3, 20, Wood2);
		// The back is drawn flat and then skewed with -1, so it climbs to the right along with the
		// seat edge above.
		thing.Skew(back, X - 12, Y - 8, -1);
	}

	private static void Table(Sprite thing)
	{
		Shade(thing, 15);
		// The middle leg stands at the near corner, so it starts 6 rows lower than the other two.
		// The test compares with the list's own value, so moving that leg means changing both.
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
		// One column per turn, mirrored about the half pixel at i = -.5. The + .5 keeps side at
		// 20.5 / 21 or less, so the square root below stays real.
		for (int i = -21; i < 21; i++)
		{
			double side = Math.Abs(i + .5) / 21;
			// The dome falls from Y - 40 in the middle to Y - 30 at the rims, as 11 * .95 is cut
			// to 10.
			int top = Y - 40 + (int)(11 * side * side);
			// The hem hangs 3 rows lower in the middle than at the rims. The term (i & 7) / 5 is 1
			// for the last three columns of each group of eight and lifts them by a row, which
			// gives the scallops; the mask also works for negative i.
			int bottom = Y - 24 + (int)(4 * Math.Sqrt(1 - side * side)) - (i & 7) / 5;
			// Stripes are 8 columns wide and change where the scallops do. Adding 24 keeps the
			// dividend positive; without it, division towards zero would merge the stripes on both
			// sides of i = 0 into one of double width.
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
		// Listed from the far bin to the near one, so each overlaps the one behind it.
		foreach (var (x, y, tones) in ((int, int, Ramp)[])[(X + 9, Y - 2, Ramp.Leaves), (X, Y + 3, Ramp.Blue), (X - 9, Y + 8, Ramp.Red)])
		{
			thing.Box(x, y, 6, 7, 13, tones.Light, tones.Base, tones.Dark);
			// The lid is one larger than the bin both ways and starts 12 above its base, one less
			// than the bin's height of 13, so no gap shows.
			thing.Box(x, y - 12, 7, 8, 2, tones.Light, tones.Dark, tones.Darkest);
			thing.Slope(x - 1, y - 7, -4, -1, White, 2);
		}
	}

	private static void VendingMachine(Sprite thing)
	{
		Shade(thing, 16);
		thing.Box(X, Y + 6, 13, 10, 34, White, Red3, Red2);
		// The window is painted flat, then skewed onto the left face. Each shelf takes 6 rows:
		// goods in rows 1 to 4, a gap, and the board in row 6, then the same again from 7 and 13.
		Picture front = new(11, 22, Water1);
		for (int row = 0; row < 3; row++)
			for (int column = 0; column < 3; column++)
			{
				// The sum runs from 0 to 4, so the remainder picks from the first four tones only
				// and equal goods lie on diagonals.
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
		Shade(thing, 17, 5);
		Post(thing, X - 14, Y - 5, 24);
		// The right post stands 13 rows lower over 26 columns. That is the half row per column at
		// which the board and roof fall when skewed with 1, so changing one post alone would tilt
		// it against the board.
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
		// The roof is 4 columns wider than the board and starts 2 further left, so it juts out
		// equally on both sides.
		thing.Skew(roof, X - 17, Y - 37, 1);
	}

	private static void Clock(Sprite thing)
	{
		Shade(thing, 9);
		thing.Box(X, Y + 3, 5, 5, 4, Stone4, Stone3, Stone2);
		thing.Rect(X - 1, Y - 30, 3, 30, Teal1);
		thing.Column(X - 1, Y - 30, 30, Teal2);
		// The post is 3 columns wide from X - 1, so its middle is at X + .5, and the dial is
		// centred there too.
		thing.Ellipse(X + .5, Y - 36, 9, 9, Teal1);
		thing.Ellipse(X + .5, Y - 36, 7, 7, White);
		// The hands meet at X, Y - 36: one goes up 5 rows, the other 5 columns right, which shows
		// three o'clock.
		thing.Column(X, Y - 41, 5, Ink);
		thing.Row(X, Y - 36, 5, Ink);
	}

	private static void Grill(Sprite thing)
	{
		Shade(thing, 14);
		// As with the table, the middle leg is the near one and is set 6 rows lower; the test must
		// keep matching the list.
		foreach (int x in (int[])[X - 11, X - 1, X + 10])
			thing.Rect(x, Y - 8 + (x == X - 1 ? 6 : 0), 2, 10, Stone1);
		thing.Box(X, Y + 1, 14, 14, 6, Stone1, Stone2, Stone1);
		thing.Level(X, Y - 6, 12, 12, Wood1);
		// Each bar starts 4 columns right of and 2 rows below the last, which follows the near
		// left edge of the grill, and then climbs to the right across it.
		for (int i = 0; i < 5; i++)
			thing.Slope(X - 10 + 4 * i, Y - 11 + 2 * i, 12, -1, i % 2 == 0 ? Orange : Red2);
		foreach (var (x, y) in ((int, int)[])[(X - 6, Y - 13), (X, Y - 10), (X + 5, Y - 14), (X - 1, Y - 17)])
		{
			thing.Rounded(x, y, 5, 3, 1, Wood2);
			thing.Row(x + 1, y, 3, Wood4);
		}
	}

	/// <summary>Of stones, with a pot.</summary>
	private static void Stove(Sprite thing)
	{
		Shade(thing, 17);
		thing.Box(X, Y + 7, 16, 16, 13, Stone4, Stone3, Stone2);
		foreach (var (x, y) in ((int, int)[])[(X - 13, Y - 3), (X - 4, Y + 4), (X + 3, Y + 4), (X + 11, Y - 1)])
			thing.Rect(x, y, 3, 2, Stone2);
		// The fire is three patches painted over each other, 8, 5 and 3 columns wide, so the dark
		// opening and the orange stay visible as rims around the yellow.
		thing.Slope(X - 4, Y + 4, -8, -1, Wood1, 6);
		thing.Slope(X - 5, Y + 5, -5, -1, Orange, 4);
		thing.Slope(X - 6, Y + 7, -3, -1, Yellow, 2);
		thing.Ellipse(X, Y - 8, 8, 4, Ink);
		thing.Rect(X - 8, Y - 15, 16, 7, Red2);
		thing.Column(X - 6, Y - 15, 7, Red3);
		thing.Ellipse(X, Y - 15, 8, 3.5, Stone3);
		thing.Rect(X - 1, Y - 20, 3, 2, Ink);
	}

	private static void BirdBath(Sprite thing)
	{
		Shade(thing, 10);
		thing.Ellipse(X, Y, 6, 3, Stone2);
		thing.Rect(X - 3, Y - 14, 6, 14, Stone3);
		thing.Rect(X + 1, Y - 14, 2, 14, Stone2);
		thing.Ellipse(X, Y - 14, 12, 5, Stone2);
		// The same ellipse 2 rows higher in a lighter tone leaves the darker one showing as the
		// thickness of the bowl.
		thing.Ellipse(X, Y - 16, 12, 5, Stone4);
		thing.Ellipse(X, Y - 16, 9, 3.4, Water3);
		thing.Paste(Typed.Picture("..bb.. obBbb. .ppbbb .pppb. ..k.k."), X - 9, Y - 23);
	}

	private static void BirdHouse(Sprite thing)
	{
		Shade(thing, 8);
		Post(thing, X - 1, Y + 1, 24);
		thing.Box(X, Y - 21, 8, 7, 11, Wood5, Wood4, Wood3);
		thing.Ellipse(X - 4, Y - 29, 2, 2.4, Wood1);
		thing.Polygon([(X - 10, Y - 33), (X - 4, Y - 44), (X + 7, Y - 40), (X + 10, Y - 33), (X + 1, Y - 29)], Teal1);
		// Paints the lit side over the whole roof. Its three corners are also corners of the
		// polygon above and have to move with them.
		thing.Polygon([(X - 10, Y - 33), (X - 4, Y - 44), (X + 1, Y - 29)], Teal2);
	}

	private static void Beehive(Sprite thing)
	{
		Shade(thing, 12);
		thing.Box(X, Y + 4, 11, 11, 3, Wood4, Wood3, Wood2);
		for (int i = 0; i < 5; i++)
		{
			// The square makes the rings shrink slowly, then fast: 10, 9.58, 8.32, 6.22, 3.28. A
			// sixth ring would get a radius below zero.
			double radius = 10 - i * i * .42;
			thing.Ellipse(X, Y - 3 - 4 * i, radius, 4, Orange);
			thing.Ellipse(X - 1, Y - 4 - 4 * i, radius - 1, 3, Yellow);
		}
		thing.Ellipse(X - 4, Y - 4, 2, 2, Wood1);
		foreach (var (x, y) in ((int, int)[])[(X - 16, Y - 14), (X + 12, Y - 21)])
			thing.Paste(Typed.Picture(".pp. ykyk"), x, y);
	}

	private static void Scarecrow(Sprite thing)
	{
		Shade(thing, 9);
		Post(thing, X - 1, Y + 1, 20);
		thing.Rect(X - 13, Y - 20, 27, 2, Wood3);
		// The picture is 20 columns wide, so X - 10 centres it. Its 15 rows end at Y - 20, just
		// above the top of the post.
		thing.Paste(Typed.Picture(
			"""
			.......llllll.......
			......llllllll......
			....rrrrrrrrrrrr....
			..llllllllllllllll..
			......eeeeeeee......
			......ekeeekee......
			......eeeeeeee......
			......eerrreee......
			.bbbbbbbeeeebbbbbbb.
			ybbbbBbbbbbbbBbbbbby
			y.bbbBBbbbbbBBbbb..y
			.....bBbbyybbBb.....
			.....bBbbyybbBb.....
			.....bbbbbbbbbb.....
			.....y.yyyyy.yy.....
			"""), X - 10, Y - 34);
	}

	private static void StoneLantern(Sprite thing)
	{
		Shade(thing, 11);
		thing.Box(X, Y + 4, 8, 8, 4, Stone4, Stone3, Stone2);
		thing.Box(X, Y, 4, 4, 10, Stone4, Stone3, Stone2);
		thing.Box(X, Y - 8, 8, 8, 3, Stone4, Stone3, Stone2);
		thing.Box(X, Y - 12, 6, 6, 8, Stone3, Stone3, Stone2);
		thing.Slope(X - 1, Y - 18, -4, -1, Yellow, 5);
		thing.Slope(X + 1, Y - 18, 4, -1, Orange, 5);
		thing.Polygon([(X - 12, Y - 22), (X, Y - 34), (X + 12, Y - 22), (X, Y - 16)], Stone2);
		// The left half of the roof is painted lighter over the full diamond, with the line from
		// top to bottom corner as the ridge.
		thing.Polygon([(X - 12, Y - 22), (X, Y - 34), (X, Y - 16)], Stone3);
		thing.Rect(X - 1, Y - 37, 3, 4, Stone4);
	}

	private static void Totem(Sprite thing)
	{
		Shade(thing, 10);
		// The 22 rows run from Y - 19 to Y + 2, so the foot lies a little in front of the anchor.
		// Adding rows means raising the start by as many.
		thing.Paste(Typed.Picture(
			"""
			..ww......ww..
			.wlww....wlww.
			.wwllllllllww.
			..wlkllllkll..
			..wllyyyylll..
			..wwlyyyllww..
			ttt.wwwwww.ttt
			tTTttttttttTTt
			.ttTTTTTTTTtt.
			..tTkTTTTkTt..
			..tTTrrrrTTt..
			..ttTpppTTtt..
			...tttttttt...
			..rrRRRRRRrr..
			..rRkRRRRkRr..
			..rRRRyyRRRr..
			..rRppppppRr..
			..rrRRRRRRrr..
			..wwwwwwwwww..
			..wlwwwwwwWw..
			..wlwwwwwwWw..
			..wwwwwwwwWw..
			"""), X - 7, Y - 19);
	}

	private static void Swing(Sprite thing)
	{
		Shade(thing, 16);
		// Each pair is the left foot of one frame, whose legs meet 5 columns right and 34 rows up.
		// The far frame comes first.
		foreach (var (x, y) in ((int, int)[])[(X - 17, Y - 4), (X + 14, Y + 11)])
		{
			thing.Line(x, y, x + 5, y - 34, Wood3);
			thing.Line(x + 1, y, x + 6, y - 34, Wood4);
			thing.Line(x + 10, y - 5, x + 5, y - 34, Wood2);
		}
		// The beam drops one row every two columns, 15 rows in all, which equals the drop between
		// the two frames. Its colour changes every 4 columns.
		for (int i = 0; i < 32; i++)
			thing.Column(X - 13 + i, Y - 39 + i / 2, 3, i % 8 < 4 ? Red2 : Red3);
		// The ropes start in the row right below the beam: at X - 5 the beam covers Y - 35 to Y -
		// 33. If the slope of the beam changes, these ends must follow.
		thing.Line(X - 5, Y - 32, X - 7, Y - 5, Stone4);
		thing.Line(X + 6, Y - 27, X + 4, Y, Stone4);
		for (int i = 0; i < 13; i++)
			thing.Column(X - 8 + i, Y - 5 + i / 2, 3, i == 0 ? Orange : Yellow);
	}

	private static void Sandpit(Sprite thing)
	{
		// There is no call to Shade here, since the frame lies flat on the ground.
		thing.Box(X, Y + 11, 22, 22, 4, Wood5, Wood4, Wood3);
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

	private static void Flagpole(Sprite thing)
	{
		Shade(thing, 8);
		thing.Box(X, Y + 3, 5, 5, 4, Stone4, Stone3, Stone2);
		thing.Rect(X - 1, Y - 48, 2, 48, White);
		for (int i = 0; i < 20; i++)
		{
			// The wave stays within 2 rows either way, and 20 columns hold about one full swing: i
			// = 5 gives 2, i = 14 gives -2. Whole columns shift, so the flag keeps its height of
			// 13.
			int wave = (int)Math.Round(1.6 * Math.Sin(i / 3.0));
			thing.Column(X + 1 + i, Y - 47 + wave, 13, Teal1);
			thing.Column(X + 1 + i, Y - 47 + wave, 4, Teal2);
		}
		// The emblem is pasted without the wave. In its columns the light band reaches down to Y -
		// 43 at the lowest, so it stays clear of it from Y - 42.
		thing.Paste(Typed.Picture("...p... ..ppp.. .pp.pp. pp...pp"), X + 7, Y - 42);
	}

	private static void Well(Sprite thing)
	{
		Shade(thing, 16);
		thing.Ellipse(X, Y, 14, 7, Stone2);
		thing.Rect(X - 14, Y - 12, 28, 12, Stone3);
		thing.Rect(X + 6, Y - 12, 8, 12, Stone2);
		foreach (var (x, y) in ((int, int)[])[(X - 11, Y - 6), (X - 3, Y - 3), (X + 2, Y - 8), (X - 8, Y), (X + 8, Y - 4)])
			thing.Rect(x, y, 4, 2, Stone2);
		// The rim and the water cover the top of the wall, and the posts come afterwards because
		// they stand on the rim.
		thing.Ellipse(X, Y - 12, 14, 7, Stone4);
		thing.Ellipse(X, Y - 12, 10, 4.4, Water1);
		Post(thing, X - 14, Y - 12, 20);
		Post(thing, X + 11, Y - 12, 20);
		thing.Polygon([(X - 18, Y - 27), (X - 10, Y - 41), (X + 18, Y - 41), (X + 18, Y - 27)], Red2);
		thing.Polygon([(X - 18, Y - 27), (X - 10, Y - 41), (X + 10, Y - 41), (X + 17, Y - 27)], Red3);
		// Rope and bucket are painted after the roof, so the rope hangs from its lower edge at Y -
		// 27 and ends in the bucket's top row.
		thing.Column(X, Y - 27, 9, Earth3);
		thing.Rect(X - 3, Y - 19, 7, 5, Wood4);
	}

	private static void Telescope(Sprite thing)
	{
		Shade(thing, 11);
		// The three legs spread from one point, and the middle foot is 4 rows lower because it is
		// nearest.
		foreach (int x in (int[])[X - 8, X, X + 8])
			thing.Line(X, Y - 18, x, Y + (x == X ? 4 : 0), Wood3);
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
				// Distance from the middle, from near 0 to .98. The powers keep the hull nearly
				// even over its length and bend it sharply at the ends.
				double side = Math.Abs(i - 22.5) / 23;
				int up = (int)(5 * Math.Pow(side, 3));
				// The + 1 keeps at least one row: the ends have a depth of 1, the middle 8.
				int depth = (int)(8 * (1 - Math.Pow(side, 5))) + 1;
				thing.Column(X - 23 + i, y - 12 + i / 3 - up, depth, tones.Dark);
				// At most 4 rows of the lighter tone go over the dark hull, and the Cream rim then
				// replaces the top pixel, so the three lines must keep this order.
				thing.Column(X - 23 + i, y - 12 + i / 3 - up, Math.Min(depth, 4), tones.Base);
				thing[X - 23 + i, y - 12 + i / 3 - up] = Cream;
			}
	}

	private static void Bicycles(Sprite thing)
	{
		Shade(thing, 20, 7);
		foreach (var (x, y, tones) in ((int, int, Ramp)[])[(X + 5, Y - 5, Ramp.Blue), (X - 6, Y + 2, Ramp.Red)])
		{
			foreach (int side in (int[])[-9, 9])
			{
				// side / 2 rounds towards zero, so -9 and 9 give -4 and 4. The left wheel sits 4
				// rows lower and the right one 4 higher, in line with the frame's slope.
				thing.Ellipse(x + side, y - 2 - side / 2, 4.6, 6, Ink);
				thing.Ellipse(x + side, y - 2 - side / 2, 3, 4.2, Stone4);
			}
			thing.Line(x - 9, y + 2, x - 10, y - 8, tones.Dark);
			thing.Line(x - 9, y + 1, x + 9, y - 7, tones.Base);
			thing.Line(x - 9, y + 2, x + 9, y - 6, tones.Dark);
			thing.Rect(x - 14, y - 10, 7, 2, Ink);
			thing.Rect(x + 1, y - 14, 6, 2, Wood1);
			thing.Column(x + 3, y - 12, 8, Stone2);
		}
		thing.Slope(X - 18, Y + 4, 14, 1, Stone3, 2);
	}

	private static void WindmillToy(Sprite thing)
	{
		Shade(thing, 7);
		thing.Rect(X - 1, Y - 30, 2, 31, White);
		Picture blade = Typed.Picture(".rrrrr. rRRRr.. rRRr... rRr.... rr.....");
		thing.Paste(blade, X, Y - 38);
		thing.Paste(Typed.Picture("tt..... tTt.... tTTt... tTTTt.. .ttttt."), X - 1, Y - 31);
		thing.Paste(Typed.Picture("yyyyy.. .ypppy. ..yppy. ...ypy. ....yy."), X - 7, Y - 37);
		thing.Paste(Typed.Picture("....bb. ...bBb. ..bBBb. .bBBBb. bbbbb.."), X - 7, Y - 32);
		// The hub goes on last and covers the place where the four blades meet, so hub and blades
		// have to be moved together.
		thing.Rect(X - 1, Y - 33, 3, 3, Wood2);
	}

	private static void Snowman(Sprite thing)
	{
		Shade(thing, 13);
		thing.Ellipse(X, Y - 7, 11, 10, Stone4);
		// The white ball is smaller and shifted up and left, which leaves a grey edge at the lower
		// right as shading. The head is made in the same way.
		thing.Ellipse(X - 1, Y - 9, 9, 7, White);
		thing.Ellipse(X, Y - 22, 8, 8, Stone4);
		thing.Ellipse(X - 1, Y - 23, 6, 6, White);
		thing.Rect(X - 8, Y - 16, 16, 3, Red2);
		thing.Rect(X + 4, Y - 15, 3, 8, Red3);
		thing.Rounded(X - 7, Y - 34, 14, 7, 1, Blue2);
		thing.Row(X - 9, Y - 28, 18, Blue1);
		thing.Column(X - 5, Y - 25, 2, Ink);
		thing.Column(X - 1, Y - 25, 2, Ink);
		thing.Rect(X - 8, Y - 22, 6, 2, Orange);
		thing.Line(X + 9, Y - 12, X + 17, Y - 20, Wood2);
		thing.Line(X - 10, Y - 12, X - 17, Y - 17, Wood2);
	}

	private static void Pumpkins(Sprite thing)
	{
		Shade(thing, 16, 6);
		foreach (var (x, y, radius) in ((int, int, double)[])[(X + 9, Y - 6, 7), (X - 5, Y - 7, 11)])
		{
			thing.Ellipse(x, y, radius, radius * .82, Orange);
			thing.Ellipse(x - 1, y - 1, radius * .6, radius * .8, Yellow);
			// Orange over yellow over orange leaves two yellow bands as ribs. For radius 11 the
			// half widths are 11, 6.6 and 3.08.
			thing.Ellipse(x - 1, y, radius * .28, radius * .76, Orange);
			thing.Rect(x - 1, (int)(y - radius * .82) - 3, 3, 4, Grass2);
		}
		// The face is pasted after the loop at fixed offsets, so it fits only the big pumpkin and
		// doesn't follow changes to the list.
		thing.Paste(Typed.Picture("k....k. kk..kk. ....... k.k.k.k kkkkkkk .k.k.k."), X - 9, Y - 10);
	}

	private static void Gnome(Sprite thing)
	{
		Shade(thing, 8);
		thing.Paste(Typed.Picture(
			"""
			......r.......
			.....rRr......
			.....rRr......
			....rRRrr.....
			....rRRrr.....
			...rRRRRrr....
			..rRRRRRRrr...
			..lllllllll...
			..lklllklll...
			..lllNNllll...
			.pppppppppp...
			.pppppppppp...
			bbpppppppbbb..
			bbbppppppbbb..
			lbbbpppbbbbl..
			..bbbyybbb....
			..bbbbbbbb....
			..kkk.kkkk....
			"""), X - 6, Y - 16);
	}

	private static void CarvedBear(Sprite thing)
	{
		Shade(thing, 11);
		thing.Ellipse(X, Y - 2, 10, 4, Wood2);
		thing.Ellipse(X, Y - 10, 9, 9, Wood3);
		thing.Ellipse(X - 2, Y - 9, 5, 6, Wood4);
		thing.Ellipse(X - 6, Y - 28, 3, 3, Wood3);
		thing.Ellipse(X + 6, Y - 28, 3, 3, Wood2);
		// The head comes after the ears and hides their lower parts.
		thing.Ellipse(X, Y - 22, 8, 7, Wood3);
		thing.Ellipse(X - 1, Y - 23, 6, 4, Wood4);
		thing.Ellipse(X - 2, Y - 19, 3.4, 2.4, Wood5);
		thing.Column(X - 5, Y - 24, 2, Wood1);
		thing.Column(X + 1, Y - 24, 2, Wood1);
		thing.Rect(X - 3, Y - 21, 3, 2, Wood1);
		thing.Paste(Typed.Picture("bbbb..b bBbbbbb bbbb..b"), X - 12, Y - 12);
	}

	private static void Hammock(Sprite thing)
	{
		Shade(thing, 19, 6);
		Post(thing, X - 22, Y - 7, 22, 4);
		Post(thing, X + 19, Y + 12, 22, 4);
		for (int i = 0; i < 38; i++)
		{
			double side = Math.Abs(i - 18.5) / 19;
			// The cloth sags 11 rows in the middle and 0 at the ends, on top of the half row per
			// column by which it drops towards the nearer post.
			int sag = (int)(12 * (1 - side * side));
			int y = Y - 26 + i / 2 + sag;
			// The cloth is 9 rows deep in the middle and narrows to 1 at the ends; the + 1 stops
			// it from vanishing there. Half the depth is taken off y to centre it on the curve.
			int depth = (int)(9 * (1 - Math.Pow(side, 4))) + 1;
			Colour tone = i / 4 % 3 == 0 ? Orange : i / 4 % 3 == 1 ? Cream : Teal2;
			thing.Column(X - 18 + i, y - depth / 2, depth, tone);
		}
	}

	private static void RainBarrel(Sprite thing)
	{
		Shade(thing, 11);
		thing.Ellipse(X, Y - 1, 9, 4, Wood2);
		// Seams fall on every fourth column, here -8, -4, 0 and 4. The test for the shaded side
		// comes first, so 8 gets no seam.
		for (int i = -10; i < 10; i++)
			thing.Column(X + i, Y - 20, 19, i > 4 ? Wood2 : i % 4 == 0 ? Wood3 : Wood4);
		thing.Rect(X - 10, Y - 16, 20, 2, Stone2);
		thing.Rect(X - 10, Y - 6, 20, 2, Stone2);
		thing.Ellipse(X, Y - 20, 10, 4.4, Wood5);
		thing.Ellipse(X, Y - 20, 8, 3.2, Water3);
		thing.Row(X - 4, Y - 21, 5, Water4);
	}

	private static void MushroomLog(Sprite thing)
	{
		Shade(thing, 17, 6);
		thing.Box(X + 6, Y + 7, 26, 8, 8, Wood4, Wood3, Wood2);
		thing.Ellipse(X + 10, Y + 1, 4, 4, Wood5);
		// Sorted by y, so nearer mushrooms cover those behind. The cap is centred at x + .5
		// because the stem is 3 columns wide from x - 1.
		foreach (var (x, y, cap) in ((int, int, Colour)[])[(X - 15, Y - 12, Red3), (X - 5, Y - 8, Wood5), (X + 4, Y - 4, Red3), (X - 9, Y - 3, Wood5)])
		{
			thing.Rect(x - 1, y, 3, 5, Cream);
			thing.Ellipse(x + .5, y, 4.4, 3, cap);
			thing.Row(x - 1, y - 2, 2, White);
		}
	}

	private static void TallGrass(Sprite thing)
	{
		// Offsets of the tufts from the anchor, far rows first.
		foreach (var (x, y) in ((int, int)[])[(0, -8), (-10, -3), (10, -3), (-18, 1), (0, 1), (18, 1), (-10, 5), (10, 5), (0, 9)])
			for (int blade = -3; blade <= 3; blade++)
			{
				// The sum is taken before the mask, so the last term is 0 to 3 and varies the
				// height between neighbours. In the tuft at x = 0, blades -3, 0 and 3 are 9, 11
				// and 11 high. The brackets are needed, or the mask would apply to the whole
				// expression.
				int height = 11 - Math.Abs(blade) + (x + blade & 3);
				for (int i = 0; i < height; i++)
					thing[X + x + blade + blade * i / 9, Y + y - i] = i > height - 4 ? Grass4 : (blade & 1) == 0 ? Leaf3 : Grass2;
			}
	}

	private static void Hay(Sprite thing)
	{
		Shade(thing, 18);
		thing.Box(X, Y + 7, 17, 15, 14, Straw, Yellow, Orange);
		foreach (int i in (int[])[4, 11])
		{
			// The straps are mirrored on both faces. Their start rises by i / 2, 2 and 5 rows, to
			// follow the slanting top edge of the bale.
			thing.Slope(X - i, Y + 7 - 13 - i / 2, -2, -1, Wood3, 13);
			thing.Slope(X + i - 2, Y + 7 - 13 - i / 2, 2, -1, Wood2, 13);
		}
		thing.Box(X + 2, Y - 10, 11, 10, 9, Straw, Yellow, Orange);
	}

	private static void Easel(Sprite thing)
	{
		Shade(thing, 13, 5);
		thing.Line(X - 9, Y + 2, X, Y - 36, Wood2);
		thing.Line(X + 11, Y + 4, X + 2, Y - 36, Wood3);
		Picture canvas = new(22, 17, Cream);
		canvas.Rect(1, 1, 20, 8, Water4);
		canvas.Rect(1, 9, 20, 7, Grass3);
		canvas.Ellipse(7, 8, 4, 4, Leaf3);
		canvas.Ellipse(16, 5, 2.4, 2.4, Yellow);
		thing.Skew(canvas, X - 11, Y - 33, 1);
		// The ledge is skewed like the canvas and juts out one column on each side of it.
		thing.Slope(X - 12, Y - 15, 24, 1, Wood3, 2);
	}

	private static void Drums(Sprite thing)
	{
		Shade(thing, 17, 6);
		foreach (var (x, y, radius, height, tones) in ((int, int, int, int, Ramp)[])[(X + 9, Y - 3, 7, 10, Ramp.Teal), (X - 5, Y + 2, 10, 15, Ramp.Red)])
		{
			thing.Ellipse(x, y, radius, radius * .45, tones.Dark);
			for (int i = -radius; i < radius; i++)
				thing.Column(x + i, y - height, height, i > radius / 2 ? tones.Dark : (i + 20) % 6 < 3 ? Yellow : tones.Base);
			thing.Ellipse(x, y - height, radius, radius * .45, Cream);
			thing.Ellipse(x - 1, y - height - 1, radius * .6, radius * .25, White);
		}
	}

	private static void Lamp(Sprite thing)
	{
		Shade(thing, 7);
		thing.Box(X, Y + 2, 4, 4, 4, Stone4, Stone3, Stone2);
		thing.Rect(X - 1, Y - 32, 3, 32, Wood3);
		thing.Column(X + 1, Y - 32, 32, Wood2);
		thing.Box(X, Y - 31, 6, 6, 9, Straw, Yellow, Orange);
		thing.Polygon([(X - 9, Y - 41), (X, Y - 50), (X + 9, Y - 41), (X, Y - 36)], Wood2);
		// The lit left half goes over the full roof and shares three of its corners.
		thing.Polygon([(X - 9, Y - 41), (X, Y - 50), (X, Y - 36)], Wood3);
	}

	private static void StringLights(Sprite thing)
	{
		Shade(thing, 20, 5);
		Post(thing, X - 22, Y - 8, 34);
		Post(thing, X + 20, Y + 12, 34);
		for (int i = 0; i < 41; i++)
		{
			double side = (i - 20) / 20.0;
			// The wire runs from Y - 41 to Y - 21, one row below the top of each post, with a sag
			// of up to 8 rows: the middle is at Y - 23.
			int y = Y - 41 + i / 2 + (int)(8 * (1 - side * side));
			thing[X - 20 + i, y] = Ink;
			// Bulbs hang at i = 3, 10, 17, 24, 31 and 38, so i / 7 runs from 0 to 5 and uses up
			// the six tones of BRIGHT. A wire long enough for a seventh bulb would read past the
			// array.
			if (i % 7 == 3)
				thing.Rounded(X - 22 + i, y + 1, 4, 5, 1, BRIGHT[i / 7]);
		}
	}

	private static void Fireworks(Sprite thing)
	{
		Shade(thing, 14);
		thing.Box(X, Y + 6, 13, 13, 8, Wood5, Wood4, Wood3);
		// The far rocket comes first and the near one last. Each y is the foot of a tube that goes
		// up 13 rows, with its cone on top.
		foreach (var (x, y, tones) in ((int, int, Ramp)[])[(X, Y - 9, Ramp.Blue), (X - 7, Y - 5, Ramp.Red), (X + 7, Y - 5, Ramp.Teal), (X, Y - 1, Ramp.Red)])
		{
			thing.Rect(x - 2, y - 13, 5, 13, tones.Base);
			thing.Column(x + 2, y - 13, 13, tones.Dark);
			thing.Row(x - 2, y - 9, 5, Yellow);
			thing.Polygon([(x - 3, y - 13), (x + .5, y - 19), (x + 4, y - 13)], Yellow);
		}
	}
}
