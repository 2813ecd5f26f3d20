using System;
using System.Collections.Generic;
using System.Linq;
using data;
using map;
using ui;
using static game.Human;
using TaskId = zorva.vessa.ui.Id;

namespace game;

/// <summary>What a guest does when nothing else comes to his mind.</summary>
internal static class FreeTime
{
	/// <summary>How often guests rather use what they have brought for the grass than a facility, in percent.</summary>
	private const int OUTDOORS = 12;

	/// <summary>How often guests rather use what they have brought for the water than a facility, on a summer's day, in percent.</summary>
	private const int BATHING = 40;
	private const int SUMMER = 2;

	/// <summary>Now and then the group plays with something of its own, where there is room for that.</summary>
	public static bool PlanGame(Human guest)
	{
		int mood = AppData.Random(100);
		int bathing = AppData.GetGameCalendar().Season == SUMMER ? BATHING : 0;
		IEnumerable<VisitAnimeData> games = VisitAnimeData.data.Where(game => game?.Check(VisitAnimeData.FLAG_KOUNYUU_CHECK) == true
			&& mood < (game.Check(VisitAnimeData.FLAG_SYUUI_MIZU) ? bathing : OUTDOORS)
			&& guest.Members.Exists(human => MapChip.IsPossible(game, human.GetCharacter(), CountPlayers(guest, game))));
		foreach (VisitAnimeData game in games.OrderByDescending(static game => game.Check(VisitAnimeData.FLAG_SYUUI_MIZU)).ThenBy(static _ => AppData.Random(100)))
		{
			if (FindPlace(guest, game) is not { } place)
				continue;
			Play(guest, place, game.GetHumanTaskId(), game);
			return true;
		}
		return false;
	}

	/// <summary>Uses a facility, or what stands at the stay.</summary>
	public static bool PlanFacility(Human guest)
	{
		if (guest.lastActionType_ != CustomerActionTypes.USE_BUILDING && AppData.Random(2) != 0)
			return false;
		if (AppData.Random(100) <= 14 && Facilities.MakeUseBuildingCommand(guest, true) || Facilities.MakeUseBuildingCommand(guest, false))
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
		if (IsUpFor(guest, fish) && FindShore(guest) is { } shore)
			Harvest.Catch(guest, fish, shore);
		else if (IsUpFor(guest, insect))
			Harvest.Catch(guest, insect, chip);
		else
			PassTime(guest, chip);
	}

	/// <summary>How many of the group can play. The others go on alone.</summary>
	private static int CountPlayers(Human guest, VisitAnimeData game) =>
		game.max_ == NONE ? guest.group_.Num : Math.Min(guest.group_.Num, game.max_);

	private static MapChip FindPlace(Human guest, VisitAnimeData game)
	{
		if (!game.Check(VisitAnimeData.FLAG_SYUUI_MIZU))
			return guest.map_.GetRandomMapChip(guest, guest.GetLocation(), GameMap.RANGE_HOME, chip => chip.Building == null
				&& Array.Exists(chip.Model.visitAnime_, ids => ids.Contains(game.id_)) && HasRoomFor(game.GetHumanTaskId(), chip));
		MapChip shore = FindShore(guest);
		return shore != null && game.id_ == VisitAnimeData.ID_OYOGU ? Harvest.FindWater(guest, shore).Water : shore;
	}

	/// <summary>Are there such fish or insects now, has the guest got what it takes to catch them, and is he in the mood?</summary>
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
		Play(guest, chip, HasRoomFor(taskId, chip) ? taskId : HumanTask.ID_SUWARU, anime);
	}

	private static void Play(Human guest, MapChip chip, TaskId taskId, VisitAnimeData anime)
	{
		if (anime.max_ != NONE)
			Ways.LeaveOthers(guest, anime.max_);
		Ways.GoAndDo(guest, chip, taskId, anime, Ways.PAUSE);
	}

	/// <summary>A ball and a toy car need some cells. Without them everybody sits down instead.</summary>
	private static bool HasRoomFor(TaskId taskId, MapChip chip) =>
		HumanTask.FindPastime(taskId) is not { } pastime || Array.TrueForAll(pastime.Room, dir => IsOpen(chip.GetTonari(dir)));

	private static bool IsOpen(MapChip chip) => chip?.Model is { } ground && Formation.IsOpen(ground);
}
