/*
 * Names the picture numbers of the event package, which count only within it: FIREWORKS is 11 here
 * and 62 in Game.
 */
namespace R;

/// <summary>Backgrounds and figures of events and reports.</summary>
[Package("event")]
public static partial class Event
{
	public const int BG = 0;
	public const int BG01 = 1;
	public const int CHARA0 = 3;
	public const int FUKIDASHI = 4;
	public const int STR_LEVEL_UP01 = 9;
	public const int FIREWORKS = 11;
	public const int NENMATSU = 20;
	public const int KISETSU0 = 40;
	/// <summary>
	/// The digits of a background aren't its number: BG02 is 52, and BG30 is 60.
	/// </summary>
	public const int BG02 = 52;
	public const int BG03 = 53;
	public const int BG30 = 60;
	public const int BG31 = 61;
	public const int BG32 = 62;
	public const int BG33 = 63;
	public const int BG34 = 64;
	/// <summary>
	/// Comes just before BG09, not after BG12.
	/// </summary>
	public const int BG13 = 98;
	public const int BG09 = 99;
	public const int BG10 = 100;
	public const int BG11 = 101;
	public const int BG12 = 102;
}
