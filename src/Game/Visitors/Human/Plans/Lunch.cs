using System;
using TaskId = zorva.vessa.ui.Id;

namespace game;

// Lunch, from noon on.
public partial class Human
{
	/// <summary>Noon of today.</summary>
	public long GetTimeHirumeshi() => throw new NotImplementedException();

	/// <summary>Gives the whole group a task.</summary>
	public void TaskAdd(TaskId taskId, int time) => throw new NotImplementedException();
}
