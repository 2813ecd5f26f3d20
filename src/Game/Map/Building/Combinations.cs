using System;
using System.Collections.Generic;
using data;
using static data.CombinationData;

namespace map;

// Neighbours that help each other.
public partial class Building
{
	/// <summary>Nobody is shown what comes of changes.</summary>
	public static bool StopCombinationEffect;

	public List<CombinationInfo> combinations_ = [];

	/// <summary>Serves <see cref="GetCombinationInfoList(Building)"/>.</summary>
	private readonly List<CombinationInfo> found_ = [];

	/// <summary>Has all facilities around it look at their neighbours again, and shows what has come of it.</summary>
	public void UpdateCombinations() => UpdateCombinations(this, true, true, null);

	/// <summary>
	/// Has all facilities around it look at their neighbours again. When the season has changed, all of a map are asked, and it only
	/// looks itself.
	/// </summary>
	public void UpdateCombinations(bool effect, bool change_season)
	{
		if (change_season)
			FindCombinations(this, effect && !StopCombinationEffect, null);
		else
			UpdateCombinations(this, effect, change_season, null);
	}

	/// <summary>Has all facilities around it look at their neighbours again.</summary>
	/// <param name="build_building">What has just come, or null.</param>
	/// <param name="effect">Show what has come of it.</param>
	/// <param name="season_effect">Has no say: what holds in this season is always found.</param>
	/// <param name="exclude">What is going, or null.</param>
	/// <returns>How long it takes to show it.</returns>
	public int UpdateCombinations(Building build_building, bool effect, bool season_effect, Building exclude)
	{
		effect &= !StopCombinationEffect;
		int longest = 0;
		foreach (Building b in GetAroundBuilding(RANGE))
			if (b != exclude)
				longest = Math.Max(longest, b.FindCombinations(build_building, effect, exclude));
		if (build_building == this && effect && !map_.IsShop)
			ShowGains();
		return longest;
	}

	/// <summary>All facilities with a cell within so many of its own, itself among them.</summary>
	public List<Building> GetAroundBuilding(int range) => apdat_.GetAroundBuilding(map_, xi_, yi_, range, Model, GetRotation());

	/// <summary>What its combinations add to a parameter.</summary>
	public int GetCombinationBonus(int p)
	{
		int sum = 0;
		foreach (CombinationInfo info in combinations_)
			if (info.data_.bonusType_ == p)
				sum += GetBonus(info, p);
		return sum;
	}

	/// <summary>The combination when it has it with that neighbour, else null.</summary>
	/// <param name="check_deep">Ask for the neighbour even where any would do.</param>
	public CombinationData ExistCombination(CombinationData data, Building from, bool check_deep)
	{
		bool isAnyone = data.type_ == TYPE_MIRYOKU || data.type_ == TYPE_SPOT && !check_deep;
		return combinations_.Find(info => info.data_ == data && (isAnyone || info.building_ == from))?.data_;
	}

	public CombinationInfo AddCombination(CombinationData data, Building from)
	{
		CombinationInfo info = new(data, from);
		combinations_.Add(info);
		return info;
	}

	/// <summary>The combinations that it has with a neighbour, in a list that the next call fills anew.</summary>
	[Obsolete("Nothing in the game calls this.")]
	public List<CombinationInfo> GetCombinationInfoList(Building from)
	{
		found_.Clear();
		foreach (CombinationInfo info in combinations_)
			if (info.building_ == from)
				found_.Add(info);
		return found_;
	}

	/// <summary>Each combination once, without the neighbours.</summary>
	[Obsolete("Nothing in the game calls this.")]
	public List<CombinationInfo> GetCombinationInfoList()
	{
		List<CombinationInfo> list = [];
		foreach (CombinationInfo info in combinations_)
			if (!list.Exists(other => other.data_ == info.data_))
				list.Add(new CombinationInfo(info.data_, null));
		return list;
	}

	/// <summary>The first that it has with a neighbour, or null.</summary>
	[Obsolete("Nothing in the game calls this.")]
	public CombinationInfo GetCombinationInfo(Building from) => combinations_.Find(info => info.building_ == from);

	/// <summary>The first of a type, or null.</summary>
	[Obsolete("Nothing in the game calls this.")]
	public CombinationInfo GetCombinationInfo(int type) => combinations_.Find(info => info.data_.type_ == type);

	[Obsolete("Nothing in the game calls this.")]
	public bool ExistCombinationType(int type) => GetCombinationInfo(type) != null;

	/// <summary>
	/// Looks at its neighbours again. Scenery only helps others, guests' gear stays what it is wherever they put it, and what stands
	/// outside the land waits.
	/// </summary>
	/// <inheritdoc cref="UpdateCombinations(Building, bool, bool, Building)"/>
	internal int FindCombinations(Building build_building, bool effect, Building exclude) =>
		Model.category_ is ChipModel.CATEGORY_00 or ChipModel.CATEGORY_04 || Model.IsCampChipModel() && !map_.IsShop || !map_.CheckLot2(xi_, yi_)
			? 0
			: new CombinationSearch(this, build_building, effect, exclude).Run();

	/// <summary>Drops the combinations that it has because of the whole camp's popularity or environment.</summary>
	internal void ForgetWhatTheCampBrought() =>
		combinations_ = combinations_.FindAll(static info => info.data_.chips_[0][INDEX_TYPE] is not (PARAMTYPE_PARAM0 or PARAMTYPE_PARAM1));

	/// <summary>Some bonuses are fixed. All others are the environment of the neighbour.</summary>
	private int GetBonus(CombinationInfo info, int p)
	{
		CombinationData data = info.data_;
		int condition = data.chips_[0][INDEX_TYPE];
		if (p is CHIP_PARAM_TYPE0 or CHIP_PARAM_TYPE2 or CHIP_PARAM_TYPE10
			|| condition is PARAMTYPE_NONE or PARAMTYPE_PARAM0 or PARAMTYPE_PARAM1 or PARAMTYPE_PARAM1_ZISHIN)
			return data.bonusValue_;
		Building neighbor = info.building_;
		int value = neighbor.IsScenery && neighbor.IsSeasonal && !neighbor.IsInSeason
			? data.bonusValue_
			: neighbor.GetParam(ChipModel.PARAM1, false, true);
		return neighbor.Weaken(value, Left, Top, Right, Bottom);
	}

	/// <summary>A combination that a facility has.</summary>
	/// <param name="building">The neighbour; null when it doesn't matter.</param>
	public sealed class CombinationInfo(CombinationData data, Building building)
	{
		public readonly CombinationData data_ = data;
		public readonly Building building_ = building;

		public int GetBonus(int bonustype) => data_.bonusType_ == bonustype ? data_.bonusValue_ : 0;

		[Obsolete("Nothing in the game calls this.")]
		public int GetNinkiBonus() => GetBonus(CHIP_PARAM_TYPE0);
	}
}
