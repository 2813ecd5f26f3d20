using System;
using System.Collections.Generic;
using System.Linq;

namespace Content;

/// <summary>A line of a readable source, and where it stands.</summary>
internal readonly record struct SourceLine(string File, int Number, string Text)
{
	public bool IsIndented => Text.Length > 0 && char.IsWhiteSpace(Text[0]);

	public string[] Words => Split(Text);

	/// <summary>All but empty lines and those that begin with "#".</summary>
	public static IEnumerable<SourceLine> Read(string file, string text) => text.Split('\n')
		.Select((line, i) => new SourceLine(file, i + 1, line.TrimEnd()))
		.Where(line => line.Text.Length > 0 && line.Text.TrimStart()[0] != '#');

	public static string[] Split(string text) =>
		text.Split((char[]?)null, StringSplitOptions.RemoveEmptyEntries);

	public ContentException Error(string reason) => new($"{File}:{Number}", reason);
}
