using System;
using System.Runtime.InteropServices;

namespace Host.Raylib;

/// <summary>A language and a country, as the system has them: the process itself runs without any.</summary>
/// <param name="Language">Two small letters.</param>
/// <param name="Country">Two capital letters, or empty.</param>
internal sealed record Locale(string Language, string Country)
{
	/// <summary>Asks for names such as "ja-JP".</summary>
	private const uint BY_NAME = 8;

	/// <summary>Takes "ja", "ja_JP.UTF-8" and "ja-Jpan-JP" alike. "C", "POSIX" and what is no language are English.</summary>
	public static Locale Parse(string? name)
	{
		string[] parts = (name ?? "").Split('.', '@')[0].Split('_', '-');
		bool known = parts[0].Length is 2 or 3;
		string country = known && parts.Length > 1 && parts[^1].Length == 2 ? parts[^1] : "";
		return new Locale(known ? parts[0].ToLowerInvariant() : "en", country.ToUpperInvariant());
	}

	public static Locale OfSystem()
	{
		if (OperatingSystem.IsWindows())
			return Parse(FindWindowsLanguage());
		foreach (string variable in (ReadOnlySpan<string>)["LC_ALL", "LC_MESSAGES", "LANG"])
		{
			if (Environment.GetEnvironmentVariable(variable) is { Length: > 0 } name)
				return Parse(name);
		}
		return Parse(null);
	}

	/// <summary>The language of the menus. That of dates and numbers may be another.</summary>
	private static string? FindWindowsLanguage()
	{
		char[] names = new char[1024];
		int length = names.Length;
		return GetUserPreferredUILanguages(BY_NAME, out _, names, ref length) ? new string(names).Split('\0')[0] : null;
	}

	/// <summary>Writes the languages in their order, with a zero behind each.</summary>
	[DllImport("kernel32", CharSet = CharSet.Unicode, ExactSpelling = true)]
	private static extern bool GetUserPreferredUILanguages(uint flags, out uint count, char[] names, ref int length);
}
