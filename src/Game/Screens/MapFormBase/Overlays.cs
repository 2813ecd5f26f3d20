using System;
using data;
using game;
using main;
using map;
using R;
using zorva.framework.map.objects;
using zorva.vessa.type;
using zorva.vessa.ui;
using zorva.vessa.util;

namespace form;

// What is drawn into the world, after all that is in it: what is chosen, and what the player does with it.
public partial class MapFormBase
{
	/// <summary>In front of all cells.</summary>
	private const int DEPTH_CURSOR = 1000;

	/// <summary>Is it shown now what is placed? Else its cells are.</summary>
	protected bool IsGhostVisible => constructBlinkWait_ < BLINK_TIME;

	/// <summary>Is something being placed, one piece at a time?</summary>
	public bool IsPlacing => !Placed.IsEmpty && IsEditing && state_ != STATE_BUILD_RANGE && state_ != STATE_DESTRUCT;

	/// <summary>The cell that is highlighted while nothing is being placed, or null.</summary>
	private MapChip Chosen =>
		press_.IsDown && !press_.IsDrag ? press_.Chip
		: !IsKeyMode() || press_.IsLookingAround || cursorHideWait_ < 1 || onTouchHuman_ != null ? null
		: GetCursorChip();

	/// <summary>Draws what the map itself has to tell.</summary>
	protected virtual void DrawNotes(Graphics g)
	{
	}

	/// <summary>Highlights what the player has chosen.</summary>
	protected virtual void DrawChosen(Graphics g, MapChip chip)
	{
		if (chip.Check(ChipModel.FLAG_SELECT))
			DrawClearRange(g, chip.Building?.Footprint ?? new Rect(chip.Xi, chip.Yi, 1, 1), chip.GetFloorHeight(), true, FAR);
	}

	/// <summary>Shows where else the model may be placed.</summary>
	protected virtual void DrawPlaces(Graphics g)
	{
	}

	/// <summary>Draws the cells of the rectangle that is being chosen.</summary>
	protected virtual void DrawRange(Graphics g)
	{
		const int MARK = 4;
		foreach (MapChip chip in GetBuildRange())
			R.Game.Range.Render(g, chip.X, chip.Y - chip.GetFloorHeight(), GetDepth(chip.Xi, chip.Yi) + 1, MARK);
	}

	private void OnDynamicRender(Graphics g)
	{
		if (MyConfig.DRAW3 == 0)
			return;
		if (!CanBeSeen(onTouchHuman_))
			onTouchHuman_ = null;
		DrawNotes(g);
		if (!IsEditing && !IsWatching && Chosen is { } chosen)
			DrawChosen(g, chosen);
		MapChip chip = IsEditing || IsKeyMode() && !IsWatching ? GetCursorChip() : null;
		if (IsEditing)
			DrawEditing(g, chip);
		if (chip != null && cursorHideWait_ > 0)
			DrawCursor(g);
		if (IsDragging)
			DrawArrows(g);
	}

	private static bool CanBeSeen(MapObject visitor) => visitor is { IsDisposed: false } && visitor switch
	{
		Human guest => guest.Visible(),
		Human2 customer => customer.Visible(),
		_ => true,
	};

	/// <param name="chip">At the cursor; null outside the map.</param>
	private void DrawEditing(Graphics g, MapChip chip)
	{
		constructBlinkWait_ = IsMouseOnRoof() ? 0 : (constructBlinkWait_ + 1) % (2 * BLINK_TIME);
		// Flat things don't hide the marks.
		bool isHidden = IsPlacing && IsGhostVisible && !Placed.Model.Core.CheckSpace(Placed.Frame);
		if (chip != null && !isHidden)
			DrawEdited(g, chip);
		if (IsPlacing && IsGhostVisible)
			DrawGhost(g);
		DrawRange(g);
	}

