/*
 * Checks what a single cell holds and reports: stacked layers, heights, obstacles, light and its
 * saved form. Cells mostly come from a small Field, so that they can look up its models by id. The
 * restoring test writes a whole floor and reads it into a second one, which shares the field and
 * thereby its buildings.
 */
using System;
using System.Linq;
using java.io;
using Xunit;
using zorva.framework.map;
using zorva.vessa.type;

namespace Framework.Tests.Map;

public class CellTest
{
	/// <summary>
	/// A new model is made on each use, so tests don't share one.
	/// </summary>
	private static Model Hill => new() { Shapes = [new Shape(top: 10)] };
	private static Model Step => new(spaces: [0]) { Shapes = [new Shape(top: 4)] };

	[Fact]
	public void ANewCellIsEmptyAndClosed()
	{
		Cell cell = new();
		cell.Init(new Field(1, 1), -3, 4095, 7);
		Assert.Equal((-3, 4095, 7), (cell.Floor, cell.Xi, cell.Yi));
		Assert.Equal((-1, 0, null), (cell.ModelId, cell.Frame, cell.Core));
		Assert.All(cell.Neighbor, cost => Assert.Equal((1000, false), (cost.Cost, cost.OK)));
		Assert.True(cell.Depth.IsEmpty);
		Assert.Equal(-1, cell.GetSurfaceColor(0));
		(cell.Floor, cell.Xi) = (0, 5);
		Assert.Equal((0, 5, 7), (cell.Floor, cell.Xi, cell.Yi));
	}

	[Fact]
	public void ModelsLieOnTopOfEachOther()
	{
		Cell cell = new Field(1, 1)[0, 0];
		cell.PushLayer(10, 0);
		cell.PushLayer(20, 3);
		Assert.Equal([(20, 3), (10, 0)], cell.Layers.Select(layer => (layer.ModelId, layer.Frame)));
		cell.PopLayer();
		// With a layer present this replaces the top one, so 10 becomes 30 and nothing is added.
		cell.SetModelId(30, 1);
		Assert.Equal([(30, 1)], cell.Layers.Select(layer => (layer.ModelId, layer.Frame)));
		cell.PopLayer();
		// The cell is already empty, and taking away once more must leave the length at 0.
		cell.PopLayer();
		Assert.Equal(0, cell.Length);
	}

	[Fact]
	public void SpacesAddToTheHeightOfTheGround()
	{
		Field field = new(2, 2, Hill, Step, new Model(2, 1) { Shapes = [new Shape(2) { Heights = { [0] = [30, 40] } }] });
		Cell cell = field[1, 1];
		cell.PushLayer(0, 0);
		cell.PushLayer(0, 0);
		cell.PushLayer(1, 0);
		// Only one of the two hills counts, with the step on top: 10 + 4 = 14. The overlapping
		// chips list them in the same way, top first.
		Assert.Equal((14, 4), (cell.GetFloorHeight(), cell.GetGroundHeight()));
		Assert.Equal([[1, 0], [0, 0]], cell.GetOverlapChips());
		field.Place(2, 1, 1);
		// Place doesn't refresh heights. Afterwards each cell has the building's own height, 30 or
		// 40, and the layers beneath no longer add to it.
		field.UpdateFloorHeight(new Rect(0, 1, 2, 1));
		Assert.Equal((30, 40, 0), (field[0, 1].GetFloorHeight(), cell.GetFloorHeight(), cell.GetGroundHeight()));
		Assert.Equal([[2, 0]], cell.GetOverlapChips());
	}

	[Fact]
	public void ABuildingIsInTheWayWhereItSaysSo()
	{
		Shape shape = new(2);
		// Each cell has 3 x 3 parts, so column 5 of the shape is column 2 of its second cell, the
		// anchor.
		shape.Obstacle[1][5] = true;
		Field field = new(3, 3, new Model(2, 1) { Shapes = [shape] }, Step);
		field.Place(0, 2, 1);
		Assert.Equal([[false, false, false], [false, false, true], [false, false, false]], field[2, 1].GetObstacle());
		Assert.DoesNotContain(true, field[1, 1].GetObstacle().SelectMany(row => row));
		field[0, 0].PushLayer(1, 0);
		Assert.Null(field[0, 0].GetObstacle());
	}

	[Fact]
	public void LightAddsUpToWhite()
	{
		Cell cell = new() { SurfaceColor = new Color(200, 100, 50) };
		// Each channel stops at 255: 200 + 100 is cut off, while 100 + 100 and 50 + 100 are kept.
		Assert.Equal(new Color(255, 200, 150), (Color)cell.GetSurfaceColor(new Color(100, 100, 100)));
	}

	[Fact]
	public void AFloorIsRestoredWithItsCellsAndBuildings()
	{
		Field field = new(2, 2, Hill, new Model(1, 2));
		field.Mapchips[0][0] = field.Mapchips[0][1] = null!;
		field[0, 1].PushLayer(0, 7);
		field[0, 1].PushLayer(0, 10003);
		ZvBuilding building = new(field, 1, 1);
		// Another building comes first, so restoring can't succeed by simply taking the first in
		// the list.
		field.buildings_.AddRange([new ZvBuilding(), building]);
		field[1, 1].Building = building;
		ByteArrayOutputStream stream = new();
		field.GetFloor().Serialize(stream);
		// Missing cells take no bytes. The two layers of the first cell account for the 8; the
		// second cell has none.
		Assert.Equal(4 + (4 + 1 + 8 + 4) + (4 + 1 + 4), stream.ToByteArray().Length);

		ZvFloor<Cell> restored = new();
		restored.Init(field, 0, 2, 2);
		restored.Deserialize(new ByteArrayInputStream(stream.ToByteArray()));
		Assert.Null(restored.Mapchips[0][1]);
		Assert.Equal([(0, 10003), (0, 7)], restored.Mapchips[1][0].Layers.Select(layer => (layer.ModelId, layer.Frame)));
		Assert.Null(restored.Mapchips[1][0].Building);
		Assert.Same(building, restored.Mapchips[1][1].Building);
		Assert.Equal("(1,1) [-1]", restored.Mapchips[1][1].ToString());
	}

	[Fact]
	public void MoreLayersThanARecordHoldsAreRefused()
	{
		Cell cell = new Field(1, 1, Hill)[0, 0];
		cell.Layers = [.. Enumerable.Repeat(new Layer(cell, 0, 0), 127)];
		cell.Serialize(new ByteArrayOutputStream());
		// The cell itself accepts a 128th layer; the refusal comes only when it is written.
		cell.PushLayer(0, 0);
		Assert.Throws<InvalidOperationException>(() => cell.Serialize(new ByteArrayOutputStream()));
	}
}
