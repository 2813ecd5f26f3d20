using System;
using zorva.framework.map.objects;
using zorva.framework.world.objects;
using zorva.framework.world.script;
using zorva.vessa.type;
using zorva.vessa.ui;
using zorva.vessa.util;

namespace zorva.framework.map.script;

/// <summary>What a walker has to do.</summary>
public partial class MapTaskController : WorldTaskController
{
	/// <summary>Walk to a point or a building.</summary>
	public static readonly Id ID_ROUTE = new(20000);

	/// <summary>Queue at a building: its model, column and row, the group of its places, and the place or -1 for any.</summary>
	public static readonly Id ID_QUEUE = new(20001);

	/// <summary>Look in a direction.</summary>
	public static readonly Id ID_DIR = new(20002);

	/// <summary>Walk one leg of a way.</summary>
	public static readonly Id ID_ROUTE_GRID = new(20003);

	/// <summary>Belong to groups of walkers.</summary>
	public static readonly Id ID_ROUTE_GROUP = new(20004);

	/// <summary>Follow another walker.</summary>
	public static readonly Id ID_TRACE = new(20005);

	private readonly MapObject obj_;

	/// <param name="method">Is asked first about every step; null for nobody.</param>
	public MapTaskController(MapObject obj, TaskController.DoTaskDelegate method)
		: base(obj, method) => obj_ = obj;

	/// <summary>Walks to a point of the world.</summary>
	/// <param name="strict">Up to the point itself, not only into its cell.</param>
	public Task AddRoute(int x, int y, bool strict) => throw new NotImplementedException();

	/// <inheritdoc cref="AddRoute(int, int, bool)"/>
	public Task AddRoute(Point pos, bool strict) => AddRoute(pos.X, pos.Y, strict);

	/// <summary>Walks into a building.</summary>
	public Task AddRoute(ZvBuilding target) => throw new NotImplementedException();

	/// <summary>Uses a building, and waits for that if it must.</summary>
	/// <param name="group">The group of its places.</param>
	/// <param name="nodeId">The place; -1 for any.</param>
	public Task AddQueue(ZvBuilding building, int group, int nodeId) => throw new NotImplementedException();

	public Task AddDir(int dir) => throw new NotImplementedException();

	public Task AddRouteGroup(int[] groups) => throw new NotImplementedException();

	/// <summary>Follows a walker; null for nobody.</summary>
	public Task AddTrace(WorldObject obj, int offset) => throw new NotImplementedException();

	/// <summary>Where will the walker queue next?</summary>
	public bool SearchQueue(out ZvBuilding building, out int group) => throw new NotImplementedException();

	/// <summary>Will the walker queue at a building?</summary>
	/// <param name="group">-1 for any.</param>
	public bool SearchQueue(ZvBuilding building, int group)
	{
		foreach (Task task in SearchAll(ID_QUEUE))
			if ((group == -1 || task[3] == group) && obj_.Map.GetChipFromLocation(task[1], task[2])?.Building == building)
				return true;
		return false;
	}
}
