/*
 * Runs the service and register tasks and reports through finish when they end.
 */
using zorva.framework.world.script;
using zorva.vessa.util;

namespace game;

// What is only done in the shop.
public partial class Human2
{
	protected override bool DoOwnTask(Task task, out bool finish)
	{
		// After this cleanup a removal still returns false, like a task that isn't handled here.
		if (task.Id == WorldTaskController.ID_REMOVE)
			Leave();
		bool isService = task.Id == HumanTask.ID_SC_CUSTOMER;
		bool isRegister = task.Id == HumanTask.ID_REZI_CUSTOMER;
		finish = isService && DoService(task) || isRegister && DoRegister(task);
		return isService || isRegister;
	}

	protected override void Leave()
	{
		LeaveCamera();
		if (apdat_.frmShop_?.catchHuman_ == this)
			apdat_.frmShop_.catchHuman_ = null;
	}
}
