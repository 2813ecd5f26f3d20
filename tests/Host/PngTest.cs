using System;
using Host;
using Host.Headless;
using Xunit;

namespace Tests;

public class PngTest
{
	[Fact]
	public void APictureComesBackAsItWas()
	{
		Picture picture = new(3, 2, [unchecked((int)0xFF102030), 0x00FFFFFF, -1, 0, unchecked((int)0x80FF0000), 1]);
		Picture? back = Png.Decode(Png.Encode(picture));
		Assert.Equal((3, 2), (back!.Width, back.Height));
		Assert.Equal(picture.Pixels, back.Pixels);
	}

	[Fact]
	public void DamagedFilesAreNoPictures()
	{
		byte[] file = Png.Encode(new Picture(40, 40));
		Assert.Null(Png.Decode([]));
		Assert.Null(Png.Decode("GIF89a"u8));
		for (int length = 8; length < file.Length - 12; length++)
			Assert.Null(Png.Decode(file.AsSpan(0, length)));
	}
}
