/*
 * Paints the sprites of outdoor attractions, from campfire to fountain, and adds them to a sheet
 * under fixed names. Fill is the entry: for the things in its table it makes an empty sprite with
 * Start, hands it to a painter, outlines the result and adds it. Pond and Balloon instead return
 * finished sprites, because they outline themselves before their last details go on. Within a
 * painter the order of calls is the depth, since later shapes cover earlier ones. Coordinates are
 * offsets from the anchor X, Y, except in Balloon, which has a canvas of its own. Carpentry and
 * Halls supply walls, awnings and the small house in the tree.
 */
using System;
using System.Linq;
using static Paint.Colour;

namespace Paint;

/// <summary>What people play on, bathe in and marvel at. The anchor is the middle of the plot.</summary>
internal static class Attractions
{
	/// <summary>
	/// X and Y are at once the anchor and the measure of the canvas, which Start makes 112 wide and
	/// 132 high. Painters may thus reach 56 columns to either side, 92 rows up and 40 down.
	/// </summary>
	private const int X = 56;
	private const int Y = 92;

	/// <summary>
	/// The order of the table is the order in which sprites join the row. Fountain needs a step and
	/// the season besides the sprite, so lambdas fill these in to fit the common signature.
	/// </summary>
	public static void Fill(Sheet sheet)
	{
		(string Name, Action<Sprite> Paint)[] things =
		[
			("campfire-place", CampfirePlace), ("drum-bath", DrumBath), ("slide", Slide), ("trampoline", Trampoline),
			("climbing-wall", ClimbingWall), ("ice-cream-stand", IceCreamStand), ("food-truck", FoodTruck), ("pizza-oven", PizzaOven),
			("greenhouse", Greenhouse), ("stage", Stage), ("windmill", Windmill), ("tree-house", TreeHouse), ("observatory", Observatory),
			("hot-spring", HotSpring), ("balloon-place", BalloonPlace),
			("fountain-0", thing => Fountain(thing, 0, sheet.HasSnow)), ("fountain-1", thing => Fountain(thing, 1, sheet.HasSnow)),
			("obstacle", Obstacle),
		];
		foreach (var (name, paint) in things)
		{
			// Every painter gets a fresh sprite, and the outline comes after it returns, so that
			// it goes round the finished shape. A painter that needs something without an outline
			// cannot use this loop.
			Sprite thing = Start();
			paint(thing);
			thing.Outline();
			sheet.Add(name, thing);
		}
		sheet.EndRow();
		// These paint and outline their own sprites. Outlining them here again would also put
		// lines round the reeds and the ropes, which are added after their outline.
		for (int step = 0; step < 2; step++)
			sheet.Add($"pond-{step}", Pond(step, sheet.HasSnow));
		sheet.Add("balloon", Balloon());
	}

	private static Sprite Start() => new(2 * X, Y + 40, (X, Y));

	/// <summary>
	/// Lays a square shadow round the anchor. The near corner lies half / 2 + 1 rows below it, and
	/// the sides are 3 longer than half. With 40, the corner is at Y + 21 and the sides span 43
	/// columns; as they climb 1 row in 2 columns, the far corner comes to about Y - 22.
	/// </summary>
	private static void Floor(Sprite thing, int half) => thing.Shadow.Level(X, Y + half / 2 + 1, half + 3, half + 3, Ink);

	private static void CampfirePlace(Sprite thing)
	{
		thing.Ellipse(X, Y, 40, 20, Earth1);
		thing.Ellipse(X, Y, 38, 19, Earth2);
		thing.Ellipse(X, Y, 15, 7.6, Stone1);
		thing.Ellipse(X, Y - 1, 11, 5, Wood1);
		// Twelve stones, 30 degrees apart, on an ellipse 15 wide and 7.4 high. Each has a lighter
		// ellipse up and to the left of its middle, as light falls from there.
		for (int i = 0; i < 12; i++)
		{
			double angle = i * Math.PI / 6;
			double x = X + 15 * Math.Cos(angle);
			double y = Y + 7.4 * Math.Sin(angle);
			thing.Ellipse(x, y, 3.6, 2.8, Stone2);
			thing.Ellipse(x - .5, y - 1, 2.6, 1.6, Stone4);
		}
		thing.Box(X - 29, Y - 3, 4, 20, 5, Wood5, Wood4, Wood3);
		thing.Box(X + 29, Y - 3, 20, 4, 5, Wood5, Wood4, Wood3);
		thing.Box(X - 10, Y + 17, 20, 4, 5, Wood5, Wood4, Wood3);
		thing.Box(X + 10, Y + 17, 4, 20, 5, Wood5, Wood4, Wood3);
	}

