using System;
using System.Threading;
using Host;

namespace zorva.vessa.ui;

// How another thread finds the time between two updates, and keeps the next one from beginning.
public partial class FormManagerBase
{
	/// <summary>Guards the fields below, and is signalled when an update or a hold ends.</summary>
	private readonly object lockUpdateLock_ = new();
	private int lockUpdateCount_;

	/// <summary>When the loop began to wait for the end of a hold.</summary>
	private double? lockUpdateTime_;
	private bool updating_;
	private bool synchronizing_;
	private int updates_;
	private long updateStartTime_;

	/// <summary>When the last update began, in milliseconds since 1970-01-01 UTC. No two updates have the same.</summary>
	public long GetUpdateStartTime()
	{
		lock (lockUpdateLock_)
			return updateStartTime_;
	}

	/// <summary>Waits until an update ends.</summary>
	/// <returns>False when the main thread waits for something itself.</returns>
	public bool WaitLateUpdate()
	{
		lock (lockUpdateLock_)
		{
			int before = updates_;
			return WaitForLoop(() => updates_ != before);
		}
	}

	/// <summary>Waits until no update runs, and lets none begin before <see cref="UnlockUpdate"/>.</summary>
	/// <returns>False, with nothing held, when the main thread waits for something itself in the middle of an update.</returns>
	public bool LockUpdate()
	{
		lock (lockUpdateLock_)
		{
			// Counts at once: a loop without a pause between two updates would begin the next before the caller saw its chance.
			lockUpdateCount_++;
			bool free = WaitForLoop(() => !updating_);
			if (!free)
				UnlockUpdate();
			return free;
		}
	}

	/// <returns>Milliseconds for which the loop was held up; 0 while others still hold it.</returns>
	public long UnlockUpdate()
	{
		lock (lockUpdateLock_)
		{
			if (--lockUpdateCount_ > 0)
				return 0;
			double? start = lockUpdateTime_;
			lockUpdateTime_ = null;
			Monitor.PulseAll(lockUpdateLock_);
			return start == null ? 0 : (long)(Machine.Current.Clock.Monotonic - start);
		}
	}

	/// <summary>
	/// Holds the main thread up before its next frame, so that the caller, another thread, has the forms for itself until
	/// <see cref="EndSynchronize"/>. A main thread that waits for something anyway is left alone.
	/// </summary>
	public void BeginSynchronize()
	{
		if (IApplication.GetCurrentApp().CheckUiThread())
			return;
		lock (lockUpdateLock_)
		{
			while (synchronizing_)
				Monitor.Wait(lockUpdateLock_);
			synchronizing_ = true;
			lockUpdateCount_++;
			WaitForLoop(() => lockUpdateTime_ != null);
		}
	}

	public void EndSynchronize()
	{
		if (IApplication.GetCurrentApp().CheckUiThread())
			return;
		lock (lockUpdateLock_)
		{
			synchronizing_ = false;
			Monitor.PulseAll(lockUpdateLock_);
			UnlockUpdate();
		}
	}

	/// <summary>The loop begins an update. While it is held up, the other threads' work for the main thread goes on.</summary>
	private void BeginUpdate()
	{
		while (!TryBeginUpdate())
			IApplication.GetCurrentApp().ExecuteUIMethods();
	}

	private void EndUpdate()
	{
		lock (lockUpdateLock_)
		{
			updating_ = false;
			updates_++;
			Monitor.PulseAll(lockUpdateLock_);
		}
	}

	private bool TryBeginUpdate()
	{
		lock (lockUpdateLock_)
		{
			if (lockUpdateCount_ > 0)
			{
				lockUpdateTime_ ??= Machine.Current.Clock.Monotonic;
				Monitor.Wait(lockUpdateLock_, 1);
				return false;
			}
			updating_ = true;
			updateStartTime_ = Math.Max(updateStartTime_ + 1, Machine.Current.Clock.UtcMillis);
			return true;
		}
	}

	/// <summary>Waits, with the lock taken, until the loop has got so far. The main thread never waits for itself.</summary>
	private bool WaitForLoop(Func<bool> condition)
	{
		IApplication app = IApplication.GetCurrentApp();
		while (!app.CheckUiThread() && !condition())
		{
			if (app.IsWaiting())
				return false;
			Monitor.Wait(lockUpdateLock_, 1);
		}
		return true;
	}
}
