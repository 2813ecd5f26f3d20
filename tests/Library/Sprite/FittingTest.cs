/*
 * Checks how sprites fill rectangles of other sizes: by repeating, scaling or clamping one layer,
 * as bars of three pieces and as boxes of nine. Each drawing is turned into quads by the base
 * class, and most expectations are texts with one quad per line, in drawing order. Bars and boxes
 * use plain coloured shapes, so that the colour of a quad tells which piece it came from. The bars
 * and the single layers are also drawn enlarged, to see that their parts keep together.
 */
using System;
using System.Linq;
using Xunit;
using zorva.vessa.ui;
using static Sprites;

public sealed class FittingTest : QuadTest
{
	/// <summary>What a sprite of one layer, a part of a picture of 100 x 100, fills a rectangle with.</summary>
	public static TheoryData<Action<Graphics, Seb>, string> Fillings => new()
	{
		{ (g, seb) => seb.DrawRatio(g, 10, 0, 37.5f, 100, 0), "11,2 15x10 < 50,60 15x10" },
		{ (g, seb) => seb.DrawRatio(g, 10, 0, 150, 50, 0), "11,2 40x5 < 50,60 40x5\n51,2 20x5 < 50,60 20x5" },
		{ (g, seb) => seb.DrawRatio(g, 10, 0, 0, 100, 0), "" },
		{ (g, seb) => seb.DrawRepeat(g, 0, 0, -1, 12, 0), "1,2 40x10 < 50,60 40x10\n1,12 40x2 < 50,60 40x2" },
		{ (g, seb) => seb.DrawRepeat(g, 0, 0, 0, -5, 0), "" },
		{ (g, seb) => Fill(g, seb, 50, 5, Seb.WrapModes.Repeat), "1,2 40x5 < 50,60 40x5\n41,2 10x5 < 50,60 10x5" },
		{ (g, seb) => Fill(g, seb, 50, 20, Seb.WrapModes.Scale), "1,2 50x20 < 50,60 40x10" },
		{ (g, seb) => Fill(g, seb, 20, 20, Seb.WrapModes.Magnify), "1,2 20x20 < 50,60 20x10" },
		{ (g, seb) => Fill(g, seb, 50, 50, Seb.WrapModes.Ratio), "1,2 20x5 < 50,60 20x5" },
		{
			(g, seb) => Fill(g, seb, 50, 30, Seb.WrapModes.Clamp),
			"1,2 40x10 < 50,60 40x10\n41,2 10x10 < 89,60 1x10\n1,12 40x20 < 50,69 40x1\n41,12 10x20 < 89,69 1x1"
		},
	};

	/// <summary>
	/// DrawRatio takes percentages: 150 of a width of 40 is 60, drawn as one whole quad of 40 and a
	/// cut one of 20, while 50 of a height of 10 is 5. Clamp keeps the 40x10 picture and stretches
	/// its last column, at 50 + 40 - 1 = 89, and its last row, at 69, over the rest.
	/// </summary>
	[Theory, MemberData(nameof(Fillings))]
	public void ALayerFillsARectangleOfAnotherSize(Action<Graphics, Seb> draw, string expected)
	{
		// The layer sits at 1,2 and is 40x10, taken from 50,60 in the picture. Its offset is why
		// the expected quads start at 1,2, or at 11,2 when drawn at 10,0.
		Seb seb = Make(Key(0, 0, 1, 2, 40, 10, 50, 60)).With(MakeImage(100, 100));
		Assert.Equal(expected, Show(g => draw(g, seb)));
		AssertMatricesActAboutTheWhole(g => draw(g, seb));
	}

