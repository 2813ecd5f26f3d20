/*
 * Checks how a map works off changes: gathered areas, borders between cells, and buildings told to
 * look around again. BeginUpdate and EndUpdate nest, and only the outermost end reports an area.
 * Border tests set up layers or a building first and then call ResetMapchipBorder, since borders
 * are worked out from the models.
 */
using System.Linq;
using Xunit;
using zorva.framework.map;
using zorva.vessa.type;

namespace Framework.Tests.Map;

public class ChangeTest
{
	[Fact]
	public void ManyChangesAreWorkedOffTogether()
	{
		Field field = new(6, 6, new Model { Shapes = [new Shape(top: 7)] });
		field.BeginUpdate();
		field.BeginUpdate();
		field.AddUpdateArea(new Rect(3, 4, 1, 1));
		field.AddUpdateArea(new Rect(1, 5, 1, 1));
		field[1, 5].PushLayer(0, 0);
		field.EndUpdate();
		Assert.Empty(field.Changes);
		Assert.True(field.IsUpdating);
		field.EndUpdate();
		// One area encloses both: columns 1 to 3 and rows 4 to 5, so 3 x 2 cells.
		Assert.Equal([new Rect(1, 4, 3, 2)], field.Changes);
		Assert.Equal((false, 7), (field.IsUpdating, field[1, 5].GetFloorHeight()));

		// One too many is a change like others, and doesn't upset those that follow.
		field.EndUpdate();
		field.BeginUpdate();
		field.BeginUpdate();
		field.EndUpdate();
		// The surplus end reports a second area but must not push the nesting below zero.
		// Otherwise two begins and an end would come to -1 + 2 - 1 = 0, and the map would no
		// longer be updating.
		Assert.Equal((2, true), (field.Changes.Count, field.IsUpdating));
	}

	[Fact]
	public void AFenceStaysWholeWhenItsNeighbourChanges()
	{
		Shape fence = new();
		fence.Borders[0][0][0] = fence.Borders[0][1][0] = fence.Borders[1][0][1] = true;
		Field field = new(3, 3, new Model { Shapes = [new Shape()] }, new Model(spaces: [0]) { Shapes = [fence] });
		field.Cover(0);
		field[1, 1].PushLayer(1, 0);
		field.ResetMapchipBorder();
		Assert.Equal([false, true, true, true], Borders(field[1, 1]));
		Assert.Equal([false, false, false, true], Borders(field[2, 1]));
		// Only the neighbour is worked out again, yet the side they share belongs to the fence and
		// must survive.
		field.ResetMapchipBorder(new Rect(2, 1, 1, 1));
		Assert.Equal([false, true, true, true], Borders(field[1, 1]));

		field[1, 1].PopLayer();
		field.ResetMapchipBorder(new Rect(1, 1, 1, 1));
		Assert.DoesNotContain(true, field.Mapchips.SelectMany(row => row).SelectMany(Borders));
	}

	[Fact]
	public void ABuildingIsFencedOnAllSides()
	{
		Shape shape = new(2, 1);
		shape.Borders[0][0] = [true, true];
		shape.Borders[0][2][0] = shape.Borders[1][1][1] = true;
		Field field = new(4, 4, new Model(2) { Shapes = [shape] });
		field.Place(0, 2, 1);
		field.ResetMapchipBorder(new Rect(1, 1, 2, 1));
		// Together the two cells carry each direction once, and the side between them stays open.
		Assert.Equal([true, false, false, true], Borders(field[1, 1]));
		Assert.Equal([false, true, true, false], Borders(field[2, 1]));
		Assert.False(field[2, 3].GetBorder(Dir.DOWN));
	}

	[Fact]
	public void OtherBuildingsNearbyLookAroundAgainOnce()
	{
		Field field = new(7, 7, new Model { Shapes = [new Shape()] }, new Model(2) { Shapes = [new Shape(2)] });
		field.Cover(0);
		ZvBuilding near = field.Place(1, 5, 3);
		ZvBuilding own = field.Place(1, 3, 3);
		field.Place(1, 6, 6);
		field[2, 3].InfluenceAround(2);
		field[3, 3].InfluenceAround(2);
		// Both calls reach the near hut, which is noted once. Their own building is left out, and
		// the one in row 6 is beyond the two cells.
		Assert.Equal([near], field.influenceBuildings_);
		Assert.NotSame(near, own);
		field.OnUpdate();
		Assert.Empty(field.influenceBuildings_);
	}

	private static bool[] Borders(Cell cell) => [.. Enumerable.Range(0, Dir.END).Select(cell.GetBorder)];
}
