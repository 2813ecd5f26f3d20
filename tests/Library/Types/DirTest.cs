/*
 * Tests the direction from cell 5, 5 to another, at any distance or to direct neighbours alone.
 */
using Xunit;
using zorva.vessa.type;

namespace Library.Tests.Types;

public class DirTest
{
	/// <summary>
	/// Cells off the row and column, and the cell itself, give -1.
	/// </summary>
	[Theory]
	[InlineData(5, 4, Dir.UP, Dir.UP)]
	[InlineData(6, 5, Dir.RIGHT, Dir.RIGHT)]
	[InlineData(5, 6, Dir.DOWN, Dir.DOWN)]
	[InlineData(4, 5, Dir.LEFT, Dir.LEFT)]
	[InlineData(5, 0, Dir.UP, -1)]
	[InlineData(9, 5, Dir.RIGHT, -1)]
	[InlineData(7, 8, -1, -1)]
	[InlineData(5, 5, -1, -1)]
	public void FindsTheDirectionToACell(int xi, int yi, int anywhere, int adjacent)
	{
		Assert.Equal(anywhere, Dir.GetDirect(5, 5, xi, yi, false));
		// The differing third coordinate plays no part.
		Assert.Equal(adjacent, Dir.GetDirect(new Location(5, 5, 0), new Location(xi, yi, 3), true));
	}
}