	private static void DrumBath(Sprite thing)
	{
		Floor(thing, 40);
		thing.Level(X, Y + 19, 38, 38, Wood3);
		thing.Level(X, Y + 17, 38, 38, Wood4);
		// The seams start on the front left edge and run parallel to the right one. Going i
		// columns left along that edge means going i / 2 rows up, hence the same shift in both
		// coordinates.
		for (int i = 6; i < 38; i += 8)
			thing.Slope(X - i, Y + 17 - i / 2, 38, -1, Wood3);
		foreach (int stone in (int[])[-12, -2, 9])
			thing.Ellipse(X + stone, Y + 6, 5, 3, Stone2);
		thing.Rect(X - 8, Y + 2, 16, 4, Orange);
		thing.Rect(X - 5, Y + 2, 9, 3, Yellow);
		thing.Ellipse(X, Y - 1, 17, 7, Blue1);
		// The drum is drawn column by column, with a lower edge that bulges. The .5 takes the
		// middle of a column, so the largest distance is 16.5 and the root stays above zero for a
		// radius of 17 (289 is its square). The middle columns are 25 + 5 = 30 rows high, the
		// outermost 25 + 1 = 26.
		for (int i = -17; i < 17; i++)
			thing.Column(X + i, Y - 26, 25 + (int)(6 * Math.Sqrt(1 - (i + .5) * (i + .5) / 289)), i > 8 ? Blue1 : i < -9 ? Blue3 : Blue2);
		// The hoops bend by the same formula as the foot of the drum; a change to the radius or
		// the bulge has to be made in both.
		foreach (int y in (int[])[Y - 18, Y - 7])
			for (int i = -17; i < 17; i++)
				thing.Column(X + i, y + (int)(6 * Math.Sqrt(1 - (i + .5) * (i + .5) / 289)), 2, i > 8 ? Blue2 : Water4);
		thing.Ellipse(X, Y - 26, 17, 7, Stone3);
		thing.Ellipse(X, Y - 26, 14.5, 5.4, Water3);
		thing.Row(X - 8, Y - 28, 8, Water4);
		thing.Box(X + 25, Y + 4, 7, 7, 12, Wood5, Wood4, Wood3);
		thing.Paste(Typed.Picture(".pppp. pppppp pptttp"), X + 21, Y - 12);
	}

	private static void Slide(Sprite thing)
	{
		Floor(thing, 34);
		const int TOWER = X + 16;
		const int DECK = 20;
		const int EAVES = 42;
		// Three posts come before the deck and the chute, and the fourth after them, because it
		// stands nearest and must cover both. The roof comes last and hides the tops of the posts.
		Post(TOWER - 1, Y - 13);
		Post(TOWER - 12, Y - 8);
		Post(TOWER + 9, Y - 8);
		thing.Box(TOWER, Y - DECK, 12, 12, 3, Teal2, Teal1, Leaf2);
		for (int height = 3; height < DECK; height += 4)
			thing.Slope(TOWER + 1, Y - 3 - height, 9, -1, Wood4, 2);
		for (int i = 0; i < 30; i++)
		{
			// The height over the ground eases from DECK to 2 along half a cosine wave, while i /
			// 2 follows the ground towards the viewer. At i = 0 this gives Y - 29, at 13 it is Y -
			// 9 + 6 - 11 = Y - 14, and at 26 it is Y + 2. Min holds the wave at its end, so the
			// last columns run out level at a height of 2.
			int y = Y - 9 + i / 2 - (int)Math.Round(2 + (DECK - 2) * (1 + Math.Cos(Math.PI * Math.Min(1, i / 26.0))) / 2);
			thing.Slope(TOWER - 11 - i, y, 10, 1, Yellow, 3);
			thing.Column(TOWER - 12 - i, y - 2, 4, Straw);
			thing.Column(TOWER - 2 - i, y + 3, 5, Orange);
		}
		Post(TOWER - 2, Y - 2);
		thing.Polygon([(TOWER - 16, Y - 7 - EAVES), (TOWER, Y - 24 - EAVES), (TOWER + 16, Y - 7 - EAVES), (TOWER, Y + 1 - EAVES)], Red2);
		thing.Polygon([(TOWER - 16, Y - 7 - EAVES), (TOWER, Y - 24 - EAVES), (TOWER, Y + 1 - EAVES)], Red3);

		// Takes the foot of the post, and draws from there up by EAVES.
		void Post(int x, int y)
		{
			thing.Rect(x, y - EAVES, 3, EAVES, Wood3);
			thing.Column(x, y - EAVES, EAVES, Wood4);
		}
	}

	private static void Trampoline(Sprite thing)
	{
		thing.Shadow.Ellipse(X, Y, 38, 18, Ink);
		// The inner legs stand 8 rows lower than the outer ones, as they are nearer to the viewer
		// on the round frame. The ring is painted afterwards and hides their tops.
		foreach (int x in (int[])[-30, -14, 14, 30])
			thing.Rect(X + x, Y - 8 + (Math.Abs(x) == 14 ? 10 : 2), 2, 12, Stone2);
		thing.Ellipse(X, Y - 7, 37, 18, Blue1);
		thing.Ellipse(X, Y - 9, 37, 18, Blue3);
		thing.Ellipse(X, Y - 9, 29, 14, Ink);
		thing.Ellipse(X, Y - 9, 27, 13, Plum);
		thing.Paste(Typed.Picture("......yy...... .....yyyy..... yyyyyyyyyyyyyy ..yyyyyyyyyy.. ...yyy..yyy... ..yy......yy.."), X - 7, Y - 12);
	}

