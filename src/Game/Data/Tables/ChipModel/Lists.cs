using System;
using System.Collections.Generic;
using System.Linq;
using main;
using ui;
using zorva.vessa.ui;

namespace data;

// Finding rows. Lists are in the order of the ids.
public partial class ChipModel
{
	/// <summary>The gear for a group of so many, whether it was found or not.</summary>
	/// <param name="exclude">May be null.</param>
	[Obsolete("Nothing in the game calls this.")]
	public static List<ChipModel> GetCampEquipmentList(int num, ChipModel exclude) => GetGear(TYPE_CAMP_YOUHIN, num, exclude);

	/// <inheritdoc cref="GetCampEquipmentList"/>
	[Obsolete("Nothing in the game calls this.")]
	public static List<ChipModel> GetTableList(int num, ChipModel exclude) => GetGear(TYPE_TABLE, num, exclude);

	/// <inheritdoc cref="GetCampEquipmentList"/>
	[Obsolete("Nothing in the game calls this.")]
	public static List<ChipModel> GetGriruList(int num, ChipModel exclude) => GetGear(TYPE_GRIRU, num, exclude);

	/// <summary>What can be hired.</summary>
	[Obsolete("Nothing in the game calls this.")]
	public static List<ChipModel> GetRentalShisetsuList() =>
		[.. Where(static model => model is { type_: TYPE_RENTAL_SHISETSU, state_: STATE_FINDED })];

	/// <summary>What visitors can make by hand in this season.</summary>
	public static List<ChipModel> GetSeisakubutsuList()
	{
		int season = 1 << (AppData.GetSeason() - 1);
		return [.. Where(model => model.category_ == CATEGORY_01 && (model.seisakuSeasonFlag_ & season) != 0)];
	}

	/// <summary>How many flowers were found.</summary>
	[Obsolete("Nothing in the game calls this.")]
	public static int GetFindFlowerNum() => Where(static model => model.state_ == STATE_FINDED && model.CheckGroupType(GROUP_HANA)).Count();

	/// <summary>How many tents were found.</summary>
	[Obsolete("Nothing in the game calls this.")]
	public static int GetFintTentNum() => Where(static model => model is { type_: TYPE_TENT, state_: STATE_FINDED }).Count();

	/// <summary>How many kinds there are of a tent, or of something to hire, for as many people; 1 for any other model.</summary>
	/// <param name="force">Count those that weren't found, too.</param>
	[Obsolete("Nothing in the game calls this.")]
	public int GetSyuruiNum(bool force) => type_ is TYPE_TENT or TYPE_RENTAL_SHISETSU
		? Where(model => model.type_ == type_ && model.groupNumMax_ == groupNumMax_ && (force || model.state_ == STATE_FINDED)).Count()
		: 1;

	/// <summary>How many there are: in stock, and on the land that belongs to the camp.</summary>
	[Obsolete("Nothing in the game calls this.")]
	public int GetSyozisuu() => stock_ + AppData.GetInstance().map_.GetBuildingNum(this);

	/// <summary>What offers it for research; null for none.</summary>
	[Obsolete("Nothing in the game calls this.")]
	public KenkyuuData GetShopData() => Array.Find(KenkyuuData.data, row => row?.Model == this);

	/// <summary>The kind of site that it is the building of; null for none.</summary>
	public KukakuData GetKukakuData() => Array.Find(KukakuData.data, row => row?.buildingModel_ == id_);

	/// <summary>The animal that moves into it; null for none.</summary>
	public Character GetAnimal() => Array.Find(
		CombinationData.data, row => row is { chips_: [_, [_, var partner, ..], ..], Chara: not null } && partner == id_)?.Chara;

	/// <summary>What visitors use there.</summary>
	public List<SyouhinData> GetSyouhinList() =>
		[.. SyouhinData.data.Where(row => row?.IsTargetChip() == true && row.targetId_ == id_)];

	/// <summary>What is remembered of it when a tour ends there. All tents share that.</summary>
	public List<SyoutaiKekkaTextData> GetSyoutaiKekkaText()
	{
		int id = type_ == TYPE_TENT ? ID_TENT_SAMPLE : id_;
		return _syoutai_kekka_text ??= [.. SyoutaiKekkaTextData.data.Where(row => row?.chipModel_ == id)];
	}

	/// <summary>Tells the player in his language what it is, and in which seasons.</summary>
	public string GetExplain()
	{
		if (GetKukakuData() is { } site)
			return Language.LT(site.explain_);
		IEnumerable<string> seasons = GameCalender.SEASON_NAME.Where((_, season) => season > 0 && (seasonFlag_ >> (season - 1) & 1) != 0);
		return Language.LT(explain_, Language.LT(string.Join('・', seasons)));
	}

	/// <summary>What it yields.</summary>
	public List<ItemData> GetItemList() => _item_list ??= [.. ItemData.data.Where(item => item?.seisanChipModel_ == id_)];

	/// <summary>What stands there when a tent of its size has gone wrong; null for any other model.</summary>
	public ChipModel GetTentShippaiModel() =>
		CheckGroupType(GROUP_TENT_SYOU) ? data[6]
		: CheckGroupType(GROUP_TENT_TYUU) ? data[7]
		: CheckGroupType(GROUP_TENT_DAI) ? data[8]
		: null;

	private static List<ChipModel> GetGear(int type, int num, ChipModel exclude) =>
		[.. Where(model => model.type_ == type && model != exclude && model.groupNumMin_ <= num && num <= model.groupNumMax_)];

	private static IEnumerable<ChipModel> Where(Func<ChipModel, bool> test) => data.Where(model => model != null && test(model));
}
