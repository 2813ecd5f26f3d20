using System;
using System.Collections.Generic;
using data;

namespace map;

// Ground rises by steps. Whoever takes a step away takes the higher ones around it as well.
public partial class GameMap
{
	/// <summary>Finds the cells that go with those of a step. Bare cells among them get grass.</summary>
	/// <returns>One entry for each step from the first on.</returns>
	public List<DestructSakaInfo> TraverseDestructSakaChip(List<MapChip> chips, ChipModel model) => throw new NotImplementedException();

	/// <summary>Goes on from the last entry.</summary>
	/// <param name="startModelId">The step with which it began.</param>
	public List<DestructSakaInfo> TraverseDestructSakaChip(List<DestructSakaInfo> levels, ChipModel model, int startModelId) => throw new NotImplementedException();

	/// <summary>The cells of one step that go.</summary>
	public class DestructSakaInfo(ChipModel destructModel)
	{
		public List<MapChip> list_ = [];
		public ChipModel destructModel_ = destructModel;
	}
}
