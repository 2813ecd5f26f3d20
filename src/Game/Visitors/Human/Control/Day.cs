using System;

namespace game;

// The day of a visitor, in the time of the game.
public partial class Human
{
	public long GetTimeBed() => throw new NotImplementedException();

	public long GetTimeWakeup() => throw new NotImplementedException();

	public long GetTimeCheckOut() => throw new NotImplementedException();

	public long GetTimeBedAnimal() => throw new NotImplementedException();

	public long GetTimeWakeupAnimal() => throw new NotImplementedException();

	/// <summary>Is it bedtime now?</summary>
	public bool CheckSleepTime() => CheckSleepTime(S.Gametime);

	public bool CheckSleepTime(long time) => throw new NotImplementedException();

	/// <summary>The group has slept, and a new day begins.</summary>
	public void ChangeDate() => throw new NotImplementedException();
}
