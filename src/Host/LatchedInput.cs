using System;
using System.Collections.Generic;
using System.Numerics;

namespace Host;

/// <summary>
/// Holds what keyboard, pointer and fingers did until the next update takes it, whatever the machine gets it from.
/// Nothing is lost between two updates: what doesn't fit into one waits for the next.
/// </summary>
public sealed class LatchedInput : IInput
{
	private static readonly int KEYS = Enum.GetValues<Key>().Length;
	private static readonly int BUTTONS = Enum.GetValues<PointerButton>().Length;

	private readonly Switch[] keys_ = new Switch[KEYS];
	private readonly Switch[] buttons_ = new Switch[BUTTONS];
	private readonly Queue<(PointerButton Button, bool Down, Vector2 Position)> clicks_ = new();
	private readonly List<Finger> fingers_ = [];
	private readonly List<char> typing_ = [];
	private Vector2 position_;
	private float turned_;
	private char[] typed_ = [];
	private int typedCount_;
	private Touch[] touches_ = [];
	private int touchCount_;

	public Vector2 Pointer { get; private set; }
	public Vector2 NextPointer => clicks_.TryPeek(out (PointerButton Button, bool Down, Vector2 Position) click) ? click.Position : position_;
	public float Wheel { get; private set; }
	public bool Composing { get; set; }
	public ReadOnlySpan<char> Typed => typed_.AsSpan(0, typedCount_);
	public ReadOnlySpan<Touch> Touches => touches_.AsSpan(0, touchCount_);

	public bool AnyHeld
	{
		get
		{
			foreach (Switch key in keys_)
			{
				if (key.Held)
					return true;
			}
			foreach (Switch button in buttons_)
			{
				if (button.Held)
					return true;
			}
			return false;
		}
	}

	public bool IsHeld(Key key) => keys_[(int)key].Held;
	public bool IsPressed(Key key) => keys_[(int)key] is { Held: true, Changed: true };
	public bool IsReleased(Key key) => keys_[(int)key] is { Held: false, Changed: true };
	public bool IsHeld(PointerButton button) => buttons_[(int)button].Held;
	public bool IsPressed(PointerButton button) => buttons_[(int)button] is { Held: true, Changed: true };
	public bool IsReleased(PointerButton button) => buttons_[(int)button] is { Held: false, Changed: true };

	public void Press(Key key) => keys_[(int)key].Turn(true);
	public void Release(Key key) => keys_[(int)key].Turn(false);

	/// <summary>Presses and releases a key at once.</summary>
	public void Strike(Key key)
	{
		Press(key);
		Release(key);
	}

	/// <summary>Moves the pointer, in pixels of the window.</summary>
	public void Move(float x, float y) => position_ = new Vector2(x, y);
	public void Press(PointerButton button) => clicks_.Enqueue((button, true, position_));
	public void Release(PointerButton button) => clicks_.Enqueue((button, false, position_));

	/// <summary>Moves the pointer there, and presses and releases its left button at once.</summary>
	public void Click(float x, float y)
	{
		Move(x, y);
		Press(PointerButton.Left);
		Release(PointerButton.Left);
	}

	/// <summary>Turns the wheel; away from the player is positive.</summary>
	public void Turn(float notches) => turned_ += notches;

	public void Type(ReadOnlySpan<char> text) => typing_.AddRange(text);

	/// <summary>Puts a finger on the screen, or moves the one that is there.</summary>
	public void Touch(int finger, float x, float y)
	{
		int index = Find(finger);
		if (index < 0)
			fingers_.Add(new Finger(finger, new Vector2(x, y)));
		else
			fingers_[index].Position = new Vector2(x, y);
	}

	public void Lift(int finger)
	{
		int index = Find(finger);
		if (index >= 0)
			fingers_[index].Lifted = true;
	}

	/// <summary>Begins an update: from here on the questions answer for it.</summary>
	public void Next()
	{
		foreach (ref Switch key in keys_.AsSpan())
			key.Next();
		NextClick();
		NextTouches();
		Wheel = turned_;
		turned_ = 0;
		if (typed_.Length < typing_.Count)
			typed_ = new char[typing_.Count * 2];
		typing_.CopyTo(typed_);
		typedCount_ = typing_.Count;
		typing_.Clear();
	}

	/// <summary>One press or release an update, seen where it happened, though the pointer may have gone on since.</summary>
	private void NextClick()
	{
		foreach (ref Switch button in buttons_.AsSpan())
			button.Next();
		Pointer = position_;
		while (clicks_.TryDequeue(out (PointerButton Button, bool Down, Vector2 Position) click))
		{
			ref Switch button = ref buttons_[(int)click.Button];
			button.Turn(click.Down);
			button.Next();
			if (!button.Changed)
				continue;
			Pointer = click.Position;
			return;
		}
	}

	private void NextTouches()
	{
		if (touches_.Length < fingers_.Count)
			touches_ = new Touch[fingers_.Count * 2];
		touchCount_ = 0;
		for (int i = 0; i < fingers_.Count; i++)
		{
			Finger finger = fingers_[i];
			if (IsReported(finger.Id))
				continue;
			TouchPhase phase = finger.Next();
			touches_[touchCount_++] = new Touch(finger.Id, finger.Seen, phase);
			if (phase == TouchPhase.Ended)
				fingers_.RemoveAt(i--);
		}
	}

	private bool IsReported(int finger)
	{
		foreach (Touch touch in Touches)
		{
			if (touch.Finger == finger)
				return true;
		}
		return false;
	}

	private int Find(int finger)
	{
		for (int i = 0; i < fingers_.Count; i++)
		{
			if (fingers_[i].Id == finger && !fingers_[i].Lifted)
				return i;
		}
		return -1;
	}

	/// <summary>A key or button: how it stands in this update, and how often it was turned over since.</summary>
	private struct Switch
	{
		private int waiting_;
		public bool Held;
		public bool Changed;

		public void Turn(bool down)
		{
			if ((Held ^ (waiting_ & 1) != 0) != down)
				waiting_++;
		}

		public void Next()
		{
			Changed = waiting_ > 0;
			if (!Changed)
				return;
			waiting_--;
			Held = !Held;
		}
	}

	private sealed class Finger(int id, Vector2 start)
	{
		private bool began_;
		public int Id => id;
		public Vector2 Position = start;
		public Vector2 Seen = start;
		public bool Lifted;

		public TouchPhase Next()
		{
			if (!began_)
			{
				began_ = true;
				return TouchPhase.Began;
			}
			bool moved = Seen != Position;
			Seen = Position;
			return Lifted ? TouchPhase.Ended : moved ? TouchPhase.Moved : TouchPhase.Still;
		}
	}
}
