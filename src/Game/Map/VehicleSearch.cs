using System;
using System.Collections.Generic;
using data;
using game;
using zorva.framework.map;
using zorva.vessa.type;

namespace map;

/// <summary>Looks for ways on a map that keep to roads, on the left, and turn seldom.</summary>
internal sealed class VehicleSearch
{
	private const int STEP = ZvMap.ONE_STEP_COST;
	private const int WRONG_LANE = 4 * STEP - 1;
	private const int TURN = 5 * STEP;

	// What a step off the road costs: through a building, over open land, and where any land will do.
	private const int THROUGH_BUILDING = 50 * STEP;
	private const int OFF_ROAD = 10_000 * STEP;
	private const int ANYWHERE = 15 * STEP * STEP + STEP;

	private static readonly int[] DIRECTIONS = [Dir.DOWN, Dir.LEFT, Dir.UP, Dir.RIGHT];

	private readonly GameMap map_;

	/// <summary>The <c>GameMap.NODE_*</c> of the cells by row and column.</summary>
	private readonly int[][][] nodes_;

	/// <summary>The cells that are still to be looked at, the most promising last. Equals keep their order.</summary>
	private readonly List<int[]> open_ = [];

	// Null without a goal.
	private MapChip target_;
	private Kukaku targetPlot_;

	public VehicleSearch(GameMap map)
	{
		map_ = map;
		nodes_ = new int[map.Height][][];
		for (int yi = 0; yi < nodes_.Length; yi++)
		{
			nodes_[yi] = new int[map.Width][];
			for (int xi = 0; xi < nodes_[yi].Length; xi++)
				nodes_[yi][xi] = new int[GameMap.NODE_END];
		}
	}

	/// <inheritdoc cref="GameMap.GetRouteMap"/>
	/// <param name="anywhere">Cross any land.</param>
	public int[][][] Run(int fromXi, int fromYi, int toXi, int toYi, int priorityDir, bool anywhere)
	{
		Reset();
		int[] start = nodes_[fromYi][fromXi];
		start[GameMap.NODE_COST] = start[GameMap.NODE_HCOST] = 0;
		open_.Add(start);
		target_ = toXi == -1 ? null : map_.Mapchips[toYi][toXi];
		targetPlot_ = target_?.GetKukaku();
		Rect area = GetArea(map_.Mapchips[fromYi][fromXi]);
		while (open_.Count > 0)
		{
			int[] node = open_[^1];
			open_.RemoveAt(open_.Count - 1);
			(node[GameMap.NODE_QUEUE], node[GameMap.NODE_FIX]) = (0, 1);
			MapChip chip = map_.Mapchips[node[GameMap.NODE_Y]][node[GameMap.NODE_X]];
			if (chip == target_)
				break;
			foreach (int dir in DIRECTIONS)
			{
				if (chip.GetTonari2(dir) is not { } next || !area.Contains(next.Xi, next.Yi))
					continue;
				if (GetCost(node, chip, next, dir, anywhere) is not { } cost)
					continue;
				bool isDetour = node == start && priorityDir != -1 && dir != priorityDir;
				Reach(next, node, isDetour ? cost + 1 : cost);
			}
		}
		return nodes_;
	}

	private void Reset()
	{
		open_.Clear();
		for (int yi = 0; yi < nodes_.Length; yi++)
		{
			for (int xi = 0; xi < nodes_[yi].Length; xi++)
			{
				int[] node = nodes_[yi][xi];
				node[GameMap.NODE_COST] = node[GameMap.NODE_HCOST] = int.MaxValue;
				(node[GameMap.NODE_X], node[GameMap.NODE_Y]) = (xi, yi);
				node[GameMap.NODE_FROM_X] = node[GameMap.NODE_FROM_Y] = -1;
				node[GameMap.NODE_FIX] = node[GameMap.NODE_QUEUE] = 0;
			}
		}
	}

	/// <summary>The land and the column and row behind it, where the gates are. Inside a building a way doesn't leave it.</summary>
	private Rect GetArea(MapChip start)
	{
		if (target_?.Building is { } b && b == start.Building)
			return b.Footprint;
		Rect land = map_.Lot.Range;
		return new Rect(land.Left, land.Top, land.Width + 1, land.Height + 1);
	}

	/// <summary>What the way to a cell costs by way of its neighbour; null when nobody can go there.</summary>
	private int? GetCost(int[] node, MapChip chip, MapChip next, int dir, bool anywhere)
	{
		if (next == target_)
			return next.Model?.moveCostOK_;
		if (!map_.CheckLot2(next.Xi, next.Yi) || next.GetGround() is not { } ground)
			return null;
		int cost = node[GameMap.NODE_COST];
		if (anywhere)
			return cost + ANYWHERE;
		bool isInTarget = next.Building != null && next.Building == target_?.Building;
		if (next.Building != null && !isInTarget)
			return cost + THROUGH_BUILDING;
		if (!ground.Check(ChipModel.FLAG_KURUMA_IDOU))
			return cost + (isInTarget ? THROUGH_BUILDING : OFF_ROAD);
		cost += STEP;
		// Whoever is as good as there needn't mind the rules.
		if (next.Yi == target_?.Yi && targetPlot_?.CheckLot(next.Xi, next.Yi) == true)
			return cost;
		if (!isInTarget && IsWrongLane(next, dir))
			cost += WRONG_LANE;
		return IsTurn(node, chip, dir) ? cost + TURN : cost;
	}

	/// <summary>Ways up and to the right have odd columns and rows, those down and to the left even ones.</summary>
	private static bool IsWrongLane(MapChip next, int dir) => dir switch
	{
		Dir.UP => next.Xi % 2 == 0,
		Dir.RIGHT => next.Yi % 2 == 0,
		Dir.DOWN => next.Xi % 2 != 0,
		_ => next.Yi % 2 != 0,
	};

	private bool IsTurn(int[] node, MapChip chip, int dir) => node[GameMap.NODE_FROM_Y] != -1
		&& MapChip.GetDirection(map_.Mapchips[node[GameMap.NODE_FROM_Y]][node[GameMap.NODE_FROM_X]], chip) != dir;

	/// <summary>Notes a way to a cell if it is the best so far.</summary>
	private void Reach(MapChip chip, int[] from, int cost)
	{
		int[] node = nodes_[chip.Yi][chip.Xi];
		int rest = target_ == null ? 0 : (Math.Abs(chip.Xi - target_.Xi) + Math.Abs(chip.Yi - target_.Yi)) * STEP;
		if (cost + rest >= node[GameMap.NODE_HCOST])
			return;
		(node[GameMap.NODE_COST], node[GameMap.NODE_HCOST]) = (cost, cost + rest);
		(node[GameMap.NODE_FROM_X], node[GameMap.NODE_FROM_Y]) = (from[GameMap.NODE_X], from[GameMap.NODE_Y]);
		if (node[GameMap.NODE_QUEUE] == 1)
			return;
		node[GameMap.NODE_QUEUE] = 1;
		int place = 0;
		while (place < open_.Count && open_[place][GameMap.NODE_HCOST] > node[GameMap.NODE_HCOST])
			place++;
		open_.Insert(place, node);
	}
}
