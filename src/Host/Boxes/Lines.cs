using System;
using System.Collections.Generic;
using System.Text;

namespace Host.Boxes;

/// <summary>Breaks a text into lines: Latin text between words, Japanese between any two letters that allow it.</summary>
internal static class Lines
{
	private const string NEVER_FIRST = "、。，．・：；？！ー々ぁぃぅぇぉっゃゅょゎァィゥェォッャュョヮヵヶ）」』】〉》〕］｝〜～…‥,.:;?!)]}%";
	private const string NEVER_LAST = "（「『【〈《〔［｛([{¥$";

	/// <summary>The first of the letters that are written without spaces.</summary>
	private const int EAST_ASIAN = 0x2E80;

	/// <param name="text">May have line breaks of its own.</param>
	/// <param name="width">That no line may exceed.</param>
	/// <param name="measure">Width of a character.</param>
	public static List<string> Wrap(string text, int width, Func<Rune, int> measure)
	{
		List<string> lines = [];
		foreach (ReadOnlySpan<char> paragraph in text.ReplaceLineEndings("\n").EnumerateLines())
		{
			ReadOnlySpan<char> rest = paragraph;
			do
			{
				int length = Fit(rest, width, measure);
				lines.Add(rest[..length].TrimEnd().ToString());
				rest = rest[length..].TrimStart(' ');
			}
			while (rest.Length > 0);
		}
		return lines;
	}

	/// <summary>How many characters go into a line: at least one.</summary>
	private static int Fit(ReadOnlySpan<char> text, int width, Func<Rune, int> measure)
	{
		int used = 0;
		int index = 0;
		int best = 0;
		Rune last = default;
		foreach (Rune letter in text.EnumerateRunes())
		{
			if (index > 0 && CanBreak(last, letter))
				best = index;
			used += measure(letter);
			if (used > width && letter.Value != ' ' && index > 0)
				return best > 0 ? best : index;
			index += letter.Utf16SequenceLength;
			last = letter;
		}
		return index;
	}

	private static bool CanBreak(Rune last, Rune next)
	{
		if (last.Value == ' ')
			return next.Value != ' ';
		return (last.Value >= EAST_ASIAN || next.Value >= EAST_ASIAN)
			&& next.Value != ' '
			&& !NEVER_LAST.Contains(last.ToString(), StringComparison.Ordinal)
			&& !NEVER_FIRST.Contains(next.ToString(), StringComparison.Ordinal);
	}
}
