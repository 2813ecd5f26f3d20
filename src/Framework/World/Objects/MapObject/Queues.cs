using System;
using System.Collections.Generic;
using zorva.framework.map.data;
using zorva.framework.util;
using zorva.vessa.type;
using zorva.vessa.util;

namespace zorva.framework.map.objects;

/// <summary>Its place at a building: one to use it, or one in a waiting line. The building keeps no list of them.</summary>
public partial class MapObject
{
	/// <summary>Serves all walkers, so that looking for a place takes no memory.</summary>
	private static readonly List<int> freeNodes_ = [];

	/// <summary>Where it has a place or waits for one; null for nowhere.</summary>
	public ZvBuilding targetBuild_;
	public int targetNodeGroup_;

	/// <summary>Where it is sent to use the building; -1 for nowhere.</summary>
	public int targetNodeId_;
	public bool targetNodeArrived_;

	/// <summary>When it took its place, in milliseconds; -1 for never.</summary>
	public long targetQueueTime_ = NONE;

	/// <summary>Its place in the waiting line; -1 when it needn't wait.</summary>
	public int targetQueueIndex_ = NONE;

	/// <summary>Which of the lines around the building it stands in; -1 for the building's own.</summary>
	public int targetOuterQueueLocation_ = NONE;

	/// <summary>Its place in that line. In the building's own it is the same as in the waiting line.</summary>
	public int targetOuterQueueIndex_;
	public bool targetQueueArrived_;

	/// <summary>Leaves the building where it has a place.</summary>
	public virtual void ClearQueue()
	{
		targetBuild_ = null;
		targetNodeGroup_ = targetNodeId_ = NONE;
		targetQueueTime_ = NONE;
		targetQueueIndex_ = targetOuterQueueLocation_ = targetOuterQueueIndex_ = NONE;
		targetNodeArrived_ = targetQueueArrived_ = false;
	}

	/// <summary>How many places it takes, for those who come with it.</summary>
	/// <param name="nodeGroup">-1 for all groups of places.</param>
	public virtual int GetRequiredSeats(ZvBuilding build, int nodeGroup) => 1;

	/// <summary>Takes a place at a building, to use it or to wait, and goes there.</summary>
	/// <param name="queueTask">The task that sends it; a new one comes first when this is null.</param>
	/// <param name="nodeId">The place that it wants; -1 for any.</param>
	/// <param name="forceHead">Does it pass those who wait?</param>
	public void StartQueue(ZvBuilding building, int nodeGroup, Task queueTask, int nodeId, bool forceHead)
	{
		try
		{
			ClearQueue();
			bool waits = MustWait(building, nodeGroup, forceHead);
			targetQueueTime_ = TimeUtil.GetTimeMillis();
			targetNodeId_ = 0;
			if (waits)
				JoinLine(building, nodeGroup);
			else
				targetNodeId_ = nodeId == NONE ? PickNode(building, nodeGroup) : nodeId;
			(targetBuild_, targetNodeGroup_) = (building, nodeGroup);
			if (queueTask == null)
			{
				task_.BeginInsert();
				queueTask = task_.AddQueue(building, nodeGroup, nodeId);
				// It has begun already.
				queueTask.Frame = 1;
			}
			GoToPlace(queueTask);
		}
		catch (Exception)
		{
			Log.Info($"[ERR] ({building.xi_},{building.yi_}) {building.Core?.Name}");
			throw;
		}
	}

	/// <inheritdoc cref="StartQueue(ZvBuilding, int, Task, int, bool)"/>
	public void StartQueue(ZvBuilding building, int nodeGroup, int nodeId, bool forceHead) =>
		StartQueue(building, nodeGroup, null, nodeId, forceHead);

	/// <summary>Puts it on the first free place of a group at once. False when there is none.</summary>
	public bool SetStay(ZvBuilding building, int nodeGroup)
	{
		for (int id = 0; id < building.GetUsageNodeNum(nodeGroup); id++)
		{
			if (building.GetStayObject(nodeGroup, id, false) != null)
				continue;
			SetStay(building, nodeGroup, id);
			return true;
		}
		return false;
	}

	/// <summary>Puts it on a certain place at once.</summary>
	public void SetStay(ZvBuilding building, int nodeGroup, int nodeId)
	{
		(targetBuild_, targetNodeGroup_) = (building, nodeGroup);
		SendToNode(nodeId);
		targetQueueTime_ = TimeUtil.GetTimeMillis();
		targetNodeArrived_ = targetQueueArrived_ = true;
		building.GetUsagePosition(nodeGroup, nodeId, out Point pos, out dir_);
		Position = pos;
	}

	/// <summary>Where it has a place or, if nowhere, means to go next.</summary>
	public QueueInfo GetQueue()
	{
		if (targetBuild_ != null)
			return new QueueInfo(targetBuild_, targetNodeGroup_);
		return task_ != null && task_.SearchQueue(out ZvBuilding building, out int group) ? new QueueInfo(building, group) : default;
	}

