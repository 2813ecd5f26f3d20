using System;
using zorva.vessa.util;

namespace ui;

public partial class GUtil
{
	/// <inheritdoc cref="Util.GetParabolaValue"/>
	public static float GetParabolaValue(float DIS, int TIME, int nowCnt, bool limitPy = true) =>
		Util.GetParabolaValue(DIS, TIME, nowCnt, limitPy);

	/// <inheritdoc cref="Util.SetVStop"/>
	[Obsolete("Nothing in the game calls this.")]
	public static float SetVStop(float dis, int t) => Util.SetVStop(dis, t);

	/// <inheritdoc cref="Util.SetAStop"/>
	[Obsolete("Nothing in the game calls this.")]
	public static float SetAStop(float dis, int t) => Util.SetAStop(dis, t);

	/// <summary>The height on a way up in the first half of some frames, and down in the second.</summary>
	/// <param name="h">How high it goes.</param>
	/// <param name="edging">Bends the way up as <see cref="Graph.Easing"/> does, and the way down the other way.</param>
	public static float GetYamanariH(int frame, int limit, float h, int edging)
	{
		int half = limit / 2;
		return frame < half ? Graph.Easing(0, h, half, frame, edging) : Graph.Easing(h, 0, half, frame - half, -edging);
	}
}
