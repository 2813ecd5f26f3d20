using data;
using map;
using zorva.vessa.type;

namespace form;

// What the shop sells. Empty shelves and full ones are different models.
public partial class ShopForm
{
	/// <summary>Lets a shelf sell goods. Those that it had go. The screen may be closed.</summary>
	public void SetGoods(Building shelf, UrimonoData goods)
	{
		if (shelf.urimono_ == goods)
			return;
		bool isFull = shelf.IsFullWith(goods);
		(world_, map_) = (apdat_.worldShop_, apdat_.mapShop_);
		ChipModel model = ChipModel.data[goods.targetModel_];
		if (shelf.Model != model)
			shelf = Exchange(shelf, model);
		(shelf.urimono_, shelf.shiire_) = (goods, true);
		shelf.UpdateCombinations();
		map_.ClearCacheValue();
		shelf.SetZaiko(isFull ? shelf.GetZaikoMax() : 0);
		world_.Refresh();
	}

	protected override void Choose()
	{
		if (canvas_.CheckPhysicalKey() && PickTip(world_.Cursor.X, world_.Cursor.Y, TIP_RADIUS))
			(autoPick_, autoPickPosition_, autoPickRadius_) = (true, world_.Cursor, 0);
		else
			base.Choose();
	}

	protected override void Choose(MapChip chip)
	{
		if (chip.Model is not { } model)
			return;
		if (model.category_ == ChipModel.CATEGORY_03 || model.type_ == ChipModel.TYPE_SYOUHIN_TANA)
			Push(SubForm.MakeFacilityInfo(chip), answer =>
			{
				if (answer.result_ == -1)
					return;
				SetGoods((Building)chip.Building, UrimonoData.data[answer.result_]);
				EventData.data[EventData.ID_HAZIMETE_SYOUHIN_HENKOU].CheckAndExecute(null, null);
			});
		else if (model.Check(ChipModel.FLAG_SELECT) && map_.CheckLot2(chip.Xi, chip.Yi) && model.state_ == ChipModel.STATE_FINDED)
			Push(SubForm.MakeFacilityInfo(chip));
	}

	/// <summary>Asks what a new shelf shall sell. The player may leave it empty.</summary>
	private void AskForGoods(Building shelf) =>
		Push(SubForm.MakeGoodsList((MapChip)shelf.Mapchip), answer =>
		{
			if (answer.result_ != -1)
				SetGoods(shelf, UrimonoData.data[answer.result_]);
			EndEdit();
		});

	/// <summary>Puts a shelf of another model in the place of one, with what that has sold so far.</summary>
	private Building Exchange(Building old, ChipModel model)
	{
		old.PickTip();
		Location loc = new(old.xi_, old.yi_, 0);
		int frame = model.Core.GetRotationFrame(old.GetRotation());
		TakeDown(old);
		PutUp(model, loc, frame);
		Building shelf = map_.GetBuildingFromLocation(loc.Xi, loc.Yi);
		(shelf.salesMonth_, shelf.salesYear_) = (old.salesMonth_, old.salesYear_);
		(shelf.salesNumMonth_, shelf.salesNumYear_) = (old.salesNumMonth_, old.salesNumYear_);
		return shelf;
	}
}
