using System;
using System.IO;
using Host.Boxes;
using static Raylib_cs.Raylib;

namespace Host.Raylib;

/// <summary>A desktop computer: one window, its keyboard and pointer, sound and files.</summary>
public sealed class DesktopMachine : IMachine
{
	/// <summary>Frames a second while a box of the machine waits for the player.</summary>
	private const int BOX_RATE = 60;

	/// <summary>The preference that says where the player left the window.</summary>
	private const string PLACE = "window";

	private readonly DesktopWindow window_;
	private readonly FolderClaim claim_;
	private readonly GlDrawing drawing_;
	private readonly Glyphs glyphs_;
	private readonly RaylibSound sound_;
	private readonly InputReader reader_;
	private readonly Pace pace_;
	private readonly Action listen_;
	private readonly bool keepsPlace_;
	private IProgram? program_;
	private bool quit_;

	public IWindow Window => window_;
	public IDrawing Drawing => drawing_;
	public IGlyphs Glyphs => glyphs_;
	public IPictures Pictures { get; } = new PictureFiles();
	IInput IMachine.Input => Input;
	public ISound Sound => sound_;
	public IFiles Files { get; }
	public IPreferences Preferences { get; }
	public IDialogs Dialogs { get; }
	public IClock Clock { get; } = new SystemClock();
	public ISurroundings Surroundings { get; }

	/// <summary>Takes reports beside those of the real devices, from a script for one.</summary>
	public LatchedInput Input { get; } = new();

	/// <summary>What to tell a player who can't play now; null when nothing is in his way.</summary>
	public string? Hindrance => claim_.Refused
		? "The game is running already. Please close it before you start it again."
		: glyphs_.HasJapanese
			? null
			: $"No Japanese font is installed. Please install DotGothic16 (the file {DotFace.FILE}; on Debian and Ubuntu "
				+ "the package fonts-dotgothic16) and start the game again.";

	public DesktopMachine(DesktopOptions options)
	{
		DriverMemory.Keep();
		string data = options.DataFolder ?? DiskFiles.UsualFolder(options.ApplicationName);
		claim_ = new FolderClaim(data);
		Files = new DiskFiles(data, options.ContentFolder ?? Path.Combine(AppContext.BaseDirectory, "content"), isShared: claim_.Refused);
		Preferences = new FilePreferences(Files);
		keepsPlace_ = options.FitToMonitor;
		window_ = new DesktopWindow(
			options.Title, options.Width, options.Height, options.FitToMonitor, WindowPlace.Read(Preferences.GetText(PLACE)));
		if (options.Icon is { } icon)
			WindowIcon.Show(icon);
		drawing_ = new GlDrawing(window_.Width, window_.Height);
		glyphs_ = new Glyphs(drawing_, options.FontFolder);
		sound_ = new RaylibSound(Clock);
		Surroundings = new SystemSurroundings(options.Arguments, options.Locale);
		Dialogs = new PaintedDialogs(this);
		pace_ = new Pace(Clock);
		reader_ = new InputReader(Input, () => window_.Fullscreen = !window_.Fullscreen);
		listen_ = Listen;
	}

	public void Run(IProgram program)
	{
		program_ = program;
		quit_ = false;
		try
		{
			program.Start();
			// The program begins in a window.
			if (keepsPlace_ && WindowPlace.Read(Preferences.GetText(PLACE)) is { } place)
				window_.State = place.State;
			while (!quit_)
				RunFrame(program);
			program.Ended();
		}
		finally
		{
			// A box that tells of an error must not wake it again.
			program_ = null;
			if (keepsPlace_)
			{
				Preferences.Set(PLACE, window_.Place.ToString());
				Preferences.Save();
			}
		}
	}

	private void RunFrame(IProgram program)
	{
		NextFrame(window_.FrameRate);
		glyphs_.StartFrame();
		if (window_.TakeFocusChange())
			program.FocusChanged(window_.Focused);
		if (window_.TakeCloseRequest())
			program.CloseRequested();
		program.Update();
		window_.StartPictures(pace_.CountPictures(window_.PictureRate / window_.FrameRate));
		drawing_.StartPicture(window_.Width, window_.Height);
		program.Repaint();
		Present();
		pace_.NotePicture();
		while (window_.Progress < 1 && !quit_ && pace_.WaitForPicture(window_.Progress, listen_))
		{
			window_.StartNextPicture();
			drawing_.StartFrame();
			if (!program.GoOn())
				return;
			Present();
			pace_.NotePicture();
		}
	}

	public void Quit() => quit_ = true;

	public void Show(IBox box)
	{
		var quitting = quit_;
		var interruption = drawing_.Interrupt(out var shown);
		try
		{
			box.Start(shown);
			while (!box.Answered)
			{
				program_?.Waiting();
				NextFrame(BOX_RATE);
				if (window_.TakeCloseRequest() || quit_ != quitting)
					box.Cancel();
				box.Update();
				drawing_.StartPicture(window_.Width, window_.Height);
				box.Repaint();
				Present();
			}
		}
		finally
		{
			// What answered the box is no news for the program.
			Input.Next();
			drawing_.Resume(interruption);
		}
	}

	/// <summary>Waits until the next frame is due, listening to the devices all the while.</summary>
	private void NextFrame(int rate)
	{
		pace_.Wait(rate, listen_);
		Input.Next();
		window_.Measure();
		drawing_.StartFrame();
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
		sound_.Dispose();
		drawing_.Dispose();
		window_.Dispose();
		claim_.Dispose();
	}
}
