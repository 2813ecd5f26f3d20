/*
 * Encodes texts as percent escapes and decodes them again, in UTF-8 unless an encoding is named.
 * Letters and digits are escaped too, while a space becomes a plus sign.
 */
using System;
using java.net;
using Xunit;

namespace Library.Tests.Java;

public class UrlTest
{
	/// <summary>
	/// あ takes three UTF-8 bytes and 🏕 four, hence the seven escapes in the fourth row.
	/// </summary>
	[Theory]
	[InlineData("Az09", "%41%7A%30%39")]
	[InlineData("a-b.c_d*e f", "%61-%62.%63_%64*%65+%66")]
	[InlineData("~/+%", "%7E%2F%2B%25")]
	[InlineData("あ🏕", "%E3%81%82%F0%9F%8F%95")]
	[InlineData("", "")]
	public void TextsComeBack(string text, string encoded)
	{
		Assert.Equal(encoded, URLEncoder.Encode(text));
		Assert.Equal(text, URLDecoder.Decode(encoded));
	}

	[Fact]
	public void OtherEncodingsAreUsed()
	{
		Assert.Equal("%82%A0", URLEncoder.Encode("あ", "Shift_JIS"));
		Assert.Equal("あ", URLDecoder.Decode("%82%A0", "Shift_JIS"));
	}

	[Fact]
	public void UnescapedTextStandsForItself() => Assert.Equal("aあ🏕 b", URLDecoder.Decode("aあ🏕+%62"));

	[Theory]
	[InlineData("abc%4")]
	[InlineData("%")]
	[InlineData("%zz")]
	public void RefusesABrokenEscape(string encoded) => Assert.ThrowsAny<Exception>(() => URLDecoder.Decode(encoded));
}
