using System;
using System.Numerics;
using zorva.framework.view;
using zorva.vessa.surface;

namespace zorva.framework.component;

public partial class SwipeComponent
{
	/// <summary>What all strips can be touched as.</summary>
	public static readonly int TID_SWIPEBOX = ZvGameView.CreateTouchComponent(0, 0, 0, 0, false, true, OnTouchSwipe);

	/// <summary>A touch that moves farther drags the strip and doesn't choose.</summary>
	private const int DRAG_DISTANCE = 4;

	/// <summary>Where the finger was in the last frames. The next one takes the place of the oldest.</summary>
	private readonly Vector2[] dragPoints_ = new Vector2[4];
	private int dragCount_;

	/// <summary>How far it was scrolled when it was touched.</summary>
	private int scrollBegin_;
	private bool isTouch_;

	/// <summary>Has the finger not moved far enough yet to drag?</summary>
	private bool isLock_;

	/// <summary>What takes a touch of the surface to where the items were last drawn.</summary>
	private float scale_ = 1;
	private Vector2 origin_;

	/// <summary>Hears of touches on a strip.</summary>
	/// <param name="sender">The strip.</param>
	public static void OnTouchSwipe(object sender, SurfaceBase surface, int id, int type, int v, TouchEvent e) =>
		((SwipeComponent)sender).OnTouchSwipe(e);

	/// <summary>Is any strip being touched?</summary>
	public bool IsTouch() => ZvGameView.GetInstance().CheckTouch(TID_SWIPEBOX, 0);

	private void OnTouchSwipe(TouchEvent e)
	{
		Vector2 point = scale_ * new Vector2(e.x, e.y) - origin_;
		bool moved = e.type is TouchEvent.TYPE_MOVE or TouchEvent.TYPE_DRAG;
		if (decide_ == NONE)
		{
			if (e.type is TouchEvent.TYPE_DOWN or TouchEvent.TYPE_MOVE || moved && !Scollable)
				Press(point);
			else if (e.type == TouchEvent.TYPE_ON)
				dragPoints_[dragCount_++ % dragPoints_.Length] = point;
			// A finger may also come over from another strip.
			else if (e.type == TouchEvent.TYPE_DRAG && isTouch_)
				Drag(Direction == Directions.Horizontal ? e.dx : e.dy);
		}
		bool up = e.type == TouchEvent.TYPE_UP;
		bool lost = e.type == TouchEvent.TYPE_LOST;
		isTouch_ &= !up && !lost;
		if (!up && !lost && e.type != TouchEvent.TYPE_DOWN && (!moved || Scollable))
			return;
		if (Selectable)
			Select(e.type);
		if (up && Scollable)
			Flick();
	}

	private void Press(Vector2 point)
	{
		isLock_ = isTouch_ = true;
		isFlick_ = brake_ = false;
		scrollSpeed_ = 0;
		scrollBegin_ = scrollValue_;
		(OnMarkingItem, MarkingItem) = (MarkingItem, null);
		dragPoints_[0] = point;
		dragCount_ = 1;
		focusItem_ = Selectable ? Find(point) : null;
		if (focusItem_ != null)
			focusFrame_ = 0;
	}

	private Item Find(Vector2 point)
	{
		foreach (Item item in Items)
		{
			if (item.Enable
				&& point.X >= item.x_ - ItemSpace.Left && point.X <= item.x_ + item.Width + ItemSpace.Right
				&& point.Y >= item.y_ - ItemSpace.Top && point.Y <= item.y_ + item.Height + ItemSpace.Bottom)
				return item;
		}
		return null;
	}

	/// <summary>Scrolls with the finger, beyond the ends at half its speed.</summary>
	private void Drag(int distance)
	{
		if (isLock_ && Math.Abs(distance) <= DRAG_DISTANCE)
			return;
		isLock_ = false;
		focusItem_ = null;
		int value = scrollBegin_ - distance;
		if (value < 0)
			value /= 2;
		else if (value > scrollMaximum_)
			value = scrollMaximum_ + (value - scrollMaximum_) / 2;
		scrollValue_ = value;
	}

	private void Select(int type)
	{
		if (type == TouchEvent.TYPE_LOST || SingleTouch && type == TouchEvent.TYPE_UP)
			focusItem_ = null;
		if (focusItem_ == null)
			return;
		select_ = focusItem_.Index;
		if (type != (SingleTouch ? TouchEvent.TYPE_DOWN : TouchEvent.TYPE_UP))
			return;
		if (UserMarker && focusItem_ != OnMarkingItem)
			MarkingItem = focusItem_;
		else
			(decide_, decideDelay_) = (focusItem_.Index, 1);
	}

	/// <summary>Lets go of the strip, which goes on as fast as the finger was in the fastest of the last frames.</summary>
	private void Flick()
	{
		float speed = 0;
		for (int i = dragCount_ - 1; !isLock_ && i > 0 && i > dragCount_ - dragPoints_.Length; i--)
		{
			Vector2 way = dragPoints_[i % dragPoints_.Length] - dragPoints_[(i - 1) % dragPoints_.Length];
			float step = Direction == Directions.Horizontal ? way.X : way.Y;
			if (Math.Abs(step) > Math.Abs(speed))
				speed = step;
		}
		scrollSpeed_ = speed;
		isFlick_ = Math.Abs(speed) >= 1;
	}
}
