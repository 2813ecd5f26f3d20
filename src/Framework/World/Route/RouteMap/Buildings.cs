using System;
using System.Collections.Generic;
using zorva.framework.map.objects;
using zorva.vessa.type;
using zorva.vessa.util;

namespace zorva.framework.map.route;

/// <summary>Buildings and cells that can be entered, and from where.</summary>
public partial class RouteMap
{
	private const int ANY_MODEL = -1;

	/// <summary>Puts what can't be reached behind all that can.</summary>
	private const int NO_WAY = 10000;

	private static readonly RouteGroup first_ = new([0]);

	/// <inheritdoc cref="GetPassableBuilding(MapObject, int, int, RouteGroup, int[], int)"/>
	public PassBuildingResult GetPassableBuilding(MapObject obj, int xi, int yi, int modelId, int seekMax) =>
		GetPassableBuilding(obj, xi, yi, [modelId], seekMax);

	/// <inheritdoc cref="GetPassableBuilding(MapObject, int, int, RouteGroup, int[], int)"/>
	public PassBuildingResult GetPassableBuilding(MapObject obj, int xi, int yi, int[] modelIds, int seekMax) =>
		GetPassableBuilding(obj, xi, yi, obj?.routeGroup_ ?? all_, modelIds, seekMax);

	/// <inheritdoc cref="GetPassableBuilding(MapObject, int, int, RouteGroup, int[], int)"/>
	public PassBuildingResult GetPassableBuilding(
		MapObject obj, int xi, int yi, RouteGroup routeGroup, int modelId, int seekMax) =>
		GetPassableBuilding(obj, xi, yi, routeGroup, [modelId], seekMax);

	/// <summary>The nearest building of some models that can be entered, or null.</summary>
	/// <param name="modelIds">-1 stands for any building, and so does null.</param>
	/// <param name="seekMax">It is looked for fewer steps away than this.</param>
	public PassBuildingResult GetPassableBuilding(
		MapObject obj, int xi, int yi, RouteGroup routeGroup, int[] modelIds, int seekMax)
	{
		SeekMax = seekMax;
		int[] args = [.. modelIds ?? [ANY_MODEL], seekMax];
		return Update(obj, xi, yi, routeGroup, CheckPassableBuilding, args, true) as PassBuildingResult;
	}

	/// <summary>The building beside a cell that can be entered from there, or null.</summary>
	/// <param name="args">The models, and then the steps within which they are looked for.</param>
	/// <returns>A <see cref="PassBuildingResult"/>.</returns>
	public object CheckPassableBuilding(MapObject obj, int xi, int yi, int dist, int[] args) =>
		FindBuilding(obj, xi, yi, dist, args, []);

	/// <summary>Is the step from a cell to its neighbour open?</summary>
	public bool CheckPassNeighbor(int xi, int yi, int toXi, int toYi)
	{
		int dir = Dir.GetDirect(xi, yi, toXi, toYi, true);
		if (dir == -1)
			throw new ArgumentException($"({xi},{yi}) と ({toXi},{toYi}) は隣接していません");
		CorrectPass pass = GetCorrection(xi, yi, dir).Pass;
		return pass != CorrectPass.NG
			&& (pass == CorrectPass.OK || map_.GetMapchip(xi, yi).CheckRoute(dir))
			&& CheckRouteMethod?.Invoke(map_.GetMapchip(toXi, toYi)) != false;
	}

	/// <inheritdoc cref="GetNearBuildings{T}(MapObject, int, int, RouteGroup, List{T}, int)"/>
	public List<RouteBuilding> GetNearBuildings<T>(MapObject obj, int xi, int yi, List<T> buildings, int seekMax)
		where T : ZvBuilding =>
		GetNearBuildings(obj, xi, yi, obj?.routeGroup_ ?? first_, buildings, seekMax);

	/// <summary>Buildings with where one enters them, the nearest first, and behind them those without a way.</summary>
	/// <param name="obj">Who walks; null for anybody.</param>
	/// <param name="seekMax">Ways are looked for fewer steps away than this.</param>
	/// <returns>Null for null.</returns>
	public List<RouteBuilding> GetNearBuildings<T>(
		MapObject obj, int xi, int yi, RouteGroup routeGroup, List<T> buildings, int seekMax)
		where T : ZvBuilding =>
		GetNear(obj, xi, yi, routeGroup, buildings, seekMax, FindEntrance);

	/// <summary>Only those that there is a way to.</summary>
	/// <inheritdoc cref="GetNearBuildings{T}(MapObject, int, int, RouteGroup, List{T}, int)"/>
	public List<RouteBuilding> GetPassableBuildings<T>(MapObject obj, int xi, int yi, List<T> buildings, int seekMax)
		where T : ZvBuilding =>
		GetPassable(GetNearBuildings(obj, xi, yi, buildings, seekMax));

	/// <inheritdoc cref="GetPassableBuildings{T}(MapObject, int, int, List{T}, int)"/>
	public List<RouteBuilding> GetPassableBuildings<T>(
		MapObject obj, int xi, int yi, RouteGroup routeGroup, List<T> buildings, int seekMax)
		where T : ZvBuilding =>
		GetPassable(GetNearBuildings(obj, xi, yi, routeGroup, buildings, seekMax));

