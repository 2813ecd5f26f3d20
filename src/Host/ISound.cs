namespace Host;

/// <summary>Clips on a pool of voices. Without a sound device all is silent, but every answer comes as if there were one.</summary>
public interface ISound
{
	/// <summary>Decodes an OGG file. Throws an <see cref="System.IO.InvalidDataException"/> when it is none.</summary>
	IClip Load(byte[] ogg);
	IVoice CreateVoice();
}
