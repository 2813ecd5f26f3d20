using System;
using form;
using zorva.vessa.type;
using zorva.vessa.ui;

namespace ui;

// Boxes of plain colours. What returns a rectangle returns the whole box, with its rims.
public partial class GUtil
{
	private const int CORNER = 3;

	private const int ROUND_FILL = unchecked((int)0xFFF0F9FF);

	public static Rect FillRect(Graphics g, int x, int y, int w, int h, int color) => FillRings(g, x, y, w, h, [color]);

	public static Rect FillRect(Graphics g, Rect rect, int color) => FillRect(g, rect.Left, rect.Top, rect.Width, rect.Height, color);

	/// <summary>Draws a strip for a text on a picture, through which the picture shines.</summary>
	public static void DrawPaleStrip(Graphics g, Rect rect)
	{
		g.PushRenderMode(Graphics.OP_ADD, 200, 55);
		FillRect(g, rect, Paper.PLAIN);
		g.PopRenderMode();
	}

	/// <summary>Fills a box with a rim.</summary>
	/// <param name="color1">That of the rim; the colours go from outside to inside.</param>
	public static Rect FillRect2(Graphics g, int x, int y, int w, int h, int color1, int color2) =>
		FillRings(g, x, y, w, h, [color1, color2]);

	/// <inheritdoc cref="FillRect2(Graphics, int, int, int, int, int, int)"/>
	public static Rect FillRect2(Graphics g, Rect rect, int color1, int color2) =>
		FillRect2(g, rect.Left, rect.Top, rect.Width, rect.Height, color1, color2);

	/// <summary>Fills a box with two rims.</summary>
	/// <inheritdoc cref="FillRect2(Graphics, int, int, int, int, int, int)"/>
	public static Rect FillRect3(Graphics g, int x, int y, int w, int h, int color1, int color2, int color3) =>
		FillRings(g, x, y, w, h, [color1, color2, color3]);

	/// <summary>Fills a box with three rims.</summary>
	/// <inheritdoc cref="FillRect2(Graphics, int, int, int, int, int, int)"/>
	public static Rect FillRect4(Graphics g, int x, int y, int w, int h, int color1, int color2, int color3, int color4) =>
		FillRings(g, x, y, w, h, [color1, color2, color3, color4]);

	/// <summary>The box that windows have for their contents.</summary>
	/// <param name="head">Makes no difference.</param>
	public static Rect DrawBox3(Graphics g, int BoxX1, int BoxY1, int w, int h, int head) =>
		FillRect3(g, BoxX1, BoxY1, w, h, Paper.EDGE, Paper.LABEL, Paper.PLAIN);

	/// <summary>The box that windows have for their contents, between two corners.</summary>
	/// <inheritdoc cref="DrawBox3"/>
	public static Rect DrawBox2(Graphics g, int BoxX1, int BoxY1, int BoxX2, int BoxY2, int head) =>
		DrawBox3(g, BoxX1, BoxY1, BoxX2 - BoxX1, BoxY2 - BoxY1, head);

	/// <summary>A box with round corners, between two of its corners.</summary>
	/// <param name="head">Makes no difference.</param>
	[Obsolete("Nothing in the game calls this.")]
	public static void DrawBox(Graphics g, float BoxX1, float BoxY1, float BoxX2, float BoxY2, int head, int color)
	{
		const int SIDE = 2 * CORNER;
		float width = BoxX2 - BoxX1;
		g.SetColor(color);
		g.FillRect(BoxX1 + CORNER, BoxY1, width - SIDE, CORNER);
		g.FillRect(BoxX1, BoxY1 + CORNER, width, BoxY2 - BoxY1 - SIDE);
		g.FillRect(BoxX1 + CORNER, BoxY2 - CORNER, width - SIDE, CORNER);
		g.FillArc(BoxX1, BoxY1, SIDE, SIDE, 90, 90);
		g.FillArc(BoxX2 - SIDE, BoxY1, SIDE, SIDE, 0, 90);
		g.FillArc(BoxX2 - SIDE, BoxY2 - SIDE, SIDE, SIDE, 270, 90);
		g.FillArc(BoxX1, BoxY2 - SIDE, SIDE, SIDE, 180, 90);
	}

