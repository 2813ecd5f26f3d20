/*
 * Paints the shop's goods stands, stocked and sold out, and adds both to the sheet it is given.
 * Fill walks the SHELVES table: the painter of a kind draws the bare furniture, then Put sets the
 * goods on it, or a card with the first of them. Painters and table share the places that At turns
 * into pixels, so the heights in the table have to match the boards that the painters draw.
 * Nothing sorts by depth: later paint covers earlier, so what is nearer has to come later.
 */
using System;
using System.Linq;
using static Paint.Colour;

namespace Paint;

/// <summary>
/// What goods stand on in the shop, with its anchor on the middle of a cell. Each kind has a shape of its own, and people take things from
/// the lower left. A place in the cell is so far to the right along that side, so far back from it, and so far up; all sides are 24 long.
/// </summary>
internal static class Shelves
{
	/// <summary>
	/// The anchor in a sprite of 60 by 76. At gives the same point for the middle of the cell: 12
	/// right and 12 back is (30 - 24 + 12 + 12, 56).
	/// </summary>
	private const int X = 30;
	private const int Y = 56;

	/// <summary>
	/// The goods are icons, row by row from the back on: where the first one's foot is, and how far it is to the next one. A digit makes
	/// another colour of it.
	/// </summary>
	private static readonly (string Name, Action<Sprite> Paint, (int Right, int Back, int Up, int Step, string Goods)[] Rows)[] SHELVES =
	[
		("tents", Lawns, [(6, 17, 17, 12, "dome-tent3 tent"), (6, 6, 4, 12, "tent1 dome-tent")]),
		("sleeping-bags", Cradle,
		[
			(4, 13, 3, 9, "sleeping-bag sleeping-bag sleeping-bag"),
			(8, 13, 12, 9, "sleeping-bag2 sleeping-bag2"),
			(13, 13, 21, 9, "sleeping-bag3"),
		]),
		("backpacks", Rack, [(6, 11, 3, 12, "backpack1 backpack2"), (6, 11, 21, 12, "backpack backpack3")]),
		("hats", HatStand,
		[
			(12, 12, 34, 0, "straw-hat"),
			(17, 17, 23, 0, "straw-hat1"),
			(7, 7, 22, 0, "cap3"),
			(17, 17, 9, 0, "cap"),
			(6, 6, 9, 0, "straw-hat2"),
		]),
		("lanterns", static shelf => Crossbar(shelf, Ramp.Wood),
		[
			(5, 12, 22, 8, "lantern lantern lantern"),
			(5, 9, 5, 8, "lantern lantern lantern"),
		]),
		("cookware", Range, [(6, 15, 28, 12, "pan pan"), (6, 9, 14, 12, "kettle kettle2")]),
		("food", Stall, [(8, 15, 9, 11, "bread bread"), (6, 7, 9, 11, "rice-ball cake")]),
		("drinks", Fridge, [(5, 6, 20, 7, "soda soda1 soda3"), (5, 6, 3, 7, "soda3 soda soda1")]),
		("chairs", Parasol, [(8, 4, 0, 0, "chair"), (20, 16, 0, 0, "chair1")]),
		("rods", RodRack, [(4, 13, 5, 6, "rod rod1 rod2 rod3"), (13, 5, 1, 0, "fish")]),
		("toys", Barrel,
		[
			(16, 17, 13, 0, "beach-ball1"),
			(8, 8, 13, 0, "beach-ball"),
			(15, 9, 11, 0, "beach-ball2"),
			(12, 12, 22, 0, "beach-ball"),
		]),
		("books", Bookcase,
		[
			(7, 12, 30, 10, "book book1"),
			(3, 6, 16, 4, "spine spine1 spine3 spine spine2"),
			(3, 6, 3, 4, "spine2 spine3 spine1 spine2 spine"),
		]),
		("shirts", static shelf => Crossbar(shelf, Ramp.Stone), [(4, 12, 21, 9, "raincoat raincoat1 raincoat2"), (4, 9, 5, 9, "raincoat3 raincoat raincoat1")]),
		("fruit", Cart, [(5, 15, 18, 8, "apple apple apple"), (5, 6, 14, 8, "orange-fruit orange-fruit orange-fruit")]),
		("tools", Workbench, [(7, 15, 24, 12, "hammer wrench"), (6, 7, 11, 12, "toolbox hatchet")]),
		("shoes", Steps, [(6, 19, 22, 12, "boots boots"), (6, 12, 13, 12, "boots boots"), (6, 4, 4, 12, "boots boots")]),
		("souvenirs", GiftTable,
		[
			(6, 16, 15, 12, "present present3"),
			(6, 6, 7, 12, "charm charm1"),
			(13, 20, 24, 0, "balloons"),
		]),
	];

