using System;
using zorva.common.cfg;
using zorva.framework.map.objects;
using zorva.framework.util;
using zorva.vessa.type;
using zorva.vessa.util;

namespace zorva.framework.map.route;

/// <summary>All that can be reached from a cell, the nearest first. Closed steps can't be made here.</summary>
public partial class RouteMap
{
	/// <summary>The cells that were reached, in that order. Those before <see cref="next_"/> are done with.</summary>
	private RouteNode[] reached_ = [];
	private int reachedCount_;
	private int next_;

	/// <summary>Where the search began; null for outdoors. Its cells let one out.</summary>
	private ZvBuilding startBuilding_;

	/// <summary>The groups of whoever walks.</summary>
	private RouteGroup group_;

	/// <summary>Reaches cells until one of them gives a result.</summary>
	/// <param name="obj">Who walks; null for anybody.</param>
	/// <param name="checkMethod">Looks at each cell that is reached; null to reach them all.</param>
	/// <param name="args">For that method.</param>
	/// <param name="initialize">False to go on where the last such search ended, with the same cell.</param>
	/// <returns>What the method returned, or null.</returns>
	public object Update(
		MapObject obj, int xi, int yi, RouteGroup routeGroup, PassCheckDelegate checkMethod, int[] args, bool initialize)
	{
		if (initialize)
			BeginReach(xi, yi);
		group_ = routeGroup;
		try
		{
			for (; next_ < reachedCount_; next_++)
			{
				RouteNode node = reached_[next_];
				if (node.Dist > 0 && node.Dist + 1 >= SeekMax)
					return null;
				if (checkMethod?.Invoke(obj, node.Xi, node.Yi, node.Dist, args) is { } result)
					return result;
				for (int dir = 0; dir < Dir.END; dir++)
					Reach(node, dir);
			}
			return null;
		}
		catch (Exception)
		{
			RouteNode node = reached_[next_];
			string place = $"Route:Err,{next_},{xi},{yi},{map_.Width},{map_.Height}";
			Log.Info(place);
			ZvMain.AddErrorInfo(
				$"{place},{map_.FolderName},{map_.GetMapchip(node.Xi, node.Yi).ModelId}/{map_.Structures.Count}");
			throw;
		}
		finally
		{
			if (Debug.Route && Config.PRINT)
				PrintReached(xi, yi);
		}
	}

	/// <summary>Reaches cells by the groups of the walker until one of them gives a result.</summary>
	/// <inheritdoc cref="Update(MapObject, int, int, RouteGroup, PassCheckDelegate, int[], bool)"/>
	public object Update(MapObject obj, int xi, int yi, PassCheckDelegate checkMethod, int[] args, bool initialize) =>
		Update(obj, xi, yi, obj?.routeGroup_ ?? all_, checkMethod, args, initialize);

	/// <inheritdoc cref="Update(MapObject, int, int, PassCheckDelegate, int[], bool)"/>
	public object Update(int xi, int yi, PassCheckDelegate checkMethod, int[] args, bool initialize) =>
		Update(null, xi, yi, checkMethod, args, initialize);

	/// <summary>Reaches all cells.</summary>
	public object Update(int xi, int yi, RouteGroup routeGroup) => Update(null, xi, yi, routeGroup, null, null, true);

	/// <inheritdoc cref="Update(int, int, RouteGroup)"/>
	public object Update(int xi, int yi) => Update(xi, yi, all_);

	/// <summary>Marks the cells that can be reached.</summary>
	/// <param name="map">By row and column; null for a new one. Smaller ones are filled as far as they go.</param>
	public bool[][] GetWay(int xi, int yi, bool[][] map)
	{
		Update(xi, yi);
		map ??= ArrayUtil.MakeArray<bool[][]>(Height, Width);
		for (int y = 0; y < Math.Min(map.Length, Height); y++)
			for (int x = 0; x < Math.Min(map[y].Length, Width); x++)
				map[y][x] = this[x, y].IsFix;
		return map;
	}

	private void BeginReach(int xi, int yi)
	{
		ResetNodes();
		if (reached_.Length < Width * Height)
			reached_ = new RouteNode[Width * Height];
		(reachedCount_, next_) = (0, 0);
		startBuilding_ = map_.GetChipFromLocation(xi, yi)?.Building;
		if (Find(xi, yi) is { } start)
			Reach(start, null);
	}

	private void Reach(RouteNode node, RouteNode from)
	{
		node.From = from;
		node.Dist = (short)(from == null ? 0 : from.Dist + 1);
		node.Cost = node.Dist;
		node.Flag |= RouteNode.FLAG_FIX;
		reached_[reachedCount_++] = node;
	}

	/// <summary>Makes a step if it is open.</summary>
	private void Reach(RouteNode from, int dir)
	{
		ref readonly ZvMapChip.RouteCost step = ref map_.GetMapchip(from.Xi, from.Yi).Neighbor[dir];
		CorrectPass pass = GetCorrection(from.Xi, from.Yi, dir).Pass;
		bool isForced = pass == CorrectPass.OK;
		if (pass == CorrectPass.NG || !isForced && !step.OK || step.Cost < 0)
			return;
		if (Find(from.Xi + Dir.CELL_OFFSET[dir][0], from.Yi + Dir.CELL_OFFSET[dir][1]) is not { IsFix: false } to)
			return;
		ZvMapChip chip = map_.GetMapchip(to.Xi, to.Yi);
		if (chip.Core is not { } core)
			return;
		bool isStart = startBuilding_ != null && chip.Building == startBuilding_;
		if (isForced || isStart || core.Passing && group_.Contains(step.Groups))
			if (CheckRouteMethod?.Invoke(chip) != false)
				Reach(to, from);
	}
}
