using System;
using System.Collections.Generic;
using zorva.framework.map.objects;
using zorva.framework.map.route;
using zorva.framework.world.objects;
using zorva.framework.world.script;
using zorva.vessa.type;
using zorva.vessa.ui;
using zorva.vessa.util;

namespace zorva.framework.map.script;

/// <summary>What a walker has to do. Its own handler sees each task first, then this class, then the world's.</summary>
public partial class MapTaskController : WorldTaskController
{
	/// <summary>A <see cref="RouteTask"/>: x, y, and 1 for up to the point itself. A building's model, column and row may follow.</summary>
	public static readonly Id ID_ROUTE = new(20000);

	/// <summary>A <see cref="QueueTask"/>: the building's model, column and row, the group of its places, and the place or -1 for any.</summary>
	public static readonly Id ID_QUEUE = new(20001);

	public static readonly Id ID_DIR = new(20002);

	/// <summary>
	/// A <see cref="LegTask"/>: the point at the way's end, the leg's number and how many there are, then the parts of its last
	/// cell where it may end, and its cells, each list with its length in front.
	/// </summary>
	public static readonly Id ID_ROUTE_GRID = new(20003);

	/// <summary>Belongs to groups of walkers from now on.</summary>
	public static readonly Id ID_ROUTE_GROUP = new(20004);

	/// <summary>Follows another walker, by its number in the world; -1 for nobody.</summary>
	public static readonly Id ID_TRACE = new(20005);

	/// <summary>How many steps behind another one a walker follows.</summary>
	private const int TRACE_OFFSET = 5;

	private readonly MapObject obj_;

	/// <summary>Sees each task first; may be null.</summary>
	private readonly DoTaskDelegate doTask_;

	/// <param name="method">Sees each task first; null for none.</param>
	public MapTaskController(MapObject obj, DoTaskDelegate method)
		: base(obj, null)
	{
		(obj_, doTask_) = (obj, method);
		Init(obj, DoTask);
	}

	/// <summary>Does one step of a task.</summary>
	/// <returns>Was the task's kind known?</returns>
	public new bool DoTask(TaskController controller, Task task, out bool finish)
	{
		finish = false;
		if (doTask_?.Invoke(controller, task, out finish) == true)
			return true;
		finish = true;
		try
		{
			if (task.Id == ID_ROUTE)
				PlanWay(task);
			else if (task.Id == ID_ROUTE_GRID)
				PlanMoves(task);
			else if (task.Id == ID_QUEUE)
				finish = Queue(task);
			else if (task.Id == ID_DIR)
				obj_.dir_ = new DirTask(task).Dir;
			else if (task.Id == ID_ROUTE_GROUP)
				obj_.routeGroup_ = new RouteGroupTask(task).Groups;
			else if (task.Id == ID_TRACE)
				Trace(new TraceTask(task).Walker);
			else
				return finish = false;
			return true;
		}
		catch (Exception)
		{
			Log.Info(obj_.GetName());
			throw;
		}
	}

	/// <summary>Walks to a point of the world.</summary>
	/// <param name="strict">Up to the point itself, not only into its cell.</param>
	public Task AddRoute(int x, int y, bool strict) => Add(new Task(ID_ROUTE, [x, y, strict ? 1 : 0]));

	/// <inheritdoc cref="AddRoute(int, int, bool)"/>
	public Task AddRoute(Point pos, bool strict) => AddRoute(pos.X, pos.Y, strict);

	/// <summary>Walks into a building.</summary>
	public Task AddRoute(ZvBuilding target)
	{
		if (target == null)
			throw new ArgumentException("AddRoute で指定された target が null です");
		if (target.IsDisposed)
			throw new ArgumentException("AddRoute で指定された target は削除されてます");
		return Add(new Task(ID_ROUTE, [0, 0, 0, target.ModelId, target.xi_, target.yi_]));
	}

