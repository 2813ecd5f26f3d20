/*
 * Tests how rectangles are registered during drawing, how long they and their options stay in use,
 * and how screen and surface pixels are converted. Registration works while a surface is being
 * drawn through Draw, or while a picture is being painted that keeps the rectangle. Components and
 * options are used again in later draws, so several tests check that one still in use is not
 * handed out.
 */
using System;
using System.Numerics;
using Host.Headless;
using Host;
using Xunit;
using zorva.vessa.surface;
using zorva.vessa.ui;

/// <summary>Rectangles that are registered while drawing, and what they are measured in.</summary>
public sealed class RegistrationTest : TouchTest
{
	[Fact]
	public void OnlyWhatIsDrawnCanBeTouched()
	{
		// Outside of drawing there is nothing to register with, and the result is null.
		Assert.Null(lower_.AddTouchComponent(1, 0, 0, 100, 100, 0, null));
		Show();
		Down(50, 50);
		lower_.Drawing = _ => { };
		Draw();
		Assert.Equal("CANCEL CANCEL", Frame());
		Assert.Equal("", Up(50, 50));
	}

	[Fact]
	public void ATouchedRectangleIsNotUsedAgain()
	{
		TouchComponent? touched = null;
		lower_.Touched = evt => touched = evt.component;
		Show(() => TouchOption.Create([5]));
		Down(50, 50);
		lower_.Drawing = _ =>
		{
			TouchOption option = TouchOption.Create([6]);
			TouchComponent other = lower_.AddTouchComponent(2, 0, 0, 10, 10, 0, option);
			// The touch still holds rectangle 1 and its option, so the new draw must take others.
			Assert.NotSame(touched, other);
			Assert.NotSame(touched!.option, option);
		};
		Draw();
		Assert.Equal((1, 5), (touched!.id, touched.option.args[0]));
	}

	[Fact]
	public void WhatAPictureKeepsCanBeTouchedWhereThePictureIsDrawn()
	{
		Image image = new(new Picture(64, 64));
		Graphics painting = new(image);
		image.BeginTasks();
		// While this is set, the rectangle goes to the picture instead of the surface.
		Graphics.current_ = painting;
		TouchComponent kept = lower_.AddTouchComponent(1, 5, 5, 20, 20, 0, TouchOption.Create([5]).Margin(1, 2, 3, 4));
		Graphics.current_ = null;
		image.EndTasks(true);

		lower_.Drawing = g =>
		{
			Assert.NotSame(kept, lower_.AddTouchComponent(2, 0, 0, 10, 10, 0, TouchOption.Create([6])));
			g.DrawImage(image, 100, 0);
		};
		Draw();
		// The second draw would reuse the kept rectangle if the picture did not hold it.
		Draw();
		int[] numbers = [];
		lower_.Touched = evt => numbers = [.. evt.component.option.args, .. evt.component.option.margin];
		// Inside the rectangle's own 5 to 25, but the picture is drawn 100 further right, so it is
		// hit from 105 on.
		Assert.Equal("", Down(15, 15));
		Up(15, 15);
		Assert.Equal("ENTER ON DOWN", Down(110, 10));
		Assert.Equal([5, 1, 2, 3, 4], numbers);

		image.ClearTasks();
		// The picture held the last use of both, even though the touch is still down.
		Assert.Equal((0, 0), (kept.hasCount, kept.option.hasCount));
	}

