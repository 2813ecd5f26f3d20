/*
 * Checks the glyphs of a real desktop machine by their numbers and their pixels: metrics, styles,
 * borders, a program's own letters, and how the pages that hold them are filled and used again.
 * The tests run their bodies through desktop.Do, which hands them the machine. Alphas reads a
 * glyph's pixels back from its page, so it needs a glyph that has one. The Own font is state of
 * machine.Glyphs, so the test that sets it also takes it away.
 */
using System;
using System.Collections.Generic;
using System.Linq;
using Host;
using Host.Raylib;
using Xunit;

namespace Tests;

public class GlyphsTest(Desktop desktop)
{
	/// <summary>
	/// In these rows dot is size / 12 rounded down: 20 still gives 1, and 36 gives 3.
	/// </summary>
	[Theory]
	[InlineData(16, 1)]
	[InlineData(20, 1)]
	[InlineData(24, 2)]
	[InlineData(36, 3)]
	public void LettersAreSharpAndSetByTheirKind(int size, int dot) => desktop.Do(machine =>
	{
		Assert.Equal(size, machine.Glyphs.Get('場', size).Advance);
		foreach (var letter in "lWgЖｷ")
		{
			var glyph = machine.Glyphs.Get(letter, size);
			// Letters start right at the pen and leave one empty dot behind them, so an area 10
			// pixels wide at a dot of 2 advances by 12.
			Assert.Equal((0, glyph.Area.Width + dot), (glyph.X, glyph.Advance));
		}
		Assert.Equal(dot, machine.Glyphs.Get('l', size).Area.Width);
		foreach (var letter in "場ｷWg")
		{
			var glyph = machine.Glyphs.Get(letter, size);
			// Anything between 0 and 255 would be a smoothed edge.
			Assert.All(Alphas(glyph), alpha => Assert.True(alpha is 0 or 255));
			Assert.InRange(glyph.Y, -1, size / 2);
			Assert.InRange(glyph.Y + glyph.Area.Height, machine.Glyphs.Ascent(size), size);
		}

		// "l" stands on the base line.
		var l = machine.Glyphs.Get('l', size);
		Assert.Equal(machine.Glyphs.Ascent(size), l.Y + l.Area.Height);
	});

	/// <summary>Two pixels to a dot.</summary>
	[Theory]
	[InlineData('は', '1', 2)]
	[InlineData('ｷ', '0', 2)]
	[InlineData('1', '日', 0)]
	[InlineData('a', '1', 0)]
	[InlineData(0, '1', 0)]
	public void ADigitIsNoStrokeOfWhatStandsBeforeIt(int before, int letter, int gap) => desktop.Do(machine =>
	{
		var plain = machine.Glyphs.Get(letter, 24);
		// GetNext also sets before to the letter it was given, so the next call in a text can go
		// on from there. A before of 0 gives no gap.
		var next = machine.Glyphs.GetNext(ref before, letter, 24);
		Assert.Equal((plain.X + gap, plain.Advance + gap, letter), (next.X, next.Advance, before));
	});

	[Fact]
	public void StylesAreMadeFromThePlainForm() => desktop.Do(machine =>
	{
		var plain = machine.Glyphs.Get('キ', 16);
		var bold = machine.Glyphs.Get('キ', 16, GlyphStyle.Bold);
		var italic = machine.Glyphs.Get('キ', 16, GlyphStyle.Italic);
		Assert.True(Alphas(bold).Sum() > Alphas(plain).Sum() * 5 / 4);
		// A slant moves pixels sideways: the sum stays while the area grows wider.
		Assert.Equal(Alphas(plain).Sum(), Alphas(italic).Sum());
		Assert.True(italic.Area.Width > plain.Area.Width);
	});

	[Fact]
	public void ABorderReachesAroundTheLetter() => desktop.Do(machine =>
	{
		var letter = machine.Glyphs.Get('l', 32);
		var border = machine.Glyphs.Get('l', 32, border: 3);
		// The advance is that of the plain letter and the offset makes up for the border, so both
		// can be drawn from the same pen position.
		Assert.Equal((letter.X - 3, letter.Y - 3, letter.Advance), (border.X, border.Y, border.Advance));
		Assert.Equal((letter.Area.Width + 6, letter.Area.Height + 6), (border.Area.Width, border.Area.Height));
		Assert.All(Alphas(border), alpha => Assert.Equal(255, alpha));
	});

