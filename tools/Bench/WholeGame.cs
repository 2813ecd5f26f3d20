using System;
using System.Diagnostics;
using System.Linq;
using Host.Headless;
using Tests.Camp;

namespace Bench;

/// <summary>
/// All sixteen years of a new game, played by a sensible player who builds, furnishes his shop and reads all that he is told, against the
/// minutes that somebody who tunes the tables can wait for it.
/// </summary>
internal sealed class WholeGame : IMeasurement
{
	private const int YEARS = 16;
	private const double SECONDS = 120;

	public string Name => "whole-game";
	public double Limit => 1;

	public double Measure()
	{
		HeadlessMachine machine = GameInMemory.Start();
		Stopwatch clock = Stopwatch.StartNew();
		Playthrough play = new(machine, "Bench", 1);
		Year last = play.Play(new Owner(play), YEARS).Last();
		double seconds = clock.Elapsed.TotalSeconds;
		Console.WriteLine($"  {seconds:0} s for {YEARS} years, with {last.Fans} fans and {last.Facilities} facilities in the end");
		return seconds / SECONDS;
	}
}
