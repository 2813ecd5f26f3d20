/*
 * Checks the searches by which people on the map find something: a cell to walk to, room for a
 * tent, something to harvest, a warming fire or a free item. It also checks how items change their
 * state with time. Several searches choose at random, so Draw repeats them and compares the whole
 * set of results. The others are called directly after the surroundings have been built and, where
 * walking matters, after UpdateWay.
 */
using System;
using System.Linq;
using data;
using game;
using map;
using Xunit;

namespace Game.Tests.Map;

public sealed class PickerTest
{
	private const int FOUNTAIN = 60;
	private const int SMALL_SITE = 3;

	private readonly Camp camp_ = new();

	[Fact]
	public void GuestsDontStandInALineAnimalsDo()
	{
		Human guest = camp_.Visit(30, 25);
		Human animal = camp_.Visit(30, 25, Human.TYPE_ANIMAL);
		camp_.Map.Build(ChipModel.ID_KAWA_RANGE, 31, 26, true);
		camp_.Map.BuildItemObject(29, 26, ItemData.data.First(item => item != null));
		camp_.Map.UpdateWay();
		// A guest gets only diagonal cells, none in his own row or column. Of the four, 31,26 is
		// water and an item lies on 29,26.
		Assert.Equal(["29,24", "31,24"], Draw(() => camp_.Map.GetRandomMapChip(guest, 1)));
		Assert.Equal(7, Draw(() => camp_.Map.GetRandomMapChip(animal, 1)).Length);
		// Others are on their way to one of the cells.
		Human other = camp_.Visit(35, 30);
		foreach (Human human in (Human[])[guest, other])
			camp_.Map.CreateHumanGroup(human, HumanGroup.TYPE_SYUUDAN);
		(other.stayXi_, other.stayYi_) = (29, 24);
		// The other guest's stay cell is 29,24, which leaves a single choice.
		Assert.Equal(["31,24"], Draw(() => camp_.Map.GetRandomMapChip(guest, 1)));
	}

	[Theory]
	[InlineData(30, 25, false, true)]
	// Over the edge of the land that may be used, and where nobody gets.
	[InlineData(30, 1, false, false)]
	// On a facility, on a way, and where something lies.
	[InlineData(26, 25, false, false)]
	[InlineData(26, 29, false, false)]
	[InlineData(33, 25, false, false)]
	// On a site.
	[InlineData(36, 30, true, true)]
	[InlineData(26, 25, true, false)]
	public void TentsNeedRoom(int xi, int yi, bool onSite, bool hasRoom)
	{
		// A tent of 2 x 2 cells reaches from its cell to the left and up. At 33,25 it would cover
		// 32,24, where the item lies, and at 26,25 it would cover the facility in column 25.
		camp_.Place(FOUNTAIN, 25, 25);
		camp_.Map.Build(ChipModel.ID_DOURO, 25, 29, true);
		camp_.Map.BuildItemObject(32, 24, ItemData.data.First(item => item != null));
		camp_.Map.BuildKukaku(36, 30, KukakuData.data[SMALL_SITE], 0, false);
		camp_.Map.UpdateWay();
		ChipModel tent = ChipModel.data.First(model => model is { type_: ChipModel.TYPE_TENT, sizeWidth_: 2, sizeHeight_: 2 } && !model.IsTarp());
		// With onSite the cell has to belong to a site, so 26,25 fails there too.
		Assert.Equal(hasRoom, camp_.Map.CheckBuildOK(camp_[xi, yi], tent, null, null, onSite));
		// Tarps are for those who have no site.
		Assert.Equal(hasRoom && !onSite, camp_.Map.CheckBuildOK(camp_[xi, yi], ChipModel.data.First(model => model?.IsTarp() == true), null, null, false));
	}

	[Fact]
	public void NobodyPitchesWhereAnotherGroupIsGoingTo()
	{
		ChipModel tent = ChipModel.data.First(model => model is { type_: ChipModel.TYPE_TENT, sizeWidth_: 2, sizeHeight_: 2 });
		Human owner = camp_.Visit(35, 30);
		camp_.Map.CreateHumanGroup(owner, HumanGroup.TYPE_SYUUDAN);
		owner.MyHome = camp_.Map.CreateHome(owner);
		(owner.MyHome.Mapchip, owner.MyHome.Model) = (camp_[30, 25], tent);
		// The planned tent covers columns 29 to 30 and rows 24 to 25, so one at 31,26 would share
		// the cell 30,25. As long as the home isn't under construction this doesn't matter.
		Assert.True(camp_.Map.CheckBuildOK(camp_[31, 26], tent, null, null, false));
		owner.MyHome.ChangeTentState(Home.TENT_STATE_CONSTRUCTING);
		// Once it is, the cell is closed to others but not to the owner himself, and a tent at
		// 32,26 begins in column 31 and touches nothing.
		Assert.Equal((false, true, true), (
			camp_.Map.CheckBuildOK(camp_[31, 26], tent, null, null, false),
			camp_.Map.CheckBuildOK(camp_[31, 26], tent, null, owner, false),
			camp_.Map.CheckBuildOK(camp_[32, 26], tent, null, null, false)));
	}

