using System;
using System.Collections.Generic;
using System.IO;

namespace java.io;

/// <summary>
/// Reads bytes, by default from a platform stream. It carries a stack of data versions, which the records of a save
/// push while they are read.
/// </summary>
public class InputStream : IDisposable
{
	protected Stream Wrapped;
	protected long mark;
	private readonly Stack<int> versionStack_ = new();

	protected InputStream()
	{
	}

	public int Version { get; set; }

	public bool CanSeek => Wrapped != null && Wrapped.CanSeek;

	public long Position
	{
		get => Wrapped?.Position ?? throw new NotSupportedException();
		set => (Wrapped ?? throw new NotSupportedException()).Position = value;
	}

	public static InputStream Wrap(Stream stream) => new() { Wrapped = stream };

	public static implicit operator InputStream(Stream stream) => Wrap(stream);

	public static implicit operator Stream(InputStream stream) => stream.GetWrappedStream();

	public Stream GetWrappedStream() => new WrappedSystemStream(this);

	public void PushVersion(int version)
	{
		versionStack_.Push(version);
		Version = version;
	}

	public void PopVersion()
	{
		if (versionStack_.Count == 0)
			return;
		versionStack_.Pop();
		Version = versionStack_.Count == 0 ? 0 : versionStack_.Peek();
	}

	/// <summary>The next byte as 0 to 255, or -1 at the end.</summary>
	public virtual int Read() => Wrapped?.ReadByte() ?? throw new NotImplementedException();

	public virtual int Read(byte[] buf) => Read(buf, 0, buf.Length);

	/// <summary>Reads at least one byte and at most <paramref name="len"/>; -1 at the end, and for a length of 0.</summary>
	public virtual int Read(byte[] b, int off, int len)
	{
		if (Wrapped is WrappedSystemStream adapter)
			return adapter.InputStream.Read(b, off, len);
		if (Wrapped != null)
			return AtEnd(Wrapped.Read(b, off, len));
		int count = 0;
		for (int next; count < len && (next = Read()) >= 0; count++)
			b[off + count] = (byte)next;
		return AtEnd(count);
	}

	/// <summary>The same without an array, for the readers of single values.</summary>
	public virtual int Read(Span<byte> target)
	{
		if (Wrapped is WrappedSystemStream adapter)
			return adapter.InputStream.Read(target);
		if (Wrapped != null)
			return AtEnd(Wrapped.Read(target));
		int count = 0;
		for (int next; count < target.Length && (next = Read()) >= 0; count++)
			target[count] = (byte)next;
		return AtEnd(count);
	}

	/// <summary>Bytes left, as far as the stream can tell without reading; else 0.</summary>
	public virtual long Available()
	{
		if (Wrapped is WrappedSystemStream adapter)
			return adapter.InputStream.Available();
		return CanSeek ? Math.Max(0, Wrapped.Length - Wrapped.Position) : 0;
	}

	public virtual void Mark(int readlimit)
	{
		if (Wrapped is WrappedSystemStream adapter)
			adapter.InputStream.Mark(readlimit);
		else
			mark = Position;
	}

	public virtual bool MarkSupported() =>
		Wrapped is WrappedSystemStream adapter ? adapter.InputStream.MarkSupported() : CanSeek;

	/// <summary>Back to the mark, or to the start without one.</summary>
	public virtual void Reset()
	{
		if (Wrapped is WrappedSystemStream adapter)
			adapter.InputStream.Reset();
		else if (Wrapped != null)
			Wrapped.Position = mark;
		else
			throw new IOException();
	}

	/// <summary>Reads over bytes and tells how many there were.</summary>
	public virtual long Skip(long cnt)
	{
		if (Wrapped is WrappedSystemStream adapter)
			return adapter.InputStream.Skip(cnt);
		long skipped = 0;
		while (skipped < cnt && Read() >= 0)
			skipped++;
		return skipped;
	}

	public virtual void Close() => Wrapped?.Close();

	public virtual void Dispose()
	{
		Close();
		GC.SuppressFinalize(this);
	}

	private protected static int AtEnd(int count) => count < 1 ? -1 : count;
}
