namespace Host;

/// <summary>Keys by their place on the keyboard. What they type comes through <see cref="IInput.Typed"/>.</summary>
public enum Key
{
	None,
	Backspace, Tab, Enter, Escape, Space, Delete, Insert,
	Up, Down, Left, Right, Home, End, PageUp, PageDown,
	D0, D1, D2, D3, D4, D5, D6, D7, D8, D9,
	A, B, C, D, E, F, G, H, I, J, K, L, M, N, O, P, Q, R, S, T, U, V, W, X, Y, Z,
	F1, F2, F3, F4, F5, F6, F7, F8, F9, F10, F11, F12,
	Pad0, Pad1, Pad2, Pad3, Pad4, Pad5, Pad6, Pad7, Pad8, Pad9, PadPoint, PadDivide, PadMultiply, PadMinus, PadPlus, PadEnter,
	LeftShift, RightShift, LeftControl, RightControl, LeftAlt, RightAlt,
	Minus, Equals, Comma, Period, Slash, Semicolon, Apostrophe, LeftBracket, RightBracket, Backslash, Grave,
}
