/*
 * Checks which Graphics is current between BeginPaint and EndPaint and what reaches the machine's
 * drawing. The screen has one pass at a time, but a recording into a picture may be opened within
 * it.
 */
using Host;
using Xunit;
using zorva.vessa.ui;

public sealed class PaintingTest : CanvasTest
{
	[Fact]
	public void OnlyOnePassOfTheScreenIsOpen()
	{
		Graphics g = canvas_.BeginPaint();
		Assert.Same(g, canvas_.GetGraphicsInstance());
		Assert.Same(g, Graphics.GetCurrent());
		Assert.Null(canvas_.BeginPaint());

		Graphics recording = new(new Image(new Picture(10, 10)));
		Assert.Same(recording, canvas_.BeginPaint(recording, 2));
		recording.FillRect(0, 0, 5, 5);
		canvas_.EndPaint(recording, 2);
		// Ending the recording makes the screen current again, and what was recorded hasn't been
		// drawn.
		Assert.Same(g, canvas_.GetGraphicsInstance());
		Assert.Empty(machine_.Drawing.Draws);

		g.FillRect(0, 0, 5, 5);
		canvas_.EndPaint();
		Assert.Single(machine_.Drawing.Draws);
		Assert.Equal(Buffers.All, Assert.Single(machine_.Drawing.Clears).Buffers);
		Assert.Null(canvas_.GetGraphicsInstance());
	}

	[Fact]
	public void ARecordingIsStartedAnewOrAddedTo()
	{
		Graphics g = new(new Image(new Picture(10, 10)));
		Paint(canvas_.BeginPaint(g, -1));
		canvas_.EndPaint(g, -1);
		Paint(canvas_.BeginAlterStaticRender(g, -1));
		canvas_.EndAlterStaticRender(g, -1);
		// A rectangle is two triangles with six corners. BeginAlterStaticRender adds to the
		// recording, which makes 12, and BeginPaint starts again with 6.
		Assert.Equal(12, Count());
		Paint(canvas_.BeginPaint(g, -1));
		canvas_.EndPaint(g, -1);
		Assert.Equal(6, Count());

		static void Paint(Graphics g) => g.FillRect(0, 0, 5, 5);

		int Count()
		{
			// Earlier draws must go, or there would be more than the single one expected below.
			machine_.Drawing.Forget();
			g.GetMeshManager().RenderMesh(System.Numerics.Matrix4x4.Identity);
			return Assert.Single(machine_.Drawing.Draws).Corners.Count;
		}
	}

	[Fact]
	public void TheHeightCanFollowTheWidth()
	{
		machine_.Window.Resize(1000, 900);
		canvas_.SetAspectRatio(1280, 720);
		// 1000 * 720 / 1280 is 562.5, and the fraction is dropped. Without arguments the height is
		// that of the window again.
		Assert.Equal(562, canvas_.GetHeight());
		canvas_.SetAspectRatio();
		Assert.Equal(900, canvas_.GetHeight());
	}
}
