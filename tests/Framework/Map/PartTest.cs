/*
 * Checks ChipObject, a part of a building, which works through a queue of tasks at each Update.
 * Watch updates a part several times and notes what is seen after each, so an expected list reads
 * as one entry for each update. Other tests ask for the frame played at a given time and read a
 * record of an early version.
 */
using System;
using System.Linq;
using java.io;
using Xunit;
using zorva.framework.map;
using zorva.framework.map.data;
using zorva.vessa.type;
using zorva.vessa.util;
using Task = zorva.framework.map.data.ChipObject.Task;

namespace Framework.Tests.Map;

public class PartTest
{
	[Fact]
	public void CommandsFollowEachOtherAtOnceUnlessTheyTakeTime()
	{
		ChipObject part = new();
		foreach (Task task in new[] { Task.SetFrame(3), Task.Wait(2), Task.SetShow(0) })
			part.AddTask(task);
		// The first update sets the frame and starts the wait, leaving two tasks. The wait lasts
		// through the second, and the third hides the part at once.
		Assert.Equal([(3, true, 2), (3, true, 2), (3, false, 0)], Watch(part, 3, () => (part.Frame, part.Show, part.GetTaskCount())));
	}

	[Fact]
	public void APartFades()
	{
		ChipObject part = new();
		part.AddTask(Task.SetAlpha(0, 4));
		// The first update only starts the fade at 255; the next four take a quarter each, rounded
		// down: 191, 127, 63, 0.
		Assert.Equal([255, 191, 127, 63, 0], Watch(part, 5, () => part.Alpha));
		Assert.Equal(0, part.GetTaskCount());
	}

	[Fact]
	public void APartCommandsItsBuilding()
	{
		ZvBuilding building = MakeBuilding();
		(ChipObject first, ChipObject second) = (building.Objects[0], building.Objects[1]);
		Task[] tasks =
		[
			Task.SetObjectFrame(9, 5), Task.SetObjectAlpha(-1, 0, 3), Task.SetObjectOffset(1, 1, 2, 3), Task.SetParameter("k", 1),
			Task.SetObjectFrame(1, 5), Task.ObjectReset(1), Task.ResetAll(), Task.SetFrame(7),
		];
		foreach (Task task in tasks)
			first.AddTask(task);
		// Four tasks run in the first update; the one for part 9, which does not exist, does
		// nothing. The second update sets frame 5 and resets it at once, so it is never seen.
		// ResetAll then clears the parameter and the rest of the queue, which is why SetFrame(7)
		// does not come.
		Assert.Equal(
			[(new Point(1, 2, 3), 0, 1, 4), (default, 0, 1, 2), (default, 0, 0, 0), (default, 0, 0, 0)],
			Watch(first, 4, () => (second.Offset, second.Frame, building.GetParameter("k", 0), first.GetTaskCount())));
		Assert.Equal(0, first.Frame);
	}

	/// <param name="frame">The first frame that is played.</param>
	[Theory]
	[InlineData(2, -1, 1, "2 2 3 3 4 4 5 5 6 6 7 7 8 8 9 9 2 2 3 3")]
	[InlineData(2, 5, 0, "2 3 4 5 2 3 4 5")]
	[InlineData(-1, 2, 0, "0 1 2 0 1 2")]
	[InlineData(10, -1, 0, "10 10 10")]
	[InlineData(4, 3, 0, "4 4 4")]
	public void PartsArePlayedByTheFramesOfTheGame(int frame, int end, int wait, string expected)
	{
		ZvBuilding building = MakeBuilding();
		ChipObject part = building.Objects[0];
		(part.original_.Frame, part.Frame, part.Play, part.PlayEnd, part.PlayWait) = (frame, frame, true, end, wait);
		int[] frames = [.. expected.Split(' ').Select(int.Parse)];
		Assert.Equal(frames, frames.Select((_, time) => part.GetPlayFrame(time)));
	}

	[Fact]
	public void OldRecordsOfPartsLackWhatCameLater()
	{
		ByteArrayOutputStream record = new();
		StreamUtil.WriteVersion(record, 1);
		Shape.WriteAll(record, 4, -1, 6);
		record.Write([1, 0, (byte)ChipObject.Layers.Back]);
		Shape.WriteAll(record, -1, 2, 99, 0);
		ChipObject part = new();
		part.Deserialize(new ByteArrayInputStream(record.ToByteArray()));
		// The record ends before any offset, which keeps its default.
		Assert.Equal(
			(4, 6, ChipObject.Layers.Back, 2, 99, default),
			(part.Id, part.Frame, part.Layer, part.PlayWait, part.Alpha, part.Offset));
	}

	/// <summary>What is seen of a part after each update.</summary>
	private static T[] Watch<T>(ChipObject part, int updates, Func<T> look) =>
	[
		.. Enumerable.Range(0, updates).Select(_ =>
		{
			part.Update();
			return look();
		}),
	];

	/// <summary>A building with two parts, whose sprite has ten frames.</summary>
	private static ZvBuilding MakeBuilding() =>
		new Field(1, 1, new Model(frames: 10) { Shapes = [new Shape { Parts = [1, 2] }] }).Place(0, 0, 0);
}
