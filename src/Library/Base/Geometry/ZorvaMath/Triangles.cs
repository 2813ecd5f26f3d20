using System;

namespace zorva.vessa.math;

/// <summary>
/// The area and the circles of a triangle. A circle is an array of its centre and its radius, the given one or a new one.
/// </summary>
public static partial class ZorvaMath
{
	public static float GetTriangleArea(float ax, float ay, float bx, float by, float cx, float cy) =>
		Math.Abs((bx - ax) * (cy - ay) - (by - ay) * (cx - ax)) * 0.5f;

	/// <summary>The circle inside that touches all sides.</summary>
	public static float[] GetInscribedCircle(
		float ax, float ay, float bx, float by, float cx, float cy, float[] vout = null) =>
		GetEscribedCircle(ax, ay, bx, by, cx, cy, -1, vout);

	/// <summary>The circle through the corners.</summary>
	public static float[] GetCircumscribedCircle(
		float ax, float ay, float bx, float by, float cx, float cy, float[] vout = null)
	{
		float area = GetTriangleArea(ax, ay, bx, by, cx, cy);
		float a2 = GetDistanceSq(bx, by, cx, cy);
		float b2 = GetDistanceSq(cx, cy, ax, ay);
		float c2 = GetDistanceSq(ax, ay, bx, by);
		float weightA = a2 * (b2 + c2 - a2);
		float weightB = b2 * (a2 + c2 - b2);
		float weightC = c2 * (a2 + b2 - c2);
		float sum = 16 * area * area;
		return Fill(
			vout,
			(weightC * cx + (weightA * ax + weightB * bx)) / sum,
			(weightC * cy + (weightA * ay + weightB * by)) / sum,
			MathF.Sqrt(a2) * MathF.Sqrt(b2) * MathF.Sqrt(c2) / (4 * area));
	}

	public static float[] GetEscribedCircle(
		float ax, float ay, float bx, float by, float cx, float cy, float[] vout = null) =>
		GetEscribedCircle(ax, ay, bx, by, cx, cy, 0, vout);

	/// <summary>
	/// The circle outside that touches one side, 0 to 2 for AB, BC and CA, and the other two where they go on. Any other
	/// side gives the circle inside.
	/// </summary>
	public static float[] GetEscribedCircle(
		float ax, float ay, float bx, float by, float cx, float cy, int side, float[] vout = null)
	{
		float a = GetDistance(bx, by, cx, cy) * (side == 1 ? -1 : 1);
		float b = GetDistance(cx, cy, ax, ay) * (side == 2 ? -1 : 1);
		float c = GetDistance(ax, ay, bx, by) * (side == 0 ? -1 : 1);
		float sum = a + b + c;
		return Fill(
			vout,
			(a * ax + b * bx + c * cx) / sum,
			(a * ay + b * by + c * cy) / sum,
			GetTriangleArea(ax, ay, bx, by, cx, cy) * 2 / sum);
	}

	private static float[] Fill(float[] vout, float x, float y, float radius)
	{
		vout ??= new float[3];
		(vout[0], vout[1], vout[2]) = (x, y, radius);
		return vout;
	}
}
