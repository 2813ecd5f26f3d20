/*
 * Paints the parts of the shop and its furniture and adds them to a sheet by name. Fill sets the
 * order: floors, walls and rims, stalls, doors, the stands from Shelves.Fill, and last the single
 * things. Floor colours a cell pixel by pixel; walls, rims and doors are painted flat and then
 * skewed onto one side of a cell, and mirrored for the other. Painters of single things draw on a
 * sprite that Fill makes, and Fill then adds a shadow, if there is none yet, and the outline.
 * Later paint covers earlier, so what is nearer has to come later.
 */
using System;
using System.Linq;
using static Paint.Colour;

namespace Paint;

/// <summary>
/// The shop: its floor and walls, with their anchor on the far corner of a cell, and what stands in it, with its anchor on the middle of
/// one.
/// </summary>
internal static class ShopFloor
{
	private const int X = 30;
	private const int Y = 56;
	private const int HALF = Ground.CELL_WIDTH / 2;
	private const int WALL = 44;

	private static readonly Ramp Gold = new(Wood3, Orange, Yellow, Straw);

	public static void Fill(Sheet sheet)
	{
		// The number is a sum of sides as Floor takes it, so 0 to 15 covers the combinations: 5
		// has a border at the upper right and the lower left.
		for (int closed = 0; closed < 16; closed++)
		{
			sheet.Add($"floor-tiles-{closed}", Floor(Tiles, (closed, 5, Earth1, Earth2)), whole: true);
			sheet.Add($"floor-street-{closed}", Floor(Paving, (closed, 3, Stone2, White)), whole: true);
		}
		sheet.Add("floor-planks", Floor((column, _) => column % 6 == 0 ? Wood3 : column / 6 % 2 == 0 ? Wood4 : Wood5), whole: true);
		sheet.Add("floor-carpet", Floor((column, row) => column % 12 == 0 || row % 12 == 0 ? Teal1 : Teal2), whole: true);
		for (int frame = 0; frame < 3; frame++)
		{
			sheet.Add($"wall-right-{frame}", WallPiece(frame, mirrored: true));
			sheet.Add($"wall-left-{frame}", WallPiece(frame, mirrored: false));
		}
		for (int frame = 0; frame < 4; frame++)
		{
			// Here the unmirrored picture is the right one, while for walls, stalls and doors it
			// is the left one, so the name does not follow from the flag.
			sheet.Add($"rim-left-{frame}", Rim(frame, mirrored: true));
			sheet.Add($"rim-right-{frame}", Rim(frame, mirrored: false));
		}
		sheet.EndRow();
		foreach (var (name, cloth) in ((string, Ramp)[])[("red", Ramp.Red), ("teal", Ramp.Teal), ("yellow", Gold)])
		{
			sheet.Add($"stall-left-{name}", Stall(cloth, mirrored: false));
			sheet.Add($"stall-right-{name}", Stall(cloth, mirrored: true));
		}
		sheet.EndRow();
		for (int frame = 0; frame < 5; frame++)
		{
			sheet.Add($"door-left-{frame}", Door(frame, mirrored: false));
			sheet.Add($"door-right-{frame}", Door(frame, mirrored: true));
		}
		sheet.EndRow();
		Shelves.Fill(sheet);
		sheet.EndRow();
		(string Name, Action<Sprite> Paint)[] things =
		[
			("register", thing => Counter(thing, Ramp.Wood)), ("register-teal", thing => Counter(thing, Ramp.Teal)),
			("register-red", thing => Counter(thing, Ramp.Red)), ("service", Service), ("boxes", Boxes), ("gate", Gate), ("post", Post),
			("palm", Palm), ("sofa", Sofa), ("aquarium", Aquarium), ("screen", Screen), ("stuffed-bear", StuffedBear), ("rug", Rug),
			("globe", Globe), ("try-out", TryOut), ("street-lamp", StreetLamp), ("street-bench", StreetBench), ("street-tub", StreetTub),
		];
		foreach (var (name, paint) in things)
		{
			Sprite thing = new(2 * X, Y + 20, (X, Y));
			paint(thing);
			// A painter that has drawn its own shadow, like Gate or Boxes, keeps it; this one is
			// for those that left it empty.
			if (!thing.Shadow.Pixels().Any())
				thing.Shadow.Ellipse(X, Y, 17, 7, Ink);
			thing.Outline();
			sheet.Add(name, thing);
		}
	}

