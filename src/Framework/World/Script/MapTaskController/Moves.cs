using System;
using System.Collections.Generic;
using zorva.framework.map.route;
using zorva.vessa.math;
using zorva.vessa.type;
using zorva.vessa.util;

namespace zorva.framework.map.script;

/// <summary>
/// The moves of a leg. A walker keeps his distance from the middle of the way, and finds a way between what stands in the
/// cells.
/// </summary>
public partial class MapTaskController
{
	/// <summary>A first point that is nearer than this is left out.</summary>
	private const int NEAR = 4;

	// These lists serve all walkers, so that a leg takes no memory.
	private static readonly List<Location> ends_ = [];
	private static readonly List<Location> passed_ = [];
	private static readonly List<PointF> points_ = [];

	private void PlanMoves(Task task)
	{
		LegTask leg = new(task);
		PointF goal = leg.Goal;
		bool isLast = leg.IsLast;
		leg.Read(ends_, passed_);
		points_.Clear();
		if (HasObstacle(passed_, 0, passed_.Count - 1))
			FindGaps(goal, leg.IsFirst, isLast);
		else if (passed_[0].Equals(passed_[^1]))
		{
			if (isLast)
				points_.Add(goal);
		}
		else if (passed_[0].Xi == passed_[^1].Xi || passed_[0].Yi == passed_[^1].Yi)
			GoStraight(goal, isLast);
		else
			GoAround(isLast ? goal : GetCenter(passed_[^1]));
		AddMoves(isLast && !leg.IsStrict ? obj_.Map.GetCellLocation(goal) : Location.Null);
		obj_.UpdateMoveDoors();
	}

	/// <param name="end">The cell that only needs to be entered; null for none.</param>
	private void AddMoves(Location end)
	{
		foreach (PointF point in points_)
		{
			AddMove(point.X, point.Y, 100);
			if (obj_.Map.GetCellLocation(point).Equals(end))
				return;
		}
	}

	private void GoStraight(PointF goal, bool isLast)
	{
		PointF center = GetCenter(passed_[^1]);
		PointF way = center - GetCenter(passed_[0]);
		PointF across = new PointF(-way.Y, way.X, 0).Normalize();
		PointF end = center + across * across.Dot(obj_.Position - center);
		if (!isLast)
		{
			points_.Add(end);
			return;
		}
		// Nobody goes past the goal and back.
		bool isBeyond = (obj_.Position - end).Dot(goal - end) > 0;
		if (!isBeyond)
			points_.Add(end);
		if (isBeyond || (goal - end).Length2 > 1)
			points_.Add(goal);
	}

	/// <summary>Turns where the walker's lane crosses the one that leads to the end.</summary>
	private void GoAround(PointF end)
	{
		PointF first = GetCenter(passed_[1]) - GetCenter(passed_[0]);
		int before = passed_.Count - 2;
		while (passed_[before].Equals(passed_[^1]))
			before--;
		PointF last = GetCenter(passed_[^1]) - GetCenter(passed_[before]);
		PointF corner = ZorvaMath.GetCrossLine(obj_.Position, obj_.Position + first, end, end - last);
		if (float.IsFinite(corner.X))
			points_.Add(corner);
		points_.Add(end);
	}

	private void FindGaps(PointF goal, bool isFirst, bool isLast)
	{
		PartGrid parts = obj_.Map.Route.Parts;
		parts.Open(passed_);
		for (int i = 0; i < ends_.Count; i++)
		{
			ends_[i] = parts.GetPlace(passed_[^1], ends_[i]);
			parts.Free(ends_[i]);
		}
		if (FindGaps(parts, isFirst) is not { } way)
			return;
		if (way.Length == 1)
		{
			if (isLast)
				points_.Add(goal);
			return;
		}
		List<Location> corners = parts.GetCorners(way);
		foreach (Location corner in corners)
			points_.Add(parts.GetCenter(corner));
		Shift(corners, 0, 1, obj_.Position - points_[0]);
		if (isLast)
		{
			Shift(corners, corners.Count - 2, corners.Count - 1, goal - points_[^1]);
			points_[^1] = goal;
		}
		PointF toFirst = points_[0] - obj_.Position;
		if (toFirst.Length2 < NEAR * NEAR || toFirst.Dot(points_[1] - obj_.Position) < 0)
			points_.RemoveAt(0);
	}

	/// <summary>The way between the obstacles that turns the least; null when there is none.</summary>
	private Location[] FindGaps(PartGrid parts, bool isFirst)
	{
		obj_.Map.GetGridLocation(obj_.Position, out Location cell, out Location part);
		Location start = parts.GetPlace(cell, part);
		Location leg = passed_[^1] - passed_[0];
		int dir = obj_.dir_;
		if (isFirst || leg.Xi != 0 && leg.Yi != 0)
		{
			dir = Math.Abs(leg.Yi) > Math.Abs(leg.Xi)
				? leg.Yi < 0 ? Dir.UP : Dir.DOWN
				: leg.Xi < 0 ? Dir.LEFT : Dir.RIGHT;
		}
		Location[] way = parts.Search(start, ends_, dir);
		if (dir == obj_.dir_ || way is not { Length: > 1 })
			return way;
		Location[] other = parts.Search(start, ends_, obj_.dir_);
		return other != null && parts.GetCorners(other).Count < parts.GetCorners(way).Count ? other : way;
	}

	/// <summary>Moves one leg between two corners sideways, along the grid.</summary>
	private static void Shift(List<Location> corners, int from, int to, PointF way)
	{
		PointF across = new PointF(corners[from].Xi == corners[to].Xi ? 2 : -2, 1, 0).Normalize();
		PointF shift = across * across.Dot(way);
		points_[from] += shift;
		points_[to] += shift;
	}

	private PointF GetCenter(Location cell) => obj_.Map.GetCellCenter(cell);
}
