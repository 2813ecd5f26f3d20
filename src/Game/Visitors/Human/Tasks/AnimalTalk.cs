using data;
using map;
using map.effect;
using R;
using zorva.vessa.type;
using zorva.vessa.util;
using static game.Human;
using static game.Visitor;

namespace game;

/// <summary>Guests go to an animal and talk to it. It waits for them.</summary>
internal static class AnimalTalk
{
	/// <summary>Frames before the end of a talk in which people pay for the animal.</summary>
	private const int TALK_PAY_BEFORE_END = 20;

	/// <summary>The nearest animal to talk to, or null.</summary>
	/// <param name="charaId">-1 for any.</param>
	public static Human GetRandomDoubutsu(Human guest, int charaId)
	{
		Rect area = Ways.GetOutingArea(guest);
		Human nearest = null;
		float best = float.MaxValue;
		foreach (Human animal in guest.World.GetObjects<Human>())
		{
			if (!HasTimeToTalk(animal, charaId) || !GameMap.IsInside(area, animal.Cell.Xi, animal.Cell.Yi))
				continue;
			float distance = (animal.Position - guest.Position).Length2;
			if (distance < best)
				(nearest, best) = (animal, distance);
		}
		return nearest;
	}

	/// <summary>Is it an animal that lives on the camp and has time now?</summary>
	private static bool HasTimeToTalk(Human guest, int charaId) =>
		guest.type_ == TYPE_ANIMAL && guest.target_ == null && guest != guest.map_.syoutaiHuman_ && guest.Visible()
		&& !guest.GetCharacter().Check(Character.FLAG_PET)
		&& (charaId == NONE || guest.characterIndex_ == charaId)
		&& (guest.task_.FirstId == HumanTask.ID_IDLE || guest.task_.FirstId == HumanTask.ID_ANIMAL_SLEEP
			|| guest.task_.FirstId == HumanTask.ID_ANIMAL_SYOKUZI);

	public static bool TalkToAnimal(Human guest)
	{
		if (GetRandomDoubutsu(guest, NONE) is not { } animal)
			return false;
		(guest.target_, animal.target_) = (animal, guest);
		animal.VisitFinish = false;
		MapChip chip = animal.Cell;
		Riding.TaskRideVeheicle(guest, chip);
		Ways.TaskAddRoute(guest, chip.GetCellPos(MapChip.POS_BOTTOM_CENTER), HumanTask.ID_DOUBUTSU_TALK, null, true, NONE, 40, Dir.RIGHT);

		Point place = chip.GetCellPos(MapChip.POS_MIDDLE_CENTER);
		animal.ClearTask();
		animal.Tasks.AddMove(place.X, place.Y, HUMAN_SPEED);
		animal.Tasks.AddDir(Dir.DOWN);
		animal.Tasks.AddDoubutsuTalk(NONE, 105);
		return true;
	}

	/// <summary>Does it talk to somebody who talks to it?</summary>
	private static bool IsPaired(Human guest) => guest.target_?.target_ == guest;

	public static bool DoDoubutsuTalk(Human guest, Task task) => guest.type_ == TYPE_ANIMAL ? ListenTo(guest, task) : TalkTo(guest, task);

	/// <summary>The animal listens for as long as there is somebody.</summary>
	private static bool ListenTo(Human guest, Task task)
	{
		int seb = new PastimeTask(task).Seb;
		if (seb == NONE)
			guest.PoseAnimal(task, BodyAnimal.WAIT_U);
		else
			Paint(task).SetSeb(seb, BodyAnimalSet.GetFrame(seb, task.Frame, true));
		if (IsPaired(guest) && guest.target_.task_.Search(HumanTask.ID_DOUBUTSU_TALK) != null)
			return false;
		guest.LeavePartner();
		return guest.VisitFinish = true;
	}

	private static bool TalkTo(Human guest, Task task)
	{
		PastimeTask talk = new(task);
		guest.Pose(task, talk.Seb == NONE ? Body.MONYOMONYO_U : talk.Seb);
		if (guest.IsGroupOwner && task.Frame == talk.Time - TALK_PAY_BEFORE_END && guest.target_?.home_?.Building is { } den)
			guest.PayMoney(den.GetRyoukin(guest, 0), den.GetRyoukinBonus(guest), 1, 0);
		if (IsPaired(guest.GroupOwner))
		{
			if (!guest.EndAfter(task, talk.Time))
				return false;
			if (guest.IsGroupOwner)
				SayGoodbyeTo(guest, guest.target_);
		}
		return guest.VisitFinish = true;
	}

	/// <summary>Whoever came alone to a horse rides it from now on.</summary>
	private static void SayGoodbyeTo(Human guest, Human animal)
	{
		if (animal.home_?.Building?.GetBonusManzokuPt(guest) is > 0 and var manzoku)
			MyEffect.AddManzokuGet2(0, guest, guest.AddFever(manzoku), 0);
		animal.ClearTask();
		if (guest.group_.Num == 1 && animal.characterIndex_ == Character.ID_UMA)
			(guest.rideTarget_, animal.rideTarget_) = (animal, guest);
		guest.LeavePartner();
	}
}
