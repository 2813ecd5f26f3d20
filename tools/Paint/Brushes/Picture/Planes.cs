using System;

namespace Paint;

/// <summary>Shapes that lie or stand on the ground, whose edges go 2 pixels across for each one up or down.</summary>
internal partial class Picture
{
	/// <summary>
	/// A strip along the ground: for every 2 pixels across, 1 down (<paramref name="rise"/> 1) or 1 up (-1). It starts
	/// to the right of <paramref name="x"/>, or to the left if <paramref name="across"/> is negative.
	/// </summary>
	public void Slope(int x, int y, int across, int rise, Colour colour, int height = 1)
	{
		for (int i = 0; i < Math.Abs(across); i++)
			Column(across > 0 ? x + i : x - 1 - i, y + rise * (i / 2), height, colour);
	}

	/// <summary>
	/// A level surface. From its lowest corner at <paramref name="x"/>, <paramref name="y"/> the edges go up,
	/// <paramref name="left"/> and <paramref name="right"/> pixels across. What lies to the right of that corner may have a colour of its own.
	/// </summary>
	public void Level(int x, int y, int left, int right, Colour colour, Colour? rightColour = null)
	{
		int leftCorner = y - (left - 1) / 2;
		int farCorner = leftCorner - (right - 1) / 2;
		for (int i = 0; i < left + right; i++)
		{
			int bottom = i < left ? y - (left - 1 - i) / 2 : y - (i - left) / 2;
			int top = i < right ? leftCorner - i / 2 : farCorner + (i - right) / 2;
			Column(x - left + i, top, bottom - top + 1, i < left ? colour : rightColour ?? colour);
		}
	}

	/// <summary>A box that stands with its lowest corner at <paramref name="x"/>, <paramref name="y"/>.</summary>
	public void Box(int x, int y, int left, int right, int height, Colour topColour, Colour leftColour, Colour rightColour)
	{
		int top = y - height;
		Slope(x, top + 1, -left, -1, leftColour, height);
		Slope(x, top + 1, right, -1, rightColour, height);
		Level(x, top, left, right, topColour);
	}

	/// <summary>
	/// Lays a flat picture on this one as a side of something that stands on the ground. It rises like a slope. A roof
	/// also leans: in 5 rows it moves <paramref name="lean"/> pixels to the right.
	/// </summary>
	public void Skew(Picture plane, int x, int y, int rise, double lean = 0)
	{
		foreach (var (column, row, colour) in plane.Pixels())
		{
			int across = column + (int)(lean * row / 5);
			this[x + across, y + row + rise * (across / 2)] = colour;
		}
	}
}
