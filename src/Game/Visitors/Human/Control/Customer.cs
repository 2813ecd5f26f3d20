using data;
using map;
using map.effect;
using ui;
using zorva.vessa.type;

namespace game;

// The day of a guest: the reception, his tent or lodging, what he does from there, the night, and the way home.
public partial class Human
{
	/// <summary>Frames that a guest rests in his lodging, and sits in front of his tent.</summary>
	private const int REST_TIME = 100;

	private void ControlCustomer()
	{
		// Whoever was stopped on the way out sets out again.
		if (home_ == null || IsExit())
			ReturnExit(true, false);
		else if (state_ == STATE_NORMAL && IsCheckIn() && !IsCheckOut() && home_.IsTentBuildEnd && IsCheckOutTime())
		{
			StopAll();
			CheckOut();
		}
		else if (IsStayOver())
			ReturnExit(true, false);
		else if (state_ == STATE_SLEEP)
			Sleep();
		else if (state_ != STATE_HOME || !StayHome())
			SpendDay();
	}

	private bool IsCheckOutTime() => S.Gametime >= GetTimeCheckOut();

	/// <summary>Has a day visitor without a tent had his fill, or is the time of an invited guest over?</summary>
	private bool IsStayOver() =>
		state_ == STATE_NORMAL && (flag_ & FLAG_HIGAERI) != 0 && home_.Model == null && actionNum_ >= actionNumLimit_
		|| IsInvited && IsCheckIn() && !IsCheckOut() && IsCheckOutTime();

	/// <summary>The group sleeps until it is woken. A part of a party sleeps until the others do, and then belongs to them.</summary>
	private void Sleep()
	{
		if (home_.Building == null)
			ReturnExit(true, false);
		else if (group_.IsChild())
			JoinSleepers();
		else if (IsCheckOutTime())
		{
			GetUp();
			CheckOut();
		}
		else if (S.Gametime >= GetTimeWakeup())
		{
			GetUp();
			ClearSyouhin(true);
			ChangeState(STATE_NORMAL);
		}
	}

	private void GetUp()
	{
		int dir = GetHomeDir();
		foreach (Human human in Members)
			human.dir_ = dir;
		ChangeDate();
	}

	/// <summary>Where one looks who steps out of the tent.</summary>
	private int GetHomeDir() => home_.Building.GetRotation() == Dir.UP ? Dir.DOWN : Dir.RIGHT;

	private void JoinSleepers()
	{
		if (TopOwner.state_ == STATE_SLEEP)
			group_.parent_.MergeGroup(group_);
	}

	/// <summary>At home, which may be a tent that isn't pitched yet. False if the group wants to go out.</summary>
	private bool StayHome()
	{
		if (home_.IsTentConstructing)
			PitchTent();
		else if (home_.IsTentNone || home_.Building == null)
			ReturnExit(true, false);
		else if (IsCheckIn() && IsCheckOutTime())
		{
			if (group_.IsChild())
				JoinSleepers();
			else
				CheckOut();
		}
		else if (CheckSleepTime())
			GoToBed();
		else if (home_.Building.Model.type_ == ChipModel.TYPE_SYUKUHAKU)
			RestInLodging();
		else
			return actionNum_ > 0 && RestAtTent();
		return true;
	}

	private void GoToBed()
	{
		ClearSyouhin(true);
		home_.Building.GetUsagePosition(0, 0, out _, out int dir);
		foreach (Human human in Members)
		{
			human.Tasks.AddDir(dir);
			human.Tasks.AddState(STATE_SLEEP);
		}
	}

	private void RestInLodging()
	{
		if (!IsCheckIn())
		{
			CheckIn(1);
			if (home_.GetKukaku()?.GetCenterPoint() is { } center)
				MyEffect.AddGameAnime(R.Game.CHECK_IN, center.X, center.Y, 0);
		}
		Tasks.AddIdle(REST_TIME);
		Tasks.AddState(STATE_NORMAL);
	}

