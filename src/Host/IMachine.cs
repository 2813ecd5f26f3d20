using System;

namespace Host;

/// <summary>The computer that the game runs on: everything it needs that is not its own.</summary>
public interface IMachine : IDisposable
{
	IWindow Window { get; }
	IDrawing Drawing { get; }
	IGlyphs Glyphs { get; }
	IPictures Pictures { get; }
	IInput Input { get; }
	ISound Sound { get; }
	IFiles Files { get; }
	IPreferences Preferences { get; }
	IDialogs Dialogs { get; }
	IClock Clock { get; }
	ISurroundings Surroundings { get; }

	/// <summary>
	/// Runs the program's loop on the calling thread, which becomes the main thread, until the program
	/// asks to <see cref="Quit"/>. Errors of the program travel to the caller.
	/// </summary>
	void Run(IProgram program);

	/// <summary>Ends the loop after the current frame.</summary>
	void Quit();

	/// <summary>
	/// Blocks the caller while a box has the screen and the input, and calls <see cref="IProgram.Waiting"/> all the while.
	/// A picture that is half drawn can be finished afterwards.
	/// </summary>
	void Show(IBox box);
}
