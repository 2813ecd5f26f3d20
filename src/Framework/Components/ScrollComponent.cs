using System;
using zorva.framework.view;
using zorva.vessa.surface;
using zorva.vessa.ui;

namespace zorva.framework.component;

/// <summary>Keeps how far a list is scrolled that somebody else draws. A bar at its right edge shows and changes that.</summary>
public class ScrollComponent : ComponentBase
{
	private float scroll_;
	private int maximum_;

	/// <param name="minimum">Where the list begins.</param>
	/// <param name="maximum">Where it ends.</param>
	/// <param name="largeChange">How much of it is in view.</param>
	public ScrollComponent(string name, Orientations orientation, ScrollStyles style, int minimum, int maximum, int largeChange)
		: base(name)
	{
		(Orientation, Style) = (orientation, style);
		(Minimum, Maximum, LargeChange) = (minimum, maximum, largeChange);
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

	public Orientations Orientation { get; set; }

	public ScrollStyles Style { get; set; }

	/// <summary>Does the chosen row move with the bar?</summary>
	public bool AutoSelection { get; set; } = true;

	public int Minimum { get; set; }

	public int LargeChange { get; set; }

	/// <summary>A list that is shorter than what is in view ends with that.</summary>
	public int Maximum
	{
		get => Math.Max(maximum_, Minimum + LargeChange);
		set => maximum_ = value;
	}

	public int Value
	{
		get => (int)AdjustScroll(scroll_);
		set => scroll_ = value;
	}

	/// <summary>The nearest place to which the list can be scrolled.</summary>
	public float AdjustScroll(float value) => Math.Clamp(value, Minimum, Maximum - LargeChange);

	protected override void OnUpdate() => scroll_ = AdjustScroll(scroll_);

	protected override void OnDraw(Graphics g, float x, float y, float width, float height)
	{
		const int BAR_WIDTH = 6;
		if (Style != ScrollStyles.ScrollBar)
			return;
		TouchOption option = TouchOption.Create([maximum_ - Minimum, LargeChange, AutoSelection ? ZvGameView.VALUE_SELECT : -1]);
		ZvGameView.AddTouch(
			g, ZvGameView.ID_VSCROLLBAR, x + width - BAR_WIDTH, y + 1, BAR_WIDTH, height - 2, ZvGameView.VALUE_SCROLL, option);
	}

	protected override TouchValue GetTouchValue(int type, int index) => IsScroll(type) ? new TouchValue((int)scroll_, true) : TouchValue.Empty;

	protected override bool SetTouchValue(int type, int value)
	{
		if (!IsScroll(type))
			return false;
		scroll_ = value;
		return true;
	}

	private bool IsScroll(int type) => Style == ScrollStyles.ScrollBar && type == ZvGameView.VALUE_SCROLL;
}
