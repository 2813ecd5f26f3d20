/*
 * Checks that what a row of SyouhinData points to exists, that food has an activity, and that
 * following rows comes to an end.
 */
using System.Linq;
using data;

namespace Content.Rules;

/// <summary>What guests carry.</summary>
internal sealed class CarriedRules : RuleSet<SyouhinData>
{
	public CarriedRules()
	{
		Each("is used at something that isn't there", carried => ModelRules.Exists(carried.targetType_, carried.targetId_));
		Each("leads on to something that isn't there", carried => ModelRules.Exists(carried.nextType_, carried.nextId_));
		Each(carried => carried.IsTabemono(), "needs an activity, since it is food", carried => carried.VisitAnime != null);
		// A row leads to those whose model passes its CheckNextChipModel; rows without a model are
		// never next.
		Ends("leads guests round in circles", carried => Rows.Where(next => next.GetModel() is { } place && carried.CheckNextChipModel(place)));
	}
}
