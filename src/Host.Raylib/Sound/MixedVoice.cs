/*
 * Plays one clip at a time through the mixer and keeps volume, pitch and loop from one play to the
 * next. Each Play makes a new Track, which the mixer moves on; Stop marks it as released and
 * forgets it, so the old sound can fade out while the next one begins.
 */
using System;

namespace Host.Raylib;

internal sealed class MixedVoice(Mixer mixer) : IVoice
{
	private DecodedClip? clip_;
	private Track? track_;

	/// <summary>Where the next play starts, in seconds.</summary>
	private float start_;
	private float volume_ = 1;
	private float pitch_ = 1;
	private bool loop_;

	public IClip? Clip
	{
		get => clip_;
		set
		{
			if (clip_ == value)
				return;
			Stop();
			clip_ = (DecodedClip?)value;
		}
	}

	public float Volume
	{
		get => volume_;
		set
		{
			volume_ = Math.Clamp(value, 0, 1);
			Adjust();
		}
	}

	public float Pitch
	{
		get => pitch_;
		set
		{
			pitch_ = Math.Max(value, 0);
			Adjust();
		}
	}

	public bool Loop
	{
		get => loop_;
		set
		{
			loop_ = value;
			Adjust();
		}
	}

	public float Time
	{
		get => IsPlaying ? (float)track_!.Time : start_;
		set
		{
			bool playing = IsPlaying;
			Stop();
			// Without a clip the start is 0; in a clip of 10 seconds, 12 becomes 10.
			start_ = Math.Clamp(value, 0, clip_?.Length ?? 0);
			if (playing)
				Play();
		}
	}

	public bool IsPlaying
	{
		get
		{
			// Throws if decoding failed, and so do Time, Play and Pause, which ask here.
			clip_?.Check();
			mixer.KeepTime();
			return track_ is { Ended: false } && clip_ is { Disposed: false };
		}
	}

	public void Play()
	{
		if (IsPlaying)
			Stop();
		if (clip_ is not { Disposed: false })
			return;
		clip_.Prepare();
		track_ = new Track(clip_, start_);
		start_ = 0;
		// A new track has volume and pitch 0, so it needs the settings before the mixer's thread
		// can reach it.
		Adjust();
		mixer.Start(track_);
	}

	public void Pause()
	{
		// Read before Stop, which forgets the track and its place.
		float time = Time;
		Stop();
		start_ = time;
	}

	public void Stop()
	{
		track_?.Released = true;
		track_ = null;
		start_ = 0;
	}

	public void Dispose() => Clip = null;

	private void Adjust()
	{
		if (track_ == null)
			return;
		track_.Volume = volume_;
		track_.Pitch = pitch_;
		track_.Loop = loop_;
	}
}
