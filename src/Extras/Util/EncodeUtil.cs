using System;
using System.Buffers.Binary;

namespace zorva.vessa.util;

/// <summary>Numbers as bytes: the most significant first with the endian flag, else the least significant.</summary>
public static class EncodeUtil
{
	public static byte[] DoubleToByteAry(double data, bool endian) => DoubleToByteAry(data, new byte[8], endian);

	public static byte[] DoubleToByteAry(double data, byte[] buffer, bool endian) =>
		LongToByteAry(BitConverter.DoubleToInt64Bits(data), buffer, endian);

	public static byte[] FloatToByteAry(float data, bool endian) => FloatToByteAry(data, new byte[4], endian);

	public static byte[] FloatToByteAry(float data, byte[] buffer, bool endian) =>
		IntToByteAry(BitConverter.SingleToInt32Bits(data), buffer, endian);

	public static byte[] LongToByteAry(long data, bool endian) => LongToByteAry(data, new byte[8], endian);

	public static byte[] LongToByteAry(ulong data, bool endian) => LongToByteAry((long)data, endian);

	public static byte[] LongToByteAry(long data, byte[] buffer, bool endian)
	{
		if (endian)
			BinaryPrimitives.WriteInt64BigEndian(buffer, data);
		else
			BinaryPrimitives.WriteInt64LittleEndian(buffer, data);
		return buffer;
	}

	public static byte[] LongToByteAry(ulong data, byte[] buffer, bool endian) => LongToByteAry((long)data, buffer, endian);

	public static byte[] IntToByteAry(int data, bool endian) => IntToByteAry(data, new byte[4], endian);

	public static byte[] IntToByteAry(uint data, bool endian) => IntToByteAry((int)data, endian);

	public static byte[] IntToByteAry(int data, byte[] buffer, bool endian)
	{
		if (endian)
			BinaryPrimitives.WriteInt32BigEndian(buffer, data);
		else
			BinaryPrimitives.WriteInt32LittleEndian(buffer, data);
		return buffer;
	}

	public static byte[] IntToByteAry(uint data, byte[] buffer, bool endian) => IntToByteAry((int)data, buffer, endian);

	public static byte[] ShortToByteAry(short data, bool endian) => ShortToByteAry(data, new byte[2], endian);

	public static byte[] ShortToByteAry(ushort data, bool endian) => ShortToByteAry((short)data, endian);

	public static byte[] ShortToByteAry(short data, byte[] buffer, bool endian)
	{
		if (endian)
			BinaryPrimitives.WriteInt16BigEndian(buffer, data);
		else
			BinaryPrimitives.WriteInt16LittleEndian(buffer, data);
		return buffer;
	}

	public static byte[] ShortToByteAry(ushort data, byte[] buffer, bool endian) =>
		ShortToByteAry((short)data, buffer, endian);

	public static double ByteAryToDouble(byte[] data, bool endian) =>
		BitConverter.Int64BitsToDouble(ByteAryToLong(data, endian));

	public static float ByteAryToFloat(byte[] data, bool endian) =>
		BitConverter.Int32BitsToSingle(ByteAryToInt(data, endian));

	public static long ByteAryToLong(byte[] data, bool endian) =>
		BitConverter.ToInt64(endian ? ConvertEndian(data, 8) : data, 0);

	public static ulong ByteAryToULong(byte[] data, bool endian) => (ulong)ByteAryToLong(data, endian);

	public static int ByteAryToInt(byte[] data, bool endian) =>
		BitConverter.ToInt32(endian ? ConvertEndian(data, 4) : data, 0);

	public static uint ByteAryToUInt(byte[] data, bool endian) => (uint)ByteAryToInt(data, endian);

	public static short ByteAryToShort(byte[] data, bool endian) =>
		BitConverter.ToInt16(endian ? ConvertEndian(data, 2) : data, 0);

	public static ushort ByteAryToUShort(byte[] data, bool endian) => (ushort)ByteAryToShort(data, endian);

	/// <summary>
	/// The first bytes in the other order. An array of exactly that length is turned round itself, a longer one is left
	/// alone; so the readers above turn an array of exactly their width too.
	/// </summary>
	public static byte[] ConvertEndian(byte[] data, int length)
	{
		if (!BitConverter.IsLittleEndian)
			return data;
		byte[] turned = data.Length == length ? data : data[..length];
		Array.Reverse(turned);
		return turned;
	}
}
