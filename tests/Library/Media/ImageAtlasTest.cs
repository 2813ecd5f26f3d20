/*
 * Checks how pictures move into shared atlases and out again, alone through SetImageAtlasId or in
 * groups through ImageToAtlas. A picture in an atlas has an atlasRegion_ and no texture of its
 * own; one that found no room has an invalid region and keeps its texture. Hints are texts that
 * record an atlas's layout, so that a later one can repeat it. The manager is one shared instance,
 * which MediaTest disposes after each test.
 */
using System.Linq;
using System.Text;
using Host.Headless;
using Xunit;
using zorva.vessa.io;
using zorva.vessa.ui;

namespace Library.Tests.Media;

public class ImageAtlasTest : MediaTest
{
	private readonly ImageAtlasManager manager_ = ImageAtlasManager.GetInstance();

	[Fact]
	public void APicturesPixelsMoveIntoTheAtlasAndBack()
	{
		Image image = Make("a", 10, 8);
		HeadlessTexture texture = (HeadlessTexture)image.GetImage();
		Assert.Equal(Image.Result.Success, Make("b", 9, 9).SetImageAtlasId(2));
		Assert.Equal(Image.Result.Success, image.SetImageAtlasId(2));
		// The 9 by 9 picture came first and takes columns 0 to 8; column 9 stays empty between
		// them.
		Assert.Equal((10, 0), (image.atlasRegion_.X, image.atlasRegion_.Y));
		Assert.True(texture.Disposed);
		Assert.Null(image.GetImage());
		AssertIntact(image);
		HeadlessTexture sheet = (HeadlessTexture)manager_.GetAtlas(2).GetImage().GetImage();
		// The sheet is 512 wide: row 2, column 10 + 3.
		Assert.Equal(Pictures.GetPixel(3, 2), sheet.Pixels[2 * 512 + 13]);

		Assert.Equal(Image.Result.Success, image.SetImageAtlasId(-1));
		// Leaving the atlas also wipes the place there.
		Assert.Equal(0, manager_.GetAtlas(2).GetImage().GetARGBPixel(13, 2));
		Assert.Equal(Pictures.Numbered(10, 8).Pixels, image.GetImage().Read().Pixels);
	}

	[Fact]
	public void WhatDoesNotFitGoesIntoTheNextAtlas()
	{
		Image[] images = [.. Enumerable.Range(0, 5).Select(i => Make("a" + i, 30, 40))];
		manager_.ImageToAtlas(3, 2, 64, [images[0], null!, .. images[1..]], null);
		// Two of 30 by 40 fit side by side in 64 by 64 (31 + 30 = 61), but no second row does (41
		// + 40 = 81). The fifth finds both atlases full and keeps the number of the last. The null
		// in the list is passed over.
		Assert.Equal([3, 3, 4, 4, 4], images.Select(image => image.ImageAtlasId));
		Assert.Equal([true, true, true, true, false], images.Select(image => image.atlasRegion_.IsValid()));
		Assert.NotNull(images[4].GetImage());
		Assert.All(images, AssertIntact);
		// 4096 is 64 by 64, and 2400 is two pictures of 1200 pixels; three belong to this atlas,
		// but only two have a place.
		Assert.Equal((4096, 2400, 0, 3, 2), manager_.GetAtlas(4).GetAtlasInfo());
		Assert.Null(manager_.GetAtlas(0));
	}

	[Fact]
	public void AnAtlasOfAnotherSizeGivesThePicturesBack()
	{
		Image image = Make("a", 10, 8);
		image.SetImageAtlasId(0);
		// 512 is the size the atlas already has, so nothing moves; 128 differs, and the pictures
		// get their own pixels back.
		manager_.CheckAtlas(0, 512);
		Assert.NotNull(image.atlasRegion_);
		manager_.CheckAtlas(0, 128);
		Assert.Equal((null, -1), (image.atlasRegion_, image.ImageAtlasId));
		AssertIntact(image);
	}

