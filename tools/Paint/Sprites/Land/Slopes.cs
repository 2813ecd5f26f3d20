using System;
using static Paint.Colour;

namespace Paint;

/// <summary>
/// The cells of a terrace, which is one step higher than the ground round it: its banks, its corners and its top.
/// </summary>
internal static class Slopes
{
	private const int HEIGHT = Ground.HILL_HEIGHT;
	private const double EDGE = 24;

	/// <summary>
	/// The corners of a cell that are up, from the far one to the right, the near and the left one. Frames 0 to 3 are banks that
	/// face to the lower left, upper left, upper right and lower right; 4 to 7 the left, far, right and near corner of a
	/// terrace; 8 to 11 the same corners where the terrace goes round them; 12 its top.
	/// </summary>
	private static readonly string[] FRAMES =
		["##..", ".##.", "..##", "#..#", ".#..", "..#.", "...#", "#...", "###.", ".###", "#.##", "##.#", "####"];

	public static int Count => FRAMES.Length;

	public static Sprite Paint(int frame)
	{
		string up = FRAMES[frame];
		// The light of lamps falls on flat cells alone, which the game knows by their size.
		int below = up.Contains('.') ? HEIGHT : 0;
		Sprite cell = new(Ground.CELL_WIDTH, Ground.CELL_HEIGHT + below, (Ground.CELL_WIDTH / 2, HEIGHT));
		// From back to front, in steps finer than a pixel: what is nearer covers what is behind.
		for (double column = .125; column < EDGE; column += .25)
			for (double row = .125; row < EDGE; row += .25)
			{
				double height = GetHeight(up, column / EDGE, row / EDGE);
				int x = (int)Math.Floor(Ground.CELL_WIDTH / 2 + column - row);
				int y = (int)Math.Floor(HEIGHT + (column + row) / 2 - height);
				cell[x, y] = GetColour(up, column, row, height);
			}
		return cell;
	}

	/// <summary>Two triangles that meet in a line between two corners of one height.</summary>
	private static double GetHeight(string up, double column, double row)
	{
		double far = Get(0), right = Get(1), near = Get(2), left = Get(3);
		double height = left == right
			? column + row < 1
				? far + (right - far) * column + (left - far) * row
				: near + (left - near) * (1 - column) + (right - near) * (1 - row)
			: column > row
				? far + (right - far) * column + (near - right) * row
				: far + (left - far) * row + (near - left) * column;
		return HEIGHT * height;

		double Get(int corner) => up[corner] == '#' ? 1 : 0;
	}

	private static Colour GetColour(string up, double column, double row, double height)
	{
		double toRight = Slope(1, 0);
		double toLeft = Slope(0, 1);
		if (toRight == 0 && toLeft == 0)
			return Grass3;
		// A bank that faces away shows its grass; the others their earth, under a fringe.
		if (toRight <= 0 && toLeft <= 0)
			return height > HEIGHT - 2 ? Grass4 : Lawn;
		bool shaded = toRight > toLeft;
		int along = (int)(shaded ? row : column);
		double fringe = 2.4 + (along * 7 % 5 + along / 3 % 2) * .45;
		if (height > HEIGHT - fringe)
			return height > HEIGHT - 1 ? Grass3 : Grass2;
		if (height < 1.2)
			return Grass2;
		Tones tones = shaded ? Ramp.Earth.Shaded : Ramp.Earth.Lit;
		return (int)height switch
		{
			7 when along is >= 5 and < 8 or >= 17 and < 20 => tones.Light,
			5 when along is >= 10 and < 14 => tones.Dark,
			3 when along is < 3 or >= 20 => tones.Dark,
			_ => tones.Base,
		};

		double Slope(double right, double left) =>
			Math.Round(GetHeight(up, Nearby(column, -right), Nearby(row, -left)) - GetHeight(up, Nearby(column, right), Nearby(row, left)), 3);

		double Nearby(double place, double step) => Math.Clamp(place + .1 * step, .01, EDGE - .01) / EDGE;
	}
}
