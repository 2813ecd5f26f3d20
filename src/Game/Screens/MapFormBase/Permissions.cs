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
	/// <summary>Some ground is laid in blocks of so many columns and rows.</summary>
	protected const int BLOCK = 2;

	/// <summary>Where what is being placed may go, or what may be removed, by row and column.</summary>
	public bool[][] buildPermissions_ = [];

	private readonly List<MapChip> range_ = [];

	/// <summary>The facility that is carried, or null.</summary>
	protected Building Carried => replaceFrom_.IsEmpty ? null : map_.GetBuildingFromLocation(replaceFrom_.Xi, replaceFrom_.Yi);

	/// <summary>What is being placed, or what is removed from a rectangle; or null.</summary>
	private ChipModel Edited => buildModel_ ?? (buildRoadStart_.IsEmpty ? null : ChipModel.data[destructRoadModel_]);

	/// <summary>Finds anew where what is being placed may go, or what may be removed.</summary>
	public void UpdateBuildPermission()
	{
		buildPermissions_ = [.. map_.Mapchips.Select(row => Array.ConvertAll(row, IsAllowed))];
	}

	/// <summary>There is nothing to print where the game is played.</summary>
	public void PrintBuildPermission()
	{
	}

	/// <summary>May a model stand with its anchor on a cell? What is carried makes room for itself.</summary>
	/// <param name="frame">-1 as what is being placed is turned.</param>
	public bool IsBuildPossible(ChipModel model, int xi, int yi, int frame)
	{
		frame = frame == -1 ? buildFrame_ : frame;
		Rect cells = GetFootprint(model, xi, yi, frame);
		Building carried = Carried;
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
		if (buildRoadStart_.IsEmpty)
			return range_;
		Rect area = GetRange(Edited, buildRoadStart_, GetCursorLocation());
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
		: buildModel_ != null && IsBuildPossible(buildModel_, chip.Xi, chip.Yi, buildFrame_);

	/// <summary>May what the player is about to do be done on a cell? While he chooses what to move, that is to take it up.</summary>
	protected virtual bool CanEdit(MapChip chip) =>
		state_ == STATE_REPLACE && buildModel_ == null ? CanReplace(chip) : buildPermissions_[chip.Yi][chip.Xi];

	/// <summary>Is there only ground on which something may be built?</summary>
	protected static bool IsBare(MapChip chip) =>
		chip.Building == null && !chip.IsOnKukaku() && chip.Check(ChipModel.FLAG_TENT_OK) && !chip.Check(ChipModel.FLAG_DESTRUCT);

	/// <summary>The cells of what is being placed, or else of what the cursor is on.</summary>
	protected virtual Rect GetEditedCells()
	{
		Location cell = GetCursorLocation();
		return Edited is { } model ? GetFootprint(model, cell.Xi, cell.Yi, buildFrame_)
			: map_.GetBuildingFromLocation(cell.Xi, cell.Yi)?.Footprint ?? new Rect(cell.Xi, cell.Yi, 1, 1);
	}

	/// <summary>The cells that what is being placed would take, with its anchor on a cell.</summary>
	protected virtual Rect GetPlacedCells(int xi, int yi) => GetFootprint(buildModel_, xi, yi, buildFrame_);

	/// <summary>The cells of a model with its anchor on a cell.</summary>
	protected static Rect GetFootprint(ChipModel model, int xi, int yi, int frame)
	{
		if (model.Check(ChipModel.FLAG_2MASU))
			return new Rect(xi / BLOCK * BLOCK, yi / BLOCK * BLOCK, BLOCK, BLOCK);
		Size size = model.GetSize(frame);
		return new Rect(xi - size.Width + 1, yi - size.Height + 1, size.Width, size.Height);
	}

	/// <summary>Does the story allow to remove or to move what a model stands for?</summary>
	protected static bool IsFree(ChipModel model) =>
		ScriptData.CheckEmpty(model.removalTermScript_) || ScriptEngine.Execute(model.removalTermScript_).ToBoolean();

	private bool IsRemovable(MapChip chip) => chip.Model is { } model
		&& map_.CheckLot2(chip.Xi, chip.Yi)
		&& (model.IsDestruct() || chip.IsOnKukaku())
		&& IsFree(model);

	/// <summary>Ways are straight, and some ground is laid in whole blocks.</summary>
	private static Rect GetRange(ChipModel model, Location from, Location to)
	{
		if (model.id_ == ChipModel.ID_MICHI)
			(to.Xi, to.Yi) = Math.Abs(to.Xi - from.Xi) > Math.Abs(to.Yi - from.Yi) ? (to.Xi, from.Yi) : (from.Xi, to.Yi);
		(int left, int right) = (Math.Min(from.Xi, to.Xi), Math.Max(from.Xi, to.Xi) + 1);
		(int top, int bottom) = (Math.Min(from.Yi, to.Yi), Math.Max(from.Yi, to.Yi) + 1);
		if (model.Check(ChipModel.FLAG_2MASU))
		{
			(left, top) = (left / BLOCK * BLOCK, top / BLOCK * BLOCK);
			(right, bottom) = ((right + 1) / BLOCK * BLOCK, (bottom + 1) / BLOCK * BLOCK);
		}
		return new Rect(left, top, right - left, bottom - top);
	}
}