	/// <summary>Facets that lean against each other, three routes, a rope and a mat.</summary>
	private static void ClimbingWall(Sprite thing)
	{
		Floor(thing, 36);
		thing.Box(X, Y + 19, 36, 26, 3, Red3, Red2, Red1);
		// Corners are offsets from the anchor, and neighbouring facets repeat them exactly.
		// Whoever moves one must move it in all facets that share it, or a gap or an overlap
		// appears; (1, -14) alone belongs to eight. The tone of a facet gives its slant, with
		// darker ones mostly on the right.
		foreach (var (colour, corners) in ((Colour, (double X, double Y)[])[])
		[
			(Stone2, [(-30, -1), (0, 14), (-13, -9)]), (Stone3, [(-30, -1), (-13, -9), (-28, -28)]), (Stone3, [(0, 14), (1, -14), (-13, -9)]),
			(Stone4, [(-28, -28), (-13, -9), (1, -14)]), (Stone3, [(-28, -28), (1, -14), (-12, -37)]),
			(Stone4, [(-28, -28), (-12, -37), (-24, -60)]), (Stone4, [(1, -14), (-4, -50), (-12, -37)]),
			(Stone3, [(-24, -60), (-12, -37), (-4, -50)]), (Stone1, [(0, 14), (21, 4), (1, -14)]), (Stone2, [(21, 4), (19, -25), (1, -14)]),
			(Stone2, [(1, -14), (19, -25), (10, -34)]), (Stone1, [(1, -14), (10, -34), (-4, -50)]), (Stone3, [(19, -25), (15, -60), (10, -34)]),
			(Stone2, [(10, -34), (15, -60), (-4, -50)]), (Stone4, [(-24, -60), (-4, -50), (15, -60), (-7, -69)]),
		])
			thing.Polygon([.. corners.Select(static corner => (X + corner.X, Y + corner.Y))], colour);
		// The colour tells the route to which a hold belongs. A hold is 3 rows high, and its
		// lowest row is then painted over with the shade.
		foreach (var (x, y, colour, shade) in ((int, int, Colour, Colour)[])
		[
			(-25, -8, Red3, Red1), (-21, -16, Red3, Red1), (-24, -24, Red3, Red1), (-20, -33, Red3, Red1), (-18, -45, Red3, Red1),
			(-6, 4, Yellow, Wood3), (-3, -6, Yellow, Wood3), (-5, -17, Yellow, Wood3), (-8, -28, Yellow, Wood3), (-7, -38, Yellow, Wood3),
			(8, 3, Teal2, Leaf2), (12, -8, Teal2, Leaf2), (8, -18, Teal2, Leaf2), (11, -30, Teal2, Leaf2), (5, -40, Teal2, Leaf2), (8, -51, Teal2, Leaf2),
		])
		{
			thing.Rect(X + x, Y + y, 4, 3, colour);
			thing.Row(X + x, Y + y + 2, 4, shade);
		}
		thing.Line(X - 14, Y - 54, X - 14, Y + 5, White);
	}

	private static void IceCreamStand(Sprite thing)
	{
		Floor(thing, 30);
		thing.Box(X, Y + 14, 26, 22, 18, White, Pink2, Pink1);
		thing.Slope(X - 3, Y - 1, -21, -1, White, 6);
		thing.Slope(X + 3, Y - 1, 16, -1, Pink3, 6);
		// Behind the counter it is dark, and all kinds stand at its edge.
		thing.Level(X, Y - 8, 21, 17, Plum);
		// The tubs stand in two lines that fall towards the near corner. The ice is drawn 1 row
		// higher than its tub and a little smaller, which leaves the rim visible.
		foreach (var (x, y, ice) in ((int, int, Colour)[])[(-20, -14, Teal2), (-13, -10, Pink2), (-6, -7, Yellow), (6, -7, Wood3), (13, -10, Cream)])
		{
			thing.Ellipse(X + x, Y + y, 3.4, 2.4, Stone2);
			thing.Ellipse(X + x, Y + y - 1, 2.8, 2, ice);
		}
		foreach (var (x, y) in ((int, int)[])[(-16, -4), (11, -3)])
			thing.Paste(new(".rr.. rrrr. pppp. wwww. .ww.. .ww..", "rpw", Red3, White, Wood3), X + x, Y + y);
		// The posts go up before the cloth, whose hem hides their tops: at X - 25 the hem covers Y
		// - 34 to Y - 28, and the post begins at Y - 30.
		thing.Rect(X - 25, Y - 30, 2, 29, White);
		thing.Rect(X - 1, Y - 18, 2, 16, White);
		thing.Rect(X + 20, Y - 28, 2, 22, White);
		// The two hems hang from the front edges of the roof, which is laid on top of them at the
		// end. They step by 1 row in 2 columns like the edges, and change colour every 5 columns.
		for (int i = 0; i < 30; i++)
			thing.Column(X - 30 + i, Y - 36 + i / 2, 7, i / 5 % 2 == 0 ? Pink2 : White);
		for (int i = 0; i < 26; i++)
			thing.Column(X + i, Y - 21 - i / 2, 7, i / 5 % 2 == 0 ? Pink1 : Pink3);
		thing.Level(X, Y - 21, 30, 26, Pink3);
		thing.Rounded(X - 4, Y - 31, 8, 4, 1, Stone3);
		thing.Row(X - 3, Y - 31, 6, White);
		thing.Polygon([(X - 9, Y - 50), (X + 8, Y - 50), (X, Y - 28)], Wood4);
		thing.Line(X - 5, Y - 48, X + 2, Y - 34, Wood3);
		thing.Line(X + 4, Y - 48, X - 2, Y - 34, Wood3);
		thing.Ellipse(X - 4, Y - 54, 7, 7, White);
		thing.Ellipse(X + 5, Y - 54, 7, 7, Pink2);
		thing.Ellipse(X, Y - 63, 7, 7, Teal2);
		thing.Ellipse(X - 1, Y - 65, 3.6, 3, Water4);
		thing.Ellipse(X + 1, Y - 71, 2.5, 2.5, Red2);
	}

