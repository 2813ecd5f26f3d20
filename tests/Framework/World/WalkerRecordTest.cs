/*
 * Checks that walkers can be written to bytes and read back in the middle of a task, and that the
 * form of the record stays the same. Save and Load turn a walker into bytes and a new Guest on a
 * given map. The constructor places a hut with one node, for which the guests queue.
 */
using System.Linq;
using Framework.Tests.Map;
using java.io;
using Xunit;
using zorva.framework.map;
using zorva.framework.map.data;
using zorva.framework.map.objects;
using zorva.framework.map.route;
using zorva.vessa.type;
using zorva.vessa.util;

namespace Framework.Tests.World;

/// <summary>What is saved of walkers on a floor with a hut, whose anchor lies at 4,4.</summary>
public class WalkerRecordTest
{
	/// <summary>What every object of a world saves.</summary>
	private const int OBJECT = 101;

	/// <summary>The mark of the record's version.</summary>
	private const int MARK = 7;

	private readonly Field field_;
	private readonly ZvBuilding hut_;

	public WalkerRecordTest()
	{
		// The only node of the hut, number 0, so just one guest at a time can have arrived at it.
		Shape shape = new(2, 2) { Nodes = [new ChipStructure.ChipNode { Pos = new Point(10, 5, 0) }] };
		field_ = new Field(8, 8, new Model { Shapes = [new Shape()] }, new Model(2, 2) { Shapes = [shape], IsPassing = false });
		field_.Cover(0);
		hut_ = field_.Place(1, 4, 4);
		field_.UpdateNeighborRouteCost();
	}

	[Fact]
	public void AWalkerGoesOnWhereHeStood()
	{
		Guest[] guests = [new(field_, 0, 0), new(field_, 7, 7)];
		foreach (Guest guest in guests)
			guest.task_.AddQueue(hut_, 0, -1);
		for (int update = 0; update < 30; update++)
			foreach (Guest guest in guests)
				guest.Update();
		guests[0].routeGroup_ = new RouteGroup([3]);
		// The door runs through the very place of the first guest, so he is saved while he stands
		// in it, and with a route group of his own.
		field_.AddDoor(null, guests[0].Position + new PointF(0, -5, 0), guests[0].Position + new PointF(0, 5, 0), 10, "");
		guests[0].Update();
		guests[1].Update();

		Field again = new(8, 8, new Model { Shapes = [new Shape()] });
		Guest[] loaded = [.. guests.Select(guest => Load(Save(guest), field_))];
		foreach ((Guest guest, Guest copy) in guests.Zip(loaded))
		{
			// Writing the copy again has to give the same bytes, which compares whatever is saved
			// without naming it.
			Assert.Equal(Save(guest), Save(copy));
			Assert.Same(hut_, copy.targetBuild_);
			// The old guests leave the map, so that the copies have the queue to themselves.
			guest.Dispose();
			field_.World.Objects.Remove(guest);
		}
		for (int update = 0; update < 300; update++)
			foreach (Guest guest in loaded)
				guest.Update();
		// Sorted with true first, because it doesn't matter which of the two has come to the node.
		Assert.Equal([true, false], loaded.Select(guest => guest.targetNodeArrived_).OrderDescending());

		// Without the hut, nobody has anywhere to go.
		Guest lost = Load(Save(loaded[0]), again);
		lost.Update();
		Assert.Equal((null, true), (lost.targetBuild_, lost.task_.Empty));
	}

	[Fact]
	public void ARecordHasAFixedForm()
	{
		MapObject walker = new(field_);
		byte[] record = Save(walker);
		Assert.Equal(OBJECT + MARK + 47, record.Length);

		// The first version had no doors, and no mark.
		byte[] old = [.. record[..OBJECT], .. record[(OBJECT + MARK)..^8]];
		ByteArrayInputStream stream = new(old);
		new MapObject(field_).DeserializeLocal(stream);
		Assert.Equal(0, stream.Available());
	}

	private static byte[] Save(MapObject walker)
	{
		ByteArrayOutputStream stream = new();
		walker.SerializeLocal(stream);
		return stream.ToByteArray();
	}

	private static Guest Load(byte[] record, ZvMap map)
	{
		Guest guest = new(map, 0, 0);
		guest.DeserializeLocal(new ByteArrayInputStream(record));
		// Runs what reading has put off, so it must come after DeserializeLocal and before anyone
		// looks at the guest.
		StreamUtil.ExecuteFinalDeserialize();
		return guest;
	}
}
