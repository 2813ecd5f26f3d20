using System;
using Sound.Scores;
using Sound.Studio;

namespace Sound.Instruments;

/// <summary>A band of noise: a brush, a shaker, a gust of air.</summary>
/// <param name="frequency">The middle of the band at middle C. Other notes move it.</param>
/// <param name="width">How narrow it is; 1 is an octave and a half.</param>
internal sealed class Rustle(double frequency, double width)
{
	/// <summary>Seconds.</summary>
	public double Attack { get; init; } = 0.005;
	public double Release { get; init; } = 0.06;

	/// <summary>Does it last as long as the note is held?</summary>
	public bool Held { get; init; }

	public float[] Play(Note note, Random chance)
	{
		double seconds = Held ? note.Seconds : Attack;
		float[] sound = new float[(int)((seconds + Release) * Tape.RATE)];
		Filter band = Filter.BandPass(frequency, width);
		for (int i = 0; i < sound.Length; i++)
		{
			double time = (double)i / Tape.RATE;
			if (i % 64 == 0)
				band.Tune(frequency * Math.Pow(2, (note.GetPitch(time) - 60) / 12), width);
			sound[i] = (float)(band.Pass(chance.NextDouble() * 2 - 1) * note.Strength * Envelope.Hold(time, seconds, Attack, Release));
		}
		return sound;
	}
}
