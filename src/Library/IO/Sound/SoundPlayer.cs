using System;
using System.Linq;
using Host;
using zorva.common.cfg;

namespace zorva.vessa.ui;

/// <summary>
/// Plays the sounds of all packages on a few ports. Each kind of sound, music and effects, has its volume and can be muted.
/// A jingle silences the music while it plays and for a moment after.
/// </summary>
public class SoundPlayer
{
	// The kinds of sounds.
	public const int TYPE_BGM = 0;
	public const int TYPE_SE = 1;
	public const int TYPE_MAX = 2;

	public const int LOOP_NONE = 0;
	public const int LOOP_INFINITY = -1;

	public const int MAX_VOLUME = 255;

	private const int PORTS = 4;

	/// <summary>Milliseconds between the end of a jingle and the music's return.</summary>
	private const int JINGLE_REST = 1000;

	private static SoundPlayer instance_;

	private readonly int[] volume_ = [MAX_VOLUME / 2, MAX_VOLUME / 2];
	private readonly bool[] mute_ = new bool[TYPE_MAX];
	private readonly bool[] off_ = new bool[TYPE_MAX];
	private Port[] port_ = [];
	private bool suspended_;

	/// <summary>The jingle that plays, or null.</summary>
	private SoundBase jingle_;

	/// <summary>Is the music silent for the sake of a jingle?</summary>
	private bool jingleSilence_;

	/// <summary>When the last jingle ended, by the machine's clock.</summary>
	private double jingleEndTime_;

	private SoundPlayer() => SetPortMax(PORTS);

	public static SoundPlayer GetInstance() => instance_ ??= new SoundPlayer();

	/// <summary>Stops everything. The next player starts with the first settings.</summary>
	public void Dispose()
	{
		SetPortMax(0);
		instance_ = null;
	}

	public int GetPortMax() => port_.Length;

	/// <summary>Changes how many sounds can play at once. What plays on a port that goes is stopped.</summary>
	public void SetPortMax(int max) => IApplication.OnUiThread(() =>
	{
		foreach (Port port in port_.Skip(max))
			port.Dispose();
		port_ =
		[
			.. port_.Take(max),
			.. Enumerable.Range(0, Math.Max(max - port_.Length, 0)).Select(_ => new Port(Machine.Current.Sound.CreateVoice())),
		];
	});

	/// <summary>Plays a sound as loud as its kind is set. When all ports have more important ones, it isn't played.</summary>
	/// <param name="loudness">Of that, in percent. Loops forget it when their volume is set.</param>
	public void Play(SoundBase s, int loudness = 100)
	{
		int type = s.GetSoundType();
		// Music that follows on a jingle is heard from its first note.
		if (type == TYPE_BGM && jingleSilence_ && jingle_?.GetState() != SoundBase.PLAYING)
			PlayJingle(null);
		s.Play(GetPortVolume(type) * loudness / 100, mute_[type]);
	}

	public void Stop(SoundBase s) => s.Stop();

	/// <summary>Stops all sounds that loop. The others end by themselves.</summary>
	public void StopAll() => ForLoops(port => port.Free());

	/// <summary>0 to <see cref="MAX_VOLUME"/>.</summary>
	public int GetVolume(int type) => volume_[type];

	/// <summary>Sets the volume of a kind. Of what plays already, only loops follow. Music is heard again, jingle or not.</summary>
	public void SetVolume(int type, int volume)
	{
		volume_[type] = volume;
		jingleSilence_ &= type != TYPE_BGM;
		Reflect(type);
	}

	public bool IsMute(int type) => mute_[type];

	public void SetMute(int type, bool mute)
	{
		mute_[type] = mute;
		Reflect(type);
	}

	/// <summary>Turns a kind off for 0, whatever its volume, and on again for more.</summary>
	public void SetMasterVolume(int type, int vol)
	{
		off_[type % TYPE_MAX] = vol <= 0;
		Reflect(type % TYPE_MAX);
	}

