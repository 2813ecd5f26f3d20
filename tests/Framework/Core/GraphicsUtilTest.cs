/*
 * Checks where GraphicsUtil puts digits, shines and gradients by reading back the triangles that a
 * machine without a screen has recorded. Paint clears the recorder, runs the drawing and returns
 * what was drawn; Show turns that into text such as "45@0 5@12", a frame's number and its left
 * edge. This works because Make gives the rectangle of each frame its own number as colour.
 * Pictures are built as SebData, written to bytes and read again by Seb.
 */
using System;
using System.Linq;
using Host;
using Host.Headless;
using java.io;
using Xunit;
using zorva.framework.util;
using zorva.vessa.ui;

public sealed class GraphicsUtilTest
{
	/// <summary>
	/// The frame used as the separator. It is 3 wide instead of 10, so with a gap of 2 the next
	/// digit follows after 5 and not after 12.
	/// </summary>
	private const int COMMA = 10;

	/// <summary>Glyphs of 10 x 8, but for a comma of 3: in each frame a rectangle with the frame's number as its colour.</summary>
	private static readonly Seb digits_ = Make(46);

	/// <summary>The frames that a number is drawn with, and where they lie.</summary>
	[Theory]
	[InlineData(0, "", "", -1, Graphics.ANCHOR_LEFT, "0@0")]
	[InlineData(-5, "", "", -1, Graphics.ANCHOR_LEFT, "45@0 5@12")]
	[InlineData(1234567, "", "", COMMA, Graphics.ANCHOR_LEFT, "1@0 10@12 2@17 3@29 4@41 10@53 5@58 6@70 7@82")]
	[InlineData(12, "b ", "<", -1, Graphics.ANCHOR_LEFT, "11@0 1@13 2@25 12@37")]
	[InlineData(12, "", "", -1, Graphics.ANCHOR_RIGHT, "1@-22.1 2@-10.1")]
	[InlineData(12, "", "", -1, Graphics.ANCHOR_CENTER, "1@-11.05 2@0.95")]
	public void ANumberIsDrawnByItsFrames(long value, string header, string footer, int comma, int anchor, string expected) =>
		Assert.Equal(expected, Show(g => GraphicsUtil.DrawNumImage(g, digits_, header, value, footer, 0, 0, 2, comma, anchor)));

	/// <summary>
	/// The lowest long has no positive counterpart, so a plain change of sign would lose its
	/// digits. Frame 45 is the minus.
	/// </summary>
	[Fact]
	public void TheLowestNumberHasAllItsDigits() => Assert.Equal(
		"45 9 2 2 3 3 7 2 0 3 6 8 5 4 7 7 5 8 0 8",
		string.Join(' ', Show(g => GraphicsUtil.DrawNumImage(g, digits_, long.MinValue, 0, 0, 0, 0)).Split(' ').Select(glyph => glyph.Split('@')[0])));

	[Fact]
	public void ATextIsDrawnAndMeasured()
	{
		int width = 0;
		// The blank draws nothing but takes the room of a digit: 2 starts at 2 * (10 + 2) = 24,
		// and the width is 3 * 10 + 2 * 2 = 34.
		Assert.Equal("1@0 2@24", Show(g => width = GraphicsUtil.DrawNumImage(g, digits_, "1 2", 0, 0, 2, 0)));
		Assert.Equal(34, width);
		// Four digits and three gaps make 46, and the measured width has 0.1 more. The same 0.1
		// shows in the right-aligned case, which starts at -22.1 for a width of 22. Null for
		// header and footer counts as no text.
		Assert.Equal(46.1f, GraphicsUtil.GetNumWidth(new Graphics(), digits_, null!, 1234, null!, 2, -1), 3);
	}

	/// <summary>The parts of a picture of 41 x 8 that shine.</summary>
	[Theory]
	[InlineData(2, "0+4 0+3 1+2")]
	[InlineData(10, "28+12 29+9 31+6")]
	[InlineData(0, "")]
	public void AShineRunsOverAFrame(int shineFrame, string expected)
	{
		Image image = Image.CreateImage(41, 8, Image.Format.ARGB32, Image.Filter.Point);
		// One frame that covers the whole picture of 41 x 8.
		Seb seb = Load(new SebData(1, [[[0, 0, 0, 0, 41, 8, 0, 0, 0, 0, 0, 0]]]));
		seb.Resource = new ResourceManager { img = [image] };
		// Each part is written as left edge + width, one for every six corners.
		string[] parts =
		[
			.. Paint(g =>
			{
				g.PushImageExpand(0);
				GraphicsUtil.DrawShine(g, 0, 0, seb, 0, 3, 30, 2, shineFrame, 1);
			}).SelectMany(draw => draw.Corners.Chunk(6)).Select(quad =>
				$"{quad.Min(corner => corner.Position.X)}+{quad.Max(corner => corner.Position.X) - quad.Min(corner => corner.Position.X)}")
		];
		// The first part is the frame itself; the strips of the shine follow it. With shine frame
		// 0 there are none.
		Assert.Equal(expected, string.Join(' ', parts[1..]));
	}

	/// <summary>
	/// The rectangle is two triangles that share corners 1 and 3. Another order of corners would
	/// blend the colours differently.
	/// </summary>
	[Fact]
	public void EachCornerOfAGradientHasItsColour() => Assert.Equal(
		[1, 2, 3, 1, 3, 4],
		Paint(g => GraphicsUtil.FillGradientRect(g, 0, 0, 9, 9, Opaque(1), Opaque(2), Opaque(3), Opaque(4))).Single().Corners
			.Select(corner => corner.Colour & 0xFFFFFF));

	/// <summary>
	/// Adds full opacity, as a bare small number would be a transparent colour. Reading back masks
	/// it off with 0xFFFFFF.
	/// </summary>
	private static int Opaque(int color) => Graphics.BLACK | color;

	/// <summary>
	/// A glyph is two triangles, hence the chunks of six corners. Rounding to two places hides the
	/// error of float sums.
	/// </summary>
	private static string Show(Action<Graphics> paint) => string.Join(' ', Paint(paint).SelectMany(draw => draw.Corners.Chunk(6))
		.Select(quad => $"{quad[0].Colour & 0xFFFFFF}@{MathF.Round(quad.Min(corner => corner.Position.X), 2)}"));

	private static RecordedDraw[] Paint(Action<Graphics> paint)
	{
		// The recorder belongs to the current machine and still holds earlier drawings, so it is
		// emptied first.
		HeadlessDrawing drawing = ((HeadlessMachine)Machine.Current).Drawing;
		drawing.Forget();
		Graphics g = new();
		paint(g);
		// Rendering is ended before the result is read, and the draws are copied so that the next
		// Forget can't empty them.
		g.EndGLRender(true);
		return [.. drawing.Draws];
	}

	/// <summary>
	/// Every frame holds one rectangle of 10 x 8, or 3 x 8 for the comma, with the frame's number
	/// as its colour.
	/// </summary>
	private static Seb Make(int frames) => Load(new SebData(
		frames,
		[[.. Enumerable.Range(0, frames).Select(i => new[]
			{ i, Seb.TEXID_FRECT, 0, 0, i == COMMA ? 3 : 10, 8, 0, 0, 0, 0, 0, Opaque(i) })]]));

	/// <summary>
	/// Goes through the file format, so the tests use frames that were parsed as in a game.
	/// </summary>
	private static Seb Load(SebData data)
	{
		ByteArrayOutputStream file = new();
		SebFormat.Write(file, data);
		return new Seb(file.ToByteArray());
	}
}
