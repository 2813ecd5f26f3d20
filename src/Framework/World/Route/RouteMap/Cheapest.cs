using System.Collections.Generic;
using zorva.common.cfg;
using zorva.framework.map.objects;
using zorva.framework.util;
using zorva.vessa.type;

namespace zorva.framework.map.route;

/// <summary>
/// The cheapest way to the nearest of some cells. Closed steps are dear, not impossible, so walkers get out of wherever they
/// are. There is no way to or from a place outside the map.
/// </summary>
public partial class RouteMap
{
	/// <summary>What a step costs for each unit of the map's costs, and each step that is still to come at least.</summary>
	public const int ONE_STEP_COST = 10;

	private static readonly RouteGroup all_ = new([-1]);

	private readonly OpenList open_ = new();
	private readonly List<Location> goals_ = [];

	/// <summary>Finds the way to the nearest of some cells.</summary>
	/// <param name="obj">Who walks; null for anybody.</param>
	/// <param name="priorityDir">The direction in which the way should begin if it can, or -1.</param>
	/// <returns>The last cell, from which the others follow; null when there is no way.</returns>
	public RouteNode Update(MapObject obj, int xi, int yi, List<Location> goals, int priorityDir)
	{
		RouteGroup group = obj?.routeGroup_ ?? all_;
		ResetNodes();
		if (Find(xi, yi) is not { } start || !MarkGoals(goals))
			return null;
		MarkStart(start, goals);
		if (obj?.GoesAlone != false)
			MarkWaiting();
		open_.Clear(Width * Height);
		start.Cost = start.Hcost = 0;
		start.Heading = (sbyte)priorityDir;
		open_.Add(yi * Width + xi, 0);
		RouteNode found = null;
		while (found == null && open_.Take() is >= 0 and var place)
		{
			RouteNode node = nodes_[place];
			node.Flag = (sbyte)(node.Flag & ~RouteNode.FLAG_QUEUE | RouteNode.FLAG_FIX);
			if (node.IsGoal)
				found = node;
			else
				Expand(place, goals, group);
		}
		if (Debug.Route && Config.PRINT)
			PrintWay(start, found, goals);
		return found;
	}

	/// <summary>Finds the way to the nearest cell of a rectangle.</summary>
	/// <inheritdoc cref="Update(MapObject, int, int, List{Location}, int)"/>
	public RouteNode Update(MapObject obj, int xi, int yi, Rect goal, int priorityDir)
	{
		goals_.Clear();
		for (int y = goal.Top; y < goal.Bottom; y++)
			for (int x = goal.Left; x < goal.Right; x++)
				goals_.Add(new Location(x, y, 0));
		return Update(obj, xi, yi, goals_, priorityDir);
	}

	/// <summary>Finds the way to one cell.</summary>
	/// <inheritdoc cref="Update(MapObject, int, int, List{Location}, int)"/>
	public RouteNode Update(MapObject obj, int xi1, int yi1, int xi2, int yi2, int priorityDir) =>
		Update(obj, xi1, yi1, new Rect(xi2, yi2, 1, 1), priorityDir);

	/// <summary>Finds the way to the nearest cell of a building.</summary>
	/// <inheritdoc cref="Update(MapObject, int, int, List{Location}, int)"/>
	public RouteNode Update(MapObject obj, int xi, int yi, ZvBuilding b, int priorityDir) =>
		Update(obj, xi, yi, b.Footprint, priorityDir);

	/// <summary>The cells of the way with both its ends; none when there is no way.</summary>
	/// <inheritdoc cref="Update(MapObject, int, int, List{Location}, int)"/>
	public List<Location> GetRoute(MapObject obj, int xi, int yi, List<Location> goals, int priorityDir) =>
		GetCells(Update(obj, xi, yi, goals, priorityDir));

	/// <inheritdoc cref="GetRoute(MapObject, int, int, List{Location}, int)"/>
	public List<Location> GetRoute(MapObject obj, int xi, int yi, Rect goal, int priorityDir) =>
		GetCells(Update(obj, xi, yi, goal, priorityDir));

	/// <inheritdoc cref="GetRoute(MapObject, int, int, List{Location}, int)"/>
	public List<Location> GetRoute(MapObject obj, int xi1, int yi1, int xi2, int yi2, int priorityDir) =>
		GetCells(Update(obj, xi1, yi1, xi2, yi2, priorityDir));

	/// <inheritdoc cref="GetRoute(MapObject, int, int, List{Location}, int)"/>
	public List<Location> GetRoute(MapObject obj, int xi, int yi, ZvBuilding b, int priorityDir) =>
		GetCells(Update(obj, xi, yi, b, priorityDir));

	/// <summary>The cell of a building that is the cheapest to reach; null when there is no way.</summary>
	public ZvMapChip GetNearMapchip(MapObject obj, int xi, int yi, ZvBuilding building) =>
		Update(obj, xi, yi, building, obj?.dir_ ?? -1) is { } node ? map_.GetMapchip(node.Xi, node.Yi) : null;

	/// <summary>The cell of a building that a walker reaches most cheaply from where he stands; null when there is no way.</summary>
	public ZvMapChip GetNearMapchip(MapObject obj, ZvBuilding building)
	{
		Location loc = obj.GetLocation();
		return GetNearMapchip(obj, loc.Xi, loc.Yi, building);
	}

	private static List<Location> GetCells(RouteNode goal)
	{
		List<Location> cells = [];
		for (RouteNode node = goal; node != null; node = node.From)
			cells.Add(new Location(node.Xi, node.Yi, 0));
		cells.Reverse();
		return cells;
	}

	/// <summary>Marks the goals, and the buildings that they belong to. False when none lies on the map.</summary>
	private bool MarkGoals(List<Location> goals)
	{
		bool isAny = false;
		foreach (Location goal in goals)
		{
			if (Find(goal.Xi, goal.Yi) is not { } node)
				continue;
			node.Flag |= RouteNode.FLAG_GOAL;
			isAny = true;
		}
		ZvBuilding last = null;
		foreach (Location goal in goals)
		{
			if (map_.GetChipFromLocation(goal.Xi, goal.Yi)?.Building is not { } building || building == last)
				continue;
			last = building;
			sbyte priority = building.Core?.Structure?.InPriority == true ? RouteNode.FLAG_PRIORITY : (sbyte)0;
			foreach (ZvMapChip[] row in building.Mapchips)
			{
				foreach (ZvMapChip chip in row)
				{
					RouteNode node = this[chip.Xi, chip.Yi];
					node.Flag |= (sbyte)(node.IsGoal ? priority : priority | RouteNode.FLAG_GOAL_GROUP);
				}
			}
		}
		return isAny;
	}

	private void MarkStart(RouteNode start, List<Location> goals)
	{
		Look(start, goals);
		if (cells_[start.Yi][start.Xi].Building is not { } building)
			return;
		foreach (ZvMapChip[] row in building.Mapchips)
			foreach (ZvMapChip chip in row)
				this[chip.Xi, chip.Yi].Flag |= RouteNode.FLAG_START_GROUP;
	}
}
