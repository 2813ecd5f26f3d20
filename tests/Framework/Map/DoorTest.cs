/*
 * Checks doors: the area computed from two points and a width, removal with a building, and
 * restoring from a record. Doors are added through a Field, which hands out ids and finds doors by
 * them. A restored door gets its building only in a final step after reading.
 */
using java.io;
using Xunit;
using zorva.framework.map;
using zorva.vessa.type;
using zorva.vessa.util;

namespace Framework.Tests.Map;

public class DoorTest
{
	[Fact]
	public void ADoorHasAnAreaOnBothSides()
	{
		Field field = new(2, 2);
		Door door = field.GetDoor(field.AddDoor(null, default, new PointF(10, 0, 0), 4, "a"));
		Assert.Equal((0, new PointF(5, 0, 0), 15f), (door.id_, door.center_, door.radius_));
		// Half of the width 4 lies on each side of the line from (0, 0) to (10, 0).
		Assert.Equal([new(0, -2, 0), new(0, 2, 0), new(10, 2, 0), new(10, -2, 0)], door.area_);
	}

	[Fact]
	public void ABuildingTakesItsDoorsAway()
	{
		Field field = new(2, 2);
		ZvBuilding building = new();
		long other = Add(null);
		Door[] doors = [field.GetDoor(Add(building)), field.GetDoor(Add(building))];
		field.RemoveDoors(building);
		Assert.All(doors, door => Assert.True(door.IsDispose && field.GetDoor(door.id_) == null));
		field.RemoveDoor(other);
		Assert.Null(field.GetDoor(other));
		// Ids 0 to 2 were used and their doors are gone, but an id isn't given out twice.
		Assert.Equal(3, Add(null));

		long Add(ZvBuilding? b) => field.AddDoor(b, default, new PointF(1, 1, 0), 1, "");
	}

	[Fact]
	public void ADoorFindsItsBuildingOnceTheMapIsRead()
	{
		Field field = new(2, 2);
		ZvBuilding building = new();
		// The building must be listed in the map for the restored door to find it.
		field.buildings_.Add(building);
		Door door = field.GetDoor(field.AddDoor(building, new PointF(1, 2, 3), new PointF(4, 6, 0), 4, "gate"));
		ByteArrayOutputStream stream = new();
		door.Serialize(stream);
		Door restored = new(field);
		restored.Deserialize(new ByteArrayInputStream(stream.ToByteArray()));
		Assert.Null(restored.build_);
		// This runs the work put off during reading; until then the door has no building.
		StreamUtil.ExecuteFinalDeserialize();
		Assert.Same(building, restored.build_);
		Assert.Equal((door.p1_, door.p2_, door.arg_), (restored.p1_, restored.p2_, restored.arg_));
		Assert.Equal((door.center_, door.radius_), (restored.center_, restored.radius_));
		Assert.Equal(door.area_, restored.area_);
	}
}
