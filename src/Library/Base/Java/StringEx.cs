using System;
using System.Text;

namespace java.lang;

/// <summary>Operations on texts. A character given as a number counts by its low 16 bits.</summary>
public static class StringEx
{
	public static char CharAt(this string str, int index) => str[index];

	public static int Length(this string str) => str.Length;

	public static int IndexOf(this string str, int ch) => str.IndexOf((char)ch);

	public static int IndexOf(this string str, int ch, int fromIndex) => str.IndexOf((char)ch, fromIndex);

	public static int LastIndexOf(this string str, int ch) => str.LastIndexOf((char)ch);

	/// <summary>Searches backwards from <paramref name="fromIndex"/>, that position included.</summary>
	public static int LastIndexOf(this string str, int ch, int fromIndex) => str.LastIndexOf((char)ch, fromIndex);

	/// <summary>Does <paramref name="prefix"/> stand at <paramref name="toffset"/>? An empty one stands everywhere.</summary>
	public static bool StartsWith(this string str, string prefix, int toffset) =>
		prefix.Length == 0 || toffset <= str.Length && str.AsSpan(toffset).StartsWith(prefix, StringComparison.Ordinal);

	/// <summary>Two missing texts are equal.</summary>
	public static bool EqualsIgnoreCase(this string str, string anotherString) =>
		string.Equals(str, anotherString, StringComparison.OrdinalIgnoreCase);

	public static byte[] GetBytes(this string str) => Encoding.UTF8.GetBytes(str);

	public static byte[] GetBytes(this string str, string enc) => JString.GetEncoding(enc).GetBytes(str);

	public static string ToLowerCase(this string str) => str.ToLowerInvariant();

	public static string ToUpperCase(this string str) => str.ToUpperInvariant();

	/// <summary>Up to <paramref name="endIndex"/>, without the character there.</summary>
	public static string SubstringJ(this string str, int beginIndex, int endIndex) =>
		str.Substring(beginIndex, endIndex - beginIndex);

	public static string SubstringJ(this string str, int beginIndex) => str.Substring(beginIndex);
}
