/*
 * Pins down the arithmetic and the rules of progress: opening hours, prices, levels, rankings, and
 * what tours ask for. xUnit constructs the class for each test case, so each begins with a new
 * game. Most tests then build a row with small round numbers and ask it directly, while others
 * read the game's own tables. `Level` makes rows for the threshold table, which two tests put in
 * place of the loaded one.
 */
using System;
using System.Linq;
using data;
using java.util;
using ui;
using Xunit;

namespace Game.Tests.Data;

/// <summary>Research, goods, towns, rankings, achievements and tours.</summary>
public sealed class ProgressTest
{
	public ProgressTest() => AppData.GetInstance().NewGame(0, ["進", 1L]);

	/// <summary>There are no customers at night.</summary>
	[Theory]
	[InlineData(6, false)]
	[InlineData(7, true)]
	[InlineData(16, true)]
	[InlineData(17, false)]
	public void TheShopOpensByDay(int hour, bool opens)
	{
		// With this event marked as executed, the hour alone tells the rows apart: due from 7
		// through 16.
		EventData.data[EventData.GetId("shop-ready")].executed_ = true;
		S.Gametime = AppData.GetGameTime(1, 8, hour, 0, 0, 0);
		Assert.Equal(opens, EventData.data[EventData.ID_SHOP_KAITEN].IsDue());
	}

	[Fact]
	public void ResearchGrowsDearer()
	{
		// A pair holds the first and the last price, and the index of the pair is the kind of
		// point. Over five purchases 100 climbs to 500 in four steps of 100, so after two it costs
		// 300, and after five it stays at 500. [0, 0] is left out of the result, which is why [7,
		// 7], kind 2, comes second.
		KenkyuuData offer = new() { costPoint_ = [[0, 0], [100, 500], [7, 7]], numMax_ = 5, execScript_ = new([14, 133, 3]) };
		Assert.Equal([100, 200, 300, 400, 500, 500], Enumerable.Range(0, 6).Select(count =>
		{
			offer.BuyNum = count;
			Assert.Equal([2, 7], offer.GetCostKenkyuuPoint()[1]);
			return offer.GetCostKenkyuuPoint()[0][1];
		}));
		Assert.Equal((ChipModel.data[133], null, "チューリップ"), (offer.Model, offer.Item, offer.GetName()));
		// With a maximum of one there are no steps to divide by, and the last price holds.
		Assert.Equal(500, offer.GetCost(0, 1, 100, 500));
	}

	[Theory]
	[InlineData(14, 133, 1, KenkyuuData.STATE_PURCHASED, false)] // plants come in numbers
	[InlineData(14, 61, 1, KenkyuuData.STATE_PURCHASED, true)]
	[InlineData(14, 61, 0, KenkyuuData.STATE_FINDED, true)]
	[InlineData(15, 102, 0, KenkyuuData.STATE_FINISHED, false)]
	[InlineData(44, 0, 1, KenkyuuData.STATE_FINISHED, true)]
	public void SomeThingsSellOut(int word, int id, int left, int state, bool soldOut)
	{
		KenkyuuData offer = new() { execScript_ = new([word, id]), Zaiko = left, state_ = state, flag_ = KenkyuuData.FLAG_KENCHIKU_GAMEN };
		Assert.Equal((soldOut, false), (offer.IsUrikire(false), offer.IsUrikire(true)));
	}

	[Theory]
	[InlineData(6, 1)]
	[InlineData(13, 0)]
	public void TheShopDoesntOpenInTheMorning(int hour, long left)
	{
		KenkyuuData shop = new() { id_ = KenkyuuData.ID_SHOP, frameTimeLimit_ = 30 };
		shop.AddFrame(5);
		Assert.Equal(KenkyuuData.IDLE, shop.time_);
		shop.Start();
		S.Gametime = AppData.GetGameTime(1, 4, hour, 0, 0, 0);
		// 100 frames are far more than the limit of 30. At six the count still stops at 1, so the
		// shop isn't finished until a later hour lets it reach 0.
		shop.AddFrame(100);
		Assert.Equal(left, shop.time_);
	}

	[Fact]
	public void GoodsGetBetterAndDearer()
	{
		// Leaving level 1 takes 10 and leaving level 2 takes 20. With 5 + 30 = 35 the goods pass
		// both and keep 5 at level 3, where 25 of 30 are still to come.
		SuuchiTableData.data = [Level(0, 1, 10), Level(0, 2, 20), Level(0, 3, 30)];
		UrimonoData goods = new() { moneyMin_ = 100, moneyMax_ = 500, targetModel_ = -1, Level = 1, Exp = 5, zaiko_ = -3 };
		goods.AddExp(30);
		Assert.Equal((3, 5, 30, 25, 0), (goods.Level, goods.Exp, goods.HanbaiKousuu, goods.GetExpAto(), goods.GetZaikoMax()));
		// Prices rise evenly over the eight steps from level 1 to 9, here by 50 each: level 5
		// costs 100 + 4 * 50 = 300.
		Assert.Equal([100, 150, 300, 450, 500], new[] { 1, 2, 5, 8, 9 }.Select(goods.GetMoney));
		(goods.Level, goods.Exp) = (9, 0);
		// At level 9 experience no longer gathers, but the number sold still grows, from 30 to 37.
		goods.AddExp(7);
		Assert.Equal((9, 0, 37), (goods.Level, goods.Exp, goods.HanbaiKousuu));

		ChipModel model = ChipModel.data[goods.targetModel_ = 133];
		int before = model.seasonFlag_;
		// Bit 0 stands for season 1. Goods whose model is in season cost a fifth more, so 100
		// becomes 120.
		model.seasonFlag_ = 1 << (AppData.GetSeason() - 1);
		Assert.Equal([120, 180, 360, 540, 600], new[] { 1, 2, 5, 8, 9 }.Select(goods.GetMoney));
		// The model belongs to the shared table, so its seasons are put back for later tests.
		model.seasonFlag_ = before;
	}

