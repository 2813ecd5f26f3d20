using System.Collections.Generic;
using data;
using map;
using ui;
using zorva.vessa.type;
using TaskId = zorva.vessa.ui.Id;

namespace game;

// What a guest does next. Whatever finds no opportunity leaves it to what comes after it.
public partial class Human
{
	/// <summary>Plans one activity. Sometimes it only notes that there is nothing to do for a step, and the next call goes on.</summary>
	public void Action()
	{
		RenewAura();
		if (PlanCampfire() || PlanNextFacility())
			return;
		lastActionType_ = GetRandomCustomerAction(lastActionType_);
		actionNum_++;
		if (home_.IsTentBuildEnd && PlanQuietTime() || PlanLunch())
			return;
		ClearSyouhin(true);
		if (!IsCheckIn() && (actionNum_ >= actionNumLimit_ || StayTime.IsYuugata || StayTime.IsNight))
			ReturnExit(true, false);
		else if (!PlanActivity())
			SpendFreeTime();
	}

	/// <summary>The glow of a happy leader ends when he has something else to do.</summary>
	private void RenewAura()
	{
		if (TopOwner == this && GetCharacter() is { auraFrame_: <= AURA_LENGTH } character)
			character.auraFrame_ = 0;
	}

	/// <summary>What it has made up its mind to do.</summary>
	private bool PlanActivity() => lastActionType_ switch
	{
		CustomerActionTypes.USE_EQUIPMENT => UseFreeEquipment(),
		CustomerActionTypes.USE_RENTAL_SHISETSU => MakeRentalshisetsuCommand(),
		CustomerActionTypes.TALK_ANIMAL => TalkToAnimal(),
		CustomerActionTypes.SEISAKUBUTSU => MakeByHand(),
		_ => false,
	};

	/// <summary>Uses anything at its stay that nobody of the party uses, and that it hasn't just used itself.</summary>
	private bool UseFreeEquipment()
	{
		List<Building> equipments = home_.Equipments;
		if (equipments.Count == 0)
			return false;
		int start = AppData.Random(equipments.Count);
		List<Human> party = group_.GetAllHuman();
		Building found = null;
		for (int i = 0; i < equipments.Count; i++)
		{
			Building equipment = equipments[(start + i) % equipments.Count];
			if (equipment != lastVisit_ && !party.Exists(human => human != this && human.Visit == equipment))
				found = equipment;
		}
		if (found == null)
			return false;
		ShareEquipment(found);
		return true;
	}

	/// <summary>Those for whom there is no room go on alone.</summary>
	private void ShareEquipment(Building equipment)
	{
		LeaveOthers(equipment.Model.groupNumMax_);
		GoAndUse(equipment, NONE);
	}

	/// <summary>Goes on with so many people at the most; the others become a group of their own.</summary>
	private void LeaveOthers(int num)
	{
		if (group_.GetHumanNum() > num)
			group_.Separate(num);
	}

	/// <summary>Goes off alone and makes something on an empty cell.</summary>
	private bool MakeByHand()
	{
		List<ChipModel> models = ChipModel.GetSeisakubutsuList();
		if (map_.GetRandomMapChip(this, GameMap.RANGE_HOME) is not { Building: null } chip || chip.IsOnKukaku() || models.Count == 0)
			return false;
		GoAlone();
		Tasks.AddState(STATE_NORMAL);
		Tasks.AddRoute(chip.GetCellPos(MapChip.POS_BOTTOM_CENTER), true);
		Tasks.AddDir(Dir.UP);
		Tasks.AddBuildSeisakubutsu(models[AppData.Random(models.Count)]);
		return true;
	}

	private void GoAlone()
	{
		if (group_.Num > 1)
			group_.Separate(1);
	}

	/// <summary>The group goes to a building, by bicycle if it can, and queues there.</summary>
	/// <param name="seats">The group of seats; -1 for any.</param>
	private void GoAndUse(Building building, int seats)
	{
		TaskRideVeheicle((MapChip)building.Mapchip);
		TaskAddQueue(building, seats, false);
	}

	/// <summary>The group goes to a cell, by bicycle if it can, and does something there.</summary>
	/// <param name="pause">Frames before and after it; -1 for none.</param>
	private void GoAndDo(MapChip chip, TaskId taskId, VisitAnimeData anime, int pause) => GoAndDo(chip, taskId, anime, pause, pause);

	/// <inheritdoc cref="GoAndDo(MapChip, TaskId, VisitAnimeData, int)"/>
	private void GoAndDo(MapChip chip, TaskId taskId, VisitAnimeData anime, int before, int after)
	{
		TaskRideVeheicle(chip);
		TaskAddRoute(chip.GetCenter(), taskId, anime, true, before, after, NONE);
	}
}
