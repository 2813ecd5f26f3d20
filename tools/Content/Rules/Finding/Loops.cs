using System.Collections.Generic;
using System.Linq;
using Content.Tables;
using zorva.framework.data;
using zorva.framework.script;

namespace Content.Rules.Finding;

/// <summary>Finds rows that wait for each other, each for what another one brings.</summary>
internal sealed class Loops
{
	/// <summary>The rows with conditions that nobody could fulfil, each with what it waits for and with what it brings.</summary>
	private readonly (BaseData Row, BaseData[] Wanted, BaseData?[] Gifts)[] waiting_;

	/// <param name="player">Somebody who has all that he can have.</param>
	public Loops(Player player) => waiting_ =
		[
			.. from table in DataManager.Tables
				let scripts = table.Columns.Where(column => column.FieldType == typeof(ScriptData)).ToLookup(TableCells.IsConditions)
				where scripts[true].Any()
				from row in table.Rows
				where row != null && !player.Has(row)
				let wanted = scripts[true].SelectMany(column => Player.FindWanted((ScriptData?)column.GetValue(row)))
				let calls = scripts[false].SelectMany(column => Scripts.GetCalls((ScriptData?)column.GetValue(row)))
				select (row, wanted.Where(other => !player.Has(other)).ToArray(), calls.Select(Player.FindGift).Append(row).ToArray()),
		];

	public IEnumerable<Fault> FindFaults() =>
		from start in waiting_
		let way = FindWay(start.Wanted, start.Gifts, [])
		where way != null
		select new Fault(start.Row.GetType(), start.Row, $"waits for itself: {string.Join(", which waits for ", way.Select(row => row.name_))}");

	/// <summary>What stands between what a row waits for and what it brings itself; null when that isn't one behind the other.</summary>
	private BaseData[]? FindWay(BaseData[] wanted, BaseData?[] goal, BaseData[] way)
	{
		foreach (BaseData next in wanted.Except(way))
		{
			if (goal.Contains(next))
				return [.. way, next];
			foreach (var giver in waiting_.Where(other => other.Gifts.Contains(next)))
				if (FindWay(giver.Wanted, goal, [.. way, next]) is { } found)
					return found;
		}
		return null;
	}
}
