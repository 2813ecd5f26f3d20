/*
 * Tells wall time and steady time straight from the system, keeping no state.
 */
using System;
using System.Diagnostics;
using System.Threading;

namespace Host.Raylib;

internal sealed class SystemClock : IClock
{
	public long UtcMillis => DateTimeOffset.UtcNow.ToUnixTimeMilliseconds();
	/// <summary>
	/// The double 1000.0 keeps fractions of a millisecond.
	/// </summary>
	public double Monotonic => Stopwatch.GetTimestamp() * 1000.0 / Stopwatch.Frequency;
	public void Sleep(TimeSpan time) => Thread.Sleep(time);
}
