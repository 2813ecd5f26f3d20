using zorva.vessa.m3d4.util3d;
using zorva.vessa.surface;
using zorva.vessa.type;
using zorva.vessa.ui;
using zorva.vessa.util;
using Art = R.Framework.System;

namespace zorva.framework.view;

// What is drawn of things while they are registered: bars, arrows, and the light on those that can be touched or are.
public partial class ZvGameView
{
	/// <summary>The size that the view's own sprites are drawn in.</summary>
	private const float ART_SCALE = ZvGamePad.ART_SCALE;

	/// <summary>Frames of a pulse of a highlighted thing.</summary>
	private const int PULSE_FRAMES = 45;

	/// <summary>Frames between the two states of a blinking outline.</summary>
	private const int BLINK_FRAMES = 12;

	/// <summary>Frames drawn so far, which highlights pulse by.</summary>
	private int loopFrame_;

	/// <summary>The colour of highlighted things.</summary>
	public static int TOUCH_RECT_COLOR { get; set; } = Graphics.GetColorOfRGB(239, 154, 22);

	/// <summary>Draws what belongs to a kind of things.</summary>
	/// <param name="area">What was asked for; becomes what can be touched.</param>
	/// <param name="option">Gets what the kind needs for being dragged.</param>
	private void DrawControl(Graphics g, int id, int value, ref RectF area, ref TouchOption option)
	{
		switch (id)
		{
			case ID_TRACKBAR:
				DrawTrack(g, value, ref area, option);
				break;
			case ID_PLUS or ID_MINUS:
				int frame = (id == ID_PLUS ? 0 : 2) + (CheckTouch(id, value) ? 1 : 0);
				ZvGamePad.Draw(g, area.Center.X, area.Center.Y, Art.PlusMinus, frame, CENTERED, ART_SCALE);
				break;
			case ID_VSCROLLBAR or ID_VSCROLLBAR2 or ID_VSCROLLBAR3:
				DrawScrollBar(g, id, value, ref area, option);
				break;
		}
	}

	/// <summary>Draws a track bar. Its thumb can be touched.</summary>
	private static void DrawTrack(Graphics g, int value, ref RectF area, TouchOption option)
	{
		const int HEIGHT = 4;
		const int REACH_LEFT = 15;
		const int REACH_RIGHT = 8;
		float middle = area.Y + (area.Height - HEIGHT) * 0.5f;
		g.SetColor(87, 48, 58);
		g.FillRect(area.X + 1, middle, area.Width - 2, HEIGHT);
		g.FillRect(area.X, middle + 1, area.Width, HEIGHT / 2);
		RectF thumb = ZvGamePad.GetBRect(Art.Track, 0);
		float end = area.Right - thumb.Width + 1;
		float x = Graph.Easing(area.X - 1, end, option.dragCell[4] - 1, Get(value), 0);
		ZvGamePad.Draw(g, x, middle + (HEIGHT - thumb.Height) * 0.5f, Art.Track, 0, 0, ART_SCALE);
		area = new RectF(x, area.Y, thumb.Width, area.Height);
		option.Margin(REACH_LEFT, REACH_RIGHT, 0, 0);
	}

	/// <summary>
	/// Draws a vertical scroll bar. Its thumb can be touched. Once it is held it follows a finger that strays, and the mouse wherever it goes.
	/// </summary>
	private void DrawScrollBar(Graphics g, int id, int value, ref RectF area, TouchOption option)
	{
		const int THUMB_WIDTH = 5;
		(int total, int visible) = (option.args[0], option.args[1]);
		bool held = total > visible && CheckFirstTouch(id, value);
		if (held)
			ClearMarker();
		addScrollMargin_ = option.Check(TouchOption.FLAG_SCROLL_BAR_ADD_MARGIN);
		if (id == ID_VSCROLLBAR3)
			return;
		int[] thumb = DrawVerticalScroll(
			g, (int)area.X, (int)area.Y, (int)area.Width, (int)area.Height, Get(value), total - 1, visible, held,
			id == ID_VSCROLLBAR2 ? 1 : 0);
		if (!held)
		{
			area = new RectF(area.X, thumb[0], THUMB_WIDTH, thumb[1]);
			return;
		}
		AddFlags(option, TouchOption.FLAG_CANCEL_SCREEN_LIMIT | TouchOption.FLAG_MAX_PRIORITY);
		float ratio = g.GetScale() / GetScaleRatio();
		if (visible == 1)
		{
			option.DragCell(
				(int)(ratio * (area.X + g.GetOriginFX())), (int)(ratio * (area.Y + g.GetOriginFY())), (int)(ratio * area.Width),
				(int)(ratio * area.Height), 0, total);
		}
		else
		{
			float step = (area.Height - thumb[1]) / (total - visible);
			option.dragGridH = step > 0 ? ratio * step : 1;
		}
		area = new RectF(area.X - 30, -1000, 125, 2000);
		option.MouseMargin(1000, 1000, 0, 0);
	}

