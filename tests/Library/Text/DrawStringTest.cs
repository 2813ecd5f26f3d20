/*
 * Checks the calls of Graphics that draw text: anchors, scales, render modes, outlines, shadows,
 * tags, order and languages. Each test paints through Draw of TextTest, which returns the letters
 * and pictures as they reach the screen, in the order drawn and in screen pixels. At the usual
 * size a Japanese letter is 12 pixels wide and a Latin one 6, which the expected places build on.
 * An outline or a filled rectangle comes back as a piece with an empty text.
 */
using System;
using System.Linq;
using Host;
using Xunit;
using zorva.vessa.ui;

namespace Library.Tests.Text;

public class DrawStringTest : TextTest
{
	private const int WHITE = Graphics.WHITE;

	/// <summary>
	/// An anchor shifts the text by its size: かなx is 30 wide, so its centre at 50 starts it at 35.
	/// If both centre and right are given, centre wins. DrawText anchors horizontally within its
	/// width, 50 + 100 - 24 = 126, but vertically still about y.
	/// </summary>
	public static TheoryData<Action<Graphics>, string> Places => new()
	{
		{ g => g.DrawString("かな", 50, 40), "50,40:かな" },
		{ g => g.DrawString("かなx", 50, 40, CENTER), "35,40:かなx" },
		{ g => g.DrawString("かな", 50, 40, Graphics.ANCHOR_RIGHT | Graphics.ANCHOR_BOTTOM), "26,28:かな" },
		{ g => g.DrawString("かな", 50, 40, Graphics.ANCHOR_CENTER | Graphics.ANCHOR_RIGHT | Graphics.ANCHOR_MIDDLE), "38,34:かな" },
		{ g => g.DrawString(-120, 50, 40, RIGHT), "26,40:-120" },
		{ g => g.DrawString(null, 50, 40), "50,40:null" },
		{ g => g.DrawChars(['a', 'b', 'c'], 50, 40, 1, 2), "50,40:bc" },
		{ g => g.DrawString("か\nな", 50, 40), "50,40:か 50,52:な" },
		{ g => g.DrawText("かな", 50, 40, 100, Graphics.ANCHOR_RIGHT), "126,40:かな" },
		{ g => g.DrawText("かな", 50, 40, 100, Graphics.ANCHOR_CENTER | Graphics.ANCHOR_MIDDLE), "88,34:かな" },
		{ g => g.DrawText("かな", 50, 40, 100, Graphics.ANCHOR_LEFT | Graphics.ANCHOR_BOTTOM), "50,28:かな" },
	};

	[Theory, MemberData(nameof(Places))]
	public void ATextHangsFromItsAnchor(Action<Graphics> draw, string expected) => Assert.Equal(expected, ToLines(Draw(draw)));

	[Fact]
	public void LettersAreAsLargeAsTheyAppear()
	{
		Drawn[] letters = Draw(g =>
		{
			g.Scale(300);
			g.DrawString("か", 10, 10);
			// A pushed matrix acts about the place of the text: き keeps its x of 20 * 3 = 60 and
			// is only half as large, 18 instead of 36.
			g.PushMatrix(Matrix.ScaleTemporary(0.5f, 0.5f, 0, 0));
			g.DrawString("き", 20, 10);
			g.PopMatrix();
			// What is stretched in one direction only stretches no letter.
			g.PushMatrix(Matrix.ScaleTemporary(2, 1, 0, 0));
			g.DrawString("く", 30, 10);
			g.PopMatrix();
			g.PushMatrix(Matrix.RotateTemporary(90, 0, 0));
			g.DrawString("けこ", 50, 10);
		});
		// A width of -36 means that the turned letter reaches to the left of its x. The text runs
		// downwards, so the second letter lies 36 lower.
		Assert.Equal(
			[
				new Drawn("か", 30, 30, 36, 36, INK), new Drawn("き", 60, 30, 18, 18, INK), new Drawn("く", 90, 30, 36, 36, INK),
				new Drawn("け", 150, 30, -36, 36, INK), new Drawn("こ", 150, 66, -36, 36, INK),
			],
			letters);
	}

