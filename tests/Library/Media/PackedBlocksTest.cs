/*
 * Checks how LoadOptimize reads packed pieces from bytes, laid out either as a grid of equal
 * blocks or as a list of rectangles.
 */
using System;
using Host;
using Xunit;
using zorva.vessa.ui;

namespace Library.Tests.Media;

public class PackedBlocksTest
{
	/// <summary>
	/// Seven signed 16-bit numbers, high byte first: 5, 10, 20, 0, 0, 200, 100.
	/// </summary>
	private const string PIECE = "0005" + "000A" + "0014" + "0000" + "0000" + "00C8" + "0064";
	private const string WIDE = "FFFF" + "FFFE" + "0003" + "012C" + "0000" + "0008" + "0008";

	[Fact]
	public void AGridHasPiecesForEachBlock()
	{
		Image image = new();
		// Blocks of 200 by 32, two across and one down; the first has no pieces, the second two.
		image.LoadOptimize(Convert.FromHexString("C820" + "0201" + "00" + "02" + PIECE + WIDE), null);
		PackedBlocks blocks = image.Optimize;
		Assert.Equal((true, 200, 32, 2, 1), (blocks.IsGrid, blocks.BlockWidth, blocks.BlockHeight, blocks.WidthNum, blocks.HeightNum));
		Assert.Empty(blocks.GetOptimize(0, 0));
		Assert.Equal([new(5, 10, 20, 0, 0, 200, 100), new(-1, -2, 3, 300, 0, 8, 8)], blocks.GetOptimize(1, 0));
		Assert.Empty(blocks.GetOptimize(2, 0));
	}

	[Fact]
	public void EntriesHavePiecesForTheirRectangles()
	{
		Image image = new();
		// FF in place of a block width announces a list, here of two entries, each with its piece
		// count before its rectangle.
		image.LoadOptimize(Convert.FromHexString("FF02" + "00" + "01020304" + "01" + "FF0203C8" + PIECE), null);
		Assert.False(image.Optimize.IsGrid);
		Assert.Equal([new(5, 10, 20, 0, 0, 200, 100)], image.Optimize.GetOptimizeSeb(new PixelRect(255, 2, 3, 200)));
		Assert.Empty(image.Optimize.GetOptimizeSeb(new PixelRect(1, 1, 1, 1)));
	}
}
