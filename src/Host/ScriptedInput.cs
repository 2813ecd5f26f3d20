using System;
using System.Numerics;

namespace Host;

/// <summary>An input whose hands are a test or a script.</summary>
public sealed class ScriptedInput : InputLatch
{
	public void Press(Key key) => Report(key, true);
	public void Release(Key key) => Report(key, false);

	/// <summary>Presses and releases a key at once.</summary>
	public void Strike(Key key)
	{
		Press(key);
		Release(key);
	}

	public void Move(float x, float y) => MovePointer(new Vector2(x, y));
	public void Press(PointerButton button) => Report(button, true);
	public void Release(PointerButton button) => Report(button, false);

	/// <summary>Moves the pointer there, and presses and releases its left button at once.</summary>
	public void Click(float x, float y)
	{
		Move(x, y);
		Press(PointerButton.Left);
		Release(PointerButton.Left);
	}

	/// <summary>Turns the wheel; away from the player is positive.</summary>
	public void Turn(float notches) => TurnWheel(notches);

	public void Type(ReadOnlySpan<char> text)
	{
		foreach (char character in text)
			Type(character);
	}

	/// <summary>Puts a finger on the screen, or moves the one that is there.</summary>
	public void Touch(int finger, float x, float y) => Report(finger, new Vector2(x, y), true);

	/// <summary>Takes a finger off the screen.</summary>
	public void Lift(int finger, float x, float y) => Report(finger, new Vector2(x, y), false);
}
