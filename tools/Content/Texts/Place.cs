using System.Collections.Generic;
using System.Linq;
using System.Text.RegularExpressions;

namespace Content.Texts;

/// <summary>A place on the screen where a text stands.</summary>
/// <param name="Width">In pixels.</param>
/// <param name="Lines">How many there is room for.</param>
/// <param name="Size">Of the letters.</param>
internal sealed partial record Place(int Width, int Lines, int Size = 12)
{
	/// <summary>The lines as the game breaks them. Japanese has no spaces, so it is broken by hand.</summary>
	public List<string> Lay(string text, Letters letters)
	{
		List<string> lines = [];
		foreach (string part in text.Split('\n'))
		{
			string line = "";
			foreach (string word in Words().Split(part))
			{
				if (line != "" && letters.Measure(line + word, Size) > Width)
				{
					lines.Add(line);
					line = "";
				}
				line += word;
			}
			lines.Add(line);
		}
		return lines;
	}

	/// <summary>Null when there is room for the text.</summary>
	public string? FindFault(string text, Letters letters)
	{
		List<string> lines = Lay(text, letters);
		int widest = lines.Max(line => letters.Measure(line, Size));
		return widest > Width || lines.Count > Lines
			? $"{widest} pixels and {lines.Count} lines in a place of {Width} and {Lines}"
			: null;
	}

	/// <summary>Behind each space.</summary>
	[GeneratedRegex("(?<= )")]
	private static partial Regex Words();
}
