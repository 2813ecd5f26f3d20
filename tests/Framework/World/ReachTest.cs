/*
 * Checks the searches that spread from one cell over the map: which cells they reach, which houses
 * they find and on which side a house is entered. The constructor covers the floor with model 0
 * and puts up house_ through Build. xUnit makes a new instance for each case, so what one test
 * builds doesn't stand in another.
 */
using System;
using System.Collections.Generic;
using System.Linq;
using Framework.Tests.Map;
using Xunit;
using zorva.framework.map;
using zorva.framework.map.objects;
using zorva.vessa.type;
using static zorva.framework.map.route.RouteMap;

namespace Framework.Tests.World;

/// <summary>What can be reached on a floor of 7 x 5 cells with a house of 2 x 2 cells, whose lower right one is 4,2.</summary>
public class ReachTest
{
	private readonly Field field_ = new(
		7, 5, new Model { Shapes = [new Shape()] }, new Model(2, 2) { Shapes = [new Shape(2, 2)], IsPassing = false },
		new Model { Shapes = [new Shape(cost: zorva.framework.map.data.ChipStructure.Cost.Stop)], IsPassing = false });

	private readonly ZvBuilding house_;

	public ReachTest()
	{
		field_.Cover(0);
		house_ = Build(1, 4, 2);
	}

	/// <param name="seekMax">Where the search ends.</param>
	[Theory]
	[InlineData(0, 2, int.MaxValue, "#######/###..##/###..##/#######/#######")]
	[InlineData(3, 2, int.MaxValue, "#######/#######/#######/#######/#######")]
	[InlineData(0, 2, 1, "......./#....../##...../#....../.......")]
	[InlineData(0, 2, 3, "#....../##...../###..../##...../#......")]
	public void OneWalksAroundAHouseAndOutOfIt(int xi, int yi, int seekMax, string expected)
	{
		// From outside, the four cells of the house stay closed, while a start inside it at 3,2
		// reaches the whole floor. A SeekMax of 1 gives the cells one step away and 3 those up to
		// two steps away, so it isn't a number of steps.
		field_.Route.SeekMax = seekMax;
		bool[][] way = field_.Route.GetWay(xi, yi, null);
		Assert.Equal(expected, string.Join('/', way.Select(row => string.Concat(row.Select(cell => cell ? '#' : '.')))));
		// A given array is filled and returned itself, and its size bounds what is written: here
		// one row of two cells.
		bool[][] small = [[false, false]];
		Assert.Same(small, field_.Route.GetWay(xi, yi, small));
		Assert.Equal(way[0][..2], small[0]);
	}

	[Fact]
	public void TheNearestHouseComesFirstAndThenTheOthers()
	{
		ZvBuilding far = Build(1, 6, 4);
		ZvBuilding closed = Build(2, 0, 4);
		PassBuildingResult? found = field_.Route.GetPassableBuilding(null, 1, 2, -1, 100);
		Assert.Equal((house_, 1), (found?.Building, found?.Distance));
		found = found?.Next();
		Assert.Equal((far, 4), (found?.Building, found?.Distance));
		Assert.Null(found?.Next());
		Assert.Null(field_.Route.GetPassableBuilding(null, 1, 2, [0, 2], 1)?.Building);
		// The limit itself is outside: from 1,2 the house is at distance 1 and isn't found, from
		// 2,2 it is at 0 and is.
		Assert.Null(field_.Route.GetPassableBuilding(null, 1, 2, 1, 1));
		Assert.Equal(0, field_.Route.GetPassableBuilding(null, 2, 2, 1, 1).Distance);

		List<ZvBuilding> all = [closed, far, house_];
		// What can't be entered comes last, even when it is nearer: closed lies 1 + 2 = 3 cells
		// away, while the way to far takes 4 steps.
		Assert.Equal(
			[(house_, 1, true), (far, 4, true), (closed, 3, false)],
			field_.Route.GetNearBuildings(null, 1, 2, all, 100).Select(target => (target.Building, target.Distance, target.Pass)));
		Assert.Equal([house_, far], field_.Route.GetPassableBuildings(new MapObject(field_), 1, 2, all, 100).Select(target => target.Building));
		Assert.Null(field_.Route.GetNearBuildings<ZvBuilding>(null, 1, 2, null, 100));
	}

	/// <summary>Ways into the house lead from the cell that is the nearest.</summary>
	[Theory]
	[InlineData(0, 2, "2,2", Dir.RIGHT)]
	[InlineData(6, 2, "5,2", Dir.LEFT)]
	[InlineData(4, 4, "4,3", Dir.UP)]
	public void AHouseIsEnteredOnTheNearestSide(int xi, int yi, string from, int dir)
	{
		RouteBuilding target = field_.Route.GetNearBuildings(null, xi, yi, [house_], 100).Single();
		Assert.Equal((from, dir), ($"{target.Neighbor.Xi},{target.Neighbor.Yi}", target.Dir));
		// Asked for by its cell, the house gives the same neighbour and distance, but no building.
		RouteBuilding cell = field_.Route.GetPassableMapchips(null, xi, yi, [target.Chip], 100).Single();
		Assert.Equal((null, target.Neighbor, target.Distance), (cell.Building, cell.Neighbor, cell.Distance));
	}

	[Fact]
	public void OnlyNeighboursHaveAStepBetweenThem() =>
		Assert.Equal("(0,0) と (2,0) は隣接していません", Assert.Throws<ArgumentException>(() => field_.Route.CheckPassNeighbor(0, 0, 2, 0)).Message);

	/// <summary>
	/// The searches go by the costs of steps between neighbours, so these have to be worked out
	/// anew after each placing.
	/// </summary>
	private ZvBuilding Build(int modelId, int xi, int yi)
	{
		ZvBuilding building = field_.Place(modelId, xi, yi);
		field_.UpdateNeighborRouteCost();
		return building;
	}
}
