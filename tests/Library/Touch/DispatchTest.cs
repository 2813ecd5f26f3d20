/*
 * Tests which rectangle, hook or receiver hears a touch, and what is left of a touch that is
 * cleared, refused or taken over. A test registers rectangles in lower_.Drawing, which the
 * inherited Draw runs, and then sends touches with Down, Move and Up. Each of these runs an update
 * and a new draw, and returns the names of the events heard since the last one. Rectangles must
 * therefore be drawn before the touch that should find them.
 */
using System;
using System.Collections.Generic;
using Host;
using Xunit;
using zorva.vessa.surface;
using zorva.vessa.ui;

/// <summary>Who gets a touch.</summary>
public sealed class DispatchTest : TouchTest
{
	/// <summary>
	/// With equal flags the rectangle added last wins, so 0 and 0 give "2"; FLAG_THROUGH on it lets
	/// both hear, "12".
	/// </summary>
	[Theory]
	[InlineData(0, 0, "2")]
	[InlineData(TouchOption.FLAG_MAX_PRIORITY, 0, "1")]
	[InlineData(TouchOption.FLAG_MAX_PRIORITY, TouchOption.FLAG_TOP_PRIORITY, "2")]
	[InlineData(0, TouchOption.FLAG_MIN_PRIORITY, "1")]
	[InlineData(0, TouchOption.FLAG_THROUGH, "12")]
	public void OfRectanglesOverOneAnotherOneGetsTheTouch(int first, int second, string touched)
	{
		foreach (bool twoSurfaces in (bool[])[false, true])
		{
			// In the second round rectangle 2 lies on the upper surface, and the same one must
			// win.
			TestSurface surface = twoSurfaces ? upper_ : lower_;
			lower_.Drawing = _ =>
			{
				lower_.AddTouchComponent(1, 0, 0, 100, 100, 0, Flag(first));
				surface.AddTouchComponent(2, 0, 0, 100, 100, 0, Flag(second));
			};
			Draw();
			// A set, because one touch brings a rectangle several events.
			SortedSet<int> ids = [];
			lower_.Touched = upper_.Touched = evt => ids.Add(evt.component.id);
			Down(50, 50);
			Up(50, 50);
			Assert.Equal(touched, string.Concat(ids));
		}
	}

	[Fact]
	public void ATouchFromElsewhereIsRefusedUntilItIsOver()
	{
		lower_.Drawing = _ =>
		{
			lower_.AddTouchComponent(1, 0, 0, 50, 50, 0, Flag(TouchOption.FLAG_SAME_ID));
			lower_.AddTouchComponent(2, 50, 0, 50, 50, 0, Flag(TouchOption.FLAG_SAME_ID));
			// The id of its neighbour but another sixth argument: the touch may go on here, though
			// not on rectangle 1.
			lower_.AddTouchComponent(2, 100, 0, 50, 50, 1, Flag(TouchOption.FLAG_SAME_ID));
		};
		Draw();
		machine_.Input.Press(PointerButton.Left);
		machine_.NextFrame();
		Down(75, 25);
		Assert.Equal("LEAVE2 LOST2", Move(25, 25));
		Assert.Equal("ENTER2 ON2", Move(125, 25));
		machine_.Input.Release(PointerButton.Left);
		machine_.NextFrame();
		Assert.Equal("UP2 LEAVE2", Up(125, 25));
		Assert.Equal("", Move(25, 25));
		Assert.Equal("ENTER ON", Move(26, 25));
	}

	[Fact]
	public void TheTopFormHearsFirst()
	{
		FormManagerBase forms = app_.GetFormManager();
		TestForm top = new();
		forms.Push(form_);
		forms.Push(top);
		List<string> heard = [];
		// Returning false for ON keeps that event from the surface. The lower form's hook stays
		// silent even where this one returns true.
		lower_.RegistTouchEventHook(top, evt => Hear("top", evt.type != TouchEvent.TYPE_ON));
		lower_.RegistTouchEventHook(form_, _ => Hear("form", true));
		Show();
		Assert.Equal("ENTER DOWN", Down(50, 50));
		Assert.Equal(["top", "top", "top"], heard);

		// A finishing form loses its hook for good: setting the mode back does not revive it, and
		// the count stays at three.
		top.SetProcessMode(FormManagerBase.MODE_FINISH);
		Assert.Equal("ON", Frame());
		top.SetProcessMode(0);
		Assert.Equal("ON", Frame());
		Assert.Equal(3, heard.Count);

		bool Hear(string who, bool goOn)
		{
			heard.Add(who);
			return goOn;
		}
	}