	public static void Fill(Sheet sheet)
	{
		foreach (var (name, paint, rows) in SHELVES)
			foreach (bool isFull in (bool[])[true, false])
			{
				Sprite shelf = new(2 * X, Y + 20, (X, Y));
				paint(shelf);
				if (!shelf.Shadow.Pixels().Any())
					shelf.Shadow.Ellipse(X, Y, 21, 9, Ink);
				// The rim goes round the bare furniture; the goods bring their own, so they are
				// put on after it.
				shelf.Outline();
				// The card stands mid-width at the depth of the first row, at most 26 up. For the
				// hats 34 becomes 26, so its foot is at (30, 30) and its top at y 10.
				if (!isFull)
					Put(shelf, Card(rows[0].Goods.Split(' ')[0]), At(12, rows[0].Back, Math.Min(rows[0].Up, 26)));
				foreach (var (right, back, up, step, goods) in isFull ? rows : [])
					foreach (var (i, thing) in goods.Split(' ').Index())
						Put(shelf, Ware(thing), At(right + i * step, back, up));
				sheet.Add(isFull ? $"shelf-{name}" : $"shelf-{name}-empty", shelf);
			}
	}

	/// <summary>
	/// A step to the right goes a pixel right and half a pixel down, a step back a pixel right and
	/// half a pixel up. Halves are cut towards zero: 5 right and 12 back give -3, not -4.
	/// </summary>
	private static (int X, int Y) At(int right, int back, int up) => (X - 24 + right + back, Y + (right - back) / 2 - up);

	/// <param name="shelf">On which it stands.</param>
	/// <param name="thing">A picture with a rim.</param>
	/// <param name="foot">Its middle.</param>
	private static void Put(Picture shelf, Picture thing, (int X, int Y) foot)
	{
		// Margins in the picture do not count: its bounds are centred on the foot, with their last
		// row just above foot.Y.
		var (x, y, width, height) = thing.Bounds();
		shelf.Paste(thing, foot.X - x - width / 2, foot.Y - y - height);
	}

	private static void Block(Sprite shelf, (int Right, int Back, int Up) place, (int Width, int Depth, int Height) size, Ramp tones)
	{
		// Box wants the nearest corner, which is the right end of the front side, while the place
		// is the left end. The back lawn, at 1 right and 12 back and 22 wide, gives (41, 61).
		var (x, y) = At(place.Right + size.Width, place.Back, place.Up);
		shelf.Box(x, y, size.Width, size.Depth, size.Height, tones.Light, tones.Base, tones.Dark);
	}

	/// <summary>Tells what is sold out.</summary>
	private static Picture Card(string name)
	{
		Picture card = new(20, 20);
		card.Rounded(0, 0, 20, 20, 3, Wood1);
		card.Rounded(1, 1, 18, 18, 2, Cream);
		Put(card, Ware(name == "rod" ? "fishing-rod" : name), (10, 18));
		return card;
	}

	private static Picture Ware(string name)
	{
		// The last digit is the colour and not part of the picture's name: tent1 is the icon tent
		// in colour 1. The trimming below takes off 1 to 3, so another digit would stay in the
		// name that is looked up.
		int colour = char.IsDigit(name[^1]) ? name[^1] - '0' : 0;
		return Recolour(name.TrimEnd('1', '2', '3') switch
		{
			"rod" => Rod(),
			"spine" => Typed.Picture("kkkkk kRRrk kppek kRRrk kRRrk kRRrk kRRrk kppek kRRrk kRRrk kkkkk"),
			var icon => Icons.Icon(icon),
		}, colour);
	}

	private static Picture Rod()
	{
		Picture rod = new(7, 40);
		rod.Column(3, 1, 28, Red3);
		rod.Rect(3, 26, 2, 12, Wood4);
		rod.Rect(1, 24, 3, 4, Stone3);
		rod.Outline();
		return rod;
	}

