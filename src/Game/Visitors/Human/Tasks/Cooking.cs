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

/// <summary>Cooking at the group's own fire or in a kitchen of the camp. All help until the leader says that it is done.</summary>
internal static class Cooking
{
	/// <summary>Which part of a campfire is the pot.</summary>
	private const int POT = 2;

	/// <summary>How much cooking excites everybody who helps. Who has led it three times is beside himself.</summary>
	private const int EXCITEMENT = 34;

	/// <summary>Beyond the end of any cooking.</summary>
	private const int COOKING_OVER = 999;

	public static bool DoSyokuziTsukuru(Human guest, Task task)
	{
		Building kitchen = guest.Visit;
		PoseCooking(guest, task, kitchen);
		bool finished = task.Frame >= new CampTask(task).Time;
		if (!guest.IsGroupOwner)
			return finished || !guest.group_.CheckTask(guest.GroupOwner, HumanTask.ID_SYOKUZI_TSUKURU);
		if (guest.syouhin_.Count == 0)
			finished = true;
		else if (guest.TopOwner == guest && kitchen != null)
			LeadCooking(guest, task, kitchen);
		if (guest.group_.IsSeparate())
		{
			finished = false;
			if (Meals.JoinMeal(guest, HumanTask.ID_SYOKUZI_TSUKURU))
				task.Frame = COOKING_OVER;
		}
		if (kitchen == null)
			finished = true;
		else if (kitchen == guest.home_.GetTakibi())
			Campfire.Play(kitchen, POT);
		if (finished && guest.TopOwner == guest)
			FinishCooking(guest, kitchen);
		return finished;
	}

	private static void PoseCooking(Human guest, Task task, Building kitchen)
	{
		bool isKitchen = kitchen != null && kitchen != guest.home_?.GetTakibi();
		if (isKitchen && task.Frame == 0)
			guest.VisitAnime = ((MapChip)kitchen.Mapchip).GetRandomVisitAnimeData(null, guest.group_.GetTotalNum(), 1);
		if (guest.type_ != TYPE_CUSTOMER)
			guest.PoseAnimal(task, BodyAnimal.SYOKUZI_U);
		else if (isKitchen && guest.VisitAnime != null)
		{
			int seb = BodySet.GetSeb(guest.VisitAnime.sebChara_, guest.dir_);
			Paint(task).SetSeb(seb, BodySet.GetFrame(seb, task.Frame + Visits.STAGGER * guest.group_.GetIndex(guest), true));
		}
		else
			guest.Pose(task, guest.IsGroupOwner ? Body.MONYOMONYO_U : Body.SIT_U);
	}

	private static void LeadCooking(Human guest, Task task, Building kitchen)
	{
		bool isHome = guest.home_.GetRyouriShisetsu().Contains(kitchen);
		switch (task.Frame)
		{
			case 0:
				ShowCookingSet(guest, kitchen, true);
				if (kitchen.ModelId == ChipModel.ID_SUIZIBA)
					EventData.data[EventData.ID_HAZIMETE_SUIZIBA_RIYOU1].TellOnce(guest.characterIndex_);
				break;
			case 10 when isHome:
				guest.SayPerhaps(Fukidashi.OISISOU, 30, 0);
				break;
			case 40 when !isHome:
				guest.EnjoyVisit(kitchen, 0);
				break;
			case 50:
				Excite(guest, kitchen);
				break;
			case 80:
				guest.SayPerhaps(Fukidashi.KANSEI, 20, 0);
				break;
		}
	}

	/// <summary>Notes fly from the pots to all who cook.</summary>
	private static void Excite(Human guest, Building kitchen)
	{
		const int INTERVAL = 4;
		Point pots = kitchen.GetCenter();
		int wait = 0;
		foreach (Human human in guest.Members)
		{
			if (human.type_ != TYPE_CUSTOMER)
				continue;
			MyEffect.AddSyokuziTsukuru3(human, pots.X, pots.Y - kitchen.Mapchip.GetFloorHeight(), EXCITEMENT, wait);
			wait += INTERVAL;
		}
	}

	/// <summary>Each group has pots of its own in a kitchen.</summary>
	private static void ShowCookingSet(Human guest, Building kitchen, bool show)
	{
		if (kitchen != guest.home_.GetTakibi())
			kitchen.FindObject(guest.VisitGroupIndex)?.Show = show;
	}

	private static void FinishCooking(Human guest, Building kitchen)
	{
		Syouhin food = guest.syouhin_ is [var first, ..] ? first : null;
		if (kitchen != null)
		{
			ShowCookingSet(guest, kitchen, false);
			guest.RememberVisit(kitchen);
			if (guest.home_.GetRyouriShisetsu().Contains(kitchen))
				ServeAtHome(guest, kitchen, food);
			else
				guest.EnjoyVisit(kitchen, guest.PayVisit(kitchen));
		}
		guest.ReleaseGroup();
		if (food?.data_.Check(SyouhinData.FLAG_SONOBADETABERU) != true)
			return;
		foreach (Human human in guest.Members)
			human.VisitFinish = false;
		Lunch.TaskAdd(guest, HumanTask.ID_SYOKUZI_TABERU, NONE);
		Eating.BeginMeal(guest);
	}

	private static void ServeAtHome(Human guest, Building fire, Syouhin food)
	{
		if (fire == guest.home_.GetTakibi())
			fire.FindObject(POT)?.Show = false;
		if (food == null)
			return;
		food.ChangeState(Syouhin.STATE_NORMAL);
		foreach (Human human in guest.Members)
		{
			if (human == guest || human.type_ == TYPE_ANIMAL || human.syouhin_.Count > 0 && food.IsTabemono())
				continue;
			human.syouhin_.Clear();
			human.syouhin_.Add(new Syouhin(food.data_, 1) { state_ = Syouhin.STATE_NORMAL });
		}
	}
}
