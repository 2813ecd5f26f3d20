using System;
using System.Collections.Generic;
using data;
using game;
using ui;

namespace map;

// Finding what stands on the map. Facilities count where they stand on bought land, by their anchors.
public partial class GameMap
{
	/// <summary>The facilities of one model.</summary>
	public List<Building> GetBuildingList(int modelId) =>
		modelId < modelTable_.Length ? modelTable_[modelId].FindAll(IsOnBoughtLand) : [];

	/// <inheritdoc cref="GetBuildingList(int)"/>
	public List<Building> GetBuildingList(ChipModel model) => GetBuildingList(model.id_);

	/// <summary>The facility of a model if there is one and no other; else null.</summary>
	public Building GetOnlyBuilding(ChipModel model) => GetBuildingList(model) is [var only] ? only : null;

	/// <summary>The facilities of a type of models.</summary>
	public List<Building> GetBuildingList2(int type) => buildings_.FindAll(b => b.Model.type_ == type && IsOnBoughtLand(b));

	/// <summary>The facilities of a type of models with any cell within so many of another.</summary>
	public List<Building> GetBuildingList2(int type, int xi, int yi, int range) =>
		apdat_.GetAroundBuilding(this, xi, yi, range, null, -1).FindAll(b => b.Model.type_ == type);

	/// <summary>The facilities of a group of models with any cell within so many of another.</summary>
	public List<Building> GetBuildingList3(int group, int xi, int yi, int range) =>
		apdat_.GetAroundBuilding(this, xi, yi, range, null, -1).FindAll(b => b.CheckGroupType(group) && IsOnBoughtLand(b));

	/// <summary>The nearest facility of a model, or null.</summary>
	public Building GetNearBuilding(int xi, int yi, int modelId) => GetNearest(GetBuildingList(modelId), xi, yi);

	/// <summary>The nearest facility of a type of models, or null.</summary>
	public Building GetNearBuilding2(int xi, int yi, int type) => GetNearest(GetBuildingList2(type), xi, yi);

	/// <summary>The nearest of some facilities, or null. Among equals it is left to chance.</summary>
	/// <param name="check_use">Leave out those where other parties are.</param>
	[Obsolete("Nothing in the game calls this.")]
	public Building GetNearBuilding3(int xi, int yi, List<Building> list, Human human, bool check_use)
	{
		if (list.Count == 0)
			return null;
		int first = AppData.Random(list.Count);
		List<Building> candidates = [.. list[first..], .. list[..first]];
		if (check_use)
			candidates.RemoveAll(b => IsUsedByOthers(b, human));
		return GetNearest(candidates, xi, yi);
	}

	/// <summary>The pavement by the entrance.</summary>
	[Obsolete("Nothing in the game calls this.")]
	public List<MapChip> GetFirstMapChipList()
	{
		List<int> rows = [];
		foreach (Building entrance in GetBuildingList(ChipModel.ID_DEIRIGUCHI))
			if (!rows.Contains(entrance.yi_))
				rows.Add(entrance.yi_);
		List<MapChip> cells = GetBesideRoad(rows, ChipModel.ID_MICHI);
		if (cells.Count == 0)
			cells = GetBesideRoad(rows, ChipModel.ID_GRASS);
		List<MapChip> pavement = [];
		foreach (MapChip chip in cells)
		{
			if (GetPavement(chip.Xi, chip.Yi - 1) is { } above)
				pavement.Add(above);
			else if (GetPavement(chip.Xi, chip.Yi + 1) is { } below)
				pavement.Add(below);
		}
		return pavement;

		MapChip GetPavement(int xi, int yi) =>
			GetMapChipFromLocation(xi, yi) is { ModelId: ChipModel.ID_DOURO_YOKO_HODOU } chip ? chip : null;
	}

	private static Building GetNearest(List<Building> buildings, int xi, int yi)
	{
		Building nearest = null;
		int best = int.MaxValue;
		foreach (Building b in buildings)
		{
			(int dx, int dy) = (b.xi_ - xi, b.yi_ - yi);
			int distance = dx * dx + dy * dy;
			if (distance < best)
				(nearest, best) = (b, distance);
		}
		return nearest;
	}

	private bool IsOnBoughtLand(Building b) => CheckLot2(b.xi_, b.yi_);

	/// <summary>Is a guest of another party there, or on his way?</summary>
	private bool IsUsedByOthers(Building b, Human human)
	{
		foreach (Human other in GetObjects<Human>())
			if (other.Visit == b && IsOtherParty(other, human))
				return true;
		return false;
	}

	/// <summary>Is somebody a guest who has come without another visitor?</summary>
	private static bool IsOtherParty(Human other, Human human) =>
		other != human && other.type_ == Human.TYPE_CUSTOMER
		&& other.group_?.GetTopGroupOwner() != human.group_?.GetTopGroupOwner();

	/// <summary>The cells of a model in some rows and those beside them, from the left of the land as far as the way goes.</summary>
	private List<MapChip> GetBesideRoad(List<int> rows, int modelId)
	{
		List<MapChip> cells = [];
		int[] land = CurrentLot;
		foreach (int row in rows)
		{
			for (int yi = row - 1; yi <= row + 1; yi++)
			{
				for (int xi = land[0]; xi <= land[2]; xi++)
				{
					MapChip chip = GetMapChipFromLocation(xi, yi);
					if (chip?.ModelId is null or -1 or ChipModel.ID_DEIRIGUCHI or ChipModel.ID_NORIMONO_IRIGUCHI
						or ChipModel.ID_NORIMONO_DEGUCHI or ChipModel.ID_DOURO or ChipModel.ID_DOURO_YOKO_HODOU)
						break;
					if (chip.ModelId == modelId)
						cells.Add(chip);
				}
			}
		}
		return cells;
	}
}
