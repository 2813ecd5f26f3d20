using System;
using System.Linq;
using Sound.Instruments;
using Sound.Scores;

namespace Sound.Studio;

/// <summary>Plays a score onto a tape.</summary>
internal static class Mixdown
{
	/// <summary>Of every sound that doesn't say otherwise, in LUFS.</summary>
	private const double LOUDNESS = -20;

	/// <summary>Seconds for what rings on after the last bar.</summary>
	private const double REST = 5;

	/// <summary>How loud the room answers.</summary>
	private const double ROOM = 0.25;

	/// <summary>Highest sample. The decoder of a player may go a little over it.</summary>
	private const float PEAK = 0.84f;

	public static Tape Play(Score score)
	{
		int end = (int)Math.Round(score.Seconds * Tape.RATE);
		Tape tape = new(end + (int)(REST * Tape.RATE));
		float[] heard = new float[tape.Length];
		foreach ((Part part, Tape played) in score.Parts.AsParallel().AsOrdered().Select(part => (part, Play(part))))
		{
			for (int i = 0; i < Math.Min(played.Length, tape.Length); i++)
			{
				tape.Left[i] += played.Left[i];
				tape.Right[i] += played.Right[i];
				heard[i] += (float)((played.Left[i] + played.Right[i]) * part.Distance * ROOM);
			}
		}
		new Room().Answer(heard, tape);
		Soften(tape);
		tape = score.Loops ? Close(tape, end) : Trim(tape);
		Level(tape, LOUDNESS - score.Quieter);
		return tape;
	}

	/// <summary>One part by itself, without the room.</summary>
	public static Tape Play(Part part)
	{
		Tape tape = new((int)((part.Notes.Select(note => note.Start + note.Seconds).DefaultIfEmpty().Max() + REST) * Tape.RATE));
		Instrument instrument = Band.Instruments[part.Instrument];
		Random chance = new(part.Seed);
		foreach (Note note in part.Notes)
			tape.Add(instrument(note, chance), (int)(note.Start * Tape.RATE), Math.Pow(10, part.Level / 20), part.Side);
		return tape;
	}

	/// <summary>Takes away what small speakers can't play, and what tires the ear.</summary>
	private static void Soften(Tape tape)
	{
		foreach (float[] channel in tape.Channels)
		{
			Filter low = Filter.HighPass(45, 0.7);
			Filter high = Filter.LowPass(9000, 0.6);
			for (int i = 0; i < channel.Length; i++)
				channel[i] = (float)high.Pass(low.Pass(channel[i]));
		}
	}

	/// <summary>What rings on after a loop's end is heard in its beginning.</summary>
	private static Tape Close(Tape tape, int end)
	{
		Tape loop = tape.Cut(..end);
		for (int i = end; i < tape.Length; i++)
		{
			loop.Left[i % end] += tape.Left[i];
			loop.Right[i % end] += tape.Right[i];
		}
		return loop;
	}

	/// <summary>Ends where nothing is heard any more.</summary>
	private static Tape Trim(Tape tape)
	{
		float silence = tape.Channels.Max(channel => channel.Max(Math.Abs)) * 0.002f;
		Tape trimmed = tape.Cut(..(1 + tape.Channels.Max(channel => Array.FindLastIndex(channel, sample => Math.Abs(sample) > silence))));
		foreach (float[] channel in trimmed.Channels)
			Envelope.FadeOut(channel, 0.05);
		return trimmed;
	}

	private static void Level(Tape tape, double loudness)
	{
		float gain = (float)Math.Pow(10, (loudness - Loudness.Measure(tape)) / 20);
		foreach (float[] channel in tape.Channels)
		{
			for (int i = 0; i < channel.Length; i++)
				channel[i] = Limit(channel[i] * gain);
		}
	}

	/// <summary>Rounds the highest peaks, each sample by itself, so that a loop stays one.</summary>
	private static float Limit(float sample)
	{
		const float KNEE = 0.6f;
		float over = Math.Abs(sample) - KNEE;
		return over <= 0 ? sample : Math.Sign(sample) * (KNEE + (PEAK - KNEE) * MathF.Tanh(over / (PEAK - KNEE)));
	}
}