	[Fact]
	public void NothingIsAllocatedOnceWarm()
	{
		int heard = 0;
		TouchOption.OnTouchEventDelegate receiver = _ => heard++;
		lower_.Drawing = _ =>
		{
			for (int i = 0; i < 40; i++)
			{
				TouchOption option = TouchOption.Drag(0, 0, 100, 100, 5, 5, i % 16).Margin(1, 2, 3, 4).Keys(i);
				lower_.AddTouchComponent(i, 0, 0, 100, 100, 0, option.OnTouchEvent(receiver));
			}
		};
		Draw();
		MotionEvent[] gesture = Array.ConvertAll(
			(int[])[MotionEvent.ACTION_DOWN, MotionEvent.ACTION_MOVE, MotionEvent.ACTION_MOVE, MotionEvent.ACTION_UP],
			action => new MotionEvent(action, [0, 1], [50, 50, 20 + action * 10, 50], null, false));
		// The first run fills the caches; the second is measured. Frame is avoided, as it builds
		// lists and strings itself.
		Repeat();
		heard = 0;
		Assert.Equal(0, Allocated.By(Repeat));
		// Without this, a run in which no event arrives would pass as well.
		Assert.NotEqual(0, heard);

		void Repeat()
		{
			for (int i = 0; i < 40; i++)
			{
				lower_.OnReceiveTouchEvent(gesture[i % 4]);
				surfaces_.DoEvents();
				Draw();
			}
		}
	}

	[Fact]
	public void TheDeveloperSeesWhatCanBeTouched()
	{
		lower_.SetLocation(10, 20);
		lower_.SetScaleRatio(200);
		Show();
		surfaces_.DrawComponents(g_);
		g_.EndGLRender(true);
		RecordedDraw area = machine_.Drawing.Draws[0];
		// 100 pixels at scale 200 cover 200 on the screen, starting at 10, 20.
		Assert.Equal((new Vector3(10, 20, 0), new Vector3(210, 220, 0)), (Round(0), Round(2)));

		Vector3 Round(int corner) => Vector3.Round(area.Place(corner) with { Z = 0 });
	}

	[Fact]
	public void AWindowThatDoesNotFitIsShrunk()
	{
		lower_.SetSize(1080, 1620);
		lower_.SetScaleRatio(150);
		Assert.Equal((720, 1080), (lower_.GetGameWidth(), lower_.GetGameHeight()));
		lower_.Drawing = g =>
		{
			g.Scale(150);
			lower_.BeginWindow(g, 700, 1000);
			// 700 fits into the 720 available, so nothing changes, yet this call needs its
			// EndWindow too.
			Assert.False(lower_.IsWindowMode());
			lower_.BeginWindow(g, 900, 1000);
			// 900 is wider than 720, so the scale falls to 150 * 720 / 900 = 120.
			Assert.Equal((120, 900), (g.GetScale(), lower_.GetGameWidth()));
			lower_.EndWindow();
			lower_.EndWindow();
			Assert.Equal(150, g.GetScale());
			lower_.BeginWindow(g, 900, 1000);
			// Leaves a window open on purpose: the surface must restore its size and the current
			// surface itself.
			throw new InvalidOperationException();
		};
		Assert.Throws<InvalidOperationException>(Draw);
		Assert.Equal((false, 720), (lower_.IsWindowMode(), lower_.GetGameWidth()));
		Assert.Null(SurfaceManagerBase.CurrentSurface);
	}

	[Fact]
	public void OnAPhoneATouchCountsAboveTheFinger()
	{
		lower_.SetLocation(10, 20);
		lower_.SetScaleRatio(200);
		Assert.Equal((45, 40), Local(100, 100));
		machine_.Window.Dpi = 320;
		app_.TouchOffset = true;
		// With the offset the same point counts 9 surface pixels higher, and LocalTouchToScreen
		// undoes exactly that.
		Assert.Equal((45, 31), Local(100, 100));
		Assert.Equal((100, 100), (lower_.LocalTouchToScreen(45, 31).X, lower_.LocalTouchToScreen(45, 31).Y));
		Send(MotionEvent.ACTION_DOWN, 100, 100);
		Frame();
		// A touch that is sent in is not shifted: (100 - 20) / 2 = 40.
		Assert.Equal(40, lower_.lastTouchY);

		(int, int) Local(int x, int y) => (lower_.ScreenTouchToLocal(x, y).X, lower_.ScreenTouchToLocal(x, y).Y);
	}
}
