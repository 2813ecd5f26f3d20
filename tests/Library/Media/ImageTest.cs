/*
 * Follows a picture from its source to its texture and its end. A picture made from bytes or a
 * file name is decoded only at Use or CheckUse; Unuse drops the texture but keeps the source,
 * while Dispose ends it for good. Once the texture exists the pixels live there alone, and Picture
 * reads them back.
 */
using System;
using System.IO;
using System.Linq;
using System.Runtime.CompilerServices;
using System.Threading;
using Host.Headless;
using Xunit;
using zorva.common.cfg;
using zorva.vessa.ui;

namespace Library.Tests.Media;

public class ImageTest : MediaTest
{
	[Fact]
	public void APictureInMemoryIsDecodedWhenItIsFirstDrawn()
	{
		Image image = new(Pictures.Png(3, 2), Image.Format.Default, Image.Filter.Default);
		// The size comes from the header of the bytes, so it is known before anything is decoded.
		Assert.Equal((3, 2), (image.Width, image.Height));
		Assert.Null(image.GetImage());
		image.CheckUse();
		HeadlessTexture texture = (HeadlessTexture)image.GetImage();
		Assert.Equal(Pictures.Numbered(3, 2).Pixels, texture.Pixels);
		Assert.Equal(Pictures.GetPixel(2, 1), image.GetARGBPixel(2, 1));

		image.SetARGBPixel(0, 0, 0x12345678);
		int[] changed = Pictures.Numbered(3, 2).Pixels;
		changed[0] = 0x12345678;
		Assert.Equal(changed, ((HeadlessTexture)image.GetImage()).Pixels);
		Assert.Equal(changed, image.Picture.Pixels);
	}

	[Theory]
	[InlineData(false)]
	[InlineData(true)]
	public void OnceItIsDrawnOnlyTheDrawingDeviceHasThePixels(bool inAtlas)
	{
		(Image image, WeakReference pixels) = Draw(inAtlas);
		GC.Collect();
		// The weak reference does not keep the Picture alive: if it survives the collection, the
		// image still holds a second copy of its pixels. The read below must then come from the
		// texture or the atlas.
		Assert.False(pixels.IsAlive);
		Assert.Equal(Pictures.GetPixel(2, 1), image.GetARGBPixel(2, 1));

		// What this method has had in its hands would stay until its end.
		[MethodImpl(MethodImplOptions.NoInlining)]
		static (Image, WeakReference) Draw(bool inAtlas)
		{
			Image image = new(Pictures.Numbered(3, 2));
			WeakReference pixels = new(image.Picture);
			if (inAtlas)
				image.SetImageAtlasId(0);
			image.GetImage();
			return (image, pixels);
		}
	}

	[Fact]
	public void APackagedFileHasItsSizeWhenItIsLoaded()
	{
		machine_.Files.Content["a.png"] = Pictures.Png(3, 2);
		Image image = new("a.png", Image.Format.Default, Image.Filter.Default);
		// Until the file is read the size is 240 by 240, whatever the file holds; code that needs
		// the real one must call Use first.
		Assert.Equal((240, 240), (image.Width, image.Height));
		image.Use();
		Assert.Equal((3, 2), (image.Width, image.Height));
	}

	[Theory]
	[InlineData("no picture")]
	[InlineData(null)]
	public void ABrokenFileDrawsNothingAndIsNotTriedInEveryFrame(string? content)
	{
		if (content != null)
			machine_.Files.Content["a.png"] = [.. content.Select(letter => (byte)letter)];
		Image image = new("a.png", Image.Format.Default, Image.Filter.Default);
		image.CheckUse();
		Assert.Null(image.GetImage());

		machine_.Files.Content["a.png"] = Pictures.Png(1, 1);
		// CheckUse remembers the failure and does not open the file again, though it is good by
		// now. Only an explicit Use tries once more.
		image.CheckUse();
		Assert.Null(image.GetImage());
		image.Use();
		Assert.NotNull(image.GetImage());
	}

	[Fact]
	public void BytesThatAreNoPictureFail() => Assert.Throws<InvalidDataException>(
		() => Image.Load([1, 2, 3], Image.Format.Default, Image.Filter.Default));

	[Fact]
	public void APictureWithASourceComesBackAfterItWasGivenUp()
	{
		Image image = new(Pictures.Png(3, 2), Image.Format.Default, Image.Filter.Default);
		image.Use();
		HeadlessTexture texture = (HeadlessTexture)image.GetImage();
		image.Unuse();
		Assert.True(texture.Disposed);
		Assert.Null(image.GetImage());
		image.CheckUse();
		Assert.NotNull(image.GetImage());
	}

	[Fact]
	public void ADisposedPictureIsEmptyAndForgotten()
	{
		Image image = new(Pictures.Png(3, 2), Image.Format.Default, Image.Filter.Default);
		Assert.Contains(image, Image.All);
		image.Use();
		HeadlessTexture texture = (HeadlessTexture)image.GetImage();
		image.Dispose();
		// The source must not bring a disposed picture back, as it would after Unuse.
		image.CheckUse();
		Assert.True(image.IsDisposed && texture.Disposed);
		Assert.Equal((0, 0, null), (image.Width, image.Height, image.GetImage()));
		Assert.DoesNotContain(image, Image.All);
	}

	[Theory]
	[InlineData(false)]
	[InlineData(true)]
	public void APictureMadeInTheBackgroundFillsAnEmptyOne(bool broken)
	{
		Start();
		using ManualResetEventSlim made = new();
		Image image = Image.CreateAsyncImage(() =>
		{
			made.Set();
			return broken ? throw new InvalidOperationException() : new Image(Pictures.Numbered(3, 2));
		});
		// The caller gets the empty picture at once and may already hold it; the result is later
		// filled into this same object.
		Assert.Equal((0, null), (image.Width, image.GetImage()));
		// The test's own thread has to run the queued UI methods while it waits, for at most a
		// minute.
		Assert.True(SpinWait.SpinUntil(
			() =>
			{
				app_.ExecuteUIMethods();
				return made.IsSet;
			},
			TimeSpan.FromMinutes(1)));
		// An exception in the factory does not reach the caller; the picture just stays empty.
		Assert.Equal(broken ? null : Pictures.Numbered(3, 2).Pixels, image.GetImage()?.Read().Pixels);
	}

	[Fact]
	public void TheAreaOfAllPicturesIsCounted()
	{
		int before = Config.createImageArea_;
		Image image = Image.CreateImage(10, 10, Image.Format.ARGB32, Image.Filter.Default);
		image.Resize(50);
		// Half of each side, 5 by 5, replaces the 100 pixels counted before. The counter is
		// static, so only the difference from its first value means anything.
		Assert.Equal(before + 25, Config.createImageArea_);
		image.Dispose();
		Assert.Equal(before, Config.createImageArea_);
	}
}
