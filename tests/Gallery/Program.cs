using Desktop;
using Framework;
using zorva.vessa.ui;

namespace Gallery;

/// <summary>A small application on the framework that shows all that games are built of, and finds out whether input arrives.</summary>
internal static class Program
{
	private static int Main(string[] words) => Launcher.Run(words, "CampgroundGallery", "Gallery", () =>
	{
		Registration.Add<NoSaves>();
		Registration.Add<GalleryData>();
		Registration.Add<GalleryPad>();
		return new ApplicationLoop(new Visit { Settings = new PlayerSettings() });
	});
}
