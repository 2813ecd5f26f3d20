using zorva.vessa.ui;

namespace R.Framework;

/// <summary>The pictures of the framework's widgets, by their numbers.</summary>
public static class Component
{
	public const int TOUCH_GUIDE = 8;

	public static ResourceManager resource { get; set; }

	public static Seb[] seb => resource.seb;

	public static Seb TouchGuide => seb[TOUCH_GUIDE];
}
