using System.Collections.Generic;
using zorva.framework.map.script;
using zorva.vessa.math;
using zorva.vessa.type;
using zorva.vessa.util;

namespace zorva.framework.map.objects;

/// <summary>The doors that it goes through.</summary>
public partial class MapObject
{
	/// <summary>The doors that it is near; null before the first.</summary>
	private List<Door> insideDoors_;

	/// <summary>The doors that it goes through; null before the first.</summary>
	private List<OpenDoor> moveDoors_;

	/// <summary>Will its way cross a door?</summary>
	public bool CheckMoveDoor(Door door)
	{
		PointF pos = Position;
		return CheckMoveDoor(door, ref pos, task_?.First);
	}

	/// <summary>Will the moves of a task, and of those behind it, cross a door?</summary>
	/// <param name="pos">Where they begin; moves along with them.</param>
	public bool CheckMoveDoor(Door door, ref PointF pos, Task task)
	{
		for (; task != null; task = task.Next)
		{
			if (task.Id == MapTaskController.ID_MOVE)
			{
				PointF next = new(task.F[0], task.F[1], 0);
				if (ZorvaMath.CheckHitLine(pos, next, door.p1_, door.p2_))
					return true;
				pos = next;
			}
			foreach (Task child in task.Childs)
				if (CheckMoveDoor(door, ref pos, child))
					return true;
		}
		return false;
	}

	/// <summary>Its way is another now.</summary>
	internal void UpdateMoveDoors()
	{
		if (insideDoors_ == null)
			return;
		foreach (Door door in insideDoors_)
			if (!door.IsDispose && moveDoors_?.Exists(open => open.door_ == door) != true && CheckMoveDoor(door))
				(moveDoors_ ??= []).Add(new OpenDoor(door, 0));
	}

	/// <summary>Tells the map of the doors that it stands in.</summary>
	private void PassDoors()
	{
		foreach (Door door in Map.doors_)
		{
			if (door.IsDispose || insideDoors_?.Contains(door) == true || !(GetDistance2(door) < door.radius_ * door.radius_))
				continue;
			(insideDoors_ ??= []).Add(door);
			if (CheckMoveDoor(door))
				(moveDoors_ ??= []).Add(new OpenDoor(door, 0));
		}
		if (insideDoors_ == null)
			return;
		for (int i = insideDoors_.Count - 1; i >= 0; i--)
			if (insideDoors_[i] is var door && (door.IsDispose || GetDistance2(door) > door.radius_ * door.radius_))
				LeaveDoor(door);
		if (moveDoors_ == null)
			return;
		foreach (OpenDoor open in moveDoors_)
		{
			Door door = open.door_;
			if (IsIn(door.area_))
				Map.OnDoorEnter(this, door.id_, door.build_, door.arg_, door.p1_, door.p2_, open.frame_++);
			else
				open.frame_ = 0;
		}
	}

	private float GetDistance2(Door door) => (door.center_ - Position).Length2;

	private bool IsIn(PointF[] area) =>
		ZorvaMath.CheckHitPointTriangle(Position, area[0], area[1], area[2])
		|| ZorvaMath.CheckHitPointTriangle(Position, area[0], area[2], area[3]);

	private void LeaveDoor(Door door)
	{
		insideDoors_.Remove(door);
		moveDoors_?.RemoveAll(open => open.door_ == door);
	}

	/// <summary>A door that it goes through.</summary>
	public class OpenDoor(Door door, int frame)
	{
		public readonly Door door_ = door;

		/// <summary>For how many updates it has been in the door's area.</summary>
		public int frame_ = frame;
	}
}
