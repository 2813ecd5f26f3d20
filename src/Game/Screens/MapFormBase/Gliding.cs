using System;
using map;
using zorva.framework.map.objects;
using zorva.vessa.type;
using zorva.vessa.util;

namespace form;

// The view glides to a visitor, a cell or a point.
public partial class MapFormBase
{
	/// <summary>How many frames it takes.</summary>
	private const int GLIDE_TIME = 5;

	/// <summary>From a visitor's feet to his middle.</summary>
	private const int WAIST = 10;

	// Where to: the first of these that there is.
	public MapObject catchHuman_;
	public MapChip catchMapChip_;
	public Point catchCamera_ = Point.Null;

	// Where from.
	public int catchStartCursorX_;
	public int catchStartCursorY_;

	/// <summary>For how many frames it has, or the clearing of new land has gone on.</summary>
	public int catchFrame_;

	/// <summary>Does it glide while the player goes on?</summary>
	private bool isGliding_;

	/// <summary>Glides to a cell, and lets the player watch.</summary>
	public void StartCatch(MapChip mc)
	{
		SetOut(world_.Cursor, null, mc, Point.Null);
		ChangeState(STATE_CATCH);
	}

	/// <summary>Glides to a visitor, and lets the player watch.</summary>
	[Obsolete("Nothing in the game calls this.")]
	public void StartCatch(MapObject human)
	{
		SetOut(world_.Cursor, human, null, Point.Null);
		ChangeState(STATE_CATCH);
	}

	/// <summary>Glides to a cell while the player goes on.</summary>
	[Obsolete("Nothing in the game calls this.")]
	public void StartCatch2(MapChip mc)
	{
		SetOut((Point)world_.Camera.Center, null, mc, Point.Null);
		isGliding_ = true;
	}

	/// <summary>Glides to a point while the player goes on.</summary>
	public void StartCatch3(Point p)
	{
		SetOut((Point)world_.Camera.Center, null, null, p);
		isGliding_ = true;
	}

	/// <summary>
	/// Brings the view so many frames nearer to a point, and the cursor with it unless that is where something is being placed.
	/// </summary>
	protected void GlideTo(int x, int y, int time)
	{
		(x, y) = (Graph.Easing(catchStartCursorX_, x, time, catchFrame_, 0), Graph.Easing(catchStartCursorY_, y, time, catchFrame_, 0));
		if (IsEditing)
			world_.Camera.Center = new PointF(x, y, 0);
		else
			world_.SetCursor(x, y);
		cursorHideWait_ = CURSOR_HIDE_WAIT;
	}

	/// <summary>The view stays where it is, whomever it has followed.</summary>
	protected void StopFollowing() => world_.Camera.SetFollowTarget(null, 1, 0, 0);

	private void SetOut(Point from, MapObject human, MapChip chip, Point point)
	{
		StopFollowing();
		catchFrame_ = 0;
		(catchStartCursorX_, catchStartCursorY_) = (from.X, from.Y);
		(catchHuman_, catchMapChip_, catchCamera_) = (human, chip, point);
	}

	private void Glide()
	{
		Point goal = GetGoal();
		GlideTo(goal.X, goal.Y, GLIDE_TIME);
		if (++catchFrame_ <= GLIDE_TIME)
			return;
		if (state_ == STATE_CATCH)
			ChangeState(STATE_MAIN);
		isGliding_ = false;
	}

	private Point GetGoal() => this switch
	{
		{ catchHuman_.Position: var foot } => new Point((int)foot.X, (int)(foot.Y - WAIST - foot.H), 0),
		{ catchMapChip_: { } chip } => new Point(chip.X + GameMap.STEP_X, chip.Y + GameMap.STEP_Y - chip.GetFloorHeight(), 0),
		{ catchCamera_.IsEmpty: false } => catchCamera_,
		_ => world_.Cursor,
	};
}