	/// <summary>A pale box with round corners, between two of its corners.</summary>
	/// <inheritdoc cref="DrawBox(Graphics, float, float, float, float, int, int)"/>
	[Obsolete("Nothing in the game calls this.")]
	public static void DrawBox(Graphics g, int x, int y, int r, int b) => DrawBox(g, x, y, r, b, 0, ROUND_FILL);

	[Obsolete("Nothing in the game calls this.")]
	public static void DrawBox(Graphics g, float x, float y, float w, float h, int color) => DrawBox(g, x, y, x + w, y + h, 0, color);

	/// <summary>A box with round corners, for a caption.</summary>
	[Obsolete("Nothing in the game calls this.")]
	public static Rect DrawBoxCaption(Graphics g, int x, int y, int w, int h, int color1)
	{
		DrawBox(g, (float)x, y, w, h, color1);
		return new Rect(x, y, w, h);
	}

	/// <summary>A box with round corners, for a caption, with a rim of the first colour.</summary>
	[Obsolete("Nothing in the game calls this.")]
	public static Rect DrawBoxCaption2(Graphics g, int x, int y, int w, int h, int color1, int color2)
	{
		DrawBox(g, (float)x, y, w, h, color1);
		DrawBox(g, x + 1f, y + 1, w - 2, h - 2, color2);
		return new Rect(x, y, w, h);
	}

	/// <summary>Dashes of 4 pixels with gaps of 2, from left to right.</summary>
	[Obsolete("Nothing in the game calls this.")]
	public static void DrawDotLine(Graphics g, int x1, int y1, int x2, int y2, int color)
	{
		const int STEP = 6;
		g.SetColor(color);
		for (int x = x1; x < x2; x += STEP)
			g.DrawLine(x, y1, x + 3, y2, 1);
	}

	/// <param name="size">On each side.</param>
	public static Rect ExpandRect(Rect rect, int size) =>
		new(rect.Left - size, rect.Top - size, rect.Width + 2 * size, rect.Height + 2 * size);

	/// <inheritdoc cref="ExpandRect"/>
	public static Rect ContractRect(Rect rect, int size) => ExpandRect(rect, -size);

	/// <summary>Cuts columns out of a rectangle, from its left edge on. They may reach beyond its right one.</summary>
	/// <param name="sapce">Between two of them.</param>
	public static Rect[] SplitRectH(Rect rect, int sapce, int[] width)
	{
		int x = rect.Left - sapce;
		return Array.ConvertAll(width, size =>
		{
			Rect column = new(x + sapce, rect.Top, size, rect.Height);
			x = column.Right;
			return column;
		});
	}

	/// <summary>Cuts rows out of a rectangle, from its upper edge on. They may reach beyond its lower one.</summary>
	/// <inheritdoc cref="SplitRectH"/>
	public static Rect[] SplitRectV(Rect rect, int sapce, int[] height)
	{
		int y = rect.Top - sapce;
		return Array.ConvertAll(height, size =>
		{
			Rect row = new(rect.Left, y + sapce, rect.Width, size);
			y = row.Bottom;
			return row;
		});
	}

	/// <summary>Draws rims from outside to inside, and fills what they leave.</summary>
	private static Rect FillRings(Graphics g, int x, int y, int w, int h, ReadOnlySpan<int> colors)
	{
		int last = colors.Length - 1;
		for (int i = 0; i < last; i++)
		{
			g.SetColor(colors[i]);
			g.DrawRect2(x + i, y + i, w - 2 * i, h - 2 * i);
		}
		g.SetColor(colors[last]);
		g.FillRect(x + last, y + last, w - 2 * last, h - 2 * last);
		return new Rect(x, y, w, h);
	}
}
