using System;

namespace Host.Raylib;

/// <summary>
/// The clicks that wait in the window system's queue. Raylib only keeps how a button stands at last, so a click that
/// came and went while a frame was drawn would be lost.
/// </summary>
internal interface IClickQueue
{
	/// <summary>Tells the reader of every click in the queue and leaves the queue as it is.</summary>
	void Tell(InputReader reader);

	/// <summary>Null where there is no way to look; raylib is then asked often enough for a slow click.</summary>
	static IClickQueue? Open() =>
		OperatingSystem.IsWindows() ? new WindowsClicks()
		: OperatingSystem.IsLinux() ? X11Clicks.Open()
		: null;
}
