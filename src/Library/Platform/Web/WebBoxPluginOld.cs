namespace zorva.vessa.native;

/// <summary>The view in which older phones show a page within the game. A desktop has none.</summary>
public static class WebBoxPluginOld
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

	public static bool Visible() => false;

	public static void Dispose()
	{
	}
}
