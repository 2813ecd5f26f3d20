using System;
using zorva.framework.view;
using zorva.vessa.surface;
using zorva.vessa.type;
using zorva.vessa.ui;
using zorva.vessa.util;

namespace zorva.framework.component;

/// <summary>How far a list is scrolled that its owner draws: by drags of the list, or by a bar at its right edge.</summary>
public class ScrollComponent : ComponentBase
{
	/// <summary>What all lists can be dragged as.</summary>
	public static readonly int TID_SCROLL = ZvGameView.CreateTouchComponent(0, 0, 0, 0, false, true, OnTouchScroll);

	/// <summary>A touch that moves no farther is for what lies below.</summary>
	private const int CLICK_DISTANCE = 3;

	/// <summary>What remains of the speed after an update.</summary>
	private const float FRICTION = 0.78f;

	private const int BAR_WIDTH = 6;

	/// <summary>What the bar needs to know: the length of the list, that of a page, and what it moves besides.</summary>
	private readonly int[] barArguments_ = new int[3];

	private float scroll_;
	private int maximum_;

	/// <summary>Where the touch went down, along the list.</summary>
	private int scrollOnDown_;

	/// <summary>Has the touch not moved far enough yet to drag?</summary>
	private bool scrollLock_;

	/// <summary>Pixels an update with which it goes on when it is let go.</summary>
	private float scrollFriction_;

	/// <param name="minimum">Where the list begins.</param>
	/// <param name="maximum">Where it ends.</param>
	/// <param name="largeChange">How much of it can be seen.</param>
	public ScrollComponent(
		string name, Orientations orientation, ScrollStyles style, int minimum, int maximum, int largeChange)
		: base(name)
	{
		(Orientation, Style) = (orientation, style);
		(Minimum, maximum_, LargeChange) = (minimum, maximum, largeChange);
		scroll_ = minimum;
	}

	public enum Orientations
	{
		Vertical = 0,
		Horizontal = 1,
	}

	public enum ScrollStyles
	{
		Swipe = 0,
		ScrollBar = 1,
	}

	/// <summary>Does the bar move the selection too?</summary>
	public bool AutoSelection { get; set; } = true;

	public Orientations Orientation { get; set; }
	public ScrollStyles Style { get; set; }

	/// <summary>Is it being dragged?</summary>
	public bool IsScrolling { get; set; }

	/// <summary>Where the list begins.</summary>
	public int Minimum { get; set; }

	/// <summary>How much of the list can be seen.</summary>
	public int LargeChange { get; set; }

	/// <summary>Where the list ends. It is never shorter than what can be seen.</summary>
	public int Maximum
	{
		get => Math.Max(maximum_, Minimum + LargeChange);
		set => maximum_ = value;
	}

	/// <summary>The first thing that can be seen.</summary>
	public int Value
	{
		get => (int)AdjustScroll(scroll_);
		set => scroll_ = value;
	}

	private int Limit => Maximum - LargeChange;

	/// <summary>The nearest value at which the list fills its place.</summary>
	public float AdjustScroll(float value) => Math.Clamp(value, Minimum, Limit);

	/// <summary>Goes back to the beginning.</summary>
	public void Reset()
	{
		scrollFriction_ = 0;
		scroll_ = Minimum;
	}

	/// <summary>Hears of touches on a list.</summary>
	/// <param name="sender">Its widget.</param>
	public static void OnTouchScroll(object sender, SurfaceBase surface, int id, int type, int v, TouchEvent e) =>
		((ScrollComponent)sender).OnTouchScroll(e);

	protected override TouchValue GetTouchValue(int type, int index) =>
		IsBar(type) ? (int)scroll_ : base.GetTouchValue(type, index);

	protected override bool SetTouchValue(int type, int value)
	{
		if (!IsBar(type))
			return base.SetTouchValue(type, value);
		scroll_ = value;
		return true;
	}

	protected override void OnUpdate()
	{
		scroll_ = AdjustScroll(scroll_);
		// While the finger rests on the list, it only loses speed.
		if (!ZvGameView.GetInstance().CheckTouch(TID_SCROLL))
			scroll_ = AdjustScroll(scroll_ + scrollFriction_);
		scrollFriction_ *= FRICTION;
	}

	protected override void OnDraw(Graphics g, float x, float y, float width, float height)
	{
		ZvGameView view = ZvGameView.GetInstance();
		if (Style == ScrollStyles.ScrollBar)
		{
			(barArguments_[0], barArguments_[1]) = (maximum_ - Minimum, LargeChange);
			barArguments_[2] = AutoSelection ? ZvGameView.VALUE_SELECT : -1;
			ZvGameView.AddTouch(
				g, ZvGameView.ID_VSCROLLBAR, x + width - BAR_WIDTH, y + 1, BAR_WIDTH, height - 2, ZvGameView.VALUE_SCROLL,
				TouchOption.Create(barArguments_));
		}
		else if (view.CheckTouch(TID_SCROLL))
		{
			// The finger may leave the list, and go on dragging it.
			AddDrag(null, new RectF(0, 0, view.GetGameWidth(), view.GetGameHeight()), scrollLock_ ? TouchOption.FLAG_THROUGH : 0);
		}
		else
		{
			AddDrag(
				g, new RectF(x, y, width > 0 ? width : view.GetGameWidth() - x, height > 0 ? height : view.GetGameHeight() - y),
				TouchOption.FLAG_THROUGH);
		}
	}

	private static void AddDrag(Graphics g, in RectF area, int flag) =>
		ZvGameView.AddTouch(g, TID_SCROLL, area.X, area.Y, area.Width, area.Height, 0, TouchOption.Drag(1, 1, flag));

	private bool IsBar(int type) => Style == ScrollStyles.ScrollBar && type == ZvGameView.VALUE_SCROLL;

	private void OnTouchScroll(TouchEvent e)
	{
		bool vertical = Orientation == Orientations.Vertical;
		int place = vertical ? e.y : e.x;
		switch (e.type)
		{
			case TouchEvent.TYPE_DOWN:
				scrollOnDown_ = place;
				scrollFriction_ = 0;
				scrollLock_ = true;
				break;
			case TouchEvent.TYPE_LEAVE or TouchEvent.TYPE_CANCEL:
				IsScrolling = false;
				break;
			case TouchEvent.TYPE_GRID_DRAG when !scrollLock_ || Math.Abs(place - scrollOnDown_) > CLICK_DISTANCE:
				scrollLock_ = false;
				Drag(vertical ? -e.dy : -e.dx);
				break;
		}
	}

	private void Drag(int step)
	{
		// The fastest of the last steps in this direction counts when the list is let go.
		if (step * scrollFriction_ < 0 || Math.Abs(step) > Math.Abs(scrollFriction_))
			scrollFriction_ = step;
		if (step == 0)
			return;
		int sign = Math.Sign(step);
		float room = Math.Max(sign < 0 ? scroll_ - Minimum : Limit - scroll_, 0);
		float inside = Math.Min(Math.Abs(step), room);
		scroll_ += sign * inside;
		// Beyond the end the list goes the harder the farther it is.
		for (float left = Math.Abs(step) - inside; left > 0; left--)
		{
			float over = sign < 0 ? Minimum - scroll_ : scroll_ - Limit;
			scroll_ += sign * Graph.Easing(1, 0, LargeChange / 2, over, 80);
		}
		IsScrolling = true;
	}
}
