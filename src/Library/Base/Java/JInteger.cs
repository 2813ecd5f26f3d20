/*
 * Boxes an int, parses through JNumber and formats in several bases, partly through JLong.
 */
using System;

namespace java.lang;

/// <summary>A boxed int.</summary>
public class JInteger(int value) : JNumber<int>(value)
{
	public const int MAX_VALUE = int.MaxValue;
	public const int MIN_VALUE = int.MinValue;

	public static implicit operator JInteger(int value) => new(value);

	/// <summary>
	/// Unboxing null throws a NullReferenceException.
	/// </summary>
	public static implicit operator int(JInteger value) => value.value_;

	public static int ParseInt(string s) => Parse(s);

	/// <summary>
	/// Radix 16 takes a bit pattern without a sign, so "FFFFFFFF" gives -1.
	/// </summary>
	public static int ParseInt(string s, int radix) => Parse(s, radix);

	public static JInteger ValueOf(string s) => ParseInt(s);

	public static JInteger ValueOf(string s, int radix) => ParseInt(s, radix);

	public static string ToString(int i) => i.ToString();

	/// <summary>Hexadecimal, whatever the radix, with a minus sign before negative numbers.</summary>
	public static string ToString(int i, int radix) => JLong.ToString(i, radix);

	/// <summary>The bits, without leading zeros.</summary>
	public static string ToBinaryString(int i) => Convert.ToString(i, 2);

	public static string ToOctalString(int i) => Convert.ToString(i, 8);

	/// <summary>
	/// Shows the two's complement bits: -1 gives "ffffffff", where ToString(-1, 16) gives "-1".
	/// </summary>
	public static string ToHexString(int i) => Convert.ToString(i, 16);

	public int IntValue() => value_;
}
