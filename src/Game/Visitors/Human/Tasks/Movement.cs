/*
 * Moves humans that queue, fly, or get on and off vehicles and animals. The Do methods are steps
 * of tasks and return true when the step is over. Rider and mount point at each other through
 * rideTarget_, and Dismount undoes both links together.
 */
using System;
using data;
using map;
using R;
using zorva.vessa.type;
using zorva.vessa.util;

namespace game;

// Moving and riding.
public partial class Human
{
	/// <summary>How high birds fly, in dots.</summary>
	private const int FLY_HEIGHT = 80;

	/// <summary>How much of the way birds climb, and from where on they come down, in percent of its square.</summary>
	private const int CLIMB_END = 10;
	private const int DESCENT_BEGIN = 75;

	private bool DoKurumaHassya()
	{
		ReturnKuruma();
		return true;
	}

	protected override bool DoNarabu()
	{
		// The cast to uint turns a negative index into a huge one, so a single comparison rejects
		// both ends of the range.
		if (Visit != null && (uint)VisitNodeIndex < (uint)Visit.GetUsageNodeNum(VisitGroupIndex))
			return Narabu();
		Log.Info($"###### 行列でエラー{Visit} {VisitGroupIndex} {VisitNodeIndex}");
		ClearSyouhin(true);
		StopAll();
		return true;
	}

	private bool DoTobu(Task task)
	{
		(float fromX, float fromY, float toX, float toY) = (task.F[0], task.F[1], task.F[2], task.F[3]);
		PointF way = new(toX - fromX, toY - fromY, 0);
		// Zero counts as positive: a way of (-3, 0) gives DOWN and (0, -3) gives UP.
		dir_ = way.X < 0 ? (way.Y < 0 ? Dir.LEFT : Dir.DOWN) : (way.Y < 0 ? Dir.UP : Dir.RIGHT);

		PointF step = way.Normalize() * (GetMoveSpeed() * 2);
		Position.X = Approach(Position.X, toX, step.X);
		Position.Y = Approach(Position.Y, toY, step.Y);
		// Exact comparison works because Approach returns the goal itself once a step would pass
		// it.
		bool isThere = Position.X == toX && Position.Y == toY;
		if (isThere)
			Position.H = 0;
		else
		{
			PointF done = new(Position.X - fromX, Position.Y - fromY, 0);
			// The share is one of squares, so 10 is reached after about 32 percent of the way and
			// 75 after about 87. In between, the height stays as the climb left it.
			float progress = done.Length2 * 100 / way.Length2;
			if (progress <= CLIMB_END)
				Position.H = Graph.Easing<float>(0, FLY_HEIGHT, CLIMB_END, progress, 80);
			else if (progress >= DESCENT_BEGIN)
				Position.H = Graph.Easing<float>(FLY_HEIGHT, 0, 100 - DESCENT_BEGIN, progress - DESCENT_BEGIN, 0);
		}
		PoseAnimal(task, BodyAnimal.TOBU_U);
		return isThere;
	}

	/// <summary>Goes on by a step, but not beyond the goal.</summary>
	private static float Approach(float position, float goal, float step) =>
		step < 0 ? MathF.Max(position + step, goal) : MathF.Min(position + step, goal);

	private bool DoKurumaOriru()
	{
		// The whole group gets off at one point: the corner of the cell, or the first usage place
		// if it is a parking space.
		Point pos = Cell.GetCellPos(MapChip.POS_BOTTOM_LEFT);
		int dir = Dir.DOWN;
		if (GetBuilding() is { ModelId: ChipModel.ID_TYUUSYA_SPACE } parking)
			parking.GetUsagePosition(0, 0, out pos, out dir);
		foreach (Human human in Members)
		{
			human.ChangeState(STATE_NORMAL);
			(human.Position.X, human.Position.Y) = (pos.X, pos.Y);
			human.dir_ = dir;
		}
		return true;
	}

	/// <summary>Gets on, which takes no time where it comes in.</summary>
	private bool DoNorimonoNoru(Task task)
	{
		if (type_ == TYPE_CUSTOMER)
			vehicle_ = VehicleData.Find(task[0]);
		return EndAfter(task, GetBuilding()?.ModelId == ChipModel.ID_DEIRIGUCHI ? 0 : 5);
	}

	private bool DoNorimonoOriru(Task task)
	{
		Paint(task);
		if (task.Frame == 10)
		{
			vehicle_ = null;
			// Copied before Dismount clears rideTarget_, so that the mount stays where its rider
			// got off.
			if (rideTarget_ != null)
				(rideTarget_.Position.X, rideTarget_.Position.Y) = (Position.X, Position.Y);
			Dismount();
		}
		return EndAfter(task, 20);
	}

	private bool DoDoubutsuOriru(Task task)
	{
		Paint(task);
		if (task.Frame == 10)
			Dismount();
		return EndAfter(task, 20);
	}

	private void Dismount()
	{
		if (rideTarget_ == null)
			return;
		rideTarget_.Tasks.AddIdle(10);
		// The link back is cleared first, because the next line drops the reference to the other.
		rideTarget_.rideTarget_ = null;
		rideTarget_ = null;
	}
}
