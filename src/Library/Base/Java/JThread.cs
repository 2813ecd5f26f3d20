using System;
using System.Threading;
using Host;
using zorva.vessa.ui;

namespace java.lang;

/// <summary>A thread that doesn't keep the process alive. Two of these are equal when they stand for the same one.</summary>
public class JThread
{
	public const int NORM_PRIORITY = 0;
	public const int MAX_PRIORITY = 1;
	public const int MIN_PRIORITY = 2;

	[ThreadStatic]
	private static JThread current_;

	private readonly Thread thread_;
	private int priority_;

	/// <summary>Stands for no thread: starting or interrupting it does nothing.</summary>
	public JThread()
	{
	}

	public JThread(JRunnable target)
		: this(target.Run)
	{
	}

	public JThread(ThreadStart start)
		: this(new Thread(() => Run(start)) { IsBackground = true })
	{
	}

	private JThread(Thread thread) => thread_ = thread;

	public static bool operator ==(JThread a, JThread b) => a is null ? b is null : a.Equals(b);

	public static bool operator !=(JThread a, JThread b) => !(a == b);

	/// <summary>The calling thread, always as the same object.</summary>
	public static JThread CurrentThread() => current_ ??= new JThread(Thread.CurrentThread);

	public static bool IsCurrentThread(JThread thread) => thread is not null && thread.thread_ == Thread.CurrentThread;

	public static void Sleep(long millis) =>
		Machine.Current.Clock.Sleep(TimeSpan.FromMilliseconds(Math.Clamp(millis, 0, int.MaxValue)));

	public static void Yield() => Sleep(0);

	public void Start() => thread_?.Start();

	/// <summary>Ends the thread's sleep or wait with a <see cref="ThreadInterruptedException"/>.</summary>
	public void Interrupt() => thread_?.Interrupt();

	public int GetPriority() => priority_;

	/// <summary>Asks for one of the three priorities; any other number is only kept.</summary>
	public void SetPriority(int newPriority)
	{
		priority_ = newPriority;
		if (thread_ == null)
			return;
		if (newPriority == NORM_PRIORITY)
			thread_.Priority = ThreadPriority.Normal;
		else if (newPriority == MAX_PRIORITY)
			thread_.Priority = ThreadPriority.Highest;
		else if (newPriority == MIN_PRIORITY)
			thread_.Priority = ThreadPriority.Lowest;
	}

	/// <summary>
	/// A thread that is interrupted, or that waits for an application that has ended, is simply over. Any other error that
	/// it lets go ends the application with a message.
	/// </summary>
	private static void Run(ThreadStart start)
	{
		try
		{
			start();
		}
		catch (Exception e) when (e is ThreadInterruptedException or OperationCanceledException)
		{
		}
		catch (Exception e) when (IApplication.GetCurrentApp() is IApplication app)
		{
			app.RunOnUiThread(() => app.Error(e), false);
		}
	}

	public override bool Equals(object obj) => obj switch
	{
		JThread other => other.thread_ == thread_,
		Thread other => other == thread_,
		_ => false,
	};

	public override int GetHashCode() => thread_?.GetHashCode() ?? 0;
}
