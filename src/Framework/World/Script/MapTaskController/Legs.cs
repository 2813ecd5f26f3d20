using System.Collections.Generic;
using zorva.framework.map.route;
using zorva.vessa.type;
using zorva.vessa.util;

namespace zorva.framework.map.script;

/// <summary>
/// A way to a point is cut into legs where it turns. Each leg is planned only when the walker has come to it, from where he is
/// then.
/// </summary>
public partial class MapTaskController
{
	// These lists serve all walkers, so that a way takes no more memory than its tasks.
	private static readonly List<Point> route_ = [];
	private static readonly List<Location> cells_ = [];
	private static readonly List<Leg> legs_ = [];
	private static readonly List<Point> leg_ = [];
	private static readonly List<Point> parts_ = [];

	private void PlanWay(Task task)
	{
		RouteTask way = new(task);
		if (way.LeadsToBuilding)
			AimAtBuilding(way);
		Point goal = way.Goal;
		obj_.FindRoute(goal.X, goal.Y, route_);
		cells_.Clear();
		foreach (Point point in route_)
			cells_.Add(obj_.Map.GetCellLocation(point));
		Cut();
		for (int i = 0; i < legs_.Count; i++)
		{
			leg_.Clear();
			for (int cell = legs_[i].First; cell <= legs_[i].Last; cell++)
				leg_.Add(cells_[cell]);
			FindEnds(leg_, i == legs_.Count - 1 ? goal : Point.Null);
			AddRouteGrid(leg_, parts_, goal, i, legs_.Count, way.IsStrict);
		}
	}

	/// <summary>Finds the point of a building to walk to, as it stands now.</summary>
	private void AimAtBuilding(RouteTask way)
	{
		ZvMapChip chip = obj_.Map.GetChipFromLocation(way.Building.Xi, way.Building.Yi);
		if (chip?.ModelId == way.Model && chip.Building is { } building)
			chip = obj_.Map.Route.GetNearMapchip(obj_, building);
		way.Goal = chip?.GetCenter() ?? obj_.Map.GetCellCenter(way.Building);
		way.IsStrict = false;
	}

	/// <summary>
	/// Cuts the cells of a way into legs. Neighbours share the cell where the way turns. The last two cells are the same, since a
	/// way ends with a point in its last cell.
	/// </summary>
	private void Cut()
	{
		legs_.Clear();
		int first = 0;
		for (int i = 2; i < cells_.Count - 1; i++)
		{
			if ((cells_[i] - cells_[i - 1]).Equals(cells_[i - 1] - cells_[i - 2]))
				continue;
			// Where something stands in the way, the next leg needs room to go round it.
			int last = HasObstacle(cells_, first, i) ? i : i - 1;
			legs_.Add(new Leg(first, last));
			first = last;
		}
		// The last leg has the last turn in it, so that the walker can aim at the end in time.
		if (legs_.Count > 0)
		{
			first = legs_[^1].First;
			legs_.RemoveAt(legs_.Count - 1);
		}
		legs_.Add(new Leg(first, cells_.Count - 1));
		legs_.RemoveAll(static leg => leg.First == leg.Last);
	}

	private bool HasObstacle(List<Location> cells, int first, int last)
	{
		for (int i = first; i <= last; i++)
			if (obj_.Map.GetChipFromLocation(cells[i].Xi, cells[i].Yi)?.GetObstacle(out _) != null)
				return true;
		return false;
	}

	/// <summary>
	/// Finds the parts of its last cell where a leg may end: on the side where it comes in, in the middle if nothing stands there.
	/// </summary>
	/// <param name="goal">Where the whole way ends, for its last leg; else null.</param>
	private void FindEnds(List<Point> leg, Point goal)
	{
		const int LAST = PartGrid.PARTS - 1;
		const int BLOCKED = -1;
		parts_.Clear();
		if (!goal.IsEmpty)
		{
			obj_.Map.GetGridLocation(goal, out _, out Location end);
			parts_.Add(end);
			return;
		}
		int dir = Dir.GetDirect(leg[^2], leg[^1], true);
		bool[][] obstacle = obj_.Map.GetMapchip(leg[^1].X, leg[^1].Y).GetObstacle();
		int best = BLOCKED;
		for (int i = 0; i <= LAST; i++)
		{
			Point part = dir switch
			{
				Dir.LEFT => new Point(LAST, i, 0),
				Dir.RIGHT => new Point(0, i, 0),
				Dir.DOWN => new Point(i, 0, 0),
				_ => new Point(i, LAST, 0),
			};
			int rank = obstacle?[part.Y][part.X] == true ? BLOCKED : i % LAST;
			if (rank > best)
				parts_.Clear();
			if (rank >= best)
				parts_.Add(part);
			best = int.Max(best, rank);
		}
	}

	/// <summary>Places of cells in the list of a way.</summary>
	private readonly record struct Leg(int First, int Last);
}
