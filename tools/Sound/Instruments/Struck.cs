using System;
using System.Linq;
using Sound.Scores;
using Sound.Studio;

namespace Sound.Instruments;

/// <summary>A bar, a tine, a bell or a string that is struck once: a few tones that die away.</summary>
internal sealed class Struck(params Struck.Mode[] modes)
{
	/// <summary>Seconds in which a damped tone fades.</summary>
	private const double DAMPING = 0.07;

	/// <summary>One of the tones.</summary>
	/// <param name="Ratio">Of its frequency to the note's.</param>
	/// <param name="Decay">Seconds until a middle C has faded by 60 dB. Higher notes fade sooner.</param>
	public readonly record struct Mode(double Ratio, double Level, double Decay);

	/// <summary>How hard the mallet is.</summary>
	public double Click { get; init; }

	/// <summary>Does the note end when it is let go?</summary>
	public bool Damped { get; init; }

	/// <summary>How many half tones too high the tone begins, as that of a skin does.</summary>
	public double Drop { get; init; }

	public float[] Play(Note note, Random chance)
	{
		double frequency = Pitch.ToFrequency(note.Pitch);
		double decay = Math.Pow(261.6 / frequency, 0.5);
		double seconds = modes.Max(mode => mode.Decay) * decay;
		if (Damped)
			seconds = Math.Min(seconds, note.Seconds + DAMPING);
		float[] sound = new float[(int)(seconds * Tape.RATE)];
		foreach (Mode mode in modes)
		{
			// A soft stroke wakes the high tones less.
			double level = mode.Level * note.Strength * Math.Pow(note.Strength, Math.Log2(Math.Max(1, mode.Ratio)) * 0.7);
			Ring(sound, frequency * mode.Ratio, level, mode.Decay * decay);
		}
		if (Click > 0)
			Tap(sound, note.Strength * Click, Math.Min(5000, frequency * 5), chance);
		if (Damped)
			Envelope.FadeOut(sound, DAMPING);
		return sound;
	}

	private void Ring(float[] sound, double frequency, double level, double decay)
	{
		const double LIMIT = 11000;
		const double FADED = 0.001;
		if (frequency > LIMIT)
			return;
		double fade = Math.Pow(FADED, 1 / (decay * Tape.RATE));
		double phase = 0;
		double drop = Drop;
		for (int i = 0; i < sound.Length && level > 1e-6; i++)
		{
			sound[i] += (float)(Math.Sin(phase) * level * Math.Min(1, i / 40.0));
			phase += 2 * Math.PI * frequency * (drop < 0.01 ? 1 : Math.Pow(2, drop / 12)) / Tape.RATE;
			level *= fade;
			drop *= 0.9988;
		}
	}

	private static void Tap(float[] sound, double level, double edge, Random chance)
	{
		Filter low = Filter.LowPass(edge, 0.7);
		for (int i = 0; i < sound.Length && level > 1e-4; i++, level *= 0.99)
			sound[i] += (float)(low.Pass(chance.NextDouble() * 2 - 1) * level * Math.Min(1, i / 20.0));
	}
}
