/*
 * Checks how TextLayout reads tags, breaks lines, places letters and reveals them over time.
 * MakeLayout prepares a layout in the order it needs, settings first, then the text, then Flush to
 * show all of it; tests of the timing call Reset to begin again from no letters. What is drawn
 * comes back through Draw of TextTest, and ToLines writes it as places and letters without the
 * blanks. Changes to colours, replacements or sizes are followed by a new SetText, so that the
 * text is laid out with them.
 */
using System;
using System.Linq;
using Xunit;
using zorva.vessa.ui;

namespace Library.Tests.Text;

public class TextLayoutTest : TextTest
{
	private const int MIDDLE = Graphics.ANCHOR_CENTER | Graphics.ANCHOR_MIDDLE;

	/// <summary>In a box of 60 by 100 pixels with 2 between the lines.</summary>
	[Theory]
	[InlineData("", 17, "")]
	[InlineData("かな", 17, "0,0:かな")]
	[InlineData("か<br>な", 17, "0,0:か 0,14:な")]
	[InlineData("かなかなかな", 17, "0,0:かなかなか 0,14:な")]
	[InlineData("かな", MIDDLE, "18,44:かな")]
	[InlineData("かな", Graphics.ANCHOR_RIGHT | Graphics.ANCHOR_BOTTOM, "36,88:かな")]
	[InlineData("<po=rm>か", 17, "48,44:か")]
	[InlineData("か<si=20>な</si>か", 17, "0,4:かか 12,0:な")]
	[InlineData("か<si=20>な</si><br>か<br>な", 17, "0,4:か 12,0:な 0,22:か 0,36:な")]
	// Neither an unknown tag nor a bracket of its own is a tag.
	[InlineData("<x>3<", 17, "0,0:<x>3<")]
	[InlineData("か\r\nな", 17, "0,0:か 0,14:な")]
	public void ATextIsLaidOutInItsBox(string text, int anchor, string expected) =>
		Assert.Equal(expected, ToLines(Draw(g => MakeLayout(text, 60, 100, anchor).Draw(g, 0, 0))));

	/// <summary>
	/// A line holds five letters of 6 pixels. A word longer than a line starts on a new one and is
	/// broken there. If the first word is too long, the text breaks anywhere: a, b and c with two
	/// blanks fill the second line. A tag inside a word doesn't part it.
	/// </summary>
	[Theory]
	[InlineData("aa bbb cc", "0,0:aa 0,14:bbb 0,28:cc")]
	[InlineData("aa b ccccccc", "0,0:aab 0,14:ccccc 0,28:cc")]
	// A first word that doesn't fit switches it off.
	[InlineData("aaaaaa b ccc", "0,0:aaaaa 0,14:abc 0,28:cc")]
	[InlineData("<co=FF0000>aaaaaa b ccc", "0,0:aaaaa 0,14:abc 0,28:cc")]
	[InlineData("aa <co=FF0000>b</co>bb", "0,0:aa 0,14:bbb")]
	public void WordsStayTogetherWhereSpacesPartThem(string text, string expected)
	{
		SpeakEnglish();
		TextLayout layout = new(false, false);
		layout.SetSize(30, -1);
		layout.SetLineSpace(2);
		layout.SetText(text);
		layout.Flush();
		Assert.Equal(expected, ToLines(Draw(g => layout.Draw(g, 0, 0))));
	}

	/// <summary>The blank between two words belongs to neither line.</summary>
	[Theory]
	[InlineData(Graphics.ANCHOR_CENTER, "9,0:aa 6,14:bbb")]
	[InlineData(Graphics.ANCHOR_RIGHT, "18,0:aa 12,14:bbb")]
	public void WrappedLinesLieByTheirWords(int anchor, string expected)
	{
		SpeakEnglish();
		TextLayout layout = new(false, false);
		layout.SetSize(30, -1);
		layout.SetLineSpace(2);
		layout.SetAnchor(anchor);
		layout.SetText("aa bbb");
		layout.Flush();
		Assert.Equal(expected, ToLines(Draw(g => layout.Draw(g, 0, 0))));
	}

	/// <summary>
	/// Numbers with commas are decimal, so 25 is 0x19. An empty value gives black, and a closed tag
	/// gives back the colour of the layout.
	/// </summary>
	[Theory]
	[InlineData("<co=003CFF>か", 0xFF003CFF)]
	[InlineData("<co=25,85,255>か", 0xFF1955FF)]
	[InlineData("<co=000000>か", 0xFF000000)]
	[InlineData("<co=>か", 0xFF000000)]
	[InlineData("<co=FF0000></co>か", 0xFF2A2138)]
	public void ColoursAreHexadecimalOrThreeNumbers(string text, uint color) =>
		Assert.Equal((int)color, Assert.Single(Draw(g => MakeLayout(text).Draw(g, 0, 0))).Color);

