using Host;
using java.lang;
using zorva.vessa.type;
using zorva.vessa.ui;

namespace zorva.vessa.surface;

// What the mouse and the fingers do is noted when it comes. The next event pass takes it over.
public abstract partial class SurfaceBase
{
	/// <summary>By how many pixels a touch counts below the finger, at 320 dots per inch.</summary>
	private const int TOUCH_OFFSET = -18;

	/// <summary>The first motion since the last pass began, or null.</summary>
	private MotionEventRecord? nextStart_;

	/// <summary>The latest motion that came.</summary>
	private MotionEventRecord nextLast_;

	/// <summary>Two fingers, in pixels of the screen. The null point stands for one that isn't there.</summary>
	private (Point First, Point Second) pinchPointer_ = (Point.Null, Point.Null);
	private (Point First, Point Second) pinchStartPoint_;

	/// <summary>Did the two fingers come together since the last pass?</summary>
	private bool pinchStart_;

	/// <summary>By how many pixels of the screen they went apart since the last event that told it.</summary>
	private int pinchDistance_;

	/// <param name="X">In the surface's own pixels, as Y.</param>
	/// <param name="SpeedX">In pixels of the screen a second, as SpeedY.</param>
	private readonly record struct MotionEventRecord(int Action, int X, int Y, float SpeedX, float SpeedY, bool IsMouse);

	public virtual void OnReceiveTouchEvent(MotionEvent evt)
	{
		Point place = ToLocal(evt);
		float time = evt.GetDeltaTime();
		nextLast_ = new MotionEventRecord(
			evt.GetAction(),
			place.X,
			place.Y,
			time > 0 ? evt.GetDeltaX() / time : 0,
			time > 0 ? evt.GetDeltaY() / time : 0,
			evt.IsMousePointer());
		nextStart_ ??= nextLast_;
		TrackPinch(evt, GetOffset(evt));
	}

	/// <summary>Where the mouse or the first finger is, in the surface's own pixels.</summary>
	internal Point ToLocal(MotionEvent evt) => ToLocal(evt.GetX(), evt.GetY() + GetOffset(evt));

	private int GetOffset(MotionEvent evt) => evt.IsMousePointer() ? 0 : GetTouchOffset();

	/// <summary>By how many pixels of the screen a touch counts below the finger.</summary>
	private int GetTouchOffset()
	{
		IApplication app = IApplication.GetCurrentApp();
		return app.TouchOffset
			? (int)(Machine.Current.Window.Dpi * TOUCH_OFFSET / 320 * app.GetResolutionScaleRatio() / 100)
			: 0;
	}

	private void TrackPinch(MotionEvent evt, int offset)
	{
		int former = GetPinchDistance();
		pinchPointer_ = (GetFinger(evt, 0, offset), GetFinger(evt, 1, offset));
		int distance = GetPinchDistance();
		if (former >= 0 && distance >= 0)
		{
			pinchDistance_ += distance - former;
			return;
		}
		pinchDistance_ = 0;
		if (distance < 0)
			return;
		pinchStartPoint_ = pinchPointer_;
		pinchStart_ = true;
	}

	/// <summary>-1 unless there are two fingers.</summary>
	private int GetPinchDistance()
	{
		(Point first, Point second) = pinchPointer_;
		if (first.IsEmpty || second.IsEmpty)
			return -1;
		Point way = second - first;
		return (int)JMath.Sqrt(way.X * way.X + way.Y * way.Y);
	}

	/// <summary>The null point for a finger that has left the screen, and for a third one.</summary>
	private static Point GetFinger(MotionEvent evt, int index, int offset)
	{
		if (index >= evt.GetPointerCount())
			return Point.Null;
		int action = evt.GetAction();
		bool gone = action is MotionEvent.ACTION_CANCEL or MotionEvent.ACTION_OUTSIDE || evt.GetPointerId(index) switch
		{
			0 => (action & MotionEvent.ACTION_POINTER_1_UP) == MotionEvent.ACTION_POINTER_1_UP,
			1 => (action & MotionEvent.ACTION_POINTER_2_UP) == MotionEvent.ACTION_POINTER_2_UP,
			_ => true,
		};
		return gone ? Point.Null : new Point((int)evt.GetX(index), (int)evt.GetY(index) + offset, 0);
	}
}
