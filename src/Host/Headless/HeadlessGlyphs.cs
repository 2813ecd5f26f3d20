using System;
using System.Collections.Generic;
using System.Globalization;
using System.Numerics;

namespace Host.Headless;

/// <summary>
/// White boxes of a fixed width: half the size for ASCII and half-width kana, the whole for all others. Each letter has
/// a place of its own on its page, so that a test can read what was drawn.
/// </summary>
public sealed class HeadlessGlyphs(IDrawing drawing) : IGlyphs
{
	private const int PAGE = 1024;

	private readonly Dictionary<(int CodePoint, int Size, GlyphStyle Style, int Border), Glyph> glyphs_ = [];
	private readonly Dictionary<(ITexture Page, int X, int Y), int> places_ = [];
	private ITexture? page_;
	private int x_;
	private int y_;
	private int rowHeight_;

	/// <summary>Changes nothing: boxes are boxes.</summary>
	public DotFont? Own { get; set; }

	public int LineHeight(int size) => size;
	public int Ascent(int size) => size - size / 8;

	public Glyph Get(int codePoint, int size, GlyphStyle style = GlyphStyle.Plain, int border = 0)
	{
		ArgumentOutOfRangeException.ThrowIfNegativeOrZero(size);
		ArgumentOutOfRangeException.ThrowIfNegative(border);
		if (glyphs_.TryGetValue((codePoint, size, style, border), out Glyph glyph))
			return glyph;
		int width = GetWidth(codePoint, size);
		glyph = codePoint is <= ' ' or '\u3000' || width == 0
			? new Glyph(null, default, 0, 0, width)
			: Place(codePoint, width, size, border);
		glyphs_.Add((codePoint, size, style, border), glyph);
		return glyph;
	}

	/// <summary>
	/// The letters that the draws show, two triangles each, with their middles in pixels of the target. Spaces have
	/// no picture and are not among them, nor are outlines.
	/// </summary>
	public IEnumerable<(string Text, Vector2 Place)> Read(IEnumerable<RecordedDraw> draws)
	{
		foreach (RecordedDraw draw in draws)
		{
			for (int i = 0; draw.Texture != null && i + 5 < draw.Corners.Count; i += 6)
			{
				Vector2 start = Vector2.One;
				Vector3 middle = default;
				for (int corner = i; corner < i + 6; corner++)
				{
					start = Vector2.Min(start, draw.Corners[corner].Uv);
					middle += draw.Place(corner) / 6;
				}
				if (places_.TryGetValue((draw.Texture, (int)MathF.Round(start.X * PAGE), (int)MathF.Round(start.Y * PAGE)), out int letter))
					yield return (char.ConvertFromUtf32(letter), new Vector2(middle.X, middle.Y));
			}
		}
	}

	private static int GetWidth(int codePoint, int size)
	{
		if (CharUnicodeInfo.GetUnicodeCategory(codePoint) is UnicodeCategory.NonSpacingMark or UnicodeCategory.Control)
			return 0;
		return codePoint < 0x80 || codePoint is >= 0xFF61 and <= 0xFF9F ? (size + 1) / 2 : size;
	}

	private Glyph Place(int codePoint, int advance, int size, int border)
	{
		int width = advance + border * 2;
		int height = size + border * 2;
		if (x_ + width > PAGE)
		{
			x_ = 0;
			y_ += rowHeight_;
			rowHeight_ = 0;
		}
		if (page_ == null || y_ + height > PAGE)
		{
			Picture picture = new(PAGE, PAGE);
			Array.Fill(picture.Pixels, -1);
			page_ = drawing.CreateTexture(picture);
			x_ = y_ = rowHeight_ = 0;
		}
		if (border == 0)
			places_.Add((page_, x_, y_), codePoint);
		Glyph glyph = new(page_, new PixelRect(x_, y_, width, height), -border, -border, advance);
		x_ += width;
		rowHeight_ = Math.Max(rowHeight_, height);
		return glyph;
	}
}
