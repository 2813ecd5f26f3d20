using System;
using System.Collections.Generic;
using System.Threading;

namespace Host.Raylib;

/// <summary>Adds up all tracks for the sound device, which asks for it on a thread of its own.</summary>
internal sealed class Mixer(IClock clock)
{
	/// <summary>Frames a second, each a left and a right sample.</summary>
	public const int RATE = 44100;

	/// <summary>Milliseconds after which a device that asks for nothing counts as gone.</summary>
	private const double PATIENCE = 500;

	private readonly Lock lock_ = new();
	private readonly List<Track> tracks_ = [];
	private double heard_ = clock.Monotonic;
	private bool device_;

	public void Start(Track track)
	{
		KeepTime();
		lock (lock_)
			tracks_.Add(track);
	}

	/// <summary>Fills the device's buffer.</summary>
	public void Mix(Span<float> target)
	{
		target.Clear();
		lock (lock_)
		{
			device_ = true;
			heard_ = clock.Monotonic;
			for (int i = tracks_.Count - 1; i >= 0; i--)
			{
				tracks_[i].MixInto(target);
				if (tracks_[i].Ended)
					tracks_.RemoveAt(i);
			}
		}
	}

	/// <summary>Without a device, or when it has gone, the tracks go on by the clock.</summary>
	public void KeepTime()
	{
		lock (lock_)
		{
			double missed = clock.Monotonic - heard_;
			if (device_ && missed < PATIENCE)
				return;
			device_ = false;
			heard_ += missed;
			foreach (Track track in tracks_)
				track.Skip(missed / 1000);
			tracks_.RemoveAll(track => track.Ended);
		}
	}
}
