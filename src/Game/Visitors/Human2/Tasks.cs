using System;
using System.Collections.Generic;
using R;
using zorva.framework.world.script;
using zorva.vessa.util;

namespace game;

// What a customer of the shop does, frame by frame.
public partial class Human2
{
	/// <summary>A step does one frame of a task and tells whether that is finished.</summary>
	private static readonly Dictionary<int, Func<Human2, Task, bool>> STEPS = new()
	{
		[HumanTask.ID_STATE] = static (customer, task) => customer.DoState(task),
		[HumanTask.ID_FUKIDASHI] = static (customer, task) => customer.DoFukidashi(task),
		[HumanTask.ID_VISIBLE] = static (customer, task) => customer.DoVisible(task),
		[HumanTask.ID_POSITION] = static (customer, task) => customer.DoPosition(task),
		[HumanTask.ID_IDLE] = static (customer, task) => customer.DoIdle(task),
		[HumanTask.ID_NARABU] = static (customer, _) => customer.Narabu(),
		[HumanTask.ID_STAY] = static (customer, task) => customer.DoStay(task),
		[HumanTask.ID_SYOKUZI_KAU] = static (customer, task) => customer.DoStay(task),
		[HumanTask.ID_SC_CUSTOMER] = static (customer, task) => customer.DoService(task),
		[HumanTask.ID_REZI_CUSTOMER] = static (customer, task) => customer.DoRegister(task),
	};

	/// <summary>Walking and waiting is left to the map, and so is the removal once nobody knows it any more.</summary>
	public override bool DoTask(TaskController controller, Task task, out bool finish)
	{
		finish = false;
		if (task.Id == WorldTaskController.ID_REMOVE)
			LeaveShop();
		if (!STEPS.TryGetValue(task.Id, out Func<Human2, Task, bool> step))
			return false;
		finish = step(this, task);
		return true;
	}

	private void Pose(Task task, int seb) => Human.PoseExactly(task, BodySet.GetSeb(seb, dir_));

	private bool DoIdle(Task task)
	{
		Pose(task, Body.WAIT_U);
		VisitFinish = task.Frame >= task[0];
		return VisitFinish;
	}

	private void LeaveShop()
	{
		LeaveCamera();
		if (apdat_.frmShop_?.catchHuman_ == this)
			apdat_.frmShop_.catchHuman_ = null;
	}
}
