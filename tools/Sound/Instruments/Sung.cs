using System;
using Sound.Scores;
using Sound.Studio;

namespace Sound.Instruments;

/// <summary>Something that sounds as long as it has breath: a flute, a reed, a voice.</summary>
/// <param name="harmonics">Levels of the tone and its multiples.</param>
internal sealed class Sung(params double[] harmonics)
{
	private const int STEPS = 2048;

	/// <summary>What is held needs less than what is struck to be as loud.</summary>
	private const double LEVEL = 0.35;

	/// <summary>Seconds.</summary>
	public double Attack { get; init; } = 0.04;
	public double Release { get; init; } = 0.1;

	/// <summary>How much of the tone is noise.</summary>
	public double Breath { get; init; }

	/// <summary>In half tones; it comes a moment after the tone.</summary>
	public double Vibrato { get; init; }

	/// <summary>Waves of the vibrato in a second.</summary>
	public double Rate { get; init; } = 5;

	/// <summary>How often in a second the tone is cut, for a rough voice or an insect, and how deeply, 0 to 1.</summary>
	public double Pulses { get; init; }
	public double Depth { get; init; }

	/// <summary>How far two weaker voices are below and above the tone, in half tones; 0 without them.</summary>
	public double Detune { get; init; }

	public float[] Play(Note note, Random chance)
	{
		// A pitch that moves is followed so many times less than there are samples.
		const int PACE = 32;
		float[] sound = new float[(int)((note.Seconds + Release) * Tape.RATE)];
		double[] wave = MakeWave(Pitch.ToFrequency(Math.Max(note.Pitch, note.End)));
		double[] levels = Detune > 0 ? [0.5, 0.3, 0.3] : [1];
		double[] phases = [0, chance.NextDouble(), chance.NextDouble()];
		double[] steps = new double[levels.Length];
		Filter breath = Filter.BandPass(Math.Min(6000, Pitch.ToFrequency(note.Pitch) * 2), 1.2);
		for (int i = 0; i < sound.Length; i++)
		{
			double time = (double)i / Tape.RATE;
			if (i % PACE == 0)
			{
				double pitch = note.GetPitch(time) + Vibrato * Math.Clamp((time - 0.2) * 3, 0, 1) * Math.Sin(2 * Math.PI * Rate * time);
				for (int voice = 0; voice < steps.Length; voice++)
					steps[voice] = Pitch.ToFrequency(pitch + Detune * (voice == 2 ? -1 : voice)) / Tape.RATE;
			}
			double value = 0;
			for (int voice = 0; voice < steps.Length; voice++)
			{
				phases[voice] += steps[voice];
				value += Read(wave, phases[voice]) * levels[voice];
			}
			if (Breath > 0)
				value += Breath * breath.Pass(chance.NextDouble() * 2 - 1);
			if (Depth > 0)
				value *= 1 - Depth * (0.5 + 0.5 * Math.Cos(2 * Math.PI * Pulses * time));
			sound[i] = (float)(value * LEVEL * note.Strength * Envelope.Hold(time, note.Seconds, Attack, Release));
		}
		return sound;
	}

	/// <summary>One period, without what would be too high to be pleasant.</summary>
	private double[] MakeWave(double frequency)
	{
		const double LIMIT = 9000;
		double[] wave = new double[STEPS];
		double peak = 0;
		for (int i = 0; i < STEPS; i++)
		{
			for (int harmonic = 0; harmonic < harmonics.Length && frequency * (harmonic + 1) < LIMIT; harmonic++)
				wave[i] += harmonics[harmonic] * Math.Sin(2 * Math.PI * i * (harmonic + 1) / STEPS);
			peak = Math.Max(peak, Math.Abs(wave[i]));
		}
		return Array.ConvertAll(wave, value => value / peak);
	}

	private static double Read(double[] wave, double phase)
	{
		double place = (phase - Math.Floor(phase)) * STEPS;
		int index = (int)place;
		return wave[index % STEPS] + (wave[(index + 1) % STEPS] - wave[index % STEPS]) * (place - index);
	}
}
