/*
 * Parses a line of keys and values into a dictionary and hands the values out as text or numbers.
 * The constructor calls GetBundleString by turns for a key and its value until that returns -1.
 * Getters without a default throw when the key is missing or the number unreadable; the others
 * return their default.
 */
using System.Collections.Generic;
using System.Text;

namespace zorva.vessa.ui;

/// <summary>Named texts that the program was started with, such as <c>a=1, b="two words"</c>.</summary>
public class Bundle
{
	private readonly Dictionary<string, string> data_ = [];

	public Bundle()
	{
	}

	public Bundle(string text)
	{
		for (int index = 0; index >= 0;)
		{
			string value = "";
			index = GetBundleString(text, index, out string key);
			if (index >= 0)
				index = GetBundleString(text, index, out value);
			// A key at the end of the text gets an empty value, and a repeated key keeps its last
			// one.
			data_[key] = value;
		}
	}

	public IReadOnlyCollection<string> Keys => data_.Keys;

	public bool IsEmpty() => data_.Count == 0;

	public bool ContainsKey(string key) => data_.ContainsKey(key);

	public string GetString(string key) => data_[key];

	public string GetString(string key, string defaultValue) => data_.GetValueOrDefault(key, defaultValue);

	public int GetInt(string key) => int.Parse(data_[key]);

	public int GetInt(string key, int defaultValue) =>
		int.TryParse(GetString(key, null), out int value) ? value : defaultValue;

	public long GetLong(string key) => long.Parse(data_[key]);

	public long GetLong(string key, long defaultValue) =>
		long.TryParse(GetString(key, null), out long value) ? value : defaultValue;

	public float GetFloat(string key) => float.Parse(data_[key]);

	public float GetFloat(string key, float defaultValue) =>
		float.TryParse(GetString(key, null), out float value) ? value : defaultValue;

	/// <summary>Reads one key or value. Quotes keep separators in it, and a backslash keeps a quote.</summary>
	/// <returns>Where to go on, or -1 at the end of the text.</returns>
	public static int GetBundleString(string src, int index, out string result)
	{
		StringBuilder token = new();
		bool quoted = false;
		// The index also steps over the character that ended the token, so the next call starts
		// behind it.
		for (bool ended = false; index < src.Length && !ended; index++)
		{
			char c = src[index];
			bool separator = c is ' ' or ',' or '=' or '\u3000';
			if (token.Length == 0 && separator)
				continue;
			// A quote opens quoting only at the start of a token; later in an unquoted one it is
			// plain text.
			if (token.Length == 0 && c == '"')
				quoted = true;
			else if (quoted ? c == '"' && src[index - 1] != '\\' : separator)
				ended = true;
			else
				token.Append(c);
		}
		result = token.Replace("\\\"", "\"").Replace("\\\\", "\\").ToString();
		return index < src.Length ? index : -1;
	}
}
