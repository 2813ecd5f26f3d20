/*
 * Turns the bytes of a picture file into pixels and back. The first bytes, not a name, choose the
 * decoder: PNG goes to Png, JPEG and GIF go through raylib, and anything else gives null.
 */
using System;
using Raylib_cs;
using static Raylib_cs.Raylib;

namespace Host.Raylib;

internal sealed unsafe class PictureFiles : IPictures
{
	public Picture? Decode(ReadOnlySpan<byte> file) => file switch
	{
		[0x89, (byte)'P', ..] => Png.Decode(file),
		[0xFF, 0xD8, ..] => Decode(file, ".jpg"u8),
		[(byte)'G', (byte)'I', (byte)'F', ..] => Decode(file, ".gif"u8),
		_ => null,
	};

	public byte[] EncodePng(Picture picture) => Png.Encode(picture);

	private static Picture? Decode(ReadOnlySpan<byte> file, ReadOnlySpan<byte> kind)
	{
		Image image;
		fixed (byte* type = kind, bytes = file)
			image = LoadImageFromMemory((sbyte*)type, bytes, file.Length);
		if (image.Data == null)
			return null;
		ImageFormat(&image, PixelFormat.UncompressedR8G8B8A8);
		var picture = new Picture(image.Width, image.Height);
		var pixels = new ReadOnlySpan<uint>(image.Data, picture.Pixels.Length);
		// Raylib's bytes R, G, B, A read as 0xAABBGGRR on a little-endian machine; red and blue
		// change places, so 0xFF112233 becomes 0xFF332211.
		for (var i = 0; i < pixels.Length; i++)
			picture.Pixels[i] = (int)((pixels[i] & 0xFF00FF00) | ((pixels[i] & 0xFF) << 16) | ((pixels[i] >> 16) & 0xFF));
		UnloadImage(image);
		return picture;
	}
}
