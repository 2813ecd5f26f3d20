/*
 * Checks the hit tests between points, rectangles, circles, triangles, polygons and segments,
 * above all at their edges. Each shape has its own rule on whether an edge counts, and the rows
 * lie on an edge or just beside it to pin that rule down. Where there are several overloads, the
 * same case goes through more than one, so that they cannot drift apart.
 */
using Xunit;
using zorva.vessa.m3d4.util3d;
using zorva.vessa.math;
using zorva.vessa.type;

namespace Library.Tests.Geometry;

public class HitTest
{
	private static readonly PointF[] square_ = [new(0, 0, 0), new(1, 0, 0), new(1, 1, 0), new(0, 1, 0)];

	/// <summary>
	/// The rectangle runs from 10 to 15, and neither 10 nor 15 itself counts.
	/// </summary>
	[Theory]
	[InlineData(11, 11, true)]
	[InlineData(14, 14, true)]
	[InlineData(10, 11, false)]
	[InlineData(11, 10, false)]
	[InlineData(15, 11, false)]
	[InlineData(11, 15, false)]
	public void PointsInRectsExcludeTheEdges(int x, int y, bool hit)
	{
		Assert.Equal(hit, ZorvaMath.CheckHitPointRect(x, y, 10, 10, 5, 5));
		Assert.Equal(hit, ZorvaMath.CheckHitPointRect(new PointF(x, y, 0), new RectF(10, 10, 5, 5)));
	}

	/// <summary>
	/// The large rectangle ends at 10 and the small one is 5 wide, so both 10 and -5 only touch,
	/// and that is a hit.
	/// </summary>
	[Theory]
	[InlineData(10, 10, true)]
	[InlineData(-5, -5, true)]
	[InlineData(11, 0, false)]
	[InlineData(0, -6, false)]
	public void RectsThatTouchHit(int x, int y, bool hit)
	{
		Assert.Equal(hit, ZorvaMath.CheckHitRect(0, 0, 10, 10, x, y, 5, 5));
		Assert.Equal(hit, ZorvaMath.CheckHitRect(new RectF(x, y, 5, 5), new RectF(0, 0, 10, 10)));
	}

	[Fact]
	public void CirclesIncludeTheirEdge()
	{
		CircleF circle = new(1, 1, 9, 5);
		// The point is 3 and 4 away from the centre, exactly the radius of 5. The 9 is a z value
		// and plays no part.
		Assert.True(ZorvaMath.CheckHitPointCircle(new PointF(4, 5, 0), circle));
		Assert.False(ZorvaMath.CheckHitPointCircle(new PointF(4, 5.01f, 0), circle));
		Assert.True(ZorvaMath.CheckHitCircle(circle, new CircleF(1, 8, 0, 2)));
		Assert.False(ZorvaMath.CheckHitCircle(circle, new CircleF(1, 8.01f, 0, 2)));
		// Vectors are compared on x and z, 7 apart for radii of 5 and 2; the height difference of
		// 50 does not count.
		Assert.True(ZorvaMath.CheckHitCircle(new Vector3D(1, 50, 1), 5, new Vector3D(1, 0, 8), 2));
	}

	[Theory]
	[InlineData(1, 1, true)]
	[InlineData(2, 0, true)]
	[InlineData(4, 0, true)]
	[InlineData(2, 2, true)]
	[InlineData(2, 2.1f, false)]
	[InlineData(-0.1f, 0, false)]
	public void TrianglesIncludeTheirEdges(float x, float y, bool hit)
	{
		PointF p = new(x, y, 0);
		Assert.Equal(hit, ZorvaMath.CheckHitPointTriangle(p, new PointF(0, 0, 0), new PointF(4, 0, 0), new PointF(0, 4, 0)));
		// The corners in reverse order must give the same result, so the winding does not matter.
		Assert.Equal(hit, ZorvaMath.CheckHitPointTriangle(p, new PointF(0, 4, 0), new PointF(4, 0, 0), new PointF(0, 0, 0)));
	}

	[Fact]
	public void BoxesCountTheHeight()
	{
		PointF max = new(2, 2, 2);
		Assert.True(ZorvaMath.CheckHitPointBox(new PointF(0, 1, 2), new PointF(0, 0, 0), max));
		Assert.False(ZorvaMath.CheckHitPointBox(new PointF(0, 1, 2.1f), new PointF(0, 0, 0), max));
	}

	/// <summary>
	/// The first edge runs along y = 0 and is outside, while points on the left and right edges are
	/// inside.
	/// </summary>
	[Theory]
	[InlineData(0.5f, 0.5f, true)]
	[InlineData(1, 0.5f, true)]
	[InlineData(0, 0.5f, true)]
	[InlineData(0.5f, 0, false)]
	[InlineData(2, 0.5f, false)]
	[InlineData(0.5f, -1, false)]
	public void PolygonsExcludeTheirFirstEdge(float x, float y, bool inside) =>
		Assert.Equal(inside, ZorvaMath.IsContainPoint(square_, x, y));

