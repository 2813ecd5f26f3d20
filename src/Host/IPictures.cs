using System;

namespace Host;

/// <summary>Picture files. Safe to call from every thread.</summary>
public interface IPictures
{
	/// <summary>Decodes a PNG, JPEG or GIF file (its first frame), or null when the bytes are none.</summary>
	Picture? Decode(ReadOnlySpan<byte> file);
	byte[] EncodePng(Picture picture);
}
