using zorva.vessa.system;
using zorva.vessa.ui;

namespace zorva.vessa.native;

// What a phone allows an application, and what it passes between several. Here everything is allowed, and there are no others.
public static partial class ZorvaPlugin
{
	public static bool HasPermission(string permissionName) => true;

	/// <summary>Would the phone refuse without asking its owner again?</summary>
	public static bool CheckPermissionConfirmAfter(string permissionName) => false;

	public static void RequestPermission(string permissionName, bool changeReboot)
	{
	}

	public static void RequestPermission2(string permissionName)
	{
	}

	public static void LaunchSetting()
	{
	}

	/// <summary>Opens the phone's settings of this application.</summary>
	public static void ShowDetailsSettings()
	{
	}

	public static bool IsInstalledApplication(string packageName) => false;

	public static string InstalledApplicationList() => null;

	/// <summary>Who sent the player to the store; null for nobody.</summary>
	/// <param name="key">One part of that; null for all.</param>
	public static string GetInstallReferrer(string key) => null;

	/// <returns>A code, a text and what belongs to it, or null.</returns>
	public static string[] LaunchBonusFlow(string data, int requestCode) => ["-2", "", null];

	/// <summary>Opens the chat or the rankings of the player's club, or else its page.</summary>
	public static void LaunchZivu(string data, int type, int number) => Canvas.OpenBrowser(ZorvaCircle.SITE_URL);

	public static bool IsInstalledZorvaCircle() => false;

	/// <summary>Closes the club's screen.</summary>
	public static bool CloseZorvaCircle() => false;

	/// <summary>The player's name in the club; null for none.</summary>
	public static string GetAccount() => null;

	public static byte[] GetCloudData() => null;

	public static void SetCloudData(byte[] data)
	{
	}

	/// <summary>Offers to hand something to another application.</summary>
	public static void ShowShareChooser(string text, string url, string imagePath)
	{
	}

	public static void Share(string text, string url, string textureUrl)
	{
	}

	public static void StartAdvertisingId()
	{
	}

	/// <summary>0 or 1 when there is an answer.</summary>
	public static int CheckAdvertisingId() => 0;

	public static string GetAdvertisingId() => "";

	/// <summary>Did another application start this one?</summary>
	public static bool HasIntent() => false;

	public static string GetIntentAction() => null;

	public static string GetIntentPackage() => null;

	public static string GetIntentScheme() => null;

	public static Bundle GetIntentExtras() => null;

	public static void setEmptyIntent()
	{
	}

	/// <summary>Answers the application that started this one.</summary>
	public static void SetResult(int resultCode, string[][] extras)
	{
	}

	public static string GetLaunchArguments() => "";

	/// <param name="notInstalledMarket">Open its page in the store if it can't be started?</param>
	/// <returns>Was it started?</returns>
	public static bool LaunchApplication(string pkg, string args, bool notInstalledMarket)
	{
		if (notInstalledMarket)
			Canvas.OpenBrowser("market://details?id=" + pkg);
		return false;
	}

	// The store of other phones.

	public static void jumpStore(string ID)
	{
	}

	public static void JumpStore(long appID)
	{
	}

	public static void jumpStoreZorvaware()
	{
	}
}
