using data;
using game;

namespace map.effect;

// What only the shop shows.
public partial class MyEffectShop
{
	// How long some of them last.
	private const int CHECKOUT_TIME = 30;
	private const int BASKET_TIME = 32;
	private const int EXP_TIME = 50;

	/// <summary>Money comes in.</summary>
	public static void AddSurplus(float x, float y, float h, long value, int wait) => AddSurplus(x, y, h, value, 0, wait);

	/// <summary>A customer pays for what is in his basket, one thing after the other.</summary>
	public static void AddSurplus2(float x, float y, float h, Human2 from, int wait) =>
		Add(Types.Money2, x, y, h, PURCHASE_INTERVAL * from.kago_.Count + CHECKOUT_TIME, wait, from.Id);

	public static void AddKagoniIreru(float x, float y, float h, int value, int seb, int urimono, int wait) =>
		Add(Types.KagoniIreru, x, y, h, BASKET_TIME, wait, value, seb, urimono);

	/// <summary>Goods sell well. Those at their last level only count it.</summary>
	public static void AddExp(float x, float y, float h, int urimono, int exp, int wait)
	{
		UrimonoData goods = UrimonoData.data[urimono];
		if (goods.IsLevelMax())
			goods.AddExp(exp);
		else
			Add(Types.Exp, x, y, h, EXP_TIME, wait, urimono, exp);
	}
}
