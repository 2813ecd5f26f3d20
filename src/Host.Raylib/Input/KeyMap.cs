/*
 * Translates raylib's key numbers into the game's keys through a table that is built once, before
 * its first use. Build fills it with runs of neighbouring keys and with single pairs, and Find
 * only indexes it. Entries that nothing sets keep the zero value of Key.
 */
using Raylib_cs;

namespace Host.Raylib;

internal static class KeyMap
{
	private static readonly Key[] KEYS = Build();

	/// <summary><see cref="Key.None"/> for a key that the game does not know.</summary>
	public static Key Find(KeyboardKey key) => (int)key < KEYS.Length ? KEYS[(int)key] : Key.None;

	private static Key[] Build()
	{
		// The table ends at KeyboardMenu, and Find answers None beyond it. A pair for a key with a
		// higher number would throw here, and since this runs in the static initialiser, each use
		// of the class would then fail.
		var keys = new Key[(int)KeyboardKey.KeyboardMenu + 1];

		// Runs of keys that stand in the same order on both sides.
		Run(KeyboardKey.Zero, Key.D0, 10);
		Run(KeyboardKey.A, Key.A, 26);
		Run(KeyboardKey.F1, Key.F1, 12);
		Run(KeyboardKey.Kp0, Key.Pad0, 10);
		Set(KeyboardKey.Backspace, Key.Backspace);
		Set(KeyboardKey.Tab, Key.Tab);
		Set(KeyboardKey.Enter, Key.Enter);
		Set(KeyboardKey.Escape, Key.Escape);
		Set(KeyboardKey.Space, Key.Space);
		Set(KeyboardKey.Delete, Key.Delete);
		Set(KeyboardKey.Insert, Key.Insert);
		Set(KeyboardKey.Up, Key.Up);
		Set(KeyboardKey.Down, Key.Down);
		Set(KeyboardKey.Left, Key.Left);
		Set(KeyboardKey.Right, Key.Right);
		Set(KeyboardKey.Home, Key.Home);
		Set(KeyboardKey.End, Key.End);
		Set(KeyboardKey.PageUp, Key.PageUp);
		Set(KeyboardKey.PageDown, Key.PageDown);
		Set(KeyboardKey.KpDecimal, Key.PadPoint);
		Set(KeyboardKey.KpDivide, Key.PadDivide);
		Set(KeyboardKey.KpMultiply, Key.PadMultiply);
		Set(KeyboardKey.KpSubtract, Key.PadMinus);
		Set(KeyboardKey.KpAdd, Key.PadPlus);
		Set(KeyboardKey.KpEnter, Key.PadEnter);
		Set(KeyboardKey.LeftShift, Key.LeftShift);
		Set(KeyboardKey.RightShift, Key.RightShift);
		Set(KeyboardKey.LeftControl, Key.LeftControl);
		Set(KeyboardKey.RightControl, Key.RightControl);
		Set(KeyboardKey.LeftAlt, Key.LeftAlt);
		Set(KeyboardKey.RightAlt, Key.RightAlt);
		Set(KeyboardKey.Minus, Key.Minus);
		Set(KeyboardKey.Equal, Key.Equals);
		Set(KeyboardKey.Comma, Key.Comma);
		Set(KeyboardKey.Period, Key.Period);
		Set(KeyboardKey.Slash, Key.Slash);
		Set(KeyboardKey.Semicolon, Key.Semicolon);
		Set(KeyboardKey.Apostrophe, Key.Apostrophe);
		Set(KeyboardKey.LeftBracket, Key.LeftBracket);
		Set(KeyboardKey.RightBracket, Key.RightBracket);
		Set(KeyboardKey.Backslash, Key.Backslash);
		Set(KeyboardKey.Grave, Key.Grave);
		return keys;

		void Set(KeyboardKey from, Key to) => keys[(int)from] = to;

		// Both sides advance by the same offset: A with 26 pairs A + 0 up to A + 25. A key put
		// into the middle of such a run in Key would shift the pairs behind it.
		void Run(KeyboardKey from, Key to, int count)
		{
			for (var i = 0; i < count; i++)
				Set(from + i, to + i);
		}
	}
}
