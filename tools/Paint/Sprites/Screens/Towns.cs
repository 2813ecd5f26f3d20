using System;
using static Paint.Colour;

namespace Paint;

/// <summary>
/// The towns that visitors come from. The pictures follow themselves without a seam. Of each, 63 rows are seen, and the
/// residents stand on the lower half of them.
/// </summary>
internal static class Towns
{
	private const int WIDTH = 120;
	private const int HEIGHT = 144;

	private sealed record Town(Tones Ground, Colour Sky, Action<Picture, int> Build);

	private static readonly Tones MEADOW = new(Grass2, Grass3, Lawn);
	private static readonly Tones SNOW = new(Stone3, Stone4, White);
	private static readonly Tones STREET = new(Stone2, Stone3, Stone4);

	private static readonly Town[] TOWNS =
	[
		new(MEADOW, Water4, Village), new(Cloth.Khaki, Water4, Harbour), new(MEADOW, Straw, Farms), new(MEADOW, Water4, Woods),
		new(SNOW, Water4, Mountains), new(STREET, Pink3, City), new(Cloth.Khaki, Skin1, Springs), new(Cloth.Cream, Water3, Beach),
	];

	public static void Fill(Sheet sheet)
	{
		for (int number = 0; number < TOWNS.Length; number++)
			sheet.Add($"town-{number}", Paint(number));
	}

	private static Picture Paint(int number)
	{
		Town town = TOWNS[number];
		// Of those with odd numbers, the game shows a lower part.
		int horizon = number % 2 == 0 ? 90 : 106;
		Picture picture = new(WIDTH, HEIGHT, town.Sky);
		picture.Rect(0, horizon, WIDTH, HEIGHT, town.Ground.Base);
		Chance chance = new(number);
		for (int i = 0; i < 7; i++)
			picture.Ellipse(chance.Between(16, WIDTH - 16), chance.Between(horizon + 8, HEIGHT - 4), chance.Between(6, 14), 2, town.Ground.Light);
		town.Build(picture, horizon);
		picture.Row(0, horizon, WIDTH, town.Ground.Dark);
		return picture;
	}

	private static void Village(Picture picture, int foot)
	{
		PaintTrees(picture, foot, 3, 62, 116);
		PaintHouse(picture, 12, foot, 20, 9, Cream, Ramp.Red);
		PaintHouse(picture, 36, foot, 18, 8, Wood5, Ramp.Teal);
		PaintHouse(picture, 72, foot, 22, 10, Cream, Ramp.Blue);
		PaintHouse(picture, 96, foot, 16, 8, White, Ramp.Red);
	}

	private static void Harbour(Picture picture, int foot)
	{
		picture.Rect(0, foot - 8, WIDTH, 8, Water3);
		for (int x = 4; x < WIDTH; x += 20)
			picture.Row(x, foot - 4 + x % 3, 9, Water4);
		foreach (var (x, sail) in ((int, Colour)[])[(18, White), (70, Red3), (98, White)])
		{
			for (int i = 0; i < 12; i++)
				picture.Row(x + 1, foot - 19 + i, 1 + i / 2, sail);
			picture.Column(x, foot - 20, 15, Wood1);
			picture.Rounded(x - 6, foot - 6, 14, 4, 1, Wood2);
		}
		PaintHouse(picture, 40, foot, 16, 9, White, Ramp.Blue);
	}

	private static void Farms(Picture picture, int foot)
	{
		for (int x = 0; x < WIDTH; x += 6)
			picture.Rect(x, foot - 4, 4, 4, x % 12 == 0 ? Yellow : Orange);
		PaintHouse(picture, 14, foot, 26, 11, Red2, Ramp.Stone);
		PaintHouse(picture, 74, foot, 18, 8, Cream, Ramp.Red);
		PaintTrees(picture, foot, 58, 106);
	}

