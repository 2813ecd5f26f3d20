/*
 * These tests run `Offscreen`, a picture kept in a texture and repainted by callbacks, on a
 * headless machine. `Create` registers an offscreen whose size comes from `GetLayout`, and
 * `machine_.Step` or `RenderAll` then lets it paint. Tests change `size_` or a captured flag
 * between steps and look at the target, the recorded draws, or the paint count. They cover sizes,
 * reuse of the texture, static layers, failing painters and allocation.
 */
using System;
using System.Collections.Generic;
using System.Linq;
using Host;
using Host.Headless;
using Xunit;
using zorva.common.cfg;
using zorva.vessa.graphics;
using zorva.vessa.ui;

/// <summary>
/// Naming `IDisposable` again makes a call through the interface reach the `Dispose` declared here
/// and not just the inherited one.
/// </summary>
public sealed class OffscreenTest : ApplicationTest, IDisposable
{
	/// <summary>
	/// `GetLayout` reads this at each call, so assigning it changes the layout for the next step.
	/// </summary>
	private (int Width, int Height) size_ = (100, 50);

	public OffscreenTest() => Start();

	public new void Dispose()
	{
		// Offscreens go first, while the machine of the base class still exists.
		Offscreen.DisposeAll();
		base.Dispose();
	}

	[Theory]
	[InlineData(10, 33, 1, 32, 64, 32, 64)]
	[InlineData(100, 50, 1, 128, 64, 128, 64)]
	[InlineData(300, 200, 2, 1024, 512, 512, 256)]
	[InlineData(600, 400, 2, 1024, 512, 1024, 512)]
	[InlineData(300, 200, 0, 512, 256, 512, 256)]
	public void ThePictureHoldsTheLayoutInTheDensityThatTheMachineCanDo(
		int width, int height, int density, int pixelWidth, int pixelHeight, int drawnWidth, int drawnHeight)
	{
		// Must be set before `Create`, which picks the texture size. Sides grow to powers of two:
		// 300 x 200 at density 2 needs 600 x 400 and gets 1024 x 512. 600 x 400 at density 2 would
		// need 2048, so it falls back to density 1.
		machine_.Drawing.LargestTexture = 1024;
		size_ = (width, height);
		Offscreen offscreen = Create(null, density: density);
		Assert.Equal((pixelWidth, pixelHeight), (offscreen.Width, offscreen.Height));
		machine_.Drawing.Forget();
		Graphics g = new();
		g.DrawImage(offscreen.Image, 0, 0);
		g.EndGLRender(true);
		var corners = machine_.Drawing.Draws.Single().Corners;
		// The picture is drawn in layout units, so 1024 pixels at density 2 cover 512. The cast
		// drops the slight widening of images.
		Assert.Equal((drawnWidth, drawnHeight), ((int)corners.Max(corner => corner.Position.X), (int)corners.Max(corner => corner.Position.Y)));
	}

	[Fact]
	public void OnlyThePartOfTheLayoutIsDrawn()
	{
		Create((g, _) =>
		{
			g.FillRect(0, 0, 10, 10);
			return true;
		});
		machine_.Drawing.Forget();
		Offscreen.RenderAll();
		RecordedDraw draw = machine_.Drawing.Draws.Single();
		// The viewport is the 100 x 50 layout plus one pixel each way, not the whole 128 x 64
		// texture.
		Assert.Equal(new PixelRect(0, 0, 101, 51), draw.Viewport);
		Assert.Equal(10, Enumerable.Range(0, draw.Corners.Count).Max(corner => draw.Place(corner).Y), 0.01f);
	}

	[Fact]
	public void ThePictureFollowsTheLayout()
	{
		Offscreen offscreen = Create((_, _) => true);
		machine_.Step();
		HeadlessTarget first = (HeadlessTarget)offscreen.Image.Target;
		size_ = (120, 60);
		machine_.Step();
		// 120 x 60 still fits into 128 x 64, so the target is kept; a width of 130 needs 256 and
		// replaces it.
		Assert.Same(first, offscreen.Image.Target);
		Assert.False(offscreen.IsEmpty);
		size_ = (130, 60);
		machine_.Step();
		Assert.Equal((256, true), (offscreen.Width, first.Disposed));
		// An unchanged size and format does nothing unless the last argument forces it, and then
		// the content is lost.
		Assert.False(offscreen.Resize(256, 64, Image.Format.Default, Image.Filter.Default, false));
		Assert.True(offscreen.Resize(256, 64, Image.Format.Default, Image.Filter.Default, true));
		Assert.True(offscreen.IsEmpty);
		offscreen.Dispose();
		machine_.Step();
		Assert.Null(offscreen.Image);
	}

