using System;
using main;
using zorva.vessa.util;

namespace game;

// Whoever has nothing to do decides what comes next. Whoever can't go on leaves.
public abstract partial class Visitor
{
	public override void OnControl()
	{
		if (MyConfig.UPDATE_HUMAN == 0)
			return;
		if (!task_.Empty || trace_ != null || !IsDeciding)
			return;
		try
		{
			Decide();
		}
		catch (Exception e)
		{
			GiveUp(e, NONE);
		}
	}

	/// <summary>Goes home.</summary>
	/// <param name="clearTask">Does it give up what it has to do?</param>
	/// <param name="on_destruct">Has no say.</param>
	public abstract void ReturnExit(bool clearTask, bool on_destruct);

	/// <summary>Is it one of those who decide?</summary>
	protected abstract bool IsDeciding { get; }

	protected abstract void Decide();

	/// <summary>Nobody and nothing on the map knows it any more. It has to be disposed next.</summary>
	protected abstract void Leave();

	/// <summary>Leaves at once.</summary>
	protected void Vanish()
	{
		Leave();
		Dispose();
	}

	/// <summary>One frame of what it has to do. False if that failed.</summary>
	protected virtual bool Step()
	{
		if (task_.Empty)
			return true;
		int taskId = task_.FirstId;
		try
		{
			RunTasks();
			return true;
		}
		catch (Exception e)
		{
			GiveUp(e, taskId);
			return false;
		}
	}

	protected virtual void RunTasks()
	{
		if (task_.First.Count > PATIENCE)
			throw new TimeoutException($"{task_.First}");
		task_.Update();
	}

	/// <summary>What is known of whoever can't go on.</summary>
	/// <param name="taskId">What it did; -1 while it planned.</param>
	protected virtual void LogState(int taskId)
	{
		Log.Info($"#### C {Id} {taskId}");
		if (Visit is not { } visit)
			return;
		int seats = (uint)VisitGroupIndex < (uint)visit.GetNodeGroupNum() ? visit.GetUsageNodeNum(VisitGroupIndex) : NONE;
		Log.Info($"#### {Id} {visit.Model.name_} {Cell?.Model?.id_} {visit.xi_} {visit.yi_} {Cell?.Xi} {Cell?.Yi} {IsGroupOwner}"
			+ $" {VisitGroupIndex} {visit.GetNodeGroupNum()} {seats}");
	}

	/// <summary>Sends it away. Whoever fails on the way out disappears where it is.</summary>
	private void GiveUp(Exception e, int taskId)
	{
		Log.Error(e);
		LogState(taskId);
		if (IsExit())
		{
			Vanish();
			return;
		}
		try
		{
			ReturnExit(true, false);
		}
		catch (Exception again)
		{
			Log.Error(again);
			Vanish();
		}
	}
}
