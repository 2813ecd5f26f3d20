/*
 * Checks what a text label takes for the font size, colours and style it isn't given, and what
 * remains marked as default once some are set. Values come from the constructor, from a graphics
 * context or from the setters. The last test lets a label shrink to its permitted width and
 * follows the shift in y.
 */
using Xunit;
using zorva.vessa.ui;

namespace Library.Tests.Media;

public class TextContentsTest : ApplicationTest
{
	private const int BLACK = unchecked((int)0xFF000000);
	private const int RED = unchecked((int)0xFFFF0000);

	[Fact]
	public void ALabelRemembersWhatWasLeftToItsDefaults()
	{
		TextContents label = "OK";
		Assert.True(label == "OK" && label.IsSizeDefault && label.IsColorDefault && label.IsStyleDefault);
		Assert.Equal((12, BLACK, TextContents.Styles.Plain), (label.FontSize, label.Color, label.Style));

		// Setting the style clears only its own mark, and Color2 turns black although nobody set
		// it.
		label.Style = TextContents.Styles.Bold;
		Assert.Equal((true, true, false, BLACK), (label.IsSizeDefault, label.IsColorDefault, label.IsStyleDefault, label.Color2));
		label.FontSize = 14;
		label.Color = RED;
		Assert.False(label.IsSizeDefault || label.IsColorDefault);
	}

	/// <summary>
	/// A given second colour of 0 means none, so the style's own is taken; for the shadow, RED wins
	/// over 0x40000000.
	/// </summary>
	[Theory]
	[InlineData(TextContents.Styles.Plain, 0, 0)]
	[InlineData(TextContents.Styles.Bold, 0, BLACK)]
	[InlineData(TextContents.Styles.Shadow, 0, 0x40000000)]
	[InlineData(TextContents.Styles.Shadow, RED, RED)]
	public void AStyleBringsItsSecondColour(TextContents.Styles style, int given, int color2)
	{
		TextContents label = new("OK", RED, style, given);
		Assert.Equal((style, color2, false, true), (label.Style, label.Color2, label.IsStyleDefault, label.IsSizeDefault));
	}

	[Fact]
	public void ALabelTakesOverTheLookOfTheContext()
	{
		Graphics g = new();
		g.SetColor(RED);
		g.PushFont(20);
		TextContents label = new(g, "OK");
		Assert.Equal((RED, 20, true, false), (label.Color, label.FontSize, label.IsStyleDefault, label.IsSizeDefault));
	}

	[Theory]
	// How wide it may be, in letters of one pixel's size, and how large it is drawn then.
	[InlineData(14, 14, Graphics.ANCHOR_TOP, 14, 0)]
	[InlineData(14, 12, Graphics.ANCHOR_TOP, 12, 1)]
	[InlineData(14, 12, Graphics.ANCHOR_MIDDLE, 12, 0)]
	[InlineData(14, 1, Graphics.ANCHOR_MIDDLE, 3, 0)]
	// Sizes below 3 stand for larger ones.
	[InlineData(1, 20, Graphics.ANCHOR_MIDDLE, 20, 0)]
	public void ALabelThatIsTooLongShrinksUntilItFits(int size, int widest, int anchor, int drawn, float down)
	{
		Graphics g = new();
		// Two letters, each as wide as the font size, make widest * 2 the limit. At 14 with room
		// for 12, the top anchor moves the text down by (14 - 12) / 2 = 1 and the middle anchor
		// leaves y alone. Shrinking stops at 3 even if that is still too wide.
		TextContents label = new("かな", RED, size) { WidthMax = widest * 2 };
		float y = 0;
		Assert.Equal((drawn, down), (label.Shrink(g, ref y, anchor), y));
	}
}
