using System;
using System.Collections.Generic;
using System.Numerics;
using System.Text;
using Raylib_cs;
using static Raylib_cs.Raylib;

namespace Host.Raylib;

/// <summary>Tells the game's input what the devices do. Only changes are told, so that a script may use the input too.</summary>
/// <param name="fill">Lets the window fill the screen, or no longer. The game doesn't hear of the keys for that.</param>
internal sealed class InputReader(LatchedInput input, Action fill)
{
	/// <summary>
	/// For so many seconds Alt makes Enter fill the screen. Some systems don't tell that it went up when it was used to close the window or to
	/// leave it, so it may seem to be held for ever.
	/// </summary>
	private const double ALT_TIME = 1;

	private static readonly PointerButton[] BUTTONS = Enum.GetValues<PointerButton>();
	private readonly IClickQueue? clicks_ = IClickQueue.Open();
	private readonly bool[] buttons_ = new bool[BUTTONS.Length];
	private readonly List<KeyboardKey> keys_ = [];
	private Vector2 position_;

	/// <summary>When Alt went down or filled the screen, in raylib's seconds.</summary>
	private double altTime_ = double.NegativeInfinity;

	/// <summary>The last character that was typed.</summary>
	private char half_;

	public void Read()
	{
		clicks_?.Tell(this);
		PollInputEvents();
		ReadKeys();
		foreach (var button in BUTTONS)
			Click(button, IsMouseButtonDown((MouseButton)button), GetMousePosition());
		input.Turn(GetMouseWheelMove());
	}

	/// <summary>Tells how a button stands with the pointer at a place.</summary>
	public void Click(PointerButton button, bool down, Vector2 position)
	{
		if (position_ != position)
			input.Move(position.X, position.Y);
		position_ = position;
		if (buttons_[(int)button] == down)
			return;
		buttons_[(int)button] = down;
		if (down)
			input.Press(button);
		else
			input.Release(button);
	}

	/// <summary>Raylib's queue has every press, even of a key that is up again.</summary>
	private void ReadKeys()
	{
		bool alt = WasHeld(KeyboardKey.LeftAlt) || WasHeld(KeyboardKey.RightAlt);
		while ((KeyboardKey)GetKeyPressed() is var pressed and not KeyboardKey.Null)
		{
			if (pressed is KeyboardKey.LeftAlt or KeyboardKey.RightAlt)
				(alt, altTime_) = (true, GetTime());
			if (alt && pressed == KeyboardKey.Enter && GetTime() - altTime_ < ALT_TIME)
			{
				altTime_ = GetTime();
				fill();
				continue;
			}
			input.Release(KeyMap.Find(pressed));
			input.Press(KeyMap.Find(pressed));
			if (!keys_.Contains(pressed))
				keys_.Add(pressed);
		}
		if (WindowShouldClose())
			altTime_ = double.NegativeInfinity;
		for (var i = keys_.Count - 1; i >= 0; i--)
			if (!IsKeyDown(keys_[i]))
			{
				input.Release(KeyMap.Find(keys_[i]));
				keys_.RemoveAt(i);
			}
		for (var character = GetCharPressed(); character != 0; character = GetCharPressed())
			Type(character);
	}

	/// <summary>Was it at any time since the last look? In a long frame it may have gone up by now.</summary>
	private static bool WasHeld(KeyboardKey key) => IsKeyDown(key) || IsKeyReleased(key);

	/// <summary>Some systems tell of a letter beyond the first 65,536 in two halves.</summary>
	private void Type(int character)
	{
		if (Rune.IsValid(character))
			input.Type(char.ConvertFromUtf32(character));
		else if (half_ != 0 && Rune.TryCreate(half_, (char)character, out Rune whole))
			input.Type(whole.ToString());
		half_ = (char)character;
	}
}
