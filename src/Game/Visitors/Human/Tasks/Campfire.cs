using System.Collections.Generic;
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

/// <summary>The group's own campfire, and the night sky.</summary>
internal static class Campfire
{
	/// <summary>The frame in which something is built.</summary>
	public const int BUILD_FRAME = 40;

	/// <summary>What people do by the fire, in turn: they warm themselves, drink, and look after it.</summary>
	private static readonly int[] FIRE_ANIMES = [8, 9, 48];

	/// <summary>Unpacks what it takes, and lights the campfire the next time.</summary>
	public static bool PlanFire(Human guest)
	{
		if (!guest.home_.IsTentBuildEnd || guest.home_.GetTakibi() != null
			|| guest.home_.GetKukaku() is not { } site || !site.data_.Check(KukakuData.FLAG_TAKIBI)
			|| !Gear.HasCampfire(guest))
			return false;
		SyouhinData kit = SyouhinData.data[SyouhinData.ID_TAKIBI];
		if (kit.GetMakeChipModel() is not { } fire || Gear.FindPlace(guest, site, Gear.GetTakibiIndex(guest)) is not { } chip
			|| !guest.map_.CheckBuildOK(chip, fire, null, guest, true))
			return false;
		Goods.Carry(guest, kit);
		if ((guest.flag_ & FLAG_TORIDASU) == 0)
		{
			Ways.GoAndDo(guest, chip, HumanTask.ID_TORIDASU, null, Ways.PAUSE, NONE);
			return true;
		}
		guest.syouhin_[0].ChangeState(Syouhin.STATE_NORMAL);
		Ways.GoAndDo(guest, chip, HumanTask.ID_TAKIBI_BUILD, null, NONE);
		return true;
	}

	/// <summary>Looks at the stars, or sits where the group cooks.</summary>
	public static bool PlanQuietTime(Human guest)
	{
		if (!guest.home_.IsTentBuildEnd)
			return false;
		switch (guest.lastActionType_)
		{
			case CustomerActionTypes.YOZORA_MIAGERU when AppData.Random(2) == 0 && Goods.MakeRentalshisetsuCommand(guest):
				return true;
			case CustomerActionTypes.YOZORA_MIAGERU when (guest.map_.GetRandomKukakuMapChip(guest) ?? Ways.FindFreeCell(guest)) is { } chip:
				Ways.GoAndDo(guest, chip, HumanTask.ID_YOZORAWO_MIAGERU, null, Ways.PAUSE);
				return true;
			case CustomerActionTypes.TAKIBI_RANDOM when guest.home_.GetRyouriShisetsu() is { Count: > 0 } places:
				SitBy(guest, places);
				return true;
			default:
				return false;
		}
	}

	private static void SitBy(Human guest, List<Building> places)
	{
		Building place = places[AppData.Random(places.Count)];
		if (place == guest.home_.GetTakibi())
			Ways.GoAndDo(guest, (MapChip)place.Mapchip, HumanTask.ID_TAKIBI_RANDOM, null, Ways.PAUSE);
		else
			Ways.GoAndUse(guest, place, NONE);
	}

	/// <summary>The leader lights the fire, and the others help.</summary>
	public static bool DoTakibiBuild(Human guest, Task task)
	{
		Paint(task).SetSeb(BodySet.GetSeb(Body.WALK_U, guest.dir_), 0);
		bool isWorking = !guest.IsGroupOwner || CanLightFire(guest);
		if (isWorking)
		{
			guest.dir_ = Formation.GetTakibiDir(guest.group_.GetIndex(guest));
			guest.Pose(task, Body.TENT0_R);
			if (guest.IsGroupOwner && task.Frame == BUILD_FRAME)
				isWorking = LightFire(guest);
		}
		bool finished = !isWorking || task.Frame >= new TimedTask(task).Time;
		if (finished && guest.IsGroupOwner)
			guest.ClearSyouhin(true);
		guest.WaitIfAnimal(task);
		return finished;
	}

	/// <summary>Has it got the kit, and room for the fire?</summary>
	private static bool CanLightFire(Human guest) =>
		guest.syouhin_ is [var kit, ..] && kit.data_.GetMakeChipModel() != null
		&& guest.home_?.GetKukaku() != null && guest.GetBuilding() == null;

