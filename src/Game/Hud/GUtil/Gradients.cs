using System;
using zorva.vessa.type;
using zorva.vessa.ui;
using zorva.vessa.util;

namespace ui;

// Colours that run into one another, in strips of two pixels.
public partial class GUtil
{
	private const int STRIP = 2;
	private const int GRADATION_EDGE = unchecked((int)0xFF6C97F8);

	/// <summary>The usual bend: the first colour reaches farther.</summary>
	private const int GRADATION_EDGING = -80;

	/// <summary>Fills a rectangle with colours from top to bottom.</summary>
	/// <param name="edging">Bends the way from one colour to the other; 0 is even.</param>
	public static void DrawGradation(Graphics g, int x, int y, int w, int h, int topColor, int bottomColor, int edging = 0)
	{
		if (w < 1)
			return;
		for (int done = 0; done < h; done += STRIP)
		{
			g.SetColor(Mix(topColor, bottomColor, h, done, edging));
			g.FillRect(x, y + done, w, Math.Min(STRIP, h - done));
		}
	}

	/// <inheritdoc cref="DrawGradation(Graphics, int, int, int, int, int, int, int)"/>
	public static void DrawGradation(Graphics g, Rect rect, int topColor, int bottomColor) =>
		DrawGradation(g, rect.Left, rect.Top, rect.Width, rect.Height, topColor, bottomColor);

	/// <summary>Fills a rectangle with colours from left to right.</summary>
	/// <inheritdoc cref="DrawGradation(Graphics, int, int, int, int, int, int, int)"/>
	[Obsolete("Nothing in the game calls this.")]
	public static void DrawGradationH(Graphics g, int x, int y, int w, int h, int topColor, int bottomColor, int edging)
	{
		if (h < 1)
			return;
		for (int done = 0; done < w; done += STRIP)
		{
			g.SetColor(Mix(topColor, bottomColor, w, done, edging));
			g.FillRect(x + done, y, Math.Min(STRIP, w - done), h);
		}
	}

	/// <summary>A box with two rims, filled from top to bottom.</summary>
	/// <inheritdoc cref="DrawGradation(Graphics, int, int, int, int, int, int, int)"/>
	[Obsolete("Nothing in the game calls this.")]
	public static Rect DrawGradationBox(
		Graphics g, int x, int y, int w, int h, int lineColor1, int lineColor2, int topColor, int bottomColor, int edging)
	{
		DrawRims(g, x, y, w, h, lineColor1, lineColor2);
		DrawGradation(g, x + 2, y + 2, w - 4, h - 4, topColor, bottomColor, edging);
		return new Rect(x, y, w, h);
	}

	/// <summary>A box with a blue and a white rim.</summary>
	[Obsolete("Nothing in the game calls this.")]
	public static Rect DrawGradationBox(Graphics g, int x, int y, int w, int h, int topColor, int bottomColor) =>
		DrawGradationBox(g, x, y, w, h, GRADATION_EDGE, COLOR_WHITE, topColor, bottomColor, GRADATION_EDGING);

	/// <summary>A box with one rim.</summary>
	/// <inheritdoc cref="DrawGradation(Graphics, int, int, int, int, int, int, int)"/>
	[Obsolete("Nothing in the game calls this.")]
	public static Rect DrawGradationBox(
		Graphics g, int x, int y, int w, int h, int lineColor1, int topColor, int bottomColor, int edging)
	{
		g.SetColor(lineColor1);
		g.DrawRect2(x, y, w, h);
		DrawGradation(g, x + 1, y + 1, w - 2, h - 2, topColor, bottomColor, edging);
		return new Rect(x, y, w, h);
	}

	/// <summary>A box with two rims, filled from left to right.</summary>
	/// <inheritdoc cref="DrawGradation(Graphics, int, int, int, int, int, int, int)"/>
	[Obsolete("Nothing in the game calls this.")]
	public static Rect DrawGradationBoxH(
		Graphics g, int x, int y, int w, int h, int lineColor1, int lineColor2, int topColor, int bottomColor, int edging)
	{
		DrawRims(g, x, y, w, h, lineColor1, lineColor2);
		DrawGradationH(g, x + 2, y + 2, w - 4, h - 4, topColor, bottomColor, edging);
		return new Rect(x, y, w, h);
	}

	/// <inheritdoc cref="DrawGradationBox(Graphics, int, int, int, int, int, int)"/>
	[Obsolete("Nothing in the game calls this.")]
	public static Rect DrawGradationBoxH(Graphics g, int x, int y, int w, int h, int topColor, int bottomColor) =>
		DrawGradationBoxH(g, x, y, w, h, GRADATION_EDGE, COLOR_WHITE, topColor, bottomColor, GRADATION_EDGING);

	private static void DrawRims(Graphics g, int x, int y, int w, int h, int lineColor1, int lineColor2)
	{
		g.SetColor(lineColor1);
		g.DrawRect2(x, y, w, h);
		g.SetColor(lineColor2);
		g.DrawRect2(x + 1, y + 1, w - 2, h - 2);
	}

	private static int Mix(int from, int to, int length, int position, int edging)
	{
		return Graphics.GetColorOfRGB(Channel(16), Channel(8), Channel(0));

		int Channel(int shift) =>
			(int)Graph.Easing<float>(from >> shift & 255, to >> shift & 255, length, position, edging);
	}
}
