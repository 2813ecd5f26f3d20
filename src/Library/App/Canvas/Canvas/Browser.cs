using System.Text.RegularExpressions;
using Host;
using zorva.common.cfg;
using zorva.vessa.io;
using zorva.vessa.util;

namespace zorva.vessa.ui;

public partial class Canvas
{
	/// <summary>The application's update in which the browser was last opened.</summary>
	public static int lastOpenBrowserFrame_ = -1;

	/// <summary>Shows an address in the player's browser. Any thread.</summary>
	/// <returns>Was it opened?</returns>
	public static bool OpenBrowser(string url)
	{
		bool opened = (bool)IApplication.GetCurrentApp().RunOnUiThread(() => Open(url), true);
		if (!opened)
			Log.Info("ブラウザの起動に失敗しました。" + Http.WithoutQuery(url));
		return opened;
	}

	private static bool Open(string url)
	{
		FormManagerBase.ProcessEvent(AppEventType.Browser, url);
		lastOpenBrowserFrame_ = IApplication.TotalFrames;
		return Machine.Current.Surroundings.OpenAddress(GetStorePage(url) ?? AddLanguage(url));
	}

	/// <summary>The web page for the address of a store's own program; null for other addresses.</summary>
	private static string GetStorePage(string url)
	{
		Match match = Regex.Match(url, @"market://details\?id=([a-zA-Z0-9._]+)");
		return match.Success
			? $"{Config.URL_STORE}details?id={match.Groups[1].Value}"
				+ $"&referrer=utm_source%3Dappli%26utm_medium%3Dhouse_ad%26utm_campaign%3Dgm{Config.PID}"
			: null;
	}

	private static string AddLanguage(string url)
	{
		int end = url.LastIndexOf('#') is >= 0 and int mark ? mark : url.Length;
		return url.Insert(end, (url.Contains('?') ? "&" : "?") + "_lh=" + Language.GetLanguageCode());
	}
}
