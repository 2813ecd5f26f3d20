using System;
using System.Collections.Generic;
using zorva.framework.map.objects;
using zorva.framework.world.objects;
using zorva.vessa.type;

namespace zorva.framework.map.route;

// What the steps of the cheapest way cost.
public partial class RouteMap
{
	/// <summary>How much dearer a step between two closed buildings is.</summary>
	private const int BETWEEN_BUILDINGS = 5;

	/// <summary>How much dearer a step past somebody is who stands there.</summary>
	private const int PAST_SOMEBODY = 2;

	/// <summary>Offers the way through a cell to its neighbours.</summary>
	/// <param name="place">Where the cell is in <see cref="nodes_"/>.</param>
	private void Expand(int place, List<Location> goals, RouteGroup group)
	{
		RouteNode node = nodes_[place];
		ZvMapChip.RouteCost[] steps = cells_[node.Yi][node.Xi].Neighbor;
		for (int dir = 0; dir < Dir.END; dir++)
		{
			int to = GetPlace(node, place, dir);
			if (to == OUTSIDE)
				continue;
			RouteNode next = nodes_[to];
			// It has a cheaper way than to here, and a step makes none cheaper.
			if (next.Cost < node.Cost)
				continue;
			if (next.Rest == RouteNode.UNKNOWN)
				Look(next, goals);
			int step = GetStep(node, next, dir, in steps[dir], group);
			if (step < 0 || CheckRouteMethod?.Invoke(cells_[next.Yi][next.Xi]) == false)
				continue;
			int turn = node.Heading == -1 || node.Heading == dir ? 0 : 1;
			int cost = node.Cost + step + turn + (next.IsPriority ? 0 : 1);
			// Of equal ways the last one stays.
			if (cost + next.Rest > next.Hcost)
				continue;
			(next.From, next.Heading, next.Dist) = (node, (sbyte)dir, (short)(node.Dist + 1));
			(next.Cost, next.Hcost) = (cost, cost + next.Rest);
			if (next.IsQueue)
				open_.Promote(to, next.Hcost);
			else
				open_.Add(to, next.Hcost);
			next.Flag |= RouteNode.FLAG_QUEUE;
		}
	}

	/// <summary>What a step costs; less than 0 when it can't be made.</summary>
	private int GetStep(RouteNode from, RouteNode to, int dir, in ZvMapChip.RouteCost step, RouteGroup group)
	{
		(CorrectPass pass, int ratio) = IsCorrected ? GetCorrection(from.Xi, from.Yi, dir) : none_;
		if (from.Blocked == dir)
			ratio *= PAST_SOMEBODY;
		if (!from.Passing && !to.Passing && IsBetweenBuildings(from, to))
			ratio *= BETWEEN_BUILDINGS;
		int cost = pass switch
		{
			CorrectPass.OK when !step.OK => step.PermitCost * ratio / 100,
			CorrectPass.None when step.OK => step.Cost * ratio / 100,
			CorrectPass.NG when step.OK => step.ProhibitCost,
			_ => step.Cost,
		};
		if (cost >= 0 && pass != CorrectPass.OK && !IsOpen(to, step.Groups, group))
			cost = step.ProhibitCost;
		return cost * ONE_STEP_COST;
	}

	private bool IsBetweenBuildings(RouteNode from, RouteNode to) =>
		cells_[from.Yi][from.Xi].Building is { } a && cells_[to.Yi][to.Xi].Building is { } b && a != b;

	private static bool IsOpen(RouteNode to, int[] groups, RouteGroup group) =>
		to.IsStartGroup || (to.Passing || to.IsGoal || to.IsGoalGroup) && group.Contains(groups);

	/// <summary>Reads a cell of the map.</summary>
	private void Look(RouteNode node, List<Location> goals)
	{
		ZvMapChip chip = cells_[node.Yi][node.Xi];
		node.Passing = chip.Passing;
		// No way is cheap enough to lead where there is no ground.
		if (!chip.HasGround)
			node.Hcost = int.MinValue;
		int distance = int.MaxValue;
		foreach (Location goal in goals)
			distance = Math.Min(distance, Math.Abs(goal.Xi - node.Xi) + Math.Abs(goal.Yi - node.Yi));
		node.Rest = ONE_STEP_COST * distance;
	}

	/// <summary>Walkers who stand where the way begins or ends are rather passed by.</summary>
	private void MarkWaiting()
	{
		foreach (WorldObject obj in map_.World.Objects)
		{
			if (obj is not MapObject { Visible: true, IsDisposed: false } walker || !walker.LastPosition.Equals(walker.Position))
				continue;
			Location loc = walker.GetLocation();
			if (Find(loc.Xi, loc.Yi) is not { } node || !node.IsGoalGroup && !node.IsStartGroup)
				continue;
			for (int dir = 0; dir < Dir.END; dir++)
				if (Find(loc.Xi + Dir.CELL_OFFSET[dir][0], loc.Yi + Dir.CELL_OFFSET[dir][1]) is { Blocked: -1 } beside)
					beside.Blocked = (sbyte)Turn(dir);
		}
	}
}
