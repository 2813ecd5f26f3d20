using System;

namespace Host;

/// <summary>Plays one clip at a time.</summary>
public interface IVoice : IDisposable
{
	/// <summary>Setting another clip stops the one that plays.</summary>
	IClip? Clip { get; set; }

	/// <summary>0 to 1.</summary>
	float Volume { get; set; }

	/// <summary>1 is the clip's own.</summary>
	float Pitch { get; set; }
	bool Loop { get; set; }

	/// <summary>Seconds from the clip's start.</summary>
	float Time { get; set; }

	/// <summary>False once a clip that does not loop has ended, and while paused.</summary>
	bool IsPlaying { get; }

	/// <summary>Plays from the start, or from where it was paused.</summary>
	void Play();
	void Pause();
	void Stop();
}
