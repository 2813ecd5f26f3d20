using System;
using System.Numerics;
using zorva.framework.component;
using zorva.framework.map;
using zorva.framework.util;
using zorva.framework.view;
using zorva.vessa.surface;
using zorva.vessa.type;
using zorva.vessa.ui;

namespace zorva.framework.world;

// Touches of the world. They come in units of the screen, and the game's handler gets them in those of the world.
public partial class Camera
{
	/// <summary>A touch that moves no farther is a tap.</summary>
	private const int TAP_DISTANCE = 3;

	/// <summary>Fingers that go apart have to go so much farther before they zoom in from 100 percent.</summary>
	private const int PINCH_SACLE_PADDING = 40;

	/// <summary>What a tap does where no handler wants it: the updates in which the view comes.</summary>
	private const int TAP_TRAVEL = 6;

	/// <summary>Serves all touches.</summary>
	private readonly TouchEvent worldTouch_ = new();

	/// <summary>The last touch that went down on the world, by its number.</summary>
	private int touch_;
	private int buildDownX_;
	private int buildDownY_;

	/// <summary>Has the touch not moved far enough yet to drag?</summary>
	private bool buildLock_;

	/// <summary>The next touch drags at once.</summary>
	private bool buildLockCancel_;

	/// <summary>Does the present touch drag the view?</summary>
	private bool touchDragCamera_;

	/// <summary>Is the cursor where the touch is, and not in the middle of the view?</summary>
	private bool touchCursorRevision_;

	/// <summary>The last step of the present drag; empty before the first.</summary>
	private Point lastStep_ = Point.Null;

	/// <summary>Did it come in this frame? Each frame of a touch ends with <see cref="TouchEvent.TYPE_ON"/>.</summary>
	private bool isStepNew_;

	/// <summary>How far the view drifts in the next update, in units of the world.</summary>
	private PointF touchCameraSpeed_;

	/// <summary>By how much less than a whole unit it should have moved farther.</summary>
	private PointF touchCameraDecimal_;

	private int pinchScaleValue_ = 100 + PINCH_SACLE_PADDING / 2;

	/// <param name="type">One of <see cref="TouchEvent"/>'s <c>TYPE_*</c>.</param>
	/// <param name="e">In units of the world. It is only valid during the call.</param>
	public delegate void OnTouchEvent(int type, int v, TouchEvent e);

	/// <summary>What remains of the speed after each update that the view drifts.</summary>
	public float Friction { get; set; } = 0.57f;

	/// <summary>Do drags move the view? Else they move the cursor, if a touch may.</summary>
	public bool SwipeEnable { get; set; } = true;

	/// <summary>Does a tap press "select"?</summary>
	public bool ClickEnable { get; set; } = true;

	/// <summary>Does the view go to where a tap was, when that presses nothing?</summary>
	public bool MoveToTouchEnable { get; set; }

	/// <summary>Does a touch move the cursor?</summary>
	public bool CursorToTouchEnable { get; set; } = true;

	/// <summary>Does the cursor stay on its point of the world, whatever moves the view? Keys move both all the same.</summary>
	public bool IsCursorFixed { get; set; }

	public bool TouchEnable { get; set; } = true;

	/// <summary>Hears of touches before the view does; null for none.</summary>
	public OnTouchEvent TouchEventHandler { get; set; }

	private bool IsDrifting => (touchCameraSpeed_.X, touchCameraSpeed_.Y) != (0, 0);

	/// <summary>Hears of touches on worlds.</summary>
	/// <param name="sender">The world.</param>
	public static void OnTouchCamera(object sender, SurfaceBase surface, int id, int type, int v, TouchEvent e)
	{
		Camera camera = ((WorldComponent)sender).Camera;
		if (camera.TouchEnable)
			camera.TouchCamera(surface, id, type, v, e);
	}

	/// <summary>Is a finger on the world?</summary>
	public bool IsTouch() => ZvGameView.GetInstance().IsTouch(touch_);

	public void TouchCamera(SurfaceBase surface, int id, int type, int v, TouchEvent e)
	{
		if (type == TouchEvent.TYPE_GRID_DRAG && buildLock_ && (buildLock_ = IsTap(e)))
			return;
		Point point = ToWorld(e.x, e.y);
		Point step = new(e.dx * 100 / zoom_, e.dy * 100 / zoom_, 0);
		TellHandler(type, v, e, point, step);
		if (!SwipeEnable && CursorToTouchEnable)
			World.PlaceCursor(point);
		switch (type)
		{
			case TouchEvent.TYPE_DOWN:
				BeginTouch(e, point);
				break;
			case TouchEvent.TYPE_UP:
				EndDrag(step);
				break;
			case TouchEvent.TYPE_CLICK when lastStep_.IsEmpty:
				Tap(point);
				break;
			case TouchEvent.TYPE_GRID_DRAG:
				StopFollowing();
				if (touchDragCamera_)
					Drag(e.dx, e.dy);
				NoteStep(step);
				break;
			case TouchEvent.TYPE_PINCH:
				Pinch(e.pinch);
				touchDragCamera_ = false;
				break;
			case TouchEvent.TYPE_ON when !lastStep_.IsEmpty:
				// A finger that rests before it leaves lets the view rest.
				if (!isStepNew_)
					lastStep_ = default;
				isStepNew_ = false;
				break;
		}
	}