	private static void Woods(Picture picture, int foot)
	{
		for (int x = 5; x < WIDTH - 4; x += 10)
			Scenery.PaintFarTree(picture, x, foot, 18 + 7 * x % 9, Leaf2, Leaf3);
		PaintHouse(picture, 22, foot, 20, 9, Wood4, Ramp.Leaves);
		PaintHouse(picture, 76, foot, 22, 9, Wood4, Ramp.Red);
	}

	private static void Mountains(Picture picture, int foot)
	{
		Scenery.PaintMountains(picture, foot, [(30, foot - 26, .7, 9), (92, foot - 24, .66, 9), (-28, foot - 24, .66, 9), (150, foot - 26, .7, 9)]);
		PaintHouse(picture, 48, foot, 20, 9, Wood4, Ramp.Snow);
		PaintHouse(picture, 10, foot, 16, 8, Wood3, Ramp.Snow);
	}

	private static void City(Picture picture, int foot)
	{
		foreach (var (x, width, height, wall) in ((int, int, int, Colour)[])
			[(2, 18, 26, Blue3), (22, 14, 20, Violet2), (38, 20, 30, Stone4), (60, 16, 22, Teal2), (78, 20, 27, Skin1), (100, 17, 21, Blue3)])
		{
			picture.Rect(x, foot - height, width, height, Palette.Outline(wall));
			picture.Rect(x + 1, foot - height + 1, width - 2, height, wall);
			for (int y = foot - height + 4; y < foot - 4; y += 5)
				for (int window = x + 3; window < x + width - 4; window += 4)
					picture.Rect(window, y, 2, 3, (window + y) % 3 == 0 ? Yellow : Water2);
		}
	}

	private static void Springs(Picture picture, int foot)
	{
		PaintHouse(picture, 10, foot, 26, 10, Wood5, Ramp.Stone);
		PaintHouse(picture, 62, foot, 28, 11, Wood5, Ramp.Wood);
		foreach (int x in (int[])[46, 102])
		{
			picture.Rounded(x - 7, foot - 3, 16, 6, 2, Stone2);
			picture.Rounded(x - 5, foot - 2, 12, 4, 1, Water4);
			for (int i = 0; i < 3; i++)
				picture.Column(x - 3 + 4 * i, foot - 14 + 2 * (i % 2), 8, White);
		}
	}

	private static void Beach(Picture picture, int foot)
	{
		picture.Rect(0, foot - 12, WIDTH, 12, Water2);
		picture.Row(0, foot - 1, WIDTH, White);
		for (int x = 8; x < WIDTH; x += 24)
			picture.Row(x, foot - 7 + x % 5, 11, Water3);
		foreach (var (x, cloth) in ((int, Colour)[])[(24, Red3), (60, Yellow), (96, Teal2)])
		{
			picture.Column(x, foot - 9, 14, Wood2);
			for (int i = 0; i < 5; i++)
				picture.Row(x - 2 * i - 1, foot - 13 + i, 4 * i + 3, i % 2 == 0 ? cloth : White);
		}
	}

	/// <summary>From the front, far away.</summary>
	private static void PaintHouse(Picture picture, int x, int foot, int width, int height, Colour wall, Ramp roof)
	{
		Picture house = new(width + 4, height + width / 2 + 3);
		int top = house.Height - 1 - height;
		house.Rect(3, top, width - 2, height, wall);
		for (int row = 0; row < width / 2; row++)
			house.Row(width / 2 + 1 - row, top - width / 2 + row, 2 + 2 * row, row < 2 ? roof.Light : row % 3 == 2 ? roof.Dark : roof.Base);
		house.Rect(width / 2, house.Height - 7, 4, 6, Wood2);
		foreach (int window in (int[])[5, width - 4])
			house.Rect(window, top + 2, 3, 3, Water2);
		house.Outline();
		picture.Paste(house, x, foot - house.Height + 1);
	}

	private static void PaintTrees(Picture picture, int foot, params ReadOnlySpan<int> places)
	{
		foreach (int x in places)
			Scenery.PaintFarTree(picture, x, foot, 19, Leaf2, Leaf3);
	}
}