	[Theory]
	[InlineData(Graphics.OP_REPL, 128, 0, unchecked((int)0xFF15101C))]
	[InlineData(Graphics.OP_ADD, 128, 127, unchecked((int)0x802A2138))]
	[InlineData(Graphics.OP_ADD, 128, 255, unchecked((int)0x802A2138))]
	[InlineData(Graphics.OP_SUB, 128, 255, INK)]
	public void RenderModesDarkenATextOrLetTheGroundShineThrough(int op, int source, int target, int color)
	{
		Drawn letter = Assert.Single(Draw(g =>
		{
			g.SetRenderMode(op, source, target);
			g.DrawString("か", 0, 0);
		}));
		// With OP_REPL the ratio darkens the colour and leaves it opaque: 0x2A * 128 / 255 is
		// 0x15. With OP_ADD it becomes the alpha and the colour stays, whatever the target ratio.
		// OP_SUB changes nothing.
		Assert.Equal(color, letter.Color);
		Assert.Equal(Blend.Normal, Assert.Single(machine_.Drawing.Draws).State.Blend);
	}

	[Fact]
	public void AnOutlineLiesUnderTheWholeTextAndAShadowBesideIt()
	{
		Graphics.SetOutlineWidth(2);
		// An outline is its letter grown by 2 on all sides, from 12 to 16. Both outlines come
		// before both letters, since the second would otherwise cover part of the first letter.
		Assert.Equal(
			[
				new Drawn("", 8, 8, 16, 16, WHITE), new Drawn("", 20, 8, 16, 16, WHITE), new Drawn("か", 10, 10, 12, 12, INK),
				new Drawn("な", 22, 10, 12, 12, INK),
			],
			Draw(g => g.DrawStringBold("かな", 10, 10, WHITE)));
		// The shadow is three copies, to the right, below and both, and the letter comes last to
		// lie on top.
		Assert.Equal(
			[(12, 10, WHITE), (10, 12, WHITE), (12, 12, WHITE), (10, 10, INK)],
			Draw(g => g.DrawStringShadow("か", 10, 10, WHITE)).Select(letter => (letter.X, letter.Y, letter.Color)));
	}

	[Fact]
	public void TagsCountWhereTheyAreAskedForOrOnForAll()
	{
		const string TEXT = "<co=FF0000>か</co>な";
		Assert.StartsWith("<co=", string.Concat(Draw(g => g.DrawString(TEXT, 0, 0)).Select(letter => letter.Text)));
		Assert.Equal([Graphics.RED, INK], Draw(g => g.DrawString2(TEXT, 0, 0)).Select(letter => letter.Color));
		Graphics.SetAutoTextLayout(true);
		Assert.Equal([Graphics.RED, INK], Draw(g => g.DrawString(TEXT, 0, 0)).Select(letter => letter.Color));
		Assert.Equal(24, new Font().StringWidth(TEXT));
		// The outline has one colour.
		Assert.Equal([WHITE, WHITE, Graphics.RED, INK], Draw(g => g.DrawStringBold(TEXT, 0, 0, WHITE)).Select(letter => letter.Color));
		Graphics.PushAutoTextLayout(false);
		// With tags switched off, the 11 characters of the opening and the 5 of the closing tag
		// count as letters of 6 pixels.
		Assert.Equal(24 + 16 * 6, new Font().StringWidth(TEXT));
		// Popping returns the setting that was pushed, not the one that holds again afterwards.
		Assert.False(Graphics.PopAutoTextLayout());
	}

	[Fact]
	public void TextsLieOverTheirPassAndElsewhereInTheOrderOfDrawing()
	{
		Assert.Equal("か な", Order(g => g.DrawString("な", 0, 0)));
		// Within a pass the text stays on top, although the rectangle is drawn later, at another
		// depth and under a clip.
		Assert.Equal("か な", Order(g =>
		{
			g.BeginGLRender(true);
			g.DrawString("な", 0, 0);
			g.SetDepth(1000);
			g.PushClip(0, 0, 5, 5);
			g.FillRect(0, 0, 9, 9);
			g.EndGLRender(false);
		}));

		string Order(Action<Graphics> draw)
		{
			Drawn[] drawn = Draw(g =>
			{
				g.DrawString("か", 0, 0);
				g.FillRect(0, 0, 20, 20);
				draw(g);
			});
			// The first and last pieces suffice: a rectangle on top would leave the second place
			// empty.
			return $"{drawn[0].Text} {drawn[^1].Text}";
		}
	}

