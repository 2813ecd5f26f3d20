using zorva.framework.savedata;
using zorva.vessa.io;

namespace savedata;

/// <summary>
/// A game. Its values are found by these numbers, which follow from the order of the fields: new ones only ever go to the end of
/// their kind, or older games can't be read.
/// </summary>
public class SaveData : ZvSaveData
{
	/// <summary>The version of what is saved now.</summary>
	public const int SAVEDATA_VERSION = 8;

	/// <summary>From this version on, a character has the purchases that it made and the outfit of its visit.</summary>
	public const int VERSION_PURCHASES = 7;

	/// <summary>1 for all there is to see, 0 for speed.</summary>
	public static readonly int SAVEI_QUALITY = Int(1);

	/// <summary>1 plays at double speed.</summary>
	public static readonly int SAVEI_GAME_SPEED = Int(0);

	/// <summary>Copied from the clock as it moves on.</summary>
	public static readonly int SAVEI_YEAR = Int(0);
	public static readonly int SAVEI_MONTH = Int(4);
	public static readonly int SAVEI_DAY = Int(0);
	public static readonly int SAVEI_TIME = Int(0);

	/// <summary>The cell of the cursor on the camp.</summary>
	public static readonly int SAVEI_CURSOR_X = Int(0);
	public static readonly int SAVEI_CURSOR_Y = Int(0);
	public static readonly int SAVEI_FLAG = Int(0);

	/// <summary>Who speaks in the script that runs; -1 for nobody.</summary>
	public static readonly int SAVEI_TALK_CHARA = Int(-1);

	/// <summary>The version that the record was written with; decides which fields objects have.</summary>
	public static readonly int SAVEI_SAVEDATA_VERSION = Int(0);

	/// <summary>From 0 by day to 40 by night.</summary>
	public static readonly int SAVEI_LAMP_FRAME = Int(0);

	/// <summary>The number of the next group of visitors.</summary>
	public static readonly int SAVEI_HUMAN_GROUP_COUNT = Int(0);

	/// <summary>The number of the next tent, tarp or lodging.</summary>
	public static readonly int SAVEI_HOME_COUNT = Int(0);

	/// <summary>Visitors: of this month, of this year, of all time, and before.</summary>
	public static readonly int SAVEI_MONTH_RAIJYOUSUU = Int(0);
	public static readonly int SAVEI_NENNKAN_RAIJYOUSUU = Int(0);
	public static readonly int SAVEI_RUIKEI_RAIJYOUSUU = Int(0);
	public static readonly int SAVEI_MONTH_RAIJYOUSUU_PRE = Int(0);
	public static readonly int SAVEI_NENNKAN_RAIJYOUSUU_PRE = Int(0);
	public static readonly int SAVEI_BUILD_LEVELUP_NUM = Int(0);
	public static readonly int SAVEI_RENTAL_LEVELUP_NUM = Int(0);
	public static readonly int SAVEI_SHOW_BOUSHI = Int(1);
	public static readonly int SAVEI_SHOW_KABAN = Int(1);

	/// <summary>Most visitors in a month.</summary>
	public static readonly int SAVEI_MONTH_RAIJYOUSUU_SAIKOU = Int(0);

	/// <summary>Groups that have come.</summary>
	public static readonly int SAVEI_CUSETMER_COUNTER = Int(0);
	public static readonly int SAVEI_TENT_DEBUG = Int(3);
	public static readonly int SAVEI_TENT_DEBUG_ID = Int(0);
	public static readonly int SAVEI_RANKUP_POPUP = Int(0);

	/// <summary>Whose turn it is to come.</summary>
	public static readonly int SAVEI_CUSETMER_APPEAR_COUNTER = Int(0);

	/// <summary>Whose turn it is to stay overnight.</summary>
	public static readonly int SAVEI_SYUKUHAKU_COUNTER = Int(0);
	public static readonly int SAVEI_FEVER_VALUE = Int(4500);

	/// <summary>Frames of fever that are left.</summary>
	public static readonly int SAVEI_FEVER_FRAME_NOKORI = Int(0);

