/*
 * Checks on the real window that drawing states, clears and textures change exactly the expected
 * pixels. Each test runs on the desktop's thread through Do, fills a small square by way of a
 * Painter and reads the pixels back, one at a time or as the rectangle that Find reports for a
 * colour. Colours are ints with alpha in the highest byte, followed by red, green and blue.
 */
using System;
using System.Linq;
using System.Numerics;
using Host;
using Xunit;

namespace Tests;

public class DrawingTest(Desktop desktop)
{
	private const int RED = unchecked((int)0xFFFF0000);
	private const int GREEN = unchecked((int)0xFF00FF00);
	private const int BLUE = unchecked((int)0xFF0000FF);

	/// <summary>
	/// Each expected colour follows from the factors. Normal gives red (200 + 100) / 2 = 150 = 0x96
	/// and alpha 0.5 + 0.5 * 0.5 = 0.75 = 0xC0. Glow adds half the source to the whole ground: red
	/// 100 + 100 = 200 = 0xC8. ReverseSubtract takes the source from the ground: green 100 - 50 =
	/// 50 = 0x32, and the last row's alpha, 64 - 128, stops at 0.
	/// </summary>
	public static TheoryData<Blend, uint> Blends => new()
	{
		{ Blend.Replace, 0x80C86400 },
		{ Blend.Normal, 0xC0966432 },
		{ Blend.Glow, 0xC0C89664 },
		{ new(BlendFactor.Zero, BlendFactor.OneMinusSourceAlpha, BlendFactor.One, BlendFactor.OneMinusSourceAlpha), 0xC0323232 },
		{ new(BlendFactor.SourceAlpha, BlendFactor.One, BlendFactor.SourceAlpha, BlendFactor.One, BlendEquation.ReverseSubtract), 0x40003264 },
		{ new(BlendFactor.SourceAlpha, BlendFactor.One, BlendFactor.One, BlendFactor.OneMinusSourceAlpha, BlendEquation.ReverseSubtract), 0x00003264 },
	};

	/// <summary>Draws (200, 100, 0) with half alpha over (100, 100, 100) with half alpha.</summary>
	[Theory, MemberData(nameof(Blends))]
	public void ColoursMeetByTheirBlend(Blend blend, uint expected) => desktop.Do(machine =>
	{
		using var painter = new Painter(machine.Drawing, unchecked((int)0x80646464));
		painter.Fill(unchecked((int)0x80C86400), new DrawState { Blend = blend });
		var colour = (uint)painter[3, 3];
		// Compares byte by byte and lets each differ by 1, because 0x80 of 255 isn't exactly a
		// half and rounding may go either way.
		for (var shift = 0; shift < 32; shift += 8)
			Assert.True(Math.Abs((byte)(colour >> shift) - (byte)(expected >> shift)) <= 1, $"{colour:X8} is not {expected:X8}");
	});

	[Fact]
	public void OnlyWhatIsNearerCoversWhatWroteItsDepth() => desktop.Do(machine =>
	{
		using var painter = new Painter(machine.Drawing);
		var tested = new DrawState { DepthTest = DepthTest.LessOrEqual, DepthWrite = true };
		painter.Fill(RED, tested, 0.5f);
		painter.Fill(GREEN, tested, 0.6f);
		Assert.Equal(RED, painter[0, 0]);
		// Covers the red but leaves 0.5 as the stored depth. That is why the blue at 0.5 still
		// passes next; a stored 0.4 would have hidden it.
		painter.Fill(GREEN, tested with { DepthWrite = false }, 0.4f);
		Assert.Equal(GREEN, painter[0, 0]);
		painter.Fill(BLUE, tested, 0.5f);
		Assert.Equal(BLUE, painter[0, 0]);
		// The default state doesn't test depth, so even 0.9 covers what is nearer.
		painter.Fill(RED, new DrawState(), 0.9f);
		Assert.Equal(RED, painter[0, 0]);

		// What is cleared is covered by the farthest again, and its colour stays.
		machine.Drawing.Clear(Buffers.Depth, area: new PixelRect(0, 0, 4, 8));
		Assert.Equal(RED, painter[0, 0]);
		// Depth 1 passes only in the left half that was cleared. The right half still holds a
		// nearer depth and stays red.
		painter.Fill(GREEN, tested, 1);
		Assert.Equal(new PixelRect(0, 0, 4, 8), painter.Find(GREEN));
	});

