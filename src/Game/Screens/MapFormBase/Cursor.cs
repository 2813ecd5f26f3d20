using System;
using map;
using zorva.framework.world;
using zorva.framework.map.objects;
using zorva.vessa.type;

namespace form;

// What the player points at: by the cursor of the world, or by a finger that drags what he places.
public partial class MapFormBase
{
	/// <summary>For how many frames the cursor can still be seen.</summary>
	public int cursorHideWait_;

	/// <summary>What moved the cursor in this pass.</summary>
	public Camera.MoveCursorResult moveCursor_;

	/// <summary>The visitor under the cursor or the finger, or null.</summary>
	public MapObject onTouchHuman_;

	/// <summary>The cell under the finger while nothing is being placed, or null.</summary>
	public MapChip onTouchChip_;

	/// <summary>From the cursor to the middle of what is carried.</summary>
	public Point replaceOffset_;

	/// <summary>From the finger that drags what is being placed to the cursor.</summary>
	public Point buildDragOffset_;

	/// <summary>Where the cursor was when a finger began to drag the view instead; else empty.</summary>
	public PointF _last_touch = PointF.Null;

	/// <summary>The cell that the player points at. It may lie outside the map.</summary>
	public Location GetCursorLocation() => throw new NotImplementedException();

	/// <summary>The point where the cursor is shown.</summary>
	public Point GetCursorPoint() => throw new NotImplementedException();

	/// <summary>The same cell; null outside the map.</summary>
	public MapChip GetCursorChip() => throw new NotImplementedException();

	/// <summary>The cell at a point of the world.</summary>
	/// <param name="touch">Cells that stand higher and hide the point come first.</param>
	public Location GetCellLocation(float x, float y, bool touch) => throw new NotImplementedException();

	/// <inheritdoc cref="GetCellLocation(float, float, bool)"/>
	public Location GetCellLocation(PointF pos, bool touch) => GetCellLocation(pos.X, pos.Y, touch);
}
