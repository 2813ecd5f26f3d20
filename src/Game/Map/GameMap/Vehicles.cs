using System;
using game;

namespace map;

// How vehicles find their way: along roads, on the left, with few turns.
public partial class GameMap
{
	// Reasons to look for a way.
	public const int C3TYPE_DEFAULT = 0;
	public const int C3TYPE_FORCE = 1;
	public const int C3TYPE_SKY = 2;
	public const int C3TYPE_VEHICLE_ROAD = 3;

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

	/// <summary>Drives a vehicle from one point to another.</summary>
	public void MoveStartVehicle(Human human, float sx, float sy, float tx, float ty) => throw new NotImplementedException();

	/// <summary>Looks for a way.</summary>
	/// <param name="toXi">-1 for all ways from the start.</param>
	/// <param name="priorityDir">The direction to begin in where there is a choice, or -1.</param>
	/// <param name="force">Without a goal, cross any land.</param>
	/// <returns>The <c>NODE_*</c> of all cells by row and column, good until the next search.</returns>
	public int[][][] GetRouteMap(int fromXi, int fromYi, int toXi, int toYi, int priorityDir, bool force) => throw new NotImplementedException();

	/// <summary>Writes the costs to the log.</summary>
	public static void PrintRouteNode(int[][][] nodes) => throw new NotImplementedException();
}
