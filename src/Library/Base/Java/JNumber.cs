using System;
using System.Globalization;
using System.Numerics;

namespace java.lang;

/// <summary>A boxed number. It equals only boxes of its own class.</summary>
public abstract class JNumber<T>(T value)
	where T : struct, INumber<T>
{
	private protected readonly T value_ = value;

	// The operator, unlike T.Equals, tells a NaN from itself.
	public override bool Equals(object obj) => obj is JNumber<T> other && other.value_ == value_;

	public override int GetHashCode() => value_.GetHashCode();

	public override string ToString() => value_.ToString();

	/// <summary>Radix 16 reads the digits as the type's bit pattern; every other radix reads decimal digits.</summary>
	private protected static T Parse(string s, int radix = 10) =>
		T.Parse(s, radix == 16 ? NumberStyles.AllowHexSpecifier : NumberStyles.Integer, CultureInfo.InvariantCulture);

	private protected static T ParseFloating(string s)
	{
		T parsed = T.Parse(s, NumberStyles.Float | NumberStyles.AllowThousands, CultureInfo.InvariantCulture);
		if (T.IsInfinity(parsed) && s.AsSpan().ContainsAnyInRange('0', '9'))
			throw new OverflowException($"{s} is too large");
		return parsed;
	}
}
