using data;
using game;
using main;
using ui;
using zorva.framework.map;
using zorva.vessa.type;
using zorva.vessa.ui;

namespace map;

// What is drawn in every frame: water and whatever stands on the ground.
public partial class GameMap
{
	/// <summary>By how much facilities are brighter than their cell.</summary>
	private static readonly int FACILITY_LIGHT = Graphics.GetColorOfRGB(64, 64, 64);

	/// <summary>How strongly what can't be used is drawn, of 255, and the shop while it is closed.</summary>
	private const int USELESS = 192;
	private const int CLOSED = 128;

	/// <summary>How many frames of the screen the pictures of water and ponds last.</summary>
	private const int WATER_TIME = 10;
	private const int PONDS = 2;

	// From a tent's usual frame to that in which somebody sleeps, and to that in snow, which lies before the usual one if it is turned.
	private const int LIT_TENT = 1;
	private const int SNOWY_TENT = 2;

	/// <summary>Right above the ground.</summary>
	private const int WATER_DEPTH = 1;

	private const int WAVES = 4;
	private const int WAVE_FRAMES = 10;
	private const int FALLS = 3;

	/// <summary>The water of the camp moves with its screen.</summary>
	private static int WaterTime => apdat_.frmGame_.draw_ / WATER_TIME;

	public override void OnDynamicRenderMapChip(
		Graphics g, MapChip chip, ChipModel model, int frame, int groundHeight, int floorHeight, Building building)
	{
		if (MyConfig.DRAW_MAPCHIP_DYNAMIC == 0)
			return;
		if (!CheckLotLimit(chip.Xi, chip.Yi) || IsWallInTheWay(chip, model))
			return;
		bool isFine = S.Quality == 1;
		if (IsFlowing(model) && !isFine)
			return;
		bool isWater = model.type_ is ChipModel.TYPE_MIZU or ChipModel.TYPE_TAKI;
		if (isFine && model.Check(ChipModel.FLAG_LOWEST) && (isWater || IsSea(model)))
			DrawRim(g, chip, R.Chip.MapchipEnd);
		bool isBought = CheckLot2(chip.Xi, chip.Yi);
		if (!isBought && !isWater && (model.type_ != ChipModel.TYPE_JAMAMONO || chip.Check(ChipModel.FLAG_LOWEST)))
			return;
		if (!IsSeen(chip, model, groundHeight + floorHeight))
			return;

		if (building != null && isBought)
			DrawMarks(g, chip, model, groundHeight, floorHeight, building);
		bool isDark = IsShop && apdat_.closeShop_ && CheckShopLot(chip.Xi, chip.Yi);
		if (isDark)
			g.PushRenderMode(Graphics.OP_REPL, CLOSED, 0);
		g.SetDepth(0);
		frame = GetShownFrame(chip, model, frame, building);
		if (isWater || IsSea(model))
			DrawWater(g, chip, model, frame, groundHeight);
		else
			DrawModel(g, chip, model, frame, groundHeight, building);
		if (building != null)
			DrawSigns(g, chip, model, groundHeight + floorHeight, building);
		if (isDark)
			g.PopRenderMode();
	}

	private static bool IsSea(ChipModel model) => model.id_ is ChipModel.ID_UMI or ChipModel.ID_NAMIUCHIGIWA;

	/// <summary>Is anything of a model in view? Some that stands on it or moves may be larger than its picture.</summary>
	private bool IsSeen(MapChip chip, ChipModel model, int height)
	{
		if (model.GetSeb() is not { } seb)
			return true;
		Rect size = seb.GetBRect();
		return World.Camera.CheckHitRect(
			chip.X + size.X, chip.Y + size.Y - height - SIZE_H, size.Width * 1.5f, size.Height * 1.5f + 2 * SIZE_H);
	}

	/// <summary>Somebody who sleeps has a lamp in his tent. Doors open by themselves, ponds have waves, and few stumps are alike.</summary>
	private int GetShownFrame(MapChip chip, ChipModel model, int frame, Building building)
	{
		if (model.type_ == ChipModel.TYPE_JAMAMONO)
			return chip.randomId_ % model.GetSeb().GetMaxFrame();
		if (model.type_ == ChipModel.TYPE_ZIDOU_DOOR)
			return Seb.GetFlipFrame(GetDrawZidouDoorFrame(), Seb.IsFlipFrame(frame));
		if (model.id_ == ChipModel.ID_MIZUUMI)
			return frame + WaterTime % PONDS;
		if (IsShop || model.type_ != ChipModel.TYPE_TENT)
			return frame;
		if (Resource.loadedChipResourceSeason_ == GameCalender.SEASON_WINTER)
			frame += frame > SNOWY_TENT ? -SNOWY_TENT : SNOWY_TENT;
		bool isAsleep = !model.IsTarp() && StayTime.IsNight && building?.GetHome()?.Owner?.state_ == Human.STATE_SLEEP;
		return isAsleep ? frame + LIT_TENT : frame;
	}