	/// <summary>An "L" of 3 by 4 dots that stands on the last but one, in letters of 6.</summary>
	[Theory]
	[InlineData(6, "#..\n#..\n###\n..#", 4)]
	[InlineData(12, "##....\n##....\n##....\n##....\n######\n######\n....##\n....##", 8)]
	// The dots are as large as the nearest size allows, and leave no gaps.
	[InlineData(8, "#...\n#...\n#...\n####\n...#", 5)]
	public void LettersOfTheProgramStandInForOthers(int size, string expected, int advance) => desktop.Do(machine =>
	{
		var sheet = new Picture(5, 4);
		// With 5 pixels to a row, dot 13 is at x 3, y 2. The rectangle below leaves out the empty
		// columns 0 and 4.
		foreach (var dot in new[] { 1, 6, 11, 12, 13, 18 })
			sheet.Pixels[dot] = -1;
		var before = machine.Glyphs.Get('L', size);
		machine.Glyphs.Own = new DotFont(
			sheet, 6, new Dictionary<int, DotLetter> { ['L'] = new DotLetter(new PixelRect(1, 0, 3, 4), 3) });
		// At size 8 a dot measures 8 / 6 pixels, so 3 by 4 dots come out as 4 by 5 pixels.
		var letter = machine.Glyphs.Get('L', size);
		var rows = Alphas(letter).Chunk(letter.Area.Width).Select(row => string.Concat(row.Select(alpha => alpha > 0 ? '#' : '.')));
		Assert.Equal((expected, advance), (string.Join('\n', rows), letter.Advance));
		// Taking the font away must bring back the former letter, not one kept from the own font.
		machine.Glyphs.Own = null;
		Assert.Equal(before.Advance, machine.Glyphs.Get('L', size).Advance);
	});

	[Fact]
	public void ACharacterThatNoFontHasIsABox() => desktop.Do(machine =>
	{
		var box = machine.Glyphs.Get(0x10FFFD, 20);
		Assert.Equal(255, Alphas(box)[0]);
		// A painted corner and an empty middle show an outline, not a filled block.
		Assert.Equal(0, Alphas(box)[(box.Area.Height / 2 * box.Area.Width) + (box.Area.Width / 2)]);
		Assert.Null(machine.Glyphs.Get(' ', 20, GlyphStyle.Bold | GlyphStyle.Italic).Page);
		Assert.Equal(0, machine.Glyphs.Get('\n', 20).Advance);
		Assert.Equal(20, machine.Glyphs.Get('　', 20).Advance);
	});

	[Fact]
	public void GlyphsStayValidWhileThousandsFollow() => desktop.Do(machine =>
	{
		var first = machine.Glyphs.Get('森', 36);
		var pixels = Alphas(first);
		// The range ends at U+59B7 and 森 is U+68EE, so the first glyph is not asked for again in
		// between.
		var glyphs = Enumerable.Range(0x4E00, 3000).Select(letter => machine.Glyphs.Get(letter, 36)).ToArray();
		Assert.Equal(pixels, Alphas(first));
		Assert.Equal(first, machine.Glyphs.Get('森', 36));
		foreach (var page in glyphs.GroupBy(glyph => glyph.Page))
		{
			// Letters may share a glyph, which takes up its area just once.
			var taken = page.Distinct().Sum(glyph => glyph.Area.Width * glyph.Area.Height);
			Assert.InRange(taken, 1, page.Key!.Width * page.Key.Height);
			var used = new bool[page.Key.Width * page.Key.Height];
			foreach (var area in page.Select(glyph => glyph.Area).Distinct())
				for (var y = area.Y; y < area.Y + area.Height; y++)
					foreach (ref var pixel in used.AsSpan((y * page.Key.Width) + area.X, area.Width))
					{
						// A pixel that is marked already would belong to two areas.
						Assert.False(pixel);
						pixel = true;
					}
		}
	});

	[Fact]
	public void SizesThatNobodySeesAnyMoreTakeNoMemory() => desktop.Do(machine =>
	{
		var glyphs = new Glyphs(machine.Drawing, null);
		var pages = new HashSet<ITexture>();
		var expected = Alphas(glyphs.Get('森', 30));
		for (var size = 10; size < 250; size++)
		{
			glyphs.StartFrame();
			foreach (var letter in Enumerable.Range(0x4E00, 30))
				pages.Add(glyphs.Get(letter, size).Page!);
		}
		// The set also keeps pages that are out of use, so 240 sizes of 30 letters stay within 13
		// only if pages are used again.
		Assert.InRange(pages.Count, 2, 13);
		Assert.Equal(expected, Alphas(glyphs.Get('森', 30)));
	});

	/// <summary>
	/// Reads the whole page and picks the glyph's area row by row: at a width of 3, i = 5 is x 2, y
	/// 1. The cast to uint keeps an alpha of 255 from becoming -1 in the shift.
	/// </summary>
	private static int[] Alphas(Glyph glyph)
	{
		var picture = glyph.Page!.Read();
		var area = glyph.Area;
		return
		[
			.. Enumerable.Range(0, area.Width * area.Height).Select(i =>
				(int)((uint)picture.Pixels[((area.Y + (i / area.Width)) * picture.Width) + area.X + (i % area.Width)] >> 24)),
		];
	}
}
