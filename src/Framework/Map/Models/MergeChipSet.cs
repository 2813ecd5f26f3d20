using System;
using System.Collections.Generic;
using java.io;
using zorva.vessa.util;

namespace zorva.framework.map.data;

/// <summary>Models that join each other, and the frame for each pattern of joined neighbours.</summary>
public class MergeChipSet(string folder)
{
	private static readonly Dictionary<string, List<MergeChipSet>> data_ = [];

	public readonly string folder_ = folder;
	public int id_;
	public string name_ = "";
	public readonly List<int> modelIds_ = [];

	/// <summary>The frame for each pattern, -1 for none.</summary>
	public readonly int[] frames_ = new int[49];

	/// <summary>The sets of a package.</summary>
	public static List<MergeChipSet> Data(string folder)
	{
		if (!data_.TryGetValue(folder, out List<MergeChipSet> sets))
			data_[folder] = sets = [];
		return sets;
	}

	public static void LoadAll(string folder, JarInflater jar) => throw new NotImplementedException();

	public void Deserialize(InputStream stream) => throw new NotImplementedException();

	/// <summary>Finds the frame that fits the neighbours of a model.</summary>
	/// <param name="layer">-1 for the cell's building.</param>
	/// <param name="around">The cell and its neighbours by column and row; null outside the map.</param>
	public bool Merge(
		ZvMap map, ZvMapChip target, int layer, ZvMapChip[,] around, out int toModelId, out int toFrame) =>
		throw new NotImplementedException();
}