	private static bool LightFire(Human guest)
	{
		if (BuildHere(guest, guest.syouhin_[0].data_.GetMakeChipModel()) is not { } fire)
			return false;
		guest.home_.AddEquipment(fire);
		guest.home_.ChangeEquipState(Home.EQUIP_STATE_BUILD_END);
		if (fire.GetRyoukin(guest, 0) is > 0 and var fee)
		{
			Point top = fire.GetTentEffectPoint();
			MyEffect.AddSurplus(top.X, top.Y, top.H, fee, 0, 0);
			apdat_.AddMoney(fee);
			apdat_.AddUriage(fee);
		}
		Play(fire, 0);
		guest.SayPerhaps(Fukidashi.HIGATSUITA, 40, 20);
		guest.FlagOnOwner(FLAG_TAKIBI);
		guest.flag_ &= ~FLAG_TORIDASU;
		return true;
	}

	/// <summary>Puts something up on its own cell; null if there is no room.</summary>
	public static Building BuildHere(Human guest, ChipModel model)
	{
		MapChip chip = guest.Cell;
		if (!guest.map_.CheckBuildOK(chip, model, null, guest, true))
			return null;
		guest.map_.Build(model.id_, chip.Xi, chip.Yi, true);
		var building = (Building)chip.Building;
		building.Owner = guest;
		building.StartBuildEffect();
		return building;
	}

	/// <summary>Shows a part of a building that moves.</summary>
	public static void Play(Building building, int part)
	{
		if (building.FindObject(part) is { } shown)
			shown.Show = shown.Play = true;
	}

	public static bool DoTakibiRandom(Human guest, Task task)
	{
		if (guest.home_?.GetTakibi() is { } fire)
			Play(fire, 0);
		guest.dir_ = Formation.GetTakibiDir(guest.group_.GetIndex(guest));
		guest.VisitAnime = VisitAnimeData.data[FIRE_ANIMES[guest.actionNum_ % FIRE_ANIMES.Length]];
		if (guest.IsGroupOwner)
			EnjoyFire(guest, task);
		guest.Pose(task, guest.VisitAnime.sebChara_);
		bool finished = guest.EndAfter(task, new CampTask(task).Time);
		guest.WaitIfAnimal(task);
		if (!guest.IsGroupOwner && !guest.group_.CheckTask(guest.GroupOwner, HumanTask.ID_TAKIBI_RANDOM))
			return true;
		if (!finished)
			return false;
		if (guest.IsGroupOwner && !StaysByFire(guest))
		{
			guest.ClearVisit();
			guest.ClearSyouhin(true);
			return true;
		}
		task.Frame = 0;
		guest.actionNum_ += AppData.Random(3) + 1;
		return false;
	}

	private static void EnjoyFire(Human guest, Task task)
	{
		if (task.Frame == 10)
		{
			int word = (guest.actionNum_ % FIRE_ANIMES.Length) switch
			{
				0 => AppData.Random(2) != 0 ? Fukidashi.ATATAKAI : Fukidashi.FOO,
				1 => Fukidashi.FOO,
				_ => AppData.Random(2) != 0 ? Fukidashi.IIKANZI : Fukidashi.YOISYO,
			};
			guest.SayPerhaps(word, 30, 0);
		}
		if (task.Frame == BUILD_FRAME && guest.IsCustomer() && guest.GetBuilding() != null)
			guest.EnjoyTent();
	}

	/// <summary>Does the group stay for another while? In the morning, and when it is time for something else, it leaves.</summary>
	private static bool StaysByFire(Human guest)
	{
		if (guest.CheckSleepTime() || guest.IsCheckIn() && GuestDay.IsCheckOutTime(guest))
			return false;
		if ((guest.flag_ & FLAG_ASA) == 0)
			return ActivityChoice.GetRandomCustomerAction(guest, guest.lastActionType_) == CustomerActionTypes.TAKIBI_RANDOM;
		foreach (Human human in guest.Members)
			human.flag_ &= ~FLAG_ASA;
		return false;
	}

	public static bool DoYozorawoMiageru(Human guest, Task task)
	{
		int seb = BodySet.GetSeb(Body.AOMUKE_R, guest.dir_);
		Paint(task).SetSeb(seb, BodySet.GetFrame(seb, guest.frame_, true));
		bool finished = guest.EndAfter(task, new CampTask(task).Time);
		guest.WaitIfAnimal(task);
		return finished;
	}
}
