/*
 * Checks how a world numbers, updates, removes, saves and places its objects. Most tests add
 * Things that share the list calls_, let Run do one update and compare the calls in it. Save and
 * Load go through byte arrays, and objects are read by means of the types that the static
 * constructor registers. It runs once, before the first test of this class.
 */
using System;
using System.Collections.Generic;
using Framework.Tests.Map;
using java.io;
using Xunit;
using zorva.framework.component;
using zorva.framework.world.objects;
using zorva.vessa.type;
using zorva.vessa.util;

namespace Framework.Tests.World;

/// <summary>What worlds do with their objects.</summary>
public class WorldTest
{
	private readonly WorldComponent world_ = new("");
	private readonly List<string> calls_ = [];

	static WorldTest()
	{
		// A registered type comes with the function that makes it, which gets the map. Loading
		// relies on this to make the objects of a record.
		Registration.AddObject(map => new Thing(map));
		Registration.AddObject(_ => new Field());
	}

	[Fact]
	public void ObjectsAreFoundByTheirNumbersAndTypes()
	{
		(Thing first, Thing second, Thing third) = (Add("a"), Add("b"), world_.Add(new Thing { Id = 7 }));
		// A number set beforehand is kept and doesn't move the count, so the next one is 2 and not
		// 8.
		Assert.Equal((0, 1, 7), (first.Id, second.Id, third.Id));
		Assert.Equal(2, Add("c").Id);
		Assert.Same(second, world_.GetObject(1));
		Assert.Null(world_.GetObject<BalloonObject>(1));
		Assert.Null(world_.GetObject<BalloonObject>());
		second.Id = -1;
		Assert.Null(world_.GetObject(-1));

		Thing[] all = world_.GetObjects<Thing>();
		// The array is kept between calls as long as the objects stay the same. The end of one
		// makes a new array necessary.
		Assert.Same(all, world_.GetObjects<Thing>());
		Assert.Same(first, world_.GetObject<Thing>());
		first.Dispose();
		Assert.Equal(all[1..], world_.GetObjects<Thing>());
		Assert.Same(second, world_.GetObject<Thing>());
		Assert.Null(world_.GetObject(0));
	}

	[Fact]
	public void AllAreControlledBeforeAnyIsUpdated()
	{
		Thing first = Add("a");
		Add("b");
		// c is added while a is updated, and d while c is. Newcomers wait until the objects
		// already there are through, and are then controlled and updated within the same call.
		first.Updating = () => Add("c").Updating = () => Add("d");
		calls_.Clear();
		Run();
		Assert.Equal(
			["control a", "control b", "update a", "come c", "update b", "control c", "update c", "come d", "control d", "update d"],
			calls_);
		calls_.Clear();
		world_.IsPlaying = false;
		Run();
		Assert.Empty(calls_);
	}

	[Fact]
	public void WhoeverEndsIsSkippedAndThenDropped()
	{
		Thing first = Add("a");
		Thing second = Add("b");
		Thing third = Add("c");
		first.Updating = () =>
		{
			second.Dispose();
			second.Dispose();
			third.Destroy();
		};
		calls_.Clear();
		Run();
		// b and c were controlled but end before their turn, so they aren't updated. A second
		// Dispose does nothing more. They are dropped after the updates, the last one first.
		Assert.Equal(["control a", "control b", "control c", "update a", "end b", "end c", "go c", "go b"], calls_);
		Assert.Equal([first], world_.Objects);
	}

	[Theory]
	[InlineData(-5, 0, 0, 2)]
	[InlineData(5, 0, 7, 5)]
	[InlineData(30, 0, 20, 18)]
	[InlineData(0, -900, 2, 900)]
	public void SpeedEndsAtTheBorders(float x, float y, float left, float moved)
	{
		// The thing starts at 2 with borders at 0 and 20. A speed of 30 takes it to 20, and 18 is
		// what counts as moved. No border is set for y, so -900 is gone in full.
		world_.SetBorder(WorldComponent.Border.Left, 0);
		world_.SetBorder(WorldComponent.Border.Right, 20);
		Thing thing = world_.Add(new Thing(flags: WorldObject.Flags.Update));
		thing.Position.X = 2;
		thing.Speed = new PointF(x, y, 0);
		Run();
		Assert.Equal((left, y, moved, 2), (thing.Position.X, thing.Position.Y, thing.MoveDistance, thing.LastPosition.X));
	}

