using System;
using System.Collections.Generic;
using System.IO;
using System.Linq;
using java.lang;
using zorva.vessa.io;

namespace zorva.vessa.ui;

// Loads a pack into the language that is being made.
public static partial class Language
{
	internal const int SCALE_AUTO = -1;

	private const string TEMPLATE_JAPANESE = "language_pack_template_ja.txt";
	private const string TEMPLATE_ENGLISH = "language_pack_template_en.txt";
	private const string CODE_JAPANESE = "ja-JP";
	private const string CODE_ENGLISH = "en-US";
	private const string MAKER = "Zorvaware";

	/// <summary>Chinese packs for one country serve others, too.</summary>
	private static readonly Dictionary<string, string> NEIGHBOURS = new(StringComparer.OrdinalIgnoreCase)
	{
		["zh-SG"] = "zh-CN",
		["zh-HK"] = "zh-TW",
		["zh-MO"] = "zh-TW",
	};

	/// <summary>Makes a language and all its tables, and leaves the one in use alone. Every failure travels.</summary>
	/// <param name="priority">The built-in language below it.</param>
	/// <param name="data">The pack; null for the built-in language alone.</param>
	/// <param name="partialData">Another pack of the language, which fills the gaps of the first; or null.</param>
	/// <param name="custom">Does the pack come from elsewhere? Then it may change what cells say, but not how many there are.</param>
	private static Wording LoadLanguagePack(int priority, byte[] data, byte[] partialData, bool custom)
	{
		Wording outer = making_;
		Wording wording = making_ = new Wording { priorityLanguage_ = priority };
		try
		{
			byte[] archive = ReadResource(DATA_ARCHIVE);
			wording.langPackAuthor_ = MAKER;
			wording.langPackTitle_ = TITLES[Japanese() ? JAPANESE : ENGLISH];
			wording.langPackCode_ = Japanese() ? CODE_JAPANESE : CODE_ENGLISH;
			if (data != null)
			{
				Dictionary<string, List<LangPackRecord>> files = ReadTemplate(ReadResource(TEMPLATE_ENGLISH), out wording.langPackRecords_);
				if (partialData != null)
					ReadPack(partialData, wording);
				ReadPack(data, wording);
				foreach (LangPackRecord record in wording.langPackRecords_)
					Resolve(record, wording.langPackRecords_);
				if (custom)
					Array.ForEach(wording.langPackRecords_, KeepCells);
				SetCode(wording);
				SetLines(wording);
				if (files.TryGetValue(BUILTIN_FILE, out List<LangPackRecord> records))
					SetBuiltInTables(wording, records);
			}
			LoadTranslateTable(archive);
			return wording;
		}
		finally
		{
			making_ = outer;
		}
	}

	/// <summary>The texts of a template by their ids, with gaps, each as a pack has it. Every failure travels.</summary>
	internal static LangPackRecord[] ReadPack(byte[] data, string template)
	{
		Wording wording = new();
		ReadTemplate(template, out wording.langPackRecords_);
		ReadPack(data, wording);
		foreach (LangPackRecord record in wording.langPackRecords_)
			Resolve(record, wording.langPackRecords_);
		return wording.langPackRecords_;
	}

	private static byte[] ReadResource(string name) =>
		Storage.Read(Storage.MEDIA_RESOURCE, name) ?? throw new FileNotFoundException($"The game's file {name} is missing.", name);

	private static void ReadPack(byte[] data, Wording wording)
	{
		LangPackRecord[] records = wording.langPackRecords_;
		LangPackRecord record = null;
		foreach ((int line, string key, string value) in ReadRows(JString.New(data)))
		{
			if (key.StartsWith('@'))
				ReadHeader(key, value, wording);
			else if (key.StartsWith('#'))
			{
				if (!int.TryParse(key.AsSpan(1), out int id))
					continue;
				record = (uint)id < records.Length ? records[id] : throw Malformed(line, $"there is no text {key}");
				if (record == null)
					continue;
				record.To = [WithPosition(value, record)];
			}
			else if (key == "")
				record?.To.Add(WithPosition(value, record));
		}
	}

	private static void ReadHeader(string key, string value, Wording wording)
	{
		switch (key)
		{
			case "@author":
				wording.langPackAuthor_ = value;
				break;
			case "@language":
				if (FilterCode(value) is { Length: > 0 } code)
					wording.langPackCode_ = code;
				break;
			case "@title":
				wording.langPackTitle_ = value;
				break;
			case "@scale":
				string percent = value.EndsWith('%') ? value[..^1] : value;
				wording.langPackScale_ = percent.EqualsIgnoreCase("auto") ? SCALE_AUTO : int.TryParse(percent, out int scale) ? scale : 100;
				break;
		}
	}

	private static string FilterCode(string code) => string.Concat(code.Where(c => char.IsAsciiLetter(c) || c == '-'));

	/// <summary>Says where the translation stands as the original does, whether the pack repeats that or not.</summary>
	private static string WithPosition(string value, LangPackRecord record)
	{
		const string END = "</po>";
		string position = GetPosition(record.From[0]);
		while (position != "" && value.StartsWith(position, StringComparison.Ordinal))
			value = value[position.Length..];
		string end = record.From[0].EndsWith(END, StringComparison.Ordinal) && !value.EndsWith(END, StringComparison.Ordinal) ? END : "";
		return position + value.Replace("\"\"", "\"") + end;
	}

	private static void SetCode(Wording wording)
	{
		string code = wording.langPackCode_;
		string[] parts = code.Split('-');
		if (parts.Length == 2)
			wording.langPackCode_ = code = $"{parts[0].ToLowerCase()}-{parts[1].ToUpperCase()}";
		if (wording.langPackTitle_ == "")
			wording.langPackTitle_ = code;
		List<string> folders = [code];
		if (NEIGHBOURS.TryGetValue(code, out string neighbour))
			folders.Add(neighbour);
		if (parts.Length > 1)
			folders.Add(code[..code.IndexOf('-')]);
		wording.langPackFolders_ = [.. folders];
	}

	private static void KeepCells(LangPackRecord record)
	{
		if (record?.To.Count > 0)
			record.To = [.. record.From.Select((from, i) => i < record.To.Count ? InCell(record.To[i], record.File) : from)];
	}

	/// <summary>A text without what would part it in its file.</summary>
	private static string InCell(string text, string file) => langPackFormats_?.GetValueOrDefault(file) is { } format
		? text.Replace(format.LineCode, ' ').Replace(format.SegCode, ' ')
		: text;
}
