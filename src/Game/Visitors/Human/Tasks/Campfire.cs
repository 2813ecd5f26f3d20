using data;
using map;
using map.effect;
using R;
using ui;
using zorva.vessa.type;
using zorva.vessa.util;

namespace game;

// The campfire and the night sky.
public partial class Human
{
	/// <summary>The frame in which something is built.</summary>
	private const int BUILD_FRAME = 40;

	/// <summary>What people do by the fire, in turn: they warm themselves, drink, and look after it.</summary>
	private static readonly int[] FIRE_ANIMES = [8, 9, 48];

	/// <summary>The leader lights the fire, and the others help.</summary>
	private bool DoTakibiBuild(Task task)
	{
		Paint(task).SetSeb(BodySet.GetSeb(Body.WALK_U, dir_), 0);
		bool isWorking = !IsGroupOwner || CanLightFire();
		if (isWorking)
		{
			dir_ = Formation.GetTakibiDir(group_.GetIndex(this));
			PoseFromSide(task, Body.TENT0_R);
			if (IsGroupOwner && task.Frame == BUILD_FRAME)
				isWorking = LightFire();
		}
		bool finished = !isWorking || task.Frame >= task[0];
		if (finished && IsGroupOwner)
			ClearSyouhin(true);
		WaitIfAnimal(task);
		return finished;
	}

	/// <summary>Has it got the kit, and room for the fire?</summary>
	private bool CanLightFire() =>
		syouhin_ is [var kit, ..] && kit.data_.GetMakeChipModel() != null && home_?.GetKukaku() != null && GetBuilding() == null;

	private bool LightFire()
	{
		if (BuildHere(syouhin_[0].data_.GetMakeChipModel()) is not { } fire)
			return false;
		home_.AddEquipment(fire);
		home_.ChangeEquipState(Home.EQUIP_STATE_BUILD_END);
		if (fire.GetRyoukin(this, 0) is > 0 and var fee)
		{
			Point top = fire.GetTentEffectPoint();
			MyEffect.AddSurplus(top.X, top.Y, top.H, fee, 0, 0);
			apdat_.AddMoney(fee);
			apdat_.AddUriage(fee);
		}
		Play(fire, 0);
		SayPerhaps(Fukidashi.HIGATSUITA, 40, 20);
		FlagOnOwner(FLAG_TAKIBI);
		flag_ &= ~FLAG_TORIDASU;
		return true;
	}

	/// <summary>Puts something up on its own cell; null if there is no room.</summary>
	private Building BuildHere(ChipModel model)
	{
		MapChip chip = Cell;
		if (!map_.CheckBuildOK(chip, model, null, this, true))
			return null;
		using (new RefreshPause())
			map_.Build(model.id_, chip.Xi, chip.Yi, true);
		var building = (Building)chip.Building;
		building.Owner = this;
		building.StartBuildEffect();
		return building;
	}

	/// <summary>Shows a part of a building that moves.</summary>
	private static void Play(Building building, int part)
	{
		if (building.FindObject(part) is { } shown)
			shown.Show = shown.Play = true;
	}

	private bool DoTakibiRandom(Task task)
	{
		if (home_?.GetTakibi() is { } fire)
			Play(fire, 0);
		dir_ = Formation.GetTakibiDir(group_.GetIndex(this));
		VisitAnime = VisitAnimeData.data[FIRE_ANIMES[actionNum_ % FIRE_ANIMES.Length]];
		if (IsGroupOwner)
			EnjoyFire(task);
		if (VisitAnime.sebChara_ == Body.HINOTYOUSEI_R)
			PoseFromSide(task, Body.HINOTYOUSEI_R);
		else
			Pose(task, VisitAnime.sebChara_);
		bool finished = EndAfter(task, task[1]);
		WaitIfAnimal(task);
		return finished && !StayByFire(task);
	}

	private void EnjoyFire(Task task)
	{
		if (task.Frame == 10)
		{
			int word = (actionNum_ % FIRE_ANIMES.Length) switch
			{
				0 => AppData.Random(2) != 0 ? Fukidashi.ATATAKAI : Fukidashi.FOO,
				1 => Fukidashi.FOO,
				_ => AppData.Random(2) != 0 ? Fukidashi.IIKANZI : Fukidashi.YOISYO,
			};
			SayPerhaps(word, 30, 0);
		}
		if (task.Frame == BUILD_FRAME && IsCustomer() && GetBuilding() != null)
			EnjoyTent();
	}

	/// <summary>Does it stay for another while? In the morning, and when it is time for something else, it leaves.</summary>
	private bool StayByFire(Task task)
	{
		bool isTime = CheckSleepTime() || IsCheckIn() && IsCheckOutTime();
		if (!isTime && (flag_ & FLAG_ASA) != 0)
			flag_ &= ~FLAG_ASA;
		else if (!isTime)
		{
			lastActionType_ = GetRandomCustomerAction(lastActionType_);
			if (lastActionType_ == CustomerActionTypes.TAKIBI_RANDOM)
			{
				task.Frame = 0;
				actionNum_ += AppData.Random(3) + 1;
				return true;
			}
		}
		ClearVisit();
		ClearSyouhin(true);
		return false;
	}

	private bool DoYozorawoMiageru(Task task)
	{
		int seb = BodySet.GetSeb(Body.AOMUKE_R, dir_);
		Paint(task).SetSeb(seb, BodySet.GetFrame(seb, frame_, true));
		bool finished = EndAfter(task, task[1]);
		WaitIfAnimal(task);
		return finished;
	}
}
