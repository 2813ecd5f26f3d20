using System;

namespace game;

/// <summary>Numbers the groups and stays of the camp. A save holds the counters.</summary>
internal static class Numbering
{
	/// <summary>The next number. The counter moves on to one that is free.</summary>
	public static int Take(ref int counter, Predicate<int> isTaken)
	{
		int number = counter;
		do
			counter = (counter + 1) % int.MaxValue;
		while (isTaken(counter));
		return number;
	}
}
