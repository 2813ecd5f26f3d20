using data;
using map;
using R;
using zorva.vessa.ui;

namespace ui;

// Facilities as they stand on the camp, with the ground below them.
public static partial class AppDraw
{
	/// <summary>What a slope looks like when it isn't part of a hill.</summary>
	private const int SLOPE = 7;

	/// <summary>The flames and the smoke of fires, among the pictures of the map.</summary>
	private const int SEB_CAMPFIRE_FLAMES = 59;

	/// <summary>The frame in which a balloon has its basket.</summary>
	private const int BASKET = 2;

	/// <summary>The model that is shown for another.</summary>
	public static ChipModel GetShownModel(ChipModel model) => model.type_ == ChipModel.TYPE_SAKA ? ChipModel.data[SLOPE] : model;

	/// <summary>How far below the middle of a picture a model's last cell is.</summary>
	public static int GetModelDrop(ChipModel model) => 6 * System.Math.Max(model.sizeWidth_, model.sizeHeight_) - 1;

	/// <summary>How far all that <see cref="DrawModel"/> draws rises above the upper edge of a model's last cell.</summary>
	public static int GetModelHeight(ChipModel model, int frame)
	{
		if (model.Core.GetSeb() is not { } picture)
			return 0;
		int top = picture.GetBRect(frame == -1 ? model.frame_ : frame).Y;
		int more = model.id_ switch
		{
			ChipModel.ID_KIKYUU => picture.GetBRect(BASKET).Y,
			ChipModel.ID_CAMPFIRE => Chip.seb[SEB_CAMPFIRE_FLAMES].GetBRect().Y,
			_ => 0,
		};
		return -System.Math.Min(top, more);
	}

	/// <summary>How wide a model is without its ground.</summary>
	public static int GetModelWidth(ChipModel model, int frame) =>
		model.Core.GetSeb()?.GetBRect(frame == -1 ? model.frame_ : frame).Width ?? 1;

	/// <summary>Draws a facility on its ground.</summary>
	/// <param name="x">The middle of its last cell, as the next one.</param>
	/// <param name="frame">-1 as it usually is.</param>
	/// <param name="smoke">Does a fire smoke?</param>
	public static void DrawModel(Graphics g, ChipModel model, int frame, int x, int y, bool smoke = true)
	{
		frame = model.type_ == ChipModel.TYPE_CAMP_YOUHIN ? 0 : frame == -1 ? model.frame_ : frame;
		ChipModel ground = GetGround(model, out bool tiled);
		if (tiled)
			DrawTiles(g, model, x, y);
		Draw(model, frame);
		if (model.id_ == ChipModel.ID_KIKYUU)
			Draw(model, BASKET);
		else if (model.id_ == ChipModel.ID_CAMPFIRE)
			Chip.seb[SEB_CAMPFIRE_FLAMES].Draw(g, x - GameMap.STEP_X, y, 0, -1);
		else if (model.id_ == ChipModel.ID_TAKIBI && smoke)
			Chip.seb[ChipModel.SEB_TAKIBI_KEMURI].Draw(g, x - GameMap.STEP_X, y, 0, -1);

		void Draw(ChipModel model, int frame) =>
			model.Draw(g, x, y, 0, frame, AppData.GetInstance().map_, Graphics.ANCHOR_CENTER, ground);
	}

	/// <summary>What a facility stands on. Null for nothing.</summary>
	/// <param name="tiled">Has it a ground of its own, cell by cell?</param>
	private static ChipModel GetGround(ChipModel model, out bool tiled)
	{
		tiled = false;
		if (model.IsTentShopZimen())
			return ChipModel.data[ChipModel.ID_TENT_SHOP_ZIMEN];
		if (model.category_ is ChipModel.CATEGORY_03 or ChipModel.CATEGORY_04)
			return ChipModel.data[ChipModel.ID_MISE_ZIMEN];
		if (model.Check(ChipModel.FLAG_LOWEST) || model.id_ == ChipModel.ID_MICHI || model.type_ == ChipModel.TYPE_MIZU)
			return null;
		if (model.id_ is ChipModel.ID_IWABA or ChipModel.ID_IWA or ChipModel.ID_HASHI)
			return ChipModel.data[ChipModel.ID_KAWA];
		tiled = model.id_ != ChipModel.ID_CAMP_KYOUSITSU && model.zimen_ != -1;
		return tiled ? null : ChipModel.data[ChipModel.ID_GRASS];
	}

	/// <summary>From the farthest cell to the nearest.</summary>
	private static void DrawTiles(Graphics g, ChipModel model, int x, int y)
	{
		bool lawn = model.id_ == ChipModel.ID_CAMPFIRE;
		ChipModel tile = ChipModel.data[lawn ? ChipModel.ID_GRASS : model.zimen_];
		(int width, int height) = (model.GetWidthNum(), model.GetHeightNum());
		x += lawn ? 0 : 12 * width.CompareTo(height);
		for (int yi = height - 1; yi >= 0; yi--)
		{
			for (int xi = width - 1; xi >= 0; xi--)
			{
				int frame = lawn ? 0 : model.GetGroundFrame(xi, yi, true);
				if (frame != -1)
				{
					tile.Draw(
						g, x + (yi - xi) * GameMap.STEP_X, y - (xi + yi) * GameMap.STEP_Y, 0, frame, AppData.GetInstance().map_,
						Graphics.ANCHOR_CENTER, null);
				}
			}
		}
	}
}
