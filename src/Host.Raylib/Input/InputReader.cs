using System;
using System.Collections.Generic;
using System.Numerics;
using Raylib_cs;
using static Raylib_cs.Raylib;

namespace Host.Raylib;

/// <summary>Tells the game's input what the devices do. Only changes are told, so that a script may use the input too.</summary>
internal sealed class InputReader(InputLatch input)
{
	private static readonly PointerButton[] BUTTONS = Enum.GetValues<PointerButton>();
	private readonly IClickQueue? clicks_ = IClickQueue.Open();
	private readonly bool[] buttons_ = new bool[BUTTONS.Length];
	private readonly List<KeyboardKey> keys_ = [];
	private Vector2 position_;

	public void Read()
	{
		clicks_?.Tell(this);
		PollInputEvents();
		ReadKeys();
		foreach (var button in BUTTONS)
			Click(button, IsMouseButtonDown((MouseButton)button), GetMousePosition());
		input.TurnWheel(GetMouseWheelMove());
	}

	/// <summary>Tells how a button stands with the pointer at a place.</summary>
	public void Click(PointerButton button, bool down, Vector2 position)
	{
		if (position_ != position)
			input.MovePointer(position_ = position);
		if (buttons_[(int)button] != down)
			input.Report(button, buttons_[(int)button] = down);
	}

	/// <summary>Raylib's queue has every press, even of a key that is up again.</summary>
	private void ReadKeys()
	{
		while ((KeyboardKey)GetKeyPressed() is var pressed and not KeyboardKey.Null)
		{
			input.Report(KeyMap.Find(pressed), false);
			input.Report(KeyMap.Find(pressed), true);
			if (!keys_.Contains(pressed))
				keys_.Add(pressed);
		}
		for (var i = keys_.Count - 1; i >= 0; i--)
			if (!IsKeyDown(keys_[i]))
			{
				input.Report(KeyMap.Find(keys_[i]), false);
				keys_.RemoveAt(i);
			}
		for (var character = GetCharPressed(); character != 0; character = GetCharPressed())
			foreach (var unit in char.ConvertFromUtf32(character))
				input.Type(unit);
	}
}
