using System.Collections.Generic;
using Tests.Camp;
using zorva.framework.map;
using zorva.vessa.type;

namespace Bench;

/// <summary>The search for a way from one corner of a large camp to the other, against a plain search over the same cells.</summary>
internal sealed class WayAcrossTheCamp : LargeCamp
{
	private readonly Queue<ZvMapChip> next_ = [];
	private bool[][] reached_ = [];

	public override string Name => "way-across-the-camp";
	public override double Limit => 3;

	protected override double Measure(CampMap map)
	{
		ZvMapChip start = map.Mapchips[0][0];
		ZvMapChip goal = map.Mapchips[^1][^1];
		double way = Time(() => map.Route.Update(null, start.Xi, start.Yi, goal.Xi, goal.Yi, -1));
		double plain = Time(() => SearchPlainly(map, start, goal));
		System.Console.WriteLine($"{way} {plain}");
		return way / plain;
	}

	private static double Time(System.Action search) => Timing.Least(clock =>
	{
		clock.Start();
		for (int i = 0; i < 20; i++)
			search();
		clock.Stop();
	});

	/// <summary>Looks at all cells in the order of their distance, whatever steps cost.</summary>
	private bool SearchPlainly(CampMap map, ZvMapChip start, ZvMapChip goal)
	{
		if (reached_.Length == 0)
			reached_ = zorva.vessa.util.ArrayUtil.MakeArray<bool[][]>(map.Height, map.Width);
		foreach (bool[] row in reached_)
			System.Array.Clear(row);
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
