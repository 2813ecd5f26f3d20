/*
 * Fills a tape with a sine, at its own level in each channel, and compares what Loudness.Measure
 * returns with known values, give or take 0.35. A tenth of the level is 20 dB less, but two
 * channels add the 3.01 that one lacks: hence -20 in the second row.
 */
using System;
using Sound.Studio;
using Xunit;

namespace Sound.Tests;

public sealed class LoudnessTest
{
	/// <summary>What the standard says of a tone in one channel, and what follows for others.</summary>
	[Theory]
	[InlineData(997, 5, 1, 0, -3.01)]
	[InlineData(997, 5, 0.1, 0.1, -20)]
	[InlineData(100, 5, 1, 0, -4.8)]
	[InlineData(6000, 5, 1, 0, 0.3)]
	[InlineData(997, 0.2, 1, 0, -6.02)]
	public void AToneIsAsLoudAsTheStandardSays(double frequency, double seconds, double left, double right, double expected)
	{
		Tape tape = new((int)(seconds * Tape.RATE));
		for (int i = 0; i < tape.Length; i++)
		{
			float sample = (float)Math.Sin(2 * Math.PI * frequency * i / Tape.RATE);
			(tape.Left[i], tape.Right[i]) = (sample * (float)left, sample * (float)right);
		}
		Assert.Equal(expected, Loudness.Measure(tape), 0.35);
	}
}
