using System;
using zorva.vessa.util;

namespace ui;

// How things hop and fly. Heights are counted upwards.
public partial class Util
{
	private static readonly int[] _bezier_result = new int[2];

	/// <summary>The height in a hop that begins and ends on the ground.</summary>
	/// <param name="DIS">How high it goes.</param>
	/// <param name="TIME">Frames that it takes.</param>
	/// <param name="limitPy">Does it end there? Otherwise it falls on.</param>
	public static float GetParabolaValue(float DIS, int TIME, int nowCnt, bool limitPy = true)
	{
		int rise = TIME / 2;
		float height = SetVStop(DIS, rise) * nowCnt + SetAStop(DIS, rise) * nowCnt * (nowCnt + 1) * 0.5f;
		return limitPy ? Math.Max(height, 0) : height;
	}

	/// <summary>The speed at the beginning of a throw that comes to rest.</summary>
	/// <param name="dis">How far it goes.</param>
	/// <param name="t">Frames that it takes.</param>
	public static float SetVStop(float dis, int t) => t == 1 ? 0 : (dis + dis) / (t - 1);

	/// <summary>By how much such a throw gets slower in a frame.</summary>
	/// <inheritdoc cref="SetVStop"/>
	public static float SetAStop(float dis, int t) => t is 0 or 1 ? 0 : dis * -2 / (t * (t - 1));

	/// <summary>The height on the way from point 1 to point 3 that bends towards point 2.</summary>
	/// <param name="f">The frame.</param>
	/// <param name="endFrame">The last one.</param>
	[Obsolete("Nothing in the game calls this.")]
	public static int BezierY(long x1, long y1, long x2, long y2, long x3, long y3, int f, int endFrame)
	{
		const int END = 4096;
		return Graph.Bezier((int)x1, (int)y1, (int)x2, (int)y2, (int)x3, (int)y3, f * (END / endFrame), _bezier_result)[1];
	}
}
