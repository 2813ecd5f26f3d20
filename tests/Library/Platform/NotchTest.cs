/*
 * Checks the imitation of a phone's camera housing in a developer's window: which window sizes
 * have one, how much it and the edges cover, and how a click moves it to the other side. Sizes go
 * in through the window, and the results are read from the bridge and from the surfaces.
 */
using Xunit;
using zorva.common.cfg;
using zorva.vessa.native;
using zorva.vessa.surface;
using zorva.vessa.type;

namespace Library.Tests.Platform;

/// <summary>A developer's window passes for a phone with a camera in its screen.</summary>
public sealed class NotchTest : TouchTest
{
	public NotchTest()
	{
		Config.VESSA_EDITOR = true;
		// Static, and changed by clicks, so each test has to begin from the left.
		ZorvaPlugin.sensorHousingAlignment_ = Alignment.Left;
	}

	/// <summary>
	/// The safe area is left, top, right, bottom in units of three pixels, so 34 covers 102. Lying
	/// down, the lower 21 isn't covered, since the setting asks for portrait only.
	/// </summary>
	[Theory]
	[InlineData(true, 1125, 2436, Alignment.Top, new[] { 0, 44, 0, 34 }, 102)]
	[InlineData(true, 2436, 1125, Alignment.Left, new[] { 44, 0, 44, 21 }, 0)]
	[InlineData(true, 1125, 2435, Alignment.None, null, 0)]
	[InlineData(false, 1125, 2436, Alignment.None, null, 0)]
	public void OnlyOneSizeHasACamera(bool developer, int width, int height, Alignment housing, int[]? safe, int covered)
	{
		(Config.VESSA_EDITOR, Config.SAFEAREA_TYPE_BOTTOM) = (developer, Config.SAFEAREA_B_PORTRAIT);
		machine_.Window.Resize(width, height);
		Assert.Equal(housing, ZorvaPlugin.GetSensorHousing());
		Assert.Equal(safe, ZorvaPlugin.GetSafeArea(false));
		SurfaceManagerBase.UpdateAutoSafeArea();
		Assert.Equal(covered, SurfaceManagerBase.GetAutoSafeArea(ZorvaPlugin.SAFEAREA_BOTTOM));
	}

	[Fact]
	public void AClickOnTheCameraMovesItAndWhatItHides()
	{
		machine_.Window.Resize(2436, 1125);
		lower_.SetSize(2436, 1125);
		lower_.SetScaleRatio(450);
		app_.Updating = surfaces_.DoEvents;
		// The bottom is 21 * 3 pixels, which at a ratio of 450 percent makes 14.
		Start();
		(Padding left, Padding right) = (new(20, 0, 0, 14), new(0, 0, 20, 14));
		// The camera's area begins at y 252, so the first click misses; the second is on the side
		// without it. The last hits the mirrored corner: 2435 - 69 = 2366 and 1124 - 252 = 872.
		foreach ((int x, int y, Padding hidden) in new[] { (69, 251, left), (2400, 562, left), (69, 252, right), (2366, 872, left) })
		{
			machine_.Input.Click(x, y);
			machine_.Step(2);
			Assert.Equal(hidden, lower_.GetBezellessSafeArea());
		}
		// This one ends above the lower edge.
		Assert.Equal((Alignment.None, new Padding(0)), (upper_.GetSensorHousing(), upper_.GetBezellessSafeArea()));
	}
}
