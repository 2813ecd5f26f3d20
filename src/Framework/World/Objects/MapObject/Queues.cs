using System;
using zorva.vessa.util;

namespace zorva.framework.map.objects;

/// <summary>Its place at a building: one to use it, or one in a waiting line. The building keeps no list of them.</summary>
public partial class MapObject
{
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
	public void StartQueue(ZvBuilding building, int nodeGroup, Task queueTask, int nodeId, bool forceHead) =>
		throw new NotImplementedException();

	/// <inheritdoc cref="StartQueue(ZvBuilding, int, Task, int, bool)"/>
	public void StartQueue(ZvBuilding building, int nodeGroup, int nodeId, bool forceHead) =>
		StartQueue(building, nodeGroup, null, nodeId, forceHead);

	/// <summary>Puts it on the first free place of a group at once. False when there is none.</summary>
	public bool SetStay(ZvBuilding building, int nodeGroup) => throw new NotImplementedException();

	/// <summary>Puts it on a certain place at once.</summary>
	public void SetStay(ZvBuilding building, int nodeGroup, int nodeId) => throw new NotImplementedException();

	/// <summary>Where it has a place or, if nowhere, means to go next.</summary>
	public QueueInfo GetQueue() => throw new NotImplementedException();

	/// <summary>The same at a certain building.</summary>
	/// <param name="nodeGroups">Only these groups of places; null for all.</param>
	public QueueInfo GetQueue(ZvBuilding target, int[] nodeGroups) => throw new NotImplementedException();

	/// <summary>Where it has a place and where it means to go next; null for nowhere.</summary>
	public System.Collections.Generic.List<QueueInfo> GetQueues() => throw new NotImplementedException();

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
