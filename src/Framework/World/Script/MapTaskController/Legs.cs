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
	/// <summary>A way to a point has so many arguments. One to a building has more.</summary>
	private const int POINT_ARGS = 3;

	private void PlanWay(Task task)
	{
		if (task.Length > POINT_ARGS)
			AimAtBuilding(task);
		Point goal = new(task[0], task[1], 0);
		List<List<Point>> legs = Cut(obj_.GetRoute(goal.X, goal.Y));
		for (int i = 0; i < legs.Count; i++)
			AddRouteGrid(legs[i], i == legs.Count - 1 ? GetEnd(goal) : GetEnds(legs[i]), goal, i, legs.Count, task[2] == 1);
	}

	/// <summary>Finds the point of a building to walk to, as it stands now.</summary>
	private void AimAtBuilding(Task task)
	{
		ZvMapChip chip = obj_.Map.GetChipFromLocation(task[4], task[5]);
		if (chip?.ModelId == task[3] && chip.Building is { } building)
			chip = obj_.Map.Route.GetNearMapchip(obj_, building);
		Point goal = chip?.GetCenter() ?? obj_.Map.GetCellCenter(task[4], task[5]);
		(task[0], task[1], task[2]) = (goal.X, goal.Y, 0);
	}

	/// <summary>The cells of the legs of a way. Neighbours share the cell where the way turns.</summary>
	private List<List<Point>> Cut(List<Point> route)
	{
		Location last = obj_.GetLocation();
		Location step = default;
		List<Point> leg = [];
		List<List<Point>> legs = [leg];
		for (int i = 0; i < route.Count; i++)
		{
			Location cell = obj_.Map.GetCellLocation(route[i]);
			leg.Add(cell);
			// The end lies in the same cell as the point before it.
			if (i == route.Count - 1)
				break;
			if (step.Equals(default))
				step = cell - last;
			else if (!cell.Equals(last + step))
			{
				step = cell - last;
				bool isFree = !leg.Exists(HasObstacle);
				if (isFree)
					leg.RemoveAt(leg.Count - 1);
				legs.Add(leg = isFree ? [last, cell] : [cell]);
			}
			last = cell;
		}
		// The last leg has the last turn in it, so that the walker can aim at the end in time.
		if (legs.Count > 1)
		{
			legs[^2].AddRange(leg[1..]);
			legs.RemoveAt(legs.Count - 1);
		}
		legs.RemoveAll(cells => cells.Count <= 1);
		return legs;
	}

	private bool HasObstacle(Point cell) => obj_.Map.GetChipFromLocation(cell.X, cell.Y)?.GetObstacle(out _) != null;

	/// <summary>The part of its cell where a way ends.</summary>
	private List<Point> GetEnd(Point goal)
	{
		obj_.Map.GetGridLocation(goal, out _, out Location part);
		return [part];
	}

	/// <summary>
	/// The parts of its last cell where a leg may end: on the side where it comes in, in the middle if nothing stands there.
	/// </summary>
	private List<Point> GetEnds(List<Point> leg)
	{
		const int LAST = PartGrid.PARTS - 1;
		(Point before, Point end) = (leg[^2], leg[^1]);
		bool[][] obstacle = obj_.Map.GetMapchip(end.X, end.Y).GetObstacle(out Location offset);
		int dir = Dir.GetDirect(before, end, true);
		List<Point> all = [];
		List<Point> free = [];
		for (int i = 0; i < PartGrid.PARTS; i++)
		{
			Point part = dir switch
			{
				Dir.LEFT => new Point(LAST, i, 0),
				Dir.RIGHT => new Point(0, i, 0),
				Dir.DOWN => new Point(i, 0, 0),
				_ => new Point(i, LAST, 0),
			};
			all.Add(part);
			if (obstacle?[offset.Yi + part.Y][offset.Xi + part.X] == true)
				continue;
			if (i == LAST / 2)
				return [part];
			free.Add(part);
		}
		return free.Count > 0 ? free : all;
	}
}
