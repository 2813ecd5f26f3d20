/*
 * Names the numbers of map marks and effects within the game package. The numbers have gaps, and a
 * constant is compiled into the code that uses it, so changing one means rebuilding its users too.
 */
namespace R;

/// <summary>Marks and effects on the map.</summary>
[Package("game")]
public static partial class Game
{
	public const int FRAME2 = 1;
	public const int DESTRUCT = 2;
	public const int DESTRUCT_RUN = 5;
	public const int CHECK_IN = 7;
	public const int BUILD_COMMAND = 10;
	public const int CHANGE = 12;
	public const int KAMIHUBUKI = 13;
	/// <summary>
	/// The three run on from 15, so the digits can be added to this one: SAKANA02 is 15 + 2 = 17.
	/// </summary>
	public const int SAKANA00 = 15;
	public const int SAKANA01 = 16;
	public const int SAKANA02 = 17;
	public const int LIGHT00 = 24;
	public const int STR_KANSEI = 25;
	public const int EFFECT_FAILED = 27;
	public const int EFFECT_BUILD05 = 29;
	public const int RANGE = 43;
	public const int TOUCH_ARROW = 45;
	public const int TOUCH_SCR_BAR = 46;
	public const int TOUCH_SCR_ARROW = 47;
	public const int EFFECT_TENANTUSE01 = 48;
	/// <summary>
	/// Numbers 51 to 55 are in a row, but the letters after 03 follow no alphabetical order.
	/// </summary>
	public const int EFFECT02 = 51;
	public const int EFFECT03 = 52;
	public const int EFFECT03R = 53;
	public const int EFFECT03D = 54;
	public const int EFFECT03C = 55;
	/// <summary>
	/// Comes before the plain FIREWORKS, despite the 2 in its name.
	/// </summary>
	public const int FIREWORKS2 = 61;
	public const int FIREWORKS = 62;
	public const int FIREWORKS_RISING = 63;
	public const int EXPAND = 64;
	public const int LAMP = 65;
	public const int TENKI_YUKI = 70;
	public const int BLUE_RANGE = 73;
	public const int RED_RANGE = 74;
	public const int YELLOW_RANGE = 75;
	public const int TIP_MONEY = 76;
	public const int SUCCESS = 77;
	public const int FAILURE = 78;
	public const int SALESBUTTON = 79;
}
