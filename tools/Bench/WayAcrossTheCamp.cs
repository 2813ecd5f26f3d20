using System;
using System.Collections.Generic;
using Tests.Camp;
using zorva.framework.map;
using zorva.vessa.type;
using zorva.vessa.util;

namespace Bench;

/// <summary>
/// The search for the cheapest way from one corner of a large camp to the other, against a plain search that looks at the same
/// cells in the order of their distance. Without buildings, all ways are as good, and all cells have to be looked at.
/// </summary>
internal sealed class WayAcrossTheCamp(string name, bool isEmpty) : LargeCamp(isEmpty)
{
	private const int REPEATS = 20;

	private readonly Queue<ZvMapChip> next_ = [];
	private bool[][] reached_ = [];

	public override string Name => name;
	public override double Limit => 3;

	protected override double Measure(CampMap map)
	{
		ZvMapChip start = map.Mapchips[0][0];
		ZvMapChip goal = map.Mapchips[^1][^1];
		reached_ = ArrayUtil.MakeArray<bool[][]>(map.Height, map.Width);
		return Time(() => map.Route.Update(null, start.Xi, start.Yi, goal.Xi, goal.Yi, -1) != null)
			/ Time(() => SearchPlainly(map, start, goal));
	}

	private static double Time(Func<bool> search) => Timing.Least(clock =>
	{
		clock.Start();
		for (int i = 0; i < REPEATS; i++)
			if (!search())
				throw new InvalidOperationException("There is no way across the camp");
		clock.Stop();
	});

	private bool SearchPlainly(CampMap map, ZvMapChip start, ZvMapChip goal)
	{
		foreach (bool[] row in reached_)
			Array.Clear(row);
		next_.Clear();
		next_.Enqueue(start);
		reached_[start.Yi][start.Xi] = true;
		while (next_.TryDequeue(out ZvMapChip? cell))
		{
			if (cell == goal)
				return true;
			for (int dir = 0; dir < Dir.END; dir++)
			{
				int xi = cell.Xi + Dir.CELL_OFFSET[dir][0];
				int yi = cell.Yi + Dir.CELL_OFFSET[dir][1];
				if (!map.CheckDataRange(xi, yi) || reached_[yi][xi] || cell.Neighbor[dir].Cost < 0)
					continue;
				reached_[yi][xi] = true;
				next_.Enqueue(map.GetMapchip(xi, yi));
			}
		}
		return false;
	}
}
