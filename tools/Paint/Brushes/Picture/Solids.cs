using System;

namespace Paint;

/// <summary>Solid things that stand on the ground. They are painted slice by slice, so that each slice hides what is behind it.</summary>
internal partial class Picture
{
	/// <summary>A round thing, as from a lathe.</summary>
	/// <param name="x">Its middle.</param>
	/// <param name="y">The middle of its foot.</param>
	/// <param name="height">Of all of it.</param>
	/// <param name="radius">How far it reaches to the side, by the height.</param>
	/// <param name="tones">By the height. The right side is dark, and the left shoulder light.</param>
	public void Turn(double x, double y, int height, Func<int, double> radius, Func<int, Tones> tones)
	{
		for (int up = 0; up < height; up++)
		{
			var (dark, middle, light) = tones(up);
			double half = radius(up);
			for (int column = (int)Math.Floor(x - half); column < x + half; column++)
			{
				double side = (column + .5 - x) / half;
				if (Math.Abs(side) > 1)
					continue;
				int depth = (int)Math.Round(half / 2 * Math.Sqrt(1 - side * side));
				Column(column, (int)y - up - depth, 2 * depth + 1, side > .45 ? dark : side is > -.6 and < -.2 ? light : middle);
			}
		}
	}

	/// <summary>Bends a flat wall round a house: its middle looks at us, and its right end lies in the shade.</summary>
	public void Bend(Picture wall, int x, int y, int radius)
	{
		for (int column = -radius; column < radius; column++)
		{
			double side = (column + .5) / radius;
			int from = (int)((Math.Asin(side) / Math.PI + .5) * wall.Width);
			int top = y + (int)Math.Round(radius / 2.0 * Math.Sqrt(1 - side * side)) - wall.Height + 1;
			for (int row = 0; row < wall.Height; row++)
				this[x + column, top + row] = side > .5 ? Palette.Darker(wall[from, row]) : wall[from, row];
		}
	}

	/// <summary>A roof with four sides. Its lowest corner is at <paramref name="x"/>, <paramref name="y"/>, as that of a box.</summary>
	/// <param name="x">Of the corner.</param>
	/// <param name="y">Of the corner.</param>
	/// <param name="left">The length of the eaves on the left.</param>
	/// <param name="right">The length of the eaves on the right.</param>
	/// <param name="height">Of all of it.</param>
	/// <param name="inset">How far each side has moved in, by the height.</param>
	/// <param name="tones">By the height.</param>
	public void Taper(int x, int y, int left, int right, int height, Func<int, double> inset, Func<int, Tones> tones)
	{
		for (int up = 0; up < height; up++)
		{
			int inward = (int)Math.Round(inset(up));
			if (2 * inward >= Math.Min(left, right))
				return;
			var (dark, middle, _) = tones(up);
			Level(x, y - up - inward, left - 2 * inward, right - 2 * inward, middle, dark);
		}
	}

	/// <summary>A long thing whose front looks to the lower left. Its lowest corner is at <paramref name="x"/>, <paramref name="y"/>.</summary>
	/// <param name="x">Of the corner.</param>
	/// <param name="y">Of the corner.</param>
	/// <param name="width">Of the front.</param>
	/// <param name="length">From the front to the back.</param>
	/// <param name="height">By the place across the front, and by how far back that is.</param>
	/// <param name="colour">By the same, and by the height of the place itself. It may be see-through.</param>
	public void Sweep(int x, int y, int width, int length, Func<int, int, double> height, Func<int, int, int, Colour> colour)
	{
		for (int back = length - 1; back >= 0; back--)
			for (int across = 0; across < width; across++)
			{
				int foot = y - (width - 1 - across) / 2 - back / 2;
				for (int up = (int)Math.Round(height(across, back)) - 1; up >= 0; up--)
					if (colour(across, back, up) is not Colour.None and var painted)
						this[x - width + across + back, foot - up] = painted;
			}
	}
}
