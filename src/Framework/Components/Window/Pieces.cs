using System;
using R.Framework;
using zorva.framework.util;
using zorva.vessa.type;
using zorva.vessa.ui;

namespace zorva.framework.component;

// What windows are drawn of. Each piece is stretched to its size.
public static partial class Window
{
	/// <summary>The layer with the right bottom corner of a frame.</summary>
	private const int CORNER = 8;

	/// <summary>What a title leaves free at both ends of its bar, where the arrows for pages are.</summary>
	private const int TITLE_SIDE = 10;

	private static readonly Font font_ = new();

	/// <summary>Draws a frame, and a title bar if there is a title.</summary>
	public static void DrawWindow(Graphics g, int x, int y, int width, int height, string title) =>
		DrawWindow(g, x, y, width, height, title, out _);

	/// <param name="titleRect">The title bar; empty without a title.</param>
	/// <inheritdoc cref="DrawWindow(Graphics, int, int, int, int, string)"/>
	public static void DrawWindow(Graphics g, int x, int y, int width, int height, string title, out Rect titleRect)
	{
		Seb art = Component.Window;
		titleRect = Rect.Null;
		art.DrawRectLayer(g, x, y, width, height, 0, 0);
		if (title == null)
			return;
		Rect left = art.GetBRect(0, TITLE_HEAD);
		// The bar keeps its distance from the right edge, too.
		int barWidth = width - art.GetBRect(0, CORNER).Right + art.GetBRect(0, TITLE_HEAD + 2).Right - left.X;
		titleRect = new Rect(x + left.X, y + left.Y, barWidth, left.Height);
		art.DrawHorizontalLayer(g, titleRect.X, titleRect.Y, barWidth, 0, TITLE_HEAD);
		g.SetColor(GetColor(art, 3, 0));
		int textTop = titleRect.Y + (left.Height - GetFontHeight(g) + 1) / 2;
		g.DrawText(title, titleRect.X + TITLE_SIDE, textTop, barWidth - 2 * TITLE_SIDE, Graphics.ANCHOR_CENTER);
	}

	/// <summary>Draws a box for a window's content.</summary>
	public static void DrawBox(Graphics g, int x, int y, int width, int height) =>
		Component.Box.DrawRectLayer(g, x, y, width, height, 0, 0);

	/// <summary>Draws a speech bubble without a tail.</summary>
	public static void DrawTalk(Graphics g, int x, int y, int width, int height) =>
		DrawTalk(g, x, y, width, height, new Point(x + width / 2, y + height / 2, 0));

	/// <summary>Draws a speech bubble.</summary>
	/// <param name="fukiPosition">Who speaks: the tail points there. Within the bubble it has none.</param>
	public static void DrawTalk(Graphics g, int x, int y, int width, int height, Point fukiPosition)
	{
		Seb art = Component.Talk;
		Rect bubble = new(x, y, width, height);
		art.DrawRectLayer(g, x, y, width, height, 0, 0);
		int dir = GetTail(bubble, fukiPosition);
		if (dir == NONE)
			return;
		// Tails lie at the edges of a bubble that is as large as its picture, and move with the edges.
		Rect tail = art.GetBRect(0, TITLE_HEAD + dir);
		Rect corner = art.GetBRect(0, CORNER);
		if (dir is Dir.UP or Dir.DOWN)
			x = ZvUtil.Clamp(fukiPosition.X, x, x + width - 2 * tail.X - tail.Width);
		else
			y = ZvUtil.Clamp(fukiPosition.Y, y, y + height - 2 * tail.Y - tail.Height);
		if (dir == Dir.DOWN)
			y = bubble.Bottom - corner.Bottom;
		else if (dir == Dir.RIGHT)
			x = bubble.Right - corner.Right;
		art.Draw(g, x, y, 0, TITLE_HEAD + dir);
	}

	/// <summary>The edge from which a bubble's tail points to somebody; -1 for none.</summary>
	private static int GetTail(in Rect bubble, Point to)
	{
		bool inColumns = to.X >= bubble.X && to.X < bubble.Right;
		bool inRows = to.Y >= bubble.Y && to.Y < bubble.Bottom;
		if (inColumns && inRows)
			return NONE;
		if (inColumns)
			return to.Y > bubble.Center.Y ? Dir.DOWN : Dir.UP;
		if (inRows)
			return to.X > bubble.Center.X ? Dir.RIGHT : Dir.LEFT;
		int dx = to.X >= bubble.Right ? to.X - bubble.Right + 1 : to.X - bubble.X - 1;
		int dy = to.Y >= bubble.Bottom ? to.Y - bubble.Bottom + 1 : to.Y - bubble.Y - 1;
		if (Math.Abs(dx) < Math.Abs(dy))
			return dy < 0 ? Dir.UP : Dir.DOWN;
		return dx < 0 ? Dir.LEFT : Dir.RIGHT;
	}

	internal static int GetFontHeight(Graphics g) => g.GetFont(font_).GetHeight();
}
