using System;
using map;
using zorva.framework.map.objects;
using zorva.framework.world;
using zorva.vessa.math;
using zorva.vessa.type;

namespace form;

// What the player points at: by the cursor of the world, or by a finger that drags what he places.
public partial class MapFormBase
{
	/// <summary>For how many frames the cursor can be seen after it has moved.</summary>
	public const int CURSOR_HIDE_WAIT = 40;

	// What can be touched of a visitor, from his feet up, and how far beside him at a zoom of 100.
	private const int BODY_WIDTH = 16;
	private const int BODY_HEIGHT = 26;
	private const int BESIDE = 12;
	private const int ABOVE = 8;

	/// <summary>For how many frames the cursor can still be seen.</summary>
	public int cursorHideWait_;

	/// <summary>What moved the cursor in this pass.</summary>
	public Camera.MoveCursorResult moveCursor_;

	/// <summary>The visitor under the cursor or the finger, or null.</summary>
	public MapObject onTouchHuman_;

	/// <summary>The cell that the player points at. It may lie outside the map.</summary>
	public Location GetCursorLocation() => Placed.Cell;

	/// <summary>The point where the cursor is shown.</summary>
	public Point GetCursorPoint() => world_.Cursor;

	/// <summary>The cell that the player points at; null outside the map.</summary>
	public MapChip GetCursorChip()
	{
		Location loc = GetCursorLocation();
		return map_.GetMapChipFromLocation(loc.Xi, loc.Yi);
	}

	/// <summary>The cell at a point of the world.</summary>
	/// <param name="touch">Of cells that stand higher and hide the point, the foremost comes first.</param>
	[Obsolete("Nothing in the game calls this. GameMap.GetSeenCell finds it.")]
	public Location GetCellLocation(float x, float y, bool touch) => touch ? map_.GetSeenCell(x, y) : map_.GetCellLocation(x, y);

	/// <inheritdoc cref="GetCellLocation(float, float, bool)"/>
	[Obsolete("Nothing in the game calls this. GameMap.GetSeenCell finds it.")]
	public Location GetCellLocation(PointF pos, bool touch) => GetCellLocation(pos.X, pos.Y, touch);

	/// <summary>Is a point of the world on a cell, or just beside it?</summary>
	[Obsolete("Nothing in the game calls this. GameMap.FindForemost says what a touch is on.")]
	public bool CheckTouchCell(int xi, int yi, int tx, int ty) => map_.CheckCellTouch(xi, yi, 1, 1, tx, ty);

	/// <summary>Whom the cursor is on, where that counts; else null.</summary>
	protected virtual MapObject GetVisitorAtCursor() => null;

	/// <summary>The nearest of those whose bodies are at a point of the world, or null.</summary>
	/// <param name="margin">How much of the margin for fingers counts, in percent.</param>
	protected T FindVisitor<T>(T[] visitors, int x, int y, Predicate<T> isWanted, int margin = 100)
		where T : MapObject
	{
		int zoom = world_.Camera.Zoom;
		int width = BODY_WIDTH + 2 * (BESIDE * margin / zoom);
		int above = ABOVE * margin / zoom;
		T nearest = null;
		int best = int.MaxValue;
		foreach (T visitor in visitors)
		{
			PointF foot = visitor.Position;
			int top = (int)(foot.Y - foot.H - visitor.GetFloorHeight() - BODY_HEIGHT - above);
			if (!isWanted(visitor) || !ZorvaMath.CheckHitPointRect(x, y, (int)foot.X - width / 2, top, width, BODY_HEIGHT + 2 * above))
				continue;
			(int dx, int dy) = ((int)(foot.X - x), (int)(foot.Y - foot.H - BODY_HEIGHT - y));
			int distance = dx * dx + dy * dy;
			if (distance < best)
				(nearest, best) = (visitor, distance);
		}
		return nearest;
	}

	/// <summary>Follows the keys. Whoever looks around no longer follows a visitor.</summary>
	private void MoveCursor()
	{
		Camera camera = world_.Camera;
		// A finger that only presses what lies near an edge doesn't move the view.
		moveCursor_ = press_ is { IsHolding: true, IsDrag: false }
			? default
			: camera.MoveCursor(new Rect(VIEW_X, VIEW_Y, VIEW_W, VIEW_H), true);
		cursorHideWait_ = moveCursor_.IsMove ? CURSOR_HIDE_WAIT : Math.Max(cursorHideWait_ - 1, 0);
		isGliding_ &= !moveCursor_.IsMove;
		if (state_ != STATE_MAIN)
			catchHuman_ = null;
		if (state_ != STATE_MAIN || moveCursor_.IsMove)
			StopFollowing();
		if (state_ == STATE_MAIN && cursorHideWait_ > 0 && camera.FollowTarget == null)
			onTouchHuman_ = GetVisitorAtCursor();
	}

	/// <summary>
	/// The middle of the view stays on the land, which lies aslant within the borders of the world: in their corners there is only sky.
	/// </summary>
	private PointF StayOnLand(PointF middle)
	{
		Rect land = map_.Lot.Range;
		PointF cell = map_.GetCellLocationF(middle);
		float xi = Math.Clamp(cell.X, land.Left, land.Right) - cell.X;
		float yi = Math.Clamp(cell.Y, land.Top, land.Bottom) - cell.Y;
		(Point column, Point row) = (map_.ViewMode.XStep, map_.ViewMode.YStep);
		return middle + new PointF(xi * column.X + yi * row.X, xi * column.Y + yi * row.Y, 0);
	}
}
