using System;
using zorva.vessa.ui;

namespace ui;

// Texts with outlines and shadows. They leave the font and the outlines as they were.
public partial class GUtil
{
	private const int TOP_LEFT = Graphics.ANCHOR_LEFT | Graphics.ANCHOR_TOP;

	private static readonly Font font_ = new();

	/// <summary>The size to go back to. There is only one.</summary>
	private static int fontSize_;

	/// <summary>Lends its place on the screen to texts without a balloon.</summary>
	private static Balloon balloon_ => field ??= new Balloon("", COLOR_BLACK) { FontSize = 10, Seb = null };

	/// <summary>Changes the size of the letters until <see cref="BackFontSize"/>.</summary>
	public static void PushFontSize(Graphics g, int size)
	{
		fontSize_ = GetFontSize(g);
		SetFontSize(g, size);
	}

	public static void BackFontSize(Graphics g) => SetFontSize(g, fontSize_);

	/// <param name="outlineQuality">How many rings the outline consists of.</param>
	/// <param name="outlineWidth">Of each ring.</param>
	public static void SetStringBoldOutline(int outlineQuality, float outlineWidth)
	{
		Graphics.SetOutlineQuality(outlineQuality);
		Graphics.SetOutlineWidth(outlineWidth);
	}

	/// <summary>Draws a text with an outline.</summary>
	/// <param name="ow">Longer lines are broken.</param>
	/// <param name="color1">Of the letters.</param>
	/// <param name="color2">Of the outline.</param>
	/// <param name="outlineQuality">Negative for the present one.</param>
	/// <param name="outlineWidth">NaN for the present one.</param>
	/// <param name="dropShadow">With a faint shadow?</param>
	public static void DrawStringBold_colorAndFontSizeAndWidth(
		Graphics g, string str, float ox, float oy, float ow, int color1, int color2, int fontSize, int anchor, int outlineQuality,
		float outlineWidth, bool dropShadow)
	{
		int color = g.GetColor();
		(int quality, float width) = (Graphics.GetOutlineQuality(), Graphics.GetOutlineWidth());
		SetStringBoldOutline(outlineQuality < 0 ? quality : outlineQuality, float.IsNaN(outlineWidth) ? width : outlineWidth);
		g.SetColor(color1);
		PushFontSize(g, fontSize);
		if (dropShadow)
		{
			g.PushRenderMode(Graphics.OP_ADD, 25, 230);
			g.DrawTextBold(str, ox + 2, oy + 2, ow, color2, anchor);
			g.PopRenderMode();
		}
		g.DrawTextBold(str, ox, oy, ow, color2, anchor);
		BackFontSize(g);
		g.SetColor(color);
		SetStringBoldOutline(quality, width);
	}

	/// <summary>Draws a text with an outline where a balloon would have it, but without the balloon.</summary>
	/// <inheritdoc cref="DrawStringBold_colorAndFontSizeAndWidth"/>
	public static void DrawStringBold_NoneFukidasi(
		Graphics g, string str, float dx, float dy, float dw, int color1, int color2, int fontSize, int anchor, int outlineQuality,
		float outlineWidth) =>
		DrawInBalloon(g, dx, dy, (g, x, y) => DrawStringBold_colorAndFontSizeAndWidth(
			g, str, x, y, dw, color1, color2, fontSize, anchor, outlineQuality, outlineWidth, false));

	/// <summary>Draws a text with tags where a balloon would have it, but without the balloon.</summary>
	public static void DrawString_NoneFukidasi(Graphics g, string str, float dx, float dy, float dw, float dh, int color, int anchor) =>
		DrawInBalloon(g, dx, dy, (g, x, y) => TextLayout.Draw(g, str, x, y, dw, dh, color, 0, anchor));

	/// <inheritdoc cref="DrawStringShadow(Graphics, string, float, float, int, int, int, int)"/>
	[Obsolete("Nothing in the game calls this.")]
	public static void DrawStringShadow(Graphics g, string text, float x, float y, int color0, int color1) =>
		DrawStringShadow(g, text, x, y, color0, color1, TOP_LEFT);

	/// <inheritdoc cref="DrawStringShadow(Graphics, string, float, float, int, int, int, int)"/>
	[Obsolete("Nothing in the game calls this.")]
	public static void DrawStringShadow(Graphics g, string text, float x, float y, int color0, int color1, int anchor) =>
		DrawStringShadow(g, text, x, y, color0, color1, anchor, GetFontSize(g));

	/// <summary>Draws a line with a shadow close behind it.</summary>
	/// <param name="color0">Of the letters.</param>
	/// <param name="color1">Of the shadow.</param>
	public static void DrawStringShadow(Graphics g, string text, float x, float y, int color0, int color1, int anchor, int fontSize)
	{
		float shift = GetShadowShift(g);
		g.PushFont(fontSize);
		try
		{
			g.SetColor(color1);
			g.DrawString(text, x + shift, y + shift, anchor);
			g.SetColor(color0);
			g.DrawString(text, x, y, anchor);
		}
		finally
		{
			g.PopFont();
		}
	}

	/// <inheritdoc cref="DrawTextLayoutShadow(Graphics, string, string, float, float, float, float, int, int, int, int, int)"/>
	public static void DrawTextLayoutShadow(
		Graphics g, string text, float x, float y, float w, float h, int color0, int color1, int lineSpace, int anchor) =>
		DrawTextLayoutShadow(g, text, x, y, w, h, color0, color1, lineSpace, anchor, GetFontSize(g));

	/// <inheritdoc cref="DrawTextLayoutShadow(Graphics, string, string, float, float, float, float, int, int, int, int, int)"/>
	public static void DrawTextLayoutShadow(
		Graphics g, string text, float x, float y, float w, float h, int color0, int color1, int lineSpace, int anchor, int fontSize) =>
		DrawTextLayoutShadow(g, text, text, x, y, w, h, color0, color1, lineSpace, anchor, fontSize);

	/// <summary>Draws a text with tags in a box, with a shadow close behind it.</summary>
	/// <param name="text1">The text of the shadow, whose tags may differ.</param>
	/// <inheritdoc cref="DrawStringShadow(Graphics, string, float, float, int, int, int, int)"/>
	public static void DrawTextLayoutShadow(
		Graphics g, string text0, string text1, float x, float y, float w, float h, int color0, int color1, int lineSpace, int anchor,
		int fontSize)
	{
		float shift = GetShadowShift(g);
		g.PushFont(fontSize);
		try
		{
			TextLayout.Draw(g, text1, x + shift, y + shift, w, h, color1, lineSpace, anchor);
			TextLayout.Draw(g, text0, x, y, w, h, color0, lineSpace, anchor);
		}
		finally
		{
			g.PopFont();
		}
	}

	private static int GetFontSize(Graphics g) => g.GetFont(font_).GetSize();

	private static void SetFontSize(Graphics g, int size)
	{
		g.GetFont(font_).SetSize(size, true);
		g.SetFont(font_);
	}

	/// <summary>Small letters have their shadow closer.</summary>
	private static float GetShadowShift(Graphics g) => Math.Min(g.GetFont(font_).GetHeight() * 0.7f / 11, 0.7f);

	/// <summary>The balloon may be drawn after its texts have changed again, so each of them brings its own.</summary>
	private static void DrawInBalloon(Graphics g, float x, float y, Action<Graphics, float, float> draw)
	{
		balloon_.SetSpace(
			0, 0, 0, 0,
			(Balloon.BalloonRender)((g, top, left, right) => draw(g, (left.left + right.right) / 2 + 1, top - 2)));
		balloon_.Draw(g, x, y);
	}
}
