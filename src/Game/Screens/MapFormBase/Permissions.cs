using System;
using System.Collections.Generic;
using System.Linq;
using data;
using map;
using zorva.framework.script;
using zorva.vessa.type;

namespace form;

// Where something may go.
public partial class MapFormBase
{
	private readonly List<MapChip> range_ = [];

	/// <summary>Finds anew where what is being placed may go, or what may be removed.</summary>
	public void UpdateBuildPermission()
	{
		Placed.Permissions = [.. map_.Mapchips.Select(row => Array.ConvertAll(row, IsAllowed))];
	}

	/// <summary>There is nothing to print where the game is played.</summary>
	[Obsolete("Nothing in the game calls this.")]
	public void PrintBuildPermission()
	{
	}

	/// <summary>May a model stand with its anchor on a cell? What is carried makes room for itself.</summary>
	/// <param name="frame">-1 as what is being placed is turned.</param>
	public bool IsBuildPossible(ChipModel model, int xi, int yi, int frame)
	{
		frame = frame == -1 ? Placed.Frame : frame;
		Rect cells = Placement.GetFootprint(model, xi, yi, frame);
		Building carried = Placed.Facility;
		for (int y = cells.Bottom - 1; y >= cells.Y; y--)
			for (int x = cells.Right - 1; x >= cells.X; x--)
				if (!(carried != null && map_.GetBuildingFromLocation(x, y) == carried || _isBuildPossible(model, x, y))
					|| !SuitsNeighbors(model, frame, x, y))
					return false;
		return true;
	}

	/// <summary>May any of a model stand on a cell?</summary>
	public abstract bool _isBuildPossible(ChipModel model, int xi, int yi);

	/// <summary>May what stands on a cell be moved?</summary>
	/// <param name="mc">May be null.</param>
	public abstract bool CanReplace(MapChip mc);

	/// <summary>The cells of the chosen rectangle; none before it has a corner. The next call fills the list anew.</summary>
	public List<MapChip> GetBuildRange()
	{
		range_.Clear();
		if (Placed.Corner.IsEmpty)
			return range_;
		Rect area = Placed.Range;
		for (int yi = area.Y; yi < area.Bottom; yi++)
			for (int xi = area.X; xi < area.Right; xi++)
				if (map_.CheckLot2(xi, yi) && map_.Mapchips[yi][xi] is { Model: not null } chip)
					range_.Add(chip);
		return range_;
	}

	/// <summary>Can a model stand on a cell beside what stands next to it?</summary>
	protected virtual bool SuitsNeighbors(ChipModel model, int frame, int xi, int yi) => true;

	/// <summary>May what is being placed go to a cell, or may what is there be removed?</summary>
	protected virtual bool IsAllowed(MapChip chip) => state_ == STATE_DESTRUCT
		? IsRemovable(chip)
		: !Placed.IsEmpty && IsBuildPossible(Placed.Model, chip.Xi, chip.Yi, Placed.Frame);

	/// <summary>May what the player is about to do be done on a cell? While he chooses what to move, that is to take it up.</summary>
	protected virtual bool CanEdit(MapChip chip) =>
		state_ == STATE_REPLACE && Placed.IsEmpty ? CanReplace(chip) : Placed.Permissions[chip.Yi][chip.Xi];

	/// <summary>Is there only ground on which something may be built?</summary>
	protected static bool IsBare(MapChip chip) =>
		chip.Building == null && !chip.IsOnKukaku() && chip.Check(ChipModel.FLAG_TENT_OK) && !chip.Check(ChipModel.FLAG_DESTRUCT);

	/// <summary>The cells of what is being placed, or else of what the cursor is on.</summary>
	protected Rect GetEditedCells() =>
		!Placed.IsEmpty ? Placed.Cells
		: GetCursorChip() is { } chip ? GetThing(chip)
		: new Rect(Placed.Cell.Xi, Placed.Cell.Yi, 1, 1);

	/// <summary>All cells of what is chosen by one of them.</summary>
	protected virtual Rect GetThing(MapChip chip) => (chip.Building as Building)?.Footprint ?? new Rect(chip.Xi, chip.Yi, 1, 1);

	/// <summary>Does the story allow to remove or to move what a model stands for?</summary>
	protected static bool IsFree(ChipModel model) =>
		ScriptData.CheckEmpty(model.removalTermScript_) || ScriptEngine.Execute(model.removalTermScript_).ToBoolean();

	private bool IsRemovable(MapChip chip) => chip.Model is { } model
		&& map_.CheckLot2(chip.Xi, chip.Yi)
		&& (model.IsDestruct() || chip.IsOnKukaku())
		&& IsFree(model);
}
