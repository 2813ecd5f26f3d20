using System.Collections.Generic;
using System.Linq;
using data;
using main;
using map;
using ui;
using zorva.framework.world.script;
using zorva.vessa.type;
using zorva.vessa.util;
using static game.Human;
using static game.Visitor;
using TaskId = zorva.vessa.ui.Id;

namespace game;

/// <summary>Lunch, from noon on: the party gathers, cooks and eats. Each is planned when the one before it is over.</summary>
internal static class Lunch
{
	private const int NOON = 12;

	/// <summary>How far those look for a kitchen or a seat who have no site.</summary>
	private const int MEAL_RANGE = 10;
	private const int LUNCH_FLAGS = FLAG_HIRU_MESHI | FLAG_MESHI_TUKURU | FLAG_MESHI_TABERU;

	/// <summary>Noon of today.</summary>
	public static long GetTimeHirumeshi()
	{
		GameCalender today = AppData.GetGameCalendar();
		return AppData.GetGameTime(today.Year, today.Month, NOON, 0, 0, 0);
	}

	/// <summary>Gives the whole group a task, if it is to eat or to wait.</summary>
	/// <param name="time">For waiting, in frames.</param>
	public static void TaskAdd(Human guest, TaskId taskId, int time)
	{
		foreach (Human human in guest.Members)
		{
			if (taskId == HumanTask.ID_SYOKUZI_TABERU)
				human.Tasks.AddSyokuziTaberu(Meals.MEAL_TIME);
			else if (taskId == WorldTaskController.ID_WAIT)
				human.Tasks.AddWait(time);
		}
	}

	/// <summary>The next step of lunch. False when there is none now.</summary>
	public static bool PlanLunch(Human guest)
	{
		if (!(guest.home_.IsTentBuildEnd || guest.home_.IsTentDontBuild) || guest.FlagCheckOwner(FLAG_HIRU_MESHI)
			|| S.Gametime < GetTimeHirumeshi())
			return false;
		if (guest.FlagCheckOwner(FLAG_HIGAERI) && guest.home_.Building == null)
		{
			guest.FlagOnOwner(LUNCH_FLAGS);
			return false;
		}
		return (guest.flag_ & FLAG_MESHI_TUKURU) == 0 && PlanCooking(guest)
			|| !guest.FlagCheckOwner(FLAG_MESHI_TABERU) && Eating.PlanMeal(guest);
	}

	/// <summary>False where nobody can cook: then the group eats what it finds.</summary>
	private static bool PlanCooking(Human guest)
	{
		if (guest.group_.IsSeparate())
			Gather(guest);
		else if (guest.home_.GetRyouriShisetsu() is { Count: > 0 } own)
			CookAtHome(guest, own[AppData.Random(own.Count)]);
		else
			return CookOut(guest);
		return true;
	}

	/// <summary>The leader of another part of the party who waits for this one, or is about to; null for none.</summary>
	public static Human FindGathering(Human guest) =>
		guest.Companions.FirstOrDefault(static other => other.IsGroupOwner && other.task_.Search(HumanTask.ID_SYUUGOU) != null);

	/// <summary>Goes where another part of the party waits already, or else meets the others halfway.</summary>
	private static void Gather(Human guest)
	{
		GatherAt(guest, FindGathering(guest) is { } first ? guest.map_.Mapchips[first.stayYi_][first.stayXi_] : FindMeetingPlace(guest));
		CallOthers(guest);
	}

	/// <summary>The open cell that is nearest to the middle of the way to whoever is farthest off.</summary>
	private static MapChip FindMeetingPlace(Human guest)
	{
		GameMap map = guest.map_;
		Human other = guest.Companions.Where(static other => other.IsGroupOwner).MaxBy(other => (other.Position - guest.Position).Length);
		(Location here, Location there) = (guest.GetLocation(), (other ?? guest).GetLocation());
		List<Location> way = map.Route.GetRoute(guest, here.Xi, here.Yi, there.Xi, there.Yi, NONE);
		return Enumerable.Range(0, way.Count).OrderBy(i => int.Abs(2 * i + 1 - way.Count)).Select(i => map.Mapchips[way[i].Yi][way[i].Xi])
			.FirstOrDefault(cell => map.CheckLot2(cell.Xi, cell.Yi) && Formation.IsOpen(cell.Model)) ?? guest.group_.GetSyuugouMapChip();
	}

	/// <summary>Whoever is still on his way to something else comes at once, or the others would wait until he has been there.</summary>
	private static void CallOthers(Human guest)
	{
		foreach (Human other in guest.Companions.Where(static other => other.IsGroupOwner && other.state_ == STATE_NORMAL).ToArray())
			if (other.Tasks.FirstId == WorldTaskController.ID_MOVE && other.Tasks.Search(HumanTask.ID_SYUUGOU) == null)
				other.Stop();
	}

