/*
 * Recognizes numbers the same way under every culture and answers false instead of throwing, so
 * that the caller can try the next kind. Int and long share one parser for whole numbers.
 */
using System;
using System.Globalization;

namespace zorva.framework.formula;

// How numbers are written. A sign comes before the "0x" of a hexadecimal one.
public abstract partial class FormulaBase
{
	public static bool TryParseInt(string s, out int v)
	{
		// Parsing as long first keeps large hexadecimal numbers positive: 0xFFFFFFFF is
		// 4294967295, which fails here as too large instead of becoming -1.
		bool ok = TryParseWhole(s, out long value) && value == (int)value;
		v = ok ? (int)value : 0;
		return ok;
	}

	/// <summary>May end in "L".</summary>
	public static bool TryParseLong(string s, out long v) =>
		TryParseWhole(s.EndsWith("L", StringComparison.OrdinalIgnoreCase) ? s[..^1] : s, out v);

	/// <summary>May end in "F".</summary>
	public static bool TryParseFloat(string s, out float v) =>
		float.TryParse(
			s.EndsWith("F", StringComparison.OrdinalIgnoreCase) ? s[..^1] : s, NumberStyles.Float, CultureInfo.InvariantCulture, out v)
		&& float.IsFinite(v);

	private static bool TryParseWhole(string s, out long v)
	{
		bool minus = s.StartsWith('-');
		ReadOnlySpan<char> digits = minus ? s.AsSpan(1) : s;
		bool ok = digits.StartsWith("0x")
			? long.TryParse(digits[2..], NumberStyles.AllowHexSpecifier, CultureInfo.InvariantCulture, out v)
			: long.TryParse(digits, NumberStyles.Integer, CultureInfo.InvariantCulture, out v);
		// The sign was cut off before parsing, so "-0x10" is read as 16 and negated here.
		v = minus ? -v : v;
		return ok;
	}
}