	/// <summary>Cells, the nearest first, and behind them those without a way.</summary>
	/// <inheritdoc cref="GetNearBuildings{T}(MapObject, int, int, RouteGroup, List{T}, int)"/>
	public List<RouteBuilding> GetNearMapchips<T>(
		MapObject obj, int xi, int yi, RouteGroup routeGroup, List<T> mapchips, int seekMax)
		where T : ZvMapChip =>
		GetNear(obj, xi, yi, routeGroup, mapchips, seekMax, FindEntrance);

	/// <summary>Only those that there is a way to.</summary>
	/// <inheritdoc cref="GetNearMapchips{T}(MapObject, int, int, RouteGroup, List{T}, int)"/>
	public List<RouteBuilding> GetPassableMapchips<T>(MapObject obj, int xi, int yi, List<T> mapchips, int seekMax)
		where T : ZvMapChip =>
		GetPassableMapchips(obj, xi, yi, obj?.routeGroup_ ?? first_, mapchips, seekMax);

	/// <inheritdoc cref="GetPassableMapchips{T}(MapObject, int, int, List{T}, int)"/>
	public List<RouteBuilding> GetPassableMapchips<T>(
		MapObject obj, int xi, int yi, RouteGroup routeGroup, List<T> mapchips, int seekMax)
		where T : ZvMapChip =>
		GetPassable(GetNearMapchips(obj, xi, yi, routeGroup, mapchips, seekMax));

	/// <param name="known">Buildings that don't count.</param>
	private PassBuildingResult FindBuilding(
		MapObject obj, int xi, int yi, int dist, int[] args, List<ZvBuilding> known)
	{
		for (int dir = 0; dir < Dir.END; dir++)
		{
			(int x, int y) = (xi + Dir.CELL_OFFSET[dir][0], yi + Dir.CELL_OFFSET[dir][1]);
			if (map_.GetChipFromLocation(x, y) is { } chip && IsWanted(chip, args) && !known.Contains(chip.Building)
				&& CheckPassNeighbor(xi, yi, x, y))
				return new PassBuildingResult(this, obj, args, [.. known, chip.Building]) { Distance = dist };
		}
		return null;
	}

	private static bool IsWanted(ZvMapChip chip, int[] args)
	{
		foreach (int modelId in args.AsSpan(0, args.Length - 1))
			if (modelId == ANY_MODEL ? chip.Building != null : chip.ModelId == modelId)
				return true;
		return false;
	}

	private List<RouteBuilding> GetNear<T>(
		MapObject obj, int xi, int yi, RouteGroup routeGroup, List<T> targets, int seekMax, Func<T, int, int, RouteBuilding> find)
	{
		if (targets is not { Count: > 0 })
			return targets == null ? null : [];
		SeekMax = seekMax;
		Update(obj, xi, yi, routeGroup, null, null, true);
		List<RouteBuilding> found = [];
		for (int i = targets.Count - 1; i >= 0; i--)
			found.Add(find(targets[i], xi, yi));
		ArrayUtil.Sort(found, (a, b) => GetRank(a) - GetRank(b));
		return found;

		static int GetRank(RouteBuilding target) => target.Pass ? target.Distance : target.Distance + NO_WAY;
	}

	private static List<RouteBuilding> GetPassable(List<RouteBuilding> targets)
	{
		targets?.RemoveAll(target => !target.Pass);
		return targets;
	}

	/// <summary>The nearest entrance of a building that was reached or, without one, its nearest cell.</summary>
	private RouteBuilding FindEntrance(ZvBuilding building, int xi, int yi)
	{
		RouteBuilding nearest = new() { Distance = int.MaxValue };
		foreach (ZvMapChip[] row in building.Mapchips)
		{
			foreach (ZvMapChip chip in row)
			{
				RouteBuilding entrance = FindEntrance(chip, xi, yi);
				if (entrance.Pass == nearest.Pass ? entrance.Distance < nearest.Distance : entrance.Pass)
					nearest = entrance;
			}
		}
		nearest.Building = building;
		return nearest;
	}

	/// <summary>How to get onto a cell from the nearest of its neighbours that was reached, if there is one.</summary>
	private RouteBuilding FindEntrance(ZvMapChip chip, int xi, int yi)
	{
		RouteBuilding nearest = new() { Chip = chip, Distance = Math.Abs(xi - chip.Xi) + Math.Abs(yi - chip.Yi) };
		for (int dir = 0; dir < Dir.END; dir++)
		{
			(int x, int y) = (chip.Xi - Dir.CELL_OFFSET[dir][0], chip.Yi - Dir.CELL_OFFSET[dir][1]);
			if (Find(x, y) is { IsFix: true } node && (!nearest.Pass || node.Dist < nearest.Distance)
				&& CheckPassNeighbor(x, y, chip.Xi, chip.Yi))
				nearest = new() { Chip = chip, Neighbor = map_.GetMapchip(x, y), Dir = dir, Distance = node.Dist, Pass = true };
		}
		return nearest;
	}
}
