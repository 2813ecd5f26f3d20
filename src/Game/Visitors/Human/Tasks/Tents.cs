/*
 * Takes a group's tent from the first check of the ground to the departure. PitchTent builds it,
 * starts its clock and queues the work, which DoTentBuild plays for each member until the clock
 * stops. StrikeTent queues the way back, and DoTentRemove runs the clock again for a quarter of
 * the building time. Poses and places come from the tent's clock rather than from each one's task,
 * which keeps the members in step, and the leader alone pays, sets up equipment and ends the
 * strike.
 */
using data;
using map;
using map.effect;
using R;
using ui;
using zorva.vessa.type;
using zorva.vessa.util;
using static game.Human;
using static game.Visitor;

namespace game;

/// <summary>Pitching the tent and striking it. The tent has a clock of its own, by which all work.</summary>
internal static class Tents
{
	/// <summary>Frames that somebody rests after that.</summary>
	private const int TENT_REST_TIME = 20;

	/// <summary>Groups set out on this beat.</summary>
	private const int BEAT = 20;

	/// <summary>Is a tent pitched, or about to be?</summary>
	public static bool HasTent(Human guest) =>
		guest.home_.Building is { } building && building.Model.type_ != ChipModel.TYPE_SYUKUHAKU
		&& (guest.home_.IsTentBuildEnd || guest.home_.IsTentConstructing && building.IsTentBuild());

	public static void StrikeTent(Human guest)
	{
		// States are reset before the route is queued, and the pause added afterwards follows the
		// removal task.
		foreach (Human human in guest.Members)
			human.ChangeState(STATE_NORMAL);
		Ways.TaskAddRoute(guest, guest.home_.GetCenter(), HumanTask.ID_TENT_REMOVE, null, true, NONE, NONE, NONE);
		foreach (Human human in guest.Members)
			human.Tasks.AddIdle(20);
	}

	/// <summary>Lets the whole group pitch the tent.</summary>
	public static void TaskAddTentBuild(Human guest)
	{
		Point center = guest.home_.GetCenter();
		foreach (Human human in guest.Members)
		{
			// The walk is queued before the work, so the members gather at the home's center
			// first.
			human.Tasks.AddMove(center.X, center.Y, HUMAN_SPEED);
			human.Tasks.AddTentBuild();
		}
	}

	/// <summary>Pitches the tent if there is still room for it.</summary>
	public static void PitchTent(Human guest)
	{
		Location here = guest.GetLocation();
		bool isOnSite = guest.map_.GetKukaku(here.Xi, here.Yi, false) != null;
		Kukaku site = guest.home_.GetKukaku();
		ChipModel tent = guest.home_.Model;
		// A tarp needs no site, but a group with any other tent leaves the camp when its site is
		// gone.
		if (site == null && !tent.IsTarp())
			guest.ReturnExit(true, false);
		else if (guest.home_.Building != null || !guest.map_.CheckBuildOK(guest.home_.Mapchip, tent, null, guest, isOnSite))
		{
			// Either something stands there already or the ground is no longer free, so the home
			// is given up and the guest is back to normal.
			guest.home_.Dispose();
			guest.ChangeState(STATE_NORMAL);
		}
		else
		{
			guest.CheckIn((guest.flag_ & FLAG_HIGAERI) != 0 ? 0 : 1);
			int frame = tent.IsTarp() ? 0 : KukakuData.GetBuildFrame(KukakuData.GetBuildSoubiZahyou(site.data_), 0, tent);
			// The building has to exist before its clock can start, and the clock has to run
			// before the tasks are added, since DoTentBuild ends as soon as IsTentBuild() is
			// false.
			guest.home_.Mapchip = guest.map_.Build(tent.id_, guest.home_.Xi, guest.home_.Yi, frame, true);
			guest.home_.ChangeTentState(Home.TENT_STATE_BUILD_END);
			guest.home_.Building.TentBuild(guest, tent.buildTime_);
			TaskAddTentBuild(guest);
		}
	}

	/// <summary>Frames that it takes to strike its tent.</summary>
	public static int StrikingTime(Human guest) => guest.home_.Model.buildTime_ / 4;

