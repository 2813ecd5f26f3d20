using System;
using System.Collections.Generic;
using System.Linq;
using System.Text;
using java.lang;

namespace zorva.vessa.util;

public static partial class StringUtil
{
	// Spaces and control characters.
	private static readonly char[] BLANKS = [.. Enumerable.Range(0, ' ' + 1).Select(code => (char)code)];

	/// <summary>The pieces without their blanks. An empty text has none.</summary>
	public static string[] Split(string value, string sep, bool zeroSkip = false) =>
		Split(value, sep, true, zeroSkip, false);

	/// <summary>
	/// The pieces between the separators. With <paramref name="escape"/>, a backslash keeps a separator from splitting, and
	/// the pieces go through <see cref="Escape"/>.
	/// </summary>
	public static string[] Split(string text, string sep, bool trim, bool excludeZeroLength, bool escape)
	{
		if (string.IsNullOrEmpty(text))
			return [];
		List<string> pieces = [];
		string pending = "";
		int start = 0;
		int end;
		do
		{
			end = text.IndexOf(sep, start, StringComparison.Ordinal);
			if (escape && end >= 0 && IsEscaped(text.AsSpan(start, end - start)))
			{
				pending += text[start..(end - 1)] + sep;
			}
			else
			{
				string piece = pending + (end < 0 ? text[start..] : text[start..end]);
				pending = "";
				if (escape)
					piece = Escape(piece);
				if (trim)
					piece = piece.Trim(BLANKS);
				if (piece.Length > 0 || !excludeZeroLength)
					pieces.Add(piece);
			}
			start = end + sep.Length;
		}
		while (end >= 0);
		return [.. pieces];
	}

	/// <summary>Turns "\t", "\n" and "\\" into what they stand for, and drops every other backslash with its character.</summary>
	public static string Escape(string text)
	{
		StringBuilder plain = new(text.Length);
		for (int i = 0; i < text.Length; i++)
		{
			if (text[i] != '\\')
				plain.Append(text[i]);
			else if (++i < text.Length)
				plain.Append(text[i] switch { 't' => "\t", 'n' => "\n", '\\' => "\\", _ => "" });
		}
		return plain.ToString();
	}

	public static int[] SplitIntegers(string src, string sep) => Array.ConvertAll(Split(src, sep, true), JInteger.ParseInt);

	/// <summary>Ends the text in a backslash that isn't escaped itself?</summary>
	private static bool IsEscaped(ReadOnlySpan<char> text) => (text.Length - text.TrimEnd('\\').Length) % 2 == 1;
}
