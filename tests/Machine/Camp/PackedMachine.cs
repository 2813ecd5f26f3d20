/*
 * Stands in for a machine whose files a test wants to fill itself: Files is a separate
 * HeadlessFiles, and the other members pass straight on to the wrapped machine.
 */
using Host;
using Host.Headless;

namespace Tests.Camp;

/// <summary>A machine with packaged content of its own.</summary>
internal sealed class PackedMachine(IMachine machine) : IMachine
{
	public HeadlessFiles Files { get; } = new();

	/// <summary>
	/// Explicit, so a test holding this class gets the concrete HeadlessFiles, while code that
	/// knows only IMachine gets the same object.
	/// </summary>
	IFiles IMachine.Files => Files;

	public IWindow Window => machine.Window;
	public IDrawing Drawing => machine.Drawing;
	public IGlyphs Glyphs => machine.Glyphs;
	public IPictures Pictures => machine.Pictures;
	public IInput Input => machine.Input;
	public ISound Sound => machine.Sound;
	public IPreferences Preferences => machine.Preferences;
	public IDialogs Dialogs => machine.Dialogs;
	public IClock Clock => machine.Clock;
	public ISurroundings Surroundings => machine.Surroundings;

	public void Run(IProgram program) => machine.Run(program);

	public void Quit() => machine.Quit();

	public void Show(IBox box) => machine.Show(box);

	/// <summary>The other machine stays.</summary>
	public void Dispose()
	{
	}
}
