using System;
using TaskId = zorva.vessa.ui.Id;

namespace game;

// What its members have to do.
public partial class HumanGroup
{
	/// <summary>Will somebody do a task of this kind?</summary>
	public bool CheckTask(Human human, TaskId taskId) => throw new NotImplementedException();

	/// <summary>Does somebody do a task of this kind?</summary>
	public bool CheckFirstTask(Human human, TaskId taskId) => throw new NotImplementedException();

	/// <summary>Have its animals finished? People wait for them.</summary>
	public bool IsFinishTask() => throw new NotImplementedException();

	/// <summary>Has its leader set out for the night already?</summary>
	public bool CheckToSleep() => throw new NotImplementedException();

	/// <summary>Have all who are up come to the meeting point?</summary>
	public bool CheckMemberWaiting() => throw new NotImplementedException();

	/// <summary>Does anybody still wait at the meeting point?</summary>
	public bool ExistGroupWaiting() => throw new NotImplementedException();

	/// <summary>Lets one member after the other start.</summary>
	public void AddIdleChildren(int time_span) => throw new NotImplementedException();

	/// <summary>Leaves the line at the facility that it visits.</summary>
	public void ClearQueue() => throw new NotImplementedException();
}
