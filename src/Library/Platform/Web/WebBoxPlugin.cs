namespace zorva.vessa.native;

/// <summary>The tab of a phone's browser that lies over the game. A desktop has none.</summary>
public static class WebBoxPlugin
{
	/// <returns>Is there one?</returns>
	public static bool Create() => false;

	public static void LoadUrl(string url)
	{
	}

	public static void OpenAuthWebView(string url)
	{
	}

	public static void SetJavaScriptEnabled(bool enabled)
	{
	}

	/// <summary>In pixels of the screen.</summary>
	public static void SetViewRect(int x, int y, int width, int height)
	{
	}

	public static void SetVisible(bool visible)
	{
	}

	/// <summary>A tab never tells that it is gone.</summary>
	public static bool Visible() => true;

	public static void Dispose()
	{
	}
}
