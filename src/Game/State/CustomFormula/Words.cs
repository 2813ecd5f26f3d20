/*
 * Defines the number of each word and registers it with its name, its parameters and its use. The
 * constants are the case labels by which GetProperty and ReadState choose an answer, and the keys
 * under which Count keeps its totals. The constructor passes them to AddProperty of the base
 * class. A new question therefore needs three things that agree: a constant, a registration, and
 * an arm that reads the values in the registered order.
 */
using zorva.framework.formula;

namespace ui.formula;

// The words themselves: what a call takes, and what a question. Tables are written in them, so their names stay as they are.
// docs/scripts.md tells people what each is for.
public partial class CustomFormula
{
	/// <summary>
	/// The numbers are neither in order nor without gaps, so a new word can't take its number from
	/// its place in the list. They have to stay constants, or they couldn't be case labels.
	/// </summary>
	public const int NG = 0;
	public const int EVENT = 2;
	public const int TALK = 1;
	public const int SPECIAL = 3;
	public const int EVTMSG = 4;
	public const int DELAY = 5;
	/// <summary>
	/// YEAR, MONTH and HOUR are answered in GetProperty without touching StateReads. Another word
	/// for the time would need its own case there, or it would count as a read of the state.
	/// </summary>
	public const int YEAR = 6;
	public const int MONTH = 8;
	/// <summary>
	/// News.IsNightly also looks for this number in the conditions of a story: one that names hour
	/// 17 or later belongs to the night, one that names only 16 doesn't.
	/// </summary>
	public const int HOUR = 9;
	public const int MONEY = 10;
	public const int UNDER_MONEY = 11;
	public const int ZOUCHIKU = 13;
	public const int MAPCHIP = 14;
	public const int ITEM = 15;
	public const int FIND_CHARACTER = 16;
	public const int FIND_BOUSHI = 17;
	public const int FIND_KABAN = 18;
	public const int MONTH_URIAGE = 19;
	public const int NENNKAN_URIAGE = 20;
	public const int MONTH_RAIJYOUSUU = 21;
	public const int NENNKAN_RAIJYOUSUU = 22;
	public const int RUIKEI_RAIJYOUSUU = 23;
	public const int GOUKEI_P0 = 24;
	public const int GOUKEI_P1 = 25;
	public const int BUILDING_NUM = 29;
	public const int FIND_CUSTOMER_NUM = 30;
	public const int FIND_AISYOU_NUM = 31;
	public const int FINISH_KENKYUU = 32;
	public const int BUILD_SHISETU = 33;
	public const int FIND_KUKAKU = 34;
	public const int NEWS = 35;
	public const int RANDOM_CHIP = 36;
	public const int FIND_ANIMAL = 42;
	public const int ZISSEKI_CLEAR = 43;
	public const int FIND_VEHICLE = 44;
	/// <summary>
	/// The same number as FIND_VEHICLE. That one is registered only as a call and this one only as
	/// a question, so the number alone doesn't tell which is meant. ReadState takes 44 for the
	/// count of animals, and a switch with both names as cases wouldn't compile.
	/// </summary>
	public const int FIND_ANIMAL_NUM = 44;
	public const int CHARACTER_RAIJYOU_SUU = 48;
	public const int ZOUCHIKU_KAISUU = 50;
	public const int SYUUKAKU_NUM = 51;
	public const int MAPCHIP_SETTI = 62;
	public const int KUKAKU_SETTI = 63;
	public const int TOCHI_MENSEKI = 66;
	public const int ZISSEKI_CLEAR_NUM = 67;
	public const int MACHISENTAKU = 68;
	public const int FIND_MACHI = 69;
	public const int GOUKEI_FAM = 70;
	public const int FAN_LV = 71;
	public const int HANBAI_KOSUU = 72;
	public const int NINNKI_KAKUDUKE = 73;
	public const int MAPCHIP_LEVEL = 74;
	public const int FAN = 75;
	public const int MANZOKU_NUM = 76;
	public const int SHOP_GAMEN = 77;
	public const int NENMATSU_RANKING = 78;
	public const int URIMONO = 79;
	public const int URIMONO_LEVEL = 80;
	public const int HOSIIMONO = 81;

	// What a word is for that isn't for both.
	private const PropertyUse ASKS = PropertyUse.Read;
	private const PropertyUse ACTS = PropertyUse.Call;

