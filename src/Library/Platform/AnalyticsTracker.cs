namespace zorva.vessa.analytics;

/// <summary>Counts which pages are seen.</summary>
public static class AnalyticsTracker
{
	public static void Setup()
	{
	}

	/// <param name="packageName">Does the page lie under the name of the package?</param>
	/// <param name="id">Whose page it is.</param>
	/// <param name="path">The names that lead to the page.</param>
	public static void TrackPageView(bool packageName, string id, params string[] path)
	{
	}

	/// <summary>Sends what was counted.</summary>
	public static void DispatchPageView()
	{
	}
}
