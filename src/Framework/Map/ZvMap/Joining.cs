using zorva.framework.map.data;

namespace zorva.framework.map;

/// <summary>Models that take the frame which fits their neighbours.</summary>
public abstract partial class ZvMap
{
	/// <summary>Does what stands on a cell count as a model of a set, or take a frame of it?</summary>
	/// <param name="layer">-1 for the cell's building.</param>
	public virtual bool OnMapChipMergeVerification(
		MergeChipSet data, int modelId, MergeVerifyType type, ZvMapChip mc, int layer) =>
		throw new System.NotImplementedException();

	/// <summary>Joins a cell and those around it.</summary>
	public void MergeAround(int xi, int yi) => throw new System.NotImplementedException();
}
