using System;
using Raylib_cs;
using static Raylib_cs.Raylib;

namespace Host.Raylib;

internal sealed unsafe class PictureFiles : IPictures
{
	public Picture? Decode(ReadOnlySpan<byte> file)
	{
		// Raylib wants to be told the kind, and would log an error for a file of another one.
		var kind = file is [0x89, 0x50, 0x4E, 0x47, ..] ? ".png"u8
			: file is [0xFF, 0xD8, ..] ? ".jpg"u8
			: file.StartsWith("GIF8"u8) ? ".gif"u8
			: default;
		if (kind.IsEmpty)
			return null;
		Image image;
		fixed (byte* type = kind, bytes = file)
			image = LoadImageFromMemory((sbyte*)type, bytes, file.Length);
		if (image.Data == null)
			return null;
		try
		{
			ImageFormat(&image, PixelFormat.UncompressedR8G8B8A8);
			var picture = new Picture(image.Width, image.Height);
			Turn(new ReadOnlySpan<int>(image.Data, picture.Pixels.Length), picture.Pixels);
			return picture;
		}
		finally
		{
			UnloadImage(image);
		}
	}

	public byte[] EncodePng(Picture picture)
	{
		var pixels = new int[picture.Pixels.Length];
		Turn(picture.Pixels, pixels);
		fixed (int* data = pixels)
		fixed (byte* type = ".png"u8)
		{
			var image = new Image
			{
				Data = data,
				Width = picture.Width,
				Height = picture.Height,
				Mipmaps = 1,
				Format = PixelFormat.UncompressedR8G8B8A8,
			};
			int size;
			var file = ExportImageToMemory(image, (sbyte*)type, &size);
			if (file == null)
				throw new OutOfMemoryException($"A PNG of {picture.Width} x {picture.Height} did not fit into memory");
			var bytes = new ReadOnlySpan<byte>(file, size).ToArray();
			MemFree(file);
			return bytes;
		}
	}

	/// <summary>Swaps red and blue: takes pixels from bytes in the order red, green, blue, alpha to 0xAARRGGBB, and back.</summary>
	private static void Turn(ReadOnlySpan<int> from, Span<int> to)
	{
		for (var i = 0; i < from.Length; i++)
		{
			var pixel = (uint)from[i];
			to[i] = (int)((pixel & 0xFF00FF00) | ((pixel & 0xFF) << 16) | ((pixel >> 16) & 0xFF));
		}
	}
}
