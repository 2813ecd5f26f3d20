/*
 * Checks the start picture by moving the clock by hand between two calls of SplashScreen.Draw and
 * reading the recorded draws. The splash runs the window at 60 frames a second and gives back the
 * former rate when it disposes itself after three seconds.
 */
using System.Linq;
using System.Numerics;
using Host.Headless;
using Xunit;
using zorva.vessa.ui;

public sealed class SplashScreenTest : ApplicationTest
{
	[Theory]
	[InlineData(550, 127)]
	[InlineData(1500, 255)]
	[InlineData(2250, 127)]
	[InlineData(2600, 0)]
	public void ThePictureFadesInAndOutInTheMiddle(int time, int opacity)
	{
		LibraryPictures.Show(400, 200);
		SplashScreen splash = SplashScreen.Start();
		// The first Draw comes before the clock is moved, so the times count from here.
		splash.Draw();
		machine_.Clock.Advance(time);
		machine_.Drawing.Forget();
		splash.Draw();
		Assert.False(splash.IsDisposed);
		RecordedDraw[] pictures = [.. machine_.Drawing.Draws.Where(draw => draw.Texture != null)];
		Assert.Equal(opacity > 0 ? 1 : 0, pictures.Length);
		if (opacity == 0)
			return;
		// The top byte of the colour is the opacity.
		Assert.Equal(opacity, pictures[0].Corners[0].Colour >>> 24);
		Vector3[] corners = [.. Enumerable.Range(0, pictures[0].Corners.Count).Select(pictures[0].Place)];
		// The picture of 400 x 200 is enlarged 1.6 times to 640 x 320 around the middle, 640,360.
		Assert.Equal(320, corners.Min(corner => corner.X), 1f);
		Assert.Equal(200, corners.Min(corner => corner.Y), 1f);
		Assert.Equal(960, corners.Max(corner => corner.X), 1f);
		Assert.Equal(520, corners.Max(corner => corner.Y), 1f);
	}

	[Fact]
	public void AfterThreeSecondsTheApplicationHasItsFrameRateBack()
	{
		LibraryPictures.Show(400, 200);
		machine_.Window.FrameRate = 20;
		SplashScreen splash = SplashScreen.Start();
		splash.Draw();
		Assert.Equal(60, machine_.Window.FrameRate);
		machine_.Clock.Advance(3000);
		splash.Draw();
		Assert.True(splash.IsDisposed);
		Assert.Equal(20, machine_.Window.FrameRate);
	}
}
