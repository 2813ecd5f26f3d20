using System;
using System.IO;

namespace java.io;

/// <summary>Lets whatever expects a platform stream use one of this library's.</summary>
public sealed class WrappedSystemStream : Stream
{
	private int position;
	private int markedPosition;

	public WrappedSystemStream(InputStream ist) => InputStream = ist;

	public WrappedSystemStream(OutputStream ost) => OutputStream = ost;

	public InputStream InputStream { get; }

	public OutputStream OutputStream { get; }

	public override bool CanRead => InputStream != null;

	public override bool CanWrite => OutputStream != null;

	public override bool CanSeek => true;

	public override long Length => throw new NotSupportedException();

	public override long Position
	{
		get => InputStream is { CanSeek: true } ? InputStream.Position : position;
		set
		{
			if (value == position)
				return;
			if (value == markedPosition)
				InputStream.Reset();
			else if (InputStream is { CanSeek: true })
				InputStream.Position = value;
			else
				throw new NotSupportedException();
		}
	}

	public void OnMark(int nb)
	{
		markedPosition = position;
		InputStream.Mark(nb);
	}

	public override int Read(byte[] buffer, int offset, int count) => Advance(InputStream.Read(buffer, offset, count));

	public override int Read(Span<byte> buffer) => Advance(InputStream.Read(buffer));

	public override int ReadByte()
	{
		int read = InputStream.Read();
		if (read >= 0)
			position++;
		return read;
	}

	public override void Write(byte[] buffer, int offset, int count)
	{
		OutputStream.Write(buffer, offset, count);
		position += count;
	}

	public override void Write(ReadOnlySpan<byte> buffer)
	{
		OutputStream.Write(buffer);
		position += buffer.Length;
	}

	public override void WriteByte(byte value)
	{
		OutputStream.Write(value);
		position++;
	}

	public override long Seek(long offset, SeekOrigin origin)
	{
		if (origin == SeekOrigin.Begin)
			Position = offset;
		else if (origin == SeekOrigin.Current)
			Position += offset;
		else if (origin == SeekOrigin.End)
			Position = Length + offset;
		return Position;
	}

	public override void SetLength(long value) => throw new NotSupportedException();

	public override void Flush() => OutputStream?.Flush();

	public override void Close()
	{
		InputStream?.Close();
		OutputStream?.Close();
	}

	private int Advance(int read)
	{
		position += Math.Max(0, read);
		return Math.Max(0, read);
	}
}