	[Fact]
	public void ARectanglesOwnReceiverHearsAlone()
	{
		List<int> heard = [];
		lower_.RegistTouchEventHook(form_, _ => throw new InvalidOperationException());
		app_.GetFormManager().Push(form_);
		Show(() => TouchOption.Create().OnTouchEvent(evt => heard.Add(evt.type)));
		Assert.Equal("", Down(50, 50));
		Assert.Equal([TouchEvent.TYPE_ENTER, TouchEvent.TYPE_ON, TouchEvent.TYPE_DOWN], heard);
	}

	[Fact]
	public void AnErrorInAReceiverDoesNotRepeatTheTouch()
	{
		Show();
		Down(50, 50);
		lower_.Touched = _ => throw new InvalidOperationException("broken");
		// Sent without Frame, so that the exception can be caught around DoEvents itself.
		Send(MotionEvent.ACTION_UP, 50, 50);
		Assert.Throws<InvalidOperationException>(surfaces_.DoEvents);
		// The event was noted before Touched threw, so it must go before the next update is
		// judged.
		lower_.Heard.Clear();
		lower_.Touched = _ => { };
		Assert.Equal("", Frame());
	}

	[Fact]
	public void WhatIsTouchedCanBeAsked()
	{
		lower_.Drawing = _ =>
		{
			lower_.AddTouchComponent(1, 0, 0, 50, 50, 7, null);
			lower_.AddTouchComponent(1, 50, 0, 50, 50, 8, null);
		};
		Draw();
		string events = "";
		// During ENTER the surface already knows the ON and DOWN of the same update.
		lower_.Touched = evt => events += evt.type == TouchEvent.TYPE_ENTER
			? $"{lower_.GetTouchEventKey(TouchComponent.GetKey(1, 7))?.type} {lower_.GetTouchEventsId(1, TouchEvent.TYPE_DOWN).Count}"
			: "";
		Down(25, 25);
		Assert.Equal($"{TouchEvent.TYPE_ON} 1", events);
		lower_.Touched = _ => { };
		Move(75, 25);
		Assert.Equal(
			(true, false, true, false, true),
			(lower_.IsTouch(), lower_.CheckTouch(1, 7), lower_.CheckTouch(1, 8), lower_.CheckFirstTouch(1, 7), lower_.CheckTouch(1)));
	}

	[Fact]
	public void ClearedTouchesAreNotTold()
	{
		Show();
		lower_.ClearTouchEvent();
		Assert.Equal("", Down(50, 50));
		Assert.Equal("", Up(50, 50));
		Assert.Equal("ENTER ON DOWN", Down(50, 50));

		lower_.touchCancelOnce = true;
		Assert.Equal("", Move(60, 50));
		Assert.Equal("LEAVE LOST", Up(50, 50));
	}

	/// <summary>Whoever has begun something with a touch asks the surface whether that goes on.</summary>
	[Theory]
	[InlineData(false)]
	[InlineData(true)]
	public void ATouchThatIsClearedIsOver(bool moves)
	{
		Show();
		Down(50, 50);
		int touch = lower_.GetTouch();
		Move(60, 50);
		Assert.True(lower_.IsTouch(touch));
		// This move is still waiting for an update when the touch is cleared, and must not revive
		// it.
		if (moves)
			Send(MotionEvent.ACTION_MOVE, 70, 50);
		lower_.ClearTouchEvent();
		Assert.False(lower_.IsTouch(touch));
		Assert.Contains("CANCEL", Frame());
		Assert.False(lower_.CheckFirstTouch(1, 0));

		Frame();
		Up(60, 50);
		Down(50, 50);
		// A new touch does not make the old number valid again.
		Assert.Equal((true, false), (lower_.IsTouch(), lower_.IsTouch(touch)));
	}

	[Fact]
	public void TheProgramTakesOverATouchWhereItIs()
	{
		Show(() => TouchOption.Drag(1, 1));
		lower_.Touched = evt =>
		{
			if (evt.type == TouchEvent.TYPE_GRID_DRAG)
				lower_.Heard.Add($"{evt.dx},{evt.dy}");
		};
		Down(150, 50);
		Move(80, 50);
		// The drag is measured from where the touch is now, 80, 50, and not from 150, 50 where it
		// began: 83, 54 gives 3,4.
		lower_.TouchDown(1);
		Frame();
		Assert.True(lower_.CheckFirstTouch(1, 0));
		Assert.Equal("GRID_DRAG 3,4 ON", Move(83, 54));
	}
}
