using System;

namespace Host.Raylib;

/// <summary>
/// DotGothic16, whose letters are made of dots in a square of 16 by 16. Its outlines don't lie on any grid of pixels,
/// so the dots are taken from them first and then set anew for each size, all strokes equally wide and sharp.
/// </summary>
internal sealed class DotFace(string path) : Face(new FontFile(path, SQUARE))
{
	public const string FILE = "DotGothic16-Regular.ttf";

	/// <summary>16 dots in units of the font.</summary>
	private const int SQUARE = 989;

	/// <summary>Pixels from dot to dot while the dots are looked for. A dot is a little larger, so that dots join.</summary>
	private const int STEP = 8;
	private const int MIDDLE = 5;

	/// <summary>From the font's base line up to the top of its highest letters, in pixels of the search.</summary>
	private const int TOP = 110;

	/// <summary>Makes up for the pale look of thin strokes that fill no pixel.</summary>
	private const double DARKER = 0.7;

	private static readonly (int X, int Y)[] NEIGHBOURS = [(1, 0), (0, 1), (1, 1), (-1, 1)];

	public override Letter Draw(int codePoint, int size)
	{
		var dots = FindDots(codePoint);
		var box = (int)MathF.Round(File.Advance(codePoint) * size, MidpointRounding.AwayFromZero);
		if (dots.IsEmpty)
			return new Letter(Ink.None, codePoint == ' ' ? Scale(DOTS / 4, size) : box);

		// The font has Latin letters in boxes of half a square and Cyrillic ones in whole ones: here they stand close.
		var close = codePoint is < 0x2000 or (>= 0x2018 and <= 0x201F);
		if (close)
			dots = dots with { X = 0 };
		var ink = size < DOTS ? Shrink(dots, size) : Set(dots, size);
		return new Letter(ink, close ? ink.Width + Dot(size) : box);
	}

	/// <summary>The letter with one pixel for each dot.</summary>
	private Ink FindDots(int codePoint)
	{
		var found = File.Draw(codePoint, DOTS * STEP);
		int width = (found.Width + 2) / STEP, height = (found.Height + 2) / STEP;
		var dots = new byte[width * height];
		for (var y = 0; y < height; y++)
			for (var x = 0; x < width; x++)
				if (found.Cover[((MIDDLE + (y * STEP)) * found.Width) + MIDDLE + (x * STEP)] > 127)
					dots[(y * width) + x] = 255;

		// Some letters stand half a dot aside: they move to the left.
		return new Ink((found.X + 2) >> 3, (found.Y + TOP + 4) >> 3, width, height, dots);
	}

	/// <summary>
	/// Puts every dot on the nearest pixels, all equally large and standing on the base line, and fills the gaps between
	/// neighbours that come to stand a pixel farther apart.
	/// </summary>
	private static Ink Set(Ink dots, int size)
	{
		var side = Dot(size);
		int left = Scale(dots.X, size), top = Scale(dots.Y + 1, size) - side;
		var width = Scale(dots.X + dots.Width - 1, size) + side - left;
		var height = Scale(dots.Y + dots.Height, size) - top;
		var cover = new byte[width * height];
		for (var y = 0; y < dots.Height; y++)
			for (var x = 0; x < dots.Width; x++)
			{
				if (!IsSet(x, y))
					continue;
				Fill(Place(x, x, dots.X, left), Place(y, y, dots.Y + 1, top + side));
				foreach (var (right, down) in NEIGHBOURS)
				{
					// A slanting stroke is joined by its corners, where nothing else joins it.
					var slanting = right != 0 && down != 0;
					if (IsSet(x + right, y + down) && (!slanting || IsSet(x + right, y) == IsSet(x, y + down)))
						Fill(Place(x, x + right, dots.X, left), Place(y, y + down, dots.Y + 1, top + side));
				}
			}
		return new Ink(left, top, width, height, cover);

		bool IsSet(int x, int y) =>
			x >= 0 && x < dots.Width && y >= 0 && y < dots.Height && dots.Cover[(y * dots.Width) + x] > 0;

		// The pixels between a dot and its neighbour, or the dot's own when there are none.
		(int From, int To) Place(int dot, int neighbour, int first, int origin)
		{
			int from = Scale(first + dot, size) - origin, other = Scale(first + neighbour, size) - origin;
			return other > from + side ? (from + side, other) : other + side < from ? (other + side, from) : (from, from + side);
		}

		void Fill((int From, int To) columns, (int From, int To) rows)
		{
			for (var y = rows.From; y < rows.To; y++)
				cover.AsSpan((y * width) + columns.From, columns.To - columns.From).Fill(255);
		}
	}

	/// <summary>Covers each pixel by as much as the dots lie on it.</summary>
	private static Ink Shrink(Ink dots, int size)
	{
		int left = dots.X * size / DOTS, top = dots.Y * size / DOTS;
		var width = (((dots.X + dots.Width) * size) + DOTS - 1) / DOTS - left;
		var height = (((dots.Y + dots.Height) * size) + DOTS - 1) / DOTS - top;

		// In parts of a pixel that are 16 to a side.
		var sums = new int[width * height];
		for (var y = 0; y < dots.Height * size; y++)
			for (var x = 0; x < dots.Width * size; x++)
				if (dots.Cover[(y / size * dots.Width) + (x / size)] > 0)
					sums[((((dots.Y * size) + y) / DOTS - top) * width) + (((dots.X * size) + x) / DOTS) - left]++;
		return new Ink(left, top, width, height, Array.ConvertAll(
			sums, sum => (byte)Math.Round(255 * Math.Pow(sum / (double)(DOTS * DOTS), DARKER))));
	}
}
