using System;
using System.Collections.Generic;
using java.util;

namespace zorva.framework.util;

/// <summary>What most of the framework and the game need: chance, bounds, the isometric view, numbers and layouts.</summary>
public abstract partial class ZvUtil
{
	private static readonly JRandom random = new();
	private static readonly Stack<long> seedStack_ = new();

	/// <summary>Restarts the one generator that all of these draw from.</summary>
	public static void SetRandomSeed(long seed) => random.SetSeed(seed);

	/// <summary>Restarts the generator for a sequence of its own, until <see cref="PopRandomSeed"/>.</summary>
	public static void PushRandomSeed(long seed)
	{
		seedStack_.Push(random.NextLong());
		SetRandomSeed(seed);
	}

	/// <summary>Goes on with numbers that depend only on what was drawn before the push.</summary>
	public static void PopRandomSeed()
	{
		if (seedStack_.TryPop(out long seed))
			SetRandomSeed(seed);
	}

	/// <summary>From 0 to <paramref name="n"/> - 1. The sign of n doesn't matter.</summary>
	public static int Random(int n) => random.NextInt() % n;

	public static long Random(long n) => random.NextLong() % n;

	/// <summary>Draws an index by the weights; -1 when they are none or all 0.</summary>
	public static int RandomChoice(IList<int> ratio) => RandomChoice(ratio, 0, static (weight, _) => weight);

	/// <summary>Draws a row of a table by the weights in one of its columns; -1 when they are none or all 0.</summary>
	public static int RandomChoice(IList<int[]> ratio, int index) => RandomChoice(ratio, index, static (row, i) => row[i]);

	private static int RandomChoice<T>(IList<T> ratio, int index, Func<T, int, int> getWeight)
	{
		long sum = 0;
		for (int i = 0; i < (ratio?.Count ?? 0); i++)
			sum += getWeight(ratio[i], index);
		if (sum <= 0)
			return -1;
		int choice = -1;
		for (long left = Random(sum); left >= 0; left -= getWeight(ratio[choice], index))
			choice++;
		return choice;
	}
}
