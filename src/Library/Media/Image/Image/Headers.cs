using System;
using System.Buffers.Binary;
using System.IO;
using System.Numerics;
using zorva.common.cfg;
using zorva.vessa.util;

namespace zorva.vessa.ui;

// What the first bytes of a picture file tell without decoding it. Files that are cut off or damaged tell nothing.
public partial class Image
{
	private const int GIF_HEADER = 13;
	private const byte GIF_EXTENSION = 0x21;
	private const byte GIF_DESCRIPTOR = 0x2C;

	/// <summary>Colour types of a PNG: grey, coloured, and by palette.</summary>
	private const int PNG_GREY = 0;
	private const int PNG_COLOR = 2;
	private const int PNG_PALETTE = 3;

	private static ReadOnlySpan<byte> PngSignature => [0x89, (byte)'P', (byte)'N', (byte)'G', 13, 10, 26, 10];

	/// <summary>"gif", "png", "jpg" or null.</summary>
	public static string GetFileFormat(ReadOnlySpan<byte> data) =>
		data.StartsWith("GIF"u8) ? "gif"
		: data.StartsWith(PngSignature) ? "png"
		: data is [0xFF, 0xD8, ..] ? "jpg"
		: null;

	/// <summary>Width and height, both 0 when the file doesn't tell.</summary>
	public static (int Width, int Height) GetAreaSize(ReadOnlySpan<byte> data) => GetFileFormat(data) switch
	{
		"gif" when data.Length >= 10 =>
			(BinaryPrimitives.ReadUInt16LittleEndian(data[6..]), BinaryPrimitives.ReadUInt16LittleEndian(data[8..])),
		"png" when data.Length >= 24 =>
			(BinaryPrimitives.ReadInt32BigEndian(data[16..]), BinaryPrimitives.ReadInt32BigEndian(data[20..])),
		"jpg" => GetJpegSize(data),
		_ => (0, 0),
	};

	/// <summary>The alpha type that follows from the file's kind, or -1 when only the pixels can tell.</summary>
	public static int GetAlphaType(ReadOnlySpan<byte> data) => GetFileFormat(data) switch
	{
		"gif" => ALPHATYPE_ALPHATEST,
		"jpg" => ALPHATYPE_OPAQUE,
		"png" when data.Length > 25 => data[25] switch
		{
			PNG_GREY or PNG_COLOR => ALPHATYPE_OPAQUE,
			PNG_PALETTE => ALPHATYPE_ALPHATEST,
			_ => ALPHATYPE_UNKNOWN,
		},
		_ => ALPHATYPE_UNKNOWN,
	};

	/// <summary>Where a GIF's colour table begins and how many colours it has; null without one.</summary>
	public static (int Offset, int Colors)? GetPaletteInfo(ReadOnlySpan<byte> data)
	{
		string format = GetFileFormat(data);
		if (format == "png" && Config.DEBUG)
			Log.Info("getPaletteInfo:PNGは対応していません");
		if (format != "gif" || data.Length < GIF_HEADER)
			return null;
		if (GetColors(data[10]) is int colors)
			return (GIF_HEADER, colors);
		int at = GIF_HEADER;
		while (at + 9 < data.Length && data[at] == GIF_EXTENSION)
		{
			at += 2;
			while (at < data.Length && data[at] != 0)
				at += data[at] + 1;
			at++;
		}
		return at + 9 < data.Length && data[at] == GIF_DESCRIPTOR && GetColors(data[at + 9]) is int local
			? (at + 10, local)
			: null;
	}

	/// <summary>Replaces a GIF's colours by those of a palette file, and returns the same bytes.</summary>
	/// <param name="image">The picture file; others than GIF stay as they are.</param>
	/// <param name="palette">Red, green and blue of one colour after the other.</param>
	public static byte[] OverwritePaletteData(byte[] image, byte[] palette) =>
		OverwritePaletteData(image, palette, 0, 0, palette == null ? 0 : palette.Length / 3);

	public static byte[] OverwritePaletteData(byte[] image, byte[] palette, int imageOffset, int paletteOffset, int colors)
	{
		if (image == null || palette == null || GetPaletteInfo(image) is not var (offset, size))
			return image;
		int count = Math.Min(colors, Math.Min(palette.Length / 3 - paletteOffset, size - imageOffset));
		Array.Copy(palette, paletteOffset * 3, image, offset + imageOffset * 3, count * 3);
		return image;
	}

	/// <summary>The name of the file that says how a packaged picture is put together.</summary>
	/// <param name="file">Its name, which options may follow after a comma.</param>
	public static string GetOptionFile(string file) => Path.ChangeExtension(file?.Split(',')[0], ".opt");

	/// <summary>The smallest power of two that isn't below the value.</summary>
	public static int GetPowerOf2Value(int value) => value <= 1 ? value : (int)BitOperations.RoundUpToPowerOf2((uint)value);

	public static bool IsAlphaFormat(Format format) => format is not (Format.RGB24 or Format.RGB565);

	/// <summary>Looks for the header of the frame, whatever way it is coded.</summary>
	private static (int Width, int Height) GetJpegSize(ReadOnlySpan<byte> data)
	{
		int at = 2;
		while (at + 8 < data.Length)
		{
			byte marker = data[at + 1];
			// Segments may be padded.
			if (data[at] != 0xFF || marker == 0xFF)
				at++;
			else if (marker is >= 0xC0 and <= 0xCF and not (0xC4 or 0xC8 or 0xCC))
				return (BinaryPrimitives.ReadUInt16BigEndian(data[(at + 7)..]), BinaryPrimitives.ReadUInt16BigEndian(data[(at + 5)..]));
			else
				at += 2 + BinaryPrimitives.ReadUInt16BigEndian(data[(at + 2)..]);
		}
		return (0, 0);
	}

	/// <summary>How many colours the table has that these flags announce, or null.</summary>
	private static int? GetColors(byte flags) => (flags & 0x80) != 0 ? 2 << (flags & 7) : null;
}
