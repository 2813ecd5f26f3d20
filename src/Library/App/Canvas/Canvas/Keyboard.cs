using Host;
using zorva.common.cfg;

namespace zorva.vessa.ui;

// The pass that reads the keyboard in every frame that a form gets. The mouse has keys, too: where its wheel doesn't zoom, that turns pages
// and its button selects. The right button goes back.
public partial class Canvas
{
	private readonly DeviceKey[] validKeys_ = MakeValidKeys();
	private int disableKeyBits_;

	/// <summary>The form for which the wheel turns pages sideways, as no other direction was asked for; null without one.</summary>
	private FormBase wheelScrollForm_;

	/// <summary>Reads the keyboard and makes what was pressed the state of this frame. Any thread.</summary>
	public void DecideKeyState()
	{
		IApplication app = IApplication.GetCurrentApp();
		if (app.CheckUiThread())
			ReadKeyboard();
		else
			app.RunOnUiThread(ReadKeyboard, true);
	}

	/// <summary>Forgets all keys and touches so far. Any thread.</summary>
	public void ClearKeyBuffer() => IApplication.GetCurrentApp().RunOnUiThread(
		() =>
		{
			CurrentKeypad.ClearKeyBuffer();
			ClearTouches();
		},
		true);

	/// <summary>Ignores keys of the keyboard.</summary>
	/// <param name="keyBits">One bit for each id.</param>
	public void SetDisableKeyBits(int keyBits) => disableKeyBits_ = keyBits;

	/// <summary>Is a key, a button or a finger down?</summary>
	public bool IsAnyInput() => KInput.anyKey || KInput.anyJoystick || IsFingerTouch();

	private void ReadKeyboard()
	{
		if (Config.VESSA_EDITOR && KInput.GetKeyUp(Key.F6))
			ChangeJoystickButtonType();
		Key wheelKey = GetWheelKey();
		bool wheelSelects = Machine.Current.Input.IsHeld(PointerButton.Middle) && !IsWheelPinch();
		bool goesBack = Machine.Current.Input.IsHeld(PointerButton.Right) && !Config.VESSA_EDITOR;
		checkUpDownKeyCount_ = 0;
		Keypad.InvalidKeyRepeat = wheelKey != Key.None;
		beginPhysicalInput_ = true;
		foreach (DeviceKey key in validKeys_)
		{
			bool on = IsHeld(key);
			if (on && !key.On)
				NoteKeys();
			on |= key.Codes[0] == wheelKey || wheelSelects && key.Id == KEYID_SELECT || goesBack && key.Id == KEYID_B_BACK;
			if (on == key.On)
				continue;
			key.On = on;
			if (on)
				OnKeyDown(key);
			else
				OnKeyUp(key);
		}
		beginPhysicalInput_ = false;
		CurrentKeypad.DecideKeyState();
	}

	private void OnKeyDown(DeviceKey key)
	{
		if (IsEnabled(key))
			KeyDown(1 << key.Id, true);
		ProcessBackKey(key.Codes[0]);
	}

	private void OnKeyUp(DeviceKey key)
	{
		if (IsEnabled(key))
			KeyUp(1 << key.Id);
	}

	private bool IsEnabled(DeviceKey key) => key.Id != -1 && (disableKeyBits_ >> key.Id & 1) == 0;

	private static bool IsHeld(DeviceKey key)
	{
		foreach (Key code in key.Codes)
		{
			// Shift and control together turn the wheel's direction instead.
			if (KInput.GetKey(code) && !(code switch
			{
				Key.LeftShift => KInput.GetKey(Key.LeftControl),
				Key.RightShift => KInput.GetKey(Key.RightControl),
				_ => false,
			}))
				return true;
		}
		return false;
	}

	/// <summary>
	/// The arrow key that the wheel holds, or none: up and down on screens that ask for these, else left and right.
	/// </summary>
	private Key GetWheelKey()
	{
		FormBase top = FormManagerBase.GetInstance()?.GetTopForm();
		if (wheelScrollForm_ != top || KInput.anyKey || KInput.anyJoystick)
			wheelScrollForm_ = null;
		if (wheel_ == 0)
			return Key.None;
		bool turned = KInput.GetKey(Key.LeftShift) && KInput.GetKey(Key.LeftControl)
			|| KInput.GetKey(Key.RightShift) && KInput.GetKey(Key.RightControl);
		if (!turned && checkUpDownKeyCount_ > 0 && wheelScrollForm_ == null)
			return wheel_ < 0 ? Key.Down : Key.Up;
		if (!turned)
			wheelScrollForm_ = top;
		return wheel_ < 0 ? Key.Right : Key.Left;
	}

	private static DeviceKey[] MakeValidKeys()
	{
		(Key left, Key right, Key[] select) = (IApplication.IsMetaKeyEnable(), IApplication.IsPaintModeEnable()) switch
		{
			(false, _) => (Key.Z, Key.X, (Key[])[Key.PadEnter, Key.Space, Key.Enter]),
			(true, false) => (Key.LeftShift, Key.RightShift, [Key.PadEnter, Key.Space, Key.Z, Key.Enter]),
			(true, true) => (Key.LeftControl, Key.RightControl, [Key.PadEnter, Key.Space, Key.Z, Key.Enter]),
		};
		return
		[
			new(KEYID_0, Key.Pad0, Key.D0),
			new(KEYID_1, Key.Pad1, Key.D1),
			new(KEYID_2, Key.Pad2, Key.D2),
			new(KEYID_3, Key.Pad3, Key.D3),
			new(KEYID_4, Key.Pad4, Key.D4),
			new(KEYID_5, Key.Pad5, Key.D5),
			new(KEYID_6, Key.Pad6, Key.D6),
			new(KEYID_7, Key.Pad7, Key.D7),
			new(KEYID_8, Key.Pad8, Key.D8),
			new(KEYID_9, Key.Pad9, Key.D9),
			new(KEYID_ASTERISK, Key.PadMultiply),
			new(KEYID_POUND, Key.PadDivide),
			new(KEYID_UP, Key.Up, Key.W),
			new(KEYID_RIGHT, Key.Right, Key.D),
			new(KEYID_DOWN, Key.Down, Key.S),
			new(KEYID_LEFT, Key.Left, Key.A),
			new(-1, Key.Escape),
			new(-1, Key.Home),
			new(KEYID_B_BACK, Key.Backspace),
			new(-1, Key.M),
			new(KEYID_SOFT3, Key.F11, Key.Q),
			new(KEYID_SOFT4, Key.F12, Key.E),
			new(KEYID_SOFT1, left),
			new(KEYID_SOFT2, right),
			new(KEYID_SELECT, select),
		];
	}

	/// <summary>Keys of the keyboard that are one and the same to the game.</summary>
	/// <param name="id">One of <c>KEYID_*</c>, or -1 for a key that is only heard of.</param>
	private sealed class DeviceKey(int id, params Key[] codes)
	{
		public int Id => id;
		public Key[] Codes => codes;
		public bool On { get; set; }
	}
}
