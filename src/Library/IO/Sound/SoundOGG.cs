/*
 * Plays a clip made from OGG bytes through the shared SoundPlayer, passing its work on ports and
 * voices to the UI thread.
 */
using Host;

namespace zorva.vessa.ui;

/// <summary>A sound from an OGG file.</summary>
public class SoundOGG(IClip data) : SoundBase(data, SoundPlayer.TYPE_SE, SoundPlayer.LOOP_NONE)
{
	/// <param name="ogg">The file; null for a sound that stays silent.</param>
	public static SoundOGG Load(byte[] ogg)
	{
		IClip clip = null;
		// The clip is read right after the task, so this counts on OnUiThread to return only when
		// it has run.
		if (ogg != null)
			IApplication.OnUiThread(() => clip = Machine.Current.Sound.Load(ogg));
		return new SoundOGG(clip);
	}

	public override void Play(int volume, bool mute) =>
		IApplication.OnUiThread(() => SoundPlayer.GetInstance().Start(this, volume, mute));

	public override void SetVolume(int volume, bool mute) =>
		IApplication.OnUiThread(() => track_?.Volume = SoundPlayer.ToVoice(volume, mute));

	public override void Stop() => IApplication.OnUiThread(() => SoundPlayer.GetInstance().FindPort(this)?.Free());

	public override void Dispose()
	{
		// The voice has to stop and give up its port before the clip that it plays is freed.
		Stop();
		base.Dispose();
	}

	public override int GetState() => state_;
}
