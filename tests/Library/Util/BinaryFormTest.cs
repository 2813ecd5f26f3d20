/*
 * Fixes the binary form of single values byte by byte, so that stored data stays readable. Most
 * tests write a value, compare the hex text and read the same bytes again. Lengths are ints in
 * front of the data, with -1 for null. The rest shows what happens when data ends early, has an
 * impossible length or is missing altogether.
 */
using System;
using System.IO;
using java.io;
using Xunit;
using zorva.vessa.type;
using zorva.vessa.ui;
using zorva.vessa.util;

namespace Library.Tests.Util;

public class BinaryFormTest
{
	[Fact]
	public void NumbersStartWithTheirHighestByte()
	{
		Check("01", os => StreamUtil.WriteBoolean(os, true), StreamUtil.ReadBoolean, true);
		Check("FF", os => StreamUtil.WriteByte(os, (sbyte)-1), StreamUtil.ReadByte, (sbyte)-1);
		Check("FF", os => StreamUtil.WriteByte(os, (byte)255), StreamUtil.ReadUnsignedByte, (byte)255);
		Check("FFFE", os => StreamUtil.WriteShort(os, (short)-2), StreamUtil.ReadShort, (short)-2);
		Check("FFFE", os => StreamUtil.WriteShort(os, (ushort)65534), StreamUtil.ReadUnsignedShort, (ushort)65534);
		Check("00000001", os => StreamUtil.WriteInt(os, 1), StreamUtil.ReadInt, 1);
		Check("FFFFFFFF", os => StreamUtil.WriteInt(os, uint.MaxValue), StreamUtil.ReadUnsignedInt, uint.MaxValue);
		Check("FFFFFFFFFFFFFFFE", os => StreamUtil.WriteLong(os, -2L), StreamUtil.ReadLong, -2L);
		Check("8000000000000000", os => StreamUtil.WriteLong(os, 1UL << 63), StreamUtil.ReadUnsignedLong, 1UL << 63);
		Check("C0200000", os => StreamUtil.WriteFloat(os, -2.5f), StreamUtil.ReadFloat, -2.5f);
		Check("3FF0000000000000", os => StreamUtil.WriteDouble(os, 1), StreamUtil.ReadDouble, 1.0);
		Assert.Equal(1, StreamUtil.ReadShortLE(Bytes.Of("0100")));
		Assert.Equal(1, StreamUtil.ReadIntLE(Bytes.Of("01000000")));
		Assert.Equal(1, StreamUtil.ReadLongLE(Bytes.Of("0100000000000000")));
		// The old form counts ten-thousandths in an int: 0x2710 is 10000, which is 1.
		Assert.Equal(1, StreamUtil.ReadFloat_iOS_OLD(Bytes.Of("00002710")));
		// Just the byte 01 is true; other numbers aren't.
		Assert.False(StreamUtil.ReadBoolean(Bytes.Of("02")));

		static void Check<T>(string bytes, Action<OutputStream> write, Func<InputStream, T> read, T value)
		{
			Assert.Equal(bytes, Bytes.Written(write));
			Assert.Equal(value, read(Bytes.Of(bytes)));
		}
	}

	[Theory]
	[InlineData(null, "FFFFFFFF")]
	[InlineData("", "00000000")]
	[InlineData("abc", "00000003616263")]
	[InlineData("é", "00000002C3A9")]
	[InlineData("\uFFFDあ🏕", "0000000AEFBFBDE38182F09F8F95")]
	public void TextsComeBack(string? text, string bytes)
	{
		// The length counts UTF-8 bytes, not characters: the last text takes 3 + 3 + 4 = 10. Null
		// and the empty text stay apart as -1 and 0.
		Assert.Equal(bytes, Bytes.Written(os => StreamUtil.WriteString(os, text)));
		Assert.Equal(text, StreamUtil.ReadString(Bytes.Of(bytes)));
	}

