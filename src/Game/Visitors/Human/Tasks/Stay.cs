/*
 * Plays a visit from arrival to departure, for each member by his own DoStay. At the reception the
 * leader is first held until Receive finds a site. After that the frame count drives everything:
 * BeginVisit at frame 0, then purchase, payment and contentment through LeadVisit, and EndVisit
 * when the time is up. Members share the facility and differ by their index in the group, while
 * the leader alone handles goods, money and the next plan.
 */
using data;
using map;
using map.effect;
using R;
using zorva.vessa.type;
using zorva.vessa.util;

namespace game;

// A visit of a facility. The leader pays, gets the goods, and decides where the group goes next.
public partial class Human
{
	private const int STAY_TIME = 120;
	private const int STAY_PAY_FRAME = 50;

	/// <summary>Guests are soon done at the reception.</summary>
	private const int RECEPTION_TIME = 40;
	private const int RECEPTION_PAY_FRAME = 20;

	/// <summary>Frames that those who do the same side by side are apart.</summary>
	private const int STAGGER = 10;

	/// <summary>Frames after the payment in which guests are content.</summary>
	private const int CONTENT_DELAY = 40;

	private bool IsAtReception => Visit?.Model.type_ == ChipModel.TYPE_KANRIGOYA;

	/// <summary>
	/// Searches the whole queue, so a leader whose stay is still ahead counts as visiting too.
	/// </summary>
	private bool IsVisiting => task_.Search(HumanTask.ID_STAY) != null || task_.Search(HumanTask.ID_SYOKUZI_KAU) != null;

	/// <summary>Whoever still stays when the leader has gone follows him.</summary>
	protected override bool DoStay(Task task)
	{
		Building visit = Visit;
		// The assignment also yields true, so the follower becomes visible and his task ends in
		// one go.
		if (visit == null && !IsGroupOwner && group_?.Owner is { } owner && !owner.IsVisiting)
			return visible_ = true;
		bool isShort = type_ == TYPE_CUSTOMER && IsAtReception;
		int time = isShort ? RECEPTION_TIME : STAY_TIME;
		int payFrame = isShort ? RECEPTION_PAY_FRAME : STAY_PAY_FRAME;

		// Returning here keeps the visit from starting: nothing is painted or paid while the
		// leader has no site.
		if (IsAtReception && IsGroupOwner && home_ is { Model: null } && !IsReceived && !Receive(task))
			return false;
		Task.PaintInfo paint = Paint(task);
		if (visit != null)
			TakePlace(task, visit);
		VisitAnimeData anime = VisitAnime;
		if (visit != null && task.Frame == 0)
			BeginVisit(visit);
		// Goods in use decide the pose instead of the facility, if they have an animation of their
		// own.
		if (syouhin_ is [{ state_: Syouhin.STATE_NORMAL or Syouhin.STATE_CONTINUE, data_.VisitAnime: { } use }, ..])
			anime = use;

		if (type_ != TYPE_CUSTOMER)
			paint.SetSeb(BodyAnimal.KYUUKEI_D, BodyAnimalSet.GetFrame(BodyAnimal.KYUUKEI_D, task.Frame, true));
		else
			PoseVisit(task, anime);
		if (IsGroupOwner)
			LeadVisit(task, visit, payFrame);
		// Starts early enough that the effect ends with the visit: an effect of 30 frames begins
		// at frame 90 of 120.
		if (visit?.Model.type_ == ChipModel.TYPE_SEISAKUBUTSU && task.Frame == time - visit.GetBuildEffectTime())
			visit.StartRemoveEffect();
		if (!EndAfter(task, time))
			return false;
		EndVisit(visit, anime);
		return true;
	}

	private void BeginVisit(Building visit)
	{
		if (visit.ModelId == ChipModel.ID_SUIZIBA)
			EventData.data[EventData.ID_HAZIMETE_SUIZIBA_RIYOU1].CheckAndExecute(characterIndex_, null, null);
		VisitAnime = ((MapChip)visit.Mapchip).GetRandomVisitAnimeData(null, group_.Num, VisitGroupIndex);
		if (IsGroupOwner && syouhin_.Count == 0)
			TakeGoods(visit);
	}

	private void PoseVisit(Task task, VisitAnimeData anime)
	{
		// The third member, with index 2, is 20 frames apart from the first, so they don't move in
		// step.
		PoseVisit(task, anime, STAGGER * (group_?.GetIndex(this) ?? 0));
		if (!IsAtReception || task.Frame is < 20 or > 30)
			return;
		int seb = BodySet.GetSeb(Body.MONYOMONYO_U, dir_);
		task.Paint.SetSeb(seb, BodySet.GetFrame(seb, 0, true));
	}

	private void LeadVisit(Task task, Building visit, int payFrame)
	{
		// Comes before the null check, since food can be bought where there is no facility.
		if (task.Frame == 40)
			ShowPurchase(task, visit);
		if (visit == null)
			return;
		if (task.Frame == payFrame)
		{
			// Once a site has been chosen, this completes the reception instead of a payment.
			// Elsewhere the group pays, unless the model belongs to the camp.
			if (IsAtReception && !IsReceived && home_?.Model != null)
				CompleteReception();
			else if (!visit.Model.IsCampChipModel())
				PayVisit(visit);
		}
		else if (task.Frame == payFrame + CONTENT_DELAY)
			StayFinish(visit);
	}

	private void ShowPurchase(Task task, Building visit)
	{
		int floor = Cell?.GetFloorHeight() ?? 0;
		if (visit?.ModelId == ChipModel.ID_EQUIPMENT00 && visit.FindObject(1) is { Show: false } part)
		{
			part.Show = true;
			Point center = visit.GetCenter();
			MyEffect.AddComAnime(Com.EFFECT00, center.X, center.Y - floor, 0);
		}
		if (task.Id == HumanTask.ID_SYOKUZI_KAU)
			MyEffect.AddComAnime(Com.EFFECT00, Position.X, Position.Y - (Position.H + floor) - 20, 0);
	}

	private void EndVisit(Building visit, VisitAnimeData anime)
	{
		visible_ = true;
		if (IsGroupOwner)
		{
			if (visit != null)
			{
				if (visit.ModelId == ChipModel.ID_KIKYUU)
					visit.Objects[VisitGroupIndex].Show = true;
				RememberVisit(visit);
			}
			// Goods and memory need the facility, so both are dealt with before LeaveFacility
			// clears the visit.
			UseGoods(visit, anime);
			LeaveFacility(visit);
		}
		if (task_.Empty)
			Tasks.AddWait(THINK_TIME);
	}

	/// <summary>The group plans anew, but for the reception, behind which it has something to do.</summary>
	private void LeaveFacility(Building visit)
	{
		if (visit?.Model.type_ == ChipModel.TYPE_SEISAKUBUTSU)
			DestroyVisit();
		// Must be read before ClearVisit, because both conditions depend on Visit.
		bool isFree = Visit != null && !IsAtReception;
		ClearQueue();
		ClearVisit();
		if (!isFree)
			return;
		// Old tasks go first, so that sleep or the next action starts from an empty queue.
		ClearTask();
		if (!CheckSleepTime())
			Action();
	}
}
