using System.Collections.Generic;
using zorva.vessa.type;

namespace zorva.framework.map;

public abstract partial class ZvMap
{
	protected internal readonly List<Door> doors_ = [];

	/// <summary>The number of the next door.</summary>
	protected long doorId_;

	/// <summary>Adds a door between two points and returns its number.</summary>
	/// <param name="range">How far its area reaches to either side.</param>
	public long AddDoor(ZvBuilding build, PointF p1, PointF p2, float range, string arg) =>
		throw new System.NotImplementedException();

	/// <summary>Null when there is none.</summary>
	public Door GetDoor(long id) => doors_.Find(door => door.id_ == id);

	public void RemoveDoor(long id) => throw new System.NotImplementedException();

	/// <summary>Removes all doors of a building.</summary>
	public void RemoveDoors(ZvBuilding b) => throw new System.NotImplementedException();

	public void ClearDoors() => throw new System.NotImplementedException();
}
