using System;
using java.lang;
using java.util;
using zorva.framework.util;
using zorva.vessa.type;
using zorva.vessa.ui;

namespace ui;

/// <summary>Small helpers of the game.</summary>
public partial class Util : ZvUtil
{
	/// <summary>For whatever isn't part of a game, whose own numbers must come again when it is loaded.</summary>
	public static readonly JRandom random = new(JSystem.CurrentTimeMillis());

	/// <summary>From 0 to n - 1.</summary>
	[Obsolete("Nothing in the game calls this.")]
	public static int Random2(int n) => random.NextInt() % n;

	/// <summary>The frame of one of several animations that begin one after the other.</summary>
	/// <param name="span">Frames between two of them.</param>
	public static int GetAnimationFrame(int frame, int span, int index) => Math.Max(frame - span * index, 0);

	/// <summary>Fills a rectangle with copies of a frame.</summary>
	/// <param name="width">-1 for the frame's own; likewise the height.</param>
	[Obsolete("Nothing in the game calls this.")]
	public static void DrawSebRepeat(Graphics g, int x, int y, Seb seb, int frame, int width, int height)
	{
		Rect tile = seb.GetBRect(frame);
		width = width == -1 ? tile.Width : width;
		height = height == -1 ? tile.Height : height;
		g.ClipRect(x, y, width, height, true);
		for (int left = x; left < x + width; left += tile.Width)
		{
			for (int top = y; top < y + height; top += tile.Height)
				seb.Draw(g, left, top, frame, -1);
		}
		g.PopClip();
	}
}
