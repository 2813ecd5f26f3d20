using System;
using form;
using R;
using zorva.framework.util;
using zorva.vessa.type;
using zorva.vessa.ui;

namespace ui;

// Gauges. None looks full before it is. Without a maximum there is nothing to fill.
public static partial class AppDraw
{
	private static readonly Word SATISFIED =
		new("満足 ", 0, 0, 22, Graphics.GetColorOfRGB(255, 178, 194), Graphics.GetColorOfRGB(75, 60, 41), 11, 0.8f);

	/// <summary>How happy a guest is, as a tube that fills from below.</summary>
	/// <param name="x">Its middle.</param>
	/// <param name="lv">How often it was full; shown when it is above 0.</param>
	/// <param name="right">Is <paramref name="x"/> its right edge?</param>
	/// <param name="force_lv">Show 0 too?</param>
	/// <param name="dlg">Is it in a window? There, its label needs no plate.</param>
	/// <returns>The middle of the tube.</returns>
	public static int DrawGaugeManzoku(Graphics g, int x, int y, int val, int max, int lv, bool right, bool force_lv, bool dlg)
	{
		bool times = force_lv || lv > 0;
		int label = Com.StrManzoku.GetBRect().Width;
		int tube = Com.GaugeManzoku.GetBRect(0).Width;
		int height = Com.GaugeManzoku.GetBRect(1).Height;
		int width = label + tube + 1;
		if (times)
			width += GUtil.GetFig(lv) * Num.NumYellow.GetBRect(0).Width + Num.NumYellow.GetBRect(GUtil.NUM_FRAME_KAI).Width;
		int left = right ? x - width : x - width / 2;
		DrawSatisfied(g, left, left + (label + tube + 1) / 2, y, right || dlg);

		int tubeLeft = left + label + 1;
		Com.GaugeManzoku.Draw(g, tubeLeft, y, 0, -1);
		int fill = GetFill(val, max, height);
		g.PushImageClip(tubeLeft, y + height - fill + 1, tube, fill + 1);
		Com.GaugeManzoku.Draw(g, tubeLeft, y + 1, 1, -1);
		g.PopImageClip();
		if (times)
			GraphicsUtil.DrawNumImage(g, Num.NumYellow, "", lv, GUtil.NUM_KAI, tubeLeft + tube + 2, y + 2, 0, Graphics.ANCHOR_LEFT);
		return left + label + tube / 2;
	}

	/// <summary>How far it is to the next level.</summary>
	/// <param name="str_exp">With a label?</param>
	[Obsolete("Nothing in the game calls this.")]
	public static void DrawGaugeEXP(Graphics g, float x, float y, int w, int val, int max, bool str_exp)
	{
		const int LABEL = 0;
		const int BACK = 2;
		const int FILL = 4;
		if (str_exp)
		{
			Com.GaugeExp.Draw(g, x, y, LABEL, -1);
			x += 14;
		}
		Com.GaugeExp.Draw(g, x, y, BACK - 1, -1);
		Com.GaugeExp.DrawRepeat(g, x + 1, y, w - 2, -1, BACK);
		int fill = GetFill(val, max, w - 2);
		if (fill > 0)
			Com.GaugeExp.DrawRepeat(g, x + 1, y + 1, fill, -1, FILL);
		Com.GaugeExp.Draw(g, x + w - 1, y, BACK + 1, -1);
	}

	/// <returns>Its right edge.</returns>
	[Obsolete("Nothing in the game calls this.")]
	public static float DrawGaugeDoubutsu(Graphics g, float x, float y, int val, int max) =>
		x + DrawFilled(g, Com.GaugeDoubutsu, x, y, 3, 3, val, max);

	/// <summary>How hard something is.</summary>
	public static void DrawGaugeNanido(Graphics g, float x, float y, int val, int max) =>
		DrawFilled(g, Com.GaugeNanido, x, y, 2, 2, val, max);

	/// <summary>How popular the camp is.</summary>
	public static void DrawGaugeNinki(Graphics g, float x, float y, int val, int max) =>
		DrawFilled(g, Com.GaugePopular, x, y, 18, 6, val, max);

