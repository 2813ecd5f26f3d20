/*
 * Lets visitors stand for a task's set time, and passes stays on to Visits.
 */
using R;
using ui;
using zorva.vessa.util;

namespace game;

// Standing about.
public partial class Human
{
	/// <summary>Whoever has that long says something now and then.</summary>
	private const int LONG_IDLE = 100;

	protected override bool DoIdle(Task task)
	{
		int time = new TimedTask(task).Time;
		if (type_ != TYPE_NORIMONO)
			PoseOrWait(task, Body.WAIT_U);
		// The remainder picks the words: 6 gives 0 and YAHHO, 7 gives 1 and WAI, 8 gives 2 and
		// silence.
		if (type_ == TYPE_CUSTOMER && time >= LONG_IDLE && task.Frame == 40 && IsTalkative() && actionNum_ % 3 is not 2 and var mood)
			SetFukidashi(mood == 0 ? Fukidashi.YAHHO : Fukidashi.WAI, GREETING_TIME, 0, null);
		return EndAfter(task, time);
	}

	protected override bool DoStay(Task task) => Visits.Use(this, task);
}
