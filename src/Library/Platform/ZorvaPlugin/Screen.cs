using System;
using Host;
using zorva.common.cfg;
using zorva.vessa.type;
using zorva.vessa.ui;

namespace zorva.vessa.native;

// The screen, which is the game's window. It has no bars of a system, and is measured anew each time, as the player may resize it.
public static partial class ZorvaPlugin
{
	/// <summary>Width of the screen in pixels.</summary>
	public static int GetWidth() => Machine.Current.Window.Width;

	public static int GetHeight() => Machine.Current.Window.Height;

	/// <summary>Width of the game's part of the screen, which is all of it.</summary>
	public static int GetAppWidth() => GetWidth();

	public static int GetAppHeight() => GetHeight();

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

	/// <summary>What a desktop store's build fills of the window: no narrower than 4:3 and, if limited, no wider than 5:2.</summary>
	public static Size GetSteamScreenSize()
	{
		(int width, int height) = (GetWidth(), GetHeight());
		int widest = height * 250 / 100;
		if (width > widest && IApplication.screenLimit_)
			return new Size(widest, height);
		return new Size(width, width < height * 100 / 75 ? width * 75 / 100 : height);
	}
}
