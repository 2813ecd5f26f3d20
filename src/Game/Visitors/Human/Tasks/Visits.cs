/*
 * Runs a guest's stay at a facility frame by frame: Use returns false while the stay goes on and
 * true once it has ended. Frame 0 sets up the visit, and the frames after it pose the guest. For
 * the group owner, fixed frames also trigger effects, payment and contentment, so these steps hang
 * on exact values of task.Frame. EndVisit then settles the goods and clears the visit before a
 * next activity is chosen.
 */
using data;
using map;
using map.effect;
using R;
using zorva.vessa.type;
using zorva.vessa.util;
using static game.Human;
using static game.Visitor;

namespace game;

/// <summary>A visit of a facility. The leader pays, gets the goods, and decides where the group goes next.</summary>
internal static class Visits
{
	/// <summary>
	/// Has to stay above STAY_PAY_FRAME + CONTENT_DELAY, 50 + 40 = 90, or a full stay would end
	/// before StayFinish is called.
	/// </summary>
	private const int STAY_TIME = 120;
	private const int STAY_PAY_FRAME = 50;

	/// <summary>Guests are soon done at the reception.</summary>
	private const int RECEPTION_TIME = 40;
	private const int RECEPTION_PAY_FRAME = 20;

	/// <summary>Frames that those who do the same side by side are apart.</summary>
	public const int STAGGER = 10;

	/// <summary>Frames after the payment in which guests are content.</summary>
	private const int CONTENT_DELAY = 40;

	private static bool IsAtReception(Human guest) => guest.Visit?.Model.type_ == ChipModel.TYPE_KANRIGOYA;

	private static bool IsVisiting(Human guest) =>
		guest.task_.Search(HumanTask.ID_STAY) != null || guest.task_.Search(HumanTask.ID_SYOKUZI_KAU) != null;

	/// <summary>Whoever still stays when the leader has gone follows him.</summary>
	public static bool Use(Human guest, Task task)
	{
		Building visit = guest.Visit;
		// The assignment also yields the true that ends the task, so a member left without a
		// building skips EndVisit and its waiting time.
		if (visit == null && !guest.IsGroupOwner && guest.group_?.Owner is { } owner && !IsVisiting(owner))
			return guest.visible_ = true;
		bool isShort = guest.type_ == TYPE_CUSTOMER && IsAtReception(guest);
		int time = isShort ? RECEPTION_TIME : STAY_TIME;
		int payFrame = isShort ? RECEPTION_PAY_FRAME : STAY_PAY_FRAME;

		// Concerns an owner whose home_ is set but has no Model yet. Until Receive succeeds, the
		// frame stops here, before any pose or payment.
		if (IsAtReception(guest) && guest.IsGroupOwner && guest.home_ is { Model: null }
			&& !Reception.IsReceived(guest) && !Reception.Receive(guest, task))
			return false;
		Task.PaintInfo paint = Paint(task);
		if (visit != null)
			guest.TakePlace(task, visit);
		VisitAnimeData anime = guest.VisitAnime;
		if (visit != null && task.Frame == 0)
			BeginVisit(guest, visit);
		// The first goods' own animation replaces that of the building, both for the pose and for
		// what UseGoods later decides.
		if (guest.syouhin_ is [{ state_: Syouhin.STATE_NORMAL or Syouhin.STATE_CONTINUE, data_.VisitAnime: { } use }, ..])
			anime = use;

		if (guest.type_ != TYPE_CUSTOMER)
			paint.SetSeb(BodyAnimal.KYUUKEI_D, BodyAnimalSet.GetFrame(BodyAnimal.KYUUKEI_D, task.Frame, true));
		else
			PoseVisit(guest, task, anime);
		if (guest.IsGroupOwner)
			LeadVisit(guest, task, visit, payFrame);
		// The effect starts early enough to finish with the stay: if it took 30 frames, it would
		// begin at 120 - 30 = 90.
		if (visit?.Model.type_ == ChipModel.TYPE_SEISAKUBUTSU && task.Frame == time - visit.GetBuildEffectTime())
			visit.StartRemoveEffect();
		if (!guest.EndAfter(task, time))
			return false;
		EndVisit(guest, visit, anime);
		return true;
	}

