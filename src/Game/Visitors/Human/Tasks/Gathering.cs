using zorva.vessa.util;

namespace game;

// The members of a group wait for each other.
public partial class Human
{
	protected override bool DoGroupWait()
	{
		Reach = true;
		return group_?.CheckMemberWaiting() ?? true;
	}

	/// <summary>When all have left the meeting point, nobody counts as there any more.</summary>
	protected override bool DoGroupReachOff()
	{
		if (group_ == null)
			return Reach = true;
		if (Reach && group_.ExistGroupWaiting())
			return false;
		foreach (Human human in group_.Humans)
			human.Reach = false;
		return true;
	}

	/// <summary>Waits until a party that has split is together again. Its leader then ends that for all.</summary>
	private bool DoSyuugou(Task task)
	{
		Paint(task);
		if (IsGroupOwner && group_.IsChild() && TopOwner.task_.FirstId == HumanTask.ID_SYUUGOU)
			group_.parent_.MergeGroup(group_);
		if (this != TopOwner || group_.IsSeparate())
			return false;
		ReleaseGroup();
		return true;
	}
}
