/*
 * Boxes a float, converts to and from the plain value, and parses and formats it through JNumber
 * and JString.
 */
namespace java.lang;

/// <summary>A boxed float.</summary>
public class JFloat(float value) : JNumber<float>(value)
{
	public const float MAX_VALUE = float.MaxValue;

	/// <summary>The most negative number.</summary>
	public const float MIN_VALUE = float.MinValue;
	public const float NaN = float.NaN;
	public const float POSITIVE_INFINITY = float.PositiveInfinity;
	public const float NEGATIVE_INFINITY = float.NegativeInfinity;

	/// <summary>
	/// A double beyond float's range becomes an infinity here, without an exception.
	/// </summary>
	public JFloat(double value)
		: this((float)value)
	{
	}

	public static implicit operator JFloat(float value) => new(value);

	/// <summary>
	/// Unboxing null throws a NullReferenceException.
	/// </summary>
	public static implicit operator float(JFloat value) => value.value_;

	/// <summary>
	/// Digits that overflow throw: "1e39" parses to infinity and contains digits, so ParseFloating
	/// raises an OverflowException.
	/// </summary>
	public static float ParseFloat(string s) => ParseFloating(s);

	public static JFloat ValueOf(string s) => ParseFloat(s);

	public static string ToString(float f) => JString.ValueOf(f);

	public static bool IsInfinite(float f) => float.IsInfinity(f);

	public static bool IsNaN(float f) => float.IsNaN(f);

	public bool IsInfinite() => IsInfinite(value_);

	public bool IsNaN() => IsNaN(value_);

	public float FloatValue() => value_;

	/// <summary>
	/// Replaces the base text with JString's 7-digit one.
	/// </summary>
	public override string ToString() => ToString(value_);
}
