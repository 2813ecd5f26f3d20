/*
 * Checks the life of a building on a small map: the cells it takes, construction and other work,
 * moving, removal, balloons, saved records and extensions that a game ties to a model. Each test
 * makes its own map through MakeField. Place only sets a building down, while Build also brings
 * construction time, events and change areas. Send adds walkers with a queue task aimed at a
 * building, and Save turns a building into bytes. Worker and Kitchen play the part of game code
 * that overrides callbacks. Time passes through explicit updates or by setting the headless clock.
 */
using System;
using System.Collections.Generic;
using System.Linq;
using Host;
using Host.Headless;
using java.io;
using Xunit;
using zorva.framework.component;
using zorva.framework.map;
using zorva.framework.map.data;
using zorva.framework.map.objects;
using zorva.framework.map.script;
using zorva.framework.world.objects;
using zorva.vessa.type;
using zorva.vessa.ui;
using zorva.vessa.util;

namespace Framework.Tests.Map;

public class BuildingTest
{
	/// <summary>
	/// These ids are the positions at which MakeField hands the models to the map.
	/// </summary>
	private const int GROUND = 0;
	private const int HUT = 1;

	[Fact]
	public void ABuildingStandsOnTheCellsBeforeItsAnchor()
	{
		ZvBuilding hut = MakeField().Place(HUT, 4, 5);
		// The anchor is the last cell of the footprint: 4 - 2 + 1 = 3 and 5 - 3 + 1 = 3 give the
		// first one.
		Assert.Equal(new Rect(3, 3, 2, 3), hut.Footprint);
		Assert.Equal((4, 5), (hut.Mapchip.Xi, hut.Mapchip.Yi));
		Assert.Equal((3, 3), (hut.Mapchips[0][0].Xi, hut.Mapchips[0][0].Yi));
		Assert.Equal((new Location(3, 4, 0), new Location(4, 5, 0)), (hut.LeftTop, hut.RightBottom));
		// A hut of 2 x 3 cells has 2 * (2 + 3) = 10 cells along its sides, without the corners.
		// Each entry holds column, row and the direction that faces the hut.
		Assert.Equal(10, hut.outerQueueLocations_.Length);
		Assert.Equal([3, 2, Dir.DOWN], hut.outerQueueLocations_[0]);
		Assert.Equal([2, 3, Dir.RIGHT], hut.outerQueueLocations_[2]);
		Assert.Equal([4, 6, Dir.UP], hut.outerQueueLocations_[^1]);
	}

	[Fact]
	public void BuildingTakesItsTime()
	{
		Field field = MakeField(time: 3);
		ZvBuilding hut = field.Build(HUT, 4, 5, 0, false).Building!;
		for (int update = 0; update < 3; update++)
		{
			// The check comes before the update, so the hut must still be unfinished after two
			// updates and done after the third.
			Assert.True(hut.IsConstructing());
			field.OnUpdate();
		}
		Assert.False(hut.IsWorking());
		Assert.Equal(["start 1", "finish 1"], field.Audience.Events);
		Assert.False(field.Build(HUT, 7, 5, 0, true).IsConstructing());
	}

	[Fact]
	public void AConstructionThatIsGivenUpFreesItsCells()
	{
		Field field = MakeField(time: 3);
		ZvBuilding hut = field.Build(HUT, 4, 5, 0, false).Building!;
		Assert.False(field[2, 4].CheckRoute(Dir.RIGHT));
		// Areas noted while building are dropped, so that just those from cancelling are compared.
		field.Changes.Clear();
		field.BeginUpdate();
		hut.CancelWorking();
		field.EndUpdate();
		Assert.Equal([hut.Footprint], field.Changes);
		Assert.True(hut.IsDisposed && field[2, 4].CheckRoute(Dir.RIGHT));
		Assert.Empty(field.buildings_);
	}

