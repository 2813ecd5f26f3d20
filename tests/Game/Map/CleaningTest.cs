/*
 * Damages a camp or its shop on purpose and checks what GameMap.Clean puts right. The tests empty
 * a cell's layers or add homes, groups, walls and floors that don't belong, call Clean, and then
 * look at what is left. Buildings that are rightly there must come through it unchanged.
 */
using System.Linq;
using data;
using game;
using map;
using Xunit;

namespace Game.Tests.Map;

public sealed class CleaningTest
{
	private const int WALL = 359;

	private readonly Camp camp_ = new();

	[Fact]
	public void HomesAndGroupsThatNobodyBelongsToGo()
	{
		Human guest = camp_.Visit(30, 25);
		guest.MyHome = camp_.Map.CreateHome(guest);
		// The guest's MyHome stays the first home, so this second one belongs to nobody and must
		// go.
		camp_.Map.CreateHome(guest);
		HumanGroup group = camp_.Map.CreateHumanGroup(guest, HumanGroup.TYPE_SYUUDAN);
		camp_.Map.HumanGroupList.Add(new HumanGroup());
		// A group whose only member is null counts as empty, like the one without members above.
		camp_.Map.HumanGroupList.Add(new HumanGroup { Humans = [null!] });
		camp_[30, 26].Layers = [];
		camp_.Map.Clean();
		Assert.Equal([guest.MyHome], camp_.Map.HomeList);
		Assert.Equal([group], camp_.Map.HumanGroupList);
		Assert.Equal(ChipModel.ID_GRASS, camp_[30, 26].ModelId);
		camp_.Map.RemoveHome(guest.MyHome);
		camp_.Map.RemoveHumanGroup(group);
		// Removing the home and the group also clears the guest's own references to them.
		Assert.Equal((null, null), (guest.MyHome, guest.group_));
	}

	[Fact]
	public void AShelfKeepsWhatItHasEarnedWhileItsFloorIsMended()
	{
		GameMap shop = camp_.Shop;
		Building shelf = shop.buildings_.First(b => b.Model.category_ == ChipModel.CATEGORY_03 && b.ModelId != ChipModel.ID_REGI);
		(shelf.tip_, shelf.salesYear_) = (50, 70);
		MapChip chip = (MapChip)shelf.Mapchip;
		// Takes away the floor only; the shelf must still be the same object afterwards, with its
		// earnings.
		chip.Layers = [];
		shop.Clean();
		Assert.Equal((shelf, 50, 70), (chip.Building, shelf.tip_, shelf.salesYear_));
		Assert.Contains(chip.Layers, layer => layer.ModelId == ChipModel.ID_MISE_ZIMEN);
	}

	[Fact]
	public void WallsOfASmallerShopGoWithWhatStandsOnThem()
	{
		GameMap shop = camp_.Shop;
		// Mapchips is indexed by row first, so this is column 17, row 16.
		MapChip bare = shop.Mapchips[16][17];
		MapChip wall = shop.Mapchips[17][17];
		bare.Layers = [];
		wall.PushLayer(WALL, 0);
		shop.Build(60, 17, 17, true);
		shop.Clean();
		// Both the cell without layers and the one with a wall and a facility on it end as plain
		// shop floor.
		Assert.Equal((ChipModel.ID_MISE_ZIMEN, ChipModel.ID_MISE_ZIMEN), (bare.ModelId, wall.ModelId));
		Assert.DoesNotContain(wall.Layers, layer => layer.ModelId == WALL);
	}

	[Fact]
	public void GreenFloorIsOnlyUnderTents()
	{
		GameMap shop = camp_.Shop;
		Building tent = shop.buildings_.Single(b => b.Model.IsTentShopZimen());
		// One cell loses the green floor it needs, and below another gets it without a tent; Clean
		// must correct both in opposite directions.
		tent.Mapchip.Layers = [];
		MapChip alone = shop.Mapchips[20][17];
		shop.Build(ChipModel.ID_TENT_SHOP_ZIMEN, 17, 20, 0, false);
		Assert.Equal(ChipModel.ID_TENT_SHOP_ZIMEN, alone.ModelId);
		shop.Clean();
		Assert.Equal((ChipModel.ID_TENT_SHOP_ZIMEN, ChipModel.ID_MISE_ZIMEN), (tent.Mapchip[0].ModelId, alone.ModelId));
	}
}
