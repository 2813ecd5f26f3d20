using zorva.framework.map.objects;
using zorva.vessa.type;
using zorva.vessa.util;

namespace zorva.framework.map.script;

/// <summary>
/// Using a building, from joining its line until the walker stands on its place. The building knows nobody: all walkers look
/// at each other, and change each other's places.
/// </summary>
public partial class MapTaskController
{
	/// <summary>A place goes to a walker who is so many times nearer to it.</summary>
	private const float NEARER = 1.1f;

	/// <summary>A place that isn't in a line only goes to a walker who is also so many dots nearer to it.</summary>
	private const int NEARER_DOTS = 10;

	/// <summary>One step. Is the walker on its place, or is there none any more?</summary>
	private bool Queue(Task task)
	{
		if (task.Frame == 0 && GetBuilding(task) is { } building)
		{
			obj_.StartQueue(building, task[3], task, task[4], false);
			return false;
		}
		if (task.Frame == 0 || obj_.targetBuild_ == null)
		{
			obj_.ClearQueue();
			return true;
		}
		bool waited = obj_.targetQueueIndex_ != NONE;
		(int, int) place = (obj_.targetOuterQueueLocation_, obj_.targetOuterQueueIndex_);
		if (waited)
			Wait(obj_.targetBuild_, obj_.targetNodeGroup_);
		bool uses = obj_.targetQueueIndex_ == NONE;
		if (waited && uses || place != (obj_.targetOuterQueueLocation_, obj_.targetOuterQueueIndex_))
		{
			task.Childs.Clear();
			obj_.GoToPlace(task);
			return false;
		}
		if (!uses || task.Childs.Count > 0)
			return false;
		return obj_.targetNodeArrived_ = true;
	}

	private void Wait(ZvBuilding building, int group)
	{
		MoveUp(building, group);
		if (First.Childs.Count == 0)
		{
			obj_.targetQueueArrived_ = true;
			if (!TakeNode(building, group))
				TakePlace(building, group);
		}
		if (obj_.targetOuterQueueIndex_ == 0)
			LeaveHead(building, group);
	}

	/// <summary>Takes the free places ahead, in its line and in the building's whole one.</summary>
	private void MoveUp(ZvBuilding building, int group)
	{
		int line = obj_.targetOuterQueueLocation_;
		while (obj_.targetOuterQueueIndex_ > 0
			&& building.GetOuterQueueObject(group, line, obj_.targetOuterQueueIndex_ - 1) == null)
			obj_.targetOuterQueueIndex_--;
		while (obj_.targetQueueIndex_ > 0 && building.GetQueueObject(group, obj_.targetQueueIndex_ - 1) == null)
			obj_.targetQueueIndex_--;
	}

	/// <summary>The first who waits on his place changes places with somebody who is still far from using the building.</summary>
	private bool TakeNode(ZvBuilding building, int group)
	{
		int capacity = building.GetUsageCapacity(group);
		int arrived = building.GetStayNum(group, true, true);
		if (arrived != 0 && capacity < arrived + obj_.GetRequiredSeats(building, group)
			|| building.GetStayNum(group, false, true) < capacity || !IsFirst())
			return false;
		foreach (MapObject other in obj_.World.GetObjects<MapObject>())
		{
			if (!IsRival(other) || other.targetQueueIndex_ != NONE || other.targetNodeArrived_ || !IsNearer(other))
				continue;
			int node = other.targetNodeId_;
			other.targetNodeId_ = NONE;
			TakeOver(other);
			obj_.SendToNode(node);
			return true;
		}
		return false;
	}

	/// <summary>Changes places with somebody ahead in the same line who is still far from there.</summary>
	private void TakePlace(ZvBuilding building, int group)
	{
		MapObject best = null;
		foreach (MapObject other in obj_.World.GetObjects<MapObject>())
		{
			if (!IsRival(other) || other.targetQueueArrived_ || other.targetOuterQueueIndex_ == NONE
				|| other.targetOuterQueueLocation_ != obj_.targetOuterQueueLocation_
				|| other.targetOuterQueueIndex_ >= (best ?? obj_).targetOuterQueueIndex_)
				continue;
			building.GetOuterQueuePosition(
				other, (Point)other.Position, group, other.targetOuterQueueLocation_, other.targetOuterQueueIndex_,
				out Point point, out _);
			if (GetDistance2(obj_, point) * NEARER < GetDistance2(other, point))
				best = other;
		}
		if (best == null)
			return;
		(int index, int outerIndex) = (best.targetQueueIndex_, best.targetOuterQueueIndex_);
		TakeOver(best);
		(obj_.targetQueueIndex_, obj_.targetOuterQueueIndex_) = (index, outerIndex);
	}

	/// <summary>Goes on from the head of its line when there is room ahead.</summary>
	private void LeaveHead(ZvBuilding building, int group)
	{
		int ownPlaces = building.GetQueueNodeNum(group);
		int taken = building.GetStayNum(building.IsCapacityShared ? NONE : group, false, true);
		int free = building.GetUsageCapacity(group) - taken;
		bool isOutside = obj_.targetOuterQueueLocation_ != NONE;
		if (isOutside && ownPlaces > 0)
		{
			if (obj_.targetQueueIndex_ < ownPlaces)
				(obj_.targetOuterQueueLocation_, obj_.targetOuterQueueIndex_) = (NONE, obj_.targetQueueIndex_);
		}
		else if (isOutside ? obj_.targetQueueIndex_ < free : taken == 0 || free >= obj_.GetRequiredSeats(building, group))
			obj_.SendToNode(MapObject.PickNode(building, group));
	}

	/// <summary>Has nobody ahead reached his place in line?</summary>
	private bool IsFirst()
	{
		foreach (MapObject other in obj_.World.GetObjects<MapObject>())
			if (IsRival(other) && other.targetQueueArrived_
				&& other.targetQueueIndex_ != NONE && other.targetQueueIndex_ < obj_.targetQueueIndex_)
				return false;
		return true;
	}

	/// <summary>Does somebody else want to use the same places?</summary>
	private bool IsRival(MapObject other) => other != obj_ && other.task_ != null
		&& other.targetBuild_ == obj_.targetBuild_ && other.targetNodeGroup_ == obj_.targetNodeGroup_;

	/// <summary>Is the walker much nearer to the place that another one is going to use?</summary>
	private bool IsNearer(MapObject other)
	{
		Point node = other.targetBuild_.GetUsagePosition(other.targetNodeGroup_, other.targetNodeId_);
		return GetDistance2(other, node) > GetDistance2(obj_, node) * NEARER + NEARER_DOTS * NEARER_DOTS
			&& other.GetRouteDistance(node.X, node.Y) > obj_.GetRouteDistance(node.X, node.Y) * NEARER + NEARER_DOTS;
	}

	/// <summary>Gives another one the walker's place in line, and sends him to where the walker stands.</summary>
	private void TakeOver(MapObject other)
	{
		other.targetQueueIndex_ = obj_.targetQueueIndex_;
		other.targetOuterQueueLocation_ = obj_.targetOuterQueueLocation_;
		other.targetOuterQueueIndex_ = obj_.targetOuterQueueIndex_;
		other.targetQueueArrived_ = false;
		Task task = other.task_.First ?? other.task_.Add(new Task());
		task.Childs.Clear();
		other.task_.AddWalk(task, (Point)obj_.Position, obj_.dir_);
	}

	private static float GetDistance2(MapObject walker, PointF point) => (point - walker.Position).Length2;
}