	public static bool DoTentBuild(Human guest, Task task)
	{
		Task.PaintInfo paint = Paint(task);
		guest.LeaveCamera();
		// If the tent has vanished the task just ends, without the rewards and the next steps of
		// FinishTent.
		if (guest.home_?.Building is not { } tent)
			return true;
		int time = (int)tent.TentBuildTime;
		// Place and pose follow from the tent's time, so someone who arrives late joins the work
		// at its present stage.
		ChipModel.GetTentBuildHumanPosition(tent, guest, time, out Point pos, out int dir);
		guest.StandAt(pos, dir);
		if (guest.type_ == TYPE_ANIMAL)
			WaitAsAnimal(guest, paint, time);
		else
		{
			int seb = ChipModel.GetTentBuildSebIdHuman(
				guest.home_.Model, time, guest.dir_, guest.group_.GetIndex(guest), guest.group_.Num, false);
			paint.SetSeb(seb, BodySet.GetFrame(seb, time, true));
		}
		if (guest.IsGroupOwner)
			LeadTentBuild(guest, task, tent);
		if (tent.IsTentBuild())
			return false;
		// Runs once for each member, in the frame in which he sees the clock stopped.
		FinishTent(guest);
		return true;
	}

	private static void WaitAsAnimal(Human guest, Task.PaintInfo paint, int time)
	{
		int seb = BodyAnimalSet.GetSeb(BodyAnimal.WAIT_U, guest.dir_);
		paint.SetSeb(seb, BodyAnimalSet.GetFrame(seb, time, true));
	}

	/// <summary>The leader pays for the site, and has the rest set up when the tent is half done.</summary>
	private static void LeadTentBuild(Human guest, Task task, Building tent)
	{
		Kukaku site = guest.home_.GetKukaku();
		if (site != null && ChipModel.CheckKanseiEffect((int)tent.TentBuildTime, (int)tent.TentBuildTimeMax))
		{
			Point top = tent.GetTentEffectPoint();
			MyEffect.AddGameAnime(R.Game.STR_KANSEI, top.X, top.Y - top.H + 2, 0);
		}
		// Tied to a single frame of the leader's task, so the site is paid once. Tarps cost
		// nothing here.
		if (task.Frame == 1 && site != null && !guest.home_.Model.IsTarp())
			guest.PayMoney(site.GetSyukuhakuRyoukin(), 0, 1, 0);
		if (guest.home_.IsEquipNone && tent.TentBuildTime == tent.TentBuildTimeMax / 2)
			Gear.BuildSoubiEquipment(guest);
	}

	private static void FinishTent(Human guest)
	{
		bool isTarp = guest.home_.Model.IsTarp();
		EventData.data[EventData.ID_HAZIMETE_TENT_KANSEI].CheckAndExecute(guest.characterIndex_, null, null);
		if (isTarp && apdat_.IsOpenShop)
			EventData.data[EventData.ID_HAZIMETE_TARP_TATTA].TellOnce();
		if (guest.IsGroupOwner)
		{
			// A tarp or a missing site gives no points. The leader alone collects, so the bonus
			// isn't multiplied by the size of the group.
			int manzoku = isTarp ? 0 : guest.home_.GetKukaku()?.GetBonusManzokuPt(guest) ?? 0;
			if (manzoku > 0)
				MyEffect.AddManzokuGet2(0, guest, guest.AddFever(manzoku), 0);
			if (guest.IsInvited)
				guest.Remember(ChipModel.data[ChipModel.ID_TENT_SAMPLE]);
		}
		// All set out from there, as every morning.
		guest.home_.Building.GetUsagePosition(0, 0, out Point pos, out _);
		// Queued in this order: walk to the tent's usage place, turn, then rest.
		guest.Tasks.AddMove(pos.X, pos.Y, HUMAN_SPEED);
		guest.Tasks.AddDir(GuestDay.GetHomeDir(guest));
		guest.Tasks.AddIdle(TENT_REST_TIME);
	}

	/// <summary>Where somebody looks who turns his back to the tent.</summary>
	private static int TurnAway(Human guest) => guest.dir_ switch
	{
		Dir.LEFT => Dir.DOWN,
		Dir.UP => Dir.RIGHT,
		_ => guest.dir_,
	};

