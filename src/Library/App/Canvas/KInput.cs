using System;
using Host;

namespace zorva.vessa.ui;

/// <summary>Keys and wheel as the machine has them in this frame.</summary>
public static class KInput
{
	public const int STATE_NONE = 0;
	public const int STATE_DOWN = 1;
	public const int STATE_PRESS = 2;
	public const int STATE_UP = -1;

	/// <summary>Notches that the wheel turned; away from the player is positive.</summary>
	public static float wheel_;

	/// <summary>Is any key or mouse button held?</summary>
	public static bool anyKey { get; set; }

	/// <summary>Is any button of a controller held? Controllers aren't read.</summary>
	public static bool anyJoystick { get; set; }

	/// <summary>Once a frame, before anything looks at them.</summary>
	public static void Update()
	{
		IInput input = Machine.Current.Input;
		anyKey = input.AnyHeld;
		wheel_ = input.Wheel;
	}

	/// <summary>Is the key held? A typed "*" or "#" holds the keypad's key for a frame, wherever the keyboard has it.</summary>
	public static bool GetKey(Key code)
	{
		IInput input = Machine.Current.Input;
		return input.IsHeld(code) || code switch
		{
			Key.PadMultiply => input.Typed.Contains('*'),
			Key.PadDivide => input.Typed.Contains('#'),
			_ => false,
		};
	}

	/// <summary>Did the key go down in this frame?</summary>
	public static bool GetKeyDown(Key code) => Machine.Current.Input.IsPressed(code);

	public static bool GetKeyUp(Key code) => Machine.Current.Input.IsReleased(code);

	public static float GetMouseWheel() => wheel_;
}
