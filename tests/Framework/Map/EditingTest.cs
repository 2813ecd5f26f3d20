/*
 * Checks what editing does to a map: building, moving and removing models, the lists of buildings
 * kept for lookup, and the random choice of frames. Further tests cover screen directions and the
 * view range. Most start from MakeField, a map of 7 x 4 cells covered with grass, and compare the
 * layers of cells through GetModels, top first. Bomb is an extension that removes its own building
 * during an update.
 */
using System.Collections.Generic;
using System.Linq;
using java.io;
using Xunit;
using zorva.framework.map;
using zorva.framework.map.data;
using zorva.framework.util;
using zorva.vessa.type;

namespace Framework.Tests.Map;

public class EditingTest
{
	private const int GRASS = 0;
	private const int HUT = 1;
	private const int CARPET = 2;
	private const int FLOWERS = 3;

	[Fact]
	public void SomeFramesAreDrawnByLot()
	{
		Field field = MakeField();
		// Each pair is a frame and its weight, so 7 is drawn three times in four, about 300 of
		// 400. The 10000 passed in is added to the drawn frame.
		field.Models[FLOWERS].random_ = [[5, 1], [7, 3]];
		ZvUtil.SetRandomSeed(1);
		Dictionary<int, int> frames = Enumerable.Range(0, 400).Select(_ => field.Build(FLOWERS, 1, 1, 10000, true).Frame).CountBy(frame => frame).ToDictionary();
		Assert.Equal([10005, 10007], frames.Keys.Order());
		Assert.InRange(frames[10007], 270, 330);

		field.IsLoading = true;
		// While loading, a given frame stands as it is, but without one a frame is still drawn.
		Assert.Equal(2, field.Build(FLOWERS, 1, 1, 2, true).Frame);
		Assert.True(field.Build(FLOWERS, 1, 1, true).Frame is 5 or 7);
	}

	[Fact]
	public void SpacesLieOnWhatIsThere()
	{
		Field field = MakeField();
		field.Build(CARPET, 1, 1, true);
		Assert.Equal([CARPET, GRASS], GetModels(field[1, 1]));
		field.Build(FLOWERS, 1, 1, true);
		// The flowers take the place of the carpet, not of the grass beneath it.
		Assert.Equal([FLOWERS, GRASS], GetModels(field[1, 1]));
		field.Changes.Clear();
		field.Replace(1, 1, 2, 1, -1);
		Assert.Equal([GRASS], GetModels(field[1, 1]));
		// A move replaces the grass at the goal. Removing the flowers later leaves the cell bare,
		// and it is filled again from the map's default ground.
		Assert.Equal([FLOWERS], GetModels(field[2, 1]));
		Assert.Equal([new Rect(1, 1, 1, 1), new Rect(2, 1, 1, 1)], field.Changes);
		field.Destruct(field[2, 1]);
		Assert.Equal([GRASS], GetModels(field[2, 1]));
	}

	/// <param name="to">A column in the row of the hut's anchor, which lies in column 2.</param>
	/// <param name="expected">What the cells of the row hold then.</param>
	[Theory]
	[InlineData(2, "0 1/0 1/20 0 1/0 1/0 0")]
	[InlineData(1, "1/0 1/20 0 0 1/0 1/0 0")]
	[InlineData(5, "0 0 0 0 1/0 1/20 0")]
	public void AllThatLiesOnACellMoves(int to, string expected)
	{
		Field field = MakeField();
		field[2, 2].Layers = [new Layer(field[2, 2], CARPET, 0), new Layer(field[2, 2], GRASS, 0)];
		ZvBuilding hut = field.Build(HUT, 2, 2, true).Building!;
		field.Build(HUT, 5, 2, true);
		field.ReplaceAll(2, 2, to, 2);
		// Cells are separated by spaces, "1/" marks a building, and the ids follow top first: "20"
		// is carpet on grass, not model twenty. Moving to column 1 overlaps the hut's old cells,
		// and moving to column 5 removes the hut that stood there.
		Assert.Equal(expected, string.Join(' ', Enumerable.Range(0, 7).Select(xi =>
			$"{(field[xi, 2].Building == null ? "" : "1/")}{string.Concat(GetModels(field[xi, 2]))}")));
		Assert.Same(hut, field[to, 2].Building);
	}

