namespace zorva.vessa.ui;

/// <summary>Plays sounds.</summary>
public class SoundPlayer
{
	private static readonly SoundPlayer instance_ = new();

	public static SoundPlayer GetInstance() => instance_;

	/// <summary>Goes on with the music when a jingle has ended.</summary>
	public void UpdateJingle()
	{
	}

	public void Suspend()
	{
	}

	public void Resume()
	{
	}

	/// <param name="port">0 for music, 1 for effects.</param>
	/// <param name="volume">0 to 255.</param>
	public void SetVolume(int port, int volume)
	{
	}

	/// <inheritdoc cref="SetVolume"/>
	public void SetMute(int port, bool mute)
	{
	}

	public void StopAll()
	{
	}
}
