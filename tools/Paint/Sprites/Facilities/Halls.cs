using System;
using static Paint.Colour;

namespace Paint;

/// <summary>Buildings on 2 x 2 cells. Their anchor is the near corner of the plot.</summary>
internal static class Halls
{
	private const int WALL = 24;

	/// <summary>Where the near corner of the plot is, and that of the walls, and the middle of both.</summary>
	public const int X = 60;
	public const int FOOT = Y - 6;
	public const int MIDDLE = Y - 24;
	private const int Y = 122;

	public const string TENT = "....r.... ...rrr... ..rrkrr.. .rrkkkrr. rrrkkkrrr";

	public static void Fill(Sheet sheet)
	{
		(string Name, Sprite Hall)[] halls =
		[
			("reception", Reception()), ("reception-large", LookOut()), ("toilets", Terraces.Toilets()),
			("showers", Terraces.Showers()), ("cafe", Terraces.Cafe()), ("laundry", Terraces.Laundry()), ("workshop", Workshop()), ("fishing-hut", Terraces.FishingHut()),
			("bicycle-hire", Terraces.BicycleHire()), ("sauna", Cabins.Sauna()), ("cabin-red", Cabins.Red()),
			("cabin-blue", Cabins.Blue()), ("cabin-green", Cabins.Green()), ("first-aid", Terraces.FirstAid()),
			("wood-store", WoodStore()), ("kitchen", Kitchen()), ("pavilion", Pavilion()), ("barn", Barn()), ("kiosk", Kiosk()),
		];
		foreach (var (name, hall) in halls)
			sheet.Add(name, hall);
	}

	/// <summary>An empty plot with the shadow of a house.</summary>
	public static Sprite Start(bool isRound = false)
	{
		Sprite hall = new(2 * X, Y + 12, (X, Y));
		if (isRound)
			hall.Shadow.Ellipse(X, MIDDLE + 1, 35, 18, Ink);
		else
			hall.Shadow.Level(X, FOOT + 2, 44, 44, Ink);
		return hall;
	}

	/// <param name="roof">Of shingles.</param>
	/// <param name="walls">The gable wall and the long one, with their doors and windows.</param>
	/// <param name="chimney">How far along the ridge it stands, and its height.</param>
	public static Sprite Build(Ramp roof, (Picture Gable, Picture Side) walls, (int Along, int Height)? chimney = null)
	{
		Carpentry.FitUnderRoof(walls.Gable, walls.Side);
		Sprite hall = Carpentry.House(walls.Gable, walls.Side, Carpentry.ShingledRoof(walls.Gable, walls.Side, roof), chimney);
		hall.Outline();
		return hall;
	}

	/// <param name="width">Of the front.</param>
	/// <param name="length">Of the side.</param>
	/// <param name="height">Of the side.</param>
	/// <param name="wood">Its tones.</param>
	/// <param name="gable">Whether the front rises above the side.</param>
	public static (Picture Gable, Picture Side) LogWalls(int width = 36, int length = 36, int height = WALL, Ramp? wood = null, bool gable = true)
	{
		wood ??= Ramp.Wood;
		return OnStone(Carpentry.Logs(width, height + (gable ? 3 * width / 4 : 0), wood.Lit), Carpentry.Logs(length, height, wood.Shaded));
	}

	/// <inheritdoc cref="LogWalls"/>
	public static (Picture Gable, Picture Side) PlankWalls(int width = 36, int length = 36, int height = WALL, Ramp? wood = null, bool gable = true)
	{
		wood ??= Ramp.Cream;
		return OnStone(Carpentry.Planks(width, height + (gable ? 3 * width / 4 : 0), wood.Lit), Carpentry.Planks(length, height, wood.Shaded));
	}

	private static (Picture Gable, Picture Side) OnStone(Picture gable, Picture side)
	{
		gable.StoneFoot(Ramp.Stone.Lit);
		side.StoneFoot(Ramp.Stone.Shaded);
		return (gable, side);
	}

	/// <summary>A round board in the gable, with a picture of what the building is for.</summary>
	public static void Sign(this Picture gable, string symbol, int y = 23)
	{
		Picture picture = Typed.Picture(symbol);
		int x = gable.Width / 2;
		Picture board = new(17, 15);
		board.Ellipse(8, 7, 7, 6, Wood1);
		board.Ellipse(8, 7, 6, 5, Cream);
		board.Paste(picture, 4, 6 - picture.Height / 2);
		// It hangs upright: the wall's slope is taken off it.
		foreach (var (column, row, colour) in board.Pixels())
			gable[x - 9 + column, y - 6 + row - (x - 9 + column) / 2 + x / 2] = colour;
	}

