using System;
using zorva.common.cfg;

namespace zorva.vessa.native;

// Not on a desktop: what kind of phone the game runs on, and what only phones have. It passes for a plain one of some age with one
// user.
public static partial class ZorvaPlugin
{
	/// <summary>The number of the phone's system.</summary>
	public static int GetSDK() => 21;

	/// <summary>Its version.</summary>
	public static string GetRelease() => "5.0";

	/// <summary>The version of the phone's system, without letters.</summary>
	public static string GetReleaseNumber() => GetRelease();

	public static bool IsTablet() => false;

	public static string GetModel() => Config.VESSA_EDITOR ? "Editor" : "Android";

	/// <summary>Does the game belong to the first user of the device?</summary>
	public static bool IsOwner() => GetSerialNumberForUser() == 0;

	public static long GetSerialNumberForUser() => 0;

	/// <summary>Is the device too slow for all that could be drawn?</summary>
	public static bool IsWeakDrawDevice() => false;

	/// <param name="devNG">Models that are.</param>
	/// <inheritdoc cref="IsWeakDrawDevice()"/>
	public static bool IsWeakDrawDevice(string[] devNG) => false;

	public static float Get_iOSVersionF() => 0;

	public static string Get_iOSVersionS() => "Unknown";

	public static bool IsPB() => false;

	/// <summary>The region that the game was sold in.</summary>
	public static int GetRegionIndex() => 0;

	public static string GetRegionName() => "jp";

	public static int GetSystemBarHeight() => 0;

	public static int GetStatusBarHeight() => 0;

	public static int GetStatusBarPosition() => 0;

	/// <param name="pattern">Milliseconds of rest and of vibration in turn.</param>
	public static void Vibrator(ReadOnlySpan<long> pattern)
	{
	}

	/// <summary>For the log of a phone.</summary>
	public static void LogAndroidOnly(string text)
	{
	}

	// The text box of other phones.

	public static void startInputPanel(string title, string text, int maxLength)
	{
	}

	public static bool isEndInputPanel() => true;

	public static string getResultInputPanel() => null;
}
