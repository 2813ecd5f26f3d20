/*
 * Checks PictureFiles on two tiny embedded pictures, on a picture that it encodes itself and on
 * data that is no picture. Pixels are compared as ARGB integers, row by row from the top left, and
 * the library's own header functions are run on the same bytes.
 */
using System;
using Host;
using Host.Raylib;
using Xunit;
using zorva.vessa.ui;

namespace Tests;

public class PictureFilesTest
{
	/// <summary>Red over blue, 8 by 6.</summary>
	private const string JPEG =
		"/9j/4AAQSkZJRgABAQAAAQABAAD/2wBDAAIBAQEBAQIBAQECAgICAgQDAgICAgUEBAMEBgUGBgYFBgYGBwkIBgcJBwYGCAsICQoKCgoKBggL"
		+ "DAsKDAkKCgr/2wBDAQICAgICAgUDAwUKBwYHCgoKCgoKCgoKCgoKCgoKCgoKCgoKCgoKCgoKCgoKCgoKCgoKCgoKCgoKCgoKCgoKCgoKCgr/"
		+ "wAARCAAGAAgDAREAAhEBAxEB/8QAFAABAAAAAAAAAAAAAAAAAAAACf/EABsQAAAHAQAAAAAAAAAAAAAAAAADBQYYVZTT/8QAFAEBAAAAAAAA"
		+ "AAAAAAAAAAAACP/EAB0RAAAFBQAAAAAAAAAAAAAAAAAEB5PUBRgZVFX/2gAMAwEAAhEDEQA/AC8k4/qdHzm9A/sciI9CovFogRN+6waJBoxK"
		+ "H//Z";

	/// <summary>Red with one blue pixel, 4 by 3.</summary>
	private const string GIF = "R0lGODlhBAADAPAAAP8AAAAA/yH5BAAAAAAALAAAAAAEAAMAAAIEhH9hBQA7";

	private readonly PictureFiles files_ = new();

	[Fact]
	public void ReadsJpegAndGif()
	{
		var jpeg = files_.Decode(Convert.FromBase64String(JPEG))!;
		Assert.Equal((8, 6), (jpeg.Width, jpeg.Height));
		// JPEG loses a little colour, so the mask keeps alpha and the upper four bits of each
		// part: 0xFFFE0102 would pass as 0xFFF00000.
		Assert.Equal((0xFFF00000, 0xFF0000F0), ((uint)jpeg.Pixels[0] & 0xFFF0F0F0, (uint)jpeg.Pixels[^1] & 0xFFF0F0F0));

		var gif = files_.Decode(Convert.FromBase64String(GIF))!;
		Assert.Equal((4, 3), (gif.Width, gif.Height));
		// In a picture 4 wide, index 9 is x = 1, y = 2.
		Assert.Equal(9, Array.IndexOf(gif.Pixels, unchecked((int)0xFF0000FF)));
		Assert.Equal(unchecked((int)0xFFFF0000), gif.Pixels[0]);
	}

	[Fact]
	public void TheLibraryReadsTheSameHeaders()
	{
		Assert.Equal((8, 6), Image.GetAreaSize(Convert.FromBase64String(JPEG)));
		var gif = Convert.FromBase64String(GIF);
		Assert.Equal((4, 3), Image.GetAreaSize(gif));
		// Changes the encoded bytes in place: the first palette entry turns from red to green, and
		// the first pixel with it.
		Image.OverwritePaletteData(gif, [0, 255, 0]);
		Assert.Equal(unchecked((int)0xFF00FF00), files_.Decode(gif)!.Pixels[0]);
	}

	[Fact]
	public void ReadsWhatItWrote()
	{
		// Partly transparent pixels such as 0x01020304 would lose their colour if it were
		// multiplied by alpha on the way.
		var pixels = new[] { unchecked((int)0xFF102030), 0x40A0B0C0, 0, -1, 0x01020304, 0x7F000000 };
		var picture = files_.Decode(files_.EncodePng(new Picture(3, 2, pixels)))!;
		Assert.Equal(3, picture.Width);
		Assert.Equal(pixels, picture.Pixels);
	}

	/// <summary>
	/// The second and third rows repeat only the beginning of GIF and JPEG, so a familiar start
	/// must not be enough. Decode has to answer null rather than throw.
	/// </summary>
	[Theory]
	[InlineData("")]
	[InlineData("R0lGODlhBAAD")]
	[InlineData("/9j/4AAQSkZJRgABAQ==")]
	[InlineData("SGVsbG8gd29ybGQ=")]
	public void OtherFilesAreNoPictures(string file) => Assert.Null(files_.Decode(Convert.FromBase64String(file)));
}
