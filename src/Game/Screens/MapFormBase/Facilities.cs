using System.Collections.Generic;
using System.Linq;
using data;
using map;
using zorva.vessa.type;

namespace form;

// Facilities come, move and go, and the ground under them with them. What was in stock returns there.
public partial class MapFormBase
{
	/// <summary>The ground that belongs under a model; null for none.</summary>
	protected abstract ChipModel GetGround(ChipModel model);

	/// <summary>Gives a cell its first ground again, where nothing is left on it.</summary>
	protected abstract void MendGround(MapChip chip);

	/// <summary>Shows over a cell that something new stands there.</summary>
	protected abstract void ShowNew(int x, int y);

	/// <summary>Shows that something went from a cell.</summary>
	/// <param name="wait">Frames until then.</param>
	protected abstract void ShowSmoke(MapChip chip, int wait = 0);

	/// <summary>Builds a facility, in place of what may lie there.</summary>
	protected void PutUp(ChipModel model, Location loc, int frame)
	{
		Rect cells = Placement.GetFootprint(model, loc.Xi, loc.Yi, frame);
		MakeRoom(model, cells, null);
		LayGround(model, cells, frame);
		map_.Build(model.id_, loc.Xi, loc.Yi, frame, true);
		ShowNew(model, loc);
	}

	/// <summary>Moves a facility with all that is in it, and the animals that live there.</summary>
	protected void Move(Building facility, Location loc, int frame)
	{
		Rect before = facility.Footprint;
		Rect after = Placement.GetFootprint(facility.Model, loc.Xi, loc.Yi, frame);
		List<Building> neighbors = facility.GetAroundBuilding(CombinationData.RANGE);
		neighbors.Remove(facility);
		MakeRoom(facility.Model, after, facility);
		neighbors.RemoveAll(static neighbor => neighbor.IsDisposed);
		map_.BeginUpdate();
		LayGround(facility.Model, after, frame);
		OnMoving(facility, map_.Mapchips[loc.Yi][loc.Xi]);
		map_.Replace(facility.xi_, facility.yi_, loc.Xi, loc.Yi, frame);
		foreach (MapChip chip in map_.GetCells(before).Where(chip => chip.Building != facility))
			ClearGround(chip, GetGround(facility.Model));
		map_.EndUpdate();
		foreach (Building neighbor in neighbors)
			neighbor.FindCombinations(null, false, null);
		facility.UpdateCombinations();
		ShowNew(facility.Model, loc);
	}

	/// <summary>Removes a facility with its ground.</summary>
	protected void TakeDown(Building facility)
	{
		ChipModel model = facility.Model;
		Rect cells = facility.Footprint;
		if (model.IsStock())
			model.AddStockNum(1);
		map_.Destruct((MapChip)facility.Mapchip);
		foreach (MapChip chip in map_.GetCells(cells))
			ClearGround(chip, GetGround(model));
	}

	/// <summary>Removes the topmost ground of a cell.</summary>
	protected void Dig(MapChip chip)
	{
		map_.Destruct(chip);
		MendGround(chip);
	}

	/// <summary>Whoever lives there moves too.</summary>
	protected virtual void OnMoving(Building facility, MapChip to)
	{
	}

	/// <summary>The cells up to so many around one.</summary>
	protected IEnumerable<MapChip> GetCellsAround(MapChip chip, int range)
	{
		Rect area = apdat_.GetAroundRect(map_, chip.Xi, chip.Yi, range);
		return map_.GetCells(area with { Width = area.Width + 1, Height = area.Height + 1 });
	}

	/// <summary>Only ways, and what visitors have put up, give way to a facility.</summary>
	/// <param name="moving">It stands there already; null when it is new.</param>
	private void MakeRoom(ChipModel model, Rect cells, Building moving)
	{
		bool needsGround = GetGround(model) != null;
		foreach (MapChip chip in map_.GetCells(cells))
		{
			if (chip.Building is Building other && other != moving)
				TakeDown(other);
			while (chip.Building == null && chip.Model is { type_: ChipModel.TYPE_MICHI } way && (needsGround || way.id_ == ChipModel.ID_MICHI))
				map_.Destruct(chip);
		}
	}

	private void LayGround(ChipModel model, Rect cells, int frame)
	{
		if (GetGround(model) is not { } ground)
			return;
		foreach (MapChip chip in map_.GetCells(cells))
		{
			int piece = model.GetGroundFrame(cells.Right - 1 - chip.Xi, cells.Bottom - 1 - chip.Yi, frame == model.frame_);
			if (chip.Layers is [{ ModelId: var top }, ..] && top == ground.id_)
				chip.SetModelId(ground.id_, piece);
			else
				map_.Build(ground.id_, chip.Xi, chip.Yi, piece, false);
		}
	}

	private void ClearGround(MapChip chip, ChipModel ground)
	{
		if (ground != null && chip.ModelId == ground.id_)
			map_.Destruct(chip);
		MendGround(chip);
	}

	private void ShowNew(ChipModel model, Location loc)
	{
		MapChip chip = map_.Mapchips[loc.Yi][loc.Xi];
		ShowNew(chip.X, chip.Y - GameMap.STEP_Y * (model.GetHeightNum() - 1) - chip.GetFloorHeight());
	}
}
