using Host;

namespace zorva.vessa.ui;

/// <summary>The screen and the keys.</summary>
public class Canvas
{
	public const int KEY_LEFT = 0x10000;
	public const int KEY_UP = 0x20000;
	public const int KEY_RIGHT = 0x40000;
	public const int KEY_DOWN = 0x80000;

	private static readonly Canvas instance_ = new();

	public static Canvas GetInstance() => instance_;

	public int GetWidth() => Machine.Current.Window.Width;

	public int GetHeight() => Machine.Current.Window.Height;

	public bool IsFullscreen() => Machine.Current.Window.Fullscreen;

	public bool CheckKeyRepeat(int key) => false;
}
