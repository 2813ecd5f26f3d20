using System.Collections.Generic;
using System.Linq;
using game;
using TaskId = zorva.vessa.ui.Id;

namespace Tests.Camp;

/// <summary>For how long guests stand about until the others of their party come. Whoever keeps it tells it of all of them in each step.</summary>
internal sealed class Waits
{
	private static readonly TaskId[] TASKS = [HumanTask.ID_GROUP_WAIT, HumanTask.ID_GROUP_REACH_OFF, HumanTask.ID_SYUUGOU];

	private readonly Dictionary<Human, int> steps_ = [];

	/// <summary>The longest wait so far, in steps.</summary>
	public int Longest { get; private set; }

	/// <returns>For how many steps he has waited by now.</returns>
	public int Note(Human guest)
	{
		if (guest.type_ != Human.TYPE_CUSTOMER || guest.state_ != Human.STATE_NORMAL || !TASKS.Contains(guest.Tasks.FirstId))
		{
			steps_.Remove(guest);
			return 0;
		}
		int steps = steps_[guest] = steps_.GetValueOrDefault(guest) + 1;
		if (steps > Longest)
			Longest = steps;
		return steps;
	}

	/// <summary>Forgets those who have left.</summary>
	public void Forget()
	{
		foreach (Human guest in steps_.Keys)
			if (guest.IsDisposed)
				steps_.Remove(guest);
	}
}
