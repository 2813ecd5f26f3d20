using zorva.vessa.type;
using zorva.vessa.util;

namespace zorva.framework.map.data;

public partial class ChipStructure
{
	/// <summary>
	/// The structure of some frames of a model. All grids go by row and column from the back left cell of the model.
	/// </summary>
	public partial class FrameSet
	{
		private readonly ChipStructure parent_;

		/// <summary>One that is closed, flat and empty.</summary>
		public FrameSet(ChipStructure parent)
		{
			parent_ = parent;
			if (parent.Model is not { size_: var size })
				return;
			Route = ArrayUtil.MakeArray<Cost[][][]>(size.Height + 2, size.Width + 2, Dir.END);
			Height = ArrayUtil.MakeArray<int[][]>(size.Height, size.Width);
			Groups = ArrayUtil.MakeArray<int[][][]>(size.Height, size.Width, 0);
			Borders = ArrayUtil.MakeArray<bool[][][]>(size.Height + 1, size.Width + 1, 2);
		}

		/// <summary>The frames that it is for.</summary>
		public FrameRange[] Frame { get; private set; } = [new(0, 999)];

		/// <summary>What a step is from each cell in each direction, with a ring of cells around those of the model.</summary>
		public Cost[][][] Route { get; private set; }

		public int[][] Height { get; private set; }

		/// <summary>The groups of walkers that may enter each cell; none for those of the model.</summary>
		public int[][][] Groups { get; private set; }

		/// <summary>Where one can't stand, in 3 x 3 parts for each cell; null for nowhere.</summary>
		public bool[][] Obstacle { get; private set; }

		/// <summary>At each corner of the cells: is the edge down from it closed, and the edge to the right?</summary>
		public bool[][][] Borders { get; private set; }

		/// <summary>The places to use the model, by group and number.</summary>
		public ChipNode[][] UsageNodes { get; private set; } = [];

		/// <summary>The places to wait for it, by group and number.</summary>
		public ChipNode[][] QueueNodes { get; private set; } = [];

		/// <summary>How each group waits.</summary>
		public QueueData[] Queue { get; private set; } = [];

		public ChipObject[] Objects { get; private set; } = [];

		/// <summary>The first range that holds a frame, or null.</summary>
		internal FrameRange? Find(int frame)
		{
			foreach (FrameRange range in Frame)
				if (range.First <= frame && frame <= range.Last)
					return range;
			return null;
		}

		/// <summary>All steps within a model and into it. Those that lead past it stay closed.</summary>
		public static Cost[][][] MakeRoute(RouteType type, Size size)
		{
			Cost[][][] route = ArrayUtil.MakeArray<Cost[][][]>(size.Height + 2, size.Width + 2, Dir.END);
			Rect inside = new(1, 1, size.Width, size.Height);
			for (int y = 0; y < route.Length; y++)
			{
				for (int x = 0; x < route[y].Length; x++)
				{
					for (int dir = 0; dir < Dir.END; dir++)
					{
						bool from = inside.Contains(x, y);
						bool to = inside.Contains(x + Dir.CELL_OFFSET[dir][0], y + Dir.CELL_OFFSET[dir][1]);
						if (from || to)
							route[y][x][dir] = GetCost(type, from, to);
					}
				}
			}
			return route;
		}

		internal void SetRoute(RouteType type) => Route = MakeRoute(type, parent_.Model.size_);

		/// <param name="from">Does the step begin on the model?</param>
		/// <param name="to">Does it end there?</param>
		private static Cost GetCost(RouteType type, bool from, bool to) => type switch
		{
			RouteType.Custom => Cost.Stop,
			RouteType.Move => Cost.Move,
			RouteType.Stop when from => to ? Cost.Harf : Cost.Move,
			_ => Cost.None,
		};
	}
}
