using System;
using java.io;

namespace zorva.vessa.io;

/// <summary>Gathers bytes in memory and hands out any range of them.</summary>
public class ByteListOutputStream : ByteArrayOutputStream
{
	public byte[] ToByteArray(int index, int length) => ToByteArray(index, length, null);

	/// <param name="index">The first byte.</param>
	/// <param name="length">How many.</param>
	/// <param name="dst">Takes them from its start and is returned; null for a new array.</param>
	public byte[] ToByteArray(int index, int length, byte[] dst)
	{
		dst ??= new byte[length];
		ToByteArray().AsSpan(index, length).CopyTo(dst);
		return dst;
	}
}
