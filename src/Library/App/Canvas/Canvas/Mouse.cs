using System;
using System.Numerics;
using Host;
using zorva.vessa.surface;

namespace zorva.vessa.ui;

// The mouse is the first finger. Its wheel is two fingers that pinch.
public partial class Canvas
{
	/// <summary>Pixels by which a notch of the wheel moves the two fingers apart.</summary>
	private const float PINCH_NOTCH = 40;

	private bool onMouseButton_;
	private bool onMousePinch_;

	/// <summary>The button was pressed while the wheel's fingers were there. It counts when they have gone.</summary>
	private bool onMouseLate_;

	/// <param name="wheel">Notches that zoom.</param>
	private void ReadMouse(float wheel)
	{
		IInput input = Machine.Current.Input;
		if (invalidTouch_ && IsFingerTouch())
			return;
		if (invalidTouch_)
		{
			invalidTouch_ = false;
			CancelTouches();
			return;
		}
		Touch finger = new(0, input.Pointer, TouchPhase.Moved);
		bool button = input.IsHeld(PointerButton.Left) || onMouseLate_;
		onMouseLate_ = button && onMousePinch_;
		if (wheel != 0 && !button && !onMouseButton_)
			Pinch(wheel, finger);
		else if (onMousePinch_)
		{
			Send(MotionEvent.ACTION_POINTER_2_UP, [finger, finger with { Finger = 1 }], true);
			onMousePinch_ = false;
		}
		else if (button != onMouseButton_)
		{
			if (button)
				AddTouchEffect(finger.Position.X, finger.Position.Y);
			Send(button ? MotionEvent.ACTION_DOWN : MotionEvent.ACTION_UP, [finger], true);
			onMouseButton_ = button;
		}
		else if (button && finger.Position != touchPosition_)
			Send(MotionEvent.ACTION_MOVE, [finger], true);
	}

	/// <summary>
	/// Puts a finger on the mouse and one beside it, towards the middle of the screen, and moves that. They press nothing.
	/// </summary>
	private void Pinch(float wheel, Touch finger)
	{
		float distance = GetWidth() / 4;
		float side = finger.Position.X < GetWidth() / 2 ? 1 : -1;
		Touch second = new(1, finger.Position + new Vector2(side * distance, 0), TouchPhase.Moved);
		if (onMousePinch_)
			Send(MotionEvent.ACTION_POINTER_2_UP, [finger, second], true);
		Send(MotionEvent.ACTION_POINTER_2_DOWN, [finger, second], true);
		distance = Math.Max(0, distance + wheel * PINCH_NOTCH);
		Send(MotionEvent.ACTION_MOVE, [finger, second with { Position = finger.Position + new Vector2(side * distance, 0) }], true);
		onMousePinch_ = true;
	}

	/// <summary>Drops what the player has done to the surfaces so far.</summary>
	private void ClearTouches()
	{
		if (surfaceManager_ != null)
		{
			foreach (SurfaceBase surface in surfaceManager_.GetSurfaceList())
				surface.ClearTouchEvent();
		}
		invalidTouch_ |= onMouseButton_ || onTouchPointer_.Count > 0;
	}
}
