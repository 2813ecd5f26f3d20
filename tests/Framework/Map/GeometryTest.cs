/*
 * Checks the conversion between screen points and cells, in diagonal and top views, along with
 * touches and the saved form of a view. Cells are 64 x 32 dots, and in the diagonal view a column
 * leads (32, 16) and a row (-32, 16) further. Points outside the map still get a location, which
 * may be negative.
 */
using System.Linq;
using java.io;
using Xunit;
using zorva.framework.map;
using zorva.vessa.type;

namespace Framework.Tests.Map;

public class GeometryTest
{
	private static readonly Size cell_ = new(64, 32);

	[Theory]
	[InlineData(32, 1, 0, 0)]
	[InlineData(0, 17, 0, 1)]
	[InlineData(64, 17, 1, 0)]
	[InlineData(32, -2, -1, -1)]
	public void APointBelongsToTheDiamondUnderIt(float x, float y, int xi, int yi) =>
		Assert.Equal(new Location(xi, yi, 0), new Field(2, 2).GetCellLocation(x, y));

	[Fact]
	public void TheCentresOfAllCellsLeadBackToThem()
	{
		Field field = new(60, 60);
		foreach (Cell cell in field.Mapchips.SelectMany(row => row))
		{
			Point center = field.GetCellCenter(cell.Xi, cell.Yi);
			Assert.Equal(new Location(cell.Xi, cell.Yi, 0), field.GetCellLocation(center));
			PointF exact = field.GetCellLocationF(center);
			Assert.Equal(cell.Xi + 0.5, exact.X, 0.05);
			Assert.Equal(cell.Yi + 0.5, exact.Y, 0.05);
		}
	}

	[Theory]
	[InlineData(193, 65, 3, 2)]
	[InlineData(-1, -1, -1, -1)]
	public void ATopViewHasRectangles(float x, float y, int xi, int yi)
	{
		Field field = new(4, 4);
		field.Setting.ViewMode = ViewMode.MakeTopView(cell_);
		// Positions are rounded down, not towards zero, so -1 belongs to cell -1 and not to 0.
		Assert.Equal(new Location(xi, yi, 0), field.GetCellLocation(x, y));
		Assert.Equal(new Point(96, 48, 0), field.GetCellCenter(1, 1));
	}

	[Fact]
	public void ATouchHitsARaisedCellInFrontIfItMayBeUsed()
	{
		Field field = new(4, 4, new Model { Shapes = [new Shape(top: 24)] });
		field[2, 2].PushLayer(0, 0);
		PointF point = field.GetCellCenter(1, 1);
		Assert.Equal(new Location(1, 1, 0), field.GetCellLocation(point));
		// The touch is at y 60. The raised cell starts at 64 - 24 = 40 and so covers the point,
		// although on flat ground it belongs to (1, 1).
		Assert.Equal(new Location(2, 2, 0), field.GetCellLocation(point.X, point.Y + 12, true));
		// With no lot set the raised cell may be hit; now a lot exists that doesn't contain it,
		// and the touch falls to the cell on the ground.
		field.Lot[0, 0] = true;
		Assert.Equal(new Location(1, 1, 0), field.GetCellLocation(point.X, point.Y + 12, true));
	}

	[Theory]
	[InlineData(200, 10)]
	[InlineData(100, 20)]
	[InlineData(50, 40)]
	public void TheMarginOfATouchIsTheSameOnTheScreenAtAnyZoom(int zoom, int margin)
	{
		Field field = new(2, 2, new Model { Shapes = [new Shape(top: 30)] });
		field.World.Camera.Zoom = zoom;
		// The margin is 20 dots on the screen, thus 20 * 100 / zoom on the map: 10 at 200 and 40
		// at 50.
		Assert.True(field.CheckCellTouch(0, 0, 1, 1, 32, 1 - margin));
		Assert.False(field.CheckCellTouch(0, 0, 1, 1, 32, -margin - 1));
		field[1, 1].PushLayer(0, 0);
		field.UpdateFloorHeight();
		// The touch area rises with the floor, from y 32 to 32 - 30 = 2.
		Assert.True(field.CheckCellTouch(1, 1, 1, 1, 32, 32 - 30 + 1 - margin));
		// An area without any rows can't be touched, even at a point that would otherwise hit.
		Assert.False(field.CheckCellTouch(0, 0, 2, 0, 32, 1));
	}

	[Fact]
	public void APointBelongsToAPartOfItsCell()
	{
		Field field = new(4, 4);
		// A cell has 3 x 3 parts, and the centre of each must lead back to both the cell and the
		// part.
		for (int x = 0; x < 3; x++)
		{
			for (int y = 0; y < 3; y++)
			{
				PointF center = field.GetGridCenter(new Location(1, 2, 0), new Location(x, y, 0));
				field.GetGridLocation(center, out Location loc, out Location grid);
				Assert.Equal((new Location(1, 2, 0), new Location(x, y, 0)), (loc, grid));
			}
		}
	}

	[Fact]
	public void AViewIsRestored()
	{
		ViewMode view = ViewMode.MakeDiagonalView(cell_, 10, 50);
		ByteArrayOutputStream stream = new();
		view.Serialize(stream);
		ViewMode restored = new();
		restored.Deserialize(new ByteArrayInputStream(stream.ToByteArray()));
		Assert.Equal(56, stream.ToByteArray().Length);
		// Each row leans 10 dots to the left over its height of 32, while columns are 50 dots
		// apart.
		Assert.Equal(
			(ViewMode.Modes.Diagonal, cell_, new Point(50, 0, 0), new Point(-10, 32, 0), new Point(-10, 0, 0)),
			(restored.Mode, restored.ChipSize, restored.XStep, restored.YStep, restored.Offset));
	}

	[Fact]
	public void TheSettingsOfAPackageMayLackTheLastOnes()
	{
		MapSetting setting = new Field(1, 1).Setting;
		Assert.Equal((-999, 4, 4), (setting.IgnoreDepth, setting.QStriahgt, setting.QMeandering));
		// This is the row step of the diagonal view: half a cell to the left and half a cell down.
		Assert.Equal(new Point(-32, 16, 0), setting.ViewMode.YStep);
	}
}
