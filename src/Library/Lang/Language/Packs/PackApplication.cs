using System;
using System.Collections.Generic;
using System.IO;
using System.Linq;
using System.Text;
using zorva.vessa.util;

namespace zorva.vessa.ui;

// What a pack does once it is loaded.
public static partial class Language
{
	/// <summary>The texts of the built-in tables lie in no packaged file.</summary>
	internal const string BUILTIN_FILE = "lib.language";

	/// <summary>The texts by which the letters' size is found out.</summary>
	private const string SCALE_FILE = "text";

	/// <summary>By the packaged files that packs translate, without their endings.</summary>
	private static Dictionary<string, LangPackFormat> langPackFormats_;

	/// <summary>Translates a packaged text file by the pack in use. Comes back as it is when nothing applies.</summary>
	public static byte[] ConvertLanguagePack(string file, byte[] data)
	{
		Wording wording = Current;
		if (wording.langPackRecords_ == null || !file.EndsWith(".txt", StringComparison.Ordinal))
			return data;
		string name = Path.GetFileNameWithoutExtension(file).ToLowerInvariant();
		if (langPackFormats_?.GetValueOrDefault(name) is not { } format)
			return data;
		string[] lines = StringUtil.GetString(data).Split(format.LineCode);
		for (int i = 0; i < lines.Length; i++)
		{
			if (wording.langPackLines_.TryGetValue((name, i), out List<RecordPosition> places))
				lines[i] = Translate(lines[i], places, format.SegCode, $"{name}, line {i + 1}");
		}
		return Encoding.UTF8.GetBytes(string.Join(format.LineCode, lines));
	}

	private static string Translate(string line, List<RecordPosition> places, char separator, string where)
	{
		List<string> cells = [.. line.Split(separator)];
		// A translation may have more or fewer cells than the original. From the right on, that moves no place still to come.
		foreach ((int segment, LangPackRecord record) in Enumerable.Reverse(places))
		{
			if (record.To.Count == 0)
				continue;
			if (segment + record.From.Count > cells.Count)
				throw new InvalidDataException($"{where}: there are no cells for text #{record.Id}.");
			cells.RemoveRange(segment, record.From.Count);
			cells.InsertRange(segment, record.To);
		}
		return string.Join(separator, cells);
	}

	private static void SetLines(Wording wording)
	{
		foreach (LangPackRecord record in wording.langPackRecords_.Where(record => record != null))
		{
			foreach (Position position in record.Positions)
			{
				if (!wording.langPackLines_.TryGetValue((record.File, position.Line), out List<RecordPosition> line))
					wording.langPackLines_[(record.File, position.Line)] = line = [];
				int index = line.FindIndex(other => other.Segment > position.Segment);
				line.Insert(index < 0 ? line.Count : index, new RecordPosition(position.Segment, record));
			}
		}
	}

	/// <summary>
	/// Puts the pack's words into copies of the built-in tables. A text is found by its Japanese, or else by its English and
	/// only when it is translated. It serves as many rows as it has places.
	/// </summary>
	private static void SetBuiltInTables(Wording wording, List<LangPackRecord> records)
	{
		ILookup<string, int> ids = ReadTemplate(ReadResource(TEMPLATE_JAPANESE), out _)
			.GetValueOrDefault(BUILTIN_FILE, [])
			.ToLookup(record => record.From[0], record => record.Id);
		Dictionary<LangPackRecord, int> uses = records.ToDictionary(record => record, record => record.Positions.Count);
		wording.SetBuiltInTables(
			Array.ConvertAll(BUILTIN_TRANSLATE_TABLE, Translate),
			Array.ConvertAll(BUILTIN_SOFTLABEL_TABLE, Translate));

		string[] Translate(string[] row)
		{
			LangPackRecord record = ids.Contains(row[0])
				? FindById(ids[row[0]])
				: records.FindLast(record => uses[record] > 0 && record.From[0] == row[1] && record.To.Count > 0);
			if (record == null)
				return row;
			uses[record]--;
			return record.To.Count > 0 ? [row[0], record.To[0]] : row;
		}

		// The last of several texts counts, but only if the first isn't used up.
		LangPackRecord FindById(IEnumerable<int> wanted)
		{
			LangPackRecord match = null;
			foreach (int id in wanted)
			{
				match = records.Find(record => record.Id == id && uses[record] > 0) ?? match;
				if (match == null)
					break;
			}
			return match;
		}
	}

	/// <summary>Sets the size of letters for fonts that are made from now on.</summary>
	private static void SetFontScale(Wording wording)
	{
		const float THAI_SCALE = 0.85f;
		Font.SetScale(100);
		Font.SetOffset(0);
		if (wording.langPackRecords_ == null)
			return;
		int scale = wording.langPackScale_ == SCALE_AUTO ? MeasureScale(wording.langPackRecords_) : wording.langPackScale_;
		if (scale <= 0)
			scale = 100;
		if (wording.langPackCode_.StartsWith("th", StringComparison.OrdinalIgnoreCase))
			scale = (int)(scale * THAI_SCALE);
		wording.langPackScale_ = scale;
		Font.SetScale(scale);
	}

	/// <summary>How large letters may be, in percent, for translations to be as wide as the originals.</summary>
	private static int MeasureScale(LangPackRecord[] records)
	{
		const int SAMPLES = 20;
		LangPackRecord[] samples =
		[
			.. records.Where(record => record is { File: SCALE_FILE, From: [{ Length: >= 50 and < 200 }], To.Count: 1 }),
		];
		Font font = new();
		int sum = 0;
		int count = 0;
		for (int i = 0; i < samples.Length; i += Math.Max(1, samples.Length / SAMPLES))
		{
			int width = font.StringWidth(TextLayout.RemoveTag(samples[i].To[0]));
			if (width <= 0)
				continue;
			sum += 100 * font.StringWidth(TextLayout.RemoveTag(samples[i].From[0])) / width;
			count++;
		}
		return count == 0 ? 100 : (sum / count) switch
		{
			>= 96 => 100,
			<= 74 => 75,
			int scale => scale,
		};
	}
}