	/// <summary>Large pale tiles, with a small dark one where their corners meet.</summary>
	private static Colour Tiles(int column, int row) =>
		(Math.Abs(column - 12) >= 8 && Math.Abs(row - 12) >= 8) || column == 0 || row == 0 ? Earth3 : Cream;

	/// <summary>
	/// Slabs are 24 long and 12 deep. The joint between them is at column 0 in rows 0 to 11 and at
	/// column 12 in rows 12 to 23, so the courses are staggered and run on into the next cell.
	/// </summary>
	private static Colour Paving(int column, int row) => row % 12 == 0 || (column + row / 12 * 12) % 24 == 0 ? Stone3 : Stone4;

	/// <param name="colour">By column and row in the cell, 0 to 23.</param>
	/// <param name="border">
	/// Runs along the sides where the floor ends, which are the sum of 1 (upper right), 2 (lower right), 4 (lower left) and 8 (upper left).
	/// </param>
	private static Sprite Floor(Func<int, int, Colour> colour, (int Sides, int Width, Colour Edge, Colour Colour) border = default)
	{
		Sprite cell = Ground.EmptyCell();
		foreach (var (x, y, column, row) in Ground.CellPixels())
		{
			// The distance to the nearest side that has a border. Without such a side it stays
			// infinite, so the default border leaves the whole cell to the colour function.
			double inside = double.PositiveInfinity;
			foreach (var (side, distance) in ((int, double)[])[(1, row), (2, 24 - column), (4, 24 - row), (8, column)])
				if ((border.Sides & side) != 0)
					inside = Math.Min(inside, distance);
			// With a width of 5, the floor begins at a distance of 5, the edge lies between 4 and
			// 5, and the rest is border. Column 21.5 is 2.5 from side 2, so it is border there.
			cell[x, y] = inside >= border.Width ? colour((int)column, (int)row) : inside > border.Width - 1 ? border.Edge : border.Colour;
		}
		return cell;
	}

	/// <summary>On the near side of a cell, under pennants: 0 plain, 1 with a window, 2 with a poster.</summary>
	/// <param name="mirrored">On the lower right side instead of the lower left one.</param>
	private static Sprite WallPiece(int frame, bool mirrored)
	{
		Picture wall = new(HALF, WALL, Cream);
		for (int x = 0; x < HALF; x += 6)
			wall.Column(x, 0, WALL, Earth3);
		wall.Rect(0, 0, HALF, 3, Wood4);
		wall.Rect(0, WALL - 12, HALF, 12, Wood4);
		wall.Row(0, WALL - 12, HALF, Wood5);
		wall.Row(0, WALL - 1, HALF, Wood2);
		for (int x = 3; x < HALF; x += 6)
			wall.Column(x, WALL - 11, 10, Wood3);
		// A pennant takes 8 columns and loses one at either end every two rows: 7, 7, 5, 5 and 3
		// wide.
		foreach (var (i, pennant) in ((Colour[])[Red3, Yellow, Teal2]).Index())
			for (int row = 0; row < 5; row++)
				wall.Row(8 * i + 1 + row / 2, 3 + row, 7 - row / 2 * 2, pennant);
		if (frame == 1)
			wall.Window(4, 9, 16, 16, lit: false, 8);
		if (frame == 2)
		{
			wall.Rect(5, 8, 14, 18, Wood1);
			wall.Rect(6, 9, 12, 16, Water4);
			wall.Rect(6, 18, 12, 7, Grass3);
			wall.Paste(Typed.Picture("...r... ..rRr.. .rRkRr. rRRkRRr"), 8, 16);
		}
		// The wall's upper left comes to y 44 - 31 = 13, so its 44 rows end at 56. That is 12
		// below the far corner, the height of the cell's left corner.
		return Stand(wall, 12 - WALL + 1, mirrored, top: WALL);
	}