	/// <summary>Makes all loops as loud as their kind is set.</summary>
	public void ReflectVolumeAndMute()
	{
		Reflect(TYPE_BGM);
		Reflect(TYPE_SE);
	}

	/// <summary>Plays a sound with the music silent meanwhile. Null ends the jingle and brings the music back at once.</summary>
	public void PlayJingle(SoundBase sound)
	{
		if (sound == null)
			jingle_?.Stop();
		else
			sound.Play(GetKindVolume(sound.GetSoundType()), mute_[sound.GetSoundType()]);
		jingle_ = sound;
		jingleSilence_ = sound?.GetState() == SoundBase.PLAYING;
		Reflect(TYPE_BGM);
	}

	/// <summary>Brings the music back when a jingle has ended. Comes once in every frame.</summary>
	public void UpdateJingle()
	{
		double now = Machine.Current.Clock.Monotonic;
		if (jingle_ != null && jingle_.GetState() != SoundBase.PLAYING)
		{
			jingle_ = null;
			jingleEndTime_ = now;
		}
		else if (jingle_ == null && jingleSilence_ && now - jingleEndTime_ >= JINGLE_REST)
			PlayJingle(null);
	}

	/// <summary>Halts all sounds, and those that are started from now on, until <see cref="Resume"/>. Main thread only.</summary>
	public void Suspend()
	{
		suspended_ = true;
		foreach (Port port in port_)
			port.Suspend();
	}

	public void Resume()
	{
		suspended_ = false;
		foreach (Port port in port_)
			port.Resume();
	}

	/// <summary>Only phones have a switch for it.</summary>
	public bool IsSilentMode() => false;

	/// <summary>Only phones tell whether another program plays music.</summary>
	public bool IsOtherAudioPlay() => false;

	/// <summary>The voice that plays a sound, or null.</summary>
	public IVoice GetAudioSource(SoundBase sound) => FindPort(sound)?.Component;

	internal bool IsPlaying(SoundBase sound) => FindPort(sound)?.IsPlaying == true;

	internal void Start(SoundBase sound, int volume, bool mute)
	{
		if (sound.GetData() == null || mute && sound.GetSoundType() == TYPE_SE)
			sound.Stop();
		else
			(FindPort(sound) ?? GetPort(sound.Priority))?.Play(sound, ToVoice(volume, mute), suspended_);
	}

	/// <summary>The port that a sound had last, or null.</summary>
	internal Port FindPort(SoundBase sound)
	{
		foreach (Port port in port_)
		{
			if (port.Sound == sound)
				return port;
		}
		return null;
	}

	/// <summary>How loud a voice is for a volume.</summary>
	internal static float ToVoice(int volume, bool mute)
	{
		// Developers hear a game for hours.
		if (Config.VESSA_EDITOR)
			volume /= 10;
		return mute ? 0 : volume / (float)MAX_VOLUME;
	}

	/// <summary>A free port, or else that of the least important sound; null when all are more important than the new one.</summary>
	private Port GetPort(int priority) =>
		port_.FirstOrDefault(port => !port.IsPlaying)
		?? port_.Where(port => port.Sound.Priority <= priority).MinBy(port => port.Sound.Priority);

	private int GetKindVolume(int type) => off_[type] ? 0 : volume_[type];

	private int GetPortVolume(int type) => type == TYPE_BGM && jingleSilence_ ? 0 : GetKindVolume(type);

	private void Reflect(int type) => ForLoops(port =>
	{
		if (port.Sound.GetSoundType() == type)
			port.Sound.SetVolume(GetPortVolume(type), mute_[type]);
	});

	private void ForLoops(Action<Port> action) => IApplication.OnUiThread(() =>
	{
		foreach (Port port in port_.Where(port => port.Sound?.GetLoop() is not (null or LOOP_NONE)))
			action(port);
	});
}
