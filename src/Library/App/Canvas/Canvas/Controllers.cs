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

	/// <summary>Are controllers to be ignored?</summary>
	public bool InvalidJoystick { get; set; }

	public static bool IsJoystickEnable() => false;

	public bool GetJoystickPress(int index) => false;

	public bool GetJoystickDown(int index) => false;

	public bool GetJoystickUp(int index) => false;

	/// <summary>Has a button been held for so many frames?</summary>
	public bool GetJoystickHoldDown(int index, int frame) => false;

	public int GetJoystickPressCount(int index) => 0;

	/// <summary>Is the cursor steered over the whole screen?</summary>
	public bool IsScreenCursor() => false;

	/// <summary>Shows the picture of a controller's button for a few frames.</summary>
	public void SetJoystickButtonDraw(int button, int x, int y, int registerID, int scale)
	{
	}
}
