using System;
using System.Collections.Generic;
using System.Linq;
using zorva.vessa.type;
using static game.Visitor;

namespace game;

/// <summary>
/// How a group gets somewhere, each of it to a place of his own. A hedge or a building may lie between where they stand, or between where
/// they want to go. Whoever would have to walk around the camp for that follows the one who has the shortest way.
/// </summary>
internal sealed class CommonWay
{
	/// <summary>Nobody follows for less, and nobody steps over further, in dots.</summary>
	private const int STEP_OVER = 120;

	private readonly List<Human> members_;
	private readonly List<Point> goals_;
	private readonly float[] lengths_;
	private readonly int guide_;
	private readonly PointF start_;

	/// <param name="goals">As many as the group has members.</param>
	public CommonWay(Human guest, List<Point> goals)
	{
		(members_, goals_) = (guest.Members, goals);
		lengths_ = new float[goals.Count];
		if (IsTogether(guest))
			return;
		for (int i = 0; i < goals.Count; i++)
			lengths_[i] = members_[i].GetRouteDistance(goals[i].X, goals[i].Y);
		guide_ = Array.IndexOf(lengths_, lengths_.Min());
		start_ = members_[guide_].Position;
	}

	/// <summary>Whoever rides gets off near the goal.</summary>
	/// <param name="index">Which member.</param>
	public void Add(int index)
	{
		Human human = members_[index];
		bool isFollower = IsFollower(index);
		Point goal = goals_[isFollower ? guide_ : index];
		if (isFollower)
			human.Tasks.AddMove(start_.X, start_.Y, HUMAN_SPEED);
		if (Riding.IsRiding(members_[0], human))
		{
			human.Tasks.AddRoute(human.group_.GetNorimonoOriruPoint(human, goal), true);
			human.Tasks.AddNorimonoOriru();
		}
		human.Tasks.AddRoute(goal, true);
		if (isFollower)
			human.Tasks.AddMove(goals_[index].X, goals_[index].Y, HUMAN_SPEED);
	}

	/// <summary>Do they go from one cell to another? Then all have the same way. So they do after what is queued already.</summary>
	private bool IsTogether(Human guest) =>
		guest.GetTargetPoint() != guest.Position
		|| members_.TrueForAll(human => human.Cell == guest.Cell)
			&& goals_.TrueForAll(goal => guest.map_.GetMapChip(goal.X, goal.Y) == guest.map_.GetMapChip(goals_[0].X, goals_[0].Y));

	private bool IsFollower(int index) =>
		lengths_[index] > lengths_[guide_] + STEP_OVER
		&& (members_[index].Position - start_).Length < STEP_OVER
		&& (goals_[index] - goals_[guide_]).Length < STEP_OVER;
}
