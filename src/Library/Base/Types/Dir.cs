using System;

namespace zorva.vessa.type;

/// <summary>The four directions of the grid, clockwise, with the (x, y) steps that belong to them.</summary>
public static class Dir
{
	public const int UP = 0;
	public const int RIGHT = 1;
	public const int DOWN = 2;
	public const int LEFT = 3;

	/// <summary>The number of directions.</summary>
	public const int END = 4;

	public static readonly int[][] VECTOR = [[0, -1], [1, 0], [0, 1], [-1, 0]];

	/// <summary>From a map cell to its neighbour.</summary>
	public static readonly int[][] CELL_OFFSET = [[0, -1], [1, 0], [0, 1], [-1, 0]];

	/// <summary>From a map cell to its neighbour, on the isometric screen.</summary>
	public static readonly int[][] ISOMETRIC_OFFSET = [[2, -1], [2, 1], [-2, 1], [-2, -1]];

	/// <summary>
	/// The direction from one cell to another, or -1 when it is none of the four. The second cell has to be a neighbour
	/// if <paramref name="adjacentOnly"/>; else it may lie anywhere in the same row or column.
	/// </summary>
	public static int GetDirect(int xi1, int yi1, int xi2, int yi2, bool adjacentOnly)
	{
		int dx = xi2 - xi1;
		int dy = yi2 - yi1;
		if (!adjacentOnly)
			(dx, dy) = (Math.Sign(dx), Math.Sign(dy));
		for (int d = 0; d < END; d++)
			if (CELL_OFFSET[d][0] == dx && CELL_OFFSET[d][1] == dy)
				return d;
		return -1;
	}

	public static int GetDirect(Location loc1, Location loc2, bool adjacentOnly) =>
		GetDirect(loc1.Xi, loc1.Yi, loc2.Xi, loc2.Yi, adjacentOnly);
}
