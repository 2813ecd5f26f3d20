using System;
using System.Collections.Generic;
using System.Linq;
using Content.Rules.Finding;
using Content.Tables;

namespace Content.Rules;

/// <summary>All rules of the game's tables.</summary>
internal static class RuleList
{
	private static readonly RuleSet[] SETS =
	[
		new NamedRows(), new NameRules(), new KindRules(), new RangeRules(), new ModelRules(), new SiteRules(), new GoodsRules(), new CarriedRules(),
		new ActivityRules(), new CombinationRules(), new GuestRules(), new TourRules(), new ChoiceRules(), new ScaleRules(), new RankingRules(),
		new ResearchRules(), new AchievementRules(), new EventRules(), new TalkRules(), new MessageRules(), new NewsRules(), new HintRules(),
	];

	/// <summary>Fails with all that breaks a rule.</summary>
	/// <param name="sources">Where the tables come from, by the classes of their rows.</param>
	/// <param name="textRules">Those of all that players read.</param>
	public static void Check(IReadOnlyDictionary<Type, TableSource> sources, TextRules textRules)
	{
		Fault[] faults = [.. SETS.Append(textRules).SelectMany(set => set.FindFaults())];
		// Whoever looks for a way to everything counts on the rest.
		if (faults.Length == 0)
			faults = [.. new FindingRules().FindFaults()];
		ContentException.ForEach(faults, fault =>
		{
			ContentException error = sources[fault.Table].Error(fault);
			if (!fault.IsNote)
				throw error;
			Messages.Note(error.Message);
		});
	}
}
