/*
 * Pins down how bytes, numbers and characters become text in JString and the string extensions.
 * Shift_JIS must give exact characters, including NUL where a code has none, while other encodings
 * are found by name and UTF-8 applies without one. The remaining tests compare small calls with
 * fixed results, mainly where an index, a null or a length lies at an edge.
 */
using System;
using java.lang;
using Xunit;

namespace Library.Tests.Java;

public class TextTest
{
	/// <summary>
	/// A pair without a character becomes one NUL: 8540. ED starts no pair, so it gives a NUL of
	/// its own and 40 is read as @. 5C and 7E stay backslash and tilde.
	/// </summary>
	[Theory]
	[InlineData("82A0", "あ")]
	[InlineData("B15C7E", "ｱ\\~")]
	[InlineData("815F81608161817C8191819281CA", "＼～∥－￠￡￢")]
	[InlineData("874087908145", "①≒・")]
	[InlineData("889FEAA4", "亜熙")]
	[InlineData("8540", "\0")]
	[InlineData("ED40", "\0@")]
	[InlineData("0080A0FF", "\0\0\0\0")]
	public void ShiftJisHasOneCharacterForEachCode(string bytes, string text) =>
		Assert.Equal(text, JString.New(Convert.FromHexString(bytes), "shift_jis"));

	[Fact]
	public void ShiftJisFailsAtACutPair()
	{
		// 81 needs a second byte, and there is none. In the next call it lies behind the range of
		// two bytes and isn't looked at.
		Assert.Throws<IndexOutOfRangeException>(() => JString.New([0x41, 0x81], "Shift_JIS"));
		Assert.Equal("あ", JString.New([0x41, 0x82, 0xA0, 0x81], 1, 2, "Shift_JIS"));
	}

	/// <summary>
	/// Only the whole mark of three bytes is dropped; a cut one turns into a single replacement
	/// character.
	/// </summary>
	[Theory]
	[InlineData("EFBBBF41", "A")]
	[InlineData("EFBBBF", "")]
	[InlineData("EFBB", "\uFFFD")]
	[InlineData("E38182F09F8F95", "あ🏕")]
	public void Utf8LosesItsMark(string hex, string text)
	{
		byte[] bytes = Convert.FromHexString(hex);
		Assert.Equal(text, JString.New(bytes));
		Assert.Equal(text, JString.New(bytes, "utf-8"));
	}

	[Fact]
	public void OtherEncodingsGoByTheirName()
	{
		Assert.Equal("é", JString.New([0xE9], "iso-8859-1"));
		Assert.Equal([0x82, 0xA0], "あ".GetBytes("Shift_JIS"));
		// An unknown name is an error, with no falling back to UTF-8.
		Assert.ThrowsAny<ArgumentException>(() => JString.New([0x41], "no such thing"));
	}

	/// <summary>
	/// From 1E+15 up and below 0.0001 the text has an exponent, and a third shows fifteen digits.
	/// </summary>
	[Theory]
	[InlineData(1e20, "1E+20")]
	[InlineData(1e15, "1E+15")]
	[InlineData(123456789012345, "123456789012345")]
	[InlineData(0.00001, "1E-05")]
	[InlineData(0.0001, "0.0001")]
	[InlineData(1.0 / 3, "0.333333333333333")]
	[InlineData(2.50, "2.5")]
	public void NumbersKeepFifteenDigits(double number, string text) => Assert.Equal(text, JString.ValueOf(number));

	[Fact]
	public void ValuesHaveTheirTexts()
	{
		Assert.Equal("0.3333333", JString.ValueOf(1f / 3));
		// Written with a capital as in .NET, not as Java does.
		Assert.Equal("True", JString.ValueOf(true));
		Assert.Equal("-12", JString.ValueOf(-12L));
		Assert.Equal("null", JString.ValueOf((object)null!));
		// The 2 is a count, not an end index, which would give only "b".
		Assert.Equal("bc", JString.ValueOf(['a', 'b', 'c', 'd'], 1, 2));
	}

	/// <summary>
	/// An empty prefix stands anywhere, even at 10 behind the end of "abc". Others simply don't
	/// match there, without an exception.
	/// </summary>
	[Theory]
	[InlineData("", 10, true)]
	[InlineData("c", 2, true)]
	[InlineData("cd", 2, false)]
	[InlineData("b", 2, false)]
	[InlineData("a", 9, false)]
	public void APrefixMayStandInside(string prefix, int at, bool stands) =>
		Assert.Equal(stands, "abc".StartsWith(prefix, at));

	[Fact]
	public void TextsAreSearchedByCharacterNumbers()
	{
		// The number is cut to 16 bits: 0x0062 is 'b'.
		Assert.Equal(1, "abcb".IndexOf(0x10062));
		// Adding 0 makes the character an int. The search goes back from 2 and so passes over the
		// b at 3.
		Assert.Equal(1, "abcb".LastIndexOf('b' + 0, 2));
		// The second number is the end, not included; Substring would take it as a length and give
		// "bcb".
		Assert.Equal("bc", "abcb".SubstringJ(1, 3));
		Assert.True(StringEx.EqualsIgnoreCase(null, null));
		Assert.False(StringEx.EqualsIgnoreCase("a", null));
		Assert.True(StringEx.EqualsIgnoreCase("IMG.INF", "img.inf"));
	}
}
