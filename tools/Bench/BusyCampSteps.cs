using System;
using System.Diagnostics;
using Tests.Visitors;
using zorva.vessa.util;

namespace Bench;

/// <summary>A year of a camp with everything and 30 groups of guests, against a hundredth of the time in which it is played.</summary>
internal sealed class BusyCampSteps : IMeasurement, LogListener
{
	/// <summary>Milliseconds of a step when the game is played, and how many times faster it has to be.</summary>
	private const double STEP = 50;
	private const int FASTER = 100;

	private const int YEAR = 12 * BusyCamp.MONTH;

	public string Name => "busy-camp";
	public double Limit => 1;

	public double Measure()
	{
		GameInMemory.Start();
		Log.SetListener(this);
		BusyCamp camp = new();
		Stopwatch clock = Stopwatch.StartNew();
		for (int i = 0; i < YEAR; i++)
			camp.Step();
		return clock.Elapsed.TotalMilliseconds / YEAR / (STEP / FASTER);
	}

	/// <summary>A year without guests who can't go on.</summary>
	public void OnRecvLog(string log) => throw new InvalidOperationException(log);
}
