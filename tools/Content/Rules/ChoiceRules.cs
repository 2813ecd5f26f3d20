using System.Linq;
using data;

namespace Content.Rules;

/// <summary>Guides and presents for tours, and what is remembered of them.</summary>
internal sealed class ChoiceRules : RuleSet<SyoutaiSentakushiData>
{
	public ChoiceRules()
	{
		Each(
			"needs a value from -1 to 3 for each tour",
			choice => choice.kitaichi_.Length >= SyoutaiData.data.Length && choice.kitaichi_.All(liking => liking is >= -1 and <= 3));
		Each("has to be either somebody or something", choice => choice.chara_ == -1 != (choice.urimono_ == -1));
	}
}
