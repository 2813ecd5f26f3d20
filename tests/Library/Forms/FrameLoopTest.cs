/*
 * Checks how often and in what order the frame loop calls the forms' hooks, under waits, frame
 * rates, pauses, lost focus, errors and the end of the game. A lies under B, and the notes read
 * like "uB dA dB": B updated, then both drawn. Most tests change B's answers, step some frames and
 * compare the notes; a few call forms_.Execute directly to catch an exception.
 */
using System;
using System.IO;
using System.Linq;
using Xunit;
using zorva.common.cfg;
using zorva.vessa.system;

public sealed class FrameLoopTest : FormsTest
{
	private readonly NotingForm a_;
	private readonly NotingForm b_;

	public FrameLoopTest()
	{
		(a_, b_) = (Make("A"), Make("B"));
		Show(a_, b_);
	}

	[Fact]
	public void OnlyTheTopFormIsUpdatedOnceAFrame()
	{
		machine_.Step(2);
		Assert.Equal("uB dA dB uB dA dB", Read());
		// B's count of 5 is the three frames of Show and the two here; A, below it, stays at 0.
		Assert.Equal((0, 5), (a_.continuousUpdate_, b_.continuousUpdate_));
	}

	[Fact]
	public void WhatComesDuringAnUpdateHasItsOwnInTheSameFrame()
	{
		b_.Updating = () => forms_.Push(Make("C")) && b_.Pop();
		machine_.Step();
		// B leaves, and C is set up and updated, before anything is drawn.
		Assert.Equal("uB fB iC uC dA dC", Read());
		forms_.Top.Pop();
		machine_.Step();
		Assert.Equal("fC uA dA", Read());
	}

	[Fact]
	public void AFrameEndsEvenIfAnUpdateNeverDoes()
	{
		// An update that answers false isn't done yet, but the loop must still come to drawing.
		b_.Updating = () => false;
		machine_.Step(2);
		Assert.Equal(2, notes_.Count(note => note == "dB"));
	}

	/// <summary>
	/// A wait of n spans n frames, the current one included: 3 set between frames costs two
	/// updates, set within an update only one.
	/// </summary>
	[Theory]
	[InlineData(0, false, "xxxx")]
	[InlineData(1, false, "xxxx")]
	[InlineData(3, false, "..xx")]
	// The rest of the frame in which a form asks for it counts too.
	[InlineData(3, true, "x.xx")]
	public void AFormHasItsUpdatesHeldUp(int wait, bool inUpdate, string expected)
	{
		if (inUpdate)
		{
			b_.Updating = () =>
			{
				// The hook replaces itself, so the wait is asked for just once.
				b_.Updating = () => true;
				forms_.SetWait(wait);
				return true;
			};
		}
		else
			forms_.SetWait(wait);
		Assert.Equal(expected, Updates(4, count => count > 0 ? 'x' : '.'));
	}

	/// <summary>
	/// Each digit is the number of updates in one frame. Against a base of 20, a rate of 30 gives
	/// one and two by turns, 60 gives three, and 5 gives one in every fourth frame.
	/// </summary>
	[Theory]
	[InlineData(-1, "111111")]
	[InlineData(20, "111111")]
	[InlineData(30, "121212")]
	[InlineData(60, "333333")]
	[InlineData(10, "101010")]
	[InlineData(5, "100010")]
	public void AFormIsUpdatedAtARateOfItsOwn(int rate, string expected)
	{
		b_.SetFrameRate(20, rate, false);
		forms_.Deactivate();
		Assert.Equal(expected, Updates(6, count => (char)('0' + count)));
	}

	/// <summary>
	/// At 1000 frames a second a frame is 1 ms, so the lost time alone decides. 100 and 900 ms earn
	/// one extra update; 60 is too little, and 1200 is dropped as too much.
	/// </summary>
	[Theory]
	[InlineData(60, '1')]
	[InlineData(100, '2')]
	[InlineData(900, '2')]
	[InlineData(1200, '1')]
	public void AFormMakesUpForALittleLostTime(int lost, char expected)
	{
		machine_.Window.FrameRate = 1000;
		b_.SetFrameRate(true);
		machine_.Step();
		Read();
		machine_.Clock.Advance(lost);
		Assert.Equal(expected.ToString(), Updates(1, count => (char)('0' + count)));
	}

	[Fact]
	public void APausedGameGoesOnFrameByFrame()
	{
		// Without a pause this does nothing; in particular it doesn't start one.
		forms_.FrameAdvance();
		Assert.False(forms_.IsPause());
		forms_.SetPause(true);
		machine_.Step(2);
		Assert.Equal("dA dB dA dB", Read());
		forms_.FrameAdvance();
		machine_.Step(2);
		Assert.Equal("uB dA dB dA dB", Read());
	}

