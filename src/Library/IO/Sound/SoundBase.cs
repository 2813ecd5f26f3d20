using Host;

namespace zorva.vessa.ui;

/// <summary>A sound of a package. <see cref="SoundPlayer"/> plays it.</summary>
public abstract class SoundBase(IClip data, int type, int loop)
{
	// What a sound does. One that has ended, or never played, counts as paused.
	public const int NO_DATA = 0;
	public const int READY = 1;
	public const int PLAYING = 2;
	public const int PAUSED = 3;

	// Who gives way when all ports are taken.
	public const int MIN_PRIORITY = 0;
	public const int NORM_PRIORITY = 1;
	public const int MAX_PRIORITY = 2;

	private IClip data_ = data;
	private string name_ = "";
	private int type_ = type;
	private int loop_ = loop;
	private float pitch_ = 1;

	/// <summary>The voice that plays it, or null.</summary>
	public IVoice track_ => SoundPlayer.GetInstance().GetAudioSource(this);

	/// <summary>One of the states above.</summary>
	public int state_ => data_ == null ? NO_DATA : IsPlaying() ? PLAYING : PAUSED;

	internal int Priority =>
		loop_ != SoundPlayer.LOOP_NONE ? MAX_PRIORITY : type_ == SoundPlayer.TYPE_BGM ? NORM_PRIORITY : MIN_PRIORITY;

	/// <summary>Plays it, from its start if it plays already.</summary>
	/// <param name="volume">0 to <see cref="SoundPlayer.MAX_VOLUME"/>.</param>
	/// <param name="mute">A muted effect isn't even started.</param>
	public abstract void Play(int volume, bool mute);

	public abstract void SetVolume(int volume, bool mute);

	public abstract void Stop();

	public abstract int GetState();

	/// <summary>Frees the clip. Nothing is heard of this sound any more.</summary>
	public virtual void Dispose()
	{
		IApplication.OnUiThread(() => data_?.Dispose());
		data_ = null;
	}

	/// <summary>Null when the package lacks its file.</summary>
	public IClip GetData() => data_;

	public string GetName() => name_;

	public void SetName(string name) => name_ = name;

	/// <summary>Music or an effect: <see cref="SoundPlayer.TYPE_BGM"/> or <see cref="SoundPlayer.TYPE_SE"/>.</summary>
	public int GetSoundType() => type_;

	public void SetSoundType(int type) => type_ = type;

	public int GetLoop() => loop_;

	/// <param name="loop"><see cref="SoundPlayer.LOOP_INFINITY"/> or <see cref="SoundPlayer.LOOP_NONE"/>.</param>
	public void SetLoop(int loop)
	{
		loop_ = loop;
		IApplication.OnUiThread(() => track_?.Loop = loop != SoundPlayer.LOOP_NONE);
	}

	public float GetPitch() => pitch_;

	/// <param name="pitch">1 is the clip's own.</param>
	public void SetPitch(float pitch)
	{
		pitch_ = pitch;
		IApplication.OnUiThread(() => track_?.Pitch = pitch);
	}

	public override string ToString() => $"[{name_}] {base.ToString()}";

	/// <summary>The game asks in every frame, so the main thread gets its answer without a task.</summary>
	private bool IsPlaying() => IApplication.GetCurrentApp()?.CheckUiThread() != false
		? SoundPlayer.GetInstance().IsPlaying(this)
		: (bool)IApplication.GetCurrentApp().RunOnUiThread(() => SoundPlayer.GetInstance().IsPlaying(this), true);
}
