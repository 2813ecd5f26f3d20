using zorva.framework.map.data;
using zorva.framework.map.route;
using zorva.vessa.type;

namespace zorva.framework.map;

/// <summary>What steps from a cell to its neighbours cost, and which of its edges are closed.</summary>
public partial class ZvMapChip
{
	/// <summary>For each direction.</summary>
	public RouteCost[] Neighbor { get; } = new RouteCost[Dir.END];

	public virtual int GetMoveCost() => 100;

	/// <summary>Finds the costs of all steps anew.</summary>
	public void UpdateNeighborCost() => throw new System.NotImplementedException();

	/// <summary>What a step costs by the models of one side.</summary>
	/// <param name="rev">By those of the neighbour, not by the cell's own.</param>
	public RouteCost GetNeighborCost(int dir, bool rev) => throw new System.NotImplementedException();

	/// <summary>Is a step open?</summary>
	public bool CheckRoute(int dir) => Neighbor[dir].OK;

	/// <summary>Is it open to a walker of these groups?</summary>
	public bool CheckRoute(int dir, RouteGroup group) =>
		Neighbor[dir].OK && (group.Empty || group.Contains(Neighbor[dir].Groups));

	/// <summary>Is an edge closed? Those of the map aren't.</summary>
	public bool GetBorder(int dir) => throw new System.NotImplementedException();

	public void SetBorder(int dir, bool border) => throw new System.NotImplementedException();

	/// <summary>Has the other buildings up to so many cells away look at their surroundings again.</summary>
	public void InfluenceAround(int range) => throw new System.NotImplementedException();

	public struct RouteCost
	{
		public short Cost;

		/// <summary>The cost where a correction forbids the step.</summary>
		public short ProhibitCost;

		/// <summary>The cost where a correction opens the step.</summary>
		public short PermitCost;
		public sbyte ok_;

		/// <summary>The groups of walkers that the step is open to; null for all.</summary>
		public int[] Groups;

		public RouteCost(ModelCore model, ChipStructure.Cost cost, int[] groups) => throw new System.NotImplementedException();

		public bool OK
		{
			readonly get => ok_ == 1;
			set => ok_ = (sbyte)(value ? 1 : 0);
		}

		/// <summary>Does the model leave it to others?</summary>
		public readonly bool Empty => ok_ == -1;
	}
}
