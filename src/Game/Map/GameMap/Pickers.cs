using System;
using System.Collections.Generic;
using data;
using game;
using ui;
using zorva.vessa.type;

namespace map;

// Cells that visitors choose by chance. All of these are null when there is none.
public partial class GameMap
{
	/// <summary>The range of those who walk as far as their home lets them.</summary>
	public const int RANGE_HOME = 99;

	/// <summary>How far those walk who have no home.</summary>
	private const int RANGE_HOMELESS = 10;

	/// <summary>A cell near a visitor where he can pass his time.</summary>
	public MapChip GetRandomMapChip(Human human, int range) => GetRandomMapChip(human, human.GetLocation(), range);

	/// <summary>A cell near another where a visitor can pass his time.</summary>
	/// <param name="isWanted">What else it has to be.</param>
	public MapChip GetRandomMapChip(Human human, Location loc, int range, Predicate<MapChip> isWanted = null)
	{
		Location place = human.GetLocation();
		Building here = GetBuildingFromLocation(place.Xi, place.Yi);
		Kukaku plot = human.MyHome?.GetKukaku();
		foreach (MapChip chip in GetCellsByLot(GetArea(human, loc, range)))
		{
			if (!IsOpen(chip) || !IsFlat(chip) || !Suits(chip, human, plot) || GetItemObject(chip.Xi, chip.Yi) != null
				|| isWanted?.Invoke(chip) == false)
				continue;
			if (human.type_ == Human.TYPE_ANIMAL)
				return chip;
			// Guests don't stand in a line.
			bool isInLine = human.type_ == Human.TYPE_CUSTOMER && (chip.Xi == loc.Xi || chip.Yi == loc.Yi);
			if (!isInLine && (chip.Building == null || chip.Building != here) && !IsTakenByOthers(chip, human))
				return chip;
		}
		return null;
	}

	/// <summary>The cell of a site where a tent belongs.</summary>
	[Obsolete("Nothing in the game calls this. Gear.FindPlace says where guests put up what they have brought.")]
	public MapChip GetRandomTentMapChip(Human human, ChipModel tent, Kukaku kukaku) => tent.GetWidthNum() == 1
		? Mapchips[kukaku.Top + 1][kukaku.Left + 1]
		: Mapchips[kukaku.Top + tent.GetHeightNum() - 1][kukaku.Left + tent.GetWidthNum() - 1];

	/// <summary>Any cell of a site where a tent has room.</summary>
	[Obsolete("Nothing in the game calls this. Gear.FindPlace says where guests put up what they have brought.")]
	public MapChip GetRandomTentMapChip2(Human human, ChipModel tent, Kukaku kukaku)
	{
		Rect area = kukaku.GetRect(0);
		foreach (MapChip chip in GetCellsByLot(area))
			if (chip.Building == null && CheckBuildOK(chip, tent, area, null, null, true))
				return chip;
		return null;
	}

	/// <summary>A cell beside a visitor's tent where his gear has room.</summary>
	[Obsolete("Nothing in the game calls this. Gear.FindPlace says where guests put up what they have brought.")]
	public MapChip GetRandomEquipmentMapChip(Human human, ChipModel equipment)
	{
		if (human.MyHome is not { IsTentNotHave: false, Building: { } tent })
			return null;
		Rect around = tent.GetAroundRect(Math.Max(equipment.GetWidthNum(), equipment.GetHeightNum()));
		Rect area = new(around.Left, around.Top, around.Width - 1, around.Height - 1);
		foreach (MapChip chip in GetCellsByLot(area))
			if (IsOpen(chip) && CheckBuildOK(chip, equipment, area, null, null, false))
				return chip;
		return null;
	}

	/// <summary>A cell of a visitor's site.</summary>
	public MapChip GetRandomKukakuMapChip(Human human)
	{
		if (human.MyHome is not { IsTentHave: true } home || home.GetKukaku() is not { } plot)
			return null;
		foreach (MapChip chip in GetCellsByLot(plot.GetRect(0)))
			if (IsOpen(chip) && chip.Check(ChipModel.FLAG_TENT_OK))
				return chip;
		return null;
	}

	/// <summary>A cell near a visitor where he can pitch a tent for the day. There is room before it.</summary>
	public MapChip GetRandomHigaeriTentMapChip(Human human, ChipModel tent, int range)
	{
		Location place = human.GetLocation();
		Rect area = apdat_.GetAroundRect(this, place.Xi, place.Yi, range);
		foreach (MapChip chip in GetCellsByLot(area))
			if (IsOpen(chip) && chip.GetTonari2(Dir.DOWN) is { } front && IsOpen(front) && CheckBuildOK(chip, tent, area, null, null, false))
				return chip;
		return null;
	}

	/// <summary>The cells where somebody looks for something to do.</summary>
	private Rect GetArea(Human human, Location loc, int range)
	{
		if (range != RANGE_HOME)
			return apdat_.GetAroundRect(this, loc.Xi, loc.Yi, range);
		return human.MyHome is { } home && (home.IsTentHave || home.Building != null)
			? home.GetWalkRangeRect()
			: apdat_.GetAroundRect(this, loc.Xi, loc.Yi, RANGE_HOMELESS);
	}

	/// <summary>All cells of a rectangle, from one that is drawn by lot on in directions that are drawn as well.</summary>
	/// <param name="area">Its right and bottom are its last column and row.</param>
	private IEnumerable<MapChip> GetCellsByLot(Rect area)
	{
		(int columns, int rows) = (area.Width + 1, area.Height + 1);
		int column = AppData.Random(columns);
		int row = AppData.Random(rows);
		int rowStep = AppData.Random(2) == 0 ? 1 : -1;
		int columnStep = AppData.Random(2) == 0 ? 1 : -1;
		for (int i = 0; i < rows; i++)
		{
			MapChip[] cells = Mapchips[area.Top + (row + rows + i * rowStep) % rows];
			for (int j = 0; j < columns; j++)
				yield return cells[area.Left + (column + columns + j * columnStep) % columns];
		}
	}

	/// <summary>Can somebody pass his time on such ground? Guests may also do so on their own site.</summary>
	private static bool Suits(MapChip chip, Human human, Kukaku plot)
	{
		if (chip.Model is not { } model || model.GetItemList().Count > 0)
			return false;
		if (human.type_ == Human.TYPE_ANIMAL)
			return model.Check(ChipModel.FLAG_TENT_OK);
		return model.Check(ChipModel.FLAG_ACTION)
			|| model.type_ == ChipModel.TYPE_KUKAKU_ZIMEN && plot?.CheckLot(chip.Xi, chip.Yi) == true;
	}

	/// <summary>Can visitors go to a cell?</summary>
	private bool IsOpen(MapChip chip) => Way[chip.Yi][chip.Xi] && CheckLot2(chip.Xi, chip.Yi);

	/// <summary>Is a guest of another party there, or on his way?</summary>
	private bool IsTakenByOthers(MapChip chip, Human human)
	{
		foreach (Human other in GetObjects<Human>())
		{
			bool isThere = (other.stayXi_, other.stayYi_) == (chip.Xi, chip.Yi) || chip.Building != null && other.Visit == chip.Building;
			if (isThere && IsOtherParty(other, human))
				return true;
		}
		return false;
	}
}
