using System;
using Host;
using zorva.common.cfg;
using zorva.vessa.type;
using zorva.vessa.ui;

namespace zorva.vessa.native;

// The screen, which is the game's window. It has no bars of a system, no camera and no round corners.
public static partial class ZorvaPlugin
{
	// The edges in what GetSafeArea answers.
	public const int SAFEAREA_LEFT = 0;
	public const int SAFEAREA_TOP = 1;
	public const int SAFEAREA_RIGHT = 2;
	public const int SAFEAREA_BOTTOM = 3;
	public const int SAFEAREA_MAX = 4;

	/// <summary>Width of the screen in pixels.</summary>
	public static int GetWidth() => Machine.Current.Window.Width;

	public static int GetHeight() => Machine.Current.Window.Height;

	/// <summary>Width of the game's part of the screen, which is all of it.</summary>
	public static int GetAppWidth() => GetWidth();

	public static int GetAppHeight() => GetHeight();

	public static int GetSystemBarHeight() => 0;

	public static int GetStatusBarHeight() => 0;

	public static int GetStatusBarPosition() => 0;

	public static bool IsFullscreen() => Machine.Current.Window.Fullscreen;

	/// <summary>Does nothing for a game that always fills the screen.</summary>
	public static void Fullscreen(bool enable)
	{
		if (!Config.FULLSCREEN)
			IApplication.OnUiThread(() => Machine.Current.Window.Fullscreen = enable);
	}

	/// <summary>Percent at which a layout of this size fills the game's part of the screen.</summary>
	public static float GetScaleRatio(int width, int height) =>
		Math.Min(GetAppWidth() * 100f / width, GetAppHeight() * 100f / height);

	/// <summary>Does the screen reach around a camera?</summary>
	public static bool IsBezelless() => false;

	/// <summary>How far from each edge a phone's screen is sure to be seen; null for one that is seen everywhere.</summary>
	public static int[] GetSafeArea(bool asymmetrical) => null;

	/// <summary>The edge with the camera.</summary>
	public static Alignment GetSensorHousing() => Alignment.None;
}
