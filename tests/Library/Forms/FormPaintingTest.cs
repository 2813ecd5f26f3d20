/*
 * Checks which forms are drawn, which can be touched, and what remains usable after an error while
 * drawing. NotingForm writes each hook into the shared notes_, so the order of the notes is the
 * order of the calls; touch areas are read back from surface_ and shapes from the recorded draws.
 */
using System;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using Host.Headless;
using Xunit;
using zorva.common.cfg;
using zorva.vessa.ui;
using zorva.vessa.util;

public sealed class FormPaintingTest : FormsTest
{
	/// <summary>Forms from the bottom up: F fills the screen, d doesn't, p lets lower forms show, G does both.</summary>
	[Theory]
	[InlineData("F", "0")]
	[InlineData("FF", "1")]
	[InlineData("Fd", "0 1")]
	[InlineData("FFp", "1 2")]
	[InlineData("Fdp", "0 1 2")]
	// A dialog that lies under another isn't drawn, the screen below both is.
	[InlineData("Fdd", "0 2")]
	[InlineData("Fdpd", "0 3")]
	[InlineData("FG", "0 1")]
	[InlineData("dp", "0 1")]
	public void FormsAreDrawnFromTheLowestThatCanBeSeen(string kinds, string expected)
	{
		Config.FRAMEWORK = true;
		// Each letter becomes a form named by its index. For "Fdpd" the upper d hides the two
		// dialogs beneath it but doesn't fill the screen, so F shows too: "0 3".
		Show([.. kinds.Select((kind, i) => new NotingForm(i.ToString(), notes_) { Filled = kind is 'F' or 'G', Clear = kind is 'p' or 'G' })]);
		machine_.Step();
		Assert.Equal(expected, string.Join(' ', notes_.Where(note => note[0] == 'd').Select(note => note[1..])));
	}

	[Fact]
	public void OnlyTheTopFormCanBeTouchedAndNoneDuringAWait()
	{
		NotingForm[] forms = [Make("A"), Make("B"), Make("C")];
		for (int i = 0; i < forms.Length; i++)
		{
			// The loop has a single i, so each lambda needs a copy of its own.
			int id = i;
			// Every form that is drawn offers an area with its own id, but only the top form's, 2,
			// may arrive.
			forms[i].Drawing = _ => surface_.AddTouchComponent(id, 0, 0, 10, 10, 0, null);
		}
		Show(forms);
		machine_.Step();
		Assert.Equal(2, Assert.Single(Rectangles()));
		Config.FRAMEWORK = true;
		forms_.SetWait(9);
		forms_.MoveToDown(forms[2]);
		machine_.Step();
		Assert.Empty(Rectangles());
	}

	[Fact]
	public void FormsAboveOneThatWaitsArentDrawn()
	{
		Config.FRAMEWORK = true;
		NotingForm a = Make("A");
		NotingForm b = new("B", notes_) { Filled = false };
		Show(a, b);
		a.Starting = () => true;
		b.Updating = () =>
		{
			forms_.SetWait(3);
			return forms_.Push(new NotingForm("C", notes_) { Clear = true });
		};
		machine_.Step();
		// C is pushed and set up at once, but isn't drawn while B waits.
		Assert.Equal("uB iC dA dB", Read());
		Assert.Same(b, forms_.GetWaitForm());
		machine_.Step(2);
		// The frame that asked counts as the first of the three, so after one more frame C is
		// updated and drawn. C is clear, which is why A and B stay visible.
		Assert.Equal("dA dB uC dA dB dC", Read());
		Assert.Null(forms_.GetWaitForm());
	}

