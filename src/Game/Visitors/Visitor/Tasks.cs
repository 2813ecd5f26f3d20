using System;
using System.Collections.Generic;
using zorva.framework.world.script;
using zorva.vessa.type;
using zorva.vessa.util;

namespace game;

// What guests of the camp and customers of the shop do, frame by frame.
public abstract partial class Visitor
{
	/// <summary>A step does one frame of a task and tells whether that is finished.</summary>
	private static readonly Dictionary<int, Func<Visitor, Task, bool>> STEPS = new()
	{
		[HumanTask.ID_STATE] = static (visitor, task) => visitor.DoState(task),
		[HumanTask.ID_FUKIDASHI] = static (visitor, task) => visitor.DoFukidashi(task),
		[HumanTask.ID_VISIBLE] = static (visitor, task) => visitor.DoVisible(task),
		[HumanTask.ID_POSITION] = static (visitor, task) => visitor.DoPosition(task),
		[HumanTask.ID_APPEAR] = static (visitor, task) => visitor.DoAppear(task),
		[HumanTask.ID_GROUP_WAIT] = static (visitor, _) => visitor.DoGroupWait(),
		[HumanTask.ID_GROUP_REACH_OFF] = static (visitor, _) => visitor.DoGroupReachOff(),
		[HumanTask.ID_NARABU] = static (visitor, _) => visitor.DoNarabu(),
		[HumanTask.ID_STAY] = static (visitor, task) => visitor.DoStay(task),
		[HumanTask.ID_SYOKUZI_KAU] = static (visitor, task) => visitor.DoStay(task),
		[HumanTask.ID_IDLE] = static (visitor, task) => visitor.DoIdle(task),
	};

	/// <summary>Walking and waiting is left to the map, and so is the removal once nobody knows it any more.</summary>
	public override bool DoTask(TaskController controller, Task task, out bool finish)
	{
		if (STEPS.TryGetValue(task.Id, out Func<Visitor, Task, bool> step))
			finish = step(this, task);
		else if (HumanTask.FindPastime(task.Id) is { } pastime)
			finish = pastime.Step(this, task);
		else
			return DoOwnTask(task, out finish);
		return true;
	}

	/// <summary>What is only done at the camp, or only in the shop.</summary>
	/// <returns>Was the task's kind known?</returns>
	protected abstract bool DoOwnTask(Task task, out bool finish);

	/// <summary>Uses the building that it visits.</summary>
	protected abstract bool DoStay(Task task);

	/// <summary>Goes on in the line at the building that it visits.</summary>
	protected virtual bool DoNarabu() => Narabu();

	// Whoever is alone needn't wait.
	protected virtual bool DoGroupWait() => Reach = true;

	protected virtual bool DoGroupReachOff() => Reach = true;

	private bool DoState(Task task)
	{
		ChangeState(new StateTask(task).State);
		return true;
	}

	private bool DoFukidashi(Task task)
	{
		SpeechTask speech = new(task);
		SetFukidashi(speech.Words, speech.Length, speech.Delay, null);
		return true;
	}

	private bool DoVisible(Task task)
	{
		visible_ = new VisibleTask(task).IsVisible;
		return true;
	}

	private bool DoPosition(Task task)
	{
		PointF place = new PositionTask(task).Place;
		(Position.X, Position.Y) = (place.X, place.Y);
		return true;
	}

	/// <summary>Comes from above and lies down.</summary>
	private bool DoAppear(Task task)
	{
		Paint(task);
		if (task.Frame >= 20 && Position.H > 0)
			Position.H = float.Max(Position.H - 2, 0);
		if (task.Frame < 30)
			return false;
		Tasks.AddRoute((int)Position.X + 40, (int)Position.Y + 20, true);
		Tasks.AddUtsubuse(R.Body.UTSUBUSE_R, 100);
		return true;
	}
}
