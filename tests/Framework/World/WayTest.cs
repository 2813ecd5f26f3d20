/*
 * Checks which way the route map takes between two cells and what it costs. MakeField lays a floor
 * as model 0, and the models given to it follow from number 1, which is the one that Build places.
 * A search reads the costs between neighbouring cells, so UpdateNeighborRouteCost has to run after
 * each change of the map and before the search. Update gives the node of the goal with its cost,
 * GetRoute the cells from the start to the goal, and an empty list when there is no way.
 */
using System.Collections.Generic;
using System.Linq;
using Framework.Tests.Map;
using Xunit;
using zorva.framework.map;
using zorva.framework.map.objects;
using zorva.framework.map.route;
using zorva.vessa.type;
using static zorva.framework.map.route.RouteMap;

namespace Framework.Tests.World;

/// <summary>The cheapest ways over a map. A step over its floor costs 11, and one more when the way turns.</summary>
public class WayTest
{
	[Theory]
	[InlineData(-1, "0,0 0,1 0,2 1,2 2,2", 45)]
	[InlineData(Dir.RIGHT, "0,0 1,0 2,0 2,1 2,2", 45)]
	[InlineData(Dir.UP, "0,0 0,1 0,2 1,2 2,2", 46)]
	public void AWayTurnsAsLittleAsItCan(int priorityDir, string expected, int cost)
	{
		Field field = MakeField(5, 5);
		RouteNode goal = field.Route.Update(null, 0, 0, 2, 2, priorityDir);
		// Four steps and one turn cost 4 * 11 + 1 = 45. A priority direction counts as the one he
		// comes from: with UP the first step down is a turn as well, which makes 46, and with
		// RIGHT the way starts to the right to save that.
		Assert.Equal((expected, cost, 4), (Show(field.Route.GetRoute(null, 0, 0, 2, 2, priorityDir)), goal.Cost, goal.Dist));
	}

	/// <param name="closed">What a step into the building costs.</param>
	[Theory]
	[InlineData(5, "1,0 2,0 3,0", 62)]
	[InlineData(10, "1,0 1,1 1,2 1,3 2,3 3,3 3,2 3,1 3,0", 90)]
	public void AWayLeadsThroughABuildingWhenThatIsCheaper(int closed, string expected, int cost)
	{
		Field field = MakeField(5, 4, MakeHouse(1, 3, closed));
		// The house fills the cells 2,0 to 2,2, so the way round it leads through the bottom row:
		// eight steps and two turns, 8 * 11 + 2 = 90. Straight through costs 62 when a step in
		// costs 5.
		Build(field, 2, 2);
		List<Location> way = field.Route.GetRoute(null, 1, 0, 3, 0, -1);
		Assert.Equal((expected, cost), (Show(way), field.Route[3, 0].Cost));
	}

	/// <summary>Two houses of two cells side by side, and the step from one into the other.</summary>
	/// <param name="dx">How far the goal lies from the eastern cell of the first house.</param>
	[Theory]
	[InlineData(1, false, false, true, 51)]
	[InlineData(1, true, false, true, 50)]
	[InlineData(2, false, false, true, 62)]
	[InlineData(2, true, true, true, 110)]
	[InlineData(2, true, true, false, 60)]
	public void StepsBetweenHousesAndPastOthersAreDear(int dx, bool isPreferred, bool isWatched, bool isAlone, int cost)
	{
		Field field = MakeField(6, 1, MakeHouse(2, 1, 10, isPreferred));
		Build(field, 2, 0);
		Build(field, 4, 0);
		// Somebody stands at 3,0, where the way leads through. For a walker who goes alone this
		// adds 50, 110 instead of 60, and a Companion pays nothing for it. No walker at all, null,
		// counts as alone.
		if (isWatched)
			field.World.Add(new MapObject(field) { Position = Center(field, 3, 0), LastPosition = Center(field, 3, 0) });
		Assert.Equal(cost, field.Route.Update(isAlone ? null : new Companion(field), 2, 0, 2 + dx, 0, -1).Cost);
	}

	/// <summary>A single step, by what each layer says of it.</summary>
	[Theory]
	[InlineData(CorrectPass.None, 100, CorrectPass.None, 100, true, 21)]
	[InlineData(CorrectPass.None, 100, CorrectPass.None, 50, true, 11)]
	[InlineData(CorrectPass.NG, 100, CorrectPass.None, 50, true, 501)]
	[InlineData(CorrectPass.NG, 100, CorrectPass.OK, 100, true, 21)]
	[InlineData(CorrectPass.None, 100, CorrectPass.None, 200, false, 501)]
	[InlineData(CorrectPass.None, 300, CorrectPass.OK, 100, false, 31)]
	public void StepsCanBeCorrected(
		CorrectPass globalPass, int globalRatio, CorrectPass localPass, int localRatio, bool isOpen, int cost)
	{
		Field field = MakeField(2, 1);
		ref ZvMapChip.RouteCost step = ref field[0, 0].Neighbor[Dir.RIGHT];
		(step.OK, step.Cost, step.ProhibitCost) = (isOpen, (short)(isOpen ? 2 : 50), 50);
		RouteMap ways = field.Route;
		ways.SetCollectCost(CorrectLayer.Global, 1, 0, globalPass, globalRatio);
		// The local layer has the last word: its OK lifts an NG of the global one. It also opens a
		// closed step, which then counts as 1, and the global 300 percent make 10 * 3 + 1 = 31.
		ways.SetCollectCost(CorrectLayer.Local, 0, 0, Dir.RIGHT, localPass, localRatio);
		Assert.Equal(cost, ways.Update(null, 0, 0, 1, 0, -1).Cost);
		// A forbidden step still has a cost, but doesn't count as one that can be passed.
		Assert.Equal(cost < 500, ways.CheckPassNeighbor(0, 0, 1, 0));
		ways.Reset();
		ways.GetCollectCost(CorrectLayer.Local, 0, 0, Dir.RIGHT, out CorrectPass pass, out int ratio);
		Assert.Equal((CorrectPass.None, 100), (pass, ratio));
	}

