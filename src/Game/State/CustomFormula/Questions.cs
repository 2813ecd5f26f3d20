/*
 * Answers what formulas and scripts ask about the game. GetProperty gets the number of a word and
 * the values it was asked with, answers the time itself and hands the rest to ReadState, which
 * looks in S, the maps and the data tables. Several totals go through Count and keep their number
 * until ResetCacheNum is called. StateReads grows on the way to ReadState, so its value before and
 * after a condition shows whether more than the time was asked for.
 */
using data;
using main;
using map;
using zorva.framework.formula;

namespace ui.formula;

// What the words tell of the game.
public partial class CustomFormula
{
	private static AppData Hub => AppData.GetInstance();

	/// <summary>
	/// A copy, as GameCalender is a struct: setting a part of it wouldn't move the clock of the
	/// game.
	/// </summary>
	private static GameCalender Now => AppData.GetGameCalendar();

	/// <summary>Grows with each word that asks for more than the time. What a condition finds without them holds for an hour.</summary>
	public static int StateReads { get; private set; }

	public override FormulaValue GetProperty(int id, FormulaValue[] values, CustomArgs args)
	{
		switch (id)
		{
			case YEAR:
				return Now.Year;
			case MONTH:
				return Now.Month;
			case HOUR:
				return Now.Hour;
			default:
				// Grows before the lookup, so a word also counts if its answer comes from the
				// cache of Count or from the base class.
				StateReads++;
				return ReadState(id, values, args);
		}
	}

	/// <summary>
	/// Limits are compared outside Count, so conditions with different limits share one number: if
	/// 12 is counted for ZISSEKI_CLEAR_NUM, a limit of 10 gives true and one of 20 false. Where a
	/// row of a table is asked for, values[0] is its index and values[1] the limit. Limits are
	/// inclusive, and lower bounds except for UNDER_MONEY and NENMATSU_RANKING, where a best place
	/// of 2 passes a limit of 3.
	/// </summary>
	private FormulaValue ReadState(int id, FormulaValue[] values, CustomArgs args) => id switch
	{
		NG => false,
		MONEY => S.Money,
		UNDER_MONEY => S.Money <= values[0],

		// The best month, but this year.
		MONTH_URIAGE => S.MonthUriageSaikou,
		MONTH_RAIJYOUSUU => S.MonthRaijyousuuSaikou,
		NENNKAN_URIAGE => S.NennkanUriage,
		NENNKAN_RAIJYOUSUU => S.NennkanRaijyousuu,
		RUIKEI_RAIJYOUSUU => S.RuikeiRaijyousuu,

		GOUKEI_P0 => Count(id, static () => Hub.map_.GetParam(ChipModel.PARAM0)),
		GOUKEI_P1 => Count(id, static () => Hub.map_.GetParam(ChipModel.PARAM1)),
		BUILDING_NUM => Count(id, static () => Hub.mapShop_.GetAllBuildingNum()),
		FIND_CUSTOMER_NUM => Count(id, Character.GetFindCustomerNum),
		FIND_AISYOU_NUM => Count(id, CombinationData.GetFindNum),
		ZISSEKI_CLEAR_NUM => Count(id, ZissekiData.GetClearNum) >= values[0],
		TOCHI_MENSEKI => Count(id, static () => Hub.map_.GetTochiMenseki()) >= values[0],
		ZOUCHIKU_KAISUU => Hub.map_.PurchaseLotCount >= values[0],
		FIND_ANIMAL_NUM => Character.GetFindAnimalNum() >= values[0],
		GOUKEI_FAM => MachiData.GetFunTotal() >= values[0],
		NINNKI_KAKUDUKE => S.NinkiKakudukeSaikou >= values[0],

		EVENT => Hub.CheckAlreadyEvent(values[0]),
		FINISH_KENKYUU => KenkyuuData.data[values[0]].state_ == KenkyuuData.STATE_FINISHED,
		ZISSEKI_CLEAR => ZissekiData.data[values[0]].state_ == ZissekiData.STATE_CLEAR,
		MACHISENTAKU => S.SelectMachi == values[0],
		FIND_MACHI => IsFound(MachiData.data[values[0]]),
		FAN_LV => MachiData.data[values[0]].Level >= values[1],
		FAN => MachiData.data[values[0]].fan_ >= values[1],
		NENMATSU_RANKING => NenmatsuData.data[values[0]].saikouJunni_ <= values[1],

		MAPCHIP => IsFound(ChipModel.data[values[0]]),
		MAPCHIP_LEVEL => ChipModel.data[values[0]].Level >= values[1],
		BUILD_SHISETU or MAPCHIP_SETTI => IsBuilt(ChipModel.data[values[0]]),
		KUKAKU_SETTI => Hub.map_.GetKukakuNum(KukakuData.data[values[0]]) > 0,

		FIND_CHARACTER or FIND_ANIMAL => IsFound(Character.data[values[0]]),
		CHARACTER_RAIJYOU_SUU => Character.data[values[0]].RaijyouNum >= values[1],
		MANZOKU_NUM => Character.data[values[0]].manzokuNum_ >= values[1],
		HOSIIMONO => Character.data[values[0]].GetHoshiimonoCompleteNum() >= values[1],

		SYUUKAKU_NUM => ItemData.data[values[0]].count_ >= values[1],
		URIMONO => IsFound(UrimonoData.data[values[0]]),
		URIMONO_LEVEL => UrimonoData.data[values[0]].Level >= values[1],
		HANBAI_KOSUU => UrimonoData.data[values[0]].HanbaiKousuu >= values[1],

		_ => base.GetProperty(id, values, args),
	};

	/// <summary>
	/// T follows from the base class of the row, so one method serves characters, towns, goods and
	/// chips alike. Any state but STATE_FINDED counts as not found.
	/// </summary>
	private static bool IsFound<T>(FindableData<T> row)
		where T : FindableData<T>, new() =>
		row.state_ == FindableData<T>.STATE_FINDED;

	/// <summary>Was it found, and does it stand on the map that it belongs to?</summary>
	private static bool IsBuilt(ChipModel model)
	{
		// The category decides which map is asked; a model that stands only on the other one
		// counts as not built.
		GameMap map = model.category_ < ChipModel.CATEGORY_03 ? Hub.map_ : Hub.mapShop_;
		return IsFound(model) && map.modelTable_[model.id_].Count > 0;
	}
}
