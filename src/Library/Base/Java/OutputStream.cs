/*
 * Offers byte output either over a platform stream or from a subclass that supplies its own
 * Write(int). The array overloads end in the span overload, which uses Wrapped or else calls
 * Write(int) for each byte.
 */
using System;
using System.IO;

namespace java.io;

/// <summary>Writes bytes, by default to a platform stream.</summary>
public class OutputStream : IDisposable
{
	/// <summary>Null in a stream that keeps its bytes itself.</summary>
	protected Stream Wrapped;

	protected OutputStream()
	{
	}

	public static OutputStream Wrap(Stream stream) => new() { Wrapped = stream };

	public static implicit operator OutputStream(Stream stream) => Wrap(stream);

	/// <summary>
	/// Gives an adapter around this object, not Wrapped itself, so overridden methods can still
	/// take part.
	/// </summary>
	public static implicit operator Stream(OutputStream stream) => stream.GetWrappedStream();

	public Stream GetWrappedStream() => new WrappedSystemStream(this);

	/// <summary>Writes the low 8 bits.</summary>
	public virtual void Write(int b) => (Wrapped ?? throw new NotImplementedException()).WriteByte((byte)b);

	public virtual void Write(byte[] b) => Write(b, 0, b.Length);

	public virtual void Write(byte[] b, int offset, int len) => Write(b.AsSpan(offset, len));

	public virtual void Write(ReadOnlySpan<byte> bytes)
	{
		if (Wrapped != null)
			Wrapped.Write(bytes);
		else
			foreach (byte b in bytes)
				Write(b);
	}

	public virtual void Flush() => Wrapped?.Flush();

	public virtual void Close() => Wrapped?.Close();

	/// <summary>
	/// Goes through Close, so a subclass need only override that.
	/// </summary>
	public virtual void Dispose()
	{
		Close();
		GC.SuppressFinalize(this);
	}
}
