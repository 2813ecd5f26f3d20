using System;
using System.Collections.Generic;
using zorva.vessa.type;

namespace zorva.vessa.util;

/// <summary>
/// Finds the cheapest way over a grid of cells, in steps to the four sides. Among ways of equal cost it takes the one
/// with fewer turns.
/// </summary>
public class PassFinder
{
	private const int ONE_STEP_COST = 10;

	private readonly List<Location> goals_ = [];
	private int[][] graph_;
	private PassNode[][] route_ = [];

	/// <summary>The cells that wait, the most promising first: a ring whose length is a power of 2.</summary>
	private PassNode[] routeQueue_ = new PassNode[256];
	private int routeQueueIndex_;
	private int routeQueueSize_;

	/// <param name="map">What it costs to enter each cell, row by row; negative where nobody can.</param>
	public void Init(int[][] map) => graph_ = map;

	public Location[] Search(int xi1, int yi1, int xi2, int yi2, int priorityDir) =>
		Search(new Location(xi1, yi1, 0), new Location(xi2, yi2, 0), priorityDir);

	public Location[] Search(Location start, Location goal, int priorityDir) =>
		Search(start, new Rect(goal.Xi, goal.Yi, 1, 1), priorityDir);

	public Location[] Search(int xi, int yi, Rect goal, int priorityDir) =>
		Search(new Location(xi, yi, 0), goal, priorityDir);

	/// <summary>Finds the way to the nearest cell of a rectangle.</summary>
	public Location[] Search(Location start, Rect goal, int priorityDir)
	{
		goals_.Clear();
		for (int yi = goal.Top; yi < goal.Bottom; yi++)
		{
			for (int xi = goal.Left; xi < goal.Right; xi++)
				goals_.Add(new Location(xi, yi, 0));
		}
		return Search(start, goals_, priorityDir);
	}

	/// <summary>Finds the way to the nearest of some cells.</summary>
	/// <param name="start">Where it begins; what this cell costs doesn't matter.</param>
	/// <param name="goals">Cells of the grid.</param>
	/// <param name="priorityDir">The <see cref="Dir"/> in which the way should begin if it can, or -1.</param>
	/// <returns>All cells from the start to the goal, or null when there is no way.</returns>
	public Location[] Search(Location start, List<Location> goals, int priorityDir)
	{
		if (graph_ == null)
			throw new InvalidOperationException("グラフが設定されていません");
		if (goals.Count == 0)
			return null;
		Reset();
		foreach (Location goal in goals)
			NodeAt(goal).Flag |= PassNode.FLAG_GOAL;
		PassNode node = NodeAt(start);
		node.Cost = node.Hcost = 0;
		Enqueue(node);
		while (routeQueueSize_ > 0)
		{
			node = Dequeue();
			// All that wait would cost at least as much.
			if (node.IsGoal)
				return GetRoute(node);
			Expand(node, goals, priorityDir);
		}
		return null;
	}

	private void Reset()
	{
		int width = graph_[0].Length;
		if (route_.Length < graph_.Length || route_[0].Length < width)
		{
			route_ = new PassNode[graph_.Length][];
			for (int yi = 0; yi < route_.Length; yi++)
			{
				route_[yi] = new PassNode[width];
				for (int xi = 0; xi < width; xi++)
					route_[yi][xi] = new PassNode(xi, yi);
			}
		}
		for (int yi = 0; yi < graph_.Length; yi++)
		{
			for (int xi = 0; xi < width; xi++)
				route_[yi][xi].Reset();
		}
		routeQueueIndex_ = routeQueueSize_ = 0;
	}

	private bool IsInside(int xi, int yi) => yi >= 0 && yi < graph_.Length && xi >= 0 && xi < graph_[0].Length;

	private PassNode NodeAt(Location cell) => IsInside(cell.Xi, cell.Yi)
		? route_[cell.Yi][cell.Xi]
		: throw new IndexOutOfRangeException($"The cell {cell} is not on the grid");