	[Fact]
	public void RealTimePassesWhileNobodyPlays()
	{
		HeadlessClock clock = ((HeadlessMachine)Machine.Current).Clock;
		ZvBuilding hut = MakeField().Place(HUT, 4, 5);
		hut.StartWorking(ZvBuilding.WorkingModes.Upgrade, 5000, true);
		// A clock that is set back must not give negative time. The earlier reading becomes the
		// new base, so the next 3000 count in full although only 2000 have passed since the start.
		clock.UtcMillis -= 1000;
		hut.Update();
		Assert.Equal(0, hut.WorkingTime);
		clock.UtcMillis += 3000;
		hut.Update();
		Assert.Equal(3000, hut.WorkingTime);
		// An hour is far more than what is left, so the time stops at the 5000 asked for and the
		// work ends.
		clock.UtcMillis += 3_600_000;
		hut.Update();
		Assert.Equal((5000, false), (hut.WorkingTime, hut.IsWorking()));
	}

	[Fact]
	public void WorkCanBeFollowedByOtherWork()
	{
		Worker worker = new() { Next = (int)ZvBuilding.WorkingModes.Upgrade };
		worker.Init(MakeField(), 4, 5);
		worker.SetModelId(HUT, 0);
		worker.TakeCells();
		worker.StartWorking(ZvBuilding.RegistWork(true, true), 9, false);
		// The callback starts the next work from within the completion, so finishing must not
		// clear the mode after calling it. The upgrade shows as mode 101.
		worker.CompleteWorking();
		Assert.Equal(101, worker.WorkingMode);
		worker.CancelWorking();
		Assert.False(worker.IsWorking());
		Assert.Equal(["complete 0", "cancel"], worker.Calls);
	}

	[Fact]
	public void ABuildingThatGoesLeavesNothingBehind()
	{
		Field field = MakeField();
		ZvBuilding hut = field.Build(HUT, 4, 5, 0, true).Building!;
		field.AddDoor(hut, default, new PointF(9, 9, 0), 4, "");
		hut.SetFukidashi("a", -1, 0, Balloon.Colors.Red, BalloonObject.Styles.Up, null);
		BalloonObject balloon = hut.FukidashiObject;
		(MapObject guest, MapObject other) = (Send(field, hut), Send(field, hut));
		// The third value of the task is the row of the goal. With 4 instead of 5 it no longer
		// names the hut's anchor, so this walker must keep its task.
		other.task_.First[2]--;
		Assert.False(field[2, 4].CheckRoute(Dir.RIGHT));

		// This cell is covered by the hut but isn't its anchor; any such cell must lead to the
		// whole building.
		field.Destruct(field[3, 4]);
		Assert.True(hut.IsDisposed && balloon.IsDisposed);
		Assert.Equal((null, true, false), (guest.targetBuild_, guest.task_.Empty, other.task_.Empty));
		Assert.Empty(field.buildings_);
		Assert.Empty(field.modelTable_[HUT]);
		Assert.Null(field.GetDoor(0));
		Assert.True(field[2, 4].CheckRoute(Dir.RIGHT));
		Assert.Equal("destruct 1", field.Audience.Events[^1]);
	}

	[Fact]
	public void ABuildingMovesWithAllThatBelongsToIt()
	{
		Field field = MakeField();
		ZvBuilding hut = field.Build(HUT, 4, 5, 0, true).Building!;
		// Clearing a balloon that was never set must do no harm.
		hut.SetFukidashi(-1, 0, 0, null);
		hut.SetFukidashi("a", -1, 0, Balloon.Colors.Red, BalloonObject.Styles.Up, null);
		MapObject guest = Send(field, hut);
		field.Changes.Clear();
		field.Replace(4, 5, 5, 6, -1);
		// The cells left and the cells taken are reported as two areas, in this order, although
		// they overlap.
		Assert.Equal([new Rect(3, 3, 2, 3), new Rect(4, 4, 2, 3)], field.Changes);
		Assert.Equal((null, hut, hut), (field[3, 5].Building, field[4, 5].Building, field[5, 6].Building));
		Assert.Equal([4, 3, Dir.DOWN], hut.outerQueueLocations_[0]);
		Assert.Equal((PointF)hut.GetFukidashiPosition(), hut.FukidashiObject.Position);
		Assert.Equal((5, 6), (guest.task_.First[1], guest.task_.First[2]));

		// Turned, it lies across.
		field.Replace(5, 6, 5, 6, 10000);
		// Frame 10000 swaps width and depth while the anchor stays at (5, 6): 5 - 3 + 1 = 3 and 6
		// - 2 + 1 = 5.
		Assert.Equal(new Rect(3, 5, 3, 2), hut.Footprint);
		Assert.Equal((null, hut), (field[5, 4].Building, field[3, 5].Building));
	}

