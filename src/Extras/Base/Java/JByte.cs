/*
 * Wraps an sbyte in an object, leaving storage and parsing to JNumber, with implicit conversions
 * both ways.
 */
namespace java.lang;

/// <summary>A boxed sbyte.</summary>
public class JByte(sbyte value) : JNumber<sbyte>(value)
{
	public const sbyte MAX_VALUE = sbyte.MaxValue;
	public const sbyte MIN_VALUE = sbyte.MinValue;

	public static implicit operator JByte(sbyte value) => new(value);

	/// <summary>
	/// A null box throws a NullReferenceException.
	/// </summary>
	public static implicit operator sbyte(JByte value) => value.value_;

	public static sbyte ParseByte(string s) => Parse(s);

	public static sbyte ParseByte(string s, int radix) => Parse(s, radix);

	public sbyte ByteValue() => value_;
}
