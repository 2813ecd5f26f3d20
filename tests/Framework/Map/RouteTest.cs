/*
 * Checks what a step between neighbouring cells costs and who may take it. The fields are small
 * and filled by PushLayer, Cover or Place; UpdateNeighborRouteCost then stores the steps of each
 * cell in Neighbor, from which CheckRoute answers, so it has to run again after a change.
 * GetNeighborCost works out a single step directly.
 */
using System.Linq;
using Xunit;
using zorva.framework.map;
using zorva.framework.map.data;
using zorva.framework.map.route;
using zorva.vessa.type;
using static zorva.framework.map.data.ChipStructure.Cost;

namespace Framework.Tests.Map;

public class RouteTest
{
	[Theory]
	[InlineData(Move, 3, 3, true)]
	[InlineData(Harf, 3, 30, true)]
	[InlineData(Weak, 3, 60, true)]
	[InlineData(Stop, 3, 50, false)]
	[InlineData(None, 3, 50, false)]
	public void AStepCostsWhatTheModelsOfBothCellsSay(ChipStructure.Cost cost, int open, int expected, bool isOpen)
	{
		// An open step costs the 3 of the dearer model as it is, ten times that for Harf and
		// twenty times for Weak. Stop and None close the step and cost 50, which is also the
		// ProhibitCost in each case. Both directions must agree, though only one of the cells has
		// the special model.
		Field field = new(2, 1, Ground(Move), new Model(open: open) { Shapes = [new Shape(cost: cost)] });
		field[0, 0].PushLayer(0, 0);
		field[1, 0].PushLayer(1, 0);
		field.UpdateNeighborRouteCost();
		foreach (ZvMapChip.RouteCost step in new[] { field[0, 0].Neighbor[Dir.RIGHT], field[1, 0].Neighbor[Dir.LEFT] })
			Assert.Equal((expected, 50, isOpen), (step.Cost, step.ProhibitCost, step.OK));
		// A step out of the field is closed and costs 1000.
		Assert.Equal((1000, false), (field[0, 0].Neighbor[Dir.LEFT].Cost, field[0, 0].CheckRoute(Dir.LEFT)));
	}

	[Fact]
	public void ASpaceLeavesTheStepToWhatLiesUnderIt()
	{
		Field field = new(2, 1, Ground(Move), new Model(spaces: [0], closed: 70) { Shapes = [new Shape(cost: None)] });
		field.Cover(0);
		field[0, 0].PushLayer(1, 0);
		ZvMapChip.RouteCost step = field[0, 0].GetNeighborCost(Dir.RIGHT, false);
		// The upper model has None for its steps, but as a space it leaves them to the ground, so
		// the step is open at 1. Its closed cost of 70 still counts as the ProhibitCost.
		Assert.Equal((1, 70, 1, true), (step.Cost, step.ProhibitCost, step.PermitCost, step.OK));
		field[0, 0].PopLayer();
		field[0, 0].PopLayer();
		step = field[0, 0].GetNeighborCost(Dir.RIGHT, false);
		// With both layers gone the cell is empty, and a step from it is as closed as one out of
		// the field.
		Assert.Equal((1000, 1000, 1, false), (step.Cost, step.ProhibitCost, step.PermitCost, step.OK));
	}

	[Fact]
	public void ABuildingIsEnteredWhereItsRingIsOpen()
	{
		// Two cells wide, with a door in the lower side of the right one.
		Shape shape = new(2, 1, Stop);
		// Route has a ring of one cell around the model, so [1][2] is the right cell and [2][2]
		// the one below it. A door needs both entries, one for each way through.
		shape.Route[1][2][Dir.DOWN] = shape.Route[2][2][Dir.UP] = (int)Move;
		Field field = new(4, 3, Ground(Move), new Model(2) { Shapes = [shape] });
		field.Cover(0);
		ZvBuilding building = field.Place(1, 2, 1);
		field.UpdateNeighborRouteCost();
		Assert.True(field[2, 1].CheckRoute(Dir.DOWN));
		Assert.True(field[2, 2].CheckRoute(Dir.UP));
		// The left cell has no door, and the side of the right one is shut too.
		Assert.False(field[1, 1].CheckRoute(Dir.DOWN));
		Assert.False(field[1, 2].CheckRoute(Dir.UP));
		Assert.False(field[3, 1].CheckRoute(Dir.LEFT));

		building.WorkingMode = (int)ZvBuilding.WorkingModes.Build;
		// Only the two cells of the building are named, yet the step up from the cell below must
		// be closed as well: neighbours of the block are worked out with it. While it is being
		// built, the door doesn't open.
		field.UpdateNeighborRouteCost(1, 1, 2, 1);
		Assert.False(field[2, 2].CheckRoute(Dir.UP));
	}

	[Fact]
	public void OnlyTheCellsBesideABlockAreWorkedOut()
	{
		Field field = new(5, 5, Ground(Move));
		field.Cover(0);
		field.UpdateNeighborRouteCost(2, 2, 1, 1);
		// Neighbor[0] is the step up. None of the five cells lies in the top row, so it is open
		// wherever the costs were worked out. Cells that touch the block only at a corner are left
		// out.
		Assert.Equal(
			[(2, 1), (1, 2), (2, 2), (3, 2), (2, 3)],
			field.Mapchips.SelectMany(row => row).Where(cell => cell.Neighbor[0].OK).Select(cell => (cell.Xi, cell.Yi)));
	}

	[Fact]
	public void AGroupEntersWhereTheTargetLetsIt()
	{
		// Groups of a shape go before those of its model: the third cell has 1 and 4, not 2.
		Field field = new(
			3, 1, Ground(Move), new Model { Groups = [2], Shapes = [new Shape()] },
			new Model { Groups = [2], Shapes = [new Shape { Groups = [1, 4] }] });
		field[0, 0].PushLayer(1, 0);
		field[1, 0].PushLayer(0, 0);
		field[2, 0].PushLayer(2, 0);
		field.UpdateNeighborRouteCost();
		Assert.Null(field.GetRouteGroup(1, 0));
		Assert.Equal([2], field.GetRouteGroup(0, 0));
		Assert.Equal([1, 4], field.GetRouteGroup(2, 0));
		Assert.Equal(
			(true, false, true),
			(field[1, 0].CheckRoute(Dir.LEFT, new RouteGroup([2])), field[1, 0].CheckRoute(Dir.LEFT, new RouteGroup([1])),
				field[1, 0].CheckRoute(Dir.RIGHT, new RouteGroup([4]))));
		// Ground without groups lets anyone in, and an empty group is let in anywhere.
		Assert.True(field[0, 0].CheckRoute(Dir.RIGHT, new RouteGroup([7])));
		Assert.True(field[1, 0].CheckRoute(Dir.LEFT, new RouteGroup([])));
	}

	/// <summary>
	/// A -1 stands for all groups from 0 to 7, so the 3 beside it adds nothing. The text is sorted,
	/// whatever the order given.
	/// </summary>
	[Theory]
	[InlineData("0,1,2,3,4,5,6,7", -1, 3)]
	[InlineData("1,4", 4, 1)]
	[InlineData("")]
	public void GroupsAreKeptTogether(string expected, params int[] groups) =>
		Assert.Equal(expected, new RouteGroup(groups).ToString());

	private static Model Ground(ChipStructure.Cost cost) => new() { Shapes = [new Shape(cost: cost)] };
}
