using System;
using System.Collections.Generic;
using System.Linq;
using System.Text.RegularExpressions;
using java.lang;
using zorva.vessa.io;
using zorva.vessa.util;

namespace zorva.vessa.ui;

// Lets developers try translations that the tables don't have yet.
public static partial class Language
{
	/// <summary>What to replace in translated texts; null while nothing is forced.</summary>
	internal static (Regex Pattern, string Replacement)[] forceTranslateTable_;

	/// <summary>
	/// Takes translations from the packaged text files that stand there in Japanese and English, and replacements from a list of
	/// their own. What can't be read is left out.
	/// </summary>
	public static void StartForceTranslation()
	{
		forceTranslateTable_ = [];
		try
		{
			if (!Japanese() && Storage.Read(Storage.MEDIA_RESOURCE, "xls.bytes") is { } archive)
				AddTranslations(ComparePackedTexts(archive));
			if (Storage.Read(Storage.MEDIA_RESOURCE, "force_translation.txt") is { } list)
				forceTranslateTable_ = ReadReplacements(JString.New(list));
		}
		catch (Exception e)
		{
			Log.Error("StartForceTranslation", e);
		}
		Current.ClearCache();
	}

	private static void AddTranslations(Dictionary<string, string> translations)
	{
		Dictionary<string, string> table = new(Current.textTable_ ?? []);
		foreach ((string text, string translation) in translations)
			table.TryAdd(text, translation);
		Current.textTable_ = table;
	}

	/// <summary>Cells at the same place of two files are the same text.</summary>
	private static Dictionary<string, string> ComparePackedTexts(byte[] archive)
	{
		const int LONGEST_TEXT = 127;
		using JarInflater jar = new(archive);
		Dictionary<string, string> translations = [];
		foreach (string name in jar.GetFiles().Where(file => file.Contains('/')).Select(file => file[(file.LastIndexOf('/') + 1)..]).Distinct())
		{
			string japanese = "japanese.lproj/" + name;
			string english = "english.lproj/" + name;
			if (!jar.Exist(japanese) || !jar.Exist(english))
				continue;
			foreach ((string text, string translation) in Read(japanese, false).Zip(Read(english, true)))
			{
				if (text != translation && text.Length <= LONGEST_TEXT && !text.Contains('\n') && !IsLatin(text))
					translations[text] = translation;
			}
		}
		return translations;

		string[] Read(string file, bool pack)
		{
			jar.UseLanguagePack = pack;
			return JString.New(jar.GetData(file)).Split('\t');
		}
	}

	/// <summary>Reads lines of a pattern and, after the last tab, what replaces it. In Japanese only Latin texts are replaced.</summary>
	private static (Regex Pattern, string Replacement)[] ReadReplacements(string list) =>
	[
		.. from line in list.Split('\n', StringSplitOptions.TrimEntries)
			where !line.StartsWith("//", StringComparison.Ordinal)
			let fields = line.Split('\t', StringSplitOptions.TrimEntries)
			where fields.Length > 1 && fields[0] != "" && (!Japanese() || IsLatin(fields[0]))
			select (new Regex(fields[0]), fields[^1]),
	];

	private static bool IsLatin(string text) => text.All(c => c < 0x100);
}
