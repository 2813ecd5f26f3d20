using System;
using zorva.vessa.surface;
using zorva.vessa.ui;

namespace zorva.framework.view;

// Once all forms are drawn, the list that scrolls gets what its rows can't know alone: whoever drags one of them beyond the list's
// ends reaches an area that scrolls on.
public partial class ZvGameView
{
	/// <summary>By how much the first and the last line of a list can be touched beyond the list.</summary>
	private const int LIST_END_MARGIN = 10;

	/// <summary>How high the area below a list is.</summary>
	private const int SCROLL_AREA_HEIGHT = 240;

	/// <summary>By how much rows are wider and the bar lies farther away where nothing can be scrolled.</summary>
	private const int IDLE_BAR_SHIFT = 20;

	public override void EndTouchRegist(Graphics g)
	{
		CompleteList();
		if (FindFlag(TouchOption.FLAG_MARKER))
			AddTouch(ID_UNMARKER, 0, TouchOption.Create(TouchOption.FLAG_THROUGH));
		PaintMarkers(g);
		loopFrame_ = (loopFrame_ + 1) % int.MaxValue;
		base.EndTouchRegist(g);
	}

	private static bool IsScrollBar(int id) => id is ID_VSCROLLBAR or ID_VSCROLLBAR2 or ID_VSCROLLBAR3;

	private bool FindFlag(int flag)
	{
		for (int i = 0; i < GetComponentLength(); i++)
		{
			if (GetComponent(i).Check(flag))
				return true;
		}
		return false;
	}

	private void CompleteList()
	{
		TouchComponent bar = null;
		TouchComponent first = null;
		TouchComponent last = null;
		for (int i = 0; i < GetComponentLength(); i++)
		{
			TouchComponent component = GetComponent(i);
			if (IsScrollBar(component.id))
				bar = component;
			else if (component.id == ID_SLIST)
			{
				if (first == null || TouchValue.NumberOf(component.value) < TouchValue.NumberOf(first.value))
					first = component;
				if (last == null || TouchValue.NumberOf(component.value) > TouchValue.NumberOf(last.value))
					last = component;
			}
		}
		if (first != null)
			AddScrollAreas(bar, first, last);
		if (bar?.option?.args is [int total, int visible, ..] && visible >= total)
			MakeIdle(bar);
	}

	private void AddScrollAreas(TouchComponent bar, TouchComponent first, TouchComponent last)
	{
		(int left, int right, bool touchedFirst, bool touchedLast) = ExtendEnds(first.y, last.y + last.height);
		if (bar?.option == null)
			return;
		if (touchedFirst || CheckTouch(ID_VSCROLLBTN, bar.value))
			AddScrollArea(bar, 0, left, 0, right - left, first.y, first.drawn.Y - first.y);
		if (touchedLast || CheckTouch(ID_VSCROLLBTN, bar.value + 1))
			AddScrollArea(bar, 1, left, last.y + last.height, right - left, SCROLL_AREA_HEIGHT, last.y + last.height - last.drawn.Bottom);
	}

	/// <summary>Lets the first line of rows reach up, and the last one down.</summary>
	/// <returns>From where to where these lines go, and whether they are touched.</returns>
	private (int Left, int Right, bool TouchedFirst, bool TouchedLast) ExtendEnds(int top, int bottom)
	{
		(int left, int right, bool touchedFirst, bool touchedLast) = (int.MaxValue, int.MinValue, false, false);
		for (int i = 0; i < GetComponentLength(); i++)
		{
			TouchComponent row = GetComponent(i);
			bool inFirst = row.id == ID_SLIST && row.y == top;
			bool inLast = row.id == ID_SLIST && row.y + row.height == bottom;
			if (!inFirst && !inLast)
				continue;
			bool touched = CheckTouch(row.id, row.value);
			touchedFirst |= inFirst && touched;
			touchedLast |= inLast && touched;
			left = Math.Min(left, row.x);
			right = Math.Max(right, row.x + row.width);
			if (inFirst)
			{
				row.y -= LIST_END_MARGIN;
				row.height += LIST_END_MARGIN;
			}
			if (inLast)
				row.height += LIST_END_MARGIN;
		}
		return (left, right, touchedFirst, touchedLast);
	}

	/// <param name="index">0 for the area above the list, 1 for the one below.</param>
	/// <param name="margin">By how much fingers reach the rows there. The mouse leaves them earlier.</param>
	private void AddScrollArea(TouchComponent bar, int index, int x, int y, int width, int height, int margin)
	{
		TouchOption option = TouchOption.Create(bar.option.args, TouchOption.FLAG_MAX_PRIORITY).MouseMargin(0, 0, margin, margin);
		if (_addTouch(null, ID_VSCROLLBTN, x, y, width, height, bar.value + index, option) is { } area)
			area.component = bar.component;
	}

	/// <summary>All rows fit: the bar makes room for them.</summary>
	private void MakeIdle(TouchComponent bar)
	{
		AddFlags(bar.option, TouchOption.FLAG_MIN_PRIORITY);
		bar.x += IDLE_BAR_SHIFT;
		for (int i = 0; i < GetComponentLength(); i++)
		{
			if (GetComponent(i).id == ID_SLIST)
				GetComponent(i).width += IDLE_BAR_SHIFT;
		}
	}
}
