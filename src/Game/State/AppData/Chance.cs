using System;
using System.Collections.Generic;
using zorva.framework.util;

namespace ui;

// All that the game leaves to chance is drawn here, from a seed that is saved: games that begin alike go on alike, and so do two loads of
// one save. Whatever is only seen or heard must not draw here, since some look and others don't.
public partial class AppData
{
	/// <summary>From 0 to <paramref name="n"/> - 1; 0 when there is nothing to choose from.</summary>
	public static int Random(int n)
	{
		BeginDraw();
		return n > 0 ? ZvUtil.Random(n) : 0;
	}

	/// <inheritdoc cref="Random(int)"/>
	[Obsolete("Nothing in the game calls this.")]
	public static long Random(long n)
	{
		BeginDraw();
		return n > 0 ? ZvUtil.Random(n) : 0;
	}

	/// <summary>From 1 - <paramref name="max"/> to <paramref name="max"/> - 1.</summary>
	[Obsolete("Nothing in the game calls this.")]
	public static int Random2(int max)
	{
		bool negative = Random(2) == 1;
		return negative ? -Random(max) : Random(max);
	}

	/// <summary>Draws an index by the weights; -1 when there are none.</summary>
	public static int RandomChoice(IList<int> weights)
	{
		BeginDraw();
		return ZvUtil.RandomChoice(weights);
	}

	/// <summary>From 0 to <paramref name="n"/> - 1, always the same at one place of a map. For what looks different here and there.</summary>
	public static int GetVariant(int xi, int yi, int n) => (int)((uint)Scatter(yi << 16 | xi) % n);

	private static void BeginDraw()
	{
		ZvUtil.SetRandomSeed(Scatter(S.RandomSeed));
		S.RandomSeed = (S.RandomSeed + 1) % int.MaxValue;
	}

	/// <summary>
	/// Draws of generators whose seeds are neighbours depend on each other, and the saved seed only grows by one. So each starts from
	/// a number in which every bit of the seed has changed about half of the others.
	/// </summary>
	private static int Scatter(int seed)
	{
		uint bits = (uint)seed;
		bits = (bits ^ (bits >> 16)) * 0x9E3779B1;
		bits = (bits ^ (bits >> 15)) * 0xBB67AE85;
		return (int)(bits ^ (bits >> 16));
	}
}
