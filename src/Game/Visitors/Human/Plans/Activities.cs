using System.Collections.Generic;
using map;
using ui;
using static game.Human;
using static game.Visitor;

namespace game;

/// <summary>What a guest does next.</summary>
internal static class Activities
{
	/// <summary>Plans one activity. Sometimes it only notes that there is nothing to do for a step, and the next call goes on.</summary>
	public static void Action(Human guest)
	{
		RenewAura(guest);
		if (Campfire.PlanCampfire(guest) || Goods.PlanNextFacility(guest))
			return;
		guest.lastActionType_ = guest.GetRandomCustomerAction(guest.lastActionType_);
		guest.actionNum_++;
		if (guest.home_.IsTentBuildEnd && Campfire.PlanQuietTime(guest) || Lunch.PlanLunch(guest))
			return;
		guest.ClearSyouhin(true);
		if (!guest.IsCheckIn() && (guest.actionNum_ >= guest.actionNumLimit_ || StayTime.IsYuugata || StayTime.IsNight))
			guest.ReturnExit(true, false);
		else if (!PlanActivity(guest))
			FreeTime.SpendFreeTime(guest);
	}

	/// <summary>The glow of a happy leader ends when he has something else to do.</summary>
	private static void RenewAura(Human guest)
	{
		if (guest.TopOwner == guest && guest.GetCharacter() is { auraFrame_: <= AURA_LENGTH } character)
			character.auraFrame_ = 0;
	}

	/// <summary>What it has made up its mind to do.</summary>
	private static bool PlanActivity(Human guest) => guest.lastActionType_ switch
	{
		CustomerActionTypes.USE_EQUIPMENT => UseFreeEquipment(guest),
		CustomerActionTypes.USE_RENTAL_SHISETSU => guest.MakeRentalshisetsuCommand(),
		CustomerActionTypes.TALK_ANIMAL => AnimalTalk.TalkToAnimal(guest),
		CustomerActionTypes.SEISAKUBUTSU => Handicraft.MakeByHand(guest),
		_ => false,
	};

	/// <summary>Uses anything at its stay that nobody of the party uses, and that it hasn't just used itself.</summary>
	private static bool UseFreeEquipment(Human guest)
	{
		List<Building> equipments = guest.home_.Equipments;
		if (equipments.Count == 0)
			return false;
		int start = AppData.Random(equipments.Count);
		List<Human> party = guest.group_.GetAllHuman();
		Building found = null;
		for (int i = 0; i < equipments.Count; i++)
		{
			Building equipment = equipments[(start + i) % equipments.Count];
			if (equipment != guest.lastVisit_ && !party.Exists(human => human != guest && human.Visit == equipment))
				found = equipment;
		}
		if (found == null)
			return false;
		ShareEquipment(guest, found);
		return true;
	}

	/// <summary>Those for whom there is no room go on alone.</summary>
	public static void ShareEquipment(Human guest, Building equipment)
	{
		Ways.LeaveOthers(guest, equipment.Model.groupNumMax_);
		Ways.GoAndUse(guest, equipment, NONE);
	}
}