	/// <summary>Uses a building, and waits for that if it must.</summary>
	/// <param name="group">The group of its places.</param>
	/// <param name="nodeId">The place; -1 for any.</param>
	public Task AddQueue(ZvBuilding building, int group, int nodeId)
	{
		if (building == null)
			throw new ArgumentException("AddQueue で指定された building が null です");
		if (building.IsDisposed)
			throw new ArgumentException("AddQueue で指定された building は削除されてます");
		return Add(new Task(ID_QUEUE, [building.ModelId, building.xi_, building.yi_, group, nodeId]));
	}

	public Task AddDir(int dir) => Add(new Task(ID_DIR, [dir]));

	public Task AddRouteGroup(int[] groups) => Add(new Task(ID_ROUTE_GROUP, [new RouteGroup(groups).ToInt()]));

	/// <summary>Follows a walker; null for nobody.</summary>
	/// <param name="offset">Not kept: walkers always follow at the same distance.</param>
	public Task AddTrace(WorldObject obj, int offset) =>
		Add(new Task(ID_TRACE, null, [WorldObject.GetId(obj)], null, null, null));

	/// <summary>Walks one leg of a way.</summary>
	/// <param name="route">Its cells.</param>
	/// <param name="grids">The parts of the last one where it may end.</param>
	/// <param name="goal">The end of the whole way.</param>
	/// <param name="index">The leg's number.</param>
	/// <param name="length">How many there are.</param>
	public Task AddRouteGrid(List<Point> route, List<Point> grids, Point goal, int index, int length, bool strict)
	{
		int[] args = new int[6 + 2 * (grids.Count + route.Count)];
		(args[0], args[1], args[2], args[3]) = (goal.X, goal.Y, index, length);
		int end = 4;
		Write(grids);
		Write(route);
		return Add(new Task(ID_ROUTE_GRID, null, [strict ? 1 : 0], null, null, null) { I = args });

		void Write(List<Point> places)
		{
			args[end++] = places.Count;
			foreach (Point place in places)
				(args[end++], args[end++]) = (place.X, place.Y);
		}
	}

	/// <summary>Where will the walker queue next?</summary>
	public bool SearchQueue(out ZvBuilding building, out int group)
	{
		(building, group) = (null, NONE);
		if (Search(ID_QUEUE) is not { } task || GetBuilding(task) is not { } found || found.ModelId != new QueueTask(task).Model)
			return false;
		(building, group) = (found, new QueueTask(task).Group);
		return true;
	}

	/// <summary>Will the walker queue at a building?</summary>
	/// <param name="group">-1 for any.</param>
	public bool SearchQueue(ZvBuilding building, int group) => SearchQueue(First, building, group);

	/// <summary>Also forgets what was to happen on the walker's way.</summary>
	public override void Clear()
	{
		base.Clear();
		obj_.ClearPassageHooks();
	}

	/// <summary>Walks to a point and looks in a direction there, before a task goes on.</summary>
	/// <param name="dir">-1 for any.</param>
	internal void AddWalk(Task task, Point point, int dir)
	{
		BeginChilds(task);
		AddRoute(point, true);
		if (dir != NONE)
			AddDir(dir);
		EndChilds();
	}

	private bool SearchQueue(Task task, ZvBuilding building, int group)
	{
		for (; task != null; task = task.Next)
		{
			if (task.Id == ID_QUEUE && (group == NONE || new QueueTask(task).Group == group) && GetBuilding(task) == building)
				return true;
			foreach (Task child in task.Childs)
				if (SearchQueue(child, building, group))
					return true;
		}
		return false;
	}

	/// <summary>The building that a task wants to use, or what stands in its place now.</summary>
	private ZvBuilding GetBuilding(Task task)
	{
		Location place = new QueueTask(task).Building;
		return obj_.Map.GetChipFromLocation(place.Xi, place.Yi)?.Building;
	}

	private void Trace(long id)
	{
		if (id == NONE)
			obj_.SetTrace(null, TRACE_OFFSET);
		else if (obj_.World.GetObject(id) is MapObject walker)
			obj_.SetTrace(walker, TRACE_OFFSET);
	}
}
