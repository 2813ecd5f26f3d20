using System;
using System.Linq;
using zorva.common.cfg;
using zorva.vessa.system;
using zorva.vessa.ui;

namespace zorva.vessa.native;

// Not on a desktop: what a phone allows an application, and what it passes between several. Everything is allowed, and there are no
// others.
public static partial class ZorvaPlugin
{
	public static bool HasPermission(string permissionName) => true;

	/// <summary>Would the phone refuse without asking its owner again?</summary>
	public static bool CheckPermissionConfirmAfter(string permissionName) => false;

	/// <param name="changeReboot">Must the game start anew if its owner had to be asked?</param>
	public static void RequestPermission(string permissionName, bool changeReboot) =>
		IApplication.GetCurrentApp().RequestPermission(permissionName, null);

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

	/// <summary>One part of such a referrer, which reads "name=value&amp;name=value"; null for one that it lacks.</summary>
	public static string GetReferrerValue(string referrer, string key)
	{
		for (int start = 0, equals; start < referrer.Length && (equals = referrer.IndexOf('=', start)) >= 0;)
		{
			int end = referrer.IndexOf('&', equals) is >= 0 and int next ? next : referrer.Length;
			if (referrer[start..equals].Trim() == key)
				return referrer[(equals + 1)..end];
			start = end + 1;
		}
		return null;
	}

	/// <returns>A code, a text and what belongs to it, or null.</returns>
	public static string[] LaunchBonusFlow(string data, int requestCode) => ["-2", "", null];

	/// <summary>What a phone needs to open the club's application; null where there is none.</summary>
	public static object CreateZivuIntent(string data, int type, int number) => null;

	/// <summary>Opens the chat or the rankings of the player's club, or else its page.</summary>
	public static void LaunchZivu(string data, int type, int number) => Canvas.OpenBrowser(ZorvaCircle.SITE_URL);

	public static bool IsInstalledZorvaCircle() => IsInstalledApplication(ZorvaCircle.PACKAGE_NAME);

	/// <summary>Closes the club's screen. For a developer that always works.</summary>
	public static bool CloseZorvaCircle() => Config.VESSA_EDITOR;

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
	/// <param name="extras">Names, each with its value; null for none.</param>
	public static void SetResult(int resultCode, string[][] extras) => PackExtras(extras);

	/// <summary>The text that such an answer travels as, which a <see cref="Bundle"/> reads.</summary>
	/// <exception cref="ArgumentException">A value ends with a backslash, which would hide its end from the reader.</exception>
	public static string PackExtras(string[][] extras) => string.Join(" , ", (extras ?? []).Select(pair => pair[1].EndsWith('\\')
		? throw new ArgumentException($"The value of {pair[0]} can't end with a backslash")
		: $"{pair[0]} = \"{pair[1].Replace("\"", "\\\"")}\" "));

	/// <summary>Copies saves to another application.</summary>
	/// <returns>How many, which is none.</returns>
	public static int CopySaveDirectory(string src, string dst) => 0;

	/// <param name="notInstalledMarket">Would a phone open its page in the store if it can't be started?</param>
	/// <returns>Was it started?</returns>
	public static bool LaunchApplication(string pkg, string args, bool notInstalledMarket) => false;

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