	[Fact]
	public void NoWayIsAnAnswer()
	{
		Field field = MakeField(5, 1);
		RouteMap ways = field.Route;
		// An area without width holds no goal, so there is nowhere to go. A goal that is the start
		// gives that one cell.
		Assert.Empty(ways.GetRoute(null, 0, 0, new Rect(2, 0, 0, 1), -1));
		Assert.Equal("1,0", Show(ways.GetRoute(null, 1, 0, 1, 0, -1)));
		// The map has a single row, so refusing column 3 cuts off whatever lies behind it.
		ways.CheckRouteMethod = chip => chip.Xi != 3;
		Assert.Empty(ways.GetRoute(null, 0, 0, 4, 0, -1));
		PointF start = Center(field, 0, 0);
		// Unlike GetRoute, this one answers with the starting point when there is no way.
		Assert.Equal([start], ways.GetObstacleRoute(null, start.X, start.Y, new Location(4, 0, 0), -1));
		ways.CheckRouteMethod = null;

		// A cell without any model can be left, not entered.
		field[2, 0].PopLayer();
		field.UpdateNeighborRouteCost();
		Assert.Empty(ways.GetRoute(null, 0, 0, 4, 0, -1));
		Assert.Equal("2,0 3,0", Show(ways.GetRoute(null, 2, 0, 3, 0, -1)));
	}

	[Fact]
	public void GroupsOfWalkersHaveWaysOfTheirOwn()
	{
		Field field = MakeField(3, 2, new Model(closed: 20) { Groups = [2], Shapes = [new Shape()] });
		field[1, 0].PushLayer(1, 0);
		field.UpdateNeighborRouteCost();
		MapObject guest = new(field);
		// The model at 1,0 is for group 2. The porter belongs to it and goes straight on, while
		// the guest, who has no group, goes round by the lower row.
		MapObject porter = new(field) { routeGroup_ = new RouteGroup([2]) };
		Assert.Equal("0,0 0,1 1,1 2,1 2,0", Show(field.Route.GetRoute(guest, 0, 0, 2, 0, -1)));
		Assert.Equal("0,0 1,0 2,0", Show(field.Route.GetRoute(porter, 0, 0, 2, 0, -1)));
	}

	/// <param name="expected">Where it turns, in thirds of cells. A bench stands at 4,1.</param>
	[Theory]
	[InlineData(0, 0, "0,0 6,0")]
	[InlineData(1, 1, "1,1 1,0 6,0")]
	public void AWayKeepsClearOfWhatStandsInTheCells(int part, int row, string expected)
	{
		Shape bench = new();
		bench.Obstacle[1][1] = true;
		Field field = MakeField(3, 1, new Model { Shapes = [bench] });
		field[1, 0].PushLayer(1, 0);
		field.UpdateNeighborRouteCost();
		PointF start = field.GetGridCenter(new Location(0, 0, 0), new Location(part, row, 0));
		List<PointF> way = field.Route.GetObstacleRoute(null, start.X, start.Y, new Location(2, 0, 0), -1);
		// A cell has three thirds each way, so the goal cell 2,0 starts at 6. From 0,0 the top row
		// is free up to there. From 1,1 the bench at 4,1 is in the way, and he first goes up to
		// the top row.
		Assert.Equal(expected, string.Join(' ', way.Select(point =>
		{
			field.GetGridLocation(point, out Location cell, out Location grid);
			return $"{3 * cell.Xi + grid.Xi},{3 * cell.Yi + grid.Yi}";
		})));
	}

	private static Field MakeField(int width, int height, params Model[] models)
	{
		Field field = new(width, height, [new Model(closed: 1) { Shapes = [new Shape()] }, .. models]);
		field.Cover(0);
		field.UpdateNeighborRouteCost();
		return field;
	}

	/// <summary>A model that nobody passes through, with open steps on all its sides.</summary>
	private static Model MakeHouse(int width, int height, int closed, bool isPreferred = false) =>
		new(width, height, closed: closed) { Shapes = [new Shape(width, height)], IsPassing = false, IsPreferred = isPreferred };

	private static void Build(Field field, int xi, int yi)
	{
		field.Place(1, xi, yi);
		field.UpdateNeighborRouteCost();
	}

	private static PointF Center(Field field, int xi, int yi) => field.GetCellCenter(xi, yi);

	private static string Show(List<Location> way) => string.Join(' ', way.Select(loc => $"{loc.Xi},{loc.Yi}"));

	private sealed class Companion(ZvMap map) : MapObject(map)
	{
		public override bool GoesAlone => false;
	}
}
