using System;

namespace Host.Raylib;

/// <summary>
/// Sets letters that are made of dots in every size, all strokes equally wide and sharp. Letters that are smaller than
/// their dots come in greys.
/// </summary>
/// <param name="Side">Size of a letter's square in dots.</param>
/// <param name="Thin">Have the letters such thin strokes that they look better a little wider than their dots?</param>
internal readonly record struct DotGrid(int Side, bool Thin = false)
{
	/// <summary>Makes up for the pale look of thin strokes that fill no pixel.</summary>
	private const double DARKER = 0.7;

	private static readonly (int X, int Y)[] NEIGHBOURS = [(1, 0), (0, 1), (1, 1), (-1, 1)];

	/// <summary>Where a dot begins, in pixels.</summary>
	public int Scale(int dots, int size) => Divide((dots * size) + (Side / 2), Side);

	/// <summary>Width of a stroke.</summary>
	public int Dot(int size) => Math.Max(1, Thin ? size * 4 / (Side * 3) : Scale(1, size));

	/// <summary>Gives a letter with one pixel for each dot its size.</summary>
	public Ink Draw(Ink dots, int size) => size < Side ? Shrink(dots, size) : Set(dots, size);

	/// <summary>
	/// Puts every dot on the nearest pixels, all equally large and standing on the base line, and fills the gaps between
	/// neighbours that come to stand a pixel farther apart.
	/// </summary>
	private Ink Set(Ink dots, int size)
	{
		var grid = this;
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
			int from = grid.Scale(first + dot, size) - origin, other = grid.Scale(first + neighbour, size) - origin;
			return other > from + side ? (from + side, other) : other + side < from ? (other + side, from) : (from, from + side);
		}

		void Fill((int From, int To) columns, (int From, int To) rows)
		{
			for (var y = rows.From; y < rows.To; y++)
				cover.AsSpan((y * width) + columns.From, columns.To - columns.From).Fill(255);
		}
	}

	/// <summary>Covers each pixel by as much as the dots lie on it.</summary>
	private Ink Shrink(Ink dots, int size)
	{
		int left = Divide(dots.X * size, Side), top = Divide(dots.Y * size, Side);
		var width = Divide(((dots.X + dots.Width) * size) + Side - 1, Side) - left;
		var height = Divide(((dots.Y + dots.Height) * size) + Side - 1, Side) - top;

		// In parts of a pixel that are as many to a side as the dots of a square.
		var sums = new int[width * height];
		for (var y = 0; y < dots.Height * size; y++)
			for (var x = 0; x < dots.Width * size; x++)
				if (dots.Cover[(y / size * dots.Width) + (x / size)] > 0)
					sums[((Divide((dots.Y * size) + y, Side) - top) * width) + Divide((dots.X * size) + x, Side) - left]++;
		var whole = (double)(Side * Side);
		return new Ink(left, top, width, height, Array.ConvertAll(
			sums, sum => (byte)Math.Round(255 * Math.Pow(sum / whole, DARKER))));
	}

	/// <summary>Rounds down, also above the base line, where numbers are negative.</summary>
	private static int Divide(int value, int by) => (int)Math.Floor(value / (double)by);
}
