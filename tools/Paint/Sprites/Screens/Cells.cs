using System;
using static Paint.Colour;

namespace Paint;

/// <summary>What marks cells of the map, and what a player builds with there.</summary>
internal static class Cells
{
	private const int WIDTH = 48;
	private const int HEIGHT = 24;

	/// <summary>In pixels across.</summary>
	private const int BAND = 8;

	/// <summary>Sides of a cell, as they lie on the screen.</summary>
	[Flags]
	private enum Sides
	{
		None = 0,
		UpperLeft = 1,
		UpperRight = 2,
		LowerRight = 4,
		LowerLeft = 8,
		All = 15,
	}

	/// <summary>In the order of the code: first the edges of a marked range, then its left, right, upper and lower corner.</summary>
	private static readonly Sides[] RANGE =
	[
		Sides.UpperLeft, Sides.UpperRight, Sides.LowerRight, Sides.LowerLeft, Sides.UpperLeft | Sides.LowerLeft,
		Sides.UpperRight | Sides.LowerRight, Sides.UpperLeft | Sides.UpperRight, Sides.LowerRight | Sides.LowerLeft, Sides.All,
	];

	private const string FISH =
		"""
		..bbbb..b
		.BBBBBbbb
		BiBBBBbb.
		.wwwBBbbb
		..ww....b
		""";

	private const string RISING_FISH =
		"""
		.BB.....
		BiBb....
		BBBBb...
		.wBBbb..
		..wBbbb.
		...wbbbb
		....bb.b
		.....b..
		""";

	public static void Fill(Sheet sheet)
	{
		foreach (var (name, light, face) in ((string, Colour, Colour)[])
			[("blue", White, Blue2), ("red", White, Red2), ("yellow", White, Yellow)])
			for (int frame = 0; frame < RANGE.Length; frame++)
				sheet.Add($"range-{name}-{frame}", Edges(RANGE[frame], light, face));
		foreach (Colour colour in (Colour[])[Ink, Yellow, Grass5, Orange])
			sheet.Add($"cell-{colour}".ToLowerInvariant(), Hatching(colour));
		sheet.Add("lock", Lock());
		sheet.Add("ring", Edges(Sides.All, Straw, Orange));
		for (int frame = 0; frame < 4; frame++)
			foreach (Sides side in (Sides[])[Sides.UpperLeft, Sides.UpperRight, Sides.LowerRight, Sides.LowerLeft])
				sheet.Add($"shine-{side}-{frame}".ToLowerInvariant(), Shine(side, frame));

		sheet.Add("remove", Remove());
		sheet.Add("shift", Shift());
		sheet.Add("way-up", Way());
		sheet.Add("way-down", Way().UpsideDown());
		foreach (var (name, dark, face, light) in ((string, Colour, Colour, Colour)[])
			[("confirm", Leaf2, Teal1, Teal2), ("turn", Wood2, Yellow, Straw), ("back", Wood1, Wood3, Wood4)])
			sheet.Add(name, Command(name, dark, face, light));
		foreach (var (name, light, face, belly) in ((string, Colour, Colour, Colour)[])
			[("fish", Blue3, Blue2, White), ("rare-fish", Yellow, Orange, Straw)])
		{
			sheet.Add($"{name}-flat", Fish(FISH, light, face, belly));
			sheet.Add($"{name}-rising", Fish(RISING_FISH, light, face, belly));
		}
	}

	/// <summary>A cell without its outer pixels.</summary>
	/// <param name="inset">In pixels across.</param>
	private static Picture Diamond(int inset, Colour colour)
	{
		Picture diamond = new(WIDTH, HEIGHT);
		for (int y = 0; y < HEIGHT; y++)
			for (int x = 0; x < WIDTH; x++)
				if (Distance(x, y, Sides.All) >= inset)
					diamond[x, y] = colour;
		return diamond;
	}

	/// <summary>
	/// Thin lines along the ground, which go on in the next cell. They lie over roofs and crowns, and those are still to be seen.
	/// </summary>
	private static Picture Hatching(Colour colour)
	{
		const int INTERVAL = 12;
		Picture hatching = new(WIDTH, HEIGHT);
		foreach (var (x, y, _) in Diamond(0, White).Pixels())
			if ((x + 2 * y) % INTERVAL < 2)
				hatching[x, y] = colour;
		return hatching;
	}

	/// <summary>Small, since it hangs over dozens of stumps at a time.</summary>
	private static Sprite Lock()
	{
		Sprite padlock = new(9, 11, (0, 0));
		padlock.Paste(new(
			"""
			..sss..
			.s...s.
			.s...s.
			yyyyyyy
			yYyyyyo
			yyykyyo
			yyykyyo
			yyyyyoo
			""", "sSyYok", Stone3, Stone4, Yellow, Straw, Orange, Wood1), 1, 1);
		padlock.Outline(Wood1);
		return padlock;
	}

	private static Picture Edges(Sides sides, Colour light, Colour face)
	{
		Picture edges = new(WIDTH, HEIGHT);
		foreach (var (x, y, _) in Diamond(0, White).Pixels())
			if (Distance(x, y, sides) is < BAND and var distance)
				edges[x, y] = distance is >= 2 and < 4 ? light : face;
		return edges;
	}

