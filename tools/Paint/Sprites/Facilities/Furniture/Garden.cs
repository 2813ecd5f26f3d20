/*
 * Draws garden ornaments and handmade things, one method per object, onto a Sprite that the caller
 * passes in. Each method lays its shadow with Shade and then paints from back to front: a later
 * shape covers an earlier one, so the order of calls decides what is seen. Positions are offsets
 * from X and Y, and a smaller row is higher up. Plain forms are built from ellipses, boxes and
 * columns, while details and whole figures are typed as text, one letter to a pixel, and pasted by
 * their upper left corner.
 */
using System;
using static Paint.Colour;

namespace Paint;

/// <summary>What stands in gardens, and what people make by hand.</summary>
internal static partial class Furniture
{
	private static void BirdBath(Sprite thing)
	{
		Shade(thing, 10);
		thing.Ellipse(X, Y, 6, 3, Stone2);
		thing.Rect(X - 3, Y - 14, 6, 14, Stone3);
		thing.Rect(X + 1, Y - 14, 2, 14, Stone2);
		// The bowl is one ellipse drawn twice, two rows apart, so that the strip left of the lower
		// one reads as its thickness.
		thing.Ellipse(X, Y - 14, 12, 5, Stone2);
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
		// The whole roof goes down in Teal1 first. The triangle after it reuses three of these
		// corners and repaints only the left face.
		thing.Polygon([(X - 10, Y - 33), (X - 4, Y - 44), (X + 7, Y - 40), (X + 10, Y - 33), (X + 1, Y - 29)], Teal1);
		thing.Polygon([(X - 10, Y - 33), (X - 4, Y - 44), (X + 1, Y - 29)], Teal2);
	}