	[Fact]
	public void BuildingsAreListedByTheirModels()
	{
		Field field = MakeField();
		Assert.Equal((0, -1), (field.GetModelNum(HUT, false), field.GetModelNum(GRASS, false)));
		((Model)field.Models[HUT].ChipModel).flag_ = 6;
		field.Models[HUT].SetBuildInfo(9, false);
		ZvBuilding[] huts = [field.Build(HUT, 2, 2, true).Building!, field.Build(HUT, 5, 2, false).Building!];
		// The argument is a bit mask: 6 contains 2 but not 1, so asking for 1 finds nothing.
		Assert.Equal(huts, field.GetBuildings(2));
		Assert.Equal(huts, field.GetTypeMapChips(0));
		// The same array comes back until the buildings change; after the removal below a new list
		// is needed.
		Assert.Same(field.GetBuildings(2), field.GetBuildings(2));
		Assert.Empty(field.GetBuildings(1));
		// The second hut is still under construction, so it is left out when the last argument is
		// true.
		Assert.Equal((2, 1), (field.GetModelNum(HUT, false), field.GetModelNum(HUT, true)));
		field.Destruct(field[1, 2]);
		Assert.Equal([huts[1]], field.GetBuildings(2));
	}

	[Fact]
	public void ABuildingMayTakeItselfAway()
	{
		Registration.Add<Bomb>();
		Field field = MakeField();
		foreach (int xi in new[] { 1, 3, 5 })
		{
			// The extension is taken from the model when a building is made, so only the middle
			// hut gets one.
			field.Models[HUT].typeExtension_ = xi == 3 ? typeof(Bomb) : null;
			field.Build(HUT, xi, 2, true).Building!.Objects = [new ChipObject()];
		}
		ZvBuilding[] huts = field.GetBuildings();
		ChipObject last = huts[2].Objects[0];
		last.AddTask(ChipObject.Task.SetFrame(8));
		// The middle hut leaves the list while it is being updated; the last must still get its
		// turn and run its task.
		field.OnUpdate();
		Assert.Equal([huts[0], huts[2]], field.GetBuildings());
		Assert.Equal(8, last.Frame);
	}

	[Theory]
	[InlineData(0, 0, -1)]
	[InlineData(3, -1, Dir.UP)]
	[InlineData(1, 1, Dir.RIGHT)]
	[InlineData(-1, 1, Dir.DOWN)]
	[InlineData(-3, -1, Dir.LEFT)]
	[InlineData(2, 0, Dir.RIGHT)]
	public void AWayOnTheScreenHasADirection(float x, float y, int expected) =>
		Assert.Equal(expected, MakeField().GetDirect(x, y));

	[Fact]
	public void TheViewGoesAsFarAsTheLand()
	{
		Field field = MakeField();
		field.Lot[1, 1] = field.Lot[3, 2] = true;
		field.SetViewRange(field.Lot, new Padding(1, 2, 3, 4));
		// The view encloses the block of columns 1 to 3 and rows 1 to 2, corner cells included: x
		// from -32 to 128, y from 32 to 112. The padding makes the width 160 + 1 + 3 and the
		// height 80 + 2 + 4.
		Assert.Equal(new Rect(-33, 30, 164, 86), field.ViewRange);
	}

	private static int[] GetModels(Cell cell) => [.. cell.Layers.Select(layer => layer.ModelId)];

	/// <summary>Grass with a hut of 2 x 1 cells to build, a carpet that lies on other things, and flowers that don't.</summary>
	private static Field MakeField()
	{
		Field field = new(
			7, 4, new Model { Shapes = [new Shape()] }, new Model(2) { Shapes = [new Shape(2)] },
			new Model(spaces: [0]) { Shapes = [new Shape()] }, new Model { Shapes = [new Shape()] }) { Ground = GRASS };
		field.Cover(GRASS);
		return field;
	}

	/// <summary>Takes away the building that it belongs to.</summary>
	public sealed class Bomb : ZvBuildingExtension
	{
		public override Definition GetDefinition() => new("", HUT);

		public override void Update() => ((Field)Map).Destruct((Cell)Building.Mapchip);

		public override void Serialize(OutputStream os)
		{
		}

		public override void Deserialize(InputStream stream)
		{
		}
	}
}
