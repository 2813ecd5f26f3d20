using System;

namespace Host.Raylib;

/// <summary>Decoded sound: its channels' samples in turn, and how many of each make a second.</summary>
internal sealed class Pcm(short[] samples, int channels, int rate)
{
	private readonly int frames_ = samples.Length / channels;

	public double Length => (double)frames_ / rate;

	/// <summary>The sound at a moment, between two samples if need be; a loop goes on from the last to the first.</summary>
	public (float Left, float Right) At(double time, bool loop)
	{
		double place = time * rate;
		int index = Math.Min((int)place, frames_ - 1);
		int next = index + 1 < frames_ ? index + 1 : loop ? 0 : index;
		float part = (float)(place - index);
		return (Between(index * channels, next * channels, part), Between((index + 1) * channels - 1, (next + 1) * channels - 1, part));
	}

	private float Between(int a, int b, float part) => (samples[a] + (samples[b] - samples[a]) * part) / (short.MaxValue + 1);
}
