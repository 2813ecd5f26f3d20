/*
 * Checks the streams that saved data passes through: blocks with a version in front, archives of
 * such blocks, packed bits and a growing list of bytes. OpenRead takes the version from the first
 * four bytes, highest first, and makes it the current one of its VersionCode until the stream is
 * disposed. Blocks can be nested, so they have to be closed from the inside out.
 */
using System;
using System.Linq;
using java.io;
using Xunit;
using zorva.common.ver;
using zorva.vessa.io;
using zorva.vessa.util;

namespace Library.Tests.IO;

public sealed class StreamsTest
{
	[Fact]
	public void ABlockIsReadByItsOwnVersion()
	{
		VersionCode code = new(3);
		using (VersionInputStream old = code.OpenRead([0, 0, 0, 2, 9]))
		{
			Assert.Equal((2, 9), (code, old.Read()));
			using (code.OpenRead([0, 0, 0, 1]))
				Assert.Equal(1, code.Version);
			// The inner block is closed and version 2 holds again, so a block written now gets 2
			// in front, not the application's 3.
			Assert.Equal([0, 0, 0, 2], code.OpenWrite().ToByteArray());
			Assert.Equal(2, new VersionCode(code).Version);
			// The using disposes it a second time. That must not take off another version, or the
			// last check would fail.
			old.Dispose();
		}
		Assert.Equal(3, code.Version);
	}

	[Fact]
	public void ANewerBlockIsRefused()
	{
		VersionCode code = new(3);
		Exception error = Assert.ThrowsAny<Exception>(() => code.OpenRead([0, 0, 0, 4]));
		Assert.EndsWith("データバージョン[4] > アプリバージョン[3]", error.Message);
		// Three bytes are too few for a version. Neither failure may change the current one.
		Assert.Throws<EOFException>(() => code.OpenRead([0, 0, 0]));
		Assert.Equal(3, code.Version);
	}

	[Fact]
	public void AnArchiveHoldsBlocks()
	{
		JarWriter writer = new();
		writer.Add("a", [0, 0, 0, 1, 7]);
		using JarInflater jar = new(writer.ToByteArray());
		VersionCode code = new(1);
		// A missing entry gives null instead of an exception.
		Assert.Null(code.OpenRead(jar, "b"));
		using VersionInputStream stream = code.OpenRead(jar, "a");
		Assert.Equal(7, stream.Read());
	}

	[Theory]
	[InlineData("", "00")]
	[InlineData("101100001", "0D01")]
	[InlineData("11111111", "FF00")]
	public void BitsFillBytesFromTheLowest(string bits, string bytes)
	{
		BitArrayOutputStream output = new();
		foreach (char bit in bits)
			output.Write(bit);
		byte[] packed = output.ToByteArray();
		// The first bit is the lowest: 10110000 is 1 + 4 + 8 = 0D, and the ninth bit opens the
		// next byte. Eight bits already bring a second, empty byte, so there is always one more
		// than the full ones.
		Assert.Equal(bytes, Convert.ToHexString(packed));
		BitArrayInputStream input = new(packed);
		Assert.Equal(bits, string.Concat(Enumerable.Range(0, bits.Length).Select(_ => input.Read())));
		// The bits that fill up the last byte can be read too: after 9 bits of 2 bytes, 7 are
		// left, and Skip stops there.
		Assert.Equal(packed.Length * 8 - bits.Length, input.Skip(100));
		Assert.Equal(-1, input.Read());
	}

	[Fact]
	public void ARangeOfBytesCanBeTaken()
	{
		ByteListOutputStream stream = new();
		for (int i = 0; i < 600; i++)
			stream.Write(i);
		Assert.Equal([250, 251, 252, 253, 254, 255, 0, 1, 2, 3], stream.ToByteArray(250, 10));
		byte[] target = new byte[4];
		// 598 - 512 = 86. The bytes go to the front of the given array, the rest of it stays as it
		// was.
		Assert.Same(target, stream.ToByteArray(598, 2, target));
		Assert.Equal([86, 87, 0, 0], target);
	}
}
