/*
 * Checks the short texts that alter a font, x, y and anchor, in this order and parted by commas. A
 * field left empty keeps the value that the getter is handed.
 */
using System;
using Xunit;
using zorva.vessa.ui;

namespace Library.Tests.Media;

public class TextFormatTest
{
	/// <summary>
	/// A sign makes a number relative: "-4" turns 40 into 36, while "5" replaces it. Offsets lose
	/// what is below a tenth, so 2.55 adds 2.5.
	/// </summary>
	[Theory]
	[InlineData("10,,+1", 10, 40, 21, 17)]
	[InlineData("10,-4,+2", 10, 36, 22, 17)]
	[InlineData(" 9 , 5 ", 9, 5, 20, 17)]
	[InlineData(",+2.55,*1.5", -1, 42.5f, 30, 17)]
	[InlineData(",-0.05,/2", -1, 40, 10, 17)]
	[InlineData(",,,34", -1, 40, 20, 34)]
	[InlineData(",,,2,more", -1, 40, 20, 18)]
	[InlineData(",,,-1", -1, 40, 20, 17)]
	[InlineData("", -1, 40, 20, 17)]
	[InlineData(null, -1, 40, 20, 17)]
	public void EachFieldChangesOneThing(string? text, int font, float x, float y, int anchor)
	{
		TextFormat format = TextFormat.Create(text);
		Assert.Equal((font, x, y, anchor), (format.GetFont(), format.GetX(40), format.GetY(20), format.GetAnchor(17)));
		// Equal texts share one format.
		Assert.Same(format, TextFormat.Create(text));
	}

	[Fact]
	public void AFieldThatIsNoNumberFails() => Assert.Throws<FormatException>(() => TextFormat.Create("10,+x"));
}
