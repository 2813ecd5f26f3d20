using System;
using System.Collections.Generic;
using System.Linq;
using System.Text;
using System.Text.RegularExpressions;
using Host;
using java.lang;
using zorva.common.cfg;
using zorva.vessa.io;
using zorva.vessa.util;

namespace zorva.vessa.ui;

// Makes packs for translators to start from.
public static partial class Language
{
	private const string PREF_EMULATION = "LANGUAGE_EMULATION";

	/// <summary>Names of the languages that a developer may emulate while he makes a pack.</summary>
	private static readonly Dictionary<string, string> EMULATED_TITLES = new(StringComparer.OrdinalIgnoreCase)
	{
		["zh-CN"] = "简体字",
		["zh-TW"] = "繁體字",
		["ko-KR"] = "한국어",
		["th-TH"] = "ไทย",
		["fr-FR"] = "フランス語",
		["de-DE"] = "ドイツ語",
		["it-IT"] = "イタリア語",
		["es-ES"] = "スペイント語",
		["pt-BR"] = "ポルトガル語",
		["ru-RU"] = "ロシア語",
		["tr-TR"] = "トルコ語",
		["hi-IN"] = "インディ語",
	};

	/// <summary>Makes a pack of every text that can be translated, in one piece.</summary>
	/// <inheritdoc cref="MakeLangPackTemplate(bool, int, out string, out string, out string, bool)"/>
	public static void MakeLangPackTemplate(bool japanese, int version, out string file, out string data) =>
		MakeLangPackTemplate(japanese, version, out file, out data, out _, false);

	/// <summary>
	/// Makes a pack of every text that can be translated: in Japanese or English, or as far as translations are known, translated.
	/// </summary>
	/// <param name="japanese">The language of the originals, English if false.</param>
	/// <param name="version">The template's version times 100.</param>
	/// <param name="file">Gets the pack's file name.</param>
	/// <param name="orgData">Gets the pack.</param>
	/// <param name="copyData">Gets what was taken from other packs, as a pack of its own; or null.</param>
	/// <param name="separate">Shall that stand in a pack of its own?</param>
	public static void MakeLangPackTemplate(
		bool japanese, int version, out string file, out string orgData, out string copyData, bool separate = true)
	{
		LangPackRecord[] used = Current.langPackRecords_ ?? [];
		bool rebuild = Config.DEBUG && used.Length > 0;
		string emulated = GetEmulatedCode();
		string code = rebuild ? Current.langPackCode_ : emulated ?? (japanese ? CODE_JAPANESE : CODE_ENGLISH);
		string title = TITLES[japanese ? JAPANESE : ENGLISH];
		if (rebuild)
			title = Current.langPackTitle_;
		else if (emulated != null)
			title = EMULATED_TITLES.GetValueOrDefault(emulated, title);
		LanguagePackInfo info = new(
			"zorvaware", code, title, $"{Config.PID} - Do not change", $"{version / 100}.{version % 100:00} - Do not change", "auto");

		List<LangPackRecord> records = ReadTemplate(ReadResource(japanese ? TEMPLATE_JAPANESE : TEMPLATE_ENGLISH), out _)
			.Values.SelectMany(record => record).ToList();
		Dictionary<string, string> known = [];
		if (emulated != null || !rebuild && !japanese)
			known = GetBuiltInLanguagePack(rebuild || japanese ? emulated : GetLanguageCode(), japanese);
		foreach (LangPackRecord record in records)
			record.To = GetStart(record, rebuild ? used : [], known);
		records.RemoveAll(record => record.To.Count == 0 || BUILTIN_MULTI_LANG_TABLE.Any(row => row[0] == record.From[0]));

		orgData = WritePack(info, records);
		copyData = null;
		Storage.Write(Storage.MEDIA_DATAFOLDER, TEXT_FILE, orgData.GetBytes());
		string footer = null;
		try
		{
			OptimizeLanguagePack(info, records, separate && japanese && used.Length == 0, out footer, out orgData, out copyData);
		}
		catch (Exception e) when (!Config.DEBUG)
		{
			// The pack is larger than need be, but complete.
			Log.Error("OptimizeLanguagePack", e);
		}
		file = GetPackFile(footer ?? GetSuffix(emulated, japanese, rebuild ? code : null));
		Log.Info($"OUTPUT_NAME    file[{file}]");
	}

	/// <summary>What stands for a text in a new pack: the translation in use, a known one, or the original.</summary>
	private static List<string> GetStart(LangPackRecord record, LangPackRecord[] used, Dictionary<string, string> known)
	{
		if (record.Id < used.Length && used[record.Id] is { To.Count: > 0 } translated)
			return translated.To;
		List<string> cells = [.. record.From];
		if (record.File == BUILTIN_FILE && known.TryGetValue(cells[0], out string translation))
			cells[0] = translation;
		cells = [.. cells.Select(cell => PositionTags().Replace(cell, ""))];
		return cells.All(cell => cell == "") ? [] : cells;
	}

	private static string GetEmulatedCode()
	{
		if (!Config.VESSA_EDITOR)
			return null;
		string code = (string)IApplication.GetCurrentApp().RunOnUiThread(() => Machine.Current.Preferences.GetText(PREF_EMULATION, ""), true);
		return code == "" ? null : code;
	}

	private static string WritePack(LanguagePackInfo info, IEnumerable<LangPackRecord> records)
	{
		StringBuilder text = new();
		foreach ((string key, string value) in new[]
		{
			("title", info.Title),
			("language", info.Code),
			("scale", info.Scale),
			("appli", info.Appli),
			("version", info.Version),
			("author", info.Author),
		})
			text.Append($"\"@{key}\",\"{value}\"\n");
		foreach (LangPackRecord record in records)
		{
			text.Append($"\"{GetKey(record)}\"");
			foreach (string cell in record.To)
				text.Append($",\"{cell.Replace("\"", "\"\"")}\"\n");
		}
		return text.ToString(0, text.Length - 1);
	}

	private static string GetKey(LangPackRecord record) => $"#{record.Id:00000}";

	private static string GetSuffix(string emulated, bool japanese, string rebuilt) => emulated?.ToLowerCase() switch
	{
		"zh-cn" => "sc",
		"zh-tw" => "tc",
		string code => code.Split('-')[0],
		null when japanese => "ja",
		null => rebuilt == CODE_ENGLISH ? null : rebuilt,
	};

	private static string GetPackFile(string suffix)
	{
		string name = string.IsNullOrEmpty(suffix) ? Config.OUTPUT_CSV_NAME : $"{Config.OUTPUT_CSV_NAME}_{suffix.Replace('-', '_')}";
		return string.Concat(name.Where(c => char.IsAsciiLetterOrDigit(c) || c == '_')) + ".csv";
	}

	[GeneratedRegex("^(<po=[^>]+>)+|(</po>)+$")]
	private static partial Regex PositionTags();
}
