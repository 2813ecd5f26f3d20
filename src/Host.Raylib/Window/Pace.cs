using System;
using System.Diagnostics;
using System.Threading;

namespace Host.Raylib;

/// <summary>Keeps the frames at their rate.</summary>
internal sealed class Pace
{
	/// <summary>Longest time in milliseconds that the devices are left alone.</summary>
	private const double LONGEST_SLEEP = 4;

	/// <summary>When the current frame was due, in milliseconds.</summary>
	private double due_;

	private static double Now => Stopwatch.GetTimestamp() * 1000.0 / Stopwatch.Frequency;

	/// <summary>Calls <paramref name="listen"/> at least once, and on until the next frame is due.</summary>
	public void Wait(int rate, Action listen)
	{
		var period = 1000.0 / rate;
		due_ += period;

		// A frame that came late lets the next one come sooner; what is later than that is not made up for.
		due_ = Math.Max(due_, Now - period);
		while (true)
		{
			listen();
			var left = due_ - Now;
			if (left <= 0)
				return;
			Thread.Sleep((int)Math.Ceiling(Math.Min(left, LONGEST_SLEEP)));
		}
	}
}
