/*
 * Checks how GUtil lays out numbers as rows of digit pictures. Make builds a small Seb in memory
 * whose frames carry their own number as colour, and Show paints with it and writes each quad as
 * frame@left edge. An expected string thus tells both which frames were chosen and where they lie.
 */
using System;
using System.Linq;
using Host;
using Host.Headless;
using java.io;
using ui;
using Xunit;
using zorva.vessa.ui;

namespace Game.Tests.Hud;

public sealed class NumbersTest
{
	/// <summary>
	/// The anchor says which point of the whole number lies at 0. 1234567 is 7 x 6 + 2 x 3 = 48
	/// wide, so with RIGHT it starts at -48; 100 is 18 wide and with CENTER starts at -9.
	/// </summary>
	private const int LEFT = Graphics.ANCHOR_LEFT;
	private const int RIGHT = Graphics.ANCHOR_RIGHT;
	private const int CENTER = Graphics.ANCHOR_CENTER;

	/// <summary>Digits of 6 x 8 and a comma of 3. In each frame a rectangle has the frame's number as its colour.</summary>
	private static readonly Seb digits_ = Make(26);

	/// <summary>The frames that a number is drawn with, and where they lie.</summary>
	[Theory]
	[InlineData(0, "", "", LEFT, "0@0")]
	[InlineData(1234567, "", "", RIGHT, "1@-48 10@-42 2@-39 3@-33 4@-27 10@-21 5@-18 6@-12 7@-6")]
	[InlineData(12345, GUtil.NUM_PLUS, GUtil.NUM_YEN, LEFT, "12@0 1@6 2@12 10@18 3@21 4@27 5@33 14@39")]
	[InlineData(5, "", "  ", RIGHT, "5@-18")]
	[InlineData(100, "", "", CENTER, "1@-9 0@-3 0@3")]
	public void ANumberHasCommas(long value, string header, string footer, int anchor, string expected) =>
		Assert.Equal(expected, Show(g => GUtil.DrawNumConnmaImage(g, digits_, header, value, footer, 0, 0, 0, anchor)));

	/// <summary>
	/// The value counts tenths: 123 is drawn as 12.3 and 5 gets a leading 0. Frame 18 is the point;
	/// the next digit follows 3 after it, although its picture here is 6 wide.
	/// </summary>
	[Theory]
	[InlineData(5, "0@0 18@6 5@9")]
	[InlineData(123, "1@0 2@6 18@12 3@15")]
	public void TenthsHaveAPoint(long value, string expected) =>
		Assert.Equal(expected, Show(g => GUtil.DrawNumDotImage(g, digits_, "", value, "", 0, 0, 0, LEFT, 100)));

	/// <summary>
	/// The slash, frame 20, starts 7 after the single digit and the second number 7 after the
	/// slash.
	/// </summary>
	[Fact]
	public void ASlashStandsBetweenTwoNumbers() =>
		Assert.Equal("7@0 20@7 2@14 0@20", Show(g => GUtil.DrawSlushNum(g, digits_, 0, 0, 7, 20, LEFT)));

	/// <summary>
	/// The sign of a negative number is not counted.
	/// </summary>
	[Theory]
	[InlineData(-5, 1)]
	[InlineData(99, 2)]
	[InlineData(long.MaxValue, 19)]
	public void DigitsAreCounted(long value, int expected) => Assert.Equal(expected, GUtil.GetFig(value));

	private static string Show(Action<Graphics> paint)
	{
		HeadlessDrawing drawing = ((HeadlessMachine)Machine.Current).Drawing;
		drawing.Forget();
		Graphics g = new();
		g.PushImageExpand(0);
		paint(g);
		g.EndGLRender(true);
		// The mask drops the top byte of the colour, which leaves the frame's number that Make put
		// there.
		return string.Join(' ', drawing.Draws.SelectMany(draw => draw.Corners.Chunk(6))
			.Select(quad => $"{quad[0].Colour & 0xFFFFFF}@{MathF.Round(quad.Min(corner => corner.Position.X))}"));
	}

	private static Seb Make(int frames)
	{
		// One key for each frame, with the frame's number first, width and height in the fifth and
		// sixth place and the colour last.
		int[][] keys =
		[
			.. Enumerable.Range(0, frames).Select(i => new[]
				{ i, Seb.TEXID_FRECT, 0, 0, i == GUtil.NUM_FRAME_COMMA ? 3 : 6, 8, 0, 0, 0, 0, 0, Graphics.BLACK | i }),
		];
		// Written and read back through the real format, since Seb is constructed from bytes.
		ByteArrayOutputStream file = new();
		SebFormat.Write(file, new SebData(frames, [keys]));
		return new Seb(file.ToByteArray());
	}
}
