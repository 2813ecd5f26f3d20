/*
 * Joins the files of a real folder to a HeadlessMachine that does the rest, so tests can check
 * what lasts on disk without opening a window.
 */
using Host;
using Host.Headless;
using Host.Raylib;

namespace Tests;

/// <summary>A machine without a screen that keeps its files in a real folder.</summary>
internal sealed class DiskMachine(string folder) : IMachine
{
	private readonly HeadlessMachine rest_ = new();

	public IFiles Files { get; } = new DiskFiles(folder, "");
	public IWindow Window => rest_.Window;
	public IDrawing Drawing => rest_.Drawing;
	public IGlyphs Glyphs => rest_.Glyphs;
	public IPictures Pictures => rest_.Pictures;
	public IInput Input => rest_.Input;
	public ISound Sound => rest_.Sound;
	public IPreferences Preferences => rest_.Preferences;
	public IDialogs Dialogs => rest_.Dialogs;
	public IClock Clock => rest_.Clock;
	public ISurroundings Surroundings => rest_.Surroundings;

	public void Run(IProgram program) => rest_.Run(program);

	public void Quit() => rest_.Quit();

	public void Show(IBox box) => rest_.Show(box);

	/// <summary>
	/// Ends only the headless part. The folder and its files stay, and whoever supplied the folder
	/// has to remove it.
	/// </summary>
	public void Dispose() => rest_.Dispose();
}
