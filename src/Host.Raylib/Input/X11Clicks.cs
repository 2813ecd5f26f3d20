/*
 * Looks through the X11 event queue for mouse buttons and takes nothing out of it. Tell has
 * XCheckIfEvent show the queued events to Look, which copies button events to a list; when the
 * walk is over, Tell passes them to the reader in the queue's order. The list is static, because
 * Look is a bare function without an object, so calls of Tell must not overlap.
 */
using System.Collections.Generic;
using System.Numerics;
using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;

namespace Host.Raylib;

internal sealed unsafe class X11Clicks : IClickQueue
{
	private const int BUTTON_PRESS = 4;
	private const int BUTTON_RELEASE = 5;

	private static readonly List<ButtonEvent> found_ = [];
	private readonly nint display_;

	private X11Clicks(nint display) => display_ = display;

	/// <summary>Raylib doesn't tell the connection that its window uses, but the OpenGL context knows it.</summary>
	public static X11Clicks? Open() => glXGetCurrentDisplay() is var display and not 0 ? new X11Clicks(display) : null;

	public void Tell(InputReader reader)
	{
		// Xlib would copy a matching event here. An XEvent is 24 longs, 192 bytes on a 64-bit
		// system, so it would fit.
		byte* unused = stackalloc byte[256];
		found_.Clear();
		XCheckIfEvent(display_, unused, &Look, 0);
		// X11 numbers left, middle and right as 1, 2 and 3; the wheel comes as buttons from 4 on
		// and is passed over.
		foreach (var click in found_)
			if (click.Button is >= 1 and <= 3)
				reader.Click(
					click.Button switch { 1 => PointerButton.Left, 2 => PointerButton.Middle, _ => PointerButton.Right },
					click.Type == BUTTON_PRESS, new Vector2(click.X, click.Y));
	}

	/// <summary>Is shown every event in the queue, and wants none.</summary>
	[UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
	private static int Look(nint display, ButtonEvent* shown, nint argument)
	{
		if (shown->Type is BUTTON_PRESS or BUTTON_RELEASE)
			found_.Add(*shown);
		// Zero means no match, so Xlib goes on to the next event and this one stays queued.
		return 0;
	}

	[DllImport("libGL.so.1")]
	private static extern nint glXGetCurrentDisplay();

	[DllImport("libX11.so.6")]
	private static extern int XCheckIfEvent(
		nint display, byte* found, delegate* unmanaged[Cdecl]<nint, ButtonEvent*, nint, int> wanted, nint argument);

	/// <summary>
	/// Follows Xlib's XButtonEvent up to the button, with C's unsigned long as nuint, so order and
	/// widths must stay. In other events only Type can be relied on.
	/// </summary>
	[StructLayout(LayoutKind.Sequential)]
	private readonly struct ButtonEvent
	{
		public readonly int Type;
		public readonly nuint Serial;
		public readonly int Sent;
		public readonly nint Display;
		public readonly nuint Window;
		public readonly nuint Root;
		public readonly nuint Child;
		public readonly nuint Time;
		public readonly int X;
		public readonly int Y;
		public readonly int RootX;
		public readonly int RootY;
		public readonly uint Modifiers;
		public readonly uint Button;
	}
}