	private static void Beehive(Sprite thing)
	{
		Shade(thing, 12);
		thing.Box(X, Y + 4, 11, 11, 3, Wood4, Wood3, Wood2);
		for (int i = 0; i < 5; i++)
		{
			// Squaring i keeps the lower rings wide and closes the top fast: 10, 9.58, 8.32, 6.22,
			// 3.28. The rings are 4 rows apart and reach 4 rows from their middle, so they
			// overlap.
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
		Post(thing, X - 1, Y + 1, 24);
		thing.Rect(X - 14, Y - 26, 28, 2, Wood3);
		// The picture is 20 wide and starts at X - 10, so the bar of 28 sticks out by 4 at either
		// hand. Its ninth row, the sleeves, falls on Y - 26, where the bar is; move one and the
		// other must follow.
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
		thing.Polygon([(X - 12, Y - 22), (X, Y - 34), (X, Y - 16)], Stone3);
		thing.Rect(X - 1, Y - 37, 3, 4, Stone4);
	}

	/// <summary>An eagle on a bear on a frog.</summary>
	private static void Totem(Sprite thing)
	{
		Shade(thing, 11);
		thing.Paste(Typed.Picture(
			"""
			.........tttttt.........
			........tTTTTTTt........
			.......tTTTTTTTTt.......
			RRr....tTpkTTpkTt....rRR
			RRRrr..tTppyyppTt..rrRRR
			yRRRRrrtTTyyyyTTtrrRRRRy
			yyRRRRRtTTToyTTTtRRRRRyy
			.yyRRRRttTTToTTttRRRRyy.
			..yyyyRRtttttttttRRyyy..
			......wlwwwwwwwwlw......
			......wllllllllllw......
			......wlpkllllpklw......
			......wlpplllppplw......
			......wlllkkkklllw......
			......wlllwkkwlllw......
			......wwlppppppllw......
			......wwwllllllwww......
			......gggggggggggg......
			......gGGGGGGGGGGg......
			......gGpkGGGGpkGg......
			......gGppGGGGppGg......
			......gGGGGGGGGGGg......
			......gGrrrrrrrrGg......
			......gGGppppppGGg......
			......gggGGGGGGggg......
			......WwwwwwwwwwwW......
			......WwlwwwwwwWwW......
			.......WWwwwwwwWW.......
			"""), X - 12, Y - 24);
	}

	private static void Snowman(Sprite thing)
	{
		Shade(thing, 13);
		// The white of each ball is smaller and shifted up and to the left, which leaves a rim of
		// Stone4 at the lower right.
		thing.Ellipse(X, Y - 7, 11, 10, Stone4);
		thing.Ellipse(X - 1, Y - 9, 9, 7, White);
		thing.Ellipse(X, Y - 22, 8, 8, Stone4);
		thing.Ellipse(X - 1, Y - 23, 6, 6, White);
		// The scarf comes after both balls because it hides where they overlap.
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
		// The small pumpkin is listed first, since the large one stands in front of it. The face
		// below has a fixed place on the large one: its middle column is X - 6, so it must move
		// along with the second entry.
		foreach (var (x, y, radius) in ((int, int, double)[])[(X + 9, Y - 6, 7), (X - 5, Y - 7, 11)])
		{
			thing.Ellipse(x, y, radius, radius * .82, Orange);
			thing.Ellipse(x - 1, y - 1, radius * .6, radius * .8, Yellow);
			thing.Ellipse(x - 1, y, radius * .28, radius * .76, Orange);
			// The ellipse is radius * .82 high above its middle, 9.02 for a radius of 11. Starting
			// 3 rows over that lets the stem meet the skin at either size.
			thing.Rect(x - 1, (int)(y - radius * .82) - 3, 3, 4, Grass2);
		}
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
		thing.Ellipse(X, Y - 22, 8, 7, Wood3);
		thing.Ellipse(X - 1, Y - 23, 6, 4, Wood4);
		thing.Ellipse(X - 2, Y - 19, 3.4, 2.4, Wood5);
		thing.Column(X - 5, Y - 24, 2, Wood1);
		thing.Column(X + 1, Y - 24, 2, Wood1);
		thing.Rect(X - 3, Y - 21, 3, 2, Wood1);
		thing.Paste(Typed.Picture("bbbb..b bBbbbbb bbbb..b"), X - 12, Y - 12);
	}

	private static void RainBarrel(Sprite thing)
	{
		Shade(thing, 11);
		thing.Ellipse(X, Y - 1, 9, 4, Wood2);
		// The columns from 5 on are the shaded side and are tested first, so no joint shows there.
		// Joints fall on -8, -4, 0 and 4: the remainder is 0 for negative multiples too.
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
		Shade(thing, 18, 6);
		for (int i = 0; i < 30; i++)
		{
			// The log sinks one row for every two columns, from Y - 7 at its left end to Y + 7 at
			// its right.
			int top = Y - 7 + i / 2;
			thing.Column(X - 17 + i, top, 10, Wood2);
			thing.Column(X - 17 + i, top, 3, i % 9 < 6 ? Wood3 : Wood2);
			thing.Column(X - 17 + i, top + 8, 2, Wood1);
		}
		// The last column is X + 12 and covers Y + 7 to Y + 16, so the sawn end is centred just
		// beyond it.
		thing.Ellipse(X + 13, Y + 13, 3.4, 5, Wood5);
		thing.Ellipse(X + 13, Y + 13, 1.6, 2.6, Wood4);
		foreach (var (x, y) in ((int, int)[])[(-12, -6), (-1, -1), (9, 5)])
		{
			// The stem takes the 7 rows above the foot and the cap the 5 rows above those, 2 *
			// half + 1 wide: 5, 9, 11, 11 and 11.
			thing.Rect(X + x - 1, Y + y - 7, 3, 7, Cream);
			thing.Column(X + x + 1, Y + y - 7, 7, Earth3);
			foreach (var (row, half) in ((int, int)[])[(0, 2), (1, 4), (2, 5), (3, 5), (4, 5)])
				thing.Row(X + x - half, Y + y - 12 + row, 2 * half + 1, row == 4 ? Red2 : Red3);
			thing.Rect(X + x - 3, Y + y - 10, 2, 2, White);
			thing.Rect(X + x + 2, Y + y - 11, 2, 2, White);
		}
	}

	private static void Hay(Sprite thing)
	{
		Shade(thing, 18);
		thing.Box(X, Y + 7, 17, 15, 14, Straw, Yellow, Orange);
		foreach (int i in (int[])[4, 11])
		{
			// The strap starts higher the further out it is, as the edge of the bale does: 4 out
			// it begins at Y - 8, 11 out at Y - 11.
			thing.Slope(X - i, Y + 7 - 13 - i / 2, -2, -1, Wood3, 13);
			thing.Slope(X + i - 2, Y + 7 - 13 - i / 2, 2, -1, Wood2, 13);
		}
		thing.Box(X + 2, Y - 10, 11, 10, 9, Straw, Yellow, Orange);
	}

	private static void Well(Sprite thing)
	{
		Shade(thing, 16);
		thing.Ellipse(X, Y, 14, 7, Stone2);
		thing.Rect(X - 14, Y - 12, 28, 12, Stone3);
		thing.Rect(X + 6, Y - 12, 8, 12, Stone2);
		foreach (var (x, y) in ((int, int)[])[(X - 11, Y - 6), (X - 3, Y - 3), (X + 2, Y - 8), (X - 8, Y), (X + 8, Y - 4)])
			thing.Rect(x, y, 4, 2, Stone2);
		thing.Ellipse(X, Y - 12, 14, 7, Stone4);
		thing.Ellipse(X, Y - 12, 10, 4.4, Water1);
		// The posts stand in front of the rim, and the roof painted later covers their upper ends.
		Post(thing, X - 14, Y - 12, 20);
		Post(thing, X + 11, Y - 12, 20);
		thing.Column(X, Y - 30, 15, Earth3);
		// Shingles of 5 pixels on two planes that meet at the tip.
		for (int x = -19; x < 19; x++)
		{
			int eaves = Y - 21 - Math.Abs(x) / 2;
			// Multiplying before dividing matters, as 14 / 19 alone is 0. The roof is 25 rows high
			// in the middle and narrows to 2 at x = -19, from Y - 31 to Y - 30.
			int top = Y - 45 + Math.Abs(x) * 14 / 19;
			// Rows are counted up from the eaves, so the dark lines run parallel to them.
			for (int y = top; y <= eaves; y++)
				thing[X + x, y] = (eaves - y) % 5 == 0 ? x < 0 ? Red2 : Red1 : x < 0 ? Red3 : Red2;
		}
		thing.Box(X + 9, Y - 6, 4, 4, 6, Water3, Wood4, Wood3);
		thing.Slope(X + 9, Y - 9, -4, -1, Stone4, 1);
		thing.Slope(X + 9, Y - 9, 4, -1, Stone3, 1);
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
		// The hub comes last to cover the place where the four blades meet.
		thing.Rect(X - 1, Y - 33, 3, 3, Wood2);
	}
}
