using System;
using zorva.framework.world;
using zorva.vessa.surface;
using zorva.vessa.type;
using zorva.vessa.ui;

namespace form;

// Fingers and the mouse on the map. Each drags the view, or what is being placed. A tap brings that to where it was, and a tap on it
// puts it down.
public partial class MapFormBase
{
	/// <summary>A finger that goes no farther from a button still presses it.</summary>
	private const int PRESS_DISTANCE = 3;

	/// <summary>Has a finger taken hold of what is being placed?</summary>
	public bool touchBuildDrag_;

	/// <summary>For how many frames it has done so.</summary>
	public int touchBuildDragFrame_;

	/// <summary>Does a finger drag the view?</summary>
	public bool touchDragCamera_;

	/// <summary>Did it begin to do so on a button below what is being placed?</summary>
	public bool forceTouch_;

	/// <summary>Where a finger went down on such a button; else empty.</summary>
	public Point touchDownPoint_ = Point.Null;

	/// <summary>Where on the screen a tap has brought what is being placed; empty once anything else has moved that or the view.</summary>
	private Point lastTap_ = Point.Null;

	/// <summary>Has the player still to choose what to move or to remove?</summary>
	protected bool IsPicking => state_ == STATE_REPLACE && buildModel_ == null || state_ == STATE_DESTRUCT && buildRoadStart_.IsEmpty;

	/// <summary>Hears of fingers on the map, in units of the world.</summary>
	public virtual void OnTouchCamera(int type, int v, TouchEvent e)
	{
		switch (type)
		{
			case TouchEvent.TYPE_DOWN:
				touchBuildDragFrame_ = 0;
				(onTouchHuman_, onTouchChip_) = (null, null);
				cursorHideWait_ = 0;
				if (state_ == STATE_MAIN)
					TouchMap(e);
				else if (IsEditing)
					TouchEdited(e);
				break;
			case TouchEvent.TYPE_CLICK when IsEditing && !touchBuildDrag_ && !touchDragCamera_ && IsOnLand(e):
				StartCatch3(world_.Cursor);
				lastTap_ = TouchedPoint;
				break;
			case TouchEvent.TYPE_GRID_DRAG when !touchBuildDrag_:
				lastTap_ = Point.Null;
				(onTouchHuman_, onTouchChip_) = (null, null);
				touchDragCamera_ = true;
				replaceOffset_ = default;
				_last_touch = PointF.Null;
				cursorHideWait_ = CURSOR_HIDE_WAIT;
				break;
			case TouchEvent.TYPE_LEAVE or TouchEvent.TYPE_CANCEL:
				EndTouch();
				break;
			case TouchEvent.TYPE_ON:
				constructBlinkWait_ = 0;
				break;
		}
	}

	/// <summary>Where the finger is on the screen.</summary>
	private Point TouchedPoint => new(view_.lastTouchX, view_.lastTouchY, 0);

	/// <summary>A finger goes down where nothing is being placed.</summary>
	protected virtual void TouchMap(TouchEvent e) => onTouchChip_ = map_.GetCell(e.x, e.y, true);

	/// <summary>Hears of touches of the strip below the top bar.</summary>
	protected void OnTouchTopInfo(TouchEvent e)
	{
		if (e.type == TouchEvent.TYPE_CLICK && state_ == STATE_MAIN)
			apdat_.Push(new SubForm(SubForm.TYPE_ZENTAI));
	}

	/// <summary>Hears of touches of the buttons below what is being placed. A finger that slides off one drags the view.</summary>
	protected void OnTouchBuildCommand(TouchEvent e)
	{
		if (forceTouch_)
			return;
		switch (e.type)
		{
			case TouchEvent.TYPE_DOWN:
				touchDownPoint_ = new Point(e.x, e.y, 0);
				break;
			case TouchEvent.TYPE_UP:
				touchDownPoint_ = Point.Null;
				break;
			case TouchEvent.TYPE_LEAVE or TouchEvent.TYPE_DRAG when !touchDownPoint_.IsEmpty:
				Point way = new Point(e.x, e.y, 0) - touchDownPoint_;
				if (Math.Max(Math.Abs(way.X), Math.Abs(way.Y)) <= PRESS_DISTANCE)
					break;
				forceTouch_ = true;
				touchDownPoint_ = Point.Null;
				world_.Camera.TouchDown();
				world_.Camera.TouchDragCamera(way.X, way.Y);
				break;
			case TouchEvent.TYPE_CLICK:
				Command(e.component.value);
				break;
		}
	}

