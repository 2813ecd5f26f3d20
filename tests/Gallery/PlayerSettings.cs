using zorva.common.cfg;

namespace Gallery;

/// <summary>Those of a program for players, without what developers see. Errors are printed all the same.</summary>
internal sealed class PlayerSettings : Config
{
	protected override void Override()
	{
		Set(ref DEBUG, false);
		Set(ref SHOW_FPS, false);
	}
}
