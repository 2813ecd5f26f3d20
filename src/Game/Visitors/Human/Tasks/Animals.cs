using data;
using map.effect;
using R;
using zorva.vessa.util;

namespace game;

// What animals do, and people with them.
public partial class Human
{
	/// <summary>Frames before the end of a talk in which people pay for the animal.</summary>
	private const int TALK_PAY_BEFORE_END = 20;

	/// <summary>Does it talk to somebody who talks to it?</summary>
	private bool IsPaired => target_?.target_ == this;

	private bool DoDoubutsuTalk(Task task) => type_ == TYPE_ANIMAL ? ListenTo(task) : TalkTo(task);

	/// <summary>The animal listens for as long as there is somebody.</summary>
	private bool ListenTo(Task task)
	{
		if (task[0] == NONE)
			PoseAnimal(task, BodyAnimal.WAIT_U);
		else
			Paint(task).SetSeb(task[0], BodyAnimalSet.GetFrame(task[0], task.Frame, true));
		if (IsPaired && target_.task_.Search(HumanTask.ID_DOUBUTSU_TALK) != null)
			return false;
		LeavePartner();
		return VisitFinish = true;
	}

	private bool TalkTo(Task task)
	{
		Pose(task, task[0] == NONE ? Body.MONYOMONYO_U : task[0]);
		if (IsGroupOwner && task.Frame == task[1] - TALK_PAY_BEFORE_END && target_?.home_?.Building is { } den)
			PayMoney(den.GetRyoukin(this, 0), den.GetRyoukinBonus(this), 1, 0);
		if (GroupOwner.IsPaired)
		{
			if (!EndAfter(task, task[1]))
				return false;
			if (IsGroupOwner)
				SayGoodbyeTo(target_);
		}
		return VisitFinish = true;
	}

	/// <summary>Whoever came alone to a horse rides it from now on.</summary>
	private void SayGoodbyeTo(Human animal)
	{
		if (animal.home_?.Building?.GetBonusManzokuPt(this) is > 0 and var manzoku)
			MyEffect.AddManzokuGet2(0, this, AddFever(manzoku), 0);
		animal.ClearTask();
		if (group_.Num == 1 && animal.characterIndex_ == Character.ID_UMA)
			(rideTarget_, animal.rideTarget_) = (animal, this);
		LeavePartner();
	}

	private bool DoAnimalSleep(Task task) => PassTime(task, BodyAnimal.KYUUKEI_U);

	private bool DoAnimalSyokuzi(Task task) => PassTime(task, BodyAnimal.SYOKUZI_U);

	private bool PassTime(Task task, int seb)
	{
		PoseAnimal(task, seb);
		return task.Frame >= task[0];
	}
}
