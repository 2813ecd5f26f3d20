using System;

namespace Host.Raylib;

/// <summary>
/// DotGothic16, whose letters are made of dots in a square of 16 by 16. Its outlines don't lie on any grid of pixels,
/// so the dots are taken from them first and then set anew for each size.
/// </summary>
internal sealed class DotFace(string path) : Face
{
	public const string FILE = "DotGothic16-Regular.ttf";

	/// <summary>16 dots in units of the font.</summary>
	private const int SQUARE = 989;

	/// <summary>Pixels from dot to dot while the dots are looked for. A dot is a little larger, so that dots join.</summary>
	private const int STEP = 8;
	private const int MIDDLE = 5;

	/// <summary>From the font's base line up to the top of its highest letters, in pixels of the search.</summary>
	private const int TOP = 110;

	private readonly FontFile file_ = new(path, SQUARE);

	public override bool Has(int codePoint) => file_.Has(codePoint);

	public override Letter Draw(int codePoint, int size)
	{
		var dots = FindDots(codePoint);
		var box = (int)MathF.Round(file_.Advance(codePoint) * size, MidpointRounding.AwayFromZero);
		if (dots.IsEmpty)
			return new Letter(Ink.None, codePoint == ' ' ? GRID.Scale(GRID.Side / 4, size) : box);

		// The font has Latin letters and narrow kana in boxes of half a square, where some touch, and Cyrillic ones in whole
		// ones: here they all stand a dot apart.
		var close = codePoint is < 0x2000 or (>= 0x2018 and <= 0x201F) or (>= 0xFF61 and <= 0xFF9F);
		if (close)
			dots = dots with { X = codePoint == '.' ? 1 : 0 }; // a point would be lost right behind a digit
		var ink = GRID.Draw(dots, size);
		return new Letter(ink, close ? ink.X + ink.Width + GRID.Dot(size) : box);
	}

	/// <summary>The letter with one pixel for each dot.</summary>
	private Ink FindDots(int codePoint)
	{
		var found = file_.Draw(codePoint, GRID.Side * STEP);
		int width = (found.Width + 2) / STEP, height = (found.Height + 2) / STEP;
		var dots = new byte[width * height];
		for (var y = 0; y < height; y++)
			for (var x = 0; x < width; x++)
				if (found.Cover[((MIDDLE + (y * STEP)) * found.Width) + MIDDLE + (x * STEP)] > 127)
					dots[(y * width) + x] = 255;

		// Some letters stand half a dot aside: they move to the left.
		return new Ink((found.X + 2) >> 3, (found.Y + TOP + 4) >> 3, width, height, dots);
	}
}
