using System.Collections.Generic;
using data;
using game;
using static data.CombinationData;

namespace map;

// What everything on the map is worth. It is worked out at once for all, and everybody else only reads it: a game must not depend on
// who asks first, or on what its player looks at.
public partial class GameMap
{
	/// <summary>The popularity, the environment and the rank that combinations were told of.</summary>
	private (int Popularity, int Environment, int Rank) reached_;

	/// <summary>Works out anew all that follows from what stands on the map. Comes after every change of it.</summary>
	public void ClearCacheValue() => ClearCacheValue(null);

	/// <param name="leaving">What still stands there, but is going; or null.</param>
	/// <inheritdoc cref="ClearCacheValue()"/>
	internal void ClearCacheValue(Building leaving)
	{
		stockBonus_ = null;
		foreach (Home home in HomeList)
			home.ClearCacheValue();
		hasChanged_ = true;
		UpdateTsuriChip();
		UpdateBonusZimen();
		FindValues(leaving);
	}

	/// <summary>
	/// Of facilities that make each other prettier, the one that was built first gets more. Some combinations take a camp that has reached
	/// something, and may help it to reach more. So they are looked for again until it doesn't, beginning without any of them: what
	/// holds depends on the camp as it is, not on what it was.
	/// </summary>
	private void FindValues(Building leaving)
	{
		List<Building> waiting = IsShop ? [] : GetThoseThatTake(PARAMTYPE_RANK, PARAMTYPE_PARAM1_ZISHIN);
		foreach (Building b in waiting)
			b.ForgetWhatTheCampBrought();
		foreach (Building b in buildings_)
			b.ForgetEnvironment();
		foreach (Building b in buildings_)
			b.FindParams();
		reached_ = GetReached();
		while (waiting.Count > 0)
		{
			foreach (Building b in waiting)
				b.FindCombinations(null, false, leaving);
			foreach (Building b in waiting)
				b.FindParams();
			(int popularity, int environment, _) = reached_;
			reached_ = GetReached();
			bool hasMore = reached_.Popularity > popularity || reached_.Environment > environment;
			waiting = hasMore ? GetThoseThatTake(PARAMTYPE_PARAM0, PARAMTYPE_PARAM1) : [];
		}
		foreach (Kukaku plot in KukakuList)
			plot.ClearCacheValue();
	}

	private (int Popularity, int Environment, int Rank) GetReached() =>
		(GetParam(ChipModel.PARAM0), GetParam(ChipModel.PARAM1), SuuchiTableData.GetNinkiKakuduke());

	/// <summary>The facilities that may have combinations with one of some conditions.</summary>
	private List<Building> GetThoseThatTake(int firstCondition, int lastCondition)
	{
		HashSet<int> models = [];
		foreach (CombinationData row in CombinationData.data)
			if (row?.chips_[0][INDEX_TYPE] is { } condition && condition >= firstCondition && condition <= lastCondition)
				models.Add(row.chips_[1][INDEX_VALUE]);
		return buildings_.FindAll(b => models.Contains(b.ModelId));
	}
}
