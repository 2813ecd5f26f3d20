using System;
using System.Collections.Generic;
using System.Globalization;
using System.Linq;

namespace Content.Sprites;

/// <summary>
/// Texts with lists in them stand for several texts: "a{1,2}" for "a1" and "a2". Lists may have ranges, "{08..10}" or
/// "{0..20/5}". Several lists in a text go in step, so all must be equally long.
/// </summary>
internal static class Lists
{
	/// <summary>How many texts some lines stand for together; 1 without a list.</summary>
	/// <param name="brackets">The opening and the closing one.</param>
	public static int Count(IReadOnlyList<SourceLine> lines, string brackets)
	{
		int count = 0;
		foreach (SourceLine line in lines)
		{
			foreach (Range list in Find(line, brackets))
			{
				int length = Parse(line.Text[list]).Length;
				if (count != 0 && count != length)
					throw line.Error($"{brackets[0]}{line.Text[list]}{brackets[1]} has {length} entries, and the list before it has {count}");
				count = length;
			}
		}
		return Math.Max(1, count);
	}

	/// <summary>The line with one entry of each of its lists.</summary>
	public static SourceLine Pick(SourceLine line, string brackets, int index)
	{
		string text = line.Text;
		foreach (Range list in Enumerable.Reverse(Find(line, brackets)))
			text = text[..(list.Start.Value - 1)] + Parse(text[list])[index] + text[(list.End.Value + 1)..];
		return line with { Text = text };
	}

	public static IEnumerable<SourceLine> Expand(SourceLine line, string brackets) =>
		Enumerable.Range(0, Count([line], brackets)).Select(i => Pick(line, brackets, i));

	/// <summary>What stands between the brackets.</summary>
	private static List<Range> Find(SourceLine line, string brackets)
	{
		List<Range> lists = [];
		for (int start = line.Text.IndexOf(brackets[0]); start >= 0; start = line.Text.IndexOf(brackets[0], start + 1))
		{
			int end = line.Text.IndexOf(brackets[1], start);
			if (end < 0)
				throw line.Error($"a \"{brackets[0]}\" has no \"{brackets[1]}\"");
			lists.Add((start + 1)..end);
		}
		return lists;
	}

	private static string[] Parse(string list) => [.. list.Split(',').SelectMany(ParseEntry)];

	private static IEnumerable<string> ParseEntry(string entry)
	{
		string[] ends = entry.Trim().Split("..");
		string[] last = ends[^1].Split('/');
		if (ends.Length != 2 || !int.TryParse(ends[0], out int from) || !int.TryParse(last[0], out int to)
			|| !int.TryParse(last.Length == 2 ? last[1] : "1", out int step) || step < 1 || to < from)
			return [entry.Trim()];
		string digits = "D" + ends[0].Length;
		return Enumerable.Range(0, (to - from) / step + 1)
			.Select(i => (from + i * step).ToString(digits, CultureInfo.InvariantCulture));
	}
}
