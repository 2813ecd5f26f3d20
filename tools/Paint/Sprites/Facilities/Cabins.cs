/*
 * Paints each house in code and returns it as a finished sprite. Red and Green sweep a body along
 * a height curve, trim a flat front to the same curve and set it in place with Walls; Blue bends
 * its wall and turns its roof instead, and Sauna sweeps a barrel. Later calls paint over earlier
 * ones, so Outline comes near the end, when all that it should enclose is there.
 */
using System;
using static Paint.Colour;

namespace Paint;

/// <summary>Houses to sleep and to sweat in, on 2 x 2 cells. Each has an outline of its own. Their anchor is the near corner of the plot.</summary>
internal static class Cabins
{
	private const int X = Halls.X;
	private const int FOOT = Halls.FOOT;
	private const int MIDDLE = Halls.MIDDLE;

	private const string HEART = "..rr.rr.. .rRrrrrr. .rrrrrrr. ..rrrrr.. ...rrr... ....r....";

	/// <summary>All roof, down to the ground.</summary>
	public static Sprite Red()
	{
		const int WIDE = 42;
		const int TALL = 64;
		// Falls in a straight line from the middle to both sides: about 62.5 at across 20 and 21,
		// and 4.5 at 0 and 41. Sweep and CutTo both take this curve, so that the front keeps the
		// slant of the roof.
		static double Roof(int across) => 3 + (TALL - 3) * (1 - Math.Abs(across + .5 - WIDE / 2) / (WIDE / 2));

		Sprite cabin = Halls.Start();
		cabin.Sweep(X, FOOT, WIDE, 40, static (across, _) => Roof(across), static (_, _, _) => Red3);
		cabin.Shingle(Ramp.Red);
		Picture front = Carpentry.Planks(WIDE, TALL, Ramp.Wood.Lit);
		front.StoneFoot(Ramp.Stone.Lit);
		front.Polygon([(21, 14), (32, 39), (10, 39)], Wood1);
		front.Polygon([(21, 18), (30, 38), (12, 38)], Yellow);
		front.Door(16, 44, 10, 17, Ramp.Teal.Shaded);
		front.CutTo(Roof, boards: 7);
		cabin.Walls(X, FOOT, front, new(0, 0));
		cabin.Paste(Typed.Picture(HEART), X - 25, FOOT - 42);
		cabin.Outline();
		return cabin;
	}

	/// <summary>Round, under a pointed hat with the moon on it.</summary>
	public static Sprite Blue()
	{
		Sprite cabin = Halls.Start(isRound: true);
		Picture wall = Carpentry.Logs(84, 24, new Ramp(Wood1, Wood2, Wood3, Wood4).Lit);
		wall.StoneFoot(Ramp.Stone.Lit);
		wall.Door(25, 5, 11, 17, Ramp.Red.Shaded);
		foreach (int x in (int[])[9, 46, 63])
			wall.Window(x, 8, 9, 8, lit: true, 4);
		wall.Darken(0, 0, 84, 5);
		cabin.Bend(wall, X, MIDDLE, 29);
		// The power of 1.2 makes the hat hollow: the radius is 35 at the foot and about 15.2 at
		// 25, where a straight cone would have 17.5. Past 50 the base would be negative and
		// Math.Pow would give NaN.
		cabin.Turn(X, MIDDLE - 19, 50, static up => 35 * Math.Pow(1 - up / 50.0, 1.2), Carpentry.Rows(Ramp.Blue));
		cabin.Paste(Typed.Picture("..yyy.... .yyy..... yyy...... yyy...... yyyy...y. .yyyyyyy. ..yyyyy.."), X - 4, MIDDLE - 75);
		cabin.Outline();
		return cabin;
	}

	/// <summary>Under a hill of its own, with flowers on it.</summary>
	public static Sprite Green()
	{
		// Both seasons go through the same steps, so a change to the hill or the front reaches the
		// winter sprite too.
		Sprite cabin = Green(isWinter: false);
		cabin.Snowed = Green(isWinter: true);
		return cabin;
	}

