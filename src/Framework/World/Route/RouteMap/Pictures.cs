/*
 * Draws a search as text, one symbol or number for each cell, and writes it to the log. One
 * picture shows a found way, cut to the part of the map that was searched; the other shows the
 * whole map after a search for all that can be reached. Both read the shared nodes, so they have
 * to run before the next search resets them.
 */
using System;
using System.Collections.Generic;
using System.Linq;
using System.Text;
using zorva.vessa.type;
using zorva.vessa.util;

namespace zorva.framework.map.route;

/// <summary>Pictures of searches in the log, for developers.</summary>
public partial class RouteMap
{
	private const string START = "☆";
	private const string GOAL = "★";

	/// <summary>Shows the way with its steps counted, and what was looked at.</summary>
	private void PrintWay(RouteNode start, RouteNode found, List<Location> goals)
	{
		Dictionary<RouteNode, string> way = [];
		// Walks back from the end by From. Two digits fill the room of one wide symbol, so 99 also
		// stands for longer ways.
		for (RouteNode node = found; node != null; node = node.From)
			way[node] = Math.Min((int)node.Dist, 99).ToString("00");
		// Find gives null for goals outside the map, and these are left out.
		RouteNode[] ends = [.. goals.Select(goal => Find(goal.Xi, goal.Yi)).Where(node => node != null)];
		foreach (RouteNode end in ends)
			way[end] = GOAL;
		// Written last, so that a start which is also a goal shows as the start.
		way[start] = START;
		// The start is in the way, so this is never empty and Min and Max have something to work
		// on.
		RouteNode[] seen = [.. Route.SelectMany(row => row).Where(node => node.IsFix || way.ContainsKey(node))];
		// One cell is left as a margin, but not past the edge: columns 3 to 7 of 20 give 2 to 8.
		int left = Math.Max(seen.Min(node => node.Xi) - 1, 0);
		int right = Math.Min(seen.Max(node => node.Xi) + 1, Width - 1);
		int top = Math.Max(seen.Min(node => node.Yi) - 1, 0);
		int bottom = Math.Min(seen.Max(node => node.Yi) + 1, Height - 1);
		StringBuilder text = new();
		foreach (RouteNode[] row in Route[top..(bottom + 1)])
			text.AppendJoin("", row[left..(right + 1)].Select(node => way.GetValueOrDefault(node, GetSymbol(node)))).Append('\n');
		// Of several goals only the one in the lowest row is named, and in that row the one
		// furthest right.
		Log.Info($"{text}{Describe(start)} => {Describe(ends.MaxBy(node => (node.Yi, node.Xi)))}\n");
	}

	/// <summary>Shows the cells that can be reached.</summary>
	private void PrintReached(int xi, int yi)
	{
		RouteNode start = Find(xi, yi);
		Log.Info(string.Concat(Route.Select(
			row => string.Concat(row.Select(node => node == start ? START : GetSymbol(node))) + "\n")));
	}

	/// <summary>
	/// Hollow symbols were reached, filled ones were not; circles belong to a building, squares to
	/// none.
	/// </summary>
	private string GetSymbol(RouteNode node) => (node.IsFix, map_.GetMapchip(node.Xi, node.Yi).Building) switch
	{
		(true, null) => "□",
		(true, _) => "○",
		(false, null) => "■",
		_ => "●",
	};

	private string Describe(RouteNode node) => $"({node.Xi},{node.Yi}){map_.GetMapchip(node.Xi, node.Yi).Core?.Name}";
}
