/*
 * Checks Lines.Wrap at a width of 9, where ASCII letters count 1 and others 2; the expected lines
 * are joined with slashes.
 */
using Host.Boxes;
using Xunit;

namespace Tests;

public class LinesTest
{
	/// <summary>
	/// Four wide letters take 8 and a fifth would make 10, so the line breaks after four. In
	/// あああ「いう」 the bracket would still fit, but it moves down with what it opens. A word longer
	/// than a line is cut after 9 letters.
	/// </summary>
	[Theory]
	[InlineData("one two three", "one two/three")]
	[InlineData("one  two", "one  two")]
	[InlineData("extraordinary", "extraordi/nary")]
	[InlineData("ああああああ。", "ああああ/ああ。")]
	[InlineData("あああああ。い", "ああああ/あ。い")]
	[InlineData("ああああ「い」", "ああああ/「い」")]
	[InlineData("あああ「いう」", "あああ/「いう」")]
	[InlineData("Aの Camp場", "Aの Camp/場")]
	[InlineData("a\n\nb\r\nc", "a//b/c")]
	[InlineData("", "")]
	public void TextIsBrokenWhereAReaderExpectsIt(string text, string lines) =>
		Assert.Equal(lines, string.Join('/', Lines.Wrap(text, 9, letter => letter.Value < 0x80 ? 1 : 2)));
}
