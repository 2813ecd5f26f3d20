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
	/// <summary>Null in a stream that has bytes of its own.</summary>
	protected Stream Wrapped;
	private readonly Stack<int> versionStack_ = new();
	private long mark;

	protected InputStream()
	{
	}

	/// <summary>The version of the record that is being read.</summary>
	public int Version { get; set; }

	public virtual bool CanSeek => Wrapped is { CanSeek: true };

	public virtual long Position
	{
		get => Seekable().Position;
		set => Seekable().Position = value;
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
	public virtual int Read(byte[] b, int off, int len) => Read(b.AsSpan(off, len));

	/// <inheritdoc cref="Read(byte[], int, int)"/>
	public virtual int Read(Span<byte> target)
	{
		int count = 0;
		if (Wrapped != null)
			count = Wrapped.Read(target);
		else
			for (int next; count < target.Length && (next = Read()) >= 0; count++)
				target[count] = (byte)next;
		return count > 0 ? count : -1;
	}

	/// <summary>The next bytes where they lie, if the stream has so many in memory; else nothing.</summary>
	internal virtual ReadOnlySpan<byte> Take(int count) => default;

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
		else if (CanSeek)
			Position = mark;
		else
			throw new IOException("This stream can't go back");
	}

	/// <summary>Reads over bytes and tells how many there were.</summary>
	public virtual long Skip(long cnt)
	{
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

	private Stream Seekable() => Wrapped ?? throw new NotSupportedException();
}
