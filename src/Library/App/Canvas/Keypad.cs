using System;

namespace zorva.vessa.ui;

/// <summary>
/// The keys as one screen or widget sees them: which are held, which were newly pressed, and the last decisions. Presses
/// are collected until <see cref="DecideKeyState"/> makes them the state of a frame.
/// </summary>
public class Keypad
{
	/// <summary>Decisions that are remembered.</summary>
	public const int KEYBUFFER_SIZE = 60;

	private readonly object owner_;
	private readonly int[] keyBuffer_ = new int[KEYBUFFER_SIZE];
	private int keyBufIndex_;
	private int keyStateWork_;
	private int keyState_;
	private int keyPulse_;

	/// <summary>Keys that will be held without a pulse.</summary>
	private int keyPulseInvalid_;

	/// <summary>Keys that will be held for one decision only.</summary>
	private int keyEventState_;
	private bool keyBack_;
	private bool keyBackWork_;
	private bool physicalInputWork_;

	public Keypad()
	{
	}

	public Keypad(FormBase form) => owner_ = form;

	public Keypad(UIComponent component) => owner_ = component;

	/// <summary>Does a held key repeat in every frame? So it does when the wheel holds it.</summary>
	public static bool InvalidKeyRepeat { get; set; }

	/// <summary>Did the last decision's keys come from a device?</summary>
	public bool PhysicalInput { get; private set; }

	public override string ToString() => $"[{owner_ ?? "default"}] {keyPulse_}";

	/// <summary>Makes what was collected the state of this frame.</summary>
	public void DecideKeyState()
	{
		(keyBack_, keyBackWork_) = (keyBackWork_, false);
		int state = keyEventState_ | keyStateWork_;
		keyPulse_ = state & ~keyState_ & ~keyPulseInvalid_;
		keyState_ = state;
		// The two main soft keys never stay held.
		keyStateWork_ &= ~(Canvas.KEY_SOFT1 | Canvas.KEY_SOFT2);
		keyBuffer_[keyBufIndex_] = state;
		keyBufIndex_ = (keyBufIndex_ + 1) % KEYBUFFER_SIZE;
		(PhysicalInput, physicalInputWork_) = (physicalInputWork_, false);
		keyEventState_ = 0;
		keyPulseInvalid_ = 0;
	}

	/// <summary>The keys held at the last decision.</summary>
	public int GetKeyState() => keyState_;

	/// <summary>The keys held now.</summary>
	public int GetKeypadState() => keyStateWork_;

	public bool CheckKeyState(int key) => (key & keyState_) != 0;

	/// <summary>Was one of the keys newly pressed? Only the first who asks hears of it.</summary>
	public bool CheckKeyPulse(int key)
	{
		bool pulse = GetKeyPulse(key);
		if (key != Canvas.KEY_BACK)
			keyPulse_ &= ~key;
		return pulse;
	}

	/// <summary>Was one of the keys newly pressed? Others may ask, too.</summary>
	public bool GetKeyPulse(int key)
	{
		if (key != Canvas.KEY_BACK)
			return (key & keyPulse_) != 0;
		bool back = keyBack_;
		keyBack_ = false;
		return back;
	}

	/// <summary>True for a new press, and in every frame once the key has been held alone for a while.</summary>
	/// <param name="interval">Frames before it repeats.</param>
	public bool CheckKeyRepeat(int key, int interval)
	{
		if (InvalidKeyRepeat)
			return CheckKeyState(key);
		if ((GetHistory(0) & key) == 0)
			return false;
		if ((GetHistory(1) & key) == 0)
			return true;
		for (int i = 2; i <= interval; i++)
		{
			int keys = GetHistory(i);
			if ((keys & key) == 0 || (keys & ~key) != 0)
				return false;
		}
		return true;
	}

	/// <summary>Was the key pressed for the second time?</summary>
	/// <param name="interval">Most frames without a key in between.</param>
	public bool CheckKeyDouble(int key, int interval)
	{
		if ((GetHistory(0) & key) == 0 || (GetHistory(1) & key) != 0)
			return false;
		for (int i = 2; i <= interval + 1; i++)
		{
			int keys = GetHistory(i);
			if (keys != 0)
				return (keys & ~key) == 0;
		}
		return false;
	}

	public void ClearKeyBuffer()
	{
		Array.Clear(keyBuffer_);
		keyBufIndex_ = 0;
		keyEventState_ = 0;
		keyStateWork_ = 0;
		keyState_ = 0;
		keyPulse_ = 0;
	}

	/// <summary>Forgets some keys, even those that are still held.</summary>
	public void Forget(int keys)
	{
		keyEventState_ &= ~keys;
		keyStateWork_ &= ~keys;
		keyState_ &= ~keys;
		keyPulse_ &= ~keys;
	}

	/// <param name="pulse">Shall it count as newly pressed?</param>
	/// <param name="physical">Does a device press it?</param>
	internal void KeyDown(int key, bool pulse, bool physical)
	{
		keyEventState_ |= key;
		keyStateWork_ |= key;
		keyPulseInvalid_ = pulse ? keyPulseInvalid_ & ~key : keyPulseInvalid_ | key;
		physicalInputWork_ = physical;
	}

	internal void KeyUp(int key, bool physical)
	{
		keyStateWork_ &= ~key;
		physicalInputWork_ = physical;
	}

	internal void KeyClick(int key, bool physical)
	{
		keyEventState_ |= key;
		physicalInputWork_ = physical;
	}

	internal void KeyClickImmediate(int key, bool physical)
	{
		keyPulse_ |= key;
		PhysicalInput = physical;
	}

	internal void PressBack() => keyBackWork_ = true;

	/// <summary>The keys held some decisions ago; 0 is the last one.</summary>
	private int GetHistory(int age) =>
		age < KEYBUFFER_SIZE ? keyBuffer_[(keyBufIndex_ + KEYBUFFER_SIZE - 1 - age) % KEYBUFFER_SIZE] : 0;
}
