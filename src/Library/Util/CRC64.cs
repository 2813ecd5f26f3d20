using System;
using System.Buffers.Binary;

namespace zorva.vessa.util;

/// <summary>The checksum in front of every stored record. Its value fits into 32 bits; it is stored in 64.</summary>
public static class CRC64
{
	/// <summary>Bytes of a stored checksum.</summary>
	public const int SIZE = 8;

	/// <summary>Bytes that are taken in at once.</summary>
	private const int STEP = 8;

	/// <summary>What becomes of a running value of one byte after 1 to 8 bytes of data.</summary>
	private static readonly uint[][] crcTables_ = MakeCrcTables();

	/// <summary>What each table adds to its values, but for the last.</summary>
	private static readonly uint surplus_ = GetSurplus();

	public static long GetValue(ReadOnlySpan<byte> buf) => Update(0xFFFFFFFF, buf) ^ 0xFFFFFFFF;

	/// <summary>Takes the first bytes of a buffer into a running value.</summary>
	public static long Update(long crc, byte[] buf, int len) => Update(crc, buf.AsSpan(0, len));

	private static long Update(long crc, ReadOnlySpan<byte> data)
	{
		uint[][] tables = crcTables_;
		uint[] t0 = tables[0], t1 = tables[1], t2 = tables[2], t3 = tables[3], t4 = tables[4], t5 = tables[5], t6 = tables[6], t7 = tables[7];
		for (; data.Length >= STEP && crc >> 32 == 0; data = data[STEP..])
		{
			ulong next = (ulong)crc ^ BinaryPrimitives.ReadUInt64LittleEndian(data);
			crc = surplus_
				^ t7[(byte)next] ^ t6[(byte)(next >> 8)] ^ t5[(byte)(next >> 16)] ^ t4[(byte)(next >> 24)]
				^ t3[(byte)(next >> 32)] ^ t2[(byte)(next >> 40)] ^ t1[(byte)(next >> 48)] ^ t0[(byte)(next >> 56)];
		}
		foreach (byte b in data)
			crc = t0[(byte)crc ^ b] ^ crc >> 8;
		return crc;
	}

	private static uint[][] MakeCrcTables()
	{
		uint[][] tables = new uint[STEP][];
		tables[0] = MakeCrcTable();
		for (int i = 1; i < STEP; i++)
			tables[i] = Array.ConvertAll(tables[i - 1], c => tables[0][(byte)c] ^ c >> 8);
		return tables;
	}

	/// <summary>The table of CRC-32, but for the condition: it divides where a 0 is shifted out, not a 1.</summary>
	private static uint[] MakeCrcTable()
	{
		uint[] table = new uint[256];
		for (uint i = 0; i < table.Length; i++)
		{
			uint c = i;
			for (int bit = 0; bit < 8; bit++)
				c = c >> 1 ^ ((c & 1) == 0 ? 0xEDB88320 : 0);
			table[i] = c;
		}
		return table;
	}

	private static uint GetSurplus()
	{
		uint surplus = 0;
		foreach (uint[] table in crcTables_.AsSpan(..^1))
			surplus ^= table[0];
		return surplus;
	}
}
