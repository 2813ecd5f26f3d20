/*
 * Checks how work reaches the main thread, which runs the frames. Workers queue it with
 * RunOnUiThread, and the main thread runs it during frames, in ExecuteUIMethods, or while it waits
 * in a dialog or in Wait. The last argument tells whether the caller waits: if so, the result or
 * the exception comes back to it, otherwise an exception is logged. RunOnUpdate and the Handler
 * queue work for a later update or time.
 */
using System;
using System.Collections.Generic;
using System.IO;
using System.Threading.Tasks;
using Xunit;
using zorva.common.cfg;
using zorva.vessa.ui;

public sealed class TaskQueueTest : ApplicationTest
{
	/// <summary>
	/// Taken while the test is constructed, so that a task can tell whether it ran on the thread of
	/// the test.
	/// </summary>
	private readonly int main_ = Environment.CurrentManagedThreadId;

	[Fact]
	public void AWorkerGetsResultsAndErrorsOfTheMainThread()
	{
		Start();
		// The calls inside wait for the main thread, so frames have to go on meanwhile to serve
		// them.
		RunFramesUntil(() =>
		{
			Assert.Equal(main_, app_.RunOnUiThread(() => Environment.CurrentManagedThreadId, true));
			Assert.Throws<InvalidDataException>(() => app_.RunOnUiThread(Fail, true));
		});
	}

	[Fact]
	public void PermissionsAreGrantedOnTheMainThread()
	{
		Start();
		// Zero is no thread's id, so a refusal or a missing answer fails the comparison below.
		int thread = 0;
		RunFramesUntil(() => app_.RequestPermission(
			IApplication.Permissions.WRITE_EXTERNAL_STORAGE, granted => thread = granted ? Environment.CurrentManagedThreadId : 0));
		Assert.Equal(main_, thread);
	}

	[Fact]
	public void TheMainThreadRunsItsOwnWorkAtOnce()
	{
		Start();
		// No frame runs here, so a task that was queued and waited for would block its own thread
		// for good.
		Assert.Equal(main_, app_.RunOnUiThread(() => Environment.CurrentManagedThreadId, true));
		Assert.Throws<InvalidDataException>(() => app_.RunOnUiThread(Fail, true));
	}

	[Fact]
	public void AnErrorThatNobodyWaitsForIsLoggedAndHoldsNothingUp()
	{
		Config.PRINT = false;
		TextWriter before = Console.Error;
		using StringWriter log = new();
		Console.SetError(log);
		try
		{
			Start();
			bool ran = false;
			Elsewhere(() =>
			{
				app_.RunOnUiThread(Fail, false);
				app_.RunOnUiThread(() => ran = true, false);
			});
			// One call gets through both tasks, and it returns 1 although the first of them fails.
			Assert.Equal(1, app_.ExecuteUIMethods());
			Assert.True(ran);
			app_.RunOnUiThread(Fail, false);
		}
		finally
		{
			Console.SetError(before);
		}
		// Two failures, one queued by the worker and one run directly, split the log into three
		// pieces.
		Assert.Equal(3, log.ToString().Split(nameof(InvalidDataException)).Length);
	}

	[Fact]
	public void AnUpdateTaskThatFailsLeavesTheOthersForTheNextUpdate()
	{
		Start();
		bool ran = false;
		// Outside an update the answer is false and the task stays queued; within one, as in
		// Updating below, it is true.
		Assert.False(app_.RunOnUpdate(Fail));
		Assert.False(app_.RunOnUpdate(() => ran = true));
		// The exception reaches the caller and ends this round, but the second task stays in the
		// queue for the next step.
		Assert.Throws<InvalidDataException>(() => app_.ExecuteUpdateMethods());
		Assert.False(ran);
		app_.Updating = () => Assert.True(app_.RunOnUpdate(() => { }));
		machine_.Step();
		Assert.True(ran);
	}

	[Fact]
	public void WorkersGoOnWhileADialogIsOpen()
	{
		Start();
		bool ran = false;
		Elsewhere(() => app_.RunOnUiThread(() => ran = true, false));
		// The answer is given beforehand so that Show can return. No frame runs between queueing
		// and the check, so it is the dialog that serves the queue.
		machine_.Dialogs.Answer(0);
		new Dialog(Dialog.DIALOG_INFO, "").Show();
		Assert.True(ran);
	}

	[Fact]
	public void NobodyWaitsForAnApplicationThatHasEnded()
	{
		Start();
		bool ran = false;
		Elsewhere(() => app_.RunOnUiThread(() => ran = true, false));
		// Ending still runs what was queued. Whoever wants to wait afterwards gets an exception,
		// since no frame would come to serve him.
		machine_.End();
		Assert.True(ran);
		Elsewhere(() => Assert.Throws<OperationCanceledException>(() => app_.RunOnUiThread(() => { }, true)));
	}

	[Fact]
	public void LoadersGetTheRestOfTheFrame()
	{
		const int TASKS = 200;
		Config.FAST_LOADER = true;
		Start();
		// A frame that lasts a second has time left even on a busy computer.
		app_.GetFormManager().SetTargetFps(1);
		// The frame numbers are compared by value, so tasks served in the same frame count once.
		// One task per frame would give 200 entries; at most 50 are accepted.
		HashSet<object> frames = [];
		RunFramesUntil(() =>
		{
			for (int i = 0; i < TASKS; i++)
				frames.Add(app_.RunOnUiThread(() => app_.GetTotalFrames(), true));
		});
		Assert.InRange(frames.Count, 1, TASKS / 4);
	}

	[Fact]
	public void WaitingServesTheWorkerThatIsWaitedFor()
	{
		Start();
		// The worker's task can run only from within Wait, which in turn lasts until the worker is
		// done.
		Task worker = OnThread(() => app_.RunOnUiThread(() => Assert.True(app_.IsWaiting()), true));
		Assert.True(app_.Wait(() => worker.IsCompleted, 1, 0));
		Assert.False(app_.IsWaiting());
		Assert.True(worker.IsCompletedSuccessfully);
		// The condition doesn't come true, so the wait ends with false after its limit of 500.
		Assert.False(app_.Wait(() => false, 10, 500));
	}

	[Fact]
	public void LaterTasksRunWhenTheyAreDue()
	{
		Start();
		string ran = "";
		Handler handler = app_.GetHandler();
		// Posted as a, b, c but due in the opposite order, after 120, 60 and 0. PostDelayed takes
		// a span, PostAtTime a moment of the machine's clock.
		handler.PostDelayed(() => ran += "a", 120);
		handler.PostAtTime(() => ran += "b", machine_.Clock.UtcMillis + 60);
		handler.PostDelayed(() => ran += "c", 0);
		machine_.Step();
		Assert.Equal("c", ran);
		machine_.Step();
		Assert.Equal("cb", ran);
		machine_.Step();
		Assert.Equal("cba", ran);
	}

	private static void Fail() => throw new InvalidDataException();
}