	public static bool DoTentRemove(Human guest, Task task)
	{
		Building tent = guest.home_?.Building;
		if (tent != null && guest.IsGroupOwner && task.Frame == 0)
		{
			// Must precede StrikeEquipment, which compares against this clock. A buildTime_ of 200
			// makes the strike last 50 frames.
			tent.TentRemove(StrikingTime(guest));
			guest.SayPerhaps(Fukidashi.KAEROU, GREETING_TIME, 0);
		}
		StrikeEquipment(guest, tent);
		PoseTentRemove(guest, task, tent);
		// For followers this never returns true. The leader's LeaveSite settles the departure for
		// the group.
		if (!guest.IsGroupOwner || !IsTentStruck(guest, task, tent))
			return false;
		LeaveSite(guest);
		return true;
	}

	/// <summary>What stands beside the tent goes last, so that all is gone at the same time.</summary>
	private static void StrikeEquipment(Human guest, Building tent)
	{
		if (guest.home_ is not { IsEquipHave: true })
			return;
		// An empty list is logged and still passed on for removal. Otherwise the equipment waits
		// while the tent's clock is above the effect time of the first piece, or goes at once if
		// there is no tent.
		if (guest.home_.Equipments.Count == 0)
			Log.Info($"#### 不明 #### {guest.GetName()}");
		else if (tent != null && tent.TentBuildTime > guest.home_.Equipments[0].GetBuildEffectTime())
			return;
		guest.home_.StartRemovingEquipments();
	}

	private static void PoseTentRemove(Human guest, Task task, Building tent)
	{
		bool isAnimal = guest.type_ == TYPE_ANIMAL;
		int seb = isAnimal ? BodyAnimal.WAIT_D : Body.MONYOMONYO_D;
		if (tent != null && guest.group_ != null)
		{
			// Until the leader begins, the tent's clock still tells of the time in which it was pitched.
			int time = int.Min((int)tent.TentBuildTime, StrikingTime(guest));
			// The cap matters before the start: with a clock still at 200 and a strike of 50, the
			// pose is that of time 50.
			ChipModel.GetTentRemoveHumanPosition(tent, guest, time, out Point pos, out int dir);
			guest.StandAt(pos, dir);
			seb = ChipModel.GetTentRemoveSebIdHuman(
				tent.Model, time, int.Min((int)tent.TentBuildTimeMax, StrikingTime(guest)), guest.dir_,
				guest.group_.GetIndex(guest), guest.group_.Num, isAnimal);
		}
		// Animals and people have separate picture sets, so seb must be looked up in the set it
		// came from. The frame is from the task and not from the tent's clock.
		Paint(task).SetSeb(seb, isAnimal ? BodyAnimalSet.GetFrame(seb, task.Frame, true) : BodySet.GetFrame(seb, task.Frame, true));
	}

	/// <summary>Is the tent gone, and the time come to leave?</summary>
	private static bool IsTentStruck(Human guest, Task task, Building tent)
	{
		if (tent == null)
			return true;
		// The puff comes ten frames before the end, at frame 40 of a strike of 50.
		if (tent.TentBuildTimeMax == task.Frame + 10)
		{
			Point point = guest.home_.GetActivityHistoryPoint();
			MyEffect.AddComAnime(Com.EFFECT00, point.X, point.Y, 0);
		}
		if (task.Frame < tent.TentBuildTimeMax)
			return false;
		// AppData.Frame is common to all groups, so those who finish within the same 20 frames
		// leave together, after at most 19 more.
		if (AppData.Frame % BEAT == 0)
			return true;
		// DOWN and RIGHT stay as they are in TurnAway, so repeating this while waiting doesn't
		// make the leader spin.
		guest.dir_ = TurnAway(guest);
		guest.PoseOrWait(task, Body.WAIT_U);
		return false;
	}

	private static void LeaveSite(Human guest)
	{
		if (guest.home_?.Mapchip != null)
		{
			// The center is read and the members are placed before Dispose gives up the home.
			Point center = guest.home_.GetCenter();
			foreach (Human human in guest.Members)
				(human.Position.X, human.Position.Y) = (center.X, center.Y);
		}
		guest.home_?.Dispose();
		if (IsTalkative())
			guest.SetFukidashi(AppData.Random(2) != 0 ? Fukidashi.TANOSHIKATTA : Fukidashi.MATAKURUNE, GREETING_TIME, 60, null);
		guest.ReturnExit(true, false);
	}
}
