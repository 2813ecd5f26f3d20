using zorva.framework.map.data;
using zorva.vessa.type;

namespace zorva.framework.map;

/// <summary>Models that take the frame which fits their neighbours.</summary>
public abstract partial class ZvMap
{
	/// <summary>Does what stands on a cell take a frame of a model, or join it as a neighbour?</summary>
	/// <param name="layer">-1 for the cell's building.</param>
	public virtual bool OnMapChipMergeVerification(
		MergeChipSet data, int modelId, MergeVerifyType type, ZvMapChip mc, int layer)
	{
		int standing = layer == -1 ? mc.Building.ModelId : mc[layer].ModelId;
		bool isOn = data.frames_[0] != -1;
		return type switch
		{
			MergeVerifyType.Target => standing == -1 ? !isOn : isOn && standing == modelId,
			MergeVerifyType.Around => standing != -1 && (standing == modelId || data.modelIds_.Contains(standing)),
			_ => false,
		};
	}

	/// <summary>Joins a cell and those around it.</summary>
	public void MergeAround(int xi, int yi)
	{
		foreach (ZvMapChip chip in GetCells(new Rect(xi - 1, yi - 1, 3, 3)))
			chip.Merge();
	}
}