	/// <summary>Three arrows, each of which fills from below.</summary>
	[Obsolete("Nothing in the game calls this.")]
	public static void DrawGaugeYazirushi(Graphics g, float x, float y, int ryouri_value, int max)
	{
		const int ARROWS = 3;
		const int FILLED = 0;
		const int EMPTY = 1;
		const int FULL = 2;
		Rect arrow = Com.GaugeYazirushi.GetBRect(FILLED);
		x -= (ARROWS * arrow.Width + 1) / 2 + 5;
		for (int i = 0; i < ARROWS; i++, x += arrow.Width)
		{
			bool full = max > 0 && ryouri_value >= max / ARROWS * (i + 1);
			Com.GaugeYazirushi.Draw(g, x, y - 3, full ? FULL : EMPTY, -1);
			int height = max < 1 ? 0 : ryouri_value * ARROWS * arrow.Height / max - i * arrow.Height;
			if (full || height < 1)
				continue;
			g.PushImageClip((int)x, (int)y - 2 + arrow.Height - height, arrow.Width, height);
			Com.GaugeYazirushi.Draw(g, x, y - 3, FILLED, -1);
			g.PopImageClip();
		}
	}

	/// <summary>One mark for each point.</summary>
	/// <param name="anchor">Which end or middle of the row <paramref name="x"/> is.</param>
	[Obsolete("Nothing in the game calls this.")]
	public static void DrawGaugePlus(Graphics g, float x, float y, int value, int anchor)
	{
		int width = Num.GaugePlus.GetBRect(0).Width;
		if ((anchor & Graphics.ANCHOR_RIGHT) != 0)
		{
			for (int i = 0; i < value; i++)
				Num.GaugePlus.DrawAnchor(g, x - i * width, y, (i + 1) % 2, Graphics.ANCHOR_RIGHT);
			return;
		}
		if ((anchor & Graphics.ANCHOR_CENTER) != 0)
			x -= value * width / 2;
		for (int i = 0; i < value; i++)
			Num.GaugePlus.Draw(g, x + i * width, y, i % 2, -1);
	}

	/// <summary>How excited somebody is.</summary>
	/// <param name="x">Its right edge, nearly.</param>
	[Obsolete("Nothing in the game calls this.")]
	public static void DrawGaugeTensyon(Graphics g, float x, float y, int value, int max)
	{
		Com.IconOnpu.DrawAnchor(g, x - 28, y - 4, 0, Graphics.ANCHOR_LEFT);
		DrawGaugeEXP(g, (int)(x - 28) + 14, (int)y, 30, value, max, false);
	}

	/// <summary>A row of pips.</summary>
	/// <param name="blend">How much those that are lit glow; 0 for not at all.</param>
	[Obsolete("Nothing in the game calls this.")]
	public static void DrawGaugeTec(Graphics g, int x, int y, int val, int max, int blend) => DrawPips(g, Com.Tec, x, y, val, max, blend);

	/// <inheritdoc cref="DrawGaugeTec"/>
	[Obsolete("Nothing in the game calls this.")]
	public static void DrawGaugeTec2(Graphics g, int x, int y, int val, int max, int blend) =>
		DrawPips(g, Com.Tec2, x, y, val, max, blend);

	/// <summary>A bar that is filled five times, each time in another colour.</summary>
	/// <param name="x">Its middle.</param>
	[Obsolete("Nothing in the game calls this.")]
	public static void DrawSeisakubutsuGauge(Graphics g, float x, float y, int val, int max)
	{
		const int STAGES = 5;
		Com.Gauge00.DrawAnchor(g, x, y, 0, Graphics.ANCHOR_CENTER);
		int step = max / STAGES;
		if (step < 1)
			return;
		int stage = Math.Min(val / step, STAGES);
		(float left, float top) = (x - Com.Gauge00.GetBRect(0).Width / 2 + 2, y + 2);
		if (stage > 0)
			Com.Gauge00.Draw(g, left, top, stage, -1);
		if (stage < STAGES)
			DrawClipped(g, Com.Gauge00, stage + 1, left, top, val % step * Com.Gauge00.GetBRect(1).Width / step);
	}

