using zorva.framework.map.data;

namespace zorva.framework.map;

public partial class ZvMapChip
{
	/// <summary>Gives its models the frames that fit their neighbours: first the solid ones, then the spaces.</summary>
	public virtual void Merge()
	{
		ZvMapChip[,] around = new ZvMapChip[3, 3];
		for (int x = 0; x < 3; x++)
			for (int y = 0; y < 3; y++)
				around[x, y] = Map.GetChipFromLocation(Xi + x - 1, Yi + y - 1);
		Merge(around, false);
		Merge(around, true);
	}

	/// <param name="spaces">Are only frames that are spaces given, or only others?</param>
	private void Merge(ZvMapChip[,] around, bool spaces)
	{
		foreach (MergeChipSet set in MergeChipSet.Data(Map.FolderName))
		{
			for (int layer = IsSubstantialBuilding ? -1 : 0; layer < Length; layer++)
			{
				if (!set.Merge(Map, this, layer, around, spaces, out int modelId, out int frame))
					continue;
				if (layer == -1)
					Building.SetModelId(modelId, frame);
				else
					Layers[layer].SetModelId(modelId, frame);
			}
		}
	}
}
