/*
 * Keeps a size, a preset flag and a style, and measures texts with the machine's glyphs for them.
 * No width or height is stored, so a changed size or style counts from the next measurement on.
 */
using System;
using Host;

namespace zorva.vessa.ui;

/// <summary>Size and style of letters.</summary>
public class Font
{
	public const int SIZE_SMALL = 0;
	public const int SIZE_MEDIUM = 1;
	public const int SIZE_LARGE = 2;

	public const int STYLE_PLAIN = 0;
	public const int STYLE_BOLD = 1;
	public const int STYLE_ITALIC = 2;

	/// <summary>
	/// Indexed by SIZE_*: size 2 is 30 pixels with presets and 2 pixels without.
	/// </summary>
	private static readonly int[] HEIGHT = [12, 24, 30];

	private int size_;
	private bool usePreset_;
	private int style_;

	public Font() => Init();

	public Font(Font font) => Copy(font);

	/// <summary>Says, until the pop, whether letters shrink in other languages.</summary>
	public static void PushLocalizeSetting(bool enable)
	{
	}

	public static void PopLocalizeSetting()
	{
	}

	public void Init()
	{
		SetSize(SIZE_SMALL, true);
		SetStyle(STYLE_PLAIN);
	}

	public void Copy(Font font) => (size_, usePreset_, style_) = (font.size_, font.usePreset_, font.style_);

	/// <param name="size">Pixels, or one of <c>SIZE_*</c> where presets are allowed.</param>
	public void SetSize(int size, bool usePreset) => (size_, usePreset_) = (size, usePreset);

	public void SetStyle(int style) => style_ = style;

	public int GetSize() => size_;

	public int GetStyle() => style_;

	/// <summary>In pixels.</summary>
	public int GetHeight() => usePreset_ && size_ < HEIGHT.Length ? HEIGHT[size_] : Math.Max(1, size_);

	/// <summary>
	/// The cast cuts off the fraction; the small addition keeps a width such as 11.995 from
	/// becoming 11.
	/// </summary>
	public int StringWidth(string text) => (int)(StringWidthF(text) + 0.01f);

	public float StringWidthF(string text)
	{
		int width = 0;
		// Goes by runes, so a surrogate pair counts as one letter. An empty text is 0 wide.
		foreach (var letter in text.EnumerateRunes())
			width += GetGlyph(letter.Value).Advance;
		return width;
	}

	internal Glyph GetGlyph(int letter) => Machine.Current.Glyphs.Get(letter, GetHeight(), (GlyphStyle)style_);
}
