using static Paint.Colour;

namespace Paint;

/// <summary>
/// The cells of a terrace, which is one step higher than the ground round it: its banks, its corners and its top. A quarter of a
/// cell is as high as the corner in it, so the edge of a terrace runs through the middle of its cells.
/// </summary>
internal static class Slopes
{
	private const int HEIGHT = Ground.HILL_HEIGHT;
	private const int HALF = Ground.CELL_WIDTH / 4;

	/// <summary>How far the light grass on a far edge reaches, for every 2 pixels across.</summary>
	private static readonly int[] FRINGE = [3, 4, 3, 3, 2, 3, 4, 4, 3, 2, 2, 3];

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
		string corners = FRAMES[frame];
		var (far, right, near, left) = (corners[0] == '#', corners[1] == '#', corners[2] == '#', corners[3] == '#');
		// The light of lamps falls on flat cells alone, which the game knows by their size.
		int below = corners.Contains('.') ? HEIGHT : 0;
		Sprite cell = new(Ground.CELL_WIDTH, Ground.CELL_HEIGHT + below, (Ground.CELL_WIDTH / 2, HEIGHT));
		foreach (bool isUp in (bool[])[false, true])
			foreach (var (x, y, column, row) in Ground.CellPixels())
				if (IsUp(column, row) == isUp)
					cell[x, isUp ? y : y + HEIGHT] = !isUp ? Grass3 : IsRim(column, row, 1) ? Grass2 : IsRim(column, row, FRINGE[x / 2 % 12]) ? Grass4 : Grass3;
		// The banks that can be seen, from the middle of the cell to its sides.
		if (far && !left)
			cell.Skew(Ground.EarthFace(Ramp.Earth.Lit).Cut(0, 0, HALF, HEIGHT + 1), HALF, HEIGHT / 2, 1);
		if (right && !near)
			cell.Skew(Ground.EarthFace(Ramp.Earth.Lit).Cut(HALF, 0, HALF, HEIGHT + 1), 2 * HALF, HEIGHT, 1);
		if (left && !near)
			cell.Skew(Ground.EarthFace(Ramp.Earth.Shaded, mirrored: true).Cut(0, 0, HALF, HEIGHT + 1), HALF, HEIGHT + HEIGHT / 2 - 1, -1);
		if (far && !right)
			cell.Skew(Ground.EarthFace(Ramp.Earth.Shaded, mirrored: true).Cut(HALF, 0, HALF, HEIGHT + 1), 2 * HALF, HEIGHT - 1, -1);
		return cell;

		bool IsUp(double column, double row) => (column < HALF, row < HALF) switch
		{
			(true, true) => far,
			(false, true) => right,
			(false, false) => near,
			_ => left,
		};

		// Behind it the ground is lower.
		bool IsRim(double column, double row, int width) => !IsUp(column - width, row) || !IsUp(column, row - width);
	}
}
