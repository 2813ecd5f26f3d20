using System.Collections.Generic;

namespace Paint;

/// <summary>Outlines and shadows.</summary>
internal partial class Picture
{
	/// <summary>
	/// Surrounds what is painted: in one colour, or each pixel in the one that suits what it touches.
	/// </summary>
	public void Outline(Colour? colour = null)
	{
		List<(int X, int Y, Colour Colour)> rim = [];
		for (int y = 0; y < Height; y++)
			for (int x = 0; x < Width; x++)
				if (this[x, y] == Colour.None && Touched(x, y) is not Colour.None and var touched)
					rim.Add((x, y, colour ?? Palette.Outline(touched)));
		foreach (var (x, y, rimColour) in rim)
			this[x, y] = rimColour;
	}

	public void Darken(int x, int y, int width, int height)
	{
		for (int row = y; row < y + height; row++)
			for (int column = x; column < x + width; column++)
				this[column, row] = Palette.Darker(this[column, row]);
	}

	/// <summary>
	/// Puts things on the ground, from back to front. All shadows come first, as one: they darken neither each other
	/// nor a thing.
	/// </summary>
	public void Stand(params IEnumerable<(Sprite Thing, int X, int Y)> things)
	{
		Picture shadows = new(Width, Height);
		foreach (var (thing, x, y) in things)
			shadows.Paste(thing.Shadow, x - thing.Anchor.X, y - thing.Anchor.Y);
		foreach (var (x, y, _) in shadows.Pixels())
			Darken(x, y, 1, 1);
		foreach (var (thing, x, y) in things)
			Paste(thing, x - thing.Anchor.X, y - thing.Anchor.Y);
	}

	private Colour Touched(int x, int y)
	{
		foreach (var colour in (Colour[])[this[x, y + 1], this[x + 1, y], this[x - 1, y], this[x, y - 1]])
			if (colour != Colour.None)
				return colour;
		return Colour.None;
	}
}
