using System;
using System.Collections.Generic;
using System.Linq;
using map;
using ui;
using static game.Human;

namespace game;

/// <summary>
/// What a guest does next. Each plan is asked once, in the order of the lists: it either queues something and says so, or leaves the guest
/// as he was.
/// </summary>
internal static class Activities
{
	/// <summary>What he does before he thinks of anything else.</summary>
	private static readonly Func<Human, bool>[] ERRANDS = [Campfire.PlanFire, Goods.PlanNextFacility];

	/// <summary>What depends on the time of the day.</summary>
	private static readonly Func<Human, bool>[] HABITS = [Campfire.PlanQuietTime, Lunch.PlanLunch];

	/// <summary>What he does as he likes. The last one always finds something.</summary>
	private static readonly Func<Human, bool>[] PASTIMES = [PlanDeparture, PlanWish, FreeTime.PlanGame, FreeTime.PlanFacility, FreeTime.PlanOutside];

	public static void Action(Human guest)
	{
		RenewAura(guest);
		if (Ask(ERRANDS, guest))
			return;
		guest.lastActionType_ = ActivityChoice.GetRandomCustomerAction(guest, guest.lastActionType_);
		guest.actionNum_++;
		if (Ask(HABITS, guest))
			return;
		guest.ClearSyouhin(true);
		Ask(PASTIMES, guest);
	}

	private static bool Ask(Func<Human, bool>[] plans, Human guest) => Array.Exists(plans, plan => plan(guest));

	/// <summary>The glow of a happy leader ends when he has something else to do.</summary>
	private static void RenewAura(Human guest)
	{
		if (guest.IsAura && guest.GetCharacter().auraFrame_ <= AURA_LENGTH)
			guest.EndAura();
	}

	/// <summary>Whoever has no stay leaves when he has done enough, or when it gets late.</summary>
	private static bool PlanDeparture(Human guest)
	{
		if (guest.IsCheckIn() || guest.actionNum_ < guest.actionNumLimit_ && !StayTime.IsYuugata && !StayTime.IsNight)
			return false;
		guest.ReturnExit(true, false);
		return true;
	}

	/// <summary>What he has made up his mind to do.</summary>
	private static bool PlanWish(Human guest) => guest.lastActionType_ switch
	{
		CustomerActionTypes.USE_EQUIPMENT => UseFreeEquipment(guest),
		CustomerActionTypes.USE_RENTAL_SHISETSU => Goods.MakeRentalshisetsuCommand(guest),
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
		Building found = null;
		for (int i = 0; i < equipments.Count; i++)
		{
			Building equipment = equipments[(start + i) % equipments.Count];
			if (equipment != guest.lastVisit_ && !guest.Companions.Any(other => other.Visit == equipment))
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
