using System;
using System.Linq;
using data;
using main;
using ui;
using zorva.framework.map;
using zorva.vessa.ui;

namespace map;

// What stands still: the ground, and the woods on land that is still to be bought.
public partial class GameMap
{
	/// <summary>A layer that lets the one below it be seen.</summary>
	private const int ID_CLEAR = 273;

	/// <summary>The frame of a terrace's top.</summary>
	private const int TERRACE_TOP = 12;

	/// <summary>In their frames up to this one, the walls of an open shop are lit from within.</summary>
	private const int LIT_WALL = 5;

	/// <summary>From what lies under everything to what lies under the ground.</summary>
	private const int EARTH_DEPTH = -101;

	// The first and the last of the rows along the road, and how they alternate: trees that stand for four cells are drawn in one.
	private const int FIRST_ROAD_ROW = 36;
	private const int LAST_ROAD_ROW = 39;
	private const int LARGE_WOOD_SIZE = 4;

	// The frames of the woods: for four cells, and for one.
	private const int LARGE_WOOD = 1;
	private const int SMALL_WOOD = 11;
	private const int SMALL_WOODS = 8;

	public override void OnStaticRenderMapChip(
		Graphics g, MapChip chip, ChipModel model, int frame, int groundHeight, int floorHeight, Building building)
	{
		if (MyConfig.DRAW_MAPCHIP_STATIC == 0)
			return;
		bool isFine = S.Quality == 1;
		if (IsWallInTheWay(chip, model))
			return;
		// Rivers that flow are drawn in every frame.
		if (IsFlowing(model) && (isFine || !CheckLot(chip.Xi, chip.Yi)))
			return;
		bool isBought = CheckLot2(chip.Xi, chip.Yi);
		if (isBought ? IsCovered(chip, model) : IsOverground(chip, model))
			return;
		if (isFine && (IsShop ? isBought && model.Check(ChipModel.FLAG_LOWEST) : model.Check(ChipModel.FLAG_LOWEST | ChipModel.FLAG_GROUND)))
			DrawRim(g, chip, IsShop ? R.Schip.Shoplstep01B : R.Chip.MapchipEnd);
		if (!isBought && (IsShop || !model.Check(ChipModel.FLAG_LOWEST) || !DrawWoods(g, chip, model, frame, groundHeight, floorHeight)))
			return;
		if (building != null && (building.IsInTheWorks || building.BuildEffectTime > 0 || building.RemoveEffectTime > 0))
			return;

		if (model.type_ == ChipModel.TYPE_SAKA && frame == TERRACE_TOP)
			DrawEarth(g, chip, floorHeight);
		bool isLit = IsShop && !apdat_.closeShop_ && model.id_ == SHOP_WALL && frame <= LIT_WALL;
		PushLight(g, isLit ? WHITE : chip.SurfaceColor);
		g.SetDepth(0);
		if (StayTime.IsNight && isFine && model.type_ == ChipModel.TYPE_SAKA && frame < TERRACE_TOP)
			DrawBank(g, chip, model, frame, groundHeight);
		else if (StayTime.IsNight && IsGround(model))
			model.RenderShading(g, chip, groundHeight, frame, isFine ? ShadeStyles.Point : ShadeStyles.None, 0);
		else
			model.Render(g, chip, groundHeight, frame);
		PopLight(g);
		if (StayTime.IsNight && model.Check(ChipModel.FLAG_LIGHT))
			DrawLamps(g, chip, model, frame, groundHeight);
	}

	/// <summary>Is its picture a cell, on whose corners light falls?</summary>
	private static bool IsGround(ChipModel model) =>
		model.shade_ || model.seb_ is R.Chip.KUKAKU_ZIMEN102 or R.Chip.DANSA00_100 or R.Chip.DANSA00_200 or R.Chip.DANSA00_300;

	/// <summary>Is it water that goes down?</summary>
	private static bool IsFlowing(ChipModel model) => model.id_ is ChipModel.ID_TAKI00 or ChipModel.ID_TAKI01 or ChipModel.ID_KAWA_RANGE;

	/// <summary>Of the grounds on a cell, only the top one is drawn, and that under a clear layer.</summary>
	private static bool IsCovered(MapChip chip, ChipModel model)
	{
		if (!model.Check(ChipModel.FLAG_LOWEST))
			return false;
		bool isCovered = false;
		foreach (Layer layer in chip.Layers)
		{
			if (layer.ModelId == model.id_)
				break;
			isCovered = layer.ModelId != ID_CLEAR && (isCovered || layer.Check(ChipModel.FLAG_LOWEST | ChipModel.FLAG_GROUND));
		}
		return isCovered;
	}

	/// <summary>Land that isn't bought shows its ground, and nothing that lies on it.</summary>
	private static bool IsOverground(MapChip chip, ChipModel model) =>
		chip.Length > 0 && chip[0].ModelId != model.id_
		&& (chip[0].Check(ChipModel.FLAG_LOWEST) || chip.Length > 1 && chip[1].ModelId != model.id_);