	[Fact]
	public void PopularityHasRanks()
	{
		// Only rows of type 1 count here. A value belongs to the first rank whose limit it doesn't
		// exceed: 300 is still rank 2, 301 is rank 20, and so is what lies beyond 9000.
		SuuchiTableData.data = [Level(0, 1, 7), Level(1, 1, 100), Level(1, 2, 300), Level(1, 20, 9000)];
		Assert.Equal([1, 2, 20, 20], new[] { 50, 300, 301, 20_000 }.Select(SuuchiTableData.GetNinkiKakuduke));
		Assert.Equal((300, 0), (SuuchiTableData.GetNextAto(1), SuuchiTableData.GetNextAto(20)));
	}

	[Fact]
	public void AYearHasItsPlacesAndPrizes()
	{
		NenmatsuData ranking = new() { hyouka_ = [0, 10, 20, 40, 80, 160, 320], moneyMin_ = 10_000, moneyMax_ = 1_000_000 };
		// Places run from 1000 down to 1, the best. The first span, 0 to 10, covers 1000 to 750,
		// so 5 lands halfway at 875. Points outside the table take the place at its nearer end.
		Assert.Equal([1000, 875, 750, 1, 1], new[] { -3, 5, 10, 320, 9999 }.Select(ranking.GetScore));
		Assert.Equal([10_000, 10_000, 505_000, 1_000_000], new[] { 1000, 999, 500, 0 }.Select(ranking.GetRewardMoney));
	}

	[Fact]
	public void AchievementsAreNamedByTheirGoals()
	{
		string[] names = [.. ZissekiData.autoEvents_.Select(row => row.GetName4Popup())];
		Assert.Contains("人気<co=255,255,84>1000</co>", names);
		Assert.DoesNotContain(names, name => name == "" || name.Contains("25,85,255"));
		ZissekiData points = new() { kenkyuuPt1_ = 3, kenkyuuPt3_ = 5 };
		points.GetKenkyuuPt(out int kind, out int count);
		Assert.Equal((3, 5), (kind, count));
	}

	[Fact]
	public void PresentsPleaseTheGuestOfATour()
	{
		// The goal falls by 20 with each tour after the first: 150 at one, 110 at three. With none
		// it is 170, and it never drops below 10.
		SyoutaiData tour = new() { id_ = 1, clearPoint_ = 150, subBougyo_ = 20, num_ = 1 };
		SyoutaiSentakushiData guide = new() { kitaichi_ = [0, 3], urimono_ = -1 };
		SyoutaiSentakushiData present = new() { kitaichi_ = [0, 3], chara_ = -1 };
		Assert.Equal((45, 180, 15, 60), (
			guide.GetKitaichiValue(tour), guide.GetKitaichiMinute(tour), present.GetKitaichiValue(tour), present.GetKitaichiMinute(tour)));
		Assert.Equal([170, 150, 110, 10], new[] { 0, 1, 3, 20 }.Select(count =>
		{
			tour.num_ = count;
			return tour.GetClearPoint();
		}));

		SyoutaiSentakushiData[] chosen = [.. SyoutaiSentakushiData.data.Where(row => row?.Chara != null).OrderByDescending(row => row.kitaichi_[1]).Take(4)];
		Vector list = new();
		foreach (SyoutaiSentakushiData row in chosen)
			list.Add(row);
		// The effect adds up over many updates. Its final value is the sum of what was chosen,
		// capped at the goal of the tour.
		SyoutaiSentakushiData.InitEffect(SyoutaiData.data[1], list);
		for (int i = 0; i < 400; i++)
			SyoutaiSentakushiData.Update();
		int sum = Math.Min(chosen.Sum(row => row.GetKitaichiValue(SyoutaiData.data[1])), SyoutaiData.data[1].GetClearPoint());
		Assert.Equal(sum, Assert.Single(SyoutaiSentakushiData.EFFECT)[SyoutaiSentakushiData.EFFECT_VALUE]);
		Assert.All(chosen, row => Assert.True(row.selected_));
	}

	/// <summary>
	/// Type 0 rows hold the experience a level needs, type 1 rows the upper limit of a popularity
	/// rank.
	/// </summary>
	private static SuuchiTableData Level(int type, int level, int value) => new() { type_ = type, values_ = [level, value] };
}
