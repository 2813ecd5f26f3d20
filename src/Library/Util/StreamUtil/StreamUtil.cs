using System;
using System.Buffers.Binary;
using System.IO;
using System.Runtime.InteropServices;
using System.Text;
using java.io;
using zorva.common.cfg;
using zorva.vessa.ui;

namespace zorva.vessa.util;

/// <summary>
/// The one binary form of all that is saved, packed or transferred: values one after the other, most significant byte
/// first, without tags or padding.
/// </summary>
public static partial class StreamUtil
{
	// Lengths may come from damaged data, so memory is only taken as bytes really arrive.
	private const int FIRST_BUFFER = 1 << 16;

	/// <summary>Exactly so many bytes; null for -1.</summary>
	public static byte[] Read(InputStream stream, int size)
	{
		if (size == -1)
			return null;
		if (size < 0)
			throw new InvalidDataException($"A length of {size} bytes can't be read");
		if (stream.Take(size) is { Length: > 0 } whole)
			return whole.ToArray();
		byte[] buffer = new byte[Math.Min(size, FIRST_BUFFER)];
		for (int got = 0; got < size;)
		{
			if (got == buffer.Length)
				Array.Resize(ref buffer, (int)Math.Min(size, buffer.Length * 2L));
			int read = stream.Read(buffer, got, buffer.Length - got);
			if (read < 0)
				throw EndOfData(size, got);
			got += read;
		}
		return buffer;
	}

	/// <summary>Fills the start of a buffer and returns it; null for -1.</summary>
	public static byte[] Read(InputStream stream, byte[] buf, int size)
	{
		if (size == -1)
			return null;
		if (size > 0)
			ReadExactly(stream, buf.AsSpan(0, size));
		return buf;
	}

	/// <summary>A byte string with its length in front, or the rest of the stream.</summary>
	public static byte[] Read(InputStream stream, bool size) => size ? Read(stream, ReadInt(stream)) : Read(stream);

	/// <summary>The rest of the stream.</summary>
	public static byte[] Read(InputStream stream)
	{
		if (stream is ByteArrayInputStream array)
			return array.Take((int)array.Available()).ToArray();
		ByteArrayOutputStream all = new();
		byte[] buffer = new byte[1024];
		for (int read; (read = stream.Read(buffer)) >= 0;)
			all.Write(buffer, 0, read);
		return all.ToByteArray();
	}

	/// <summary>A byte string, with its length in front if <paramref name="size"/>; only then it may be null.</summary>
	public static void Write(OutputStream os, byte[] data, bool size)
	{
		if (size)
			WriteInt(os, data == null ? -1 : data.Length);
		if (data != null || !size)
			os.Write(data);
	}

	public static void Write(OutputStream os, byte[] data) => Write(os, data, false);

	public static sbyte ReadByte(InputStream stream) => (sbyte)ReadUnsignedByte(stream);

	public static byte ReadUnsignedByte(InputStream stream)
	{
		int read = stream.Read();
		return read >= 0 ? (byte)read : throw EndOfData(1, 0);
	}

	/// <summary>True only for the byte 1.</summary>
	public static bool ReadBoolean(InputStream stream) => ReadUnsignedByte(stream) == 1;

	public static short ReadShort(InputStream stream)
	{
		short room = 0;
		return BinaryPrimitives.ReadInt16BigEndian(Next(stream, AsBytes(ref room)));
	}

	public static ushort ReadUnsignedShort(InputStream stream) => (ushort)ReadShort(stream);

	public static short ReadShortLE(InputStream stream) => BinaryPrimitives.ReverseEndianness(ReadShort(stream));

	public static int ReadInt(InputStream stream)
	{
		int room = 0;
		return BinaryPrimitives.ReadInt32BigEndian(Next(stream, AsBytes(ref room)));
	}

	public static uint ReadUnsignedInt(InputStream stream) => (uint)ReadInt(stream);

	public static int ReadIntLE(InputStream stream) => BinaryPrimitives.ReverseEndianness(ReadInt(stream));

	public static long ReadLong(InputStream stream)
	{
		long room = 0;
		return BinaryPrimitives.ReadInt64BigEndian(Next(stream, AsBytes(ref room)));
	}

