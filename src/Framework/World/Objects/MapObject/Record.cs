/*
 * Saves and restores a map object's place at a building, its route group, doors and tasks, behind
 * what the base class stores. Values are matched by order alone, so a change to one direction
 * needs the same change in the other. A building is stored as a cell and a door as an id; reading
 * queues a callback for each, and these set the references later.
 */
using System;
using java.io;
using zorva.framework.map.route;
using zorva.vessa.util;

namespace zorva.framework.map.objects;

/// <summary>What is saved of it. Buildings and doors are found once the whole world has been read.</summary>
public partial class MapObject
{
	/// <summary>
	/// Doors are read from records of this version or higher, so a raised number would also shut
	/// out doors saved under 1, and the tasks would then start reading at the door counts.
	/// </summary>
	private const int VERSION = 1;

	public override void SerializeLocal(OutputStream stream)
	{
		base.SerializeLocal(stream);
		using var version = StreamUtil.WriteVersion(stream, VERSION);
		StreamUtil.WriteBoolean(stream, targetBuild_ != null);
		if (targetBuild_ != null)
		{
			StreamUtil.WriteInt(stream, targetBuild_.xi_);
			StreamUtil.WriteInt(stream, targetBuild_.yi_);
		}
		StreamUtil.WriteInt(stream, dir_);
		StreamUtil.WriteInt(stream, targetNodeGroup_);
		StreamUtil.WriteInt(stream, targetNodeId_);
		StreamUtil.WriteBoolean(stream, targetNodeArrived_);
		StreamUtil.WriteLong(stream, targetQueueTime_);
		StreamUtil.WriteInt(stream, targetQueueIndex_);
		StreamUtil.WriteInt(stream, targetOuterQueueLocation_);
		StreamUtil.WriteInt(stream, targetOuterQueueIndex_);
		StreamUtil.WriteBoolean(stream, targetQueueArrived_);
		StreamUtil.WriteInt(stream, routeGroup_.ToInt());
		// A missing list is written as 0, and reading 0 leaves it null, because the list is made
		// only when a first door is found.
		StreamUtil.WriteInt(stream, insideDoors_?.Count ?? 0);
		foreach (Door door in insideDoors_ ?? [])
			StreamUtil.WriteLong(stream, door.id_);
		StreamUtil.WriteInt(stream, moveDoors_?.Count ?? 0);
		foreach (OpenDoor open in moveDoors_ ?? [])
		{
			StreamUtil.WriteLong(stream, open.door_.id_);
			StreamUtil.WriteInt(stream, open.frame_);
		}
		// No flag tells whether tasks were written, so the object that reads needs a task_ exactly
		// when the saved one had it.
		task_?.Serialize(stream);
	}

	public override void DeserializeLocal(InputStream stream)
	{
		base.DeserializeLocal(stream);
		using var version = StreamUtil.ReadVersion(stream);
		targetBuild_ = null;
		if (StreamUtil.ReadBoolean(stream))
		{
			(int xi, int yi) = (StreamUtil.ReadInt(stream), StreamUtil.ReadInt(stream));
			// Until this runs, the object has its node and queue numbers but no building. It stays
			// without one when the cell has none.
			StreamUtil.AddFinalDeserialize(() => targetBuild_ = Map.GetChipFromLocation(xi, yi)?.Building);
		}
		dir_ = StreamUtil.ReadInt(stream);
		targetNodeGroup_ = StreamUtil.ReadInt(stream);
		targetNodeId_ = StreamUtil.ReadInt(stream);
		targetNodeArrived_ = StreamUtil.ReadBoolean(stream);
		targetQueueTime_ = StreamUtil.ReadLong(stream);
		targetQueueIndex_ = StreamUtil.ReadInt(stream);
		targetOuterQueueLocation_ = StreamUtil.ReadInt(stream);
		targetOuterQueueIndex_ = StreamUtil.ReadInt(stream);
		targetQueueArrived_ = StreamUtil.ReadBoolean(stream);
		routeGroup_ = RouteGroup.FromInt(StreamUtil.ReadInt(stream));
		if (stream.Version >= VERSION)
			ReadDoors(stream);
		task_?.Deserialize(stream);
	}

	/// <summary>Doors that the map no longer has are left out.</summary>
	private void ReadDoors(InputStream stream)
	{
		(insideDoors_, moveDoors_) = (null, null);
		for (int rest = StreamUtil.ReadInt(stream); rest > 0; rest--)
		{
			long id = StreamUtil.ReadLong(stream);
			Find(id, door => (insideDoors_ ??= []).Add(door));
		}
		for (int rest = StreamUtil.ReadInt(stream); rest > 0; rest--)
		{
			(long id, int frame) = (StreamUtil.ReadLong(stream), StreamUtil.ReadInt(stream));
			Find(id, door => (moveDoors_ ??= []).Add(new OpenDoor(door, frame)));
		}

		void Find(long id, Action<Door> add) => StreamUtil.AddFinalDeserialize(() =>
		{
			if (Map.GetDoor(id) is { } door)
				add(door);
		});
	}
}
