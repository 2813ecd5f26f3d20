using System;
using zorva.vessa.native;
using zorva.vessa.ui;

namespace zorva.vessa.ad;

/// <summary>An advert that fills the screen of a phone. A desktop never gets one.</summary>
public class InterstitialAd
{
	private string adUnitId_;

	public enum State
	{
		None = -1,
		Load = 0,
		Loaded = 1,
		Show = 2,
		Close = 3,
		Error = 10,
	}

	/// <param name="adUnitId">Whose adverts are shown, as <see cref="AdMobPlugin.GetAdUnitId"/> reads it.</param>
	public void SetAdUnitId(string adUnitId) => adUnitId_ = AdMobPlugin.GetAdUnitId(adUnitId);

	/// <returns>Is there an advert?</returns>
	public bool Load() => adUnitId_ == null
		? throw new ArgumentException("広告IDが未設定")
		: AdMobPlugin.LoadInterstitialAd(adUnitId_) != null;

	public State GetState() => State.None;

	public bool IsLoaded() => false;

	/// <summary>Shows the advert, and waits until it is over.</summary>
	public void Show()
	{
	}

	public void Dispose()
	{
	}

	/// <summary>Does a countdown come before the advert?</summary>
	public void SetEnabledCountDown(bool enabled)
	{
	}

	public static void DisableShowLoading()
	{
	}

	/// <summary>Tells that an advert is about to come.</summary>
	public static void DrawLoading(Graphics g)
	{
	}
}
