using System;
using System.Runtime.InteropServices;
using Xunit;

namespace Tests;

/// <summary>Somebody at the X display of the tests, who uses the window through a connection of their own.</summary>
internal sealed unsafe class Player : IDisposable
{
	private const int KEY_PRESS = 2;
	private const int KEY_RELEASE = 3;
	private const int BUTTON_PRESS = 4;
	private const int BUTTON_RELEASE = 5;
	private const int CLIENT_MESSAGE = 33;
	private const int WHOLE_PIXEL = 2;

	/// <summary>The window ignores a key that seems to be older than its last press.</summary>
	private static nint time_ = 1000;

	private readonly nint display_;
	private readonly nint root_;
	private readonly nint window_;

	public Player(string title)
	{
		Assert.SkipUnless(OperatingSystem.IsLinux(), "Plays through the X server");
		display_ = XOpenDisplay(0);
		root_ = XDefaultRootWindow(display_);
		window_ = Find(root_, title);
		Assert.NotEqual(0, window_);
	}

	public void Press(int button, int x, int y) => Send(new Event { Type = BUTTON_PRESS, X = x, Y = y, Detail = button });
	public void Release(int button, int x, int y) => Send(new Event { Type = BUTTON_RELEASE, X = x, Y = y, Detail = button });

	/// <summary>Presses and releases the key of a Latin letter or of another symbol of X.</summary>
	public void Tap(int symbol)
	{
		Turn(symbol, true);
		Turn(symbol, false);
	}

	/// <summary>Presses a key, or releases it.</summary>
	public void Turn(int symbol, bool down) => Send(
		new Event { Type = down ? KEY_PRESS : KEY_RELEASE, Time = ++time_, Detail = XKeysymToKeycode(display_, symbol) });

	/// <summary>What a window manager does when somebody presses the window's cross.</summary>
	public void Close()
	{
		var data = stackalloc nint[12];
		data[0] = CLIENT_MESSAGE;
		data[4] = window_;
		data[5] = XInternAtom(display_, "WM_PROTOCOLS", 0);
		data[6] = 32;
		data[7] = XInternAtom(display_, "WM_DELETE_WINDOW", 0);
		XSendEvent(display_, window_, 0, 0, data);
		XSync(display_, 0);
	}

	/// <summary>Gives the keyboard to the window, or takes it away.</summary>
	public void Focus(bool focused)
	{
		XSetInputFocus(display_, focused ? window_ : 0, 0, 0);
		XSync(display_, 0);
	}

	/// <summary>Colour of a pixel that stands in the window on the display, without its alpha.</summary>
	public int Look(int x, int y)
	{
		var image = XGetImage(display_, window_, x, y, 1, 1, -1, WHOLE_PIXEL);
		var colour = (int)XGetPixel(image, 0, 0) & 0xFFFFFF;
		XDestroyImage(image);
		return colour;
	}

	private void Send(Event happened)
	{
		happened.Window = window_;
		happened.Root = root_;
		happened.SameScreen = 1;
		XSendEvent(display_, window_, 0, 0, &happened);
		XSync(display_, 0);
	}

	private nint Find(nint window, string title)
	{
		if (XFetchName(display_, window, out var text) != 0 && Marshal.PtrToStringUTF8(text) == title)
			return window;
		XQueryTree(display_, window, out _, out _, out var children, out var count);
		for (var i = 0; i < count; i++)
			if (Find(children[i], title) is var found and not 0)
				return found;
		return 0;
	}

	public void Dispose()
	{
		if (display_ != 0)
			XCloseDisplay(display_);
	}

	/// <summary>X copies as much as its largest event.</summary>
	[StructLayout(LayoutKind.Sequential, Size = 192)]
	private struct Event
	{
		public nint Type;
		public nint Serial;
		public nint Sent;
		public nint Display;
		public nint Window;
		public nint Root;
		public nint Child;
		public nint Time;
		public int X;
		public int Y;
		public int RootX;
		public int RootY;
		public int Modifiers;
		public int Detail;
		public int SameScreen;
	}

	private const string LIBRARY = "libX11.so.6";

	[DllImport(LIBRARY)]
	private static extern nint XOpenDisplay(nint name);

	[DllImport(LIBRARY)]
	private static extern int XCloseDisplay(nint display);

	[DllImport(LIBRARY)]
	private static extern nint XDefaultRootWindow(nint display);

	[DllImport(LIBRARY)]
	private static extern int XFetchName(nint display, nint window, out nint name);

	[DllImport(LIBRARY)]
	private static extern int XQueryTree(
		nint display, nint window, out nint root, out nint parent, out nint* children, out int count);

	[DllImport(LIBRARY)]
	private static extern int XSendEvent(nint display, nint window, int propagate, nint mask, void* happened);

	[DllImport(LIBRARY)]
	private static extern int XSync(nint display, int discard);

	[DllImport(LIBRARY)]
	private static extern nint XInternAtom(nint display, [MarshalAs(UnmanagedType.LPStr)] string name, int onlyExisting);

	[DllImport(LIBRARY)]
	private static extern int XSetInputFocus(nint display, nint window, int revert, nint time);

	[DllImport(LIBRARY)]
	private static extern byte XKeysymToKeycode(nint display, nint symbol);

	[DllImport(LIBRARY)]
	private static extern nint XGetImage(
		nint display, nint window, int x, int y, int width, int height, nint planes, int format);

	[DllImport(LIBRARY)]
	private static extern nint XGetPixel(nint image, int x, int y);

	[DllImport(LIBRARY)]
	private static extern int XDestroyImage(nint image);
}