	private static void GatherAt(Human guest, MapChip chip)
	{
		Riding.TaskRideVeheicle(guest, chip);
		Ways.TaskAddRoute(guest, chip.GetCenter(), HumanTask.ID_SYUUGOU, null, false, NONE, NONE, NONE);
	}

	/// <summary>On the campfire anything, on a grill what belongs there.</summary>
	private static void CookAtHome(Human guest, Building fire)
	{
		List<SyouhinData> foods = guest.GetCharacter().GetTabemonoList();
		if (fire.ModelId != ChipModel.ID_TAKIBI)
			foods = fire.GetSyouhinDataList().FindAll(guest.GetCharacter().CheckUrimono);
		Goods.Carry(guest, ChooseFood(foods));
		guest.flag_ |= FLAG_MESHI_TUKURU;
		Ways.GoAndDo(guest, (MapChip)fire.Mapchip, HumanTask.ID_SYOKUZI_TSUKURU, null, NONE);
	}

	/// <summary>Cooks in one of the camp's kitchens, if there is any with room.</summary>
	private static bool CookOut(Human guest)
	{
		guest.flag_ |= FLAG_MESHI_TUKURU;
		int people = guest.home_.GetHumanList(false).Count;
		List<Building> kitchens = FindAround(guest, ChipModel.TYPE_RYOURI, NONE).FindAll(kitchen => kitchen.GetUsageNodeNum(0) >= people);
		if (FindSeats(guest, kitchens, kitchens.Count > 0 ? AppData.Random(kitchens.Count) : 0, 0) is not ({ } kitchen, var seats))
			return false;
		foreach (Human human in guest.Members)
			(human.Visit, human.VisitGroupIndex) = (kitchen, seats);
		var chip = (MapChip)kitchen.Mapchip;
		if (guest.syouhin_.Count == 0 && guest.TopOwner == guest)
		{
			Goods.Carry(guest, ChooseFood(kitchen.GetSyouhinDataList()));
			if (!Riding.TaskRideVeheicle(guest, chip))
				Ways.TaskAddRoute(guest, chip.GetCenter(), HumanTask.ID_TORIDASU, null, true, Ways.PAUSE, NONE, NONE);
		}
		Ways.TaskAddRoute(guest, chip.GetCenter(), HumanTask.ID_SYOKUZI_TSUKURU, guest.VisitAnime, true, NONE, NONE, NONE);
		return true;
	}

	/// <summary>Whoever has nothing else has a rice ball.</summary>
	public static SyouhinData ChooseFood(List<SyouhinData> foods) =>
		foods.Count > 0 ? foods[AppData.Random(foods.Count)] : SyouhinData.data[SyouhinData.ID_ONIGIRI];

	/// <summary>Facilities as far as the group goes. -1 stands for any type or group.</summary>
	public static List<Building> FindAround(Human guest, int type, int group)
	{
		if (guest.home_.GetKukaku() is { } site)
			return site.GetBuildingList(guest.GetWalkRange(), guest, type, group, NONE);
		Location here = guest.GetLocation();
		return type == NONE
			? guest.map_.GetBuildingList3(group, here.Xi, here.Yi, MEAL_RANGE)
			: guest.map_.GetBuildingList2(type, here.Xi, here.Yi, MEAL_RANGE);
	}

	/// <summary>The first facility that has seats which nobody else uses.</summary>
	/// <param name="people">How many seats there have to be.</param>
	public static (Building Building, int Seats)? FindSeats(Human guest, List<Building> buildings, int start, int people)
	{
		for (int i = 0; i < buildings.Count; i++)
		{
			Building building = buildings[(start + i) % buildings.Count];
			int groups = building.GetNodeGroupNum();
			if (groups == 0)
				return (building, 0);
			for (int j = 0; j < groups; j++)
			{
				int seats = (j + int.Max(guest.VisitGroupIndex, 0)) % groups;
				if (building.GetUsageNodeNum(seats) >= people && !IsTaken(guest, building, seats))
					return (building, seats);
			}
		}
		return null;
	}

	/// <summary>Does another party use these seats?</summary>
	/// <param name="seats">-1 for any.</param>
	public static bool IsTaken(Human guest, Building building, int seats) =>
		guest.Strangers.Any(other => other.Visit == building && (seats == NONE || other.VisitGroupIndex == seats));

	/// <summary>Waits until a party that has split is together again. Its leader then ends that for all.</summary>
	public static bool DoSyuugou(Human guest, Task task)
	{
		Paint(task);
		if (guest.IsGroupOwner && guest.group_.IsChild() && guest.TopOwner.task_.FirstId == HumanTask.ID_SYUUGOU)
			guest.group_.parent_.MergeGroup(guest.group_);
		if (guest != guest.TopOwner || guest.group_.IsSeparate())
			return false;
		guest.ReleaseGroup();
		return true;
	}
}
