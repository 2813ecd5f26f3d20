using Desktop;
using Game;
using zorva.vessa.ui;

namespace Album;

/// <summary>The game itself, which shows what lies over its screens, page by page, in a game in which there is much to show.</summary>
internal static class Program
{
	private static int Main(string[] words) => Launcher.Run(words, "CampgroundAlbum", "Album", () =>
	{
		Registration.Run();
		return new ApplicationLoop(new Visit());
	});
}
