using map;
using zorva.vessa.math;
using zorva.vessa.type;
using zorva.vessa.ui;

namespace game;

// A vehicle is longer than a cell, so it is drawn in strips with depths of their own: others can be in front of one end of it and
// behind the other.
public partial class Human
{
	/// <summary>Each is half a cell wide.</summary>
	private const int STRIPS = 6;

	/// <summary>How far a vehicle may reach over the cells under it.</summary>
	private const int STRIP_MARGIN = 200;

	/// <param name="seb">Its picture. Two more layers of it mark the ends of its axis.</param>
	/// <param name="floorHeight">How high the ground under it is drawn.</param>
	public void RenderVehicle(Graphics g, Seb seb, int frame, PointF pos, int floorHeight)
	{
		bool isAcross = dir_ is Dir.RIGHT or Dir.LEFT;
		int step = isAcross ? GameMap.STEP_X : -GameMap.STEP_X;
		(PointF start, PointF end) = GetAxis(seb, frame, pos);
		for (int i = 0; i < STRIPS; i++)
		{
			if (map_.GetMapChip(start.X + i * step, start.Y + i * GameMap.STEP_Y) is not { } cell)
				continue;
			bool isPastEnd = (start.X + (i + 1) * step - end.X) * step > 0;
			PointF edge = Cross(cell, start, end, isAcross, out float left);
			PointF ground = isPastEnd || !float.IsFinite(edge.X) ? end : edge;
			g.SetDepth(map_.GetDepthPosition(ground.X, ground.Y, 0));
			// The picture reaches over the upper end of the axis.
			int rest = i == 0 ? STRIP_MARGIN : 0;
			g.PushImageClip(
				isAcross ? left - rest : left, cell.Y - STRIP_MARGIN, GameMap.STEP_X + rest, GameMap.SIZE_H + 2 * STRIP_MARGIN);
			seb.Draw(g, pos.X, pos.Y - pos.H - floorHeight, frame, 0);
			g.PopImageClip();
		}
	}

	/// <summary>The axis of the vehicle, from its upper end.</summary>
	private (PointF Start, PointF End) GetAxis(Seb seb, int frame, PointF pos)
	{
		PointF first = GetMark(seb, frame, 1, pos);
		PointF second = GetMark(seb, frame, 2, pos);
		PointF half = new(GameMap.STEP_X, GameMap.STEP_Y, 0);
		return dir_ switch
		{
			Dir.UP => (first, second),
			Dir.LEFT => (first - half, second + half),
			_ => (second, first),
		};
	}

	private static PointF GetMark(Seb seb, int frame, int layer, PointF pos)
	{
		Sprite mark = seb.GetSprite(frame, layer);
		return new PointF(pos.X + mark.X, pos.Y + mark.Y, 0);
	}

	/// <summary>Where the axis crosses a cell.</summary>
	/// <param name="left">Where the strip begins that is drawn there.</param>
	private static PointF Cross(MapChip cell, PointF start, PointF end, bool isAcross, out float left)
	{
		(int width, int height) = (GameMap.SIZE_W, GameMap.SIZE_H);
		(int stepX, int stepY) = (GameMap.STEP_X, GameMap.STEP_Y);
		(float x, float y) = (cell.X, cell.Y);
		float middle = cell.GetCenter().X;
		bool isLeftHalf = isAcross ? start.X < middle : start.X <= middle;
		left = isLeftHalf ? x : middle;
		(PointF a, PointF b) = (isAcross, isLeftHalf) switch
		{
			(true, true) => (new PointF(x + width, y, 0), new PointF(x, y + height, 0)),
			(true, false) => (new PointF(x + stepX + width, y, 0), new PointF(x, y + height + stepY, 0)),
			(false, false) => (new PointF(x, y, 0), new PointF(x + width, y + height, 0)),
			(false, true) => (new PointF(x - stepX, y, 0), new PointF(x + width, y + stepY + height, 0)),
		};
		return ZorvaMath.GetCrossLine(start, end, a, b);
	}
}
