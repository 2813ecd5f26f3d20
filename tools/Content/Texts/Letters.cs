using System;
using System.Collections.Generic;
using System.Globalization;
using System.IO;
using System.Linq;
using System.Text.RegularExpressions;

namespace Content.Texts;

/// <summary>How wide texts are. Latin letters are the game's own, Japanese ones as wide as they are high, or half.</summary>
internal sealed partial class Letters
{
	/// <summary>The height of the letters in the table.</summary>
	private const int SIZE = 12;

	/// <summary>The game's own letters have none of these. They come from the Japanese font, even in English.</summary>
	private const string BORROWED = "♪";

	private const char HALF_WIDTH_FIRST = '\uFF61';
	private const char HALF_WIDTH_LAST = '\uFF9F';

	private readonly Dictionary<char, int> widths_ = [];

	/// <param name="table">The game's own letters, with their widths in the fourth column; there may be none.</param>
	public Letters(string table)
	{
		foreach (Match letter in Line().Matches(File.Exists(table) ? File.ReadAllText(table) : ""))
			widths_[(char)int.Parse(letter.Groups[1].Value, NumberStyles.HexNumber)] = int.Parse(letter.Groups[2].Value);
	}

	/// <summary>Fails with an English text that can't be read.</summary>
	/// <param name="place">Where it stands, if that is known.</param>
	public void Check(Text text, Place? place = null)
	{
		if (widths_.Count == 0)
			return;
		string english = text.English!.Replace("\\n", "\n", StringComparison.Ordinal);
		if (Tag().Replace(english, "").FirstOrDefault(letter => letter != '\n' && !BORROWED.Contains(letter) && !widths_.ContainsKey(letter)) is not '\0' and var unknown)
			throw text.Error($"the game's letters have no \"{unknown}\"");
		if (place?.FindFault(english, this) is { } fault)
			throw text.Error($"{fault}: {text.English}");
	}

	/// <summary>The pixels of a line. Its tags and the spaces at its end take none.</summary>
	public int Measure(string line, int size) => Tag().Replace(line, "").TrimEnd().Sum(letter => Measure(letter, size));

	private int Measure(char letter, int size)
	{
		// There is a dot between two letters, whatever their size.
		if (widths_.TryGetValue(letter, out int width))
			return int.Max((width * size + SIZE - 1) / SIZE + 1, ((width + 1) * size + SIZE / 2) / SIZE);
		return letter is < '\x80' or >= HALF_WIDTH_FIRST and <= HALF_WIDTH_LAST ? size / 2 : size;
	}

	[GeneratedRegex(@"^U\+([0-9A-F]{4})[^\t]*\t\d+\t\d+\t(\d+)", RegexOptions.Multiline)]
	private static partial Regex Line();

	[GeneratedRegex("<[^>]*>")]
	private static partial Regex Tag();
}
