using System;
using System.Linq;
using System.Text;
using zorva.vessa.ui;

namespace zorva.vessa.util;

public static partial class StringUtil
{
	/// <summary>Replaces every occurrence; a null argument leaves the text as it is.</summary>
	public static string Replace(string value, string oldStr, string newStr) =>
		oldStr == null || newStr == null ? value : value?.Replace(oldStr, newStr, StringComparison.Ordinal);

	/// <summary>Fills the slots "&lt;0&gt;", "&lt;1&gt;" and so on with the translated items of a list parted by tabs.</summary>
	public static string Replace(string value, string args)
	{
		string[] items = value == null ? [] : Split(args, "\t", false, false, false);
		for (int i = 0; i < items.Length; i++)
		{
			string slot = $"<{i}>";
			// What the player typed keeps its mark where it stands alone, for whoever shows it would translate it.
			bool typed = value == slot && items[i].Contains(Language.CONTROL_MARK);
			value = Replace(value, slot, typed ? items[i] : Language.TranslateText(items[i], false));
		}
		return value;
	}

	/// <summary>Joins items and the items of arrays among them. Nothing stands before the first that has a text.</summary>
	public static string Join(string sep, params object[] args)
	{
		StringBuilder joined = new();
		Join(joined, sep, args);
		return joined.ToString();
	}

	/// <summary>Joins items at the end of a text, which a separator parts from them.</summary>
	public static void Join(StringBuilder sb, string sep, params object[] args)
	{
		foreach (object item in args)
		{
			if (item is Array inner)
				Join(sb, sep, [.. inner.Cast<object>()]);
			else
				sb.Append(sb.Length > 0 ? sep : "").Append(item);
		}
	}

	/// <summary>
	/// Pads a text to a width in UTF-8 bytes, in front or, with <paramref name="left"/>, behind it. A longer text stays
	/// whole.
	/// </summary>
	public static string FormatString(string value, int len, char padding = ' ', bool left = false)
	{
		int missing = len - Encoding.UTF8.GetByteCount(value);
		int width = Encoding.UTF8.GetByteCount([padding]);
		string pad = new(padding, Math.Max(0, (missing + width - 1) / width));
		return left ? value + pad : pad + value;
	}

	public static string FormatString(long value, int len, char padding = ' ', bool left = false) =>
		FormatString(value.ToString(), len, padding, left);

	public static string Format(long value, int len, char padding = ' ', bool left = false) =>
		FormatString(value, len, padding, left);

	/// <summary>Gives the ASCII characters their full width; the space stays.</summary>
	public static string ToWideString(string text) =>
		string.Concat(text.Select(c => c is >= '!' and <= '~' ? (char)(c + '！' - '!') : c));
}
