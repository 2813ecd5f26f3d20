/*
 * Names entries of the num package by position, so that drawing code can ask for a set of digits
 * without a bare number. The value must match the entry in the package and can't be worked out
 * from the name: NUM99 is entry 2, NUM09 is 5 and NUM11 is 10.
 */
namespace R;

/// <summary>Digits and signs in many sizes and colours.</summary>
[Package("num")]
public static partial class Num
{
	public const int NUM00 = 0;
	public const int NUM01 = 1;
	public const int NUM99 = 2;
	public const int NUM09 = 5;
	public const int NUM06A = 6;
	public const int NUM06B = 7;
	public const int NUM07A = 8;
	public const int NUM07B = 9;
	public const int NUM11 = 10;
	public const int NUM12 = 11;
	public const int NUM_MINI_TIME = 12;
	public const int NUM13 = 13;
	public const int NUM_SEARCH = 14;
	public const int GAUGE_PLUS = 15;
	public const int NUM_RYOURI = 16;
	public const int NUM17 = 17;
	public const int NUM14_SMALL_YELLOW = 18;
	public const int NUM14_SMALL_BLUE = 19;
	public const int NUM_BLUE = 20;
	public const int NUM_YELLOW = 21;
	public const int NUM_RED = 22;
	public const int NUM_BLUE2 = 23;
	public const int NUM_DOWN = 25;
	public const int NUM_UP = 26;
	/// <summary>
	/// No fixed distance leads from one colour to the next: NUM_UP_BLUE and NUM_UP_BLUE2 are
	/// neighbours, but NUM_BLUE is 20 and NUM_BLUE2 is 23.
	/// </summary>
	public const int NUM_UP_BLUE = 27;
	public const int NUM_UP_BLUE2 = 28;
	public const int NUM16 = 35;
	public const int TEXT_SET = 40;
	public const int WATCH_NUM = 93;
}
