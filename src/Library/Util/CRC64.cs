using System;

namespace zorva.vessa.util;

/// <summary>The checksum in front of every stored record. Its value fits into 32 bits; it is stored in 64.</summary>
public static class CRC64
{
	/// <summary>Bytes of a stored checksum.</summary>
	public const int SIZE = 8;

	private static readonly long[] crcTable_ = MakeCrcTable();

	public static long GetValue(byte[] buf) => Update(0xFFFFFFFF, buf, buf.Length) ^ 0xFFFFFFFF;

	/// <summary>Takes the first bytes of a buffer into a running value.</summary>
	public static long Update(long crc, byte[] buf, int len)
	{
		foreach (byte b in buf.AsSpan(0, len))
			crc = crcTable_[(byte)crc ^ b] ^ crc >> 8;
		return crc;
	}

	/// <summary>The table of CRC-32, but for the condition: it divides where a 0 is shifted out, not a 1.</summary>
	private static long[] MakeCrcTable()
	{
		long[] table = new long[256];
		for (int i = 0; i < table.Length; i++)
		{
			long c = i;
			for (int bit = 0; bit < 8; bit++)
				c = c >> 1 ^ ((c & 1) == 0 ? 0xEDB88320 : 0);
			table[i] = c;
		}
		return table;
	}
}
