using System.Linq;
using Host;

namespace Library.Tests.Media;

/// <summary>Pictures whose pixels tell where they are from.</summary>
internal static class Pictures
{
	/// <summary>Each pixel has its column in the lowest byte, its row in the next, and a number above them.</summary>
	public static Picture Numbered(int width, int height, int number = 0) => new(
		width, height, [.. Enumerable.Range(0, width * height).Select(i => GetPixel(i % width, i / width, number))]);

	public static int GetPixel(int x, int y, int number = 0) => 0xFF << 24 | number << 16 | y << 8 | x;

	public static byte[] Png(int width, int height, int number = 0) => Host.Png.Encode(Numbered(width, height, number));
}