	/// <summary>The highest fee of any plot so far.</summary>
	public static readonly int SAVEI_SYUKUHAKU_RYOUKIN_SAIKOU = Int(0);

	/// <summary>Most popularity and best environment so far.</summary>
	public static readonly int SAVEI_P0_SAIKOU = Int(0);
	public static readonly int SAVEI_P1_SAIKOU = Int(0);

	/// <summary>What last month cost: upkeep and goods.</summary>
	public static readonly int SAVEI_LAST_IZIHI = Int(0);
	public static readonly int SAVEI_LAST_SHIIRE = Int(0);

	/// <summary>Points for research, one for each kind. They follow one another.</summary>
	public static readonly int SAVEI_KENKYUU_PT0 = Int(10);
	public static readonly int SAVEI_KENKYUU_PT1 = Int(10);
	public static readonly int SAVEI_KENKYUU_PT2 = Int(10);
	public static readonly int SAVEI_KENKYUU_PT3 = Int(10);

	/// <summary>The town that the camp lies in.</summary>
	public static readonly int SAVEI_SELECT_MACHI = Int(0);

	/// <summary>The best rank so far.</summary>
	public static readonly int SAVEI_NINKI_KAKUDUKE_SAIKOU = Int(0);
	public static readonly int SAVEI_CUSTOMER_SYUKUHAKU_KASAN = Int(0);
	public static readonly int SAVEI_CUSTOMER_HIGAERI_KASAN = Int(0);

	/// <summary>Items used so far.</summary>
	public static readonly int SAVEI_ITEM_USE_NUM = Int(0);

	/// <summary>What this year has cost: upkeep and goods.</summary>
	public static readonly int SAVEI_NENNKAN_IZIHI = Int(0);
	public static readonly int SAVEI_NENNKAN_SHIIRE = Int(0);

	/// <summary>How often the forecast is right, in percent.</summary>
	public static readonly int SAVEI_ANALYST_ECONOMY = Int(0);
	public static readonly int SAVEI_ECONOMY = Int(0);

	/// <summary>The town to move to at the end of the month; -1 for none.</summary>
	public static readonly int SAVEI_MACHI_ITEN = Int(-1);

	/// <summary>1 once the ending was reached, and -1 before.</summary>
	public static readonly int SAVEI_ENDING = Int(-1);

	/// <summary>For the next number that is drawn.</summary>
	public static readonly int SAVEI_RANDOM_SEED = Int(0);

	/// <summary>Fans won this month.</summary>
	public static readonly int SAVEI_FAN_EXP = Int(0);

	/// <summary>Months in a row without research, and without a change to the shop.</summary>
	public static readonly int SAVEI_KENKYUU_SHITENAI_MONTH = Int(0);
	public static readonly int SAVEI_SHOP_HENKOU_SHITENAI_MONTH = Int(0);

	/// <summary>When takings were collected last.</summary>
	public static readonly int SAVEI_LAST_PICK_MONTH = Int(0);

	/// <summary>The version that the game was begun with.</summary>
	public static readonly int SAVEI_NEWSAVEDATA_VERSION = Int(0);

	/// <summary>The button that collects all takings.</summary>
	public static readonly int SAVEI_ALLPICK_SHOW = Int(0);
	public static readonly int SAVEI_ALLPICK_COUNT = Int(0);
	public static readonly int SAVEI_ALLPICK_ENABLE = Int(0);
	public static readonly int SAVEI_ALLPICK_FRAME = Int(0);

	public static readonly int SAVEL_MONEY = Long(300_000);
	public static readonly int SAVEL_MEDAL = Long(0);

	/// <summary>In milliseconds. Games begin in April at 10 o'clock.</summary>
	public static readonly int SAVEL_GAMETIME = Long(295_200_000);

	/// <summary>Sales: of this month and year, and the best year.</summary>
	public static readonly int SAVEL_MONTH_URIAGE = Long(0);
	public static readonly int SAVEL_NENNKAN_URIAGE = Long(0);
	public static readonly int SAVEL_NENNKAN_URIAGE_SAIKOU = Long(0);

