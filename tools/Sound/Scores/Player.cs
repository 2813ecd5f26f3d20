using System;
using System.Collections.Generic;

namespace Sound.Scores;

/// <summary>Plays the bars of one part: turns their steps into notes.</summary>
/// <param name="transpose">Half tones by which it plays higher than the bars say.</param>
internal sealed class Player(Part part, Meter meter, int transpose)
{
	private const string HOLD = "-";
	private const string REST = ".";

	/// <summary>Most that a hand is early or late, in seconds.</summary>
	private const double HASTE = 0.004;

	private readonly Random chance_ = new(part.Seed);

	/// <summary>How many of the last notes are held.</summary>
	private int held_;

	/// <param name="start">Number of the bar in the score.</param>
	/// <param name="chords">Those of the bar; may be none.</param>
	public void Play(Bar bar, int start, IReadOnlyList<string> chords)
	{
		for (int i = 0; i < meter.Steps; i++)
		{
			Chord? chord = chords.Count == 0 ? null : Chord.Parse(chords[i * chords.Count / meter.Steps]);
			// A bar with a single step holds it.
			string[] parts = (bar.Steps.Count > 1 ? bar.Steps[i] : i == 0 ? bar.Steps[0] : HOLD).Split('/');
			for (int j = 0; j < parts.Length; j++)
			{
				double step = start * meter.Steps + i + (double)j / parts.Length;
				Play(parts[j], step, step + 1.0 / parts.Length, chord);
			}
		}
	}

	private void Play(string tones, double step, double end, Chord? chord)
	{
		if (tones == HOLD)
		{
			for (int i = part.Notes.Count - held_; i < part.Notes.Count; i++)
				part.Notes[i] = part.Notes[i] with { Seconds = meter.GetTime(end) - part.Notes[i].Start };
			return;
		}
		held_ = 0;
		if (tones == REST)
			return;
		double time = Math.Max(0, meter.GetTime(step) + (chance_.NextDouble() * 2 - 1) * HASTE);
		double strength = meter.GetStrength((int)step) * (0.95 + chance_.NextDouble() * 0.1);
		// The hand goes down on a beat, and up between two.
		string[] strings = tones.Split('+');
		if ((int)step % 2 != 0)
			Array.Reverse(strings);
		foreach (string tone in strings)
		{
			string[] ends = tone.Split('>');
			double hit = tone switch { "x" => 0.8, "o" => 0.45, _ => 1 };
			part.Notes.Add(new Note(time, meter.GetTime(end) - time, Find(ends[0], chord), Find(ends[^1], chord), strength * hit));
			held_++;
			time += part.Strum;
		}
	}

	private double Find(string tone, Chord? chord)
	{
		if (tone is "x" or "X" or "o")
			return part.Lowest;
		if (tone.Length == 1 && chord?.GetTone(tone[0]) is { } number)
			return Pitch.Above(part.Lowest, number + transpose);
		return Pitch.Parse(tone) + transpose ?? throw new FormatException($"\"{tone}\" is no tone here");
	}
}
