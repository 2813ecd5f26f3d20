using System;
using System.Collections.Generic;
using System.IO;
using System.Linq;
using System.Reflection;
using zorva.framework.data;

namespace Content.Rules.Finding;

/// <summary>
/// What long games of the scripted player have really seen, for whatever nobody can tell from the tables: which events the code runs, and
/// when somebody has come or sold often enough. The games write the table; <c>docs/game.md</c> says how.
/// </summary>
internal sealed class Seen
{
	/// <summary>The columns before those of the games: table, row and name.</summary>
	private const int NAMES = 3;

	private const string NEVER = "-";

	/// <summary>The first month in which a row came in any game, counted from January of the first year; null for never.</summary>
	private readonly Dictionary<(string Table, string Row), int?> months_;

	private readonly HashSet<BaseData> newer_ = [];

	public Seen()
	{
		using Stream file = Assembly.GetExecutingAssembly().GetManifestResourceStream("seen.tsv")!;
		months_ = new StreamReader(file).ReadToEnd().Split('\n', StringSplitOptions.RemoveEmptyEntries).Skip(1).Select(static line => line.Split('\t'))
			.ToDictionary(
				static cells => (cells[0], cells[1]),
				static cells => cells.Skip(NAMES).Where(static cell => cell != NEVER).Select(static cell => (int?)int.Parse(cell)).Min());
	}

	/// <summary>The rows that were asked for and are newer than the games. They count as seen.</summary>
	public IEnumerable<BaseData> Newer => newer_;

	public bool HasCome(BaseData row, int month)
	{
		if (months_.TryGetValue((row.GetType().Name, $"{row.id_}"), out int? first))
			return first <= month;
		newer_.Add(row);
		return true;
	}
}
