/*
 * Checks how the size of the window, its scale ratio and the ratio of the resolution follow from
 * one another, also for a window that refuses a new size.
 */
using Xunit;

public sealed class ScreenTest : ApplicationTest
{
	[Fact]
	public void AnotherResolutionCountsOnceTheWindowHasIt()
	{
		Start();
		Assert.Equal(300, app_.GetScaleRatio(false));
		app_.SetScaleRatio(150);
		app_.SetResolutionScaleRatio(50);
		Assert.Equal((640, 360, 1280, 720), (app_.GetWidth(), app_.GetHeight(), app_.GetWidth2(), app_.GetHeight2()));
		// The first ratio includes the resolution: 50 percent of 150 is 75.
		Assert.Equal((75, 150), (app_.GetScaleRatio(false), app_.GetScaleRatio(true)));
	}

	[Fact]
	public void AWindowThatKeepsItsSizeIsDrawnAgainSoon()
	{
		Start();
		machine_.Window.Stubborn = true;
		app_.SetResolutionScaleRatio(50);
		machine_.Step();
		Assert.DoesNotContain("draw", app_.Calls);
		// The requested size doesn't come, so drawing is held back at first and then goes on with
		// the old resolution.
		machine_.Step(20);
		Assert.Contains("draw", app_.Calls);
		Assert.Equal(100, app_.GetResolutionScaleRatio());
	}

	[Theory]
	[InlineData(1920, 1080, 66.67)]
	[InlineData(720, 1280, 66.67)]
	[InlineData(480, 480, 50)]
	[InlineData(320, 240, 100)]
	public void HalfTheResolutionFitsWholePixels(int width, int height, double ratio)
	{
		// Two thirds of 1920 by 1080 are 1280 by 720, while 480 can be halved to 240.
		machine_.Window.Resize(width, height);
		Assert.Equal(ratio, app_.GetHalfResolutionScaleRatio(), 2);
	}
}