	[Fact]
	public void SegmentsCrossAtAPoint()
	{
		// The z of 7 comes from the start of the first segment and is not interpolated, which
		// would give 3.5. The time stays 1 although the crossing is halfway.
		Hit hit = ZorvaMath.CheckHitLine(new PointF(0, 0, 7), new PointF(10, 10, 0), new PointF(0, 5, 0), new PointF(10, 5, 0));
		Assert.Equal((new PointF(5, 5, 7), 1f), (hit.CrossPoint, hit.DeltaTime));
		int[] cross = new int[2];
		Assert.True(ZorvaMath.CheckHitLine(0, 0, 10, 0, 10, 0, 10, 10, cross));
		Assert.Equal([10, 0], cross);
		// The exact crossing is at 1.5, which whole numbers cut to 1.
		Assert.True(ZorvaMath.CheckHitLine(0, 0, 3, 3, 0, 3, 3, 0, cross));
		Assert.Equal([1, 1], cross);
	}

	/// <summary>
	/// In the third row the segments overlap on one line: CheckHitLine says no and
	/// CheckHitLinePlane yes. The last row shows that an end lying on the other segment is enough
	/// for both.
	/// </summary>
	[Theory]
	[InlineData(0, 0, 10, 0, 5, 1, 5, 9, false, false)]
	[InlineData(0, 0, 10, 0, 11, -5, 11, 5, false, false)]
	[InlineData(0, 0, 10, 0, 5, 0, 15, 0, false, true)]
	[InlineData(0, 0, 10, 0, 11, 0, 15, 0, false, false)]
	[InlineData(0, 0, 10, 0, 0, 1, 10, 1, false, false)]
	[InlineData(0, 0, 10, 10, 9, 0, 10, 9, false, false)]
	[InlineData(0, 0, 10, 0, 5, 0, 5, 5, true, true)]
	public void OnlyOneTestCountsSegmentsOnOneLine(
		int ax, int ay, int bx, int by, int cx, int cy, int dx, int dy, bool crosses, bool meets)
	{
		Assert.Equal(crosses, ZorvaMath.CheckHitLine(ax, ay, bx, by, cx, cy, dx, dy));
		Assert.Equal(crosses, ZorvaMath.CheckHitLine((float)ax, ay, bx, by, cx, cy, dx, dy));
		Assert.Equal(meets, ZorvaMath.CheckHitLinePlane(ax, ay, bx, by, cx, cy, dx, dy));
	}

	/// <summary>
	/// A segment wholly inside hits, as does one that ends on the edge. The last one passes the
	/// corner at 0, 0 closely, though its bounding box overlaps the rectangle.
	/// </summary>
	[Theory]
	[InlineData(-5, 5, 15, 5, true)]
	[InlineData(5, 5, 6, 6, true)]
	[InlineData(-5, 5, 0, 5, true)]
	[InlineData(-5, 5, -1, 5, false)]
	[InlineData(-5, 4, 4, -5, false)]
	public void SegmentsMeetRects(float x1, float y1, float x2, float y2, bool hit) =>
		Assert.Equal(hit, ZorvaMath.CheckHitLineRect(new PointF(x1, y1, 0), new PointF(x2, y2, 0), 0, 0, 10, 10));

	[Fact]
	public void SegmentsHitACircleWhereTheyEnterIt()
	{
		CircleF circle = new(10, 0, 0, 5);
		// The circle begins at x = 5, a quarter of the way to 20, so z is a quarter of 8.
		Hit hit = ZorvaMath.CheckHitLineCircle(new PointF(0, 0, 0), new PointF(20, 0, 8), circle);
		Assert.Equal((new PointF(5, 0, 2), 0.25f), (hit.CrossPoint, hit.DeltaTime));
		// A segment that starts inside and only leaves is no hit, nor is one without length on x
		// and y.
		Assert.False(ZorvaMath.CheckHitLineCircle(new PointF(10, 0, 0), new PointF(20, 0, 0), circle).IsHit);
		Assert.False(ZorvaMath.CheckHitLineCircle(new PointF(0, 6, 0), new PointF(20, 6, 0), circle).IsHit);
		Assert.False(ZorvaMath.CheckHitLineCircle(new PointF(5, 0, 0), new PointF(5, 0, 9), circle).IsHit);
		Vector3D cross = new();
		// Here the plane is x and z, and the height of 3 does not reach the result.
		Assert.True(ZorvaMath.CheckHitLineCircle(new Vector3D(0, 3, 0), new Vector3D(20, 0, 0), new Vector3D(10, 0, 0), 5, cross));
		Assert.Equal((5, 0, 0), (cross.GetX(), cross.GetY(), cross.GetZ()));
	}

	[Fact]
	public void WholeLinesHaveCrossingsAndFeet()
	{
		PointF a = new(0, 0, 0);
		PointF b = new(1, 1, 1);
		// The lines y = x and x + y = 8 cross at 4, 4, beyond the points that define them.
		Assert.Equal(new PointF(4, 4, 0), ZorvaMath.GetCrossLine(a, b, new PointF(0, 8, 0), new PointF(1, 7, 0)));
		// The foot is sought on x and y alone, 8 / 2 = 4, and z then follows the line. Two equal
		// points give no direction and so no hit.
		Assert.Equal(new PointF(4, 4, 4), ZorvaMath.GetCrossPlane(a, b, new PointF(8, 0, 0)).CrossPoint);
		Assert.False(ZorvaMath.GetCrossPlane(a, a, b).IsHit);
	}

	[Fact]
	public void AHitIsAssignedAndHasATime()
	{
		Assert.False(default(Hit).IsHit);
		Assert.True(new Hit(true).IsHit);
		Assert.False(new Hit(false).IsHit);
	}
}