	[Fact]
	public void WhatDoesNotFitChangesNothing()
	{
		Field field = MakeField();
		ZvBuilding hut = field.Build(HUT, 4, 5, 0, true).Building!;
		// Anchored in column 0 the hut would reach column -1, and below in row 1 it would reach
		// row -1. The refusal must come before any cell is freed or taken.
		Assert.ThrowsAny<Exception>(() => field.Replace(4, 5, 0, 5, -1));
		Assert.ThrowsAny<Exception>(() => field.Build(HUT, 7, 1, 0, true));
		Assert.Equal((4, hut), (hut.xi_, field[3, 3].Building));
		Assert.Equal([hut], field.buildings_);
	}

	[Fact]
	public void ItsSurroundingsAreCounted()
	{
		Field field = MakeField();
		field.Place(HUT, 1, 5);
		ZvBuilding hut = field.Place(HUT, 4, 5);
		// One cell around the hut is a block of 4 x 5 less its own 6, which leaves 14 of ground.
		// The result is indexed by model id.
		Assert.Equal([14, 0], hut.GetAroundChips(1));
		// Two cells around, three cells of the other hut are in reach, yet it counts once.
		Assert.Equal(1, hut.GetAroundChips(2)[HUT]);
	}

	[Fact]
	public void ImportantWordsStay()
	{
		Field field = MakeField();
		ZvBuilding hut = field.Place(HUT, 4, 5);
		int[] words = [.. new[] { 1, 2 }.Select(priority => ZvFukidashi.Regist("a", Balloon.Colors.Blue, default, priority))];
		Assert.True(hut.SetFukidashi(words[1], 9, 0, null));
		BalloonObject balloon = hut.FukidashiObject;
		// A lower priority is refused and the balloon stays, whereas an equal one, as below,
		// replaces it and disposes the old.
		Assert.False(hut.SetFukidashi(words[0], 9, 0, null));
		Assert.Same(balloon, hut.FukidashiObject);
		Assert.True(hut.SetFukidashi(new Point(3, 4, 5), words[1], 9, 0, null));
		Assert.True(balloon.IsDisposed);
		Assert.Equal(hut.GetFukidashiPosition() + new PointF(3, 4, 5), hut.FukidashiObject.Position);
		// Clearing also forgets the priority, so the less important words are accepted next.
		Assert.True(hut.SetFukidashi(-1, 0, 0, null));
		Assert.True(hut.SetFukidashi(words[0], 9, 0, null));
		field.World = null;
		Assert.Throws<InvalidOperationException>(() => hut.SetFukidashi(words[1], 9, 0, null));
	}

	[Fact]
	public void ARecordOutlivesChangesOfTheModel()
	{
		Field before = MakeField(new Shape(2, 3) { Parts = [1, 2] });
		ZvBuilding hut = before.Place(HUT, 4, 5);
		hut.StartWorking(ZvBuilding.WorkingModes.Upgrade, 9, false);
		hut.Update();
		hut.SetParameter("guests", 3);
		hut.Objects[0].Frame = 7;
		hut.Objects[0].AddTask(ChipObject.Task.Wait(4));
		byte[] record = Save(hut);
		Assert.Equal(47, Save(MakeField().Place(HUT, 4, 5)).Length);

		// The model now has the same parts, fewer or more. The list follows the model, but the
		// record must be read to its end even if a part is gone, or whatever is stored behind it
		// would be read from the wrong place.
		foreach (int[] parts in new int[][] { [1, 2], [1], [1, 2, 3] })
		{
			ZvBuilding restored = new() { Map = MakeField(new Shape(2, 3) { Parts = parts }) };
			ByteArrayInputStream stream = new(record);
			restored.Deserialize(stream);
			Assert.Equal(0, stream.Available());
			Assert.Equal((4, 5, HUT, 101, 1), (restored.xi_, restored.yi_, restored.ModelId, restored.WorkingMode, restored.WorkingTime));
			Assert.Equal((3, 7, 1), (restored.GetParameter("guests", 0), restored.Objects[0].Frame, restored.Objects[0].GetTaskCount()));
			Assert.Equal(parts.Length, restored.Objects.Count);
			restored.ResetObjects();
			Assert.Equal((0, 0), (restored.GetParameter("guests", 0), restored.Objects[0].Frame));
		}
	}

