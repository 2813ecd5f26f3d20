/*
 * Decodes numbers, and UTF-8 text behind a 16-bit byte count, from another stream. Values of
 * several bytes fill a small buffer through ReadFully and are then put together; floating-point
 * ones reuse the bits of an integer of their size. Data that ends within a value throws, and the
 * bytes read until then stay consumed.
 */
using System;
using System.Buffers.Binary;
using System.IO;
using System.Text;
using zorva.common.cfg;
using zorva.vessa.util;

namespace java.io;

/// <summary>Reads typed values, most significant byte first.</summary>
public class DataInputStream : InputStream
{
	/// <summary>
	/// The adapter is what the base class looks for to pass Available, Mark and Reset on to the
	/// inner stream.
	/// </summary>
	public DataInputStream(InputStream stream) => Wrapped = new WrappedSystemStream(stream);

	public static void Reverse(byte[] data) => Array.Reverse(data);

	/// <summary>True for every byte but 0.</summary>
	public bool ReadBoolean() => ReadUnsignedByte() != 0;

	public sbyte ReadByte() => (sbyte)ReadUnsignedByte();

	public int ReadUnsignedByte()
	{
		int read = Read();
		return read >= 0 ? read : throw new EndOfStreamException();
	}

	public char ReadChar() => (char)ReadUnsignedShort();

	public short ReadShort() => (short)ReadUnsignedShort();

	public int ReadUnsignedShort()
	{
		Span<byte> bytes = stackalloc byte[2];
		ReadFully(bytes);
		return BinaryPrimitives.ReadUInt16BigEndian(bytes);
	}

	public int ReadInt()
	{
		Span<byte> bytes = stackalloc byte[4];
		ReadFully(bytes);
		return BinaryPrimitives.ReadInt32BigEndian(bytes);
	}

	/// <summary>
	/// The bytes 01 00 00 00 first read as 0x01000000 and become 1 when swapped.
	/// </summary>
	public int ReadIntLE() => BinaryPrimitives.ReverseEndianness(ReadInt());

	public long ReadLong()
	{
		Span<byte> bytes = stackalloc byte[8];
		ReadFully(bytes);
		return BinaryPrimitives.ReadInt64BigEndian(bytes);
	}

	public float ReadFloat() => BitConverter.Int32BitsToSingle(ReadInt());

	public double ReadDouble() => BitConverter.Int64BitsToDouble(ReadLong());

	/// <summary>A text of at most 65,535 bytes.</summary>
	public string ReadUTF()
	{
		byte[] bytes = new byte[ReadUnsignedShort()];
		ReadFully(bytes);
		string text = Encoding.UTF8.GetString(bytes);
		return Config.SAVEDATA_LOCALIZE ? StreamUtil.ReadTranslate(text) : text;
	}

	public long SkipBytes(long n) => Skip(n);

	public void ReadFully(byte[] b) => ReadFully(b.AsSpan());

	public void ReadFully(byte[] b, int off, int len) => ReadFully(b.AsSpan(off, len));

	private void ReadFully(Span<byte> target)
	{
		// An empty target must not reach Read, which would give -1 for it and make an empty text
		// look like the end.
		while (target.Length > 0)
		{
			int read = Read(target);
			if (read < 0)
				throw new EndOfStreamException();
			target = target[read..];
		}
	}
}