	/// <summary>Sales of the month and the year before.</summary>
	public static readonly int SAVEL_MONTH_URIAGE_PRE = Long(0);
	public static readonly int SAVEL_NENNKAN_URIAGE_PRE = Long(0);
	public static readonly int SAVEL_MONTH_URIAGE_SAIKOU = Long(0);

	/// <summary>Sales of the shop.</summary>
	public static readonly int SAVEL_NENNKAN_URIAGE_SHOP = Long(0);
	public static readonly int SAVEL_NENNKAN_URIAGE_SHOP_SAIKOU = Long(0);
	public static readonly int SAVEL_NENNKAN_URIAGE_SHOP_PRE = Long(0);

	/// <summary>When the player was last told what he hadn't asked for, at the end. The two before it only keep the numbers.</summary>
	public static readonly int[] SAVEL_TOLD_TIMES = [Long(0), Long(0), Long(0)];

	/// <summary>When the last window opened at all.</summary>
	public static readonly int SAVEL_WINDOW_TIME = Long(0);

	/// <summary>Of the camp.</summary>
	public static readonly int SAVES_NAME = String("");

	/// <summary>What the save manager packs, and, by their names, the tables.</summary>
	public static readonly int SAVEB_DELAY_EVENTS = Binary();
	public static readonly int SAVEB_STRTBLE = Binary();
	public static readonly int SAVEB_SCRIPT_ENGINE = Binary();
	public static readonly int SAVEB_EVENTS = Binary();
	public static readonly int SAVEB_WORLD = Binary();
	public static readonly int SAVEB_WORLD_SHOP = Binary();
	public static readonly int SAVEB_POPUP = Binary();
	public static readonly int SAVEB_CHARAS = Binary();
	public static readonly int SAVEB_CHIP_MODELS = Binary();
	public static readonly int SAVEB_VEHICLE = Binary();
	public static readonly int SAVEB_SYOUHIN = Binary();
	public static readonly int SAVEB_VISIT_ANIME = Binary();
	public static readonly int SAVEB_COMBINATION = Binary();
	public static readonly int SAVEB_ITEM = Binary();
	public static readonly int SAVEB_KEIEIHOUSHIN = Binary();
	public static readonly int SAVEB_KUKAKU = Binary();
	public static readonly int SAVEB_BOUSHI = Binary();
	public static readonly int SAVEB_KABAN = Binary();
	public static readonly int SAVEB_KENKYUU = Binary();
	public static readonly int SAVEB_KYAKUSOU = Binary();
	public static readonly int SAVEB_MACHI = Binary();
	public static readonly int SAVEB_URIMONO = Binary();
	public static readonly int SAVEB_YUUDOU_TEXT = Binary();
	public static readonly int SAVEB_ZISSEKI = Binary();
	public static readonly int SAVEB_RANKUP = Binary();
	public static readonly int SAVEB_RANKING_DATA = Binary();
	public static readonly int SAVEB_NENMATSU = Binary();
	public static readonly int SAVEB_MONTHLY = Binary();
	public static readonly int SAVEB_SUUCHI_TABLE = Binary();
	public static readonly int SAVEB_YOYAKU_KYAKU = Binary();
	public static readonly int SAVEB_YOYAKU_KYAKU_QUEUE = Binary();
	public static readonly int SAVEB_SYOUTAI = Binary();
	public static readonly int SAVEB_SYOUTAI_SENTAKUSHI = Binary();
	public static readonly int SAVEB_SYOUTAI_KEKKA_TEXT = Binary();
	public static readonly int SAVEB_SYOUTAI_ECONOMIES = Binary();
	public static readonly int SAVEB_SYOUTAI_FORECAST_ECONOMIES = Binary();

	protected override void CheckVersion()
	{
		if (ints[SAVEI_SAVEDATA_VERSION] > SAVEDATA_VERSION)
			throw new NewerRecordException();
	}
}
