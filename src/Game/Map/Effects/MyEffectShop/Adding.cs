using data;
using game;
using zorva.vessa.type;

namespace map.effect;

// Each shows something after so many frames, and returns the frame in which it ends, for others to wait for.
public partial class MyEffectShop
{
	// How long some of them last.
	private const int SUM_TIME = 20;
	private const int CHECKOUT_TIME = 30;
	private const int BASKET_TIME = 32;
	private const int SEASON_TIME = 20;
	private const int PARAMETER_TIME = 40;
	private const int COMBINATION_TIME = 48;
	private const int EXP_TIME = 50;

	public static void AddSmoke(float x, float y, float h) => AddGameAnime(R.Game.DESTRUCT_RUN, x, y - h, 0);

	public static int AddGameAnime(int sebId, float x, float y, int wait) =>
		Add(Types.GameAnime, x, y, 0, R.Game.seb[sebId].GetMaxFrame(), wait, sebId);

	public static int AddComAnime(int sebId, float x, float y, int wait) =>
		Add(Types.ComAnime, x, y, 0, R.Com.seb[sebId].GetMaxFrame(), wait, sebId);

	public static void AddSurplus(float x, float y, float h, long value, int wait) =>
		Add(Types.Money, x, y, h, SUM_TIME, wait, value);

	public static void AddUriage(float x, float y, float h, long value, long bonus, int wait) =>
		Add(Types.URIAGE, x, y, h, SUM_TIME, wait, value, bonus);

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

	public static int AddSeason(float sx, float sy, float tx, float ty, int para, int value, int wait) =>
		Add(Types.Season, sx, sy, 0, SEASON_TIME, wait, (long)tx, (long)ty, para, value);

	public static int AddBuildParaUp(float x, float y, int chiptype, int para, int value, int wait) =>
		Add(Types.BuildParaUp, x, y, 0, PARAMETER_TIME, wait, chiptype, para, value);

	public static int AddCombination(float x, float y, int chiptype, int para, int value, int wait) =>
		Add(Types.Combination, x, y, 0, COMBINATION_TIME, wait, chiptype, para, value);

	/// <param name="time">How long it lasts.</param>
	/// <param name="values">What its type needs.</param>
	private static int Add(Types type, float x, float y, float h, int time, int wait, params System.ReadOnlySpan<long> values)
	{
		int end = wait + time;
		Add(type, new PointF(x, y, h), null, [end, wait, .. values]);
		return end;
	}
}