	private static void FoodTruck(Sprite thing)
	{
		Floor(thing, 34);
		// The wheels come first, so that the body covers their upper parts.
		foreach (var (x, y) in ((int, int)[])[(X - 18, Y + 7), (X + 6, Y + 12), (X + 30, Y)])
		{
			thing.Ellipse(x, y, 5, 6, Ink);
			thing.Ellipse(x, y, 2.4, 3, Stone3);
		}
		thing.Box(X - 6, Y + 14, 20, 44, 32, White, Yellow, Orange);
		Picture side = new(44, 32, Orange);
		side.Rect(0, 0, 44, 5, Cream);
		side.Rect(0, 26, 44, 6, Red2);
		side.Rect(12, 9, 25, 12, Wood1);
		side.Rect(13, 10, 23, 10, Straw);
		side.Paste(Typed.Picture(".ww..... wwww.... lkkl...p llll.ppp pppp.rrr pppp.rrr"), 18, 14);
		side.Row(10, 21, 29, White);
		// The side is painted flat and then skewed over the right face of the box. Its upper edge
		// at the near corner is Y + 14 - 32 + 1 = Y - 17, the same sum as in Carpentry.Walls.
		thing.Skew(side, X - 6, Y - 17, -1);
		Picture front = new(20, 32, Yellow);
		front.Rect(2, 7, 16, 11, Water3);
		front.Rect(2, 7, 16, 2, Water2);
		front.Rect(1, 21, 4, 3, White);
		front.Rect(15, 21, 4, 3, White);
		front.Rect(0, 26, 20, 6, Stone3);
		thing.Skew(front, X - 26, Y - 27, 1);
		// Starts 12 columns from the near corner, where the hatch begins on the flat side, and is
		// 1 wider than the hatch. It must follow the side, or the skewed wall would cover it.
		thing.Awning(X + 6, Y - 22, 26);
		thing.Paste(Typed.Picture("....rrrr.... ..rrRRRRrr.. .llllllllll. gGGgGGgGGgGg wwwwwwwwwwww .llllllllll."), X + 4, Y - 47);
	}

	private static void PizzaOven(Sprite thing)
	{
		Floor(thing, 32);
		thing.Box(X, Y + 15, 30, 30, 14, Stone4, Stone3, Stone2);
		thing.Ellipse(X, Y - 8, 24, 12, Earth1);
		thing.Ellipse(X, Y - 18, 23, 20, Earth2);
		thing.Ellipse(X - 4, Y - 24, 15, 11, Earth3);
		// The mouth sits left of the middle, facing the front left. The dark, the embers and the
		// flame are smaller and lower in turn, so the fire lies on the floor of the oven, and a
		// red rim remains around the arch.
		thing.Ellipse(X - 11, Y - 10, 10, 10, Red2);
		thing.Ellipse(X - 11, Y - 9, 7.6, 8, Ink);
		thing.Ellipse(X - 11, Y - 5, 6, 4, Orange);
		thing.Ellipse(X - 11, Y - 4, 4, 2.4, Yellow);
		thing.Box(X + 10, Y - 27, 5, 5, 22, Stone1, Stone3, Stone2);
		thing.Line(X + 8, Y + 8, X + 24, Y - 20, Wood4);
		thing.Ellipse(X - 16, Y + 8, 7, 3.5, Yellow);
		thing.Row(X - 19, Y + 7, 2, Red2);
		thing.Row(X - 15, Y + 9, 2, Red2);
	}

	private static void Greenhouse(Sprite thing)
	{
		const int WIDE = 36;
		// The height of the glass over the ground at a column of the front, as half an ellipse on
		// walls of 14. It is about 23 at both ends and just under 42 in the middle, which is why
		// the front picture is 42 high. Half the width plus .5 as the radius keeps the root above
		// zero at the outermost columns. The roof and the front share this curve and so meet.
		static double Glass(int across) => 14 + 28 * Math.Sqrt(1 - Math.Pow((across + .5 - WIDE / 2) / (WIDE / 2 + .5), 2));

		Floor(thing, 36);
		Picture front = new(WIDE, 42, Water4);
		Picture side = new(38, 18, Water3);
		foreach (Picture wall in (Picture[])[front, side])
			for (int x = 0; x < wall.Width; x += 7)
			{
				wall.Column(x, 0, wall.Height, White);
				// As x goes up in sevens, x % 4 runs 0, 3, 2, 1, 0, 3 and varies the plants. They
				// grow upwards from a common foot: at x = 7 the leaves start 12 rows above the
				// bottom and are 9 high, ending where the 3 rows of stone begin.
				wall.Rect(x + 2, wall.Height - 9 - x % 4, 4, 6 + x % 4, x % 4 == 0 ? Leaf3 : Grass2);
				wall.Rect(x + 2, wall.Height - 12 - x % 4, 3, 3, x % 4 == 0 ? Red3 : Yellow);
			}
		front.Rect(0, 39, WIDE, 3, Stone3);
		side.Rect(0, 15, 38, 3, Stone2);
		front.Rect(12, 21, 12, 18, White);
		front.Rect(13, 22, 10, 17, Water3);
		// The roof is coloured by place: white ribs every 7 pixels towards the back, which matches
		// the uprights of the side wall, a white glare across columns 9 to 17, and darker glass
		// from 25 on.
		thing.Sweep(X, Y + 18, WIDE, 38, static (across, _) => Glass(across), static (across, back, _) =>
			back % 7 == 0 || across is 25 or 32 ? White : across is > 8 and < 18 ? White : across < 25 ? Water4 : Water3);
		// Has to happen while the front is still flat, after the door and the plants are on it and
		// before Walls skews it.
		front.CutTo(Glass, boards: 2);
		thing.Walls(X, Y + 18, front, side);
	}

