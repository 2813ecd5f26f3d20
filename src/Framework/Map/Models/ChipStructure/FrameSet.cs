using System.Collections.Generic;

namespace zorva.framework.map.data;

public partial class ChipStructure
{
	/// <summary>
	/// The structure of some frames of a model. All grids go by row and column from the back left cell of the model.
	/// </summary>
	public class FrameSet(ChipStructure parent)
	{
		public ChipStructure Parent { get; } = parent;

		/// <summary>The first and the last frame of each range that it is for.</summary>
		public List<int[]> Frame { get; set; } = [];

		/// <summary>What a step is from each cell in each direction, with a ring of cells around those of the model.</summary>
		public Cost[][][] Route { get; set; }

		public int[][] Height { get; set; }

		/// <summary>The groups of walkers that may enter each cell; none for all.</summary>
		public int[][][] Groups { get; set; }

		/// <summary>Where one can't stand, in 3 x 3 parts for each cell; null for nowhere.</summary>
		public bool[][] Obstacle { get; set; }

		/// <summary>At each corner of the cells: is the edge down from it closed, and the edge to the right?</summary>
		public bool[][][] Borders { get; set; }

		/// <summary>By kind, group and number.</summary>
		public ChipNode[][][] Nodes { get; set; } = [];

		/// <summary>For each group of places.</summary>
		public QueueData[] Queue { get; set; } = [];

		public ChipObject[] Objects { get; set; } = [];
	}
}
