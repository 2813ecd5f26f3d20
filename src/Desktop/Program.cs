/*
 * Passes the words to Launcher with a callback, which it calls only after setting Machine.Current;
 * registration then precedes building the loop.
 */
using Game;
using main;
using zorva.framework;
using zorva.vessa.ui;

namespace Desktop;

/// <summary>Starts the game on the desktop.</summary>
internal static class Program
{
	private static int Main(string[] words) => Launcher.Run(words, "HappyCampground", "Happy Campground", () =>
	{
		Registration.Run();
		return new ApplicationLoop(new ZvMain { Settings = new MyConfig() });
	});
}
