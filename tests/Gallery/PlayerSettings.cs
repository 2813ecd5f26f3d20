using zorva.common.cfg;

namespace Gallery;

/// <summary>Those of a program for players, without what developers see.</summary>
internal sealed class PlayerSettings : Config
{
	protected override void Override()
	{
		Set(ref DEBUG, false);
		Set(ref PRINT, false);
		Set(ref SHOW_FPS, false);
	}
}
