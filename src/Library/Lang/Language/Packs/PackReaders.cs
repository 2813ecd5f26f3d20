using System;
using System.Collections.Generic;
using System.IO;
using System.Linq;
using System.Text.RegularExpressions;
using zorva.vessa.util;

namespace zorva.vessa.ui;

// From the bytes of packs and templates to records.
public static partial class Language
{
	/// <summary>The table of records grows by so many at a time. A pack may have ids up to its end.</summary>
	private const int RECORDS_STEP = 512;

	/// <summary>Reads the rows at the top of a pack that say what it is.</summary>
	private static LanguagePackInfo ReadPackHeader(string source)
	{
		LanguagePackInfo info = new("", null, null, null, null, null);
		foreach ((int _, string key, string value) in ReadRows(source))
		{
			if (!key.StartsWith('@'))
				break;
			info = key.ToLowerInvariant() switch
			{
				"@title" => info with { Title = value },
				"@language" => info with { Code = FilterCode(value) },
				"@scale" => info with { Scale = value },
				"@appli" => info with { Appli = value },
				"@version" when VersionNumber().Match(value) is { Success: true } version => info with { Version = version.Value },
				"@author" => info with { Author = value },
				_ => info,
			};
		}
		return info;
	}

	/// <summary>The rows of a pack. Blank lines don't count.</summary>
	internal static IEnumerable<(int Line, string Key, string Value)> ReadRows(string source)
	{
		int number = 0;
		foreach (string line in source.Replace("\r", "").Split('\n'))
		{
			number++;
			if (string.IsNullOrWhiteSpace(line))
				continue;
			string[] fields = line.Split(',', 2);
			if (fields.Length < 2)
				throw Malformed(number, "a comma is missing");
			yield return (number, Unquote(fields[0], number).Trim(), Unquote(fields[1], number));
		}
	}

	private static string Unquote(string field, int line)
	{
		string quoted = field.Trim();
		if (!quoted.StartsWith('"') || !quoted.EndsWith('"'))
			return field;
		return quoted.Length > 1 ? quoted[1..^1] : throw Malformed(line, "a quote is missing");
	}

	/// <summary>Decodes a template.</summary>
	/// <inheritdoc cref="ReadTemplate(string, out LangPackRecord[])"/>
	private static Dictionary<string, List<LangPackRecord>> ReadTemplate(byte[] bin, out LangPackRecord[] records) =>
		ReadTemplate(StringUtil.GetString(bin), out records);

	/// <summary>Reads rows of id, file, places and text. A row without an id holds the next cell of the text above it.</summary>
	/// <param name="templateSource">The template.</param>
	/// <param name="records">Gets the texts by their ids, with gaps.</param>
	/// <returns>The texts of each file, in the order of the template.</returns>
	private static Dictionary<string, List<LangPackRecord>> ReadTemplate(string templateSource, out LangPackRecord[] records)
	{
		const int FIELDS = 4;
		Dictionary<string, List<LangPackRecord>> files = [];
		List<LangPackRecord> table = [];
		LangPackRecord record = null;
		int number = 0;
		foreach (string line in templateSource.Replace("\r", "").Split('\n'))
		{
			number++;
			if (string.IsNullOrWhiteSpace(line))
				continue;
			string[] fields = line.Split(',', FIELDS);
			if (fields.Length < FIELDS)
				throw Malformed(number, "a comma is missing");
			if (!string.IsNullOrWhiteSpace(fields[0]))
			{
				if (!int.TryParse(fields[0], out int id) || id < 0)
					throw Malformed(number, $"\"{fields[0]}\" is no id");
				record = new LangPackRecord(id, fields[1].ToLowerInvariant())
				{
					Positions = [.. fields[2].Split('&').Select(place => ReadPosition(place, number))],
				};
				while (table.Count <= id)
					table.AddRange(new LangPackRecord[RECORDS_STEP]);
				table[id] = record;
				if (!files.TryGetValue(record.File, out List<LangPackRecord> file))
					files[record.File] = file = [];
				file.Add(record);
			}
			record?.From.Add(fields[3]);
		}
		records = [.. table];
		return files;
	}

	private static Position ReadPosition(string place, int number)
	{
		string[] parts = place.Split('-');
		return parts.Length == 2 && int.TryParse(parts[0], out int line) && int.TryParse(parts[1], out int segment)
			? new Position(line, segment)
			: throw Malformed(number, $"\"{place}\" is no place");
	}

	/// <summary>Reads the texts of a pack without its template. The result has them by their ids, with gaps.</summary>
	private static LangPackRecord[] ReadLangPackRecords(string langSource)
	{
		List<LangPackRecord> records = [];
		LangPackRecord record = null;
		foreach ((int line, string key, string value) in ReadRows(langSource))
		{
			if (key.StartsWith('#'))
			{
				if (!int.TryParse(key.AsSpan(1), out int id))
					continue;
				if (id < 0)
					throw Malformed(line, $"\"{key}\" is no id");
				while (records.Count <= id)
					records.Add(null);
				record = records[id] ??= new LangPackRecord(id, null);
				record.To.Add(value.Replace("\"\"", "\""));
			}
			else if (key == "")
				record?.To.Add(value.Replace("\"\"", "\""));
		}
		return [.. records];
	}

	private static InvalidDataException Malformed(int line, string reason) => new($"Line {line}: {reason}.");

	[GeneratedRegex("[0-9.]+")]
	private static partial Regex VersionNumber();
}
