using System;
using System.Collections.Generic;
using System.Linq;
using data;
using map;
using ui;
using zorva.vessa.type;

namespace game;

// Which building a customer of the shop goes to next.
public partial class Human2
{
	// Which goods somebody goes for: those in season, those that he wishes for, any.
	public const int RANDOM_JUYOU = 0;
	public const int RANDOM_JUYOU_CHARA = 1;
	public const int RANDOM_NONE = 2;

	// How often somebody looks for such goods first, in percent.
	private const int SEASON_PERCENT = 20;
	private const int WISH_PERCENT = 20;

	/// <summary>How far others look around for a free cell.</summary>
	private const int STROLL_RANGE = 4;

	/// <summary>Chooses a building and queues for it. False if there is none. Looking for something in vain counts as done.</summary>
	public bool MakeUseBuildingCommand()
	{
		int luck = AppData.Random(100);
		int first = luck < SEASON_PERCENT ? RANDOM_JUYOU : luck < SEASON_PERCENT + WISH_PERCENT ? RANDOM_JUYOU_CHARA : RANDOM_NONE;
		for (int kind = first; kind < RANDOM_NONE; kind++)
		{
			if (MakeUseBuildingCommand(kind))
				return true;
			if (++actionNum_ >= actionNumLimit_)
				return false;
		}
		return MakeUseBuildingCommand(RANDOM_NONE);
	}

	/// <param name="randomtype">One of <c>RANDOM_*</c>.</param>
	/// <inheritdoc cref="MakeUseBuildingCommand()"/>
	public bool MakeUseBuildingCommand(int randomtype)
	{
		Location here = GetLocation();
		Rect area = apdat_.GetAroundRect(map_, here.Xi, here.Yi, WALK_RANGE);
		List<Building> candidates = map_.buildings_.FindAll(building => IsOpen(building, area) && IsWanted(building, randomtype));
		if (candidates.Count == 0)
			return false;
		bool onlyInSeason = candidates.Exists(static building => building.IsInSeason) && AppData.Random(100) > 49;
		int start = AppData.Random(candidates.Count);
		for (int i = 1; i <= candidates.Count; i++)
		{
			Building building = candidates[(start + i) % candidates.Count];
			if (onlyInSeason && !building.IsInSeason || IsOldService(building) || IsShelf(building) && building.urimono_ == null)
				continue;
			TaskAddQueue(building, NONE);
			return true;
		}
		return false;
	}

	/// <summary>A free cell near by to walk to, or null.</summary>
	[Obsolete("Nothing in the game calls this.")]
	public MapChip GetRandomResidentChip()
	{
		Rect floor = map_.GetRezidentRect();
		Location here = GetLocation();
		int left = int.Max(floor.X, here.Xi - STROLL_RANGE);
		int top = int.Max(floor.Y, here.Yi - STROLL_RANGE);
		int width = int.Min(floor.X + floor.Width, here.Xi + STROLL_RANGE + 1) - left;
		int height = int.Min(floor.Y + floor.Height, here.Yi + STROLL_RANGE + 1) - top;
		if (width <= 0 || height <= 0)
			return null;
		(int startX, int startY) = (AppData.Random(width), AppData.Random(height));
		int stepX = AppData.Random(2) == 0 ? 1 : width - 1;
		int stepY = AppData.Random(2) == 0 ? 1 : height - 1;
		for (int y = 0; y < height; y++)
		{
			for (int x = 0; x < width; x++)
			{
				MapChip cell = map_.GetMapChipFromLocation(left + (startX + x * stepX) % width, top + (startY + y * stepY) % height);
				if (cell.Xi != here.Xi && cell.Yi != here.Yi && IsFree(cell))
					return cell;
			}
		}
		return null;
	}

	private static bool IsShelf(Building building) => building.Model.category_ == ChipModel.CATEGORY_03;

	/// <summary>Nobody goes to a service counter twice.</summary>
	private bool IsOldService(Building building) =>
		building.Model.type_ == ChipModel.TYPE_SERVICE_COUNTER && (flag_ & FLAG_SC) != 0;

	private bool IsOpen(Building building, Rect area) =>
		map_.CheckLot2(building.xi_, building.yi_) && building.Model.IsVisit()
		&& !(building.GetZaikoMax() > 0 && building.zaikoNum == 0)
		&& !building.michiganai_ && building.Mapchip != Cell && building != GetBuilding()
		&& building.Left <= area.Right && area.Left <= building.Right && building.Top <= area.Bottom && area.Top <= building.Bottom;

	private bool IsWanted(Building building, int randomtype) => randomtype switch
	{
		RANDOM_JUYOU => building.IsInSeason,
		RANDOM_JUYOU_CHARA => building.urimono_ is { } goods && (GetCharacter()?.juyou_.Contains(goods.id_) ?? false),
		_ => true,
	};

	private bool IsFree(MapChip cell)
	{
		if (!map_.CheckLot2(cell.Xi, cell.Yi) || cell.Model == null || cell.Model.GetItemList().Count > 0 || cell.Building != null)
			return false;
		foreach (Human2 other in World.GetObjects<Human2>())
			if (other != this && (other.stayXi_, other.stayYi_) == (cell.Xi, cell.Yi))
				return false;
		return true;
	}
}
