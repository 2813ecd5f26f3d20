using System;
using System.Collections.Generic;
using System.Linq;
using game;
using zorva.vessa.type;
using zorva.vessa.util;

namespace map;

// How vehicles get from one place to another.
public partial class GameMap
{
	// What is known of a cell: what the way to it costs, the same with a guess at the rest of the way, its place, the cell
	// before it, whether it is settled, and whether it is queued.
	public const int NODE_COST = 0;
	public const int NODE_HCOST = 1;
	public const int NODE_X = 2;
	public const int NODE_Y = 3;
	public const int NODE_FROM_X = 4;
	public const int NODE_FROM_Y = 5;
	public const int NODE_FIX = 6;
	public const int NODE_QUEUE = 7;
	public const int NODE_END = 8;

	/// <summary>In percent.</summary>
	private const int VEHICLE_SPEED = 100;

	private VehicleSearch vehicleSearch_;

	/// <summary>Drives a vehicle from one point to another; straight where there is no road.</summary>
	public void MoveStartVehicle(Human human, float sx, float sy, float tx, float ty)
	{
		List<MapChip> way = FindWay(GetMapChip(sx, sy), GetMapChip(tx, ty));
		human.Tasks.AddMove((int)sx, (int)sy, VEHICLE_SPEED);
		for (int i = 1; i < way.Count - 1; i++)
		{
			// Only where it turns does it have to know.
			if (MapChip.GetDirection(way[i - 1], way[i]) == MapChip.GetDirection(way[i], way[i + 1]))
				continue;
			Point corner = way[i].GetCellPos(MapChip.POS_MIDDLE_CENTER);
			human.Tasks.AddMove(corner.X, corner.Y, VEHICLE_SPEED);
		}
		if (way.Count != 1)
			human.Tasks.AddMove((int)tx, (int)ty, VEHICLE_SPEED);
	}

	/// <summary>Looks for a way along the roads.</summary>
	/// <param name="toXi">-1 for all ways from the start.</param>
	/// <param name="priorityDir">The direction to begin in where there is a choice, or -1.</param>
	/// <param name="force">Without a goal, cross any land.</param>
	/// <returns>The <c>NODE_*</c> of all cells by row and column, good until the next search.</returns>
	public int[][][] GetRouteMap(int fromXi, int fromYi, int toXi, int toYi, int priorityDir, bool force) =>
		(vehicleSearch_ ??= new VehicleSearch(this)).Run(fromXi, fromYi, toXi, toYi, priorityDir, force && toXi == -1);

	/// <summary>Writes the costs to the log.</summary>
	[Obsolete("Nothing in the game calls this.")]
	public static void PrintRouteNode(int[][][] nodes) => Log.Info(string.Concat(nodes.Select(
		static row => string.Concat(row.Select(static node => $"{(node[NODE_COST] == int.MaxValue ? -1 : node[NODE_COST])},")) + "\n")));

	/// <summary>The cells of a way with both its ends; none when there is no way.</summary>
	private List<MapChip> FindWay(MapChip start, MapChip target)
	{
		if (start == null || target == null)
			return [];
		int[][][] nodes = GetRouteMap(start.Xi, start.Yi, target.Xi, target.Yi, Dir.DOWN, true);
		int[] node = nodes[target.Yi][target.Xi];
		if (node[NODE_COST] == int.MaxValue)
			return [];
		List<MapChip> way = [target];
		while (node[NODE_FROM_Y] != -1)
		{
			node = nodes[node[NODE_FROM_Y]][node[NODE_FROM_X]];
			way.Add(Mapchips[node[NODE_Y]][node[NODE_X]]);
		}
		way.Reverse();
		return way;
	}
}
