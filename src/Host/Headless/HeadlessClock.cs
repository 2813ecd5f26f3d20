using System;
using System.Threading;

namespace Host.Headless;

/// <summary>Stands still until somebody moves it or sleeps.</summary>
public sealed class HeadlessClock : IClock
{
	private readonly Lock lock_ = new();
	private readonly int thread_ = Environment.CurrentManagedThreadId;
	private double start_ = new DateTimeOffset(2024, 4, 1, 0, 0, 0, TimeSpan.Zero).ToUnixTimeMilliseconds();
	private double monotonic_;

	/// <summary>Setting it makes the system's time jump.</summary>
	public long UtcMillis
	{
		get
		{
			lock (lock_)
				return (long)(start_ + monotonic_);
		}
		set
		{
			lock (lock_)
				start_ = value - monotonic_;
		}
	}

	public double Monotonic
	{
		get
		{
			lock (lock_)
				return monotonic_;
		}
	}

	public void Advance(double millis)
	{
		ArgumentOutOfRangeException.ThrowIfNegative(millis);
		lock (lock_)
			monotonic_ += millis;
	}

	public void Sleep(TimeSpan time)
	{
		Advance(time.TotalMilliseconds);
		// A worker that polls another thread must leave it time to get on, or the clock would run away from it.
		if (Environment.CurrentManagedThreadId != thread_)
			Thread.Sleep(1);
	}
}
