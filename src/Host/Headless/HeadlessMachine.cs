using System;
using System.Linq;
using System.Numerics;

namespace Host.Headless;

/// <summary>
/// A machine in memory, for tests: time passes when it is told to, input and answers come by script, and files, draws and
/// addresses are there to be looked at.
/// </summary>
public sealed class HeadlessMachine : IMachine
{
	/// <summary>Milliseconds of a frame while a box is shown.</summary>
	private const double BOX_FRAME = 1000.0 / 60;

	private IProgram? program_;
	private IBox? box_;
	private bool quit_;

	public HeadlessMachine()
	{
		Drawing = new HeadlessDrawing(Window);
		Glyphs = new HeadlessGlyphs(Drawing);
		Sound = new SilentSound(Clock);
		Dialogs = new HeadlessDialogs(() => program_?.Waiting());
	}

	/// <summary>Comes after each picture.</summary>
	public Action? PictureShown { get; set; }

	public HeadlessWindow Window { get; } = new();
	public HeadlessDrawing Drawing { get; }
	public HeadlessGlyphs Glyphs { get; }
	public HeadlessPictures Pictures { get; } = new();
	public LatchedInput Input { get; } = new();
	public SilentSound Sound { get; }
	public HeadlessFiles Files { get; } = new();
	public HeadlessPreferences Preferences { get; } = new();
	public HeadlessDialogs Dialogs { get; }
	public HeadlessClock Clock { get; } = new();
	public HeadlessSurroundings Surroundings { get; } = new();

	IWindow IMachine.Window => Window;
	IDrawing IMachine.Drawing => Drawing;
	IGlyphs IMachine.Glyphs => Glyphs;
	IPictures IMachine.Pictures => Pictures;
	IInput IMachine.Input => Input;
	ISound IMachine.Sound => Sound;
	IFiles IMachine.Files => Files;
	IPreferences IMachine.Preferences => Preferences;
	IDialogs IMachine.Dialogs => Dialogs;
	IClock IMachine.Clock => Clock;
	ISurroundings IMachine.Surroundings => Surroundings;

	/// <summary>The text on the last frame's pictures, in the order of drawing and without spaces.</summary>
	public string DrawnText => string.Concat(Glyphs.Read(Drawing.Draws).Select(letter => letter.Text));

	/// <summary>The middle of a text in the last frame's pictures.</summary>
	public Vector2 Find(string text)
	{
		(string Text, Vector2 Place)[] letters = Glyphs.Read(Drawing.Draws).ToArray();
		string drawn = string.Concat(letters.Select(letter => letter.Text));
		string searched = text.Replace(" ", "", StringComparison.Ordinal);
		int start = drawn.IndexOf(searched, StringComparison.Ordinal);
		if (start < 0)
			throw new InvalidOperationException($"\"{text}\" is not in the picture: {drawn}");
		return (letters[start].Place + letters[start + searched.Length - 1].Place) / 2;
	}

	/// <summary>Runs frame after frame, without waiting, until the program quits.</summary>
	public void Run(IProgram program)
	{
		Start(program);
		while (!quit_)
			Step();
		End();
	}

	public void Quit() => quit_ = true;

	public void Show(IBox box)
	{
		IBox? below = box_;
		bool quitting = quit_;
		box_ = box;
		box.Start(new Picture(Window.Width, Window.Height));
		while (!box.Answered)
		{
			program_?.Waiting();
			if (quit_ != quitting)
				box.Cancel();
			Clock.Advance(BOX_FRAME);
			NextFrame();
			box.Update();
			box.Repaint();
		}
		Input.Next();
		box_ = below;
	}

	/// <summary>Starts a program whose frames the test runs by <see cref="Step"/>.</summary>
	public void Start(IProgram program)
	{
		program_ = program;
		quit_ = false;
		program.Start();
	}

	/// <summary>Runs frames, each as long as the window's frame rate says, until the program quits.</summary>
	public void Step(int frames = 1)
	{
		for (; frames > 0 && !quit_; frames--)
		{
			Clock.Advance(1000.0 / Window.FrameRate);
			NextFrame();
			Running.Update();
			Window.Picture = 1;
			Running.Repaint();
			PictureShown?.Invoke();
			while (Window.Progress < 1)
			{
				Window.Picture++;
				Drawing.Target = null;
				if (!Running.GoOn())
					break;
				PictureShown?.Invoke();
			}
		}
	}

	/// <summary>Takes over the input and begins an empty picture: what a frame does before the program's update.</summary>
	public void NextFrame()
	{
		Input.Next();
		Drawing.Forget();
		Drawing.Target = null;
	}

	public void End()
	{
		Running.Ended();
		program_ = null;
	}

	/// <summary>Takes the keyboard from the window, or gives it back.</summary>
	public void Focus(bool focused)
	{
		if (Window.Focused == focused)
			return;
		Window.Focused = focused;
		program_?.FocusChanged(focused);
	}

	/// <summary>Closes the window, as the player does it.</summary>
	public void Close()
	{
		if (box_ != null)
			box_.Cancel();
		else
			Running.CloseRequested();
	}

	public void Dispose()
	{
	}

	private IProgram Running => program_ ?? throw new InvalidOperationException("No program has been started");
}
