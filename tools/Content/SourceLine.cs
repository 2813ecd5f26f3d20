using System;
using System.Collections.Generic;
using System.IO;
using System.Linq;

namespace Content;

/// <summary>A line of a readable source, and where it stands.</summary>
internal readonly record struct SourceLine(string File, int Number, string Text)
{
	/// <summary>Stands for what can't be read.</summary>
	private const char UNKNOWN = '\uFFFD';

	public bool IsIndented => Text.Length > 0 && char.IsWhiteSpace(Text[0]);

	public string[] Words => Split(Text);

	/// <summary>The files of a folder, in their order. Hidden ones belong to the system or an editor.</summary>
	public static IEnumerable<string> FindFiles(string folder, string pattern = "*", SearchOption depth = SearchOption.TopDirectoryOnly) =>
		Directory.EnumerateFiles(folder, pattern, depth).Where(file => !Path.GetFileName(file).StartsWith('.')).Order(StringComparer.Ordinal);

	/// <summary>All but empty lines and those that begin with "#".</summary>
	public static IEnumerable<SourceLine> Read(string file, string text) =>
		ReadAll(file, text).Where(line => line.Text.Length > 0 && line.Text.TrimStart()[0] != '#');

	public static IEnumerable<SourceLine> ReadAll(string file, string text) => text.Split('\n')
		.Select((line, i) => new SourceLine(file, i + 1, line.TrimEnd()))
		.Select(line => line.Text.Contains(UNKNOWN) ? throw line.Error("not all letters are UTF-8; the file has to be saved as that") : line);

	/// <summary>The lines of a text and of those that it includes, each with the indented ones below it.</summary>
	public static IEnumerable<SourceLine[]> ReadBlocks(string file) => ReadBlocks(file, []);

	public static string[] Split(string text) =>
		text.Split((char[]?)null, StringSplitOptions.RemoveEmptyEntries);

	public ContentException Error(string reason) => new($"{File}:{Number}", reason);

	private static IEnumerable<SourceLine[]> ReadBlocks(string file, HashSet<string> included)
	{
		List<SourceLine> block = [];
		foreach (SourceLine line in Read(file, System.IO.File.ReadAllText(file)))
		{
			if (!line.IsIndented && block.Count > 0)
			{
				yield return [.. block];
				block.Clear();
			}
			if (line.Words is ["include", string other])
			{
				string path = Path.Join(Path.GetDirectoryName(file), other);
				if (!System.IO.File.Exists(path) || !included.Add(path))
					throw line.Error($"there is no {other}, or it is included already");
				foreach (SourceLine[] lines in ReadBlocks(path, included))
					yield return lines;
			}
			else
				block.Add(line);
		}
		if (block.Count > 0)
			yield return [.. block];
	}
}
