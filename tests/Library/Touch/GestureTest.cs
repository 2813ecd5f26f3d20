/*
 * Tests which events a rectangle gets for clicks, drags and pinches, and with which numbers. Show
 * puts up one rectangle of 100 x 100, and Down, Move and Up return the names of what was heard in
 * one update. Where the numbers matter, a receiver in lower_.Touched collects them, and it has to
 * be set before the events it should see. Send queues a touch without an update, so several can
 * fall into one.
 */
using System.Collections.Generic;
using Xunit;
using zorva.vessa.surface;

/// <summary>What a rectangle hears while it is touched.</summary>
public sealed class GestureTest : TouchTest
{
	/// <summary>
	/// The limit lies between 14 and 15 pixels: from there on the release is a DRAG instead of a
	/// CLICK.
	/// </summary>
	[Theory]
	[InlineData(14, "CLICK UP LEAVE LOST")]
	[InlineData(15, "DRAG UP LEAVE LOST")]
	public void ATouchThatHardlyMovesIsAClick(float way, string released)
	{
		Show();
		Assert.Equal("ENTER ON DOWN", Down(50, 50));
		Assert.Equal("ON", Frame());
		Assert.Equal(released, Up(50 + way, 50));
		Assert.Equal("", Frame());
	}

	[Fact]
	public void APressAndReleaseBetweenTwoUpdatesIsAClick()
	{
		Show();
		Send(MotionEvent.ACTION_DOWN, 50, 50);
		// ENTER and ON are left out, as the touch is already over at the first update.
		Assert.Equal("DOWN CLICK UP LEAVE LOST", Up(50, 50));
	}

	[Fact]
	public void ATouchThatComesBackOnlyMoves()
	{
		Show();
		Down(50, 50);
		Assert.Equal("DRAG ON", Move(90, 50));
		// The right edge is exclusive: 100 is outside, 99 inside.
		Assert.Equal("LEAVE LOST", Move(100, 50));
		Assert.Equal("ENTER ON", Move(99, 50));
		Assert.Equal("MOVE ON", Move(50, 50));
		// No CLICK, although the touch ends where it began, because it had left in between.
		Assert.Equal("UP LEAVE", Up(50, 50));
	}

	[Fact]
	public void DragsAreToldInStepsOfAGrid()
	{
		Show(() => TouchOption.Drag(32, 0));
		List<(int, int, int)> drags = Drags(TouchEvent.TYPE_GRID_DRAG, TouchEvent.TYPE_DRAG);
		Down(10, 10);
		Move(80, 40);
		Move(90, 40);
		// From 10 to 80 is 70 pixels, two whole steps of 32; a step of 0 tells nothing vertically.
		// At 90 it is still two steps, so a plain DRAG tells the whole way, 80 and 30.
		Assert.Equal([(TouchEvent.TYPE_GRID_DRAG, 2, 0), (TouchEvent.TYPE_DRAG, 80, 30)], drags);
	}

	/// <summary>
	/// Ten columns over 100 pixels put x = 25 in column 2. With 1, 2 merged, 15 and 25 both give
	/// column 1 and 35 moves down from 3 to 2. No columns and rows give cell 0, 0.
	/// </summary>
	[Theory]
	[InlineData(25, 50, 2, 0, 100, 10, 1)]
	[InlineData(95, 99, 9, 0, 100, 10, 1)]
	[InlineData(99, 95, 3, 9, 50, 4, 10)]
	[InlineData(15, 0, 1, 0, 100, 10, 1, 1, 2)]
	[InlineData(25, 0, 1, 0, 100, 10, 1, 1, 2)]
	[InlineData(35, 0, 2, 0, 100, 10, 1, 1, 2)]
	[InlineData(50, 50, 0, 0, 100, 0, 0)]
	public void DragsAreToldByTheCellTheyReach(
		float x, float y, int column, int row, int width, int columns, int rows, params int[] merged)
	{
		Show(() =>
		{
			TouchOption option = TouchOption.Drag(0, 0, width, 100, columns, rows);
			option.dragCell = [.. option.dragCell, .. merged];
			return option;
		});
		List<(int, int, int)> drags = Drags(TouchEvent.TYPE_CELL_DRAG);
		Down(50, 50);
		Move(x, y);
		Assert.Equal([(TouchEvent.TYPE_CELL_DRAG, column, row)], drags);
	}

