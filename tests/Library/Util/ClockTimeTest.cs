/*
 * Tests a clock that follows the device until a time is set, and the repeated inquiry to a server.
 * ClockTime and Machine.Current are shared by the whole process, so a machine with a clock of its
 * own is put in place before each test and removed after it.
 */
using System;
using System.Threading;
using Host;
using Host.Headless;
using Xunit;
using zorva.vessa.util;

namespace Library.Tests.Util;

public sealed class ClockTimeTest : IDisposable
{
	/// <summary>
	/// Initializers run before the constructor, so this still catches the machine that was there
	/// before.
	/// </summary>
	private readonly IMachine usual_ = Machine.Current;
	private readonly HeadlessMachine machine_ = new();

	public ClockTimeTest() => Machine.Current = machine_;

	public void Dispose()
	{
		ClockTime.Destroy();
		Machine.Current = usual_;
	}

	[Fact]
	public void TheClockFollowsTheDeviceUntilItIsSet()
	{
		Assert.Equal(machine_.Clock.UtcMillis, ClockTime.GetTime());
		ClockTime.SetTime(5000, 10);
		machine_.Clock.UtcMillis += 3_600_000;
		machine_.Clock.Advance(20);
		// Once set, the clock counts on by the monotonic time: the hour added to the device's time
		// has no effect, the 20 do.
		Assert.Equal(5020, ClockTime.GetTime());
		ClockTime.SetTime(1000, 10);
		Assert.Equal(1000, ClockTime.GetTime());
		ClockTime.Destroy();
		Assert.Equal(machine_.Clock.UtcMillis, ClockTime.GetTime());
	}

	[Theory]
	[InlineData("404 Not Found", 1, 0)]
	[InlineData("timeout", 6, 5 + 15 + 30 + 60 + 60)]
	public void TheServerIsAskedUntilItAnswers(string failure, int attempts, int seconds)
	{
		ClockTime.SetTime(0, 10);
		double start = machine_.Clock.Monotonic;
		int asked = 0;
		ClockTime.UpdateServerTime(() =>
		{
			if (++asked < 6)
				throw new InvalidOperationException(failure);
		});
		WaitForServer();
		Assert.Equal(attempts, asked);
		Assert.Equal(seconds * 1000, machine_.Clock.Monotonic - start);
	}

	[Fact]
	public void AnEndedClockAsksNoMore()
	{
		ClockTime.SetTime(0, 10);
		int asked = 0;
		using ManualResetEventSlim destroyed = new();
		ClockTime.UpdateServerTime(() =>
		{
			asked++;
			ClockTime.Destroy();
			destroyed.Set();
			throw new InvalidOperationException("timeout");
		});
		// The clock must have ended before it is set again; the old inquiry must not revive with
		// it.
		destroyed.Wait();
		ClockTime.SetTime(0, 10);
		WaitForServer();
		Assert.Equal(1, asked);
	}

	/// <summary>A new inquiry only begins when the one before has ended.</summary>
	private static void WaitForServer()
	{
		bool begun = false;
		Assert.True(SpinWait.SpinUntil(
			() =>
			{
				ClockTime.UpdateServerTime(() => begun = true);
				return begun;
			},
			TimeSpan.FromMinutes(1)));
	}
}
