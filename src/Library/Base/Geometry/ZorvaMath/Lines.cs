using System;
using zorva.vessa.m3d4.util3d;
using zorva.vessa.type;

namespace zorva.vessa.math;

/// <summary>Where lines and segments meet shapes and one another.</summary>
public static partial class ZorvaMath
{
	/// <summary>
	/// Where a segment enters a circle, with the height along the segment. One that starts inside doesn't enter.
	/// </summary>
	public static Hit CheckHitLineCircle(PointF p1, PointF p2, CircleF circle) => EnterCircle(p1, p2 - p1, circle);

	/// <summary>
	/// Where a way from a start enters a circle. On a hit the point goes to <paramref name="cross"/>, at height 0.
	/// </summary>
	public static bool CheckHitLineCircle(Vector3D pos1, Vector3D vec1, Vector3D pos2, float r, Vector3D cross = null)
	{
		Hit hit = EnterCircle(new PointF(pos1), new PointF(vec1), new CircleF(new PointF(pos2), r));
		if (hit)
			cross?.Set(hit.CrossPoint.X, 0, hit.CrossPoint.Y);
		return hit.IsHit;
	}

	/// <summary>
	/// Whether the segments AB and CD cross; their ends count, parallel ones never do. The point, its fractions cut off,
	/// goes to <paramref name="cross"/>.
	/// </summary>
	public static bool CheckHitLine(
		int ax, int ay, int bx, int by, int cx, int cy, int dx, int dy, int[] cross = null)
	{
		(long rx, long ry) = (bx - ax, by - ay);
		(long sx, long sy) = (dx - cx, dy - cy);
		(long wx, long wy) = (cx - ax, cy - ay);
		if (!Meet(wx * sy - wy * sx, wx * ry - wy * rx, rx * sy - ry * sx, out float t))
			return false;
		if (cross != null)
		{
			cross[0] = (int)CrossCoordinate(ax, bx, cx, dx, t);
			cross[1] = (int)CrossCoordinate(ay, by, cy, dy, t);
		}
		return true;
	}

	public static bool CheckHitLine(
		float ax, float ay, float bx, float by, float cx, float cy, float dx, float dy, float[] cross = null)
	{
		Hit hit = CheckHitLine(new PointF(ax, ay, 0), new(bx, by, 0), new(cx, cy, 0), new(dx, dy, 0));
		if (!hit)
			return false;
		if (cross != null)
			(cross[0], cross[1]) = (hit.CrossPoint.X, hit.CrossPoint.Y);
		return true;
	}

	/// <summary>The crossing point of the segments AB and CD, at the height of A.</summary>
	public static Hit CheckHitLine(PointF a, PointF b, PointF c, PointF d)
	{
		(PointF r, PointF s, PointF w) = (b - a, d - c, c - a);
		return Meet(w.Cross(s), w.Cross(r), r.Cross(s), out float t)
			? new Hit(CrossCoordinate(a.X, b.X, c.X, d.X, t), CrossCoordinate(a.Y, b.Y, c.Y, d.Y, t), a.H, 1)
			: false;
	}

	/// <summary>Whether two segments have a point in common; parallel ones may.</summary>
	public static bool CheckHitLinePlane(PointF a1, PointF a2, PointF b1, PointF b2) =>
		CheckLineCrossRough(a1, a2, b1, b2) && CheckLineCrossLeftRight(a1, a2, b1, b2);

	public static bool CheckHitLinePlane(Vector3D a1, Vector3D a2, Vector3D b1, Vector3D b2) =>
		CheckHitLinePlane(new PointF(a1), new PointF(a2), new PointF(b1), new PointF(b2));

	public static bool CheckHitLinePlane(
		float a1x, float a1y, float a2x, float a2y, float b1x, float b1y, float b2x, float b2y) =>
		CheckHitLinePlane(new PointF(a1x, a1y, 0), new(a2x, a2y, 0), new(b1x, b1y, 0), new(b2x, b2y, 0));

	/// <summary>Whether the boxes around two segments meet.</summary>
	public static bool CheckLineCrossRough(PointF a1, PointF a2, PointF b1, PointF b2) =>
		CheckLineCrossRough(a1.X, a1.Y, a2.X, a2.Y, b1.X, b1.Y, b2.X, b2.Y);

	public static bool CheckLineCrossRough(
		float a1x, float a1y, float a2x, float a2y, float b1x, float b1y, float b2x, float b2y) =>
		RangesMeet(a1x, a2x, b1x, b2x) && RangesMeet(a1y, a2y, b1y, b2y);

	/// <summary>Whether the ends of each segment lie on different sides of the other one's line, or on it.</summary>
	public static bool CheckLineCrossLeftRight(PointF a1, PointF a2, PointF b1, PointF b2) =>
		Side(a1, a2, b1) * Side(a1, a2, b2) <= 0 && Side(b1, b2, a1) * Side(b1, b2, a2) <= 0;

	public static bool CheckLineCrossLeftRight(
		float a1x, float a1y, float a2x, float a2y, float b1x, float b1y, float b2x, float b2y) =>
		CheckLineCrossLeftRight(new PointF(a1x, a1y, 0), new(a2x, a2y, 0), new(b1x, b1y, 0), new(b2x, b2y, 0));

