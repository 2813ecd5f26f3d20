/*
 * Checks how the structure of a model is read from a package, how a frame finds its set and how
 * sets are turned for other directions. Hut gives a shape in which each kind of content appears
 * once and off centre, so that a wrong turn can't go unnoticed. Load writes a single model into a
 * package, reads it and returns its structure. A ChipRotation lists the first frame of each
 * direction, with -1 for one that there isn't.
 */
using System;
using System.Linq;
using Xunit;
using zorva.common.ver;
using zorva.framework.map.data;
using zorva.vessa.type;
using static zorva.framework.map.data.ChipStructure.Cost;

namespace Framework.Tests.Map;

public class StructureTest
{
	/// <summary>Two cells wide, with a wall to the right, a step in the left cell and a seat that looks out of it.</summary>
	private static Shape Hut(params (int First, int Last)[] frames)
	{
		Shape shape = new(2, 1, Stop)
		{
			Frames = frames is [] ? [(0, 999)] : frames,
			Nodes = [new() { Pos = new Point(10, 6, 5), Dir = Dir.RIGHT, Chara = 7 }],
			Parts = [3],
		};
		// Indices of Route are one higher than those of Heights because of the ring, so both
		// entries mean the left cell.
		shape.Route[1][1][Dir.UP] = (int)Harf;
		shape.Heights[0][0] = 12;
		// The lower left of the parts into which the left cell is split.
		shape.Obstacle[2][0] = true;
		shape.Borders[0][2][0] = true;
		return shape;
	}

	[Fact]
	public void StepsAreMadeByTheTypeOfWay()
	{
		ChipStructure structure = Load(new Model(2));
		ChipStructure.FrameSet set = structure.GetFrameSet(0);
		Assert.All(set.Route, row => Assert.All(row, costs => Assert.All(costs, cost => Assert.Equal(Stop, cost))));
		structure.Type = ChipStructure.RouteType.Move;
		// The set fetched before shows the new steps, as setting Type works on the sets that are
		// there. Corners of the ring touch no side of the model and stay closed.
		Assert.Equal([Stop, Stop, Stop, Stop], set.Route[0][0]);
		// Order of the directions is up, right, down, left. From a cell of the ring only the step
		// into the model opens: down from above, right from the left side.
		Assert.Equal([Stop, Stop, Move, Stop], set.Route[0][1]);
		Assert.Equal([Stop, Move, Stop, Stop], set.Route[1][0]);
		Assert.Equal([Move, Move, Move, Move], set.Route[1][1]);
		structure.Type = ChipStructure.RouteType.Stop;
		Assert.Equal([Stop, Stop, None, Stop], set.Route[0][1]);
		// Index 1 leads from the left cell to the right one, so steps inside the model are Harf
		// while those that leave it are Move.
		Assert.Equal([Move, Harf, Move, Move], set.Route[1][1]);
		structure.Type = ChipStructure.RouteType.Custom;
		// Custom makes no steps of its own; those made for Stop remain.
		Assert.Equal([Move, Move, Move, Harf], set.Route[1][2]);
	}

	[Fact]
	public void AStructureIsReadFromItsPackage()
	{
		ChipStructure structure = Load(new Model(2, rotation: TwoWays) { Shapes = [Hut()], Capacity = 3 });
		Assert.Equal((true, false, 3), (structure.Passing, structure.InPriority, structure.UsageCapacity));
		Assert.Equal((ChipStructure.BlindStyles.Half, 10, 40), (structure.BlindStyle, structure.BlindX, structure.BlindH));
		ChipStructure.FrameSet set = structure.GetFrameSet(0);
		Assert.Equal((Harf, 12, true), (set.Route[1][1][Dir.UP], set.Height[0][0], set.Obstacle[2][0]));
		Assert.Equal((3, ChipObject.Layers.Front, true), (set.Objects[0].Id, set.Objects[0].Layer, set.Objects[0].Show));
		// A grid in which nothing is blocked is not kept at all.
		Assert.Null(Load(new Model { Shapes = [new Shape()] }).GetFrameSet(0).Obstacle);
	}

	[Fact]
	public void GridsOfAnotherSizeAreLeftOut()
	{
		ChipStructure.FrameSet set = Load(new Model(1, 2) { Shapes = [Hut()] }).GetFrameSet(0);
		// The hut is 2 x 1 and the model 1 x 2, so the written grids don't fit and the plain ones
		// stay. Nodes and parts have no grid and are kept.
		Assert.Equal([[0], [0]], set.Height);
		Assert.Equal(Stop, set.Route[1][1][Dir.UP]);
		Assert.Equal((1, 1), (set.UsageNodes.Length, set.Objects.Length));
	}

	[Theory]
	[InlineData(5, 2)]
	[InlineData(4, 1)]
	[InlineData(10004, 1)]
	[InlineData(20, 0)]
	public void AFrameFindsItsSet(int frame, int expected)
	{
		// Each height is the number of the set, which tells them apart. Frame 5 lies in all three
		// ranges and takes the one made for it alone; 10004 is the mirrored frame 4.
		ChipStructure structure = Load(Sets((0, 999), (3, 8), (5, 5)));
		Assert.Equal(expected, structure.GetFrameSet(frame).Height[0][0]);
		// The same ranges in another order give the same set, now with number 1.
		Assert.Equal(1, Load(Sets((0, 999), (5, 5), (3, 8))).GetFrameSet(5).Height[0][0]);
	}

