using System;
using System.Numerics;

namespace Host;

/// <summary>
/// Keys, pointer and touches as they stand in this update. Presses are latched: one that came and went between two
/// updates is held in the first and released in the next, so a short click or tap is never lost.
/// </summary>
public interface IInput
{
	bool IsHeld(Key key);

	/// <summary>Did the key go down since the last update?</summary>
	bool IsPressed(Key key);
	bool IsReleased(Key key);

	/// <summary>Is any key or pointer button held?</summary>
	bool AnyHeld { get; }

	/// <summary>Characters typed since the last update, in order.</summary>
	ReadOnlySpan<char> Typed { get; }

	/// <summary>Fingers on the screen, and those that left it since the last update. A mouse is not among them.</summary>
	ReadOnlySpan<Touch> Touches { get; }

	/// <summary>In pixels of the window from its top left corner.</summary>
	Vector2 Pointer { get; }

	/// <summary>Where the next update will find the pointer, as far as that is known by now.</summary>
	Vector2 NextPointer { get; }

	bool IsHeld(PointerButton button);
	bool IsPressed(PointerButton button);
	bool IsReleased(PointerButton button);

	/// <summary>Notches that the wheel turned since the last update; away from the player is positive.</summary>
	float Wheel { get; }

	/// <summary>Is the system's input method composing a word? Its keys are not the game's then.</summary>
	bool Composing { get; }
}
