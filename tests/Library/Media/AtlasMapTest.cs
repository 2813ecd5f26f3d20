/*
 * Checks where AtlasMap puts rectangles in a map of 256 by 128 pixels. Pack returns the place it
 * found, or null when there is none. xUnit makes a new instance for each case, so every test
 * starts with an empty map_.
 */
using Host;
using Xunit;
using zorva.vessa.ui;

namespace Library.Tests.Media;

public class AtlasMapTest
{
	private readonly AtlasMap map_ = new(256, 128);

	[Fact]
	public void NeighboursKeepAPixelBetweenThem()
	{
		Assert.Equal(At(0, 0, 100, 50), map_.Pack(100, 50));
		Assert.Equal(At(101, 0, 100, 50), map_.Pack(100, 50));
		Assert.Equal(At(0, 51, 100, 50), map_.Pack(100, 50));
		Assert.Null(map_.Pack(100, 80));
		Assert.Null(map_.Pack(257, 1));
	}

	[Theory]
	// A place that was given back goes before free ground when it wastes little, and else only when nothing is free.
	[InlineData(12, 12, 10, 10, false, true)]
	[InlineData(13, 13, 10, 10, false, false)]
	[InlineData(13, 13, 10, 10, true, true)]
	[InlineData(100, 50, 100, 10, false, true)]
	[InlineData(10, 10, 11, 10, true, false)]
	public void PlacesThatWereGivenBackAreTakenAgain(int width, int height, int newWidth, int newHeight, bool full, bool taken)
	{
		PixelRect place = map_.Pack(width, height)!.Value;
		// For a height of 13 this fills rows 14 to 127, and the Pack below takes the rest of the
		// first row, so that only the returned place is free.
		if (full)
			map_.Regist(At(0, height + 1, 256, 127 - height));
		map_.Pack(full ? 255 - width : 1, height);
		map_.Free(place);
		Assert.Equal(width * height, map_.SpacePixels);

		PixelRect? found = map_.Pack(newWidth, newHeight);
		Assert.Equal(taken, found == place with { Width = newWidth, Height = newHeight });
		// Reuse uses up the whole place: 10 by 10 in 12 by 12 leaves 44 pixels over, yet none
		// count as space.
		Assert.Equal(taken ? 0 : width * height, map_.SpacePixels);
	}

	[Fact]
	public void ALevelSkylineMakesRoomForWideOnes()
	{
		map_.Pack(100, 10);
		map_.Pack(100, 60);
		Assert.Null(map_.Pack(256, 10));
		map_.RaiseHeightMap();
		Assert.Equal(At(0, 61, 256, 10), map_.Pack(256, 10));
	}

	private static PixelRect At(int x, int y, int width, int height) => new(x, y, width, height);
}