	[Fact]
	public void AGameGivesTextsTheColoursOfItsArt()
	{
		TextLayout layout = MakeLayout("<co=010203>か</co><co=010204>な");
		TextLayout.SetReplaceColor(unchecked((int)0xFF010203), Graphics.WHITE);
		// Setting the same text again lays it out anew, now with the replacement. 010204 differs
		// in one digit and isn't touched.
		layout.SetText(layout.GetText());
		layout.Flush();
		Assert.Equal([Graphics.WHITE, unchecked((int)0xFF010204)], Draw(g => layout.Draw(g, 0, 0)).Select(letter => letter.Color));
	}

	[Fact]
	public void ABorderIsDrawnUnderOpaqueLetters()
	{
		TextLayout layout = MakeLayout("<bo=FFFFFF>か</bo>な");
		Assert.Equal([Graphics.WHITE, INK, INK], Draw(g => layout.Draw(g, 0, 0)).Select(letter => letter.Color));
		layout.SetColor(0x7F000000);
		layout.SetText(layout.GetText());
		layout.Flush();
		// With a translucent colour the border is left out, and two letters remain.
		Assert.Equal(2, Draw(g => layout.Draw(g, 0, 0)).Length);
	}

	[Fact]
	public void ABracketWhoseOtherOneIsFarAwayTakesNoRoom()
	{
		// Both texts hold this closing bracket, so the opening one is all that could make a
		// difference.
		string rest = new string('あ', 32) + ">";
		Assert.Equal(MakeLayout(rest).GetTextWidth(), MakeLayout("<" + rest).GetTextWidth());
	}

	[Theory]
	[InlineData("<pic=star,x>")]
	[InlineData("<btn=>")]
	[InlineData("<btn=1,?>")]
	public void ADamagedTagIsShownAsItIs(string text) =>
		Assert.Equal(text, string.Concat(Draw(g => MakeLayout(text).Draw(g, 0, 0)).Select(letter => letter.Text)));

	[Fact]
	public void LettersAppearWithTheClock()
	{
		Start();
		TextLayout layout = MakeLayout("かなかなかな");
		// MakeLayout has shown the whole text already; this hides it again.
		layout.Reset();
		Assert.Equal((0, false), (Shown(), layout.IsEnd()));
		layout.Frame();
		Assert.Equal(1, Shown());
		// The width counts what has appeared so far, one letter of 12.
		Assert.Equal(12, layout.StringWidth());
		machine_.Clock.Advance(100);
		machine_.Step();
		layout.Frame();
		// The 100 milliseconds bring three more letters.
		Assert.Equal(4, Shown());
		// A second call in a frame goes a frame further.
		layout.Frame();
		Assert.Equal((5, false), (Shown(), layout.IsEnd()));
		layout.Flush();
		layout.Frame();
		Assert.Equal((6, true), (Shown(), layout.IsEnd()));
		SpeakEnglish();
		layout.SetSpeed(1000);
		// Languages other than Japanese need more letters for the same text, so the speed set is
		// raised by half.
		Assert.Equal(1500, layout.GetSpeed());

		int Shown() => Draw(g => layout.Draw(g, 0, 0)).Length;
	}

	[Fact]
	public void ATextCanBeReadForHours()
	{
		TextLayout layout = MakeLayout("か<br>な");
		layout.Reset();
		layout.Frame();
		Assert.Equal(12, layout.GetNextHeight());
		machine_.Clock.Advance(50);
		// The second line has begun: 12 + 2 + 12 = 26.
		Assert.Equal(26, layout.GetNextHeight());
		machine_.Clock.Advance(TimeSpan.FromHours(5).TotalMilliseconds);
		// However much time passes, the height stays that of the whole text.
		Assert.Equal(26, layout.GetNextHeight());
	}

	[Fact]
	public void BlinkingLettersComeAndGo()
	{
		TextLayout layout = MakeLayout("か<bl=2>な</bl>");
		// The letter shows for two frames and is gone for two. Counting comes before Frame, so the
		// first number is the state at the start.
		Assert.Equal("2 2 1 1 2", string.Join(' ', Enumerable.Range(0, 5).Select(_ =>
		{
			int count = Draw(g => layout.Draw(g, 0, 0)).Length;
			layout.Frame();
			return count;
		})));
	}

