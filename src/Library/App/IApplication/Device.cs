using System.Collections.Generic;
using System.IO;
using Host;
using java.lang;
using R.Library;
using zorva.common.cfg;
using zorva.vessa.native;

namespace zorva.vessa.ui;

// Small answers about the device, the program and the developer's switches.
public abstract partial class IApplication
{
	private static bool readyAd_ = true;

	/// <summary>Is the system's input method composing a word?</summary>
	public static bool ImeComposition => Machine.Current.Input.Composing;

	/// <summary>The device's model for "microedition.platform" and "Platform"; null for all else.</summary>
	public static string GetProperty(string key) => JSystem.GetProperty(key);

	/// <summary>May adverts be shown?</summary>
	public static bool GetReadyAd() => readyAd_;

	public static void SetReadyAd(bool ready) => readyAd_ = ready;

	/// <summary>Does the developer measure rectangles on the screen?</summary>
	public static bool IsPaintModeEnable() => IsCommandOn("PAINTMODE", "off", false);

	/// <summary>Do control and shift act as developer's keys?</summary>
	public static bool IsMetaKeyEnable() => IsCommandOn("METAKEY", "on", true);

	/// <summary>Can the developer wind the clock forward?</summary>
	public static bool IsTimeSkipEnable() => IsCommandOn("TIMESKIP", "on", false);

	public IReadOnlyList<string> GetLaunchArguments() => ZorvaPlugin.GetLaunchArguments();

	/// <summary>Where the package comes from.</summary>
	public string GetSourceURL() => Config.URL_PACKAGE;

	public string GetPackageName() => ZorvaPlugin.GetPackageName();

	/// <summary>Empty for a device that has none.</summary>
	public string GetAdvertisingId() => ZorvaPlugin.GetAdvertisingId();

	/// <summary>The library's own pictures.</summary>
	public ResourceManager GetResource() => Zorvalib.resource;

	/// <summary>Charge in percent.</summary>
	public int GetBattery() => ZorvaPlugin.GetBatteryInfo()[1];

	public bool IsBatteryCharging() => ZorvaPlugin.GetBatteryInfo()[0] == 2;

	public bool IsTablet() => ZorvaPlugin.IsTablet();

	/// <summary>A file of the player's folder.</summary>
	public byte[] LoadBytes(string path) => Machine.Current.Files.Read(path) ?? throw new FileNotFoundException(null, path);

	private static bool IsCommandOn(string name, string missing, bool player) => Config.VESSA_EDITOR
		? Machine.Current.Preferences.GetText("DEVCMD_" + name, missing) == "on"
		: player;
}
