/*
 * Checks what research offers, what it costs and when it turns up. GetOffer reads the first action
 * of a row's script, or -1 if there is none, and the rules for names and land go by its first
 * word. CountLand counts over the whole table.
 */
using System.Linq;
using data;
using ui.formula;

namespace Content.Rules;

/// <summary>What research offers.</summary>
internal sealed class ResearchRules : RuleSet<KenkyuuData>
{
	private const int CAMP_PARCELS = 7;
	private const int SHOP_ROOMS = 5;

	/// <summary>One price for each kind of points.</summary>
	private const int POINTS = 4;

	public ResearchRules()
	{
		Each("offers nothing", row => !row.execScript_.IsEmpty);
		Each(
			row => GetOffer(row)[0] is CustomFormula.ZOUCHIKU or CustomFormula.EVENT, "needs a name and an explanation of its own",
			row => row.name_ != "" && row.explain_ != "");
		Each(
			row => row.nyuukaType_ == KenkyuuData.NYUUKATYPE_NENN, "needs the years between two arrivals", row => row.nyuukaKankaku_ > 0);
		Each("needs a first and a last price of each kind of points", row => row.costPoint_.All(prices => prices.Length == 2));
		// An empty array of points passes the rule above, so here money has to make up for it.
		Each("needs a price", row => row.costPoint_.Length <= POINTS && (row.costPoint_.Length > 0 || row.costMoney_ > 0));
		Each("never turns up", row => !row.termsScript_.IsEmpty || row.Check(KenkyuuData.FLAG_INIT_FIND));
		// The count is the same for every row: with eight parcels for the camp, each row that
		// offers land is reported, those of the shop included.
		Each(IsLand, $"is more than the {CAMP_PARCELS} parcels that the camp can have", row => CountLand(0) <= CAMP_PARCELS);
		Each(IsLand, $"is more than the {SHOP_ROOMS} rooms that the shop can have", row => CountLand(1) <= SHOP_ROOMS);
	}

	/// <summary>The word of the first action and its arguments.</summary>
	private static int[] GetOffer(KenkyuuData row) => row.execScript_.GetProperty(-1) ?? [-1];

	private static bool IsLand(KenkyuuData row) => GetOffer(row)[0] == CustomFormula.ZOUCHIKU;

	/// <param name="place">0 for the camp, 1 for the shop.</param>
	private static int CountLand(int place) => Rows.Count(row => IsLand(row) && GetOffer(row)[1] == place);
}
