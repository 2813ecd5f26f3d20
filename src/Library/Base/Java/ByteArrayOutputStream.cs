using System;
using System.IO;
using System.Text;

namespace java.io;

/// <summary>Gathers bytes in memory. It stays usable after it was closed.</summary>
public class ByteArrayOutputStream : OutputStream
{
	public ByteArrayOutputStream() => Wrapped = new MemoryStream();

	public ByteArrayOutputStream(int bufferSize) => Wrapped = new MemoryStream(bufferSize);

	private MemoryStream Buffer => (MemoryStream)Wrapped;

	public long Size() => Buffer.Length;

	public byte[] ToByteArray() => Buffer.ToArray();

	public void Reset() => Wrapped = new MemoryStream();

	public override void Write(ReadOnlySpan<byte> bytes) => Wrapped.Write(bytes);

	public override void Close()
	{
	}

	public override string ToString() => Encoding.UTF8.GetString(Buffer.GetBuffer(), 0, (int)Buffer.Length);
}
