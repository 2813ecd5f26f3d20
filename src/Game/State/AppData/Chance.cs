using System;
using zorva.framework.util;

namespace ui;

// All that the game leaves to chance is drawn here, from a seed that is saved: a loaded game goes on as it would have.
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
