/*
 * Wraps a double over JNumber, which holds the value. The members of the box pass it to the static
 * methods of the same name, so both give the same text and the same answers.
 */
namespace java.lang;

/// <summary>A boxed double.</summary>
public class JDouble(double value) : JNumber<double>(value)
{
	public const double MAX_VALUE = double.MaxValue;

	/// <summary>The most negative number.</summary>
	public const double MIN_VALUE = double.MinValue;
	public const double NaN = double.NaN;
	public const double POSITIVE_INFINITY = double.PositiveInfinity;
	public const double NEGATIVE_INFINITY = double.NegativeInfinity;

	public static implicit operator JDouble(double value) => new(value);

	/// <summary>
	/// A null box throws a NullReferenceException.
	/// </summary>
	public static implicit operator double(JDouble value) => value.value_;

	public static double ParseDouble(string s) => ParseFloating(s);

	/// <summary>
	/// ParseDouble returns a plain double, which the implicit conversion boxes.
	/// </summary>
	public static JDouble ValueOf(string s) => ParseDouble(s);

	public static string ToString(double d) => JString.ValueOf(d);

	public static bool IsInfinite(double d) => double.IsInfinity(d);

	/// <summary>
	/// A comparison can't replace this, since NaN is unequal even to itself.
	/// </summary>
	public static bool IsNaN(double d) => double.IsNaN(d);

	public bool IsInfinite() => IsInfinite(value_);

	public bool IsNaN() => IsNaN(value_);

	public double DoubleValue() => value_;

	public override string ToString() => ToString(value_);
}
