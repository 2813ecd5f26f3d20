using data;
using map;
using map.effect;
using R;
using zorva.vessa.type;
using zorva.vessa.util;

namespace game;

// At a shelf: he looks at the goods, then takes some. Elsewhere he tries things.
public partial class Human2
{
	private const int STAY_TIME = 80;
	private const int BUY_FRAME = 46;

	/// <summary>Frames that somebody looks at an empty shelf.</summary>
	private const int EMPTY_TIME = 10;

	/// <summary>In tents people do as if they were at home.</summary>
	private const int TENT_ANIME = 3;
	private const int TRY_ANIME = 57;

	/// <summary>Frames that he thinks when there is nothing else to do.</summary>
	private const int THINK_TIME = 10;

	protected override bool DoStay(Task task)
	{
		Paint(task);
		Building visit = Visit;
		if (visit == null)
			return GiveUpVisit();
		if (IsShelf(visit) && visit.zaikoNum == 0 && task.Frame <= EMPTY_TIME)
		{
			if (!visit.Model.Check(ChipModel.FLAG_TANA) || task.Frame == EMPTY_TIME)
				return GiveUpVisit();
			Pose(task, Body.WAIT_U);
			return false;
		}
		TakePlace(task, visit);
		VisitAnimeData anime = ChooseAnime(task, visit);
		PoseVisit(task, anime, 0);
		if (task.Frame >= BUY_FRAME && IsShelf(visit) && !TakeFromShelf(task, visit))
			return true;
		if (task.Frame < STAY_TIME)
			return false;
		VisitFinish = visible_ = true;
		UseGoods(visit, anime);
		Stop();
		Action();
		if (task_.Empty)
			Tasks.AddWait(THINK_TIME);
		return true;
	}

	private bool GiveUpVisit()
	{
		ClearSyouhin();
		Stop();
		return true;
	}

	/// <summary>What he does there: what is usual at such a building, or what he does with the goods that he carries.</summary>
	private VisitAnimeData ChooseAnime(Task task, Building visit)
	{
		if (visit.Model.type_ == ChipModel.TYPE_TENT)
		{
			dir_ = visit.Frame != 0 ? Dir.LEFT : Dir.UP;
			return VisitAnime = VisitAnimeData.Find(TENT_ANIME);
		}
		if (visit.ModelId == ChipModel.ID_OTAMESHI)
			return VisitAnime = VisitAnimeData.Find(TRY_ANIME);
		if (task.Frame == 0)
		{
			VisitAnime = ((MapChip)visit.Mapchip).GetRandomVisitAnimeData(null, 1, VisitGroupIndex);
			TakeGoods(visit);
		}
		return syouhin_ is [{ state_: Syouhin.STATE_NORMAL or Syouhin.STATE_CONTINUE, data_.VisitAnime: { } use }, ..] ? use : VisitAnime;
	}

	/// <summary>He takes some goods and puts them into his basket. False if others have taken the last ones.</summary>
	private bool TakeFromShelf(Task task, Building shelf)
	{
		if (task.Frame == BUY_FRAME && !Buy(shelf))
		{
			Stop();
			return false;
		}
		int seb = BodySet.GetSeb(Body.KAGONI_IRERU_R, dir_);
		task.Paint.SetSeb(seb, BodySet.GetFrame(seb, task.Frame - BUY_FRAME, true));
		if (task.Frame == BUY_FRAME)
		{
			Character.Kounyuu taken = kago_[^1];
			PointF pos = Position + task.Paint.Pos;
			MyEffectShop.AddKagoniIreru(pos.X, pos.Y, pos.H, taken.num_, seb, taken.urimono_.id_, 0);
			PointF head = GetFukidashiPosition();
			MyEffectShop.AddComAnime(Com.EFFECT00, head.X, head.Y - head.H, 0);
		}
		return true;
	}
}
