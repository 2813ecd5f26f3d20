using System;
using System.Collections.Generic;
using System.IO;
using System.Linq;
using System.Threading;
using zorva.framework.data;

namespace Tests.Camp;

/// <summary>
/// The table by which the content's rules know what long games really see. Each game has a column with the months in which things came,
/// counted from January of the first year, which is 1.
/// </summary>
internal static class SeenTable
{
	private const string FILE = "tools/Content/Rules/Finding/seen.tsv";
	private const string NEVER = "-";

	/// <summary>The columns before those of the games: table, row and name.</summary>
	private const int NAMES = 3;

	/// <summary>Writes a game's column, if the program lies within the sources.</summary>
	/// <param name="game">Who has played it, and on which land.</param>
	public static void Write(Census census, string game)
	{
		string? folder = AppContext.BaseDirectory;
		while (folder != null && !File.Exists(Path.Join(folder, FILE)))
			folder = Path.GetDirectoryName(folder);
		if (folder == null)
			return;
		using FileStream file = Open(Path.Join(folder, FILE));
		string[][] lines = Array.ConvertAll(
			new StreamReader(file).ReadToEnd().Split('\n', StringSplitOptions.RemoveEmptyEntries), static line => line.Split('\t'));
		string[] games = [.. lines[0].Skip(NAMES).Append(game).Distinct().Order(StringComparer.Ordinal)];
		Dictionary<(string, string), string[]> before = lines.Skip(1).ToDictionary(static line => (line[0], line[1]));
		file.SetLength(0);
		using StreamWriter writer = new(file) { NewLine = "\n" };
		writer.WriteLine(string.Join('\t', lines[0].Take(NAMES).Concat(games)));
		foreach ((BaseData row, int? month) in census.GetRows())
		{
			string[]? known = before.GetValueOrDefault((row.GetType().Name, $"{row.id_}"));
			writer.WriteLine(string.Join('\t', [row.GetType().Name, $"{row.id_}", Census.GetName(row), .. games.Select(other =>
				other == game ? month?.ToString() ?? NEVER : known?[Array.IndexOf(lines[0], other)] ?? NEVER)]));
		}
	}

	/// <summary>Other games may be writing theirs.</summary>
	private static FileStream Open(string path)
	{
		while (true)
		{
			try
			{
				return new FileStream(path, FileMode.Open, FileAccess.ReadWrite, FileShare.None);
			}
			catch (IOException)
			{
				Thread.Sleep(100);
			}
		}
	}
}
