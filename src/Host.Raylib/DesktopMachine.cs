using System;
using static Raylib_cs.Raylib;

namespace Host.Raylib;

/// <summary>A desktop computer: one window, its keyboard and pointer, sound and files.</summary>
public sealed class DesktopMachine : IMachine
{
	/// <summary>Frames a second while a box of the machine waits for the player.</summary>
	private const int BOX_RATE = 60;

	private readonly DesktopWindow window_;
	private readonly GlDrawing drawing_;
	private readonly InputReader reader_;
	private readonly Pace pace_ = new();
	private readonly Action listen_;
	private IProgram? program_;
	private bool quit_;

	public IWindow Window => window_;
	public IDrawing Drawing => drawing_;
	public IGlyphs Glyphs { get; }
	public IPictures Pictures { get; } = new PictureFiles();
	IInput IMachine.Input => Input;
	public ISound Sound => throw new NotImplementedException();
	public IFiles Files => throw new NotImplementedException();
	public IPreferences Preferences => throw new NotImplementedException();
	public IDialogs Dialogs => throw new NotImplementedException();
	public IClock Clock => throw new NotImplementedException();
	public ISurroundings Surroundings => throw new NotImplementedException();

	/// <summary>Takes reports beside those of the real devices, from a script for one.</summary>
	public LatchedInput Input { get; } = new();

	public DesktopMachine(DesktopOptions options)
	{
		window_ = new DesktopWindow(options.Title, options.Width, options.Height);
		drawing_ = new GlDrawing(window_.Width, window_.Height);
		Glyphs = new Glyphs(drawing_);
		reader_ = new InputReader(Input);
		listen_ = Listen;
	}

	public void Run(IProgram program)
	{
		program_ = program;
		quit_ = false;
		program.Start();
		while (!quit_)
		{
			NextFrame(window_.FrameRate);
			if (window_.TakeFocusChange())
				program.FocusChanged(window_.Focused);
			if (window_.TakeCloseRequest())
				program.CloseRequested();
			program.Update();
			drawing_.Target = null;
			program.Repaint();
			Present();
		}
		program.Ended();
		program_ = null;
	}

	public void Quit() => quit_ = true;

	/// <summary>
	/// Blocks the game for a box of the machine's own: calls <paramref name="frame"/>, which looks at the input and draws
	/// the whole screen, once a frame until it answers false.
	/// </summary>
	internal void RunBox(Func<bool> frame)
	{
		var goesOn = true;
		while (goesOn)
		{
			program_?.Waiting();
			NextFrame(BOX_RATE);
			goesOn = frame();
			Present();
		}
		drawing_.Target = null;
	}

	/// <summary>Waits until the next frame is due, listening to the devices all the while.</summary>
	private void NextFrame(int rate)
	{
		pace_.Wait(rate, listen_);
		Input.Next();
		window_.Measure();
		drawing_.StartFrame(window_.Width, window_.Height);
	}

	private void Listen()
	{
		reader_.Read();
		window_.NoteCloseRequest();
	}

	private void Present()
	{
		drawing_.ShowScreen();
		SwapScreenBuffer();
	}

	public void Dispose()
	{
		drawing_.Dispose();
		window_.Dispose();
	}
}
