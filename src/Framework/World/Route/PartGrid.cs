using System;
using System.Collections.Generic;
using zorva.vessa.type;
using zorva.vessa.util;

namespace zorva.framework.map.route;

/// <summary>
/// The 3 x 3 parts of some cells, on which ways keep clear of what stands in the cells. Places are counted in parts, from the
/// first cell's column and row.
/// </summary>
internal sealed class PartGrid(ZvMap map)
{
	/// <summary>The parts of a cell to each side.</summary>
	public const int PARTS = 3;

	private const int NO_CELL = -1;
	private const int FREE = 1;

	/// <summary>Somebody who stands there already gets out.</summary>
	private const int BLOCKED = 100;

	private readonly PassFinder finder_ = new();
	private readonly List<Location> corners_ = [];
	private int[][] costs_ = [];
	private int left_;
	private int top_;

	/// <summary>Ways may only lead through these cells.</summary>
	public void Open(List<Location> cells)
	{
		if (cells.Count == 0)
		{
			costs_ = [];
			return;
		}
		(left_, top_) = (int.MaxValue, int.MaxValue);
		(int right, int bottom) = (0, 0);
		foreach (Location cell in cells)
		{
			(left_, top_) = (Math.Min(left_, cell.Xi), Math.Min(top_, cell.Yi));
			(right, bottom) = (Math.Max(right, cell.Xi), Math.Max(bottom, cell.Yi));
		}
		MakeCosts((right - left_ + 1) * PARTS, (bottom - top_ + 1) * PARTS);
		foreach (Location cell in cells)
			Open(cell);
	}

	/// <summary>A part of a cell.</summary>
	public Location GetPlace(Location cell, Location part) =>
		new((cell.Xi - left_) * PARTS + part.Xi, (cell.Yi - top_) * PARTS + part.Yi, 0);

	/// <summary>Where it lies on the screen.</summary>
	public PointF GetCenter(Location place) => map.GetGridCenter(
		new Location(place.Xi / PARTS + left_, place.Yi / PARTS + top_, 0),
		new Location(place.Xi % PARTS, place.Yi % PARTS, 0));

	/// <summary>Lets ways end on a place whatever stands there.</summary>
	public void Free(Location place) => costs_[place.Yi][place.Xi] = FREE;

	/// <summary>All places on the way to the nearest goal; null when there is no way.</summary>
	/// <param name="dir">The direction in which it should begin if it can.</param>
	public Location[] Search(Location start, List<Location> goals, int dir)
	{
		if ((uint)start.Yi >= (uint)costs_.Length || (uint)start.Xi >= (uint)costs_[0].Length)
			return null;
		finder_.Init(costs_);
		return finder_.Search(start, goals, dir);
	}

	/// <summary>The ends of a way and where it turns, in a list that the next call overwrites.</summary>
	public List<Location> GetCorners(Location[] way)
	{
		corners_.Clear();
		for (int i = 0; i < way.Length; i++)
			if (i == 0 || i == way.Length - 1 || !(way[i] - way[i - 1]).Equals(way[i + 1] - way[i]))
				corners_.Add(way[i]);
		return corners_;
	}

	private void MakeCosts(int width, int height)
	{
		if (costs_.Length != height || costs_[0].Length != width)
			costs_ = ArrayUtil.MakeArray<int[][]>(height, width);
		foreach (int[] row in costs_)
			Array.Fill(row, NO_CELL);
	}

	private void Open(Location cell)
	{
		bool[][] obstacle = map.GetMapchip(cell.Xi, cell.Yi).GetObstacle(out Location offset);
		Location place = GetPlace(cell, default);
		for (int y = 0; y < PARTS; y++)
			for (int x = 0; x < PARTS; x++)
				costs_[place.Yi + y][place.Xi + x] = obstacle?[offset.Yi + y][offset.Xi + x] == true ? BLOCKED : FREE;
	}
}
