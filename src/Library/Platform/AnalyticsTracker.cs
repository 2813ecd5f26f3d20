using System;
using System.Collections.Generic;
using System.Linq;
using System.Threading;
using java.lang;
using java.util;
using zorva.common.cfg;
using zorva.vessa.io;
using zorva.vessa.ui;
using zorva.vessa.util;

namespace zorva.vessa.analytics;

/// <summary>
/// Counts which pages are seen. What was counted waits in the preferences until it is sent, the oldest first. Nothing is counted
/// until there is a server that wants to know.
/// </summary>
public static class AnalyticsTracker
{
	private const string ANALYTICS_KEY = "_AnalyticsTracker";

	/// <summary>How the stored list begins. Alone, it is an empty one.</summary>
	private const char FORMAT = '1';

	/// <summary>What requests call each <see cref="HitType"/>.</summary>
	private static readonly string[] HIT_TYPES = ["pageview", "screenview", "event", "transaction", "item", "social", "exception", "timing"];

	private static readonly Lock lock_ = new();

	/// <summary>The oldest first.</summary>
	private static readonly List<AnalyticsData> analyticsBuffer_ = [];

	/// <summary>Sends what was counted; null while nobody does.</summary>
	private static JThread thread_;

	/// <summary>Was the stored list read?</summary>
	internal static bool isSetup_;

	/// <summary>What a server can count. The game only tells it of pages.</summary>
	public enum HitType
	{
		PageView = 0,
		ScreenView = 1,
		Event = 2,
		Transaction = 3,
		Item = 4,
		Social = 5,
		Exception = 6,
		Timing = 7,
	}

	/// <summary>Who counts the first starts; empty for nobody.</summary>
	public static string InstallPropertyId { get; set; } = "";

	/// <summary>Takes over what an earlier run has counted, and sends it. A player's first run counts as a page.</summary>
	public static void Setup()
	{
		if (isSetup_)
			return;
		isSetup_ = true;
		string stored = PlayerPrefs.GetString(ANALYTICS_KEY);
		lock (lock_)
		{
			analyticsBuffer_.Clear();
			analyticsBuffer_.AddRange(stored[Math.Min(1, stored.Length)..].Split('\n').Select(Read).OfType<AnalyticsData>());
		}
		if (stored == "")
		{
			if (!Config.DEBUG && !Config.VESSA_EDITOR && Config.APPLI_TYPE == Config.APPLITYPE_ANDROID)
				TrackPageView(true, InstallPropertyId, "noreferrer", JLocale.GetDefault().ToString());
			Save();
		}
		DispatchPageView();
	}

	/// <summary>Counts a page.</summary>
	/// <param name="packageName">Does the page lie under the name of the package?</param>
	/// <param name="id">Who counts it; empty for nobody.</param>
	/// <param name="p">The names that lead to the page.</param>
	public static void TrackPageView(bool packageName, string id, params string[] p)
	{
		if (!isSetup_ || Config.URL_ANALYTICS == "" || string.IsNullOrEmpty(id))
			return;
		string page = string.Join('/', p);
		if (!page.StartsWith('/'))
			page = "/" + page;
		if (packageName)
			page = $"/{IApplication.GetCurrentApp().GetPackageName()}{page}";
		string url = GetUrl(id, page);
		lock (lock_)
			analyticsBuffer_.Add(new AnalyticsData(url, 0, ClockTime.GetTime()));
		Save();
	}

	/// <summary>Sends what was counted, in the background.</summary>
	public static void DispatchPageView()
	{
		lock (lock_)
		{
			if (!isSetup_ || analyticsBuffer_.Count == 0 || thread_ is not null || Config.VESSA_EDITOR)
				return;
			thread_ = new JThread(Run);
			thread_.Start();
		}
	}

	/// <summary>Stores what waits to be sent. Whatever goes wrong here must not stop the game.</summary>
	public static void Save()
	{
		if (isSetup_)
			IApplication.OnUiThread(Store);
	}

	/// <summary>Who has seen a page: somebody else every time.</summary>
	public static string MakeClientId() => Guid.NewGuid().ToString();

	/// <summary>A text as it may stand in a query.</summary>
	public static string Encode(string url) => Uri.EscapeDataString(url);

	/// <summary>The last part of the package's name.</summary>
	public static string GetApplicationName() => IApplication.GetCurrentApp().GetPackageName().Split('.')[^1];

	/// <summary>The request that counts a page.</summary>
	private static string GetUrl(string id, string page)
	{
		string portal = $"https://{Config.PORTAL_HOST}";
		// Keeps whatever lies between from answering for the server.
		int once = new Random((int)JSystem.CurrentTimeMillis()).Next();
		return $"{Config.URL_ANALYTICS}?&v=1&tid={id}&cid={MakeClientId()}&t={HIT_TYPES[(int)HitType.PageView]}"
			+ $"&dl={Encode(portal)}&an={GetApplicationName()}&dp={Encode(page)}&z={once}";
	}

	private static void Run()
	{
		try
		{
			while (GetFirst() is { } hit)
				Send(hit);
		}
		catch (Exception e)
		{
			// It is tried again with the next dispatch.
			Log.Info("AnalyticsTracker", e);
		}
		finally
		{
			lock (lock_)
				thread_ = null;
		}
	}

	private static AnalyticsData GetFirst()
	{
		lock (lock_)
			return analyticsBuffer_.FirstOrDefault();
	}

	private static void Send(AnalyticsData hit)
	{
		try
		{
			new HttpObject(false).Connect(hit.Url, null, false);
			lock (lock_)
				analyticsBuffer_.Remove(hit);
		}
		catch
		{
			lock (lock_)
				hit.Retry++;
			throw;
		}
		finally
		{
			Save();
		}
	}

	private static void Store()
	{
		try
		{
			lock (lock_)
				PlayerPrefs.SetString(ANALYTICS_KEY, FORMAT + string.Join('\n', analyticsBuffer_));
			PlayerPrefs.Save();
		}
		catch (Exception e)
		{
			Log.Info("AnalyticsTracker", e);
		}
	}

	/// <summary>Null for a line that can't be read.</summary>
	private static AnalyticsData Read(string line) =>
		line.Split('\t') is [{ } url, { } retry, { } date, ..] && int.TryParse(retry, out int retries) && long.TryParse(date, out long time)
			? new AnalyticsData(url, retries, time)
			: null;

	/// <summary>A page that was seen, as the request that counts it.</summary>
	private sealed class AnalyticsData(string url, int retry, long date)
	{
		public string Url => url;

		/// <summary>How often it couldn't be sent.</summary>
		public int Retry { get; set; } = retry;

		public override string ToString() => $"{Url}\t{Retry}\t{date}";
	}
}
