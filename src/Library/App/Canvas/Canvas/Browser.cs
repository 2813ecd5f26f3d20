using Host;

namespace zorva.vessa.ui;

public partial class Canvas
{
	/// <summary>The application's update in which the browser was last opened.</summary>
	public static int lastOpenBrowserFrame_ = -1;

	/// <summary>Shows an address in the player's browser. Any thread.</summary>
	public static bool OpenBrowser(string url)
	{
		lastOpenBrowserFrame_ = IApplication.TotalFrames;
		return Machine.Current.Surroundings.OpenAddress(url);
	}
}
