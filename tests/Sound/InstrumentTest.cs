/*
 * Plays single notes on the instruments of Band and checks the samples. The tuning test listens
 * for one frequency at two moments and turns the change of phase between them into hundredths of a
 * half tone; the other test checks level, start and end of every instrument. The random source
 * starts from a fixed seed, so that runs can be compared.
 */
using System;
using System.Numerics;
using Sound.Instruments;
using Sound.Scores;
using Sound.Studio;
using Xunit;

namespace Sound.Tests;

public sealed class InstrumentTest
{
	/// <summary>By how many hundredths of a half tone it may be off.</summary>
	private const double PRECISION = 8;

	[Theory]
	[InlineData("marimba", 72)]
	[InlineData("kalimba", 79)]
	[InlineData("vibraphone", 72)]
	[InlineData("glockenspiel", 84)]
	[InlineData("ukulele", 60)]
	[InlineData("ukulele", 76)]
	[InlineData("guitar", 57)]
	[InlineData("guitar", 71)]
	[InlineData("bass", 40)]
	[InlineData("flute", 72)]
	[InlineData("whistle", 76)]
	[InlineData("accordion", 67)]
	[InlineData("choir", 64)]
	public void ItIsInTune(string instrument, int pitch)
	{
		float[] sound = Band.Instruments[instrument](new Note(0, 1, pitch, pitch, 1), new Random(1));
		double frequency = Pitch.ToFrequency(pitch);
		// A tone that is off turns against the right one.
		const double APART = 0.06;
		// An exact tone has the same phase at both moments. One that is 1 Hz too high turns by 2π
		// * 0.06, about 0.38, in between. Beyond half a turn, some 8.3 Hz, the phase would wrap
		// and mislead.
		double turn = (Listen(sound, 0.1 + APART, frequency) / Listen(sound, 0.1, frequency)).Phase;
		double off = 1200 * Math.Log2(1 + turn / (2 * Math.PI * APART * frequency));
		Assert.InRange(off, -PRECISION, PRECISION);
	}

	[Fact]
	public void EveryInstrumentEndsInSilenceAndNeverOverdrives()
	{
		foreach ((string name, Instrument instrument) in Band.Instruments)
		{
			float[] sound = instrument(new Note(0, 0.3, 67, 69, 1), new Random(1));
			float peak = 0;
			foreach (float sample in sound)
				peak = Math.Max(peak, Math.Abs(sample));
			Assert.True(peak is > 0.05f and < 1.5f, $"{name}: {peak}");
			Assert.True(Math.Abs(sound[^1]) < peak * 0.01f, name);
			Assert.True(Math.Abs(sound[0]) < peak * 0.2f, name);
		}
	}

	/// <summary>Level and phase of a frequency at a moment.</summary>
	private static Complex Listen(float[] sound, double start, double frequency)
	{
		int length = Tape.RATE / 5;
		int from = (int)(start * Tape.RATE);
		Complex sum = 0;
		for (int i = 0; i < length; i++)
		{
			// Fades to zero at both ends, so that other partials leak little into the sum.
			double window = 1 - Math.Cos(2 * Math.PI * i / length);
			// The time counts from the start of the sound, not of the window, or the phases of two
			// moments could not be compared.
			sum += sound[from + i] * window * Complex.Exp(new Complex(0, -2 * Math.PI * frequency * (from + i) / Tape.RATE));
		}
		return sum;
	}
}
