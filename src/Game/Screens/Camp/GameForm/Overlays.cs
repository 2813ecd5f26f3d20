using data;
using game;
using map;
using R;
using ui;
using zorva.framework.util;
using zorva.vessa.type;
using zorva.vessa.ui;

namespace form;

// What the camp has to tell on its map: what is being strengthened, which sites nobody can reach, and what all of them offer.
public partial class GameForm
{
	/// <summary>How long things stay up and down that hop.</summary>
	private const int HOP = 10;

	private Balloon NoWay => field ??= new Balloon("道がない", Paper.WARNING);

	protected override void DrawNotes(Graphics g)
	{
		foreach (Building facility in map_.buildings_)
			if (facility.Model.time_ != ChipModel.IDLE)
				DrawStrengthening(g, facility);
		foreach (Kukaku plot in map_.KukakuList)
			if (plot.IsMichiganai())
				DrawNoWay(g, plot);
		if (IsEditing)
			DrawLandToBuy(g);
		if (showBuildInfo_ || state_ == STATE_SELECT_SYOUTAIKYAKU)
			foreach (Kukaku plot in map_.KukakuList)
				DrawOffer(g, plot);
		if (map_ is { syoutai_: not null, syoutaiKukaku_: { } reserved, syoutaiHuman_: null })
			DrawReservation(g, reserved);
	}

	protected override void DrawChosen(Graphics g, MapChip chip)
	{
		if (GetPlot(chip) is { } plot)
		{
			g.PushRenderMode(Graphics.OP_ADD, 222, 33);
			g.PushDepthOffset(FAR);
			DrawKukakuRange(g, plot, true);
			g.PopDepthOffset();
			g.PopRenderMode();
			return;
		}
		if (state_ != STATE_MAIN)
			return;
		base.DrawChosen(g, chip);
		if (chip.Building is Building { ModelId: ChipModel.ID_CAMPFIRE } fire)
			KukakuData.DrawWalkRange(
				g, fire.xi_, fire.yi_, chip.GetFloorHeight(), fire.Footprint.Width, fire.Footprint.Height,
				fire.GetCombinationBonus(CombinationData.CHIP_PARAM_TYPE10));
	}

	/// <summary>All facilities of a model are strengthened at once.</summary>
	private void DrawStrengthening(Graphics g, Building facility)
	{
		ChipModel model = facility.Model;
		var chip = (MapChip)facility.Mapchip;
		int rows = model.GetHeightNum();
		int y = chip.Y + GameMap.STEP_Y * (rows - 1) - chip.GetFloorHeight() - GameMap.SIZE_H * rows;
		g.SetDepth(GetDepth(chip.Xi, chip.Yi) + FRONT);
		AppDraw.DrawStrengtheningGauge(g, chip.X + GameMap.STEP_X, y, model);
	}

	private void DrawNoWay(Graphics g, Kukaku plot)
	{
		Point middle = plot.GetCenter();
		NoWay.Draw(g, middle.X, middle.Y - GameMap.STEP_Y - frame_ / HOP % 2);
	}

	private void DrawLandToBuy(Graphics g)
	{
		for (int yi = 0; yi < map_.Height; yi++)
		{
			for (int xi = 0; xi < map_.Width; xi++)
			{
				if (!map_.CheckLot(xi, yi) || map_.CheckLot2(xi, yi))
					continue;
				Point cell = map_.GetCellPosition(xi, yi);
				if (world_.Camera.CheckHitRect(cell.X, cell.Y - map_.GetCellHeight(xi, yi), GameMap.SIZE_W, GameMap.SIZE_H))
					DrawFrame(g, xi, yi, FRAME_LAND);
			}
		}
	}

	/// <summary>Shows how popular a site is, and how pleasant.</summary>
	private void DrawOffer(Graphics g, Kukaku plot)
	{
		const int WIDTH = 88;
		const int ABOVE = 40;
		const int COLUMN = 40;
		MapChip anchor = map_.Mapchips[plot.Yi][plot.Xi];
		bool isUp = AppData.DrawFrame / HOP % 2 != 0;
		if (!isUp)
			KukakuData.DrawWalkRange(g, plot.Xi, plot.Yi, anchor.GetFloorHeight(), plot.Width, plot.Height, 0);
		// In front of all frames. Where sites lie close together, that of the chosen one covers the others.
		bool isChosen = GetCursorChip()?.GetKukaku() == plot;
		g.SetDepth((isChosen ? GetDepth(map_.Width - 1, map_.Height - 1) : GetDepth(plot.Xi, plot.Yi)) + ABOVE_ALL);
		Point middle = plot.GetCenterPoint();
		Rect plate = AppDraw.DrawFukiBtmBar(g, middle.X - WIDTH / 2, middle.Y - ABOVE + (isUp ? 0 : 1), WIDTH);
		for (int p = ChipModel.PARAM0; p <= ChipModel.PARAM1; p++)
		{
			int x = plate.Left + 31 + COLUMN * p;
			Com.IconParaKenchiku.Draw(g, x - 27, plate.Top + 2, p, -1);
			GraphicsUtil.DrawNumImage(g, Num.NumYellow, plot.GetParam(p), x, plate.Top + 5, 0, Graphics.ANCHOR_CENTER);
		}
	}

	/// <summary>A guest on a tour is going to stay there.</summary>
	private static void DrawReservation(Graphics g, Kukaku plot)
	{
		const int ABOVE = 24;
		Point middle = plot.GetCenterPoint();
		g.SetColor(Paper.WORD);
		g.DrawStringBold(
			LT("予約"), middle.X, middle.Y - middle.H - ABOVE - AppData.DrawFrame / HOP % 2, GUtil.COLOR_WHITE,
			Graphics.ANCHOR_CENTER | Graphics.ANCHOR_MIDDLE);
	}
}
