using System;
using System.Collections.Generic;
using ui;
using zorva.vessa.ui;

namespace data;

// What it brings and what it costs. Points for research come in pairs: their kind, and how many.
public partial class ChipModel
{
	// Popularity, environment, fee and upkeep. Lists show those before the end.
	public const int PARAM0 = 0;
	public const int PARAM1 = 1;
	public const int PARAM2 = 2;
	public const int PARAM3 = 3;
	public const int PARAM_END = 2;

	public const int ICON_PARAM0 = 0;
	public const int ICON_PARAM1 = 1;
	public const int ICON_RYOUKIN = 2;
	public const int ICON_NINNKI = ICON_PARAM0;

	public const string NAME_RYOUKIN = "利用料金";

	public static readonly string[] PARAM_NAME = ["人気", "環境", NAME_RYOUKIN, "維持費"];

	private static readonly int[] LISTED_PARAMS = [PARAM0, PARAM1];

	public int GetParam(int p) => GetParam(p, Level);

	/// <summary>A parameter grows evenly from the first level to the last, and items add to it. The upkeep stays as it is.</summary>
	public int GetParam(int p, int level)
	{
		(int first, int last) = GetRange(p);
		if (p == PARAM3)
			return first;
		int value = level < LEVEL_MAX ? (int)(first + (last - first) * (level - 1f) / (LEVEL_MAX - 1)) : last;
		return Math.Min(value + GetItemBonusParam(p), GetMaxParamValue(p));
	}

	/// <summary>At the last level, with all that items can add.</summary>
	public int GetMaxParamValue(int p) => GetRange(p).Last + GetItemBonusParamMax(p);

	/// <summary>What a level adds to the one before.</summary>
	public int GetLevelUpBonusParam(int p, int level) => GetParam(p, level) - GetParam(p, level - 1);

	/// <summary>The parameters that lists show of it.</summary>
	public int[] GetParameterIndex() => category_ == CATEGORY_00 ? [] : LISTED_PARAMS;

	public int GetNinnki() => GetParam(PARAM0);

	public int GetRyoukin() => GetParam(PARAM2);

	/// <summary>In the shop, a fee is a price.</summary>
	public string GetRyoukinName() => category_ < CATEGORY_03 ? NAME_RYOUKIN : Language.LT("価格");

	public int GetIzihi() => izihi_;

	public int GetItemBonusParam(int p) => p switch
	{
		PARAM0 => ItemBonusParam0,
		PARAM1 => ItemBonusParam1,
		PARAM2 => ItemBonusParam2,
		PARAM3 => ItemBonusParam3,
		_ => 0,
	};

	public int GetItemBonusParamMax(int p) => p switch
	{
		PARAM0 => itemBonusParamLimit0_,
		PARAM1 => itemBonusParamLimit1_,
		PARAM2 => itemBonusParamLimit2_,
		_ => 0,
	};

	public void AddItemBonusParam(int p, int add)
	{
		int bonus = Math.Min(GetItemBonusParam(p) + add, GetItemBonusParamMax(p));
		if (p == PARAM0)
			ItemBonusParam0 = bonus;
		else if (p == PARAM1)
			ItemBonusParam1 = bonus;
		else if (p == PARAM2)
			ItemBonusParam2 = bonus;
		else if (p == PARAM3)
			ItemBonusParam3 = 0;
	}

	/// <summary>The points that a visit may yield.</summary>
	public List<int[]> GetKenkyuuPt() => Points.Pair(kenkyuuPt0_, kenkyuuPt1_, kenkyuuPt2_, kenkyuuPt3_);

	/// <summary>Of most facilities, every tenth makes the next ones much dearer.</summary>
	public int GetBuildPrice()
	{
		if (category_ != CATEGORY_01 || Check(FLAG_LARGE_BUILD | FLAG_UNIQUE))
			return buildPrice_;
		int tens = AppData.GetInstance().map_.modelTable_[id_].Count / 10;
		return buildPrice_ * Math.Max(1, 10 * tens);
	}

	/// <summary>Slopes are laid on blocks of four cells.</summary>
	public int GetSmallestBuildPrice() => GetBuildPrice() * (type_ == TYPE_SAKA ? 4 : 1);

	public int GetReplacePrice() => GetBuildPrice() / 10;

	public int GetRemovalPrice() => removal_;

	// Building and moving cost no points.
	public List<int[]> GetBuildKenkyuuPt() => [];

	[Obsolete("Nothing in the game calls this.")]
	public List<int[]> GetReplaceKenkyuuPt() => [];

	private (int First, int Last) GetRange(int p) => p switch
	{
		PARAM0 => (param0Init_, param0Max_),
		PARAM1 => (param1Init_, param1Max_),
		PARAM2 => (ryoukinInit_, ryoukinMax_),
		PARAM3 => (izihi_, izihi_),
		_ => default,
	};
}
