using System;
using System.Collections.Generic;
using System.Globalization;
using System.Text;

namespace Host;

/// <summary>Letters are drawn from left to right. Names in Hebrew or Arabic have to be turned round for that.</summary>
public static class ReadingOrder
{
	private const string BRACKETS = "()[]{}<>";

	/// <summary>The text as it is drawn; itself when nothing in it is read from right to left.</summary>
	public static ReadOnlyMemory<char> Arrange(ReadOnlyMemory<char> text)
	{
		// Most texts have no letter that could be one.
		if (text.Span.IndexOfAnyInRange('\u0590', '\u08FF') < 0 && text.Span.IndexOfAnyInRange('\uFB1D', '\uFEFC') < 0)
			return text;
		StringBuilder arranged = new(text.Length);
		string[] letters = [.. GetLetters(text.ToString())];
		for (int start = 0; start < letters.Length;)
		{
			int end = start;
			int next = start;
			for (; next < letters.Length && letters[next] != "\n" && !IsLeftToRight(letters[next]); next++)
				end = IsRightToLeft(letters[next]) ? next + 1 : end;
			// A whole line is turned with what stands behind its last word.
			if ((start == 0 || letters[start - 1] == "\n") && (next == letters.Length || letters[next] == "\n"))
				end = next;
			if (!IsRightToLeft(letters[start]))
				arranged.Append(letters[start++]);
			else
			{
				Turn(arranged, letters.AsSpan(start, end - start));
				start = end;
			}
		}
		return arranged.ToString().AsMemory();
	}

	/// <summary>Numbers among the words keep their order.</summary>
	private static void Turn(StringBuilder arranged, ReadOnlySpan<string> letters)
	{
		for (int end = letters.Length; end > 0;)
		{
			int start = end - 1;
			while (char.IsAsciiDigit(letters[end - 1][0]) && start > 0 && char.IsAsciiDigit(letters[start - 1][0]))
				start--;
			foreach (string letter in letters[start..end])
				arranged.Append(BRACKETS.IndexOf(letter, StringComparison.Ordinal) is >= 0 and var place ? BRACKETS[place ^ 1].ToString() : letter);
			end = start;
		}
	}

	/// <summary>An accent belongs to the letter before it.</summary>
	private static IEnumerable<string> GetLetters(string text)
	{
		for (int start = 0; start < text.Length;)
		{
			int length = StringInfo.GetNextTextElementLength(text, start);
			yield return text.Substring(start, length);
			start += length;
		}
	}

	private static bool IsRightToLeft(string letter) =>
		letter[0] is >= '\u0590' and <= '\u08FF' or >= '\uFB1D' and <= '\uFDFF' or >= '\uFE70' and <= '\uFEFC';

	private static bool IsLeftToRight(string letter) => char.IsLetter(letter[0]) && !IsRightToLeft(letter);
}
