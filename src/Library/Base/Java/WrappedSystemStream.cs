/*
 * Adapts an InputStream or an OutputStream of java.io to the platform's Stream, one direction per
 * instance, since each constructor sets just one of the two properties. Reading, writing and
 * closing pass on to the wrapped stream, while a position counted here serves wherever that stream
 * can't seek. OnMark notes the one earlier place to which such an input can return.
 */
using System;
using System.IO;

namespace java.io;

/// <summary>Lets whatever expects a platform stream use one of this library's.</summary>
public sealed class WrappedSystemStream : Stream
{
	// They only matter for streams that can't tell their position themselves.
	private int position;
	private int markedPosition;

	public WrappedSystemStream(InputStream ist) => InputStream = ist;

	public WrappedSystemStream(OutputStream ost) => OutputStream = ost;

	public InputStream InputStream { get; }

	public OutputStream OutputStream { get; }

	public override bool CanRead => InputStream != null;

	public override bool CanWrite => OutputStream != null;

	public override bool CanSeek => InputStream is { CanSeek: true };

	/// <summary>
	/// Takes what is available as all that remains after the position: at 30 with 70 left, the
	/// length is 100.
	/// </summary>
	public override long Length => CanSeek ? InputStream.Position + InputStream.Available() : throw new NotSupportedException();

	/// <summary>A stream that can't seek may still go back to its mark.</summary>
	public override long Position
	{
		get => CanSeek ? InputStream.Position : position;
		set
		{
			if (CanSeek)
			{
				InputStream.Position = value;
				return;
			}
			// Going to where the stream already is needs neither a mark nor an input.
			if (value == position)
				return;
			if (InputStream == null || value != markedPosition)
				throw new NotSupportedException();
			// Reset comes first, so that the count stays as it was if that throws.
			InputStream.Reset();
			position = markedPosition;
		}
	}

	public void OnMark(int nb)
	{
		markedPosition = position;
		InputStream.Mark(nb);
	}

	public override int Read(byte[] buffer, int offset, int count) => Read(buffer.AsSpan(offset, count));

	public override int Read(Span<byte> buffer)
	{
		// A negative result, the end of the input, becomes 0, which is how a platform stream
		// reports it; it also keeps the count from going back.
		int read = Math.Max(0, InputStream.Read(buffer));
		position += read;
		return read;
	}

	public override int ReadByte()
	{
		int read = InputStream.Read();
		if (read >= 0)
			position++;
		return read;
	}

	public override void Write(byte[] buffer, int offset, int count) => Write(buffer.AsSpan(offset, count));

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
		Position = origin switch
		{
			SeekOrigin.Begin => offset,
			SeekOrigin.Current => Position + offset,
			SeekOrigin.End => Length + offset,
			_ => Position,
		};
		return Position;
	}

	public override void SetLength(long value) => throw new NotSupportedException();

	public override void Flush() => OutputStream?.Flush();

	public override void Close()
	{
		InputStream?.Close();
		OutputStream?.Close();
	}
}
