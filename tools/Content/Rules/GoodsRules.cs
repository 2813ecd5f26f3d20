using data;

namespace Content.Rules;

/// <summary>What the shop sells.</summary>
internal sealed class GoodsRules : RuleSet<UrimonoData>
{
	/// <summary>A shelf with goods on it has the number of the empty one and this.</summary>
	public const int STOCKED = 50;

	public GoodsRules()
	{
		// Tents are shown as they are, and bookings not at all.
		Each(
			"needs its shelf with goods on it as targetModel",
			goods => goods.targetModel_ == goods.tanaModel_ + (ChipModel.data[goods.tanaModel_].Check(ChipModel.FLAG_TANA) ? STOCKED : 0));
		Each("has to sell for 1.5 to 1.9 times what it costs", goods => (decimal)goods.moneyMin_ / goods.shiire_ is >= 1.5m and <= 1.9m);
		Each("needs some stock", goods => goods.zaiko_ > 0);
		Some("has to be a tent that is there from the start", goods => goods.Check(UrimonoData.FLAG_INIT_FIND) && IsTent(goods));
	}

	private static bool IsTent(UrimonoData goods) => goods.tanaModel_ == ChipModel.ID_TENT_URIBA;
}
