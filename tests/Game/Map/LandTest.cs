/*
 * Checks how the usable land grows with each purchase and what follows from that: the limits of
 * the land, the end of buying, the discovery of what stands there, and where visitors can walk.
 * Each test starts from a fresh camp.
 */
using System.Linq;
using data;
using map;
using Xunit;

namespace Game.Tests.Map;

public sealed class LandTest
{
	private readonly Camp camp_ = new();

	[Theory]
	[InlineData(0, 22, 20, true)]
	[InlineData(0, 39, 39, true)]
	[InlineData(0, 21, 20, false)]
	[InlineData(0, 40, 39, false)]
	[InlineData(1, 18, 14, true)]
	[InlineData(7, 2, 2, true)]
	[InlineData(7, 1, 2, false)]
	[InlineData(100, 2, 2, true)]
	[InlineData(100, 1, 2, false)]
	public void LandIsBoughtFromTheLowerRight(int purchases, int xi, int yi, bool bought)
	{
		// Without purchases the land begins in column 22, after seven in column 2. A count of 100
		// gives the same limits as 7.
		camp_.Map.PurchaseLotCount = purchases;
		Assert.Equal(bought, camp_.Map.CheckLot2(xi, yi));
	}

	[Fact]
	public void NobodyPaysForNothing()
	{
		for (int i = 0; i < 20; i++)
		{
			camp_.Map.PurchaseLot();
			camp_.Shop.PurchaseLot();
		}
		Assert.Equal((7, 5), (camp_.Map.PurchaseLotCount, camp_.Shop.PurchaseLotCount));
		// Fully bought, the land reaches from column 2 to 39, which makes 38 each way.
		Assert.Equal(38 * 38, camp_.Map.GetTochiMenseki());
		Assert.Equal(camp_.Shop.LOT_INFO.Length, camp_.Shop.SHOP_BUILD_LOT_INFO.Length);
	}

	[Fact]
	public void WhatStandsOnNewLandBecomesKnownWhereOneGetsThere()
	{
		Building seat = camp_.Map.buildings_.Single(b => (b.xi_, b.yi_) == (20, 30));
		Building gnome = camp_.Map.buildings_.Single(b => (b.xi_, b.yi_) == (3, 33));
		camp_.Map.Destruct(camp_[21, 30]);
		// One purchase moves the limit to column 18, so the seat in column 20 is now inside and
		// the gnome in column 3 is not.
		camp_.Map.PurchaseLot();
		Assert.Equal((ChipModel.STATE_FINDED, true), (seat.Model.state_, seat.Model.new_));
		Assert.Equal(ChipModel.STATE_UNFINDED, gnome.Model.state_);
	}

	[Fact]
	public void VisitorsComeInOnTheRightAsLongAsTheyCan()
	{
		GameMap map = camp_.Map;
		foreach ((int xi, int yi) in ((int, int)[])[(39, 35), (38, 36), (38, 37), (38, 38), (38, 39)])
			map.Build(ChipModel.ID_SYOUGAIBUTSU, xi, yi, true);
		map.UpdateWay();
		// Way is indexed by row, then column. The obstacles close off the cells at the right edge,
		// so visitors reach those but not the open land.
		Assert.Equal((true, false), (map.Way[36][39], map.Way[30][30]));
		map.Destruct(camp_[39, 36]);
		map.UpdateWay();
		Assert.Equal((false, true), (map.Way[36][39], map.Way[30][30]));
	}
}
