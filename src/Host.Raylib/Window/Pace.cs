using System;

namespace Host.Raylib;

/// <summary>Keeps the frames at their rate.</summary>
internal sealed class Pace(IClock clock)
{
	/// <summary>Longest time in milliseconds that the devices are left alone.</summary>
	private const double LONGEST_SLEEP = 4;

	/// <summary>When the current frame was due, in milliseconds.</summary>
	private double due_;

	/// <summary>From then until the next one, in milliseconds.</summary>
	private double period_;

	/// <summary>Milliseconds that the slowest of the last frame's pictures took. The first one's begin when the frame is due.</summary>
	private double slowest_;
	private double pictureStart_;

	/// <summary>Calls <paramref name="listen"/> at least once, and on until the next frame is due.</summary>
	public void Wait(int rate, Action listen)
	{
		period_ = 1000.0 / rate;
		due_ += period_;

		// A frame that came late lets the next one come sooner; what is later than that is not made up for.
		due_ = Math.Max(due_, clock.Monotonic - period_);
		WaitUntil(due_, listen);
		pictureStart_ = due_;
	}

	/// <summary>How many pictures the present frame has time for, if they take as long as those of the last one.</summary>
	public int CountPictures(int most)
	{
		var count = slowest_ * most <= period_ ? most : (int)(period_ / slowest_);
		slowest_ = 0;
		return Math.Max(1, count);
	}

	/// <summary>A picture of the frame stands in the window.</summary>
	public void NotePicture() => slowest_ = Math.Max(slowest_, clock.Monotonic - pictureStart_);

	/// <summary>Waits until a part of the frame's time has passed, to show another picture.</summary>
	/// <returns>False when that would hold up the next frame.</returns>
	public bool WaitForPicture(float part, Action listen)
	{
		WaitUntil(due_ + part * period_, listen);
		pictureStart_ = clock.Monotonic;
		return pictureStart_ + slowest_ <= due_ + period_;
	}

	private void WaitUntil(double time, Action listen)
	{
		while (true)
		{
			listen();
			var left = time - clock.Monotonic;
			if (left <= 0)
				return;
			clock.Sleep(TimeSpan.FromMilliseconds(Math.Ceiling(Math.Min(left, LONGEST_SLEEP))));
		}
	}
}