	private static void Stage(Sprite thing)
	{
		Floor(thing, 40);
		thing.Box(X, Y + 19, 38, 38, 10, Wood4, Wood3, Wood2);
		for (int i = 4; i < 36; i += 6)
			thing.Slope(X - i, Y + 8 - i / 2, 36, -1, Wood3);
		Picture curtain = new(38, 40, Red2);
		for (int x = 0; x < 38; x += 5)
		{
			curtain.Column(x, 0, 40, Red1);
			curtain.Column(x + 2, 0, 40, Red3);
		}
		curtain.Rect(0, 0, 38, 6, Yellow);
		curtain.Row(0, 5, 38, Orange);
		// One picture serves as both back walls. The left one climbs 19 rows over its 38 columns,
		// from Y - 50 to Y - 69, where the right one starts to fall. With 40 rows of cloth the
		// hems meet the far corner of the stage at Y - 29.
		thing.Skew(curtain, X - 38, Y - 30 - 20, -1);
		thing.Skew(curtain, X, Y - 30 - 39, 1);
		thing.Rect(X - 3, Y - 14, 2, 14, Stone2);
		thing.Ellipse(X - 2, Y - 16, 2.6, 2.6, Ink);
		foreach (int x in (int[])[-26, -9, 12, 29])
			thing.Rounded(X + x, Y - 52 + Math.Abs(x) / 3, 5, 4, 1, Yellow);
	}

	private static void Windmill(Sprite thing)
	{
		Floor(thing, 28);
		// The tower is a stack of bent rows that widen from 10 to 19 on either side. Where it
		// widens, the bend may grow by a row too: in the middle, y = 47 lands on Y - 3 and y = 48
		// on Y - 1. Columns of 2 pixels fill the row between.
		for (int y = 0; y < 58; y++)
		{
			int half = 10 + y / 6;
			for (int x = -half; x < half; x++)
			{
				int arc = (int)(half * .4 * Math.Sqrt(1 - (x + .5) * (x + .5) / (half * half)));
				thing.Column(X + x, Y - 56 + y + arc, 2, x > half * .4 ? Earth3 : x < -half * .5 ? Cream : White);
			}
		}
		foreach (int y in (int[])[-40, -18])
			thing.Rounded(X - 6, Y + y, 6, 8, 1, Wood1);
		// The door ends where the wall does.
		for (int x = -10; x < 1; x++)
		{
			// The radius 19 is the half width of the lowest ring of the tower, 10 + 57 / 6, so the
			// foot of the door bends with the wall.
			int foot = Y + 2 + Arc(x, 19, 8);
			thing.Column(X + x, foot - 16, 17, Wood1);
			if (x is > -10 and < 0)
				thing.Column(X + x, foot - 15, 16, x == -5 ? Leaf2 : x == -9 ? Teal2 : Teal1);
		}
		thing.Polygon([(X - 13, Y - 53), (X, Y - 74), (X + 13, Y - 53), (X + 6, Y - 48), (X - 6, Y - 48)], Red2);
		thing.Polygon([(X - 13, Y - 53), (X, Y - 74), (X + 2, Y - 48), (X - 6, Y - 48)], Red3);
		// Four equal sails: cloth behind a lattice, on one side of each arm.
		foreach (var (x, y) in ((double, double)[])[(.92, .38), (-.38, .92), (-.92, -.38), (.38, -.92)])
			for (double along = 3; along < 29; along += .4)
				for (double aside = 0; aside < 7; aside += .4)
				{
					// Near the hub only the bare arm is drawn; the cloth starts 8 from the middle.
					if (along < 8 && aside >= 1.6)
						continue;
					bool isLath = aside >= 6 || along % 5 < 1;
					thing[(int)Math.Floor(X - 7.5 + x * along - y * aside), (int)Math.Floor(Y - 51.5 + y * along + x * aside)] =
						aside < 1.6 ? Wood2 : isLath ? Wood4 : Cream;
				}
		thing.Ellipse(X - 7.5, Y - 51.5, 3, 3, Wood1);
	}

	private static void TreeHouse(Sprite thing)
	{
		thing.Shadow.Ellipse(X, Y, 30, 13, Ink);
		thing.Rect(X - 7, Y - 44, 14, 44, Wood3);
		thing.Rect(X + 2, Y - 44, 5, 44, Wood2);
		thing.Polygon([(X - 7, Y - 8), (X - 14, Y + 3), (X + 13, Y + 3), (X + 7, Y - 8)], Wood3);
		// The crown gets a picture of its own, so that absorbing specks and the leaf-coloured
		// outline affect the leaves alone. As it has the size of the sprite, it is pasted at 0, 0
		// with the same coordinates.
		Picture crown = new(thing.Width, thing.Height);
		crown.Clump(X, Y - 74, 24, 12, Ramp.Leaves, 3.4, 91);
		crown.Clump(X - 27, Y - 60, 13, 12, Ramp.Leaves, 3.4, 92, sunny: false);
		crown.Clump(X + 27, Y - 60, 13, 12, Ramp.Leaves, 3.4, 93, sunny: false);
		crown.AbsorbSpecks(Ramp.Leaves);
		crown.Outline(Leaf1);
		thing.Paste(crown, 0, 0);
		thing.Box(X, Y - 20, 26, 26, 4, Wood5, Wood4, Wood3);
		// The gable is 16 higher than the side to leave room for the slopes of the roof. Both
		// heights are multiples of 4, the height of a log, so the rows run on round the corner.
		Picture gable = Carpentry.Logs(22, 16 + 16, Ramp.Wood.Lit);
		Picture side = Carpentry.Logs(22, 16, Ramp.Wood.Shaded);
		gable.Door(7, 18, 8, 13, Ramp.Teal.Shaded);
		side.Window(6, 5, 9, 7, lit: true, 4);
		Sprite house = Halls.Build(Ramp.Red, (gable, side));
		// Subtracting the anchor of the house puts that anchor, and not its upper left corner, on
		// the platform.
		thing.Paste(house, X - house.Anchor.X, Y - 19 - house.Anchor.Y);
		// The right rope hangs 7 columns further and 3 rows lower, along the slope of the
		// platform's edge. Rungs come at y = 2, 7, 12 and 17.
		for (int y = 0; y < 22; y++)
		{
			thing[X - 15, Y - 16 + y] = Earth3;
			thing[X - 8, Y - 13 + y] = Earth3;
			if (y % 5 == 2)
				thing.Slope(X - 15, Y - 16 + y, 8, 1, Wood5, 2);
		}
	}

