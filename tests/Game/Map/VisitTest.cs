/*
 * Checks what a single building yields to the camp: fee, pleasure, research points, opening at
 * night, removal cost and collected coins. Most tests rewrite the row of one facility through
 * Place, put it on cell (30, 25) and compare exact numbers. Derived values are cached, so a
 * changed ground bonus, row or shelf is followed by ClearCacheValue before the next reading. Time
 * and collection month live in the static S, so tests that depend on the hour or month set
 * S.Gametime first.
 */
using System.Linq;
using data;
using game;
using map;
using ui;
using Xunit;

namespace Game.Tests.Map;

public sealed class VisitTest
{
	private const int FOUNTAIN = 60;

	/// <summary>
	/// xUnit makes a new instance for each test case, so each gets its own camp.
	/// </summary>
	private readonly Camp camp_ = new();

	[Theory]
	[InlineData(20, 25, 20)]
	[InlineData(60, 25, 42)]
	[InlineData(100, 25, 56)]
	[InlineData(11, 10, 10)]
	[InlineData(1000, 10, 65)]
	public void EachStepAboveALimitCountsHalfAsMuch(int value, int limit, int damped) =>
		Assert.Equal(damped, Building.GetHosei(value, limit, limit));

	[Fact]
	public void GoodSurroundingsAndGoodNeighboursRaiseTheFee()
	{
		Building b = Place(fee: 100);
		Assert.Equal((100, 100, 0), (b.GetParam(2, false, true), b.GetRyoukin(null, 0), b.GetRyoukinKankyouBonus()));
		SetGround(b, 10);
		Assert.Equal((330, 330, 230), (b.GetParam(2, false, true), b.GetRyoukin(null, 0), b.GetRyoukinKankyouBonus()));
		SetGround(b, 5);
		b.AddCombination(new CombinationData { bonusType_ = 2, bonusValue_ = 10, chips_ = [[0, 0, 0], [0, 0, 0]] }, b);
		Assert.Equal(267, b.GetRyoukin(null, 2));
	}

	[Fact]
	public void WhatIsFreeStaysFree()
	{
		Building b = Place(fee: 0);
		SetGround(b, 10);
		Assert.Equal((0, 0, 0), (b.GetParam(2, false, true), b.GetRyoukin(null, 5), b.GetRyoukinKankyouBonus()));
	}

	[Theory]
	[InlineData(0, 1)]
	[InlineData(1 << 0, 2)]
	[InlineData(1 << 1, 0)]
	public void SceneryPleasesInItsSeason(int seasons, int pleasure)
	{
		// Month 4 at noon: bit 0 of the flag covers this month and doubles the pleasure, bit 1
		// alone takes it away, and no flag leaves 1.
		S.Gametime = AppData.GetGameTime(1, 4, 12, 0, 0, 0);
		int scenery = ChipModel.data.First(model => model is { category_: ChipModel.CATEGORY_00, sizeWidth_: 1, sizeHeight_: 1 } && model.IsCount()).id_;
		Camp.Change<ChipModel>(scenery, row => row.seasonFlag_ = seasons);
		Assert.Equal(pleasure, camp_.Place(scenery, 30, 25).GetBonusManzokuPt(camp_.Visit(31, 25)));
	}

	[Fact]
	public void AVisitPleasesMoreInGoodSurroundings()
	{
		Building b = Place(fee: 0, popularity: 10, environment: 8);
		Human human = camp_.Visit(31, 25);
		// Nobody likes it in particular: from 10 up to (8 / 4 + 10) * 108 / 100, rounded up.
		int[] pleasures = [.. Enumerable.Range(0, 200).Select(_ => b.GetBonusManzokuPt(human)).Distinct().Order()];
		Assert.Equal([10, 11, 12, 13], pleasures);
		camp_.Map.syoutaiHuman_ = human;
		// The invited guest gets half as much again, rounded down: 10, 11, 12 and 13 become 15,
		// 16, 18 and 19.
		Assert.Equal([15, 16, 18, 19], Enumerable.Range(0, 200).Select(_ => b.GetBonusManzokuPt(human)).Distinct().Order());
		// Slightly bad surroundings leave it as it is.
		Camp.Change<ChipModel>(FOUNTAIN, row => row.param1Init_ = row.param1Max_ = -3);
		b.ClearCacheValue();
		// The guest is still the invited one, so the plain 10 shows as 15.
		Assert.Equal(15, b.GetBonusManzokuPt(human));
	}