	private void DrawModel(Graphics g, MapChip chip, ChipModel model, int frame, int groundHeight, Building building)
	{
		if (building == null)
		{
			DrawLit(g, chip, model, frame, groundHeight, null);
			return;
		}
		// Nothing can be seen of a site's tent before it comes.
		if (!IsShop && model.type_ == ChipModel.TYPE_TENT && building.TentState == Building.TENT_STATE.NONE)
			return;
		bool isChanging = building.IsInTheWorks || building.BuildEffectTime > 0 || building.RemoveEffectTime > 0;
		bool isUseless = building.IsJamamono() || building.michiganai_ && model.IsVisit();
		if (!isChanging && !isUseless)
		{
			DrawLit(g, chip, model, frame, groundHeight, building);
			if (StayTime.IsNight && model.Check(ChipModel.FLAG_LIGHT))
				DrawLamps(g, chip, model, frame, groundHeight);
		}
		PushLight(g, chip.SurfaceColor);
		if (isChanging)
			DrawWorks(g, chip, model, frame, groundHeight, building);
		else if (isUseless)
		{
			g.PushRenderMode(Graphics.OP_REPL, USELESS, 0);
			model.Render(g, chip, groundHeight, frame);
			g.PopRenderMode();
		}
		PopLight(g);
		if (isChanging)
			return;
		// The night doesn't darken what burns.
		PushLight(g, model.lightPointColor_ != 0 || chip.SurfaceColor == WHITE ? WHITE : chip.GetSurfaceColor(FACILITY_LIGHT));
		building.RenderObjects(g, groundHeight, frame);
		PopLight(g);
	}

	/// <summary>In the shop, a tent shows which one is for sale.</summary>
	private static ChipModel GetShownModel(ChipModel model, Building building) =>
		model.id_ == ChipModel.ID_TENT_URIBA ? building?.urimono_?.GetChipModel(0) ?? model : model;

	/// <summary>Facilities are brighter than the ground, those with a light of their own above all.</summary>
	private static void DrawLit(Graphics g, MapChip chip, ChipModel model, int frame, int groundHeight, Building building)
	{
		int light = model.lightEmissiveColor_ != 0 ? model.lightEmissiveColor_ : FACILITY_LIGHT;
		GetShownModel(model, building).RenderShading(g, chip, groundHeight, frame, ShadeStyles.Surface, light);
	}

	private void DrawWater(Graphics g, MapChip chip, ChipModel model, int frame, int groundHeight)
	{
		Seb[] sprites = model.GetResource().seb;
		int seb = model.GetSebId();
		(int x, int y) = (chip.X, chip.Y - groundHeight);
		PushLight(g, chip.SurfaceColor);
		g.SetDepth(GetDepth(chip));
		switch (model.type_)
		{
			case ChipModel.TYPE_MIZU:
				// It lies as flat as the ground below it: nobody on the shore loses his feet or his float.
				g.SetDepth(WATER_DEPTH);
				sprites[seb + WaterTime % 2].Draw(g, x, y, frame, ALL_LAYERS);
				break;
			case ChipModel.TYPE_TAKI:
				int fall = WaterTime % FALLS;
				sprites[seb].Draw(g, x, y, fall, ALL_LAYERS);
				bool isLeft = model.id_ == ChipModel.ID_TAKI00;
				if (chip.GetTonari2(isLeft ? Dir.DOWN : Dir.RIGHT) is not { } foot)
					break;
				g.SetDepth(GetDepth(foot) + 1);
				(isLeft ? R.Chip.Kawanami0 : R.Chip.Kawanami1).Draw(g, foot.X, foot.Y - groundHeight, fall, ALL_LAYERS);
				break;
			default:
				sprites[seb].Draw(g, x, y, frame + WAVE_FRAMES * (WaterTime % WAVES), ALL_LAYERS);
				break;
		}
		PopLight(g);
	}
}
