namespace zorva.framework.analytics;

/// <summary>Counts which pages of a game are seen.</summary>
public static class AnalyticsTracker
{
	/// <summary>Whose pages they are; empty for nobody's.</summary>
	public static string PropertyId { get; set; } = "";

	/// <param name="packageName">Does the page lie under the name of the package?</param>
	/// <param name="path">The names that lead to the page.</param>
	public static void TrackPageView(bool packageName, params string[] path) => TrackPageViewId(packageName, PropertyId, path);

	/// <inheritdoc cref="TrackPageView"/>
	/// <param name="id">Whose page it is.</param>
	public static void TrackPageViewId(bool packageName, string id, params string[] path) =>
		zorva.vessa.analytics.AnalyticsTracker.TrackPageView(packageName, id, string.Join('/', path));

	/// <summary>The game goes away.</summary>
	public static void DispatchPageView()
	{
	}
}
