/*
 * Checks what Image learns from the bytes of a GIF, PNG or JPEG without decoding it: format, size,
 * kind of alpha and the place of a GIF's palette. The data are hand-made headers, many cut off
 * early, and those must give zero, null or -1 rather than an exception. Two helpers for file names
 * and powers of two are checked as well.
 */
using System;
using System.Linq;
using Xunit;
using zorva.vessa.ui;

namespace Library.Tests.Media;

public class PictureFileTest
{
	private const string GIF = "474946383961";
	private const string PNG = "89504E470D0A1A0A0000000D49484452";

	/// <summary>
	/// GIF stores its sizes low byte first, so 2C01 is 300; PNG and JPEG store the high byte first,
	/// and JPEG puts the height before the width.
	/// </summary>
	[Theory]
	[InlineData("gif", GIF + "2C01C800" + "000000", 300, 200, Image.ALPHATYPE_ALPHATEST)]
	[InlineData("png", PNG + "0000012C000000C8" + "0802", 300, 200, Image.ALPHATYPE_OPAQUE)]
	[InlineData("png", PNG + "0000012C000000C8" + "0803", 300, 200, Image.ALPHATYPE_ALPHATEST)]
	[InlineData("png", PNG + "0000012C000000C8" + "0806", 300, 200, -1)]
	[InlineData("png", PNG + "0000", 0, 0, -1)]
	// An application segment, padding, and the header of a frame: baseline, then progressive.
	[InlineData("jpg", "FFD8" + "FFE000040000" + "FF" + "FFC0001108" + "00C8012C" + "03", 300, 200, Image.ALPHATYPE_OPAQUE)]
	[InlineData("jpg", "FFD8" + "FFC4000301" + "FFC2001108" + "00C8012C" + "03", 300, 200, Image.ALPHATYPE_OPAQUE)]
	[InlineData("jpg", "FFD8" + "FFE0FFFF0000" + "FFC0001108" + "00C8012C", 0, 0, Image.ALPHATYPE_OPAQUE)]
	[InlineData("jpg", "FFD8", 0, 0, Image.ALPHATYPE_OPAQUE)]
	[InlineData(null, "FF", 0, 0, -1)]
	[InlineData(null, "", 0, 0, -1)]
	public void TheFirstBytesTellKindSizeAndAlpha(string? format, string hex, int width, int height, int alphaType)
	{
		byte[] data = Convert.FromHexString(hex);
		Assert.Equal(format, Image.GetFileFormat(data));
		Assert.Equal((width, height), Image.GetAreaSize(data));
		Assert.Equal(alphaType, Image.GetAlphaType(data));
	}

	[Theory]
	[InlineData(GIF + "01000100" + "F10000", 13, 4)]
	[InlineData(GIF + "01000100" + "700000" + "2C" + "0000000001000100" + "81" + "00", 23, 4)]
	// Two extensions before the picture, the first with two blocks.
	[InlineData(GIF + "01000100" + "700000" + "21FF" + "02AABB01CC00" + "21F9" + "01AA00" + "2C" + "0000000001000100" + "80" + "00", 36, 2)]
	[InlineData(GIF + "01000100" + "700000" + "2C" + "0000000001000100" + "00" + "00", null, null)]
	[InlineData(GIF + "01000100" + "700000" + "21FF" + "FFAABB", null, null)]
	[InlineData(GIF + "01", null, null)]
	[InlineData(PNG + "0000012C000000C8", null, null)]
	public void AGifTellsWhereItsColoursAre(string hex, int? offset, int? colors)
	{
		(int Offset, int Colors)? palette = Image.GetPaletteInfo(Convert.FromHexString(hex));
		// In the third case the extensions take 8 and 5 bytes and the picture's descriptor 10, so
		// the palette starts at 13 + 8 + 5 + 10 = 36.
		Assert.Equal((offset, colors), (palette?.Offset, palette?.Colors));
	}

	[Fact]
	public void APaletteReplacesAsManyColoursAsBothHave()
	{
		byte[] gif = Convert.FromHexString(GIF + "01000100" + "F00000" + "111111222222" + "2C");
		byte[] palette = [.. Enumerable.Range(1, 9).Select(i => (byte)i)];
		Assert.Same(gif, Image.OverwritePaletteData(gif, palette));
		// Three colours are offered but the file has two, so six bytes change and the 2C after
		// them stays. Character 26 of the text is byte 13.
		Assert.Equal("0102030405062C", Convert.ToHexString(gif)[26..]);

		Image.OverwritePaletteData(gif, palette, 1, 2, 5);
		// From colour 2 of the palette to colour 1 of the file: five are asked for, but only one
		// is left on both sides.
		Assert.Equal("0102030708092C", Convert.ToHexString(gif)[26..]);
		Assert.Same(gif, Image.OverwritePaletteData(gif, null));
		Assert.Null(Image.OverwritePaletteData(null, palette));
	}

	/// <summary>
	/// Only the last ending goes, together with what follows the comma; a dot in a folder's name is
	/// no ending.
	/// </summary>
	[Theory]
	[InlineData("a.b.png,@,eWxH", "a.b.opt")]
	[InlineData("v1.0/a", "v1.0/a.opt")]
	[InlineData(null, null)]
	public void TheFileOfPiecesLiesBesideThePicture(string? file, string? options) =>
		Assert.Equal(options, Image.GetOptionFile(file));

	[Theory]
	[InlineData(-3, -3)]
	[InlineData(1, 1)]
	[InlineData(64, 64)]
	[InlineData(65, 128)]
	public void SidesGrowToPowersOfTwo(int value, int power) => Assert.Equal(power, Image.GetPowerOf2Value(value));
}
