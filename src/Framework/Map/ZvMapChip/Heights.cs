using zorva.vessa.type;

namespace zorva.framework.map;

/// <summary>How high the models of a cell are, in dots upwards, and where they are in the way.</summary>
public partial class ZvMapChip
{
	/// <summary>May change what a model adds to the height.</summary>
	public virtual int OnGetFloorHeight(int modelId, int floorHeight) => floorHeight;

	public int GetFloorHeight() => throw new System.NotImplementedException();

	/// <summary>The same by the models, for the map to keep.</summary>
	public int GetFloorHeight2() => throw new System.NotImplementedException();

	/// <summary>The height at which walkers stand.</summary>
	public int GetGroundHeight() => throw new System.NotImplementedException();

	/// <summary>The parts where one can't stand, 3 x 3 for each cell of the topmost model; null for none.</summary>
	/// <param name="offset">Where the cell's own begin.</param>
	public bool[][] GetObstacle(out Location offset) => throw new System.NotImplementedException();

	/// <summary>The cell's own 3 x 3 parts, in an array that the next call overwrites; null for none.</summary>
	public bool[][] GetObstacle() => throw new System.NotImplementedException();
}