	/// <summary>Takes over a touch that went down on something else.</summary>
	public void TouchDown()
	{
		ZvGameView.GetInstance().TouchDown(WorldComponent.TID_CAMERA);
		buildLockCancel_ = true;
		touch_ = ZvGameView.GetInstance().GetTouch();
	}

	/// <summary>Drags the view with such a touch.</summary>
	/// <param name="dx">In units of the screen, as <paramref name="dy"/>.</param>
	public void TouchDragCamera(float dx, float dy)
	{
		touchDragCamera_ = true;
		StopFollowing();
		Drag(dx, dy);
		NoteStep((Point)(new PointF(dx, dy, 0) * 100 / zoom_));
	}

	/// <summary>The whole units that the view drifts in this update.</summary>
	/// <param name="next">The speed of the next one.</param>
	private Point Drift(PointF next)
	{
		const float SLOWEST = 0.5f;
		touchCameraDecimal_ += touchCameraSpeed_;
		touchCameraSpeed_ = new PointF(Math.Abs(next.X) < SLOWEST ? 0 : next.X, Math.Abs(next.Y) < SLOWEST ? 0 : next.Y, 0);
		return TakeWhole();
	}

	private Point TakeWhole()
	{
		Point whole = (Point)touchCameraDecimal_;
		touchCameraDecimal_ -= whole;
		return whole;
	}

	private Point ToWorld(int x, int y) => new(
		(int)(position_.X + (x - Viewport.X) * 100 / zoom_), (int)(position_.Y + (y - Viewport.Y) * 100 / zoom_), 0);

	/// <summary>Is a touch still where it went down?</summary>
	private bool IsTap(TouchEvent e)
	{
		if (Math.Abs(buildDownX_ - e.x) > TAP_DISTANCE || Math.Abs(buildDownY_ - e.y) > TAP_DISTANCE)
			return false;
		return World.GetObject<ZvMap>() is not { } map
			|| map.GetCellLocation(ToWorld(buildDownX_, buildDownY_), true).Equals(map.GetCellLocation(ToWorld(e.x, e.y), true));
	}

	private void TellHandler(int type, int v, TouchEvent e, Point point, Point step)
	{
		if (TouchEventHandler == null)
			return;
		(worldTouch_.type, worldTouch_.component) = (e.type, e.component);
		(worldTouch_.x, worldTouch_.y) = (point.X, point.Y);
		(worldTouch_.dx, worldTouch_.dy) = (step.X, step.Y);
		(worldTouch_.speedX, worldTouch_.speedY) = (e.speedX, e.speedY);
		worldTouch_.pinch = e.pinch;
		(worldTouch_.pinchPointBegin_, worldTouch_.pinchPointNow_) = (e.pinchPointBegin_, e.pinchPointNow_);
		TouchEventHandler(type, v, worldTouch_);
	}

	private void BeginTouch(TouchEvent e, Point point)
	{
		lastStep_ = Point.Null;
		touchCameraSpeed_ = touchCameraDecimal_ = default;
		runOut_ = 0;
		touchDragCamera_ = SwipeEnable;
		(buildDownX_, buildDownY_) = (e.x, e.y);
		buildLock_ = !buildLockCancel_;
		buildLockCancel_ = false;
		if (CursorToTouchEnable)
			World.PlaceCursor(point);
		touchCursorRevision_ = CursorToTouchEnable;
		touch_ = ZvGameView.GetInstance().GetTouch();
	}

	/// <summary>The view goes on as it was dragged last.</summary>
	private void EndDrag(Point step)
	{
		if (touchDragCamera_ && !lastStep_.IsEmpty)
		{
			touchCameraSpeed_ = step - lastStep_;
			touchCameraDecimal_ = default;
			runOut_ = new Vector2(touchCameraSpeed_.X, touchCameraSpeed_.Y).Length();
		}
		touchDragCamera_ = false;
	}

	private void Tap(Point point)
	{
		if (ClickEnable)
			Canvas.GetInstance().KeyClick(Canvas.KEY_SELECT);
		else if (MoveToTouchEnable)
			SetTrackPoint(point.X, point.Y, TAP_TRAVEL, 0, null);
	}

	/// <summary>The view goes by whole units. What is left counts for the next step, so that a slow drag arrives too.</summary>
	/// <param name="dx">In units of the screen, as <paramref name="dy"/>.</param>
	private void Drag(float dx, float dy)
	{
		touchCameraDecimal_ -= new PointF(dx, dy, 0) * 100 / zoom_;
		Point step = TakeWhole();
		SetPosition(position_.X + step.X, position_.Y + step.Y);
		touchCursorRevision_ = false;
	}

	private void NoteStep(Point step) => (lastStep_, isStepNew_) = (step, true);

	private void Pinch(int pinch)
	{
		pinchScaleValue_ = ZvUtil.Clamp(pinchScaleValue_ + pinch, zoomMin_, zoomMax_ + PINCH_SACLE_PADDING);
		Zoom = pinchScaleValue_ <= 100 ? pinchScaleValue_ : Math.Max(pinchScaleValue_ - PINCH_SACLE_PADDING, 100);
	}

	/// <summary>The next pinch goes on from the present zoom, whoever has set that.</summary>
	private void FitPinch() => pinchScaleValue_ = Math.Clamp(
		pinchScaleValue_, zoom_ > 100 ? zoom_ + PINCH_SACLE_PADDING : zoom_, zoom_ < 100 ? zoom_ : zoom_ + PINCH_SACLE_PADDING);
}
