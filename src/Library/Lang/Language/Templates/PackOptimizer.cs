using System;
using System.Collections.Generic;
using System.Linq;
using System.Text.RegularExpressions;
using java.lang;
using java.util;
using zorva.vessa.io;
using zorva.vessa.util;

namespace zorva.vessa.ui;

// Leaves translators as little to do as possible.
public static partial class Language
{
	/// <summary>
	/// Replaces texts that differ from an earlier one only by a number at their end by a formula, and takes over what the archive's
	/// packs of other applications have translated into the device's language.
	/// </summary>
	/// <param name="info">The pack's header.</param>
	/// <param name="records">The pack's texts.</param>
	/// <param name="separate">Shall what was taken over stand in a pack of its own?</param>
	/// <param name="fileFooter">Gets the language in the name of the last pack that helped, or null.</param>
	/// <param name="originalText">Gets the pack.</param>
	/// <param name="copyText">Gets the other pack, or null.</param>
	private static void OptimizeLanguagePack(
		LanguagePackInfo info,
		List<LangPackRecord> records,
		bool separate,
		out string fileFooter,
		out string originalText,
		out string copyText)
	{
		int total = CountLetters(records);
		Dictionary<LangPackRecord, LangPackRecord> references = SetFormulas(records);
		HashSet<LangPackRecord> taken = [];
		fileFooter = null;
		if (Storage.Read(Storage.MEDIA_RESOURCE, PACK_ARCHIVE) is { } archive)
		{
			using JarInflater jar = new(archive);
			foreach (IGrouping<string, string> folder in jar.GetFiles().Where(file => file.Contains('/')).GroupBy(file => file[..file.LastIndexOf('/')]))
				TakeOver(jar, folder, ref info, ref fileFooter, records.Where(record => !references.ContainsKey(record)), taken);
		}

		ILookup<bool, LangPackRecord> packs = records.ToLookup(record => separate && taken.Contains(references.GetValueOrDefault(record, record)));
		originalText = WritePack(info, packs[false]);
		copyText = packs[true].Any() ? WritePack(info, packs[true]) : null;
		int rest = CountLetters(records.Where(record => !references.ContainsKey(record) && !taken.Contains(record)));
		Log.Info($"言語パックの最適化:{total} => {rest} 文字 (-{(total - rest) * 100 / Math.Max(total, 1)}%)");
	}

	private static int CountLetters(IEnumerable<LangPackRecord> records) => records.Sum(record => record.To.Sum(cell => cell.Length));

	/// <returns>For each text that is a formula now, the text that it refers to.</returns>
	private static Dictionary<LangPackRecord, LangPackRecord> SetFormulas(List<LangPackRecord> records)
	{
		Dictionary<LangPackRecord, LangPackRecord> references = [];
		Dictionary<string, (LangPackRecord Record, int Number)> stems = [];
		foreach (LangPackRecord record in records.Where(record => record is { From.Count: 1, To.Count: 1 }))
		{
			string text = record.From[0];
			string number = NumberAtEnd().Match(text).Value;
			string stem = text[..^number.Length];
			if (stem == "" || stems.TryAdd(stem, (record, number.Length)))
				continue;
			(LangPackRecord first, int length) = stems[stem];
			string piece = length > 0 ? $"=MID({GetKey(first)},1,-{length})" : $"=MID({GetKey(first)},1)";
			record.To = [length == 0 && number == "" ? "=" + GetKey(first) : $"{piece}&'{number}'"];
			references[record] = first;
		}
		return references;
	}

	/// <summary>Takes over what the best pack in a folder has translated.</summary>
	private static void TakeOver(
		JarInflater jar,
		IGrouping<string, string> folder,
		ref LanguagePackInfo info,
		ref string fileFooter,
		IEnumerable<LangPackRecord> records,
		HashSet<LangPackRecord> taken)
	{
		var best = folder
			.Where(file => file.EndsWith(".csv", StringComparison.Ordinal))
			.Select(file => (File: file, Source: JString.New(jar.GetData(file))))
			.Select(pack => (pack.File, pack.Source, Info: ReadPackHeader(pack.Source)))
			.OrderByDescending(pack => Rate(pack.Info.Code))
			.FirstOrDefault();
		if (Rate(best.Info?.Code) == 0)
			return;
		info = info with { Title = best.Info.Title, Code = best.Info.Code, Author = best.Info.Author };
		fileFooter = LanguageInName().Match(best.File) is { Success: true } name ? name.Groups[1].Value : fileFooter;

		Dictionary<string, List<LangPackRecord>> files = ReadTemplate(jar.GetData($"{folder.Key}/{TEMPLATE_JAPANESE}"), out LangPackRecord[] template);
		foreach (LangPackRecord translated in ReadLangPackRecords(best.Source))
		{
			if (translated?.Id < template.Length && template[translated.Id] != null && !translated.To.Exists(cell => cell.StartsWith('=')))
				template[translated.Id].To = translated.To;
		}
		foreach (LangPackRecord record in records)
		{
			LangPackRecord same = files.GetValueOrDefault(record.File, [])
				.Find(other => other.To.Count > 0 && other.From.SequenceEqual(record.From));
			if (same == null)
				continue;
			record.To = same.To;
			taken.Add(record);
		}
	}

	/// <summary>How well a pack suits the device: 2 for its locale, 1 for its language, else 0.</summary>
	private static int Rate(string code)
	{
		JLocale locale = JLocale.GetDefault();
		if (code.EqualsIgnoreCase(locale.ToString()))
			return 2;
		return code.EqualsIgnoreCase(locale.GetLanguage()) ? 1 : 0;
	}

	[GeneratedRegex(@"[-+0-9Ⅰ-Ⅹ]*\z")]
	private static partial Regex NumberAtEnd();

	[GeneratedRegex(@"_([a-zA-Z]+)\.csv\z")]
	private static partial Regex LanguageInName();
}