	[Fact]
	public void LettersBecomeSmallerUntilTheTextFits()
	{
		TextLayout layout = new(true, true);
		layout.SetSize(60, 26);
		layout.SetLineSpace(0);
		layout.SetText(new string('か', 15));
		// At 12 pixels five letters fit in a line, and three lines of 12 are too high. At 9 there
		// are six in a line and the height is 27, which is accepted for a box of 26. The size
		// asked for is still reported as 12.
		Assert.Equal((9, 12, 27), (layout.GetRenderingFontSize(), layout.GetRenderingRequestFontSize(), layout.GetRenderingHeight()));
		// The smallest letters aren't small enough.
		layout.SetSize(1, 10);
		layout.SetText(new string('か', 15));
		// One letter fits in each line, so 15 lines of one pixel remain.
		Assert.Equal((1, 15), (layout.GetRenderingFontSize(), layout.GetRenderingHeight()));
	}

	[Fact]
	public void ATextThatReachesOutOfItsBoxIsCutThere()
	{
		Draw(g => MakeLayout("かなかな<br>かな", 24, 20, 17).Draw(g, 5, 5));
		// Two letters fit in a line, which makes three lines in a box of 20. The clip is the box,
		// moved to where the layout is drawn.
		Assert.Equal(new Host.PixelRect(5, 5, 24, 20), machine_.Drawing.Draws[^1].State.Clip);
		Draw(g => MakeLayout("か", 24, 20, 17).Draw(g, 5, 5));
		// A text that fits sets no clip of its own, and that of the whole screen remains.
		Assert.Equal(1280, machine_.Drawing.Draws[^1].State.Clip!.Value.Width);
	}

	[Fact]
	public void LayoutsAreKeptWhileTheyAreInUse()
	{
		// A pictograph that comes later isn't seen in a text that was laid out before.
		Seb star = MakeSeb((10, 10));
		Width("<pic=star>");
		TextLayout.AddPictograph("star", star, 0, 1, 0, 0, 0, 100, false);
		Assert.Equal(0, Width("<pic=star>"));
		for (int i = 0; i < 30; i++)
			Width($"{i}");
		// Thirty other texts don't push the old layout out as long as it was used recently.
		Assert.Equal(0, Width("<pic=star>"));
		Start();
		// After some frames without use it may be replaced, and the next thirty texts do so.
		machine_.Step(3);
		Width("new");
		for (int i = 0; i < 30; i++)
			Width($"{i}");
		Assert.Equal(10, Width("<pic=star>"));

		static int Width(string text) => new Font().StringWidth2(text);
	}

	/// <summary>
	/// Sizes that are negative, huge or missing, unclosed brackets and half a surrogate pair must
	/// neither throw nor keep the layout from ending.
	/// </summary>
	[Theory]
	[InlineData("<si=-5>か")]
	[InlineData("<si=2147483647>か")]
	[InlineData("<si=30000><st=77><bl=-3><po=?>か")]
	[InlineData("<pic=><pic=,,,,,,><btn=>")]
	[InlineData("<co=,,,><bo=x><<co=1>>\ud83d")]
	public void NoTagCanStopTheGame(string text)
	{
		TextLayout layout = MakeLayout(text, 60, 20);
		Draw(g => layout.Draw(g, 0, 0));
		Draw(g => g.DrawText(text, 0, 0, 60, 0));
		Assert.True(layout.IsEnd());
	}

	/// <summary>
	/// Buttons and pictures are content and stay even when all tags are removed, while line breaks
	/// go. The other two methods take out their own kind and leave the rest.
	/// </summary>
	[Theory]
	[InlineData("<co=FF0000>a</co><br>b<btn=3>", "ab<btn=3>", "<co=FF0000>a</co><br>b<btn=3>", "a<br>b<btn=3>")]
	[InlineData("<po=cm>a<pic=x,∞>", "a<pic=x,∞>", "a<pic=x,∞>", "<po=cm>a<pic=x,∞>")]
	public void TagsCanBeRemoved(string text, string all, string position, string color) => Assert.Equal(
		(all, position, color),
		(TextLayout.RemoveTag(text), TextLayout.RemovePositionTag(text), TextLayout.RemoveColorTag(text)));

	private static TextLayout MakeLayout(string text, float width = -1, float height = -1, int anchor = 17)
	{
		TextLayout layout = new(false, true);
		layout.SetSize(width, height);
		layout.SetAnchor(anchor);
		layout.SetColor(INK);
		layout.SetLineSpace(2);
		layout.SetText(text);
		// Shows all letters at once instead of waiting for the clock.
		layout.Flush();
		return layout;
	}
}
