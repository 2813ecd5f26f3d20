/*
 * Checks how another thread holds the game between two updates: WaitLateUpdate waits for an update
 * to pass, LockUpdate keeps the next from starting, and UnlockUpdate lets the loop go on.
 */
using System.Threading;
using System.Threading.Tasks;
using Xunit;
using zorva.vessa.ui;

public sealed class UpdateLockTest : ApplicationTest
{
	/// <summary>
	/// Otherwise TestApplication skips its forms and the form's Updating wouldn't run.
	/// </summary>
	public UpdateLockTest() => app_.RunsForms = true;

	[Fact]
	public void AnotherThreadHoldsTheGameUpBetweenTwoUpdates()
	{
		FormManagerBase forms = app_.GetFormManager();
		int updates = 0;
		bool updating = false;
		form_.Updating = () =>
		{
			updating = true;
			// Stretches the update, so that a lock granted in the middle of one would be noticed.
			Thread.Sleep(1);
			updates++;
			updating = false;
		};
		Start();
		RunFramesUntil(() =>
		{
			Assert.True(forms.WaitLateUpdate());
			Assert.True(forms.LockUpdate());
			(int held, long start) = (updates, forms.GetUpdateStartTime());
			Assert.False(updating);
			// This waits for the loop to be held up. Then it still serves other threads.
			forms.BeginSynchronize();
			forms.EndSynchronize();
			app_.RunOnUiThread(() => { }, true);
			machine_.Clock.Advance(30);
			Assert.Equal((held, start), (updates, forms.GetUpdateStartTime()));
			// The result is the time the game was held, at least the 30 by which the clock was
			// advanced.
			Assert.InRange(forms.UnlockUpdate(), 30, 1000);
			Assert.True(forms.WaitLateUpdate());
			Assert.NotEqual((held, start), (updates, forms.GetUpdateStartTime()));
		});
	}

	[Fact]
	public void NobodyIsHeldUpByAnUpdateThatWaitsForHim()
	{
		FormManagerBase forms = app_.GetFormManager();
		(bool Locked, bool Waited)? answers = null;
		form_.Updating = () =>
		{
			// The update waits for this worker, so if either call blocked, neither thread could go
			// on. Both have to answer false instead.
			Task worker = OnThread(() => answers = (forms.LockUpdate(), forms.WaitLateUpdate()));
			app_.Wait(() => worker.IsCompleted, 1, 0);
		};
		Start();
		machine_.Step();
		Assert.Equal((false, false), answers);
	}
}
