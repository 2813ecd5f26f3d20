namespace Host;

/// <summary>
/// Letters, rasterised on demand into pages of a texture. A glyph is valid until the program's next frame. Main thread only.
/// </summary>
public interface IGlyphs
{
	/// <summary>Letters that stand in for those of the computer's fonts; null for none.</summary>
	DotFont? Own { get; set; }

	/// <summary>A character's picture and measures. One that no font has comes as an empty box.</summary>
	/// <param name="codePoint">A whole Unicode character.</param>
	/// <param name="size">Height of the font's square in pixels.</param>
	/// <param name="style">Bold and italic are made from the plain form.</param>
	/// <param name="border">
	/// Pixels by which the letter is larger on every side: drawn under the same letter without them, it is an outline.
	/// </param>
	Glyph Get(int codePoint, int size, GlyphStyle style = GlyphStyle.Plain, int border = 0);

	/// <summary>Pixels by which a letter stands farther from the one before it than others do.</summary>
	/// <param name="before">The letter before it; 0 for none.</param>
	int GetGap(int before, int codePoint, int size) => 0;

	/// <summary>The next letter of a line, with its gap.</summary>
	/// <param name="before">The letter before it, and then this one; 0 where a line begins.</param>
	/// <inheritdoc cref="Get"/>
	sealed Glyph GetNext(ref int before, int codePoint, int size, GlyphStyle style = GlyphStyle.Plain, int border = 0)
	{
		int gap = GetGap(before, codePoint, size);
		before = codePoint;
		Glyph glyph = Get(codePoint, size, style, border);
		return gap == 0 ? glyph : glyph with { X = glyph.X + gap, Advance = glyph.Advance + gap };
	}

	/// <summary>Pixels from one line to the next.</summary>
	int LineHeight(int size);

	/// <summary>Pixels from the top of a line to its base line.</summary>
	int Ascent(int size);
}
