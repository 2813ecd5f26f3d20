/*
 * Checks the pictures and buttons that tags place among the letters: their size, their room, their
 * animation and their visibility. AddPictograph registers a sprite under a name, which a pic tag
 * then uses; most tests read where the picture and the letter after it end up.
 */
using System.Linq;
using R.Library;
using Xunit;
using zorva.vessa.ui;

namespace Library.Tests.Text;

public class PictographTest : TextTest
{
	[Theory]
	[InlineData("<pic=star>か", 12, 100, "0,0 8x8, 13")]
	[InlineData("<pic=star>か", 24, 100, "0,0 16x16, 26")]
	// Rounded down, to whole units and then to whole pixels.
	[InlineData("<pic=star>か", 12, 50, "0,0 4x4, 6")]
	[InlineData("<pic=star,1,,3,2>か", 12, 100, "3,2 10x10, 18")]
	[InlineData("<pic=star,9>か", 12, 100, "0,0 10x10, 15")]
	public void APictureStandsAmongTheLetters(string text, int size, int scale, string expected)
	{
		TextLayout.AddPictograph("star", MakeSeb((8, 8), (10, 10)), 0, 1, 0, 0, 5, scale, false);
		Drawn[] drawn = Draw(g =>
		{
			g.PushFont(size);
			g.DrawString2(text, 0, 0);
		});
		// The next letter starts after the picture and a gap of 5: 8 + 5 = 13, twice that for
		// letters of 24. An offset of 3 adds to it, 3 + 10 + 5 = 18. At half scale 6.5 is cut to
		// 6.
		Assert.Equal(expected, $"{drawn[0].X},{drawn[0].Y} {drawn[0].Width}x{drawn[0].Height}, {drawn[1].X}");
	}

	[Fact]
	public void ALoopGoesOnWithTheDraws()
	{
		TextLayout.AddPictograph("star", MakeSeb((8, 8), (10, 10)), 0, 1, 0, 0, 0, 100, false);
		TextLayout layout = new();
		layout.SetText("<pic=star,∞,3>");
		layout.Flush();
		// Each picture lasts three draws before the next comes. The same layout must be drawn
		// every time, as it carries the count.
		Assert.Equal(
			[8, 8, 8, 10, 10, 10, 8],
			Enumerable.Range(0, 7).Select(_ => Draw(g => layout.Draw(g, 0, 0)).Single().Width));
	}

	[Fact]
	public void HiddenPicturesKeepTheirRoom()
	{
		TextLayout.AddPictograph("star", MakeSeb((8, 8)), 0, 1, 0, 0, 0, 100, false);
		Drawn letter = Assert.Single(Draw(g =>
		{
			TextLayout.SetPictographVisible(false);
			g.DrawString2("<pic=star><pic=unknown>か", 0, 0);
		}));
		// The hidden star still takes its 8 pixels, but an unknown name takes none.
		Assert.Equal(8, letter.X);
		// They are no part of a shadow either.
		Assert.Equal(["", "か", "か", "か", "か"], Draw(g => g.DrawStringShadow2("<pic=star>か", 0, 0, INK))
			.Select(drawn => drawn.Text).Order());
	}

	[Fact]
	public void OtherLanguagesHaveTheirPicturesLower()
	{
		TextLayout.AddPictograph("star", MakeSeb((8, 8)), 0, 1, 0, 0, 0, 100, false);
		SpeakEnglish();
		Font.PushLocalizeSetting(false);
		// The pixel of difference remains even though the smaller letters are switched off, both
		// outside and within the paint.
		Assert.Equal(1, Draw(g =>
		{
			Font.PushLocalizeSetting(false);
			g.DrawString2("<pic=star>", 0, 0);
		}).Single().Y);
	}

	[Fact]
	public void AButtonIsALittleWiderThanHigh()
	{
		ResourceManager before = Zorvalib.resource;
		// All 20 sprites are alike, so it doesn't matter which of them the button picks.
		Zorvalib.resource = new ResourceManager { seb = [.. Enumerable.Repeat(MakeSeb((48, 48), (24, 24)), 20)] };
		Drawn[] drawn = Draw(g => g.DrawString2("か<btn=1>な", 0, 0));
		Assert.Equal([(0, 0, 12), (19, 6, 6), (26, 0, 12)], drawn.Select(one => (one.X, one.Y, one.Width)));
		Zorvalib.resource = before;
	}
}
