namespace zorva.framework.map.data;

public partial class ModelCore
{
	/// <summary>
	/// The depths of the left and the right half of each cell under a frame, by row, column and half; null for no picture.
	/// </summary>
	public int[][][] GetRenderDepth(ZvMap map, int frame, bool topMost) => null;
}