	/// <summary>Low boxes with plants along an open side of the shop: on the far side of a cell. 3 ends in a post.</summary>
	private static Sprite Rim(int frame, bool mirrored)
	{
		Picture box = new(HALF, 20);
		box.Rect(0, 11, HALF, 9, Wood4);
		box.Row(0, 11, HALF, Wood5);
		box.Row(0, 19, HALF, Wood2);
		for (int x = 0; x < HALF; x += 3)
		{
			// The remainder staggers the leaves in a fixed pattern: for x 0, 3, 6 and 9 they start
			// at 6, 9, 8 and 7. Being 6 long, they reach at least row 11, the top of the box, so
			// no gap shows.
			box.Column(x, 6 + x * 5 % 4, 6, Leaf3);
			box.Column(x + 1, 5 + x * 7 % 4, 6, Grass2);
			// One plant in three has a flower, and the frame shifts which. Frame 0 has pink ones
			// at x 0, 9 and 18, frame 1 yellow ones from x 6 on.
			if ((x / 3 + frame) % 3 == 0)
				box.Rect(x, 4 + x % 3, 3, 3, (frame & 1) == 0 ? Pink2 : Yellow);
		}
		// The post has to cover the plants, so it comes after them. It is at the end by the far
		// corner, also when mirrored.
		if (frame == 3)
		{
			box.Rect(0, 0, 5, 20, Wood4);
			box.Column(4, 0, 20, Wood2);
		}
		Sprite cell = new(Ground.CELL_WIDTH, Ground.CELL_HEIGHT + 20, (HALF, 20));
		cell.Skew(box, HALF, 1, 1);
		cell.Outline();
		return mirrored ? cell.Mirrored() : cell;
	}

	/// <summary>The stalls over the way, as seen from behind: striped awnings on the near half of a cell.</summary>
	private static Sprite Stall(Ramp cloth, bool mirrored)
	{
		const int HEIGHT = 12;
		const int DEPTH = 14;
		const int STRIPE = 6;
		Sprite cell = new(Ground.CELL_WIDTH, Ground.CELL_HEIGHT + HEIGHT, (HALF, HEIGHT));
		int bottom = HEIGHT + Ground.CELL_HEIGHT - 1;
		cell.Box(HALF, bottom, HALF, DEPTH, HEIGHT, cloth.Base, Wood4, Wood3);
		for (int x = 0; x < HALF; x += STRIPE)
		{
			bool isWhite = x / STRIPE % 2 == 0;
			for (int i = 0; i < STRIPE; i++)
			{
				// The lower edge of the roof is the lower left side of the cell, raised by the
				// height of the stall. HEIGHT cancels out, because the sprite has as much room
				// above the cell.
				int y = HEIGHT + Ground.CELL_HEIGHT / 2 + (x + i) / 2 - HEIGHT;
				cell.Slope(x + i, y, DEPTH, -1, isWhite ? Cream : cloth.Base, 2);
				cell.Column(x + i, y + 1, 4 - (i is 0 or STRIPE - 1 ? 1 : 0), isWhite ? Earth3 : cloth.Dark);
			}
		}
		cell.Slope(HALF, bottom - HEIGHT + 1, DEPTH, -1, cloth.Darkest, 3);
		return mirrored ? cell.Mirrored() : cell;
	}

	/// <summary>Two panes that slide apart, on the far side of a cell.</summary>
	private static Sprite Door(int frame, bool mirrored)
	{
		Picture door = new(HALF, 36);
		int open = frame * 11 / 4;
		door.Rect(0, 0, HALF, 4, Teal1);
		door.Row(0, 0, HALF, Teal2);
		door.Column(0, 0, 36, Teal1);
		door.Column(HALF - 1, 0, 36, Teal1);
		// The panes open by 0, 2, 5, 8 and 11. Closed, they fill columns 1 to 11 and 12 to 22
		// between the posts; what slides past a post is cut off, so at 11 neither has a column
		// left.
		foreach (int left in (int[])[1 - open, 12 + open])
			for (int x = Math.Max(1, left); x < Math.Min(HALF - 1, left + 11); x++)
			{
				door.Column(x, 4, 32, x == left || x == left + 10 ? White : Water4);
				door.Column(x, 25, 3, x == left || x == left + 10 ? White : Water3);
			}
		Sprite cell = new(Ground.CELL_WIDTH, Ground.CELL_HEIGHT + 36, (HALF, 36));
		cell.Skew(door, HALF, 1, 1);
		cell.Outline();
		return mirrored ? cell.Mirrored() : cell;
	}

	private static Sprite Stand(Picture wall, int y, bool mirrored, int top)
	{
		Sprite cell = new(Ground.CELL_WIDTH, Ground.CELL_HEIGHT + top, (HALF, top));
		cell.Skew(wall, 0, top + y, 1);
		return mirrored ? cell.Mirrored() : cell;
	}

