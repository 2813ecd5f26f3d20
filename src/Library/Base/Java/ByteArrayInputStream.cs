using System;
using System.IO;

namespace java.io;

/// <summary>Reads an array, or a range of one, in place.</summary>
public class ByteArrayInputStream : InputStream
{
	public ByteArrayInputStream(byte[] data)
		: this(data, 0, data.Length)
	{
	}

	public ByteArrayInputStream(byte[] data, int off, int len) => Wrapped = new MemoryStream(data, off, len, writable: false);

	public override int Read(Span<byte> target) => AtEnd(Wrapped.Read(target));
}
