using System.Text.RegularExpressions;
using zorva.vessa.ui;
using zorva.vessa.util;

namespace zorva.vessa.native;

/// <summary>The adverts of a phone. A desktop shows none, so there is never an object that stands for one.</summary>
public static class AdMobPlugin
{
	/// <summary>The form of the banner that was asked for last.</summary>
	public static int AdSize { get; private set; }

	public static void Init()
	{
	}

	/// <param name="adSize">One of <see cref="ad.AdSize"/>.</param>
	/// <param name="location">0 is the top of the screen, 1 the bottom.</param>
	/// <returns>The banner, or null.</returns>
	public static object CreateAdMobView(int adSize, string adUnitId, int location)
	{
		Log.Info($"AdMobPlugin CreateAdMobView({adUnitId})");
		AdSize = adSize;
		return null;
	}

	/// <summary>Whose adverts the player is shown.</summary>
	/// <param name="setting">That as it stands, or one for each language, as in "@ja first @en second".</param>
	/// <returns>Empty when his language has none.</returns>
	public static string GetAdUnitId(string setting) => setting.Contains('@')
		? Regex.Match(setting, (Language.Japanese() ? "@ja" : "@en") + @"\s+([^\s@]+)").Groups[1].Value
		: setting;

	public static void RemoveAdMobView(object obj)
	{
	}

	public static void ResetAdMobView()
	{
	}

	public static void Start(object obj)
	{
	}

	public static bool IsStart(object obj) => false;

	public static bool IsLoad(object obj) => false;

	public static void SetWeakOmit(bool flag)
	{
	}

	/// <summary>Null when there is no advert.</summary>
	public static object LoadInterstitialAd(string adUnitId) => null;

	/// <summary>One of <see cref="ad.InterstitialAd.State"/>.</summary>
	public static int GetInterstitialAdState(object obj) => -1;

	public static void ShowInterstitialAd(object obj)
	{
	}
}
