namespace Host;

/// <summary>Where a character's picture is, and how it sits on its line.</summary>
/// <param name="Page">White pixels with the letter's alpha; null for a character without ink.</param>
/// <param name="Area">The letter's part of the page.</param>
/// <param name="X">From the pen to the picture's left edge.</param>
/// <param name="Y">From the top of the line to the picture's top edge.</param>
/// <param name="Advance">From this pen position to the next.</param>
public readonly record struct Glyph(ITexture? Page, PixelRect Area, int X, int Y, int Advance);
