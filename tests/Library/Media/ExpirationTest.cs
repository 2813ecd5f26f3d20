/*
 * Checks when pictures lose their pixels, be it after too many frames without use or because a
 * limit on count or pixels is passed. Config.checkCount_ is the clock: the tests advance it by
 * hand, and UnuseExpirationImages then clears what is overdue. The limits are static, so MediaTest
 * sets them back to zero after each test.
 */
using System.Linq;
using Host;
using Xunit;
using zorva.common.cfg;
using zorva.vessa.ui;

namespace Library.Tests.Media;

public class ExpirationTest : MediaTest
{
	[Theory]
	// Frames for all, frames for this one, and the frame in which it goes.
	[InlineData(0, -1, null, false)]
	[InlineData(3, -1, 4, false)]
	[InlineData(3, 1, 2, false)]
	[InlineData(3, 0, null, false)]
	[InlineData(3, 1, 2, true)]
	public void APictureGoesWhenNobodyHasDrawnItForLong(int all, int own, int? gone, bool decoded)
	{
		Image.SetSourceImageValidateFrames(all);
		Image image = decoded ? Image.Load(Pictures.Png(1, 1), Image.Format.Default, Image.Filter.Default) : Load(1, 1);
		image.SetExpiration(true, own);
		Assert.Equal(gone, RunUntilGone(image));
		image.CheckUse();
		Assert.NotNull(image.GetImage());
	}

	[Fact]
	public void APictureWithoutASourceIsDisposedUnlessItIsLocked()
	{
		Image created = Image.CreateImage(1, 1, Image.Format.ARGB32, Image.Filter.Default);
		Image plain = new(new Picture(1, 1));
		Assert.Null(RunUntilGone(created));
		created.SetExpiration(true, 2);
		plain.SetExpiration(true, 2);
		// The nine frames of the first run do not count: with a limit of 2 the picture lasts two
		// more and goes in the third.
		Assert.Equal(3, RunUntilGone(created));
		Assert.True(created.IsDisposed && plain.IsDisposed);
	}

	[Fact]
	public void TheOldestGoFirstWhenThereAreTooMany()
	{
		Image.SetSourceImageMaxCount(3);
		Image large = Load(20, 20);
		Image small = Load(10, 10);
		Config.checkCount_++;
		Image young = Load(1, 1);
		Image newest = Load(1, 1);
		// The first two are equally old, and of these the one with fewer pixels goes.
		Assert.Equal([true, false, true, true], Loaded(large, small, young, newest));

		small.Use();
		Assert.Equal([false, true, true, true], Loaded(large, small, young, newest));
	}

	[Fact]
	public void PixelsAreLimitedToo()
	{
		Image.SetSourceImageMaxPixels(500);
		Image first = Load(20, 20);
		Config.checkCount_++;
		Image second = Load(10, 10);
		Image third = Load(10, 10);
		// 400 and 100 just reach the limit of 500; the third makes 600, so the oldest goes and 200
		// remain.
		Assert.Equal([false, true, true], Loaded(first, second, third));
		// One that alone is too large stays all the same.
		Image huge = Load(30, 30);
		Assert.Equal([false, false, true], Loaded(second, third, huge));
	}

	[Fact]
	public void WhatCannotBeHadAgainIsNotSacrificed()
	{
		Image.SetSourceImageMaxCount(1);
		Image created = Image.CreateImage(1, 1, Image.Format.ARGB32, Image.Filter.Default);
		Image packed = Load(8, 8);
		packed.SetImageAtlasId(0);
		Image newest = Load(1, 1);
		// The packed one has no texture of its own because its pixels moved to the atlas, not
		// because they were given up: the next line still reads them.
		Assert.Equal([true, false, true], Loaded(created, packed, newest));
		Assert.Equal(Pictures.GetPixel(7, 7), packed.GetARGBPixel(7, 7));
	}

	private static Image Load(int width, int height)
	{
		Image image = new(Pictures.Png(width, height), Image.Format.Default, Image.Filter.Default);
		image.Use();
		return image;
	}

	private static bool[] Loaded(params Image[] images) => [.. images.Select(image => image.GetImage() != null)];

	/// <summary>The drawn frame, from now on, after which the picture has no pixels.</summary>
	private static int? RunUntilGone(Image image)
	{
		// Looking with GetImage does not count as drawing, or no picture would ever go here. Null
		// means that it outlived nine frames.
		for (int frame = 1; frame < 10; frame++)
		{
			Config.checkCount_++;
			Image.UnuseExpirationImages();
			if (image.GetImage() == null)
				return frame;
		}
		return null;
	}
}
