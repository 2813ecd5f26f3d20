/*
 * Checks when a widget has a picture of its own and when that picture is painted again. Form A
 * draws the widget through its components, and each painting leaves a note that Paints collects
 * for a single frame. The steps of a test build on each other, so their order matters.
 */
using System.Collections.Generic;
using Xunit;
using zorva.vessa.graphics;
using zorva.vessa.ui;

/// <summary>A widget that is painted into a picture of its own notes "s" for what seldom changes and "d" for the rest.</summary>
public sealed class WidgetPictureTest : FormsTest
{
	private readonly NotingForm a_;
	private readonly Painted widget_;

	public WidgetPictureTest()
	{
		a_ = Make("A");
		a_.Drawing = a_.DrawComponents;
		widget_ = new Painted(notes_);
		Show(a_);
	}

	public override void Dispose()
	{
		widget_.Dispose();
		base.Dispose();
	}

	[Fact]
	public void ThereIsAPictureWhileTheWidgetBelongsToSomething()
	{
		widget_.Offscreen.Enable = true;
		Assert.Null(widget_.Offscreen.Object);
		a_.AddComponent(widget_);
		Offscreen first = widget_.Offscreen.Object!;
		Assert.Same(first.Image, widget_.Offscreen.Image);
		widget_.Offscreen.Density = 1;
		Assert.Same(first, widget_.Offscreen.Object);
		// Another density replaces the picture and lets go of the former image. At 2 the widget's
		// width of 60 needs 120, and the picture is 128 wide.
		widget_.Offscreen.Density = 2;
		Assert.Null(first.Image);
		Offscreen second = widget_.Offscreen;
		Assert.Equal((128, 2), (second.Width, second.Density));
		widget_.Dispose();
		Assert.Equal((null, null), (widget_.Offscreen.Object, second.Image));
	}

	[Fact]
	public void ThePictureIsPaintedWhileItsFormIsOnTop()
	{
		widget_.Offscreen.Enable = true;
		a_.AddComponent(widget_);
		// The first time in the middle of the frame, so that there is something to draw.
		Assert.Equal("sd", Paints());
		Assert.Equal("d", Paints());
		widget_.Refresh();
		Assert.Equal("sd", Paints());
		widget_.RenderEnable = false;
		Assert.Equal("", Paints());
		widget_.RenderEnable = true;

		forms_.Push(Make("B"));
		Assert.Equal("", Paints());
		// The lock is static, so it holds for other widgets too and must be opened again. A
		// Refresh under the lock is dropped, not kept for later: the next frame paints nothing.
		UIComponent.RefreshLock = true;
		widget_.Refresh();
		UIComponent.RefreshLock = false;
		Assert.Equal("", Paints());
		widget_.Refresh();
		Assert.Equal("sd", Paints());
		widget_.Blur = true;
		Assert.Equal("", Paints());
		widget_.Blur = false;
		Assert.Equal("d", Paints());
		Assert.Equal("", Paints());
	}

	private string Paints()
	{
		notes_.Clear();
		machine_.Step();
		// The notes of forms, such as "uA", have two letters and drop out here.
		return string.Concat(notes_.FindAll(note => note.Length == 1));
	}

	private sealed class Painted : UIComponent
	{
		private readonly List<string> notes_;

		public Painted(List<string> notes)
			: base("x")
		{
			notes_ = notes;
			Enable = true;
			SetPosition(0, 0, 60, 30);
		}

		protected override void OnStaticRender(Graphics g, Offscreen offscreen) => notes_.Add("s");

		protected override void OnDynamicRender(Graphics g, Offscreen offscreen) => notes_.Add("d");
	}
}