	[Theory]
	[InlineData(AlphaTest.None, 0.6f, 3)]
	[InlineData(AlphaTest.AtLeast, 0, 3)]
	[InlineData(AlphaTest.AtLeast, 0.6f, 1)]
	[InlineData(AlphaTest.Above, 0, 2)]
	[InlineData(AlphaTest.AtMost, 0, 1)]
	[InlineData(AlphaTest.AtMost, 0.6f, 2)]
	public void PixelsPassByTheirAlpha(AlphaTest test, float limit, int expected) => desktop.Do(machine =>
	{
		using var painter = new Painter(machine.Drawing);
		// Replace writes the colour whatever its alpha, so a pixel that passes with alpha 0 still
		// has its blue and isn't 0.
		var state = new DrawState { AlphaTest = test, AlphaLimit = limit, Blend = Blend.Replace };
		// A limit of 0.6 lies at 153 of 255, between the second and the third alpha. AtLeast then
		// lets one pixel through and AtMost two.
		foreach (var (x, alpha) in new[] { 0, 128, 255 }.Index())
			painter.Fill(new PixelRect(x, 0, 1, 1), (alpha << 24) | 0xFF, state);
		Assert.Equal(expected, Enumerable.Range(0, 3).Count(x => painter[x, 0] != 0));
	});

	[Fact]
	public void ARectangleClipsFromTheTop() => desktop.Do(machine =>
	{
		using var painter = new Painter(machine.Drawing);
		painter.Fill(RED, new DrawState { Clip = new PixelRect(1, 2, 3, 1) });
		Assert.Equal(new PixelRect(1, 2, 3, 1), painter.Find(RED));
		// Starts outside and ends at x = -5 + 7 = 2 and y = -5 + 6 = 1, so 2 x 1 pixels remain.
		painter.Fill(GREEN, new DrawState { Clip = new PixelRect(-5, -5, 7, 6) });
		Assert.Equal(new PixelRect(0, 0, 2, 1), painter.Find(GREEN));
		// A negative width draws nothing and isn't turned round.
		painter.Fill(BLUE, new DrawState { Clip = new PixelRect(3, 3, -2, 4) });
		Assert.Null(painter.Find(BLUE));
		machine.Drawing.Clear(Buffers.Colour, BLUE, area: new PixelRect(5, 0, 2, 3));
		Assert.Equal(new PixelRect(5, 0, 2, 3), painter.Find(BLUE));
	});

	[Fact]
	public void AFigureClipsByTheStencil() => desktop.Do(machine =>
	{
		using var painter = new Painter(machine.Drawing);
		var write = new DrawState { Stencil = StencilUse.Write, StencilValue = 1, ColourWrite = false };
		// Marks rows 1 to 6 in the stencil without touching the colours. The next fill sets rows 4
		// to 7 back to 0, which leaves rows 1 to 3 for the green.
		painter.Fill(new PixelRect(2, 1, 4, 6), RED, write);
		painter.Fill(new PixelRect(2, 4, 4, 4), RED, write with { StencilValue = 0 });
		Assert.Null(painter.Find(RED));
		painter.Fill(GREEN, new DrawState { Stencil = StencilUse.Inside });
		Assert.Equal(new PixelRect(2, 1, 4, 3), painter.Find(GREEN));
		machine.Drawing.Clear(Buffers.Stencil);
		painter.Fill(BLUE, new DrawState { Stencil = StencilUse.Inside });
		Assert.Null(painter.Find(BLUE));
	});

	[Fact]
	public void APictureStaysUprightThroughTextureTargetAndScreen() => desktop.Do(machine =>
	{
		var drawing = machine.Drawing;
		using var painter = new Painter(drawing);
		// Four different corners make any flip visible: red is at the top left, green at the top
		// right, blue at the bottom left.
		using var texture = drawing.CreateTexture(new Picture(2, 2, [RED, GREEN, BLUE, -1]));
		painter.Fill(-1, new DrawState(), texture: texture);
		Assert.Equal(new PixelRect(0, 0, 4, 4), painter.Find(RED));
		Assert.Equal(new PixelRect(0, 4, 4, 4), painter.Find(BLUE));

		// The painter's texture is now the source, so a picture that was stored upside down, or is
		// shown that way, would move green and blue.
		drawing.Target = null;
		painter.Fill(-1, new DrawState(), texture: painter.Texture);
		Assert.Equal(new PixelRect(4, 0, 4, 4), painter.Find(GREEN));
		Assert.Equal(new PixelRect(0, 4, 4, 4), painter.Find(BLUE));
	});

