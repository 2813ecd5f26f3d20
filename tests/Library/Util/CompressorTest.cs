/*
 * Tests a compressor that packs bytes into codes of varying length, with the tree of codes stored
 * alongside. The four bytes in front count the bits in use: 0x24 is 36 of the 40 that follow for
 * abc. Fixed samples guard the format, random data the round trip, and damaged data must end in an
 * exception instead of a loop.
 */
using System;
using System.Linq;
using System.Text;
using System.Threading.Tasks;
using Xunit;
using zorva.vessa.util;

namespace Library.Tests.Util;

public class CompressorTest
{
	[Theory]
	[InlineData("abc", "000000241473CCB008")]
	[InlineData("aab", "00000017862946")]
	[InlineData("aaa", "00000017861906")]
	[InlineData("abracadabra", "0000004C28C731C91433AC48B908")]
	public void ThePackedBytesAreFixed(string text, string packed)
	{
		Assert.Equal(packed, Convert.ToHexString(Compressor.Compress(Encoding.ASCII.GetBytes(text))));
		Assert.Equal(text, Encoding.ASCII.GetString(Compressor.Expand(Convert.FromHexString(packed))));
	}

	[Fact]
	public void AnyDataComesBackFromAnyThread()
	{
		byte[] none = [];
		// Empty input passes through both ways as the same array.
		Assert.Same(none, Compressor.Expand(Compressor.Compress(none)));
		Assert.Null(Compressor.Compress(null));
		// Many threads work at once, so calls must not share any working state.
		Parallel.For(0, 50, seed =>
		{
			Random random = new(seed);
			byte[] data = new byte[256 + seed * 100];
			random.NextBytes(data);
			// The lower the number, the more often it comes: long codes beside short ones.
			data = [.. Enumerable.Range(0, 256).Select(i => (byte)i), .. data.Select(b => (byte)(b >> b % 8))];
			Assert.Equal(data, Compressor.Expand(Compressor.Compress(data)));
		});
	}

	[Theory]
	[InlineData("0000")]
	[InlineData("00000024147300")]
	[InlineData("7FFFFFFF1473CCB008")]
	// A single leaf would be read for ever, and so would a code whose right side is missing.
	[InlineData("7FFFFFFF4302")]
	[InlineData("0000001026FFFFFF")]
	public void DamagedDataIsAnError(string packed) =>
		Assert.ThrowsAny<Exception>(() => Compressor.Expand(Convert.FromHexString(packed)));

	[Fact]
	public void AnEndlessTreeIsAnError()
	{
		// The head claims 0xFF00 bits and zeros follow. Exhausting the stack would end the
		// process, so the depth needs to fail with an exception.
		byte[] packed = new byte[100_000];
		packed[2] = 0xFF;
		Assert.ThrowsAny<Exception>(() => Compressor.Expand(packed));
	}
}
