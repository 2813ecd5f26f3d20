/*
 * Sets out what callers use to search a map for ways. Searches with goals give the node of a way,
 * while those with a check method spread from a cell and give what that method returned.
 * Corrections, SeekMax and CheckRouteMethod have to be set before a search they should bear on,
 * and they stay for later ones. The searches write to the same nodes, so a caller has to take what
 * it needs before it starts another.
 */
using System;
using System.Collections.Generic;
using zorva.framework.map.objects;
using zorva.vessa.type;

namespace zorva.framework.map.route;

public partial class RouteMap
{
	/// <summary>May a cell be entered?</summary>
	public delegate bool OnCheckRouteDelegate(ZvMapChip chip);

	/// <summary>Looks at a cell that was reached. What it returns ends the search, unless it is null.</summary>
	public delegate object PassCheckDelegate(MapObject obj, int xi, int yi, int dist, int[] args);

	/// <summary>What a correction says about a step.</summary>
	public enum CorrectPass
	{
		/// <summary>
		/// The map decides: the step must be open and the groups of the walker must fit.
		/// </summary>
		None = -1,
		/// <summary>
		/// Opens a step that the map closes and skips the test of groups. In Reach a cost below 0
		/// still closes it.
		/// </summary>
		OK = 0,
		/// <summary>
		/// Reach refuses the step. GetStep prices an open one at its ProhibitCost instead, which
		/// closes it only when that is below 0.
		/// </summary>
		NG = 1,
	}

	/// <summary>
	/// Reset clears both layers, but only on a map that is loaded.
	/// </summary>
	public enum CorrectLayer
	{
		Global = 0,
		Local = 1,
	}

	/// <summary>
	/// Row first, then column. Nodes are used again while the size of the map stays the same, so
	/// one that is kept changes with the next search.
	/// </summary>
	public RouteNode[][] Route { get; set; }
	/// <summary>
	/// A cell at distance d is checked only if d + 1 is less than this: with 5, those at 0 to 3
	/// are. Cells at 4 are still marked as reached. The start is checked in any case.
	/// </summary>
	public int SeekMax { get; set; } = int.MaxValue;
	/// <summary>
	/// Asked only about steps that are open otherwise, so it can close cells but not open them.
	/// Reach doesn't ask about the start.
	/// </summary>
	public OnCheckRouteDelegate CheckRouteMethod { get; set; }
	public int Width => throw new NotImplementedException();
	public int Height => throw new NotImplementedException();
	/// <summary>
	/// Takes the column first, unlike Route.
	/// </summary>
	public RouteNode this[int xi, int yi] => throw new NotImplementedException();
	public RouteNode Get(int xi, int yi) => throw new NotImplementedException();
	public void SetCollectEnable(CorrectLayer layer, bool enable) => throw new NotImplementedException();
	public bool IsCollectEnable(CorrectLayer layer) => throw new NotImplementedException();
	public void ResetCollectCost(CorrectLayer layer) => throw new NotImplementedException();
	public void ResetCollectCost(CorrectLayer layer, Rect range) => throw new NotImplementedException();
	/// <summary>
	/// GetStep reads a ratio as percent and rounds towards zero: a cost of 7 at 150 becomes 10.
	/// </summary>
	public void SetCollectCost(CorrectLayer layer, int xi, int yi, CorrectPass pass, int ratio) => throw new NotImplementedException();
	/// <summary>
	/// The direction is an index into the neighbours of a cell, from 0 to below Dir.END.
	/// </summary>
	public void SetCollectCost(CorrectLayer layer, int xi, int yi, int dir, CorrectPass pass, int ratio) => throw new NotImplementedException();
	public void GetCollectCost(CorrectLayer layer, int xi, int yi, int dir, out CorrectPass pass, out int ratio) => throw new NotImplementedException();

	/// <summary>
	/// The rest of a way is guessed from the nearest goal by columns plus rows: from (2,2), goals
	/// at (5,2) and (1,1) give 3 and 2, so 2 counts.
	/// </summary>
	public RouteNode Update(MapObject obj, int xi, int yi, List<Location> goals, int priorityDir) => throw new NotImplementedException();
	public RouteNode Update(MapObject obj, int xi, int yi, Rect goal, int priorityDir) => throw new NotImplementedException();
	public RouteNode Update(MapObject obj, int xi1, int yi1, int xi2, int yi2, int priorityDir) => throw new NotImplementedException();
	public RouteNode Update(MapObject obj, int xi, int yi, ZvBuilding b, int priorityDir) => throw new NotImplementedException();
	public List<Location> GetRoute(MapObject obj, int xi, int yi, List<Location> goals, int priorityDir) => throw new NotImplementedException();
	public List<Location> GetRoute(MapObject obj, int xi, int yi, Rect goal, int priorityDir) => throw new NotImplementedException();
	public ZvMapChip GetNearMapchip(MapObject obj, int xi, int yi, ZvBuilding building) => throw new NotImplementedException();
	/// <summary>
	/// AimAtBuilding walks to the centre of this cell, and to that of the cell named in the task
	/// when it gets null.
	/// </summary>
	public ZvMapChip GetNearMapchip(MapObject obj, ZvBuilding building) => throw new NotImplementedException();

