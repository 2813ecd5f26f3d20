using System;
using System.Buffers.Binary;
using System.Collections.Generic;
using System.Runtime.InteropServices;
using Raylib_cs;

namespace Host.Raylib;

/// <summary>The program's picture in the window's frame and in the list of what runs.</summary>
internal static unsafe class WindowIcon
{
	private const int HEADER = 6;
	private const int ENTRY = 16;

	/// <param name="file">An icon file of Windows whose pictures are PNGs. The window system takes the sizes that it needs.</param>
	public static void Show(ReadOnlySpan<byte> file)
	{
		var icons = new List<Image>();
		for (var entry = file[HEADER..]; icons.Count < file[4]; entry = entry[ENTRY..])
		{
			var place = BinaryPrimitives.ReadInt32LittleEndian(entry[12..]);
			if (Png.Decode(file.Slice(place, BinaryPrimitives.ReadInt32LittleEndian(entry[8..]))) is { } picture)
				icons.Add(ToImage(picture));
		}
		fixed (Image* first = CollectionsMarshal.AsSpan(icons))
			Raylib_cs.Raylib.SetWindowIcons(first, icons.Count);
		foreach (var icon in icons)
			NativeMemory.Free(icon.Data);
	}

	private static Image ToImage(Picture picture)
	{
		var pixels = (uint*)NativeMemory.Alloc((nuint)picture.Pixels.Length, sizeof(uint));
		for (var i = 0; i < picture.Pixels.Length; i++)
			pixels[i] = BinaryPrimitives.ReverseEndianness(uint.RotateLeft((uint)picture.Pixels[i], 8));
		return new Image
		{
			Data = pixels, Width = picture.Width, Height = picture.Height, Mipmaps = 1, Format = PixelFormat.UncompressedR8G8B8A8,
		};
	}
}