	private static void BeginVisit(Human guest, Building visit)
	{
		if (visit.ModelId == ChipModel.ID_SUIZIBA)
			EventData.data[EventData.ID_HAZIMETE_SUIZIBA_RIYOU1].TellOnce(guest.characterIndex_);
		guest.VisitAnime = ((MapChip)visit.Mapchip).GetRandomVisitAnimeData(null, guest.group_.Num, guest.VisitGroupIndex);
		// Goods brought along are kept, and nothing new is taken.
		if (guest.IsGroupOwner && guest.syouhin_.Count == 0)
			Goods.TakeGoods(guest, visit);
	}

	private static void PoseVisit(Human guest, Task task, VisitAnimeData anime)
	{
		guest.PoseVisit(task, anime, STAGGER * (guest.group_?.GetIndex(guest) ?? 0));
		// Comes after the general pose, because it overrides it in frames 20 to 30.
		if (!IsAtReception(guest) || task.Frame is < 20 or > 30)
			return;
		int seb = BodySet.GetSeb(Body.MONYOMONYO_U, guest.dir_);
		task.Paint.SetSeb(seb, BodySet.GetFrame(seb, 0, true));
	}

	private static void LeadVisit(Human guest, Task task, Building visit, int payFrame)
	{
		// Stands before the null check, since a meal shows its effect even without a building.
		if (task.Frame == 40)
			ShowPurchase(guest, task, visit);
		if (visit == null)
			return;
		if (task.Frame == payFrame)
		{
			// A home with a Model completes the reception instead of paying. Once received, a
			// guest here pays like elsewhere.
			if (IsAtReception(guest) && !Reception.IsReceived(guest) && guest.home_?.Model != null)
				Reception.CompleteReception(guest);
			else if (!visit.Model.IsCampChipModel())
				guest.PayVisit(visit);
		}
		else if (task.Frame == payFrame + CONTENT_DELAY)
			guest.StayFinish(visit);
	}

	private static void ShowPurchase(Human guest, Task task, Building visit)
	{
		int floor = guest.Cell?.GetFloorHeight() ?? 0;
		if (visit?.ModelId == ChipModel.ID_EQUIPMENT00 && visit.FindObject(1) is { Show: false } part)
		{
			part.Show = true;
			Point center = visit.GetCenter();
			MyEffect.AddComAnime(Com.EFFECT00, center.X, center.Y - floor, 0);
		}
		if (task.Id == HumanTask.ID_SYOKUZI_KAU)
			MyEffect.AddComAnime(Com.EFFECT00, guest.Position.X, guest.Position.Y - (guest.Position.H + floor) - 20, 0);
	}

	private static void EndVisit(Human guest, Building visit, VisitAnimeData anime)
	{
		guest.visible_ = true;
		if (guest.IsGroupOwner)
		{
			if (visit != null)
			{
				if (visit.ModelId == ChipModel.ID_KIKYUU)
					visit.Objects[guest.VisitGroupIndex].Show = true;
				guest.RememberVisit(visit);
			}
			Goods.UseGoods(guest, visit, anime);
			LeaveFacility(guest, visit);
		}
		// Tasks that LeaveFacility has just added make this pause unnecessary.
		if (guest.task_.Empty)
			guest.Tasks.AddWait(THINK_TIME);
	}

	/// <summary>The group plans anew, but for the reception, behind which it has something to do.</summary>
	private static void LeaveFacility(Human guest, Building visit)
	{
		if (visit?.Model.type_ == ChipModel.TYPE_SEISAKUBUTSU)
			guest.DestroyVisit();
		// Worked out before ClearVisit, as it depends on the current visit. If false, the
		// remaining tasks survive; otherwise they are dropped, and a new activity starts only if
		// CheckSleepTime returns false.
		bool isFree = guest.Visit != null && !IsAtReception(guest);
		guest.ClearQueue();
		guest.ClearVisit();
		if (!isFree)
			return;
		guest.ClearTask();
		if (!guest.CheckSleepTime())
			Activities.Action(guest);
	}
}
