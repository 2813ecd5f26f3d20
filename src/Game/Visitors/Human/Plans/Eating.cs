using System.Collections.Generic;
using System.Linq;
using data;
using map;
using ui;
using zorva.vessa.type;
using zorva.vessa.util;
using static game.Human;

namespace game;

/// <summary>The second half of lunch: where the group eats.</summary>
internal static class Eating
{
	/// <summary>At its own table, at a place to eat, on a bench, or on the grass. False if there is nothing of all that.</summary>
	public static bool PlanMeal(Human guest)
	{
		bool hasFood = guest.syouhin_ is [var food, ..] && food.IsTabemono();
		if (guest.home_.GetTableShisetsu() is { Count: > 0 } tables)
			return EatAtHome(guest, tables, hasFood);
		if (!hasFood)
			guest.ClearSyouhin(true);
		List<Building> places = hasFood || guest.group_.IsSeparate() ? [] : Lunch.FindAround(guest, NONE, ChipModel.GROUP_TABEMONOYA);
		if (places.Count == 0)
			places = Lunch.FindAround(guest, ChipModel.TYPE_ISU, NONE);
		int start = places.Count > 0 ? AppData.Random(places.Count) : 0;
		if (guest.GetBuilding() is Building here && places.IndexOf(here) is not NONE and var index && !Lunch.IsTaken(guest, here, NONE))
			start = index;
		if (Lunch.FindSeats(guest, places, start, guest.home_.GetHumanList(false).Count) is not ({ } place, var seats))
			return EatOnTheGrass(guest);
		EatOut(guest, place, seats);
		return true;
	}

	public static void BeginMeal(Human guest) => guest.FlagOnOwner(FLAG_MESHI_TABERU | FLAG_HIRU_MESHI);

	/// <summary>False for whoever has unpacked already, and has nothing left.</summary>
	private static bool EatAtHome(Human guest, List<Building> tables, bool hasFood)
	{
		BeginMeal(guest);
		if (!hasFood && (guest.flag_ & FLAG_TORIDASU) != 0)
			return false;
		var table = (MapChip)tables[hasFood && guest.group_.IsSeparate() ? 0 : AppData.Random(tables.Count)].Mapchip;
		foreach (Human human in guest.Members)
			human.VisitGroupIndex = 0;
		if (hasFood)
			Ways.TaskAddRoute(guest, table.GetCenter(), HumanTask.ID_SYOKUZI_TABERU, null, true, NONE, Ways.PAUSE, NONE);
		else
			UnpackAndEat(guest, Lunch.ChooseFood(guest.GetCharacter().GetTabemonoList()), table, table.GetCenter(), true);
		return true;
	}

	/// <summary>Takes something out that it has brought, and eats it there.</summary>
	private static void UnpackAndEat(Human guest, SyouhinData food, MapChip chip, Point pos, bool groupWait)
	{
		Goods.Carry(guest, food);
		Riding.TaskRideVeheicle(guest, chip);
		Ways.TaskAddRoute(guest, pos, HumanTask.ID_TORIDASU, null, groupWait, Ways.PAUSE, NONE, NONE);
		Lunch.TaskAdd(guest, HumanTask.ID_SYOKUZI_TABERU, NONE);
	}

	/// <summary>Eats what it has at a facility. Without anything it buys a meal or unpacks one.</summary>
	private static void EatOut(Human guest, Building place, int seats)
	{
		if (guest.group_.IsSeparate() && FindEaters(guest) is { } taken)
			place = taken;
		VisitAnimeData anime = Facilities.GetFirstAnime(place);
		foreach (Human human in guest.Members)
			(human.Visit, human.VisitGroupIndex, human.VisitAnime) = (place, seats, anime);
		guest.group_.queueIndex_ = 0;
		BeginMeal(guest);
		var chip = (MapChip)place.Mapchip;
		if (guest.TopOwner == guest && guest.syouhin_.Count == 0 && (guest.flag_ & FLAG_TORIDASU) == 0)
		{
			if (!place.CheckGroupType(ChipModel.GROUP_TABEMONOYA))
			{
				UnpackAndEat(guest, SyouhinData.data[SyouhinData.ID_ONIGIRI], chip, place.GetCenter(), true);
				return;
			}
			guest.flag_ |= FLAG_TORIDASU;
			Riding.TaskRideVeheicle(guest, chip);
			Facilities.TaskAddQueue(guest, place, seats, true);
		}
		Ways.GoAndDo(guest, chip, HumanTask.ID_SYOKUZI_TABERU, anime, NONE, Ways.PAUSE);
	}

	/// <summary>Where another part of the party eats, or null.</summary>
	private static Building FindEaters(Human guest) => guest.Companions.FirstOrDefault(other =>
		other.IsGroupOwner && (other.task_.Search(HumanTask.ID_SYOKUZI_TABERU) ?? other.task_.Search(HumanTask.ID_TORIDASU)) != null)?.Visit;

	/// <summary>Right here if that is possible. False if there is nothing to eat, and no place.</summary>
	private static bool EatOnTheGrass(Human guest)
	{
		BeginMeal(guest);
		if ((IsGoodForPicnic(guest, guest.Cell) ? guest.Cell : guest.map_.GetRandomMapChip(guest, GameMap.RANGE_HOME)) is not { } spot)
			return false;
		if (guest.TopOwner == guest && guest.syouhin_.Count == 0 && (guest.flag_ & FLAG_TORIDASU) == 0)
		{
			UnpackAndEat(guest, SyouhinData.data[SyouhinData.ID_ONIGIRI], spot, spot.GetCenter(), false);
			return true;
		}
		if (guest.syouhin_ is not [var food, ..])
			return false;
		if (food.data_.VisitAnime == null)
			Log.Info($"#### {food.data_.name_}");
		guest.VisitAnime = food.data_.VisitAnime;
		Ways.TaskAddRoute(guest, spot.GetCenter(), HumanTask.ID_SYOKUZI_TABERU, guest.VisitAnime, true, NONE, Ways.PAUSE, NONE);
		Lunch.TaskAdd(guest, HumanTask.ID_SYOKUZI_TABERU, NONE);
		return true;
	}

	private static bool IsGoodForPicnic(Human guest, MapChip chip) =>
		chip.Building == null && chip.Check(ChipModel.FLAG_TENT_OK)
		&& (chip.GetKukaku() is not { } site || site == guest.home_.GetKukaku())
		&& !guest.Strangers.Any(other => (other.stayXi_, other.stayYi_) == (chip.Xi, chip.Yi));
}