	/// <summary>
	/// Without initialize the search goes on at the cell that ended it, and that cell is checked
	/// again first. The check method must therefore know what it has already given, as
	/// PassBuildingResult does with its list of buildings. The group is taken anew from each call.
	/// </summary>
	public object Update(MapObject obj, int xi, int yi, RouteGroup routeGroup, PassCheckDelegate checkMethod, int[] args, bool initialize) => throw new NotImplementedException();
	/// <summary>
	/// Without a walker, the group for all is used.
	/// </summary>
	public object Update(MapObject obj, int xi, int yi, PassCheckDelegate checkMethod, int[] args, bool initialize) => throw new NotImplementedException();
	public object Update(int xi, int yi, PassCheckDelegate checkMethod, int[] args, bool initialize) => throw new NotImplementedException();
	/// <summary>
	/// Nothing is checked here, so the result is null; read IsFix and Dist of the nodes instead.
	/// </summary>
	public object Update(int xi, int yi, RouteGroup routeGroup) => throw new NotImplementedException();
	public object Update(int xi, int yi) => throw new NotImplementedException();
	/// <summary>
	/// Next goes on with the cells and the group of the last search, so no other may come between.
	/// </summary>
	public PassBuildingResult GetPassableBuilding(MapObject obj, int xi, int yi, int modelId, int seekMax) => throw new NotImplementedException();
	public PassBuildingResult GetPassableBuilding(MapObject obj, int xi, int yi, int[] modelIds, int seekMax) => throw new NotImplementedException();
	public PassBuildingResult GetPassableBuilding(MapObject obj, int xi, int yi, RouteGroup routeGroup, int modelId, int seekMax) => throw new NotImplementedException();
	public PassBuildingResult GetPassableBuilding(MapObject obj, int xi, int yi, RouteGroup routeGroup, int[] modelIds, int seekMax) => throw new NotImplementedException();
	/// <summary>
	/// Fits PassCheckDelegate: null lets a search go on, anything else ends it.
	/// </summary>
	public object CheckPassableBuilding(MapObject obj, int xi, int yi, int dist, int[] args) => throw new NotImplementedException();
	public bool CheckPassNeighbor(int xi, int yi, int toXi, int toYi) => throw new NotImplementedException();
	/// <summary>
	/// Starts a search of its own, under SeekMax and CheckRouteMethod. Cells of a larger array
	/// beyond the map keep their values.
	/// </summary>
	public bool[][] GetWay(int xi, int yi, bool[][] map) => throw new NotImplementedException();

	/// <summary>
	/// Generic because a List of a derived type can't be passed as a List of ZvBuilding.
	/// </summary>
	public List<RouteBuilding> GetNearBuildings<T>(MapObject obj, int xi, int yi, RouteGroup routeGroup, List<T> buildings, int seekMax)
		where T : ZvBuilding =>
		throw new NotImplementedException();

	public List<RouteBuilding> GetPassableBuildings<T>(MapObject obj, int xi, int yi, RouteGroup routeGroup, List<T> buildings, int seekMax)
		where T : ZvBuilding =>
		throw new NotImplementedException();

	public List<RouteBuilding> GetNearMapchips<T>(MapObject obj, int xi, int yi, RouteGroup routeGroup, List<T> mapchips, int seekMax)
		where T : ZvMapChip =>
		throw new NotImplementedException();

	public List<RouteBuilding> GetPassableMapchips<T>(MapObject obj, int xi, int yi, List<T> mapchips, int seekMax)
		where T : ZvMapChip =>
		throw new NotImplementedException();

	/// <summary>
	/// RouteBuilding is a struct, so changing an entry taken from the list leaves the list as it
	/// was.
	/// </summary>
	public List<RouteBuilding> GetPassableMapchips<T>(MapObject obj, int xi, int yi, RouteGroup routeGroup, List<T> mapchips, int seekMax)
		where T : ZvMapChip =>
		throw new NotImplementedException();
}
