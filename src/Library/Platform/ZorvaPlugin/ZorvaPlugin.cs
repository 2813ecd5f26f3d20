using System;
using System.Collections.Generic;
using Host;
using java.lang;
using java.native;
using zorva.common.cfg;
using zorva.vessa.util;

namespace zorva.vessa.native;

/// <summary>
/// The bridge to the device. On a phone a plug-in stands behind it. A desktop does itself what it can, and answers for the
/// rest as a device that lacks it, so nobody has to ask where the game runs. The files in <c>Phones</c> have those answers.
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

	/// <summary>Asks the plug-in to keep the trusted time.</summary>
	/// <returns>False when the caller has to do so itself.</returns>
	public static bool SetClockTime(long time, int precision) => false;

	public static long GetClockTime() => JSystem.CurrentTimeMillis();

	/// <summary>What the program was started with, word by word.</summary>
	public static IReadOnlyList<string> GetLaunchArguments() => Machine.Current.Surroundings.Arguments;

	/// <summary>Language and country.</summary>
	public static string[] GetLanguageCode(bool reCheck) => JavaPlugin.GetDefaultLocale();

	/// <summary>The name that no other application has.</summary>
	public static string GetPackageName() => Config.APP_ID ?? "";

	/// <summary>Can depths have 24 bits?</summary>
	public static bool SupportsDepth24() => true;

	/// <summary>The digits of the engine's version, as one number.</summary>
	public static int GetVessaVarsion() => int.Parse(VessaUtil.VERSION.Replace(".", ""));

	/// <summary>The charging status, of which 2 is charging, and the charge in percent.</summary>
	public static ReadOnlySpan<int> GetBatteryInfo()
	{
		(int percent, bool charging) = Machine.Current.Surroundings.Battery;
		(batteryInfo_[0], batteryInfo_[1]) = (charging ? BATTERY_CHARGING : BATTERY_IDLE, percent);
		return batteryInfo_;
	}
}
