/*
 * Cuts a letter's dots out of the font's sheet, has the grid scale them, and shifts the ink down
 * by the ascent.
 */
using System;

namespace Host.Raylib;

/// <summary>The letters that the program brought.</summary>
internal sealed class OwnFace(DotFont font) : Face
{
	private readonly DotGrid grid_ = new(font.Size);

	public override bool Has(int codePoint) => font.Letters.ContainsKey(codePoint);

	public override Letter Draw(int codePoint, int size)
	{
		var (area, baseLine) = font.Letters[codePoint];
		var dots = new byte[area.Width * area.Height];
		// Takes each pixel's top byte; in an area 5 wide, dot 7 is column 2 of row 1.
		for (var i = 0; i < dots.Length; i++)
			dots[i] = (byte)(font.Sheet.Pixels[((area.Y + (i / area.Width)) * font.Sheet.Width) + area.X + (i % area.Width)] >> 24);
		var ink = dots.AsSpan().ContainsAnyExcept((byte)0)
			? grid_.Draw(new Ink(0, -baseLine, area.Width, area.Height, dots), size)
			: Ink.None;
		// Advances at least one pixel beyond the ink's width, however the scaling rounds.
		return new Letter(
			ink with { Y = ink.Y + Ascent(size) }, Math.Max(ink.Width + 1, grid_.Scale(area.Width + 1, size)));
	}
}
