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
		Each(row => GetWord(row) is CustomFormula.ZOUCHIKU or CustomFormula.EVENT, "needs a name and an explanation of its own", row => row.name_ != "" && row.explain_ != "");
		Each(row => row.nyuukaType_ == KenkyuuData.NYUUKATYPE_NENN, "needs the years between two arrivals", row => row.nyuukaKankaku_ > 0);
		Each("needs a price", row => row.costPoint_.Length <= POINTS && (row.costPoint_.Length > 0 || row.costMoney_ > 0));
		Each("never turns up", row => !row.termsScript_.IsEmpty || row.Check(KenkyuuData.FLAG_INIT_FIND));
		Each($"is more land than there is: {CAMP_PARCELS} parcels and {SHOP_ROOMS} rooms", row => GetWord(row) != CustomFormula.ZOUCHIKU || CountLand(row) <= (GetArgument(row) == 0 ? CAMP_PARCELS : SHOP_ROOMS));
	}

	private static int GetWord(KenkyuuData row) => row.execScript_.GetProperty(-1) is [var word, ..] ? word : -1;

	private static int GetArgument(KenkyuuData row) => row.execScript_.GetProperty(-1).ElementAtOrDefault(1);

	/// <summary>How many offers of the same kind of land there are up to this one.</summary>
	private static int CountLand(KenkyuuData last) => Rows.Count(
		row => row.id_ <= last.id_ && GetWord(row) == CustomFormula.ZOUCHIKU && GetArgument(row) == GetArgument(last));
}
