using System;

namespace zorva.vessa.ui;

// Texts come in Japanese and are drawn in the player's language, in which their format may give them another size and place.
// Of two operations alike, the one with a 2 in its name heeds the text's tags; the other does where that is on for all texts.
public partial class Graphics
{
	private const int TOP_LEFT = ANCHOR_LEFT | ANCHOR_TOP;

	/// <summary>What is drawn for a text that isn't there.</summary>
	private const string MISSING = "null";

	public void DrawString(string str, float x, float y, int anchor = TOP_LEFT) => DrawString(null, str, x, y, anchor);

	public void DrawString(string str, float x, float y, int anchor, int color) => DrawString(null, str, x, y, anchor, color);

	public void DrawString(TextFormat lf, string str, float x, float y, int anchor, int color)
	{
		(int before, color_) = (color_, color);
		DrawString(lf, str, x, y, anchor);
		color_ = before;
	}

	public void DrawString(long v, float x, float y, int anchor = TOP_LEFT) => DrawString(null, v, x, y, anchor);

	public void DrawString(TextFormat lf, long v, float x, float y, int anchor = TOP_LEFT) =>
		DrawString(lf, v.ToString(), x, y, anchor);

	public void DrawString(TextFormat lf, string str, float x, float y, int anchor = TOP_LEFT)
	{
		string text = Language.TranslateText(str ?? MISSING, true);
		if (IsLaidOut(text))
		{
			// Tags say all that the format could.
			DrawString2(str, x, y, anchor);
			return;
		}
		using Font.LocalSize size = BeginText(lf, ref x, ref y, ref anchor);
		if ((anchor & (ANCHOR_MIDDLE | ANCHOR_BOTTOM)) == 0)
			y += font_.GetScaleOffset();
		DrawLetters(text.AsMemory(), x, y, anchor, font_, color_);
	}

	public void DrawChars(char[] data, float x, float y, int off, int len) => DrawString(new string(data, off, len), x, y);

	public void DrawString2(string str, float x, float y, int anchor = TOP_LEFT) => DrawString2(null, str, x, y, anchor);

	public void DrawString2(string str, float x, float y, int anchor, int color) => DrawString2(null, str, x, y, anchor, color);

	public void DrawString2(TextFormat lf, string str, float x, float y, int anchor = TOP_LEFT) =>
		DrawString2(lf, str, x, y, anchor, color_);

	public void DrawString2(TextFormat lf, string str, float x, float y, int anchor, int color) =>
		TextLayout.Draw(lf, this, str ?? MISSING, x, y, color, anchor);

	/// <summary>Draws a text with an outline.</summary>
	/// <param name="color">The outline's colour.</param>
	public void DrawStringBold(string str, float x, float y, int color, int anchor = TOP_LEFT) =>
		DrawStringBold(null, str, x, y, color, anchor);

	/// <inheritdoc cref="DrawStringBold(string, float, float, int, int)"/>
	public void DrawStringBold(TextFormat lf, string str, float x, float y, int color, int anchor = TOP_LEFT)
	{
		if (IsLaidOut(Language.TranslateText(str ?? MISSING, true)))
		{
			DrawStringBold2(lf, str, x, y, color, anchor);
			return;
		}
		using (Outline(color))
			DrawString(lf, str, x, y, anchor);
		DrawString(lf, str, x, y, anchor);
	}

	/// <inheritdoc cref="DrawStringBold(string, float, float, int, int)"/>
	public void DrawStringBold2(string str, float x, float y, int color, int anchor = TOP_LEFT) =>
		DrawStringBold2(null, str, x, y, color, anchor);

	/// <inheritdoc cref="DrawStringBold(string, float, float, int, int)"/>
	public void DrawStringBold2(TextFormat lf, string str, float x, float y, int color, int anchor = TOP_LEFT)
	{
		using (Outline(color))
			DrawString2(lf, str, x, y, anchor);
		DrawString2(lf, str, x, y, anchor);
	}

	/// <summary>Draws a text with a shadow to the right and below.</summary>
	/// <param name="color">The shadow's colour.</param>
	public void DrawStringShadow(string str, float x, float y, int color, int anchor = TOP_LEFT) =>
		DrawStringShadow(null, str, x, y, color, anchor);

