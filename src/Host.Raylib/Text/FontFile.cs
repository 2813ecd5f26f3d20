using System;
using System.Buffers.Binary;
using System.IO;
using Raylib_cs;
using static Raylib_cs.Raylib;

namespace Host.Raylib;

/// <summary>
/// A TrueType or OpenType file. Raylib rasterises its letters; which characters it has and how wide they are is read
/// here, since raylib doesn't tell the one and rounds the other down.
/// </summary>
internal sealed unsafe class FontFile
{
	private const int DIRECTORY_START = 12;
	private const int DIRECTORY_ENTRY = 16;

	/// <summary>Pinned, with a single font's directory at the start, as raylib wants it.</summary>
	private readonly byte[] bytes_;
	private readonly int characters_;
	private readonly int widths_;
	private readonly int widthCount_;
	private readonly float unitsPerEm_;

	/// <param name="path">A font, or a collection whose first font is taken.</param>
	/// <param name="square">Units of the font that a letter's size stands for; 0 for its em square.</param>
	public FontFile(string path, int square = 0)
	{
		bytes_ = Load(path);
		CheckLength();
		var head = Table("head"u8);
		var metrics = Table("hhea"u8);
		unitsPerEm_ = U16(head + 18);
		widths_ = Table("hmtx"u8);
		widthCount_ = U16(metrics + 34);
		characters_ = FindCharacters(Table("cmap"u8));

		// Raylib scales a font by its ascent and descent: with these its sizes are those of the square.
		BinaryPrimitives.WriteInt16BigEndian(bytes_.AsSpan(metrics + 4), (short)(square > 0 ? square : unitsPerEm_));
		BinaryPrimitives.WriteInt16BigEndian(bytes_.AsSpan(metrics + 6), 0);
	}

	public bool Has(int codePoint) => Find(codePoint) != 0;

	/// <summary>Width of the character's box as a part of the em.</summary>
	public float Advance(int codePoint) =>
		U16(widths_ + (Math.Min(Find(codePoint), widthCount_ - 1) * 4)) / unitsPerEm_;

	/// <summary>The letter's ink; its place is measured from the pen and from the base line.</summary>
	public Ink Draw(int codePoint, int size)
	{
		fixed (byte* bytes = bytes_)
		{
			var glyph = LoadFontData(bytes, bytes_.Length, size, &codePoint, 1, FontType.Default);
			if (glyph == null)
				return Ink.None;
			var image = glyph->Image;
			var pixels = new ReadOnlySpan<byte>(image.Data, image.Data == null ? 0 : image.Width * image.Height);

			// A space comes as an empty picture.
			var ink = pixels.ContainsAnyExcept((byte)0)
				? new Ink(glyph->OffsetX, glyph->OffsetY - size, image.Width, image.Height, pixels.ToArray())
				: Ink.None;
			UnloadFontData(glyph, 1);
			return ink;
		}
	}

	private static byte[] Load(string path)
	{
		using var file = File.OpenHandle(path);
		var length = (int)RandomAccess.GetLength(file);
		var start = new byte[DIRECTORY_START + 4];
		RandomAccess.Read(file, start, 0);
		if (!start.AsSpan().StartsWith("ttcf"u8))
		{
			var single = GC.AllocateUninitializedArray<byte>(length, pinned: true);
			RandomAccess.Read(file, single, 0);
			return single;
		}

		// Put a copy of the first font's directory before the collection.
		var place = BinaryPrimitives.ReadInt32BigEndian(start.AsSpan(DIRECTORY_START));
		RandomAccess.Read(file, start, place);
		var tables = BinaryPrimitives.ReadUInt16BigEndian(start.AsSpan(4));
		var shift = DIRECTORY_START + (tables * DIRECTORY_ENTRY);
		var bytes = GC.AllocateUninitializedArray<byte>(shift + length, pinned: true);
		RandomAccess.Read(file, bytes.AsSpan(0, shift), place);
		RandomAccess.Read(file, bytes.AsSpan(shift), 0);
		for (var i = 0; i < tables; i++)
		{
			var offset = bytes.AsSpan(DIRECTORY_START + (i * DIRECTORY_ENTRY) + 8, 4);
			BinaryPrimitives.WriteInt32BigEndian(offset, BinaryPrimitives.ReadInt32BigEndian(offset) + shift);
		}
		return bytes;
	}

	/// <summary>Raylib would read beyond the end of a file that was cut short.</summary>
	private void CheckLength()
	{
		for (var i = 0; i < U16(4); i++)
		{
			var entry = DIRECTORY_START + (i * DIRECTORY_ENTRY);
			if ((long)(uint)I32(entry + 8) + (uint)I32(entry + 12) > bytes_.Length)
				throw new InvalidDataException("The font isn't whole");
		}
	}

	private int Table(ReadOnlySpan<byte> name)
	{
		for (var i = 0; i < U16(4); i++)
		{
			var entry = DIRECTORY_START + (i * DIRECTORY_ENTRY);
			if (bytes_.AsSpan(entry, 4).SequenceEqual(name))
				return I32(entry + 8);
		}
		throw new InvalidDataException("The font lacks a table that it must have");
	}

	/// <summary>The map of characters that covers most.</summary>
	private int FindCharacters(int table)
	{
		var best = 0;
		for (var i = 0; i < U16(table + 2); i++)
		{
			var map = table + I32(table + 4 + (i * 8) + 4);
			if (U16(map) == 12 || (U16(map) == 4 && best == 0))
				best = map;
		}
		return best != 0 ? best : throw new InvalidDataException("The font has no Unicode characters");
	}

	/// <summary>Number of the character's glyph; 0 when there is none.</summary>
	private int Find(int codePoint) => U16(characters_) == 12 ? FindInGroups(codePoint) : FindInSegments(codePoint);

	private int FindInGroups(int codePoint)
	{
		int low = 0, high = I32(characters_ + 12) - 1;
		while (low <= high)
		{
			var middle = (low + high) / 2;
			var group = characters_ + 16 + (middle * 12);
			if (codePoint < I32(group))
				high = middle - 1;
			else if (codePoint > I32(group + 4))
				low = middle + 1;
			else
				return I32(group + 8) + codePoint - I32(group);
		}
		return 0;
	}

	private int FindInSegments(int codePoint)
	{
		var size = U16(characters_ + 6);
		var ends = characters_ + 14;
		for (var i = 0; i < size && codePoint <= char.MaxValue; i += 2)
		{
			if (codePoint > U16(ends + i))
				continue;
			var start = ends + size + 2 + i;
			if (codePoint < U16(start))
				return 0;
			var delta = U16(start + size);
			var range = start + (size * 2);
			if (U16(range) == 0)
				return (codePoint + delta) & 0xFFFF;
			var glyph = U16(range + U16(range) + ((codePoint - U16(start)) * 2));
			return glyph == 0 ? 0 : (glyph + delta) & 0xFFFF;
		}
		return 0;
	}

	private int U16(int place) => BinaryPrimitives.ReadUInt16BigEndian(bytes_.AsSpan(place));
	private int I32(int place) => BinaryPrimitives.ReadInt32BigEndian(bytes_.AsSpan(place));
}