	private static Sprite Reception()
	{
		var walls = LogWalls();
		walls.Gable.Sign(TENT);
		walls.Gable.Door(20, 31, 10, 18, Ramp.Teal.Shaded);
		walls.Gable.Window(5, 33, 10, 8, lit: true);
		walls.Gable.Rect(3, 42, 14, 2, Wood5);
		walls.Side.Window(6, 8, 24, 8, lit: true, 7, 15);
		return Build(Ramp.Red, walls, (24, 14));
	}

	/// <summary>A reception with a tower, from which all of the camp can be seen.</summary>
	private static Sprite LookOut()
	{
		var (front, side) = LogWalls(gable: false);
		front.Door(20, 5, 10, 17, Ramp.Teal.Shaded);
		front.Window(5, 8, 10, 8, lit: true, 5);
		side.Window(6, 8, 24, 8, lit: true, 7, 15);
		Sprite hall = Start();
		hall.Walls(X, FOOT, front, side);
		hall.Taper(X, FOOT - WALL + 6, 44, 44, 14, static up => up * .9, Carpentry.Rows(Ramp.Teal));
		Picture room = Carpentry.Logs(20, 34, Ramp.Wood.Lit);
		Picture roomSide = Carpentry.Logs(20, 34, Ramp.Wood.Shaded);
		room.Window(4, 4, 12, 9, lit: true, 5);
		roomSide.Window(4, 4, 12, 9, lit: true, 5);
		hall.Walls(X, FOOT - 30, room, roomSide);
		hall.Taper(X, FOOT - 57, 28, 28, 18, static up => up * .8, Carpentry.Rows(Ramp.Teal));
		hall.Rect(X - 1, FOOT - 100, 2, 18, Wood1);
		hall.Rect(X + 1, FOOT - 100, 14, 9, Yellow);
		hall.Paste(Typed.Picture("..r.. .rrr. rrkrr"), X + 5, FOOT - 98);
		hall.Outline();
		return hall;
	}

	/// <summary>A factory in small: its roof has teeth, with windows in them.</summary>
	private static Sprite Workshop()
	{
		const int TOOTH = 12;
		static double Roof(int across) => WALL + 16 - across % TOOTH * 1.2;

		var (front, side) = PlankWalls(wood: Ramp.Wood);
		front.Rect(9, 29, 19, 20, Wood1);
		front.Rect(10, 30, 17, 19, Plum);
		front.Rect(10, 41, 17, 3, Wood5);
		front.Paste(Typed.Picture("sss..... .w...mms .w..sss. .w......"), 13, 35);
		side.Window(5, 7, 10, 8, lit: true, 5);
		side.Window(20, 7, 10, 8, lit: true, 5);
		Sprite hall = Start();
		hall.Sweep(X, FOOT, 36, 38, static (across, _) => Roof(across), static (across, back, up) =>
			up < WALL - 2 ? None : across % TOOTH is > 2 and < 9 && back % 12 is > 2 and < 10 ? Water4 : Red3);
		hall.Shingle(Ramp.Red);
		front.CutTo(Roof);
		hall.Walls(X, FOOT, front, side);
		hall.Slope(X, FOOT - WALL, 38, -1, Stone2, 3);
		hall.Chimney(X - 2, FOOT - 58, 22);
		hall.Outline();
		hall.Smoke(X - 2, FOOT - 86);
		return hall;
	}

	/// <summary>Logs under a roof that leans to one side.</summary>
	private static Sprite WoodStore()
	{
		const int WIDE = 36;
		static double Roof(int across) => 22 + (WIDE - across) * .85;

		Picture front = new(WIDE, 54, Wood1);
		Picture side = new(36, 22, Wood1);
		for (int row = 0; row < 8; row++)
			for (int x = 4 + row % 2 * 4; x < WIDE; x += 8)
			{
				front.Rounded(x - 4, 47 - 7 * row, 7, 6, 2, Wood5);
				front.Rect(x - 2, 49 - 7 * row, 3, 2, Wood3);
			}
		for (int row = 0; row < 5; row++)
			side.Rect(0, 18 - 5 * row, 36, 4, row % 2 == 0 ? Wood4 : Wood3);
		foreach (int post in (int[])[0, 33])
		{
			front.Rect(post, 0, 3, 54, Wood3);
			side.Rect(post, 0, 3, 22, Wood2);
		}
		Sprite hall = Start();
		hall.Sweep(X, FOOT, WIDE, 38, static (across, _) => Roof(across), static (across, back, up) =>
			up < 20 ? None : across % 9 == 0 ? Leaf2 : back % 17 < 6 && across % 9 < 3 ? Teal2 : Teal1);
		front.CutTo(Roof);
		hall.Walls(X, FOOT, front, side);
		hall.Slope(X, FOOT - 22, 38, -1, Teal1, 3);
		hall.Outline();
		return hall;
	}

