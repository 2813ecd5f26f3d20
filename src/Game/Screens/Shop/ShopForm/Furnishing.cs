/*
 * Handles building and removal in the shop: a new shelf leads on to the choice of its goods, a
 * removal is refused or carried out and paid for, and bare cells get a floor.
 */
using data;
using map;
using map.effect;
using zorva.vessa.type;

namespace form;

// What comes and goes in the shop. What a thing has taken is collected before it goes.
public partial class ShopForm
{
	protected override void OnBuilt(Building facility)
	{
		ChipModel model = facility.Model;
		if (model.type_ == ChipModel.TYPE_SYOUHIN_TANA)
			S.ShopHenkouShitenaiMonth = 0;
		// AskForGoods calls EndEdit once the player has answered, even if he chose nothing.
		if (model.type_ == ChipModel.TYPE_SYOUHIN_TANA || model.category_ == ChipModel.CATEGORY_03 && !model.Check(ChipModel.FLAG_TANA))
			AskForGoods(facility);
	}

	protected override void Remove(MapChip chip)
	{
		if (chip.Building is not Building facility)
			return;
		int price = facility.Model.GetRemovalPrice();
		if (facility.Model.type_ == ChipModel.TYPE_REZI && map_.GetBuildingList2(ChipModel.TYPE_REZI).Count == 1)
			Push(LT("レジは最低1個必要です。"));
		else if (!apdat_.CheckMoney(price))
			Push(LT(Placement.NO_MONEY));
		else
		{
			// Both refusals come before this, so a refused removal changes nothing. The smoke
			// takes its place from the facility's cell and therefore precedes TakeDown.
			BuildBefore();
			facility.PickTip();
			ShowSmoke((MapChip)facility.Mapchip);
			TakeDown(facility);
			apdat_.SubMoney(price);
			EndRemoval();
		}
	}

	protected override ChipModel GetGround(ChipModel model) =>
		model.IsTentShopZimen() ? ChipModel.data[ChipModel.ID_TENT_SHOP_ZIMEN] : ChipModel.Find(model.zimen_);

	protected override void MendGround(MapChip chip)
	{
		// Only a cell without a model is filled, so a floor that is already there stays.
		if (chip.Model == null)
			map_.Build(ChipModel.ID_MISE_ZIMEN, chip.Xi, chip.Yi, false);
	}

	protected override void ShowNew(int x, int y) => MyEffectShop.AddGameAnime(R.Game.EFFECT02, x, y, 0);

	protected override void ShowSmoke(MapChip chip, int wait = 0)
	{
		Point center = chip.GetCenter();
		MyEffectShop.AddSmoke(center.X, center.Y, chip.GetGroundHeight(), wait);
	}
}
