using System;
using Sound.Studio;

namespace Sound.Instruments;

internal static class Envelope
{
	/// <summary>Lets the end of a sound fade.</summary>
	public static void FadeOut(Span<float> sound, double seconds)
	{
		int length = Math.Min(sound.Length, (int)(seconds * Tape.RATE));
		for (int i = 0; i < length; i++)
			sound[^(i + 1)] *= (float)((1 - Math.Cos(Math.PI * i / length)) / 2);
	}

	/// <summary>How loud a held sound is at a moment: it comes, is there, and goes when it is let go.</summary>
	public static double Hold(double time, double seconds, double attack, double release)
	{
		double come = Math.Min(1, time / attack);
		double go = Math.Clamp(1 - (time - seconds) / release, 0, 1);
		return Smooth(come) * Smooth(go);
	}

	private static double Smooth(double part) => part * part * (3 - 2 * part);
}
