/*
 * Runs threads through JThread and checks what they found. A worker leaves its results in captured
 * locals and then sets an event; the test waits on the event before it reads them, with a limit of
 * a minute, so that a hung thread fails the test instead of blocking it.
 */
using System.Threading;
using java.lang;
using Xunit;

namespace Library.Tests.Java;

public class ThreadTest
{
	[Fact]
	public void AThreadFindsItself()
	{
		JThread found = null!;
		bool same = false;
		using ManualResetEventSlim done = new();
		JThread thread = new(() =>
		{
			found = JThread.CurrentThread();
			same = ReferenceEquals(found, JThread.CurrentThread());
			done.Set();
		});
		thread.Start();
		Assert.True(done.Wait(60_000));
		Assert.True(same);
		Assert.True(found == thread);
		Assert.Equal(found.GetHashCode(), thread.GetHashCode());
		// Here the current thread is the test's own, which differs from the one the worker saw.
		Assert.False(found == JThread.CurrentThread());
		Assert.False(JThread.IsCurrentThread(found));
	}

	[Fact]
	public void AnInterruptEndsAWait()
	{
		using ManualResetEventSlim interrupted = new();
		JThread thread = new(() =>
		{
			try
			{
				// Interrupt may come before the first sleep. It then takes effect at the next one,
				// so the loop has to go on sleeping.
				while (true)
					JThread.Sleep(1);
			}
			catch (ThreadInterruptedException)
			{
				interrupted.Set();
			}
		});
		thread.Start();
		thread.Interrupt();
		Assert.True(interrupted.Wait(60_000));
	}

	[Fact]
	public void AThreadWithoutABodyDoesNothing()
	{
		JThread thread = new();
		thread.Start();
		thread.Interrupt();
		thread.SetPriority(5);
		Assert.Equal(5, thread.GetPriority());
		Assert.True(thread == new JThread());
	}
}
