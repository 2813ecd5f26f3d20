/*
 * Checks the life of an application: the order of its stages, when its frames stop, what an error
 * does, and how focus and closing reach it. TestApplication notes the stages in Calls, and hooks
 * such as Updating let a test act in the middle of a frame. Run goes on until the application
 * quits, while Start begins it, clears Calls and leaves the frames to the test.
 */
using System;
using Host.Headless;
using java.lang;
using Xunit;
using zorva.vessa.ui;

public sealed class LifecycleTest : ApplicationTest
{
	public LifecycleTest() => app_.RunsForms = true;

	[Fact]
	public void FramesUpdateThenDrawUntilNoFormIsLeft()
	{
		app_.Updating = () =>
		{
			// The forms go in the second update, so that frame has no draw any more and destroy
			// follows at once.
			if (app_.GetTotalFrames() == 2)
				app_.GetFormManager().RemoveAllForms();
		};
		Run();
		Assert.Equal(
			["awake", "settings", "create", "packages", "start", "restart", "update", "draw", "update", "destroy"], app_.Calls);
	}

	[Fact]
	public void WithoutAFormThereIsNoFrame()
	{
		TestApplication empty = new();
		// Takes the place of the application that the base class made, and has no form. Dispose of
		// the base class puts the earlier application back.
		IApplication.Init(empty);
		machine_.Run(new ApplicationLoop(empty));
		Assert.DoesNotContain("update", empty.Calls);
		Assert.True(empty.IsTermination());
	}

	[Theory]
	[InlineData(false, 1)]
	[InlineData(true, 4)]
	public void ABrowserThatJustOpenedGetsThreeMoreFrames(bool browser, int frames)
	{
		app_.Updating = () =>
		{
			if (browser)
				Canvas.OpenBrowser("https://example.com");
			app_.GetFormManager().RemoveAllForms();
		};
		Run();
		// The frames are counted from the time that went by: milliseconds times frames a second,
		// over 1000. The forms go in the first update, so without a browser there is one frame;
		// the three more do not update.
		Assert.Equal(frames, Math.Round(machine_.Clock.Monotonic * machine_.Window.FrameRate / 1000));
		Assert.Single(app_.Calls, "update");
	}

	[Theory]
	[InlineData("create")]
	[InlineData("update")]
	[InlineData("updated")]
	[InlineData("draw")]
	[InlineData("worker")]
	public void AnErrorIsShownAndEndsTheApplication(string where)
	{
		TestApplication app = new()
		{
			Creating = () =>
			{
				// The form comes first, because without one there would be no frame in which the
				// later cases could fail.
				IApplication.GetCurrentApp().GetFormManager().Push(form_);
				Fail("create");
			},
			Updating = () =>
			{
				// Further updates can run before the worker's error arrives. Starting the thread
				// in one frame alone keeps it to one error and one box.
				if (where == "worker" && IApplication.TotalFrames == 1)
					new JThread(() => Fail("worker")).Start();
				Fail("update");
			},
			Drawing = () => Fail("draw"),
		};
		app.Updated += (_, _) => Fail("updated");
		IApplication.Init(app);
		// One answer is ready, so a second box would be an error of its own.
		machine_.Dialogs.Answer(0);

		machine_.Run(new ApplicationLoop(app));

		HeadlessDialogs.Box box = Assert.Single(machine_.Dialogs.Shown);
		Assert.Contains("broken " + where, box.Text);
		Assert.Equal("destroy", app.Calls[^1]);

		void Fail(string here)
		{
			// Each case passes the other places unharmed and breaks at its own.
			if (here == where)
				throw new InvalidOperationException("broken " + here);
		}
	}

	[Fact]
	public void AnErrorThatCannotBeShownEndsTheApplicationToo()
	{
		Start();
		// The false lets the other thread go on without waiting for the work to be done. Elsewhere
		// runs no frames, so waiting there would never end; the Step below does the work.
		Elsewhere(() => app_.RunOnUiThread(() => app_.Error(new InvalidOperationException("broken")), false));
		machine_.Step();
		// No answer was laid ready, so showing the box fails as well. The attempt is still noted,
		// and the application has to end.
		Assert.Single(machine_.Dialogs.Shown);
		Assert.True(app_.IsTermination());
	}

	[Fact]
	public void LosingTheFocusPausesTheGame()
	{
		// form_ must hear all its events although another form is broken.
		app_.GetFormManager().Push(new TestForm { Broken = true });
		Start();

		machine_.Focus(false);
		Assert.False(app_.Focus());
		machine_.Focus(true);
		Assert.True(app_.Focus());

		Assert.Equal(["suspend", "stop", "resume", "restart"], app_.Calls);
		// The form hears of the event before its own suspend or resume is called.
		Assert.Equal(["Hidden", "suspend", "Resume", "resume"], form_.Heard);
	}

	[Theory]
	[InlineData(true)]
	[InlineData(false)]
	public void ClosingTheWindowAsksWhetherToQuit(bool focused)
	{
		Start();
		machine_.Focus(focused);
		machine_.Close();
		// Closing leads to a question rather than straight to the end. In the case without focus,
		// the application must also have become visible again.
		Assert.True(app_.GetFormManager().CheckShowTerminationDialog());
		// Only a visible game gets round to asking.
		Assert.True(app_.Visibe());
	}

	[Fact]
	public void AHandlerThatWasAddedTwiceRunsOnce()
	{
		int updates = 0;
		app_.Updated += Count;
		// An ordinary event would now call the handler twice a frame, 6 times in three frames
		// instead of 3.
		app_.Updated += Count;
		Start();
		machine_.Step(3);
		Assert.Equal(3, updates);

		void Count(object? sender, EventArgs e) => updates++;
	}
}