	/// <inheritdoc cref="DrawStringShadow(string, float, float, int, int)"/>
	public void DrawStringShadow(TextFormat lf, string str, float x, float y, int color, int anchor = TOP_LEFT)
	{
		if (IsLaidOut(Language.TranslateText(str ?? MISSING, true)))
		{
			DrawStringShadow2(lf, str, x, y, color, anchor);
			return;
		}
		for (int copy = 0; copy < ShadowCopies; copy++)
		{
			using (Shadow(color, copy))
				DrawString(lf, str, x, y, anchor);
		}
		DrawString(lf, str, x, y, anchor);
	}

	/// <inheritdoc cref="DrawStringShadow(string, float, float, int, int)"/>
	public void DrawStringShadow2(string str, float x, float y, int color, int anchor = TOP_LEFT) =>
		DrawStringShadow2(null, str, x, y, color, anchor);

	/// <inheritdoc cref="DrawStringShadow(string, float, float, int, int)"/>
	public void DrawStringShadow2(TextFormat lf, string str, float x, float y, int color, int anchor = TOP_LEFT)
	{
		for (int copy = 0; copy < ShadowCopies; copy++)
		{
			using (Shadow(color, copy))
				DrawString2(lf, str, x, y, anchor);
		}
		DrawString2(lf, str, x, y, anchor);
	}

	/// <summary>Draws a text, with its tags, into a box that is one line high. One that is too long becomes smaller.</summary>
	/// <param name="anchor">Without a vertical one, the box begins at y and the text lies in its middle.</param>
	public void DrawText(string str, float x, float y, float width, int anchor) => DrawText(null, str, x, y, width, anchor);

	/// <inheritdoc cref="DrawText(string, float, float, float, int)"/>
	public void DrawText(TextFormat lf, string str, float x, float y, float width, int anchor)
	{
		bool free = (anchor & (ANCHOR_TOP | ANCHOR_MIDDLE | ANCHOR_BOTTOM)) == 0;
		int inner = free ? anchor | ANCHOR_MIDDLE : anchor;
		using Font.LocalSize size = BeginText(lf, ref x, ref y, ref inner);
		if (free)
			y += size.Shift;
		int height = font_.GetHeight();
		y -= Before(anchor >> 4, height, height / 2);
		TextLayout.Draw(this, str ?? MISSING, x, y, width, height, color_, lineSpacing_, inner);
	}

	/// <summary>Draws a text with an outline into a box that is one line high.</summary>
	/// <param name="color">The outline's colour.</param>
	/// <inheritdoc cref="DrawText(string, float, float, float, int)"/>
	public void DrawTextBold(string str, float x, float y, float width, int color, int anchor) =>
		DrawTextBold(null, str, x, y, width, color, anchor);

	/// <inheritdoc cref="DrawTextBold(string, float, float, float, int, int)"/>
	public void DrawTextBold(TextFormat lf, string str, float x, float y, float width, int color, int anchor)
	{
		using (Outline(color))
			DrawText(lf, str, x, y, width, anchor);
		DrawText(lf, str, x, y, width, anchor);
	}

	/// <summary>Draws a text with a shadow, to the right and below, into a box that is one line high.</summary>
	/// <param name="color">The shadow's colour.</param>
	/// <inheritdoc cref="DrawText(string, float, float, float, int)"/>
	public void DrawTextShadow(string str, float x, float y, float width, int color, int anchor) =>
		DrawTextShadow(null, str, x, y, width, color, anchor);

	/// <inheritdoc cref="DrawTextShadow(string, float, float, float, int, int)"/>
	public void DrawTextShadow(TextFormat lf, string str, float x, float y, float width, int color, int anchor)
	{
		for (int copy = 0; copy < ShadowCopies; copy++)
		{
			using (Shadow(color, copy))
				DrawText(lf, str, x, y, width, anchor);
		}
		DrawText(lf, str, x, y, width, anchor);
	}

	/// <summary>Has a translated text tags or lines, which only the text layout heeds?</summary>
	private bool IsLaidOut(string text) => PeekAutoTextLayout() && text.Contains('<') || lineSpacing_ != 0 && text.Contains('\n');

	/// <summary>Fits the font and a text's place to the player's language, until what it returns is disposed.</summary>
	internal Font.LocalSize BeginText(TextFormat lf, ref float x, ref float y, ref int anchor)
	{
		Font.LocalSize size = new(font_, lf);
		if (lf != null && !Language.Japanese())
			(x, y, anchor) = (lf.GetX(x), lf.GetY(y), lf.GetAnchor(anchor));
		if ((anchor & (ANCHOR_MIDDLE | ANCHOR_BOTTOM)) == 0)
			y += size.Shift;
		return size;
	}
}
