using data;
using map;
using zorva.framework.map;
using zorva.vessa.math;
using zorva.vessa.type;

namespace game;

// How high it stands on what lies under it.
public partial class Human
{
	/// <summary>The frame of a terrace that isn't one of its edges. It counts as high as it is, while edges count as its foot.</summary>
	private const int TERRACE_TOP = 12;

	/// <summary>How high it stands in the corner of a terrace.</summary>
	private const int CORNER_LIFT = 6;

	/// <summary>How high the ground under it is drawn.</summary>
	/// <param name="pos">Where it is drawn.</param>
	private static int GetLift(MapChip cell, PointF pos)
	{
		int height = cell.GetFloorHeight();
		foreach (Layer layer in cell.Layers)
		{
			if ((ChipModel)layer.Core is { } model && model.Check(ChipModel.FLAG_GROUND))
				return model.type_ == ChipModel.TYPE_SAKA && layer.Frame != TERRACE_TOP ? height + GetSlopeLift(cell, layer.Frame, pos) : height;
		}
		return height;
	}

	/// <summary>How far it has come up a slope.</summary>
	/// <param name="facing">Where the slope leads; greater than a direction for its corners.</param>
	internal static int GetSlopeLift(MapChip cell, int facing, PointF pos)
	{
		(int width, int height) = (GameMap.SIZE_W, GameMap.SIZE_H);
		(int stepX, int stepY) = (GameMap.STEP_X, GameMap.STEP_Y);
		(float x, float y) = (cell.X, cell.Y);
		// An edge of the slope, and the way along which it is looked for.
		(float ax, float ay, float bx, float by, int dx, int dy) = facing switch
		{
			Dir.UP => (x - stepX, y, x + width, y + stepY + height, -1, 1),
			Dir.RIGHT => (x - stepX, y + height, x + width, y - stepY, -1, -1),
			Dir.DOWN => (x, y - stepY, x + width + stepX, y + height, 1, -1),
			Dir.LEFT => (x + width + stepX, y, x, y + height + stepY, 1, 1),
			_ => default,
		};
		if (dx == 0)
			return CORNER_LIFT;
		PointF target = new(pos.X + dx * 2 * width, pos.Y + dy * 2 * height, 0);
		Hit edge = ZorvaMath.CheckHitLine(pos with { H = 0 }, target, new PointF(ax, ay, 0), new PointF(bx, by, 0));
		return edge ? (int)float.Clamp((edge.CrossPoint.Y - pos.Y) * dy + 1, 0, height / 2) : 0;
	}
}
