using static Paint.Colour;

namespace Paint;

/// <summary>Buildings on 3 x 3 cells and more, with wings. Their anchor is the near corner of the plot.</summary>
internal static class Mansions
{
	private const string FORK = "k.k..kk.. k.k..kkk. kkk..kkk. .k...kk.. .k...k...";
	private const string BOOK = "bbbb.bbbb bppbbbppb bppbbbppb bppbbbppb .bbb.bbb.";
	private const string BALL = "..oooo... .oyoooo.. .oooooo.. ..oooo... .........";
	private const string BED = "w........ wppp..... wpprrrrrw wrrrrrrrw w.......w";

	public static void Fill(Sheet sheet)
	{
		sheet.Add("lodge-large", Lodge());
		sheet.Add("restaurant", Restaurant());
		sheet.Add("school", School());
		sheet.Add("sports-hall", SportsHall());
		sheet.Add("bath-house", BathHouse());
		sheet.EndRow();
		sheet.Add("hotel", Hotel());
		sheet.Add("museum", Museum());
	}

	/// <summary>Sets a wing before the long wall of a house; its own gable looks to the lower right.</summary>
	/// <param name="house">It keeps its anchor.</param>
	/// <param name="wing">As built, with its gable on the left.</param>
	/// <param name="along">How far the wing stands from the near corner of the house.</param>
	private static Sprite Join(Sprite house, Sprite wing, int along)
	{
		wing = wing.Mirrored();
		const int ROOM = 40;
		Sprite all = new(house.Width + ROOM, house.Height + 2 * ROOM, (house.Anchor.X, house.Anchor.Y + ROOM));
		int x = house.Anchor.X + along;
		int y = all.Anchor.Y - along / 2;
		foreach (var (column, row, _) in house.Shadow.Pixels())
			all.Shadow[column, row + ROOM] = Ink;
		all.Paste(house, 0, ROOM);
		all.Paste(wing, x - wing.Anchor.X, y - wing.Anchor.Y);
		return all;
	}

	private static Sprite Lodge()
	{
		var walls = Halls.LogWalls(44, 62, 26);
		walls.Gable.Sign(BED, 26);
		walls.Gable.Door(17, 41, 11, 18, Ramp.Red.Shaded);
		walls.Gable.Window(4, 42, 9, 8, lit: true, 4);
		walls.Gable.Window(31, 42, 9, 8, lit: true, 4);
		walls.Side.Window(4, 9, 9, 8, lit: true, 4);
		walls.Side.Window(48, 9, 9, 8, lit: true, 4);
		var wing = Halls.LogWalls(28, 10, 22);
		wing.Gable.Window(9, 27, 10, 9, lit: true, 5);
		wing.Gable.FlowerBox(8, 37, 12, Pink2);
		return Join(Halls.Build(Ramp.Teal, walls, (40, 16)), Halls.Build(Ramp.Teal, wing), 18);
	}

	private static Sprite Restaurant()
	{
		var walls = Halls.PlankWalls(44, 62, 26);
		walls.Gable.Sign(FORK, 26);
		walls.Gable.Door(8, 41, 11, 18, Ramp.Leaves.Shaded);
		walls.Gable.Window(25, 40, 14, 10, lit: true, 7);
		walls.Side.Window(5, 8, 52, 12, lit: true, 12, 25, 38);
		Sprite house = Halls.Build(Ramp.Red, walls, (46, 18));
		house.Awning(house.Anchor.X + 3, house.Anchor.Y - 30, 56);
		return house;
	}

