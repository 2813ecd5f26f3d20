using System;
using System.Collections.Generic;
using java.util;

namespace data;

// How the chosen ones are added up on the screen, one after the other.
public partial class SyoutaiSentakushiData
{
	// An entry of EFFECT: its kind, frames to wait, frames since then, and the row or, of the last one, the sum.
	public const int EFFECT_TYPE = 0;
	public const int EFFECT_WAIT = 1;
	public const int EFFECT_FRAME = 2;
	public const int EFFECT_VALUE = 3;

	public const int EFFECT_TYPE_NORMAL = 0;
	public const int EFFECT_TYPE_RESULT = 1;

	/// <summary>The sparks behind it: their places in hundredths, two lengths, their speed, and the speed they began with.</summary>
	public static readonly List<int[]> EFFECT_DATA = [];

	public static SyoutaiData SYOUTAI;
	public static int FRAME;
	public static List<int[]> EFFECT = [];

	/// <summary>Begins to add.</summary>
	/// <param name="ary">The chosen rows.</param>
	public static void InitEffect(SyoutaiData syoutai, Vector ary) => throw new NotImplementedException();

	/// <summary>Comes once a frame.</summary>
	public static void Update() => throw new NotImplementedException();

	private static void ScatterEffects()
	{
	}
}
