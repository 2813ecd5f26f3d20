/*
 * Checks the sites that guests camp on: the cells they cover, what they replace when laid, what
 * remains when they are removed, their price, and who may take them. Most tests lay a small tent
 * site with Lay and change its surroundings. Values that depend on the neighbourhood are read
 * after ClearCacheValue, and those that depend on access after UpdateWay. The last two tests let
 * the map itself create sites, once on loading and once in an update.
 */
using System;
using System.Linq;
using data;
using game;
using map;
using Xunit;

namespace Game.Tests.Map;

public sealed class PlotTest
{
	/// <summary>Of 3 x 2 cells, for tents.</summary>
	private const int SMALL = 8;

	private readonly Camp camp_ = new();

	[Fact]
	public void ASiteReachesFromItsLastCellToTheLeftAndUp()
	{
		Kukaku plot = Lay(30, 25);
		// The site is named by its lower right cell: 3 columns from 30 back to 28, and 2 rows from
		// 25 back to 24.
		Assert.Equal((28, 24, 30, 25), (plot.Left, plot.Top, plot.Right, plot.Bottom));
		// The third argument widens the site on its sides, so 31,25 belongs to it only with a
		// margin of 1.
		Assert.Equal((true, true, false, true), (plot.CheckLot(28, 24), plot.CheckLot(30, 25), plot.CheckLot(31, 25), plot.CheckLot(31, 25, 1)));
		Assert.All(GetCells(plot), chip => Assert.Equal((plot.data_.groundModel_, plot), (chip.ModelId, chip.GetKukaku())));
		Assert.Null(camp_[31, 25].GetKukaku());
	}

	[Fact]
	public void ASiteTakesThePlaceOfWaysAndFacilities()
	{
		int stocked = ChipModel.data.First(model => model?.IsStock() == true && model is { sizeWidth_: 1, sizeHeight_: 1 } && model.Check(ChipModel.FLAG_BUILDING)).id_;
		int stock = ChipModel.data[stocked].GetStockNum();
		camp_.Map.Build(ChipModel.ID_MICHI, 28, 24, true);
		camp_.Place(stocked, 29, 24);
		Kukaku plot = Lay(30, 25);
		// The stock is read before the facility is placed, so over both steps it must have risen
		// by one: what the site replaces goes back into stock.
		Assert.Equal(stock + 1, ChipModel.data[stocked].GetStockNum());
		Assert.All(GetCells(plot), chip => Assert.Equal(plot.data_.groundModel_, chip.ModelId));
	}

	[Theory]
	[InlineData(false, true)]
	[InlineData(true, false)]
	public void WhatWasHiredStaysWhereASiteWas(bool all, bool benchStays)
	{
		Kukaku plot = Lay(30, 25);
		ChipModel hired = ChipModel.data.First(model => model is { type_: ChipModel.TYPE_RENTAL_SHISETSU, sizeWidth_: 1, sizeHeight_: 1 });
		camp_.Place(hired.id_, 28, 24);
		camp_.Place(60, 30, 25);
		camp_.Map.syoutaiKukaku_ = plot;
		camp_.Map.syoutaiManzoku_ = 7;
		// Any cell of the site will do to remove it, here the middle of its upper row. Only the
		// last argument decides whether the ordinary facility goes as well; the hired one stays in
		// both cases.
		camp_.Map.RemoveKukaku(29, 24, all);
		Assert.Empty(camp_.Map.KukakuList);
		Assert.Equal((hired.id_, benchStays), (camp_[28, 24].ModelId, camp_[30, 25].ModelId == 60));
		Assert.NotEqual(plot.data_.groundModel_, camp_[29, 24].ModelId);
		// The tour loses its site, but the satisfaction counted so far is kept.
		Assert.Equal((null, 7), (camp_.Map.syoutaiKukaku_, camp_.Map.syoutaiManzoku_));
	}

	[Fact]
	public void OnlyASitesOwnBuildingsBelongToIt()
	{
		Kukaku cabin = camp_.Map.BuildKukaku(30, 25, KukakuData.data[KukakuData.ID_0], 0, false);
		camp_.Place(60, 34, 25);
		Kukaku plot = Lay(36, 25);
		camp_.Place(60, 36, 25);
		Assert.Equal(cabin, camp_.Map.GetKukaku(30, 25, true));
		Assert.Equal(cabin.data_.buildingModel_, cabin.GetSyukuhakuBuilding().ModelId);
		// With true, a site is found only through the building that is part of it. The facility on
		// the tent site was placed later and doesn't count.
		Assert.Equal((null, plot), (camp_.Map.GetKukaku(36, 25, true), camp_.Map.GetKukaku(36, 25, false)));
	}

	[Fact]
	public void SurroundingsMakeASiteDearer()
	{
		Kukaku plot = Lay(30, 25);
		int fee = plot.data_.ryoukin_;
		Assert.Equal((0, 0, fee), (plot.GetParam(0), plot.GetParam(1), plot.GetSyukuhakuRyoukin()));
		// One tree stands beside it, the next a cell farther, and the third too far away.
		ChipModel tree = GetScenery(seasonFlag: 0);
		foreach (int xi in (int[])[31, 32, 33])
			camp_.Place(tree.id_, xi, 25);
		camp_.Map.ClearCacheValue();
		int near = tree.GetParam(1);
		Assert.True(near > 0);
		// The tree next to the site counts in full and the second one half, rounded down but at
		// least 1. A value of 5 gives 5 + 2 = 7, and the third tree adds nothing.
		int environment = near + Math.Max(1, near / 2);
		Assert.Equal((0, environment), (plot.GetParam(0), plot.GetParam(1)));
		// The environment raises the price twice, as an amount and as a percentage: with 7 and a
		// fee of 100 it is 107 * (100 + 140) / 100 = 256.
		Assert.Equal((environment + 100) * (fee + environment * 20) / 100, plot.GetSyukuhakuRyoukin());
	}

