using System;
using System.Collections.Generic;
using System.Linq;
using System.Text;

namespace zorva.vessa.native.util;

/// <summary>
/// Lists of texts in one text, as plug-ins exchange them. Each text stands in quotation marks, and null is nothing between two
/// separators.
/// </summary>
public static class StringUtil
{
	/// <summary>The characters that a backslash protects: the three separators and the backslash itself.</summary>
	private const string ESCAPES = ",&@\\";

	public static string Escape(string str)
	{
		if (str == null)
			return "";
		StringBuilder escaped = new("\"");
		foreach (char c in str)
		{
			if (ESCAPES.Contains(c))
				escaped.Append('\\');
			escaped.Append(c);
		}
		return escaped.Append('"').ToString();
	}

	public static string Unescape(string str)
	{
		if (str.Length == 0)
			return null;
		StringBuilder text = new();
		for (int i = 1; i < str.Length - 1; i++)
		{
			if (ESCAPES.Contains(str[i]))
				i++;
			text.Append(str[i]);
		}
		return text.ToString();
	}

	/// <summary>Cuts a text at a separator, except where a backslash stands before it.</summary>
	public static string[] Split(string src, char sep)
	{
		List<string> parts = [];
		int start = 0;
		for (int i = 0; i < src.Length; i++)
		{
			if (src[i] == '\\')
				i++;
			else if (src[i] == sep)
			{
				parts.Add(src[start..i]);
				start = i + 1;
			}
		}
		parts.Add(src[start..]);
		return [.. parts];
	}

	public static string GetString(string[] ary) => Join(',', ary, Escape);

	/// <summary>The inner lists are separated by "&amp;", which isn't how <see cref="GetStrArray2"/> reads them.</summary>
	public static string GetString(string[][] ary) => Join(',', ary, row => Join('&', row, Escape));

	/// <inheritdoc cref="GetString(string[][])"/>
	public static string GetString(string[][][] ary) => Join(',', ary, table => Join('&', table, row => Join('@', row, Escape)));

	public static string[] GetStrArray(string src) => src == null ? null : Array.ConvertAll(Split(src, ','), Unescape);

	public static string[][] GetStrArray2(string src) => src == null ? null : Array.ConvertAll(Split(src, '&'), GetStrArray);

	public static string[][][] GetStrArray3(string src) => src == null ? null : Array.ConvertAll(Split(src, '@'), GetStrArray2);

	private static string Join<T>(char sep, T[] items, Func<T, string> write) =>
		items == null ? null : string.Join(sep, items.Select(write));
}
