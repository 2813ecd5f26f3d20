using data;
using map;
using ui;
using zorva.framework.world.script;
using zorva.vessa.type;

namespace game;

// The beginning and the end of a stay.
public partial class Human
{
	/// <summary>Frames that the balloon of a greeting shows.</summary>
	internal const int GREETING_TIME = 40;

	public bool IsCheckIn() => timeCheckIn_ != NONE;

	public bool IsCheckOut() => (flag_ & FLAG_CHECKOUT) != 0;

	/// <param name="day">How many nights the group stays.</param>
	public void CheckIn(int day)
	{
		home_.lodgingDaysMax_ = day;
		foreach (Human human in Members)
			human.timeCheckIn_ = S.Gametime;
		entered_ = true;
	}

	/// <summary>The group gives up its stay and leaves. A tent has to be struck first.</summary>
	public void CheckOut()
	{
		if (JoinParty() is { } owner)
		{
			owner.CheckOut();
			return;
		}
		Stop();
		ClearSyouhin(true);
		flag_ |= FLAG_CHECKOUT;
		if (Tents.HasTent(this))
			Tents.StrikeTent(this);
		else
			ReturnExit(true, false);
	}

	/// <summary>The group leaves the camp.</summary>
	/// <param name="clearTask">Does it give up what it has to do, and its stay?</param>
	/// <param name="on_destruct">Has no say.</param>
	public override void ReturnExit(bool clearTask, bool on_destruct)
	{
		if (JoinParty() is { } owner)
		{
			owner.ReturnExit(true, false);
			return;
		}
		timeCheckIn_ = NONE;
		actionNum_ = ACTIONS_DONE;
		ChangeState(STATE_NORMAL);
		if (clearTask)
		{
			Stop();
			GiveUpHome();
		}
		else
			LetGo();
		ClearSyouhin(true);
		entered_ = false;
		flag_ |= FLAG_EXIT;
		if (!FlagCheckOwner(FLAG_ASE))
			flag_ &= ~FLAG_RUN;
		if (type_ == TYPE_CUSTOMER && IsGroupOwner)
			SayGoodbye();
		GoToExit();
	}

	/// <summary>The group goes to its tent or lodging. Without one it leaves the camp.</summary>
	/// <param name="state">In which it arrives.</param>
	/// <param name="syuugou">Has no say.</param>
	public void ReturnHome(int state, bool syuugou)
	{
		Stop();
		syouhin_.Clear();
		bool isBedTime = CheckSleepTime();
		if (isBedTime && group_ != null)
			foreach (Human human in group_.GetAllHuman())
				human.flag_ |= FLAG_HIRU_MESHI;
		if (IsCheckOut() || group_ == null || home_?.Building is not { } building || home_.IsTentNone || home_.IsTentDontBuild)
		{
			ReturnExit(true, false);
			return;
		}
		building.GetUsagePosition(0, 0, out Point pos, out int dir);
		Visit = building;
		VisitAnime = null;
		VisitGroupIndex = 0;
		TaskRideVeheicle(home_.Mapchip);
		TaskAddRoute(pos, state, dir);
		if (!isBedTime)
			return;
		SayPerhaps(Fukidashi.OYASUMI, GREETING_TIME, 0);
		if (IsGroupOwner)
			home_.GetTakibi()?.FindObject(0)?.Show = false;
	}

	/// <summary>The vehicle of guests would drive off, whatever becomes of them. None come in one.</summary>
	public void ReturnKuruma()
	{
		if (map_.GetBuildingList(ChipModel.ID_NORIMONO_DEGUCHI) is not [var exit, ..])
			return;
		Point center = exit.Mapchip.GetCenter();
		map_.MoveStartVehicle(this, Position.X, Position.Y, center.X, center.Y);
		Tasks.AddRemove();
		home_ = null;
		group_ = map_.CreateHumanGroup(this, HumanGroup.TYPE_NASHI);
	}

	/// <summary>Joins a party that has split.</summary>
	/// <returns>Who leads it now, if it is somebody else.</returns>
	private Human JoinParty()
	{
		if (group_ == null || !group_.IsSeparate())
			return null;
		group_.MergeGroupAll();
		return IsGroupOwner ? null : group_.Owner;
	}

	/// <summary>The tent disappears, a lodging becomes free.</summary>
	private void GiveUpHome()
	{
		if (home_ == null)
			return;
		if (!home_.IsTentRemove && home_.Building is { } building
			&& (building.Model.type_ == ChipModel.TYPE_SYUKUHAKU || building.Model.category_ == ChipModel.CATEGORY_02))
		{
			building.Owner = null;
			home_.Mapchip = null;
		}
		home_.Dispose();
	}

	private void SayGoodbye()
	{
		if (IsTalkative())
		{
			int word = AppData.Random(3) switch
			{
				0 => Fukidashi.MATAKURUNE,
				1 => Fukidashi.SAYONARA,
				_ => Fukidashi.YOKATTA,
			};
			SetFukidashi(word, GREETING_TIME, 0, null);
		}
		foreach (Human human in Members)
			human.ChangeState(STATE_NORMAL);
	}

	/// <summary>The group walks to the entrance together and disappears there. Without one it disappears at once.</summary>
	private void GoToExit()
	{
		Location here = GetLocation();
		if (map_.GetNearBuilding(here.Xi, here.Yi, ChipModel.ID_DEIRIGUCHI) is not { } exit)
		{
			foreach (Human human in Members.ToArray())
				human.Vanish();
			return;
		}
		TaskRideVeheicle((MapChip)exit.Mapchip);
		TaskAddRoute(exit.GetCenter(), WorldTaskController.ID_REMOVE, null, true, NONE, NONE, NONE);
	}
}