	/// <summary>Perhaps sits in front of the tent or uses what stands there.</summary>
	private bool RestAtTent()
	{
		switch (AppData.Random(5))
		{
			case 0:
				Tasks.AddSuwaru(R.Body.SIT_D, REST_TIME);
				return true;
			case 1 or 2 when home_.Equipments.Count > 0:
				UseEquipment();
				return true;
			default:
				return false;
		}
	}

	/// <summary>Uses any of what stands at its stay.</summary>
	private void UseEquipment()
	{
		Building equipment = home_.Equipments[AppData.Random(home_.Equipments.Count)];
		TaskRideVeheicle((MapChip)equipment.Mapchip);
		TaskAddQueue(equipment, NONE, false);
	}

	private void SpendDay()
	{
		bool isBedTime = CheckSleepTime();
		// Nobody moves in by night.
		if (isBedTime && home_.IsTentBuildEnd)
			ReturnHome(STATE_HOME, false);
		else if (isBedTime || !IsCheckIn() && StayTime.IsNight)
			ReturnExit(true, false);
		else if (!GoToReception() && !GoToStay() && !ReturnToParty())
			Action();
	}

	/// <summary>A group that has no place yet goes to the reception. Day visitors only do for the tent that they have brought.</summary>
	private bool GoToReception()
	{
		if ((flag_ & FLAG_KANRIGOYA_FINISH) != 0 || home_.Mapchip != null)
			return false;
		MapChip from = Cell;
		if ((flag_ & FLAG_HIGAERI) != 0)
		{
			ChipModel tent = GetTent();
			from = tent == null ? null : map_.GetRandomHigaeriTentMapChip(this, tent, GameMap.RANGE_HOME);
			if (from == null)
			{
				flag_ |= FLAG_KANRIGOYA_FINISH;
				return false;
			}
			home_.Mapchip = from;
			home_.Model = tent;
		}
		Building hut = map_.GetNearBuilding2(from.Xi, from.Yi, ChipModel.TYPE_KANRIGOYA);
		if (hut == null)
			ReturnExit(true, false);
		else
		{
			TaskRideVeheicle(home_.Mapchip ?? (MapChip)hut.Mapchip);
			TaskAddQueue(hut, 0, false);
		}
		return true;
	}

	/// <summary>A group that has a place moves in.</summary>
	private bool GoToStay()
	{
		if (!home_.IsTentNone)
			return false;
		if (home_.Mapchip == null)
		{
			home_.ChangeTentState(Home.TENT_STATE_DONT_CONSTRUCT);
			return false;
		}
		switch (home_.Model?.type_)
		{
			case null:
				CheckIn(0);
				home_.ChangeTentState(Home.TENT_STATE_BUILD_END);
				BuildSoubiEquipment(false);
				return true;
			case ChipModel.TYPE_TENT:
				home_.ChangeTentState(Home.TENT_STATE_CONSTRUCTING);
				TaskRideVeheicle(home_.Mapchip);
				TaskAddRoute(home_.GetCenter(), STATE_HOME, NONE);
				return true;
			case ChipModel.TYPE_SYUKUHAKU:
				home_.ChangeTentState(Home.TENT_STATE_BUILD_END);
				home_.Model = home_.Building.Model;
				home_.lodgingDaysMax_ = 1;
				ReturnHome(STATE_HOME, false);
				return true;
			default:
				home_.ChangeTentState(Home.TENT_STATE_DONT_CONSTRUCT);
				return false;
		}
	}

	/// <summary>A part of a party comes back to the stay when others of it are there.</summary>
	private bool ReturnToParty()
	{
		if (!group_.IsChild() || group_.GetUseRentaluilding() is not { } used)
			return false;
		if (home_.Equipments.Contains(used))
		{
			UseEquipment();
			group_.parent_.MergeGroup(group_);
			return true;
		}
		if (used != home_.Building)
			return false;
		ReturnHome(STATE_HOME, false);
		return true;
	}
}
