/*
 * Encodes values in the layout that DataInputStream decodes. Nothing in the output tells the type
 * of a value, so a reader must ask for the same types in the same order. Numbers go through a
 * small buffer in one write.
 */
using System;
using System.Buffers.Binary;
using System.Text;
using zorva.common.cfg;
using zorva.vessa.util;

namespace java.io;

/// <summary>Writes typed values, most significant byte first.</summary>
public class DataOutputStream : OutputStream
{
	public DataOutputStream(OutputStream stream) => Wrapped = new WrappedSystemStream(stream);

	public static void Reverse(byte[] data) => Array.Reverse(data);

	public void WriteBoolean(bool v) => Write(v ? 1 : 0);

	public void WriteByte(int v) => Write(v);

	public void WriteChar(int v) => WriteShort(v);

	public void WriteUnsignedShort(int v) => WriteShort(v);

	/// <summary>
	/// Only the low 16 bits are kept, which lets it serve chars and unsigned values too: 65535 and
	/// -1 give the same bytes.
	/// </summary>
	public void WriteShort(int v)
	{
		Span<byte> bytes = stackalloc byte[2];
		BinaryPrimitives.WriteInt16BigEndian(bytes, (short)v);
		Write(bytes);
	}

	public void WriteInt(int v)
	{
		Span<byte> bytes = stackalloc byte[4];
		BinaryPrimitives.WriteInt32BigEndian(bytes, v);
		Write(bytes);
	}

	public void WriteLong(long v)
	{
		Span<byte> bytes = stackalloc byte[8];
		BinaryPrimitives.WriteInt64BigEndian(bytes, v);
		Write(bytes);
	}

	public void WriteFloat(float v) => WriteInt(BitConverter.SingleToInt32Bits(v));

	public void WriteDouble(double v) => WriteLong(BitConverter.DoubleToInt64Bits(v));

	/// <summary>Refuses a text whose length the 16-bit count cannot hold.</summary>
	public void WriteUTF(string str)
	{
		if (Config.SAVEDATA_LOCALIZE)
			StreamUtil.WriteTranslate(str);
		byte[] bytes = Encoding.UTF8.GetBytes(str);
		if (bytes.Length > ushort.MaxValue)
			throw new ArgumentException($"A text of {bytes.Length} bytes is too long to write");
		// A length of 40000 goes out as 9C 40, which ReadUnsignedShort reads back as 40000.
		WriteShort(bytes.Length);
		Write(bytes);
	}
}
