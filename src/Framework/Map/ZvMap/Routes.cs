namespace zorva.framework.map;

/// <summary>What steps between cells cost.</summary>
public abstract partial class ZvMap
{
	public void UpdateNeighborRouteCost() => throw new System.NotImplementedException();

	/// <summary>For a block of cells and those beside it.</summary>
	public void UpdateNeighborRouteCost(int x, int y, int w, int h) => throw new System.NotImplementedException();

	/// <summary>The groups of walkers that may enter a cell; null when all may.</summary>
	public int[] GetRouteGroup(int xi, int yi) => throw new System.NotImplementedException();
}
