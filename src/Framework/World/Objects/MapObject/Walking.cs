using System.Collections.Generic;
using zorva.framework.map.route;
using zorva.framework.map.script;
using zorva.framework.util;
using zorva.framework.world.script;
using zorva.vessa.type;
using zorva.vessa.util;

namespace zorva.framework.map.objects;

/// <summary>Where it stands and how it gets elsewhere.</summary>
public partial class MapObject
{
	/// <summary>A way that is only measured.</summary>
	private static readonly List<Point> way_ = [];

	/// <summary>The cell under it, which may lie outside the map.</summary>
	public Location GetLocation() => Map.GetCellLocation(Position);

	/// <summary>The cell under it; null outside the map.</summary>
	public ZvMapChip GetMapchip()
	{
		Location loc = GetLocation();
		return Map.GetChipFromLocation(loc.Xi, loc.Yi);
	}

	/// <summary>The building under it, or null.</summary>
	public ZvBuilding GetBuilding() => GetMapchip()?.Building;

	/// <summary>How high it stands, with the place of a building that it uses.</summary>
	public virtual int GetFloorHeight()
	{
		int height = Map.GetFloorHeight(Position.X, Position.Y);
		return targetBuild_ != null && targetNodeArrived_
			? height + targetBuild_.GetUsageHeight(targetNodeGroup_, targetNodeId_)
			: height;
	}

	/// <summary>Where it will be when its tasks are done.</summary>
	public PointF GetTargetPoint()
	{
		PointF point = Position;
		FindTarget(task_?.First, ref point);
		return point;
	}

	/// <summary>The middles of all cells on the way to a point, and the point. Only the point when there is no way.</summary>
	public List<Point> GetRoute(int x, int y)
	{
		List<Point> route = [];
		FindRoute(x, y, route);
		return route;
	}

	/// <summary>Puts the middles of all cells on the way to a point, and the point, into a list that is there already.</summary>
	internal void FindRoute(int x, int y, List<Point> route)
	{
		route.Clear();
		for (RouteNode node = FindWay(Map.GetCellLocation(x, y)); node != null; node = node.From)
			route.Add(Map.GetCellCenter(node.Xi, node.Yi));
		route.Reverse();
		route.Add(new Point(x, y, 0));
	}

	/// <inheritdoc cref="GetRoute(int, int)"/>
	public List<Point> GetRoute(ZvMapChip target)
	{
		Point center = Map.GetCellCenter(target.Xi, target.Yi);
		return GetRoute(center.X, center.Y);
	}

	/// <summary>How long a way is from where it stands.</summary>
	public float GetRouteDistance(List<Point> route)
	{
		float distance = 0;
		PointF last = Position;
		foreach (Point point in route)
		{
			distance += (point - last).Length;
			last = point;
		}
		return distance;
	}

	/// <summary>How far it has to go to a point.</summary>
	public float GetRouteDistance(int x, int y)
	{
		FindRoute(x, y, way_);
		return GetRouteDistance(way_);
	}

	/// <inheritdoc cref="RouteMap.GetNearBuildings{T}(MapObject, int, int, List{T}, int)"/>
	public List<RouteMap.RouteBuilding> GetNearBuildings<T>(List<T> buildings, int seekMax)
		where T : ZvBuilding
	{
		Location loc = GetLocation();
		return Map.Route.GetNearBuildings(this, loc.Xi, loc.Yi, buildings, seekMax);
	}

	/// <inheritdoc cref="RouteMap.GetPassableBuildings{T}(MapObject, int, int, List{T}, int)"/>
	public List<RouteMap.RouteBuilding> GetPassableBuildings<T>(List<T> buildings, int seekMax)
		where T : ZvBuilding
	{
		Location loc = GetLocation();
		return Map.Route.GetPassableBuildings(this, loc.Xi, loc.Yi, buildings, seekMax);
	}

	/// <summary>The last cell of the way to a cell; null when there is no way.</summary>
	private RouteNode FindWay(Location goal)
	{
		Location start = GetLocation();
		bool debug = Debug.Route;
		Debug.Route |= Debug.DebugObject == this;
		try
		{
			return Map.Route.Update(this, start.Xi, start.Yi, goal.Xi, goal.Yi, GoesAlone ? dir_ : -1);
		}
		finally
		{
			Debug.Route = debug;
		}
	}

	/// <summary>Goes through tasks with all their children, and keeps the last point that one of them leads to.</summary>
	private static void FindTarget(Task task, ref PointF point)
	{
		for (; task != null; task = task.Next)
		{
			if (task.Id == MapTaskController.ID_MOVE)
				point = new MoveTask(task).Goal;
			else if (task.Id == MapTaskController.ID_ROUTE)
				point = new RouteTask(task).Goal;
			else if (task.Id == MapTaskController.ID_ROUTE_GRID)
				point = new LegTask(task).Goal;
			foreach (Task child in task.Childs)
				FindTarget(child, ref point);
		}
	}
}