	/// <summary>Offers the way through this cell to its neighbours.</summary>
	private void Expand(PassNode node, List<Location> goals, int priorityDir)
	{
		for (int dir = 0; dir < Dir.END; dir++)
		{
			int dx = Dir.CELL_OFFSET[dir][0];
			int dy = Dir.CELL_OFFSET[dir][1];
			int xi = node.Xi + dx;
			int yi = node.Yi + dy;
			if (!IsInside(xi, yi) || graph_[yi][xi] < 0)
				continue;
			int turn;
			if (node.From != null)
				turn = dx == node.Xi - node.From.Xi && dy == node.Yi - node.From.Yi ? 0 : 1;
			else
				turn = priorityDir == -1 || dir == priorityDir ? 0 : (dir - priorityDir) % 2 == 0 ? 2 : 1;
			int cost = node.Cost + ONE_STEP_COST * (ONE_STEP_COST * graph_[yi][xi] + turn);
			int hcost = cost + ONE_STEP_COST * GetDistance(xi, yi, goals);
			PassNode next = route_[yi][xi];
			if (hcost > next.Hcost)
				continue;
			next.From = node;
			next.Cost = cost;
			next.Hcost = hcost;
			next.Dist = (short)(node.Dist + 1);
			if (next.IsQueue)
				MoveForward(next);
			else
				Enqueue(next);
		}
	}

	/// <summary>Steps to the nearest goal, if nothing were in the way.</summary>
	private static int GetDistance(int xi, int yi, List<Location> goals)
	{
		int nearest = int.MaxValue;
		foreach (Location goal in goals)
			nearest = Math.Min(nearest, Math.Abs(goal.Xi - xi) + Math.Abs(goal.Yi - yi));
		return nearest;
	}

	private static Location[] GetRoute(PassNode goal)
	{
		// The steps are counted anew: a cell on the way may have found a cheaper way of another length since.
		int length = 0;
		for (PassNode node = goal; node != null; node = node.From)
			length++;
		Location[] route = new Location[length];
		for (PassNode node = goal; node != null; node = node.From)
			route[--length] = new Location(node.Xi, node.Yi, 0);
		return route;
	}

	private ref PassNode Waiting(int place) => ref routeQueue_[routeQueueIndex_ + place & routeQueue_.Length - 1];

	private PassNode Dequeue()
	{
		PassNode node = Waiting(0);
		routeQueueIndex_++;
		routeQueueSize_--;
		node.Flag = node.Flag & ~PassNode.FLAG_QUEUE | PassNode.FLAG_FIX;
		return node;
	}

	/// <summary>Lets a cell wait behind all that are as promising.</summary>
	private void Enqueue(PassNode node)
	{
		if (routeQueueSize_ == routeQueue_.Length)
			Grow();
		node.Flag |= PassNode.FLAG_QUEUE;
		Insert(node, routeQueueSize_++, node.Hcost);
	}

	/// <summary>Takes a waiting cell that has become more promising before all that are as promising.</summary>
	private void MoveForward(PassNode node)
	{
		int place = 0;
		while (Waiting(place) != node)
			place++;
		Insert(node, place, node.Hcost - 1);
	}

	/// <summary>Puts a cell into a free place, or as far before it as cells of a greater cost wait there.</summary>
	private void Insert(PassNode node, int place, int hcost)
	{
		for (; place > 0 && Waiting(place - 1).Hcost > hcost; place--)
			Waiting(place) = Waiting(place - 1);
		Waiting(place) = node;
	}

	private void Grow()
	{
		PassNode[] larger = new PassNode[routeQueue_.Length * 2];
		for (int place = 0; place < routeQueueSize_; place++)
			larger[place] = Waiting(place);
		routeQueue_ = larger;
		routeQueueIndex_ = 0;
	}
}
