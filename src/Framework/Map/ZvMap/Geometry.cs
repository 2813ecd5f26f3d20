using zorva.framework.data;
using zorva.vessa.type;

namespace zorva.framework.map;

/// <summary>Where cells lie on the screen, and which cell lies at a point of it.</summary>
public abstract partial class ZvMap
{
	/// <summary>Does a cell lie on the map?</summary>
	public bool CheckDataRange(int xi, int yi) => (uint)xi < (uint)Width && (uint)yi < (uint)Height;

	/// <summary>The top left corner of a cell's picture.</summary>
	public Point GetCellPosition(int xi, int yi) => throw new System.NotImplementedException();

	public Point GetCellPosition(Location loc) => GetCellPosition(loc.Xi, loc.Yi);

	public Point GetCellCenter(int xi, int yi) => throw new System.NotImplementedException();

	public Point GetCellCenter(Location loc) => GetCellCenter(loc.Xi, loc.Yi);

	/// <summary>The cell at a point, which may lie outside the map.</summary>
	/// <param name="touch">Cells that stand higher and hide the point are looked for too.</param>
	public Location GetCellLocation(float x, float y, bool touch = false) => throw new System.NotImplementedException();

	public Location GetCellLocation(PointF pos, bool touch = false) => GetCellLocation(pos.X, pos.Y, touch);

	/// <summary>The same with fractions.</summary>
	public PointF GetCellLocationF(float x, float y) => throw new System.NotImplementedException();

	public PointF GetCellLocationF(PointF pos) => GetCellLocationF(pos.X, pos.Y);

	/// <summary>Does a touch hit any cell of a block?</summary>
	public bool CheckCellTouch(int xi, int yi, int width, int height, float tx, float ty) =>
		throw new System.NotImplementedException();

	/// <summary>The cell at a point and, of its 3 x 3 parts, the one there.</summary>
	public void GetGridLocation(PointF pos, out Location loc, out Location grid) =>
		throw new System.NotImplementedException();

	/// <summary>The top corner of a part of a cell.</summary>
	public PointF GetGridPosition(Location loc, Location grid) => throw new System.NotImplementedException();

	public PointF GetGridCenter(Location loc, Location grid) => throw new System.NotImplementedException();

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

	/// <summary>The cells up to so many around a model that stands on a cell, as far as the map goes.</summary>
	public Rect GetAroundRect(IChipModel model, int frame, int xi, int yi, int range) =>
		throw new System.NotImplementedException();
}
