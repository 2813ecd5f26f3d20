using data;
using map;
using map.effect;
using R;
using ui;
using zorva.vessa.type;
using zorva.vessa.util;

namespace game;

// Pitching the tent and striking it. The tent has a clock of its own, by which all work.
public partial class Human
{
	/// <summary>Frames that somebody rests after that.</summary>
	private const int TENT_REST_TIME = 20;

	/// <summary>Groups set out on this beat.</summary>
	private const int BEAT = 20;

	/// <summary>Frames that it takes to strike its tent.</summary>
	private int StrikingTime => home_.Model.buildTime_ / 4;

	private bool DoTentBuild(Task task)
	{
		Task.PaintInfo paint = Paint(task);
		LeaveCamera();
		if (home_?.Building is not { } tent)
			return true;
		int time = (int)tent.TentBuildTime;
		ChipModel.GetTentBuildHumanPosition(tent, this, time, out Point pos, out int dir);
		StandAt(pos, dir);
		if (type_ == TYPE_ANIMAL)
			WaitAsAnimal(paint, time);
		else
		{
			int seb = ChipModel.GetTentBuildSebIdHuman(home_.Model, time, dir_, group_.GetIndex(this), group_.Num, false);
			paint.SetSeb(seb, BodySet.GetFrame(seb, time, true));
		}
		if (IsGroupOwner)
			LeadTentBuild(task, tent);
		if (tent.IsTentBuild())
			return false;
		FinishTent();
		return true;
	}

	private void WaitAsAnimal(Task.PaintInfo paint, int time)
	{
		int seb = BodyAnimalSet.GetSeb(BodyAnimal.WAIT_U, dir_);
		paint.SetSeb(seb, BodyAnimalSet.GetFrame(seb, time, true));
	}

	/// <summary>The leader pays for the site, and has the rest set up when the tent is half done.</summary>
	private void LeadTentBuild(Task task, Building tent)
	{
		Kukaku site = home_.GetKukaku();
		if (site != null && ChipModel.CheckKanseiEffect((int)tent.TentBuildTime, (int)tent.TentBuildTimeMax))
		{
			Point top = tent.GetTentEffectPoint();
			MyEffect.AddGameAnime(R.Game.STR_KANSEI, top.X, top.Y - top.H + 2, 0);
		}
		if (task.Frame == 1 && site != null && !home_.Model.IsTarp())
			PayMoney(site.GetSyukuhakuRyoukin(), 0, 1, 0);
		if (home_.IsEquipNone && tent.TentBuildTime == tent.TentBuildTimeMax / 2)
			BuildSoubiEquipment(false);
	}

	private void FinishTent()
	{
		bool isTarp = home_.Model.IsTarp();
		EventData.data[EventData.ID_HAZIMETE_TENT_KANSEI].CheckAndExecute(characterIndex_, null, null);
		if (isTarp && apdat_.IsOpenShop)
			EventData.data[EventData.ID_HAZIMETE_TARP_TATTA].CheckAndExecute(null, null);
		if (IsGroupOwner)
		{
			int manzoku = isTarp ? 0 : home_.GetKukaku()?.GetBonusManzokuPt(this) ?? 0;
			if (manzoku > 0)
				MyEffect.AddManzokuGet2(0, this, AddFever(manzoku), 0);
			if (IsInvited)
				Remember(ChipModel.data[ChipModel.ID_TENT_SAMPLE]);
		}
		Tasks.AddDir(TurnAway());
		Tasks.AddIdle(TENT_REST_TIME);
	}

	/// <summary>The invited guest will tell of a facility.</summary>
	private void Remember(ChipModel model)
	{
		if (!map_.syoutaiChipModel_.Contains(model))
			map_.syoutaiChipModel_.Add(model);
	}

	/// <summary>If there is something to tell.</summary>
	private void RememberVisit(Building building)
	{
		if (IsInvited && building.Model.GetSyoutaiKekkaText().Count > 0)
			Remember(building.Model);
	}

	/// <summary>Where somebody looks who turns his back to the tent.</summary>
	private int TurnAway() => dir_ switch
	{
		Dir.LEFT => Dir.DOWN,
		Dir.UP => Dir.RIGHT,
		_ => dir_,
	};

	private bool DoTentRemove(Task task)
	{
		Building tent = home_?.Building;
		if (tent != null && IsGroupOwner && task.Frame == 0)
		{
			tent.TentRemove(StrikingTime);
			SayPerhaps(Fukidashi.KAEROU, GREETING_TIME, 0);
		}
		StrikeEquipment(tent);
		PoseTentRemove(task, tent);
		if (!IsGroupOwner || !IsTentStruck(task, tent))
			return false;
		LeaveSite();
		return true;
	}

	/// <summary>The rest goes last, so that all is gone at the same time.</summary>
	private void StrikeEquipment(Building tent)
	{
		if (home_ is not { IsEquipHave: true })
			return;
		if (home_.Equipments.Count == 0)
			Log.Info($"#### 不明 #### {GetName()}");
		else if (tent != null && tent.TentBuildTime > home_.Equipments[0].GetBuildEffectTime())
			return;
		home_.StartRemovingEquipments();
	}

	private void PoseTentRemove(Task task, Building tent)
	{
		bool isAnimal = type_ == TYPE_ANIMAL;
		int seb = isAnimal ? BodyAnimal.WAIT_D : Body.MONYOMONYO_D;
		if (tent != null && group_ != null)
		{
			// Until the leader begins, the tent's clock still tells of the time in which it was pitched.
			int time = int.Min((int)tent.TentBuildTime, StrikingTime);
			ChipModel.GetTentRemoveHumanPosition(tent, this, time, out Point pos, out int dir);
			StandAt(pos, dir);
			seb = ChipModel.GetTentRemoveSebIdHuman(
				tent.Model, time, int.Min((int)tent.TentBuildTimeMax, StrikingTime), dir_, group_.GetIndex(this), group_.Num, isAnimal);
		}
		Paint(task).SetSeb(seb, isAnimal ? BodyAnimalSet.GetFrame(seb, task.Frame, true) : BodySet.GetFrame(seb, task.Frame, true));
	}

	/// <summary>Is the tent gone, and the time come to leave?</summary>
	private bool IsTentStruck(Task task, Building tent)
	{
		if (tent == null)
			return true;
		if (tent.TentBuildTimeMax == task.Frame + 10)
		{
			Point point = home_.GetActivityHistoryPoint();
			MyEffect.AddComAnime(Com.EFFECT00, point.X, point.Y, 0);
		}
		if (task.Frame < tent.TentBuildTimeMax)
			return false;
		if (AppData.Frame % BEAT == 0)
			return true;
		dir_ = TurnAway();
		PoseOrWait(task, Body.WAIT_U);
		return false;
	}

	private void LeaveSite()
	{
		if (home_?.Mapchip != null)
		{
			Point center = home_.GetCenter();
			foreach (Human human in Members)
				(human.Position.X, human.Position.Y) = (center.X, center.Y);
		}
		home_?.Dispose();
		if (IsTalkative())
			SetFukidashi(AppData.Random(2) != 0 ? Fukidashi.TANOSHIKATTA : Fukidashi.MATAKURUNE, GREETING_TIME, 60, null);
		ReturnExit(true, false);
	}
}
