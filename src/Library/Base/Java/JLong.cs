namespace java.lang;

/// <summary>A boxed long.</summary>
public class JLong(long value) : JNumber<long>(value)
{
	public const long MAX_VALUE = long.MaxValue;
	public const long MIN_VALUE = long.MinValue;

	public static implicit operator JLong(long value) => new(value);

	public static implicit operator long(JLong value) => value.value_;

	public static long ParseLong(string s) => Parse(s);

	public static long ParseLong(string s, int radix) => Parse(s, radix);

	public static string ToString(long i) => i.ToString();

	/// <summary>Hexadecimal, whatever the radix, with a minus sign before negative numbers.</summary>
	public static string ToString(long i, int radix) => i < 0 ? "-" + (-i).ToString("x") : i.ToString("x");

	public long LongValue() => value_;
}
