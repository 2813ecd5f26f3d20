using System;
using System.Collections.Generic;
using System.Linq;
using data;
using map;
using zorva.vessa.type;

namespace Tests.Camp;

// How who plays well chooses things and places: by what they do for each other.
internal sealed partial class Owner
{
	/// <summary>What a combination is worth for each point that it adds, and how much more if nobody has seen it yet.</summary>
	private const int HARMONY = 5;
	private const int DISCOVERY = 10;

	/// <summary>The part of his income that he would give each month for a new combination.</summary>
	private const int CURIOUS = 200;

	/// <summary>So many combinations he tries to find in a month, for such a part of his money.</summary>
	private const int TRIALS = 4;
	private const int TRIAL_SHARE = 10;

	/// <summary>What he has built only to see it beside something else.</summary>
	private readonly List<Building> trials_ = [];

	/// <summary>What he has tried this year. Often there is no room.</summary>
	private readonly HashSet<CombinationData> tried_ = [];

	/// <summary>Puts something beside a thing with which nobody has seen it yet. A month later it makes room again, if there are others of it.</summary>
	private void Combine()
	{
		foreach (Building trial in trials_.Where(static trial => !trial.IsDisposed && Camp.GetBuildingNum(trial.Model) > 1).ToArray())
			Do(stage_.DestructMode, trial.xi_, trial.yi_);
		trials_.Clear();
		if (S.Month == 1)
			tried_.Clear();
		for (int trial = 0; trial < TRIALS; trial++)
		{
			ChipModel[] there = [.. Camp.buildings_.Select(static b => b.Model).Distinct()];
			var wish = GetOffers(ChipModel.CATEGORY_00).Concat(GetFacilities()).Where(static model => model.GetBuildPrice() <= Budget / TRIAL_SHARE)
				.OrderBy(static model => model.GetBuildPrice())
				.SelectMany(model => there.SelectMany(other => GetCombinations(model, other).Select(row => (Model: model, Partner: other, Row: row))))
				.FirstOrDefault(pair => pair.Row.state_ == 0 && IsInSeason(pair.Row) && !tried_.Contains(pair.Row));
			if (wish.Row == null)
				return;
			tried_.Add(wish.Row);
			Rect[] partners = [.. Camp.GetBuildingList(wish.Partner).Select(static b => b.Footprint)];
			if (Build(wish.Model, cells => Array.Exists(partners, partner => Surveyor.GetDistance(cells, partner) <= CombinationData.RANGE) ? 0 : null))
				trials_.Add(Camp.GetBuildingList(wish.Model)[^1]);
		}
	}

	private static bool IsInSeason(CombinationData row) => row.season_ == -1 || row.season_ == ui.AppData.GetSeason();

	/// <summary>How much better cells are because of what is near them.</summary>
	private static Func<Rect, int?> GetHarmony(ChipModel model)
	{
		Dictionary<ChipModel, int> worth = [];
		List<(Rect Cells, int Worth)> partners = [];
		foreach (Building b in Camp.buildings_)
		{
			if (!worth.TryGetValue(b.Model, out int sum))
				worth[b.Model] = sum = GetCombinations(model, b.Model).Sum(static row => HARMONY * row.bonusValue_ + (row.state_ == 0 ? DISCOVERY : 0));
			if (sum > 0)
				partners.Add((b.Footprint, sum));
		}
		return cells => partners.Sum(partner => Surveyor.GetDistance(cells, partner.Cells) <= CombinationData.RANGE ? partner.Worth : 0);
	}

	/// <summary>How many new combinations it can have with what is there.</summary>
	private static int CountDiscoveries(ChipModel model) => Camp.buildings_.Select(static b => b.Model).Distinct()
		.SelectMany(other => GetCombinations(model, other)).Distinct().Count(static row => row.state_ == 0);

	private static IEnumerable<CombinationData> GetCombinations(ChipModel a, ChipModel b) => CombinationData.data.Where(
		row => row is { chips_: [var first, var second] } && !row.Check(CombinationData.FLAG_DONT_CHECK)
			&& (Matches(first, a) && Matches(second, b) || Matches(first, b) && Matches(second, a)));

	private static bool Matches(int[] partner, ChipModel model) =>
		model.Matches(partner[CombinationData.INDEX_TYPE], partner[CombinationData.INDEX_VALUE]);
}
