using System;
using data;
using zorva.vessa.util;
using TaskId = zorva.vessa.ui.Id;

namespace game;

// What its members have to do.
public partial class HumanGroup
{
	/// <summary>Will somebody do a task of this kind?</summary>
	public bool CheckTask(Human human, TaskId taskId) => human.task_.Search(taskId) != null;

	/// <summary>Does somebody do a task of this kind?</summary>
	public bool CheckFirstTask(Human human, TaskId taskId) => human.task_.FirstId == taskId;

	/// <summary>Have its animals finished? People wait for them.</summary>
	public bool IsFinishTask()
	{
		foreach (Human human in Humans)
			if (!human.VisitFinish && !human.task_.Empty && human.GetCharacter()?.type_ == Character.TYPE_ANIMAL)
				return false;
		return true;
	}

	/// <summary>Has its leader set out for the night already?</summary>
	public bool CheckToSleep()
	{
		Human owner = Owner;
		if (owner.IsCustomer() && !owner.IsCheckIn())
			return false;
		if (CheckTask(owner, HumanTask.ID_TAKIBI_BUILD))
			return true;
		if (CheckTask(owner, HumanTask.ID_STAY))
			return owner.Visit?.Model.type_ != ChipModel.TYPE_KANRIGOYA;
		for (Task task = owner.task_.First; task != null; task = task.Next)
			if (task.Id == HumanTask.ID_STATE && new StateTask(task).State is Human.STATE_HOME or Human.STATE_SLEEP)
				return true;
		return false;
	}

	/// <summary>Have all who are up come to the meeting point?</summary>
	public bool CheckMemberWaiting()
	{
		foreach (Human human in Humans)
			if (human.state_ == Human.STATE_NORMAL && !human.Reach)
				return false;
		return true;
	}

	/// <summary>Does anybody still wait at the meeting point?</summary>
	public bool ExistGroupWaiting()
	{
		foreach (Human human in Humans)
			if (CheckFirstTask(human, HumanTask.ID_GROUP_WAIT))
				return true;
		return false;
	}

	/// <summary>Lets one member after the other start.</summary>
	/// <param name="time_span">Frames between them.</param>
	[Obsolete("Nothing in the game calls this. Ways.TaskAddRoute lets them start one after the other.")]
	public void AddIdleChildren(int time_span)
	{
		for (int i = 1; i < Humans.Count; i++)
		{
			Humans[i].Tasks.BeginInsert();
			Humans[i].Tasks.AddIdle(i * time_span);
		}
	}

	/// <summary>Leaves the line at the facility that it visits.</summary>
	public void ClearQueue()
	{
		queueIndex_ = NONE;
		foreach (Human human in Humans)
			if (!human.IsGroupOwner)
				human.ClearQueue();
	}
}
