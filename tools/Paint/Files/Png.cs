using System;
using System.Buffers.Binary;
using System.IO;
using System.IO.Compression;
using System.Linq;

namespace Paint;

/// <summary>
/// PNG files. Pictures with hard edges get a palette, those with soft ones 32 bits a pixel: from this the game knows
/// how to draw them.
/// </summary>
internal static class Png
{
	private const byte PALETTE = 3;
	private const byte TRUE_COLOUR = 6;

	private static ReadOnlySpan<byte> Signature => [0x89, (byte)'P', (byte)'N', (byte)'G', 13, 10, 26, 10];

	/// <param name="bitmap">What the file shows.</param>
	/// <param name="mayHavePalette">Windows wants icons without one.</param>
	public static byte[] Write(Bitmap bitmap, bool mayHavePalette = true)
	{
		// A clear pixel is the smallest: only the first entry of the palette ever needs an alpha.
		uint[] palette = [.. bitmap.Pixels.Distinct().Order()];
		bool isHard = mayHavePalette && palette.Length <= 256 && palette.All(pixel => pixel == Bitmap.CLEAR || (byte)pixel == 255);

		byte[] header = new byte[13];
		BinaryPrimitives.WriteInt32BigEndian(header, bitmap.Width);
		BinaryPrimitives.WriteInt32BigEndian(header.AsSpan(4), bitmap.Height);
		header[8] = 8;
		header[9] = isHard ? PALETTE : TRUE_COLOUR;

		MemoryStream file = new();
		file.Write(Signature);
		WriteChunk(file, "IHDR"u8, header);
		if (isHard)
			WriteChunk(file, "PLTE"u8, [.. palette.SelectMany(pixel => Bytes(pixel).Take(3))]);
		if (isHard && palette[0] == Bitmap.CLEAR)
			WriteChunk(file, "tRNS"u8, [0]);

		MemoryStream packed = new();
		using (ZLibStream zip = new(packed, CompressionLevel.SmallestSize))
			foreach (uint[] row in bitmap.Pixels.Chunk(bitmap.Width))
			{
				zip.WriteByte(0); // stored as it is
				zip.Write([.. row.SelectMany(pixel => isHard ? [(byte)Array.BinarySearch(palette, pixel)] : Bytes(pixel))]);
			}
		WriteChunk(file, "IDAT"u8, packed.ToArray());
		WriteChunk(file, "IEND"u8, []);
		return file.ToArray();
	}

	/// <summary>Reads what <see cref="Write"/> wrote. Other programs use more of the format than this knows.</summary>
	/// <exception cref="InvalidDataException">The file is damaged, or from another program.</exception>
	public static Bitmap Read(ReadOnlySpan<byte> file)
	{
		ReadOnlySpan<byte> header = Chunk(file, "IHDR"u8);
		if (header.IsEmpty)
			throw new InvalidDataException("This isn't a whole PNG file.");
		Bitmap bitmap = new(BinaryPrimitives.ReadInt32BigEndian(header), BinaryPrimitives.ReadInt32BigEndian(header[4..]));
		bool isHard = header[9] == PALETTE;
		uint[] palette = ReadPalette(Chunk(file, "PLTE"u8), isClearFirst: !Chunk(file, "tRNS"u8).IsEmpty);

		using ZLibStream zip = new(new MemoryStream(Chunk(file, "IDAT"u8).ToArray()), CompressionMode.Decompress);
		byte[] row = new byte[1 + bitmap.Width * (isHard ? 1 : 4)];
		for (int y = 0; y < bitmap.Height; y++)
		{
			if (zip.ReadAtLeast(row, row.Length, throwOnEndOfStream: false) < row.Length || row[0] != 0)
				throw new InvalidDataException("The rows of this PNG file are damaged, or another program wrote them.");
			for (int x = 0; x < bitmap.Width; x++)
				bitmap.Pixels[y * bitmap.Width + x] =
					isHard ? palette[row[1 + x]] : BinaryPrimitives.ReadUInt32BigEndian(row.AsSpan(1 + 4 * x));
		}
		return bitmap;
	}

	private static uint[] ReadPalette(ReadOnlySpan<byte> colours, bool isClearFirst)
	{
		uint[] palette = new uint[colours.Length / 3];
		for (int i = 0; i < palette.Length; i++)
			palette[i] = (uint)(colours[3 * i] << 24 | colours[3 * i + 1] << 16 | colours[3 * i + 2] << 8 | 255);
		if (isClearFirst)
			palette[0] = Bitmap.CLEAR;
		return palette;
	}

	private static byte[] Bytes(uint pixel) => [(byte)(pixel >> 24), (byte)(pixel >> 16), (byte)(pixel >> 8), (byte)pixel];

	private static void WriteChunk(MemoryStream file, ReadOnlySpan<byte> name, ReadOnlySpan<byte> content)
	{
		Span<byte> number = stackalloc byte[4];
		BinaryPrimitives.WriteInt32BigEndian(number, content.Length);
		file.Write(number);
		file.Write(name);
		file.Write(content);
		BinaryPrimitives.WriteUInt32BigEndian(number, Checksum([.. name, .. content]));
		file.Write(number);
	}

	/// <summary>The content of the first chunk of this name; nothing without one.</summary>
	private static ReadOnlySpan<byte> Chunk(ReadOnlySpan<byte> file, ReadOnlySpan<byte> name)
	{
		for (int at = Signature.Length; at < file.Length - 12;)
		{
			int length = BinaryPrimitives.ReadInt32BigEndian(file[at..]);
			if (length < 0 || length > file.Length - at - 12)
				break;
			if (file.Slice(at + 4, 4).SequenceEqual(name))
				return file.Slice(at + 8, length);
			at += 12 + length;
		}
		return [];
	}

	/// <summary>CRC-32.</summary>
	private static uint Checksum(ReadOnlySpan<byte> bytes)
	{
		uint sum = ~0u;
		foreach (byte value in bytes)
		{
			sum ^= value;
			for (int bit = 0; bit < 8; bit++)
				sum = sum >> 1 ^ (sum & 1) * 0xedb88320;
		}
		return ~sum;
	}
}
