using System;
using System.Collections.Generic;
using System.Text.RegularExpressions;

namespace Content;

/// <summary>What the program says of the content: a line for each thing, with its file in front.</summary>
internal static partial class Messages
{
	/// <summary>Goes by this name among the warnings of a build, which lets it pass.</summary>
	private const string NOTE = "warning CONTENT";

	/// <summary>Has a build started the program? Then messages look as those of a compiler, since it drops others.</summary>
	public static bool ForBuild { get; set; }

	/// <summary>Something to know that keeps nobody from playing.</summary>
	public static void Note(string line) => Console.WriteLine(ForBuild ? Mark(line, NOTE) : line);

	/// <summary>Tells of files that lie among the sources and aren't any.</summary>
	public static void NoteStrays(IEnumerable<string> files, string reason)
	{
		foreach (string file in files)
			Note($"{file}: nobody reads this file; {reason}");
	}

	public static void Error(string lines)
	{
		foreach (string line in lines.Split('\n'))
			Console.Error.WriteLine(ForBuild ? Mark(line, "error") : line);
	}

	private static string Mark(string line, string kind) => Place().Match(line) is { Success: true } place
		? $"{place.Groups["file"]}{(place.Groups["line"] is { Length: > 0 } number ? $"({number})" : "")}: {kind} : {place.Groups["reason"]}"
		: $"content: {kind} : {line}";

	[GeneratedRegex("^(?<file>[^: ]+)(:(?<line>[0-9]+))?: (?<reason>.*)$")]
	private static partial Regex Place();
}
