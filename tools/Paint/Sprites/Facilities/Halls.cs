using System;
using static Paint.Colour;

namespace Paint;

/// <summary>Buildings on 2 x 2 cells. Their anchor is the near corner of the plot.</summary>
internal static class Halls
{
	private const int WALL = 24;

	public const string TENT = "....r.... ...rrr... ..rrkrr.. .rrkkkrr. rrrkkkrrr";
	private const string DROP = "....b.... ...bBb... ..bBBbb.. ..bBBbb.. ...bbb...";
	private const string CUP = ".k..k.... ..k..k... pppppppp. rRRRRrr.r rRRRRrrr. .rrrrr...";
	private const string SHIRT = "tt.....tt tttTTTttt ..tTTTt.. ..tTTTt.. ..ttttt..";
	private const string FISH = "..bbbb..b .bBkbbbbb bbbbbbbb. .bbbbbbbb ..bbbb..b";
	private const string WHEEL = "..kkkkk.. .k.sss.k. .ks.k.sk. .ks.k.sk. ..kkkkk..";
	private const string FLAME = "....r.... ...rr..r. ..rrorrr. ..royor.. ...oyo...";
	private const string SAW = "........w mmmmmmmww .s.s.s.ww ..sssssww";
	private const string HEART = ".rr...rr. rRrr.rrrr rrrrrrrrr ..rrrrr.. ....r....";
	private const string MOON = "..yyy.... .yyy..y.. yyyy..... yyyyy..yy .yyyyyyy. ...yyy...";
	private const string LEAF = ".....ggg. ..ggGgg.. .gGGgGg.. .gGgGg... .wggg.... w........";
	private const string CROSS = "...ggg... ...ggg... ggggggggg ggggggggg ...ggg... ...ggg...";

