using System;
using System.Runtime.InteropServices;
using System.Runtime.Intrinsics;
using System.Runtime.Intrinsics.X86;

namespace zorva.vessa.util;

/// <summary>
/// The checksum in front of every stored record. Its value fits into 32 bits; it is stored in 64. Its table divides where
/// a 0 is shifted out, not a 1 as in CRC-32, but that only moves every running value by the same bits.
/// </summary>
public static class CRC64
{
	/// <summary>Bytes of a stored checksum.</summary>
	public const int SIZE = 8;

	private const uint POLYNOMIAL = 0xEDB88320;

	/// <summary>By what a running value differs from that of CRC-32: the one value that bytes of 0 leave as it is.</summary>
	private const uint OFFSET = 0xB6D0FDC0;

	/// <summary>Bytes that are folded into the next as many at once.</summary>
	private const int FOLD = 64;

	private static readonly uint[] crcTable_ = MakeCrcTable();

	/// <summary>Moves the two halves of 16 bytes on by <see cref="FOLD"/> bytes.</summary>
	private static readonly Vector128<ulong> fold_ = Vector128.Create(GetPower(FOLD * 8 + 32), GetPower(FOLD * 8 - 32));

	public static long GetValue(ReadOnlySpan<byte> buf) => Update(uint.MaxValue, buf) ^ uint.MaxValue;

	/// <summary>Takes the first bytes of a buffer into a running value.</summary>
	public static long Update(long crc, byte[] buf, int len) => Update((uint)crc, buf.AsSpan(0, len));

	private static uint Update(uint crc, ReadOnlySpan<byte> data)
	{
		crc ^= OFFSET;
		if (Pclmulqdq.IsSupported && data.Length >= 2 * FOLD)
			crc = Fold(crc, ref data);
		return Divide(crc, data) ^ OFFSET;
	}

	/// <summary>Shortens long data to a few bytes with the same remainder, and leaves the end of it.</summary>
	private static uint Fold(uint crc, ref ReadOnlySpan<byte> data)
	{
		Span<Vector128<ulong>> folded = stackalloc Vector128<ulong>[FOLD / 16];
		data[..FOLD].CopyTo(MemoryMarshal.AsBytes(folded));
		folded[0] ^= Vector128.CreateScalar((ulong)crc);
		for (data = data[FOLD..]; data.Length >= FOLD; data = data[FOLD..])
		{
			ReadOnlySpan<Vector128<ulong>> next = MemoryMarshal.Cast<byte, Vector128<ulong>>(data[..FOLD]);
			for (int i = 0; i < folded.Length; i++)
				folded[i] = Pclmulqdq.CarrylessMultiply(folded[i], fold_, 0x00) ^ Pclmulqdq.CarrylessMultiply(folded[i], fold_, 0x11) ^ next[i];
		}
		return Divide(0, MemoryMarshal.AsBytes(folded));
	}

	private static uint Divide(uint crc, ReadOnlySpan<byte> data)
	{
		foreach (byte b in data)
			crc = crcTable_[(byte)crc ^ b] ^ crc >> 8;
		return crc;
	}

	private static uint[] MakeCrcTable()
	{
		uint[] table = new uint[256];
		for (uint i = 0; i < table.Length; i++)
			table[i] = Shift(i, 8);
		return table;
	}

	/// <summary>The remainder of a power of x, one place higher, as the product of two mirrored numbers needs it.</summary>
	private static ulong GetPower(int exponent) => (ulong)Shift(0x80000000, exponent) << 1;

	private static uint Shift(uint value, int bits)
	{
		for (; bits > 0; bits--)
			value = value >> 1 ^ ((value & 1) == 0 ? 0 : POLYNOMIAL);
		return value;
	}
}
