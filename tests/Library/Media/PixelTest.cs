/*
 * Checks reading, writing, scaling and mixing of single pixels, and the alpha type found from
 * them. Values are ARGB with alpha in the highest byte. Writes made after the texture exists have
 * to reach that same texture, while a change of size replaces it.
 */
using System;
using System.Linq;
using Host;
using Host.Headless;
using Xunit;
using zorva.vessa.ui;

namespace Library.Tests.Media;

public class PixelTest : MediaTest
{
	[Fact]
	public void ARectangleIsReadIntoTheCallersArray()
	{
		Image image = new(Pictures.Numbered(4, 3));
		int[] pixels = new int[5];
		Assert.Same(pixels, image.GetARGBPixels(2, 1, 2, 2, pixels, 1));
		// The offset of 1 leaves the first element alone; the rows then follow each other without
		// a gap.
		Assert.Equal(
			[0, Pictures.GetPixel(2, 1), Pictures.GetPixel(3, 1), Pictures.GetPixel(2, 2), Pictures.GetPixel(3, 2)], pixels);
		// Columns 3 and 4 are asked for, but the last is 3.
		Assert.Throws<ArgumentOutOfRangeException>(() => image.GetARGBPixels(3, 0, 2, 1, null, 0));
	}

	[Fact]
	public void WithoutPixelsThereIsWhite()
	{
		Image image = new();
		// -1 is 0xFFFFFFFF, opaque white. Writing to an empty picture does nothing.
		Assert.Equal(-1, image.GetARGBPixel(0, 0));
		Assert.Null(image.GetARGBPixels(0, 0, 1, 1, null, 0));
		image.SetARGBPixel(0, 0, 0);
	}

	[Fact]
	public void TheTextureTakesOverWhatWasWritten()
	{
		Image image = new(Pictures.Numbered(4, 3));
		HeadlessTexture texture = (HeadlessTexture)image.GetImage();
		image.SetARGBPixel(3, 0, 1);
		image.SetARGBPixels(0, 1, 1, 2, [9, 2, 3], 1);
		Assert.Same(texture, image.GetImage());
		Assert.Equal(image.Picture.Pixels, texture.Pixels.ToArray());
		// The offset skips the 9. One column of two rows in a picture 4 wide lands at 4 and 8.
		Assert.Equal((1, 2, 3), (texture.Pixels[3], texture.Pixels[4], texture.Pixels[8]));
	}

	[Fact]
	public void APictureWithoutAlphaStaysOpaque()
	{
		Image image = Image.CreateImage(2, 1, Image.Format.Default, Image.Filter.Default);
		image.SetARGBPixel(0, 0, 0x123456);
		// The value was written with alpha 0, but a picture without alpha stores 255.
		Assert.Equal([0xFF123456, 0xFF000000], image.Picture.Pixels.Select(pixel => (uint)pixel));

		image.TransparentColor = 0x123456;
		image.SetTransparentEnabled(true);
		Assert.Equal([0x00123456, 0xFF000000], image.Picture.Pixels.Select(pixel => (uint)pixel));
		// Once a transparent colour has cleared pixels, the type must no longer be opaque.
		Assert.Equal(Image.ALPHATYPE_ALPHATEST, image.GetAlphaType());
	}

	[Theory]
	[InlineData(Image.ALPHATYPE_OPAQUE, 255, 255)]
	[InlineData(Image.ALPHATYPE_ALPHATEST, 255, 2)]
	[InlineData(Image.ALPHATYPE_TRANSPARENT, 3, 254)]
	[InlineData(Image.ALPHATYPE_TRANSPARENT, 0, 100)]
	[InlineData(Image.ALPHATYPE_OPATRANS, 255, 100)]
	public void TheAlphaTypeFollowsFromThePixels(int alphaType, int first, int second)
	{
		Image image = new(new Picture(2, 1, [first << 24, second << 24]));
		// An alpha of 2 beside 255 still passes for fully clear. Each SetAlpha below must make the
		// type be found anew, not kept from before.
		Assert.Equal(alphaType, image.GetAlphaType());
		image.SetAlpha(128);
		Assert.Equal(Image.ALPHATYPE_TRANSPARENT, image.GetAlphaType());
		image.SetAlpha(0);
		Assert.Equal(Image.ALPHATYPE_ALPHATEST, image.GetAlphaType());
		image.SetAlpha(255);
		Assert.Equal(Image.ALPHATYPE_OPAQUE, image.GetAlphaType());
	}

	[Fact]
	public void AskedBeforeItIsLoadedAPictureStillFindsItsAlphaType()
	{
		Image image = new(Png.Encode(new Picture(1, 1, [0x40FFFFFF])), Image.Format.Default, Image.Filter.Default);
		// Nothing is decoded yet, so opaque is only a provisional answer; it must not be kept once
		// Use has brought the real pixels.
		Assert.Equal(Image.ALPHATYPE_OPAQUE, image.GetAlphaType());
		image.Use();
		Assert.Equal(Image.ALPHATYPE_TRANSPARENT, image.GetAlphaType());
	}

	[Fact]
	public void APartIsScaledInPlaceOfTheWhole()
	{
		Image image = new(Pictures.Numbered(8, 6));
		HeadlessTexture texture = (HeadlessTexture)image.GetImage();
		image.Resize(2, 2, 2, 2, 4, 4);
		Assert.Equal((2, 2), (image.Width, image.Height));
		// The part of 4 by 4 pixels from (2, 2) is halved: of each pair the left column is taken,
		// but the lower row.
		Assert.Equal(
			[Pictures.GetPixel(2, 3), Pictures.GetPixel(4, 3), Pictures.GetPixel(2, 5), Pictures.GetPixel(4, 5)],
			image.Picture.Pixels);
		Assert.True(texture.Disposed);

		image.Resize(200);
		// The argument is a percentage of the present size, 2 by 2, not of the first one.
		Assert.Equal((4, 4), (image.GetImage().Width, image.GetImage().Height));
	}

	[Theory]
	[InlineData(1, 1)]
	[InlineData(2, 2)]
	[InlineData(5, 3)]
	public void ScalingOnAllProcessorsStaysWithinThePicture(int width, int height)
	{
		Picture plain = new(width, height);
		// With a single colour everywhere, a read beyond the edge or a part left unfilled by one
		// of the threads would show as another value.
		Array.Fill(plain.Pixels, 0x40506070);
		foreach (bool bilinear in (bool[])[false, true])
		{
			Assert.All(Image.ThreadedScale(plain, 7, 9, bilinear).Pixels, pixel => Assert.Equal(0x40506070, pixel));
			Assert.All(Image.ThreadedScale(plain, 1, 1, bilinear).Pixels, pixel => Assert.Equal(0x40506070, pixel));
		}
	}

	[Fact]
	public void BetweenPixelsTheirColoursMix()
	{
		Image image = new(new Picture(2, 2, [0x00000000, 0x40000000, 0x00800000, 0x40800000]));
		// The middle is the mean of all four: alpha (0 + 40 + 0 + 40) / 4 = 20 and red (0 + 0 + 80
		// + 80) / 4 = 40, in hexadecimal. Places outside, as below, take the nearest pixel.
		Assert.Equal(0x20400000, image.GetARGBPixelBilinear(0.5f, 0.5f));
		Assert.Equal(0x40800000, image.GetARGBPixelBilinear(5, 5));
	}
}
