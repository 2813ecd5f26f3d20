/*
 * Draws the popup list and animates it by one clock, openTime_, which runs forward while the list
 * is open and back while it closes. OnDraw moves the clock, makes the strip if there is none, and
 * sets each item's height; the strip then calls ItemRender for its items. Items and Buttons are
 * matched by index, so both must keep the same order.
 */
using System;
using java.lang;
using zorva.framework.util;
using zorva.framework.view;
using zorva.vessa.surface;
using zorva.vessa.type;
using zorva.vessa.ui;
using zorva.vessa.util;

namespace zorva.framework.component;

public partial class PopupButtonComponent
{
	/// <summary>Milliseconds in which a button rises, and in which it then settles a little lower.</summary>
	private const int RISE_TIME = 325;
	private const int SETTLE_TIME = 100;

	/// <summary>The size of buttons that come later, and the distance between all of them.</summary>
	private const int BUTTON_SIZE = 50;

	private const int FONT_SIZE = 14;

	/// <summary>How much narrower than its button a caption is.</summary>
	private const int TEXT_MARGIN = 13;

	protected override void OnDraw(Graphics g, float x, float y, float width, float height)
	{
		if (Count == 0)
			return;
		long now = JSystem.CurrentTimeMillis();
		long elapsed = Math.Max(now - lastTime_, 0);
		openTime_ = Math.Max(openTime_ + (open_ ? elapsed : -elapsed), 0);
		lastTime_ = now;
		if (State == States.Hide)
		{
			// The next opening builds a new strip from Buttons.
			RemoveSwipeBox();
			return;
		}
		int row = MeasureRow(width, out int margin);
		swipeBox_ ??= MakeSwipeBox(row, margin);
		// Each button lags 50 ms behind the one before: at 120 the third has risen for 20 ms. When
		// closing, the last therefore vanishes first.
		for (int i = 0; i < Count; i++)
			Place(swipeBox_.Items[i], Buttons[i], (int)(openTime_ - SHIFT_TIME * i));
		int area = swipeBox_.ItemArea.Height;
		if (row > width)
			swipeBox_.SetPosition(0, y + height - area, width, area);
		else
			swipeBox_.SetPosition(ZvUtil.Clamp(width / 2 + x - row / 2, 0, width - row), y + height - area, row, area);
		g.PushOrigin(0, 0, false);
		swipeBox_.Draw(g);
		g.PopOrigin();
		ZvGameView.AddTouch(TOUCH_BACK, TouchOption.Create(TouchOption.FLAG_THROUGH));
	}

	/// <summary>The width of all buttons. They overlap where there is too little room.</summary>
	private int MeasureRow(float width, out int margin)
	{
		int sum = 0;
		foreach (Button button in Buttons)
			sum += button.Area.Width;
		// Three buttons of 50 need 152 with gaps of 1; in a width of 150 the gap becomes -3 and
		// the row 144.
		margin = sum + Count - 1 > width ? -3 : 1;
		return sum + margin * (Count - 1);
	}

	private SwipeComponent MakeSwipeBox(int row, int margin)
	{
		SwipeComponent box = new(
			Name + "_swipe", BUTTON_SIZE, BUTTON_SIZE, margin, ItemRender, SwipeComponent.Directions.Horizontal)
		{
			OnDecided = OnSwipeDecided,
			Selectable = open_,
			Scollable = row > ZvGameView.GetInstance().GetGameWidth(),
		};
		// Enable is copied here because a button's setter reaches only a strip that exists.
		foreach (Button button in Buttons)
		{
			Rect area = button.Area;
			box.AddItem(button, area.Width, area.Height).Enable = button.Enable;
		}
		return AddComponent(box, DisplayModes.Manual, 0);
	}

	/// <param name="time">Milliseconds for which the button has been rising.</param>
	private static void Place(SwipeComponent.Item item, Button button, int time)
	{
		int height = button.Area.Height;
		item.Visible = time > 0;
		// The offset falls from the button's height to 0, then goes back down the same way, but
		// stops after 100 of 325 ms, so the button rests partly lowered.
		item.OffsetY = time < RISE_TIME
			? Graph.Easing(height, 0, RISE_TIME, time, 80)
			: Graph.Easing(0, height, RISE_TIME, Math.Min(time - RISE_TIME, SETTLE_TIME), -80);
	}

	/// <summary>
	/// Can run twice for a held button in one frame, since the strip may draw it again as its
	/// light.
	/// </summary>
	private void ItemRender(Graphics g, int x, int y, int width, int height, SwipeComponent.Item item)
	{
		Button button = Buttons[item.Index];
		if (!button.Enable)
			g.PushBlendMode(Graphics.BLEND_GRAYSCALE, 0);
		R.Framework.Component.PopupBtn.Draw(g, x, y, button.Image, -1);
		if (!button.Enable)
			g.PopBlendMode();
		if (button.Model?.Text is { Text: not null } text)
			DrawText(g, x, y, width, text);
		OnItemRender(g, x, y, width, height, button);
	}

	private void DrawText(Graphics g, int x, int y, int width, TextContents text)
	{
		if (text.IsSizeDefault)
			text.FontSize = FONT_SIZE;
		if (text.IsColorDefault)
			text.Color = Graphics.WHITE;
		if (text.IsStyleDefault)
			text.Style = TextContents.Styles.Shadow;
		// A button 50 wide leaves 37 for its caption.
		text.WidthMax = width - TEXT_MARGIN;
		text.Draw(g, TextOffset.X + x + text.WidthMax / 2, TextOffset.Y + y, Graphics.ANCHOR_CENTER);
	}
}
