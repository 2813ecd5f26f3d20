using System;

namespace Host.Raylib;

/// <summary>Keeps the frames at their rate.</summary>
internal sealed class Pace(IClock clock)
{
	/// <summary>Longest time in milliseconds that the devices are left alone.</summary>
	private const double LONGEST_SLEEP = 4;

	/// <summary>When the current frame was due, in milliseconds.</summary>
	private double due_;

	/// <summary>Calls <paramref name="listen"/> at least once, and on until the next frame is due.</summary>
	public void Wait(int rate, Action listen)
	{
		var period = 1000.0 / rate;
		due_ += period;

		// A frame that came late lets the next one come sooner; what is later than that is not made up for.
		due_ = Math.Max(due_, clock.Monotonic - period);
		while (true)
		{
			listen();
			var left = due_ - clock.Monotonic;
			if (left <= 0)
				return;
			clock.Sleep(TimeSpan.FromMilliseconds(Math.Ceiling(Math.Min(left, LONGEST_SLEEP))));
		}
	}
}
