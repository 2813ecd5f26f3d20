using zorva.framework.map.objects;
using zorva.vessa.type;

namespace zorva.framework.map.route;

/// <summary>
/// Finds ways on a map. All searches share the nodes, so what one has found is good until the next, and none may begin while
/// another asks whoever began it. Main thread only.
/// </summary>
public partial class RouteMap
{
	private const int OUTSIDE = -1;

	protected readonly ZvMap map_;

	/// <summary>All nodes, row by row.</summary>
	private RouteNode[] nodes_ = [];

	/// <summary>The cells of the map, by row and column.</summary>
	private ZvMapChip[][] cells_;

	public RouteMap(ZvMap map)
	{
		(map_, Parts) = (map, new PartGrid(map));
		Reset();
	}

	/// <summary>May a cell be entered?</summary>
	public delegate bool OnCheckRouteDelegate(ZvMapChip chip);

	/// <summary>Looks at a cell that was reached. What it returns ends the search, unless it is null.</summary>
	/// <param name="dist">Steps from the start.</param>
	public delegate object PassCheckDelegate(MapObject obj, int xi, int yi, int dist, int[] args);

	/// <summary>What the last search knows of the cells, by row and column; null before the first.</summary>
	public RouteNode[][] Route { get; private set; }

	/// <summary>Searches for all that can be reached end after fewer steps than this.</summary>
	public int SeekMax { get; set; }

	/// <summary>Closes further cells; null for none.</summary>
	public OnCheckRouteDelegate CheckRouteMethod { get; set; }

	public int Width => Route[0].Length;

	public int Height => Route.Length;

	public RouteNode this[int xi, int yi] => Route[yi][xi];

	public RouteNode Get(int xi, int yi) => Route[yi][xi];

	/// <summary>Lifts the limits and, on a map that is loaded, the corrections.</summary>
	public void Reset()
	{
		SeekMax = int.MaxValue;
		CheckRouteMethod = null;
		if (map_.IsLoaded)
		{
			ResetCollectCost(CorrectLayer.Global);
			ResetCollectCost(CorrectLayer.Local);
		}
	}

	/// <summary>Makes the nodes, or forgets what they know.</summary>
	private void ResetNodes()
	{
		cells_ = map_.GetMapchips();
		(int width, int height) = (map_.Width, map_.Height);
		if (Route == null || Height != height || Width != width)
		{
			nodes_ = new RouteNode[width * height];
			Route = new RouteNode[height][];
			for (int yi = 0; yi < height; yi++)
			{
				for (int xi = 0; xi < width; xi++)
					nodes_[yi * width + xi] = new RouteNode(xi, yi);
				Route[yi] = nodes_[(yi * width)..((yi + 1) * width)];
			}
			return;
		}
		foreach (RouteNode node in nodes_)
			node.Reset();
	}

	/// <summary>The place beside another one in <see cref="nodes_"/>.</summary>
	private int GetPlace(RouteNode node, int place, int dir) => dir switch
	{
		Dir.UP when node.Yi > 0 => place - Width,
		Dir.RIGHT when node.Xi < Width - 1 => place + 1,
		Dir.DOWN when node.Yi < Height - 1 => place + Width,
		Dir.LEFT when node.Xi > 0 => place - 1,
		_ => OUTSIDE,
	};

	/// <summary>Null outside the map.</summary>
	private RouteNode Find(int xi, int yi) =>
		(uint)yi < (uint)Route.Length && (uint)xi < (uint)Route[yi].Length ? Route[yi][xi] : null;
}
