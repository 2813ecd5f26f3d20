using System;
using ui;

namespace map;

/// <summary>What good surroundings add to fees, to pleasure and to what one learns.</summary>
internal static class Bonus
{
	/// <summary>Environment up to here counts in full when it pleases.</summary>
	private const int ENVIRONMENT_LIMIT = 25;

	/// <summary>Halves what lies above a limit, and again what lies above each next one.</summary>
	/// <param name="step">From one limit to the next.</param>
	public static int Damp(int value, int limit, int step)
	{
		for (; value > limit; limit += step)
			value = limit + (value - limit) / 2;
		return value;
	}

	public static int DampEnvironment(int environment) => Damp(environment, ENVIRONMENT_LIMIT, ENVIRONMENT_LIMIT);

	/// <summary>What can be charged in an environment.</summary>
	public static int RaiseFee(int fee, int environment) => (environment + 100) * (fee + environment * 20) / 100;

	/// <summary>What a visit brings in an environment, rounded up.</summary>
	public static int Raise(int value, int environment) =>
		(int)Math.Ceiling((environment * 0.25 + value) * (environment + 100) / 100);

	/// <summary>Draws a number from a range with both its ends.</summary>
	public static int Draw(int low, int high) => high == low ? low : low + AppData.Random(high - low + 1);
}
