namespace zorva.vessa.native;

/// <summary>The adverts of a phone. A desktop shows none, so there is never an object that stands for one.</summary>
public static class AdMobPlugin
{
	public static void Init()
	{
	}

	/// <param name="adSize">One of <see cref="ad.AdSize"/>.</param>
	/// <param name="location">0 is the top of the screen, 1 the bottom.</param>
	/// <returns>The banner, or null.</returns>
	public static object CreateAdMobView(int adSize, string adUnitId, int location) => null;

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
