using Host;
using zorva.vessa.surface;

namespace zorva.vessa.ui;

/// <summary>The screen and the keys.</summary>
public class Canvas
{
	public const int KEY_LEFT = 0x10000;
	public const int KEY_UP = 0x20000;
	public const int KEY_RIGHT = 0x40000;
	public const int KEY_DOWN = 0x80000;

	/// <summary>The application's update in which the browser was last opened.</summary>
	public static int lastOpenBrowserFrame_ = -1;

	/// <summary>Touches are ignored until no finger is on the screen.</summary>
	public bool touchCancel_;

	private static readonly Canvas instance_ = new();

	private int background_;

	public static Canvas GetInstance() => instance_;

	/// <summary>Shows an address in the player's browser.</summary>
	public static bool OpenBrowser(string url)
	{
		lastOpenBrowserFrame_ = IApplication.TotalFrames;
		return Machine.Current.Surroundings.OpenAddress(url);
	}

	public void SetBackColor(int c) => background_ = c;

	public int GetBackColor() => background_;

	public int GetWidth() => Machine.Current.Window.Width;

	public int GetHeight() => Machine.Current.Window.Height;

	public bool IsFullscreen() => Machine.Current.Window.Fullscreen;

	public bool CheckKeyRepeat(int key) => false;

	/// <summary>Null before the framework made one.</summary>
	public SurfaceManagerBase GetSurfaceManager() => null;

	public bool IsFingerTouch() => Machine.Current.Input.Touches.Length > 0;

	/// <summary>Hands this frame's touches to the surfaces.</summary>
	public void OnInputUpdate()
	{
	}

	public void ClearKeyBuffer()
	{
	}
}
