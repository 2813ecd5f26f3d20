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

	// After the frames of straight banks, which lead up in a direction each, come those of a terrace's corners, and then those
	// of corners that a terrace goes around. In both, a direction's bank meets the next one's.
	private const int CORNERS = Dir.END;
	private const int INNER_CORNERS = 2 * Dir.END;

	/// <summary>Where its feet are seen on the screen of the world.</summary>
	public Point Foot
	{
		get
		{
			var pos = (Point)new Appearance(Position).Pos;
			return new Point(pos.X, pos.Y - pos.H - GetFloorHeight(), 0);
		}
	}

	/// <summary>On a bank it rises with every step, and so does all that is shown over it.</summary>
	public override int GetFloorHeight()
	{
		int height = base.GetFloorHeight();
		return Cell is { } cell ? height + GetLift(cell, Position) - cell.GetFloorHeight() : height;
	}

	/// <summary>How high the ground under it is drawn.</summary>
	/// <param name="pos">Where it is drawn.</param>
	private static int GetLift(MapChip cell, PointF pos)
	{
		int height = cell.GetFloorHeight();
		foreach (Layer layer in cell.Layers)
		{
			if ((ChipModel)layer.Core is { } model && model.Check(ChipModel.FLAG_GROUND))
				return model.type_ == ChipModel.TYPE_SAKA && layer.Frame != TERRACE_TOP ? height + GetBankLift(cell, layer.Frame, pos) : height;
		}
		return height;
	}

	private static int GetBankLift(MapChip cell, int frame, PointF pos)
	{
		int lift = GetBankLift(cell, pos, frame % Dir.END);
		if (frame < CORNERS)
			return lift;
		int next = GetBankLift(cell, pos, (frame + 1) % Dir.END);
		return frame < INNER_CORNERS ? int.Min(lift, next) : int.Max(lift, next);
	}

	/// <summary>How far it has come up a straight bank.</summary>
	/// <param name="dir">Where that leads.</param>
	private static int GetBankLift(MapChip cell, PointF pos, int dir)
	{
		(int width, int height) = (GameMap.SIZE_W, GameMap.SIZE_H);
		(int stepX, int stepY) = (GameMap.STEP_X, GameMap.STEP_Y);
		(float x, float y) = (cell.X, cell.Y);
		// An edge of the slope, and the way along which it is looked for.
		(float ax, float ay, float bx, float by, int dx, int dy) = dir switch
		{
			Dir.UP => (x - stepX, y, x + width, y + stepY + height, -1, 1),
			Dir.RIGHT => (x - stepX, y + height, x + width, y - stepY, -1, -1),
			Dir.DOWN => (x, y - stepY, x + width + stepX, y + height, 1, -1),
			_ => (x + width + stepX, y, x, y + height + stepY, 1, 1),
		};
		PointF target = new(pos.X + dx * 2 * width, pos.Y + dy * 2 * height, 0);
		Hit edge = ZorvaMath.CheckHitLine(pos with { H = 0 }, target, new PointF(ax, ay, 0), new PointF(bx, by, 0));
		return edge ? (int)float.Clamp((edge.CrossPoint.Y - pos.Y) * dy + 1, 0, height / 2) : 0;
	}
}