	[Fact]
	public void TheGameAddsToBuildingsOfCertainModels()
	{
		Registration.Add<Kitchen>();
		Field field = MakeField();
		// The extension is chosen by the model and must be set before the building is placed.
		field.Models[HUT].typeExtension_ = typeof(Kitchen);
		ZvBuilding hut = field.Place(HUT, 4, 5);
		hut.Update();
		Assert.Equal((hut, 1), (hut.GetExtension<Kitchen>().Building, hut.GetExtension<Kitchen>().Meals));
		byte[] record = Save(hut);
		ZvBuilding restored = new() { Map = field };
		restored.Deserialize(new ByteArrayInputStream(record));
		Assert.Equal(1, restored.GetExtension<Kitchen>().Meals);

		// Here the hut has no extension to take the stored data, so reading fails with a message
		// that names the cell.
		restored = new ZvBuilding { Map = MakeField() };
		Assert.Contains("(4,5)", Assert.Throws<IllegalFileException>(() => restored.Deserialize(new ByteArrayInputStream(record))).Message);
	}

	/// <summary>Open ground, and a hut of 2 x 3 cells that nobody may enter.</summary>
	private static Field MakeField(Shape? hut = null, long time = 0)
	{
		Field field = new(
			8, 8, new Model { Shapes = [new Shape()] },
			new Model(2, 3) { Shapes = [hut ?? new Shape(2, 3, ChipStructure.Cost.Stop)] });
		field.Cover(GROUND);
		// New cells are closed to their neighbours; without this step the route checks would fail
		// even on open ground.
		field.UpdateNeighborRouteCost();
		field.Models[HUT].SetBuildInfo(time, false);
		return field;
	}

	/// <summary>Somebody who means to queue at a building.</summary>
	private static MapObject Send(Field field, ZvBuilding goal)
	{
		MapObject walker = new(field);
		walker.task_ = new MapTaskController(walker, null);
		// The goal is kept as model id and anchor, not as a reference, so a building that moves
		// has to rewrite the task.
		walker.task_.Add(new Task(MapTaskController.ID_QUEUE, [goal.ModelId, goal.xi_, goal.yi_, 0, 0]));
		return field.World.Add(walker);
	}

	private static byte[] Save(ZvBuilding building)
	{
		ByteArrayOutputStream stream = new();
		building.Serialize(stream);
		return stream.ToByteArray();
	}

	private sealed class Worker : ZvBuilding
	{
		public List<string> Calls { get; } = [];
		public int Next { get; init; }

		/// <summary>
		/// Completion always leads to new work here, so only cancelling brings the worker to rest.
		/// </summary>
		public override void OnCompleteWorking(int workingMode)
		{
			Calls.Add($"complete {workingMode}");
			StartWorking(Next, 9, false);
		}

		public override void OnCancelWorking() => Calls.Add("cancel");
	}

	public sealed class Kitchen : ZvBuildingExtension
	{
		public int Meals { get; private set; }

		public override Definition GetDefinition() => new("", HUT);

		public override void Update() => Meals++;

		/// <summary>
		/// Whatever is written here must be read back in the same order and size by Deserialize.
		/// </summary>
		public override void Serialize(OutputStream os) => StreamUtil.WriteInt(os, Meals);

		public override void Deserialize(InputStream stream) => Meals = StreamUtil.ReadInt(stream);
	}
}