	[Fact]
	public void AMoveGoesNoFartherThanItMay()
	{
		Thing thing = Add("");
		// The goal is 5 away and 3 are allowed, so it gets to 3/5 of the way, 1.8 and 2.4. The
		// next move does the remaining 2, and the distances add up to 5.
		Assert.False(thing.Move(3, 4, 3));
		Assert.Equal((1.8f, 2.4f, 3), (thing.Position.X, thing.Position.Y, thing.MoveDistance));
		Assert.True(thing.Move(3, 4, 3));
		Assert.Equal((3, 4, 5), (thing.Position.X, thing.Position.Y, thing.MoveDistance));
		// NaN lets it go 1 unit. After the moves with -1 and 0 it stands at the goal, and the
		// distance is still 6.
		Assert.False(thing.Move(3, 9, float.NaN));
		Assert.Equal((5, 6), (thing.Position.Y, thing.MoveDistance));
		Assert.True(thing.Move(100, 0, -1));
		Assert.True(thing.Move(100, 0, 0));
		Assert.Equal((100, 6), (thing.Position.X, thing.MoveDistance));
	}

	[Fact]
	public void FrictionTakesSpeed()
	{
		Thing thing = Add("");
		thing.Speed = new PointF(4, 2, 8);
		thing.Friction = 0.25f;
		thing.Control();
		// A quarter of the speed is taken on each axis: 4, 2 and 8 become 3, 1.5 and 6.
		Assert.Equal(new PointF(3, 1.5f, 6), thing.Speed);
		thing.Friction = 1;
		thing.Control();
		Assert.Equal(default, thing.Speed);
	}

	[Fact]
	public void AWorldComesBackAsItWasSaved()
	{
		// This one has just the flag for updates and isn't saved, and neither is the one that is
		// disposed below. So the copy holds a single object, with the number 1.
		world_.Add(new Thing(flags: WorldObject.Flags.Update));
		Thing guest = Add("");
		guest.Position = new PointF(1, 2, 3);
		guest.AddBoundingCylinder(new PointF(1, 0, 0), 4, 5);
		guest.AddBoundingLine(default, new PointF(0, 9, 0));
		guest.UpdateBoundings();
		Thing gone = Add("");
		world_.SetBorder(WorldComponent.Border.Right, 5000);
		world_.Camera.Zoom = 150;
		world_.SetCursor(700, 300);
		gone.Dispose();

		WorldComponent copy = Load(Save(world_));
		Thing read = Assert.IsType<Thing>(Assert.Single(copy.Objects));
		Assert.Equal((1, guest.Position, copy), (read.Id, read.Position, read.World));
		Assert.Equal(Save(guest), Save(read));
		Assert.Equal(
			(world_.Camera.Position, 150, world_.Cursor, 5000), (copy.Camera.Position, copy.Camera.Zoom, copy.Cursor, copy.GetBorder(WorldComponent.Border.Right)));
		// A border that was never set is NaN, and stays so in the copy.
		Assert.True(float.IsNaN(copy.GetBorder(WorldComponent.Border.Left)));
		// The count of numbers is saved too: 0 to 2 were given out, though two of their owners are
		// missing.
		Assert.Equal(3, copy.Add(new Thing()).Id);
		copy.Update(true);
		// Loading doesn't tell an object that it has come into a world, so its calls begin with
		// this update.
		Assert.Equal(["control ", "update "], read.Calls);
	}

	[Fact]
	public void RecordsHaveTheirSizes()
	{
		Assert.Equal(80, Save(world_).Length);
		Thing thing = Add("");
		Assert.Equal(101 + sizeof(int), Save(thing).Length);
		thing.AddBoundingCylinder(default, 1, 1);
		thing.AddBoundingLines([default, default]);
		// Two points add 2 * 12 bytes, three floats for each. Saves made earlier can be read only
		// as long as these sizes hold.
		Assert.Equal(101 + sizeof(int) + 1 + 64 + 1 + 48 + 2 * 12, Save(thing).Length);
	}