	/// <summary>Is the mouse on what is placed, but beside its cells? Then that doesn't blink, so nobody takes it for the ground behind.</summary>
	private bool IsMouseOnRoof()
	{
		if (!IsPlacing || buildEffectWait_ || canvas_.MousePlace is not { } mouse)
			return false;
		Point place = view_.ToLocal(mouse.X, mouse.Y);
		PointF point = world_.GetWorldPosition(place.X, place.Y - VIEW_Y);
		return Placed.IsAt(point.X, point.Y, isSeen: true) && !Placed.IsAt(point.X, point.Y, isSeen: false);
	}

	/// <summary>Marks the cells of what is placed, taken up or removed, in blue if that can be done.</summary>
	private void DrawEdited(Graphics g, MapChip chip)
	{
		if (IsPicking && IsBare(chip))
		{
			DrawItemRange(g, true);
			return;
		}
		const int MOVE = 1;
		const int ABOVE = 10;
		if (IsPlacing)
			DrawPlaces(g);
		Rect cells = GetEditedCells();
		int height = chip.GetFloorHeight();
		bool isAllowed = map_.CheckLot2(chip.Xi, chip.Yi) && CanEdit(chip);
		if (!buildEffectWait_)
			DrawClearRange(g, cells, height, isAllowed);
		if (state_ == STATE_REPLACE && isAllowed && IsPicking && chip.Building is Building { Model: var model } facility)
			DrawKoubouRange(g, facility.xi_, facility.yi_, model, cells.Width != model.GetWidthNum());
		if (IsPlacing)
			DrawCombinationRange(g, GetCursorLocation());
		else if (IsPicking)
		{
			Point middle = (map_.GetCellPosition(cells.Left, cells.Top) + map_.GetCellPosition(cells.Right - 1, cells.Bottom - 1)) / 2;
			float depth = GetDepth(cells.Right - 1, cells.Bottom - 1) + NEAR + 2;
			if (state_ == STATE_REPLACE)
				R.Game.Change.Render(g, middle.X, middle.Y - height - ABOVE, depth, MOVE);
			else if (isAllowed)
				R.Game.Destruct.Render(g, middle.X, middle.Y - height, depth, 0);
		}
	}

	private void DrawCursor(Graphics g)
	{
		Point point = GetCursorPoint();
		Com.Cursor.Render(g, point.X, point.Y - point.H, GetDepth(map_.Width - 1, map_.Height - 1) + DEPTH_CURSOR, 0);
	}

	/// <summary>Arrows on all sides tell that it can be dragged. They fade.</summary>
	private void DrawArrows(Graphics g)
	{
		const int CLEAR = 20;
		const int FADE = 20;
		int alpha = Graph.Easing(255, 0, FADE, Math.Max(press_.GetAge(update_) - CLEAR, 0), 0);
		if (alpha < 1)
			return;
		Location cell = GetCursorLocation();
		int height = map_.CheckLot(cell.Xi, cell.Yi) ? map_.GetCellHeight(cell.Xi, cell.Yi) : 0;
		Rect cells = GetEditedCells();
		Point top = map_.GetCellPosition(cells.Left, cells.Top) + new Point(GameMap.STEP_X, -height, 0);
		Point right = top + new Point(cells.Width * GameMap.STEP_X, cells.Width * GameMap.STEP_Y, 0);
		Point left = top + new Point(-cells.Height * GameMap.STEP_X, cells.Height * GameMap.STEP_Y, 0);
		Point bottom = right + left - top;
		g.PushRenderMode(Graphics.OP_ADD, alpha, 255 - alpha);
		g.SetDepth(GetDepth(map_.Width - 1, map_.Height - 1) + DEPTH_CURSOR);
		DrawArrow(top, right, 1, -1, 0);
		DrawArrow(right, bottom, 1, 1, 1);
		DrawArrow(bottom, left, -1, 1, 2);
		DrawArrow(left, top, -1, -1, 3);
		g.PopRenderMode();

		void DrawArrow(Point from, Point to, int x, int y, int frame)
		{
			const int DISTANCE = 15;
			Point middle = (from + to) / 2;
			R.Game.TouchArrow.Draw(g, middle.X + 2 * x * DISTANCE, middle.Y + y * DISTANCE, frame, -1);
		}
	}
}