	[Fact]
	public void ByteStringsMayHaveTheirLengthInFront()
	{
		Assert.Equal("000000020102", Bytes.Written(os => StreamUtil.Write(os, [1, 2], true)));
		Assert.Equal("0102", Bytes.Written(os => StreamUtil.Write(os, [1, 2])));
		Assert.Equal("FFFFFFFF", Bytes.Written(os => StreamUtil.Write(os, null, true)));
		// With a length in front the third byte is left alone; without one, the next line reads to
		// the end.
		Assert.Equal([1, 2], StreamUtil.Read(Bytes.Of("00000002010203"), true));
		Assert.Equal([1, 2, 3], StreamUtil.Read(Bytes.Of("010203"), false));
		Assert.Empty(StreamUtil.Read(Bytes.Of("")));
		byte[] buffer = [9, 9, 9];
		Assert.Same(buffer, StreamUtil.Read(Bytes.Of("010203"), buffer, 2));
		Assert.Equal([1, 2, 9], buffer);
	}

	[Theory]
	[InlineData("0001", "request[4] read[2]")]
	[InlineData("00000005010203", "request[5] read[3]")]
	[InlineData("7FFFFFFF010203", "request[2147483647] read[3]")]
	public void AnEarlyEndIsToldWithoutTakingMemory(string bytes, string message)
	{
		// Counts what this thread allocates in total, whether or not it is collected meanwhile. A
		// buffer made after the claimed length of 2 GB would break the limit of 1 MiB.
		long before = GC.GetAllocatedBytesForCurrentThread();
		// In the first row the length itself is cut short, so 4 bytes are requested and 2 found.
		EOFException error = Assert.Throws<EOFException>(() => StreamUtil.Read(Bytes.Of(bytes), true));
		Assert.Equal(message, error.Message);
		Assert.InRange(GC.GetAllocatedBytesForCurrentThread() - before, 0, 1 << 20);
	}

	[Fact]
	public void ALengthBelowMinusOneIsDamage()
	{
		InputStream stream = Bytes.Of("FFFFFFFE0102");
		Assert.Throws<InvalidDataException>(() => StreamUtil.ReadString(stream));
		// The four bytes of the length are gone, but nothing behind them has been touched.
		Assert.Equal(2, stream.Available());
	}

	[Fact]
	public void ALongByteStringArrivesWhole()
	{
		byte[] data = new byte[300_000];
		// Random content shows up pieces that are lost, repeated or out of order, which equal
		// bytes would hide.
		new Random(1).NextBytes(data);
		ByteArrayOutputStream stream = new();
		StreamUtil.Write(stream, data, true);
		Assert.Equal(data, StreamUtil.Read(new ByteArrayInputStream(stream.ToByteArray()), true));
	}

	[Fact]
	public void ObjectsStandBehindAByte()
	{
		Assert.Equal("00", Bytes.Written(os => StreamUtil.WriteObject(os, null)));
		Assert.Equal("01000000010000000200000003", Bytes.Written(os => StreamUtil.WriteObject(os, new Point(1, 2, 3))));
		Assert.Equal(new Point(1, 2, 3), StreamUtil.ReadObject<Point>(Bytes.Of("01000000010000000200000003")));
		// A struct can't be null, so the byte 00 gives a present value of zeros; a class gives
		// null.
		Assert.Equal(new Rect(0, 0, 0, 0), StreamUtil.ReadObject<Rect>(Bytes.Of("00")));
		Assert.Null(StreamUtil.ReadObject<Id>(Bytes.Of("00")));

		Id id = new(5);
		// An object passed in is filled and returned. At the end of the data it comes back
		// unchanged, whereas 00 gives null and leaves its number alone.
		Assert.Same(id, StreamUtil.ReadObject(Bytes.Of(""), id));
		Assert.Null(StreamUtil.ReadObject(Bytes.Of("00"), id));
		Assert.Equal(5, id.Value);
		string stored = Bytes.Written(os => StreamUtil.WriteObject(os, new Id(6)));
		Assert.Same(id, StreamUtil.ReadObject(Bytes.Of(stored), id));
		Assert.Equal(6, id.Value);
	}

	[Fact]
	public void NoRowHasTheNumberMinusOne()
	{
		Assert.Equal("FFFFFFFF", Bytes.Written(os => StreamUtil.WriteId<string?>(os, null)));
		Assert.Null(StreamUtil.ReadId<string>(Bytes.Of("FFFFFFFF")));
	}
}
