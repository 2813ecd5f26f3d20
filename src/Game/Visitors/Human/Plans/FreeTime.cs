using data;
using map;
using ui;
using zorva.vessa.type;
using static game.Human;
using TaskId = zorva.vessa.ui.Id;

namespace game;

/// <summary>What a guest does when nothing else comes to his mind.</summary>
internal static class FreeTime
{
	/// <summary>How often guests who own something for the grass use that instead of a facility, in percent.</summary>
	private const int OUTDOORS = 12;

	/// <summary>Nobody swims in other seasons.</summary>
	private const int SUMMER = 2;

	/// <summary>Uses a facility, or what stands at the stay.</summary>
	public static bool PlanFacility(Human guest)
	{
		if (guest.Members.Exists(static human => human.GetCharacter().syozi_.Exists(static goods => goods.visitAnim_.Length > 0))
			&& AppData.Random(100) < OUTDOORS)
			return false;
		if (guest.lastActionType_ != CustomerActionTypes.USE_BUILDING && AppData.Random(2) != 0)
			return false;
		if (AppData.Random(100) <= 14 && guest.MakeUseBuildingCommand(true) || guest.MakeUseBuildingCommand(false))
		{
			guest.lastActionType_ = CustomerActionTypes.USE_BUILDING;
			return true;
		}
		if (AppData.Random(2) != 0 || guest.home_.Equipments.Count == 0)
			return false;
		Activities.ShareEquipment(guest, guest.home_.Equipments[AppData.Random(guest.home_.Equipments.Count)]);
		return true;
	}

	/// <summary>Goes fishing or catches insects, or passes the time on any cell. Without any the group goes home.</summary>
	public static bool PlanOutside(Human guest)
	{
		if (Ways.FindFreeCell(guest) is { } chip)
			GoOut(guest, chip);
		else if (guest.IsCheckIn())
			guest.ReturnHome(STATE_HOME, false);
		else
			PassTime(guest, guest.Cell);
		return true;
	}

	private static void GoOut(Human guest, MapChip chip)
	{
		ItemData fish = ItemData.data[ItemData.ID_SAKANA];
		ItemData insect = ItemData.data[ItemData.ID_MUSHI];
		VisitAnimeData swimming = VisitAnimeData.data[VisitAnimeData.ID_OYOGU];
		if (CanSwim(guest, swimming) && FindShore(guest) is { } beach)
			Ways.GoAndDo(guest, Harvest.FindWater(guest, beach).Water, HumanTask.ID_OYOGU, swimming, Ways.PAUSE);
		else if (IsUpFor(guest, fish) && FindShore(guest) is { } shore)
			Harvest.Catch(guest, fish, shore);
		else if (IsUpFor(guest, insect))
			Harvest.Catch(guest, insect, chip);
		else
			PassTime(guest, chip);
	}

	/// <summary>One ring is enough for a party, on a summer's day.</summary>
	private static bool CanSwim(Human guest, VisitAnimeData swimming) =>
		AppData.GetGameCalendar().Season == SUMMER && StayTime.IsDaytime
		&& guest.Members.Exists(human => human.GetCharacter().ExistSyozihinVisitAnime(swimming)) && AppData.Random(100) <= 74;

	/// <summary>Are there any now, has it got what this takes, and is it in the mood?</summary>
	private static bool IsUpFor(Human guest, ItemData item) =>
		item.CheckSeason(AppData.GetGameCalendar().Season) && guest.GetCharacter().ExistSyozihinVisitAnime(item.VisitAmine)
		&& AppData.Random(100) <= 14;

	private static MapChip FindShore(Human guest) => guest.map_.GetRandomTsuriChip(guest, guest.GetLocation(), GameMap.RANGE_HOME);

	/// <summary>Does what suits a cell and whoever comes there.</summary>
	private static void PassTime(Human guest, MapChip chip)
	{
		if (chip.Building is Building building && chip.Model.IsVisit())
		{
			Ways.GoAndUse(guest, building, NONE);
			return;
		}
		chip.GetRandomHumanTaskID(guest.GetCharacter(), guest.home_, guest.group_.Num, out TaskId taskId, out VisitAnimeData anime);
		if (anime.max_ != NONE)
			Ways.LeaveOthers(guest, anime.max_);
		Ways.GoAndDo(guest, chip, HasRoomFor(taskId, chip) ? taskId : HumanTask.ID_SUWARU, anime, Ways.PAUSE);
	}

	/// <summary>A ball and a toy car need some cells. Without them everybody sits down instead.</summary>
	private static bool HasRoomFor(TaskId taskId, MapChip chip)
	{
		if (taskId != HumanTask.ID_CATCHBOUL && taskId != HumanTask.ID_RAZICON)
			return true;
		return IsOpen(chip.GetTonari(Dir.RIGHT)) && (taskId == HumanTask.ID_CATCHBOUL || IsOpen(chip.GetTonari(Dir.UP)));
	}

	private static bool IsOpen(MapChip chip) => chip?.Model is { } ground && Formation.IsOpen(ground);
}