	[Fact]
	public void OnlyWhoLikesAFacilityLearnsMoreThanUsual()
	{
		Building b = Place(fee: 0);
		Human human = camp_.Visit(31, 25);
		SetGround(b, 50);
		b.GetRandomKenkyuuPt(human, out int type, out int value);
		// Only kenkyuuPt2_ isn't zero, hence type 2. The strong ground bonus doesn't raise its 3
		// points.
		Assert.Equal((2, 3), (type, value));
		Camp.Change<ChipModel>(FOUNTAIN, row => (row.kyakusou_, row.kenkyuuPt2_) = ([6, 6, 6, 6, 6, 6], 3));
		b.ClearCacheValue();
		int[] values = [.. Enumerable.Range(0, 200).Select(_ => Draw(b, human)).Distinct()];
		// Liking only makes more possible: the plain 3 must still turn up among the draws.
		Assert.Contains(3, values);
		Assert.True(values.Max() > 10);
		Camp.Change<ChipModel>(FOUNTAIN, row => row.kenkyuuPt2_ = 0);
		Assert.Equal(0, Draw(b, human));
	}

	[Theory]
	[InlineData(12, false, true)]
	[InlineData(23, false, false)]
	[InlineData(23, true, true)]
	public void FacilitiesNeedLightAtNight(int hour, bool hasLight, bool isOpen)
	{
		S.Gametime = AppData.GetGameTime(1, 4, hour, 0, 0, 0);
		Building b = Place(fee: 0);
		if (hasLight)
			b.AddCombination(new CombinationData { bonusType_ = CombinationData.CHIP_PARAM_TYPE8, bonusValue_ = 1, chips_ = [[3, 0, 0], [0, 0, 0]] }, b);
		// IsYakanRiyouOK tells of the light whatever the hour, so it is false at noon although the
		// facility is open.
		Assert.Equal((isOpen, hasLight), (b.IsStayOK(), camp_[30, 25].IsYakanRiyouOK()));
	}

	[Theory]
	[InlineData(19, 19, 120_000)]
	[InlineData(9, 9, 777_600)]
	public void FarObstaclesCostMore(int xi, int yi, int cost)
	{
		int obstacle = ChipModel.data.First(model => model?.type_ == ChipModel.TYPE_JAMAMONO).id_;
		Assert.Equal((cost, 0), (camp_.Place(obstacle, xi, yi).GetRemovalCost(), Place(fee: 0).GetRemovalCost()));
	}

	[Fact]
	public void CoinsPileUpWhereGoodsWereSold()
	{
		Building shelf = camp_.Shop.buildings_.First(b => b.Model.category_ == ChipModel.CATEGORY_03 && b.ModelId != ChipModel.ID_REGI);
		shelf.urimono_ = UrimonoData.data.First(goods => goods?.GetZaikoMax() > 2);
		camp_.Shop.ClearCacheValue();
		int max = shelf.GetTipMax();
		// A full shelf's worth: the price of one piece times the stock it holds.
		Assert.Equal(shelf.GetParam(2, false, true) * shelf.GetZaikoMax(), max);
		shelf.AddTip(max / 2);
		int quarter = shelf.tipAmount_;
		shelf.AddTip(max);
		// tipAmount_ is a level, not a sum: half the maximum still reads 0, and one and a half
		// times it reads TIP_AMOUNT_MAX.
		Assert.Equal((0, Building.TIP_AMOUNT_MAX), (quarter, shelf.tipAmount_));
	}

	[Fact]
	public void CollectingNothingIsRememberedAsWell()
	{
		S.Gametime = AppData.GetGameTime(1, 7, 12, 0, 0, 0);
		Assert.Equal((false, 7), (Place(fee: 0).PickTip(), S.LastPickMonth));
	}

	private static int Draw(Building b, Human human)
	{
		b.GetRandomKenkyuuPt(human, out _, out int value);
		return value;
	}

	/// <summary>A facility that nobody likes in particular.</summary>
	private Building Place(int fee, int popularity = 5, int environment = 1)
	{
		Camp.Change<ChipModel>(FOUNTAIN, row =>
		{
			// First and highest values are equal, so the building's level can't shift the expected
			// numbers.
			row.ryoukinInit_ = row.ryoukinMax_ = fee;
			row.param0Init_ = row.param0Max_ = popularity;
			row.param1Init_ = row.param1Max_ = environment;
			(row.kenkyuuPt0_, row.kenkyuuPt1_, row.kenkyuuPt2_, row.kenkyuuPt3_) = (0, 0, 3, 0);
			row.kyakusou_ = new int[6];
		});
		Building b = camp_.Place(FOUNTAIN, 30, 25);
		camp_.Map.ClearCacheValue();
		return b;
	}

	private void SetGround(Building b, int bonus)
	{
		// Rows come first: [25][30] is the cell at x 30, y 25, where Place builds.
		camp_.Map.bonusZimen_[25][30] = bonus;
		b.ClearCacheValue();
	}
}
