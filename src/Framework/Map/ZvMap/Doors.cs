using System.Collections.Generic;
using zorva.vessa.type;

namespace zorva.framework.map;

public abstract partial class ZvMap
{
	protected internal readonly List<Door> doors_ = [];

	/// <summary>The number of the next door.</summary>
	protected long doorId_;

	/// <summary>Adds a door between two points and returns its number.</summary>
	/// <param name="range">How far it reaches to either side.</param>
	public long AddDoor(ZvBuilding build, PointF p1, PointF p2, float range, string arg)
	{
		Door door = new(this) { id_ = doorId_++, build_ = build, arg_ = arg };
		door.Place(p1, p2, range);
		doors_.Add(door);
		return door.id_;
	}

	/// <summary>Null when there is none.</summary>
	public Door GetDoor(long id)
	{
		foreach (Door door in doors_)
			if (door.id_ == id)
				return door;
		return null;
	}

	public void RemoveDoor(long id)
	{
		if (GetDoor(id) is not { } door)
			return;
		door.IsDispose = true;
		doors_.Remove(door);
	}

	/// <summary>Removes all doors of a building.</summary>
	public void RemoveDoors(ZvBuilding b)
	{
		foreach (Door door in doors_)
			door.IsDispose |= door.build_ == b;
		doors_.RemoveAll(door => door.IsDispose);
	}

	public void ClearDoors()
	{
		foreach (Door door in doors_)
			door.IsDispose = true;
		doors_.Clear();
	}
}