	/// <summary>A roof on posts, over stoves and a sink. The pot that cooks on it is for everybody.</summary>
	private static Sprite Kitchen()
	{
		Sprite hall = Start();
		hall.Level(X, FOOT, 36, 36, Stone2);
		hall.Level(X, FOOT - 1, 35, 35, Stone3);
		hall.Rect(X - 1, FOOT - 64, 3, 34, Wood2);
		hall.Box(X - 4, FOOT - 10, 22, 12, 12, Stone4, Stone3, Stone2);
		hall.Slope(X - 8, FOOT - 13, -6, -1, Orange, 5);
		hall.Slope(X - 17, FOOT - 17, -6, -1, Orange, 5);
		hall.Paste(Typed.Picture(".mmmmm. rRRRRRr rrrrrrr .rrrrr."), X - 14, FOOT - 34);
		hall.Paste(Typed.Picture(".mmmm. kssssk kssssk"), X - 5, FOOT - 29);
		hall.Box(X + 20, FOOT - 12, 8, 14, 11, White, Wood4, Wood3);
		hall.Level(X + 20, FOOT - 24, 5, 9, Water3);
		foreach (var (x, y) in ((int, int)[])[(-36, -17), (-2, 0), (32, -17)])
		{
			hall.Rect(X + x, FOOT + y - 32, 4, 32, Wood4);
			hall.Column(X + x + 3, FOOT + y - 32, 32, Wood2);
		}
		hall.Taper(X, FOOT - 27, 44, 44, 20, static up => up * .8, Carpentry.Rows(Ramp.Red));
		PutPot(hall, MIDDLE - 42);
		hall.Outline();
		hall.Smoke(X + 15, MIDDLE - 72);
		return hall;
	}

	/// <summary>A blue one with a lid, larger than any cook.</summary>
	/// <param name="y">The middle of its foot.</param>
	private static void PutPot(Sprite hall, int y)
	{
		Picture pot = new(hall.Width, hall.Height);
		foreach (int side in (int[])[-20, 19])
		{
			pot.Ellipse(X + side + .5, y - 12, 5, 4, Blue2);
			pot.Ellipse(X + side + .5, y - 12, 2, 1.5, None);
		}
		pot.Turn(X, y, 18, static up => 18 - 2.0 / (up + 1), static up => up > 15 ? new(Stone3, White, White) : Ramp.Blue.Lit);
		pot.Turn(X, y - 18, 6, static up => 18 * Math.Sqrt(1 - up * up / 40.0), static _ => new(Stone3, Stone4, White));
		pot.Turn(X, y - 24, 4, static _ => 4, static _ => Ramp.Wood.Shaded);
		pot.Outline();
		hall.Paste(pot, 0, 0);
	}

	/// <summary>Benches round a table, under an umbrella for giants.</summary>
	private static Sprite Pavilion()
	{
		const int RADIUS = 33;
		Sprite hall = Start(isRound: true);
		hall.Turn(X, MIDDLE, 4, static _ => RADIUS, static _ => Ramp.Stone.Shaded);
		hall.Ellipse(X, MIDDLE - 3, RADIUS - 1, RADIUS / 2, Stone4);
		hall.Ellipse(X, MIDDLE - 7, RADIUS - 4, RADIUS / 2 - 4, Stone3);
		Picture seats = new(hall.Width, hall.Height);
		seats.Box(X - 17, MIDDLE + 5, 14, 5, 5, Wood5, Wood4, Wood3);
		seats.Box(X + 17, MIDDLE + 5, 5, 14, 5, Wood5, Wood4, Wood3);
		seats.Turn(X, MIDDLE - 4, 10, static up => up < 8 ? 3 : 10, static up => up < 7 ? Ramp.Wood.Shaded : Ramp.Cream.Lit);
		seats.Rect(X - 2, MIDDLE - 50, 4, 44, White);
		seats.Column(X + 1, MIDDLE - 50, 44, Stone3);
		seats.Outline();
		hall.Paste(seats, 0, 0);
		PutUmbrella(hall, MIDDLE - 40);
		hall.Outline();
		return hall;
	}

