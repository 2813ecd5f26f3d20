using System;
using System.Linq;
using Sound.Scores;
using Sound.Studio;

namespace Sound.Instruments;

/// <summary>A string that is plucked: a wave that runs round and loses its highs.</summary>
internal sealed class Plucked
{
	/// <summary>Seconds until a middle C has faded by 60 dB.</summary>
	public double Decay { get; init; } = 2;

	/// <summary>How much of the highs goes in each round, 0 to 1.</summary>
	public double Softness { get; init; } = 0.5;

	/// <summary>How much brighter a strong pluck is than a soft one.</summary>
	public double Brightness { get; init; } = 0.7;

	/// <summary>Where the string is plucked, as a part of its length.</summary>
	public double Place { get; init; } = 0.22;

	/// <summary>Frequencies at which the body rings.</summary>
	public double[] Body { get; init; } = [];

	public float[] Play(Note note, Random chance)
	{
		const double DAMPING = 0.09;
		double frequency = Pitch.ToFrequency(note.Pitch);
		double decay = Decay * Math.Pow(261.6 / frequency, 0.5);
		float[] sound = new float[(int)(Math.Min(decay, note.Seconds + DAMPING) * Tape.RATE)];
		Run(sound, Pluck(frequency, note.Strength, chance), frequency, Math.Pow(0.001, 1 / (decay * frequency)));
		// The rounding of the first round leaves a slow sway.
		Filter high = Filter.HighPass(frequency / 2, 0.7);
		for (int i = 0; i < sound.Length; i++)
			sound[i] = (float)(high.Pass(sound[i]) * Math.Min(1, i / 40.0));
		foreach (double resonance in Body)
		{
			Filter body = Filter.BandPass(resonance, 2.5);
			for (int i = 0; i < sound.Length; i++)
				sound[i] += (float)(0.7 * body.Pass(sound[i]));
		}
		Envelope.FadeOut(sound, DAMPING);
		return sound;
	}

	/// <summary>The first round of the string: it is pulled to a corner and let go, and the finger brushes it.</summary>
	private double[] Pluck(double frequency, double strength, Random chance)
	{
		double[] pluck = new double[(int)(Tape.RATE / frequency)];
		double fall = 2.2 - Brightness * strength;
		for (int harmonic = 1; harmonic * frequency < 8000; harmonic++)
		{
			double level = Math.Sin(Math.PI * harmonic * Place) * Math.Pow(harmonic, -fall) * (0.8 + chance.NextDouble() * 0.4);
			double phase = chance.NextDouble();
			for (int i = 0; i < pluck.Length; i++)
				pluck[i] += level * Math.Sin(2 * Math.PI * (harmonic * (double)i / pluck.Length + phase * (harmonic > 1 ? 0.2 : 0)));
		}
		double gain = strength * 0.7 / pluck.Max(Math.Abs);
		return Array.ConvertAll(pluck, value => value * gain);
	}

	private void Run(float[] sound, double[] burst, double frequency, double fade)
	{
		// The filter that takes the highs holds the wave up; the rest of the period is the string.
		double softness = Softness / 2;
		double round = Tape.RATE / frequency - GetDelay(softness, frequency);
		int length = (int)(round - 0.3);
		double part = round - length;
		double allPass = (1 - part) / (1 + part);
		double[] line = new double[length];
		double last = 0;
		double passed = 0;
		double before = 0;
		for (int i = 0; i < sound.Length; i++)
		{
			ref double place = ref line[i % length];
			double value = place + (i < burst.Length ? burst[i] : 0);
			sound[i] = (float)value;
			double soft = (1 - softness) * value + softness * last;
			last = value;
			passed = allPass * (soft - passed) + before;
			before = soft;
			place = passed * fade;
		}
	}

	/// <summary>By how many samples the mean of two neighbours comes late.</summary>
	private static double GetDelay(double softness, double frequency)
	{
		double angle = 2 * Math.PI * frequency / Tape.RATE;
		return Math.Atan2(softness * Math.Sin(angle), 1 - softness + softness * Math.Cos(angle)) / angle;
	}
}
