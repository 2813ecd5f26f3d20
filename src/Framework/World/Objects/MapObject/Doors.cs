using System;
using zorva.vessa.type;
using zorva.vessa.util;

namespace zorva.framework.map.objects;

/// <summary>The doors that it goes through.</summary>
public partial class MapObject
{
	/// <summary>Will its way cross a door?</summary>
	public bool CheckMoveDoor(Door door) => throw new NotImplementedException();

	/// <summary>The same from a point, which moves along, and a task on.</summary>
	public bool CheckMoveDoor(Door door, ref PointF pos, Task task) => throw new NotImplementedException();

	/// <summary>A door that it goes through.</summary>
	public class OpenDoor(Door door, int frame)
	{
		public readonly Door door_ = door;

		/// <summary>For how many updates it has been in the door's area.</summary>
		public int frame_ = frame;
	}
}
