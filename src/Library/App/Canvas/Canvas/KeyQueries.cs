namespace zorva.vessa.ui;

// What screens ask of the keys. All of it is false while input is guarded.
public partial class Canvas
{
	private readonly Keypad keypad_ = new();
	private Keypad currentKeypad_;
	private int defaultKeyRepeatInterval_ = 10;
	private int defaultKeyDoubleInterval_ = 4;

	/// <summary>The keypad that is asked; null stands for the canvas's own.</summary>
	public Keypad CurrentKeypad
	{
		get => currentKeypad_ ?? keypad_;
		set => currentKeypad_ = value;
	}

	/// <summary>The keys held in this frame.</summary>
	public int GetKeyState() => CurrentKeypad.GetKeyState();

	/// <summary>The keys held right now.</summary>
	public int GetKeypadState() => CurrentKeypad.GetKeypadState();

	/// <summary>Did the last keys come from a keyboard, and not from buttons on the screen?</summary>
	public bool CheckPhysicalKey() => CurrentKeypad.PhysicalInput;

	public bool CheckKeyState(int key) => CurrentKeypad.CheckKeyState(key);

	/// <inheritdoc cref="CheckKeyState(int)"/>
	public bool CheckKeyState(Keys key) => CheckKeyState((int)key);

	/// <inheritdoc cref="Keypad.CheckKeyPulse"/>
	public bool CheckKeyPulse(int key) => CurrentKeypad.CheckKeyPulse(key);

	/// <inheritdoc cref="Keypad.CheckKeyPulse"/>
	public bool CheckKeyPulse(Keys key) => CheckKeyPulse((int)key);

	/// <inheritdoc cref="Keypad.GetKeyPulse"/>
	public bool GetKeyPulse(int key) => CurrentKeypad.GetKeyPulse(key);

	/// <inheritdoc cref="Keypad.GetKeyPulse"/>
	public bool GetKeyPulse(Keys key) => GetKeyPulse((int)key);

	/// <inheritdoc cref="Keypad.CheckKeyRepeat"/>
	public bool CheckKeyRepeat(int key) => CheckKeyRepeat(key, defaultKeyRepeatInterval_);

	/// <inheritdoc cref="Keypad.CheckKeyRepeat"/>
	public bool CheckKeyRepeat(Keys key) => CheckKeyRepeat((int)key);

	/// <inheritdoc cref="Keypad.CheckKeyRepeat"/>
	public bool CheckKeyRepeat(int key, int interval) => CurrentKeypad.CheckKeyRepeat(key, interval);

	/// <inheritdoc cref="Keypad.CheckKeyRepeat"/>
	public bool CheckKeyRepeat(Keys key, int interval) => CheckKeyRepeat((int)key, interval);

	/// <inheritdoc cref="Keypad.CheckKeyDouble"/>
	public bool CheckKeyDouble(int key) => CheckKeyDouble(key, defaultKeyDoubleInterval_);

	/// <inheritdoc cref="Keypad.CheckKeyDouble"/>
	public bool CheckKeyDouble(Keys key) => CheckKeyDouble((int)key);

	/// <inheritdoc cref="Keypad.CheckKeyDouble"/>
	public bool CheckKeyDouble(int key, int interval) => CurrentKeypad.CheckKeyDouble(key, interval);

	/// <inheritdoc cref="Keypad.CheckKeyDouble"/>
	public bool CheckKeyDouble(Keys key, int interval) => CheckKeyDouble((int)key, interval);

	public int GetKeyRepeatInterval() => defaultKeyRepeatInterval_;

	public void SetKeyRepeatInterval(int frames) => defaultKeyRepeatInterval_ = frames;

	public int GetKeyDoubleInterval() => defaultKeyDoubleInterval_;

	public void SetKeyDoubleInterval(int frames) => defaultKeyDoubleInterval_ = frames;
}
