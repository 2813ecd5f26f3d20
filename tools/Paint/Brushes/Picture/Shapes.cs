using System;
using System.Collections.Generic;
using System.Linq;

namespace Paint;

/// <summary>Flat shapes.</summary>
internal partial class Picture
{
	/// <summary>How far each row of a rounded corner is cut, by the corner's size.</summary>
	private static readonly int[][] CUTS = [[], [1], [2, 1], [3, 1, 1], [4, 2, 1, 1]];

	public void Row(int x, int y, int length, Colour colour) => Rect(x, y, length, 1, colour);

	public void Column(int x, int y, int length, Colour colour) => Rect(x, y, 1, length, colour);

	public void Rect(int x, int y, int width, int height, Colour colour)
	{
		for (int row = y; row < y + height; row++)
			for (int column = x; column < x + width; column++)
				this[column, row] = colour;
	}

	/// <summary>A rectangle with its corners cut by 1 to 4 pixels.</summary>
	public void Rounded(int x, int y, int width, int height, int corner, Colour colour)
	{
		for (int row = 0; row < height; row++)
		{
			int cut = CUTS[corner].ElementAtOrDefault(Math.Min(row, height - 1 - row));
			Row(x + cut, y + row, width - 2 * cut, colour);
		}
	}

	public void Line(int x0, int y0, int x1, int y1, Colour colour)
	{
		int steps = Math.Max(Math.Abs(x1 - x0), Math.Abs(y1 - y0));
		for (int i = 0; i <= steps; i++)
			this[Between(x0, x1, i), Between(y0, y1, i)] = colour;

		int Between(int start, int end, int step) => (int)Math.Floor(start + (end - start) * step / (double)steps + .5);
	}

	/// <summary>An ellipse round <paramref name="x"/>, <paramref name="y"/>, which may lie between pixels.</summary>
	public void Ellipse(double x, double y, double xRadius, double yRadius, Colour colour)
	{
		for (int row = (int)Math.Floor(y - yRadius); row < y + yRadius; row++)
			for (int column = (int)Math.Floor(x - xRadius); column < x + xRadius; column++)
			{
				double across = (column + .5 - x) / xRadius;
				double down = (row + .5 - y) / yRadius;
				if (across * across + down * down <= 1)
					this[column, row] = colour;
			}
	}

	/// <summary>Corners may lie between pixels; a pixel counts as inside if its middle is.</summary>
	public void Polygon(IReadOnlyList<(double X, double Y)> corners, Colour colour)
	{
		for (int row = 0; row < Height; row++)
		{
			double middle = row + .5;
			List<double> crossings = [];
			for (int i = 0; i < corners.Count; i++)
			{
				var (x0, y0) = corners[i];
				var (x1, y1) = corners[(i + 1) % corners.Count];
				if (Math.Min(y0, y1) <= middle && middle < Math.Max(y0, y1))
					crossings.Add(x0 + (middle - y0) * (x1 - x0) / (y1 - y0));
			}
			crossings.Sort();
			for (int i = 0; i < crossings.Count; i += 2)
			{
				int left = (int)Math.Ceiling(crossings[i] - .5);
				int right = (int)Math.Ceiling(crossings[i + 1] - .5);
				Row(left, row, right - left, colour);
			}
		}
	}
}