	private static Sprite School()
	{
		var walls = Halls.PlankWalls(40, 62, 26, Ramp.Wood);
		walls.Gable.Sign(BOOK, 24);
		walls.Gable.Door(15, 38, 11, 18, Ramp.Blue.Shaded);
		for (int x = 5; x < 60; x += 14)
			walls.Side.Window(x, 7, 10, 10, lit: false, 5);
		Sprite house = Halls.Build(Ramp.Blue, walls);
		int tower = house.Anchor.X + 8;
		house.Box(tower, 22, 6, 6, 12, Cream, Cream, Earth3);
		house.Ellipse(tower - 3, 13, 2, 2.4, Yellow);
		house.Polygon([(tower - 9, 9), (tower, 0), (tower + 9, 9), (tower, 13)], Red2);
		return house;
	}

	private static Sprite SportsHall()
	{
		var walls = Halls.PlankWalls(52, 60, 28, new(Stone2, Stone3, Stone4, White));
		walls.Gable.Sign(BALL, 30);
		walls.Gable.Rect(15, 45, 22, 21, Wood1);
		walls.Gable.Rect(16, 46, 9, 20, Orange);
		walls.Gable.Rect(27, 46, 9, 20, Orange);
		walls.Gable.Rect(18, 49, 5, 6, Water4);
		walls.Gable.Rect(29, 49, 5, 6, Water4);
		walls.Side.Rect(3, 9, 54, 8, Wood1);
		walls.Side.Rect(4, 10, 52, 6, Water3);
		for (int x = 12; x < 56; x += 9)
			walls.Side.Column(x, 10, 6, White);
		return Halls.Build(new(Wood3, Orange, Yellow, Straw), walls);
	}

	private static Sprite BathHouse()
	{
		var walls = Halls.LogWalls(44, 60, 24, new(Wood1, Wood2, Wood3, Wood4));
		walls.Gable.Sign(".b..b..b. .b..b..b. b..b..b.. rrrrrrrrr .rrrrrrr.", 25);
		walls.Gable.Rect(12, 39, 20, 18, Wood1);
		for (int x = 13; x < 31; x++)
			walls.Gable.Column(x, 39, 10, x % 6 == 0 ? Blue1 : Blue2);
		walls.Gable.Rect(19, 41, 6, 5, White);
		walls.Side.Window(6, 8, 48, 7, lit: true, 9, 19, 29, 39);
		Sprite house = Halls.Build(Ramp.Stone, walls, (34, 26));
		return house;
	}

	private static Sprite Hotel()
	{
		var walls = Halls.PlankWalls(52, 84, 46);
		foreach (int y in (int[])[44, 62])
			foreach (int x in (int[])[6, 37])
				walls.Gable.Window(x, y, 9, 9, lit: true, 4);
		walls.Gable.Door(19, 67, 14, 18, Ramp.Red.Shaded);
		walls.Gable.Window(21, 44, 10, 9, lit: true, 5);
		walls.Gable.Sign(BED, 31);
		// Balconies, and an awning over the door.
		foreach (int x in (int[])[4, 19, 35])
		{
			walls.Gable.Rect(x, 54, 14, 4, Wood2);
			walls.Gable.Row(x, 54, 14, White);
			for (int bar = 0; bar < 14; bar += 3)
				walls.Gable.Column(x + bar, 54, 4, White);
		}
		for (int x = 0; x < 18; x++)
			walls.Gable.Column(17 + x, 60, x % 4 is 0 or 3 ? 6 : 7, x / 4 % 2 == 0 ? Red3 : Colour.Cream);
		walls.Gable.Row(17, 60, 18, Red2);
		// The wing hides the middle of the wall.
		foreach (int x in (int[])[3, 71])
		{
			walls.Side.Window(x, 9, 8, 9, lit: true, 4);
			walls.Side.Window(x, 27, 8, 9, lit: x > 3, 4);
		}
		var wing = Halls.PlankWalls(32, 14, 44);
		wing.Gable.Window(5, 28, 9, 9, lit: true, 4);
		wing.Gable.Window(18, 28, 9, 9, lit: true, 4);
		wing.Gable.Window(5, 45, 9, 9, lit: true, 4);
		wing.Gable.Window(18, 45, 9, 9, lit: true, 4);
		Sprite hotel = Join(Halls.Build(Ramp.Blue, walls, (60, 18)), Halls.Build(Ramp.Blue, wing), 28);
		Picture tubs = new(hotel.Width, hotel.Height);
		foreach (var (x, y) in ((int, int)[])[(-41, -20), (-19, -9)])
		{
			tubs.Box(hotel.Anchor.X + x, hotel.Anchor.Y + y, 4, 4, 5, Wood2, Wood4, Wood3);
			tubs.Ellipse(hotel.Anchor.X + x, hotel.Anchor.Y + y - 10, 4.4, 5, Leaf3);
			tubs.Ellipse(hotel.Anchor.X + x - .6, hotel.Anchor.Y + y - 11.5, 2.8, 2.6, Grass2);
		}
		tubs.Outline();
		hotel.Paste(tubs, 0, 0);
		return hotel;
	}

