using System.Collections.Generic;
using System.Runtime.InteropServices;
using Host;

namespace zorva.vessa.surface;

// One event pass: every surface begins it, their rectangles are offered the touch from the top down, and every surface ends
// it by telling the rectangles.
public abstract partial class SurfaceBase
{
	/// <summary>For how many passes touches aren't told once they were cleared.</summary>
	private const int INVALID_TOUCH_FRAMES = 2;

	/// <summary>Where the touch went down; one for each rectangle.</summary>
	private readonly List<TouchPoint> startTouchList_ = [];

	/// <summary>The rectangles that the touch is on.</summary>
	private readonly List<TouchPoint> lastTouchList_ = [];

	/// <summary>All events that were ever made, to be used again.</summary>
	private readonly List<TouchEvent> touchEventBuffer_ = [];
	private int touchEventBufferNum_;

	/// <summary>What the offered rectangles make of this pass's motion.</summary>
	private readonly List<TouchEvent> taskBuffer_ = [];

	/// <summary>What is still to be told.</summary>
	private readonly List<TouchEvent> touchEvents_ = [];

	/// <summary>The first motion of this pass; null if there is none.</summary>
	private MotionEventRecord? start_;

	/// <summary>The latest motion, of this pass or an earlier one.</summary>
	private MotionEventRecord last_;

	/// <summary>A rectangle that the program pressed, or null.</summary>
	private TouchComponent touchDownComponent_;

	/// <summary>The id of the rectangle that the touch went down on, or null.</summary>
	private int? touchDownComponentId_;
	private bool delayEraseTouchDownComponentId_;

	/// <summary>The number of the touch that is on the surface; 0 without one.</summary>
	private int touch_;

	/// <summary>The number that the last touch got.</summary>
	private int lastTouch_;
	private int invalidTouchFrames_;

	/// <summary>A touch on a rectangle, in the surface's own pixels.</summary>
	/// <param name="X">Where it went down.</param>
	/// <param name="DragBaseX">Where the last step of a grid drag ended.</param>
	private readonly record struct TouchPoint(TouchComponent Component, int X, int Y, float DragBaseX, float DragBaseY)
	{
		public TouchPoint(TouchComponent component, int x, int y)
			: this(component, x, y, x, y)
		{
		}
	}

	/// <summary>Keeps everything from the surface until a touch goes down, leaves or is cancelled.</summary>
	public bool touchCancelOnce { get; set; }

	/// <summary>Takes over the motion that came since the last pass.</summary>
	public virtual void DoBegin()
	{
		touchEventBufferNum_ = 0;
		taskBuffer_.Clear();
		touchEvents_.Clear();
		TouchComponent.Sort(CollectionsMarshal.AsSpan(components_));
		start_ = nextStart_;
		nextStart_ = null;
		if (start_ != null)
		{
			last_ = nextLast_;
			bool isDown = last_.Action is MotionEvent.ACTION_DOWN or MotionEvent.ACTION_MOVE;
			touch_ = !isDown ? 0 : touch_ != 0 ? touch_ : ++lastTouch_;
		}
		if (invalidTouchFrames_ > 0)
		{
			invalidTouchFrames_--;
			start_ = null;
		}
		CancelLost(startTouchList_);
		CancelLost(lastTouchList_);
	}

	/// <summary>Presses the rectangle that the program chose.</summary>
	public void ProcessTouchDown()
	{
		if (touchDownComponent_ == null)
			return;
		AddEvent(TouchEvent.TYPE_ENTER, touchDownComponent_);
		AddEvent(TouchEvent.TYPE_DOWN, touchDownComponent_);
		Press(touchDownComponent_);
		touchDownComponent_ = null;
	}

	/// <summary>Tells the rectangles what happened to them.</summary>
	public virtual void DoEnd()
	{
		int first = touchEvents_.Count;
		if (start_ != null)
		{
			AddLeaves();
			UpdateTouchLists();
			pinchStart_ = false;
			touchEvents_.AddRange(taskBuffer_);
		}
		if (touch_ == 0)
		{
			lastTouchList_.Clear();
			startTouchList_.Clear();
		}
		AddOns(first);
		foreach (TouchEvent evt in touchEvents_)
			SetPlace(evt);
		EraseTouchDownComponentId();
		Deliver(FindHook());
	}

	/// <summary>Presses a rectangle by program: the touch that is on the screen becomes its own.</summary>
	public void TouchDown(int componentId) => touchDownComponent_ = GetComponentId(componentId) ?? touchDownComponent_;

	/// <summary>
	/// What the player touches now was meant for what is gone: that touch ends here. A surface whose touches go on overrides this.
	/// </summary>
	public virtual void ClearTouchEvent() => (touch_, nextStart_, invalidTouchFrames_) = (0, null, INVALID_TOUCH_FRAMES);

