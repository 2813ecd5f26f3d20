/*
 * Tests the conversion between numbers and bytes, the joining and splitting of halves, Base64 and
 * MD5. A flag chooses the byte order, with true putting the highest byte first. Texts go through
 * UTF-8 before they are encoded.
 */
using System;
using Xunit;
using zorva.vessa.util;

namespace Library.Tests.Util;

public class EncodingTest
{
	[Fact]
	public void NumbersBecomeBytesInEitherOrder()
	{
		Assert.Equal([0, 0, 0, 1], EncodeUtil.IntToByteAry(1, true));
		Assert.Equal([1, 0, 0, 0], EncodeUtil.IntToByteAry(1, false));
		Assert.Equal([0xFF, 0xFE], EncodeUtil.ShortToByteAry((short)-2, true));
		// The number goes to the start of the given array, and the byte behind it stays 9.
		Assert.Equal([0x3F, 0x80, 0, 0, 9], EncodeUtil.FloatToByteAry(1, [9, 9, 9, 9, 9], true));
		Assert.Equal(-2.5, EncodeUtil.ByteAryToDouble(EncodeUtil.DoubleToByteAry(-2.5, true), true));
		Assert.Equal(ulong.MaxValue - 1, EncodeUtil.ByteAryToULong(EncodeUtil.LongToByteAry(-2L, false), false));
		Assert.ThrowsAny<ArgumentException>(() => EncodeUtil.IntToByteAry(1, new byte[3], true));
		Assert.ThrowsAny<ArgumentException>(() => EncodeUtil.ByteAryToInt(new byte[3], true));
	}

	[Fact]
	public void OnlyAnArrayOfTheExactWidthIsTurnedRound()
	{
		byte[] exact = [0x12, 0x34, 0x56, 0x78];
		Assert.Equal(0x12345678, EncodeUtil.ByteAryToInt(exact, true));
		// The bytes are reversed in the caller's own array, so reading it a second time would give
		// another number.
		Assert.Equal([0x78, 0x56, 0x34, 0x12], exact);
		byte[] longer = [0x12, 0x34, 0x56, 0x78, 0x9A];
		Assert.Equal(0x12345678, EncodeUtil.ByteAryToInt(longer, true));
		Assert.Equal([0x12, 0x34, 0x56, 0x78, 0x9A], longer);
	}

	[Fact]
	public void HalvesKeepTheirSigns()
	{
		Assert.Equal(-255, BitUtil.Join((byte)0xFF, (byte)0x01));
		Assert.Equal(-1, BitUtil.Join((sbyte)-1, (sbyte)-1));
		// The low half must not spread its sign: -2 fills just FFFE and leaves 1234 above it
		// intact.
		Assert.Equal(0x1234FFFE, BitUtil.Join((short)0x1234, (short)-2));
		Assert.Equal(0x1_FFFF_FFFE, BitUtil.Join(1, -2));
		Assert.Equal([-2, 0x12], BitUtil.Split(unchecked((short)0xFE12)));
		Assert.Equal([0x1234, -2], BitUtil.Split(0x1234FFFE));
		Assert.Equal([1, -2], BitUtil.Split(0x1_FFFF_FFFE));
		Assert.True(BitUtil.Check(0x10, 0x30));
		Assert.Equal(0x10L, BitUtil.Off(0x30L, 0x20L));
	}

	[Theory]
	[InlineData("", "", "d41d8cd98f00b204e9800998ecf8427e")]
	[InlineData("あ?", "44GCPw==", "c9edd27edf2e5c6989be2bfe61f457ab")]
	public void TextsHaveBase64AndADigest(string text, string base64, string digest)
	{
		byte[] bytes = System.Text.Encoding.UTF8.GetBytes(text);
		Assert.Equal(base64, Base64.Encode(text));
		Assert.Equal(bytes, Base64.Decode(base64));
		Assert.Equal(digest, MD5.GetValue(bytes));
	}

	[Fact]
	public void WhatIsNoBase64GivesNothing()
	{
		// Three characters are no whole group of four, so the result is null.
		Assert.Null(Base64.Decode("44G"));
		Assert.Null(Base64.Decode((string)null!));
		// The cast picks the overload for bytes, which throws on null where the one for texts
		// returns null.
		Assert.Throws<ArgumentNullException>(() => Base64.Decode((byte[])null!));
	}
}
