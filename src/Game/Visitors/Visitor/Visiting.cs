using data;
using map;
using R;
using ui;
using zorva.framework.map.data;
using zorva.vessa.type;
using zorva.vessa.ui;
using zorva.vessa.util;

namespace game;

// How somebody looks who uses a building, and what he says of it.
public abstract partial class Visitor
{
	/// <summary>How high somebody climbs.</summary>
	private const int CLIMB_HEIGHT = 10;
	private const int CLIMB_TIME = 20;

	/// <summary>Frames for which somebody in the water stays up or down.</summary>
	private const int BOB_TIME = 10;

	/// <summary>Has the building a part that plays while somebody uses it?</summary>
	protected static bool HasShow(Building building) =>
		building.ModelId is ChipModel.ID_IDOUHANBAISYA or ChipModel.ID_ICECREAM or ChipModel.ID_HANABI;

	/// <summary>Goes to its place there, which may be inside, where nobody sees it.</summary>
	protected internal void TakePlace(Task task, Building visit)
	{
		if (!visit.Model.Check(ChipModel.FLAG_EXPOSURE) || visit.CheckBlindArea(Position.X, Position.Y))
			visible_ = false;
		if (IsGroupOwner && HasShow(visit) && visit.FindObject(0) is { } show)
			show.Show = show.Play = true;
		if (visit.ModelId == ChipModel.ID_KIKYUU)
		{
			RideBalloon(task, visit);
			return;
		}
		if (visit.ModelId is ChipModel.ID_ONSEN or ChipModel.ID_MIZUUMI)
		{
			visit.GetUsagePosition(VisitGroupIndex, VisitNodeIndex, out Point pos, out int dir);
			StandAt(pos, dir);
			// In the lake two bob in turn.
			if (visit.ModelId == ChipModel.ID_MIZUUMI)
				task.Paint.Pos.Y = AppData.Frame / BOB_TIME % 2 * (VisitGroupIndex == 0 ? -1 : 1);
		}
		task.Paint.Pos.H = visit.GetUsageHeight(VisitGroupIndex, VisitNodeIndex);
	}

	protected internal void StandAt(Point pos, int dir)
	{
		(Position.X, Position.Y) = (pos.X, pos.Y);
		dir_ = dir;
	}

	/// <param name="anime">What it does there; null for nothing.</param>
	/// <param name="ahead">Frames that it is ahead of others who do the same.</param>
	protected internal void PoseVisit(Task task, VisitAnimeData anime, int ahead)
	{
		Task.PaintInfo paint = task.Paint;
		int seb = BodySet.GetSeb(anime?.sebChara_ ?? Body.WAIT_U, dir_);
		paint.SetSeb(seb, BodySet.GetFrame(seb, task.Frame + ahead, true));
		if (IsGroupOwner && anime is { fukidashi_.Length: > 0 })
			TalkOfVisit(task, anime);
		if (seb is not (Body.NOBORU_R or Body.NOBORU_L or Body.NOBORU_KODOMO_R or Body.NOBORU_KODOMO_D))
			return;
		int height = Graph.Easing(0, CLIMB_HEIGHT, CLIMB_TIME, task.Frame % CLIMB_TIME, 0);
		paint.Pos.H += task.Frame / CLIMB_TIME % 2 == 0 ? height : CLIMB_HEIGHT - height;
	}

	/// <summary>The leader rides up with the balloon until it is out of sight. It is drawn with him.</summary>
	private void RideBalloon(Task task, Building visit)
	{
		const int TOP = 99;
		if (!IsGroupOwner)
		{
			visible_ = false;
			return;
		}
		ChipObject balloon = visit.Objects[VisitGroupIndex];
		if (task.Frame == 0)
			balloon.Show = false;
		else if (task.Frame > TOP)
			balloon.Show = true;
		Seb seb = Chip.seb[balloon.Seb];
		task.Paint.Pos.H = GetBasketY(seb, 0) + 8 - GetBasketY(seb, int.Min(task.Frame, TOP));
	}

	private static int GetBasketY(Seb seb, int frame) => seb.GetSprite(frame, 2)[7];

	/// <summary>What is said of a building comes before what is said of what one does there.</summary>
	private void TalkOfVisit(Task task, VisitAnimeData anime)
	{
		if (task.Frame != (Visit?.ModelId == ChipModel.ID_KIKYUU ? 20 : 10) || !IsTalkative())
			return;
		int[] words = Visit?.Model.fukidashi_ is { Length: > 0 } own ? own : anime.fukidashi_;
		SetFukidashi(words[AppData.Random(words.Length)], 20, 0, null);
	}
}
