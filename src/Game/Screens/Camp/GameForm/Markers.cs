using System.Collections.Generic;
using System.Linq;
using data;
using game;
using map;
using R;
using ui;
using zorva.vessa.type;
using zorva.vessa.ui;

namespace form;

// Marks on the cells of the camp.
public partial class GameForm
{
	/// <summary>What falls with the terrace that is being removed, and for which rectangle that was found.</summary>
	private MapChip[] falling_ = [];
	private (Location From, Location To, int Model) fallingRange_;

	protected override bool CanEdit(MapChip chip) =>
		IsPicking && GetPlot(chip) is { } plot ? plot != map_.syoutaiKukaku_ : base.CanEdit(chip);

	/// <summary>Stepping stones and bridges go to few places, so all of them are shown.</summary>
	protected override void DrawPlaces(Graphics g)
	{
		if (Placed.Model.id_ is not (ChipModel.ID_IWABA or ChipModel.ID_HASHI))
			return;
		foreach (MapChip[] row in map_.Mapchips)
			foreach (MapChip chip in row)
				if (_isBuildPossible(Placed.Model, chip.Xi, chip.Yi) && HasPlace(chip.Xi, chip.Yi))
					DrawFrame(g, chip.Xi, chip.Yi, FRAME_PLACE);
	}

	/// <summary>Marks the border of a site.</summary>
	/// <param name="blue">Else in red.</param>
	public void DrawKukakuRange(Graphics g, Kukaku kukaku, bool blue) =>
		DrawMapChipRange(g, GetCells(kukaku), map_.GetCellHeight(kukaku.Xi, kukaku.Yi), blue);

	/// <summary>Shows how far facilities please the guests of the site that is being placed.</summary>
	public void DrawKukakuRange2(Graphics g)
	{
		Location cell = GetCursorLocation();
		KukakuData.DrawMapChipRange(
			g, cell.Xi, cell.Yi, map_.GetCellHeight(cell.Xi, cell.Yi), true, Placed.Plot.GetWidthNum(), Placed.Plot.GetHeightNum(),
			Placed.Plot.kukakuKoukaRange_);
	}

	protected override void DrawCombinationRange(Graphics g, Location cell)
	{
		if (IsEditingPlot)
			DrawKukakuRange2(g);
		else
			base.DrawCombinationRange(g, cell);
	}

	/// <summary>Scenery makes others more pleasant, and more popular in its seasons.</summary>
	protected override void DrawBonuses(Graphics g, int x, int y)
	{
		const int UP = 0;
		if (Placed.Model.category_ != ChipModel.CATEGORY_00)
			return;
		if (Placed.Model.seasonFlag_ == 0)
		{
			Com.IconParaKenchiku.DrawAnchor(g, x, y, ChipModel.PARAM1, Graphics.ANCHOR_RIGHT);
			AppDraw.DrawUpDown(g, x + 1, y, UP, Graphics.ANCHOR_LEFT);
			return;
		}
		AppDraw.DrawSeasonFlag(g, x - 2 * AppDraw.ICON_SEASON_W, y + 16, Placed.Model.seasonFlag_);
		Com.IconParaKenchiku.DrawAnchor(g, x - 9, y, ChipModel.PARAM0, Graphics.ANCHOR_RIGHT);
		Com.IconParaKenchiku.DrawAnchor(g, x, y, ChipModel.PARAM1, Graphics.ANCHOR_CENTER);
		AppDraw.DrawUpDown(g, x + 9, y, UP, Graphics.ANCHOR_LEFT);
	}

	/// <summary>Terraces take along what is higher beside them.</summary>
	protected override void DrawRange(Graphics g)
	{
		base.DrawRange(g);
		if (state_ != STATE_DESTRUCT || Placed.Corner.IsEmpty || Placed.Model is not { type_: ChipModel.TYPE_SAKA } step)
			return;
		(Location, Location, int) range = (Placed.Corner, GetCursorLocation(), step.id_);
		if (range != fallingRange_)
		{
			List<MapChip> cells = GetBuildRange();
			falling_ = [.. GetAffected(map_.TraverseDestructSakaChip(cells, step)).Except(cells)];
			fallingRange_ = range;
		}
		foreach (MapChip chip in falling_)
			DrawFrame(g, chip.Xi, chip.Yi, FRAME_FALLING);
	}

	/// <summary>The cells of a site.</summary>
	private static Rect GetCells(Kukaku plot) => new(plot.Left, plot.Top, plot.Width, plot.Height);
}
