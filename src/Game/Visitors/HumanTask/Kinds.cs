using data;
using zorva.vessa.type;
using zorva.vessa.util;

namespace game;

// What visitors' tasks have been told, by names. Each of these only looks at the task that it is made from.

/// <summary>Changes its state.</summary>
internal readonly struct StateTask(Task task)
{
	/// <summary>One of <c>Human.STATE_*</c>.</summary>
	public int State => task[0];
}

/// <summary>Shows or hides itself.</summary>
internal readonly struct VisibleTask(Task task)
{
	public bool IsVisible => task[0] == 1;
}

/// <summary>Is at another place at once.</summary>
internal readonly struct PositionTask(Task task)
{
	public PointF Place => new(task.F[0], task.F[1], 0);
}

/// <summary>Flies.</summary>
internal readonly struct FlightTask(Task task)
{
	public PointF Start => new(task.F[0], task.F[1], 0);
	public PointF Goal => new(task.F[2], task.F[3], 0);
}

/// <summary>Gets on a vehicle.</summary>
internal readonly struct RideTask(Task task)
{
	public VehicleData Vehicle => VehicleData.Find(task[0]);
}

/// <summary>Idles or rests, harvests, or lights a fire.</summary>
internal readonly struct TimedTask(Task task)
{
	/// <summary>In frames.</summary>
	public int Time => task[0];
}

/// <summary>Makes something by hand.</summary>
internal readonly struct CraftTask(Task task)
{
	/// <summary>In frames.</summary>
	public int Time => task[0];
	public ChipModel Model => ChipModel.data[task[1]];
}

/// <summary>Unpacks, cooks or eats, sits by the fire or looks at the stars.</summary>
internal readonly struct CampTask(Task task)
{
	/// <summary>In frames.</summary>
	public int Time => task[1];
}

/// <summary>Passes the time, or talks to an animal.</summary>
internal readonly struct PastimeTask(Task task)
{
	/// <summary>The animation.</summary>
	public int Seb => task[0];

	/// <summary>In frames.</summary>
	public int Time => task[1];

	/// <summary>Null for a pastime without a row of its own.</summary>
	public VisitAnimeData Anime => task.Length > 2 ? VisitAnimeData.Find(task[2]) : null;
}
