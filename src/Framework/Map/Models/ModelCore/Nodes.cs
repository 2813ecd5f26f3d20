using System;

namespace zorva.framework.map.data;

/// <summary>The places where walkers use a model and wait for it, in groups.</summary>
public partial class ModelCore
{
	public int GetNodeGroupNum(int frame) => throw new NotImplementedException();

	/// <summary>Null when there is no such group.</summary>
	public ChipStructure.ChipNode[] GetUsageNodes(int frame, int nodeGroup) => throw new NotImplementedException();

	public int GetUsageNodeNum(int frame, int nodeGroup) => GetUsageNodes(frame, nodeGroup)?.Length ?? 0;

	/// <summary>Null when there is none.</summary>
	public ChipStructure.ChipNode GetUsageNode(int frame, int nodeGroup, int nodeId) => throw new NotImplementedException();

	/// <summary>How many can use a group at a time.</summary>
	public int GetUsageCapacity(int frame, int nodeGroup) => throw new NotImplementedException();

	/// <summary>Null when there is no such group.</summary>
	public ChipStructure.ChipNode[] GetQueueNodes(int frame, int nodeGroup) => throw new NotImplementedException();

	public int GetQueueNodeNum(int frame, int nodeGroup) => GetQueueNodes(frame, nodeGroup)?.Length ?? 0;

	/// <summary>Null when there is none.</summary>
	public ChipStructure.ChipNode GetQueueNode(int frame, int nodeGroup, int nodeId) => throw new NotImplementedException();

	/// <summary>How a group waits; null when nothing is said of it.</summary>
	public ChipStructure.QueueData GetQueueData(int frame, int nodeGroup) => throw new NotImplementedException();
}