	[Fact]
	public void AFormThatBreaksDownWhileItIsDrawnIsReportedOnce()
	{
		List<string> errors = [];
		Log.SetListener(new Listener(errors));
		NotingForm a = Make("A");
		a.Drawing = g =>
		{
			// The origin is moved and not put back, to see whether the caller does so.
			g.PushOrigin(50, 50, true);
			throw new InvalidOperationException("broken");
		};
		Show(a);
		machine_.Step(5);
		// The listener is removed before the assertions, so one that fails can't leave it behind.
		Log.SetListener(null);
		Assert.Contains("NotingForm.Draw", Assert.Single(errors));
		// The form still gets its update in each of the five frames, though every draw failed.
		Assert.Equal(5, notes_.Count(note => note == "uA"));

		a.Drawing = g => g.FillRect(0, 0, 10, 10);
		machine_.Step();
		// A middle of 5 rather than 55 shows that the moved origin is gone.
		Assert.Equal(5, Middle(Assert.Single(machine_.Drawing.Draws)).X, 0.1);
	}

	[Fact]
	public void AnErrorOfASurfaceLeavesTheScreenReadyForTheNextPaint()
	{
		NotingForm a = Make("A");
		Show(a);
		surface_.Drawing = _ => throw new InvalidOperationException("broken");
		// OnDraw is called directly, for here the exception must reach the caller.
		Assert.Throws<InvalidOperationException>(forms_.OnDraw);
		Assert.Equal((null, false), (Canvas.GetInstance().GetGraphicsInstance(), surface_.registTouch));
		Assert.Equal(FormManagerBase.MODE_PREUPDATE, a.GetProcessMode());
	}

	[Fact]
	public void WhatFloatsLiesOverAllForms()
	{
		NotingForm a = Make("A");
		NotingForm b = Make("B");
		a.AddComponent(new Floating(notes_), UIComponent.DisplayModes.Float, 0);
		Show(a, b);
		forms_.SetPrintForm(Make("P"));
		machine_.Step();
		forms_.SetPrintForm(null);
		machine_.Step();
		// The floating part belongs to A, yet comes after B; only the print form P comes later
		// still. Taking P away finishes it in the next frame.
		Assert.Equal("iP uB dA dB dX dP fP uB dA dB dX", Read());
	}

	[Fact]
	public void TheLoadingScreenTurnsItsSpinner()
	{
		// Offsets of half its size put the picture's middle on the point it turns about.
		LibraryPictures.Show(60, 60, -30, -30);
		using System.Threading.ManualResetEventSlim loaded = new();
		NotingForm a = Make("A");
		a.Starting = () =>
		{
			// The form can't finish loading until the end of the test, while frames go on; so its
			// start must run on another thread.
			loaded.Wait();
			return true;
		};
		forms_.ChangeCurrentForm(a, true);
		machine_.Window.FrameRate = 10;
		machine_.Step(2);
		Assert.Equal("Loading", machine_.DrawnText);
		RecordedDraw spinner = machine_.Drawing.Draws[1];
		Vector3 middle = Middle(spinner);
		Vector3 corner = spinner.Place(0) - middle;
		Assert.InRange(middle.X, 150, 190);
		Assert.Equal(180, middle.Y, 0.1);
		machine_.Step(3);
		Vector3 turned = machine_.Drawing.Draws[1].Place(0) - Middle(machine_.Drawing.Draws[1]);
		// (-y, x) is the corner after a quarter turn: three frames at 10 a second are 300 ms.
		Assert.InRange(Vector3.Distance(new Vector3(-corner.Y, corner.X, corner.Z), turned), 0, 0.1);
		loaded.Set();
	}

	/// <summary>
	/// The mean of the corners, which turning a picture about its middle doesn't change.
	/// </summary>
	private static Vector3 Middle(RecordedDraw draw) =>
		Enumerable.Range(0, draw.Corners.Count).Select(draw.Place).Aggregate((a, b) => a + b) / draw.Corners.Count;

	/// <summary>
	/// The ids of the touch areas now on the surface.
	/// </summary>
	private int[] Rectangles() => [.. Enumerable.Range(0, surface_.GetComponentLength()).Select(i => surface_.GetComponent(i).id)];

	private sealed class Listener(List<string> errors) : LogListener
	{
		public void OnRecvLog(string log) => errors.Add(log);
	}

	private sealed class Floating(List<string> notes) : UIComponent("X")
	{
		protected override void OnDraw(Graphics g, float x, float y, float width, float height) => notes.Add("dX");
	}
}
