using System;

namespace Host.Raylib;

/// <summary>Decoded sound: its channels' samples in turn, and how many of each make a second.</summary>
internal sealed class Pcm(short[] samples, int channels, int rate)
{
	private readonly int frames_ = samples.Length / channels;

	public double Length => (double)frames_ / rate;

	/// <summary>The sound at a moment: on a curve through the samples around it, which go on from the last to the first in a loop.</summary>
	public (float Left, float Right) At(double time, bool loop)
	{
		double place = time * rate;
		int index = Math.Min((int)place, frames_ - 1);
		float part = (float)(place - index);
		int before = Find(index - 1, loop);
		int after = Find(index + 1, loop);
		int last = Find(index + 2, loop);
		return (At(0), At(channels - 1));

		float At(int channel) => Curve(
			samples[before * channels + channel], samples[index * channels + channel], samples[after * channels + channel],
			samples[last * channels + channel], part) / (short.MaxValue + 1);
	}

	private static float Curve(float before, float from, float to, float after, float part) =>
		from + part / 2 * (to - before + part * (2 * before - 5 * from + 4 * to - after + part * (3 * (from - to) + after - before)));

	private int Find(int index, bool loop) => loop ? (index + frames_) % frames_ : Math.Clamp(index, 0, frames_ - 1);
}
