using System;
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

	private string title_;
	private bool closeRequested_;
	private bool reportedFocus_ = true;

	public int Width { get; private set; }
	public int Height { get; private set; }
	public bool Focused { get; private set; } = true;
	public int FrameRate { get; set; } = 20;

	public DesktopWindow(string title, int width, int height)
	{
		title_ = title;
		// A minimised window must go on: raylib would wait for events.
		SetConfigFlags(ConfigFlags.ResizableWindow | ConfigFlags.AlwaysRunWindow);
		MissingWindow.Watch(() => InitWindow(width, height, title));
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
			(Width, Height) = (GetScreenWidth(), GetScreenHeight());
		Focused = IsWindowFocused();
	}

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

	public void Dispose() => CloseWindow();
}