	private static int Find(List<TouchPoint> points, TouchComponent component)
	{
		for (int i = 0; i < points.Count; i++)
		{
			if (points[i].Component.GetKey() == component.GetKey())
				return i;
		}
		return -1;
	}

	/// <summary>Cancels the touches of a list that ended unheard, or of which no rectangle is drawn any more.</summary>
	private void CancelLost(List<TouchPoint> points)
	{
		foreach (TouchComponent component in components_)
		{
			if ((touch_ != 0 || start_ != null) && Find(points, component) >= 0)
				return;
		}
		for (int i = points.Count - 1; i >= 0; i--)
			touchEvents_.Add(CreateTouchEvent(TouchEvent.TYPE_CANCEL, points[i].Component));
		points.Clear();
	}

	private TouchEvent CreateTouchEvent(int type, TouchComponent component)
	{
		if (touchEventBufferNum_ == touchEventBuffer_.Count)
			touchEventBuffer_.Add(new TouchEvent());
		TouchEvent evt = touchEventBuffer_[touchEventBufferNum_++];
		evt.Init(type, component);
		return evt;
	}

	/// <summary>The touch leaves the rectangles that it was on, unless their last event in this pass says otherwise.</summary>
	private void AddLeaves()
	{
		for (int i = lastTouchList_.Count - 1; i >= 0; i--)
		{
			TouchComponent left = lastTouchList_[i].Component;
			int end = taskBuffer_.Count - 1;
			while (end >= 0 && taskBuffer_[end].component.GetKey() != left.GetKey())
				end--;
			if (end >= 0 && taskBuffer_[end].IsPositive())
				continue;
			if (GetComponent(left.id, left.value) is not { } component)
				continue;
			int place = end < 0 ? taskBuffer_.Count : end + 1;
			taskBuffer_.Insert(place, CreateTouchEvent(TouchEvent.TYPE_LEAVE, component));
			if (Find(startTouchList_, component) >= 0)
				taskBuffer_.Insert(place + 1, CreateTouchEvent(TouchEvent.TYPE_LOST, component));
		}
	}

	private void UpdateTouchLists()
	{
		lastTouchList_.Clear();
		foreach (TouchComponent component in components_)
		{
			if (IsTouched(component))
				lastTouchList_.Add(new TouchPoint(component, last_.X, last_.Y));
		}
		for (int i = startTouchList_.Count - 1; i >= 0; i--)
		{
			if (Find(lastTouchList_, startTouchList_[i].Component) < 0)
				startTouchList_.RemoveAt(i);
		}
	}

	/// <summary>Does an event of this pass show that the touch is on the rectangle?</summary>
	private bool IsTouched(TouchComponent component)
	{
		foreach (TouchEvent evt in taskBuffer_)
		{
			if (evt.component == component && evt.IsPositive())
				return true;
		}
		return false;
	}

	/// <summary>Tells every rectangle that the touch is on so, after the first event that shows it.</summary>
	/// <param name="first">The first event that isn't a cancel.</param>
	private void AddOns(int first)
	{
		foreach (TouchPoint point in lastTouchList_)
		{
			TouchComponent component = GetComponent(point.Component.id, point.Component.value) ?? point.Component;
			int positive = touchEvents_.FindIndex(first, static evt => evt.IsPositive());
			int place = positive < 0 ? touchEvents_.Count : positive + 1;
			touchEvents_.Insert(place, CreateTouchEvent(TouchEvent.TYPE_ON, component));
		}
	}

	private void SetPlace(TouchEvent evt)
	{
		if (evt.type == TouchEvent.TYPE_CANCEL)
			return;
		evt.x = last_.X;
		evt.y = last_.Y;
		evt.speedX = last_.SpeedX;
		evt.speedY = last_.SpeedY;
	}

	/// <summary>Forgets the rectangle that was pressed, one pass after all fingers and the mouse button are up.</summary>
	private void EraseTouchDownComponentId()
	{
		if (delayEraseTouchDownComponentId_)
			touchDownComponentId_ = null;
		delayEraseTouchDownComponentId_ = touchDownComponentId_ != null
			&& Machine.Current.Input.Touches.IsEmpty
			&& !Machine.Current.Input.IsHeld(PointerButton.Left);
	}

	private void Deliver(OnTouchEventDelegate hook)
	{
		while (touchEvents_.Count > 0)
		{
			TouchEvent evt = touchEvents_[0];
			touchEvents_.RemoveAt(0);
			if (evt.component.option?.onTouchEvent is { } receiver)
				receiver(evt);
			else if ((hook == null || hook(evt)) && !IsCancelled(evt))
				OnTouchEvent(evt);
		}
	}

	private bool IsCancelled(TouchEvent evt)
	{
		if (evt.type is TouchEvent.TYPE_DOWN or TouchEvent.TYPE_LEAVE or TouchEvent.TYPE_CANCEL)
			touchCancelOnce = false;
		return touchCancelOnce;
	}
}
