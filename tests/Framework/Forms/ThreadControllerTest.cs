/*
 * Checks how ThreadController runs work on another thread and reports back to its owner, which is
 * the test class itself. Start begins the work, and the owner calls Update in turn: false means
 * wait, true means go on. Success and failure are handed over only inside Update, never straight
 * from the working thread. Each test puts its own behaviour into work_ and failure_ before it
 * starts.
 */
using System;
using System.Threading;
using Xunit;
using zorva.framework.form;
using zorva.vessa.ui;
using zorva.vessa.util;
using States = zorva.framework.form.ThreadController.States;

namespace Framework.Tests;

public class ThreadControllerTest : GameTest, ThreadInterface
{
	/// <summary>
	/// The two modes differ only in the second flag, which lets the owner go on while the work
	/// runs. They are numbered in the order of these fields.
	/// </summary>
	private static readonly Id QUIET = ThreadController.Regist<ThreadControllerTest>(false, false, false);
	private static readonly Id BACKGROUND = ThreadController.Regist<ThreadControllerTest>(false, true, false);

	private readonly ThreadController thread_;
	private Func<object[], object?> work_ = _ => null;
	private Func<Exception, bool> failure_ = _ => false;
	/// <summary>
	/// Starts with a word no work returns, so a result that hasn't been delivered can be
	/// recognised.
	/// </summary>
	private object? result_ = "none";

	public ThreadControllerTest() => thread_ = new ThreadController(this);

	[Fact]
	public void TheOwnerWaitsForTheResultAndGoesOn()
	{
		using ManualResetEventSlim gate = new();
		work_ = args =>
		{
			// Holds the work back, so that Update surely meets it while it is running.
			gate.Wait();
			return (int)args[0] + 1;
		};
		Assert.True(thread_.Update());
		thread_.Start(QUIET, 6);
		Assert.False(thread_.Update());
		gate.Set();
		WaitForWork();
		// The work has ended, but its result waits for the next Update.
		Assert.Equal("none", result_);
		Assert.True(thread_.Update());
		Assert.Equal((7, States.None), (result_, thread_.State));
	}

	[Fact]
	public void TheOwnerOfWorkInTheBackgroundNeverWaits()
	{
		using ManualResetEventSlim gate = new();
		work_ = _ =>
		{
			gate.Wait();
			throw new InvalidOperationException();
		};
		thread_.Start(BACKGROUND);
		Assert.True(thread_.Update());
		gate.Set();
		WaitForWork();
		Assert.True(thread_.Update());
		// The owner left the error unhandled, yet for work in the background the player isn't
		// told.
		Assert.Empty(machine_.Dialogs.Shown);
	}

	[Theory]
	[InlineData("Too late.", "Too late.")]
	[InlineData("", "通信エラーが発生しました")]
	public void ThePlayerIsToldOfAnErrorThatTheOwnerLeaves(string message, string text)
	{
		Start(new TestForm());
		work_ = _ => throw new ZorvaException(message);
		thread_.Start(QUIET);
		WaitForWork();
		machine_.Dialogs.Answer(0);
		Assert.True(thread_.Update());
		// The owner returned false, so the player sees the error's message, or a general one if it
		// is empty.
		Assert.Equal(text, Assert.Single(machine_.Dialogs.Shown).Text);
	}

	[Fact]
	public void MoreWorkThatEndsAtOnceIsHeardToo()
	{
		work_ = _ => throw new InvalidOperationException();
		failure_ = _ =>
		{
			// Replaced before the new work starts, so that its failure meets the second handler.
			failure_ = _ => throw new InvalidOperationException("again");
			thread_.Start(QUIET);
			WaitForWork();
			return true;
		};
		thread_.Start(QUIET);
		WaitForWork();
		// New work was started while the first failure was being handled, so the owner has to wait
		// once more. Its own failure is heard in the next Update, and what the handler throws
		// comes out there.
		Assert.False(thread_.Update());
		Assert.Equal("again", Assert.Throws<InvalidOperationException>(() => thread_.Update()).Message);
	}

	[Fact]
	public void EachClassNumbersItsOwnModes()
	{
		Id other = ThreadController.Regist<TestForm>(true, false, true);
		// Counting begins at 0 for each class, so equal numbers are told apart by the type in the
		// Id.
		Assert.Equal((0, 1, 0), (QUIET.Value, BACKGROUND.Value, other.Value));
		Assert.Equal((false, true), (ThreadController.GetSetting(QUIET).Draw, ThreadController.GetSetting(other).Draw));
		Assert.Null(ThreadController.GetSetting(Id.Empty));
		Assert.Null(ThreadController.GetSetting(new Id(0, typeof(string))));
	}

	object? ThreadInterface.OnThreadExecute(Id mode, object[] args) => work_(args);

	void ThreadInterface.OnThreadSuccess(Id mode, object[] args, object result) => result_ = result;

	bool ThreadInterface.OnThreadFailure(Id mode, object[] args, Exception error) => failure_(error);

	/// <summary>
	/// Waits up to 60 seconds without calling Update, so the outcome stays undelivered until the
	/// test asks for it.
	/// </summary>
	private void WaitForWork() => SpinWait.SpinUntil(() => thread_.State != States.Running, 60_000);
}
