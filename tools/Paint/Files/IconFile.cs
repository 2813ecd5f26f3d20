using System;
using System.Buffers.Binary;
using System.Collections.Generic;
using System.Linq;

namespace Paint;

/// <summary>Files of the kind that Windows shows for programs: the same picture in several sizes, each a PNG.</summary>
internal static class IconFile
{
	private const int HEADER = 6;
	private const int ENTRY = 16;

	/// <summary>The smallest first.</summary>
	public static byte[] Write(IEnumerable<Bitmap> bitmaps)
	{
		(Bitmap Bitmap, byte[] File)[] pictures = [.. bitmaps.Select(bitmap => (bitmap, Png.Write(bitmap, mayHavePalette: false)))];
		byte[] directory = new byte[HEADER + ENTRY * pictures.Length];
		directory[2] = 1;
		directory[4] = (byte)pictures.Length;
		int place = directory.Length;
		for (int i = 0; i < pictures.Length; i++)
		{
			var (bitmap, file) = pictures[i];
			var entry = directory.AsSpan(HEADER + ENTRY * i);
			entry[0] = (byte)bitmap.Width; // 0 stands for 256
			entry[1] = (byte)bitmap.Height;
			entry[4] = 1;
			entry[6] = 32;
			BinaryPrimitives.WriteInt32LittleEndian(entry[8..], file.Length);
			BinaryPrimitives.WriteInt32LittleEndian(entry[12..], place);
			place += file.Length;
		}
		return [.. directory, .. pictures.SelectMany(picture => picture.File)];
	}
}