	/// <summary>A save may make nothing but objects of worlds, and none is written that couldn't be read again.</summary>
	[Fact]
	public void OnlyRegisteredObjectsAreSavedAndLoaded()
	{
		world_.Add(new Unknown());
		// The type was never registered, so writing fails already, and not a later reading.
		Assert.Throws<ArgumentException>(() => Save(world_));
		foreach (string name in new[] { "game.Nobody", "zorva.vessa.type.Point" })
		{
			ByteArrayOutputStream stream = new();
			// The record of an empty world has 80 bytes. Its last four are replaced by a count of
			// one object, followed by the name of its type. The first name belongs to nothing, the
			// second to a type that isn't an object of a world.
			stream.Write(Save(new WorldComponent("")).AsSpan(0, 76));
			StreamUtil.WriteInt(stream, 1);
			StreamUtil.WriteString(stream, name);
			StreamUtil.WriteInt(stream, 1);
			Assert.Throws<IllegalFileException>(() => Load(stream.ToByteArray()));
		}
	}

	[Theory]
	[InlineData(0, 50)]
	[InlineData(int.MinValue, 50)]
	[InlineData(900, 200)]
	public void ASavedZoomKeepsItsLimits(int saved, int zoom)
	{
		byte[] record = Save(world_);
		record.AsSpan(32, 4).Clear();
		// The zoom lies at byte 32, with the highest byte first. It is written there directly, and
		// reading brings it into the range from 50 to 200.
		System.Buffers.Binary.BinaryPrimitives.WriteInt32BigEndian(record.AsSpan(32), saved);
		Assert.Equal(zoom, Load(record).Camera.Zoom);
	}

	/// <summary>Each world sorts by its own map.</summary>
	[Fact]
	public void DepthsAreThoseOfTheWorldsOwnMap()
	{
		// Without a map the y alone is the depth.
		Assert.Equal(70, world_.DepthMethod(3, 70));
		Field small = Adopt(new Field(4, 4, new Package([], delux: false)));
		Field large = Adopt(new Field(9, 9, new Package([])));
		Assert.Equal(small.GetDepthPosition(3, 70, 0), small.World.DepthMethod(3, 70));
		Assert.Equal(large.GetDepthPosition(3, 70, 0), large.World.DepthMethod(3, 70));
		// Both maps are there at once, so a method shared by the worlds would give the same depth
		// twice.
		Assert.NotEqual(small.World.DepthMethod(3, 70), large.World.DepthMethod(3, 70));

		static Field Adopt(Field field) => new WorldComponent("").Add(field);
	}

	[Fact]
	public void PlacesOnTheScreenFollowTheView()
	{
		world_.Camera.Position = new PointF(100, 50, 0);
		world_.Camera.Zoom = 200;
		// Read back after the zoom is set, so that the numbers below hold wherever the camera then
		// stands.
		PointF corner = world_.Camera.Position;
		Assert.Equal(new PointF(20, 40, 0), world_.GetScreenPosition(corner.X + 10, corner.Y + 20));
		Assert.Equal(new PointF(corner.X + 10, corner.Y + 20, 0), world_.GetWorldPosition(20, 40));
		Assert.Equal(new RectF(0, 0, 6, 8), world_.GetScreenPosition(new RectF(corner.X, corner.Y, 3, 4)));
		// These two leave out the zoom. 10.5 is cut to 10, and the height of 5 lifts the point
		// from 20 to 15.
		Assert.Equal(new Point(10, 15, 0), world_.PointToScreen(new PointF(corner.X + 10.5f, corner.Y + 20, 5)));
		Assert.Equal(new Rect(1, 2, 3, 4), world_.RectToScreen(new RectF(corner.X + 1, corner.Y + 2, 3, 4)));
	}

	private static byte[] Save(WorldComponent world) => Write(world.Serialize);

	private static byte[] Save(WorldObject obj) => Write(obj.Serialize);

	private static byte[] Write(Action<OutputStream> write)
	{
		ByteArrayOutputStream stream = new();
		write(stream);
		return stream.ToByteArray();
	}

	private static WorldComponent Load(byte[] record)
	{
		WorldComponent world = new("");
		world.Deserialize(new ByteArrayInputStream(record));
		return world;
	}

	/// <summary>
	/// Things made here note their calls in the common list, so the order among them can be
	/// compared.
	/// </summary>
	private Thing Add(string name) => world_.Add(new Thing(name: name) { Calls = calls_ });

	private void Run() => world_.Update(true);

	private sealed class Unknown : WorldObject;
}
