using System;
using System.Collections.Generic;
using System.Numerics;
using zorva.vessa.m3d4.util3d;
using zorva.vessa.type;

namespace zorva.vessa.math;

/// <summary>Angles in degrees, distances, normals and the cells of a line.</summary>
public static partial class ZorvaMath
{
	/// <summary>The direction of a vector, from 0 to 360, measured from +z towards +x.</summary>
	public static float VecToAngle(float x, float z)
	{
		// Adding 0 turns -0, which would point elsewhere, into 0.
		float angle = (float)double.RadiansToDegrees(Math.Atan2(x + 0f, z + 0f));
		return angle < 0 ? (angle + 360) % 360 : angle;
	}

	/// <summary>The angle from the first vector to the second, from 0 to 360; NaN when one has no length.</summary>
	public static float VecToAngle(float v1x, float v1y, float v2x, float v2y)
	{
		PointF v1 = new PointF(v1x, v1y, 0).Normalize();
		PointF v2 = new PointF(v2x, v2y, 0).Normalize();
		if (v1.Length2 == 0 || v2.Length2 == 0)
			return float.NaN;
		float angle = FastMath.Acos(Math.Clamp(v1.Dot(v2), -1, 1));
		return v2.Cross(v1) > 0 ? 360 - angle : angle;
	}

	/// <summary>How far two directions lie apart, at most 180.</summary>
	public static float GetDifferenceAngle(float angle1, float angle2)
	{
		float difference = Math.Abs(angle2 - angle1);
		return difference <= 180 ? difference : Math.Abs(360 - difference);
	}

	/// <summary>On which side of the line from 1 to 2 a point lies: 1, -1, or 0 for on it.</summary>
	public static int GetLineSide(float px, float py, float x1, float y1, float x2, float y2) =>
		Math.Sign(new PointF(x2 - x1, y2 - y1, 0).Cross(new PointF(px - x1, py - y1, 0)));

	/// <summary>Of the vectors AB and CD.</summary>
	public static T DotProduct<T>(T ax, T ay, T bx, T by, T cx, T cy, T dx, T dy)
		where T : INumber<T> =>
		(bx - ax) * (dx - cx) + (by - ay) * (dy - cy);

	/// <summary>Of the vectors AB and AC.</summary>
	public static T DotProduct<T>(T ax, T ay, T bx, T by, T cx, T cy)
		where T : INumber<T> =>
		DotProduct(ax, ay, bx, by, ax, ay, cx, cy);

	public static float DotProduct(float v1x, float v1y, float v2x, float v2y) => v1x * v2x + v1y * v2y;

	public static float GetDistance(float x1, float y1, float x2, float y2) =>
		FastMath.Sqrt(GetDistanceSq(x1, y1, x2, y2));

	public static float GetDistanceSq(float x1, float y1, float x2, float y2) =>
		(x2 - x1) * (x2 - x1) + (y2 - y1) * (y2 - y1);

	/// <summary>The normal of a triangle. One without an area has none and is an error.</summary>
	public static Vector3D GetNormalVector(Vector3D p1, Vector3D p2, Vector3D p3)
	{
		Vector3D normal = p2 - p1;
		normal.Cross(p3 - p1);
		normal.Normalize();
		return normal;
	}

	public static float[] GetNormalVector2D(float x1, float y1, float x2, float y2)
	{
		PointF normal = GetNormalVector2D(new PointF(x1, y1, 0), new PointF(x2, y2, 0));
		return [normal.X, normal.Y];
	}

	/// <summary>The normal of the line between two points.</summary>
	public static PointF GetNormalVector2D(PointF v1, PointF v2) => new PointF(v2.Y - v1.Y, v1.X - v2.X, 0).Normalize();

	/// <summary>
	/// A point on a screen with the centre (120, 120), and its depth. The matrix keeps the translation to the point.
	/// </summary>
	public static float[] TransPoint(float x, float y, float z, Transform viewMatrix, int viewAngle)
	{
		viewMatrix.Translate(x, y, z);
		(float px, float py, float pz) = (0, 0, 0);
		viewMatrix.TransVector(ref px, ref py, ref pz);
		float scale = 1 / FastMath.Tan(viewAngle / 2) * 120;
		return [scale * px / pz + 120, scale * py / pz + 120, pz];
	}

	public static List<Point> GetLine(int x1, int y1, int x2, int y2) => GetLine(x1, y1, x2, y2, out _);

	/// <summary>The cells of a line with both ends, and whether each step moves on in x; else each moves on in y.</summary>
	public static List<Point> GetLine(int x1, int y1, int x2, int y2, out bool isXInc)
	{
		int dx = Math.Abs(x2 - x1);
		int dy = Math.Abs(y2 - y1);
		int sx = x2 < x1 ? -1 : 1;
		int sy = y2 < y1 ? -1 : 1;
		isXInc = dx >= dy;
		(int steps, int rise) = isXInc ? (dx, dy) : (dy, dx);
		List<Point> cells = new(steps + 1) { new Point(x1, y1, 0) };
		int error = 2 * rise - steps;
		for (int i = 0; i < steps; i++)
		{
			bool both = error >= 0;
			if (isXInc || both)
				x1 += sx;
			if (!isXInc || both)
				y1 += sy;
			error += 2 * rise - (both ? 2 * steps : 0);
			cells.Add(new Point(x1, y1, 0));
		}
		return cells;
	}
}
