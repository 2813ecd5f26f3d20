namespace zorva.framework.map.route;

/// <summary>What a search for ways knows of a cell.</summary>
public class RouteNode
{
	/// <summary>The search has been here.</summary>
	public const sbyte FLAG_FIX = 1;

	/// <summary>It waits to be looked at.</summary>
	public const sbyte FLAG_QUEUE = 2;
	public const sbyte FLAG_GOAL = 4;

	/// <summary>It belongs to a building with a goal.</summary>
	public const sbyte FLAG_GOAL_GROUP = 8;

	/// <summary>It belongs to a building with a goal, and ways should rather lead through it.</summary>
	public const sbyte FLAG_PRIORITY = 16;

	/// <summary>It belongs to the building where the way begins.</summary>
	public const sbyte FLAG_START_GROUP = 32;

	/// <summary>The cost of a cell that wasn't reached.</summary>
	internal const int UNREACHED = int.MaxValue;

	/// <summary>Of a cell that the search hasn't looked at yet.</summary>
	internal const int UNKNOWN = -1;

	private const sbyte NO_DIRECTION = -1;

	/// <summary>What the way from the start costs or, when all that can be reached is looked for, how far it is.</summary>
	public int Cost;

	/// <summary>The cost with what the rest of the way to the nearest goal costs at least.</summary>
	public int Hcost;
	public short Xi;
	public short Yi;

	/// <summary>Steps from the start.</summary>
	public short Dist;

	/// <summary>The cell before it on the way; null at the start.</summary>
	public RouteNode From;
	public sbyte Flag;

	/// <summary>May one pass through it?</summary>
	internal bool Passing;

	/// <summary>The least cost from here to the nearest goal.</summary>
	internal int Rest;

	/// <summary>The direction of the last step.</summary>
	internal sbyte Heading;

	/// <summary>The direction in which somebody stands in the way, or -1.</summary>
	internal sbyte Blocked;

	public RouteNode()
	{
	}

	public RouteNode(int xi, int yi)
	{
		(Xi, Yi) = ((short)xi, (short)yi);
		Reset();
	}

	public bool IsFix => (Flag & FLAG_FIX) != 0;
	public bool IsQueue => (Flag & FLAG_QUEUE) != 0;
	public bool IsGoal => (Flag & FLAG_GOAL) != 0;
	public bool IsGoalGroup => (Flag & FLAG_GOAL_GROUP) != 0;
	public bool IsPriority => (Flag & FLAG_PRIORITY) != 0;
	public bool IsStartGroup => (Flag & FLAG_START_GROUP) != 0;

	public RouteNode Clone() =>
		new() { Cost = Cost, Hcost = Hcost, Xi = Xi, Yi = Yi, Dist = Dist, From = From, Flag = Flag };

	/// <summary>Forgets the last search.</summary>
	internal void Reset()
	{
		Cost = Hcost = UNREACHED;
		Dist = 0;
		From = null;
		Flag = 0;
		Rest = UNKNOWN;
		Blocked = NO_DIRECTION;
	}
}
