using System;
using System.Diagnostics;

namespace Bench;

internal static class Timing
{
	private const int ROUNDS = 100;

	/// <summary>Milliseconds of the fastest of many rounds: what it takes when no other program disturbs it.</summary>
	/// <param name="round">Starts and stops the clock itself.</param>
	public static double Least(Action<Stopwatch> round)
	{
		var least = double.MaxValue;
		var clock = new Stopwatch();
		for (var i = 0; i < ROUNDS; i++)
		{
			clock.Reset();
			round(clock);
			least = Math.Min(least, clock.Elapsed.TotalMilliseconds);
		}
		return least;
	}
}