	/// <summary>Yellow and white, and open.</summary>
	/// <param name="y">The middle of its rim.</param>
	private static void PutUmbrella(Sprite hall, int y)
	{
		const int RADIUS = 38;
		const int RISE = 29;
		const int RIBS = 5;
		for (int x = -RADIUS; x < RADIUS; x++)
		{
			double round = Math.Sqrt(1 - Math.Pow((x + .5) / RADIUS, 2));
			// Between the ribs the cloth hangs in arcs.
			int rim = y + (int)Math.Round(14 * round - 5 * Math.Sin(Math.PI * (Around(x, 0) % 1)));
			for (int row = y - (int)Math.Round(RISE * round); row < rim; row++)
			{
				double around = Around(x, Math.Max(0, y - row));
				hall[X + x, row] = (int)around % 2 == 0 ? around > 4 ? Orange : Yellow : around > 3 ? Earth3 : White;
			}
		}
		hall.Rect(X - 1, y - RISE - 4, 3, 5, Orange);

		// On which strip of cloth a point lies, from the left.
		static double Around(int x, int up)
		{
			double half = RADIUS * Math.Sqrt(1 - Math.Pow((double)up / (RISE + 1), 2));
			return (Math.Asin(Math.Clamp((x + .5) / half, -1, .999)) / Math.PI + .5) * RIBS;
		}
	}

	/// <summary>For animals: a wide door with a cross, hay above it, and more hay in the tower.</summary>
	private static Sprite Barn()
	{
		const int WIDE = 38;
		static double Roof(int across)
		{
			double side = Math.Abs(across + .5 - WIDE / 2) / (WIDE / 2);
			return side > .55 ? WALL + (1 - side) * 36 : WALL + 16 + (.55 - side) * 16;
		}

		var (front, side) = PlankWalls(WIDE, 30, WALL, Ramp.Red);
		front.Rect(8, 30, 22, 20, White);
		front.Rect(10, 32, 18, 18, Red2);
		front.Line(10, 32, 27, 49, White);
		front.Line(27, 32, 10, 49, White);
		front.Column(18, 32, 18, White);
		front.Rect(13, 17, 12, 9, White);
		front.Rect(14, 18, 10, 7, Wood1);
		front.Rect(14, 21, 10, 4, Yellow);
		side.Window(5, 8, 8, 7, bars: 4);
		side.Window(18, 8, 8, 7, bars: 4);
		Sprite barn = Start();
		Picture tower = Carpentry.Planks(33, 54, Ramp.Stone.Lit);
		for (int y = 10; y < 54; y += 11)
			tower.Row(0, y, 33, Stone2);
		barn.Bend(tower, X + 34, FOOT - 20, 12);
		barn.Turn(X + 34, FOOT - 73, 12, static up => 12 * Math.Sqrt(1 - up * up / 150.0), static _ => Ramp.Red.Lit);
		barn.Sweep(X, FOOT, WIDE, 32, static (across, _) => Roof(across), static (across, _, up) =>
			across > 28 ? up is 31 or 36 ? Earth1 : Earth2 : across % 5 == 0 ? Earth2 : Earth3);
		front.CutTo(Roof);
		barn.Walls(X, FOOT, front, side);
		barn.Slope(X, FOOT - WALL, 32, -1, Earth1, 2);
		barn.Outline();
		return barn;
	}

	/// <summary>A counter under striped cloth.</summary>
	private static Sprite Kiosk()
	{
		var (front, side) = PlankWalls(height: 26, gable: false);
		front.Door(6, 7, 10, 17, Ramp.Red.Shaded);
		front.Window(21, 9, 10, 8, lit: true, 5);
		Buildings.PaintCounter(side);
		Sprite hall = Start();
		hall.Walls(X, FOOT, front, side);
		Picture cloth = new(hall.Width, hall.Height);
		cloth.Box(X, FOOT - 21, 44, 44, 5, Red3, Red3, Red2);
		cloth.Taper(X, FOOT - 25, 44, 44, 34, static up => 22 * Math.Pow(up / 34.0, .8), static _ => Ramp.Red.Lit);
		foreach (var (x, y, colour) in cloth.Pixels())
		{
			// The stripes meet at the tip.
			double around = (x + .5 - X) / Math.Max(1, Math.Min(44, y - FOOT + 87));
			hall[x, y] = (int)Math.Floor(around * 6) % 2 == 0 ? colour : colour == Red3 ? Colour.Cream : Earth3;
		}
		hall.Ellipse(X, FOOT - 83, 4, 4, Yellow);
		hall.Outline();
		return hall;
	}
}
