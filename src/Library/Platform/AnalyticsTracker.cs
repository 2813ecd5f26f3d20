namespace zorva.vessa.analytics;

/// <summary>Counts which pages are seen.</summary>
public static class AnalyticsTracker
{
	public static void Setup()
	{
	}

	/// <summary>Counts a page.</summary>
	/// <param name="packageName">Does the path begin with the package's name?</param>
	/// <param name="id">The account that counts it.</param>
	/// <param name="p">The path.</param>
	public static void TrackPageView(bool packageName, string id, string[] p)
	{
	}

	/// <summary>Sends what was counted.</summary>
	public static void DispatchPageView()
	{
	}
}
