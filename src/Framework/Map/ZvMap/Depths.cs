using zorva.vessa.type;

namespace zorva.framework.map;

/// <summary>The depths at which cells and what moves on them are drawn. Greater ones lie in front.</summary>
public abstract partial class ZvMap
{
	/// <summary>The depths that a cell's own band has for what stands and moves on it.</summary>
	public const int DEPTH_CELL = 10;

	/// <summary>The margin on both sides of the band.</summary>
	public const int DEPTH_CELL_PADDING = 2;

	/// <summary>The depth of a layer within its cell.</summary>
	public int GetDepthOffset(DepthLayer layer) => throw new System.NotImplementedException();

	public float GetDepthLocation(int xi, int yi, DepthLayer layer) => throw new System.NotImplementedException();

	public float GetDepthLocation(Location loc, DepthLayer layer) => GetDepthLocation(loc.Xi, loc.Yi, layer);

	/// <summary>The depth of what moves, by the point where it stands.</summary>
	public float GetDepthPosition(PointF pos) => throw new System.NotImplementedException();

	public float GetDepthPosition(float x, float y, float h) => GetDepthPosition(new PointF(x, y, h));

	/// <summary>The same for something so wide to both sides, which borders hide where it reaches over them.</summary>
	public float GetDepthPosition(PointF pos, int radius) => throw new System.NotImplementedException();

	public void UpdateDepthMap() => UpdateDepthMap(new Rect(0, 0, Width, Height));

	/// <summary>Gives the cells under models of several cells the depths of those models there.</summary>
	public void UpdateDepthMap(Rect area) => throw new System.NotImplementedException();

	/// <summary>The same for cells that stand alone, each with a model.</summary>
	public static void UpdateDepthMap(ZvMap map, ZvMapChip[][] mapchips) => throw new System.NotImplementedException();
}
