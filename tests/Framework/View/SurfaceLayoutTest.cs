/*
 * Checks how the window is shared out among the game's view, the pad and the advert strip, and
 * which room at the lower edge is left between the soft keys. Tests resize the window or change a
 * setting, step once so that the layout is worked out, and compare places in window pixels.
 * GetPlace puts a surface's position and size into one tuple for that.
 */
using System.Linq;
using Xunit;
using zorva.common.cfg;
using zorva.framework.view;
using zorva.vessa.io;
using zorva.vessa.surface;
using zorva.vessa.ui;

namespace Framework.Tests;

public class SurfaceLayoutTest : ViewTest
{
	[Theory]
	[InlineData(480, 800, false, ZvGamePad.Styles.Plain, 480, 685)]
	[InlineData(540, 960, false, ZvGamePad.Styles.Plain, 540, 815)] // One tenth of the way from the high bar to the lower one.
	[InlineData(600, 900, false, ZvGamePad.Styles.Plain, 600, 780)]
	[InlineData(480, 800, true, ZvGamePad.Styles.Full, 480, 560)]
	[InlineData(600, 800, true, ZvGamePad.Styles.Plain, 600, 688)] // No room for the full pad, nor for more than the lowest bar.
	[InlineData(700, 800, true, ZvGamePad.Styles.Overlap, 700, 800)] // No room for a bar.
	[InlineData(800, 800, false, ZvGamePad.Styles.Overlap, 800, 800)]
	[InlineData(1280, 720, true, ZvGamePad.Styles.Overlap, 1280, 720)]
	[InlineData(1920, 1080, false, ZvGamePad.Styles.Overlap, 1920, 1080)]
	public void TheLayoutFollowsTheWindow(int width, int height, bool full, ZvGamePad.Styles style, int viewWidth, int viewHeight)
	{
		// Starting from another size makes each case a real change of layout.
		Show(width: 1000, height: 500);
		Pad.PullFullPad = full;
		machine_.Window.Resize(width, height);
		machine_.Step();
		Assert.Equal(style, Pad.Style);
		// The view ends where the pad's bar begins: at 480 x 800 the plain bar takes 115 pixels
		// and the full pad 240. With Overlap there is no bar and the view fills the window. The
		// pad's own surface covers the whole window in each style.
		Assert.Equal((0, 0, viewWidth, viewHeight), GetPlace(View));
		Assert.Equal((0, 0, width, height), GetPlace(Pad));
	}

	[Fact]
	public void DevelopersGetRoomForTheirButtons()
	{
		Show(debug: true);
		// The pad counts in units of two pixels here: its 67 are 134 pixels, and 800 - 134 leaves
		// 666 for the view.
		Assert.Equal((666, ZvGamePad.PlainSize.Full, 67), (View.GetHeight(), Pad.plainSize_, Pad.padHeight_));
		Pad.ShowDebug = false;
		Pad.SetLayoutMode(1);
		machine_.Step();
		// Mode 1 makes the view a square as wide as the window, set directly on the bar: 205 + 480
		// = 685, the same lower edge as in mode 0.
		Assert.Equal((0, 205, 480, 480), GetPlace(View));
		Pad.SetLayoutMode(0);
		machine_.Step();
		Assert.Equal((0, 0, 480, 685), GetPlace(View));
	}

	[Theory]
	[InlineData(0, 80, 0)]
	[InlineData(1, 0, 720)]
	public void TheMakersAdvertsTakeTheirPlaceFromTheGame(int location, int viewTop, int bannerTop)
	{
		Show();
		ZvGameBanner banner = ZvGameBanner.GetInstance();
		Assert.False(banner.Visible());
		(Config.ADMOB_ENABLE, Config.AD_LOCATION) = (true, location);
		machine_.Step();
		// Without adverts the view is 685 high. Of the strip's 80 pixels it gives up 61, and the
		// pad's bar shrinks from 115 to 96 for the rest.
		Assert.Equal((0, viewTop, 480, 624), GetPlace(View));
		Assert.Equal((0, bannerTop, 480, 80), GetPlace(banner));
	}

	[Theory]
	[InlineData(1125, 2436, 2334)]
	[InlineData(2436, 1125, 1125)]
	public void ThePadsBarStaysAboveThatOfAPhone(int width, int height, int padHeight)
	{
		Show(width: width, height: height);
		ResourceManager pictures = R.Library.Zorvalib.resource;
		// The list must reach up to index IMG_SAFEAREA_BG, so the first picture is repeated to
		// fill it.
		pictures.img = [.. Enumerable.Repeat(pictures.img[0], R.Library.Zorvalib.IMG_SAFEAREA_BG + 1)];
		Config.VESSA_EDITOR = true;
		machine_.Step();
		// Upright, 102 of the 2436 pixels stay free below the pad; lying on its side, the pad
		// keeps the full height.
		Assert.Equal((0, 0, width, padHeight), GetPlace(Pad));
		Assert.Empty(machine_.Dialogs.Shown);
	}

	[Fact]
	public void SoftKeysLeaveTheMiddleOfTheLowerEdge()
	{
		Show(width: 1440, height: 720);
		View.GetBottomSize(out int x, out int width);
		// The keys at both sides and the middle make up the width: 62 + 356 + 62 = 480.
		Assert.Equal((62, 356, 62, 39), (x, width, View.GetSideSoftWidth(), View.GetSideSoftHeight()));
		(x, width) = (0, 480);
		View.AdjustBottomSize(ref x, ref width);
		Assert.Equal((62, 356), (x, width));
		(float left, float size) = (100, 50);
		// From 100 to 150 lies wholly between the keys, so nothing is cut.
		View.AdjustBottomSize(ref left, ref size);
		Assert.Equal((100, 50), (left, size));
	}

	[Fact]
	public void ThePlayersChoiceToTurnTheScreenIsKept()
	{
		SurfaceManager.SetAutoRotation(false);
		Assert.False(SurfaceManager.IsAutoRotation());
		Config.SCREEN_ROTATION = true;
		Assert.True(SurfaceManager.IsAutoRotation());
		// The setting had switched rotation on over the earlier choice; a choice made after it
		// counts again.
		SurfaceManager.SetAutoRotation(false);
		Assert.False(SurfaceManager.IsAutoRotation());
		// The default of 5 tells a stored 0 from a missing entry.
		Assert.Equal(0, PlayerPrefs.GetInt("@PREF_AUTO_ROTATION", 5));
	}

	private static (int X, int Y, int Width, int Height) GetPlace(SurfaceBase surface) =>
		(surface.GetX(), surface.GetY(), surface.GetWidth(), surface.GetHeight());
}
