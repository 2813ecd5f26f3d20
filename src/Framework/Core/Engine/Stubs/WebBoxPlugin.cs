namespace zorva.framework.native;

/// <summary>Web pages within the game, which only phones show.</summary>
public static class WebBoxPlugin
{
	/// <returns>Can pages be shown?</returns>
	public static bool Create() => false;

	public static void SetViewRect(int x, int y, int width, int height)
	{
	}

	public static void LoadUrl(string url)
	{
	}

	public static void Dispose()
	{
	}

	public static bool Visible() => false;

	public static void SetVisible(bool visible)
	{
	}
}
