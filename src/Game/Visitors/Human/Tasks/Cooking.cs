using data;
using map;
using R;
using ui;
using zorva.vessa.util;

namespace game;

// Cooking at the group's own fire or in a kitchen of the camp. All help until the leader says that it is done.
public partial class Human
{
	/// <summary>Which part of a campfire is the pot.</summary>
	private const int POT = 2;

	/// <summary>Beyond the end of any cooking.</summary>
	private const int COOKING_OVER = 999;

	private bool DoSyokuziTsukuru(Task task)
	{
		Building kitchen = Visit;
		PoseCooking(task, kitchen);
		bool finished = task.Frame >= task[1];
		if (!IsGroupOwner)
			return finished || !group_.CheckTask(GroupOwner, HumanTask.ID_SYOKUZI_TSUKURU);
		if (syouhin_.Count == 0)
			finished = true;
		else if (TopOwner == this && kitchen != null)
			LeadCooking(task, kitchen);
		if (group_.IsSeparate())
		{
			finished = false;
			if (JoinMeal(HumanTask.ID_SYOKUZI_TSUKURU))
				task.Frame = COOKING_OVER;
		}
		if (kitchen == null)
			finished = true;
		else if (kitchen == home_.GetTakibi())
			Play(kitchen, POT);
		if (finished && TopOwner == this)
			FinishCooking(kitchen);
		return finished;
	}

	private void PoseCooking(Task task, Building kitchen)
	{
		bool isKitchen = kitchen != null && kitchen != home_?.GetTakibi();
		if (isKitchen && task.Frame == 0)
			VisitAnime = ((MapChip)kitchen.Mapchip).GetRandomVisitAnimeData(null, group_.GetTotalNum(), 1);
		if (type_ != TYPE_CUSTOMER)
			PoseAnimal(task, BodyAnimal.SYOKUZI_U);
		else if (isKitchen && VisitAnime != null)
		{
			int seb = BodySet.GetSeb(VisitAnime.sebChara_, dir_);
			Paint(task).SetSeb(seb, BodySet.GetFrame(seb, task.Frame + STAGGER * group_.GetIndex(this), true));
		}
		else
			Pose(task, IsGroupOwner ? Body.MONYOMONYO_U : Body.SIT_U);
	}

	private void LeadCooking(Task task, Building kitchen)
	{
		bool isHome = home_.GetRyouriShisetsu().Contains(kitchen);
		switch (task.Frame)
		{
			case 0:
				ShowCookingSet(kitchen, true);
				if (kitchen.ModelId == ChipModel.ID_SUIZIBA)
					EventData.data[EventData.ID_HAZIMETE_SUIZIBA_RIYOU1].CheckAndExecute(characterIndex_, null, null);
				break;
			case 10 when isHome:
				SayPerhaps(Fukidashi.OISISOU, 30, 0);
				break;
			case 40 when !isHome:
				EnjoyVisit(kitchen, 0);
				break;
			case 80:
				SayPerhaps(Fukidashi.KANSEI, 20, 0);
				break;
		}
	}

	/// <summary>Each group has pots of its own in a kitchen.</summary>
	private void ShowCookingSet(Building kitchen, bool show)
	{
		if (kitchen != home_.GetTakibi())
			kitchen.FindObject(VisitGroupIndex)?.Show = show;
	}

	private void FinishCooking(Building kitchen)
	{
		Syouhin food = syouhin_ is [var first, ..] ? first : null;
		if (kitchen != null)
		{
			ShowCookingSet(kitchen, false);
			RememberVisit(kitchen);
			if (home_.GetRyouriShisetsu().Contains(kitchen))
				ServeAtHome(kitchen, food);
			else
				EnjoyVisit(kitchen, PayVisit(kitchen));
		}
		ReleaseGroup();
		if (food?.data_.Check(SyouhinData.FLAG_SONOBADETABERU) != true)
			return;
		foreach (Human human in Members)
			human.VisitFinish = false;
		TaskAdd(HumanTask.ID_SYOKUZI_TABERU, NONE);
		BeginMeal();
	}

	private void ServeAtHome(Building fire, Syouhin food)
	{
		if (fire == home_.GetTakibi())
			fire.FindObject(POT)?.Show = false;
		if (food == null)
			return;
		food.ChangeState(Syouhin.STATE_NORMAL);
		foreach (Human human in Members)
		{
			if (human == this || human.type_ == TYPE_ANIMAL || human.syouhin_.Count > 0 && food.IsTabemono())
				continue;
			human.syouhin_.Clear();
			human.syouhin_.Add(new Syouhin(food.data_, 1) { state_ = Syouhin.STATE_NORMAL });
		}
	}
}
