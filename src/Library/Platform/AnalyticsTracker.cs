namespace zorva.vessa.analytics;

/// <summary>Counts which pages are seen.</summary>
public static class AnalyticsTracker
{
	public static void Setup()
	{
	}

	/// <summary>Sends what was counted.</summary>
	public static void DispatchPageView()
	{
	}
}
