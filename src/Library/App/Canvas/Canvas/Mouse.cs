using System;
using System.Numerics;
using Host;
using zorva.vessa.surface;

namespace zorva.vessa.ui;

// The mouse is the first finger. Its wheel is two fingers that pinch.
public partial class Canvas
{
	/// <summary>
	/// By how much of the screen's shorter side a notch of the wheel moves the two fingers apart. A world holds on to its usual zoom while they
	/// move a little, and the first notch has to do more than that.
	/// </summary>
	private const float PINCH_NOTCH = 0.1f;

	/// <summary>A mouse that rests may move by so many pixels when somebody knocks against the table.</summary>
	private const float STIR = 10;

	/// <summary>Where the mouse was when a key was pressed last.</summary>
	private Vector2 restingPlace_;

	/// <summary>The mouse in this frame, be it the player's or that of a replay.</summary>
	private ActionReplay.Record mouse_;
	private bool onMouseButton_;
	private bool onMousePinch_;

	/// <summary>The button was pressed while the wheel's fingers were there. It counts when they have gone.</summary>
	private bool onMouseLate_;

	/// <summary>Notches of this frame that are left for the keys.</summary>
	private float wheel_;

	/// <summary>Where the mouse was in the last frame.</summary>
	private Vector2 formerPlace_;

	/// <summary>Did the player last use keys or buttons, and not the mouse or a finger?</summary>
	public bool KeysUsedLast { get; private set; }

	/// <summary>Where the mouse is, in pixels of the screen; null while the player uses keys or fingers.</summary>
	public Vector2? MousePlace => KeysUsedLast || !IsMouse ? null : mouse_.Position;

	/// <summary>Where the mouse has come to or was pressed in this frame, in pixels of the screen; null if it rests or does anything else.</summary>
	public Vector2? PointedPlace { get; private set; }

	private void NoteKeys()
	{
		KeysUsedLast = true;
		restingPlace_ = mouse_.Position;
	}

	private void NotePointer()
	{
		if (KInput.anyJoystick)
			NoteKeys();
		if (IsFingerTouch() || mouse_.Right || mouse_.Wheel != 0 || Vector2.Distance(mouse_.Position, restingPlace_) > STIR)
			KeysUsedLast = false;
		bool points = (mouse_.Left ? !onMouseButton_ : mouse_.Position != formerPlace_)
			&& !KeysUsedLast && IsMouse && !mouse_.Right && mouse_.Wheel == 0;
		PointedPlace = points ? mouse_.Position : null;
		formerPlace_ = mouse_.Position;
	}

	private void ReadMouse()
	{
		bool zooms = mouse_.Wheel != 0 && IsWheelPinch();
		wheel_ = zooms ? 0 : mouse_.Wheel;
		Touch finger = new(0, mouse_.Position, TouchPhase.Moved);
		bool button = mouse_.Left || onMouseLate_;
		onMouseLate_ = button && onMousePinch_;
		if (zooms && !button && !onMouseButton_)
			Pinch(mouse_.Wheel, finger);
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
	private void Pinch(float notches, Touch finger)
	{
		float distance = GetWidth() / 4;
		float side = finger.Position.X < GetWidth() / 2 ? 1 : -1;
		Touch second = new(1, finger.Position + new Vector2(side * distance, 0), TouchPhase.Moved);
		if (onMousePinch_)
			Send(MotionEvent.ACTION_POINTER_2_UP, [finger, second], true);
		Send(MotionEvent.ACTION_POINTER_2_DOWN, [finger, second], true);
		distance = Math.Max(0, distance + notches * PINCH_NOTCH * Math.Min(GetWidth(), GetHeight()));
		Send(MotionEvent.ACTION_MOVE, [finger, second with { Position = finger.Position + new Vector2(side * distance, 0) }], true);
		onMousePinch_ = true;
	}

	/// <summary>Does the wheel zoom, as two fingers would? It does over a world that nothing covers.</summary>
	private bool IsWheelPinch()
	{
		const int KEYS = 1;
		const int PINCH = 2;
		int mode = surfaceManager_?.GetSurfaceList() is { Count: > 0 } surfaces ? surfaces[0].GetMouseWheelMode() : 0;
		return mode == PINCH || mode != KEYS && IsSingleWorld();
	}

	private static bool IsSingleWorld()
	{
		FormManagerBase manager = FormManagerBase.GetInstance();
		if (manager?.Count != 1)
			return false;
		foreach (UIComponent component in manager.GetForm(0).Components)
		{
			if (component.IsWorld)
				return true;
		}
		return false;
	}
}