	/// <summary>A round house whose dome has a gap for the telescope.</summary>
	private static void Observatory(Sprite thing)
	{
		const int WALL = Y - 20;
		Floor(thing, 36);
		for (int x = -30; x < 30; x++)
		{
			// Arc gives the depth in the middle and falls to 0 at the radius, beyond which it
			// stays 0. Here it bends the foot of the wall by up to 14 rows, and the last 3 rows
			// become the plinth.
			int arc = Arc(x, 30, 14);
			thing.Column(X + x, WALL + arc, 20, x > 12 ? Stone3 : x < -19 ? Stone4 : White);
			thing.Column(X + x, Y - 3 + arc, 3, x > 12 ? Stone1 : Stone2);
		}
		for (int x = -33; x < 33; x++)
		{
			int arc = Arc(x, 33, 15);
			int top = Arc(x, 33, 32);
			// The dome rises by one arc and bulges below by another. In the middle it starts at
			// WALL - 36 and is 32 + 15 + 3 = 50 rows high, so it ends just above the rim at WALL +
			// 14.
			thing.Column(X + x, WALL - 4 - top, top + arc + 3, x > 14 ? Blue1 : Blue2);
			thing.Column(X + x, WALL - 1 + arc, 4, x > 14 ? Stone2 : Stone4);
		}
		// Light falls on its left shoulder, and its plates meet at the tip.
		thing.Ellipse(X - 15, WALL - 17, 10, 9, Blue3);
		thing.Ellipse(X - 13, WALL - 13, 11, 9, Blue2);
		// The seams leave the tip and swing out along a sine until y = 34, then go straight down.
		// The one at -24 is 16 columns out at y = 17. They must precede the gap, which cuts
		// through them.
		foreach (int plate in (int[])[-24, 13, 25])
			for (int y = 0; y < 40; y++)
				thing[X + (int)(plate * Math.Sin(Math.Min(y, 34) * Math.PI / 68)), WALL - 35 + y + Arc(plate, 33, 8)] = plate > 13 ? Ink : Blue1;
		for (int x = -11; x < 6; x++)
		{
			int top = Arc(x, 33, 32);
			thing.Column(X + x, WALL - 4 - top, top + 7, x is < -9 or > 3 ? Stone4 : Ink);
		}
		// The telescope looks out of the gap.
		for (int i = 0; i < 34; i++)
		{
			// The tube runs to the left and climbs 3 rows in 4 columns. From i = 14 it is 3 wider,
			// and starting 1 row higher spreads this over both edges; an orange ring hides the
			// joint.
			int wide = i < 14 ? 7 : 10;
			int top = WALL - 14 - i * 3 / 4 - (i < 14 ? 0 : 1);
			Colour tone = i is 13 or 14 or > 30 ? Orange : White;
			thing.Column(X + 2 - i, top, wide, tone);
			thing.Column(X + 2 - i, top + wide - 3, 3, tone == Orange ? Wood3 : Stone3);
		}
		thing.Rounded(X - 14, Y - 7, 13, 18, 1, Wood1);
		thing.Rounded(X - 13, Y - 6, 11, 17, 1, Teal1);
		thing.Column(X - 13, Y - 5, 15, Teal2);
		foreach (int x in (int[])[5, 17])
		{
			// The right window sits 4 rows higher, because the wall bends back there: its foot is
			// at 14 near column 5 but at 10 near column 20.
			thing.Rounded(X + x, Y - 4 - (x == 17 ? 4 : 0), 7, 9, 1, Wood1);
			thing.Rounded(X + x + 1, Y - 3 - (x == 17 ? 4 : 0), 5, 7, 1, Yellow);
		}
	}

	/// <summary>How far a round edge of a radius reaches in a column.</summary>
	private static int Arc(int x, int radius, int depth) => (int)Math.Round(depth * Math.Sqrt(Math.Max(0, 1 - (x + .5) * (x + .5) / (radius * radius))));

	private static void HotSpring(Sprite thing)
	{
		thing.Ellipse(X, Y, 46, 23, Stone1);
		thing.Ellipse(X, Y + 1, 39, 18, Teal1);
		thing.Ellipse(X, Y + 3, 37, 16, Teal2);
		thing.Ellipse(X - 8, Y + 4, 18, 6, Water4);
		// The stones go clockwise from the far side and cover the edge of the water. i * 5 % 3
		// runs 0, 2, 1, so the sizes repeat as 6, 8, 7.
		for (int i = 0; i < 22; i++)
		{
			double angle = i * Math.PI / 11 - Math.PI / 2;
			double x = X + 42 * Math.Cos(angle);
			double y = Y + 20 * Math.Sin(angle);
			double size = 6 + i * 5 % 3;
			thing.Ellipse(x, y, size, size * .7, Stone2);
			thing.Ellipse(x - 1, y - 2, size * .75, size * .42, Stone3);
			thing.Ellipse(x - 2, y - 3, size * .4, size * .2, Stone4);
		}
		// Steam, a spout, and the sign of a bath.
		thing.Box(X + 20, Y - 22, 5, 5, 12, Wood5, Wood4, Wood3);
		thing.Slope(X + 4, Y - 20, 14, -1, Grass4, 3);
		thing.Column(X + 4, Y - 17, 12, Water4);
		thing.Column(X + 5, Y - 17, 12, White);
		// A wisp of steam rises by a row at a time, sways 2 columns to either side, and is thinner
		// at both ends.
		foreach (var (x, y) in ((int, int)[])[(-24, -8), (-12, -4), (14, 0)])
			for (int i = 0; i < 22; i++)
				thing.Row(X + x + (int)Math.Round(2 * Math.Sin(i / 3.0)), Y + y - i, i is < 3 or > 18 ? 2 : 3, i % 8 < 5 ? White : Stone4);
		PaintBathSign(thing, X - 40, Y - 16);
	}