	/// <summary>Bars of pieces that are 8, 5 and 8 long: in frames or layers, within their length or hanging out of it.</summary>
	public static TheoryData<Action<Graphics>, string> Bars => new()
	{
		{ g => Frames(0, 0, 0).DrawHorizontal(g, 0, 0, 28, 0), "8,0 5x4 M\n13,0 5x4 M\n18,0 2x4 M\n0,0 8x4 L\n20,0 8x4 R" },
		{ g => Frames(0, 0, 0).DrawHorizontal(g, 0, 0, 10, 0), "0,0 8x4 L\n8,0 8x4 R" },
		{ g => Frames(-8, 0, 0).DrawHorizontal(g, 0, 0, 7, 0), "0,0 5x4 M\n5,0 2x4 M\n-8,0 8x4 L\n7,0 8x4 R" },
		{ g => Frames(0, 0, 0).DrawHorizontalRect(g, 0, 0, 21, 9, 0), "8,0 5x9 M\n0,0 8x9 L\n13,0 8x9 R" },
		{ g => Layers(0, 8, 13).DrawHorizontalLayer(g, 0, 0, 28, 0, 0), "8,0 5x4 M\n13,0 5x4 M\n18,0 2x4 M\n0,0 8x4 L\n20,0 8x4 R" },
		{ g => Layers(-8, 0, 5).DrawHorizontalLayer(g, 0, 0, 7, 0, 0), "0,0 5x4 M\n5,0 2x4 M\n-8,0 8x4 L\n7,0 8x4 R" },
		{ g => Layers(0, 8, 13).DrawHorizontalRectLayer(g, 0, 0, 21, -1, 0, 0), "8,0 5x4 M\n0,0 8x4 L\n13,0 8x4 R" },
		{ g => Frames(0, 0, 0, true).DrawVertical(g, 0, 0, 21, 0), "0,8 4x5 M\n0,0 4x8 L\n0,13 4x8 R" },
		{ g => Frames(-8, 0, 0, true).DrawVerticalRect(g, 0, 0, 9, 5, 0), "0,0 9x5 M\n0,-8 9x8 L\n0,5 9x8 R" },
		{ g => Layers(0, 8, 13, true).DrawVerticalLayer(g, 0, 0, 21, 0, 0), "0,8 4x5 M\n0,0 4x8 L\n0,13 4x8 R" },
		{ g => Layers(0, 8, 13, true).DrawVerticalRectLayer(g, 0, 0, 9, 21, 0, 0), "0,8 9x5 M\n0,0 9x8 L\n0,13 9x8 R" },
		{ g => Layers(-8, 0, 5, true).DrawVerticalLayer(g, 0, 0, 5, 0, 0), "0,0 4x5 M\n0,-8 4x8 L\n0,5 4x8 R" },
	};

	/// <summary>
	/// The middle is repeated between the ends and cut at the last one: a length of 28 leaves 28 -
	/// 8 - 8 = 12, which is 5 + 5 + 2. At 10 nothing is left for it, and the ends reach 16. A first
	/// piece at -8 lies outside the length, so the middle gets all of it. The ends come after the
	/// middle in the expected order.
	/// </summary>
	[Theory, MemberData(nameof(Bars))]
	public void ABarHasItsEndsAtItsEnds(Action<Graphics> draw, string expected)
	{
		Assert.Equal(expected, NamePieces(Show(draw)));
		AssertMatricesActAboutTheWhole(draw);
	}

