using System;

namespace zorva.framework.map.data;

/// <summary>The places where walkers use a model and wait for it, in groups.</summary>
public partial class ModelCore
{
	public int GetNodeGroupNum(int frame) => GetFrameSet(frame)?.UsageNodes.Length ?? 0;

	/// <summary>Null when there is no such group.</summary>
	public ChipStructure.ChipNode[] GetUsageNodes(int frame, int nodeGroup) => Get(GetFrameSet(frame)?.UsageNodes, nodeGroup);

	public int GetUsageNodeNum(int frame, int nodeGroup) => GetUsageNodes(frame, nodeGroup)?.Length ?? 0;

	/// <summary>Null when there is none.</summary>
	public ChipStructure.ChipNode GetUsageNode(int frame, int nodeGroup, int nodeId) =>
		Find(GetUsageNodes(frame, nodeGroup), nodeId);

	/// <summary>How many can use a group at a time.</summary>
	public int GetUsageCapacity(int frame, int nodeGroup)
	{
		int nodes = GetUsageNodeNum(frame, nodeGroup);
		return Structure is { UsageCapacity: not -1 and var capacity } ? Math.Min(capacity, nodes) : nodes;
	}

	/// <summary>Null when there is no such group.</summary>
	public ChipStructure.ChipNode[] GetQueueNodes(int frame, int nodeGroup) => Get(GetFrameSet(frame)?.QueueNodes, nodeGroup);

	public int GetQueueNodeNum(int frame, int nodeGroup) => GetQueueNodes(frame, nodeGroup)?.Length ?? 0;

	/// <summary>Null when there is none.</summary>
	public ChipStructure.ChipNode GetQueueNode(int frame, int nodeGroup, int nodeId) =>
		Find(GetQueueNodes(frame, nodeGroup), nodeId);

	/// <summary>How a group waits; null when nothing is said of it.</summary>
	public ChipStructure.QueueData GetQueueData(int frame, int nodeGroup) => Get(GetFrameSet(frame)?.Queue, nodeGroup);

	private static T Get<T>(T[] groups, int group)
		where T : class =>
		groups != null && (uint)group < (uint)groups.Length ? groups[group] : null;

	private static ChipStructure.ChipNode Find(ChipStructure.ChipNode[] nodes, int id)
	{
		foreach (ChipStructure.ChipNode node in nodes ?? [])
			if (node.Id == id)
				return node;
		return null;
	}

	private ChipStructure.FrameSet GetFrameSet(int frame) => Structure?.GetFrameSet(frame);
}
