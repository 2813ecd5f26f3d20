using zorva.vessa.util;

namespace game;

// What guests do at one place for a while.
public partial class Human
{
	/// <summary>Frames before the end in which guests enjoy that their tent is near something.</summary>
	private const int TENT_BONUS_BEFORE_END = 20;

	protected internal override bool DoLeisure(Task task)
	{
		bool finished = base.DoLeisure(task);
		if (task.Frame == new PastimeTask(task).Time - TENT_BONUS_BEFORE_END && IsGroupOwner && IsCustomer())
			EnjoyTent();
		return finished;
	}
}
