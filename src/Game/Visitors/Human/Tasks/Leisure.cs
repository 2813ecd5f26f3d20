using R;
using zorva.vessa.util;

namespace game;

// What guests do at one place for a while.
public partial class Human
{
	/// <summary>Frames before the end in which guests enjoy that their tent is near something.</summary>
	private const int TENT_BONUS_BEFORE_END = 20;

	/// <summary>Frames that somebody looks around.</summary>
	private const int LOOK_TIME = 40;

	/// <summary>How long the ball flies, with what the leader does meanwhile, and what the others do.</summary>
	private const int BALL_TIME = 40;
	private static readonly int[] LEADER_BALL = [Body.NAGERU_R, Body.CATCH_R];
	private static readonly int[] OTHERS_BALL = [Body.CATCH_L, Body.NAGERU_L];

	protected override bool DoLeisure(Task task)
	{
		bool finished = base.DoLeisure(task);
		if (task.Id == HumanTask.ID_CATCHBOUL)
			PoseExactly(task, (IsGroupOwner ? LEADER_BALL : OTHERS_BALL)[task.Frame / BALL_TIME % 2]);
		if (task.Frame == task[1] - TENT_BONUS_BEFORE_END && IsGroupOwner && IsCustomer())
			EnjoyTent();
		return finished;
	}

	private bool DoHoru(Task task)
	{
		PoseExactly(task, task[0] + dir_);
		return EndAfter(task, task[1]);
	}

	private bool DoKyorokyoro(Task task)
	{
		Pose(task, Body.KYORO_U);
		if (IsGroupOwner)
			CountGoods();
		return EndAfter(task, LOOK_TIME);
	}
}