	/// <summary>Whether a segment starts or ends inside a rectangle or crosses its edges.</summary>
	public static bool CheckHitLineRect(PointF p1, PointF p2, float rcx, float rcy, float rcw, float rch)
	{
		PointF topLeft = new(rcx, rcy, 0);
		PointF topRight = new(rcx + rcw, rcy, 0);
		PointF bottomLeft = new(rcx, rcy + rch, 0);
		PointF bottomRight = new(rcx + rcw, rcy + rch, 0);
		return CheckHitPointRect(p1.X, p1.Y, rcx, rcy, rcw, rch)
			|| CheckHitPointRect(p2.X, p2.Y, rcx, rcy, rcw, rch)
			|| CheckHitLinePlane(p1, p2, topLeft, topRight)
			|| CheckHitLinePlane(p1, p2, bottomLeft, bottomRight)
			|| CheckHitLinePlane(p1, p2, topLeft, bottomLeft)
			|| CheckHitLinePlane(p1, p2, topRight, bottomRight);
	}

	public static bool CheckHitLineRect(Vector3D p1, Vector3D p2, float rcx, float rcy, float rcw, float rch) =>
		CheckHitLineRect(new PointF(p1), new PointF(p2), rcx, rcy, rcw, rch);

	/// <summary>The point of the whole line through a1 and a2 that is nearest to p, with the line's height.</summary>
	public static Hit GetCrossPlane(PointF a1, PointF a2, PointF p)
	{
		PointF d = a2 - a1;
		return d.Length2 == 0 ? false : new Hit(a1 + d * (d.Dot(p - a1) / d.Length2), 1);
	}

	/// <summary>The point of the whole line through a1 and a2 that is nearest to p, at height 0; null when the two points are one.</summary>
	public static Vector3D GetCrossPlane(Vector3D a1, Vector3D a2, Vector3D p)
	{
		Hit hit = GetCrossPlane(new PointF(a1), new PointF(a2), new PointF(p));
		return hit ? new Vector3D(hit.CrossPoint.X, 0, hit.CrossPoint.Y) : null;
	}

	/// <summary>
	/// Where the whole lines through the first two and the last two points cross. Parallel ones give what a division by
	/// zero gives.
	/// </summary>
	public static void GetCrossLine(
		float v1x, float v1y, float v2x, float v2y, float v3x, float v3y, float v4x, float v4y, out float cx, out float cy)
	{
		float a1 = v2y - v1y;
		float b1 = v1x - v2x;
		float c1 = -(a1 * v1x) - b1 * v1y;
		float a2 = v4y - v3y;
		float b2 = v3x - v4x;
		float c2 = -(a2 * v3x) - b2 * v3y;
		float den = b1 * a2 - a1 * b2;
		cx = (c1 * b2 - b1 * c2) / den;
		cy = (a1 * c2 - c1 * a2) / den;
	}

	public static Vector3D GetCrossLine(
		float v1x, float v1y, float v2x, float v2y, float v3x, float v3y, float v4x, float v4y)
	{
		GetCrossLine(v1x, v1y, v2x, v2y, v3x, v3y, v4x, v4y, out float x, out float y);
		return new Vector3D(x, 0, y);
	}

	public static Vector3D GetCrossLine(Vector3D v1, Vector3D v2, Vector3D v3, Vector3D v4) => GetCrossLine(
		v1.GetX(), v1.GetZ(), v2.GetX(), v2.GetZ(), v3.GetX(), v3.GetZ(), v4.GetX(), v4.GetZ());

	public static PointF GetCrossLine(PointF v1, PointF v2, PointF v3, PointF v4)
	{
		GetCrossLine(v1.X, v1.Y, v2.X, v2.Y, v3.X, v3.Y, v4.X, v4.Y, out float x, out float y);
		return new PointF(x, y, 0);
	}

	private static Hit EnterCircle(PointF start, PointF v, CircleF circle)
	{
		if (v is { X: 0, Y: 0 })
			return false;
		PointF d = start - circle.Position;
		float a = v.Length2;
		float b = 2 * v.Dot(d);
		float discriminant = b * b - 4 * a * (d.Length2 - circle.Radius * circle.Radius);
		float t = (-b - FastMath.Sqrt(discriminant)) / (2 * a);
		return t is >= 0 and <= 1 ? new Hit(start + v * t, t) : false;
	}

	/// <summary>Whether two lines cross within both of their segments, by how far along each one, times the denominator.</summary>
	private static bool Meet(float first, float second, float denominator, out float t)
	{
		t = first / denominator;
		return t is >= 0 and <= 1 && second / denominator is >= 0 and <= 1;
	}

	/// <summary>One coordinate of a crossing point, exact where one of the lines runs along the other axis.</summary>
	private static float CrossCoordinate(float a, float b, float c, float d, float t) =>
		c == d ? c : a == b ? a : a + t * (b - a);

	private static bool RangesMeet(float a1, float a2, float b1, float b2) =>
		Math.Min(a1, a2) <= Math.Max(b1, b2) && Math.Min(b1, b2) <= Math.Max(a1, a2);

	/// <summary>Negative, positive or 0 for the sides of a line and the line itself.</summary>
	private static float Side(PointF a1, PointF a2, PointF q) => (a2 - a1).Cross(q - a1);
}