	private static void PaintBathSign(Sprite thing, int x, int y)
	{
		// The post goes first; the board then covers its upper 2 rows.
		thing.Rect(x + 7, y, 3, 14, Wood3);
		thing.Rounded(x, y - 14, 17, 16, 1, Wood4);
		thing.Rect(x + 2, y - 12, 13, 12, Cream);
		for (int i = 0; i < 3; i++)
			thing.Paste(new Picture("r. .r r. .r", "r", Red2), x + 4 + 3 * i, y - 11);
		thing.Paste(new Picture("r.......r rr.....rr .rrrrrrr.", "r", Red2), x + 4, y - 6);
	}


	/// <summary>With stones on its bank, and reeds where nobody swims. In winter, fish have a hole in the ice.</summary>
	private static Sprite Pond(int step, bool isFrozen)
	{
		Sprite pond = Start();
		pond.Ellipse(X, Y, 50, 25, Earth1);
		pond.Ellipse(X, Y + 1.5, 47, 22.4, Wood2);
		// The water lies lower than the brown ellipse but ends level with it in front, so the
		// inner bank shows mainly on the far side.
		pond.Ellipse(X, Y + 3, 47, 21, isFrozen ? Water4 : Water3);
		if (isFrozen)
		{
			foreach (var (x, y) in ((int, int)[])[(-34, 7), (-22, -7), (-8, 17), (20, -8), (25, 8)])
				pond.Paste(Ground.Scratches, X + x, Y + y);
			pond.Ellipse(X + 2, Y + 3, 17, 7, White);
			pond.Ellipse(X + 2, Y + 3.5, 16, 6.4, Water2);
			pond.Ellipse(X + 2, Y + 5, 15, 5, Water3);
		}
		else
			PaintLilies(pond, step);
		// Moves 3 columns between the steps, and in both stays inside the hole that winter leaves.
		pond.Paste(Typed.Picture("..bbb...b .bbbbbbb. ..bbb...b"), X - 4 + 3 * step, Y + 1);
		foreach (var (x, y, size) in ((int, int, double)[])[(-45, -9, 5), (-38, -15, 4), (43, 11, 5), (35, 17, 6), (24, 21, 4), (47, 3, 3.5)])
		{
			pond.Ellipse(X + x, Y + y, size, size * .7, Stone2);
			pond.Ellipse(X + x - .5, Y + y - 1, size * .75, size * .45, Stone4);
		}
		// The reeds are pasted after this, to keep their thin blades free of an outline.
		pond.Outline();
		foreach (var (x, y) in ((int, int)[])[(22, -36), (31, -32), (-44, -3), (-50, -8)])
			pond.Paste(Trees.Reeds(isFrozen), X + x, Y + y);
		return pond;
	}

	/// <summary>And the ripples round them.</summary>
	private static void PaintLilies(Sprite pond, int step)
	{
		// The remainders scatter nine ripples without chance, so the steps agree: i = 1 starts at
		// X - 7, Y - 1. A step shifts them by 2 columns and hands the dark colour to other
		// ripples.
		for (int i = 0; i < 9; i++)
			pond.Row(X - 36 + i * 29 % 66 + 2 * step, Y - 8 + i * 7 % 22, 5 + i % 3, (i + step) % 3 == 0 ? Water2 : Water4);
		foreach (var (x, y) in ((int, int)[])[(-26, 6), (18, 12), (28, -3)])
		{
			pond.Ellipse(X + x, Y + y, 5, 2.6, Leaf3);
			pond.Ellipse(X + x - 1, Y + y - .5, 3.4, 1.6, Grass2);
		}
		pond.Paste(Typed.Picture("..N.. .NnN. NnnnN .NNN."), X - 28, Y + 2);
	}

	private static void BalloonPlace(Sprite thing)
	{
		Floor(thing, 40);
		thing.Level(X, Y + 19, 38, 38, Wood3);
		thing.Level(X, Y + 17, 38, 38, Wood4);
		thing.Ellipse(X, Y - 2, 27, 13, Cream);
		thing.Ellipse(X, Y - 2, 22, 10.5, Red3);
		thing.Ellipse(X, Y - 2, 14, 6.6, Cream);
		// The post in front is listed last, so that it covers whatever is behind it.
		foreach (var (x, y) in ((int, int)[])[(-34, 0), (32, 0), (0, 16)])
			thing.Box(X + x, Y + y, 3, 3, 10, Yellow, Wood4, Wood3);
	}

