using System.Linq;
using data;
using ui.formula;
using zorva.framework.script;

namespace Content.Rules;

/// <summary>Tours for special guests.</summary>
internal sealed class TourRules : RuleSet<SyoutaiData>
{
	private const int GUIDES = 4;

	/// <summary>How much the best presents have to please together.</summary>
	private const int PLEASURE = 6;

	/// <summary>The list of tours has a line for each of these.</summary>
	private static readonly int[] TERMS =
		[CustomFormula.NINNKI_KAKUDUKE, CustomFormula.NENMATSU_RANKING, CustomFormula.FIND_CHARACTER, CustomFormula.FAN_LV];

	public TourRules()
	{
		Each(IsAnimal, $"has more than {GUIDES} guides, for which the list has no room", tour => GetLikings(tour).Length <= GUIDES);
		Each(IsAnimal, "needs a guide whom it likes", tour => GetLikings(tour).Any(liking => liking >= 2));
		Each(tour => !IsAnimal(tour), "needs presents that please", tour => GetLikings(tour).OrderDescending().Take(3).Sum() >= PLEASURE);
		Each("has conditions that the list can't tell", tour =>
			GetTerms(tour) is var terms && terms.Length <= 2 && terms.All(word => TERMS.Contains(word)));
	}

	private static bool IsAnimal(SyoutaiData tour) => tour.Chara.type_ == Character.TYPE_ANIMAL;

	/// <summary>How much the guest likes each guide or each present that is offered to him. Only animals have guides.</summary>
	private static int[] GetLikings(SyoutaiData tour) =>
	[
		.. SyoutaiSentakushiData.data.Where(choice => choice != null && choice.chara_ != -1 == IsAnimal(tour))
			.Select(choice => choice.kitaichi_[tour.id_]).Where(liking => liking != -1),
	];

	private static int[] GetTerms(SyoutaiData tour) => ScriptData.CheckEmpty(tour.termsScript_)
		? [] : [.. tour.termsScript_.GetProperties(-1).Select(term => term[0]).Distinct()];
}
