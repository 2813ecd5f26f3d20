using System.Collections.Generic;
using System.Linq;
using Content.Tables;
using zorva.framework.data;
using zorva.framework.script;

namespace Content.Rules.Finding;

/// <summary>Finds rows that wait for each other, each for what another one brings.</summary>
internal static class Loops
{
	/// <param name="player">Somebody who has all that he can have.</param>
	public static IEnumerable<Fault> Find(Player player)
	{
		// What the rows that nobody could have wait for, and what they bring. Some bring more of what he has already.
		(BaseData Row, BaseData[] Wanted, BaseData?[] Gifts)[] waiting =
		[
			.. from table in DataManager.Tables
				let scripts = table.Columns.Where(column => column.FieldType == typeof(ScriptData)).ToLookup(TableCells.IsConditions)
				from row in table.Rows
				where row != null && !player.Has(row)
				let wanted = scripts[true].SelectMany(column => Player.FindWanted((ScriptData?)column.GetValue(row)))
				let gifts = scripts[false].SelectMany(column => Scripts.GetCalls((ScriptData?)column.GetValue(row))).Select(Player.FindGift).ToArray()
				select (row, wanted.Where(other => !player.Has(other) && !gifts.Contains(other)).ToArray(), gifts.Append(row).ToArray()),
		];
		ILookup<BaseData?, BaseData[]> givers = waiting.SelectMany(giver => giver.Gifts.Select(gift => (gift, giver.Wanted))).ToLookup(gift => gift.gift, gift => gift.Wanted);
		return
			from start in waiting
			let way = FindWay(start.Wanted, start.Gifts, givers)
			where way != null
			select new Fault(start.Row.GetType(), start.Row, $"waits for itself: {string.Join(", which waits for ", way.Select(row => row.name_))}");
	}

	/// <summary>The shortest way from what a row waits for to what it brings itself; null without any.</summary>
	private static BaseData[]? FindWay(BaseData[] wanted, BaseData?[] gifts, ILookup<BaseData?, BaseData[]> givers)
	{
		Queue<BaseData[]> ways = new(wanted.Select(first => (BaseData[])[first]));
		HashSet<BaseData> seen = [];
		while (ways.TryDequeue(out BaseData[]? way))
		{
			if (gifts.Contains(way[^1]))
				return way;
			if (!seen.Add(way[^1]))
				continue;
			foreach (BaseData next in givers[way[^1]].SelectMany(other => other))
				ways.Enqueue([.. way, next]);
		}
		return null;
	}
}
