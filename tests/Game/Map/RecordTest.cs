/*
 * Checks the saved form of a camp: the size of single records, and whether a world written to
 * bytes comes back with its values and the links between its objects. Reload does the round trip.
 * It saves the world, may change the data tables, reads the bytes into a new world and returns the
 * map found there, so the objects set up before it must not be compared with the loaded ones.
 */
using System;
using System.Linq;
using data;
using game;
using java.io;
using map;
using Xunit;
using zorva.framework.component;
using zorva.vessa.util;

namespace Game.Tests.Map;

public sealed class RecordTest
{
	private const int FOUNTAIN = 60;

	private readonly Camp camp_ = new();

	[Fact]
	public void RecordsKeepTheirSizes()
	{
		Building shelf = camp_.Shop.buildings_.First(b => b.Model.category_ == ChipModel.CATEGORY_03);
		// These sizes are part of the save format. A field added to or taken from a record changes
		// its number here, and bytes written before would then be read at the wrong places.
		Assert.Equal(49, GetSize(camp_.Map.OnSerialize));
		Assert.Equal(8, GetSize(camp_[30, 25].OnSerialize));
		Assert.Equal((78, 78), (GetSize(camp_.Place(FOUNTAIN, 30, 25).OnSerialize), GetSize(shelf.OnSerialize)));
		Assert.Equal(20, GetSize(new Kukaku(30, 25, KukakuData.data[3]).Serialize));
		Assert.Equal(64, GetSize(camp_.Map.BuildItemObject(30, 25, ItemData.data.First(item => item != null)).OnSerialize));

		static int GetSize(Action<OutputStream> write)
		{
			using ByteArrayOutputStream stream = new();
			write(stream);
			return stream.ToByteArray().Length;
		}
	}

	[Fact]
	public void ASavedCampComesBack()
	{
		Building fountain = camp_.Place(FOUNTAIN, 30, 25);
		(fountain.name_, fountain.salesYear_, fountain.recentlyBuild_, fountain.syokubutsuId_) = ("水", 12, 3, 79);
		Human guest = camp_.Visit(31, 25);
		// From here on the objects refer to each other: the facility to its owner, the site to its
		// group, the item to its building and home. The values differ from each other so that
		// mixed-up fields would show.
		fountain.Owner = guest;
		Kukaku plot = camp_.Map.BuildKukaku(35, 30, KukakuData.data[3], 0, false);
		plot.ReserveGroup = camp_.Map.CreateHumanGroup(guest, HumanGroup.TYPE_SYUUDAN);
		guest.MyHome = camp_.Map.CreateHome(guest);
		ItemObject item = camp_.Map.BuildItemObject(32, 25, ItemData.data.First(item => item != null));
		(item.Building, item.home_, item.SyuukakuNum) = (fountain, guest.MyHome, 4);
		guest.MyHome.Items.Add(item);
		(camp_.Map.syoutai_, camp_.Map.syoutaiKukaku_, camp_.Map.syoutaiHuman_) = (SyoutaiData.data.First(row => row != null), plot, guest);
		camp_.Map.syoutaiManzoku_ = 9;
		camp_.Map.PurchaseLot();

		GameMap map = Reload();
		Building b = map.GetBuildingFromLocation(30, 25);
		Assert.Equal(("水", 12, 3, 79), (b.name_, b.salesYear_, b.recentlyBuild_, b.syokubutsuId_));
		Human human = Assert.Single(map.GetObjects<Human>());
		// The owner and the guest of the tour must be the same loaded object, not two copies.
		Assert.Equal((1, human, human), (map.PurchaseLotCount, b.Owner, map.syoutaiHuman_));
		Assert.Equal((35, 30, map.HumanGroupList[0]), (map.KukakuList[0].Xi, map.KukakuList[0].Yi, map.KukakuList[0].ReserveGroup));
		Assert.Equal((map.KukakuList[0], 9), (map.syoutaiKukaku_, map.syoutaiManzoku_));
		ItemObject found = Assert.Single(map.ItemList);
		Assert.Equal((32, 25, b, map.HomeList[0], 4), (found.Xi, found.Yi, found.Building, found.home_, found.SyuukakuNum));
		Assert.Equal([found], map.HomeList[0].Items);
		// No UpdateWay is called here, so the ways must have been worked out by loading.
		Assert.Equal((true, false), (map.Way[25][29], map.Way[0][0]));
	}

	[Fact]
	public void WhatTheTablesHaveLostIsLeftOut()
	{
		camp_.Map.BuildKukaku(28, 30, KukakuData.data[8], 0, false);
		Kukaku kept = camp_.Map.BuildKukaku(35, 30, KukakuData.data[3], 0, false);
		camp_.Map.BuildItemObject(32, 25, ItemData.data.First(item => item != null));
		(camp_.Map.syoutai_, camp_.Map.syoutaiKukaku_) = (SyoutaiData.data.First(row => row != null), kept);
		// The ids serve as indexes into the tables, where the rows are then emptied.
		int item = camp_.Map.ItemList[0].data_.id_;
		int tour = camp_.Map.syoutai_.id_;
		GameMap map = Reload(() =>
		{
			KukakuData.data[8] = null!;
			ItemData.data[item] = null!;
			SyoutaiData.data[tour] = null!;
		});
		// The dropped site came first in the save, so the kept one is read correctly only if the
		// whole record of the lost one has been consumed.
		Assert.Equal((35, 30), (Assert.Single(map.KukakuList).Xi, map.KukakuList[0].Yi));
		Assert.Empty(map.ItemList);
		Assert.Empty(map.GetObjects<ItemObject>());
		// Without its tour row the tour ends, and its link to the site is cleared although that
		// site still exists.
		Assert.Equal((null, null), (map.syoutai_, map.syoutaiKukaku_));
	}

	private GameMap Reload(Action? change = null)
	{
		using ByteArrayOutputStream saved = new();
		camp_.Game.world_.Serialize(saved);
		// The change comes between writing and reading, so the save still names rows that loading
		// can't find.
		change?.Invoke();
		camp_.Game.world_ = new WorldComponent("world");
		using ByteArrayInputStream stream = new(saved.ToByteArray());
		camp_.Game.world_.Deserialize(stream);
		// This last step runs after the whole world has been read and before anything is checked.
		StreamUtil.ExecuteFinalDeserialize();
		return camp_.Game.map_;
	}
}
