using System;
using zorva.framework.data;
using zorva.framework.map.data;
using zorva.vessa.type;

namespace zorva.framework.map;

/// <summary>Where cells lie on the screen, and which cell lies at a point of it.</summary>
public abstract partial class ZvMap
{
	// Cells are counted from so far left of and above the map, since cutting fractions off goes the wrong way below 0.
	private const int OUTSIDE = 50;

	/// <summary>The parts of a cell to each side.</summary>
	private const int GRID = 3;

	/// <summary>Does a cell lie on the map?</summary>
	public bool CheckDataRange(int xi, int yi) => (uint)xi < (uint)Width && (uint)yi < (uint)Height;

	/// <summary>The top left corner of a cell's picture.</summary>
	public Point GetCellPosition(int xi, int yi)
	{
		Point x = ViewMode.XStep;
		Point y = ViewMode.YStep;
		return new Point(xi * x.X + yi * y.X, xi * x.Y + yi * y.Y, 0);
	}

	public Point GetCellPosition(Location loc) => GetCellPosition(loc.Xi, loc.Yi);

	public Point GetCellCenter(int xi, int yi) => GetCellPosition(xi, yi) + ViewMode.Mode switch
	{
		ViewMode.Modes.Isometric => ViewMode.XStep,
		ViewMode.Modes.Diagonal => new Point(SIZE_W / 2, SIZE_H / 2, 0),
		_ => default,
	};

	public Point GetCellCenter(Location loc) => GetCellCenter(loc.Xi, loc.Yi);

	/// <summary>The cell at a point, which may lie outside the map.</summary>
	/// <param name="touch">Usable cells in front that stand higher and hide the point come first.</param>
	public Location GetCellLocation(float x, float y, bool touch = false)
	{
		Location loc = Locate(x, y);
		if (!touch)
			return loc;
		return FindRaised(loc, 0, 1, x, y) ?? FindRaised(loc, 1, 0, x, y) ?? FindRaised(loc, 1, 1, x, y) ?? loc;
	}

	public Location GetCellLocation(PointF pos, bool touch = false) => GetCellLocation(pos.X, pos.Y, touch);

	/// <summary>The cell at a point, with fractions.</summary>
	public PointF GetCellLocationF(float x, float y)
	{
		(float xi, float yi) = Measure(x, y);
		return new PointF(xi - OUTSIDE, yi - OUTSIDE, 0);
	}

	public PointF GetCellLocationF(PointF pos) => GetCellLocationF(pos.X, pos.Y);

	/// <summary>The cell at a point and, of its 3 x 3 parts, the one there.</summary>
	public void GetGridLocation(PointF pos, out Location loc, out Location grid)
	{
		loc = GetCellLocation(pos);
		Point cell = GetCellPosition(loc);
		(PointF a, PointF b) = GetGridSteps();
		float x = pos.X - cell.X - 2 * a.X;
		float y = pos.Y - cell.Y;
		float u = x - y * b.X / b.Y - a.X;
		float v = y - x * a.Y / a.X + b.Y;
		grid = new Location(GetPart(u / a.X), GetPart(v / b.Y), 0);
	}

	/// <summary>The top corner of a part of a cell.</summary>
	public PointF GetGridPosition(Location loc, Location grid)
	{
		Point cell = GetCellPosition(loc);
		(PointF a, PointF b) = GetGridSteps();
		return new PointF(
			cell.X + a.X * grid.Xi + b.X * grid.Yi + 2 * a.X, cell.Y + a.Y * grid.Xi + b.Y * grid.Yi, 0);
	}

	public PointF GetGridCenter(Location loc, Location grid) => GetGridPosition(loc, grid) + GetGridSteps().X;

	/// <summary>The cell at a point; null outside the map.</summary>
	public ZvMapChip GetChip(float x, float y)
	{
		Location loc = GetCellLocation(x, y);
		return GetChipFromLocation(loc.Xi, loc.Yi);
	}

	/// <summary>The floor's height at a point, 0 outside the map.</summary>
	public int GetFloorHeight(float x, float y) => GetChip(x, y)?.GetFloorHeight() ?? 0;

	/// <summary>The height at which walkers stand at a point, 0 outside the map.</summary>
	public int GetGroundHeight(float x, float y) => GetChip(x, y)?.GetGroundHeight() ?? 0;

	/// <summary>The cell that the player points at.</summary>
	public Location GetCursorLocation() => GetCellLocation(World.Cursor, true);

	public bool CheckCursorDataRange()
	{
		Location loc = GetCursorLocation();
		return CheckDataRange(loc.Xi, loc.Yi);
	}

	/// <summary>
	/// The cells up to so many around a model that stands on a cell. Where they reach the end of the map, its last column or
	/// row is left out.
	/// </summary>
	public Rect GetAroundRect(IChipModel model, int frame, int xi, int yi, int range)
	{
		Size size = ModelCore.GetCore(model).GetSize(frame);
		int left = Math.Max(0, xi + 1 - size.Width - range);
		int top = Math.Max(0, yi + 1 - size.Height - range);
		int right = Math.Min(xi + range + 1, Width - 1);
		int bottom = Math.Min(yi + range + 1, Height - 1);
		return new Rect(left, top, right - left, bottom - top);
	}

	private Location Locate(float x, float y)
	{
		(float xi, float yi) = Measure(x, y);
		return new Location((int)xi - OUTSIDE, (int)yi - OUTSIDE, 0);
	}

	/// <summary>The column and the row at a point, counted from <see cref="OUTSIDE"/> the map.</summary>
	private (float Xi, float Yi) Measure(float x, float y)
	{
		ViewMode view = ViewMode;
		Point a = view.XStep;
		Point b = view.YStep;
		x += view.Offset.X;
		y += view.Offset.Y;
		switch (view.Mode)
		{
			case ViewMode.Modes.Isometric:
				float u = x + 1 - (y + 1) * b.X / b.Y - a.X + 2 * OUTSIDE * a.X;
				float v = y + 1 - (x + 1) * a.Y / a.X + b.Y + 2 * OUTSIDE * b.Y;
				return (u / a.X * 0.5f, v / b.Y * 0.5f);
			case ViewMode.Modes.Diagonal:
				return ((x - y * b.X / b.Y) / a.X + OUTSIDE, (y - x * a.Y / a.X) / b.Y + OUTSIDE);
			default:
				return (OUTSIDE, OUTSIDE);
		}
	}

	/// <summary>The cell at a point when a neighbour's height is taken off; null when it is the same.</summary>
	private Location? FindRaised(Location loc, int dx, int dy, float x, float y)
	{
		int xi = loc.Xi + dx;
		int yi = loc.Yi + dy;
		if (!Lot[xi, yi])
			return null;
		Location raised = Locate(x, y + (GetChipFromLocation(xi, yi)?.GetFloorHeight() ?? 0));
		return raised.Equals(loc) ? null : raised;
	}

	/// <summary>From a part of a cell to the next of its row, and to the next of its column.</summary>
	private (PointF X, PointF Y) GetGridSteps() => ((PointF)ViewMode.XStep / GRID, (PointF)ViewMode.YStep / GRID);

	/// <summary>Whole parts from twice their measure. Points outside the cell belong to the parts at its edge.</summary>
	private static int GetPart(float twice) =>
		Math.Clamp((int)((twice + 2 * OUTSIDE) * 0.5f + 0.0001f) - OUTSIDE, 0, GRID - 1);
}
