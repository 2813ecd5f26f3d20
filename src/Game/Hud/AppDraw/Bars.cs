using System;
using form;
using R;
using zorva.vessa.ui;

namespace ui;

// Plain bars. They begin to fill with the first bit of what they count.
public static partial class AppDraw
{
	/// <summary>A bar with a rim.</summary>
	public static void DrawGaugeBar(
		Graphics g, int x, int y, int w, int h, long val, long max, int border_color, int back_color, int gauge_color)
	{
		GUtil.FillRect2(g, x, y, w, h, border_color, back_color);
		GUtil.FillRect(g, x + 1, y + 1, GetBarFill(val, max, w - 2), h - 2, gauge_color);
	}

	/// <summary>A bar without a rim.</summary>
	public static void DrawGaugeBar2(Graphics g, int x, int y, int w, int h, int val, int max, int back_color, int gauge_color)
	{
		GUtil.FillRect(g, x, y, w, h, back_color);
		GUtil.FillRect(g, x, y, GetBarFill(val, max, w), h, gauge_color);
	}

	/// <summary>How happy the guest of a tour is, and how near that is to a success.</summary>
	public static void DrawGaugeJoy(Graphics g, int x, int y, int w, int h, int val, int max) =>
		DrawGaugeBar(g, x, y, w, h, val, max, Paper.FRAME, Paper.PLAIN, Paper.JOY);

	/// <summary>A painted bar of any width.</summary>
	/// <param name="colorIndex">One of its colours.</param>
	public static void DrawGaugeBar3(Graphics g, int x, int y, int w, int val, int max, int colorIndex)
	{
		Com.Gauge.DrawHorizontalLayer(g, x, y, w, 0, 0);
		int fill = GetBarFill(val, max, w - 2);
		if (fill > 0)
			Com.Gauge.DrawRepeat(g, x + 1, y + 1, fill, -1, colorIndex + 1);
	}

	private static int GetBarFill(long val, long max, int full) => val > 0 && max > 0 ? Math.Max(GetFill(val, max, full), 1) : 0;
}
