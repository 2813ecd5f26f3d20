/*
 * Keeps the written bytes at the front of a buffer, with size_ marking where they end. Both writes
 * make room first, and results are built from the first size_ bytes alone, so leftovers behind
 * them never show.
 */
using System;
using System.Text;

namespace java.io;

/// <summary>Gathers bytes in memory. It stays usable after it was closed.</summary>
public class ByteArrayOutputStream : OutputStream
{
	private byte[] buffer_;
	private int size_;

	public ByteArrayOutputStream()
		: this(64)
	{
	}

	public ByteArrayOutputStream(int bufferSize)
	{
		ArgumentOutOfRangeException.ThrowIfNegative(bufferSize);
		buffer_ = new byte[bufferSize];
	}

	public long Size() => size_;

	public byte[] ToByteArray() => Copy(size_);

	/// <summary>Forgets the bytes, but keeps their room.</summary>
	public void Reset() => size_ = 0;

	public override void Write(int b)
	{
		EnsureRoom(1);
		buffer_[size_++] = (byte)b;
	}

	public override void Write(ReadOnlySpan<byte> bytes)
	{
		EnsureRoom(bytes.Length);
		bytes.CopyTo(buffer_.AsSpan(size_));
		size_ += bytes.Length;
	}

	public override string ToString() => Encoding.UTF8.GetString(buffer_, 0, size_);

	private void EnsureRoom(int count)
	{
		if (count > buffer_.Length - size_)
			Grow(checked(size_ + count));
	}

	/// <summary>
	/// Doubling keeps many small writes from copying each time: a full 64 grows to 128 for one more
	/// byte, but to 264 for 200 more.
	/// </summary>
	private void Grow(int least) =>
		buffer_ = Copy((int)Math.Max(least, Math.Min(buffer_.Length * 2L, Array.MaxLength)));

	private byte[] Copy(int length)
	{
		byte[] copy = GC.AllocateUninitializedArray<byte>(length);
		buffer_.AsSpan(0, size_).CopyTo(copy);
		return copy;
	}
}