	public static void Fill(Sheet sheet)
	{
		(string Name, Sprite Hall)[] halls =
		[
			("reception", Reception(Ramp.Red)), ("reception-large", Reception(Ramp.Teal, flag: true)), ("toilets", Toilets()),
			("showers", Showers()), ("cafe", Cafe()), ("laundry", Laundry()), ("workshop", Workshop()), ("fishing-hut", FishingHut()),
			("bicycle-hire", BicycleHire()), ("sauna", Sauna()), ("cabin-red", CabinWithPorch()),
			("cabin-blue", Cabin(MOON, new(Wood1, Wood2, Wood3, Wood4), Ramp.Red, RoofWithSkylights)),
			("cabin-green", Cabin(LEAF, Ramp.Wood, Ramp.Red, SodRoof)), ("first-aid", FirstAid()),
			("wood-store", WoodStore()), ("kitchen", Kitchen()), ("pavilion", Pavilion()), ("barn", Barn()),
		];
		foreach (var (name, hall) in halls)
			sheet.Add(name, hall);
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

	public static (Picture Gable, Picture Side) LogWalls(int width = 36, int length = 36, int height = WALL, Ramp? wood = null)
	{
		wood ??= Ramp.Wood;
		return OnStone(Carpentry.Logs(width, height + 3 * width / 4, wood.Lit), Carpentry.Logs(length, height, wood.Shaded));
	}

	public static (Picture Gable, Picture Side) PlankWalls(int width = 36, int length = 36, int height = WALL, Ramp? wood = null)
	{
		wood ??= Ramp.Cream;
		return OnStone(Carpentry.Planks(width, height + 3 * width / 4, wood.Lit), Carpentry.Planks(length, height, wood.Shaded));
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

	private static Sprite Reception(Ramp roof, bool flag = false)
	{
		var walls = LogWalls();
		walls.Gable.Sign(TENT);
		walls.Gable.Door(20, 31, 10, 18, Ramp.Teal.Shaded);
		walls.Gable.Window(5, 33, 10, 8, lit: true);
		walls.Gable.Rect(3, 42, 14, 2, Wood5);
		walls.Side.Window(6, 8, 24, 8, lit: true, 7, 15);
		Sprite hall = Build(roof, walls, flag ? null : (24, 14));
		if (flag)
		{
			int x = hall.Anchor.X - 19;
			hall.Rect(x, 2, 2, 22, Wood1);
			hall.Rect(x + 2, 2, 12, 8, Yellow);
			hall.Paste(Typed.Picture("..r.. .rrr. rrkrr"), x + 5, 4);
		}
		return hall;
	}

	/// <summary>Two doors in two colours.</summary>
	private static Sprite Toilets()
	{
		var walls = PlankWalls();
		walls.Gable.Door(5, 31, 10, 18, Ramp.Blue.Lit);
		walls.Gable.Door(21, 31, 10, 18, Ramp.Red.Lit);
		walls.Gable.Paste(Typed.Picture(".pp. .pp. pppp pppp .pp. .p.p"), 8, 35);
		walls.Gable.Paste(Typed.Picture(".pp. .pp. .pp. pppp pppp .pp."), 24, 35);
		walls.Gable.Ellipse(18, 21, 4, 4, Wood1);
		walls.Gable.Ellipse(18, 21, 3, 3, Water4);
		walls.Side.Window(5, 6, 6, 5);
		walls.Side.Window(15, 6, 6, 5);
		walls.Side.Window(25, 6, 6, 5);
		return Build(Ramp.Blue, walls);
	}

	private static Sprite Showers()
	{
		var walls = PlankWalls(wood: new(Teal1, Water3, Water4, White));
		walls.Gable.Sign(DROP);
		foreach (int x in (int[])[5, 21])
		{
			walls.Gable.Rect(x - 1, 31, 12, 18, Wood1);
			walls.Gable.Rect(x, 32, 10, 12, White);
			for (int fold = 1; fold < 10; fold += 3)
				walls.Gable.Column(x + fold, 32, 12, Water3);
		}
		walls.Side.Window(6, 7, 24, 5, lit: false, 7, 15);
		return Build(Ramp.Teal, walls, (20, 16));
	}

	private static Sprite Cafe()
	{
		var walls = LogWalls(32, 40, 26);
		walls.Gable.Sign(CUP, 20);
		walls.Gable.Door(11, 31, 10, 18, Ramp.Leaves.Shaded);
		walls.Side.Rect(4, 9, 32, 12, Wood1);
		walls.Side.Rect(5, 10, 30, 10, Orange);
		walls.Side.Rect(5, 14, 30, 6, Yellow);
		foreach (int x in (int[])[8, 17, 27])
			walls.Side.Paste(Typed.Picture("pp. ppp pp."), x, 17);
		walls.Side.Row(3, 20, 34, Wood5);
		Sprite cafe = Build(Ramp.Wood, walls, (26, 14));
		cafe.Awning(cafe.Anchor.X + 3, cafe.Anchor.Y - 28, 34);
		return cafe;
	}

	private static Sprite Laundry()
	{
		var walls = PlankWalls();
		walls.Gable.Sign(SHIRT);
		walls.Gable.Door(13, 31, 10, 18, Ramp.Blue.Shaded);
		foreach (int x in (int[])[3, 14, 25])
		{
			walls.Side.Rect(x, 7, 9, 13, Stone4);
			walls.Side.Rect(x, 7, 9, 2, Stone2);
			walls.Side.Ellipse(x + 4.5, 14, 3.4, 3.4, Wood1);
			walls.Side.Ellipse(x + 4.5, 14, 2.4, 2.4, Water3);
		}
		return Build(Ramp.Leaves, walls);
	}

	private static Sprite Workshop()
	{
		var walls = PlankWalls(wood: Ramp.Wood);
		walls.Gable.Sign(SAW);
		walls.Gable.Rect(8, 30, 20, 19, Wood1);
		walls.Gable.Rect(9, 31, 18, 18, Plum);
		walls.Gable.Rect(9, 40, 18, 3, Wood5);
		walls.Gable.Paste(Typed.Picture("sss..... .w...mms .w..sss. .w......"), 13, 34);
		walls.Side.Window(6, 7, 10, 8);
		walls.Side.Rect(21, 12, 12, 9, Wood2);
		for (int i = 0; i < 3; i++)
			walls.Side.Ellipse(23 + 4 * i, 17, 2, 2, Wood5);
		return Build(Ramp.Stone, walls, (10, 12));
	}

	private static Sprite FishingHut()
	{
		var walls = PlankWalls(wood: new(Blue1, Blue2, Blue3, Water4));
		walls.Gable.Sign(FISH);
		walls.Gable.Door(20, 31, 10, 18, Ramp.Cream.Shaded);
		walls.Gable.Window(5, 33, 9, 8, bars: 4);
		walls.Side.Rect(4, 8, 28, 2, Wood5);
		for (int x = 6; x < 31; x += 6)
		{
			walls.Side.Column(x, 5, 14, Wood5);
			walls.Side.Rect(x - 1, 16, 3, 3, Red2);
		}
		return Build(Ramp.Cream, walls);
	}

	private static Sprite BicycleHire()
	{
		var walls = PlankWalls(wood: new(Wood3, Orange, Yellow, Straw));
		walls.Gable.Sign(WHEEL);
		walls.Gable.Door(13, 31, 10, 18, Ramp.Red.Shaded);
		walls.Side.Rect(2, 6, 32, 15, Plum);
		foreach (var (x, tones) in ((int, Ramp)[])[(4, Ramp.Red), (19, Ramp.Teal)])
		{
			walls.Side.Ellipse(x + 3, 16, 3, 3.6, Stone4);
			walls.Side.Ellipse(x + 10, 16, 3, 3.6, Stone4);
			walls.Side.Line(x + 3, 15, x + 10, 15, tones.Base);
			walls.Side.Line(x + 3, 15, x + 5, 9, tones.Base);
			walls.Side.Row(x + 3, 9, 4, White);
		}
		return Build(Ramp.Teal, walls);
	}

	private static Sprite Sauna()
	{
		var walls = LogWalls(wood: new(Wood1, Wood2, Wood3, Wood4));
		walls.Gable.Sign(FLAME);
		walls.Gable.Door(13, 31, 10, 18, Ramp.Wood.Lit);
		walls.Gable.Window(27, 35, 5, 6, lit: true);
		walls.Side.Window(8, 8, 9, 7, lit: true, 4);
		for (int i = 0; i < 3; i++)
			walls.Side.Rect(22 + 4 * i, 12, 3, 9, i == 1 ? Wood4 : Wood5);
		return Build(Ramp.Leaves, walls, (12, 18));
	}

	private static Picture RoofWithSkylights((Picture Gable, Picture Side) walls)
	{
		Picture roof = Carpentry.ShingledRoof(walls.Gable, walls.Side, Ramp.Blue);
		roof.Skylight(8, 19, lit: true);
		roof.Skylight(24, 19, lit: true);
		return roof;
	}

	/// <summary>Grass and flowers over a board.</summary>
	private static Picture SodRoof((Picture Gable, Picture Side) walls)
	{
		Picture roof = Carpentry.ShingledRoof(walls.Gable, walls.Side, Ramp.Leaves);
		roof.Rect(0, 0, roof.Width, roof.Height - 3, Grass2);
		roof.Row(0, 0, roof.Width, Grass3);
		Chance chance = new(12);
		for (int i = 0; i < 26; i++)
		{
			int x = (i * 17 + chance.Between(0, 5)) % (roof.Width - 5);
			int y = 3 + (i * 11 + chance.Between(0, 4)) % (roof.Height - 12);
			if (i % 4 == 0)
				roof.Paste(new(".a. aya .a.", "ay", i % 8 == 0 ? White : Pink2, Yellow), x, y);
			else
				roof.Paste(new("l..l glg. .g..", "lg", Grass3, Leaf3), x, y);
		}
		for (int x = 0; x < roof.Width; x++)
			roof.Column(x, roof.Height - 5 - x * 7 % 3, 3 + x * 7 % 3, Leaf3);
		roof.Row(0, roof.Height - 2, roof.Width, Wood3);
		roof.Row(0, roof.Height - 1, roof.Width, Wood2);
		return roof;
	}

	private static Sprite CabinWithPorch()
	{
		Sprite cabin = Cabin(HEART, Ramp.Wood, Ramp.Teal, static walls => Carpentry.ShingledRoof(walls.Gable, walls.Side, Ramp.Red));
		Sprite porch = new(cabin.Width, cabin.Height, cabin.Anchor);
		var (x, y) = (cabin.Anchor.X - 22, cabin.Anchor.Y - 36);
		const int WIDE = 16;
		const int DEEP = 6;
		porch.Rect(x - DEEP, y + DEEP, 2, 18, Wood4);
		porch.Rect(x - DEEP + WIDE - 2, y + DEEP + WIDE / 2, 2, 17, Wood4);
		for (int i = 0; i < WIDE; i++)
			for (int out_ = 0; out_ < DEEP; out_++)
				porch.Column(x + i - out_, y + i / 2 + out_, 2, out_ == DEEP - 1 ? Red2 : out_ == 2 ? Red2 : Red3);
		porch.Outline();
		cabin.Paste(porch, 0, 0);
		return cabin;
	}

	/// <param name="sign">In the gable.</param>
	/// <param name="wood">Of the walls.</param>
	/// <param name="door">Its colour.</param>
	/// <param name="roof">Lays it on the walls.</param>
	private static Sprite Cabin(string sign, Ramp wood, Ramp door, Func<(Picture Gable, Picture Side), Picture> roof)
	{
		var walls = LogWalls(wood: wood);
		walls.Gable.Sign(sign, 22);
		walls.Gable.Door(18, 31, 10, 18, door.Shaded);
		walls.Gable.Window(4, 33, 9, 8, lit: true, 4);
		walls.Gable.FlowerBox(3, 42, 11, Pink2);
		walls.Side.Window(5, 8, 9, 8, lit: true, 4);
		walls.Side.Window(21, 8, 9, 8, lit: true, 4);
		walls.Side.FlowerBox(4, 17, 11, Yellow);
		walls.Side.FlowerBox(20, 17, 11, Yellow);
		Carpentry.FitUnderRoof(walls.Gable, walls.Side);
		Sprite cabin = Carpentry.House(walls.Gable, walls.Side, roof(walls), (26, 16));
		cabin.Outline();
		return cabin;
	}

	private static Sprite FirstAid()
	{
		var walls = PlankWalls(wood: new(Stone2, Stone3, White, White));
		walls.Gable.Sign(CROSS);
		walls.Gable.Door(13, 31, 10, 18, Ramp.Leaves.Shaded);
		walls.Side.Window(5, 8, 9, 8, bars: 4);
		walls.Side.Window(21, 8, 9, 8, bars: 4);
		return Build(Ramp.Leaves, walls);
	}

	private static Sprite WoodStore()
	{
		var walls = PlankWalls(32, 38, 20, Ramp.Wood);
		walls.Gable.Rect(4, 26, 24, 18, Wood1);
		for (int row = 0; row < 4; row++)
			for (int column = 0; column < 5; column++)
			{
				walls.Gable.Ellipse(7 + 4.6 * column + row % 2, 29 + 4 * row, 2.3, 2.1, Wood5);
				walls.Gable[(int)(6 + 4.6 * column) + row % 2, 28 + 4 * row] = Wood3;
			}
		walls.Side.Rect(3, 5, 32, 12, Wood1);
		for (int row = 0; row < 3; row++)
			walls.Side.Rect(4, 6 + 4 * row, 30, 3, row == 1 ? Wood4 : Wood3);
		return Build(Ramp.Wood, walls);
	}

	/// <summary>A roof on posts, over stoves and a sink.</summary>
	private static Sprite Kitchen() => Open(Ramp.Red, hall =>
	{
		int x = hall.Anchor.X;
		int y = hall.Anchor.Y;
		hall.Box(x - 4, y - 14, 22, 12, 12, Stone4, Stone3, Stone2);
		hall.Slope(x - 8, y - 17, -6, -1, Orange, 5);
		hall.Slope(x - 17, y - 21, -6, -1, Orange, 5);
		hall.Paste(Typed.Picture(".mmmmm. rRRRRRr rrrrrrr .rrrrr."), x - 14, y - 38);
		hall.Paste(Typed.Picture(".mmmm. kssssk kssssk"), x - 5, y - 33);
		hall.Box(x + 22, y - 16, 8, 14, 11, White, Wood4, Wood3);
		hall.Level(x + 22, y - 28, 5, 9, Water3);
	});

	/// <summary>A roof on posts, over tables.</summary>
	private static Sprite Pavilion() => Open(Ramp.Leaves, hall =>
	{
		int x = hall.Anchor.X;
		int y = hall.Anchor.Y;
		hall.Level(x, y - 7, 34, 34, Wood3);
		hall.Level(x, y - 8, 33, 33, Wood4);
		hall.Box(x, y - 18, 12, 22, 8, Cream, Red3, Red2);
		hall.Box(x - 18, y - 16, 5, 18, 4, Wood5, Wood3, Wood2);
		hall.Box(x + 15, y - 10, 5, 18, 4, Wood5, Wood3, Wood2);
	});

	private static Sprite Open(Ramp roof, Action<Sprite> furnish)
	{
		Picture gable = new(36, WALL + 27);
		Picture side = new(36, WALL);
		gable.Rect(0, 0, 36, 29, Wood4);
		for (int y = 3; y < 29; y += 4)
			gable.Row(0, y, 36, Wood3);
		side.Rect(0, 0, 36, 4, Wood3);
		foreach (int x in (int[])[0, 32])
		{
			gable.Rect(x, 24, 4, 27, Wood4);
			gable.Column(x + 3, 24, 27, Wood3);
			side.Rect(x, 0, 4, WALL, Wood3);
			side.Column(x + 3, 0, WALL, Wood2);
		}
		Carpentry.FitUnderRoof(gable, side);
		Sprite shell = Carpentry.House(gable, side, Carpentry.ShingledRoof(gable, side, roof));
		Sprite hall = new(shell.Width, shell.Height, shell.Anchor);
		foreach (var (x, y, _) in shell.Shadow.Pixels())
			hall.Shadow[x, y] = Ink;
		int back = hall.Anchor.Y - 44;
		hall.Rect(hall.Anchor.X - 1, back, 4, 26, Wood2);
		furnish(hall);
		hall.Paste(shell, 0, 0);
		hall.Outline();
		return hall;
	}

	/// <summary>For animals: a wide door with a cross, and hay above it.</summary>
	private static Sprite Barn()
	{
		var walls = PlankWalls(38, 36, WALL, Ramp.Red);
		walls.Gable.Rect(8, 30, 22, 20, White);
		walls.Gable.Rect(10, 32, 18, 18, Red2);
		walls.Gable.Line(10, 32, 27, 49, White);
		walls.Gable.Line(27, 32, 10, 49, White);
		walls.Gable.Column(18, 32, 18, White);
		walls.Gable.Rect(14, 17, 10, 8, White);
		walls.Gable.Rect(15, 18, 8, 6, Wood1);
		walls.Gable.Rect(15, 21, 8, 3, Yellow);
		walls.Side.Window(6, 8, 8, 7, bars: 4);
		walls.Side.Window(21, 8, 8, 7, bars: 4);
		return Build(Ramp.Cream, walls);
	}
}
