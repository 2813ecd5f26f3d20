namespace zorva.vessa.util;

/// <summary>What a search of <see cref="PassFinder"/> knows of one cell.</summary>
public class PassNode
{
	/// <summary>Was taken from the waiting list.</summary>
	public const int FLAG_FIX = 1;

	/// <summary>Is in the waiting list.</summary>
	public const int FLAG_QUEUE = 2;
	public const int FLAG_GOAL = 4;
	public const int FLAG_GOAL_GROUP = 8;

	/// <summary>Of the best route from the start so far.</summary>
	public int Cost;

	/// <summary>The cost with the least that the rest of the way can add.</summary>
	public int Hcost;
	public short Xi;
	public short Yi;

	/// <summary>Steps from the start.</summary>
	public short Dist;

	/// <summary>The cell before this one on the best route.</summary>
	public PassNode From;
	public int Flag;

	public PassNode()
	{
	}

	public PassNode(int xi, int yi)
	{
		Xi = (short)xi;
		Yi = (short)yi;
		Reset();
	}

	public bool IsFix => (Flag & FLAG_FIX) != 0;

	public bool IsQueue => (Flag & FLAG_QUEUE) != 0;

	public bool IsGoal => (Flag & FLAG_GOAL) != 0;

	public bool IsGoalGroup => (Flag & FLAG_GOAL_GROUP) != 0;

	public PassNode Clone() => (PassNode)MemberwiseClone();

	/// <summary>Forgets the last search.</summary>
	internal void Reset()
	{
		Cost = Hcost = int.MaxValue;
		Dist = 0;
		From = null;
		Flag = 0;
	}
}