	[Fact]
	public void ATextOfAnImageIsDrawnOnTheScreenAsSharpAsOthers()
	{
		Image image = Image.CreateImage(64, 64, Image.Format.ARGB32, Image.Filter.Point);
		Graphics target = new(image);
		target.SetColor(INK);
		target.SetOrigin(10, 0);
		target.DrawStringBold("か", 10, 20, WHITE, CENTER);
		Drawn[] drawn = Draw(g =>
		{
			g.Scale(300);
			g.DrawImage(image, 5, 0);
		});
		// The letter starts at 10 + 10 - 6 = 14 in the image, which is (5 + 14) * 3 = 57 on the
		// screen. It is set at 36 pixels instead of being enlarged with the image, which is the
		// first piece and is skipped.
		Assert.Equal([new Drawn("", 54, 57, 42, 42, WHITE), new Drawn("か", 57, 60, 36, 36, INK)], drawn[1..]);
		// The text can't leave its image, which covers 64 * 3 = 192 pixels from 5 * 3 = 15 on.
		Assert.Equal(new PixelRect(15, 0, 192, 192), machine_.Drawing.Draws[^1].State.Clip);
	}

	[Fact]
	public void OtherLanguagesHaveSmallerLettersOrThoseOfTheFormat()
	{
		TextFormat format = TextFormat.Create("9,+3,,2");
		SpeakEnglish();
		// The smaller letter is centred in its line of 12, hence y 1. Anchored at the bottom it
		// ends exactly at y instead.
		Assert.Equal([new Drawn("か", 0, 1, 10, 10, INK)], Draw(g => g.DrawString("か", 0, 0)));
		Assert.Equal([new Drawn("か", 0, -10, 10, 10, INK)], Draw(g => g.DrawString("か", 0, 0, Graphics.ANCHOR_BOTTOM)));
		Assert.Equal([new Drawn("か", -1, 0, 9, 9, INK)], Draw(g => g.DrawString(format, "か", 0, 0)));
		Assert.Equal([new Drawn("か", 0, 1, 10, 10, INK)], Draw(g => g.DrawText("か", 0, 0, 99, 0)));
		// However deep the calls lie within each other, the letters become smaller once.
		Assert.All(Draw(g =>
		{
			g.DrawString2("か", 0, 0);
			g.DrawText("か", 0, 0, 99, 0);
			g.DrawStringShadow2("か", 0, 0, WHITE);
		}), letter => Assert.Equal(10, letter.Width));
		Font.PushLocalizeSetting(false);
		Assert.Equal(12, new Font().StringWidth("か"));
		Font.PopLocalizeSetting();
		Assert.Equal((10, 9), (new Font().StringWidth("か"), new Font().StringWidth(format, "か")));
		// A text with tags leaves the format out, unless it has an outline or a shadow.
		const string TAGGED = "<co=FF0000>か</co>";
		Assert.Equal(DrawTagged(g => g.DrawString(TAGGED, 0, 0)), DrawTagged(g => g.DrawString(format, TAGGED, 0, 0)));
		Assert.Equal(9, DrawTagged(g => g.DrawStringBold(format, TAGGED, 0, 0, WHITE))[^1].Width);
		Assert.Equal(9, DrawTagged(g => g.DrawStringShadow(format, TAGGED, 0, 0, WHITE))[^1].Width);
		SpeakJapanese();
		// In Japanese the format has no effect, and the letter keeps its 12 pixels and its place.
		Assert.Equal([new Drawn("か", 0, 0, 12, 12, INK)], Draw(g => g.DrawString(format, "か", 0, 0)));
	}

	/// <summary>What a paint draws that heeds the tags of all texts.</summary>
	private Drawn[] DrawTagged(Action<Graphics> paint) => Draw(g =>
	{
		// Set within the paint and taken back at its end, so that the setting holds for this paint
		// alone.
		Graphics.PushAutoTextLayout(true);
		paint(g);
		Graphics.PopAutoTextLayout();
	});
}