	/// <summary>Is it drawn as an arrow?</summary>
	private static bool IsArrow(int id) => id is ID_DLGPAGE or ID_ARROW or (>= ID_ARROWPRESS and <= ID_PAGE_R);

	private static bool IsLeftArrow(int id, int direction) => id switch
	{
		ID_ARROWPRESS_L or ID_PAGE_L => true,
		ID_ARROWPRESS_R or ID_PAGE_R => false,
		_ => direction is Dir.UP or Dir.LEFT,
	};

	/// <summary>Draws an arrow with its middle at a point.</summary>
	/// <param name="option">
	/// Lets fingers reach farther to the side it points to, save for arrows of dialogs, whose kind has margins. Most arrows sway; the mouse that
	/// holds one doesn't lose it by that.
	/// </param>
	/// <returns>Where it is.</returns>
	private RectF PaintArrow(Graphics g, int id, float x, float y, int direction, int value, ref TouchOption option)
	{
		const int SWAY = 3;
		const int NEAR = 10;
		const int FAR = 30;
		bool left = IsLeftArrow(id, direction);
		int frame = left ? 0 : 2;
		RectF size = ZvGamePad.GetBRect(Art.Arrow, frame);
		ZvGamePad.Draw(g, x, y, Art.Arrow, CheckTouch(id, value) ? frame + 1 : frame, CENTERED, ART_SCALE);
		RectF area = new(x - size.Width / 2, y - size.Height / 2, size.Width, size.Height);
		if (id == ID_DLGPAGE)
			return area;
		option ??= TouchOption.Create();
		int[] margin = option.margin ?? noMargin_;
		option.Margin(margin[0] + (left ? FAR : NEAR), margin[1] + (left ? NEAR : FAR), margin[2] + NEAR, margin[3] + NEAR)
			.MouseMargin(SWAY, SWAY, 0, 0);
		return area;
	}

	/// <summary>Draws the light on a thing that was marked, can be touched or is touched.</summary>
	private void DrawHighlight(Graphics g, int id, int value, in RectF area, TouchOption option)
	{
		int color = g.GetColor();
		if (option.Check(TouchOption.FLAG_MARKER) && !IsTouch() && CheckMarker(id, value))
		{
			AddDelayPaintBuffer(
				g, MARKER_AROUND, (int)(area.X + g.GetOriginFX()), (int)(area.Y + g.GetOriginFY()), (int)area.Width, (int)area.Height);
		}
		if (option.Check(TouchOption.FLAG_TOUCH_F_RECT) && (value == 0 || Get(value) != TouchValue.NumberOf(value)))
		{
			int light = (int)(96 * FastMath.Sin(loopFrame_ % PULSE_FRAMES * 180 / PULSE_FRAMES));
			Fill(g, area, option, TOUCH_RECT_COLOR, light, 255 - light);
		}
		if (option.Check(TouchOption.FLAG_TOUCH_RECT))
		{
			int inset = loopFrame_ / BLINK_FRAMES % 2;
			g.SetColor(TOUCH_RECT_COLOR);
			g.DrawRect2(area.X + inset, area.Y + inset, area.Width - 2 * inset, area.Height - 2 * inset);
		}
		if (option.Check(TouchOption.FLAG_TOUCH_LIGHT) && CheckTouch(id, value))
			Fill(g, area, option, Graphics.WHITE, 64, 255);
		g.SetColor(color);
	}

	/// <summary>Fills a thing, or the part of it that its option names.</summary>
	private static void Fill(Graphics g, RectF area, TouchOption option, int color, int srcRatio, int dstRatio)
	{
		if (option.args is [int x, int y, int width, int height, ..])
			area = new RectF(x, y, width, height);
		g.PushRenderMode(Graphics.OP_ADD, srcRatio, dstRatio);
		// Without their corners, which are round.
		const int CORNER = 2;
		g.FillRect(area.X + CORNER, area.Y, area.Width - 2 * CORNER, CORNER, color);
		g.FillRect(area.X, area.Y + CORNER, area.Width, area.Height - 2 * CORNER, color);
		g.FillRect(area.X + CORNER, area.Y + area.Height - CORNER, area.Width - 2 * CORNER, CORNER, color);
		g.PopRenderMode();
	}
}
