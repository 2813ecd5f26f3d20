/*
 * Names the numbers of the tent pictures within their package. Most follow from the digits in the
 * name, with a different base for each hundred, but some don't, so use the constants instead of
 * computing a number.
 */
namespace R;

/// <summary>Tents and tarps.</summary>
[Package("chip_tent")]
public static partial class ChipTent
{
	public const int TENT_TARP001A = 0;
	public const int TENT_TARP001B = 1;
	/// <summary>
	/// Names from 100 to 118 lie at the name less 100, so TENT103 is 3.
	/// </summary>
	public const int TENT103 = 3;
	public const int TENT105 = 5;
	public const int TENT106 = 6;
	public const int TENT107 = 7;
	public const int TENT108 = 8;
	public const int TENT111 = 11;
	public const int TENT113 = 13;
	public const int TENT116 = 16;
	public const int TENT117 = 17;
	public const int TENT118 = 18;
	public const int TENT100A = 20;
	/// <summary>
	/// Tarps 002 to 005 take two numbers each, A before B, up to 28.
	/// </summary>
	public const int TENT_TARP002A = 21;
	public const int TENT_TARP002B = 22;
	public const int TENT_TARP003A = 23;
	public const int TENT_TARP003B = 24;
	public const int TENT_TARP004A = 25;
	public const int TENT_TARP004B = 26;
	public const int TENT_TARP005A = 27;
	public const int TENT_TARP005B = 28;
	/// <summary>
	/// The 200s start at 40, so TENT216 is 40 + 16 = 56.
	/// </summary>
	public const int TENT200 = 40;
	public const int TENT201 = 41;
	public const int TENT204 = 44;
	public const int TENT209 = 49;
	public const int TENT211 = 51;
	public const int TENT216 = 56;
	public const int TENT200A = 60;
	public const int TENT300 = 80;
	public const int TENT301 = 81;
	public const int TENT303 = 83;
	public const int TENT306 = 86;
	public const int TENT307 = 87;
	public const int TENT308 = 88;
	public const int TENT310 = 90;
	public const int TENT311 = 91;
	public const int TENT313 = 93;
	public const int TENT300A = 100;
	/// <summary>
	/// Breaks the pattern of the 200s, which would give 64.
	/// </summary>
	public const int TENT224 = 127;
}
