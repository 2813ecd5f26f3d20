using System;
using System.Collections.Generic;
using System.Runtime.ExceptionServices;
using System.Threading;
using Host;
using java.lang;
using zorva.vessa.system;
using zorva.vessa.util;

namespace zorva.vessa.ui;

// Only the main thread may touch the machine, the screen and the forms. This is how other threads get their work done there.
public abstract partial class IApplication
{
	/// <summary>Guards the tasks of other threads, and is signalled when one comes or has run.</summary>
	private readonly object lockUITask_ = new();
	private readonly Queue<MethodTask> uiMethodTasks_ = new();
	private readonly Queue<ThreadStart> updateMethodTasks_ = new();
	private readonly Handler handler_ = new();
	private JThread uiThread_;
	private bool closed_;
	private bool isWaiting_;
	private bool connecting_;

	public delegate object UIMethod();

	public delegate bool WaitMethod();

	public Handler GetHandler() => handler_;

	/// <summary>Does the caller run on the main thread? Before there is one, everybody does.</summary>
	public bool CheckUiThread() => uiThread_ is null || JThread.IsCurrentThread(uiThread_);

	/// <summary>
	/// Runs a method on the main thread of the application and waits for it. Without an application, as in tools, the caller's
	/// thread is as good.
	/// </summary>
	internal static void OnUiThread(ThreadStart start)
	{
		if (instance_ == null)
			start();
		else
			instance_.RunOnUiThread(start, true);
	}

	/// <summary>Runs a method on the main thread: at once when the caller is on it, else with the next frame.</summary>
	/// <param name="start">Its error goes to the caller if that waits, else to the log.</param>
	/// <param name="wait">Return only when it has run.</param>
	public void RunOnUiThread(ThreadStart start, bool wait) =>
		RunOnUiThread(
			() =>
			{
				start();
				return null;
			},
			wait);

	/// <summary>Runs a method with a result on the main thread; a caller that doesn't wait gets null.</summary>
	public object RunOnUiThread(UIMethod start, bool wait)
	{
		bool main = CheckUiThread();
		if (main && wait)
			return start();
		MethodTask task = new(start, wait);
		if (main)
			Run(task);
		else
			Post(task);
		if (!wait)
			return null;
		if (task.error != null)
			ExceptionDispatchInfo.Throw(task.error);
		return task.result;
	}

	/// <summary>Runs a method inside an update: at once during one, else in the next. Main thread only.</summary>
	/// <returns>Has it run?</returns>
	public bool RunOnUpdate(ThreadStart start)
	{
		if (update_)
			start();
		else
			updateMethodTasks_.Enqueue(start);
		return update_;
	}

	/// <summary>Runs what other threads queued, with what they queue meanwhile.</summary>
	/// <returns>How many methods ran without an error.</returns>
	public int ExecuteUIMethods()
	{
		handler_.Run();
		int count = 0;
		while (Next() is MethodTask task)
		{
			Run(task);
			if (task.error == null)
				count++;
			lock (lockUITask_)
			{
				task.finished = true;
				Monitor.PulseAll(lockUITask_);
			}
		}
		return count;
	}

	/// <summary>Runs what was left for this update. An error ends the pass; the rest stays for the next.</summary>
	public int ExecuteUpdateMethods()
	{
		int count = 0;
		for (; updateMethodTasks_.TryDequeue(out ThreadStart start); count++)
			start();
		return count;
	}

	/// <summary>Waits until a condition holds. On the main thread the other threads' work goes on meanwhile.</summary>
	/// <param name="wait">The condition.</param>
	/// <param name="interval">Milliseconds between two looks at it.</param>
	/// <param name="timeout">Milliseconds, or 0 to wait for ever.</param>
	/// <returns>False when the time ran out.</returns>
	public bool Wait(WaitMethod wait, long interval, long timeout)
	{
		IClock clock = Machine.Current.Clock;
		double start = clock.Monotonic;
		bool main = CheckUiThread();
		bool outer = isWaiting_;
		try
		{
			while (!wait())
			{
				if (timeout > 0 && clock.Monotonic - start > timeout)
					return false;
				if (main)
				{
					isWaiting_ = true;
					ExecuteUIMethods();
					Canvas.GetInstance().GetSurfaceManager()?.DoAdjustSurfaceLayout();
				}
				if (interval > 0)
					clock.Sleep(TimeSpan.FromMilliseconds(interval));
			}
			return true;
		}
		finally
		{
			if (main)
				isWaiting_ = outer;
		}
	}

	/// <summary>Is the main thread inside <see cref="Wait"/>?</summary>
	public bool IsWaiting() => isWaiting_;

	/// <summary>Sleeps while the surfaces follow the window's size.</summary>
	public static void Sleep(int ms)
	{
		const double SLICE = 50;
		IClock clock = Machine.Current.Clock;
		double end = clock.Monotonic + ms;
		for (double left = ms; left > 0; left = end - clock.Monotonic)
		{
			Canvas.GetInstance().GetSurfaceManager()?.DoAdjustSurfaceLayout();
			clock.Sleep(TimeSpan.FromMilliseconds(Math.Min(left, SLICE)));
		}
	}

	/// <summary>Sends the requests that the online service put off, on a thread of their own.</summary>
	public void StartAsyncConnectThread()
	{
		ZorvaBase service = ZorvaBase.GetInstance();
		if (!service.IsLogin() || service.GetAsyncConnectNum() <= 0 || Interlocked.Exchange(ref connecting_, true))
			return;
		new JThread(() =>
		{
			using (service.ReadyConnection())
			{
				try
				{
					ZorvaBase.ExecuteAsyncConnects();
				}
				catch (Exception e)
				{
					Log.Error("StartAsyncConnectThread", e);
				}
				finally
				{
					connecting_ = false;
				}
			}
			RunOnUiThread(service.Save, false);
		}).Start();
	}

	private MethodTask Next()
	{
		lock (lockUITask_)
			return uiMethodTasks_.TryDequeue(out MethodTask task) ? task : null;
	}

	private static void Run(MethodTask task)
	{
		try
		{
			task.result = task.method();
		}
		catch (Exception e)
		{
			task.error = e;
			// Nobody else will ever see it.
			if (!task.wait)
				Log.DebugLog("RunOnUiThread:" + e);
		}
	}

	private void Post(MethodTask task)
	{
		lock (lockUITask_)
		{
			if (closed_)
				Fail(task);
			else
				uiMethodTasks_.Enqueue(task);
			Monitor.PulseAll(lockUITask_);
			while (task.wait && !task.finished)
				Monitor.Wait(lockUITask_);
		}
	}

	/// <summary>The main thread runs nothing any more: whoever waits for it gets an error instead of waiting for ever.</summary>
	private void CloseTasks()
	{
		ExecuteUIMethods();
		lock (lockUITask_)
		{
			closed_ = true;
			while (uiMethodTasks_.TryDequeue(out MethodTask task))
				Fail(task);
			Monitor.PulseAll(lockUITask_);
		}
	}

	private static void Fail(MethodTask task)
	{
		task.error = new OperationCanceledException("The application has ended");
		task.finished = true;
	}
}