	/// <summary>With a till, whose display looks at the customer, and a paper bag.</summary>
	private static void Counter(Sprite thing, Ramp tones)
	{
		// Box takes the nearest lower corner, so the near corner of the counter's top is at Y + 9
		// - 15 = Y - 6. What stands on it has to be painted after it.
		thing.Box(X + 2, Y + 9, 21, 13, 15, Wood5, tones.Base, tones.Dark);
		thing.Slope(X, Y - 2, -17, -1, tones.Light, 2);
		thing.Box(X + 2, Y - 12, 13, 5, 15, White, Stone1, Stone2);
		thing.Skew(Typed.Picture("TtTtTtTtTtT TtTtTtTtTtT TtttTtTtTtT"), X - 10, Y - 28, 1);
		thing.Box(X - 4, Y - 9, 13, 6, 7, Stone4, Stone4, Stone2);
		thing.Skew(Typed.Picture("yyyoyyyoyyy"), X - 16, Y - 17, 1);
		thing.Box(X + 8, Y - 9, 5, 5, 9, Wood3, Cream, Earth3);
		thing.Rect(X + 5, Y - 15, 2, 3, Red2);
	}

	/// <summary>With a bell and a pile of forms.</summary>
	private static void Service(Sprite thing)
	{
		thing.Box(X + 2, Y + 9, 21, 13, 15, Wood5, Cream, Earth3);
		thing.Slope(X, Y - 2, -17, -1, Red2, 3);
		thing.Ellipse(X - 6, Y - 13, 7, 3, Wood1);
		thing.Ellipse(X - 6, Y - 16, 6, 5, Orange);
		thing.Ellipse(X - 7, Y - 17, 4, 3, Yellow);
		thing.Rect(X - 7, Y - 23, 2, 2, Wood1);
		thing.Box(X + 8, Y - 13, 5, 6, 3, White, Stone4, Stone3);
	}

	/// <summary>Cardboard boxes, one on two others, with tape and the shop's sign.</summary>
	private static void Boxes(Sprite thing)
	{
		thing.Shadow.Level(X - 2, Y + 9, 16, 30, Ink);
		foreach (var (x, y) in ((int, int)[])[(X + 11, Y), (X - 3, Y + 7), (X + 4, Y - 9)])
		{
			Picture box = new(thing.Width, thing.Height);
			box.Box(x, y, 13, 13, 12, Earth3, Earth2, Earth1);
			// The tape starts halfway along the lid's left front edge, runs back over the lid and
			// hangs 5 down the side. At 7 left of the near corner the edge is 3 higher, and with
			// the 12 of the box that makes y - 15.
			box.Slope(x - 7, y - 15, 13, -1, Cream, 2);
			box.Column(x - 7, y - 15, 5, Cream);
			box.Skew(Typed.Picture("..r.. .rrr. rrkrr"), x - 9, y - 10, 1);
			thing.PutBefore(box, Wood2);
		}
	}

	private static void Gate(Sprite thing)
	{
		// The right post is 36 pixels further right, and the ground drops half of that, so it
		// stands 18 lower. The board follows the same slope and covers the tops of the posts.
		foreach (int x in (int[])[X - 20, X + 16])
		{
			thing.Shadow.Ellipse(x + 2.5, Y + (x > X ? 18 : 0), 6, 3, Ink);
			thing.Rect(x, Y - 40 + (x > X ? 18 : 0), 5, 40, Teal1);
			thing.Column(x, Y - 40 + (x > X ? 18 : 0), 40, Teal2);
		}
		Picture board = new(44, 13, Teal1);
		board.Rect(1, 1, 42, 11, Cream);
		board.Paste(Typed.Picture("...r..... ..rrr.... .rrkrr... rrrkrrr.."), 6, 4);
		board.Paste(Typed.Picture("kkkkkkk k.....k .kkkkk. .k...k."), 24, 4);
		thing.Skew(board, X - 22, Y - 50, 1);
	}

	private static void StreetLamp(Sprite thing)
	{
		thing.Shadow.Ellipse(X, Y + 1, 9, 4, Ink);
		thing.Box(X, Y + 3, 5, 5, 4, Teal2, Teal1, Leaf2);
		thing.Rect(X - 1, Y - 34, 2, 34, Teal1);
		thing.Column(X, Y - 34, 34, Leaf2);
		thing.Paste(Typed.Picture("....tt.... ..tTTttt.. .tttttttt. .tppyyyyt. .tppyyyyt. .tpyyyyot. .tpyyyyot. ..tyyoot.. ..tttttt.."), X - 5, Y - 43);
		foreach (var (x, flower) in ((int, Colour)[])[(X - 7, Pink2), (X + 4, Yellow)])
		{
			thing.Rect(x, Y - 27, 4, 3, Grass2);
			thing.Rect(x + 1, Y - 28, 2, 2, flower);
			thing.Row(x, Y - 24, 4, Wood3);
		}
		thing.Row(X - 5, Y - 30, 10, Teal1);
	}