	[Fact]
	public void AtlasesWorkAgainAfterEverythingWasReleased()
	{
		Make("a", 10, 8).SetImageAtlasId(0);
		ApplicationManager.ReleaseAllResource();
		Image image = Make("b", 10, 8);
		image.SetImageAtlasId(0);
		AssertIntact(image);
	}

	[Fact]
	public void WhileAtlasesAreOffEveryPictureKeepsItsOwnPixels()
	{
		manager_.SetEnable(false);
		try
		{
			Image image = Make("a", 10, 8);
			manager_.ImageToAtlas(0, 1, 64, [image], "");
			Assert.Equal(Image.Result.Failure, image.SetImageAtlasId(0));
			Assert.NotNull(image.GetImage());
		}
		finally
		{
			// The manager outlives this test, so it must be switched on again even when an
			// assertion fails.
			manager_.SetEnable(true);
		}
	}

	[Fact]
	public void CompactionPacksTheHighestFirst()
	{
		Image[] images = [Make("a", 40, 10), Make("b", 20, 30), Make("c", 30, 20), Make("d", 60, 30)];
		foreach (Image image in images)
			image.SetImageAtlasId(0);
		ImageAtlas atlas = manager_.GetAtlas(0);
		images[0].Dispose();
		atlas.Compaction();
		// The two with a height of 30 go first, the wider one ahead: d at 0, b at 60 + 1, then c
		// at 61 + 20 + 1.
		Assert.Equal([(61, 0), (82, 0), (0, 0)], images[1..].Select(image => (image.atlasRegion_.X, image.atlasRegion_.Y)));
		Assert.All(images[1..], AssertIntact);
		Assert.Equal(0, atlas.GetAtlasInfo().FragmentPixels);
	}

	[Fact]
	public void AHintGivesTheSamePicturesTheirPlacesAgain()
	{
		Image[] images = [Make("a", 3, 2), Make("b", 2, 2), Make("c", 9, 1)];
		manager_.ImageToAtlas(0, 8, images, null);
		string hint = manager_.GetAtlas(0).GetHint();
		// First the number of columns and the height reached in each, then the number of pictures
		// and a line for each with name, place and size. A picture 2 high reaches 3 because of the
		// gap below it. The one 9 wide cannot fit into 8 and has -1 for its place.
		Assert.Equal("8\n0,3\n1,3\n2,3\n3,3\n4,3\n5,3\n6,3\n7,3\n3\na,0,0,3,2,0\nb,4,0,2,2,0\nc,-1,-1,9,1,0", hint);

		Image[] again = [Make("x", 1, 1), Make("c", 9, 1), Make("b", 2, 2), Make("a", 3, 2)];
		manager_.ImageToAtlas(1, 8, again, hint);
		// Pictures are matched by name, not by order. The unknown x goes below the recorded
		// heights, at row 3, so it cannot take a place meant for another.
		Assert.Equal([(0, 3), (-1, -1), (4, 0), (0, 0)], again.Select(image => (image.atlasRegion_.X, image.atlasRegion_.Y)));
		Assert.All(again, AssertIntact);
	}

	[Theory]
	[InlineData("")]
	[InlineData("x")]
	[InlineData("1\n0,0\n1\na,0,0,3")]
	[InlineData("9999999\n0,0")]
	[InlineData("1\n0,0\n1\na,60,60,10,8,0")]
	[InlineData("1\n0,0\n1\na,-5,0,10,8,0")]
	public void ADamagedHintCountsForNothing(string hint)
	{
		Image image = Make("a", 10, 8);
		manager_.ImageToAtlas(0, 64, [image], hint);
		// Whether the hint is cut short, has too many columns or names a place outside the atlas
		// (60 + 10 is more than 64), the picture is packed as if there were none.
		Assert.Equal((0, 0), (image.atlasRegion_.X, image.atlasRegion_.Y));
		AssertIntact(image);
	}

