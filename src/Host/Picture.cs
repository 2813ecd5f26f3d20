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
}
