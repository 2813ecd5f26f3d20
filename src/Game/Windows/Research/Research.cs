using data;
using ui;

namespace form;

/// <summary>What both windows for research know of an offer.</summary>
internal static class Research
{
	public const int MOST_AT_ONCE = 3;

	public static bool IsRunning(KenkyuuData offer) => offer.time_ != KenkyuuData.IDLE;

	/// <summary>Some have a name of their own, others that of what they bring.</summary>
	public static string GetName(KenkyuuData offer) => string.IsNullOrEmpty(offer.name_) ? offer.GetName() : offer.name_;

	public static bool CanPay(KenkyuuData offer) => offer.costMoney_ > 0
		? S.Money >= offer.costMoney_
		: offer.GetCostKenkyuuPoint().TrueForAll(static cost => AppData.GetInstance().GetKenkyuuPt(cost[0]) >= cost[1]);
}
