using data;
using map.effect;
using R;
using ui;
using zorva.vessa.util;
using TaskId = zorva.vessa.ui.Id;

namespace game;

// Unpacking and eating. The leader has the food and shares it.
public partial class Human
{
	/// <summary>Frames of a meal.</summary>
	private const int MEAL_TIME = 120;

	/// <summary>How happy somebody has to be to glow, and for how many frames he does for each point of that.</summary>
	private const int AURA_TENSYON = 100;
	private const int AURA_FRAMES = 4;

	private bool DoToridasu(Task task)
	{
		bool isOnSeat = Visit?.CheckGroupType(ChipModel.GROUP_ISU) ?? false;
		PoseOrWait(task, IsGroupOwner ? Body.TORIDASU_R : isOnSeat ? Body.SIT_U : Body.WAIT_U);
		bool finished = task.Frame >= task[1];
		if (!IsGroupOwner)
			return finished;
		if (syouhin_ is [var goods, ..])
			Unpack(task, goods);
		else
			finished = true;
		if (finished)
			flag_ |= FLAG_TORIDASU;
		return finished;
	}

	private void Unpack(Task task, Syouhin goods)
	{
		if (task.Frame == 10)
			SayPerhaps(Fukidashi.MOZOMOZO, 20, 0);
		if (task.Frame != 32)
			return;
		goods.ChangeState(Syouhin.STATE_NORMAL);
		MyEffect.AddComAnime(Com.EFFECT00, Position.X, Position.Y - (Position.H + Cell.GetFloorHeight()) - 20, 0);
	}

	private bool DoSyokuziTaberu(Task task)
	{
		Syouhin food = syouhin_ is [var first, ..] ? first : null;
		food?.ChangeState(Syouhin.STATE_NORMAL);
		PoseMeal(task, food?.data_.VisitAnime?.sebChara_ ?? Body.SIT_EAT_KATATE_U);
		bool finished = task.Frame >= task[1];
		if (!IsGroupOwner)
			finished = !group_.CheckTask(GroupOwner, HumanTask.ID_SYOKUZI_TABERU);
		else
		{
			if (food != null)
				LeadMeal(task, food);
			else
				finished = true;
			if (group_.IsSeparate())
			{
				finished = false;
				JoinMeal(HumanTask.ID_SYOKUZI_TABERU);
			}
		}
		if (!finished)
			return false;
		if (TopOwner == this)
			PayMeal();
		ClearVisit();
		ClearSyouhin(true);
		ReleaseGroup();
		return true;
	}

	/// <summary>Animals eat what they find.</summary>
	private void PoseMeal(Task task, int seb)
	{
		if (type_ == TYPE_ANIMAL)
			PoseAnimal(task, BodyAnimal.SYOKUZI_U);
		else
			Pose(task, seb);
	}

	private void LeadMeal(Task task, Syouhin food)
	{
		if (task.Frame == 0)
			Share(food);
		else if (task.Frame == 10)
			SayPerhaps(AppData.Random(2) != 0 ? Fukidashi.UMAI : Fukidashi.MOGUMOGU, 30, 0);
		else if (task.Frame == 40 && Visit != null)
		{
			if (!home_.Equipments.Contains(Visit))
				StayFinish(Visit);
			else if (home_.GetKukaku()?.GetBonusManzokuPt(this) is > 0 and var manzoku)
				MyEffect.AddManzokuGet2(0, this, AddFever(manzoku), 0);
		}
	}

	/// <summary>Every person gets some of it who hasn't got anything yet.</summary>
	private void Share(Syouhin food)
	{
		foreach (Human human in Members)
		{
			if (human == this || human.type_ == TYPE_ANIMAL || human.syouhin_.Count > 0 && food.IsTabemono())
				continue;
			human.syouhin_.Clear();
			human.syouhin_.Add(food);
		}
	}

	/// <summary>A part of a party joins those who cook or eat already.</summary>
	private bool JoinMeal(TaskId taskId)
	{
		if (!group_.IsChild() || TopOwner.task_.FirstId is var first && first != taskId && !TopOwner.task_.Empty)
			return false;
		group_.parent_.MergeGroup(group_);
		return true;
	}

	/// <summary>What is eaten at home is free. A leader who is very happy begins to glow.</summary>
	private void PayMeal()
	{
		if (Visit != null && !home_.Equipments.Contains(Visit))
			PayVisit(Visit);
		Character character = GetCharacter();
		if (character.tensyon_ < AURA_TENSYON)
			return;
		character.auraFrame_ = character.tensyon_ * AURA_FRAMES;
		character.tensyon_ = 0;
		MyEffect.AddGameAnime(R.Game.EFFECT_TENANTUSE01, Position.X, Position.Y - Position.H - Cell.GetFloorHeight(), 0);
	}
}