	/// <summary>A small painted bar, as above what is being built.</summary>
	/// <param name="x">Its middle.</param>
	/// <param name="frame">The colour of the fill.</param>
	public static void DrawGauge00(Graphics g, float x, float y, long val, long max, int frame)
	{
		Com.Gauge00.DrawAnchor(g, x, y, 0, Graphics.ANCHOR_CENTER);
		if (max > 0)
		{
			DrawClipped(
				g, Com.Gauge00, frame, x - Com.Gauge00.GetBRect(0).Width / 2 + 2, y + 2, (int)(val * Com.Gauge00.GetBRect(1).Width / max));
		}
	}

	/// <summary>A gauge on the map.</summary>
	/// <param name="x">Its middle.</param>
	/// <param name="seb">Its number among the pictures of the game.</param>
	[Obsolete("Nothing in the game calls this.")]
	public static void DrawGaugeKaitaku(Graphics g, float x, float y, int val, int max, int seb, float depth)
	{
		Seb gauge = R.Game.seb[seb];
		Rect size = gauge.GetBRect(0);
		x -= size.Width / 2;
		gauge.Render(g, x, y, depth, 1);
		int fill = max < 1 ? 0 : val * Com.Gauge00.GetBRect(1).Width / max;
		if (fill < 1)
			return;
		g.PushImageClip((int)x, (int)y, fill, size.Height);
		gauge.Render(g, x, y, depth + 1, 0);
		g.PopImageClip();
	}

	/// <summary>A row of stars.</summary>
	[Obsolete("Nothing in the game calls this.")]
	public static void DrawGaugeStar(Graphics g, int x, int y, int val, int max)
	{
		for (int i = 0; i < max; i++)
			Com.Star00.Draw(g, x + i * Com.Star00.GetBRect(0).Width, y, i < val ? 1 : 0, -1);
	}

	/// <summary>How much of a gauge is filled.</summary>
	/// <param name="full">All of it.</param>
	private static int GetFill(long val, long max, int full)
	{
		if (max < 1)
			return 0;
		int fill = (int)Math.Clamp(val * full / max, 0, full);
		return fill == full && val < max ? full - 1 : fill;
	}

	/// <summary>Draws frame 0 of a gauge, and over it as much of frame 1 as is filled.</summary>
	/// <returns>The width of frame 1.</returns>
	private static int DrawFilled(Graphics g, Seb gauge, float x, float y, int fillX, int fillY, int val, int max)
	{
		gauge.Draw(g, x, y, 0, -1);
		int width = gauge.GetBRect(1).Width;
		DrawClipped(g, gauge, 1, x + fillX, y + fillY, GetFill(val, max, width));
		return width;
	}

	private static void DrawClipped(Graphics g, Seb gauge, int frame, float x, float y, int width)
	{
		if (width < 1)
			return;
		g.PushImageClip((int)x, (int)y, width, gauge.GetBRect(frame).Height);
		gauge.Draw(g, x, y, frame, -1);
		g.PopImageClip();
	}

	/// <summary>They overlap by a pixel.</summary>
	private static void DrawPips(Graphics g, Seb pips, int x, int y, int val, int max, int blend)
	{
		const int LIT = 0;
		const int UNLIT = 1;
		for (int i = 0; i < max; i++, x += pips.GetBRect(LIT).Width - 1)
		{
			if (i >= val || blend != 0)
				pips.Draw(g, x, y, UNLIT, -1);
			if (i >= val)
				continue;
			pips.Draw(g, x, y, LIT, -1);
			if (blend == 0)
				continue;
			g.PushRenderMode(Graphics.OP_ADD, blend, 192);
			pips.Draw(g, x, y, LIT, -1);
			g.PopRenderMode();
		}
	}

	/// <param name="middle">Of the label and the tube.</param>
	/// <param name="window">Without a plate?</param>
	private static void DrawSatisfied(Graphics g, int left, int middle, int y, bool window)
	{
		const int PLATE = 2;
		if (!window)
			Com.GaugeManzoku.DrawAnchor(g, middle - 1, y + 3, PLATE, Graphics.ANCHOR_CENTER);
		if (!MyFormBase.LanguageAddVersion())
		{
			if (window)
				Com.StrManzoku.Draw(g, left - 2, y + 1, 0, -1);
		}
		else if (window)
			DrawWordOnMap(g, SATISFIED, left - 2, y + 6);
		else
			DrawWordOnMap(g, SATISFIED, left + 1, y + 7);
	}
}
