namespace Host.Headless;

/// <summary>Plays nothing, in the time that it would take.</summary>
public sealed class SilentSound(IClock clock) : ISound
{
	public IClip Load(byte[] ogg) => new SilentClip(Ogg.ReadLength(ogg));
	public IVoice CreateVoice() => new SilentVoice(clock);
}