	/// <summary>
	/// In slow motion one frame in twenty is updated, 2 of 40; without DEBUG the setting has no
	/// effect.
	/// </summary>
	[Theory]
	[InlineData(true, 2)]
	[InlineData(false, 40)]
	public void OnlyDevelopersSeeTheGameInSlowMotion(bool debug, int updates)
	{
		Config.DEBUG = debug;
		forms_.SetSlow(true);
		machine_.Step(40);
		Assert.Equal(updates, notes_.Count(note => note == "uB"));
	}

	[Fact]
	public void NobodyIsUpdatedBehindThePlayersBack()
	{
		machine_.Focus(false);
		Read();
		machine_.Step(3);
		Assert.Equal("dA dB dA dB dA dB", Read());
		machine_.Focus(true);
		int refusals = 2;
		// It refuses twice and agrees the third time. The form is asked until it agrees, twice in
		// the first frame and once in the second, and then no more.
		b_.Resuming = () => refusals-- <= 0;
		forms_.Resume();
		Read();
		machine_.Step(3);
		Assert.Equal("rB uB rB dA dB rB uB dA dB uB dA dB", Read());
	}

	[Theory]
	[InlineData("はい")]
	[InlineData("いいえ")]
	public void ThePlayerIsAskedBeforeTheGameEnds(string answer)
	{
		forms_.ProcessBackKey(false);
		Assert.False(forms_.CheckShowTerminationDialog());
		forms_.ProcessBackKey();
		machine_.Dialogs.Answer(answer);
		machine_.Step(2);
		Assert.Equal("ゲームを終了します", Assert.Single(machine_.Dialogs.Shown).Text);
		// On yes, both forms get the Exit event from the top down before either is finished, and
		// nothing is updated or drawn again.
		Assert.Equal(answer == "はい" ? "ExitB ExitA fB fA" : "uB dA dB uB dA dB", Read());
		Assert.Equal(answer == "はい", app_.IsTermination());
	}

	[Theory]
	[InlineData("update")]
	[InlineData("finish")]
	public void AScreenThatBreaksDownEndsTheGameWithItsName(string where)
	{
		// In the "finish" case the update only pops the form, and Ending then throws.
		b_.Updating = () => where == "update" ? throw new InvalidOperationException("broken") : b_.Pop();
		b_.Ending = () => throw new InvalidOperationException("broken");
		machine_.Dialogs.Answer("了解");
		machine_.Step(5);
		Assert.Contains("broken", Assert.Single(machine_.Dialogs.Shown).Text);
		Assert.True(app_.IsTermination());
		machine_.Dialogs.Shown.Clear();
	}

	[Fact]
	public void AFormThatBreaksDownWhileItLeavesDoesSoOnce()
	{
		b_.Ending = () => throw new InvalidOperationException("broken");
		b_.Pop();
		Exception error = Assert.Throws<InvalidOperationException>(() => forms_.Execute());
		// The error's Source is set to the form and hook that failed.
		Assert.Equal("NotingForm.Finish", error.Source);
		// The second call goes on with A and doesn't finish B again, hence a single fB.
		Assert.True(forms_.Execute());
		Assert.Equal("fB uA", Read());
	}

	[Fact]
	public void ASaveThatFailsIsTriedAgainLater()
	{
		FailingService service = new();
		(ZorvaBase before, ZorvaBase.instance_) = (ZorvaBase.instance_, service);
		try
		{
			service.SetReserveSave(true);
			machine_.Step(10);
			// After a failure the save stays reserved but isn't tried in every frame; the second
			// try comes once 10 seconds have passed.
			Assert.Equal(1, service.Tries);
			machine_.Clock.Advance(10_000);
			machine_.Step(10);
			Assert.Equal((2, 0), (service.Tries, service.reserveSave));
		}
		finally
		{
			ZorvaBase.instance_ = before;
		}
	}

	/// <summary>A sign for the number of updates that the top form gets in each frame.</summary>
	private string Updates(int frames, Func<int, char> sign)
	{
		// Steps frame by frame and clears the notes each time, so that each sign counts its own
		// frame only.
		string updates = "";
		for (int i = 0; i < frames; i++)
		{
			machine_.Step();
			updates += sign(notes_.Count(note => note == "uB"));
			notes_.Clear();
		}
		return updates;
	}

	private sealed class FailingService : ZorvaBase
	{
		public int Tries { get; private set; }

		public override void Save() => throw new InvalidOperationException("More was to be saved");

		public override void SaveAll()
		{
			if (++Tries == 1)
				throw new IOException("The disk is full");
		}
	}
}
