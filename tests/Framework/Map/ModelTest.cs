/*
 * Checks what a ModelCore derives from the numbers of its model: turns, sizes, spaces and the
 * places for users. Most of it needs only MakeCore; nodes and queues come from the structures, so
 * that test loads a whole Package. Frame numbers from 10000 on are the flipped frames.
 */
using System.Linq;
using Xunit;
using zorva.framework.map.data;
using zorva.vessa.type;

namespace Framework.Tests.Map;

public class ModelTest
{
	[Theory]
	[InlineData(1, 1, false)]
	[InlineData(2, 1, true)]
	[InlineData(1, 2, true)]
	public void ModelsOfSeveralCellsAreBuildings(int width, int height, bool isBuilding) =>
		Assert.Equal(isBuilding, new Model(width, height).MakeCore().Check(ModelCore.Flags.Building));

	[Fact]
	public void AModelTurnsWithItsFrames()
	{
		ModelCore core = new Model(2, 1, rotation: Rotation(-1, 0, 4, -1, -1)).MakeCore();
		// Each entry is the frame at which a turn begins: frames 0 to 3 belong to turn 0, those
		// from 4 on to turn 1. Entries of -1 are turns the model lacks, which leaves two.
		Assert.Equal([0, 0, 1, 1], new[] { 0, 3, 4, 5 }.Select(core.GetRotation));
		Assert.Equal((0, 2, true), (core.GetRotationBase(), core.GetRotationNum(), core.CheckRotate()));
		// Width and height are swapped by turn 1, as for frame 5, and by flipping, as for 10002,
		// which is frame 2 of turn 0.
		Assert.Equal([new(2, 1), new(1, 2), new(1, 2)], new[] { 2, 5, 10002 }.Select(core.GetSize));

		ModelCore still = new Model(2, 1).MakeCore();
		Assert.Equal((-1, -1, 0), (still.GetRotation(5), still.GetRotationBase(), still.GetRotationNum()));
		Assert.Equal([new(2, 1), new(1, 2)], new[] { 5, 10005 }.Select(still.GetSize));
	}

	[Theory]
	[InlineData(3, 0, 3)]
	[InlineData(-1, 3, 2)]
	[InlineData(-1, -1, 2)]
	public void TheBaseIsGivenOrThatOfTheDefaultFrame(int priority, int frame, int expected)
	{
		// Turn 1 begins at frame 8 and turn 2 at frame 2, so the starts need not rise. Default
		// frame 3 lies between them and gives turn 2, unless a priority is set, which comes first.
		ModelCore core = new("", new Model(), 0, -1, [frame], 1, 1, null, Rotation(priority, -1, 8, 2, -1));
		Assert.Equal(expected, core.GetRotationBase());
	}

	[Fact]
	public void SpacesAreFramesOfTheSprite()
	{
		ModelCore core = new Model(frames: 5, spaces: [3, 9]).MakeCore();
		// Frame 9 is listed but the sprite ends at 4, so it is no space; flipping does not matter.
		// A list of -1 makes all frames of the sprite spaces, and a model without frames counts as
		// one throughout this check.
		Assert.Equal([3, 10003], new[] { 0, 3, 5, 9, 10003, 10004 }.Where(core.CheckSpace));
		Assert.Equal([4, 10000], new[] { 4, 5, 10000 }.Where(new Model(frames: 5, spaces: [-1]).MakeCore().CheckSpace));
		Assert.True(new Model(frames: 0).MakeCore().CheckSpace(7));
	}

	[Fact]
	public void ATurnFitsIntoACellOfATable()
	{
		Assert.Equal("////////////AA==", new ChipRotation().Pack());
		ChipRotation rotation = new();
		rotation.UnPack(Rotation(2, 0, 4, -1, 10004).Pack());
		Assert.Equal((2, "0,4,-1,10004"), (rotation.Priority, string.Join(",", rotation.Frames)));
	}

	[Theory]
	[InlineData(-1, 3)]
	[InlineData(2, 2)]
	[InlineData(5, 3)]
	public void AGroupServesAsManyAsItHasPlacesFor(int capacity, int expected)
	{
		Shape shape = new()
		{
			Nodes =
			[
				Node(ChipStructure.NodeType.Usage, 0, 0), Node(ChipStructure.NodeType.Usage, 0, 2),
				Node(ChipStructure.NodeType.Queue, 1, 0),
			],
			Queue = [new ChipStructure.QueueData(0) { Interval = 9 }],
		};
		Package package = new Package([new Model { Capacity = capacity, Shapes = [shape] }, new Model()]).Load();
		ModelCore core = ModelCore.Data(package.Folder)[0];
		// The number of nodes is the highest id plus one: ids 0 and 2 make three, and asking for
		// the gap at 1 gives null. A capacity lowers this number but never raises it, and -1 sets
		// no limit.
		Assert.Equal((1, 3, expected), (core.GetNodeGroupNum(0), core.GetUsageNodeNum(0, 0), core.GetUsageCapacity(0, 0)));
		Assert.Equal(new Point(10, 4, 2), core.GetUsageNode(0, 0, 2).Pos);
		Assert.Null(core.GetUsageNode(0, 0, 1));
		Assert.Null(core.GetUsageNodes(0, 1));
		Assert.Equal((0, 1), (core.GetQueueNodeNum(0, 0), core.GetQueueNodeNum(0, 1)));
		Assert.Equal(9, core.GetQueueData(0, 0).Interval);
		Assert.Null(core.GetQueueData(0, 1));
		// A model without a structure answers with 0.
		Assert.Equal(0, ModelCore.Data(package.Folder)[1].GetUsageCapacity(0, 0));
	}

	private static ChipStructure.ChipNode Node(ChipStructure.NodeType type, int group, int id) =>
		new() { Type = type, Group = group, Id = id, Pos = new Point(10, 4, 2) };

	private static ChipRotation Rotation(int priority, params int[] frames) => new() { Frames = frames, Priority = priority };
}