	/// <summary>
	/// The last string lists what ReadState finds in values, in that order: "ChipModel,i" puts the
	/// row into values[0] and the limit into values[1]. Question-only words with "i" in the string
	/// before it, and null in the last, take no values and give a number that the formula can
	/// compare itself. Some names are in half-width kana, which are other characters than the
	/// full-width ones, so retyping a name can change it.
	/// </summary>
	public CustomFormula()
	{
		AddProperty(NG, "NG", null, null, ASKS);
		AddProperty(EVENT, "イベント", "EventData", "EventData");
		AddProperty(TALK, "会話", "TalkData,s...", null, ACTS);
		AddProperty(SPECIAL, "特殊", null, null, ACTS);
		AddProperty(EVTMSG, "ｲﾍﾞﾝﾄﾒｯｾｰｼﾞ", "EventMessageData,s...", null, ACTS);
		AddProperty(DELAY, "遅延", "i", null, ACTS);
		AddProperty(YEAR, "年", "i", null, ASKS);
		AddProperty(MONTH, "月", "i", null, ASKS);
		AddProperty(HOUR, "時間", "i", null, ASKS);
		// Without a use, the default of AddProperty holds. As a question it gives the amount
		// itself, whereas UNDER_MONEY takes a limit and gives yes or no.
		AddProperty(MONEY, "お金", "i", null);
		AddProperty(UNDER_MONEY, "お金以下", null, "i", ASKS);
		AddProperty(ZOUCHIKU, "増築", null, null, ACTS);
		AddProperty(MAPCHIP, "ﾏｯﾌﾟﾁｯﾌﾟ", "ChipModel,i", "ChipModel");
		AddProperty(ITEM, "ｱｲﾃﾑ", "ItemData,i", null, ACTS);
		AddProperty(FIND_CHARACTER, "ｷｬﾗｸﾀ", "Character", "Character");
		AddProperty(FIND_BOUSHI, "帽子", "BoushiData", null, ACTS);
		AddProperty(FIND_KABAN, "鞄", "KabanData", null, ACTS);
		AddProperty(MONTH_URIAGE, "月間売上", "i", null, ASKS);
		AddProperty(NENNKAN_URIAGE, "年間の売上", "i", null, ASKS);
		AddProperty(MONTH_RAIJYOUSUU, "月間来場者数", "i", null, ASKS);
		AddProperty(NENNKAN_RAIJYOUSUU, "年間来場数", "i", null, ASKS);
		AddProperty(RUIKEI_RAIJYOUSUU, "累計来場数", "i", null, ASKS);
		AddProperty(GOUKEI_P0, "人気の合計", "i", null, ASKS);
		AddProperty(GOUKEI_P1, "環境の合計", "i", null, ASKS);
		AddProperty(BUILDING_NUM, "建築数", "i", null, ASKS);
		AddProperty(FIND_CUSTOMER_NUM, "発見したお客の数", "i", null, ASKS);
		AddProperty(FIND_AISYOU_NUM, "発見した相性の数", "i", null, ASKS);
		AddProperty(FINISH_KENKYUU, "研究完了", null, "KenkyuuData", ASKS);
		// Gets the same answer as MAPCHIP_SETTI, from the same arm of ReadState: found, and
		// standing on its map.
		AddProperty(BUILD_SHISETU, "設置済施設", null, "ChipModel", ASKS);
		AddProperty(FIND_KUKAKU, "区画", "KukakuData,i", null, ACTS);
		AddProperty(NEWS, "ﾆｭｰｽ", "News", null, ACTS);
		AddProperty(RANDOM_CHIP, "ﾗﾝﾀﾞﾑﾁｯﾌﾟ", null, null, ACTS);
		AddProperty(FIND_ANIMAL, "動物", "Character", "Character");
		AddProperty(ZISSEKI_CLEAR, "実績", null, "ZissekiData", ASKS);
		AddProperty(FIND_VEHICLE, "乗り物", "VehicleData", null, ACTS);
		AddProperty(FIND_ANIMAL_NUM, "動物数", null, "i", ASKS);
		AddProperty(CHARACTER_RAIJYOU_SUU, "ｷｬﾗｸﾀ来場数", null, "Character,i", ASKS);
		AddProperty(ZOUCHIKU_KAISUU, "増築回数", null, "i", ASKS);
		AddProperty(SYUUKAKU_NUM, "収穫回数", null, "ItemData,i", ASKS);
		AddProperty(MAPCHIP_SETTI, "ﾏｯﾌﾟﾁｯﾌﾟ設置", null, "ChipModel", ASKS);
		AddProperty(KUKAKU_SETTI, "区画設置", null, "KukakuData", ASKS);
		AddProperty(TOCHI_MENSEKI, "土地面積", null, "i", ASKS);
		AddProperty(ZISSEKI_CLEAR_NUM, "実績達成数", null, "i", ASKS);
		AddProperty(MACHISENTAKU, "町選択", null, "MachiData", ASKS);
		AddProperty(FIND_MACHI, "町発見", "MachiData", "MachiData");
		AddProperty(GOUKEI_FAM, "ﾌｧﾝの合計", null, "i", ASKS);
		AddProperty(FAN_LV, "ﾌｧﾝのﾚﾍﾞﾙ", null, "MachiData,i", ASKS);
		AddProperty(HANBAI_KOSUU, "販売個数", null, "UrimonoData,i", ASKS);
		// As a question this takes a rank and says whether the best one so far has reached it;
		// unlike MONEY, it doesn't give the number.
		AddProperty(NINNKI_KAKUDUKE, "人気格付け", "i", "i");
		AddProperty(MAPCHIP_LEVEL, "ﾏｯﾌﾟﾁｯﾌﾟﾚﾍﾞﾙ", null, "ChipModel,i", ASKS);
		AddProperty(FAN, "ﾌｧﾝ", null, "MachiData,i", ASKS);
		AddProperty(MANZOKU_NUM, "満足回数", null, "Character,i", ASKS);
		AddProperty(SHOP_GAMEN, "ｼｮｯﾌﾟ画面", null, null, ACTS);
		// The first value is an index into NenmatsuData.data, though it is registered as a plain
		// number and not by the name of the table. The second is the worst place that still
		// passes.
		AddProperty(NENMATSU_RANKING, "年末ﾗﾝｷﾝｸﾞ", null, "i,i", ASKS);
		AddProperty(URIMONO, "売り物", "UrimonoData", "UrimonoData");
		AddProperty(URIMONO_LEVEL, "売り物ﾚﾍﾞﾙ", null, "UrimonoData,i", ASKS);
		AddProperty(HOSIIMONO, "欲しいモノ", null, "Character,i", ASKS);
	}
}
