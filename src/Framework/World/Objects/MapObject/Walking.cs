using System;
using System.Collections.Generic;
using zorva.framework.map.route;
using zorva.vessa.type;

namespace zorva.framework.map.objects;

/// <summary>Where it stands and how it gets elsewhere.</summary>
public partial class MapObject
{
	/// <summary>The cell under it, which may lie outside the map.</summary>
	public Location GetLocation() => Map.GetCellLocation(Position);

	/// <summary>The same; null outside the map.</summary>
	public ZvMapChip GetMapchip() => throw new NotImplementedException();

	/// <summary>The building under it, or null.</summary>
	public ZvBuilding GetBuilding() => throw new NotImplementedException();

	/// <summary>How high it stands, with the place of a building that it uses.</summary>
	public int GetFloorHeight() => throw new NotImplementedException();

	/// <summary>Where it will be when its tasks are done.</summary>
	public PointF GetTargetPoint() => throw new NotImplementedException();

	/// <summary>The middles of all cells on the way to a point, and the point. Only the point when there is no way.</summary>
	public List<Point> GetRoute(int x, int y) => throw new NotImplementedException();

	/// <inheritdoc cref="GetRoute(int, int)"/>
	public List<Point> GetRoute(ZvMapChip target) => throw new NotImplementedException();

	/// <summary>How long a way is from where it stands.</summary>
	public float GetRouteDistance(List<Point> route) => throw new NotImplementedException();

	public float GetRouteDistance(int x, int y) => throw new NotImplementedException();

	/// <inheritdoc cref="RouteMap.GetNearBuildings{T}(MapObject, int, int, List{T}, int)"/>
	public List<RouteMap.RouteBuilding> GetNearBuildings<T>(List<T> buildings, int seekMax)
		where T : ZvBuilding =>
		throw new NotImplementedException();

	/// <inheritdoc cref="RouteMap.GetPassableBuildings{T}(MapObject, int, int, List{T}, int)"/>
	public List<RouteMap.RouteBuilding> GetPassableBuildings<T>(List<T> buildings, int seekMax)
		where T : ZvBuilding =>
		throw new NotImplementedException();

	/// <summary>Has <see cref="OnPassageHook"/> called once, when it first stands on one of some cells.</summary>
	/// <param name="delay">How many updates later.</param>
	public void AddPassageHook(ZvMapChip[] chips, int delay, int[] args) => throw new NotImplementedException();
}