	[Fact]
	public void SomethingIsHarvestedWhereThereIsAFreePlace()
	{
		Human guest = camp_.Visit(30, 27);
		ChipModel model = ChipModel.data.First(row =>
			row is { sizeWidth_: 1, sizeHeight_: 1 } && row.Check(ChipModel.FLAG_BUILDING) && row.GetItemList().Count > 0 && row.Core.GetNodeGroupNum(0) > 0);
		// When nothing is found, the out values are null and -1, not left from an earlier call.
		Assert.Null(camp_.Map.GetRandomMapChipItem(guest, 0, out ItemData item, out int group));
		Assert.Equal((null, -1), (item, group));
		Building b = camp_.Place(model.id_, 30, 25);
		Assert.NotNull(camp_.Map.GetRandomMapChipItem(guest, 0, out item, out group));
		Assert.Equal((model.GetItemList()[0], 0), (item, group));
		// Each node group of the building takes one person. With all of them visited by others who
		// hold an item, nothing is left to harvest.
		for (int i = 0; i < b.GetNodeGroupNum(); i++)
		{
			Human other = camp_.Visit(35, 30);
			(other.Visit, other.VisitGroupIndex) = (b, i);
			other.SyuukakuItem = camp_.Map.BuildItemObject(35, 30, item);
		}
		Assert.Null(camp_.Map.GetRandomMapChipItem(guest, 0, out _, out _));
	}

	[Fact]
	public void TheNearestFireThatReachesSomebodyWarmsHim()
	{
		Camp.Combine();
		Building[] fires = [camp_.Place(ChipModel.ID_CAMPFIRE, 26, 25), camp_.Place(ChipModel.ID_CAMPFIRE, 33, 25)];
		Human guest = camp_.Visit(30, 25);
		// A campfire without a combination bonus doesn't warm anybody.
		Assert.Null(camp_.Map.GetCampFire(guest));
		foreach (Building fire in fires)
			fire.AddCombination(new CombinationData { bonusType_ = CombinationData.CHIP_PARAM_TYPE10, bonusValue_ = 4, chips_ = [[0, 0, 0], [0, 0, 0]] }, fire);
		// The guest in column 30 is four cells from the first fire and three from the second. From
		// column 28 it is two and five, so the choice changes.
		Assert.Equal(fires[1], camp_.Map.GetCampFire(guest));
		guest.Position = camp_.Map.GetCellCenter(28, 25);
		Assert.Equal(fires[0], camp_.Map.GetCampFire(guest));
	}

	[Fact]
	public void ItemsThatNobodyUsesAreFound()
	{
		ItemData[] rows = [.. ItemData.data.Where(item => item != null).DistinctBy(item => item.type_).Take(2)];
		// The two types alternate, so items 1 and 3 are the only ones of the second type.
		ItemObject[] items = [.. Enumerable.Range(0, 5).Select(i => camp_.Map.BuildItemObject(28 + i, 25, rows[i % 2]))];
		Human guest = camp_.Visit(30, 25);
		items[1].UseHuman = guest;
		items[3].ChangeState(ItemObject.STATE_PICKED);
		// Items 0, 2 and 4 are free, but item 2 lies in the guest's own cell and isn't chosen. The
		// type -1 accepts both types.
		Assert.Equal(["28,25", "32,25"], Draw(() => camp_.Map.GetRandomItemObject(guest, -1, 2)?.Mapchip));
		Assert.Equal(["none"], Draw(() => camp_.Map.GetRandomItemObject(guest, rows[1].type_, 2)?.Mapchip));
		Assert.Null(camp_.Map.GetItemObject(31, 25));
		camp_.Map.RemoveItemObject(28, 25);
		// Removing from a cell that is already empty changes nothing.
		camp_.Map.RemoveItemObject(28, 25);
		Assert.Equal([items[2], items[4]], camp_.Map.ItemList.Where(item => item.UseHuman == null && item.State == ItemObject.STATE_NORMAL));
	}

	[Theory]
	[InlineData(ItemObject.STATE_APPEAR, 20, ItemObject.STATE_NORMAL)]
	[InlineData(ItemObject.STATE_GET, 30, ItemObject.STATE_DISPOSE_WAIT)]
	[InlineData(ItemObject.STATE_DESTROY, 20, ItemObject.STATE_HIDE)]
	public void ItemsComeAndGoInTheirTime(int state, int updates, int next)
	{
		ItemObject item = camp_.Map.BuildItemObject(30, 25, ItemData.data.First(row => row != null));
		item.ChangeState(state);
		// One update short of the limit the state must still be the old one. The next update
		// changes it and starts Frame at 0 again.
		for (int i = 1; i < updates; i++)
			item.OnUpdate();
		Assert.Equal(state, item.State);
		item.OnUpdate();
		Assert.Equal((next, 0), (item.State, item.Frame));
		Assert.Equal(state == ItemObject.STATE_DESTROY ? 24 : 0, item.OffX);
	}

	/// <summary>All cells that come of many draws, as their columns and rows.</summary>
	private static string[] Draw(Func<MapChip?> draw) =>
		[.. Enumerable.Range(0, 200).Select(_ => draw()).Distinct().Select(chip => chip == null ? "none" : $"{chip.Xi},{chip.Yi}").Order()];
}
