/*
 * Runs two tasks of a group's meal, unpacking and eating. The leader's first goods are the food:
 * DoToridasu reveals them, and DoSyokuziTaberu shares them out in its first frame and plays the
 * meal. Followers eat for as long as the leader does, and a party that has been split must merge
 * again before its meal can end. Payment comes last, from the top owner, before visit, goods and
 * group are released.
 */
using data;
using map.effect;
using R;
using ui;
using zorva.vessa.util;
using static game.Human;
using TaskId = zorva.vessa.ui.Id;

namespace game;

/// <summary>Unpacking and eating. The leader has the food and shares it.</summary>
internal static class Meals
{
	/// <summary>Frames of a meal.</summary>
	public const int MEAL_TIME = 120;

	/// <summary>For how many frames somebody glows for each point of his excitement.</summary>
	private const int AURA_FRAMES = 4;

	public static bool DoToridasu(Human guest, Task task)
	{
		bool isOnSeat = guest.Visit?.CheckGroupType(ChipModel.GROUP_ISU) ?? false;
		guest.PoseOrWait(task, guest.IsGroupOwner ? Body.TORIDASU_R : isOnSeat ? Body.SIT_U : Body.WAIT_U);
		bool finished = task.Frame >= new CampTask(task).Time;
		if (!guest.IsGroupOwner)
			return finished;
		// A leader without goods has nothing to unpack, so the task ends at once, yet
		// FLAG_TORIDASU is still set.
		if (guest.syouhin_ is [var goods, ..])
			Unpack(guest, task, goods);
		else
			finished = true;
		if (finished)
			guest.flag_ |= FLAG_TORIDASU;
		return finished;
	}

	private static void Unpack(Human guest, Task task, Syouhin goods)
	{
		if (task.Frame == 10)
			guest.SayPerhaps(Fukidashi.MOZOMOZO, 20, 0);
		if (task.Frame != 32)
			return;
		goods.ChangeState(Syouhin.STATE_NORMAL);
		MyEffect.AddComAnime(Com.EFFECT00, guest.Position.X, guest.Position.Y - (guest.Position.H + guest.Cell.GetFloorHeight()) - 20, 0);
	}

	public static bool DoSyokuziTaberu(Human guest, Task task)
	{
		Syouhin food = guest.syouhin_ is [var first, ..] ? first : null;
		food?.ChangeState(Syouhin.STATE_NORMAL);
		PoseMeal(guest, task, food?.data_.VisitAnime?.sebChara_ ?? Body.SIT_EAT_KATATE_U);
		bool finished = task.Frame >= new CampTask(task).Time;
		// Followers don't use their own clock. They are done when the leader is no longer at this
		// task.
		if (!guest.IsGroupOwner)
			finished = !guest.group_.CheckTask(guest.GroupOwner, HumanTask.ID_SYOKUZI_TABERU);
		else
		{
			if (food != null)
				LeadMeal(guest, task, food);
			else
				finished = true;
			// Overrides the end reached above: a separated group goes on eating and tries to join
			// in every frame.
			if (guest.group_.IsSeparate())
			{
				finished = false;
				JoinMeal(guest, HumanTask.ID_SYOKUZI_TABERU);
			}
		}
		if (!finished)
			return false;
		// PayMeal reads Visit, so it must come before ClearVisit. Other leaders of a split party
		// skip it, and the meal is paid once.
		if (guest.TopOwner == guest)
			PayMeal(guest);
		guest.ClearVisit();
		guest.ClearSyouhin(true);
		guest.ReleaseGroup();
		return true;
	}

	/// <summary>Animals eat what they find.</summary>
	private static void PoseMeal(Human guest, Task task, int seb)
	{
		if (guest.type_ == TYPE_ANIMAL)
			guest.PoseAnimal(task, BodyAnimal.SYOKUZI_U);
		else
			guest.Pose(task, seb);
	}

	private static void LeadMeal(Human guest, Task task, Syouhin food)
	{
		if (task.Frame == 0)
			Share(guest, food);
		else if (task.Frame == 10)
			guest.SayPerhaps(AppData.Random(2) != 0 ? Fukidashi.UMAI : Fukidashi.MOGUMOGU, 30, 0);
		else if (task.Frame == 40 && guest.Visit != null)
		{
			// At a facility the stay is completed as usual. At the home's own equipment the bonus
			// comes from the site instead.
			if (!guest.home_.Equipments.Contains(guest.Visit))
				guest.StayFinish(guest.Visit);
			else if (guest.home_.GetKukaku()?.GetBonusManzokuPt(guest) is > 0 and var manzoku)
				MyEffect.AddManzokuGet2(0, guest, guest.AddFever(manzoku), 0);
		}
	}

	/// <summary>Every person gets some of it who hasn't got anything yet.</summary>
	private static void Share(Human guest, Syouhin food)
	{
		foreach (Human human in guest.Members)
		{
			// The && binds tighter than the ||: whoever has goods keeps them if the food is
			// IsTabemono(), but otherwise they are replaced by it. All receivers hold the same
			// Syouhin object, so a change of its state shows for all.
			if (human == guest || human.type_ == TYPE_ANIMAL || human.syouhin_.Count > 0 && food.IsTabemono())
				continue;
			human.syouhin_.Clear();
			human.syouhin_.Add(food);
		}
	}

	/// <summary>A part of a party joins those who cook or eat already.</summary>
	public static bool JoinMeal(Human guest, TaskId taskId)
	{
		// Joining needs a child group, and a top owner who either is at taskId now or has no task
		// at all.
		if (!guest.group_.IsChild() || guest.TopOwner.task_.FirstId is var first && first != taskId && !guest.TopOwner.task_.Empty)
			return false;
		guest.group_.parent_.MergeGroup(guest.group_);
		return true;
	}

	/// <summary>What is eaten at home is free. A leader who is very happy begins to glow.</summary>
	private static void PayMeal(Human guest)
	{
		if (guest.Visit != null && !guest.home_.Equipments.Contains(guest.Visit))
			guest.PayVisit(guest.Visit);
		Character character = guest.GetCharacter();
		if (character.tensyon_ < Character.TENSYON_MAX)
			return;
		// Must be computed before the excitement is reset: 100 points would give 400 frames of
		// glow.
		character.auraFrame_ = character.tensyon_ * AURA_FRAMES;
		character.tensyon_ = 0;
		guest.flag_ |= FLAG_AURA;
		float y = guest.Position.Y - guest.Position.H - guest.Cell.GetFloorHeight();
		MyEffect.AddGameAnime(R.Game.EFFECT_TENANTUSE01, guest.Position.X, y, 0);
	}
}
