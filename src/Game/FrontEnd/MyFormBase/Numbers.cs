using System;
using System.Collections.Generic;
using System.Globalization;
using zorva.vessa.util;

namespace form;

// Numbers and money as texts.
public partial class MyFormBase
{
	private const string YEN_SIGN = "\\";

	/// <summary>More amounts than this are never on the screen at once.</summary>
	private const int CACHE_SIZE = 1000;

	/// <summary>Amounts are drawn in every frame.</summary>
	private static readonly Dictionary<(string Unit, long Value, bool Comma), string> caches_ = [];

	/// <param name="cs">With a comma between each three digits?</param>
	public static string Unit(long value, bool cs) => value.ToString(cs ? "N0" : "D", CultureInfo.InvariantCulture);

	public static string Comma(long value) => Unit(value, true);

	/// <summary>A number with whatever the language puts between each three digits.</summary>
	public static string FIXED(long value) => Jp() ? Comma(value) : Comma(value).Replace(',', ' ');

	/// <summary>A number with so many digits behind the point; what comes after them is cut off.</summary>
	[Obsolete("Nothing in the game calls this.")]
	public static string FIXED(double value, int digits)
	{
		long whole = (long)value;
		if (digits < 1)
			return FIXED(whole);
		int fraction = (int)(Math.Abs(value - whole) * Math.Pow(10, digits));
		string sign = value < 0 && whole == 0 && fraction != 0 ? "-" : "";
		return $"{sign}{FIXED(whole)}.{StringUtil.FormatString(fraction.ToString(CultureInfo.InvariantCulture), digits, '0')}";
	}

	/// <summary>A number of something. Only in Japanese does the unit stand behind it.</summary>
	public static string UNI(string text, long value, bool comma = true)
	{
		if (Jp())
			return Unit(value, comma) + text;
		// Elsewhere people count in thousands instead of ten thousands.
		return text.Contains(LT("万"), StringComparison.Ordinal) ? Unit(value * 10, comma) + "k" : Unit(value, comma);
	}

	public static string YEN(long value) => YEN("G", value);

	[Obsolete("Nothing in the game calls this.")]
	public static string YEN(long value, string text) => YEN(text, value);

	[Obsolete("Nothing in the game calls this.")]
	public static string YEN(long value, bool comma) => YEN(LT("円"), value, comma);

	[Obsolete("Nothing in the game calls this.")]
	public static string YEN(long value, string text, bool comma) => YEN(text, value, comma);

	/// <summary>An amount of money.</summary>
	/// <param name="text">Its unit, translated.</param>
	public static string YEN(string text, long value, bool comma = true)
	{
		if (caches_.TryGetValue((text, value, comma), out string known))
			return known;
		if (caches_.Count >= CACHE_SIZE)
			caches_.Clear();
		return caches_[(text, value, comma)] = text == YEN_SIGN
			? text + Unit(value, comma)
			: Unit(text == LT("億") ? value / 10_000 : value, comma) + text;
	}
}
