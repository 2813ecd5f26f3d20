using Host;

namespace zorva.vessa.ui;

/// <summary>A key of the keyboard that went down or up.</summary>
public readonly record struct KeyEvent(int action_, Key keyCode_)
{
	public const int ACTION_DOWN = 0;
	public const int ACTION_UP = 1;

	public const Key KEYCODE_BACK = Key.Escape;
	public const Key KEYCODE_HOME = Key.Home;

	public int GetAction() => action_;

	public Key GetKeyCode() => keyCode_;

	/// <summary>Always 0: a held key reports itself once.</summary>
	public int GetRepeatCount() => 0;
}