	/// <summary>It faces the shop, so its back is seen.</summary>
	private static void StreetBench(Sprite thing)
	{
		thing.Shadow.Level(X + 3, Y + 10, 28, 12, Ink);
		// The seat comes first, since the back, a pixel nearer and 15 high, hides its long front
		// side.
		thing.Box(X + 2, Y + 6, 26, 9, 7, Wood5, Wood4, Wood3);
		thing.Box(X + 2, Y + 7, 26, 3, 15, Wood5, Wood4, Wood3);
		foreach (int row in (int[])[4, 9])
			thing.Slope(X + 2, Y + 8 - row, -26, -1, Wood2);
	}

	private static void StreetTub(Sprite thing)
	{
		thing.Box(X, Y + 6, 10, 10, 10, Wood1, Wood4, Wood3);
		thing.Slope(X, Y - 1, -10, -1, Wood5, 2);
		thing.Slope(X, Y - 1, 10, -1, Wood4, 2);
		thing.Clump(X, Y - 14, 12, 10, Ramp.Leaves, 2.6, 31);
		foreach (var (x, y) in ((int, int)[])[(-7, -14), (-1, -19), (4, -12), (-3, -9)])
			thing.Rect(X + x, Y + y, 2, 2, Pink2);
	}

	private static void Post(Sprite thing)
	{
		thing.Shadow.Ellipse(X, Y + 1, 9, 4, Ink);
		thing.Box(X, Y + 3, 5, 5, 3, Stone4, Stone3, Stone2);
		thing.Box(X, Y, 3, 3, 24, White, Stone4, Stone3);
		thing.Slope(X - 1, Y - 20, -2, -1, Red2, 3);
	}

	private static void Palm(Sprite thing)
	{
		thing.Box(X, Y + 5, 8, 8, 10, Wood1, Red3, Red2);
		thing.Rect(X - 1, Y - 26, 3, 22, Wood3);
		// Leaves that rise and then hang, from the back ones on.
		foreach (var (across, rise, hang) in ((int, int, int)[])[(-8, 13, 1), (9, 12, 1), (-19, 9, 9), (19, 8, 9), (-15, 3, 13), (15, 2, 13), (-5, 2, 12), (5, 1, 13)])
			for (int i = 0; i <= 24; i++)
			{
				// A leaf has 25 points from trunk to tip and goes at most 19 pixels across, so no
				// column is left out.
				double way = i / 24.0;
				int x = X + (int)Math.Round(across * way);
				// The rise is an arc that is highest about halfway and keeps .3 of itself at the
				// tip, while the hang grows with the square of the way. For (-19, 9, 9) the middle
				// is at Y - 27 - 10 + 2 = Y - 35 and the tip at Y - 27 - 3 + 9 = Y - 21.
				int y = Y - 27 - (int)Math.Round(4 * rise * way * (1 - way) + rise * way * way * .3) + (int)Math.Round(hang * way * way);
				int wide = i is < 3 or > 20 ? 2 : 4;
				thing.Column(x, y, wide, i % 4 == 3 ? Leaf2 : Leaf3);
				thing.Column(x, y, 1, Grass3);
			}
	}

	private static void Sofa(Sprite thing)
	{
		// From the far parts to the near ones: back, left arm, cushions, right arm. The left
		// cushion is 10 further left and so 5 higher.
		thing.Box(X + 15, Y + 5, 26, 4, 17, Pink3, Violet2, Violet1);
		thing.Box(X - 15, Y - 2, 4, 8, 11, Pink3, Violet2, Violet1);
		foreach (int cushion in (int[])[10, 0])
			thing.Box(X + 3 - cushion, Y + 7 - cushion / 2, 10, 8, 6, Pink2, Pink1, Violet1);
		thing.Slope(X - 7, Y - 4, 8, -1, Pink1);
		thing.Box(X + 7, Y + 9, 4, 8, 11, Pink3, Violet2, Violet1);
	}

