using data;
using map;
using zorva.vessa.type;

namespace form;

// What may stand where in the shop. Doors stay free, and so does the floor before shelves and registers.
public partial class ShopForm
{
	public override bool _isBuildPossible(ChipModel model, int xi, int yi) =>
		map_.CheckLot2(xi, yi)
		&& map_.GetRezidentRect().Contains(xi, yi)
		&& map_.Mapchips[yi][xi] is { Building: null, Model: { } there } chip
		&& (there.Check(ChipModel.FLAG_TENT_OK) || there.IsBuildEnable())
		&& !IsAtDoor(chip)
		&& IsFree(there);

	public override bool CanReplace(MapChip mc) => mc is { Building: not null, Model: { } model }
		&& map_.CheckLot2(mc.Xi, mc.Yi)
		&& (model.category_ is ChipModel.CATEGORY_03 or ChipModel.CATEGORY_04
			|| model.state_ == ChipModel.STATE_FINDED && model.IsBuildEnable())
		&& IsFree(model);

	/// <summary>It must not stand where others are used, nor have something before it where it is used itself.</summary>
	protected override bool SuitsNeighbors(ChipModel model, int frame, int xi, int yi)
	{
		bool isRegister = model.type_ == ChipModel.TYPE_REZI;
		if (Blocks(xi - 1, yi, Dir.LEFT, isRegister) || Blocks(xi, yi - 1, Dir.UP, isRegister))
			return false;
		if (!isRegister && !(model.category_ == ChipModel.CATEGORY_03
			&& (model.Check(ChipModel.FLAG_TANA) || model.type_ == ChipModel.TYPE_SERVICE_COUNTER)))
			return true;
		return (model.Core.GetRotation(frame) == Dir.LEFT ? GetNeighbor(xi + 1, yi) : GetNeighbor(xi, yi + 1)) == null;
	}

	private bool IsAtDoor(MapChip chip)
	{
		foreach (MapChip near in GetCellsAround(chip, 1))
			if (near.ModelId == GameMap.SHOP_DOOR)
				return true;
		return false;
	}

	/// <summary>Is there something that is used from the next cell?</summary>
	/// <param name="direction">Where it looks if so.</param>
	/// <param name="isRegister">People queue there, so nothing at all may look at it.</param>
	private bool Blocks(int xi, int yi, int direction, bool isRegister) =>
		GetNeighbor(xi, yi) is { } other
		&& other.GetRotation() == direction
		&& (isRegister || other.Model.type_ is ChipModel.TYPE_SYOUHIN_TANA or ChipModel.TYPE_REZI or ChipModel.TYPE_SERVICE_COUNTER
			|| other.Model.Check(ChipModel.FLAG_TANA) && other.GetUsageNodeNum(0) > 0);

	/// <summary>What stands there, unless it is what the player carries.</summary>
	private Building GetNeighbor(int xi, int yi) =>
		map_.GetBuildingFromLocation(xi, yi) is { } other && other != Placed.Facility ? other : null;
}
