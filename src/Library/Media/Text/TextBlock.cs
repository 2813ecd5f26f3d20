using System;

namespace zorva.vessa.ui;

/// <summary>A run of letters of one look on one line, or a picture between them.</summary>
/// <param name="start">Index of its first letter in the text.</param>
/// <param name="blink">Frames for which it is seen, and then not; 0 for always.</param>
/// <param name="border">Colour of its outline, or null.</param>
/// <param name="icon">The picture, or null.</param>
internal sealed class TextBlock(Font font, int start, int color, int blink, int? border, TextIcon icon)
{
	private int blinkCnt_;

	public Font Font { get; } = font;
	public int Start => start;

	/// <summary>Index behind its last letter.</summary>
	public int End { get; set; }

	/// <summary>Empty for a picture.</summary>
	public ReadOnlyMemory<char> Text { get; set; }

	// From the left top corner of the text's box.
	public float X { get; set; }
	public float Y { get; set; }
	public float Width { get; set; }
	public float Bottom => Y + Font.GetHeight();

	/// <summary>How many steps it takes to show it.</summary>
	public int Length => icon == null ? Text.Length : 1;

	/// <summary>The width of the first letters.</summary>
	public float GetWidth(int length) => length >= Length ? Width : Font.Measure(GetText(length).Span);

	/// <summary>The first letters. One that takes two characters is there or not.</summary>
	private ReadOnlyMemory<char> GetText(int length)
	{
		if (length >= Text.Length)
			return Text;
		return Text[..(length > 0 && char.IsHighSurrogate(Text.Span[length - 1]) ? length - 1 : length)];
	}

	public void Frame()
	{
		if (blink > 0)
			blinkCnt_ = (blinkCnt_ + 1) % (2 * blink);
	}

	/// <param name="length">How much of it is shown.</param>
	/// <param name="step">Grows with every draw.</param>
	public void Draw(Graphics g, float x, float y, int length, int step)
	{
		if (blinkCnt_ >= blink && blink > 0)
			return;
		if (icon != null)
		{
			if (!g.IsSilhouette)
				icon.Draw(g, x, y, Font.GetHeight(), color, step);
			return;
		}
		ReadOnlyMemory<char> text = GetText(length);
		// An outline would shine through the letters.
		if (border is int outline && color >>> 24 == 255 && !g.IsSilhouette)
		{
			using (g.Outline(outline))
				g.DrawLetters(text, x, y, Graphics.ANCHOR_LEFT | Graphics.ANCHOR_TOP, Font, color);
		}
		g.DrawLetters(text, x, y, Graphics.ANCHOR_LEFT | Graphics.ANCHOR_TOP, Font, color);
	}
}