	private static Sprite Green(bool isWinter)
	{
		const int WIDE = 46;
		const int TALL = 44;
		static double Hill(int across, int back)
		{
			double side = (across + .5 - WIDE / 2) / (WIDE / 2 + .5);
			// Zero for the first 14 steps back, then growing to 1 at 42, which rounds off the
			// rear. The Max in the next line keeps the root from NaN at the far corners, where the
			// squares add up to more than 1.
			double end = Math.Max(0, back - 14) / 28.0;
			return TALL * Math.Sqrt(Math.Max(0, 1 - side * side - end * end));
		}

		Sprite cabin = Halls.Start();
		var (dark, middle, light) = isWinter ? new(Leaf3, Frost1, Frost2) : new Tones(Leaf2, Leaf3, Grass2);
		// In whole numbers back * 5 % 7 / 3 is 0, 1 or 2, so the dark band ends between 7 and 9
		// with a ragged edge; at back 4 it is 20 % 7 / 3 = 2. The next band wavers likewise
		// between 27 and 29.
		cabin.Sweep(X, FOOT, WIDE, 42, Hill, (_, back, up) => up < 7 + back * 5 % 7 / 3 ? dark : up < 27 + back * 3 % 11 / 4 ? middle : light);
		(int X, int Y, Colour Petals)[] flowers =
			[(-8, -57, White), (2, -48, Pink2), (5, -35, White), (14, -41, White), (22, -33, Pink2), (10, -22, Pink2), (24, -20, White)];
		foreach (var (x, y, petals) in isWinter ? [] : flowers)
		{
			cabin.Paste(new(".a. aya .a.", "ay", petals, Yellow), X + x, FOOT + y);
			cabin.Paste(new("l..l glg. .g..", "lg", Grass3, Leaf2), X + x - 5, FOOT + y + 6, onto: Leaf3);
		}
		Picture front = Carpentry.Logs(WIDE, TALL, Ramp.Wood.Lit);
		front.StoneFoot(Ramp.Stone.Lit);
		front.Ellipse(23, 29, 10, 12, Wood1);
		front.Ellipse(23, 29, 9, 11, Red2);
		front.Ellipse(23, 28, 7, 8, Red3);
		front.Column(22, 18, 22, Red2);
		front.Rect(18, 28, 2, 2, Yellow);
		foreach (int x in (int[])[8, 38])
		{
			front.Ellipse(x, 29, 4.5, 5.5, Wood1);
			front.Ellipse(x, 29, 3.5, 4.5, Yellow);
			front.Column(x, 25, 9, Cream);
		}
		front.CutTo(static across => Hill(across, 0), boards: 4);
		cabin.Walls(X, FOOT, front, new(0, 0));
		cabin.Chimney(X + 11, FOOT - 53, 12);
		cabin.Outline();
		return cabin;
	}

	/// <summary>A barrel that lies on its side, with a stove in it.</summary>
	public static Sprite Sauna()
	{
		const int WIDE = 42;
		const int LENGTH = 40;
		static double Half(int across) => 21 * Math.Sqrt(1 - Math.Pow((across + .5 - WIDE / 2) / (WIDE / 2), 2));

		// The angle times the radius of 21 is a length along the rim, which gives a seam 1.2 wide
		// every 7 pixels. The 70 keeps the sum positive, as the angle goes down to -pi and -66 +
		// 70 = 4; a negative remainder would count as a seam.
		static bool IsSeam(int across, int up) => (Math.Atan2(up - 21.5, across - 20.5) * 21 + 70) % 7 < 1.2;

		Sprite sauna = Halls.Start();
		foreach (int back in (int[])[30, 4])
			sauna.Box(X + back, FOOT - back / 2, WIDE, 6, 12, Wood3, Wood3, Wood2);
		// The section is a circle round height 22, and what lies under it stays None. The hoops,
		// at back 7 to 9 and 31 to 33, are tested before the seams, so no seam crosses them.
		sauna.Sweep(X, FOOT - 4, WIDE, LENGTH, static (across, _) => 22 + Half(across), static (across, back, up) =>
			up < 22 - Half(across) ? None : back is > 6 and < 10 or > 30 and < 34 ? up > 28 ? Stone4 : Stone2 : IsSeam(across, up) ? Wood2 : up > 30 ? Wood4 : Wood3);
		Picture front = new(WIDE, 43);
		front.Ellipse(21, 21.5, 21, 21, Wood2);
		Picture boards = Carpentry.Planks(WIDE, 43, Ramp.Wood.Lit);
		boards.Door(15, 14, 12, 24, new(Wood2, Wood3, Wood4));
		boards.Window(18, 18, 6, 7, lit: true);
		// Serves as a mask: its places say which boards to copy, and its Ink is dropped. A radius
		// of 19 within 21 leaves a rim of 2.
		Picture end = new(WIDE, 43);
		end.Ellipse(21, 21.5, 19, 19, Ink);
		foreach (var (x, y, _) in end.Pixels())
			front[x, y] = boards[x, y];
		sauna.Walls(X, FOOT - 4, front, new(0, 0));
		sauna.Rect(X + 8, FOOT - 72, 6, 20, Stone2);
		sauna.Column(X + 9, FOOT - 72, 20, Stone3);
		sauna.Ellipse(X + 11, FOOT - 73, 6, 3, Stone1);
		sauna.Outline();
		// Comes after the outline, so that the puffs get none.
		sauna.Smoke(X + 11, FOOT - 78);
		return sauna;
	}

	/// <summary>Puffs that grow as they rise.</summary>
	public static void Smoke(this Picture house, int x, int y)
	{
		foreach (var (across, up, size) in ((int, int, double)[])[(0, 0, 2.5), (3, 6, 3.5), (1, 14, 4.5)])
		{
			house.Ellipse(x + across, y - up, size, size * .8, Stone4);
			house.Ellipse(x + across - .5, y - up - 1, size * .7, size * .5, White);
		}
	}
}
