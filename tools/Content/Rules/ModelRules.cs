/*
 * Checks the models that maps are built of: their pictures, prices, levels and use by visitors,
 * and what must be there from the start. The constructor only registers the rules; they run over
 * the loaded rows when FindFaults is called. A condition that fails on a null, an index or an
 * argument counts as a broken rule, so the conditions here can read arrays without guarding them.
 * Exists, IsBalloon and IsVisited are open to other rules as well.
 */
using System.Linq;
using data;
using zorva.framework.component;

namespace Content.Rules;

/// <summary>What stands on the maps.</summary>
internal sealed class ModelRules : RuleSet<ChipModel>
{
	/// <summary>How often a facility has to be used at the most until it has paid for itself.</summary>
	private const int PAYBACK = 90;

	/// <summary>The lowest number among the sprites of tents, and the first behind them.</summary>
	private const int TENTS = 1000;
	private const int SHOP = 2000;

	private const int TASTE_MAX = 6;

	public ModelRules()
	{
		Each(
			model => model.Check(ChipModel.FLAG_CONTINUE), "needs the flag for large buildings, too",
			model => model.Check(ChipModel.FLAG_LARGE_BUILD));
		// A model without balloons passes, as All holds for an empty array; a -1 in the array does
		// not.
		Each("has a balloon that isn't there", model => model.fukidashi_.All(IsBalloon));
		// An empty array passes here. Where frames are a must, as for grass, a rule of its own
		// asks for them.
		Each("needs pairs of a frame and its weight in random", model => model.random_.All(choice => choice.Length == 2));
		Each("has scenery below 0", model => model.param1Init_ >= 0);
		Each(IsVisited, "needs something to do there", model => model.visitAnime_.Length > 0);
		// The length is compared with the whole customer table, empty places included, so a new
		// kind of customer means another value in each visited model.
		Each(
			IsVisited, $"needs a value from 0 to {TASTE_MAX} for each kind of customer",
			model => model.kyakusou_.Length == KyakusouData.data.Length && model.kyakusou_.All(liking => liking is >= 0 and <= TASTE_MAX));
		Each(IsTent, "needs a picture that can be turned, so one of the tents", model => model.seb_ is >= TENTS and < SHOP);
		Each(
			model => IsTent(model) && !model.IsTarp() && model.category_ != ChipModel.CATEGORY_03, "needs a group for its size",
			model => model.GetTentShippaiModel() != null);
		Each(
			model => model.type_ == ChipModel.TYPE_KANRIGOYA, "needs the flag that shows its visitors",
			model => model.Check(ChipModel.FLAG_EXPOSURE));
		Each(
			IsFacility, "needs a price for the next level",
			model => new[]
			{
				model.levelupPrice_, model.levelupKenkyuuPt0_, model.levelupKenkyuuPt1_, model.levelupKenkyuuPt2_, model.levelupKenkyuuPt3_,
			}.Any(price => price > 0));
		// With a highest level of 5 this looks at levels 2 to 5. A highest level of 1 leaves
		// nothing to check, while 0 makes Range throw, which counts as a fault.
		Each(IsFacility, "has a level that raises neither appeal nor scenery nor the fee", model => Enumerable.Range(2, model.GetLevelMax() - 1).All(level =>
			new[] { ChipModel.PARAM0, ChipModel.PARAM1, ChipModel.PARAM2 }.Any(p => model.GetLevelUpBonusParam(p, level) > 0)));
		// A fee of 10 allows a price of up to 900. Facilities without a fee are left out, since no
		// price could pass.
		Each(
			model => IsFacility(model) && model.ryoukinInit_ > 0, $"costs more than {PAYBACK} times its fee",
			model => model.buildPrice_ <= PAYBACK * model.ryoukinInit_);
		Each(
			model => model.IsBuildEnable() && model.category_ < ChipModel.CATEGORY_03, "needs a price and an explanation",
			model => model.buildPrice_ > 0 && model.explain_ != "");
		Each(
			model => model.IsVisit() && model is
				{ category_: < ChipModel.CATEGORY_03, type_: not (ChipModel.TYPE_TENT or ChipModel.TYPE_KANRIGOYA) },
			"needs a row in tour-memories, since a tour may end there", model => SyoutaiKekkaTextData.GetData(model) != null);
		Each(model => model.id_ == ChipModel.ID_GRASS, "needs frames to choose from", model => model.random_.Length > 0);

		Some("has to be a reception that is there from the start", model => IsThere(model) && model.type_ == ChipModel.TYPE_KANRIGOYA);
		Some("has to be a register that is there from the start", model => IsThere(model) && model.type_ == ChipModel.TYPE_REZI);
		Some("has to be a shelf that is there from the start", model => IsThere(model) && model.category_ == ChipModel.CATEGORY_03);
		Some(
			"has to be an ornament that is there from the start, for gifts",
			model => IsThere(model) && model.category_ == ChipModel.CATEGORY_00 && model.IsStock()
				&& model.Check(ChipModel.FLAG_TENT_NI_BOUNUS));
		// Bit 0 stands for the first season, so a flag of 5 (binary 101) serves seasons 1 and 3.
		// Each pass has its own season variable, which the rule still holds when it runs later.
		foreach (int season in Enumerable.Range(0, 4))
			Some(
				$"has to be something that guests make in season {season + 1}",
				model => model.category_ == ChipModel.CATEGORY_01 && (model.seisakuSeasonFlag_ >> season & 1) != 0);
	}

	/// <summary>Is the model or the group there that another row names? A type of -1 names nothing.</summary>
	public static bool Exists(int type, int id) => type == -1 || Rows.Any(model => model.Matches(type, id));

	public static bool IsBalloon(int word) => word >= 0 && word < ZvFukidashi.GetSize();

	private static bool IsThere(ChipModel model) => model.Check(ChipModel.FLAG_INIT_FIND);

	private static bool IsTent(ChipModel model) => model.type_ == ChipModel.TYPE_TENT;

	/// <summary>Do visitors use it?</summary>
	public static bool IsVisited(ChipModel model) => model.IsVisit() || model.type_ == ChipModel.TYPE_RENTAL_SHISETSU;

	/// <summary>
	/// The pattern takes in both categories before &amp;&amp; applies, so a model of either one has
	/// to be buildable, too.
	/// </summary>
	private static bool IsFacility(ChipModel model) =>
		model.IsBuildEnable() && model.category_ is ChipModel.CATEGORY_01 or ChipModel.CATEGORY_02;
}
