using data;
using map.effect;
using ui;
using zorva.vessa.type;
using static game.Human;
using static game.Visitor;

namespace game;

/// <summary>The day of a guest: the reception, his tent or lodging, what he does from there, the night, and the way home.</summary>
internal static class GuestDay
{
	/// <summary>Frames that a guest rests in his lodging, and sits in front of his tent.</summary>
	private const int REST_TIME = 100;

	public static void ControlCustomer(Human guest)
	{
		// Whoever was stopped on the way out sets out again.
		if (guest.home_ == null || guest.IsExit())
			guest.ReturnExit(true, false);
		else if (guest.state_ == STATE_NORMAL && guest.home_.IsTentBuildEnd && HasToCheckOut(guest))
			guest.CheckOut();
		else if (IsStayOver(guest))
			guest.ReturnExit(true, false);
		else if (guest.state_ == STATE_SLEEP)
			Sleep(guest);
		else if (guest.state_ != STATE_HOME || !StayHome(guest))
			SpendDay(guest);
	}

	public static bool IsCheckOutTime(Human guest) => S.Gametime >= guest.GetTimeCheckOut();

	private static bool HasToCheckOut(Human guest) => guest.IsCheckIn() && !guest.IsCheckOut() && IsCheckOutTime(guest);

	/// <summary>Has a day visitor without a tent had his fill, or is the time of an invited guest over?</summary>
	private static bool IsStayOver(Human guest) =>
		guest.state_ == STATE_NORMAL && (guest.flag_ & FLAG_HIGAERI) != 0 && guest.home_.Model == null
			&& guest.actionNum_ >= guest.actionNumLimit_
		|| guest.IsInvited && HasToCheckOut(guest);

	/// <summary>The group sleeps until it is woken. A part of a party sleeps until the others do, and then belongs to them.</summary>
	private static void Sleep(Human guest)
	{
		if (guest.home_.Building == null)
			guest.ReturnExit(true, false);
		else if (guest.group_.IsChild())
			JoinSleepers(guest);
		else if (IsCheckOutTime(guest))
		{
			GetUp(guest);
			guest.CheckOut();
		}
		else if (S.Gametime >= guest.GetTimeWakeup())
		{
			GetUp(guest);
			guest.ClearSyouhin(true);
			guest.ChangeState(STATE_NORMAL);
		}
	}

	private static void GetUp(Human guest)
	{
		int dir = GetHomeDir(guest);
		foreach (Human human in guest.Members)
			human.dir_ = dir;
		guest.ChangeDate();
	}

	/// <summary>Where one looks who steps out of the tent.</summary>
	public static int GetHomeDir(Human guest) => guest.home_.Building.GetRotation() == Dir.UP ? Dir.DOWN : Dir.RIGHT;

	private static void JoinSleepers(Human guest)
	{
		if (guest.TopOwner.state_ == STATE_SLEEP)
			guest.group_.parent_.MergeGroup(guest.group_);
	}

	/// <summary>At home, which may be a tent that isn't pitched yet. False if the group wants to go out.</summary>
	private static bool StayHome(Human guest)
	{
		if (guest.home_.IsTentConstructing)
			Tents.PitchTent(guest);
		else if (guest.home_.IsTentNone || guest.home_.Building == null)
			guest.ReturnExit(true, false);
		else if (guest.IsCheckIn() && IsCheckOutTime(guest))
		{
			if (guest.group_.IsChild())
				JoinSleepers(guest);
			else
				guest.CheckOut();
		}
		else if (guest.CheckSleepTime())
			GoToBed(guest);
		else if (guest.home_.Building.Model.type_ == ChipModel.TYPE_SYUKUHAKU)
			RestInLodging(guest);
		else
			return guest.actionNum_ > 0 && RestAtTent(guest);
		return true;
	}

	private static void GoToBed(Human guest)
	{
		guest.ClearSyouhin(true);
		guest.home_.Building.GetUsagePosition(0, 0, out _, out int dir);
		foreach (Human human in guest.Members)
		{
			human.Tasks.AddDir(dir);
			human.Tasks.AddState(STATE_SLEEP);
		}
	}

	private static void RestInLodging(Human guest)
	{
		if (!guest.IsCheckIn())
		{
			guest.CheckIn(1);
			if (guest.home_.GetKukaku()?.GetCenterPoint() is { } center)
				MyEffect.AddGameAnime(R.Game.CHECK_IN, center.X, center.Y, 0);
		}
		guest.Tasks.AddIdle(REST_TIME);
		guest.Tasks.AddState(STATE_NORMAL);
	}

	/// <summary>Perhaps sits in front of the tent or uses what stands there.</summary>
	private static bool RestAtTent(Human guest)
	{
		switch (AppData.Random(5))
		{
			case 0:
				guest.Tasks.AddSuwaru(R.Body.SIT_D, REST_TIME);
				return true;
			case 1 or 2 when guest.home_.Equipments.Count > 0:
				UseEquipment(guest);
				return true;
			default:
				return false;
		}
	}

	/// <summary>Uses any of what stands at its stay.</summary>
	private static void UseEquipment(Human guest) =>
		Ways.GoAndUse(guest, guest.home_.Equipments[AppData.Random(guest.home_.Equipments.Count)], NONE);

	private static void SpendDay(Human guest)
	{
		bool isBedTime = guest.CheckSleepTime();
		// Nobody moves in by night.
		if (isBedTime && guest.home_.IsTentBuildEnd)
			guest.ReturnHome(STATE_HOME, false);
		else if (isBedTime || !guest.IsCheckIn() && StayTime.IsNight)
			guest.ReturnExit(true, false);
		else if (!Reception.GoToReception(guest) && !GoToStay(guest) && !ReturnToParty(guest))
			Activities.Action(guest);
	}

	/// <summary>A group that has a place moves in.</summary>
	private static bool GoToStay(Human guest)
	{
		if (!guest.home_.IsTentNone)
			return false;
		if (guest.home_.Mapchip == null)
		{
			guest.home_.ChangeTentState(Home.TENT_STATE_DONT_CONSTRUCT);
			return false;
		}
		switch (guest.home_.Model?.type_)
		{
			case null:
				guest.CheckIn(0);
				guest.home_.ChangeTentState(Home.TENT_STATE_BUILD_END);
				Gear.BuildSoubiEquipment(guest);
				return true;
			case ChipModel.TYPE_TENT:
				guest.home_.ChangeTentState(Home.TENT_STATE_CONSTRUCTING);
				Riding.TaskRideVeheicle(guest, guest.home_.Mapchip);
				Ways.TaskAddRoute(guest, guest.home_.GetCenter(), STATE_HOME, NONE);
				return true;
			case ChipModel.TYPE_SYUKUHAKU:
				guest.home_.ChangeTentState(Home.TENT_STATE_BUILD_END);
				guest.home_.Model = guest.home_.Building.Model;
				guest.home_.lodgingDaysMax_ = 1;
				guest.ReturnHome(STATE_HOME, false);
				return true;
			default:
				guest.home_.ChangeTentState(Home.TENT_STATE_DONT_CONSTRUCT);
				return false;
		}
	}

	/// <summary>A part of a party that comes from what stands at its stay goes on there, and belongs to the others again.</summary>
	private static bool ReturnToParty(Human guest)
	{
		if (!guest.group_.IsChild() || !guest.home_.Equipments.Contains(guest.group_.GetUseRentaluilding()))
			return false;
		UseEquipment(guest);
		guest.group_.parent_.MergeGroup(guest.group_);
		return true;
	}
}
