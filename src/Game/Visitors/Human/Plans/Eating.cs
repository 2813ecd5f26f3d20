using System.Collections.Generic;
using data;
using map;
using ui;
using zorva.vessa.type;
using zorva.vessa.util;

namespace game;

// The second half of lunch: where the group eats.
public partial class Human
{
	/// <summary>At its own table, at a place to eat, on a bench, or on the grass. False if there is nothing of all that.</summary>
	private bool PlanMeal()
	{
		bool hasFood = syouhin_ is [var food, ..] && food.IsTabemono();
		if (home_.GetTableShisetsu() is { Count: > 0 } tables)
		{
			EatAtHome(tables, hasFood);
			return true;
		}
		if (!hasFood)
			ClearSyouhin(true);
		List<Building> places = hasFood || group_.IsSeparate() ? [] : FindAround(NONE, ChipModel.GROUP_TABEMONOYA);
		if (places.Count == 0)
			places = FindAround(ChipModel.TYPE_ISU, NONE);
		int start = places.Count > 0 ? AppData.Random(places.Count) : 0;
		if (GetBuilding() is Building here && places.IndexOf(here) is not NONE and var index && !IsTaken(here, NONE))
			start = index;
		if (FindSeats(places, start, home_.GetHumanList(false).Count) is not ({ } place, var seats))
			return EatOnTheGrass();
		EatOut(place, seats);
		return true;
	}

	private void BeginMeal() => FlagOnOwner(FLAG_MESHI_TABERU | FLAG_HIRU_MESHI);

	private void EatAtHome(List<Building> tables, bool hasFood)
	{
		BeginMeal();
		if (!hasFood && (flag_ & FLAG_TORIDASU) != 0)
			return;
		var table = (MapChip)tables[hasFood && group_.IsSeparate() ? 0 : AppData.Random(tables.Count)].Mapchip;
		foreach (Human human in Members)
			human.VisitGroupIndex = 0;
		if (hasFood)
			TaskAddRoute(table.GetCenter(), HumanTask.ID_SYOKUZI_TABERU, null, true, NONE, PAUSE, NONE);
		else
			UnpackAndEat(ChooseFood(GetCharacter().GetTabemonoList()), table, table.GetCenter(), true);
	}

	/// <summary>Takes something out that it has brought, and eats it there.</summary>
	private void UnpackAndEat(SyouhinData food, MapChip chip, Point pos, bool groupWait)
	{
		Carry(food);
		TaskRideVeheicle(chip);
		TaskAddRoute(pos, HumanTask.ID_TORIDASU, null, groupWait, PAUSE, NONE, NONE);
		TaskAdd(HumanTask.ID_SYOKUZI_TABERU, NONE);
	}

	/// <summary>Eats what it has at a facility. Without anything it buys a meal or unpacks one.</summary>
	private void EatOut(Building place, int seats)
	{
		if (group_.IsSeparate() && FindEaters() is { } taken)
			place = taken;
		VisitAnimeData anime = GetFirstAnime(place);
		foreach (Human human in Members)
			(human.Visit, human.VisitGroupIndex, human.VisitAnime) = (place, seats, anime);
		group_.queueIndex_ = 0;
		BeginMeal();
		var chip = (MapChip)place.Mapchip;
		if (TopOwner == this && syouhin_.Count == 0 && (flag_ & FLAG_TORIDASU) == 0)
		{
			if (!place.CheckGroupType(ChipModel.GROUP_TABEMONOYA))
			{
				UnpackAndEat(SyouhinData.data[SyouhinData.ID_ONIGIRI], chip, place.GetCenter(), true);
				return;
			}
			flag_ |= FLAG_TORIDASU;
			TaskRideVeheicle(chip);
			TaskAddQueue(place, seats, true);
		}
		GoAndDo(chip, HumanTask.ID_SYOKUZI_TABERU, anime, NONE, PAUSE);
	}

	/// <summary>Where another part of the party eats, or null.</summary>
	private Building FindEaters()
	{
		foreach (HumanGroup part in group_.GetAllGroup())
			if (part != group_ && part.Owner?.task_ is { } tasks
				&& (tasks.Search(HumanTask.ID_SYOKUZI_TABERU) ?? tasks.Search(HumanTask.ID_TORIDASU)) != null)
				return part.Owner.Visit;
		return null;
	}

	/// <summary>Right here if that is possible. False if there is nothing to eat, and no place.</summary>
	private bool EatOnTheGrass()
	{
		BeginMeal();
		if ((IsGoodForPicnic(Cell) ? Cell : map_.GetRandomMapChip(this, GameMap.RANGE_HOME)) is not { } spot)
			return false;
		if (TopOwner == this && syouhin_.Count == 0 && (flag_ & FLAG_TORIDASU) == 0)
		{
			UnpackAndEat(SyouhinData.data[SyouhinData.ID_ONIGIRI], spot, spot.GetCenter(), false);
			return true;
		}
		if (syouhin_ is not [var food, ..])
			return false;
		if (food.data_.VisitAnime == null)
			Log.Info($"#### {food.data_.name_}");
		VisitAnime = food.data_.VisitAnime;
		TaskAddRoute(spot.GetCenter(), HumanTask.ID_SYOKUZI_TABERU, VisitAnime, true, NONE, PAUSE, NONE);
		TaskAdd(HumanTask.ID_SYOKUZI_TABERU, NONE);
		return true;
	}

	private bool IsGoodForPicnic(MapChip chip)
	{
		if (chip.Building != null || !chip.Check(ChipModel.FLAG_TENT_OK) || chip.GetKukaku() is { } site && site != home_.GetKukaku())
			return false;
		foreach (Human other in World.GetObjects<Human>())
			if (other.home_ != home_ && (other.stayXi_, other.stayYi_) == (chip.Xi, chip.Yi))
				return false;
		return true;
	}
}
