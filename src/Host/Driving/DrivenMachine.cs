using System;
using System.IO;
using Host.Boxes;
using Host.Headless;

namespace Host.Driving;

/// <summary>
/// Another machine with a script in the player's place. The frames follow one another without a pause, on a clock that
/// moves as if there were one, and silently; or at the game's own speed, to watch and hear it.
/// </summary>
public sealed class DrivenMachine : IMachine
{
	private readonly IMachine machine_;
	private readonly Script script_;
	private readonly DrivenClock? clock_;

	/// <param name="machine">Does all but the input; it is disposed with this one.</param>
	/// <param name="name">Name of the script, for messages.</param>
	/// <param name="script">Its text.</param>
	/// <param name="realTime">At the game's own speed.</param>
	/// <param name="start">How many of the script's restarts lie behind. Each takes a process of its own.</param>
	public DrivenMachine(IMachine machine, string name, string script, bool realTime = false, int start = 0)
	{
		machine_ = machine;
		script_ = new Script(this, name, script, start);
		clock_ = realTime ? null : new DrivenClock(machine.Clock);
		Window = new DrivenWindow(machine.Window, realTime);
		Sound = realTime ? machine.Sound : new SilentSound(Clock);
		Dialogs = new PaintedDialogs(this);
	}

	/// <summary>Tells the class of the screen that the player sees. While a dialog is open, "Dialog" takes its place.</summary>
	public Func<string?> TopScreen { get; set; } = () => null;

	/// <summary>Who plays on while the script listens. Each of his commands is answered by the name of the top screen, or by what went wrong.</summary>
	public (TextReader Commands, TextWriter Answers) Player { get; init; } = (Console.In, Console.Out);

	/// <summary>The dialog that is open.</summary>
	internal IBox? Box { get; private set; }

	/// <summary>Does the script close the window with this frame?</summary>
	internal bool Closing { get; set; }

	public IWindow Window { get; }
	public IDrawing Drawing => machine_.Drawing;
	public IGlyphs Glyphs => machine_.Glyphs;
	public IPictures Pictures => machine_.Pictures;
	public LatchedInput Input { get; } = new();
	IInput IMachine.Input => Input;
	public ISound Sound { get; }
	public IFiles Files => machine_.Files;
	public IPreferences Preferences => machine_.Preferences;
	public IDialogs Dialogs { get; }
	public IClock Clock => clock_ ?? machine_.Clock;
	public ISurroundings Surroundings => machine_.Surroundings;

	/// <summary>Throws a <see cref="ScriptException"/> for a line that didn't work and for every error of the program.</summary>
	public void Run(IProgram program)
	{
		try
		{
			machine_.Run(new DrivenProgram(program, this));
		}
		catch (Exception error)
		{
			script_.Fail($"the game broke down: {error.Message}", error);
		}
		if (!script_.Ended && !script_.AwaitsEnd)
			script_.Fail("the game has ended");
		if (script_.Failure != null)
			throw script_.Failure;
	}

	public void Quit() => machine_.Quit();

	public void Show(IBox box)
	{
		IBox? below = Box;
		Box = box;
		try
		{
			machine_.Show(new DrivenBox(box, NextFrame));
		}
		finally
		{
			Box = below;
		}
	}

	public void Dispose() => machine_.Dispose();

	/// <summary>Lets the script have its turn.</summary>
	internal void NextFrame()
	{
		clock_?.EndFrame(1000.0 / Window.FrameRate);
		script_.Step();
		if (script_.Failure != null)
			Box?.Cancel();
		Input.Next();
	}
}
