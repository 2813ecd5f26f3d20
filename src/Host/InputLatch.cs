using System;
using System.Collections.Generic;
using System.Numerics;

namespace Host;

/// <summary>
/// Stands between the devices, which report at any time, and the game, which looks once an update. Every change of a
/// key or button is shown for one update, so what came and went in between is first held and then released.
/// Main thread only.
/// </summary>
public class InputLatch : IInput
{
	private readonly Switch[] keys_ = new Switch[Enum.GetValues<Key>().Length];
	private readonly Switch[] buttons_ = new Switch[Enum.GetValues<PointerButton>().Length];
	private readonly Queue<(PointerButton Button, Vector2 Position)> clicks_ = new();
	private readonly List<Finger> fingers_ = [];
	private readonly List<char> typing_ = [];
	private char[] typed_ = new char[16];
	private Touch[] touches_ = new Touch[4];
	private int typedCount_;
	private int touchCount_;
	private Vector2 position_;
	private float turned_;

	public Vector2 Pointer { get; private set; }
	public float Wheel { get; private set; }
	public bool Composing { get; set; }
	public bool AnyHeld { get; private set; }
	public ReadOnlySpan<char> Typed => typed_.AsSpan(0, typedCount_);
	public ReadOnlySpan<Touch> Touches => touches_.AsSpan(0, touchCount_);

	public bool IsHeld(Key key) => keys_[(int)key].Held;
	public bool IsPressed(Key key) => keys_[(int)key] is { Changed: true, Held: true };
	public bool IsReleased(Key key) => keys_[(int)key] is { Changed: true, Held: false };
	public bool IsHeld(PointerButton button) => buttons_[(int)button].Held;
	public bool IsPressed(PointerButton button) => buttons_[(int)button] is { Changed: true, Held: true };
	public bool IsReleased(PointerButton button) => buttons_[(int)button] is { Changed: true, Held: false };

	/// <summary>A device's report; saying again what is known changes nothing.</summary>
	public void Report(Key key, bool down) => keys_[(int)key].Report(down);

	/// <summary>A button's report; it happened where the pointer was last moved to.</summary>
	public void Report(PointerButton button, bool down)
	{
		if (buttons_[(int)button].Report(down))
			clicks_.Enqueue((button, position_));
	}

	/// <summary>A finger that touches the screen at a place, or leaves it there.</summary>
	public void Report(int finger, Vector2 position, bool down)
	{
		var index = fingers_.FindLastIndex(f => f.Id == finger && !f.Left);
		if (index >= 0)
			fingers_[index] = fingers_[index] with { Position = position, Left = !down };
		else if (down)
			fingers_.Add(new Finger(finger, position, position, false, false));
	}

	public void MovePointer(Vector2 position) => position_ = position;
	public void TurnWheel(float notches) => turned_ += notches;
	public void Type(char character) => typing_.Add(character);

	/// <summary>Starts an update: shows the game what the devices reported since the last one.</summary>
	public void Next()
	{
		AnyHeld = false;
		for (var i = 0; i < keys_.Length; i++)
			AnyHeld |= keys_[i].Next();

		// One click at a time, each with the pointer where it was then.
		var clicked = clicks_.TryDequeue(out var click);
		Pointer = clicked ? click.Position : position_;
		for (var i = 0; i < buttons_.Length; i++)
			AnyHeld |= clicked && (int)click.Button == i ? buttons_[i].Next() : buttons_[i].Rest();

		Wheel = turned_;
		turned_ = 0;
		if (typed_.Length < typing_.Count)
			typed_ = new char[typing_.Count * 2];
		typing_.CopyTo(typed_);
		typedCount_ = typing_.Count;
		typing_.Clear();
		NextTouches();
	}

	private void NextTouches()
	{
		if (touches_.Length < fingers_.Count)
			touches_ = new Touch[fingers_.Count * 2];
		touchCount_ = 0;
		for (var i = 0; i < fingers_.Count; i++)
		{
			// A finger that came back waits until the game has seen it leave.
			var finger = fingers_[i];
			if (IsShown(finger.Id))
				continue;

			var place = finger.Shown ? finger.Position : finger.ShownAt;
			var phase = !finger.Shown ? TouchPhase.Began
				: finger.Left ? TouchPhase.Ended
				: place != finger.ShownAt ? TouchPhase.Moved
				: TouchPhase.Still;
			touches_[touchCount_++] = new Touch(finger.Id, place, phase);
			fingers_[i] = finger with { Shown = true, ShownAt = place };
			if (phase == TouchPhase.Ended)
				fingers_.RemoveAt(i--);
		}
	}

	private bool IsShown(int finger)
	{
		foreach (var touch in Touches)
			if (touch.Finger == finger)
				return true;
		return false;
	}

	/// <param name="ShownAt">Where the game last saw it, or will first see it.</param>
	private readonly record struct Finger(int Id, Vector2 Position, Vector2 ShownAt, bool Shown, bool Left);

	/// <summary>A key or button as the game sees it, and how often it changed since.</summary>
	private struct Switch
	{
		private int waiting_;

		public bool Held { get; private set; }
		public bool Changed { get; private set; }

		public bool Report(bool down)
		{
			if (down == (Held ^ (waiting_ & 1) != 0))
				return false;
			waiting_++;
			return true;
		}

		public bool Next()
		{
			if (Changed = waiting_ > 0)
			{
				waiting_--;
				Held = !Held;
			}
			return Held;
		}

		public bool Rest()
		{
			Changed = false;
			return Held;
		}
	}
}
