using System;

namespace Sound.Studio;

/// <summary>The answer of a small wooden room: eight echoes that feed each other.</summary>
internal sealed class Room
{
	/// <summary>Seconds until the echo has faded by 60 dB.</summary>
	private const double DECAY = 0.9;

	/// <summary>How much of the highs the walls keep.</summary>
	private const double HIGHS = 0.55;

	/// <summary>In samples, without common factors.</summary>
	private static readonly int[] WAYS = [1031, 1327, 1523, 1871, 2053, 2311, 2539, 2801];

	private readonly float[][] lines_ = Array.ConvertAll(WAYS, way => new float[way]);
	private readonly float[] walls_ = new float[WAYS.Length];
	private readonly float[] fades_ = Array.ConvertAll(WAYS, way => (float)Math.Pow(0.001, way / (DECAY * Tape.RATE)));
	private int time_;

	/// <summary>Adds to a tape what the room answers to a sound of one channel.</summary>
	public void Answer(ReadOnlySpan<float> sound, Tape tape)
	{
		for (int i = 0; i < sound.Length; i++, time_++)
		{
			float sum = 0;
			for (int line = 0; line < WAYS.Length; line++)
			{
				float heard = lines_[line][time_ % WAYS[line]];
				walls_[line] += (float)HIGHS * (heard - walls_[line]);
				sum += walls_[line];
				(line % 2 == 0 ? tape.Left : tape.Right)[i] += line % 4 < 2 ? heard : -heard;
			}
			for (int line = 0; line < WAYS.Length; line++)
				lines_[line][time_ % WAYS[line]] = (walls_[line] - sum * 2 / WAYS.Length) * fades_[line] + sound[i] / WAYS.Length;
		}
	}
}