	/// <summary>Where it has a place at a certain building or, if nowhere, means to go next.</summary>
	/// <param name="nodeGroups">Only these groups of places; null for all.</param>
	public QueueInfo GetQueue(ZvBuilding target, int[] nodeGroups)
	{
		foreach (QueueInfo queue in GetQueues() ?? [])
			if (queue.Target == target && (nodeGroups is not { Length: > 0 } || Array.IndexOf(nodeGroups, queue.GroupId) >= 0))
				return queue;
		return default;
	}

	/// <summary>Where it has a place and where it means to go next; null for nowhere.</summary>
	public List<QueueInfo> GetQueues()
	{
		List<QueueInfo> queues = null;
		if (targetBuild_ != null)
			queues = [new QueueInfo(targetBuild_, targetNodeGroup_)];
		if (task_ != null && task_.SearchQueue(out ZvBuilding building, out int group))
			(queues ??= []).Add(new QueueInfo(building, group));
		return queues;
	}

	/// <summary>Lets it use a place of its building instead of waiting.</summary>
	internal void SendToNode(int nodeId)
	{
		targetNodeId_ = nodeId;
		targetQueueIndex_ = targetOuterQueueLocation_ = targetOuterQueueIndex_ = NONE;
	}

	/// <summary>A place that nobody uses or goes to, or the first when there is none.</summary>
	internal static int PickNode(ZvBuilding building, int nodeGroup)
	{
		freeNodes_.Clear();
		for (int id = 0; id < building.GetUsageNodeNum(nodeGroup); id++)
			if (building.GetStayObject(nodeGroup, id, false) == null)
				freeNodes_.Add(id);
		return freeNodes_.Count == 0 ? 0 : freeNodes_[ZvUtil.Random(freeNodes_.Count)];
	}

	/// <summary>Adds the way to its place, as something that a task does first.</summary>
	internal void GoToPlace(Task task)
	{
		int dir = NONE;
		Point point;
		if (targetQueueIndex_ != NONE)
			targetBuild_.GetOuterQueuePosition(
				this, (Point)Position, targetNodeGroup_, targetOuterQueueLocation_, targetOuterQueueIndex_, out point, out dir);
		else if (targetBuild_.Core.GetUsageNode(targetBuild_.Frame, targetNodeGroup_, targetNodeId_) != null)
			targetBuild_.GetUsagePosition(targetNodeGroup_, targetNodeId_, out point, out dir);
		else
			point = targetBuild_.GetCenter();
		task_.AddWalk(task, point, dir);
	}

	private bool MustWait(ZvBuilding building, int nodeGroup, bool forceHead)
	{
		int group = building.IsCapacityShared ? NONE : nodeGroup;
		int taken = forceHead ? building.GetStayNum(group, false, true) : building.GetQueueNum(group, true, false, true);
		return taken != 0 && building.GetUsageCapacity(nodeGroup) < taken + GetRequiredSeats(building, nodeGroup);
	}

	/// <summary>Takes the last place in line: outside, once the building's own line is full.</summary>
	private void JoinLine(ZvBuilding building, int nodeGroup)
	{
		int index = Math.Max(0, building.GetLastQueueIndex(nodeGroup));
		int length = building.GetQueueNodeNum(nodeGroup);
		if (length != 0 && index >= length && building.GetQueueData(nodeGroup) is { Point: not ChipStructure.QueuePoints.Node })
		{
			int line = FindOuterLine(building);
			if (line == NONE)
				return;
			targetOuterQueueLocation_ = line;
			targetOuterQueueIndex_ = Math.Max(0, building.GetLastOuterQueueIndex(nodeGroup, line));
		}
		else
		{
			targetOuterQueueIndex_ = index;
			building.RemoveQueuePositions(nodeGroup, index);
		}
		targetQueueIndex_ = index;
	}

	/// <summary>The line around a building that is the nearest on foot; -1 when there is no way to any.</summary>
	private int FindOuterLine(ZvBuilding building)
	{
		Location start = GetLocation();
		List<Location> goals = [];
		foreach (int[] place in building.outerQueueLocations_)
			goals.Add(new Location(place[0], place[1], 0));
		return Map.Route.Update(this, start.Xi, start.Yi, goals, NONE) is { } node
			? Array.FindIndex(building.outerQueueLocations_, place => (place[0], place[1]) == (node.Xi, node.Yi))
			: NONE;
	}

	/// <summary>A building and a group of its places. It is true when there is a building.</summary>
	public readonly struct QueueInfo(ZvBuilding b, int nodeGroup)
	{
		public readonly ZvBuilding Target = b;
		public readonly int GroupId = nodeGroup;

		public static bool operator true(QueueInfo q) => q.Target != null;

		public static bool operator false(QueueInfo q) => q.Target == null;

		public static bool operator !(QueueInfo q) => q.Target == null;
	}
}
