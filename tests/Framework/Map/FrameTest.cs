/*
 * Makes sure that one update and a look at every cell of a large map allocate no memory. The field
 * is filled with ground, overlays and a wall first, so that the queries have heights, obstacles
 * and routes to work on.
 */
using Xunit;
using zorva.framework.map;
using zorva.vessa.type;

namespace Framework.Tests.Map;

public class FrameTest
{
	[Fact]
	public void LookingAtAllCellsAllocatesNothing()
	{
		Shape wall = new(2, 1);
		wall.Obstacle[0][0] = true;
		Field field = new(
			60, 60, new Model { Shapes = [new Shape(top: 3)] }, new Model(spaces: [0]) { Shapes = [new Shape()] },
			new Model(2) { Shapes = [wall] });
		field.Cover(0);
		field.Cover(1);
		field.Place(2, 5, 5);
		field.UpdateNeighborRouteCost();
		// A first round runs outside the measurement, so that one-time costs don't count.
		Look(field);
		Assert.Equal(0, Allocated.By(() => Look(field)));
	}

	private static void Look(Field field)
	{
		field.OnUpdate();
		foreach (Cell[] row in field.Mapchips)
		{
			foreach (Cell cell in row)
			{
				PointF center = cell.GetCenter();
				field.GetDepthPosition(center, 12);
				field.GetCellLocation(center, true);
				field.CheckCellTouch(cell.Xi, cell.Yi, 1, 1, center.X, center.Y);
				field.GetGridLocation(center, out _, out _);
				cell.GetGroundHeight();
				cell.GetObstacle();
				cell.GetDepth(ZvMap.DepthLayer.Normal);
				cell.CheckRoute(Dir.UP, default);
				// An empty cell has no core, so this relies on the ground laid on every cell
				// before.
				cell.Core.GetUsageNode(cell.Frame, 0, 0);
			}
		}
	}
}