	private static void Aquarium(Sprite thing)
	{
		thing.Box(X, Y + 8, 18, 14, 10, Wood5, Wood4, Wood3);
		thing.Box(X, Y - 2, 17, 13, 20, Water4, Water3, Water2);
		thing.Paste(Typed.Picture("ooo.o yooo. ooo.o"), X - 13, Y - 15);
		thing.Paste(Typed.Picture("rr.r rRr. rr.r"), X - 7, Y - 7);
		thing.Paste(Typed.Picture("g.. .g. g.. .g. g.."), X - 4, Y - 12);
		thing.Slope(X, Y - 3, -17, -1, Earth3, 2);
	}

	/// <summary>A mat, a stool, and a table with a lantern and a cup.</summary>
	private static void TryOut(Sprite thing)
	{
		thing.Level(X, Y + 11, 22, 22, Teal1);
		thing.Level(X, Y + 9, 18, 18, Teal2);
		thing.Box(X + 5, Y + 2, 14, 12, 11, Wood5, Wood4, Wood3);
		// The lantern is a stack: its parts start where the one below ends, at Y - 11, Y - 13 and
		// Y - 19.
		thing.Box(X + 1, Y - 11, 6, 6, 2, Stone3, Stone2, Stone1);
		thing.Box(X + 1, Y - 13, 4, 4, 6, Yellow, Cream, Yellow);
		thing.Box(X + 1, Y - 19, 5, 5, 2, Red3, Red2, Red2);
		thing.Box(X + 11, Y - 10, 3, 3, 4, Cream, White, Stone4);
		thing.Box(X - 9, Y + 5, 6, 6, 6, Red3, Wood4, Wood3);
	}

	private static void Screen(Sprite thing)
	{
		thing.Rect(X - 1, Y - 12, 3, 14, Stone1);
		thing.Box(X, Y + 3, 8, 8, 2, Stone3, Stone2, Stone1);
		Picture screen = new(34, 22, Ink);
		screen.Rect(2, 2, 30, 18, Water3);
		screen.Rect(2, 13, 30, 7, Grass3);
		screen.Paste(Typed.Picture("....r.... ...rRr... ..rRkRr.. .rRRkRRr."), 8, 10);
		screen.Ellipse(25, 7, 3, 3, Yellow);
		// Comes after the pole to hide its top: by the middle it has dropped about 8 and reaches Y
		// - 10, while the pole begins at Y - 12.
		thing.Skew(screen, X - 17, Y - 40, 1);
	}

	private static void StuffedBear(Sprite thing)
	{
		thing.Ellipse(X, Y - 6, 11, 10, Wood4);
		thing.Ellipse(X - 2, Y - 5, 6, 7, Wood5);
		thing.Ellipse(X - 9, Y + 1, 4, 4, Wood4);
		thing.Ellipse(X + 7, Y + 2, 4, 4, Wood3);
		thing.Ellipse(X - 8, Y - 29, 4, 4, Wood3);
		thing.Ellipse(X + 8, Y - 29, 4, 4, Wood3);
		thing.Ellipse(X, Y - 22, 11, 9, Wood4);
		thing.Ellipse(X - 2, Y - 18, 5, 3.6, Wood5);
		thing.Column(X - 7, Y - 24, 2, Ink);
		thing.Column(X + 1, Y - 24, 2, Ink);
		thing.Rect(X - 4, Y - 20, 3, 2, Ink);
		thing.Paste(Typed.Picture("rr..rr rrrrrr rr..rr"), X - 5, Y - 13);
	}

	private static void Rug(Sprite thing)
	{
		// The near corner of a square is half its side below the middle, so sides of 22, 18, 15
		// and 8 go with 11, 9, 8 and 4. A new size needs a new offset to stay centred.
		thing.Level(X, Y + 11, 22, 22, Red2);
		thing.Level(X, Y + 9, 18, 18, Cream);
		thing.Level(X, Y + 8, 15, 15, Red3);
		thing.Level(X, Y + 4, 8, 8, Yellow);
	}

	private static void Globe(Sprite thing)
	{
		thing.Ellipse(X, Y, 9, 4, Wood2);
		thing.Rect(X - 2, Y - 10, 4, 10, Wood3);
		// The lighter sea is smaller and moved to the upper left, which leaves a dark rim at the
		// lower right. The land comes last.
		thing.Ellipse(X, Y - 22, 14, 14, Water2);
		thing.Ellipse(X - 2, Y - 24, 11, 11, Water3);
		thing.Ellipse(X - 6, Y - 26, 5, 4, Grass2);
		thing.Ellipse(X - 3, Y - 17, 4, 5, Grass3);
		thing.Ellipse(X + 7, Y - 22, 4, 6, Grass2);
	}
}
