/*
 * Checks the routes of vehicles and the cost map for finding ways. Drive builds roads, starts a
 * car between two cells and turns the points of its move tasks back into cells. GetPoints reads
 * those points in the order in which the tasks are found. The tests thus compare where a car
 * turns, not each cell it passes.
 */
using System.Collections.Generic;
using System.Linq;
using data;
using game;
using map;
using Xunit;
using zorva.framework.world.script;
using zorva.vessa.type;

namespace Game.Tests.Map;

public sealed class VehicleTest
{
	private readonly Camp camp_ = new();

	[Fact]
	public void AStraightRoadHasOnlyTwoPoints() => Assert.Equal(["25,31", "35,31"], Drive("25,31", "35,31", [(24, 36, 30, 31)]));

	[Fact]
	public void VehiclesKeepToTheLeftAndTurnSeldom()
	{
		// Two lanes to the right and two up. Ways to the right have odd rows, those up odd columns.
		Assert.Equal(["25,31", "33,31", "33,22"], Drive("25,31", "33,22", [(24, 33, 30, 31), (32, 33, 21, 31)]));
	}

	[Fact]
	public void WithoutARoadTheyGoStraight()
	{
		Human car = camp_.Visit(30, 25, Human.TYPE_NORIMONO, 80);
		// The start lies far off the map and no road exists, so the two points are passed on as
		// they are.
		camp_.Map.MoveStartVehicle(car, -5000, 10, 20, 30);
		Assert.Equal([(-5000f, 10f), (20f, 30f)], GetPoints(car));
	}

	[Fact]
	public void AFloodReachesAllLand()
	{
		int[][][] nodes = camp_.Map.GetRouteMap(30, 25, -1, -1, -1, true);
		// A step to a neighbour costs 1510 here. The diagonal cell costs two steps, 3020, so there
		// is no short cut across the corner.
		Assert.Equal((0, 1510, 3020), (nodes[25][30][GameMap.NODE_COST], nodes[25][31][GameMap.NODE_COST], nodes[26][31][GameMap.NODE_COST]));
		// Column 20 lies outside the land, which begins in column 22, and keeps the highest value
		// as a sign that it isn't reached.
		Assert.Equal(int.MaxValue, nodes[25][20][GameMap.NODE_COST]);
	}

	/// <summary>Builds roads, each from one column and row to others, and drives from cell to cell.</summary>
	private IEnumerable<string> Drive(string from, string to, (int Left, int Right, int Top, int Bottom)[] roads)
	{
		foreach ((int left, int right, int top, int bottom) in roads)
			for (int yi = top; yi <= bottom; yi++)
				for (int xi = left; xi <= right; xi++)
					camp_.Map.Build(ChipModel.ID_DOURO, xi, yi, true);
		Human car = camp_.Visit(30, 25, Human.TYPE_NORIMONO, 80);
		Point start = Find(from);
		Point end = Find(to);
		// The roads must be there before this call, because the route is laid out when the car
		// starts.
		camp_.Map.MoveStartVehicle(car, start.X, start.Y, end.X, end.Y);
		return GetPoints(car).Select(point => camp_.Map.GetMapChip(point.X, point.Y)).Select(chip => $"{chip.Xi},{chip.Yi}");

		Point Find(string cell) => cell.Split(',') is [var xi, var yi] ? camp_.Map.GetCellCenter(int.Parse(xi), int.Parse(yi)) : default;
	}

	private static IEnumerable<(float X, float Y)> GetPoints(Human car) =>
		car.task_.SearchAll(WorldTaskController.ID_MOVE).Select(task => (task.F[0], task.F[1]));
}
