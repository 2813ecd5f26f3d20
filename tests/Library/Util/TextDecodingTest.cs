/*
 * Checks which encoding is found for raw bytes and the text they give. A leading EFBBBF is
 * dropped, a properly encoded U+FFFD still counts as UTF-8, and invalid UTF-8 falls to Shift_JIS.
 */
using System;
using Xunit;
using zorva.vessa.util;

namespace Library.Tests.Util;

public class TextDecodingTest
{
	[Theory]
	[InlineData("", "UTF-8", "")]
	[InlineData("E38182", "UTF-8", "あ")]
	[InlineData("EFBBBF41", "UTF-8", "A")]
	[InlineData("EFBBBF", "UTF-8", "")]
	[InlineData("EFBFBDE38182", "UTF-8", "\uFFFDあ")]
	[InlineData("82A0", "Shift_JIS", "あ")]
	[InlineData("FF82", "Shift_JIS", "\uFFFD\uFFFD")]
	public void TakesValidUtf8ForWhatItIs(string hex, string code, string text)
	{
		byte[] bytes = Convert.FromHexString(hex);
		Assert.Equal(code, StringUtil.GetCode(bytes));
		Assert.Equal(text, StringUtil.GetString(bytes));
	}
}