	[Fact]
	public void ATextureIsWrittenAndReadBack() => desktop.Do(machine =>
	{
		using var painter = new Painter(machine.Drawing);
		using var texture = machine.Drawing.CreateTexture(Painter.SIDE, Painter.SIDE);
		// The second pixel is fully transparent but has a colour, and reading back must keep that
		// colour.
		var part = new Picture(2, 1, [GREEN, 0x00123456]);
		texture.Write(5, 6, part);
		painter.Fill(-1, new DrawState(), texture: texture);
		Assert.Equal(new PixelRect(5, 6, 1, 1), painter.Find(GREEN));
		// The part is 2 wide, so from x = 7 it would end at 9, beyond the side of 8.
		Assert.Throws<ArgumentOutOfRangeException>(() => texture.Write(7, 6, part));

		var expected = new Picture(Painter.SIDE, Painter.SIDE);
		expected.Paste(5, 6, part);
		Assert.Equal(expected.Pixels, texture.Read().Pixels);
	});

	[Fact]
	public void ATintFillsTheOutlineOfATexture() => desktop.Do(machine =>
	{
		using var painter = new Painter(machine.Drawing);
		using var texture = machine.Drawing.CreateTexture(new Picture(2, 1, [BLUE, 0]));
		var state = new DrawState { Tint = new Vector4(1, 0, 0, 1), TintAmount = 1 };
		painter.Fill(-1, state, texture: texture);
		// The tint replaces the colour but keeps the texture's alpha, so the transparent right
		// half stays empty.
		Assert.Equal(new PixelRect(0, 0, 4, 8), painter.Find(RED));
		Assert.Equal(0, painter[7, 0]);
		painter.Fill(-1, state with { TintAmount = 0.2f }, texture: texture);
		// A fifth of the tint: red 0.2 * 255 = 51 = 0x33, and blue 0.8 * 255 = 204 = 0xCC.
		Assert.Equal(unchecked((int)0xFF3300CC), painter[0, 0]);
	});

	[Fact]
	public void PixelsOfAnEvenTextureAreAllEquallyWide() => desktop.Do(machine =>
	{
		const int HALF = 128;
		using var painter = new Painter(machine.Drawing);
		using var texture = machine.Drawing.CreateTexture(new Picture(5, 1, [BLUE, GREEN, BLUE, GREEN, BLUE]));
		texture.Even = true;
		painter.Fill(-1, new DrawState(), texture: texture);
		// Each takes 1.6 pixels of 8.
		int[] greens = [.. Enumerable.Range(0, Painter.SIDE).Select(x => painter[x, 0] >> 8 & 0xFF)];
		// Mixed pixels count as 0 here. For the others the whole division by HALF gives 0 or 1, so
		// nearly full green becomes 255 and nearly none becomes 0.
		Assert.Equal([0, 0, 255, 0, 0, 255, 0, 0], greens.Select(green => green is > 30 and < 225 ? 0 : green / HALF * 255));
		// The first green runs from 1.6 to 3.2. It covers 0.4 of pixel 1, about 102, and 0.2 of
		// pixel 3, about 51.
		Assert.InRange(greens[1], 90, 115);
		Assert.InRange(greens[3], 40, 60);
	});

	[Fact]
	public void SmoothAndRepeatedTexturesFillTheGaps() => desktop.Do(machine =>
	{
		using var painter = new Painter(machine.Drawing);
		using var texture = machine.Drawing.CreateTexture(new Picture(2, 1, [RED, BLUE]));
		texture.Smooth = true;
		painter.Fill(-1, new DrawState(), texture: texture);
		// The centres of the two texels lie at 2 and 6, so the outermost pixels are beyond them
		// and keep the pure edge colours.
		Assert.Equal((RED, BLUE), (painter[0, 0], painter[7, 0]));
		Assert.NotInRange(painter[4, 0] & 0xFF, 0, 100);
		texture.Repeat = true;
		painter.Fill(-1, new DrawState(), texture: texture);
		// Repeating puts blue to the left of the red, and smoothing mixes it into the first pixel.
		Assert.NotEqual(RED, painter[0, 0]);
	});
}
