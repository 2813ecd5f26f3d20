using java.lang;
using zorva.common.cfg;

namespace zorva.vessa.ui;

// What screens ask of the keys. All of it is false while keys are being ignored.
public partial class Canvas
{
	/// <summary>Longest time in milliseconds that keys are ignored for; a later end means that the clock was set back.</summary>
	private const int INPUTGUARD_MAX = 10_000;

	private readonly Keypad keypad_ = new();
	private Keypad currentKeypad_;
	private int defaultKeyRepeatInterval_ = 10;
	private int defaultKeyDoubleInterval_ = 4;

	/// <summary>When keys count again, in milliseconds by the system's clock; 0 while they do.</summary>
	private long inputGuard_;
	private bool inputGuardAnyKey_;

	/// <summary>How often a screen asked for the up or down key since the last decision.</summary>
	private int checkUpDownKeyCount_;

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

	public bool CheckKeyState(int key) => CanCheck(ref key) && CurrentKeypad.CheckKeyState(key);

	/// <inheritdoc cref="CheckKeyState(int)"/>
	public bool CheckKeyState(Keys key) => CheckKeyState((int)key);

	/// <inheritdoc cref="Keypad.CheckKeyPulse"/>
	public bool CheckKeyPulse(int key) => CanCheck(ref key) && CurrentKeypad.CheckKeyPulse(key);

	/// <inheritdoc cref="Keypad.CheckKeyPulse"/>
	public bool CheckKeyPulse(Keys key) => CheckKeyPulse((int)key);

	/// <inheritdoc cref="Keypad.GetKeyPulse"/>
	public bool GetKeyPulse(int key) => CanCheck(ref key) && CurrentKeypad.GetKeyPulse(key);

	/// <inheritdoc cref="Keypad.GetKeyPulse"/>
	public bool GetKeyPulse(Keys key) => GetKeyPulse((int)key);

	/// <inheritdoc cref="Keypad.CheckKeyRepeat"/>
	public bool CheckKeyRepeat(int key) => CheckKeyRepeat(key, defaultKeyRepeatInterval_);

	/// <inheritdoc cref="Keypad.CheckKeyRepeat"/>
	public bool CheckKeyRepeat(Keys key) => CheckKeyRepeat((int)key);

	/// <inheritdoc cref="Keypad.CheckKeyRepeat"/>
	public bool CheckKeyRepeat(int key, int interval) => CanCheck(ref key) && CurrentKeypad.CheckKeyRepeat(key, interval);

	/// <inheritdoc cref="Keypad.CheckKeyRepeat"/>
	public bool CheckKeyRepeat(Keys key, int interval) => CheckKeyRepeat((int)key, interval);

	/// <inheritdoc cref="Keypad.CheckKeyDouble"/>
	public bool CheckKeyDouble(int key) => CheckKeyDouble(key, defaultKeyDoubleInterval_);

	/// <inheritdoc cref="Keypad.CheckKeyDouble"/>
	public bool CheckKeyDouble(Keys key) => CheckKeyDouble((int)key);

	/// <inheritdoc cref="Keypad.CheckKeyDouble"/>
	public bool CheckKeyDouble(int key, int interval) => CanCheck(ref key) && CurrentKeypad.CheckKeyDouble(key, interval);

	/// <inheritdoc cref="Keypad.CheckKeyDouble"/>
	public bool CheckKeyDouble(Keys key, int interval) => CheckKeyDouble((int)key, interval);

	public int GetKeyRepeatInterval() => defaultKeyRepeatInterval_;

	public void SetKeyRepeatInterval(int frames) => defaultKeyRepeatInterval_ = frames;

	public int GetKeyDoubleInterval() => defaultKeyDoubleInterval_;

	public void SetKeyDoubleInterval(int frames) => defaultKeyDoubleInterval_ = frames;

	/// <summary>Ignores keys for some milliseconds, ten seconds at most.</summary>
	public void SetInputGuard(long ms) => inputGuard_ = JSystem.CurrentTimeMillis() + ms;

	/// <summary>Ignores keys until none is held.</summary>
	public void SetInputGuardKey() => inputGuardAnyKey_ = true;

	/// <summary>Are keys being ignored?</summary>
	public bool CheckInputGuard()
	{
		inputGuardAnyKey_ &= KInput.anyKey;
		if (inputGuardAnyKey_)
			return true;
		if (inputGuard_ == 0)
			return false;
		long left = inputGuard_ - JSystem.CurrentTimeMillis();
		if (left is > 0 and <= INPUTGUARD_MAX)
			return true;
		inputGuard_ = 0;
		return false;
	}

	/// <summary>Can the keypad answer for this key?</summary>
	private bool CanCheck(ref int key)
	{
		if (key is KEY_UP or KEY_DOWN)
			checkUpDownKeyCount_++;
		// Developers have these two on the keyboard.
		if (Config.VESSA_EDITOR)
			key = key switch { KEY_ZL => KEY_SOFT3, KEY_ZR => KEY_SOFT4, _ => key };
		return !CheckInputGuard() && GetJoystickIndex(key) == -1;
	}
}
