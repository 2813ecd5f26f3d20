using System;
using System.Diagnostics;
using System.Threading.Tasks;
using Host;
using Host.Headless;
using R.Library;
using Xunit;
using zorva.vessa.ui;

/// <summary>The application on a machine and a canvas of its own, with one form.</summary>
public abstract class ApplicationTest : IDisposable
{
	private readonly IMachine machineBefore_ = Machine.Current;
	private readonly IApplication appBefore_ = IApplication.GetCurrentApp();
	private readonly KeptSettings settings_ = new();

	protected ApplicationTest()
	{
		Machine.Current = machine_;
		Canvas.instance_ = null;
		Canvas.lastOpenBrowserFrame_ = -1;
		app_ = new TestApplication { Creating = () => app_!.GetFormManager().Push(form_) };
		IApplication.Init(app_);
		SoundPlayer.GetInstance().Dispose();
		machine_.Files.Content["zorvalib/img.txt"] = [];
	}

	private protected readonly HeadlessMachine machine_ = new();
	private protected readonly TestForm form_ = new();
	private protected readonly TestApplication app_;

	public virtual void Dispose()
	{
		Machine.Current = machineBefore_;
		IApplication.Init(appBefore_);
		Zorvalib.resource = null;
		settings_.Dispose();
	}

	/// <summary>Starts the application. The test runs its frames.</summary>
	protected void Start()
	{
		machine_.Start(new ApplicationLoop(app_));
		app_.Calls.Clear();
	}

	/// <summary>Runs the application until it quits by itself.</summary>
	protected void Run() => machine_.Run(new ApplicationLoop(app_));

	/// <summary>Whoever waits for a plain task may get to run it himself; this one has its own thread.</summary>
	protected static Task OnThread(Action work) => Task.Factory.StartNew(work, TaskCreationOptions.LongRunning);

	/// <summary>Waits, without running frames, until another thread is done with its work.</summary>
	protected static void Elsewhere(Action work) => OnThread(work).GetAwaiter().GetResult();

	/// <summary>Runs frames until another thread is done with its work.</summary>
	/// <param name="afterEach">Comes after each frame.</param>
	protected void RunFramesUntil(Action work, Action? afterEach = null)
	{
		Task worker = OnThread(work);
		try
		{
			for (Stopwatch time = Stopwatch.StartNew(); !worker.IsCompleted && time.Elapsed < TimeSpan.FromMinutes(1);)
			{
				machine_.Step();
				afterEach?.Invoke();
			}
			Assert.True(worker.IsCompleted);
		}
		finally
		{
			// Nobody else would release a worker that still waits for a frame.
			if (!worker.IsCompleted)
				machine_.End();
		}
		worker.GetAwaiter().GetResult();
	}
}
