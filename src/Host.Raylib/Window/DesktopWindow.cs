using System;
using System.Numerics;
using Raylib_cs;
using static Raylib_cs.Raylib;

namespace Host.Raylib;

/// <summary>The game's window and the OpenGL context in it.</summary>
internal sealed class DesktopWindow : IWindow, IDisposable
{
	private const float MILLIMETRES_PER_INCH = 25.4f;
	private const float USUAL_DPI = 96;
	private const int SMALLEST_WIDTH = 320;
	private const int SMALLEST_HEIGHT = 240;

	// What a window may take of the monitor: the rest is for its frame and for the bar of the system.
	private const float WIDEST = 0.98f;
	private const float HIGHEST = 0.85f;

	private string title_;
	private WindowPlace place_;
	private bool closeRequested_;
	private bool reportedFocus_ = true;
	private int picture_ = 1;
	private int pictures_ = 1;

	public int Width { get; private set; }
	public int Height { get; private set; }
	public bool Focused { get; private set; } = true;
	public int FrameRate { get; set; } = 20;
	public int PictureRate { get; set; } = 20;
	public bool HasMorePictures => PictureRate > FrameRate;
	public float Progress => (float)picture_ / pictures_;

	/// <param name="title">What its frame says.</param>
	/// <param name="width">In pixels.</param>
	/// <param name="height">In pixels.</param>
	/// <param name="fit">The size is meant for a usual monitor, and changes with the one that is there.</param>
	/// <param name="place">Where the player left it, which goes before that; its state comes by <see cref="State"/>.</param>
	public DesktopWindow(string title, int width, int height, bool fit = false, WindowPlace? place = null)
	{
		title_ = title;
		// A minimised window must go on: raylib would wait for events.
		SetConfigFlags(ConfigFlags.ResizableWindow | ConfigFlags.AlwaysRunWindow | (fit ? ConfigFlags.HiddenWindow : 0));
		MissingWindow.Watch(() => InitWindow(width, height, title));
		if (fit)
		{
			// The monitor is known only now.
			(width, height) = place is { } last && IsSeen(last) ? Return(last) : PlaceOnMonitor(width, height);
			ClearWindowState(ConfigFlags.HiddenWindow);
		}
		SetExitKey(KeyboardKey.Null);
		SetWindowMinSize(SMALLEST_WIDTH, SMALLEST_HEIGHT);
		Width = width;
		Height = height;
		Measure();
	}

	public float Dpi
	{
		get
		{
			var monitor = GetCurrentMonitor();
			var millimetres = GetMonitorPhysicalWidth(monitor);
			return millimetres > 0 ? GetMonitorWidth(monitor) * MILLIMETRES_PER_INCH / millimetres : USUAL_DPI;
		}
	}

	public WindowPlace Place => place_ with { State = State };

	public WindowState State
	{
		get => Fullscreen ? WindowState.Fullscreen : IsWindowMaximized() ? WindowState.Maximised : WindowState.Normal;
		set
		{
			Fullscreen = value == WindowState.Fullscreen;
			if (value == WindowState.Maximised)
				MaximizeWindow();
		}
	}

	public bool Fullscreen
	{
		get => IsWindowState(ConfigFlags.BorderlessWindowMode);
		set
		{
			if (value != Fullscreen)
				ToggleBorderlessWindowed();
		}
	}

	public string Title
	{
		get => title_;
		set
		{
			title_ = value;
			SetWindowTitle(value);
		}
	}

	public void Resize(int width, int height) => SetWindowSize(width, height);

	/// <summary>Takes over what the window system did since the last frame.</summary>
	public void Measure()
	{
		if (!IsWindowMinimized() && GetScreenWidth() > 0 && GetScreenHeight() > 0)
		{
			(Width, Height) = (GetScreenWidth(), GetScreenHeight());
			if (State == WindowState.Normal)
				place_ = new WindowPlace((int)GetWindowPosition().X, (int)GetWindowPosition().Y, Width, Height, WindowState.Normal);
		}
		Focused = IsWindowFocused();
	}

	/// <summary>Begins the first of an update's pictures.</summary>
	public void StartPictures(int count) => (picture_, pictures_) = (1, count);

	public void StartNextPicture() => picture_++;

	/// <summary>Did the focus change since the last call?</summary>
	public bool TakeFocusChange()
	{
		var changed = Focused != reportedFocus_;
		reportedFocus_ = Focused;
		return changed;
	}

	/// <summary>Raylib keeps this only until the next look at its events.</summary>
	public void NoteCloseRequest() => closeRequested_ |= WindowShouldClose();

	/// <summary>Did the player close the window since the last call?</summary>
	public bool TakeCloseRequest()
	{
		var requested = closeRequested_;
		closeRequested_ = false;
		return requested;
	}

	/// <summary>The size for a monitor: larger where the player has everything larger, but never beyond an edge.</summary>
	/// <param name="scale">How much larger than usual the player wants things.</param>
	public static (int Width, int Height) Fit(int width, int height, float scale, int monitorWidth, int monitorHeight) =>
	(
		(int)Math.Min(width * scale, monitorWidth * WIDEST),
		(int)Math.Min(height * scale, monitorHeight * HIGHEST)
	);

	/// <summary>Can the player take hold of its upper edge? The monitor may be gone on which he left it.</summary>
	private static bool IsSeen(in WindowPlace place)
	{
		for (int monitor = 0; monitor < GetMonitorCount(); monitor++)
		{
			Vector2 middle = new Vector2(place.X + place.Width / 2, place.Y) - GetMonitorPosition(monitor);
			if (middle.X >= 0 && middle.Y >= 0 && middle.X < GetMonitorWidth(monitor) && middle.Y < GetMonitorHeight(monitor) * HIGHEST)
				return true;
		}
		return false;
	}

	private static (int Width, int Height) Return(in WindowPlace place)
	{
		SetWindowSize(place.Width, place.Height);
		SetWindowPosition(place.X, place.Y);
		return (place.Width, place.Height);
	}

	private static (int Width, int Height) PlaceOnMonitor(int width, int height)
	{
		var monitor = GetCurrentMonitor();
		var (monitorWidth, monitorHeight) = (GetMonitorWidth(monitor), GetMonitorHeight(monitor));
		if (monitorWidth <= 0 || monitorHeight <= 0)
			return (width, height);
		// A Mac counts in points, which are larger there, too.
		(width, height) = Fit(width, height, OperatingSystem.IsMacOS() ? 1 : GetWindowScaleDPI().X, monitorWidth, monitorHeight);
		var corner = GetMonitorPosition(monitor);
		SetWindowSize(width, height);
		SetWindowPosition((int)corner.X + (monitorWidth - width) / 2, (int)corner.Y + (monitorHeight - height) / 2);
		return (width, height);
	}

	public void Dispose() => CloseWindow();
}
