using System;
using System.Linq;
using data;
using game;
using zorva.framework.map;
using zorva.vessa.type;
using zorva.vessa.util;

namespace map;

// What has to be put in order after the player's changes.
public partial class GameMap
{
	// The wall of the shop, with the flower boxes on its open sides, and the floor behind its door.
	public const int SHOP_WALL = 359;
	public const int SHOP_DOOR = 363;

	/// <summary>Drops the groups and homes that nobody belongs to, and mends the ground.</summary>
	public void Clean()
	{
		int groups = HumanGroupList.RemoveAll(static group => !group.Humans.Exists(static human => human != null));
		Log.Info($"##### REMOVE  GROUP {groups}");
		Human[] humans = GetObjects<Human>();
		int homes = HomeList.RemoveAll(home => !humans.Any(human => human.MyHome == home));
		Log.Info($"##### REMOVE  HOME {homes}");
		if (IsShop)
			MendFloor();
		else
			MendMeadow();
	}

	private void MendMeadow()
	{
		foreach (MapChip[] row in Mapchips)
			foreach (MapChip chip in row)
				if (chip.Model == null)
					Lay(ChipModel.ID_GRASS, chip, "#### 修復 地面 ");
	}

	private void MendFloor()
	{
		Rect floor = GetRezidentRect();
		for (int yi = floor.Top; yi < floor.Bottom; yi++)
			for (int xi = floor.Left; xi < floor.Right; xi++)
				MendFloor(Mapchips[yi][xi]);
	}

	/// <summary>Facilities stay on the floor that is mended under them. Only those in the way of a wall go with it.</summary>
	private void MendFloor(MapChip chip)
	{
		if (chip.Building is Building lost && Mapchips[lost.yi_][lost.xi_].Building == null)
		{
			Log.Info("#### ERROR ");
			Replace(chip.Xi, chip.Yi, lost.xi_, lost.yi_, lost.Frame);
		}
		bool hasWall = HasLayer(chip, SHOP_WALL);
		if (hasWall && chip.Building != null)
			Destruct(chip);
		if (hasWall || !HasLayer(chip, ChipModel.ID_MISE_ZIMEN, ChipModel.ID_TENT_SHOP_ZIMEN, SHOP_DOOR))
		{
			chip.Layers = [];
			Lay(ChipModel.ID_MISE_ZIMEN, chip, "#### 修復 地面 A ");
			if (chip.Building != null && chip.Model.IsTentShopZimen())
				Build(ChipModel.ID_TENT_SHOP_ZIMEN, chip.Xi, chip.Yi, 0, false);
		}
		if (chip is not { Building: null, Layers: [{ ModelId: ChipModel.ID_TENT_SHOP_ZIMEN }, ..] })
			return;
		Log.Info("#### 緑の地面削除 ");
		Destruct(chip);
	}

	private void Lay(int modelId, MapChip chip, string note)
	{
		Log.Info($"{note}{chip.Xi} {chip.Yi}");
		Build(modelId, chip.Xi, chip.Yi, false);
	}

	private static bool HasLayer(MapChip chip, params ReadOnlySpan<int> models)
	{
		foreach (Layer layer in chip.Layers)
			if (models.Contains(layer.ModelId))
				return true;
		return false;
	}
}
