/*
 * Gives the codes by which screens, keypads and devices speak of keys. KeyDown and KeyUp split a
 * code into its bits to find the ids, so ordinary keys can be joined in one int. Controller codes
 * differ: they reuse the low bits of the digit keys under a family bit, and have to be matched
 * whole, as GetJoystickIndex does. The pressing methods take -1, which has all bits set, for no
 * key.
 */
namespace zorva.vessa.ui;

// A key is one bit of a word; its id is the number of that bit.
public partial class Canvas
{
	public const int KEYID_0 = 0;
	public const int KEYID_1 = 1;
	public const int KEYID_2 = 2;
	public const int KEYID_3 = 3;
	public const int KEYID_4 = 4;
	public const int KEYID_5 = 5;
	public const int KEYID_6 = 6;
	public const int KEYID_7 = 7;
	public const int KEYID_8 = 8;
	public const int KEYID_9 = 9;
	public const int KEYID_ASTERISK = 10;
	public const int KEYID_POUND = 11;
	/// <summary>
	/// This bit and the next mark a family of controller codes; either one makes GetJoystickIndex
	/// search its table.
	/// </summary>
	public const int KEYID_GAMEPAD1 = 12;
	public const int KEYID_GAMEPAD2 = 13;
	/// <summary>
	/// No id is 14 or 15, but KEY_BACK takes bit 15 together with bit 0, which is KEY_0.
	/// </summary>
	public const int KEYID_LEFT = 16;
	public const int KEYID_UP = 17;
	public const int KEYID_RIGHT = 18;
	public const int KEYID_DOWN = 19;
	public const int KEYID_SELECT = 20;
	public const int KEYID_SOFT1 = 21;
	public const int KEYID_SOFT2 = 22;
	public const int KEYID_SOFT3 = 23;
	public const int KEYID_SOFT4 = 24;
	public const int KEYID_USER1 = 25;
	public const int KEYID_USER2 = 26;
	public const int KEYID_USER3 = 27;
	public const int KEYID_USER4 = 28;
	public const int KEYID_USER5 = 29;
	public const int KEYID_USER6 = 30;
	/// <summary>
	/// The sign bit of an int: the mask is negative, so test for it with != 0, not &gt; 0.
	/// </summary>
	public const int KEYID_B_BACK = 31;

	public const int KEY_0 = 1 << KEYID_0;
	public const int KEY_1 = 1 << KEYID_1;
	public const int KEY_2 = 1 << KEYID_2;
	public const int KEY_3 = 1 << KEYID_3;
	public const int KEY_4 = 1 << KEYID_4;
	public const int KEY_5 = 1 << KEYID_5;
	public const int KEY_6 = 1 << KEYID_6;
	public const int KEY_7 = 1 << KEYID_7;
	public const int KEY_8 = 1 << KEYID_8;
	public const int KEY_9 = 1 << KEYID_9;
	public const int KEY_ASTERISK = 1 << KEYID_ASTERISK;
	public const int KEY_POUND = 1 << KEYID_POUND;
	public const int KEY_LEFT = 1 << KEYID_LEFT;
	public const int KEY_UP = 1 << KEYID_UP;
	public const int KEY_RIGHT = 1 << KEYID_RIGHT;
	public const int KEY_DOWN = 1 << KEYID_DOWN;
	public const int KEY_SELECT = 1 << KEYID_SELECT;

	/// <summary>The left soft key.</summary>
	public const int KEY_SOFT1 = 1 << KEYID_SOFT1;

	/// <summary>The right soft key.</summary>
	public const int KEY_SOFT2 = 1 << KEYID_SOFT2;
	public const int KEY_SOFT3 = 1 << KEYID_SOFT3;
	public const int KEY_SOFT4 = 1 << KEYID_SOFT4;
	public const int KEY_USER1 = 1 << KEYID_USER1;
	public const int KEY_USER2 = 1 << KEYID_USER2;
	public const int KEY_USER3 = 1 << KEYID_USER3;
	public const int KEY_USER4 = 1 << KEYID_USER4;
	public const int KEY_USER5 = 1 << KEYID_USER5;
	public const int KEY_USER6 = 1 << KEYID_USER6;

	/// <summary>Backspace.</summary>
	public const int KEY_B_BACK = 1 << KEYID_B_BACK;

	/// <summary>Whatever the player goes back with. Only pulses of it can be asked for.</summary>
	public const int KEY_BACK = 0x8001;

	// Keys of a controller: the family's bit and that of the button or direction.
	public const int KEY_GAMEPAD1 = 1 << KEYID_GAMEPAD1;
	public const int KEY_GAMEPAD2 = 1 << KEYID_GAMEPAD2;
	public const int KEY_GAMEPAD = KEY_GAMEPAD1 | KEY_GAMEPAD2;
	/// <summary>
	/// This is 0x1001, so key &amp; KEY_A is nonzero for KEY_0 too; only a result equal to KEY_A
	/// proves the button.
	/// </summary>
	public const int KEY_A = KEY_GAMEPAD1 | 0x1;
	public const int KEY_B = KEY_GAMEPAD1 | 0x2;
	public const int KEY_X = KEY_GAMEPAD1 | 0x4;
	public const int KEY_Y = KEY_GAMEPAD1 | 0x8;
	public const int KEY_L = KEY_GAMEPAD1 | 0x10;
	public const int KEY_R = KEY_GAMEPAD1 | 0x20;
	public const int KEY_ZL = KEY_GAMEPAD1 | 0x40;
	public const int KEY_ZR = KEY_GAMEPAD1 | 0x80;
	public const int KEY_PLUS = KEY_GAMEPAD1 | 0x100;
	public const int KEY_MINUS = KEY_GAMEPAD1 | 0x200;
	/// <summary>
	/// Joining codes of both families mixes their low bits: KEY_A | KEY_LSTICK_RIGHT is 0x3003,
	/// which also holds KEY_B and KEY_LSTICK_LEFT. The bits run left, right, up, down, but the
	/// JOYSTICK_INDEX_* values run left, up, right, down, so KEY_TO_JOYSTICK has to pair them.
	/// </summary>
	public const int KEY_LSTICK_LEFT = KEY_GAMEPAD2 | 0x1;
	public const int KEY_LSTICK_RIGHT = KEY_GAMEPAD2 | 0x2;
	public const int KEY_LSTICK_UP = KEY_GAMEPAD2 | 0x4;
	public const int KEY_LSTICK_DOWN = KEY_GAMEPAD2 | 0x8;
	public const int KEY_RSTICK_LEFT = KEY_GAMEPAD2 | 0x10;
	public const int KEY_RSTICK_RIGHT = KEY_GAMEPAD2 | 0x20;
	public const int KEY_RSTICK_UP = KEY_GAMEPAD2 | 0x40;
	public const int KEY_RSTICK_DOWN = KEY_GAMEPAD2 | 0x80;
}