	[Fact]
	public void APictureThatCanLoadAgainComesBackAfterAReset()
	{
		Image image = new(Pictures.Png(10, 8), Image.Format.Default, Image.Filter.Default);
		Image plain = Make("b", 4, 4);
		image.SetImageAtlasId(0);
		plain.SetImageAtlasId(0);
		manager_.GetAtlas(0).SetHint("0\n0");
		// This one has no source to load from, so its pixels must survive the reset; the other may
		// lose its place until CheckUse loads and packs it again.
		AssertIntact(plain);
		Assert.Null(image.atlasRegion_);
		image.CheckUse();
		Assert.True(image.atlasRegion_!.IsValid());
		AssertIntact(image);
	}

	[Fact]
	public void AReadyMadeAtlasGivesItsPicturesOut()
	{
		// A tool that makes one has no application.
		IApplication.Init(null);
		manager_.ImageToAtlas(0, 64, [Make("a.png", 10, 8), Make("b.png", 20, 5), Make("c.png", 5, 5)], null);
		byte[] png = manager_.GetAtlas(0).GetPng(true);
		// The PNG is cut to what is used: 10 + 1 + 20 + 1 + 5 wide, and 8 high.
		Assert.Equal((37, 8), Image.GetAreaSize(png));

		manager_.LoadImageAtlas(1, Load(png), manager_.GetAtlas(0).GetHint(), ["c"]);
		// The size must match the picture's own bytes, 10 by 9 against the recorded 10 by 8. The
		// next is refused because its name, without the ending, was in the list given to
		// LoadImageAtlas.
		Assert.Null(manager_.LoadImageFromAtlas("a.png", Pictures.Png(10, 9)));
		Assert.Null(manager_.LoadImageFromAtlas("c.png", Pictures.Png(5, 5)));
		Image image = manager_.LoadImageFromAtlas("b.png", Pictures.Png(20, 5));
		Assert.Equal((20, 5, "b.png", 1), (image.Width, image.Height, image.GetName(), image.ImageAtlasId));
		AssertIntact(image);

		// Its place stays its own, whatever else is packed into the atlas meanwhile.
		image.Dispose();
		Make("x", 20, 5).SetImageAtlasId(1);
		manager_.Compaction(1);
		AssertIntact(manager_.LoadImageFromAtlas("b.png", Pictures.Png(20, 5)));
	}

	[Fact]
	public void DevelopersGetEverythingWrittenDown()
	{
		manager_.ImageToAtlas(0, 16, [Make("a", 10, 8), Make("a", 10, 8), Make("b", 15, 15), Make("c", 2, 2)], null);
		manager_.SavePng();
		Assert.Equal(
			["atlas/ImageAtlas0.png", "atlas/ImageAtlas0.txt", "atlas/ImageAtlas0_check.png", "atlas/ImageAtlas0_over.txt",
				"atlas/ImageAtlas0_重複.txt"],
			Storage.Open(Storage.MEDIA_DATAFOLDER).GetFiles());
		// The second a would end at row 17 and b is 15 wide and high, so neither fits into 16 by
		// 16 beside the first; c does.
		Assert.Equal("a\nb", Text("_over.txt"));
		Assert.Equal("a (10x8)\n", Text("_重複.txt"));

		string Text(string end) => Encoding.UTF8.GetString(Storage.Read(Storage.MEDIA_DATAFOLDER, "atlas/ImageAtlas0" + end));
	}

	private static Image Make(string name, int width, int height)
	{
		Image image = new(Pictures.Numbered(width, height));
		image.SetName(name);
		return image;
	}

	private static Image Load(byte[] png) => Image.Load(png, Image.Format.Default, Image.Filter.Default);

	/// <summary>
	/// Since each pixel holds its own column and row, a shift by even one pixel shows.
	/// GetARGBPixels reads from the atlas or from the picture's own texture, so this works in both
	/// states.
	/// </summary>
	private static void AssertIntact(Image image) => Assert.Equal(
		Pictures.Numbered(image.Width, image.Height).Pixels,
		image.GetARGBPixels(0, 0, image.Width, image.Height, null, 0));
}
