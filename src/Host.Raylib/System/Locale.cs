using System;
using System.Runtime.InteropServices;

namespace Host.Raylib;

/// <summary>A language and a country, as the system has them: the process itself runs without any.</summary>
/// <param name="Language">Two small letters.</param>
/// <param name="Country">Two capital letters, or empty.</param>
internal sealed record Locale(string Language, string Country)
{
	private const int LONGEST_NAME = 85;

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
		{
			Span<char> name = stackalloc char[LONGEST_NAME];
			return Parse(name[..Math.Max(0, GetUserDefaultLocaleName(name, name.Length) - 1)].ToString());
		}
		foreach (string variable in (ReadOnlySpan<string>)["LC_ALL", "LC_MESSAGES", "LANG"])
		{
			if (Environment.GetEnvironmentVariable(variable) is { Length: > 0 } name)
				return Parse(name);
		}
		return Parse(null);
	}

	/// <summary>Answers the length with the closing zero, or 0 when it failed.</summary>
	[DllImport("kernel32", CharSet = CharSet.Unicode, ExactSpelling = true)]
	private static extern int GetUserDefaultLocaleName(ref char name, int length);

	private static int GetUserDefaultLocaleName(Span<char> name, int length) =>
		GetUserDefaultLocaleName(ref MemoryMarshal.GetReference(name), length);
}