	/// <summary>Columns, steps, and a skeleton that is too large for it.</summary>
	private static Sprite Museum()
	{
		var walls = Halls.PlankWalls(48, 60, 30, Ramp.Stone);
		walls.Gable.Rect(0, 37, 48, 26, Stone2);
		foreach (int x in (int[])[2, 11, 33, 42])
		{
			walls.Gable.Rect(x, 38, 4, 25, Stone4);
			walls.Gable.Column(x, 38, 25, White);
			walls.Gable.Column(x + 3, 38, 25, Stone3);
			walls.Gable.Rect(x - 1, 37, 6, 2, White);
		}
		walls.Gable.Rect(0, 33, 48, 4, Stone4);
		walls.Gable.Row(0, 33, 48, White);
		walls.Gable.Row(0, 36, 48, Stone2);
		walls.Gable.Rect(18, 42, 13, 20, Wood1);
		walls.Gable.Rect(19, 43, 5, 18, Teal1);
		walls.Gable.Rect(25, 43, 5, 18, Teal1);
		foreach (int x in (int[])[19, 25])
		{
			walls.Gable.Column(x, 43, 18, Teal2);
			walls.Gable.Rect(x + 1, 46, 3, 5, Leaf2);
		}
		walls.Gable.Row(23, 53, 1, Yellow);
		walls.Gable.Row(25, 53, 1, Yellow);
		walls.Gable.Rect(16, 61, 17, 2, White);
		walls.Gable.Rect(13, 63, 23, 3, Stone4);
		walls.Gable.Row(13, 65, 23, Stone2);
		walls.Gable.Sign("..kkkk... .kNNNnk.. kNkNNnnk. kNNNnnnkk .kkkkkkk.", 25);
		for (int x = 6; x < 56; x += 13)
			walls.Side.Window(x, 8, 8, 13, bars: 4);
		Sprite house = Halls.Build(Ramp.Teal, walls);

		const int ROOM = 12;
		Sprite museum = new(house.Width, house.Height + ROOM, (house.Anchor.X, house.Anchor.Y + ROOM));
		foreach (var (x, y, _) in house.Shadow.Pixels())
			museum.Shadow[x, y + ROOM] = Ink;
		museum.Paste(new(
			"""
			...wwwwwww.....
			..wwwwwwwwwww..
			.wwwkkwwwwwwww.
			wwwwkkwwkkwwwww
			wwwwwwwwkkwwwww
			wwwwwwwwwwwwwww
			.w.w.w.wwwwsww.
			.......swwwssw.
			wwwwwwwwwwsswww
			.wwwwwwwwwswww.
			...sssssswwsww.
			..........wsww.
			.........wwsww.
			.........wwsww.
			..........wsww.
			.........wwsww.
			""", "wsk", White, Stone3, Ink), museum.Anchor.X - 31, museum.Anchor.Y - 103);
		museum.Outline();
		museum.Paste(house, 0, ROOM);
		return museum;
	}
}
