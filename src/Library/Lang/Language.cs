using System;
using System.Globalization;
using zorva.common.cfg;

namespace zorva.vessa.ui;

/// <summary>The player's language: every visible text passes through <see cref="LT(string, string)"/>.</summary>
public class Language
{
	[ThreadStatic]
	private static bool unuseResourceLanguage_;

	/// <summary>Are texts translated?</summary>
	public static bool TranslateEnable { get; set; } = true;

	/// <summary>Are packaged files looked for in the folders of the language packs first? Each thread has its own answer.</summary>
	public static bool UseResourceLanguage
	{
		get => !unuseResourceLanguage_;
		set => unuseResourceLanguage_ = !value;
	}

	/// <summary>Chooses the language and loads its texts.</summary>
	public static void Init()
	{
	}

	public static string LT(string text) => text;

	public static string LT(string text, string arg)
	{
		if (string.IsNullOrEmpty(text) || string.IsNullOrEmpty(arg))
			return text;
		string[] parts = arg.Split('\t');
		for (int i = 0; i < parts.Length; i++)
			text = text.Replace($"<{i}>", parts[i]);
		return text;
	}

	public static string LT(string text, long arg) => LT(text, arg.ToString(CultureInfo.InvariantCulture));

	/// <summary>The number of the language in use.</summary>
	public static int Get() => Japanese() ? 0 : 1;

	/// <summary>Loads the packaged translations.</summary>
	public static void LoadTranslateTable()
	{
	}

	public static bool Japanese() => Config.LANGUAGE <= 0;

	public static bool English() => !Japanese();

	/// <summary>Two small letters, such as "ja".</summary>
	public static string GetLanguageCode() => Japanese() ? "ja" : "en";

	/// <summary>May a line of text break between any two letters?</summary>
	public static bool IsJapaneseStyleTextLayout() => Japanese();

	/// <summary>Forgets all that was decided.</summary>
	public static void InitStaticFields()
	{
	}

	/// <summary>Is this the Japanese edition?</summary>
	public static bool JapanesePackage() => Japanese();

	/// <summary>Where packaged files for this language lie.</summary>
	public static string GetFolder() => Japanese() ? "Japanese.lproj" : "English.lproj";

	/// <summary>The same for the language packs in use; null without any.</summary>
	public static string[] GetLanguagePackFolders() => null;

	public static string TranslateText(string text, bool tabCheck) => text;

	/// <summary>Finds what a text reads on a console.</summary>
	/// <returns>Is there anything?</returns>
	public static bool TranslateConsoleText(string text, out string to)
	{
		to = text;
		return false;
	}

	public static byte[] ConvertLanguagePack(string file, byte[] data) => data;
}
