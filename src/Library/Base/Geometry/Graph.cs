using System.Numerics;
using zorva.vessa.m3d4.util3d;

namespace zorva.vessa.util;

/// <summary>Curves for whatever moves from one value to another.</summary>
public static class Graph
{
	/// <summary>
	/// The value at a frame on the way from v0 to v1, which it never leaves. An edging of 0 moves evenly, 100 starts at
	/// twice that speed and ends at rest, -100 starts at rest.
	/// </summary>
	public static T Easing<T>(T v0, T v1, T length, T frame, int edging)
		where T : INumber<T>
	{
		if (frame < T.Zero)
			return v0;
		if (frame >= length)
			return v1;
		float f = float.CreateTruncating(frame) / float.CreateTruncating(length);
		float way = f + edging / 314.15927f * FastMath.Sin(f * 180);
		T value = T.CreateSaturating(way * float.CreateTruncating(v1 - v0) + float.CreateTruncating(v0));
		return T.Clamp(value, T.Min(v0, v1), T.Max(v0, v1));
	}

	/// <summary>
	/// Starts fast and slows down evenly. It stops just short of v2, at the frame before the last: 90 on the way to 100 in
	/// 4 frames.
	/// </summary>
	public static int Lerp(int v1, int v2, int length, int frame)
	{
		const long SCALE = 100_000_000;
		if (frame >= length)
			frame = length - 1;
		if (frame < 1)
			return v1;
		long step = (v2 - (long)v1) * SCALE / ((long)length * (length + 1) / 2);
		// The k-th frame goes (length - k + 1) steps.
		long steps = (long)frame * (2L * length - frame + 1) / 2;
		return (int)((v1 * SCALE + step * steps) / SCALE);
	}

	/// <summary>The point at t, from 0 to 4096, on the way from point 1 to point 3 that bends towards point 2.</summary>
	public static int[] Bezier(int x1, int y1, int x2, int y2, int x3, int y3, int t, int[] result)
	{
		result ??= new int[2];
		result[0] = (int)Bezier(x1, x2, x3, t);
		result[1] = (int)Bezier(y1, y2, y3, t);
		return result;
	}

	public static float[] BezierF(float x1, float y1, float x2, float y2, float x3, float y3, int t, float[] result)
	{
		result ??= new float[2];
		result[0] = BezierF(x1, x2, x3, t);
		result[1] = BezierF(y1, y2, y3, t);
		return result;
	}

	private static long Bezier(long v1, long v2, long v3, long t)
	{
		long u = 4096 - t;
		return (u * (u * v1 + 2 * t * v2) + t * t * v3) / (4096 * 4096);
	}

	private static float BezierF(float v1, float v2, float v3, float t)
	{
		float u = 4096 - t;
		return (t * v3 * t + (2 * v2 * t * u + u * v1 * u)) / (4096 * 4096);
	}
}
