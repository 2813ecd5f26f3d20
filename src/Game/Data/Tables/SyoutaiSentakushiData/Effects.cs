using System;
using System.Collections.Generic;
using System.Linq;
using java.util;
using R;
using ui;
using zorva.framework.util;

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

	private const int SPARKS = 20;

	// In frames: before an entry begins, until its value counts, and how long it is shown.
	private const int WAIT = 5;
	private const int COUNTING_TIME = 20;
	private const int SHOWN_TIME = 59;

	/// <summary>The sparks behind it: their places in hundredths, two lengths, their speed, and the speed they began with.</summary>
	public static readonly List<int[]> EFFECT_DATA = [];

	// The tour, the frames since the adding began, and what is still to be added. InitEffect sets them, all else here reads them; the
	// window of the tour only calls these methods.
	public static SyoutaiData SYOUTAI;
	public static int FRAME;
	public static List<int[]> EFFECT = [];

	/// <summary>Begins to add.</summary>
	/// <param name="ary">The chosen rows.</param>
	public static void InitEffect(SyoutaiData syoutai, Vector ary)
	{
		FRAME = 0;
		SYOUTAI = syoutai;
		EFFECT = [];
		foreach (SyoutaiSentakushiData choice in ary.Cast<SyoutaiSentakushiData>())
		{
			EFFECT.Add([EFFECT_TYPE_NORMAL, WAIT, 0, choice.id_]);
			choice.selected_ = true;
		}
		EFFECT.Add([EFFECT_TYPE_RESULT, WAIT, 0, 0]);
	}

	/// <summary>Comes once a frame.</summary>
	public static void Update()
	{
		if (EFFECT is not [var first, ..])
			return;
		if (first[EFFECT_WAIT] > 0)
		{
			first[EFFECT_WAIT]--;
			return;
		}
		int frame = ++first[EFFECT_FRAME];
		if (first[EFFECT_TYPE] == EFFECT_TYPE_RESULT)
			return;
		if (frame == 1)
			AppData.GetInstance().PlaySe(Sound.SE_SHUWAWAWAAAAN01);
		else if (frame == COUNTING_TIME)
			data[first[EFFECT_VALUE]].Count(EFFECT[^1]);
		else if (frame > SHOWN_TIME)
			EFFECT.RemoveAt(0);
	}

	/// <summary>The guest looks forward to no more than it takes to please him.</summary>
	private void Count(int[] result)
	{
		result[EFFECT_VALUE] = Math.Min(result[EFFECT_VALUE] + GetKitaichiValue(SYOUTAI), SYOUTAI.GetClearPoint());
		AppData.GetInstance().PlaySe(kitaichi_[SYOUTAI.id_] == 0 ? Sound.SE_02 : Sound.SE_01);
	}

	/// <summary>Puts the sparks on a grid, each a little beside its place.</summary>
	private static void ScatterSparks()
	{
		EFFECT_DATA.Clear();
		for (int i = 0; i < 6; i++)
			EFFECT_DATA.Add(new int[SPARKS]);
		for (int i = 0; i < SPARKS; i++)
		{
			(int right, int down) = (DrawSign(), DrawSign());
			EFFECT_DATA[0][i] = (right * ZvUtil.Random(12) + i % 5 * 36 + 18) * 100;
			EFFECT_DATA[1][i] = (down * ZvUtil.Random(6) + i / 5 * 20 + 20) * 100;
			EFFECT_DATA[2][i] = ZvUtil.Random(60) + 50;
			EFFECT_DATA[3][i] = ZvUtil.Random(160) + 50;
			EFFECT_DATA[4][i] = EFFECT_DATA[5][i] = -ZvUtil.Random(10) - 8;
		}
	}

	private static int DrawSign() => ZvUtil.Random(2) == 0 ? 1 : -1;
}