	/// <summary>Goods of one kind come in several colours.</summary>
	private static Picture Recolour(Picture thing, int number)
	{
		// A tone has the same place in its list as its counterparts in the others, so the shade
		// survives the change. With number 1, Red2 becomes Blue2, and Orange wraps round to Red2.
		// Colours in none of the lists stay.
		Colour[][] kin = [[Red1, Red2, Red3], [Blue1, Blue2, Blue3], [Leaf2, Teal1, Teal2], [Wood3, Orange, Yellow]];
		Picture other = new(thing.Width, thing.Height);
		foreach (var (x, y, colour) in thing.Pixels())
		{
			int family = Array.FindIndex(kin, tones => Array.IndexOf(tones, colour) >= 0);
			other[x, y] = family < 0 ? colour : kin[(family + number) % kin.Length][Array.IndexOf(kin[family], colour)];
		}
		return other;
	}

	private static void Lawns(Sprite shelf)
	{
		Ramp lawn = new(Wood2, Wood3, Wood4, Grass3);
		Block(shelf, (1, 12, 0), (22, 11, 17), lawn);
		Block(shelf, (1, 1, 0), (22, 11, 4), lawn);
	}

	private static void Cradle(Sprite shelf)
	{
		Block(shelf, (0, 4, 0), (24, 18, 4), Ramp.Wood);
		Block(shelf, (0, 4, 4), (2, 18, 5), Ramp.Wood);
		Block(shelf, (22, 4, 4), (2, 18, 5), Ramp.Wood);
	}

	/// <summary>Two boards between four posts.</summary>
	private static void Rack(Sprite shelf)
	{
		foreach (int up in (int[])[1, 19])
			Block(shelf, (1, 5, up), (22, 13, 2), Ramp.Leaves);
		foreach (var (right, back) in ((int, int)[])[(1, 16), (1, 5), (21, 16), (21, 5)])
			Block(shelf, (right, back, 0), (2, 2, 28), Ramp.Leaves);
	}

	private static void HatStand(Sprite shelf)
	{
		shelf.Shadow.Ellipse(X, Y, 14, 6, Ink);
		shelf.Ellipse(X, Y, 10, 5, Wood3);
		shelf.Ellipse(X, Y - 2, 10, 5, Wood4);
		shelf.Rect(X - 1, Y - 38, 3, 38, Wood4);
		shelf.Column(X + 1, Y - 38, 38, Wood3);
		foreach (int up in (int[])[12, 26])
			shelf.Rect(X - 10, Y - up, 20, 2, Wood4);
	}

	/// <summary>Two posts with a bar, over a bench.</summary>
	private static void Crossbar(Sprite shelf, Ramp tones)
	{
		// The bench is 5 high, which is where the front row of lanterns or raincoats stands; the
		// back row hangs under the bar.
		Block(shelf, (1, 6, 0), (22, 12, 5), tones);
		Block(shelf, (0, 12, 0), (2, 2, 38), tones);
		Block(shelf, (0, 12, 36), (24, 2, 3), tones);
		Block(shelf, (22, 12, 0), (2, 2, 38), tones);
	}

	private static void Range(Sprite shelf)
	{
		Block(shelf, (1, 17, 0), (2, 2, 40), Ramp.Stone);
		Block(shelf, (1, 17, 38), (22, 2, 2), Ramp.Stone);
		Block(shelf, (21, 17, 0), (2, 2, 40), Ramp.Stone);
		Block(shelf, (1, 3, 0), (22, 15, 14), new(Red1, Red2, Red3, Stone4));
		Picture oven = new(14, 7, Plum);
		oven.Rect(2, 3, 10, 3, Orange);
		var (x, y) = At(5, 3, 10);
		shelf.Skew(oven, x, y, 1);
	}

	private static void Stall(Sprite shelf)
	{
		Block(shelf, (1, 17, 0), (2, 2, 37), Ramp.Wood);
		Block(shelf, (21, 17, 0), (2, 2, 37), Ramp.Wood);
		Block(shelf, (1, 3, 0), (22, 15, 5), Ramp.Wood);
		Block(shelf, (0, 2, 5), (24, 17, 4), Ramp.Cream);
		Awning(shelf, 10, 37, Red3);
	}

	private static void Awning(Sprite shelf, int back, int up, Colour colour)
	{
		for (int right = 0; right < 24; right++)
		{
			var (x, y) = At(right, back, up);
			Colour stripe = right / 4 % 2 == 0 ? colour : Cream;
			shelf.Slope(x, y, 12, -1, stripe, 2);
			// The hanging edge is 3 long at both ends of a stripe and 4 between them, which
			// scallops it.
			shelf.Column(x, y + 1, right % 4 is 0 or 3 ? 3 : 4, Palette.Darker(stripe));
		}
	}

