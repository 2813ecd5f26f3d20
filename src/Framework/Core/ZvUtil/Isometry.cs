using zorva.vessa.type;

namespace zorva.framework.util;

/// <summary>
/// The top view is the map's square grid, with x to the right and y down; the isometric view is the diamond on the screen.
/// </summary>
public abstract partial class ZvUtil
{
	private static readonly PointF[] crossPoint2Tmp_ = new PointF[2];

	public static PointF GetTopView(float isoX, float isoY) => new(2 * isoY + isoX, isoY - 0.5f * isoX, 0);

	public static PointF GetIsometricView(float topX, float topY) =>
		new(0.5f * topX - topY, (0.5f * topX + topY) * 0.5f, 0);

	public static Point GetTopView(int isoX, int isoY) => new(isoX + 2 * isoY, isoY - isoX / 2, 0);

	public static Point GetIsometricView(int topX, int topY) => new(topX / 2 - topY, (topY + topX / 2) / 2, 0);

	/// <summary>
	/// One of the two other corners of the map rectangle between two points of the screen: with <paramref name="side"/> the
	/// one in the column of the second point.
	/// </summary>
	public static PointF GetCrossPointIsometric(float x1, float y1, float x2, float y2, bool side)
	{
		PointF first = GetTopView(x1, y1);
		PointF second = GetTopView(x2, y2);
		return side ? GetIsometricView(second.X, first.Y) : GetIsometricView(first.X, second.Y);
	}

	/// <summary>Both corners, in an array that the next call overwrites.</summary>
	public static PointF[] GetCrossPointIsometric(float x1, float y1, float x2, float y2)
	{
		crossPoint2Tmp_[0] = GetCrossPointIsometric(x1, y1, x2, y2, true);
		crossPoint2Tmp_[1] = GetCrossPointIsometric(x1, y1, x2, y2, false);
		return crossPoint2Tmp_;
	}

	/// <summary>Where a cell of a footprint comes to lie when the footprint makes so many quarter turns.</summary>
	public static Location GetRotateLocation(int rot, Location loc, int width, int height) => ((rot + Dir.END) % Dir.END) switch
	{
		1 => new Location(height - 1 - loc.Yi, loc.Xi, 0),
		2 => new Location(width - 1 - loc.Xi, height - 1 - loc.Yi, 0),
		3 => new Location(loc.Yi, width - 1 - loc.Xi, 0),
		_ => loc,
	};
}
