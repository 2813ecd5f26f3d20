using System;

namespace Host.Raylib;

/// <summary>A letter's pixels: how much of each is covered, from 0 to 255, in rows from the top.</summary>
/// <param name="X">From the pen to the left edge.</param>
/// <param name="Y">From the line that the font counts from to the top edge.</param>
/// <param name="Width">Of a row.</param>
/// <param name="Height">Number of rows.</param>
/// <param name="Cover">The pixels.</param>
internal readonly record struct Ink(int X, int Y, int Width, int Height, byte[] Cover)
{
	public static readonly Ink None = new(0, 0, 0, 0, []);

	public bool IsEmpty => Width == 0;

	/// <summary>
	/// Makes strokes thicker to the right. The last clear pixel before the next stroke stays clear, which keeps dense
	/// letters open.
	/// </summary>
	public Ink Bold(int pixels)
	{
		var width = Width + pixels;
		var bold = new byte[width * Height];
		for (var y = 0; y < Height; y++)
		{
			var row = Cover.AsSpan(y * Width, Width);
			for (var x = 0; x < width; x++)
				if (x + 1 >= Width || row[x] > 0 || row[x + 1] == 0)
					for (var from = Math.Max(0, x - pixels); from <= x && from < Width; from++)
						bold[(y * width) + x] = Math.Max(bold[(y * width) + x], row[from]);
		}
		return this with { Width = width, Cover = bold };
	}

	/// <summary>Leans the letter to the right by one pixel in four, standing on <paramref name="baseLine"/>.</summary>
	public Ink Italic(int baseLine)
	{
		var left = Shift(Y + Height - 1);
		var width = Width + Shift(Y) - left;
		var leaning = new byte[width * Height];
		for (var y = 0; y < Height; y++)
			Cover.AsSpan(y * Width, Width).CopyTo(leaning.AsSpan((y * width) + Shift(Y + y) - left));
		return new Ink(X + left, Y, width, Height, leaning);

		int Shift(int y) => (baseLine - y) >> 2;
	}

	/// <summary>Makes the letter larger on every side, with square corners.</summary>
	public Ink Grow(int pixels)
	{
		if (pixels == 0)
			return this;
		int width = Width + (pixels * 2), height = Height + (pixels * 2);
		var wide = new byte[width * Height];
		for (var i = 0; i < Cover.Length; i++)
			foreach (ref var pixel in wide.AsSpan((i / Width * width) + (i % Width), (pixels * 2) + 1))
				pixel = Math.Max(pixel, Cover[i]);
		var high = new byte[width * height];
		for (var i = 0; i < wide.Length; i++)
			for (var down = 0; down <= pixels * 2; down++)
				high[i + (down * width)] = Math.Max(high[i + (down * width)], wide[i]);
		return new Ink(X - pixels, Y - pixels, width, height, high);
	}
}
