using System;
using System.Text;
using zorva.common.cfg;
using zorva.vessa.util;

namespace java.io;

/// <summary>Writes typed values, most significant byte first. It ends with the stream that it writes to.</summary>
public class DataOutputStream : OutputStream
{
	public DataOutputStream(OutputStream stream) => Wrapped = new WrappedSystemStream(stream);

	/// <summary>Turns an array round in place.</summary>
	public static void Reverse(byte[] data) => Array.Reverse(data);

	public void WriteBoolean(bool v) => Write(v ? 1 : 0);

	public void WriteByte(int v) => Write(v);

	public void WriteChar(int v) => WriteShort(v);

	public void WriteUnsignedShort(int v) => WriteShort(v);

	public void WriteShort(int v) => StreamUtil.WriteShort(this, (short)v);

	public void WriteInt(int v) => StreamUtil.WriteInt(this, v);

	public void WriteLong(long v) => StreamUtil.WriteLong(this, v);

	public void WriteFloat(float v) => StreamUtil.WriteFloat(this, v);

	public void WriteDouble(double v) => StreamUtil.WriteDouble(this, v);

	/// <summary>Refuses a text whose length the 16-bit count can't hold.</summary>
	public void WriteUTF(string str)
	{
		if (Config.SAVEDATA_LOCALIZE)
			StreamUtil.WriteTranslate(str);
		byte[] bytes = Encoding.UTF8.GetBytes(str);
		if (bytes.Length > ushort.MaxValue)
			throw new ArgumentException($"A text of {bytes.Length} bytes is too long to write");
		WriteShort(bytes.Length);
		Write(bytes);
	}
}
