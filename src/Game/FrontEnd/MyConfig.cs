using zorva.common.cfg;

namespace main;

/// <summary>The settings of this game.</summary>
public sealed class MyConfig : Config
{
	/// <summary>Is the shop's money collected by the player?</summary>
	public const bool PICK = true;

	protected override void Override()
	{
		Set(ref APPLI_VERSION, 122);
		Set(ref APPLI_NAME, "HappyCampground");
		Set(ref APPLI_TITLE, "Happy Campground");
		Set(ref OUTPUT_CSV_NAME, "Happy Campground");
		Set(ref PID, 1);
		Set(ref UID, "USERIDHERE");

		Set(ref DEBUG, false);
		Set(ref PTW, false);
		Set(ref COUNT_ENABLE, false);
		Set(ref PRINT, false);
		Set(ref DEBUG_CMD, false);
		Set(ref DEBUG_CMD_DEV, false);
		Set(ref SHOW_FPS, false);
		Set(ref DEBUG_FAST, false);
		Set(ref USE_UNUSE_CHECK, false);
		Set(ref MUTE_SE, false);
		Set(ref NUMPADCONTROL, true);
		Set(ref SHOW_DEBUG, false);
		Set(ref SHOW_GUIDEPOINT, false);
		Set(ref DEBUG_SLOW, false);
		Set(ref DEBUG_MONEYUP, false);

		Set(ref LANG_IT_ENABLE, false);
		Set(ref LANG_ES_ENABLE, false);
		Set(ref LANG_TR_ENABLE, false);
		Set(ref LANG_HI_ENABLE, false);

		Set(ref AD_SIZE, 0);
		Set(ref LOWDEPTH_TEST, true);
		Set(ref HTTPS, true);
		Set(ref FAST_LOADER, true);
	}
}
