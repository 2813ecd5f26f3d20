/*
 * Serves bytes straight from the caller's array, so later changes to that array show up in what is
 * read. A single position drives Read, the block read and Take. It may be set past the end, where
 * reads give -1 and Available gives 0.
 */
using System;

namespace java.io;

/// <summary>Reads an array, or a range of one, in place. Positions count from the start of the range.</summary>
public class ByteArrayInputStream : InputStream
{
	private readonly ArraySegment<byte> data_;
	private int position_;

	public ByteArrayInputStream(byte[] data)
		: this(data, 0, data.Length)
	{
	}

	public ByteArrayInputStream(byte[] data, int off, int len) => data_ = new ArraySegment<byte>(data, off, len);

	public override bool CanSeek => true;

	public override long Position
	{
		get => position_;
		set
		{
			ArgumentOutOfRangeException.ThrowIfNegative(value);
			position_ = checked((int)value);
		}
	}

	public override int Read() => position_ < data_.Count ? data_[position_++] : -1;

	public override int Read(Span<byte> target)
	{
		int count = Math.Min(target.Length, data_.Count - position_);
		if (count <= 0)
			return -1;
		data_.AsSpan(position_, count).CopyTo(target);
		position_ += count;
		return count;
	}

	internal override ReadOnlySpan<byte> Take(int count)
	{
		// The position stays put on a refusal, so the caller can still read what is left.
		if (count > data_.Count - position_)
			return default;
		position_ += count;
		return data_.AsSpan(position_ - count, count);
	}

	public override long Available() => Math.Max(0, data_.Count - position_);
}
