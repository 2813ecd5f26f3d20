using zorva.vessa.type;
using zorva.vessa.util;

namespace zorva.framework.map;

/// <summary>How high the models of a cell are, in dots upwards, and where they are in the way.</summary>
public partial class ZvMapChip
{
	/// <summary>The parts of a cell to each side.</summary>
	private const int OBSTACLE_PARTS = 3;

	private static readonly bool[][] obstacle_ = ArrayUtil.MakeArray<bool[][]>(OBSTACLE_PARTS, OBSTACLE_PARTS);

	/// <summary>May change what a model adds to the height.</summary>
	public virtual int OnGetFloorHeight(int modelId, int floorHeight) => floorHeight;

	public int GetFloorHeight() => Map.GetCellHeight(Xi, Yi);

	/// <summary>The height of its floor by the models on it, for the map to keep.</summary>
	public int GetFloorHeight2()
	{
		int height = 0;
		if (Building is { } b)
		{
			height = GetBuildingHeight(b);
			if (!CheckSpace())
				return height;
		}
		foreach (Layer layer in Layers)
		{
			height += GetLayerHeight(layer);
			if (!layer.IsSpace)
				break;
		}
		return height;
	}

	/// <summary>The height at which walkers stand: that of the spaces on the solid ground.</summary>
	public int GetGroundHeight()
	{
		int height = 0;
		if (Building is { } b)
		{
			if (!CheckSpace())
				return 0;
			height = GetBuildingHeight(b);
		}
		foreach (Layer layer in Layers)
		{
			if (!layer.IsSpace)
				break;
			height += GetLayerHeight(layer);
		}
		return height;
	}

	/// <summary>Where one can't stand on the topmost model, in 3 x 3 parts for each of its cells; null for nowhere.</summary>
	/// <param name="offset">Where the cell's own parts begin.</param>
	public bool[][] GetObstacle(out Location offset)
	{
		offset = Building == null ? default : Place * OBSTACLE_PARTS;
		return GetFrameSet()?.Obstacle;
	}

	/// <summary>The cell's own 3 x 3 parts, in an array that the next call overwrites; null for nowhere.</summary>
	public bool[][] GetObstacle()
	{
		if (GetObstacle(out Location offset) is not { } grid)
			return null;
		for (int y = 0; y < OBSTACLE_PARTS; y++)
			for (int x = 0; x < OBSTACLE_PARTS; x++)
				obstacle_[y][x] = grid[offset.Yi + y][offset.Xi + x];
		return obstacle_;
	}

	/// <summary>What a building adds to the height.</summary>
	internal int GetBuildingHeight(ZvBuilding b)
	{
		int[][] heights = GetFrameSet().Height;
		Location place = Place;
		if (place.Yi < heights.Length && place.Xi < heights[place.Yi].Length)
			return OnGetFloorHeight(b.ModelId, heights[place.Yi][place.Xi]);
		Log.Info($"X:{Frame}\nA:{b.Mapchips.Length}\nB:{b.Mapchips[0].Length}\n"
			+ $"C:{place.Yi}/{heights.Length}\nD:{place.Xi}/{heights[0].Length}");
		return 0;
	}

	/// <summary>What a layer adds to the height.</summary>
	internal int GetLayerHeight(Layer layer) =>
		layer.GetFrameSet() is { } frameSet ? OnGetFloorHeight(layer.ModelId, frameSet.Height[0][0]) : 0;
}
