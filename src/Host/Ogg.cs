using System;
using System.Buffers.Binary;
using System.IO;

namespace Host;

/// <summary>Reads from an OGG file what the machine must know without decoding it.</summary>
public static class Ogg
{
	private const int PAGE_HEADER = 27;

	/// <summary>Length in seconds of a Vorbis sound.</summary>
	public static float ReadLength(ReadOnlySpan<byte> file)
	{
		int rate = 0;
		long samples = 0;
		while (file.Length > 0)
		{
			if (file.Length < PAGE_HEADER || !file.StartsWith("OggS"u8) || file.Length < PAGE_HEADER + file[26])
				throw new InvalidDataException("Not an OGG file, or a damaged one");
			int header = PAGE_HEADER + file[26];
			int size = header;
			foreach (byte segment in file[PAGE_HEADER..header])
				size += segment;
			if (file.Length < size)
				throw new InvalidDataException("The OGG file ends in the middle");
			if (rate == 0)
				rate = ReadRate(file[header..size]);
			// A page on which no packet ends has no position: -1.
			samples = Math.Max(samples, BinaryPrimitives.ReadInt64LittleEndian(file[6..]));
			file = file[size..];
		}
		return rate > 0 ? (float)((double)samples / rate) : throw new InvalidDataException("Not an OGG file: it is empty");
	}

	/// <summary>The least file that has a length: no more than its first and its last page, without any sound.</summary>
	public static byte[] Silence(float seconds)
	{
		const int RATE = 44100;
		byte[] first = new byte[PAGE_HEADER + 1 + 30];
		Span<byte> packet = first.AsSpan(PAGE_HEADER + 1);
		packet[0] = 1;
		"vorbis"u8.CopyTo(packet[1..]);
		packet[11] = 1;
		BinaryPrimitives.WriteInt32LittleEndian(packet[12..], RATE);
		first[26] = 1;
		first[PAGE_HEADER] = 30;
		byte[] last = new byte[PAGE_HEADER];
		BinaryPrimitives.WriteInt64LittleEndian(last.AsSpan(6), (long)(seconds * (double)RATE));
		"OggS"u8.CopyTo(first);
		"OggS"u8.CopyTo(last);
		return [.. first, .. last];
	}

	private static int ReadRate(ReadOnlySpan<byte> packet)
	{
		bool vorbis = packet.Length >= 30 && packet[0] == 1 && packet[1..].StartsWith("vorbis"u8);
		int rate = vorbis ? BinaryPrimitives.ReadInt32LittleEndian(packet[12..]) : 0;
		return rate > 0 ? rate : throw new InvalidDataException("The OGG file has no Vorbis sound");
	}
}
