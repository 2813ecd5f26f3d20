using System;
using System.Collections.Generic;
using System.Linq;
using zorva.framework.map.objects;
using zorva.vessa.type;

namespace zorva.framework.map.route;

/// <summary>Finds ways on a map.</summary>
public partial class RouteMap(ZvMap map)
{
	protected readonly ZvMap map_ = map;

	/// <summary>Fits it to the map's size and forgets all corrections.</summary>
	public void Reset()
	{
	}

	/// <summary>The cells of a way with both its ends; none when there is no way.</summary>
	/// <param name="priorityDir">The direction to begin in where there is a choice, or -1.</param>
	public List<Location> GetRoute(MapObject obj, int xi1, int yi1, int xi2, int yi2, int priorityDir) =>
		GetRoute(new Location(xi1, yi1, 0), loc => (loc.Xi, loc.Yi) == (xi2, yi2), priorityDir);

	/// <summary>The same to any cell of a building.</summary>
	public List<Location> GetRoute(MapObject obj, int xi, int yi, ZvBuilding b, int priorityDir) =>
		GetRoute(new Location(xi, yi, 0), loc => map_.GetMapchip(loc.Xi, loc.Yi).Building == b, priorityDir);

	/// <summary>A way past what stands in the cells, as points of the screen.</summary>
	public List<PointF> GetObstacleRoute(MapObject obj, float x, float y, Location goal, int priorityDir)
	{
		Location start = map_.GetCellLocation(x, y);
		return
		[
			new PointF(x, y, 0),
			.. GetRoute(obj, start.Xi, start.Yi, goal.Xi, goal.Yi, priorityDir).Skip(1).Select(loc => (PointF)map_.GetCellCenter(loc)),
		];
	}

	/// <summary>Buildings, the nearest first, each with whether there is a way to it.</summary>
	/// <param name="seekMax">How many cells away a way is looked for.</param>
	public List<RouteBuilding> GetNearBuildings<T>(MapObject obj, int xi, int yi, List<T> buildings, int seekMax)
		where T : ZvBuilding =>
		[
			.. buildings.Select(b =>
			{
				int distance = GetRoute(obj, xi, yi, b, -1).Count - 1;
				bool pass = distance >= 0 && distance <= seekMax;
				return new RouteBuilding
				{
					Building = b, Distance = pass ? distance : Math.Abs(b.xi_ - xi) + Math.Abs(b.yi_ - yi), Pass = pass,
				};
			}).OrderBy(target => target.Distance),
		];

	/// <summary>Only those that there is a way to.</summary>
	/// <inheritdoc cref="GetNearBuildings{T}(MapObject, int, int, List{T}, int)"/>
	public List<RouteBuilding> GetPassableBuildings<T>(MapObject obj, int xi, int yi, List<T> buildings, int seekMax)
		where T : ZvBuilding =>
		[.. GetNearBuildings(obj, xi, yi, buildings, seekMax).Where(target => target.Pass)];

	private List<Location> GetRoute(Location start, Func<Location, bool> isGoal, int priorityDir)
	{
		Dictionary<Location, Location> from = new() { [start] = start };
		Queue<Location> next = new([start]);
		while (next.TryDequeue(out Location loc))
		{
			if (isGoal(loc))
				return GetWay(from, loc);
			for (int i = 0; i < Dir.END; i++)
			{
				int dir = (Math.Max(priorityDir, 0) + i) % Dir.END;
				Location to = loc + new Location(Dir.CELL_OFFSET[dir][0], Dir.CELL_OFFSET[dir][1], 0);
				// Goals let walkers in wherever they lie.
				if (map_.CheckDataRange(to.Xi, to.Yi) && (map_.GetMapchip(loc.Xi, loc.Yi).CheckRoute(dir) || isGoal(to)) && from.TryAdd(to, loc))
					next.Enqueue(to);
			}
		}
		return [];
	}

	private static List<Location> GetWay(Dictionary<Location, Location> from, Location goal)
	{
		List<Location> way = [goal];
		while (!from[way[^1]].Equals(way[^1]))
			way.Add(from[way[^1]]);
		way.Reverse();
		return way;
	}
}
