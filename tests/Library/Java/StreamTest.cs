/*
 * Checks the java.io streams: reading ranges, marks and versions, typed values in Java's byte
 * order, and the conversions to and from .NET streams. Most tests write or lay out known bytes and
 * read them back through the class in question. Trickle implements nothing but the reading of one
 * byte, so with it the tests reach what InputStream itself does for larger reads, Available and
 * Reset.
 */
using System;
using System.IO;
using java.io;
using Xunit;

namespace Library.Tests.Java;

public class StreamTest
{
	/// <summary>Hands its bytes out one by one and can't go back, as a connection does.</summary>
	private sealed class Trickle(params byte[] bytes) : InputStream
	{
		private int next_;

		public override int Read() => next_ < bytes.Length ? bytes[next_++] : -1;
	}

	[Fact]
	public void ReadsARangeInPlace()
	{
		byte[] data = [0, 1, 2, 3, 4, 5];
		ByteArrayInputStream stream = new(data, 2, 3);
		Assert.Equal(3, stream.Available());
		// Asking for no bytes gives -1 here, even though three are left.
		Assert.Equal(-1, stream.Read(data, 0, 0));
		// The stream reads the caller's array, not a copy, so this change is seen.
		data[3] = 9;
		byte[] read = new byte[5];
		Assert.Equal(3, stream.Read(read, 1, 4));
		Assert.Equal([0, 2, 9, 4, 0], read);
		Assert.Equal(-1, stream.Read());
		// Without a mark, Reset goes back to the start of the range, index 2, not to the start of
		// the array.
		stream.Reset();
		Assert.Equal(2, stream.Read());
		// Marks index 3. The two bytes skipped exceed the limit of 1, but the mark still holds.
		stream.Mark(1);
		Assert.Equal(2, stream.Skip(9));
		stream.Reset();
		Assert.Equal(9, stream.Read());
		// 4 + 3 goes past the six bytes there are.
		Assert.Throws<ArgumentException>(() => new ByteArrayInputStream(data, 4, 3));
	}

	[Fact]
	public void AStreamOfSingleBytesKeepsWhatItReadBeforeTheEnd()
	{
		byte[] read = new byte[4];
		InputStream stream = new Trickle(1, 2);
		// The end after two bytes isn't reported until the next call, or the bytes already read
		// would be lost.
		Assert.Equal(2, stream.Read(read));
		Assert.Equal([1, 2, 0, 0], read);
		Assert.Equal(-1, stream.Read(read));
		Assert.Equal(0, stream.Available());
		Assert.Throws<IOException>(stream.Reset);
	}

	[Fact]
	public void VersionsAreStacked()
	{
		InputStream stream = new ByteArrayInputStream([]);
		stream.PushVersion(3);
		stream.PushVersion(5);
		stream.PopVersion();
		Assert.Equal(3, stream.Version);
		stream.PopVersion();
		Assert.Equal(0, stream.Version);
		stream.Version = 7;
		// Nothing is stacked any more, so this pop leaves the 7 alone.
		stream.PopVersion();
		Assert.Equal(7, stream.Version);
	}

	[Fact]
	public void GathersBytesAlsoAfterItWasClosed()
	{
		ByteArrayOutputStream stream = new(1);
		for (int i = 0; i < 300; i++)
			stream.Write(i);
		stream.Close();
		// Offset 1 and count 2 append the 2 and the 3. Close doesn't stop the stream from taking
		// them.
		stream.Write([1, 2, 3], 1, 2);
		byte[] bytes = stream.ToByteArray();
		Assert.Equal(302, stream.Size());
		Assert.Equal(299 - 256, bytes[299]);
		Assert.Equal([2, 3], bytes[300..]);
		stream.Reset();
		stream.Write("あ"u8.ToArray());
		Assert.Equal("あ", stream.ToString());
	}

	[Fact]
	public void TypedValuesComeBack()
	{
		ByteArrayOutputStream bytes = new();
		DataOutputStream output = new(bytes);
		// Only the lowest 16 bits are written: 2345.
		output.WriteShort(0x12345);
		output.WriteShort(-2);
		output.WriteShort(-2);
		output.WriteBoolean(true);
		output.WriteByte(2);
		output.WriteInt(1);
		output.WriteLong(-1);
		output.WriteFloat(1);
		output.WriteDouble(-2.5);
		// The length counts bytes, 3 + 4 = 7. The emoji takes four bytes as in plain UTF-8, where
		// Java would write its two surrogates as six.
		output.WriteUTF("あ🏕");
		output.WriteUTF("");
		Assert.Equal(
			"2345" + "FFFE" + "FFFE" + "01" + "02" + "00000001" + "FFFFFFFFFFFFFFFF" + "3F800000" + "C004000000000000"
			+ "0007E38182F09F8F95" + "0000",
			Convert.ToHexString(bytes.ToByteArray()));

		DataInputStream input = new(new ByteArrayInputStream(bytes.ToByteArray()));
		Assert.Equal(0x2345, input.ReadChar());
		Assert.Equal(-2, input.ReadShort());
		// The same FFFE as before, now without a sign: 65536 - 2.
		Assert.Equal(65534, input.ReadUnsignedShort());
		Assert.True(input.ReadBoolean());
		// Reads the byte 2: whatever isn't zero is true.
		Assert.True(input.ReadBoolean());
		// 00000001 read from the lowest byte up.
		Assert.Equal(0x01000000, input.ReadIntLE());
		Assert.Equal(-1, input.ReadLong());
		Assert.Equal(1, input.ReadFloat());
		Assert.Equal(-2.5, input.ReadDouble());
		Assert.Equal("あ🏕", input.ReadUTF());
		Assert.Equal("", input.ReadUTF());
		Assert.Equal(0, input.Available());
	}

	[Fact]
	public void MissingBytesAreAnError()
	{
		Assert.ThrowsAny<EndOfStreamException>(() => Data().ReadInt());
		Assert.ThrowsAny<EndOfStreamException>(() => Data().ReadFloat());
		// The first two bytes announce a text of two bytes, but only 41 follows.
		Assert.ThrowsAny<EndOfStreamException>(() => Data().ReadUTF());
		Assert.ThrowsAny<EndOfStreamException>(() => Data().ReadFully(new byte[4]));
		// The length has 16 bits, so 65535 bytes are the most a text can have.
		Assert.Throws<ArgumentException>(() =>
			new DataOutputStream(new ByteArrayOutputStream()).WriteUTF(new string('a', 65536)));

		static DataInputStream Data() => new(new Trickle(0, 2, 0x41));
	}

	[Fact]
	public void PlatformStreamsGoBothWays()
	{
		InputStream stream = new MemoryStream([1, 2, 3, 4]);
		Assert.Equal(1, stream.Read());
		Assert.Equal(3, stream.Available());
		MemoryStream copy = new();
		using (Stream adapter = stream)
		{
			// The adapter goes on where the InputStream stopped, after its first byte.
			Assert.Equal(1, adapter.Position);
			adapter.CopyTo(copy);
			adapter.Seek(-2, SeekOrigin.End);
			Assert.Equal(3, adapter.ReadByte());
		}
		Assert.Equal([2, 3, 4], copy.ToArray());

		using Stream trickle = new Trickle(5, 6);
		// Trickle can't seek, but it can still be copied. Its bytes follow the earlier ones, as
		// copy stands at its end.
		trickle.CopyTo(copy);
		Assert.Equal([2, 3, 4, 5, 6], copy.ToArray());

		OutputStream output = copy;
		output.Write([7, 8]);
		Assert.Equal([2, 3, 4, 5, 6, 7, 8], copy.ToArray());
	}
}
