using zorva.vessa.ui;

namespace R.Framework;

/// <summary>The pictures of the pad and the game view, by their numbers.</summary>
public static class System
{
	public const int ARROW = 0;

	public static ResourceManager resource { get; set; }

	public static Seb[] seb => resource.seb;

	public static Seb Arrow => seb[ARROW];
}
