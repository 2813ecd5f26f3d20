using System;

namespace Paint;

/// <summary>
/// A picture as files hold it: each pixel has 8 bits of red, green, blue and alpha, from the highest down.
/// </summary>
internal sealed class Bitmap(int width, int height)
{
	public const uint CLEAR = 0;

	public int Width { get; } = width;
	public int Height { get; } = height;
	public uint[] Pixels { get; } = new uint[width * height];

	public static uint Pixel(Colour colour, byte alpha = 255) => (uint)colour << 8 | alpha;

	public bool Shows(Bitmap other) => Width == other.Width && Pixels.AsSpan().SequenceEqual(other.Pixels);

	/// <summary>
	/// Paints a whole picture <paramref name="scale"/> times as large. Where room is left, its last column goes on.
	/// </summary>
	public static Bitmap Enlarge(Picture picture, int scale, int width, int height)
	{
		Bitmap bitmap = new(width, height);
		for (int y = 0; y < height; y++)
			for (int x = 0; x < width; x++)
				if (picture[Math.Min(x / scale, picture.Width - 1), y / scale] is not Colour.None and var colour)
					bitmap.Pixels[y * width + x] = Pixel(colour);
		return bitmap;
	}
}