	/// <summary>From the nearest of some sides, counted across; less than 0 outside of the cell.</summary>
	private static int Distance(int x, int y, Sides sides)
	{
		int right = WIDTH - 1 - x;
		int below = HEIGHT - 1 - y;
		int distance = WIDTH;
		foreach (var (side, across, down) in ((Sides, int, int)[])
			[(Sides.UpperLeft, x, y), (Sides.UpperRight, right, y), (Sides.LowerRight, right, below), (Sides.LowerLeft, x, below)])
			if (sides.HasFlag(side))
				distance = Math.Min(distance, across + 2 * down - 23);
		return distance;
	}

	/// <summary>Stars that twinkle along a side.</summary>
	private static Picture Shine(Sides side, int frame)
	{
		const int STARS = 3;
		Picture shine = new(WIDTH, HEIGHT);
		for (int i = 0; i < STARS; i++)
		{
			int along = 5 + 7 * i;
			int x = side is Sides.UpperLeft or Sides.LowerLeft ? along : WIDTH - 1 - along;
			int up = HEIGHT / 2 - along / 2;
			int y = side is Sides.UpperLeft or Sides.UpperRight ? up : HEIGHT - 1 - up;
			int size = (frame + 3 * i) % 4;
			if (size > 0)
				shine.Rect(x, y, 2, 2, size == 2 ? White : Yellow);
			if (size != 2)
				continue;
			shine.Rect(x - 2, y, 2, 2, Yellow);
			shine.Rect(x + 2, y, 2, 2, Yellow);
			shine.Rect(x, y - 2, 2, 2, Yellow);
			shine.Rect(x, y + 2, 2, 2, Yellow);
		}
		return shine;
	}

	/// <summary>A cross over a cell, and the hammer that does it.</summary>
	private static Sprite Remove()
	{
		Sprite remove = new(WIDTH, 44, (0, 20));
		remove.Paste(Edges(Sides.All, Skin2, Red2), 0, 20);
		Picture cross = new(WIDTH, HEIGHT);
		for (int i = 0; i < 22; i++)
		{
			cross.Rect(13 + i, 6 + i / 2, 4, 2, White);
			cross.Rect(31 - i, 6 + i / 2, 4, 2, White);
		}
		cross.Outline(Red1);
		remove.Paste(cross, 0, 20);
		remove.Paste(Icons.Icon("hammer"), 16, 2);
		return remove;
	}

	/// <summary>Arrows to all sides.</summary>
	private static Sprite Shift()
	{
		Sprite shift = new(24, 24, (-12, 0));
		Picture up = new(
			"""
			....yy....
			...yyyy...
			..yyyyyy..
			.yyyyyyyy.
			....yy....
			....yy....
			....yy....
			....yy....
			....yy....
			""", "y", Yellow);
		shift.Paste(up, 7, 1);
		shift.Paste(up.UpsideDown(), 7, 14);
		shift.Paste(up.Transposed(), 1, 7);
		shift.Paste(up.Transposed().Mirrored(), 14, 7);
		shift.Rect(11, 11, 2, 2, Yellow);
		shift.Outline(Wood1);
		return shift;
	}

	/// <summary>Along the ground to the upper right. The other ways are mirrored.</summary>
	private static Sprite Way()
	{
		Sprite way = new(22, 14, (11, 7));
		way.Paste(new(
			"""
			.......YYYYYYYYYY...
			.........yyyyyyyy...
			...........yyyyyy...
			.........yyyyyyyy...
			.......yyyyyy.yyy...
			.....yyyyyy....yy...
			...yyyyyy.......y...
			.yyyyyy.............
			...OO...............
			""", "YyO", Straw, Yellow, Orange), 1, 2);
		way.Outline(Wood1);
		return way;
	}

	/// <summary>A round button for the thumb.</summary>
	private static Sprite Command(string name, Colour dark, Colour face, Colour light)
	{
		Sprite button = new(36, 36, (18, 18));
		button.Ellipse(18, 18, 18, 18, White);
		button.Ellipse(18, 18, 17, 17, dark);
		button.Ellipse(18, 17, 16, 15.4, light);
		button.Ellipse(18, 17.6, 16, 15, face);
		Picture symbol = new(36, 36);
		switch (name)
		{
			case "confirm":
				for (int i = 0; i < 4; i++)
				{
					symbol.Line(10, 16 + i, 15, 21 + i, White);
					symbol.Line(15, 21 + i, 25, 11 + i, White);
				}
				break;
			case "turn":
				symbol.Ellipse(18, 17, 9, 9, White);
				symbol.Ellipse(18, 17, 5, 5, None);
				symbol.Rect(18, 17, 12, 5, None);
				for (int i = 0; i < 6; i++)
					symbol.Row(19 + i, 17 + i, 12 - 2 * i, White);
				break;
			default:
				for (int i = 0; i < 8; i++)
					symbol.Column(9 + i, 17 - i, 1 + 2 * i, White);
				symbol.Rect(17, 14, 10, 7, White);
				break;
		}
		symbol.Outline(dark);
		button.Paste(symbol, 0, 0);
		return button;
	}

	private static Sprite Fish(string shape, Colour light, Colour face, Colour belly)
	{
		Picture picture = new(shape, "Bbiw", light, face, Ink, belly);
		Sprite fish = new(picture.Width, picture.Height, (picture.Width / 2, picture.Height / 2));
		fish.Paste(picture, 0, 0);
		return fish;
	}
}
