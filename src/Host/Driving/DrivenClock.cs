using System;
using System.Threading;

namespace Host.Driving;

/// <summary>A clock that moves on by itself, and leaps over the time that nobody wants to wait for.</summary>
internal sealed class DrivenClock(IClock clock) : IClock
{
	private readonly int thread_ = Environment.CurrentManagedThreadId;
	private double leapt_;
	private double frame_ = clock.Monotonic;

	public long UtcMillis => clock.UtcMillis + (long)Volatile.Read(ref leapt_);
	public double Monotonic => clock.Monotonic + Volatile.Read(ref leapt_);

	/// <summary>Only the main thread can leap: what others wait for may need its time.</summary>
	public void Sleep(TimeSpan time)
	{
		if (Environment.CurrentManagedThreadId == thread_)
			Leap(time.TotalMilliseconds);
		else
			clock.Sleep(time);
	}

	/// <summary>Makes the frame that ends here last as long as it should.</summary>
	public void EndFrame(double millis)
	{
		Leap(Math.Max(0, frame_ + millis - Monotonic));
		frame_ = Monotonic;
	}

	private void Leap(double millis) => Volatile.Write(ref leapt_, leapt_ + millis);
}