	/// <summary>Nine pieces of 3 x 3, within the size or hanging out of it.</summary>
	[Theory]
	[InlineData(false, 0, 10, 9, "0,0 10x9")]
	[InlineData(true, 0, 10, 9, "0,0 10x9")]
	[InlineData(false, 0, 6, 9, "0,0 6x9")]
	[InlineData(true, 0, 6, 9, "0,0 6x9")]
	[InlineData(true, 0, 1, 1, "0,0 6x6")]
	[InlineData(false, -3, 10, 9, "-3,-3 16x15")]
	[InlineData(true, -3, 10, 9, "-3,-3 16x15")]
	public void ABoxHasNoHoles(bool layers, int start, int width, int height, string expected)
	{
		// The colours of the pieces tell where they are.
		int[][] keys = [.. Enumerable.Range(0, 9).Select(i => Key(
			layers ? 0 : i, Seb.TEXID_FRECT, GetPlace(i % 3), GetPlace(i / 3), 3, 3, color: i))];
		// The same nine pieces are either layers of one frame or frames with one layer each, as
		// DrawRectLayer and DrawRect take them.
		Seb seb = layers ? Make(keys) : Make(9, keys);
		Quad[] quads = GetQuads(g =>
		{
			if (layers)
				seb.DrawRectLayer(g, 0, 0, width, height, 0, 0);
			else
				seb.DrawRect(g, 0, 0, width, height, 0);
		});
		float left = quads.Min(quad => quad.X);
		float top = quads.Min(quad => quad.Y);
		float right = quads.Max(quad => quad.X + quad.Width);
		float bottom = quads.Max(quad => quad.Y + quad.Height);
		Assert.Equal(expected, $"{left},{top} {right - left}x{bottom - top}");
		// Samples lie half a unit inside, so they never fall on the edge of a quad at whole
		// coordinates, where the strict comparisons below would miss it.
		for (float y = top + 0.5f; y < bottom; y++)
		{
			for (float x = left + 0.5f; x < right; x++)
			{
				int piece = 3 * GetThird(y, top, bottom) + GetThird(x, left, right);
				// The last quad over a point is the one that is seen. Where no quad covers the
				// point, Last throws, and so a hole fails the test.
				Quad last = quads.Last(quad => quad.X < x && x < quad.X + quad.Width && quad.Y < y && y < quad.Y + quad.Height);
				Assert.Equal($"FF00000{piece}", last.Part);
			}
		}

		// Layers carry their place in the whole box, so a start of -3 gives -3, 0 and 3. Of the
		// frames just the first third is shifted, giving -3, 0 and 0.
		int GetPlace(int third) => layers ? start + 3 * third : third == 0 ? start : 0;

		// The outer 3 units on each side belong to the end pieces. In a box 6 wide, 2.5 gives 0
		// and 3.5 gives 2, so no middle is expected.
		static int GetThird(float place, float first, float last) => place < first + 3 ? 0 : place < last - 3 ? 1 : 2;
	}

	[Fact]
	public void AShapeFillsARectangleAsAPictureDoes() => Assert.Equal(
		"0,0 4x4 FF102030\n4,0 2x4 FF102030",
		Show(g => Make(Key(0, Seb.TEXID_FRECT, 0, 0, 4, 4, color: 0x102030)).DrawRepeat(g, 0, 0, 6, 4, 0)));

	[Theory]
	[InlineData(0, 10)]
	[InlineData(10, 0)]
	public void WhatHasNoSizeFillsNothing(int width, int height)
	{
		// A layer without a width or height gives repeating no step to advance by and scaling
		// nothing to stretch, yet each call must end without a quad.
		Seb seb = Make(Key(0, 0, 0, 0, width, height)).With(MakeImage(10, 10));
		Assert.Equal("", Show(g =>
		{
			seb.DrawRepeat(g, 0, 0, 50, 50, 0);
			seb.DrawRatio(g, 0, 0, 500, 500, 0);
			foreach (Seb.WrapModes mode in Enum.GetValues<Seb.WrapModes>())
				Fill(g, seb, 50, 50, mode);
			seb.DrawRect(g, 0, 0, 50, 50, 0);
		}));
	}

	private static Seb Frames(int first, int middle, int last, bool upright = false) =>
		Make(3, [Piece(0, first, 8, upright, 1), Piece(1, middle, 5, upright, 2), Piece(2, last, 8, upright, 3)]);

	private static Seb Layers(int first, int middle, int last, bool upright = false) =>
		Make(Piece(0, first, 8, upright, 1), Piece(0, middle, 5, upright, 2), Piece(0, last, 8, upright, 3));

	/// <summary>
	/// Pieces are 4 thick, and upright swaps the axes along which start and length count.
	/// </summary>
	private static int[] Piece(int frame, int start, int length, bool upright, int color) => upright
		? Key(frame, Seb.TEXID_FRECT, 0, start, 4, length, color: color)
		: Key(frame, Seb.TEXID_FRECT, start, 0, length, 4, color: color);

	private static string NamePieces(string quads) => quads
		.Replace("FF000001", "L", StringComparison.Ordinal)
		.Replace("FF000002", "M", StringComparison.Ordinal)
		.Replace("FF000003", "R", StringComparison.Ordinal);

	private static void Fill(Graphics g, Seb seb, float width, float height, Seb.WrapModes mode) =>
		seb.DrawRect(g, 0, 0, width, height, 0, mode, mode);
}
