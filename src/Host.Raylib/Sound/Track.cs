using System;

namespace Host.Raylib;

/// <summary>One playing of a clip, from a start to its end or to a pause. The mixer's lock guards its place.</summary>
internal sealed class Track(DecodedClip clip, double start)
{
	// Most that the loudness changes from one sample to the next. It goes at once, but not with a click, and comes back within
	// half a second, since that may be in the middle of a phrase.
	private const float FALL = 1f / 256;
	private const float RISE = 2f / Mixer.RATE;

	/// <summary>Does it begin within the clip?</summary>
	private readonly bool isWithin_ = start > 0;

	/// <summary>Negative until it is heard.</summary>
	private float gain_ = -1;

	public volatile float Volume;
	public volatile float Pitch;
	public volatile bool Loop;

	/// <summary>Fades out at once and ends.</summary>
	public volatile bool Released;

	/// <summary>Seconds from the clip's start.</summary>
	public double Time { get; private set; } = start;
	public bool Ended { get; private set; }

	/// <summary>Adds its sound to pairs of a left and a right sample. One that is still being decoded waits.</summary>
	public void MixInto(Span<float> target)
	{
		if (clip.Disposed || clip.Damaged)
			Ended = true;
		if (Ended || clip.Pcm is not { } pcm)
			return;
		// What was replaced before anybody heard it stays unheard.
		if (gain_ < 0)
			gain_ = Released || isWithin_ ? 0 : Volume;
		double step = (double)Pitch / Mixer.RATE;
		for (int i = 0; i < target.Length && !Ended; i += 2)
		{
			gain_ += Math.Clamp((Released ? 0 : Volume) - gain_, -FALL, RISE);
			(float left, float right) = pcm.At(Time, Loop);
			target[i] += left * gain_;
			target[i + 1] += right * gain_;
			Skip(step, pcm.Length);
			Ended |= Released && gain_ <= 0;
		}
	}

	/// <summary>Lets time pass unheard.</summary>
	public void Skip(double seconds) => Skip(seconds * Pitch, clip.Length);

	private void Skip(double seconds, double length)
	{
		Time += seconds;
		if (Time < length)
			return;
		if (Loop && length > 0)
			Time %= length;
		else
			Ended = true;
	}
}
