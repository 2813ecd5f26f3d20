using System;
using R.Framework;
using zorva.framework.component;
using zorva.vessa.surface;
using zorva.vessa.type;
using zorva.vessa.ui;
using Art = R.Framework.System;

namespace zorva.framework.view;

// Small things that every window needs. Each is drawn and registered by one call.
public partial class ZvGameView
{
	private const int CENTERED = Graphics.ANCHOR_CENTER | Graphics.ANCHOR_MIDDLE;

	private readonly int[] drawVerticalScroll_tmp = new int[2];

	/// <summary>Draws a scroll bar.</summary>
	/// <param name="value">Where it stands, from 0 to <paramref name="maximum"/>.</param>
	/// <param name="largeChange">How much is in view.</param>
	/// <param name="touch">Is it lit?</param>
	/// <param name="type">0 for a bar that stands out by a pixel to both sides.</param>
	/// <returns>Top and height of its thumb. It is the same array every time.</returns>
	public int[] DrawVerticalScroll(
		Graphics g, int x, int y, int w, int h, int value, int maximum, int largeChange, bool touch, int type)
	{
		const int THUMB_WIDTH = 6;
		const int END = 2;
		if (type == 0)
			(x, w) = (x - 1, w + 2);
		x += (w - THUMB_WIDTH) / 2 + Window.ScrollOffset;
		DrawTower(g, x + 1, y, h, 0);
		int range = Math.Max(Math.Max(maximum, largeChange - 1) + 1, 1);
		int top = y + h * value / range;
		int length = Math.Max(Math.Min(h * largeChange / range, y + h - top), 2 * END);
		DrawTower(g, x, top, length, touch ? 6 : 3);
		(drawVerticalScroll_tmp[0], drawVerticalScroll_tmp[1]) = (top, length);
		return drawVerticalScroll_tmp;

		static void DrawTower(Graphics g, int x, int y, int height, int frame)
		{
			Component.Scroll.Draw(g, x, y, frame, -1);
			Component.Scroll.Draw(g, x, y + height - END, frame + 1, -1);
			Component.Scroll.DrawRepeat(g, x, y + END, -1, height - 2 * END, frame + 2);
		}
	}

	/// <summary>An arrow that turns pages.</summary>
	/// <param name="dir"><see cref="Dir.LEFT"/> or <see cref="Dir.RIGHT"/>; for others there is none.</param>
	/// <param name="value">What it sets.</param>
	/// <param name="animation">Does it move?</param>
	/// <param name="anchor">Which point of it lies at x and y.</param>
	public static void DrawArrow(Graphics g, int x, int y, int dir, int value, bool animation, int anchor) =>
		DrawArrow(g, x, y, dir, value, animation ? Frames / 10 % 2 : 0, anchor, null);

	/// <summary>An arrow that turns the pages of a whole window, and can be touched far beside it.</summary>
	/// <param name="value">What it sets; -1 for nothing.</param>
	/// <param name="onTouchMethod">Hears of its touches instead of the form; null for none.</param>
	/// <inheritdoc cref="DrawArrow(Graphics, int, int, int, int, bool, int)"/>
	public static void DrawPageArrow(
		Graphics g, int x, int y, int dir, int value, bool animation, int anchor, TouchOption.OnTouchEventDelegate onTouchMethod)
	{
		int width = instance_.GetGameWidth();
		TouchOption option = TouchOption.Create(TouchOption.FLAG_MAX_PRIORITY).OnTouchEvent(onTouchMethod);
		bool left = dir == Dir.LEFT;
		option.Margin(left ? width / 2 : width / 10, left ? width / 10 : width / 2, instance_.GetGameHeight() / 2, 0);
		if (value != -1)
			option.ExtendValues(value);
		DrawArrow(g, x, y, dir, left ? VALUE_DUMMY : VALUE_DUMMY + 1, animation ? Frames / 5 % 4 : 0, anchor, option);
	}

	/// <summary>A button that sets a value and presses "select".</summary>
	/// <inheritdoc cref="DrawArrow(Graphics, int, int, int, int, bool, int)"/>
	public static void DrawPlusButton(Graphics g, int x, int y, int value, int anchor, TouchOption opt = null) =>
		DrawButton(g, ID_PLUS, x, y, value, anchor, opt);

	/// <inheritdoc cref="DrawPlusButton"/>
	public static void DrawMinusButton(Graphics g, int x, int y, int value, int anchor, TouchOption opt = null) =>
		DrawButton(g, ID_MINUS, x, y, value, anchor, opt);

	/// <summary>A thumb that can be dragged from 0 to a number.</summary>
	/// <param name="value">The kind of value that it shows and sets.</param>
	/// <inheritdoc cref="DrawArrow(Graphics, int, int, int, int, bool, int)"/>
	public static void DrawTrackBar(Graphics g, int x, int y, int width, int value, int max, int anchor, TouchOption opt = null)
	{
		const int MARGIN = 2;
		int height = (int)ZvGamePad.GetBRect(Art.Track, 0).Height;
		int[] place = Graphics.GetAnchorPosition(x, y, width, height, anchor);
		(int left, int top) = (place[0], place[1]);
		float ratio = g.GetScale() / instance_.GetScaleRatio();
		opt = (opt ?? TouchOption.Create()).DragCell((int)(ratio * (left + g.GetOriginFX())), 0, (int)(ratio * width), 0, max + 1, 0);
		AddTouch(g, ID_TRACKBAR, left, top - MARGIN, width, height + 2 * MARGIN, value, opt);
	}

	private static int Frames => IApplication.GetCurrentApp().GetTotalFrames();

	private static void DrawArrow(Graphics g, int x, int y, int dir, int value, int way, int anchor, TouchOption option)
	{
		if (dir is not (Dir.LEFT or Dir.RIGHT))
			return;
		bool left = dir == Dir.LEFT;
		RectF size = ZvGamePad.GetBRect(Art.Arrow, left ? 0 : 2);
		float[] place = Graphics.GetAnchorPositionF(x, y, size.Width, size.Height, anchor);
		AddTouch(
			g, left ? ID_PAGE_L : ID_PAGE_R, place[0] + size.Width / 2 + (left ? -way : way), place[1] + size.Height / 2, null, dir, value,
			option);
	}

	private static void DrawButton(Graphics g, int id, int x, int y, int value, int anchor, TouchOption option)
	{
		RectF size = ZvGamePad.GetBRect(Art.PlusMinus, 0);
		float[] place = Graphics.GetAnchorPositionF(x, y, size.Width, size.Height, anchor);
		AddTouch(g, id, place[0], place[1], size.Width, size.Height, value, option);
	}
}