	/// <param name="command">One of <c>BUILDCMD_*</c>.</param>
	private void Command(int command)
	{
		switch (command)
		{
			case BUILDCMD_OK:
				canvas_.KeyClick(Canvas.KEY_SELECT);
				break;
			case BUILDCMD_ROT:
				Rotate();
				break;
			case BUILDCMD_BACK:
				replaceOffset_ = default;
				ChangeState(STATE_MAIN);
				Push(new SubForm(SubForm.TYPE_BUILD));
				break;
		}
	}

	/// <summary>A finger on what is being placed drags that. Beside it, it drags the view, and what is being placed stays.</summary>
	private void TouchEdited(TouchEvent e)
	{
		Camera camera = world_.Camera;
		if (IsSecondTap())
		{
			HoldFromAfar();
			return;
		}
		touchBuildDrag_ = !forceTouch_ && IsOnEdited(e);
		if (!touchBuildDrag_)
		{
			camera.ClickEnable = false;
			if (!IsPicking)
				_last_touch = world_.Cursor;
			return;
		}
		camera.SwipeEnable = false;
		if (IsPicking)
			replaceOffset_ = default;
		buildDragOffset_ = new Point(world_.Cursor.X - e.x, world_.Cursor.Y - e.y, 0);
	}

	/// <summary>
	/// Does the player tap twice at the same place? The first tap has brought what is being placed there, and the view after it.
	/// </summary>
	private bool IsSecondTap()
	{
		Point way = TouchedPoint - lastTap_;
		return !forceTouch_ && !lastTap_.IsEmpty && Math.Max(Math.Abs(way.X), Math.Abs(way.Y)) <= PRESS_DISTANCE;
	}

	/// <summary>Takes hold of what is being placed, though the view has taken it from under the finger.</summary>
	private void HoldFromAfar()
	{
		if (isBuildTrack_)
			world_.SetCursor(catchCamera_.X, catchCamera_.Y);
		(isBuildTrack_, lastTap_) = (false, Point.Null);
		if (IsPicking)
			replaceOffset_ = default;
		Point finger = (Point)world_.GetWorldPosition(TouchedPoint.X - VIEW_X, TouchedPoint.Y - VIEW_Y);
		buildDragOffset_ = world_.Cursor - finger;
		touchBuildDrag_ = true;
		world_.Camera.SwipeEnable = false;
	}

	private bool IsOnEdited(TouchEvent e)
	{
		Rect cells = GetEditedCells();
		if (IsPicking)
			return map_.CheckCellTouch(cells.X, cells.Y, cells.Width, cells.Height, e.x, e.y);
		Location cell = GetCellLocation(e.x + replaceOffset_.X, e.y + replaceOffset_.Y, true);
		return cells.X <= cell.Xi && cell.Xi < cells.Right && cells.Y <= cell.Yi && cell.Yi < cells.Bottom;
	}

	private bool IsOnLand(TouchEvent e)
	{
		Location cell = GetCellLocation(e.x, e.y, true);
		return map_.CheckLot(cell.Xi, cell.Yi);
	}

	private void EndTouch()
	{
		if (touchBuildDrag_)
			world_.Cursor += buildDragOffset_;
		buildDragOffset_ = default;
		touchBuildDrag_ = touchDragCamera_ = forceTouch_ = false;
		onTouchChip_ = null;
		_last_touch = PointF.Null;
		world_.Camera.SwipeEnable = world_.Camera.ClickEnable = true;
	}
}