	[Fact]
	public void APictureWithoutAChangeStaysWithAllThatLiesOnIt()
	{
		bool changed = true;
		using Image image = Image.CreateImage(1, 1, Image.Format.ARGB32, Image.Filter.Point);
		Offscreen offscreen = Create((g, _) =>
		{
			if (changed)
			{
				g.DrawImage(image, 0, 0);
				g.DrawString("a", 3, 4);
			}
			return changed;
		});
		offscreen.SetDynamicsTransform(10, 20, 0, 1, 1);
		// Only the first step paints. In later ones the callback returns false, which keeps the
		// picture, its text at (3 + 10, 4 + 20), and the renewed `checkCount_` of the image used
		// in it.
		foreach (int draws in new[] { 1, 0, 0 })
		{
			machine_.Drawing.Forget();
			Config.checkCount_++;
			machine_.Step();
			Assert.Equal(draws, machine_.Drawing.Draws.Count);
			Image.TextRenderTask text = Assert.Single(offscreen.Image.Tasks.Texts);
			Assert.Equal((13, 24), (text.X, text.Y));
			Assert.Equal(Config.checkCount_, image.checkCount_);
			changed = false;
		}
		image.Dispose();
		machine_.Step();
		Assert.False(offscreen.IsEmpty);
	}

	[Fact]
	public void StaticLayersAreRecordedOnceAndMoved()
	{
		int paints = 0;
		Offscreen offscreen = Offscreen.CreateOffscreen((_, _) => true, Paint, GetLayout, 0, 2);
		offscreen.SetStaticsTransform(10, 0, 0, 1, 1);
		machine_.Step(2);
		Assert.Equal(1, paints);
		// Density 2 doubles the shift of 10. Two steps ran but the layer was painted once, since
		// its recording is replayed.
		Assert.Equal([20], GetPlaces());
		offscreen.RenderMultiStatics(2, (g, target, _) => Paint(g, target));
		offscreen.SetMultiStaticsTransform(2, 30, 0, 0, 1, 1);
		Assert.Equal([20, 60], GetPlaces());
		// Recording the statics anew also drops the additional layer, so only the place at 20
		// remains.
		offscreen.RenderStatics();
		Assert.Equal([20], GetPlaces());
		Assert.Equal(3, paints);

		bool Paint(Graphics g, Offscreen target)
		{
			paints++;
			g.FillRect(0, 0, 5, 5);
			return true;
		}

		IEnumerable<int> GetPlaces()
		{
			machine_.Drawing.Forget();
			machine_.Step();
			// Sorted, so that the order of drawing does not matter.
			return machine_.Drawing.Draws.Select(draw => (int)MathF.Round(draw.Place(0).X)).Order();
		}
	}

	[Fact]
	public void AFailingOwnerIsAskedAgain()
	{
		bool broken = true;
		Offscreen offscreen = Create((g, _) => broken ? throw new InvalidOperationException() : true);
		machine_.Step();
		Assert.True(offscreen.IsEmpty);
		// The painter's exception does not escape the step, and the graphics it was using must not
		// stay current.
		Assert.Null(Graphics.GetCurrent());
		broken = false;
		machine_.Step();
		Assert.False(offscreen.IsEmpty);
	}

	[Fact]
	public void AWarmFrameAllocatesNothing()
	{
		Offscreen offscreen = Create((g, _) =>
		{
			g.GLClear(true, true, true, 0);
			g.FillRect(0, 0, 10, 10);
			return true;
		});
		offscreen.RenderStatics();
		machine_.Drawing.Recording = false;
		// Buffers grow during the first steps, so these come before the measurement.
		machine_.Step(3);
		// The machine of these tests copies the mesh.
		Assert.InRange(Allocated.By(Offscreen.RenderAll), 0, 200);
	}

	private Offscreen Create(Offscreen.RenderMethod? render, int density = 1) =>
		Offscreen.CreateOffscreen(render!, null, GetLayout, 0, density);

	private void GetLayout(out int width, out int height, out Image.Format format, out Image.Filter filterMode) =>
		(width, height, format, filterMode) = (size_.Width, size_.Height, Image.Format.Default, Image.Filter.Default);
}
