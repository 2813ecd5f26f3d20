using System.Collections.Generic;
using data;
using main;
using map;
using ui;
using zorva.framework.world.script;
using zorva.vessa.type;
using TaskId = zorva.vessa.ui.Id;

namespace game;

// Lunch, from noon on: the party gathers, cooks and eats. Each is planned by a call of its own.
public partial class Human
{
	private const int NOON = 12;

	/// <summary>How far those look for a kitchen or a seat who have no site.</summary>
	private const int MEAL_RANGE = 10;

	private const int LUNCH_FLAGS = FLAG_HIRU_MESHI | FLAG_MESHI_TUKURU | FLAG_MESHI_TABERU;

	/// <summary>Noon of today.</summary>
	public long GetTimeHirumeshi()
	{
		GameCalender today = AppData.GetGameCalendar();
		return AppData.GetGameTime(today.Year, today.Month, NOON, 0, 0, 0);
	}

	/// <summary>Gives the whole group a task, if it is to eat or to wait.</summary>
	/// <param name="time">For waiting, in frames.</param>
	public void TaskAdd(TaskId taskId, int time)
	{
		foreach (Human human in Members)
		{
			if (taskId == HumanTask.ID_SYOKUZI_TABERU)
				human.Tasks.AddSyokuziTaberu(MEAL_TIME);
			else if (taskId == WorldTaskController.ID_WAIT)
				human.Tasks.AddWait(time);
		}
	}

	/// <summary>The next step of lunch. False when there is none now.</summary>
	private bool PlanLunch()
	{
		if (!(home_.IsTentBuildEnd || home_.IsTentDontBuild) || FlagCheckOwner(FLAG_HIRU_MESHI) || S.Gametime < GetTimeHirumeshi())
			return false;
		if (FlagCheckOwner(FLAG_HIGAERI) && home_.Building == null)
		{
			FlagOnOwner(LUNCH_FLAGS);
			return false;
		}
		if ((flag_ & FLAG_MESHI_TUKURU) != 0)
			return !FlagCheckOwner(FLAG_MESHI_TABERU) && PlanMeal();
		if (group_.IsSeparate())
			Gather();
		else if (home_.GetRyouriShisetsu() is { Count: > 0 } own)
			CookAtHome(own[AppData.Random(own.Count)]);
		else
			CookOut();
		return true;
	}

	/// <summary>Goes where another part of the party waits already, or else anywhere near.</summary>
	private void Gather()
	{
		foreach (HumanGroup part in group_.GetAllGroup())
		{
			if (part == group_ || part.Owner?.task_.Search(HumanTask.ID_SYUUGOU) == null)
				continue;
			GatherAt(map_.Mapchips[part.Owner.stayYi_][part.Owner.stayXi_]);
			return;
		}
		GatherAt(group_.GetSyuugouMapChip());
	}

	private void GatherAt(MapChip chip)
	{
		TaskRideVeheicle(chip);
		TaskAddRoute(chip.GetCenter(), HumanTask.ID_SYUUGOU, null, false, NONE, NONE, NONE);
	}

	/// <summary>On the campfire anything, on a grill what belongs there.</summary>
	private void CookAtHome(Building fire)
	{
		List<SyouhinData> foods = GetCharacter().GetTabemonoList();
		if (fire.ModelId != ChipModel.ID_TAKIBI)
			foods = fire.GetSyouhinDataList().FindAll(GetCharacter().CheckUrimono);
		Carry(ChooseFood(foods));
		flag_ |= FLAG_MESHI_TUKURU;
		GoAndDo((MapChip)fire.Mapchip, HumanTask.ID_SYOKUZI_TSUKURU, null, NONE);
	}

	/// <summary>Cooks in one of the camp's kitchens, if there is any with room.</summary>
	private void CookOut()
	{
		flag_ |= FLAG_MESHI_TUKURU;
		int people = home_.GetHumanList(false).Count;
		List<Building> kitchens = FindAround(ChipModel.TYPE_RYOURI, NONE).FindAll(kitchen => kitchen.GetUsageNodeNum(0) >= people);
		if (FindSeats(kitchens, kitchens.Count > 0 ? AppData.Random(kitchens.Count) : 0, 0) is not ({ } kitchen, var seats))
			return;
		foreach (Human human in Members)
			(human.Visit, human.VisitGroupIndex) = (kitchen, seats);
		var chip = (MapChip)kitchen.Mapchip;
		if (syouhin_.Count == 0 && TopOwner == this)
		{
			Carry(ChooseFood(kitchen.GetSyouhinDataList()));
			if (!TaskRideVeheicle(chip))
				TaskAddRoute(chip.GetCenter(), HumanTask.ID_TORIDASU, null, true, PAUSE, NONE, NONE);
		}
		TaskAddRoute(chip.GetCenter(), HumanTask.ID_SYOKUZI_TSUKURU, VisitAnime, true, NONE, NONE, NONE);
	}

	/// <summary>Whoever has nothing else has a rice ball.</summary>
	private static SyouhinData ChooseFood(List<SyouhinData> foods) =>
		foods.Count > 0 ? foods[AppData.Random(foods.Count)] : SyouhinData.data[SyouhinData.ID_ONIGIRI];

	/// <summary>Facilities as far as the group goes. -1 stands for any type or group.</summary>
	private List<Building> FindAround(int type, int group)
	{
		if (home_.GetKukaku() is { } site)
			return site.GetBuildingList(GetWalkRange(), this, type, group, NONE);
		Location here = GetLocation();
		return type == NONE
			? map_.GetBuildingList3(group, here.Xi, here.Yi, MEAL_RANGE)
			: map_.GetBuildingList2(type, here.Xi, here.Yi, MEAL_RANGE);
	}

	/// <summary>The first facility that has seats which nobody else uses.</summary>
	/// <param name="people">How many seats there have to be.</param>
	private (Building Building, int Seats)? FindSeats(List<Building> buildings, int start, int people)
	{
		for (int i = 0; i < buildings.Count; i++)
		{
			Building building = buildings[(start + i) % buildings.Count];
			int groups = building.GetNodeGroupNum();
			if (groups == 0)
				return (building, 0);
			for (int j = 0; j < groups; j++)
			{
				int seats = (j + int.Max(VisitGroupIndex, 0)) % groups;
				if (building.GetUsageNodeNum(seats) >= people && !IsTaken(building, seats))
					return (building, seats);
			}
		}
		return null;
	}

	/// <summary>Does somebody from another stay use these seats?</summary>
	/// <param name="seats">-1 for any.</param>
	private bool IsTaken(Building building, int seats)
	{
		foreach (Human other in World.GetObjects<Human>())
			if (other.home_ != home_ && other.Visit == building && (seats == NONE || other.VisitGroupIndex == seats))
				return true;
		return false;
	}
}
