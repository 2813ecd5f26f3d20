/*
 * Checks where a Balloon puts its frame, tail, text and side pictures, and how masks and clips cut
 * it. Nearly every test draws the balloon at 100,200 with letters of 10 pixels, then reads the
 * drawn pieces or the clip of the recorded draws. A piece with an empty text is a picture. The
 * last test draws into an image instead, where the text is kept back until that image itself is
 * drawn.
 */
using System.Linq;
using Host;
using Xunit;
using zorva.vessa.ui;

namespace Library.Tests.Text;

public class BalloonTest : TextTest
{
	/// <summary>Corners of 6 by 6 pixels, a tail of 10 by 6.</summary>
	private readonly Seb art_ = MakeSeb([.. Enumerable.Repeat((6, 6), 9), (10, 6)]);

	[Fact]
	public void TheFrameIsAroundTheTextAndTheTailPointsAtTheSpeaker()
	{
		Balloon balloon = new("かなかな", Balloon.Colors.Red) { Seb = art_, FontSize = 10 };
		Drawn[] drawn = Draw(g => balloon.Draw(g, 100, 200));
		Drawn[] pictures = [.. drawn.Where(one => one.Text == "")];
		// Text of 36 pixels between two corners of 6 makes 48, from 75 to 123. The tail is drawn
		// last and is therefore left out here.
		Assert.Equal((75, 186, 123, 198), (
			pictures[..^1].Min(one => one.X), pictures[..^1].Min(one => one.Y), pictures[..^1].Max(one => one.X + one.Width),
			pictures[..^1].Max(one => one.Y + one.Height)));
		// The tail is centred on the speaker's x of 100 and ends at his y, 194 + 6 = 200.
		Assert.Equal((95, 194, 10, 6), (pictures[^1].X, pictures[^1].Y, pictures[^1].Width, pictures[^1].Height));
		// The shadow lies under the text, twice.
		Assert.Equal(
			[Balloon.COLOR_SHADOW, Balloon.COLOR_SHADOW, Balloon.COLOR_RED],
			drawn.Where(one => one.Text != "").Chunk(4).Select(text => text[0].Color));
	}

	/// <summary>The balloon lies between 75 and 123, 186 and 200.</summary>
	[Theory]
	[InlineData(60, 180, 100, 12, "0,192 323,208")]
	[InlineData(60, 195, 100, 12, "0,0 323,195")]
	[InlineData(60, 180, 30, 40, "90,0 233,400")]
	[InlineData(110, 180, 30, 40, "0,0 110,400")]
	// Beside the balloon.
	[InlineData(300, 190, 50, 5, "0,0 300,400")]
	[InlineData(90, 100, 5, 20, "0,120 323,280")]
	[InlineData(300, 100, 50, 5, "0,0 323,400")]
	// Over a corner, over its middle, over all.
	[InlineData(60, 180, 30, 10, "")]
	[InlineData(100, 190, 5, 5, "")]
	[InlineData(0, 0, 500, 500, "")]
	public void MasksCutABalloonOrHideIt(int x, int y, int width, int height, string expected)
	{
		Balloon balloon = new("かなかな", Balloon.COLOR_RED) { Seb = art_, FontSize = 10 };
		balloon.AddMask(x, y, width, height);
		Draw(g => balloon.Draw(g, 100, 200));
		// A mask across a whole side moves that edge of the clip: one that ends at y 192 leaves
		// 192 to 400. One that covers a corner leaves no single rectangle, so nothing is drawn and
		// the result is empty. Uncut, the clip ends at 323 and 400, which is 200 past the right
		// and lower edges of the balloon.
		Assert.Equal(expected, string.Join(
			' ', machine_.Drawing.Draws.Select(draw => draw.State.Clip!.Value).Distinct().Select(clip => $"{clip.X},{clip.Y} {clip.Width},{clip.Height}")));
	}

	[Fact]
	public void AClipKeepsABalloonInsideAndCountsForItsMasks()
	{
		Balloon balloon = new("かなかな", Balloon.COLOR_RED) { Seb = art_, FontSize = 10 };
		balloon.SetClip(0, 0, 110, 300);
		// The mask ends at x 110, short of the balloon's 123, but the clip ends there too. It
		// therefore spans all that is visible and cuts the top off, where without the clip it
		// would cover a corner and hide the balloon.
		balloon.AddMask(60, 180, 50, 12);
		Draw(g => balloon.Draw(g, 100, 200));
		Assert.Equal(new PixelRect(0, 192, 110, 108), machine_.Drawing.Draws[0].State.Clip);
	}

	[Fact]
	public void ThereIsRoomForPicturesBesideTheText()
	{
		Seb icon = MakeSeb((15, 12));
		Balloon balloon = new("かなかな", Balloon.COLOR_RED) { Seb = null, FontSize = 10 };
		balloon.SetShadow(false, 0);
		string room = "";
		balloon.SetSpace(icon, 0, null, 0, 2, 0, (Graphics g, float y, RectangleF left, RectangleF right, int frame) =>
			room = $"{y} {left.left}-{left.right} {right.left}-{right.right} {left.top}-{left.bottom} {frame}");
		// 16 pixels before 36 of text, of which 2 more hang out on both sides.
		Drawn[] drawn = Draw(g => balloon.Draw(g, 100, 200));
		Assert.Equal(((87, 202), (71, 201)), ((drawn[0].X, drawn[0].Y), (drawn[^1].X, drawn[^1].Y)));
		// The rectangles are relative to the point drawn at: the picture starts at 100 - 29 = 71
		// and the text at 100 - 13 = 87. With no picture on the right, that side is empty, 27 to
		// 27.
		Assert.Equal("2 -29--13 27-27 -8-3 0", room);
	}

	[Fact]
	public void ATextThatIsTooLongBecomesSmaller()
	{
		Balloon balloon = new("かなかな", Balloon.COLOR_RED) { Seb = null, FontSize = 10, WidthMax = 30 };
		Assert.Equal(7, Draw(g => balloon.Draw(g, 100, 200))[0].Width);
		// No size fits into 3 pixels, and the letters stop shrinking at 5.
		balloon.WidthMax = 3;
		Assert.Equal(5, Draw(g => balloon.Draw(g, 100, 200))[0].Width);
	}

	[Fact]
	public void ABalloonOfAnImageLiesOnTopOfItWhereverThatIs()
	{
		Image image = Image.CreateImage(200, 200, Image.Format.ARGB32, Image.Filter.Point);
		Graphics target = new(image);
		Balloon balloon = new("かな", Balloon.COLOR_RED) { Seb = null, FontSize = 10 };
		balloon.SetShadow(false, 0);
		balloon.Draw(target, 100, 150);
		// The balloon was drawn with the text it had then, so this change must not show.
		balloon.Text = "other";
		// A mask also reaches balloons that were drawn before it.
		target.MaskBalloon(0, 0, 200, 140);
		Assert.Equal(1, balloon.Frame);
		Drawn[] drawn = Draw(g =>
		{
			g.Scale(200);
			g.DrawImage(image, 30, 0);
		});
		Assert.Equal("", drawn[0].Text);
		Assert.Equal([("か", 20), ("な", 20)], drawn[1..].Select(one => (one.Text, one.Width)));
		// Below the mask, and within the image.
		Assert.Equal(new PixelRect(60, 280, 400, 120), machine_.Drawing.Draws[^1].State.Clip);
	}
}
