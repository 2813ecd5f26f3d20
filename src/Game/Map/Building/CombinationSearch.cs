using System;
using System.Collections.Generic;
using System.Linq;
using data;
using ui;
using static data.CombinationData;

namespace map;

/// <summary>Looks for all combinations of a facility, with each of its neighbours and with itself.</summary>
/// <param name="self">Gets them in place of those that it had.</param>
/// <param name="built">What has just come, or null.</param>
/// <param name="effect">Show what is new.</param>
/// <param name="exclude">What is going, or null.</param>
internal sealed class CombinationSearch(Building self, Building built, bool effect, Building exclude)
{
	/// <summary>How many of a group it takes; the last entry of a partner.</summary>
	private const int INDEX_COUNT = 2;

	private readonly List<Building> around_ = self.GetAroundBuilding(RANGE);
	private readonly CombinationMarks marks_ = new(self);

	/// <summary>The rows that it can be a partner in, with the number of the partner that it is.</summary>
	private readonly List<(CombinationData Data, int Role)> rows_ = [];

	// What the camp has reached; null before anybody asked.
	private int? rank_;
	private int? popularity_;
	private int? environment_;

	/// <returns>How long it takes to show what is new.</returns>
	public int Run()
	{
		self.combinations_ = [];
		around_.Remove(exclude);
		if (self.IsInTheWorks || built?.IsInTheWorks == true)
			return CombinationMarks.FIRST_WAIT;
		foreach (CombinationData data in CombinationData.data)
			if (data != null && IsPossible(data) && FindRole(data) is not -1 and var role)
				rows_.Add((data, role));
		int longest = CombinationMarks.FIRST_WAIT;
		foreach (Building neighbor in around_)
			if (!neighbor.IsInTheWorks)
				longest = Math.Max(longest, Match(neighbor));
		return longest;
	}

	private bool IsPossible(CombinationData data) =>
		!data.Check(FLAG_DONT_CHECK)
		&& (data.season_ == -1 || data.season_ == AppData.GetSeason())
		&& (data.bonusType_ != CHIP_PARAM_TYPE6 || self.GetZaikoMax() > 0);

	/// <summary>Which of the partners it is; -1 for neither. A condition is nobody, and always comes first.</summary>
	private int FindRole(CombinationData data)
	{
		int first = data.chips_[0][INDEX_TYPE] >= PARAMTYPE_NONE ? 1 : 0;
		return Array.FindIndex(data.chips_, first, IsSelf);
	}

	/// <summary>One of a group counts as such only until the group is complete.</summary>
	private bool IsSelf(int[] partner) => partner[INDEX_TYPE] == PARAMTYPE_GROUP_COUNT
		? self.CheckGroupType(partner[INDEX_VALUE]) && !IsComplete(partner)
		: Matches(self, partner);

	/// <returns>How long it takes to show what is new.</returns>
	private int Match(Building neighbor)
	{
		int wait = 0;
		foreach ((CombinationData data, int role) in rows_)
		{
			int[] partner = data.chips_[1 - role];
			bool isThere = data.Check(FLAG_UNIQUE) && self.ExistCombination(data, neighbor, true) != null;
			if (isThere || !IsMet(partner, neighbor))
				continue;
			bool isGiven = data.direction_ != DIRECTION_SINGLE || role == 1;
			if (isGiven)
				self.AddCombination(data, neighbor);
			data.ChangeState(CombinationData.STATE_FINDED);
			bool isOwnGrowth = partner[INDEX_TYPE] is PARAMTYPE_PARAM0_ZISHIN or PARAMTYPE_PARAM1_ZISHIN;
			if (effect && data.Check(FLAG_VISIBLE_WINDOW) && (self == built || neighbor == built || isOwnGrowth))
				wait = marks_.Show(data, neighbor, isGiven, isOwnGrowth);
		}
		return wait;
	}

	/// <summary>Is a neighbour the partner, or does the condition hold?</summary>
	private bool IsMet(int[] partner, Building neighbor)
	{
		int value = partner[INDEX_VALUE];
		return partner[INDEX_TYPE] switch
		{
			PARAMTYPE_GROUP_COUNT => neighbor.CheckGroupType(value) && IsComplete(partner),
			PARAMTYPE_NONE => true,
			PARAMTYPE_RANK => (rank_ ??= SuuchiTableData.GetNinkiKakuduke()) >= value,
			PARAMTYPE_PARAM0 => (popularity_ ??= self.map_.GetParam(ChipModel.PARAM0)) >= value,
			PARAMTYPE_PARAM1 => (environment_ ??= self.map_.GetParam(ChipModel.PARAM1)) >= value,
			PARAMTYPE_PARAM0_ZISHIN => self.GetParam(ChipModel.PARAM0, true, true) >= value,
			PARAMTYPE_PARAM1_ZISHIN => self.GetParam(ChipModel.PARAM1, true, true) >= value,
			_ => Matches(neighbor, partner),
		};
	}

	private static bool Matches(Building b, int[] partner) =>
		b.Model.Matches(partner[INDEX_TYPE], partner[INDEX_VALUE]);

	/// <summary>Are there as many different models of a group as it takes?</summary>
	private bool IsComplete(int[] partner)
	{
		IEnumerable<Building> group = around_.Where(b => b.CheckGroupType(partner[INDEX_VALUE]));
		return group.DistinctBy(static b => b.ModelId).Count() >= partner[INDEX_COUNT];
	}
}
