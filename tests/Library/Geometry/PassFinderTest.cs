/*
 * These tests drive `PassFinder`, a grid search for the cheapest route, through maps written as
 * strings. `Find` and the cost conversion turn a map into `Init` and `Search` arguments, and the
 * returned route is drawn back as text to be compared. Each finder needs `Init` before `Search`.
 * Later tests cover a start inside the goal, large grids, a replaced grid, and allocation.
 */
using System;
using System.Collections.Generic;
using System.Linq;
using Xunit;
using zorva.vessa.type;
using zorva.vessa.util;

namespace Library.Tests.Geometry;

public class PassFinderTest
{
	/// <summary>S is the start, G a goal, # a wall, a digit a cost; the way is drawn with the steps' directions.</summary>
	[Theory]
	[InlineData(-1, "S1G", ">>.")]
	[InlineData(-1, "S#G 111", "v#. >>^")]
	[InlineData(-1, "S9G 111", "v.. >>^")]
	[InlineData(-1, "S2G 111", ">>. ...")]
	[InlineData(Dir.DOWN, "S1 1G", "v. >.")]
	[InlineData(Dir.RIGHT, "S1 1G", ">v ..")]
	[InlineData(Dir.UP, "111 1S1 111 1G1", "... .v. .v. ...")]
	[InlineData(-1, "S11 11G 1GG", "v.. >>. ...")]
	[InlineData(-1, "S1#G", "")]
	public void TheCheapestWayIsFound(int priorityDir, string map, string way)
	{
		string[] rows = map.Split(' ');
		List<Location> goals = Find(rows, 'G');
		PassFinder finder = new();
		finder.Init([.. rows.Select(row => row.Select(cell => cell == '#' ? -1 : cell is 'S' or 'G' ? 1 : cell - '0').ToArray())]);
		// `priorityDir` settles ties: in "S1 1G" both ways cost 2, so DOWN leaves the start
		// downwards and RIGHT leaves it sideways. A cheaper way still wins, as UP with the goal
		// below shows.
		Location[] route = finder.Search(Find(rows, 'S')[0], goals, priorityDir);
		if (way == "")
		{
			Assert.Null(route);
			return;
		}
		Assert.Contains(route[^1], goals);
		char[][] drawn = [.. rows.Select(row => row.Select(cell => cell == '#' ? '#' : '.').ToArray())];
		// Each cell gets the direction of the step that leaves it, so the goal keeps its dot.
		for (int i = 1; i < route.Length; i++)
			drawn[route[i - 1].Yi][route[i - 1].Xi] = "^>v<"[Dir.GetDirect(route[i - 1], route[i], true)];
		Assert.Equal(way, string.Join(' ', drawn.Select(row => new string(row))));
	}

	[Fact]
	public void AStartInTheGoalIsTheWholeWay()
	{
		PassFinder finder = Open(5);
		Assert.Equal([new Location(2, 2, 0)], finder.Search(2, 2, new Rect(1, 1, 3, 3), Dir.UP));
	}

	[Fact]
	public void ManyCellsMayWait()
	{
		Location[] route = Open(120).Search(60, 60, 119, 119, -1);
		// 59 steps along each axis make 118, plus the starting cell.
		Assert.Equal(119, route.Length);
		int turns = 0;
		// Equal differences between neighbouring steps mean straight on; among the many equally
		// short routes the one with a single corner is expected.
		for (int i = 2; i < route.Length; i++)
			turns += route[i] - route[i - 1] == route[i - 1] - route[i - 2] ? 0 : 1;
		Assert.Equal(1, turns);
	}

	[Fact]
	public void TheGridMayChange()
	{
		PassFinder finder = Open(20);
		finder.Search(0, 0, 19, 19, -1);
		finder.Init([[1, 1, 1]]);
		Assert.Equal(3, finder.Search(0, 0, 2, 0, -1).Length);
		Assert.Throws<IndexOutOfRangeException>(() => finder.Search(0, 0, 3, 0, -1));
		Assert.Throws<IndexOutOfRangeException>(() => finder.Search(0, 1, 2, 0, -1));
		Assert.Equal("グラフが設定されていません", Assert.ThrowsAny<Exception>(() => new PassFinder().Search(0, 0, 0, 0, -1)).Message);
	}

	[Fact]
	public void ASecondSearchAllocatesNothing()
	{
		int[][] map = Grid(60);
		// Both neighbours of the corner goal become walls, so the search runs through the open
		// cells and returns null, with no route array to count.
		map[59][58] = map[58][59] = -1;
		PassFinder finder = new();
		finder.Init(map);
		// The first search may allocate its buffers; only the second is measured.
		Assert.Null(finder.Search(0, 0, 59, 59, -1));
		Assert.Equal(0, Allocated.By(() => finder.Search(0, 0, 59, 59, -1)));
	}

	private static int[][] Grid(int size) => [.. Enumerable.Range(0, size).Select(_ => Enumerable.Repeat(1, size).ToArray())];

	private static PassFinder Open(int size)
	{
		PassFinder finder = new();
		finder.Init(Grid(size));
		return finder;
	}

	private static List<Location> Find(string[] rows, char mark)
	{
		List<Location> cells = [];
		for (int yi = 0; yi < rows.Length; yi++)
		{
			for (int xi = 0; xi < rows[yi].Length; xi++)
			{
				if (rows[yi][xi] == mark)
					cells.Add(new Location(xi, yi, 0));
			}
		}
		return cells;
	}
}
