using System;

namespace Host;

/// <summary>Pixels in memory: rows from the top, each pixel 0xAARRGGBB with its colour not multiplied by alpha.</summary>
public sealed class Picture
{
	public int Width { get; }
	public int Height { get; }
	public int[] Pixels { get; }

	public Picture(int width, int height)
		: this(width, height, new int[checked(width * height)])
	{
	}

	public Picture(int width, int height, int[] pixels)
	{
		if (width <= 0 || height <= 0 || pixels.Length != (long)width * height)
			throw new ArgumentException($"{pixels.Length} pixels do not fill {width} x {height}");
		Width = width;
		Height = height;
		Pixels = pixels;
	}

	/// <summary>Copies another picture onto this one, with its corner at a point.</summary>
	public void Paste(int x, int y, Picture picture)
	{
		if (x < 0 || y < 0 || x > Width - picture.Width || y > Height - picture.Height)
			throw new ArgumentOutOfRangeException(
				nameof(picture), $"{picture.Width} x {picture.Height} at ({x}, {y}) is not within {Width} x {Height}");
		for (int row = 0; row < picture.Height; row++)
			picture.Pixels.AsSpan(row * picture.Width, picture.Width).CopyTo(Pixels.AsSpan((y + row) * Width + x));
	}
}
