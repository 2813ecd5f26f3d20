using System.Collections.Generic;
using zorva.framework.map.route;
using zorva.vessa.type;
using zorva.vessa.util;

namespace zorva.framework.map.script;

// What tasks of walkers have been told, by names. Each of these only looks at the task that it is made from, or changes it.

/// <summary>Walks to a point. It may lead to a building, and then finds that point itself.</summary>
public readonly struct RouteTask(Task task)
{
	public Point Goal
	{
		get => new(task[0], task[1], 0);
		set => (task[0], task[1]) = (value.X, value.Y);
	}

	/// <summary>Up to the point itself, not only into its cell?</summary>
	public bool IsStrict
	{
		get => task[2] == 1;
		set => task[2] = value ? 1 : 0;
	}

	public bool LeadsToBuilding => task.Length > 3;
	public int Model => task[3];
	public Location Building => new(task[4], task[5], 0);
}

/// <summary>Walks one leg of a way.</summary>
public readonly struct LegTask(Task task)
{
	/// <summary>The end of the whole way.</summary>
	public Point Goal => new(task[0], task[1], 0);
	public bool IsFirst => task[2] == 0;
	public bool IsLast => task[2] == task[3] - 1;

	/// <summary>Up to the goal itself, not only into its cell?</summary>
	public bool IsStrict => task.L is not [0, ..];

	/// <param name="ends">Gets the parts of the last cell where the leg may end.</param>
	/// <param name="cells">Gets its cells.</param>
	public void Read(List<Location> ends, List<Location> cells)
	{
		int place = 4;
		Read(ref place, ends);
		Read(ref place, cells);
	}

	private void Read(ref int place, List<Location> list)
	{
		list.Clear();
		for (int rest = task[place++]; rest > 0; rest--)
			list.Add(new Location(task[place++], task[place++], 0));
	}
}

/// <summary>Uses a building.</summary>
public readonly struct QueueTask(Task task)
{
	public int Model => task[0];

	public Location Building
	{
		get => new(task[1], task[2], 0);
		set => (task[1], task[2]) = (value.Xi, value.Yi);
	}

	/// <summary>The group of its places.</summary>
	public int Group => task[3];

	/// <summary>The place; -1 for any.</summary>
	public int Place => task[4];
}

/// <summary>Looks in a direction.</summary>
public readonly struct DirTask(Task task)
{
	public int Dir => task[0];
}

/// <summary>Belongs to groups of walkers.</summary>
public readonly struct RouteGroupTask(Task task)
{
	public RouteGroup Groups => RouteGroup.FromInt(task[0]);
}

/// <summary>Follows another walker.</summary>
public readonly struct TraceTask(Task task)
{
	/// <summary>His number in the world; -1 for nobody.</summary>
	public long Walker => task.L[0];
}