	private static void Fountain(Sprite thing, int step, bool isFrozen)
	{
		thing.Shadow.Ellipse(X, Y, 40, 19, Ink);
		thing.Ellipse(X, Y, 38, 18, Stone2);
		thing.Ellipse(X, Y - 5, 38, 18, Stone4);
		// The water is set lower than the rim and is smaller, which leaves the stone edge visible
		// all round.
		thing.Ellipse(X, Y - 4, 33, 15, isFrozen ? White : Water2);
		thing.Ellipse(X, Y - 2, 32, 13, isFrozen ? Water4 : Water3);
		if (isFrozen)
			foreach (var (x, y) in ((int, int)[])[(-25, -6), (-13, 4), (13, -6)])
				thing.Paste(Ground.Scratches, X + x, Y + y);
		thing.Rect(X - 4, Y - 28, 8, 26, Stone3);
		thing.Rect(X + 1, Y - 28, 3, 26, Stone2);
		thing.Ellipse(X, Y - 27, 16, 7, Stone2);
		thing.Ellipse(X, Y - 29, 16, 7, Stone4);
		thing.Ellipse(X, Y - 29, 13, 5, isFrozen ? Water4 : Water3);
		int top = Y - 48 - 2 * step;
		if (isFrozen)
		{
			PaintIcicles(thing);
			thing.Rect(X - 2, top, 5, 20, Water4);
			thing.Rect(X + 1, top, 2, 20, Water3);
			return;
		}
		// The addition binds before the &, so neighbouring streams differ in colour and swap
		// between the steps. The outer ones start lower and are shorter by as much, and all end at
		// Y - 5.
		for (int i = -14; i <= 14; i += 7)
			thing.Column(X + i, Y - 25 + Math.Abs(i) / 4, 20 - Math.Abs(i) / 4, (i / 7 + step & 1) == 0 ? Water4 : White);
		thing.Rect(X - 1, top + 4, 3, 16, Water4);
		thing.Ellipse(X + .5, top + 3, 4, 3, White);
	}

	/// <summary>They hang from the upper bowl of a fountain.</summary>
	private static void PaintIcicles(Sprite fountain)
	{
		foreach (var (x, length) in ((int, int)[])[(-14, 5), (-11, 9), (-8, 6), (-4, 11), (0, 7), (4, 12), (7, 6), (10, 9), (13, 4)])
		{
			// Follows the round underside of the bowl: 3 rows lower in the middle than at x = -14.
			// The right half of an icicle is 2 shorter, which gives it a point.
			int y = Y - 25 + (14 - Math.Abs(x)) / 4;
			fountain.Rect(X + x, y, 2, length - 2, Water3);
			fountain.Column(X + x, y, length, White);
		}
	}

	/// <summary>On land that nobody has bought: rocks and logs.</summary>
	private static void Obstacle(Sprite thing)
	{
		// The lighter ellipses move up and to the left of the darker ones, so that the rocks look
		// lit from there.
		thing.Shadow.Ellipse(X, Y, 20, 8, Ink);
		thing.Ellipse(X + 3, Y - 6, 14, 10, Stone2);
		thing.Ellipse(X + 1, Y - 9, 11, 7, Stone3);
		thing.Ellipse(X - 1, Y - 12, 6, 3, Stone4);
		thing.Ellipse(X - 12, Y - 1, 7, 5, Stone2);
		thing.Ellipse(X - 13, Y - 3, 5, 3, Stone3);
		thing.Ellipse(X + 13, Y + 1, 6, 3, Grass2);
		thing.Ellipse(X + 12, Y, 4, 2, Grass3);
	}

	/// <summary>Whoever rides stands 8 above the anchor, on the floor of the basket, and in front of all of it.</summary>
	private static Sprite Balloon()
	{
		Sprite balloon = new(72, 122, (36, 112));
		balloon.Shadow.Ellipse(36, 112, 14, 6, Ink);
		for (int y = 0; y < 76; y++)
			for (int x = 0; x < 72; x++)
			{
				double down = y / 75.0;
				// Down to .45 the outline is part of an ellipse that opens from 0 to 33; below, a
				// cosine narrows it to about 9. At y = 0 the half width is 0 and the division
				// gives an infinity, which the next test skips.
				double half = down < .45 ? 33 * Math.Sqrt(1 - Math.Pow((.45 - down) / .45, 2)) : 33 * Math.Cos((down - .45) / .55 * 1.28);
				double side = (x + .5 - 36) / half;
				if (Math.Abs(side) >= 1)
					continue;
				// The arcsine turns the place across into an angle round the balloon, so its 7
				// stripes narrow towards the edges. The middle, side = 0, gives 3.5 and thus
				// stripe 3, a cream one; the outermost, 0 and 6, are red.
				int stripe = (int)Math.Floor((Math.Asin(side) / Math.PI + .5) * 7);
				Ramp tones = (stripe & 1) == 0 ? Ramp.Red : Ramp.Cream;
				balloon[x, y + 2] = side > .62 ? tones.Dark : down < .24 ? tones.Light : tones.Base;
			}
		balloon.Box(36, 118, 13, 13, 9, Wood1, Wood4, Wood3);
		for (int i = 2; i < 9; i += 3)
		{
			balloon.Slope(36, 109 + i, -13, -1, Wood3);
			balloon.Slope(36, 109 + i, 13, -1, Wood2);
		}
		balloon.Slope(36, 108, -13, -1, Wood5, 2);
		balloon.Slope(36, 108, 13, -1, Wood4, 2);
		balloon.Outline();
		// Drawn after the outline, so the ropes stay thin. They lead from the mouth of the balloon
		// outwards to the basket.
		foreach (int side in (int[])[-1, 1])
			balloon.Line(36 + 9 * side, 78, 36 + 12 * side, 101, Wood2);
		// It is too warm for snow.
		balloon.Snowed = balloon;
		return balloon;
	}
}