	[Fact]
	public void TwoFingersPinch()
	{
		lower_.SetScaleRatio(50);
		Show();
		List<(int, int, int, int)> pinches = [];
		lower_.Touched = evt =>
		{
			if (evt.type is TouchEvent.TYPE_PINCH_START or TouchEvent.TYPE_PINCH)
				pinches.Add((evt.type, evt.pinch, evt.pinchPointBegin_.Second.X, evt.pinchPointNow_.Second.X));
		};
		Send(MotionEvent.ACTION_DOWN, 10, 10);
		Fingers(MotionEvent.ACTION_POINTER_2_DOWN, 30);
		Fingers(MotionEvent.ACTION_MOVE, 45);
		Frame();
		Frame();
		Fingers(MotionEvent.ACTION_MOVE, 40);
		Frame();
		Fingers(MotionEvent.ACTION_POINTER_2_UP, 60);
		Frame();
		Fingers(MotionEvent.ACTION_MOVE, 20);
		Frame();
		// The second finger's 15 screen pixels from 30 to 45 are 30 on the surface at scale 50,
		// and 5 back are -10; the points themselves stay in screen pixels. Nothing follows once
		// that finger is up.
		Assert.Equal(
			[(TouchEvent.TYPE_PINCH_START, 0, 30, 45), (TouchEvent.TYPE_PINCH, 30, 30, 45), (TouchEvent.TYPE_PINCH, -10, 30, 40)],
			pinches);

		void Fingers(int action, float x) => Send(new MotionEvent(action, [0, 1], [10, 10, x, 10], null, false));
	}

	/// <summary>A button may let what lies below zoom, though it keeps the touch.</summary>
	[Theory]
	[InlineData(0, 0)]
	[InlineData(TouchOption.FLAG_PINCH_THROUGH, 15)]
	public void PinchesGoThroughSomeRectangles(int flag, int expected)
	{
		lower_.Drawing = _ =>
		{
			lower_.AddTouchComponent(1, 0, 0, 100, 100, 0, null);
			lower_.AddTouchComponent(2, 0, 0, 20, 20, 0, Flag(flag));
		};
		Draw();
		List<int> heard = [];
		int pinch = 0;
		lower_.Touched = evt =>
		{
			if (evt.component.id == 1)
				heard.Add(evt.type);
			// Summed over both rectangles, so 15 also shows that the pinch is not told twice.
			pinch += evt.pinch;
		};
		Send(MotionEvent.ACTION_DOWN, 10, 10);
		Send(new MotionEvent(MotionEvent.ACTION_POINTER_2_DOWN, [0, 1], [10, 10, 30, 10], null, false));
		Send(new MotionEvent(MotionEvent.ACTION_MOVE, [0, 1], [10, 10, 45, 10], null, false));
		Frame();
		Frame();
		Assert.Equal(expected, pinch);
		Assert.Equal(expected == 0 ? [] : [TouchEvent.TYPE_PINCH_START, TouchEvent.TYPE_PINCH], heard);
	}

	[Fact]
	public void EventsTellPlaceAndSpeed()
	{
		lower_.SetLocation(20, 10);
		lower_.SetScaleRatio(50);
		Show();
		(int, int, float, float) told = default;
		lower_.Touched = evt => told = (evt.x, evt.y, evt.speedX, evt.speedY);
		Send(new MotionEvent(MotionEvent.ACTION_DOWN, [0], [35, 30], [3, -2, 0.5f], true));
		Frame();
		// Place is taken relative to the surface and doubled at scale 50: (35 - 20) * 2 = 30 and
		// (30 - 10) * 2 = 40. The speed is doubled too.
		Assert.Equal((30, 40, 6, -4), told);
		Assert.Equal((30, 40), (lower_.lastTouchX, lower_.lastTouchY));
	}

	/// <summary>Notes the types, dx and dy of events of some types from now on.</summary>
	private List<(int Type, int X, int Y)> Drags(params int[] types)
	{
		// The list is returned empty and fills as later touches arrive; the previous receiver is
		// replaced.
		List<(int, int, int)> drags = [];
		lower_.Touched = evt =>
		{
			if (System.Array.IndexOf(types, evt.type) >= 0)
				drags.Add((evt.type, evt.dx, evt.dy));
		};
		return drags;
	}
}
