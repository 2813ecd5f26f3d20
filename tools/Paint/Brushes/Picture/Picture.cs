using System;
using System.Collections.Generic;
using System.Linq;

namespace Paint;

/// <summary>A grid of colours, and the brushes that paint on it. What is painted outside of it is lost.</summary>
internal partial class Picture
{
	private readonly Colour[] pixels_;

	public Picture(int width, int height, Colour colour = Colour.None)
	{
		Width = width;
		Height = height;
		pixels_ = new Colour[width * height];
		Array.Fill(pixels_, colour);
	}

	/// <summary>
	/// A picture typed row by row, with blanks or line ends between the rows. Each of the <paramref name="letters"/> is
	/// a pixel of the colour at its place; a dot is see-through.
	/// </summary>
	public Picture(string rows, string letters, params ReadOnlySpan<Colour> colours)
	{
		string[] lines = rows.Split((char[]?)null, StringSplitOptions.RemoveEmptyEntries);
		Width = lines[0].Length;
		Height = lines.Length;
		pixels_ = new Colour[Width * Height];
		for (int y = 0; y < Height; y++)
		{
			if (lines[y].Length != Width)
				throw new ArgumentException($"Row {y + 1}, \"{lines[y]}\", isn't as long as the first.");
			for (int x = 0; x < Width; x++)
			{
				if (lines[y][x] == '.')
					continue;
				int letter = letters.IndexOf(lines[y][x]);
				if (letter < 0)
					throw new ArgumentException($"Row {y + 1}, \"{lines[y]}\", has a letter without a colour.");
				this[x, y] = colours[letter];
			}
		}
	}

	public int Width { get; }
	public int Height { get; }

	public Colour this[int x, int y]
	{
		get => Contains(x, y) ? pixels_[y * Width + x] : Colour.None;
		set
		{
			if (Contains(x, y))
				pixels_[y * Width + x] = value;
		}
	}

	/// <summary>The painted pixels, row by row.</summary>
	public IEnumerable<(int X, int Y, Colour Colour)> Pixels()
	{
		for (int y = 0; y < Height; y++)
			for (int x = 0; x < Width; x++)
				if (this[x, y] is not Colour.None and var colour)
					yield return (x, y, colour);
	}

	/// <summary>The smallest rectangle that holds all painted pixels, of which there must be some.</summary>
	public (int X, int Y, int Width, int Height) Bounds()
	{
		int x = Pixels().Min(pixel => pixel.X);
		int y = Pixels().Min(pixel => pixel.Y);
		return (x, y, Pixels().Max(pixel => pixel.X) + 1 - x, Pixels().Max(pixel => pixel.Y) + 1 - y);
	}

	/// <summary>A part of it, as a picture of its own.</summary>
	public Picture Cut(int x, int y, int width, int height)
	{
		Picture part = new(width, height);
		part.Paste(this, -x, -y);
		return part;
	}

	/// <summary>Lays a picture on this one; only onto a certain colour, if one is given.</summary>
	public void Paste(Picture picture, int x, int y, Colour? onto = null)
	{
		foreach (var (column, row, colour) in picture.Pixels())
			if (onto is null || this[x + column, y + row] == onto)
				this[x + column, y + row] = colour;
	}

	/// <summary>Lays a picture of the same size on this one, with an edge round it where it hides something.</summary>
	public void PutBefore(Picture part, Colour edge)
	{
		foreach (var (x, y, _) in part.Pixels())
			foreach (var (edgeX, edgeY) in ((int, int)[])[(x, y - 1), (x - 1, y), (x + 1, y), (x, y + 1)])
				if (this[edgeX, edgeY] != Colour.None)
					this[edgeX, edgeY] = edge;
		Paste(part, 0, 0);
	}

	public virtual Picture Mirrored()
	{
		Picture picture = new(Width, Height);
		picture.PasteMirrored(this);
		return picture;
	}

	/// <summary>Turned over, with its head down.</summary>
	public Picture UpsideDown()
	{
		Picture picture = new(Width, Height);
		foreach (var (x, y, colour) in Pixels())
			picture[x, Height - 1 - y] = colour;
		return picture;
	}

	/// <summary>With rows for columns: what pointed up points left.</summary>
	public Picture Transposed()
	{
		Picture picture = new(Height, Width);
		foreach (var (x, y, colour) in Pixels())
			picture[y, x] = colour;
		return picture;
	}

	protected void PasteMirrored(Picture picture)
	{
		foreach (var (x, y, colour) in picture.Pixels())
			this[Width - 1 - x, y] = colour;
	}

	private bool Contains(int x, int y) => (uint)x < (uint)Width && (uint)y < (uint)Height;
}
