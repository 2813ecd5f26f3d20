/*
 * Checks that Png reads back what it writes, reads several other forms of PNG, and refuses damaged
 * files. Decode gives null for what it cannot read, while IsWhole is the stricter question whether
 * a file is complete and unchanged.
 */
using System;
using System.Linq;
using Host;
using Xunit;

namespace Tests;

public class PngTest
{
	[Fact]
	public void APictureComesBackAsItWas()
	{
		// Pixels are ints of the form 0xAARRGGBB. Some here are fully clear and still have a
		// colour, which must survive as well.
		Picture picture = new(3, 2, [unchecked((int)0xFF102030), 0x00FFFFFF, -1, 0, unchecked((int)0x80FF0000), 1]);
		Picture? back = Png.Decode(Png.Encode(picture));
		Assert.Equal((3, 2), (back!.Width, back.Height));
		Assert.Equal(picture.Pixels, back.Pixels);
	}

	/// <summary>5 x 3 pixels: red, green, blue and a white that is more or less clear, in turn along both sides.</summary>
	[Theory]
	[InlineData(0x80, "iVBORw0KGgoAAAANSUhEUgAAAAUAAAADAgMAAAAmWC1rAAAADFBMVEX/AAAA/wAAAP/////7AGD2AAAABHRSTlP///+ArZIq1AAAABFJREFUeNpjkGZgyHFg2NgAAAXfAfnc5i5nAAAAAElFTkSuQmCC")]
	[InlineData(0x80, "iVBORw0KGgoAAAANSUhEUgAAAAUAAAADCAYAAABbNsX4AAAAKElEQVR42mP8z8DwnxFIMACJ//8ZGhkYGeuZG/8zNCALgBSwoAuA+ACjaxQHB+wZggAAAABJRU5ErkJggg==")]
	[InlineData(0x80, "iVBORw0KGgoAAAANSUhEUgAAAAUAAAADCAYAAAEsMfVuAAAAK0lEQVR42iWKAQ4AMAwBtR/f9vKbaoTk0Eh0wt4YWmCI651XqpMmF7e5WR/vcB/z+cEJhwAAAABJRU5ErkJggg==")]
	[InlineData(0x00, "iVBORw0KGgoAAAANSUhEUgAAAAUAAAADEAIAAACExI7sAAAABnRSTlP///////+evUsyAAAAJElEQVR42mP4/58BDBA0DIB4TIyMEAaIhgkyggGIzYJLAiIOAKZeIflAeocoAAAAAElFTkSuQmCC")]
	public void PalettesFiltersPassesAndDeepColoursAreRead(int clear, string file)
	{
		Picture picture = Png.Decode(Convert.FromBase64String(file))!;
		int[] colours = [unchecked((int)0xFFFF0000), unchecked((int)0xFF00FF00), unchecked((int)0xFF0000FF), clear << 24 | 0xFFFFFF];
		Assert.Equal(5, picture.Width);
		// Pixel i lies in column i % 5 and row i / 5, and their sum picks the colour: i = 7 is
		// column 2, row 1, so colour 3, the white whose alpha is clear.
		Assert.Equal([.. Enumerable.Range(0, 15).Select(i => colours[(i % 5 + i / 5) % 4])], picture.Pixels);
	}

	[Fact]
	public void ASmallFileCannotClaimAllMemory()
	{
		byte[] file = Png.Encode(new Picture(1, 1));
		// In a PNG the width and height take the 8 bytes from 16 on, after the signature and the
		// head of the first chunk. Filled with 0x3F, each side claims 1,061,109,567 pixels.
		file.AsSpan(16, 8).Fill(0x3F);
		Assert.Null(Png.Decode(file));
	}

	[Fact]
	public void DamagedFilesAreNoPictures()
	{
		byte[] file = Png.Encode(new Picture(40, 40));
		Assert.Null(Png.Decode([]));
		Assert.Null(Png.Decode("GIF89a"u8));
		// The last 12 bytes are the end chunk, which holds no pixels. The cuts stop short of it,
		// so each one takes away some of what comes before.
		for (int length = 8; length < file.Length - 12; length++)
			Assert.Null(Png.Decode(file.AsSpan(0, length)));
		Assert.True(Png.IsWhole(file));
		for (int place = 0; place < file.Length; place++)
		{
			// Flips one bit, and the same line after the check puts it back, so there is one
			// damaged byte at a time. The file cut off at that place is tried too.
			file[place] ^= 4;
			Assert.False(Png.IsWhole(file) || Png.IsWhole(file.AsSpan(0, place)));
			file[place] ^= 4;
		}
	}
}
