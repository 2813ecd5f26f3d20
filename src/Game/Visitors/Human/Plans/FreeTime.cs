using data;
using map;
using ui;
using zorva.vessa.type;
using TaskId = zorva.vessa.ui.Id;

namespace game;

// What a guest does when nothing else comes to his mind.
public partial class Human
{
	/// <summary>Where one stands who fishes in the water of each direction.</summary>
	private static readonly int[] FISHING_PLACES =
		[MapChip.POS_TOP_CENTER, MapChip.POS_MIDDLE_RIGHT, MapChip.POS_BOTTOM_CENTER, MapChip.POS_MIDDLE_LEFT];

	/// <summary>Uses a facility or what stands at the stay, goes fishing or catches insects, or passes the time on any cell.</summary>
	private void SpendFreeTime()
	{
		if ((lastActionType_ == CustomerActionTypes.USE_BUILDING || AppData.Random(2) == 0) && UseAnything())
			return;
		if (FindFreeCell() is { } chip)
			PassTimeOutside(chip);
		else if (IsCheckIn())
			ReturnHome(STATE_HOME, false);
		else
			PassTime(Cell);
	}

	private bool UseAnything()
	{
		if (AppData.Random(100) <= 14 && MakeUseBuildingCommand(true) || MakeUseBuildingCommand(false))
		{
			lastActionType_ = CustomerActionTypes.USE_BUILDING;
			return true;
		}
		if (AppData.Random(2) != 0 || home_.Equipments.Count == 0)
			return false;
		ShareEquipment(home_.Equipments[AppData.Random(home_.Equipments.Count)]);
		return true;
	}

	private void PassTimeOutside(MapChip chip)
	{
		if (IsUpFor(VisitAnimeData.ID_TSURI))
		{
			if (map_.GetRandomTsuriChip(this, GetLocation(), GameMap.RANGE_HOME) is { } shore)
				Catch(ItemData.data[ItemData.ID_SAKANA], shore);
			else
				PassTime(chip);
		}
		else if (IsUpFor(VisitAnimeData.ID_MUSHITORI))
			Catch(ItemData.data[ItemData.ID_MUSHI], chip);
		else
			PassTime(chip);
	}

	/// <summary>Has it got what this takes, and is it in the mood?</summary>
	private bool IsUpFor(int anime) =>
		GetCharacter().ExistSyozihinVisitAnime(VisitAnimeData.data[anime]) && AppData.Random(100) <= 14;

	/// <summary>Goes off alone to catch something.</summary>
	private void Catch(ItemData item, MapChip chip)
	{
		GoAlone();
		(MapChip place, int dir) = (chip, Dir.RIGHT);
		Point pos = chip.GetCellPos(MapChip.POS_BOTTOM_LEFT);
		if (item.VisitAmine.GetHumanTaskId() == HumanTask.ID_TSURI)
		{
			(place, dir) = FindWater(chip);
			pos = chip.GetCellPos(FISHING_PLACES[dir]);
		}
		SyuukakuItem = map_.BuildItemObject(place.Xi, place.Yi, item);
		SyuukakuItem.ChangeState(ItemObject.STATE_HIDE);
		TaskRideVeheicle(chip);
		TaskAddRoute(pos, HumanTask.ID_SYUUKAKU_ITEM, null, true, 0, PAUSE, dir);
	}

	/// <summary>The water beside a cell, and its direction. Without any the cell itself.</summary>
	private (MapChip Water, int Dir) FindWater(MapChip chip)
	{
		for (int dir = 0; dir < Dir.END; dir++)
			if (chip.GetTonari(dir) is { Model.type_: ChipModel.TYPE_MIZU } water)
				return (water, dir);
		return (chip, dir_);
	}

	/// <summary>Does what suits a cell and whoever comes there.</summary>
	private void PassTime(MapChip chip)
	{
		if (chip.Building is Building building && chip.Model.IsVisit())
		{
			GoAndUse(building, NONE);
			return;
		}
		chip.GetRandomHumanTaskID(GetCharacter(), home_, group_.Num, out TaskId taskId, out VisitAnimeData anime);
		if (anime.max_ != NONE)
			LeaveOthers(anime.max_);
		GoAndDo(chip, HasRoomFor(taskId, chip) ? taskId : HumanTask.ID_SUWARU, anime, PAUSE);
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
