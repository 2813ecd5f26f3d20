using System;
using System.Text.Unicode;
using java.lang;

namespace zorva.vessa.util;

/// <summary>Helpers for texts.</summary>
public static partial class StringUtil
{
	/// <summary>"UTF-8" for whatever is valid as such, else "Shift_JIS".</summary>
	public static string GetCode(byte[] bytes) => Utf8.IsValid(bytes) ? "UTF-8" : "Shift_JIS";

	/// <summary>Decodes bytes of unknown encoding.</summary>
	public static string GetString(byte[] bytes)
	{
		try
		{
			return JString.New(bytes, GetCode(bytes));
		}
		catch (IndexOutOfRangeException)
		{
			// The last character is cut, so this is damaged text; what can be read of it is better than nothing.
			return JString.New(bytes);
		}
	}
}
