using System.Collections.Generic;
using data;
using R;
using ui;
using zorva.vessa.type;
using zorva.vessa.ui;

namespace form;

// Marks on the floor of the shop.
public partial class ShopForm
{
	private const int ICON_WIDTH = 16;

	/// <summary>What the model that is being placed does for its neighbours, by <c>CombinationData.CHIP_PARAM_*</c>.</summary>
	private (ChipModel Model, int[] Types) bonuses_;

	/// <summary>A tent is carried as it is on show.</summary>
	protected override ChipModel GhostModel =>
		Placed.Model.id_ == ChipModel.ID_TENT_URIBA && Placed.Facility?.urimono_?.GetChipModel(0) is { } tent ? tent : Placed.Model;

	/// <summary>There is little room, so all cells are shown that the model could cover.</summary>
	protected override void DrawPlaces(Graphics g)
	{
		Rect floor = map_.GetRezidentRect();
		for (int yi = floor.Top; yi < floor.Bottom; yi++)
			for (int xi = floor.Left; xi < floor.Right; xi++)
				if (HasPlace(xi, yi))
					DrawFrame(g, xi, yi, FRAME_PLACE, 1);
	}

	/// <summary>Shelves do nothing for others.</summary>
	protected override void DrawCombinationRange(Graphics g, Location cell)
	{
		if (Placed.Model.category_ != ChipModel.CATEGORY_03 && Placed.Model.id_ != ChipModel.ID_ZAIKOOKIBA)
			base.DrawCombinationRange(g, cell);
	}

	protected override void DrawBonuses(Graphics g, int x, int y)
	{
		const int UP = 0;
		const int STOCK = 4;
		if (bonuses_.Model != Placed.Model)
			bonuses_ = (Placed.Model, GetBonuses(Placed.Model));
		if (bonuses_.Types.Length == 0)
			return;
		if (Placed.Model.seasonFlag_ != 0)
			AppDraw.DrawSeasonFlag(g, x - 2 * AppDraw.ICON_SEASON_W, y + 16, Placed.Model.seasonFlag_);
		x -= (Com.UpDown.GetBRect(UP).Width + ICON_WIDTH * bonuses_.Types.Length) / 2;
		foreach (int type in bonuses_.Types)
		{
			if (type == CombinationData.CHIP_PARAM_TYPE5)
				Body.Bag01.DrawAnchor(g, x, y, 0, Graphics.ANCHOR_LEFT);
			else if (type == CombinationData.CHIP_PARAM_TYPE6)
				Com.IconUnder.DrawAnchor(g, x, y, STOCK, Graphics.ANCHOR_LEFT);
			else
				Com.IconParaKenchiku.DrawAnchor(g, x, y, type, Graphics.ANCHOR_LEFT);
			x += ICON_WIDTH;
		}
		AppDraw.DrawUpDown(g, x, y, UP, Graphics.ANCHOR_LEFT);
	}

	private static int[] GetBonuses(ChipModel model)
	{
		SortedSet<int> types = [];
		foreach (CombinationData row in CombinationData.data)
			if (row?.GetChipModels(0).Contains(model) == true)
				types.Add(row.bonusType_);
		return [.. types];
	}
}