	/// <summary>Draws the trees on a cell of the camp that isn't bought.</summary>
	/// <returns>Is its ground to be drawn?</returns>
	private bool DrawWoods(Graphics g, MapChip chip, ChipModel model, int frame, int groundHeight, int floorHeight)
	{
		if (model.type_ is ChipModel.TYPE_MIZU or ChipModel.TYPE_TAKI)
			return true;
		if (model.type_ == ChipModel.TYPE_SAKA)
		{
			if (frame == TERRACE_TOP)
				DrawSmallWood(g, chip, floorHeight);
			return true;
		}
		if (!CheckLot(chip.Xi, chip.Yi))
			return false;
		if (chip.Yi is < FIRST_ROAD_ROW or > LAST_ROAD_ROW)
			DrawSmallWood(g, chip, floorHeight);
		else if (chip.Yi == LAST_ROAD_ROW && chip.Xi % LARGE_WOOD_SIZE == 1)
		{
			int xi = chip.Xi / LARGE_WOOD_SIZE * LARGE_WOOD_SIZE;
			int yi = chip.Yi / LARGE_WOOD_SIZE * LARGE_WOOD_SIZE + 1;
			DrawWood(g, chip, GetDepthLocation(xi, yi, DepthLayer.Normal), groundHeight + floorHeight, LARGE_WOOD);
		}
		return true;
	}

	/// <summary>What has to be cleared away stands in the place of a tree.</summary>
	private static void DrawSmallWood(Graphics g, MapChip chip, int height)
	{
		if (chip.Building is not Building { Model.type_: ChipModel.TYPE_JAMAMONO })
			DrawWood(g, chip, GetDepth(chip), height, SMALL_WOOD + chip.randomId_ % SMALL_WOODS);
	}

	private static void DrawWood(Graphics g, MapChip chip, float depth, int height, int frame)
	{
		PushLight(g, chip.SurfaceColor);
		g.SetDepth(depth);
		R.Chip.Sotogawa00.Draw(g, chip.X, chip.Y - height, frame, ALL_LAYERS);
		PopLight(g);
	}

	/// <summary>Draws the bank of a terrace. It is higher than a cell, so the light of two of its corners falls on upright edges.</summary>
	private void DrawBank(Graphics g, MapChip chip, ChipModel model, int frame, int groundHeight)
	{
		Seb seb = model.GetSeb();
		Sprite bank = seb.Get(frame, 0);
		(float middle, float corner) = (bank.W / 2f, bank.W / 4f);
		(float X, float Y, int Right, int Down)[] corners =
		[
			(middle, 0, 0, 0), (bank.W, corner, 1, 0), (bank.W, bank.H - corner, 1, 0),
			(middle, bank.H, 1, 1), (0, bank.H - corner, 0, 1), (0, corner, 0, 1),
		];
		(float x, float y) = (chip.X + bank.X, chip.Y - groundHeight + bank.Y);
		g.SetDepth(chip.GetDepth(DepthLayer.Under));
		g.PushRenderMode(Graphics.OP_REPL, OPAQUE, 0);
		g.PushBlendMode(Graphics.BLEND_NONE, 0);
		g.DrawPolygons(
			seb.GetImage(bank.TexId),
			[.. corners.SelectMany(at => (float[])[x + at.X, y + at.Y, 0])],
			[.. corners.SelectMany(at => (float[])[bank.U + at.X, bank.V + at.Y])],
			[.. corners.Select(at => (GetChipFromLocation(chip.Xi + at.Right, chip.Yi + at.Down) ?? chip).GetPointColor())],
			[0, 1, 2, 0, 2, 3, 0, 3, 4, 0, 4, 5], null);
		g.PopBlendMode();
		g.PopRenderMode();
	}

	/// <summary>Terraces of any shape may meet. Where their banks leave a gap, there is earth.</summary>
	private static void DrawEarth(Graphics g, MapChip chip, int height)
	{
		PushLight(g, chip.SurfaceColor);
		g.SetDepth(chip.GetDepth(DepthLayer.Under) + EARTH_DEPTH);
		R.Chip.MapchipEnd.Draw(g, chip.X, chip.Y - height, RIM_CORNER, ALL_LAYERS);
		PopLight(g);
	}

	/// <summary>Draws a glow wherever the sprite of a model has a place without a picture. That at the origin stands for nothing.</summary>
	private void DrawLamps(Graphics g, MapChip chip, ChipModel model, int frame, int groundHeight)
	{
		Seb seb = model.GetSeb();
		for (int layer = 0; layer < seb.GetLayersNum(); layer++)
		{
			if (seb.GetSpriteLocal(frame, layer) is not { } place || place[Seb.SP_TEX_ID] != Seb.TEXID_NONE
				|| (place[Seb.SP_TRANS_X], place[Seb.SP_TRANS_Y]) == (0, 0))
				continue;
			int x = place[Seb.SP_TRANS_X] + (Seb.IsFlipFrame(frame) ? SIZE_W : 0);
			// What stands before a wall hides its windows, so they are as deep as the wall is there.
			int along = (x - STEP_X) / STEP_X;
			g.SetDepth(GetDepth(Mapchips[chip.Yi - Math.Max(along, 0)][chip.Xi + Math.Min(along, 0)]) + 1);
			R.Game.Lamp.Draw(g, chip.X + x, chip.Y + place[Seb.SP_TRANS_Y] - groundHeight, 0, ALL_LAYERS);
		}
	}
}
