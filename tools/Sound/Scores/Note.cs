using System;

namespace Sound.Scores;

/// <summary>Something that a part plays.</summary>
/// <param name="Start">In seconds from the beginning.</param>
/// <param name="Seconds">How long it is held.</param>
/// <param name="Pitch">In half tones, 60 for middle C.</param>
/// <param name="End">The pitch to which it glides.</param>
/// <param name="Strength">0 to 1.</param>
internal readonly record struct Note(double Start, double Seconds, double Pitch, double End, double Strength)
{
	/// <param name="time">In seconds from the note's start.</param>
	public double GetPitch(double time) => Pitch + (End - Pitch) * Math.Clamp(time / Seconds, 0, 1);
}
