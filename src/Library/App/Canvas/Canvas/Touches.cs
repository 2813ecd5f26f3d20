using System;
using System.Collections.Generic;
using System.Numerics;
using System.Runtime.InteropServices;
using Host;
using zorva.common.cfg;
using zorva.vessa.surface;

namespace zorva.vessa.ui;

// Fingers become motion events, which go to every surface.
public partial class Canvas
{
	/// <summary>Updates at the start of the application in which fingers don't count.</summary>
	private const int IGNORED_UPDATES = 11;

	/// <summary>With so many fingers a developer lets go of everything.</summary>
	private const int CANCEL_FINGERS = 3;

	/// <summary>Where each finger was last seen.</summary>
	private readonly Dictionary<int, Vector2> onTouchPointer_ = [];
	private readonly List<Touch> pointers_ = [];

	/// <summary>What events are made of, by the number of their pointers less one.</summary>
	private readonly List<(int[] Ids, float[] Positions, float[] Deltas)> pointerArrays_ = [];

	/// <summary>When the fingers were last seen, in milliseconds by the clock that never jumps.</summary>
	private double touchTime_;

	/// <summary>Where the last event was.</summary>
	private Vector2 touchPosition_;

	/// <summary>The touches are ignored until no finger is on the screen. Then they end without a click.</summary>
	private bool touchCancel_;

	/// <summary>Is a finger on the screen? The mouse's left button is one.</summary>
	public bool IsFingerTouch() => mouse_.Left || Machine.Current.Input.Touches.Length > 0;

	/// <summary>Is what touches the screen the mouse?</summary>
	public bool IsMouse => Machine.Current.Input.Touches.IsEmpty;

	/// <inheritdoc cref="SurfaceManagerBase.OnTouchEvent"/>
	public void OnTouchEvent(MotionEvent evt) => surfaceManager_?.OnTouchEvent(evt);

	/// <summary>Hands to the surfaces what mouse and fingers did. Comes at the start of a frame, so that the forms hear of it.</summary>
	public void OnInputUpdate()
	{
		IInput input = Machine.Current.Input;
		mouse_ = ActionReplay.Next(new ActionReplay.Record(
			input.Pointer, input.IsHeld(PointerButton.Left), input.IsHeld(PointerButton.Right), KInput.wheel_, captureStart_));
		wheel_ = 0;
		NotePointer();
		Capture();
		ReadRightButton();
		if (touchCancel_ && IsFingerTouch())
			return;
		if (touchCancel_)
		{
			touchCancel_ = false;
			CancelTouches();
			return;
		}
		ReadFingers();
		// With shift, a developer measures rectangles.
		if (!IApplication.IsPaintModeEnable() || !KInput.GetKey(Key.LeftShift) && !KInput.GetKey(Key.RightShift))
			ReadMouse();
	}

	private void ReadFingers()
	{
		ReadOnlySpan<Touch> touches = Machine.Current.Input.Touches;
		if (touches.IsEmpty || IApplication.TotalFrames < IGNORED_UPDATES)
			return;
		if (Config.DEBUG && touches.Length >= CANCEL_FINGERS)
		{
			touchCancel_ = true;
			CancelTouches();
			return;
		}
		// While one finger stays on the screen, those that come and go beside it press nothing.
		bool alone = true;
		bool moved = false;
		foreach (Touch touch in touches)
		{
			alone &= touch.Phase is TouchPhase.Began or TouchPhase.Ended;
			moved |= touch.Phase == TouchPhase.Moved;
		}
		SendFingers(touches, TouchPhase.Began, alone);
		if (moved)
			SendFingers(touches, TouchPhase.Moved, alone);
		SendFingers(touches, TouchPhase.Ended, alone);
		foreach (Touch touch in touches)
		{
			if (touch.Phase == TouchPhase.Ended)
				onTouchPointer_.Remove(touch.Finger);
			else
				onTouchPointer_[touch.Finger] = touch.Position;
		}
		touchTime_ = Machine.Current.Clock.Monotonic;
	}

	/// <summary>Drops what the player has done to the surfaces so far.</summary>
	private void ClearTouches()
	{
		if (surfaceManager_ != null)
		{
			foreach (SurfaceBase surface in surfaceManager_.GetSurfaceList())
				surface.ClearTouchEvent();
		}
		touchCancel_ |= onMouseButton_ || onTouchPointer_.Count > 0;
	}

	/// <summary>Lets go of all that is touched, without a click.</summary>
	private void CancelTouches()
	{
		onTouchPointer_.Clear();
		onMouseButton_ = false;
		onMousePinch_ = false;
		Send(MotionEvent.ACTION_CANCEL, [new Touch(0, touchPosition_, TouchPhase.Ended)], true);
	}

	/// <summary>Tells of the fingers in a phase. A pinch needs both fingers, so those that rest count as moved.</summary>
	private void SendFingers(ReadOnlySpan<Touch> touches, TouchPhase phase, bool alone)
	{
		pointers_.Clear();
		foreach (Touch touch in touches)
		{
			if (touch.Phase == phase || phase == TouchPhase.Moved && touch.Phase == TouchPhase.Still)
				pointers_.Add(touch);
		}
		ReadOnlySpan<Touch> all = CollectionsMarshal.AsSpan(pointers_);
		if (all.IsEmpty)
			return;
		int first = alone ? 1 : 0;
		switch (phase)
		{
			case TouchPhase.Began:
				if (alone)
				{
					AddTouchEffect(all[0].Position.X, all[0].Position.Y);
					Send(MotionEvent.ACTION_DOWN, all[..1], false);
				}
				SendOthers(MotionEvent.ACTION_POINTER_DOWN, all[first..]);
				break;
			case TouchPhase.Ended:
				SendOthers(MotionEvent.ACTION_POINTER_UP, all[first..]);
				if (alone)
					Send(MotionEvent.ACTION_UP, all[..1], false);
				break;
			default:
				Send(MotionEvent.ACTION_MOVE, all, false);
				break;
		}
	}

	private void SendOthers(int action, ReadOnlySpan<Touch> touches)
	{
		if (touches.IsEmpty)
			return;
		foreach (Touch touch in touches)
			action |= 0x100 << touch.Finger;
		Send(action, touches, false);
	}

	private void Send(int action, ReadOnlySpan<Touch> touches, bool mouse)
	{
		for (int count = pointerArrays_.Count + 1; count <= touches.Length; count++)
			pointerArrays_.Add((new int[count], new float[2 * count], new float[3 * count]));
		(int[] ids, float[] positions, float[] deltas) = pointerArrays_[touches.Length - 1];
		float seconds = (float)(Machine.Current.Clock.Monotonic - touchTime_) / 1000;
		for (int i = 0; i < touches.Length; i++)
		{
			(ids[i], Vector2 position, _) = touches[i];
			Vector2 moved = position - onTouchPointer_.GetValueOrDefault(ids[i], position);
			(positions[2 * i], positions[2 * i + 1]) = ((int)position.X, (int)position.Y);
			// Speeds count upwards.
			(deltas[3 * i], deltas[3 * i + 1], deltas[3 * i + 2]) = (moved.X, -moved.Y, seconds);
		}
		touchPosition_ = touches[0].Position;
		OnTouchEvent(new MotionEvent(action, ids, positions, mouse ? null : deltas, mouse));
	}
}
