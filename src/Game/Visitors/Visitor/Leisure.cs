using data;
using R;
using ui;
using zorva.vessa.util;

namespace game;

// What somebody does at one place for a while, and how that looks.
public abstract partial class Visitor
{
	/// <summary>Frames that somebody looks around.</summary>
	private const int LOOK_TIME = 40;

	/// <summary>How long the ball flies, with what the leader does meanwhile, and what the others do.</summary>
	private const int BALL_TIME = 40;
	private static readonly int[] LEADER_BALL = [Body.NAGERU_R, Body.CATCH_R];
	private static readonly int[] OTHERS_BALL = [Body.CATCH_L, Body.NAGERU_L];

	/// <summary>The task says how it looks, from nothing on.</summary>
	protected internal static Task.PaintInfo Paint(Task task)
	{
		task.Paint ??= new Task.PaintInfo(true);
		task.Paint.Reset();
		return task.Paint;
	}

	protected static Task.PaintInfo PoseExactly(Task task, int seb)
	{
		Task.PaintInfo paint = Paint(task);
		paint.SetSeb(seb, BodySet.GetFrame(seb, task.Frame, true));
		return paint;
	}

	/// <summary>Does something as people do, in the direction in which it looks.</summary>
	/// <param name="seb">The action, by any of its animations.</param>
	protected internal Task.PaintInfo Pose(Task task, int seb) => PoseExactly(task, BodySet.GetSeb(seb, dir_));

	/// <summary>Is it over after so many frames?</summary>
	protected internal virtual bool EndAfter(Task task, int time)
	{
		if (task.Frame < time)
			return false;
		return VisitFinish = true;
	}

	protected virtual bool DoIdle(Task task)
	{
		Pose(task, Body.WAIT_U);
		return EndAfter(task, new TimedTask(task).Time);
	}

	/// <summary>What most pastimes are.</summary>
	protected internal virtual bool DoLeisure(Task task)
	{
		PastimeTask pastime = new(task);
		Pose(task, pastime.Seb);
		if (IsGroupOwner)
		{
			if (task.Frame == 10 && pastime.Anime?.fukidashi_ is { Length: > 0 } words && IsTalkative())
				SetFukidashi(words[AppData.Random(words.Length)], 20, 0, null);
			CountGoods();
		}
		return EndAfter(task, pastime.Time);
	}

	/// <summary>The leader throws the ball first, the others catch it.</summary>
	internal bool DoCatchBOUL(Task task)
	{
		bool finished = DoLeisure(task);
		PoseExactly(task, (IsGroupOwner ? LEADER_BALL : OTHERS_BALL)[task.Frame / BALL_TIME % 2]);
		return finished;
	}

	internal bool DoHoru(Task task)
	{
		PastimeTask pastime = new(task);
		PoseExactly(task, pastime.Seb + dir_);
		return EndAfter(task, pastime.Time);
	}

	internal bool DoKyorokyoro(Task task)
	{
		Pose(task, Body.KYORO_U);
		if (IsGroupOwner)
			CountGoods();
		return EndAfter(task, LOOK_TIME);
	}

	/// <summary>Some goods are used as soon as somebody has them.</summary>
	protected internal static void BeginToUse(Syouhin goods)
	{
		if (goods.data_.visitAnime_ == NONE || goods.data_.nextType_ == NONE)
			goods.data_.CountUp();
		if (goods.data_.Check(SyouhinData.FLAG_SUGU_TSUKAU))
			goods.ChangeState(Syouhin.STATE_NORMAL);
	}

	/// <summary>Goods count for as long as somebody has them along.</summary>
	protected void CountGoods()
	{
		if (syouhin_ is [var goods, ..])
			goods.data_.CountUp();
	}
}
