using System;
using System.Collections.Generic;
using Raylib_cs;
using static Raylib_cs.Raylib;

namespace Host.Raylib;

/// <summary>Tells the latch what raylib hears of the devices.</summary>
internal sealed class InputReader(InputLatch latch)
{
	private static readonly PointerButton[] BUTTONS = Enum.GetValues<PointerButton>();
	private readonly List<KeyboardKey> held_ = [];

	public void Read()
	{
		PollInputEvents();
		ReadKeys();
		latch.MovePointer(GetMousePosition());
		foreach (var button in BUTTONS)
			latch.Report(button, IsMouseButtonDown((MouseButton)button));
		latch.TurnWheel(GetMouseWheelMove());
	}

	/// <summary>Raylib's queue has every press, even of a key that is up again.</summary>
	private void ReadKeys()
	{
		while ((KeyboardKey)GetKeyPressed() is var pressed and not KeyboardKey.Null)
		{
			latch.Report(KeyMap.Find(pressed), false);
			latch.Report(KeyMap.Find(pressed), true);
			if (!held_.Contains(pressed))
				held_.Add(pressed);
		}
		for (var i = held_.Count - 1; i >= 0; i--)
			if (!IsKeyDown(held_[i]))
			{
				latch.Report(KeyMap.Find(held_[i]), false);
				held_.RemoveAt(i);
			}
		for (var character = GetCharPressed(); character != 0; character = GetCharPressed())
			foreach (var unit in char.ConvertFromUtf32(character))
				latch.Type(unit);
	}
}
