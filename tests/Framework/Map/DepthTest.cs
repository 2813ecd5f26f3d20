/*
 * Checks the drawing depth of layers and walkers, with a package that uses depth bands and one
 * that doesn't.
 */
using Xunit;
using zorva.framework.map;
using zorva.vessa.type;

namespace Framework.Tests.Map;

public class DepthTest
{
	[Theory]
	[InlineData(ZvMap.DepthLayer.Under, -58, -52)]
	[InlineData(ZvMap.DepthLayer.Back, 42, 48)]
	[InlineData(ZvMap.DepthLayer.Normal, 44, 64)]
	[InlineData(ZvMap.DepthLayer.Top, 54, 79)]
	public void ALayerHasADepthInItsCell(ZvMap.DepthLayer layer, int inBands, int plain)
	{
		Assert.Equal(inBands, new Field(3, 3)[1, 2].GetDepth(layer));
		Assert.Equal(plain, new Field(3, 3, new Package([], false))[1, 2].GetDepth(layer));
	}

	[Theory]
	[InlineData(1, 44.3125)]
	[InlineData(16, 49)]
	[InlineData(30, 53.375)]
	public void AWalkerPassesThroughTheBandOfItsCell(int y, float depth)
	{
		Field field = new(3, 3);
		Point cell = field.GetCellPosition(1, 2);
		// The depth runs from 44 to 54 over the 32 dots of the cell: 44 + 16 * 10 / 32 = 49.
		Assert.Equal(depth, field.GetDepthPosition(cell.X + 32, cell.Y + y, 0));
	}

	[Fact]
	public void AWalkerBehindAFenceThatItReachesOverIsHidden()
	{
		Field field = new(3, 3);
		// The offset leads about 0.4 of a cell towards the next row, close to the side that gets
		// the fence. A height of 2 stays in the usual range; 12 falls behind.
		PointF position = field.GetCellCenter(1, 1) + new Point(-20, 3, 0);
		Assert.InRange(field.GetDepthPosition(position, 12), 30, 40);
		field[1, 1].SetBorder(Dir.DOWN, true);
		Assert.InRange(field.GetDepthPosition(position, 2), 30, 40);
		Assert.Equal(24, field.GetDepthPosition(position, 12));
	}
}
