/*
 * Checks the rows of CombinationData, each with two partners of which the first number tells how
 * to read the others.
 */
using System.Linq;
using data;

namespace Content.Rules;

/// <summary>What things do for each other.</summary>
internal sealed class CombinationRules : RuleSet<CombinationData>
{
	public CombinationRules()
	{
		Each("needs two partners of three numbers each", row => row.chips_.Length == 2 && row.chips_.All(partner => partner.Length == 3));
		Each("has a partner that isn't there", row => row.chips_.All(Exists));
		Each("has a danger, which never holds", row => row.chips_.All(partner => partner[0] != CombinationData.PARAMTYPE_KIKEN));
		// It takes both to fail: scenery given in a single direction passes, and so does another
		// bonus in both.
		Each(
			"would have two add to each other's scenery for ever",
			row => row.direction_ != CombinationData.DIRECTION_BOTH || row.bonusType_ != CombinationData.CHIP_PARAM_TYPE1);
		// The map works out all scenery before it looks for these.
		Each(
			"has to help one model with something else than scenery, if it takes what the camp or the model has reached",
			row => row.chips_[0][0] < CombinationData.PARAMTYPE_RANK
				|| row.chips_[1][0] == CombinationData.PARAMTYPE_MODEL && row.bonusType_ != CombinationData.CHIP_PARAM_TYPE1);
	}

	/// <summary>
	/// The second number is an id just for models and groups, looked up with type 0 or 1. For other
	/// kinds, such as a rank, it is an amount to reach, so there is no row to look for.
	/// </summary>
	private static bool Exists(int[] partner) => partner[0] switch
	{
		CombinationData.PARAMTYPE_MODEL => ModelRules.Exists(0, partner[1]),
		CombinationData.PARAMTYPE_GROUP or CombinationData.PARAMTYPE_GROUP_COUNT => ModelRules.Exists(1, partner[1]),
		_ => true,
	};
}
