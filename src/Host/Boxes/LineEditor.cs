using System;
using System.Globalization;
using System.Text;

namespace Host.Boxes;

/// <summary>One line of text with a caret, and what is selected between the caret and its anchor.</summary>
internal sealed class LineEditor
{
	/// <summary>Nobody types more, but a clipboard may hold whole books.</summary>
	private const int LONGEST = 1000;

	private readonly int longest_;

	/// <param name="text">Starts selected, so that typing replaces it.</param>
	/// <param name="longest">Most characters; 0 for as many as anybody types.</param>
	public LineEditor(string text, int longest)
	{
		longest_ = longest > 0 ? longest : LONGEST;
		Insert(text);
		SelectAll();
	}

	public string Text { get; private set; } = "";
	public int Caret { get; private set; }
	public int Anchor { get; private set; }
	public int Start => Math.Min(Caret, Anchor);
	public int End => Math.Max(Caret, Anchor);
	public string Selected => Text[Start..End];

	public void SelectAll()
	{
		Anchor = 0;
		Caret = Text.Length;
	}

	public void MoveTo(int place, bool select)
	{
		Caret = Math.Clamp(place, 0, Text.Length);
		if (!select)
			Anchor = Caret;
	}

	/// <summary>One letter to the left (-1) or right (1), or to that end of what is selected.</summary>
	public void Step(int direction, bool select)
	{
		if (!select && Start != End)
			MoveTo(direction < 0 ? Start : End, false);
		else
			MoveTo(Next(direction), select);
	}

	/// <summary>Deletes what is selected, or else the letter before (-1) or after (1) the caret.</summary>
	public void Delete(int direction)
	{
		if (Start == End)
			Anchor = Next(direction);
		Insert("");
	}

	/// <summary>Puts a text in the place of what is selected: as much of it as fits, in one line.</summary>
	public void Insert(ReadOnlySpan<char> text)
	{
		string rest = Text.Remove(Start, End - Start);
		int start = Start;
		foreach (Rune letter in text.EnumerateRunes())
		{
			string added = letter.ToString();
			if (rest.Length + added.Length > longest_)
				break;
			// Half of a pair is no letter.
			if (Rune.IsControl(letter) || letter == Rune.ReplacementChar)
				continue;
			rest = rest.Insert(start, added);
			start += added.Length;
		}
		Text = rest;
		MoveTo(start, false);
	}

	/// <summary>The border of letters that follows the caret in a direction. A letter can be several characters.</summary>
	private int Next(int direction)
	{
		if (direction > 0)
			return Caret + StringInfo.GetNextTextElementLength(Text, Caret);
		int place = 0;
		for (int next = 0; next < Caret; next += StringInfo.GetNextTextElementLength(Text, next))
			place = next;
		return place;
	}
}
