using System;
using System.Numerics;
using zorva.vessa.m3d4.util3d;
using zorva.vessa.type;

namespace zorva.vessa.math;

/// <summary>
/// Plane geometry. Of a <see cref="Vector3D"/> it takes the ground plane, x and z; heights only take part where a member
/// says so. Whether a point on the edge counts differs between the tests.
/// </summary>
public static partial class ZorvaMath
{
	/// <summary>The edges lie outside.</summary>
	public static bool CheckHitPointRect<T>(T x, T y, T rcx, T rcy, T rcw, T rch)
		where T : INumber<T> =>
		rcx < x && x < rcx + rcw && rcy < y && y < rcy + rch;

	public static bool CheckHitPointRect(Point p, Rect rc) =>
		CheckHitPointRect(p.X, p.Y, rc.X, rc.Y, rc.Width, rc.Height);

	public static bool CheckHitPointRect(PointF p, RectF rc) =>
		CheckHitPointRect(p.X, p.Y, rc.X, rc.Y, rc.Width, rc.Height);

	/// <summary>The edge lies inside.</summary>
	public static bool CheckHitPointCircle(PointF p, CircleF circle) =>
		(circle.Position - p).Length2 <= circle.Radius * circle.Radius;

	public static bool CheckHitPointCircle(Vector3D pos1, Vector3D pos2, float r) =>
		CheckHitPointCircle(new PointF(pos1), new CircleF(new PointF(pos2), r));

	/// <summary>Circles that only touch hit.</summary>
	public static bool CheckHitCircle(CircleF c1, CircleF c2) =>
		CheckHitPointCircle(c1.Position, new CircleF(c2.Position, c1.Radius + c2.Radius));

	public static bool CheckHitCircle(Vector3D pos1, float rad1, Vector3D pos2, float rad2) =>
		CheckHitPointCircle(pos1, pos2, rad1 + rad2);

	/// <summary>Counts the height. The edges lie inside.</summary>
	public static bool CheckHitPointBox(PointF point, PointF min, PointF max) =>
		min.X <= point.X && point.X <= max.X
		&& min.Y <= point.Y && point.Y <= max.Y
		&& min.H <= point.H && point.H <= max.H;

	public static bool CheckHitPointBox(Vector3D point, Vector3D min, Vector3D max) =>
		CheckHitPointBox(new PointF(point), new PointF(min), new PointF(max));

	/// <summary>The edges lie inside. The corners may come in either order.</summary>
	public static bool CheckHitPointTriangle(PointF p, PointF v1, PointF v2, PointF v3)
	{
		(PointF a, PointF b, PointF c) = (v1 - p, v2 - p, v3 - p);
		(float c1, float c2, float c3) = (a.Cross(b), b.Cross(c), c.Cross(a));
		return (c1 >= 0 && c2 >= 0 && c3 >= 0) || (c1 <= 0 && c2 <= 0 && c3 <= 0);
	}

	public static bool CheckHitPointTriangle(Vector3D p, Vector3D v1, Vector3D v2, Vector3D v3) =>
		CheckHitPointTriangle(new PointF(p), new PointF(v1), new PointF(v2), new PointF(v3));

	/// <summary>Rectangles that only touch hit.</summary>
	public static bool CheckHitRect<T>(T x1, T y1, T w1, T h1, T x2, T y2, T w2, T h2)
		where T : INumber<T> =>
		x1 + w1 >= x2 && x2 + w2 >= x1 && y1 + h1 >= y2 && y2 + h2 >= y1;

	/// <summary>Rectangles as x, y, width and height.</summary>
	public static bool CheckHitRect(int[] rect1, int[] rect2) =>
		CheckHitRect(rect1[0], rect1[1], rect1[2], rect1[3], rect2[0], rect2[1], rect2[2], rect2[3]);

	public static bool CheckHitRect(RectF rect1, RectF rect2) =>
		CheckHitRect(rect1.X, rect1.Y, rect1.Width, rect1.Height, rect2.X, rect2.Y, rect2.Width, rect2.Height);

	/// <summary>Whether (x, z) lies in a convex polygon. The edges lie inside, save the first one.</summary>
	public static bool IsContainPoint(PointF[] v, float x, float z)
	{
		PointF point = new(x, z, 0);
		float first = 0;
		for (int i = 0; i < v.Length; i++)
		{
			PointF corner = point - v[i];
			float side = corner.Cross(point - v[(i + 1) % v.Length] - corner);
			if (i == 0)
				first = side;
			else if ((first >= 0 && side < 0) || (first <= 0 && side > 0))
				return false;
		}
		return true;
	}

	public static bool IsContainPoint(Vector3D[] v, float x, float z) =>
		IsContainPoint(Array.ConvertAll(v, corner => new PointF(corner)), x, z);
}
