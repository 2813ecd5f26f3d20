/*
 * Holds the rules for what may be built, moved or laid out on a cell. _isBuildPossible judges a
 * single cell for a model, and GetModelFor and DrawPlaces rely on it too. While a site is being
 * placed, IsAllowed turns to IsPlotPossible instead, which checks the cells the site would cover
 * through HasRoomForPlot.
 */
using data;
using game;
using map;

namespace form;

// What may stand where on the camp.
public partial class GameForm
{
	// The frames of a terrace's straight edges, up which ways can go and down which water can fall.
	private const int EDGE_LEFT = 0;
	private const int EDGE_RIGHT = 3;

	public override bool _isBuildPossible(ChipModel model, int xi, int yi)
	{
		// The lot is checked first, so that Mapchips isn't indexed for a cell that CheckLot2
		// refuses.
		if (!map_.CheckLot2(xi, yi) || map_.Mapchips[yi][xi] is not { Model: { } there } chip)
			return false;
		// This has to come before the switch, whose first arm refuses water to all other models.
		if (model.id_ is ChipModel.ID_IWABA or ChipModel.ID_HASHI)
			return there.type_ == ChipModel.TYPE_MIZU;
		// Terraces are raised whatever stands there.
		bool isTerrace = model.Check(ChipModel.FLAG_2MASU);
		// The first arm that fits decides, so their order matters. A way on a slope in frame 0 is
		// allowed; in frame 1, if that isn't flat, it is refused.
		return there switch
		{
			{ type_: ChipModel.TYPE_MIZU or ChipModel.TYPE_TAKI } => false,
			{ type_: ChipModel.TYPE_SAKA } when model.type_ != ChipModel.TYPE_SAKA =>
				chip.Frame is EDGE_LEFT or EDGE_RIGHT
					? model.id_ is ChipModel.ID_MICHI or ChipModel.ID_KAWA_RANGE or ChipModel.ID_KAIDAN
					: GameMap.IsFlat(chip) && model.id_ != ChipModel.ID_KAIDAN,
			{ type_: ChipModel.TYPE_SAKA } when model == ChipModel.GetDansaModel(chip.GetFloorHeight()) && model.GetPreviousDansaModel() == there
				&& !GameMap.IsFlat(chip) => false,
			{ id_: ChipModel.ID_MICHI2 } => true,
			{ type_: ChipModel.TYPE_MICHI, id_: not ChipModel.ID_MICHI } => false,
			_ when IsGivingWay(there) => true,
			_ when there == model && !isTerrace => model.Check(ChipModel.FLAG_ROAD),
			_ => (chip.Building == null || isTerrace) && !chip.IsOnKukaku() && IsFree(there)
				&& (!isTerrace || there.Check(ChipModel.FLAG_TENT_OK | ChipModel.FLAG_BUILD_ENABLE)),
		};
	}

	public override bool CanReplace(MapChip mc) => mc is { Building: not null, Model: { state_: ChipModel.STATE_FINDED } model }
		&& map_.CheckLot2(mc.Xi, mc.Yi)
		&& map_.GetKukaku(mc.Xi, mc.Yi, true) == null
		&& !map_.IsSyoutaiKukaku(mc)
		&& model.type_ != ChipModel.TYPE_JAMAMONO
		&& model.IsBuildEnable()
		&& IsFree(model);

	protected override bool IsAllowed(MapChip chip) => IsEditingPlot ? IsPlotPossible(chip) : base.IsAllowed(chip);

	/// <summary>Did visitors put it up, who don't mind when it goes?</summary>
	private static bool IsGivingWay(ChipModel model) => model.IsTarp() || model.IsSeisakubutsu();

	/// <summary>May the site that is being placed have its anchor there?</summary>
	private bool IsPlotPossible(MapChip anchor)
	{
		(int left, int top) = (anchor.Xi - Placed.Plot.GetWidthNum() + 1, anchor.Yi - Placed.Plot.GetHeightNum() + 1);
		// The anchor is the bottom right cell: 3 wide and 2 high at (10, 8) gives left 8 and top
		// 7, so six cells are looked at.
		if (!map_.CheckLot2(anchor.Xi, anchor.Yi) || !map_.CheckLot2(left, top))
			return false;
		// Cells of the site being moved pass without a look at their ground, so it can shift by a
		// single cell and overlap its old place.
		Kukaku carried = Placed.Site;
		for (int yi = top; yi <= anchor.Yi; yi++)
			for (int xi = left; xi <= anchor.Xi; xi++)
				if (map_.GetKukaku(xi, yi, false) is { } plot ? plot != carried : !HasRoomForPlot(map_.Mapchips[yi][xi]))
					return false;
		return true;
	}

	/// <summary>
	/// A building may be there only if it gives way; bare ground must be flat, and fit for a tent
	/// or a plain way.
	/// </summary>
	private static bool HasRoomForPlot(MapChip chip) => chip.Model is { } model && (chip.Building != null
		? IsGivingWay(model)
		: GameMap.IsFlat(chip) && (model.Check(ChipModel.FLAG_TENT_OK) || model.id_ == ChipModel.ID_MICHI));
}
