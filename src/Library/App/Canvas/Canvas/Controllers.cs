namespace zorva.vessa.ui;

// Controllers aren't read: whoever asks for them hears of none.
public partial class Canvas
{
	public const int JOYSTICK_INDEX_A = 0;
	public const int JOYSTICK_INDEX_B = 1;
	public const int JOYSTICK_INDEX_X = 2;
	public const int JOYSTICK_INDEX_Y = 3;
	public const int JOYSTICK_INDEX_StickL = 4;
	public const int JOYSTICK_INDEX_StickR = 5;
	public const int JOYSTICK_INDEX_L = 6;
	public const int JOYSTICK_INDEX_R = 7;
	public const int JOYSTICK_INDEX_ZL = 8;
	public const int JOYSTICK_INDEX_ZR = 9;
	public const int JOYSTICK_INDEX_Plus = 10;
	public const int JOYSTICK_INDEX_Minus = 11;
	public const int JOYSTICK_INDEX_Left = 12;
	public const int JOYSTICK_INDEX_Up = 13;
	public const int JOYSTICK_INDEX_Right = 14;
	public const int JOYSTICK_INDEX_Down = 15;
	public const int JOYSTICK_INDEX_StickLLeft = 16;
	public const int JOYSTICK_INDEX_StickLUp = 17;
	public const int JOYSTICK_INDEX_StickLRight = 18;
	public const int JOYSTICK_INDEX_StickLDown = 19;
	public const int JOYSTICK_INDEX_StickRLeft = 20;
	public const int JOYSTICK_INDEX_StickRUp = 21;
	public const int JOYSTICK_INDEX_StickRRight = 22;
	public const int JOYSTICK_INDEX_StickRDown = 23;
	public const int JOYSTICK_INDEX_MAX = 24;
	public const int JOYSTICK_INDEX_LeftSL = 24;
	public const int JOYSTICK_INDEX_LeftSR = 25;
	public const int JOYSTICK_INDEX_RightSL = 26;
	public const int JOYSTICK_INDEX_RightSR = 27;
	public const int JOYSTICK_INDEX_Dpad = 28;
	public const int JOYSTICK_INDEX_Lanalog = 29;
	public const int JOYSTICK_INDEX_Ranalog = 30;

	public const int JOYSTICK_BUTTON_OFF = 0;
	public const int JOYSTICK_BUTTON_SWITCH = 1;
	public const int JOYSTICK_BUTTON_PS4 = 2;
	public const int JOYSTICK_BUTTON_MAX = 3;

	/// <summary>The buttons of the keys. The first one that a key holds wholly is its button.</summary>
	private static readonly (int Key, int Index)[] KEY_TO_JOYSTICK =
	[
		(KEY_A, JOYSTICK_INDEX_A),
		(KEY_B, JOYSTICK_INDEX_B),
		(KEY_X, JOYSTICK_INDEX_X),
		(KEY_Y, JOYSTICK_INDEX_Y),
		(KEY_L, JOYSTICK_INDEX_L),
		(KEY_R, JOYSTICK_INDEX_R),
		(KEY_ZL, JOYSTICK_INDEX_ZL),
		(KEY_ZR, JOYSTICK_INDEX_ZR),
		(KEY_PLUS, JOYSTICK_INDEX_Plus),
		(KEY_MINUS, JOYSTICK_INDEX_Minus),
		(KEY_LEFT, JOYSTICK_INDEX_Left),
		(KEY_UP, JOYSTICK_INDEX_Up),
		(KEY_RIGHT, JOYSTICK_INDEX_Right),
		(KEY_DOWN, JOYSTICK_INDEX_Down),
		(KEY_LSTICK_LEFT, JOYSTICK_INDEX_StickLLeft),
		(KEY_LSTICK_UP, JOYSTICK_INDEX_StickLUp),
		(KEY_LSTICK_RIGHT, JOYSTICK_INDEX_StickLRight),
		(KEY_LSTICK_DOWN, JOYSTICK_INDEX_StickLDown),
		(KEY_RSTICK_LEFT, JOYSTICK_INDEX_StickRLeft),
		(KEY_RSTICK_UP, JOYSTICK_INDEX_StickRUp),
		(KEY_RSTICK_RIGHT, JOYSTICK_INDEX_StickRRight),
		(KEY_RSTICK_DOWN, JOYSTICK_INDEX_StickRDown),
	];

	private int joystickButtonType_ = JOYSTICK_BUTTON_SWITCH;
	private bool joystickKeyReverse_;

	/// <summary>Are controllers to be ignored?</summary>
	public bool InvalidJoystick { get; set; }

	public static bool IsJoystickEnable() => false;

	/// <summary>The button that a key stands for: one of <c>JOYSTICK_INDEX_*</c>, or -1 for a key of the keyboard.</summary>
	public static int GetJoystickIndex(int key)
	{
		if ((key & KEY_GAMEPAD) != 0)
		{
			foreach ((int buttons, int index) in KEY_TO_JOYSTICK)
			{
				if ((key & buttons) == buttons)
					return index;
			}
		}
		return -1;
	}

	public bool GetJoystickPress(int index) => false;

	public bool GetJoystickDown(int index) => false;

	public bool GetJoystickUp(int index) => false;

	/// <summary>Has a button been held for so many frames?</summary>
	public bool GetJoystickHoldDown(int index, int frame) => false;

	public int GetJoystickPressCount(int index) => 0;

	/// <summary>Swaps the buttons that confirm and cancel.</summary>
	public void SetJoystickKeyReverse(bool reverse) => joystickKeyReverse_ = reverse;

	/// <summary>The button that confirms.</summary>
	public int GetJoystickKeyOK() => joystickKeyReverse_ ? JOYSTICK_INDEX_B : JOYSTICK_INDEX_A;

	/// <summary>The button that cancels.</summary>
	public int GetJoystickKeyCancel() => joystickKeyReverse_ ? JOYSTICK_INDEX_A : JOYSTICK_INDEX_B;

	/// <summary>Takes the next set of pictures for buttons.</summary>
	public void ChangeJoystickButtonType() => joystickButtonType_ = (joystickButtonType_ + 1) % JOYSTICK_BUTTON_MAX;

	/// <summary>The set of pictures for buttons: one of <c>JOYSTICK_BUTTON_*</c>.</summary>
	public int GetJoystickButtonType() => joystickButtonType_;

	/// <summary>Shows the picture of a button for a few frames, if there is a controller.</summary>
	public void SetJoystickButtonDraw(int button, int x, int y, int registerID, int scale)
	{
	}
}
