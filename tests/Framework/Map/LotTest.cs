/*
 * Checks that MapLot leaves the whole map free until a cell is marked, keeps the range of the
 * marked cells and survives being saved.
 */
using System.IO;
using java.io;
using Xunit;
using zorva.framework.map;
using zorva.vessa.type;

namespace Framework.Tests.Map;

public class LotTest
{
	[Fact]
	public void AllLandMayBeUsedUntilSomeIsMarked()
	{
		Field field = new(10, 10);
		MapLot lot = field.Lot;
		Assert.Equal((true, false, false), (lot[9, 9], lot[-1, 0], lot[10, 0]));
		Assert.Equal(new Rect(0, 0, 10, 10), lot.Range);
		// Lies outside the map and is ignored: the range below starts with (3,4) alone.
		lot[10, 4] = true;
		lot[3, 4] = true;
		Assert.Equal((true, false, new Rect(3, 4, 1, 1)), (lot[3, 4], lot[4, 4], lot.Range));
		lot[1, 6] = false;
		// A cell set to false widens the range too, to columns 1 to 3 and rows 4 to 6.
		Assert.Equal((false, new Rect(1, 4, 3, 3)), (lot[1, 6], lot.Range));

		ByteArrayOutputStream stream = new();
		lot.Serialize(stream);
		Assert.Equal(8 + 1 + 16 + 1 + 4 + 13, stream.ToByteArray().Length);
		lot.Clear();
		Assert.True(lot[9, 9]);
		lot.Deserialize(new ByteArrayInputStream(stream.ToByteArray()));
		Assert.Equal((true, false, new Rect(1, 4, 3, 3)), (lot[3, 4], lot[9, 9], lot.Range));
		// The size read here is not 10 x 10.
		Assert.Throws<InvalidDataException>(() => lot.Deserialize(new ByteArrayInputStream([1, 0, 0, 0, 1, 0, 0, 0])));
	}
}