	[Fact]
	public void TheSecondOfTwoDirectionsIsAMirror()
	{
		ChipStructure structure = Load(new Model(2, rotation: TwoWays) { Shapes = [Hut()] });
		Assert.Equal([false, true, true], new[] { 3, 4, 10000 }.Select(structure.IsFlip));
		ChipStructure.FrameSet set = structure.GetFrameSet(4);
		Assert.Same(set, structure.GetFrameSet(10000));
		// Mirroring swaps rows and columns, so the model of 2 x 1 becomes one of 1 x 2. Up turns
		// into left, and right into down.
		Assert.Equal([[12], [0]], set.Height);
		Assert.Equal((4, 3, Harf), (set.Route.Length, set.Route[0].Length, set.Route[1][1][Dir.LEFT]));
		Assert.True(set.Obstacle[0][2]);
		Assert.True(set.Borders[2][0][1]);
		Assert.Single(set.Borders.SelectMany(row => row).SelectMany(corner => corner), isClosed => isClosed);
		ChipStructure.ChipNode node = set.UsageNodes[0][0];
		// Across the width of a cell, 64 - 10 makes 54; the height of 5 stays. The Chara is
		// dropped.
		Assert.Equal((new Point(54, 6, 5), Dir.DOWN, -1), (node.Pos, node.Dir, node.Chara));
		Assert.Equal(3, set.Objects[0].Id);
	}

	/// <summary>Also where some frames have a set of their own. One for the second direction is as that direction shows it.</summary>
	[Fact]
	public void EverySetOfTwoDirectionsHasItsMirror()
	{
		ChipStructure structure = Load(new Model(2, rotation: TwoWays) { Shapes = [Hut(), Hut((5, 6)), Hut((7, 7))] });
		foreach ((int frame, bool isFlip) in new[] { (0, false), (4, true), (5, true), (7, false) })
		{
			// The position of the node shows which form a set has: 10 as written, 54 mirrored. It
			// must agree with IsFlip for each frame.
			Assert.Equal((isFlip, isFlip ? 54 : 10), (structure.IsFlip(frame), structure.GetFrameSet(frame).UsageNodes[0][0].Pos.X));
			Assert.Single(structure.GetFrameSet(frame).Objects);
		}
	}

	[Theory]
	[InlineData(4, 0, 0, 52, 5, Dir.DOWN, 2, 0, 1)]
	[InlineData(8, 1, 0, 22, 10, Dir.LEFT, 0, 0, 0)]
	[InlineData(12, 0, 1, 44, 11, Dir.UP, 0, 0, 1)]
	public void AModelOfFourDirectionsTurnsWithAllThatIsInIt(
		int frame, int xi, int yi, int x, int y, int dir, int wallRow, int wallColumn, int wallEdge)
	{
		ChipStructure.FrameSet set = Load(new Model(2, rotation: FourWays) { Shapes = [Hut()] }).GetFrameSet(frame);
		Assert.Equal(12, set.Height[yi][xi]);
		// Each direction has four frames, so frame / 4 is the number of quarter turns. A step
		// written for up is then found at index 1, 2 or 3.
		Assert.Equal(Harf, set.Route[yi + 1][xi + 1][frame / 4]);
		Assert.Equal((new Point(x, y, 5), dir), (set.UsageNodes[0][0].Pos, set.UsageNodes[0][0].Dir));
		Assert.True(set.Borders[wallRow][wallColumn][wallEdge]);
		// Parts are kept by a mirror but not by a turn.
		Assert.Empty(set.Objects);
	}

	[Fact]
	public void EachSetTurnsByItself()
	{
		Model model = Sets((0, 999), (6, 7));
		ChipStructure structure = Load(new Model(rotation: FourWays) { Shapes = model.Shapes });
		// Frame 6 has a set of its own, 4 and 5 share the general one. Each is turned as a whole,
		// and only once, so 4 and 5 get the same object.
		Assert.Equal([0, 1, 0], new[] { 4, 6, 5 }.Select(frame => structure.GetFrameSet(frame).Height[0][0]));
		Assert.Same(structure.GetFrameSet(4), structure.GetFrameSet(5));
	}

	[Fact]
	public void ADamagedFileLeavesNoStructures()
	{
		Shape damaged = new() { Nodes = [new() { Type = (ChipStructure.NodeType)2 }] };
		Package package = new([new Model { Shapes = [new Shape()] }, new Model { Shapes = [damaged] }]);
		// The first model is sound, but a node of type 2 in the second makes the load throw, and
		// then not even the first may remain.
		Assert.ThrowsAny<Exception>(package.Load);
		Assert.Empty(ChipStructure.Data(package.Folder));
		Assert.Equal(3, ToolVersions.MapEditor.Version);
	}

	private static ChipRotation TwoWays => new() { Frames = [0, 4, -1, -1] };

	private static ChipRotation FourWays => new() { Frames = [0, 4, 8, 12] };

	/// <summary>A model with several sets, each as high as its number.</summary>
	private static Model Sets(params (int First, int Last)[] ranges) =>
		new() { Shapes = [.. ranges.Select((range, i) => new Shape(top: i) { Frames = [range] })] };

	private static ChipStructure Load(Model model) => ChipStructure.Data(new Package([model]).Load().Folder)[0];
}
