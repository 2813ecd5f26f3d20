using zorva.common.cfg;

namespace Proof;

/// <summary>What developers see besides stays away.</summary>
internal sealed class PlayerSettings : Config
{
	protected override void Override()
	{
		Set(ref DEBUG, false);
		Set(ref PRINT, false);
		Set(ref SHOW_FPS, false);
	}
}
