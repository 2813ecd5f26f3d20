using System;
using System.IO;
using System.Text;
using zorva.common.cfg;
using zorva.vessa.util;

namespace java.io;

/// <summary>Reads typed values, most significant byte first. It ends with the stream that it reads from.</summary>
public class DataInputStream : InputStream
{
	public DataInputStream(InputStream stream) => Wrapped = new WrappedSystemStream(stream);

	/// <summary>Turns an array round in place.</summary>
	public static void Reverse(byte[] data) => Array.Reverse(data);

	/// <summary>True for every byte but 0.</summary>
	public bool ReadBoolean() => ReadUnsignedByte() != 0;

	public sbyte ReadByte() => StreamUtil.ReadByte(this);

	public int ReadUnsignedByte() => StreamUtil.ReadUnsignedByte(this);

	public char ReadChar() => (char)ReadUnsignedShort();

	public short ReadShort() => StreamUtil.ReadShort(this);

	public int ReadUnsignedShort() => StreamUtil.ReadUnsignedShort(this);

	public int ReadInt() => StreamUtil.ReadInt(this);

	public int ReadIntLE() => StreamUtil.ReadIntLE(this);

	public long ReadLong() => StreamUtil.ReadLong(this);

	public float ReadFloat() => StreamUtil.ReadFloat(this);

	public double ReadDouble() => StreamUtil.ReadDouble(this);

	/// <summary>A text of at most 65,535 bytes.</summary>
	public string ReadUTF()
	{
		string text = Encoding.UTF8.GetString(StreamUtil.Read(this, ReadUnsignedShort()));
		return Config.SAVEDATA_LOCALIZE ? StreamUtil.ReadTranslate(text) : text;
	}

	public long SkipBytes(long n) => Skip(n);

	/// <summary>Fills the array, or fails with an <see cref="EndOfStreamException"/>.</summary>
	public void ReadFully(byte[] b) => ReadFully(b, 0, b.Length);

	/// <inheritdoc cref="ReadFully(byte[])"/>
	public void ReadFully(byte[] b, int off, int len) => StreamUtil.ReadExactly(this, b.AsSpan(off, len));
}
