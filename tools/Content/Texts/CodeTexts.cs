using System;
using System.Collections.Generic;
using System.IO;
using System.Linq;
using System.Text.RegularExpressions;

namespace Content.Texts;

/// <summary>Finds the texts that stand in the code, but for those that only developers see.</summary>
internal static partial class CodeTexts
{
	/// <summary>Lists what an English player would read in Japanese.</summary>
	public static void ListUntranslated(string content, string code)
	{
		TextList texts = new(Path.Join(content, TextList.FOLDER));
		foreach (Text text in Find(code))
			texts.Use(text.Japanese, text.File, text.Line);
		foreach (Text text in texts.Untranslated)
			Console.WriteLine(text);
	}

	public static IEnumerable<Text> Find(string folder) =>
		from file in SourceLine.FindFiles(folder, "*.cs", SearchOption.AllDirectories)
		from line in File.ReadLines(file).Index()
		where !Developers().IsMatch(line.Item)
		from Match text in Literal().Matches(line.Item)
		select new Text(Regex.Unescape(text.Groups[1].Value), null, file, line.Index + 1);

	/// <summary>Comments, errors and log lines.</summary>
	[GeneratedRegex(@"^\s*//|\bthrow\b|Exception\(|\bLog\.")]
	private static partial Regex Developers();

	[GeneratedRegex("""(?<![$@"\\])"((?:[^"\\]|\\.)+)"(?!")""")]
	private static partial Regex Literal();
}
