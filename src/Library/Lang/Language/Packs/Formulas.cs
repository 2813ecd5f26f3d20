using System;
using System.IO;
using System.Text;
using System.Text.RegularExpressions;

namespace zorva.vessa.ui;

// A text of a pack may say "=#12": the same as text 12. Or it is put together from pieces of others and from words:
// "=MID(#12,1,-1)&'23'" is text 12 without its last letter, and "23".
public static partial class Language
{
	/// <summary>Far more letters than any text has. Formulas that name one another could go on without end.</summary>
	private const int LONGEST = 100_000;

	/// <summary>Replaces the references and formulas of a text by what they stand for.</summary>
	private static void Resolve(LangPackRecord record, LangPackRecord[] records)
	{
		for (int i = 0; i < record?.To.Count; i++)
		{
			string text = record.To[i];
			if (!Formula().IsMatch(text))
				continue;
			Match reference = Reference().Match(text);
			if (reference.Success)
			{
				record.To = Find(reference, records)?.To ?? record.To;
				return;
			}
			try
			{
				record.To[i] = Evaluate(text, records);
			}
			catch (Exception e) when (e is FormatException or OverflowException or ArgumentOutOfRangeException or IndexOutOfRangeException)
			{
				throw new InvalidDataException($"The formula of text #{record.Id} can't be worked out: {text}", e);
			}
		}
	}

	private static string Evaluate(string formula, LangPackRecord[] records)
	{
		const string BLANKS = " \u3000";
		const string MID = "MID";
		StringBuilder result = new();
		ReadOnlySpan<char> rest = formula.AsSpan().TrimStart().TrimStart('=').TrimStart(BLANKS);
		while (rest is ['&', ..] || rest.StartsWith(MID, StringComparison.OrdinalIgnoreCase))
		{
			bool word = rest[0] == '&';
			rest = rest[(word ? 1 : MID.Length)..].TrimStart(BLANKS);
			int end = rest.IsEmpty ? -1 : rest[1..].IndexOf(word ? '\'' : ')');
			if (end < 0)
				break;
			end += 2;
			string argument = rest[..end].Trim().Trim("()'\"").ToString();
			result.Append(word ? argument : Cut(argument.Split(','), records));
			if (result.Length > LONGEST)
				throw new FormatException();
			rest = rest[end..].TrimStart(BLANKS);
		}
		return result.ToString();
	}

	/// <param name="arguments">
	/// The text, where its piece starts, counted from 1, and how long it is. A number below 0 counts from the text's end.
	/// </param>
	private static string Cut(string[] arguments, LangPackRecord[] records)
	{
		string text = arguments[0].Trim();
		if (Find(TextId().Match(text), records) is { To: [string first, ..] })
			text = first;
		int start = int.Parse(arguments[1]);
		start = start < 0 ? text.Length + start : start - 1;
		if (arguments.Length < 3)
			return text[start..];
		int length = int.Parse(arguments[2]);
		return text.Substring(start, length < 0 ? text.Length - start + length : length);
	}

	private static LangPackRecord Find(Match id, LangPackRecord[] records) =>
		int.TryParse(id.Groups[1].Value, out int index) && index < records.Length ? records[index] : null;

	[GeneratedRegex(@"^\s*=.*#[0-9]+")]
	private static partial Regex Formula();

	[GeneratedRegex(@"^\s*=\s*#([0-9]+)\s*$")]
	private static partial Regex Reference();

	[GeneratedRegex("#([0-9]+)")]
	private static partial Regex TextId();
}
