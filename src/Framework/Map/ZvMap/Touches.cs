using System;
using zorva.vessa.math;
using zorva.vessa.type;

namespace zorva.framework.map;

public abstract partial class ZvMap
{
	/// <summary>How far beyond a cell a touch may be, in dots of the screen at any zoom.</summary>
	private const int TOUCH_MARGIN = 20;

	private static readonly PointF[] CheckCellTouch_tmp1 = new PointF[4];
	private static readonly PointF[] CheckCellTouch_tmp2 = new PointF[6];

	/// <summary>Does a touch hit any cell of a block?</summary>
	public bool CheckCellTouch(int xi, int yi, int width, int height, float tx, float ty)
	{
		for (int y = yi; y < yi + height; y++)
			for (int x = xi; x < xi + width; x++)
				if (ZorvaMath.IsContainPoint(GetOutline(x, y), tx, ty))
					return true;
		return false;
	}

	/// <summary>A cell's outline with its margin, and with its side when it stands up. The next call overwrites it.</summary>
	private PointF[] GetOutline(int xi, int yi)
	{
		int pad = TOUCH_MARGIN * 100 / World.Camera.Zoom;
		Point cell = GetCellPosition(xi, yi);
		int left = cell.X - pad;
		int middle = cell.X + SIZE_W / 2;
		int right = cell.X + SIZE_W + pad;
		int side = cell.Y + SIZE_H / 2;
		int bottom = cell.Y + SIZE_H + pad;
		int raise = Math.Max(0, GetChipFromLocation(xi, yi)?.GetFloorHeight() ?? 0);
		PointF top = new(middle, cell.Y - pad - raise, 0);
		if (raise == 0)
		{
			PointF[] diamond = CheckCellTouch_tmp1;
			diamond[0] = top;
			diamond[1] = new PointF(right, side, 0);
			diamond[2] = new PointF(middle, bottom, 0);
			diamond[3] = new PointF(left, side, 0);
			return diamond;
		}
		PointF[] hexagon = CheckCellTouch_tmp2;
		hexagon[0] = top;
		hexagon[1] = new PointF(right, side - raise, 0);
		hexagon[2] = new PointF(right, side, 0);
		hexagon[3] = new PointF(middle, bottom, 0);
		hexagon[4] = new PointF(left, side, 0);
		hexagon[5] = new PointF(left, side - raise, 0);
		return hexagon;
	}
}
