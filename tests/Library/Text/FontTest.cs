/*
 * Checks the sizes and widths that Font reports, and how scale, language and screen size change
 * them. The language is switched with the helpers of TextTest, and most tests measure without
 * drawing. The last one reads which letters the game's own files have supplied.
 */
using System.Text;
using Host;
using Xunit;
using zorva.common.cfg;
using zorva.vessa.ui;

namespace Library.Tests.Text;

public class FontTest : TextTest
{
	/// <summary>
	/// With presets, 0, 1 and 2 stand for 12, 24 and 30, and other sizes for themselves. Without
	/// them, 1 is a size of one pixel.
	/// </summary>
	[Theory]
	[InlineData(0, true, 12)]
	[InlineData(1, true, 24)]
	[InlineData(2, true, 30)]
	[InlineData(1, false, 1)]
	[InlineData(40, true, 40)]
	public void SmallSizesStandForLargerOnes(int size, bool usePreset, int height)
	{
		Font font = new();
		font.SetSize(size, usePreset);
		Assert.Equal(height, font.GetHeight());
	}

	[Fact]
	public void AFontTakesOverANewScaleWhenItIsDrawnWith()
	{
		Font old = new();
		Font.SetScale(80);
		// A font keeps the scale it was made with: 12 stays, while a new one has 12 * 0.8, rounded
		// down to 9.
		Assert.Equal((12, 9), (old.GetHeight(), new Font().GetHeight()));
		Graphics g = new();
		g.SetFont(old);
		Assert.Equal(9, g.GetFont().GetHeight());
		// The letters stay in the middle of their line.
		Assert.Equal("0,1:か", ToLines(Draw(g => g.DrawString("か", 0, 0))));
	}

	[Theory]
	[InlineData(12, false, 10)]
	[InlineData(24, false, 20)]
	[InlineData(10, false, 8)]
	[InlineData(8, false, 7)]
	public void TranslatedTextsHaveSmallerLetters(int size, bool asia, int expected)
	{
		Font font = new();
		font.SetSize(size, true);
		Assert.False(font.IsNeedLocalizeScale());
		SpeakEnglish();
		Config.ASIA_FONT_SCALE = asia;
		Assert.Equal((true, expected), (font.IsNeedLocalizeScale(), font.GetLocalizeScale()));
		// Letters this small aren't reduced any further.
		font.SetSize(5, true);
		Assert.False(font.IsNeedLocalizeScale());
	}

	[Fact]
	public void WidthsAreThoseOnTheScreen()
	{
		Font font = new();
		// The width of several lines is that of the widest, and null has none.
		Assert.Equal((30, 0, 24), (font.StringWidth("かなx"), font.StringWidth(null), font.StringWidth("か\nかな")));
		// A Latin letter of 5 pixels is 3 wide, but one of 15 only 8.
		font.SetSize(5, true);
		app_.SetScaleRatio(300);
		// The width is measured in screen pixels and divided by the scale, so it needn't be whole.
		Assert.Equal(8 / 3f, font.StringWidthF("x"), 0.001f);
	}

	[Fact]
	public void OtherThreadsCanMeasure()
	{
		Start();
		int width = 0;
		// The width is measured while frames run and read afterwards; a 0 would mean that nothing
		// was measured.
		RunFramesUntil(() => width = new Font().StringWidth("かな"));
		Assert.Equal(24, width);
	}

	[Fact]
	public void TheGameBringsLatinLettersThatJapaneseTextsDoWithout()
	{
		machine_.Files.Content["Fonts/default.png"] = Png.Encode(new Picture(4, 12));
		machine_.Files.Content["Fonts/default.tsv"] =
			Encoding.UTF8.GetBytes("name\tx\ty\twidth\theight\tanchor x\tanchor y\tshadow\nU+0041 A\t1\t0\t3\t11\t0\t10\t\n");
		SpeakEnglish();
		// Measuring makes the font load the letters for the language now set, so it is repeated
		// after each switch.
		_ = new Font().StringWidth("A");
		DotFont letters = Assert.IsType<DotFont>(machine_.Glyphs.Own);
		Assert.Equal((12, new DotLetter(new PixelRect(1, 0, 3, 11), 10)), (letters.Size, letters.Letters['A']));
		SpeakJapanese();
		_ = new Font().StringWidth("A");
		Assert.Null(machine_.Glyphs.Own);
	}
}
