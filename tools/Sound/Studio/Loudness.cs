using System;
using System.Linq;

namespace Sound.Studio;

/// <summary>Measures how loud a tape sounds: as an ear weighs it, over its parts that aren't quiet (ITU-R BS.1770).</summary>
internal static class Loudness
{
	private const double BLOCK = 0.4;

	/// <summary>Steps in which the next block begins after this one.</summary>
	private const int STEPS = 4;

	/// <summary>In LUFS. A sound that is shorter than a block is measured with silence after it.</summary>
	public static double Measure(Tape tape)
	{
		int step = (int)(BLOCK * Tape.RATE / STEPS);
		double[] power = new double[Math.Max(STEPS, tape.Length / step)];
		foreach (float[] channel in tape.Channels)
		{
			// The head makes highs louder, and the ear hears little of the lows.
			Filter head = Filter.HighShelf(1682);
			Filter ear = Filter.HighPass(38, 0.5);
			for (int i = 0; i < Math.Min(channel.Length, power.Length * step); i++)
			{
				double heard = ear.Pass(head.Pass(channel[i]));
				power[i / step] += heard * heard / step;
			}
		}
		double[] blocks =
		[
			.. Enumerable.Range(0, power.Length - STEPS + 1).Select(i => power.AsSpan(i, STEPS).ToArray().Average())
				.Where(block => ToLufs(block) > -70),
		];
		double gate = blocks.DefaultIfEmpty().Average() / 10;
		return ToLufs(blocks.Where(block => block > gate).DefaultIfEmpty().Average());
	}

	private static double ToLufs(double power) => 10 * Math.Log10(power) - 0.691;
}
