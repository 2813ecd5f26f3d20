using System.Collections.Generic;
using Framework.Tests.Map;
using Xunit;
using zorva.framework.map.route;
using zorva.vessa.type;

namespace Framework.Tests.World;

/// <summary>The cheapest ways over a map. Steps over the floor cost 1.</summary>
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
		Assert.Equal((expected, cost, 4), (Show(goal), goal.Cost, goal.Dist));
	}

	/// <param name="closed">What a step through the building costs.</param>
	[Theory]
	[InlineData(5, "1,0 2,0 3,0", 62)]
	[InlineData(10, "1,0 1,1 1,2 1,3 2,3 3,3 3,2 3,1 3,0", 90)]
	public void AWayLeadsThroughABuildingOnlyWhenTheOtherIsLong(int closed, string expected, int cost)
	{
		Field field = MakeField(5, 4, new Model(1, 3, closed: closed) { Shapes = [new Shape(1, 3)], IsPassing = false });
		field.Place(1, 2, 2);
		field.UpdateNeighborRouteCost();
		RouteNode goal = field.Route.Update(null, 1, 0, 3, 0, -1);
		Assert.Equal((expected, cost), (Show(goal), goal.Cost));
	}

	private static Field MakeField(int width, int height, params Model[] models)
	{
		Field field = new(width, height, [new Model(closed: 1) { Shapes = [new Shape()] }, .. models]);
		field.Cover(0);
		field.UpdateNeighborRouteCost();
		return field;
	}

	private static string Show(RouteNode goal)
	{
		List<string> cells = [];
		for (RouteNode node = goal; node != null; node = node.From)
			cells.Insert(0, $"{node.Xi},{node.Yi}");
		return string.Join(' ', cells);
	}
}
