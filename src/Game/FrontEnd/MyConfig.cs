using System;
using zorva.common.cfg;

namespace main;

/// <summary>The settings of this game.</summary>
public sealed class MyConfig : Config
{
	/// <summary>Is the shop's money collected by the player?</summary>
	public static readonly bool PICK = true;

	/// <summary>Does the log tell what visitors do?</summary>
	public static readonly bool MY_PRINT;

	/// <summary>Not 0 adds 5000 to each sum of the map, such as its popularity.</summary>
	public static readonly int MAP_COUNT_STOP;

	// Whoever looks for what takes the time leaves a part of the simulation out with 0. Each part asks for its switch in its first line.
	public static readonly int UPDATE_HUMAN = 1; // visitors, who stand still then
	public static readonly int UPDATE_MAPCHIP = 1; // facilities, sites and what else is on the maps
	public static readonly int UPDATE_EVENT = 1; // the clock, arrivals and the story
	public static readonly int UPDATE_UPDATE = 1; // all of the camp's and the shop's screens
	public static readonly int UPDATE_UPDATE1 = 1; // scripts that wait, and the next
	public static readonly int UPDATE_UPDATE2 = 1; // both worlds, and the next
	public static readonly int UPDATE_UPDATE3 = 1; // effects and notices, and what the player does
	public static readonly int UPDATE_UPDATE4 = 1; // what the tables let happen by itself: the next six
	public static readonly int UPDATE_UPDATE5 = 1; // the events of the story
	public static readonly int UPDATE_UPDATE40 = 1; // hints that come
	public static readonly int UPDATE_UPDATE41 = 1; // hints that go
	public static readonly int UPDATE_UPDATE42 = 1; // new guests and animals
	public static readonly int UPDATE_UPDATE43 = 1; // new offers of research
	public static readonly int UPDATE_UPDATE44 = 1; // new tours
	public static readonly int UPDATE_UPDATE45 = 1; // achievements
	public static readonly int UPDATE_UPDATE60 = 1; // customers who come to the shop
	public static readonly int UPDATE_UPDATE61 = 1; // vehicles that drive by
	public static readonly int UPDATE_UPDATE62 = 1; // guests who come for the day
	public static readonly int UPDATE_UPDATE63 = 1; // guests who come to stay

	// Each leaves out a part of the picture when it is 0.
	public static readonly int DRAW_HUMAN = 1; // visitors
	public static readonly int DRAW_MAPCHIP_DYNAMIC = 1; // what is on the maps and moves
	public static readonly int DRAW_MAPCHIP_STATIC = 1; // the ground and what stands still
	public static readonly int DRAW0 = 1; // all but the bar at the upper edge
	public static readonly int DRAW1 = 1; // the map, and all over it
	public static readonly int DRAW2 = 1; // notices and the buttons for building
	public static readonly int DRAW3 = 1; // what is drawn onto the map: cursor, ranges, marks
	public static readonly int DRAW4 = 1; // nothing
	public static readonly int DRAW5 = 1; // nothing

	protected override void Override()
	{
		// That of the program: 1.22 is 122.
		Version version = typeof(MyConfig).Assembly.GetName().Version;
		Set(ref APPLI_VERSION, version.Major * 100 + version.Minor);
		Set(ref APPLI_NAME, "HappyCampground");
		Set(ref APP_ID, "HappyCampground");
		Set(ref APPLI_TITLE, "ハッピーキャンプ場");
		Set(ref OUTPUT_CSV_NAME, "Happy Campground");
		Set(ref PID, 1);

		Set(ref DEBUG, false);
		Set(ref PTW, false);
		Set(ref COUNT_ENABLE, false);
		Set(ref PRINT, false);
		Set(ref SHOW_FPS, false);
		Set(ref USE_UNUSE_CHECK, false);
		Set(ref SHOW_DEBUG, false);
		Set(ref DEBUG_SLOW, false);

		Set(ref LANG_IT_ENABLE, false);
		Set(ref LANG_ES_ENABLE, false);
		Set(ref LANG_TR_ENABLE, false);
		Set(ref LANG_HI_ENABLE, false);

		Set(ref AD_SIZE, 0);
		Set(ref LOWDEPTH_TEST, true);
		Set(ref HTTPS, true);
		Set(ref TRACE_URL, true);
		Set(ref FAST_LOADER, true);

		// Nothing reads these.
		Set(ref UID, "USERIDHERE");
		Set(ref DEBUG_CMD, false);
		Set(ref DEBUG_CMD_DEV, false);
		Set(ref DEBUG_FAST, false);
		Set(ref MUTE_SE, false);
		Set(ref NUMPADCONTROL, true);
		Set(ref SHOW_GUIDEPOINT, false);
		Set(ref DEBUG_MONEYUP, false);
	}
}
