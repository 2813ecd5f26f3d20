/*
 * Computes playback on demand instead of running it. Time, Pitch, Loop, IsPlaying and Pause first
 * call Settle, which moves the position up to the clock. A clip's end or disposal is noticed only
 * then.
 */
using System;

namespace Host.Headless;

/// <summary>Knows from the clock alone where its clip would be.</summary>
public sealed class SilentVoice(IClock clock) : IVoice
{
	private SilentClip? clip_;
	private bool playing_;
	private bool loop_;
	private float pitch_ = 1;

	/// <summary>Place in the clip when the clock stood at <see cref="since_"/>.</summary>
	private double time_;
	private double since_;

	public float Volume { get; set; } = 1;

	public IClip? Clip
	{
		get => clip_;
		set
		{
			if (clip_ == value)
				return;
			Stop();
			clip_ = (SilentClip?)value;
		}
	}

	public float Pitch
	{
		get => pitch_;
		set
		{
			// Time already passed must count at the old pitch.
			Settle();
			pitch_ = value;
		}
	}

	public bool Loop
	{
		get => loop_;
		set
		{
			Settle();
			loop_ = value;
		}
	}

	public float Time
	{
		get
		{
			Settle();
			return (float)time_;
		}
		set
		{
			Settle();
			time_ = Math.Clamp(value, 0, clip_?.Length ?? 0);
		}
	}

	public bool IsPlaying
	{
		get
		{
			Settle();
			return playing_;
		}
	}

	public void Play()
	{
		// A playing clip restarts; a paused one keeps its place.
		if (IsPlaying)
			time_ = 0;
		since_ = clock.Monotonic;
		playing_ = clip_ is { Disposed: false };
	}

	public void Pause()
	{
		Settle();
		playing_ = false;
	}

	public void Stop()
	{
		playing_ = false;
		time_ = 0;
	}

	public void Dispose() => Clip = null;

	private void Settle()
	{
		if (!playing_)
			return;
		double now = clock.Monotonic;
		// Milliseconds become clip seconds: 500 ms at pitch 2 add 1.
		time_ += (now - since_) / 1000 * pitch_;
		since_ = now;
		if (clip_ is not { Disposed: false })
			Stop();
		else if (time_ >= clip_.Length)
		{
			// A 2 s loop at 5 s goes on at 1; length 0 would give NaN.
			if (loop_ && clip_.Length > 0)
				time_ %= clip_.Length;
			else
				Stop();
		}
	}
}