	private static void Fridge(Sprite shelf)
	{
		Block(shelf, (0, 6, 0), (24, 12, 41), new(Blue1, Blue2, Blue3, White));
		Picture door = new(22, 35, Water2);
		door.Rect(0, 17, 22, 2, White);
		var (x, y) = At(1, 6, 37);
		shelf.Skew(door, x, y, 1);
	}

	private static void Parasol(Sprite shelf)
	{
		shelf.Shadow.Ellipse(X, Y, 18, 8, Ink);
		shelf.Ellipse(X, Y, 6, 3, Stone3);
		shelf.Rect(X - 1, Y - 36, 2, 36, Stone4);
		shelf.Ellipse(X, Y - 11, 12, 6, Wood3);
		shelf.Ellipse(X, Y - 13, 12, 6, Wood5);
		for (int row = 0; row < 19; row++)
		{
			// The cloth reaches 21 to either side from row 12 on. Its lower edge is curved: the
			// last row is 18 in the middle and 15 at the rim.
			int half = Math.Min(21, 3 + row * 3 / 2);
			// Across a row the stripe number runs from 0 to 6 whatever the width, so the seven
			// stripes narrow towards the top.
			for (int i = -half; i < half; i++)
				if (row < 14 + 5 * Math.Sqrt(1 - Math.Pow((i + .5) / 21, 2)))
					shelf[X + i, Y - 45 + row] = (int)((i + .5 + half) / half * 3.5) % 2 == 0 ? Orange : Cream;
		}
	}

	private static void RodRack(Sprite shelf)
	{
		Block(shelf, (1, 7, 0), (22, 11, 5), Ramp.Teal);
		Block(shelf, (1, 14, 5), (2, 2, 14), Ramp.Teal);
		Block(shelf, (1, 14, 16), (22, 2, 3), Ramp.Teal);
		Block(shelf, (21, 14, 5), (2, 2, 14), Ramp.Teal);
	}

	/// <summary>
	/// The radius swells from 12 at the foot to 15 at 8 up and is back to 12 at 16, the dark mouth.
	/// </summary>
	private static void Barrel(Sprite shelf) => shelf.Turn(X, Y + 1, 17, static up => 12 + 3 * Math.Sin(up * Math.PI / 16), static up => up switch
	{
		3 or 4 or 12 or 13 => Ramp.Stone.Shaded,
		16 => new(Wood1, Wood1, Wood1),
		_ => Ramp.Wood.Shaded,
	});

	private static void Bookcase(Sprite shelf)
	{
		Block(shelf, (0, 6, 0), (24, 12, 30), Ramp.Wood);
		Picture inside = new(20, 12, Wood2);
		// The openings are 12 high, so their floors are 16 and 3 up, the heights of the spines in
		// SHELVES.
		foreach (int up in (int[])[28, 15])
		{
			var (x, y) = At(2, 6, up);
			shelf.Skew(inside, x, y, 1);
		}
	}

	private static void Cart(Sprite shelf)
	{
		Block(shelf, (0, 10, 6), (24, 11, 12), Ramp.Leaves);
		Block(shelf, (0, 1, 6), (24, 10, 8), Ramp.Leaves);
		// The boxes start 6 above the ground; the wheel comes last, since it covers part of them.
		var (x, y) = At(12, 0, 5);
		shelf.Ellipse(x, y, 7, 8, Wood2);
		shelf.Ellipse(x, y, 5, 6, Wood5);
		shelf.Ellipse(x, y, 2, 2, Wood2);
	}

	private static void Workbench(Sprite shelf)
	{
		Block(shelf, (0, 15, 0), (24, 3, 42), new(Leaf2, Leaf2, Teal1, Teal2));
		Block(shelf, (0, 2, 0), (24, 12, 12), Ramp.Wood);
	}

	private static void Steps(Sprite shelf)
	{
		// The back step has to come first, since the lower ones cover its foot. The tops are 22,
		// 13 and 4 up, as the rows of boots expect.
		for (int step = 2; step >= 0; step--)
			Block(shelf, (1, 1 + 7 * step, 0), (22, 7, 4 + 9 * step), Ramp.Teal);
	}

	private static void GiftTable(Sprite shelf)
	{
		Block(shelf, (1, 12, 0), (22, 10, 15), Ramp.Red);
		Block(shelf, (1, 1, 0), (22, 11, 7), Ramp.Red);
	}
}
