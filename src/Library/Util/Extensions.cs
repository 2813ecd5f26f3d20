using System;

namespace zorva.vessa.util;

/// <summary>Fractions and their texts.</summary>
public static class Extensions
{
	/// <summary>What follows the point, with the number's sign.</summary>
	public static float GetDecimals(this float v) => v - (long)v;

	public static double GetDecimals(this double v) => v - (long)v;

	/// <summary>Cuts, without rounding, to so many decimals, and pads the whole part to so many figures.</summary>
	public static string ToString(this double v, int figures, int decimals)
	{
		string sign = v is > -1 and < 0 ? "-" : "";
		string whole = StringUtil.FormatString(sign + (long)v, figures);
		if (decimals < 1)
			return whole;
		long fraction = (long)Math.Abs(v.GetDecimals() * Math.Pow(10, decimals));
		return whole + "." + StringUtil.FormatString(fraction, decimals, '0');
	}

	public static string ToString(this float v, int figures, int decimals) => ((double)v).ToString(figures, decimals);
}
