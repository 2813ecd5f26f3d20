namespace zorva.vessa.ui;

public partial class Graphics
{
	// One of each direction, added. The middle wins when several of a direction are given.
	public const int ANCHOR_LEFT = 1;
	public const int ANCHOR_CENTER = 2;
	public const int ANCHOR_RIGHT = 4;
	public const int ANCHOR_TOP = 16;
	public const int ANCHOR_MIDDLE = 32;
	public const int ANCHOR_BOTTOM = 64;

	private static readonly int[] GetAnchorPosition_result = new int[2];
	private static readonly float[] GetAnchorPositionF_result = new float[2];

	/// <summary>Top left corner of a box that is anchored at a point. It is the same array every time.</summary>
	public static int[] GetAnchorPosition(int x, int y, int width, int height, int anchor)
	{
		GetAnchorPosition_result[0] = x - Before(anchor, width, width / 2);
		GetAnchorPosition_result[1] = y - Before(anchor >> 4, height, height / 2);
		return GetAnchorPosition_result;
	}

	/// <inheritdoc cref="GetAnchorPosition"/>
	public static float[] GetAnchorPositionF(float x, float y, float width, float height, int anchor)
	{
		GetAnchorPositionF_result[0] = x - Before(anchor, width, (int)(width * 0.5f));
		GetAnchorPositionF_result[1] = y - Before(anchor >> 4, height, (int)(height * 0.5f));
		return GetAnchorPositionF_result;
	}

	/// <summary>How much of a size lies before the anchor, whose bits are those of the horizontal ones.</summary>
	private static T Before<T>(int anchor, T size, T half)
		where T : struct =>
		(anchor & ANCHOR_CENTER) != 0 ? half : (anchor & ANCHOR_RIGHT) != 0 ? size : default;
}
