/*
 * Decides what each cell gets when ways, water or terraces are laid. GetModelFor picks a model for
 * a cell, or null, and CanLay uses it to see whether buildings would be lost. MakeRoom strips a
 * cell, Lay turns the edges of terraces into stairs or waterfalls, and OnLaid shows what new water
 * improves.
 */
using System.Collections.Generic;
using System.Linq;
using data;
using game;
using map;
using map.effect;

namespace form;

// Ways, rivers and terraces. Where a way or a river goes over the edge of a terrace, it becomes stairs or a waterfall.
public partial class GameForm
{
	/// <summary>How far water does good.</summary>
	private const int WATER_RANGE = 2;

	protected override ChipModel GetModelFor(MapChip chip, ChipModel model)
	{
		if (model.type_ != ChipModel.TYPE_SAKA)
			return base.GetModelFor(chip, model);
		int height = chip.GetFloorHeight();
		// A cell lower than the chosen step gets that step; from that height on, the step is
		// looked up by the cell's own height.
		ChipModel step = height < model.GetDansaHeight() ? model : ChipModel.GetDansaModel(height);
		return step != null && IsBuildPossible(step, chip.Xi, chip.Yi, -1) ? step : null;
	}

	/// <summary>A terrace takes the place of what stands there.</summary>
	protected override bool CanLay(ChipModel model)
	{
		if (model.Check(ChipModel.FLAG_2MASU) && GetBuildRange().Exists(static chip => chip.Model.type_ == ChipModel.TYPE_KANRIGOYA))
		{
			Push(LT("管理小屋があるので実行できません。"));
			return false;
		}
		if (!base.CanLay(model))
			return false;
		// A building counts as lost only where the model would really be laid; cells that get null
		// are left out.
		bool isLoss = GetBuildRange().Exists(chip => chip.Building != null && !IsGivingWay(chip.Model) && GetModelFor(chip, model) != null);
		// The callback does the laying, so the result is false even though the player may still
		// agree.
		if (isLoss)
			Ask(LT("そこにある施設はなくなります。設置しますか？"), () => Lay(model));
		return !isLoss;
	}

	protected override void MakeRoom(MapChip chip, ChipModel model)
	{
		if (model.type_ == ChipModel.TYPE_SAKA)
			foreach (MapChip near in GetCellsAround(chip, 1))
				if (near.Model is { id_: ChipModel.ID_KAIDAN } or { type_: ChipModel.TYPE_TAKI })
					Dig(near);
		if (model.type_ is not (ChipModel.TYPE_SAKA or ChipModel.TYPE_MIZU))
			return;
		if (chip.Building is Building facility)
			TakeDown(facility);
		// Takes off layer after layer down to the lowest one. A cell without a model ends the loop
		// too, as null isn't false.
		while (chip.Model?.Check(ChipModel.FLAG_LOWEST) == false)
			map_.Destruct(chip);
	}

	protected override void Lay(MapChip chip, ChipModel model)
	{
		// _isBuildPossible lets rivers onto slopes only in frames 0 and 3, so whatever isn't
		// EDGE_LEFT below is EDGE_RIGHT.
		bool isEdge = chip.Model is { type_: ChipModel.TYPE_SAKA } && !GameMap.IsFlat(chip);
		if (isEdge && model.id_ == ChipModel.ID_KAWA_RANGE)
			map_.Build(chip.Frame == EDGE_LEFT ? ChipModel.ID_TAKI00 : ChipModel.ID_TAKI01, chip.Xi, chip.Yi, false);
		else if (isEdge && model.id_ == ChipModel.ID_MICHI)
			map_.Build(ChipModel.ID_KAIDAN, chip.Xi, chip.Yi, chip.Frame, false);
		else
			base.Lay(chip, model);
	}

	protected override void OnLaid(ChipModel model, List<MapChip> cells)
	{
		if (model.type_ == ChipModel.TYPE_MIZU)
			ShowFreshness(cells);
		if (model.type_ == ChipModel.TYPE_SAKA && EventData.data[EventData.ID_HAZIMETE_OKA_SETTI].CheckAndExecute(null, null))
			EndEdit();
	}

	protected override void MendGround(MapChip chip)
	{
		// _isBuildPossible refuses cells without a model, so a bare one could not be built on
		// again.
		if (chip.Model == null)
			map_.Build(ChipModel.ID_GRASS, chip.Xi, chip.Yi, false);
	}

	protected override ChipModel GetGround(ChipModel model) => ChipModel.Find(model.zimen_);

	protected override void ShowNew(int x, int y) => MyEffect.AddGameAnime(R.Game.EFFECT02, x, y, 0);

	/// <summary>Shows what has got more pleasant by new water.</summary>
	private void ShowFreshness(List<MapChip> water)
	{
		// The surroundings of neighbouring water cells overlap, and a facility or site covers
		// several cells; without Distinct its gains would show repeatedly.
		MapChip[] near = [.. water.SelectMany(chip => GetCellsAround(chip, WATER_RANGE)).Distinct()];
		foreach (Building facility in near.Select(static chip => chip.Building).OfType<Building>().Distinct())
			facility.ShowGroundGains();
		foreach (Kukaku plot in near.Select(static chip => chip.GetKukaku()).OfType<Kukaku>().Distinct())
			plot.ShowGroundGains();
	}
}
