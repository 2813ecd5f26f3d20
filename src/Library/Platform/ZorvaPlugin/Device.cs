using java.native;
using zorva.common.cfg;
using zorva.vessa.util;

namespace zorva.vessa.native;

// What the game runs on. A desktop passes for a plain phone of some age with one user.
public static partial class ZorvaPlugin
{
	/// <summary>The number of the phone's system.</summary>
	public static int GetSDK() => 21;

	/// <summary>Its version.</summary>
	public static string GetRelease() => "5.0";

	/// <summary>The version of the phone's system, without letters.</summary>
	public static string GetReleaseNumber() => GetRelease();

	/// <summary>The digits of the engine's version, as one number.</summary>
	public static int GetVessaVarsion() => int.Parse(VessaUtil.VERSION.Replace(".", ""));

	public static bool IsTablet() => false;

	public static string GetModel() => Config.VESSA_EDITOR ? "Editor" : "Android";

	/// <summary>The name that no other application has.</summary>
	public static string GetPackageName() => Config.APP_ID ?? "";

	/// <summary>Can depths have 24 bits?</summary>
	public static bool SupportsDepth24() => true;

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

	/// <summary>Language and country.</summary>
	public static string[] GetLanguageCode(bool reCheck) => JavaPlugin.GetDefaultLocale();

	/// <summary>The region that the game was sold in.</summary>
	public static int GetRegionIndex() => 0;

	public static string GetRegionName() => "jp";
}
