using zorva.vessa.util;

namespace game;

// Changes that take no time.
public abstract partial class Visitor
{
	protected bool DoState(Task task)
	{
		ChangeState(task[0]);
		return true;
	}

	protected bool DoFukidashi(Task task)
	{
		SetFukidashi(task[0], task[1], task[2], null);
		return true;
	}

	protected bool DoVisible(Task task)
	{
		visible_ = task[0] == 1;
		return true;
	}

	protected bool DoPosition(Task task)
	{
		(Position.X, Position.Y) = (task.F[0], task.F[1]);
		return true;
	}
}