	[Theory]
	[InlineData(1 << 0, 5, false)]
	[InlineData(1 << 1, 5, true)]
	public void FlowersArePopularAllYearAndBeautifulInTheirSeason(int seasons, int popularity, bool outOfSeason)
	{
		S.Gametime = AppDataTime(month: 4);
		Kukaku plot = Lay(30, 25);
		ChipModel flower = GetScenery(seasonFlag: 1);
		Camp.Change<ChipModel>(flower.id_, row => (row.seasonFlag_, row.param1Init_, row.param1Max_) = (seasons, 9, 9));
		camp_.Place(flower.id_, 31, 25);
		camp_.Map.ClearCacheValue();
		// In month 4 only the first season bit fits. With the other bit the second value falls
		// from 9 to 2, while the popularity stays 5.
		Assert.Equal((popularity, outOfSeason ? 2 : 9), (plot.GetParam(0), plot.GetParam(1)));
	}

	[Fact]
	public void GuestsTakeTheMostPopularFreeSite()
	{
		// Each site is three columns wide, so one column stays free between them. The facility in
		// column 35 thus touches the last two and makes both more popular than the first.
		Kukaku[] plots = [Lay(26, 28), Lay(30, 28), Lay(34, 28), Lay(38, 28)];
		Camp.Change<ChipModel>(60, static row => row.param0Init_ = row.param0Max_ = 9);
		camp_.Place(60, 35, 28);
		camp_.Map.ClearCacheValue();
		plots[1].ReserveGroup = new HumanGroup();
		camp_.Map.syoutaiKukaku_ = plots[3];
		camp_.Map.syoutai_ = SyoutaiData.data.First(row => row?.Chara != null);
		// The reserved site and that of the tour are left out for ordinary guests. The cast
		// chooses the overload for a character.
		Assert.Equal([plots[2], plots[0]], camp_.Map.GetSyukuhakuKukaku2((Character)null!));
		Assert.Equal([plots[3]], camp_.Map.GetSyukuhakuKukaku2(camp_.Map.syoutai_.Chara));
		Assert.Equal([plots[1]], camp_.Map.GetSyukuhakuKukaku2(plots[1].ReserveGroup));
		Assert.Null(camp_.Map.GetSyukuhakuKukaku2(new HumanGroup()));
	}

	[Fact]
	public void ASiteWithoutAWayIsOutOfReach()
	{
		Kukaku plot = Lay(30, 25);
		Assert.False(plot.IsMichiganai());
		// Closes the ring of 14 cells around the 3 x 2 site.
		for (int xi = 27; xi <= 31; xi++)
			for (int yi = 23; yi <= 26; yi++)
				if (!plot.CheckLot(xi, yi))
					camp_.Map.Build(ChipModel.ID_SYOUGAIBUTSU, xi, yi, true);
		camp_.Map.UpdateWay();
		Assert.True(plot.IsMichiganai());
		Assert.Empty(camp_.Map.GetSyukuhakuKukaku2((Character)null!));
	}

	[Fact]
	public void MarksOnANewMapBecomeSites()
	{
		int mark = ChipModel.data.First(model => model?.type_ == ChipModel.TYPE_EDITOR_KUKAKU).id_;
		camp_.Place(mark, 30, 25);
		camp_.Map.OnLoaded();
		Kukaku plot = Assert.Single(camp_.Map.KukakuList);
		Assert.Equal((KukakuData.ID_3, 30, 25), (plot.data_.id_, plot.Xi, plot.Yi));
		Assert.All(GetCells(plot), chip => Assert.Null(chip.Building));
	}

	[Fact]
	public void ALostCabinIsBuiltAgain()
	{
		Kukaku before = camp_.Map.BuildKukaku(30, 25, KukakuData.data[KukakuData.ID_0], 0, false);
		camp_.Map.Destruct(camp_[30, 25]);
		camp_.Map.OnUpdate();
		Kukaku plot = Assert.Single(camp_.Map.KukakuList);
		// The cabin isn't repaired: a new site object takes the place of the old one, so
		// references to the old one don't lead to it.
		Assert.NotSame(before, plot);
		Assert.Equal(plot.data_.buildingModel_, camp_[29, 24].ModelId);
		Assert.True(plot.GetSyukuhakuRyoukin() >= plot.data_.GetRyoukin());
	}

	private static long AppDataTime(int month) => ui.AppData.GetGameTime(1, month, 12, 0, 0, 0);

	/// <summary>
	/// The argument is only compared with zero: 0 finds scenery without a season, any other value
	/// scenery with one.
	/// </summary>
	private static ChipModel GetScenery(int seasonFlag) => ChipModel.data.First(model =>
		model is { category_: ChipModel.CATEGORY_00, sizeWidth_: 1, sizeHeight_: 1 } && model.IsCount() && model.GetParam(1) > 2
		&& (seasonFlag == 0) == (model.seasonFlag_ == 0));

	private Kukaku Lay(int xi, int yi) => camp_.Map.BuildKukaku(xi, yi, KukakuData.data[SMALL], 0, false);

	private MapChip[] GetCells(Kukaku plot) =>
		[.. camp_.Map.Mapchips.SelectMany(row => row).Where(chip => plot.CheckLot(chip.Xi, chip.Yi))];
}
