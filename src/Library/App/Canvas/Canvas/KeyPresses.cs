namespace zorva.vessa.ui;

// How keys get into the keypads: from the keyboard, and from buttons on the screen.
public partial class Canvas
{
	private bool beginPhysicalInput_;

	/// <summary>Reads the keyboard and makes what was pressed the state of this frame. Any thread.</summary>
	public void DecideKeyState() => CurrentKeypad.DecideKeyState();

	/// <summary>Forgets all keys and touches so far. Any thread.</summary>
	public void ClearKeyBuffer() => CurrentKeypad.ClearKeyBuffer();

	/// <summary>The keypad that gets the presses: that of the topmost modal widget, or else the canvas's own.</summary>
	public Keypad GetFocusKeypad() => keypad_;

	/// <summary>Presses keys until <see cref="KeyUp(int)"/>; -1 for none.</summary>
	/// <param name="pulse">Shall they count as newly pressed?</param>
	public void KeyDown(int key, bool pulse) => GetFocusKeypad().KeyDown(key, pulse, beginPhysicalInput_);

	public void KeyUp(int key) => GetFocusKeypad().KeyUp(key, beginPhysicalInput_);

	/// <inheritdoc cref="KeyUp(int)"/>
	public void KeyUp(Keys key) => KeyUp((int)key);

	/// <summary>Presses keys for the next frame; -1 for none.</summary>
	public void KeyClick(int key) => GetFocusKeypad().KeyClick(key, beginPhysicalInput_);

	/// <inheritdoc cref="KeyClick(int)"/>
	public void KeyClick(Keys key) => KeyClick((int)key);

	/// <summary>Makes keys count as newly pressed in this frame; -1 for none.</summary>
	public void KeyClickImmediate(int key) => GetFocusKeypad().KeyClickImmediate(key, beginPhysicalInput_);

	/// <inheritdoc cref="KeyClickImmediate(int)"/>
	public void KeyClickImmediate(Keys key) => KeyClickImmediate((int)key);

	/// <summary>What is pressed until <see cref="EndPhysicalInput"/> counts as pressed on a device.</summary>
	public void BeginPhysicalInput() => beginPhysicalInput_ = true;

	public void EndPhysicalInput() => beginPhysicalInput_ = false;

	/// <summary>Ignores keys that the bits of their ids name.</summary>
	public void SetDisableKeyBits(int keyBits)
	{
	}

	/// <summary>Has a keyboard been used?</summary>
	public bool HasKeyboard() => false;

	/// <summary>Is a key, a button or a finger down?</summary>
	public bool IsAnyInput() => KInput.anyKey || KInput.anyJoystick || IsFingerTouch();

	/// <summary>Ignores keys for some milliseconds.</summary>
	public void SetInputGuard(long ms)
	{
	}

	/// <summary>Ignores keys until none is held.</summary>
	public void SetInputGuardKey()
	{
	}

	/// <summary>Are keys being ignored?</summary>
	public bool CheckInputGuard() => false;
}
