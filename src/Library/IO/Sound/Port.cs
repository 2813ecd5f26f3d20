using System;
using System.IO;
using Host;
using zorva.vessa.util;

namespace zorva.vessa.ui;

/// <summary>A voice of the machine, and the sound that has it. Main thread only.</summary>
internal sealed class Port(IVoice component) : IDisposable
{
	/// <summary>Does the sound wait for the game to go on?</summary>
	private bool suspended_;

	public IVoice Component => component;

	/// <summary>Null for a free port.</summary>
	public SoundBase Sound { get; private set; }

	/// <summary>A sound that waits counts as playing.</summary>
	public bool IsPlaying
	{
		get
		{
			try
			{
				return Sound != null && (suspended_ || component.IsPlaying);
			}
			catch (InvalidDataException e)
			{
				Discard(e);
				return false;
			}
		}
	}

	/// <summary>Plays a sound from its start.</summary>
	/// <param name="sound">Has a clip.</param>
	/// <param name="volume">0 to 1.</param>
	/// <param name="suspended">Wait for <see cref="Resume"/>?</param>
	public void Play(SoundBase sound, float volume, bool suspended)
	{
		Free();
		Sound = sound;
		component.Clip = sound.GetData();
		component.Volume = volume;
		component.Loop = sound.GetLoop() != SoundPlayer.LOOP_NONE;
		component.Pitch = sound.GetPitch();
		suspended_ = suspended;
		if (!suspended)
			Start();
	}

	public void Suspend()
	{
		if (suspended_ || !IsPlaying)
			return;
		component.Pause();
		suspended_ = true;
	}

	public void Resume()
	{
		if (!suspended_)
			return;
		suspended_ = false;
		Start();
	}

	/// <summary>Stops the sound and gives it up.</summary>
	public void Free()
	{
		component.Stop();
		Sound = null;
		suspended_ = false;
	}

	public void Dispose()
	{
		Free();
		component.Dispose();
	}

	private void Start()
	{
		try
		{
			component.Play();
		}
		catch (InvalidDataException e)
		{
			Discard(e);
		}
	}

	/// <summary>The machine decodes a clip while the game goes on, so only now it is known to be damaged. It stays silent.</summary>
	private void Discard(InvalidDataException error)
	{
		Log.Error(Sound.ToString(), error);
		Sound.Dispose();
	}
}
