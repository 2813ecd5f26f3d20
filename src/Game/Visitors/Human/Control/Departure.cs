using System;

namespace game;

// The beginning and the end of a stay.
public partial class Human
{
	public bool IsCheckIn() => timeCheckIn_ != -1;

	public bool IsCheckOut() => (flag_ & FLAG_CHECKOUT) != 0;

	/// <summary>Is it on its way out?</summary>
	public bool IsExit() => (flag_ & FLAG_EXIT) != 0;

	/// <param name="day">How many nights the group stays.</param>
	public void CheckIn(int day) => throw new NotImplementedException();

	/// <summary>The group gives up its stay and leaves.</summary>
	public void CheckOut() => throw new NotImplementedException();

	/// <summary>The group leaves the camp.</summary>
	/// <param name="clearTask">Does it give up what it has to do, and its stay?</param>
	public void ReturnExit(bool clearTask, bool on_destruct) => throw new NotImplementedException();

	/// <summary>The group goes to its tent or lodging.</summary>
	/// <param name="state">In which it arrives.</param>
	public void ReturnHome(int state, bool syuugou) => throw new NotImplementedException();

	/// <summary>A vehicle drives off.</summary>
	public void ReturnKuruma() => throw new NotImplementedException();
}
