using System;
using System.Collections.Generic;
using System.Globalization;
using System.Text;

namespace Host.Raylib;

/// <param name="folder">Where the fonts lie; null for the system's usual places.</param>
internal sealed class Glyphs(IDrawing drawing, string? folder) : IGlyphs
{
	/// <summary>
	/// Pages that are filled before all begin anew. What is seen at a time takes two or three, but whoever drags the window's edge
	/// sees each text in a hundred sizes.
	/// </summary>
	private const int MOST_PAGES = 12;

	private readonly List<Face> faces_ = [];
	private readonly List<GlyphPage> pages_ = [];
	private readonly Dictionary<(int CodePoint, int Size, GlyphStyle Style, int Border), Glyph> glyphs_ = [];

	/// <summary>The fonts that are opened only when the earlier ones lack a character.</summary>
	private readonly IEnumerator<Face> others_ = FontFinder.Open(folder).GetEnumerator();
	private OwnFace? own_;

	public bool HasJapanese => FindFace('場') is not null;

	public DotFont? Own
	{
		get;
		set
		{
			if (value == field)
				return;
			field = value;
			own_ = value is null ? null : new OwnFace(value);
			glyphs_.Clear();
		}
	}

	public int LineHeight(int size) => size + (size / 4);
	public int Ascent(int size) => Face.Ascent(size);

	/// <summary>Nothing is half drawn now, so letters may change their places.</summary>
	public void StartFrame()
	{
		if (pages_.Count < MOST_PAGES || pages_[^1].IsEmpty)
			return;
		glyphs_.Clear();
		foreach (var page in pages_)
			page.Clear();
	}

	public Glyph Get(int codePoint, int size, GlyphStyle style = GlyphStyle.Plain, int border = 0)
	{
		if (!glyphs_.TryGetValue((codePoint, size, style, border), out var glyph))
			glyphs_[(codePoint, size, style, border)] = glyph = Make(codePoint, size, style, border);
		return glyph;
	}

	/// <summary>Right behind kana and kanji, a 1 would look like a stroke of theirs.</summary>
	public int GetGap(int before, int codePoint, int size) =>
		codePoint is >= '0' and <= '9' && before is >= 0x3005 and <= 0x9FFF or >= 0xFF66 and <= 0xFF9F ? Face.GRID.Dot(size) : 0;

	private Glyph Make(int codePoint, int size, GlyphStyle style, int border)
	{
		ArgumentOutOfRangeException.ThrowIfNegativeOrZero(size);
		ArgumentOutOfRangeException.ThrowIfNegative(border);
		if (IsInvisible(codePoint))
			return default;
		var (ink, advance) = FindFace(codePoint)?.Draw(codePoint, size) ?? Box(size);
		var thicker = style.HasFlag(GlyphStyle.Bold) ? Math.Max(1, size / Face.GRID.Side) : 0;
		if (ink.IsEmpty)
			return new Glyph(null, default, 0, 0, advance + thicker);
		ink = ink.Bold(thicker);
		if (style.HasFlag(GlyphStyle.Italic))
			ink = ink.Italic(Ascent(size));
		ink = ink.Grow(border);
		var (page, area) = Place(ink);
		return new Glyph(page.Texture, area, ink.X, ink.Y, advance + thicker);
	}

	/// <summary>Line ends, marks of direction and the like take no room.</summary>
	private static bool IsInvisible(int codePoint) =>
		Rune.IsValid(codePoint)
		&& Rune.GetUnicodeCategory(new Rune(codePoint)) is UnicodeCategory.Control or UnicodeCategory.Format;

	private Face? FindFace(int codePoint)
	{
		if (own_?.Has(codePoint) == true)
			return own_;
		foreach (var face in faces_)
			if (face.Has(codePoint))
				return face;
		while (others_.MoveNext())
		{
			faces_.Add(others_.Current);
			if (others_.Current.Has(codePoint))
				return others_.Current;
		}
		return null;
	}

	/// <summary>What stands for a character that no font has.</summary>
	private static Letter Box(int size)
	{
		var line = Face.GRID.Dot(size);
		var width = Math.Max(line * 3, size / 2);
		var height = Math.Max(line * 3, Face.Ascent(size) * 3 / 4);
		var cover = new byte[width * height];
		for (var y = 0; y < height; y++)
			for (var x = 0; x < width; x++)
				if (x < line || y < line || x >= width - line || y >= height - line)
					cover[(y * width) + x] = 255;
		return new Letter(new Ink(0, Face.Ascent(size) - height, width, height, cover), width + line);
	}

	private (GlyphPage Page, PixelRect Area) Place(in Ink ink)
	{
		foreach (var page in pages_)
			if (page.Add(ink) is { } area)
				return (page, area);
		var next = new GlyphPage(drawing);
		pages_.Add(next);
		return (next, next.Add(ink) ?? throw new ArgumentException($"A letter of {ink.Width} x {ink.Height} is too large"));
	}
}
