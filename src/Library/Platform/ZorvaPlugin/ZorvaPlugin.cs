using System;
using Host;
using java.lang;
using zorva.vessa.util;

namespace zorva.vessa.native;

/// <summary>
/// The bridge to the device. On a phone a plug-in stands behind it. A desktop does itself what it can, and answers for the
/// rest as a device that lacks it, so nobody has to ask where the game runs.
/// </summary>
public static partial class ZorvaPlugin
{
	private const int BATTERY_IDLE = 0;
	private const int BATTERY_CHARGING = 2;

	private static readonly int[] batteryInfo_ = new int[2];

	/// <summary>Comes before all else, when the application is created.</summary>
	/// <param name="language">The number of the player's language.</param>
	/// <param name="log">Does the plug-in print what it does?</param>
	public static void Init(int language, bool log)
	{
		AdMobPlugin.Init();
		SetParam("VESSA_VERSION", VessaUtil.VERSION);
	}

	public static void Finish()
	{
	}

	/// <summary>Tells the plug-in something by name.</summary>
	public static void SetParam(string key, string value)
	{
	}

	public static string GetParam(string key) => "";

	/// <summary>Asks the plug-in to keep the trusted time.</summary>
	/// <returns>False when the caller has to do so itself.</returns>
	public static bool SetClockTime(long time, int precision) => false;

	public static long GetClockTime() => JSystem.CurrentTimeMillis();

	/// <summary>The charging status, of which 2 is charging, and the charge in percent.</summary>
	public static ReadOnlySpan<int> GetBatteryInfo()
	{
		(int percent, bool charging) = Machine.Current.Surroundings.Battery;
		(batteryInfo_[0], batteryInfo_[1]) = (charging ? BATTERY_CHARGING : BATTERY_IDLE, percent);
		return batteryInfo_;
	}
}
