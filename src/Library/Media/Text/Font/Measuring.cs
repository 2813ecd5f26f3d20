using System;
using System.Text;
using Host;

namespace zorva.vessa.ui;

// Widths are those that the letters have on the screen, brought back to the game's own pixels: so they have fractions.
public partial class Font
{
	/// <summary>Keeps a width that came out a little below a whole number from losing a pixel.</summary>
	private const float ROUNDING = 0.01f;

	public int StringWidth(string text) => StringWidth(null, text);

	/// <param name="lf">Its font size counts; or null.</param>
	public int StringWidth(TextFormat lf, string text) => (int)(StringWidthF(lf, text) + ROUNDING);

	public float StringWidthF(string text) => StringWidthF(null, text);

	/// <inheritdoc cref="StringWidth(TextFormat, string)"/>
	public float StringWidthF(TextFormat lf, string text)
	{
		if (text == null)
			return 0;
		if (IApplication.GetCurrentApp()?.CheckUiThread() == false)
			return MeasureOnUiThread(this, lf, text);
		string translated = Language.TranslateText(text, true);
		if (Graphics.PeekAutoTextLayout() && translated.Contains('<'))
			return StringWidthF2(lf, text);
		using LocalSize size = new(this, lf);
		return Measure(translated);
	}

	/// <summary>The width of a text with tags.</summary>
	public int StringWidth2(string text) => StringWidth2(null, text);

	/// <inheritdoc cref="StringWidth2(string)"/>
	public int StringWidth2(TextFormat lf, string text) => (int)(StringWidthF2(lf, text) + ROUNDING);

	/// <inheritdoc cref="StringWidth2(string)"/>
	public float StringWidthF2(string text) => StringWidthF2(null, text);

	/// <inheritdoc cref="StringWidth2(string)"/>
	public float StringWidthF2(TextFormat lf, string text) => text == null ? 0 : TextLayout.StringWidthF(lf, this, text);

	/// <summary>Pixels of the screen in one of the game's own.</summary>
	internal static float GetScreenScale() => (IApplication.GetCurrentApp()?.GetScaleRatio(false) ?? 100) / 100;

	/// <summary>The size in pixels of letters that are enlarged.</summary>
	internal static int GetPixels(float height, float scale) => (int)(scale * height + 0.001f);

	/// <summary>
	/// The size in which the machine makes letters. Larger ones are enlarged, so that a text that grows doesn't fill its pages
	/// with all sizes.
	/// </summary>
	internal static int GetMadeSize(int size) => Math.Min(size, 200);

	/// <summary>In pixels. Of several lines, the longest counts.</summary>
	internal static float Measure(ReadOnlySpan<char> text, int size, GlyphStyle style)
	{
		UpdateGUIFont();
		IGlyphs glyphs = Machine.Current.Glyphs;
		int made = GetMadeSize(size);
		int longest = 0;
		int width = 0;
		int before = 0;
		foreach (Rune letter in text.EnumerateRunes())
		{
			int advance = glyphs.GetNext(ref before, letter.Value, made, style).Advance;
			width = letter.Value == '\n' ? 0 : width + advance;
			longest = Math.Max(longest, width);
		}
		return longest * ((float)size / made);
	}

	/// <summary>The width of a text as it is: neither translated nor without its tags.</summary>
	internal float Measure(ReadOnlySpan<char> text)
	{
		float scale = GetScreenScale();
		int size = GetPixels(GetHeight(), scale);
		return size < 1 ? 0 : Measure(text, size, GetGlyphStyle()) / scale;
	}

	internal GlyphStyle GetGlyphStyle() => (GlyphStyle)GetStyle() & (GlyphStyle.Bold | GlyphStyle.Italic);

	/// <summary>Stands apart, so that measuring on the main thread allocates nothing.</summary>
	private static float MeasureOnUiThread(Font font, TextFormat lf, string text)
	{
		float width = 0;
		IApplication.OnUiThread(() => width = font.StringWidthF(lf, text));
		return width;
	}
}
