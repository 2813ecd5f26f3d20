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

	/// <summary>Milliseconds that pictures took lately. Those of a frame's first one begin when the frame is due.</summary>
	private double usual_;

	/// <summary>Milliseconds that the last picture took that wasn't its frame's first.</summary>
	private double further_;
	private double pictureStart_;
	private bool isFirst_;

	/// <summary>Calls <paramref name="listen"/> at least once, and on until the next frame is due.</summary>
	public void Wait(int rate, Action listen)
	{
		period_ = 1000.0 / rate;
		due_ += period_;

		// A frame that came late lets the next one come sooner; what is later than that is not made up for.
		due_ = Math.Max(due_, clock.Monotonic - period_);
		WaitUntil(due_, listen);
		(pictureStart_, isFirst_) = (due_, true);
	}

	/// <summary>How many pictures there is time for in a frame.</summary>
	public int CountPictures(int most) => Math.Max(1, usual_ * most <= period_ ? most : (int)(period_ / usual_));

	/// <summary>A picture stands in the window.</summary>
	public void NotePicture()
	{
		const double WEIGHT = 0.25;
		var time = clock.Monotonic - pictureStart_;
		// One frame in which something was loaded says little of the next.
		usual_ += WEIGHT * (Math.Min(time, period_) - usual_);
		if (!isFirst_)
			further_ = time;
	}

	/// <summary>Waits until a part of the frame's time has passed, to show another picture.</summary>
	/// <returns>False when that would hold up the next frame.</returns>
	public bool WaitForPicture(float part, Action listen)
	{
		// One that took very long mustn't be the last for good.
		const double FORGET = 0.9;
		WaitUntil(due_ + part * period_, listen);
		(pictureStart_, isFirst_) = (clock.Monotonic, false);
		if (pictureStart_ + further_ <= due_ + period_)
			return true;
		further_ *= FORGET;
		return false;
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
