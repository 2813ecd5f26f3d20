using System;
using System.Diagnostics;

namespace Bench;

internal static class Timing
{
	/// <summary>Milliseconds of the fastest of many rounds: what it takes when no other program disturbs it.</summary>
	/// <param name="round">Starts and stops the clock itself.</param>
	/// <param name="rounds">What uses much code takes some hundred until all of it is compiled for good.</param>
	public static double Least(Action<Stopwatch> round, int rounds = 100)
	{
		var least = double.MaxValue;
		var clock = new Stopwatch();
		for (var i = 0; i < rounds; i++)
		{
			clock.Reset();
			round(clock);
			least = Math.Min(least, clock.Elapsed.TotalMilliseconds);
		}
		return least;
	}
}
