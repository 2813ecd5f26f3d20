using System;
using data;
using map;
using R;
using zorva.vessa.type;
using zorva.vessa.util;
using static game.Human;
using static game.Visitor;

namespace game;

/// <summary>Vehicles, and birds that fly.</summary>
internal static class Riding
{
	/// <summary>Nobody takes the bicycle for fewer cells.</summary>
	private const int RIDE_DISTANCE = 6;

	/// <summary>How high birds fly, in dots.</summary>
	private const int FLY_HEIGHT = 80;

	/// <summary>How much of the way birds climb, and from where on they come down, in percent of its square.</summary>
	private const int CLIMB_END = 10;
	private const int DESCENT_BEGIN = 75;

	/// <summary>The group gets on its bicycles if it has any and the way is long. Does it?</summary>
	public static bool TaskRideVeheicle(Human guest, MapChip goal)
	{
		if (guest.vehicle_ != null || guest.GetCharacter()?.GetZitensya() == null)
			return false;
		Location from = (guest.group_?.Owner ?? guest).GetLocation();
		if (int.Abs(goal.Xi - from.Xi) < RIDE_DISTANCE && int.Abs(goal.Yi - from.Yi) < RIDE_DISTANCE)
			return false;
		if (guest.home_?.GetKukaku() is { } site && site.CheckLot(from.Xi, from.Yi))
			return false;
		foreach (Human human in guest.Members)
		{
			human.Tasks.AddState(STATE_NORMAL);
			human.Tasks.AddNorimonoNoru(VehicleData.data[0]);
		}
		return true;
	}

	/// <summary>Will somebody have to get off at the goal? His leader's plans may have changed when only he had mounted.</summary>
	public static bool IsRiding(Human guest, Human human) =>
		guest.rideTarget_ != null || guest.vehicle_ != null || human.vehicle_ != null
		|| human.task_.Search(HumanTask.ID_NORIMONO_NORU) != null;

	public static bool DoKurumaHassya(Human guest)
	{
		guest.ReturnKuruma();
		return true;
	}

	public static bool DoTobu(Human guest, Task task)
	{
		FlightTask flight = new(task);
		PointF way = flight.Goal - flight.Start;
		guest.dir_ = way.X < 0 ? (way.Y < 0 ? Dir.LEFT : Dir.DOWN) : (way.Y < 0 ? Dir.UP : Dir.RIGHT);

		PointF step = way.Normalize() * (guest.GetMoveSpeed() * 2);
		guest.Position.X = Approach(guest.Position.X, flight.Goal.X, step.X);
		guest.Position.Y = Approach(guest.Position.Y, flight.Goal.Y, step.Y);
		bool isThere = (guest.Position.X, guest.Position.Y) == (flight.Goal.X, flight.Goal.Y);
		if (isThere)
			guest.Position.H = 0;
		else
		{
			PointF done = new(guest.Position.X - flight.Start.X, guest.Position.Y - flight.Start.Y, 0);
			float progress = done.Length2 * 100 / way.Length2;
			if (progress <= CLIMB_END)
				guest.Position.H = Graph.Easing<float>(0, FLY_HEIGHT, CLIMB_END, progress, 80);
			else if (progress >= DESCENT_BEGIN)
				guest.Position.H = Graph.Easing<float>(FLY_HEIGHT, 0, 100 - DESCENT_BEGIN, progress - DESCENT_BEGIN, 0);
		}
		guest.PoseAnimal(task, BodyAnimal.TOBU_U);
		return isThere;
	}

	/// <summary>Goes on by a step, but not beyond the goal.</summary>
	private static float Approach(float position, float goal, float step) =>
		step < 0 ? MathF.Max(position + step, goal) : MathF.Min(position + step, goal);

	public static bool DoKurumaOriru(Human guest)
	{
		Point pos = guest.Cell.GetCellPos(MapChip.POS_BOTTOM_LEFT);
		int dir = Dir.DOWN;
		if (guest.GetBuilding() is { ModelId: ChipModel.ID_TYUUSYA_SPACE } parking)
			parking.GetUsagePosition(0, 0, out pos, out dir);
		foreach (Human human in guest.Members)
		{
			human.ChangeState(STATE_NORMAL);
			(human.Position.X, human.Position.Y) = (pos.X, pos.Y);
			human.dir_ = dir;
		}
		return true;
	}

	/// <summary>Gets on, which takes no time where it comes in.</summary>
	public static bool DoNorimonoNoru(Human guest, Task task)
	{
		if (guest.type_ == TYPE_CUSTOMER)
			guest.vehicle_ = new RideTask(task).Vehicle;
		return guest.EndAfter(task, guest.GetBuilding()?.ModelId == ChipModel.ID_DEIRIGUCHI ? 0 : 5);
	}

	public static bool DoNorimonoOriru(Human guest, Task task)
	{
		Paint(task);
		if (task.Frame == 10)
			Dismount(guest);
		return guest.EndAfter(task, 20);
	}

	/// <summary>Leaves its bicycle, or the animal that it rides, where it is. An animal loses its rider.</summary>
	public static void Dismount(Human guest)
	{
		guest.vehicle_ = null;
		if (guest.rideTarget_ is not { } other)
			return;
		(Human rider, Human animal) = guest.type_ == TYPE_ANIMAL ? (other, guest) : (guest, other);
		(animal.Position.X, animal.Position.Y) = (rider.Position.X, rider.Position.Y);
		animal.Tasks.AddIdle(10);
		(rider.rideTarget_, animal.rideTarget_) = (null, null);
	}
}
