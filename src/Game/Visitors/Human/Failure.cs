using System;
using map;
using zorva.vessa.util;

namespace game;

// Whoever can't go on leaves the camp.
public partial class Human
{
	/// <summary>Sends its group away. Whoever fails on the way out disappears where it is.</summary>
	/// <param name="taskId">What it did; -1 while it planned.</param>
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

	/// <summary>Leaves the camp at once.</summary>
	protected override void Vanish()
	{
		LeaveCamp();
		Dispose();
	}

	private void LogState(int taskId)
	{
		Log.Info($"#### C {Id} {taskId}");
		if (Visit is { } visit)
		{
			Log.Info($"#### {Id} {visit.Model.name_} {Cell?.Model?.id_} {visit.xi_} {visit.yi_} {Cell?.Xi} {Cell?.Yi} {IsGroupOwner}"
				+ $" {VisitGroupIndex} {visit.GetNodeGroupNum()} {GetSeatNum(visit)}");
		}
		string group = group_ == null ? "null " : "not null " + (group_.Owner == null ? "null" : " not null ");
		string place = $"{Cell?.Model?.id_} {Cell?.Xi} {Cell?.Yi}";
		Log.Info($"#### A {Id}  {place} {GetCharacter()?.name_} {group} ");
		Log.Info($"#### B {Id}  {place} {IsGroupOwner} {GetCharacter()?.name_} {group} ");
	}

	private int GetSeatNum(Building visit) =>
		(uint)VisitGroupIndex < (uint)visit.GetNodeGroupNum() ? visit.GetUsageNodeNum(VisitGroupIndex) : NONE;
}
