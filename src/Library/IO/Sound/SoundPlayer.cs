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

	public void StopAll()
	{
	}
}
