using System;
using Host;
using java.lang;
using zorva.vessa.util;

namespace zorva.vessa.native;

/// <summary>The bridge to what a phone has and a desktop lacks.</summary>
public static partial class ZorvaPlugin
{
	private static readonly int[] batteryInfo_ = [0, 0];

	/// <summary>Width of the game's picture in pixels.</summary>
	public static int GetAppWidth() => Machine.Current.Window.Width;

	public static int GetAppHeight() => Machine.Current.Window.Height;

	/// <summary>Percent at which a layout of this size fills the picture.</summary>
	public static float GetScaleRatio(int width, int height) =>
		Math.Min(GetAppWidth() * 100f / width, GetAppHeight() * 100f / height);

	public static bool IsTablet() => false;

	public static string GetPackageName() => null;

	/// <summary>The charging status, of which 2 is charging, and the charge in percent.</summary>
	public static int[] GetBatteryInfo() => batteryInfo_;

	public static bool SetClockTime(long time, int precision) => false;

	public static long GetClockTime() => JSystem.CurrentTimeMillis();

	public static string GetReleaseNumber() => "7.0";

	/// <summary>A short message for developers, which a phone shows and a desktop logs.</summary>
	public static void ShowToast(string text, int duration) => Log.DebugLog(text);

	public static void ShowShareChooser(string text, string url, string imagePath)
	{
	}

	/// <summary>Saves a picture for the player.</summary>
	/// <param name="file">Its name, in which "{date}" stands for the present time.</param>
	/// <param name="save">Where it was saved; null if it wasn't.</param>
	public static bool SaveToSd(string file, byte[] data, out string save)
	{
		save = "screenshots/" + file.Replace("{date}", DateTime.Now.ToString("yyyyMMdd-HHmmss"));
		Machine.Current.Files.Write(save, data);
		return true;
	}

	/// <summary>Saves a picture where it doesn't stay. There is no such place.</summary>
	/// <inheritdoc cref="SaveToSd"/>
	public static bool SaveToTmpCaptureDirectory(string file, byte[] data, out string save)
	{
		save = null;
		return false;
	}

	public static void DeleteTmpCaptureDirectory()
	{
	}

	public static void TrophyInitialise()
	{
	}

	public static void TrophyTerminate()
	{
	}

	public static void TrophyUnlock(int trophyId)
	{
	}

	/// <summary>Has another device newer saves?</summary>
	public static bool iCloudCheckUpdateSync() => false;

	public static void StartArcadeSplash()
	{
	}

	public static bool IsEndArcadeSplash() => true;

	/// <summary>Does a phone's service for rankings know the player?</summary>
	public static bool IsAuthenticateNativeUser() => false;
}
