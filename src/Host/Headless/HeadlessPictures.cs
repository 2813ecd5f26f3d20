/*
 * Passes pictures straight to Png for decoding and encoding, keeping no state.
 */
using System;

namespace Host.Headless;

/// <summary>Knows PNG only.</summary>
public sealed class HeadlessPictures : IPictures
{
	public Picture? Decode(ReadOnlySpan<byte> file) => Png.Decode(file);
	public byte[] EncodePng(Picture picture) => Png.Encode(picture);
}
