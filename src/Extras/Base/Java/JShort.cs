/*
 * Wraps a short in an object, leaving storage and parsing to JNumber, with implicit conversions
 * both ways.
 */
namespace java.lang;

/// <summary>A boxed short.</summary>
public class JShort(short value) : JNumber<short>(value)
{
	public const short MAX_VALUE = short.MaxValue;
	public const short MIN_VALUE = short.MinValue;

	public static implicit operator JShort(short value) => new(value);

	/// <summary>
	/// A null box throws a NullReferenceException.
	/// </summary>
	public static implicit operator short(JShort value) => value.value_;

	public static short ParseShort(string s) => Parse(s);

	public static short ParseShort(string s, int radix) => Parse(s, radix);

	public short ShortValue() => value_;
}