	public static ulong ReadUnsignedLong(InputStream stream) => (ulong)ReadLong(stream);

	public static long ReadLongLE(InputStream stream) => BinaryPrimitives.ReverseEndianness(ReadLong(stream));

	public static float ReadFloat(InputStream stream) => BitConverter.Int32BitsToSingle(ReadInt(stream));

	/// <summary>The form of old saves: ten-thousandths.</summary>
	public static float ReadFloat_iOS_OLD(InputStream stream) => ReadInt(stream) / 10000f;

	public static double ReadDouble(InputStream stream) => BitConverter.Int64BitsToDouble(ReadLong(stream));

	public static void WriteByte(OutputStream os, sbyte data) => os.Write(data);

	public static void WriteByte(OutputStream os, byte data) => os.Write(data);

	public static void WriteBoolean(OutputStream os, bool data) => os.Write(data ? 1 : 0);

	public static void WriteShort(OutputStream os, short data)
	{
		Span<byte> bytes = AsBytes(ref data);
		BinaryPrimitives.WriteInt16BigEndian(bytes, data);
		os.Write(bytes);
	}

	public static void WriteShort(OutputStream os, ushort data) => WriteShort(os, (short)data);

	public static void WriteInt(OutputStream os, int data)
	{
		Span<byte> bytes = AsBytes(ref data);
		BinaryPrimitives.WriteInt32BigEndian(bytes, data);
		os.Write(bytes);
	}

	public static void WriteInt(OutputStream os, uint data) => WriteInt(os, (int)data);

	public static void WriteLong(OutputStream os, long data)
	{
		Span<byte> bytes = AsBytes(ref data);
		BinaryPrimitives.WriteInt64BigEndian(bytes, data);
		os.Write(bytes);
	}

	public static void WriteLong(OutputStream os, ulong data) => WriteLong(os, (long)data);

	public static void WriteFloat(OutputStream os, float data) => WriteInt(os, BitConverter.SingleToInt32Bits(data));

	public static void WriteDouble(OutputStream os, double data) => WriteLong(os, BitConverter.DoubleToInt64Bits(data));

	/// <summary>A text or null.</summary>
	public static void WriteString(OutputStream os, string data)
	{
		if (Config.SAVEDATA_LOCALIZE)
			WriteTranslate(data);
		Write(os, data == null ? null : Encoding.UTF8.GetBytes(data), true);
	}

	public static string ReadString(InputStream stream)
	{
		byte[] bytes = Read(stream, true);
		if (bytes == null)
			return null;
		string text = StringUtil.GetString(bytes);
		return Config.SAVEDATA_LOCALIZE ? ReadTranslate(text) : text;
	}

	/// <summary>A row of a data table by its number; -1 for none.</summary>
	public static void WriteId<T>(OutputStream os, T data)
		where T : class =>
		WriteInt(os, data == null ? -1 : IApplication.GetCurrentApp().GetCommonControl().ToId(data));

	public static T ReadId<T>(InputStream stream)
		where T : class
	{
		int id = ReadInt(stream);
		return id == -1 ? null : IApplication.GetCurrentApp().GetCommonControl().FromId<T>(id);
	}

	internal static void ReadExactly(InputStream stream, Span<byte> target)
	{
		for (int got = 0; got < target.Length;)
		{
			int read = stream.Read(target[got..]);
			if (read < 0)
				throw EndOfData(target.Length, got);
			got += read;
		}
	}

	private static ReadOnlySpan<byte> Next(InputStream stream, Span<byte> room)
	{
		ReadOnlySpan<byte> held = stream.Take(room.Length);
		if (!held.IsEmpty)
			return held;
		ReadExactly(stream, room);
		return room;
	}

	// Numbers pass through their own memory: an array on the stack would cost three times as much.
	private static Span<byte> AsBytes<T>(ref T data)
		where T : unmanaged =>
		MemoryMarshal.AsBytes(new Span<T>(ref data));

	private static EOFException EndOfData(int size, int got) => new($"request[{size}] read[{got}]");
}
